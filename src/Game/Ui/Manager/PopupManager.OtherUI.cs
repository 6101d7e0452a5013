namespace Tormalyn;

/// <summary>Questions and dialogs. They lie over all popups and close on their own.</summary>
public partial class PopupManager
{
    /// <summary>Those that are open, the newest last.</summary>
    public static readonly List<SceneObject> activeOtherUI = [];

    public List<SceneObject> GetActiveOtherUI() => activeOtherUI;

    /// <summary>
    /// Asks a question with yes and no. Takes a title and a message. The game stands still meanwhile.
    /// </summary>
    public SceneObject? CreateConfirmation(object[] parms, Action? callBackYes = null,
        Action? callBackNo = null, string? spriteBgName = null)
    {
        if (Add(E.PopupList.Confirmation) is not { } made) return null;
        made.Get<PopupConfirmation>()!.SetContents(parms, callBackYes, callBackNo, spriteBgName);
        return made;
    }

    /// <summary>Tells something, with one button. The game stands still meanwhile.</summary>
    public SceneObject? ShowNotice(string title, string text, Action? onClose = null, string? frameSprite = null)
    {
        var made = CreateConfirmation([title, text], callBackNo: onClose, spriteBgName: frameSprite);
        made?.Get<PopupConfirmation>()!.ShowOnlyOkay();
        return made;
    }

    /// <summary>
    /// Somebody speaks to the hero, once for each hero unless he wants to hear all of it again. False when nothing is
    /// said.
    /// </summary>
    public bool CreateCharDialog(DialogDef dialog, Action? callback = null, bool ignoreDialogOption = false)
    {
        if (Game.PlayerM.HasSeenDialog(dialog.id) && !ignoreDialogOption && !PlayerManager.CurPlayer.showStory) return false;
        if (Add(E.PopupList.Dialog) is not { } made) return false;
        made.Get<Dialog>()!.SetContents(dialog.text, dialog.iconName, callback);
        Game.PlayerM.SawDialog(dialog.id);
        return true;
    }

    SceneObject? Add(E.PopupList popup)
    {
        if (Make(popup) is not { } made) return null;
        Game.Clock.PauseWhileExists(made);
        Game.SoundM.Play2DSound(E.SoundList.UIDialog);
        made.Transform.LocalPosition = Vector3.Zero;
        foreach (var layer in made.All<Layer>()) layer.Depth += layerDepth * activeOtherUI.Count;
        activeOtherUI.Add(made);
        return made;
    }
}
