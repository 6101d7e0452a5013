/*
 * Writes the slider's position to the sound manager whenever it changes, and picks the icon to
 * match. The base class does the work through two abstract properties that the subclasses supply:
 * the start of the icon's name, and the volume to read and write.
 */
namespace Tormalyn;

/// <summary>A volume that is heard while it is moved.</summary>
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
        ShowIcon();
        slider.ValueChanged = OnChange;
    }

    public void OnChange()
    {
        Volume = slider.Value;
        ShowIcon();
    }

    public void OnClick() => OnChange();

    /// <summary>
    /// Reads the slider and not Volume, so the slider must be set first. With "icon_sfx", 0 gives
    /// "icon_sfx_off" and 0.3 gives "icon_sfx_on".
    /// </summary>
    void ShowIcon() => spriteIcon.SpriteName = Icon + (slider.Value == 0 ? "_off" : "_on");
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
