namespace Tormalyn;

/// <summary>Shows tips on the world map, with the guide's portrait. The banner slides in from below.</summary>
public sealed class CmpTip : Component
{
    const int hiddenOffset = -500;
    const int visibleOffset = 450;

    /// <summary>The tips to show. The first one is visible.</summary>
    public readonly List<MapNodeTipInfo> toDisplay = [];

    public float moveTime = 0.25f;
    public float timer;

    /// <summary>0 while the tip slides in, 1 while it stays, 2 while it slides out.</summary>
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
        widget.BottomAnchor.Offset = hiddenOffset;
    }

    public void Add(MapNodeTipInfo _toDisplay) => toDisplay.Add(_toDisplay);

    /// <summary>
    /// Closes the visible tip and removes all waiting tips. Does nothing if the visible tip has another text, unless
    /// <paramref name="text"/> is empty.
    /// </summary>
    public void CloseText(string text)
    {
        if (toDisplay.Count == 0) return;
        if (text != "" && text != toDisplay[0].text) return;

        if (phase < 2)
        {
            phase = 1;
            timer = toDisplay[0].time;
        }

        toDisplay.RemoveRange(1, toDisplay.Count - 1);
    }

    protected override void OnFrame()
    {
        if (toDisplay.Count == 0) return;

        var tip = toDisplay[0];
        if (phase == 0 && timer == 0)
        {
            labelText.Text = tip.text;
            spriteIcon.SpriteName = tip.spriteName;
            widget.Alpha = 1;
        }

        timer += Game.Clock.deltaTime;
        float phaseDuration = phase == 1 ? tip.time : moveTime;
        if (timer >= phaseDuration) StartNextPhase();

        float distance = timer / moveTime * (visibleOffset - hiddenOffset);
        if (phase == 0) widget.BottomAnchor.Offset = (int)MathF.Round(hiddenOffset + distance);
        else if (phase == 2) widget.BottomAnchor.Offset = (int)MathF.Round(visibleOffset - distance);
    }

    void StartNextPhase()
    {
        timer = 0;
        phase++;
        if (phase < 3) return;

        phase = 0;
        toDisplay.RemoveAt(0);
        labelText.Text = "";
        widget.Alpha = 0;
    }
}
