namespace Tormalyn.Content;

/// <summary>
/// A button with a price, or with a text such as "Equip" for items that the hero already owns. Glows while the hero can
/// afford the price.
/// </summary>
class PurchaseButton<T> : Image where T : PriceButton, new()
{
    public PurchaseButton(string name, (float X, float Y) at, (int Width, int Height) size, Action<T>? configure = null)
        : base(name, "buttonPlain", at, size)
    {
        // The front of the button is drawn slightly above the center of the sprite.
        const int faceY = 8;
        const int margin = 40;

        int coinSize = size.Height / 2;
        int innerWidth = size.Width - 2 * margin;
        float coinX = margin + coinSize / 2f - size.Width / 2f;
        int priceWidth = innerWidth - coinSize - 12;
        int textHeight = size.Height - 60;

        Add(With<TouchArea>());
        Add(new Image("spriteFlash", "frame_pet_upgrade_fill_white", at: (0, faceY),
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
        Add(new Icon("spriteGoldIcon", "icon_coin", at: (coinX, faceY), size: coinSize, depth: 2));
        Add(new Title("labelCost", "", at: ((coinSize + 12) / 2f, faceY), box: (priceWidth, textHeight), depth: 2));
        Add(new Title("labelEquip", "", at: (0, faceY), box: (innerWidth, textHeight), depth: 2));
        Add(With<T>(button =>
        {
            button.buttonClickIndex = 0;
            configure?.Invoke(button);
        }));
    }
}
