namespace Tormalyn;

/// <summary>Questions, messages and dialogs. They lie above all popups and pause the game.</summary>
public partial class PopupManager
{
    /// <summary>The open questions, messages and dialogs. The newest one is the last.</summary>
    public static readonly List<SceneObject> activeOtherUI = [];

    public List<SceneObject> GetActiveOtherUI() => activeOtherUI;

    /// <summary>
    /// Asks a yes/no question and pauses the game until it is answered. <paramref name="parms"/> contains the title and
    /// the text.
    /// </summary>
    public SceneObject? CreateConfirmation(object[] parms, Action? callBackYes = null,
        Action? callBackNo = null, string? spriteBgName = null)
    {
        if (Add(E.PopupList.Confirmation) is not { } made) return null;

        made.Get<PopupConfirmation>()!.SetContents(parms, callBackYes, callBackNo, spriteBgName);
        return made;
    }

    /// <summary>Shows a message with an OKAY button and pauses the game until it is closed.</summary>
    public SceneObject? ShowNotice(string title, string text, Action? onClose = null, string? frameSprite = null)
    {
        var made = CreateConfirmation([title, text], callBackNo: onClose, spriteBgName: frameSprite);
        made?.Get<PopupConfirmation>()!.ShowOnlyOkay();
        return made;
    }

    /// <summary>
    /// Shows a dialog. Each hero sees a dialog only once, unless the player has chosen to see all dialogs again.
    /// Returns false if the dialog wasn't shown.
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
