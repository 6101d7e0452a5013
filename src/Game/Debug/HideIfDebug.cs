namespace Tormalyn;

/// <summary>Shows its scene object only in debug mode. Used for test buttons on normal screens.</summary>
public sealed class HideIfDebug : Component
{
    protected override void OnEnable() => Object.SetActive(Dbg.IsDebug);
}
