namespace Tormalyn.Content;

/// There is no advertiser: a card of the game's own stands in, and the reward is for those who let it run.
public sealed class HomeAdverts : IAdvertNetwork
{
    AdvertCard? card;

    public event Action<AdvertKind, AdvertMoment, string>? Happened;

    public void Initialize() { }
    public bool IsReady(AdvertKind kind) => !card.Exists();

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
        card = AdvertCard.Show(pays: kind == AdvertKind.Rewarded, moment => Happened?.Invoke(kind, moment, ""));
    }
}
