/*
 * Ties a slider to one of two volumes of the sound manager, and lets an icon show whether that
 * volume is off. On start, the stored volume goes into the slider. After that, values flow only
 * from the slider to the volume.
 */
namespace Tormalyn;

/// <summary>A volume slider. The volume changes while the player moves the slider.</summary>
public abstract class VolumeSlider : Component
{
    public Slider slider;
    public Picture spriteIcon;

    protected abstract string Icon { get; }
    protected abstract float Volume { get; set; }

    protected override void OnCreate()
    {
        slider = Get<Slider>()!;
        spriteIcon = Get<Picture>("spriteIcon");
    }

    protected override void OnStart()
    {
        slider.Value = Volume;
        UpdateIcon();
        // Attached last, so that putting the stored volume into the slider above can't call
        // OnChange.
        slider.ValueChanged = OnChange;
    }

    public void OnChange()
    {
        Volume = slider.Value;
        UpdateIcon();
    }

    public void OnClick() => OnChange();

    /// <summary>
    /// Only exactly 0 counts as off: 0.01 already gives "icon_music_on".
    /// </summary>
    void UpdateIcon() => spriteIcon.SpriteName = Icon + (slider.Value == 0 ? "_off" : "_on");
}

public sealed class MusicSlider : VolumeSlider
{
    protected override string Icon => "icon_music";
    protected override float Volume { get => Game.SoundM.MusicVolume; set => Game.SoundM.MusicVolume = value; }
}

public sealed class SFXSlider : VolumeSlider
{
    protected override string Icon => "icon_sfx";
    protected override float Volume { get => Game.SoundM.SFXVolume; set => Game.SoundM.SFXVolume = value; }
}
