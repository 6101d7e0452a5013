namespace Tormalyn.Content;

/// <summary>
/// Shows an <see cref="AdCard"/> with content from the game in place of each ad. For rewarded ads, the player gets the
/// reward after watching the card to the end.
/// </summary>
public sealed class LocalAds : IAdvertNetwork
{
    AdCard? currentCard;

    public event Action<AdKind, AdEvent, string>? AdEventOccurred;

    public void Initialize() { }

    public bool IsReady(AdKind kind) => !currentCard.Exists();

    public void Load(AdKind kind)
    {
        if (IsReady(kind)) AdEventOccurred?.Invoke(kind, AdEvent.Ready, "");
    }

    public void Show(AdKind kind)
    {
        if (!IsReady(kind))
        {
            AdEventOccurred?.Invoke(kind, AdEvent.ShowFailed, "Another one is being shown.");
            return;
        }

        bool hasReward = kind == AdKind.Rewarded;
        currentCard = AdCard.Show(hasReward, adEvent => AdEventOccurred?.Invoke(kind, adEvent, ""));
    }
}
