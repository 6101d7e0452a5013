namespace Tormalyn;

/// <summary>Opens a web page on which the player can share the results of a run.</summary>
public sealed class ButtonTweet : ButtonOvi
{
    public string TWITTER_ADDRESS = GameDetails.GetShareLink();
    public int score, enemies;

    /// <summary>The name of the challenge that the shared message mentions, or null after other runs.</summary>
    public string? customMessage;

    public static bool CanShare => GameDetails.GetShareLink() != "";

    /// <summary>Sets the challenge and the score that the shared message mentions.</summary>
    /// <param name="message">The name of the challenge.</param>
    public void SetTwitterMessage(int score, string message)
    {
        this.score = score;
        customMessage = message;
    }

    public override void OnClick()
    {
        BulgeCallback = Share;
        base.OnClick();
    }

    void Share()
    {
        string text = (CreateMessage() + GameDetails.GetAppStoreLink(0)).Trim();
        WebPage.Open((TWITTER_ADDRESS + Uri.EscapeDataString(text)).Replace("+", "%20"));
    }

    string CreateMessage()
    {
        if (!string.IsNullOrEmpty(customMessage))
        {
            return $"WOOO! I got {score} on the {customMessage} challenge in #Tormalyn. Try to beat me ";
        }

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
