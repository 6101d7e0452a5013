namespace Tormalyn;

/// A prize of the daily dungeon, and how far it is to the next.
public sealed class PopupDungeonReward : Component
{
    public PrizeDef? prize;
    public DailyDungeonDef? dungeon;

    /// It is shown before it is won.
    public bool isTeaser;

    public void Initialize() { }
    public void ShowNonFinalPrize(PrizeDef? prize, bool firstPrize) => this.prize = prize;
    public void ShowFinalPrize(DailyDungeonDef dungeon, bool teaser) => (this.dungeon, isTeaser) = (dungeon, teaser);
}
