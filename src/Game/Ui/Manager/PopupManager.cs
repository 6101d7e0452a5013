namespace Tormalyn;

/// <summary>Opens and closes popups. New popups lie on top of older ones.</summary>
public partial class PopupManager
{
    /// <summary>Difference in depth between two popups.</summary>
    const int popupDepth = 100;

    /// <summary>Difference in depth between two layers of the same popup.</summary>
    const int layerDepth = 5;

    /// <summary>
    /// Minimum depth of popups that pause a run. Since the player has to see them immediately, they also cover the
    /// banners.
    /// </summary>
    const int minPausingDepth = 1400;

    public static PopupManager Instance;

    /// <summary>The open popups. The first one is on top.</summary>
    public readonly List<SceneObject> activePopups = [];

    public readonly Transform? parentTransform = World.Find("UI Root/Camera")?.Transform;

    /// <summary>The top popup, or null if there is none.</summary>
    public static SceneObject? activePopup => Instance is { activePopups: [var top, ..] } ? top : null;

    public PopupManager()
    {
        Instance = this;
        activeOtherUI.Clear();
        lastChangeFrame = -doubleTapFrames;
        firstTapFrame = -doubleTapFrames;
        Touch.ShouldIgnorePress = IsDoubleTap;
    }

    public SceneObject? GetActivePopup() => activePopup;

    /// <summary>
    /// Opens a popup on top of the others. If <paramref name="pausesGame"/> is true, the game pauses until the popup is
    /// closed.
    /// </summary>
    public SceneObject? SetActivePopup(
        E.PopupList popup, Action? callBack = null, bool useParentInitialPos = true, bool pausesGame = false)
    {
        if (parentTransform is null) Log.Error("ERROR! No UI root found. Be sure to add one.");
        if (parentTransform is null || Create(popup) is not { } opened)
        {
            // Since the popup didn't open, it will never be closed. Run the callback now, so that the game continues.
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

    /// <summary>Opens a popup and returns its component of the given type, so that the caller can fill it.</summary>
    public T? Open<T>(E.PopupList popup) where T : Component =>
        SetActivePopup(popup, useParentInitialPos: false)?.Get<T>();

    SceneObject? Create(E.PopupList popup)
    {
        string name = "popup" + popup;
        if (Resources.FindTemplate(GameDetails.PATH_POPUPS + name)?.TemplateNode is not { } template)
        {
            Log.Info($"[Popup] There is no {name} to open: it has no row in Layouts.cs.");
            return null;
        }

        var created = template.BuildAsChildOf(parentTransform);
        created.Name = name;
        created.Add<OpenPopup>();
        IgnoreDoubleTap();
        return created;
    }

    void SetDepths()
    {
        int minDepth = Game.playerActive && Game.Clock.isPaused ? minPausingDepth : 0;
        for (int i = 0; i < activePopups.Count; i++)
        {
            int depth = minDepth + (activePopups.Count + 1 - i) * popupDepth;
            foreach (var layer in activePopups[i].All<Layer>())
            {
                layer.Depth = depth;
                depth += layerDepth;
            }
        }
    }

    /// <summary>
    /// Closes the top popup. A popup should close itself with <see cref="ScreenExtensions.ClosePopup"/> instead.
    /// </summary>
    public void RemoveActivePopup() => RemovePopup(activePopup);

    /// <summary>
    /// Closes a popup, question or dialog, even if others lie on top of it. Then runs the popup's callback and
    /// refreshes everything that is still open.
    /// </summary>
    public void RemovePopup(SceneObject? popup)
    {
        if (!popup.Exists()) return;

        var closed = popup.Get<OviPopup>();
        if (activePopups is [var top, var below, ..] && top == popup)
        {
            Log.Info("[TY BROKE] There is another active popup here. Returning and not unPaused." + below.Name);
        }

        popup.Destroy();
        SetDepths();
        closed?.CallBack();
        RefreshOpenScreens();
    }

    void RefreshOpenScreens()
    {
        Game.UI.UpdateCurrentPanel();
        foreach (var popup in activePopups.ToArray()) popup.RefreshComponents();
    }

    /// <summary>
    /// A component of every open popup. Removes the popup from the lists when it is disabled, however it was closed.
    /// </summary>
    sealed class OpenPopup : Component
    {
        OviPopup? popup;

        protected override void OnCreate() => popup = Get<OviPopup>();

        protected override void OnDisable()
        {
            Instance.activePopups.Remove(Object);
            activeOtherUI.Remove(Object);

            // The player saw the popup slide out after the tap, and may already want to tap the next button.
            if (popup is { isClosing: true }) lastChangeFrame = Time.FrameCount;
            else IgnoreDoubleTap();
        }
    }
}
