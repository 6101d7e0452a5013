namespace Tormalyn;

/// The game at the fountain of the daily dungeon.
public sealed class PopupFountain : Component
{
    /// The prizes of this rest have been dealt.
    public static bool shownOnceInHub;

    public void Init() => shownOnceInHub = true;
}
