namespace Tormalyn;

/// <summary>Effects that can be shown on top of any screen.</summary>
static class UiEffects
{
    const float clickEffectTime = 0.6f;

    /// <summary>Shows a sparkle at the position of the pointer.</summary>
    public static void ClickEffect()
    {
        var position = Game.UI.uiCamera.GetWorldMouse();
        if (Game.GetGeneric<SpriteRenderer>("fxClickEffect", position, Quaternion.Identity) is not { } sparkle) return;

        sparkle.Transform.SetParent(Game.UI.uiCamera.Transform);

        // Return the sparkle to its pool at the end of the effect.
        Game.TimedGenericPoolDestroy(sparkle, clickEffectTime);
    }

    public static bool IsShowingBuff(TimedBuffTypes type) =>
        Game.UI.uiCamera.Object.All<FxUseBuff>().Any(effect => effect.Type == type);

    public static void ShowBuffActivation(TimedBuffTypes type)
    {
        if (Game.GetGeneric<FxUseBuff>("fxUseBuff", Vector3.Zero, Quaternion.Identity) is not { } effect) return;

        // If the player uses several buffs in a row, only the newest one is shown.
        foreach (var other in Game.UI.uiCamera.Object.All<FxUseBuff>().ToArray())
        {
            if (other != effect) Game.GenericDead(other, "fxUseBuff");
        }

        effect.Transform.SetParent(Game.UI.uiCamera.Transform, keepWorld: false);
        effect.Transform.LocalPosition = Vector3.Zero;
        effect.Transform.LocalScale = Vector3.One;
        effect.SetContents(type);
    }
}
