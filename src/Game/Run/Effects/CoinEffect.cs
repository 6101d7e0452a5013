namespace Tormalyn;

/// <summary>Shows a coin that jumps up, and plays its sound.</summary>
static class CoinEffect
{
    /// <summary>Maximum distance by which several coins are moved apart.</summary>
    const float coinSpread = 0.35f;

    public static void CreateGoldFX(Vector3 pos, int count, int currency)
    {
        if (count != 0) pos += new Vector3(Rng.Range(-coinSpread, coinSpread), Rng.Range(-coinSpread, coinSpread), 0);
        Game.SoundM.Play2DSound(E.SoundList.GoldPickup);
        FXManager.SpawnCoin(currency, pos, Quaternion.Identity);
    }
}
