namespace Tormalyn;

/// <summary>
/// A chest in the daily dungeon that announces a prize when the hero touches it. The hero has already received the
/// prize when the chest appears.
/// </summary>
public class DungeonPrizeChest : Component
{
    public int prizeId;
    public bool isFinalPrize, rewarded;

    public void Init(int prizeId, bool isFinalPrize)
    {
        this.prizeId = prizeId;
        this.isFinalPrize = isFinalPrize;
        rewarded = false;
    }

    /// <summary>
    /// Chests are pooled. One that is reused is an ordinary chest until <see cref="Init"/> is called.
    /// </summary>
    protected override void OnEnable() => rewarded = true;

    protected override void OnEnter(Collider other)
    {
        if (other.Tag == "Player") AnnouncePrize();
    }

    /// <summary>
    /// Announces the prize if the chest is removed before the hero touches it, for example because a boss appears or
    /// the run ends.
    /// </summary>
    protected override void OnDisable() => AnnouncePrize();

    void AnnouncePrize()
    {
        if (!rewarded && Game.Instance.Exists()) Game.StartCR(ShowPopupAfterFade(prizeId, isFinalPrize));
        rewarded = true;
    }

    /// <summary>
    /// Shows the popup when no fade or screen wipe covers the screen. The popup pauses the game, and the pause would
    /// also stop the fade.
    /// </summary>
    static IEnumerator<Wait> ShowPopupAfterFade(int prizeId, bool isFinalPrize)
    {
        do
        {
            yield return Wait.Frame;
        }
        while (Game.UI.uiFader.sprite.Color.A > 0 || Game.UI.screenWipe!.IsActive);

        if (isFinalPrize) PopupManager.ShowDungeonPopup(DungeonPopupType.Final);
        else PopupManager.ShowDungeonPrizePopup(prizeId, firstPrize: false);
    }
}
