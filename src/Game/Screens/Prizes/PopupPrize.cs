namespace Tormalyn;

/// Announces a prize. It was given before.
public sealed class PopupPrize : OviPopup
{
    public PrizeDef? prizeDef;
    public bool playSound;

    public void SetValue(PrizeDef? prize, bool playSound) => (prizeDef, this.playSound) = (prize, playSound);
}

/// What there is for those who have won nothing.
public sealed class PopupConsolationPrize : OviPopup
{
    public PrizeDef? prizeDef;
    public int prizeTier, score;

    public void SetValue(PrizeDef? prize, int tier) => (prizeDef, prizeTier, score) = (prize, tier, Game.PlayerM.score);
}
