namespace Tormalyn;

public static class WebPage
{
    /// Shows a page in the browser. Where there is none, the player hears of it.
    public static bool Open(string address)
    {
        if (Device.OpenLink(address)) return true;
        Game.PopupM.Notice("Whoops!", "This page isn't there yet. Please try again another time.");
        return false;
    }
}
