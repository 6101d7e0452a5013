namespace Tormalyn;

public static class WebPage
{
    /// <summary>Opens a page in the browser. If that fails, shows an error message and returns false.</summary>
    public static bool Open(string address)
    {
        if (Device.OpenLink(address)) return true;
        Game.PopupM.ShowNotice("Whoops!", "This page couldn't be opened. Please try again another time.");
        return false;
    }
}
