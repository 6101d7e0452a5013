namespace Tormalyn;

/// <summary>Lets a tool lie in an ordinary screen: whoever plays the normal game never sees it.</summary>
public sealed class HideIfDebug : Component
{
    protected override void OnEnable() => Object.SetActive(Dbg.IsDebug);
}
