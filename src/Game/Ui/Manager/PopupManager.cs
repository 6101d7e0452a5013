namespace Tormalyn;

/// <summary>The popups that lie on one another, the newest on top.</summary>
public partial class PopupManager
{
    /// <summary>Each popup has its own hundred of depths, and each of its layers five.</summary>
    const int popupDepth = 100, layerDepth = 5;

    /// <summary>What stops a run has to be read now, so it lies over the banners too.</summary>
    const int overBanners = 1400;

    public static PopupManager Instance;

    /// <summary>The first one is on top.</summary>
    public readonly List<SceneObject> activePopups = [];
    public readonly Transform? parentTransform = World.Find("UI Root/Camera")?.Transform;

    /// <summary>The one on top, or none.</summary>
    public static SceneObject? activePopup => Instance is { activePopups: [var top, ..] } ? top : null;

    public PopupManager()
    {
        Instance = this;
        activeOtherUI.Clear();
        frontChangedAt = tappedAt = -doubleTapFrames;
        Touch.ShouldIgnorePress = IsDoubleTap;
    }

    public SceneObject? GetActivePopup() => activePopup;

    /// <summary>
    /// Opens a popup over the others and returns its object. One that pauses stops the game until it has gone.
    /// </summary>
    public SceneObject? SetActivePopup(E.PopupList popup, Action? callBack = null, bool useParentInitialPos = true, bool pausesGame = false)
    {
        if (parentTransform is null) Log.Error("ERROR! No UI root found. Be sure to add one.");
        if (parentTransform is null || Make(popup) is not { } opened)
        {
            // Nobody can close what did not open, so whoever waits for that goes on at once.
            callBack?.Invoke();
            return null;
        }
        activePopups.Insert(0, opened);
        if (callBack is not null) opened.GetOrAdd<OviPopup>().callBack = callBack;
        if (pausesGame) Game.Clock.PauseWhileExists(opened);
        if (useParentInitialPos) opened.Transform.Position = parentTransform.Position;
        opened.Transform.Rotation = parentTransform.Rotation;
        opened.Transform.LocalScale = Vector3.One;
        SetDepths();
        return opened;
    }

    /// <summary>Opens a popup and gives what is in it to be filled.</summary>
    public T? Open<T>(E.PopupList popup) where T : Component => SetActivePopup(popup, useParentInitialPos: false)?.Get<T>();

    SceneObject? Make(E.PopupList popup)
    {
        string name = "popup" + popup;
        if (Resources.FindTemplate(GameDetails.PATH_POPUPS + name)?.TemplateNode is not { } template)
        {
            Log.Info($"[Popup] There is no {name} to open: it has no row in Layouts.cs.");
            return null;
        }
        var made = template.BuildAsChildOf(parentTransform);
        made.Name = name;
        made.Add<Listed>();
        IgnoreDoubleTap();
        return made;
    }

    void SetDepths()
    {
        int lowest = Game.playerActive && Game.Clock.isPaused ? overBanners : 0;
        for (int k = 0; k < activePopups.Count; k++)
        {
            int depth = lowest + (activePopups.Count + 1 - k) * popupDepth;
            foreach (var layer in activePopups[k].All<Layer>())
            {
                layer.Depth = depth;
                depth += layerDepth;
            }
        }
    }

    /// <summary>
    /// Closes the top popup, whichever that is. A screen closes its own, with <c>ClosePopup</c>.
    /// </summary>
    public void RemoveActivePopup() => RemovePopup(activePopup);

    /// <summary>
    /// Closes this popup, question or dialog and no other, even when something lies on it by now. Whoever opened it
    /// hears of it when it has gone, and then all that is left shows what has changed.
    /// </summary>
    public void RemovePopup(SceneObject? popup)
    {
        if (!popup.Exists()) return;
        var closed = popup.Get<OviPopup>();
        if (activePopups is [var top, var below, ..] && top == popup)
            Log.Info("[TY BROKE] There is another active popup here. Returning and not unPaused." + below.Name);
        popup.Destroy();
        SetDepths();
        closed?.CallBack();
        RefreshScreens();
    }

    void RefreshScreens()
    {
        Game.UI.UpdateCurrentPanel();
        foreach (var popup in activePopups.ToArray()) popup.RefreshComponents();
    }

    /// <summary>Takes its popup off the lists in the moment in which it goes, however that comes about.</summary>
    sealed class Listed : Component
    {
        OviPopup? popup;

        protected override void OnCreate() => popup = Get<OviPopup>();

        protected override void OnDisable()
        {
            Instance.activePopups.Remove(Object);
            activeOtherUI.Remove(Object);
            // He has seen one slide out since he tapped, and may be at the next button by now.
            if (popup is { isClosing: true }) frontChangedAt = Time.FrameCount;
            else IgnoreDoubleTap();
        }
    }
}
