namespace Tormalyn.Content;

/// <summary>
/// Shows an <see cref="AdvertCard"/> with content from the game in place of each advert. For rewarded adverts, the
/// player gets the reward after watching the card to the end.
/// </summary>
public sealed class LocalAdverts : IAdvertNetwork
{
    AdvertCard? currentCard;

    public event Action<AdvertKind, AdvertMoment, string>? Happened;

    public void Initialize() { }

    public bool IsReady(AdvertKind kind) => !currentCard.Exists();

    public void Load(AdvertKind kind)
    {
        if (IsReady(kind)) Happened?.Invoke(kind, AdvertMoment.Ready, "");
    }

    public void Show(AdvertKind kind)
    {
        if (!IsReady(kind))
        {
            Happened?.Invoke(kind, AdvertMoment.ShowFailed, "Another one is being shown.");
            return;
        }

        bool hasReward = kind == AdvertKind.Rewarded;
        currentCard = AdvertCard.Show(hasReward, moment => Happened?.Invoke(kind, moment, ""));
    }
}
