namespace Tormalyn.Content;

/// <summary>
/// A button with a price, or with a text such as "Equip" for items that the hero already owns. Glows while the hero can
/// afford the price.
/// </summary>
class PurchaseButton<T> : Image where T : PriceButton, new()
{
    public PurchaseButton(string name, (float X, float Y) at, (int Width, int Height) size, Action<T>? set = null)
        : base(name, "buttonPlain", at, size)
    {
        const int lift = 8;
        const int margin = 40;
        int coin = size.Height / 2;
        int room = size.Width - 2 * margin;
        Add(With<TouchArea>());
        Add(new Image("spriteFlash", "frame_pet_upgrade_fill_white", at: (0, lift),
            size: (size.Width - 22, size.Height - 36), depth: 1, alpha: 0)
        {
            With<AlphaTween>(t =>
            {
                t.From = 0;
                t.To = 0.6f;
                t.Duration = 0.7f;
                t.RepeatMode = RepeatMode.PingPong;
            }),
        });
        Add(new Icon("spriteGoldIcon", "icon_coin", at: (margin + coin / 2f - size.Width / 2f, lift), size: coin, depth: 2));
        Add(new Title("labelCost", "", at: ((coin + 12) / 2f, lift), box: (room - coin - 12, size.Height - 60), depth: 2));
        Add(new Title("labelEquip", "", at: (0, lift), box: (room, size.Height - 60), depth: 2));
        Add(With<T>(button =>
        {
            button.buttonClickIndex = 0;
            set?.Invoke(button);
        }));
    }
}
