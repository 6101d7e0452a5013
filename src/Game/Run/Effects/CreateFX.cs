namespace Tormalyn;

/// <summary>A reusable effect with a sound, for example for each hit of a weapon.</summary>
public sealed class CreateFX(string prefabName, E.SoundList sound = E.SoundList.Default, float volume = 1)
{
    public string prefabName = prefabName;
    public E.SoundList sound = sound;
    public float volume = volume;

    public void Init(Vector3 position) => CreateTheFX(prefabName, position, sound, volume);

    public static void CreateTheFX(
        string name, Vector3 position, E.SoundList sound = E.SoundList.Default, float volume = 1)
    {
        Game.AddEffectPrefabToDic(name);
        Game.GetEffect(name, position, Quaternion.Identity);
        Game.SoundM.Play2DSound(sound, volume);
    }
}

/// <summary>Settings for highlighted sprites.</summary>
public sealed class EffectsData
{
    public ZelkSprite.HighlightArgs whiteHighlight = new();
}
