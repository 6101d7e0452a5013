namespace Tormalyn;

/// <summary>The map's guide: a face that comes up from below with something to say.</summary>
public sealed class CmpTip : Component
{
    const int hidden = -500, shown = 450;

    /// <summary>The first one is showing.</summary>
    public readonly List<MapNodeTipInfo> toDisplay = [];
    public float moveTime = 0.25f, timer;

    /// <summary>Coming, staying, going.</summary>
    public int phase;
    public Label labelText;
    public Picture spriteIcon;
    public Widget widget;
    public ButtonOvi buttonClose;

    protected override void OnCreate()
    {
        widget = Get<Widget>()!;
        labelText = Get<Label>("labelText");
        spriteIcon = Get<Picture>("spriteIcon");
        buttonClose = Get<ButtonOvi>("buttonClose");
        buttonClose.ClickCallback = () => CloseText("");
        widget.Alpha = 0;
        widget.BottomAnchor.Offset = hidden;
    }

    public void Add(MapNodeTipInfo _toDisplay) => toDisplay.Add(_toDisplay);

    /// <summary>Sends the tip with this text away, or any without one, and forgets those that wait behind it.</summary>
    public void CloseText(string text)
    {
        if (toDisplay.Count == 0 || text != "" && text != toDisplay[0].text) return;
        if (phase < 2) (phase, timer) = (1, toDisplay[0].time);
        toDisplay.RemoveRange(1, toDisplay.Count - 1);
    }

    protected override void OnFrame()
    {
        if (toDisplay.Count == 0) return;
        var tip = toDisplay[0];
        if (phase == 0 && timer == 0)
        {
            (labelText.Text, spriteIcon.SpriteName) = (tip.text, tip.spriteName);
            widget.Alpha = 1;
        }
        timer += Game.Clock.deltaTime;
        if (timer >= (phase == 1 ? tip.time : moveTime))
        {
            timer = 0;
            if (++phase == 3)
            {
                phase = 0;
                toDisplay.RemoveAt(0);
                labelText.Text = "";
                widget.Alpha = 0;
            }
        }
        float moved = timer / moveTime * (shown - hidden);
        if (phase == 0) widget.BottomAnchor.Offset = (int)MathF.Round(hidden + moved);
        else if (phase == 2) widget.BottomAnchor.Offset = (int)MathF.Round(shown - moved);
    }
}
