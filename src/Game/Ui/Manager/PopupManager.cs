namespace Tormalyn;

/// The popups that lie on one another, the newest on top.
public partial class PopupManager
{
    /// Each popup has its own hundred of depths, and each of its layers five.
    const int popupDepth = 100, layerDepth = 5;

    public static PopupManager Instance;

    /// The first one is on top.
    public readonly List<SceneObject> activePopups = [];
    public readonly Transform? parentTransform = World.Find("UI Root/Camera")?.Transform;

    /// The one on top, or none.
    public static SceneObject? activePopup
    {
        get => field.Exists() ? field : null;
        private set;
    }

    public PopupManager()
    {
        Instance = this;
        activePopup = null;
        activeOtherUI.Clear();
    }

    public SceneObject? GetActivePopup() => activePopup;

    /// Opens a popup over the others and returns its object. Who wants the game to stand still pauses it first.
    public SceneObject? SetActivePopup(E.PopupList popup, bool queueCurrent = false, bool fromQueue = false, Action? callBack = null, bool useParentInitialPos = true)
    {
        if (parentTransform is null) Log.Error("ERROR! No UI root found. Be sure to add one.");
        else if (fromQueue) activePopup = activePopups[0];
        else if (Make(popup) is { } opened)
        {
            activePopup = opened;
            activePopups.Insert(0, opened);
            if (callBack is not null) opened.GetOrAdd<OviPopup>().callBack = callBack;
            if (useParentInitialPos) opened.Transform.Position = parentTransform.Position;
            opened.Transform.Rotation = parentTransform.Rotation;
            opened.Transform.LocalScale = Vector3.One;
        }
        else
        {
            // Nobody can close what did not open, so whoever waits for that goes on at once.
            callBack?.Invoke();
            if (activePopup is null) Game.Clock.Resume();
            return null;
        }

        SetDepths();
        if (fromQueue) activePopup?.Get<OviPopup>()?.OnTopAgain();
        if (activePopup is null && Game.Clock.isPaused) Game.Clock.Resume();
        return activePopup;
    }

    SceneObject? Make(E.PopupList popup)
    {
        string name = "popup" + popup;
        if (Resources.Template(GameDetails.PATH_POPUPS + name)?.Source is not { } template)
        {
            Log.Info($"[Popup] There is no {name} to open.");
            return null;
        }
        var made = template.BuildIn(parentTransform);
        made.Name = name;
        return made;
    }

    void SetDepths()
    {
        for (int k = 0; k < activePopups.Count; k++)
        {
            if (!activePopups[k].Exists()) continue;
            int depth = (activePopups.Count + 1 - k) * popupDepth;
            foreach (var layer in activePopups[k].All<Layer>())
            {
                layer.Depth = depth;
                depth += layerDepth;
            }
        }
    }

    /// Closes the top popup, whoever asks. When it was the last, the panel tells what is new and the game goes on.
    public void RemoveActivePopup(bool queueCurrent = false)
    {
        activePopup?.Get<OviPopup>()?.CallBack();
        activePopup?.Destroy();
        activePopup = null;
        if (activePopups.Count > 0) activePopups.RemoveAt(0);
        // Some may have gone on their own.
        while (activePopups.Count > 0 && !activePopups[0].Exists()) activePopups.RemoveAt(0);

        if (activePopups.Count > 0 && !queueCurrent)
        {
            SetActivePopup(default, fromQueue: true);
            Log.Info("[TY BROKE] There is another active popup here. Returning and not unPaused." + activePopups[0].Name);
            return;
        }
        Game.UI.UpdateCurrentPanel();
        Game.Clock.Resume();
    }

    /// Closes this popup and no other, even when something lies on it by now.
    public void RemovePopup(SceneObject popup)
    {
        if (popup == activePopup) RemoveActivePopup(false);
        else if (activePopups.Remove(popup))
        {
            popup.Get<OviPopup>()?.CallBack();
            popup.Destroy();
        }
    }
}
