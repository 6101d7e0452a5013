namespace Tormalyn;

/// Small things that many screens ask for.
public partial class Game
{
    const float clickEffectTime = 0.6f;

    /// What is left of a time, in the three largest units that it has. The letters stand for a week, a day, an hour and a minute.
    public static string TimeLeftString(TimeSpan timeleft, string week = "w", string day = "d", string hour = "h", string minutes = "m",
        bool nothingAtZero = true, bool onlyShowFirstTwo = false)
    {
        if (timeleft <= TimeSpan.Zero) return nothingAtZero ? "" : "00:00:00";
        if (timeleft < TimeSpan.FromDays(1)) return $"{timeleft.Hours:D2}:{timeleft.Minutes:D2}:{timeleft.Seconds:D2}";
        if (timeleft <= TimeSpan.FromDays(7))
            return $"{timeleft.Days}{day} {timeleft.Hours}{hour}" + (onlyShowFirstTwo ? "" : $" {timeleft.Minutes}{minutes}");
        return $"{timeleft.Days / 7}{week} {timeleft.Days % 7}{day}" + (onlyShowFirstTwo ? "" : $" {timeleft.Hours}{hour}");
    }

    /// Tells the hero something when it first matters to him. Who saves next keeps in mind that he knows.
    public static void CheckTip(int id)
    {
        var seen = PlayerManager.CurPlayer.tipsSeen;
        if (seen[id] != 0) return;
        seen[id] = 1;
        var tip = Data.tips.tipData[id];
        PopupM.SetActivePopup(E.PopupList.Info)?.Get<PopupInfo>()?.SetValues(tip.title, tip.desc, tip.iconName);
    }

    /// Finds all parts of a screen by the names of their objects and kinds.
    public static void DicAll(SceneObject obj, out Dictionary<string, Component> components)
    {
        components = [];
        foreach (var component in obj.All<Component>(inactive: true))
        {
            var home = component.Object;
            if (home.Name.Contains("(Clone)") || home.Name.Contains(' '))
            {
                Log.Info("[INSTAFINDER] -- Contained (Clone) / Space in transform name: " + home.Name);
                home.Name = InstaFinderUtils.Clean(home.Name);
            }
            string key = GetFinalVariableName(component);
            if (!components.TryAdd(key, component)) Log.Info($"[INSTAFINDER] -- Contained Duplicate Key({key}) From: ({obj.Name})");
            components[key] = component;
        }
    }

    public static string GetFinalVariableName(Component cmp) => $"{cmp.Object.Name}_{GetShortPostFix(cmp.GetType().Name)}";

    public static string GetShortPostFix(string finaName) => finaName switch
    {
        "Transform" => "T",
        "RigidBody" => "RB",
        "MeshRenderer" => "MR",
        "CapsuleCollider" => "CCollider",
        "MeshCollider" => "MCollider",
        _ => finaName,
    };

    /// A sparkle where the finger is.
    public static void ClickEffect()
    {
        var at = UI.uiCamera.GetWorldMouse();
        if (GetGeneric<SpriteRenderer>("fxClickEffect", at, Quaternion.Identity) is not { } sparkle) return;
        sparkle.Transform.SetParent(UI.uiCamera.Transform);
        TimedGenericPoolDestroy(sparkle, clickEffectTime);
    }

    public static void BulgeMe(Transform transform, float amount, float time, Curve? Out = null, Curve? In = null) =>
        StartCR(ZelkUtils.Bulge(transform, transform.LocalScale * amount, time, Out, In));

    public static void ShowBuffActivation(TimedBuffTypes type)
    {
        if (GetGeneric<FxUseBuff>("fxUseBuff", Vector3.Zero, Quaternion.Identity) is not { } effect) return;
        effect.Transform.SetParent(UI.uiCamera.Transform, keepWorld: false);
        effect.Transform.LocalPosition = Vector3.Zero;
        effect.SetContents(type);
    }
}
