namespace Tormalyn;

/// <summary>
/// The effect for all buffs together: their icons fly out to a circle, which turns faster and faster until they fade
/// out.
/// </summary>
public sealed class PopupBoostIAP : Component
{
    const float secondsBetweenFlames = 0.1f;
    const float finalRadius = 1.5f;

    public CirclePositions Center;
    public readonly BuffOpen[] buffOpens = new BuffOpen[(int)TimedBuffTypes.COUNT];

    /// <summary>Speed of the circle in degrees per second.</summary>
    public float spinSpeed = 4;

    /// <summary>Increase of the speed per second.</summary>
    public float spinAccel = 5;

    /// <summary>Speed at which each icon flies out to the circle. At 2, an icon arrives after half a second.</summary>
    public float moveOutSpeed = 3;

    /// <summary>Speed at which the icons fade out at the end. At 2, the fade takes half a second.</summary>
    public float spinAwaySpeed = 1;

    protected override void OnCreate()
    {
        Center = Get<CirclePositions>("Center");
        Center.numPositions = buffOpens.Length;
        Center.SetPositions();
        var bubbleTemplate = Resources.GetTemplateNode("UI/Cmps/cmpBuffOpen");
        for (int i = 0; i < buffOpens.Length; i++)
        {
            buffOpens[i] = new BuffOpen(bubbleTemplate.BuildAsChildOf(Transform));
            buffOpens[i].icon.SpriteName = TimedBuffManager.GetDefString((TimedBuffTypes)i, TimedBuff.DefValues.icon);
            buffOpens[i].go.SetActive(false);
        }

        StartRoutine(SequenceCR());
    }

    protected override void OnFrame()
    {
        for (int i = 0; i < buffOpens.Length; i++)
        {
            if (buffOpens[i].opened) buffOpens[i].t.Position = Center.positions![i];
        }

        Center.rotation += Time.DeltaTime * spinSpeed;
        spinSpeed += Time.DeltaTime * spinAccel;
    }

    IEnumerator<Wait> SequenceCR()
    {
        yield return Wait.FrameEnd;
        for (int i = 0; i < buffOpens.Length; i++)
        {
            buffOpens[i].go.SetActive(true);
            yield return Wait.For(FlyOut(i));
        }

        foreach (var buff in buffOpens)
        {
            buff.flame.Object.SetActive(true);
            Game.SoundM.Play2DSound(E.SoundList.PlayerSpellFireball);
            yield return Wait.Seconds(secondsBetweenFlames);
        }

        float startRadius = Center.radius;
        float progress = 0;
        while (progress < 1)
        {
            foreach (var buff in buffOpens) buff.mainWidget.Alpha = 1 - progress;
            progress += Time.DeltaTime * spinAwaySpeed;
            float radiusProgress = Game.curves.backHalfToFinal.Evaluate(progress);
            Center.radius = startRadius + radiusProgress * (finalRadius - startRadius);
            yield return Wait.Frame;
        }

        this.ClosePopup();
    }

    IEnumerator<Wait> FlyOut(int i)
    {
        var buff = buffOpens[i];
        var start = buff.t.Position;
        float progress = 0;
        while (progress < 1)
        {
            progress += Time.DeltaTime * moveOutSpeed;
            buff.t.Position = start + (Center.positions![i] - start) * Game.curves.fastToSlow.Evaluate(progress);
            yield return Wait.Frame;
        }

        buff.bubbleAnimate.Enabled = true;
        Game.SoundM.Play2DSound(E.SoundList.PlayerDamage);
        buff.opened = true;
    }

    /// <summary>The icon of a buff in a bubble, which bursts when it reaches the circle.</summary>
    public sealed class BuffOpen
    {
        public readonly SceneObject go;
        public readonly Transform t;
        public readonly Widget mainWidget;
        public readonly Picture flame, bubbleTemplate, icon;
        public readonly ButtonAnimate bubbleAnimate;
        public bool opened;

        public BuffOpen(SceneObject root)
        {
            go = root;
            t = root.Transform;
            mainWidget = root.Get<Widget>()!;
            flame = root.Get<Picture>("Flame");
            bubbleTemplate = root.Get<Picture>("Bubble");
            icon = root.Get<Picture>("Icon");
            bubbleAnimate = bubbleTemplate.Get<ButtonAnimate>()!;
            flame.Object.SetActive(false);
            bubbleAnimate.Enabled = false;
        }
    }
}
