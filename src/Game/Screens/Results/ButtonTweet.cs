namespace Tormalyn;

/// <summary>Tells friends about a run.</summary>
public sealed class ButtonTweet : ButtonOvi
{
    public string TWITTER_ADDRESS = GameDetails.GetShareLink();
    public int score, enemies;
    public string? customMessage;

    public static bool CanShare => GameDetails.GetShareLink() != "";

    /// <summary>For the next time: a score in a challenge.</summary>
    public void SetTwitterMessage(int score, string message) => (this.score, customMessage) = (score, message);

    public override void OnClick()
    {
        BulgeCallback = Share;
        base.OnClick();
    }

    void Share()
    {
        string text = (Message() + GameDetails.GetAppStoreLink(0)).Trim();
        WebPage.Open((TWITTER_ADDRESS + Uri.EscapeDataString(text)).Replace("+", "%20"));
    }

    string Message()
    {
        if (!string.IsNullOrEmpty(customMessage))
            return $"WOOO! I got {score} on the {customMessage} challenge in #Tormalyn. Try to beat me ";
        score = (int)MathF.Round(Game.PlayerM.runStats[RunStat.Distance]);
        enemies = (int)MathF.Round(Game.PlayerM.runStats[RunStat.Kills]);
        return Rng.Range(1, 4) switch
        {
            1 => $"WOOO! I ran {score} meters in #Tormalyn. You gotta try it out ",
            2 => $"Boom. {enemies} baddies crushed in #Tormalyn. Can you do better? ",
            _ => $"{score} points. Deal with it #Tormalyn ",
        };
    }
}
