/*
 * Plays a timed sequence of shakes, sounds, fades and movement for a buff. SetContents fills in
 * the buff's icon and text, puts the parts into their starting state and starts SequenceCR, which
 * runs the steps and finally passes the component to Game.GenericDead. OnCreate must have found
 * the parts before SetContents is called.
 */
namespace Tormalyn;

/// <summary>The effect that is shown when a buff begins: a bubble bursts, and the buff's icon rises from it.</summary>
public sealed class FxUseBuff : Component
{
    static readonly Vector3 maxPositionShake = new(0.01f, 0.01f, 0);
    static readonly Vector3 maxScaleShake = new(0.5f, 0.5f, 0);
    static readonly Vector3 iconEndPosition = new(0, 200, 0);

    Dictionary<string, Component> components = [];
    Picture icon, rays;
    Label nameLabel;
    ButtonAnimate bubble;

    public TimedBuffTypes Type { get; private set; }

    protected override void OnCreate()
    {
        Game.DicAll(Object, out components);
        icon = components.GetRequired<Picture>("Icon");
        rays = components.GetRequired<Picture>("Rays");
        nameLabel = components.GetRequired<Label>("name");
        bubble = components.GetRequired<ButtonAnimate>("Bubble");
    }

    /// <summary>Starts the effect for a buff.</summary>
    public void SetContents(TimedBuffTypes type)
    {
        Type = type;
        icon.SpriteName = TimedBuffManager.GetDefString(type, TimedBuff.DefValues.icon);
        nameLabel.Text = TimedBuffManager.GetDefString(type, TimedBuff.DefValues.useDesc);
        // Undoes what a finished run leaves behind: the sequence ends with the bubble enabled and
        // the icon transparent at height 200. The rays and the name stay transparent until their
        // fades begin.
        bubble.Enabled = false;
        icon.Transform.LocalPosition = Vector3.Zero;
        icon.Alpha = 1;
        rays.Alpha = 0;
        nameLabel.Alpha = 0;
        StartRoutine(SequenceCR());
    }

    public IEnumerator<Wait> SequenceCR()
    {
        // Both shakes last 0.5 seconds and run in parallel, so the bubble starts after 0.4
        // seconds, while they are still ending.
        StartRoutine(RandomShake.ShakePosition(Transform, maxPositionShake, 0.5f));
        StartRoutine(RandomShake.ShakeScale(Transform, maxScaleShake, 0.5f));
        yield return Wait.Seconds(0.4f);

        bubble.Enabled = true;
        Game.SoundM.Play2DSound(E.SoundList.PlayerBlock);
        yield return Wait.Seconds(bubble.AnimationTime(3));

        StartRoutine(ZelkUtils.Fade(nameLabel, 0, 1, 0.2f));
        StartRoutine(ZelkUtils.Scale(rays.Transform, Vector3.Zero, Vector3.One, 0.3f));
        StartRoutine(ZelkUtils.Fade(rays, 0, 1, 0.3f));
        // Shorter than the 0.3 seconds of the rays, so the icon starts to rise while they still
        // grow.
        yield return Wait.Seconds(0.2f);

        Game.SoundM.Play2DSound(E.SoundList.PlayerSpellRecover);
        var curve = Game.curves.fastToSlow;
        yield return Wait.For(ZelkUtils.Move(icon.Transform, Vector3.Zero, iconEndPosition, 0.8f, curve));
        yield return Wait.Seconds(0.8f);

        Game.SoundM.Play2DSound(E.SoundList.PlayerActionSuccess);
        StartRoutine(ZelkUtils.Fade(rays, 1, 0, 0.15f));
        StartRoutine(ZelkUtils.Fade(nameLabel, 1, 0, 0.15f));
        // Waiting for the longest of the three fades, 0.2 against 0.15 seconds, lets the others
        // end before the component is given up.
        yield return Wait.For(ZelkUtils.Fade(icon, 1, 0, 0.2f));
        Game.GenericDead(this, "fxUseBuff");
    }
}
