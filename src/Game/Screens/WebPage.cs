namespace Tormalyn;

public static class WebPage
{
    /// <summary>Shows a page in the browser. Where that fails, the player hears of it.</summary>
    public static bool Open(string address)
    {
        if (Device.OpenLink(address)) return true;
        Game.PopupM.ShowNotice("Whoops!", "This page couldn't be opened. Please try again another time.");
        return false;
    }
}
