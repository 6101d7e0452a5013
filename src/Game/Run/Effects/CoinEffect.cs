namespace Tormalyn;

/// <summary>Shows a coin that jumps up, and plays its sound.</summary>
static class CoinEffect
{
    /// <summary>Maximum random offset of a coin, so that several coins don't cover each other.</summary>
    const float coinSpread = 0.35f;

    /// <param name="count">Index of the coin. Only the first coin (0) appears exactly at the position.</param>
    public static void CreateGoldFX(Vector3 pos, int count, int currency)
    {
        bool isFirstCoin = count == 0;
        if (!isFirstCoin)
        {
            pos += new Vector3(Rng.Range(-coinSpread, coinSpread), Rng.Range(-coinSpread, coinSpread), 0);
        }

        Game.SoundM.Play2DSound(E.SoundList.GoldPickup);
        FXManager.SpawnCoin(currency, pos, Quaternion.Identity);
    }
}
