namespace Tormalyn;

/// <summary>Questions, messages and dialogs. They lie above all popups and pause the game.</summary>
public partial class PopupManager
{
    /// <summary>The open questions, messages and dialogs. The last one is the newest, and lies on top.</summary>
    public static readonly List<SceneObject> activeOtherUI = [];

    public List<SceneObject> GetActiveOtherUI() => activeOtherUI;

    /// <summary>
    /// Asks a yes/no question and pauses the game until it is answered. <paramref name="parms"/> contains the title and
    /// the text.
    /// </summary>
    public SceneObject? CreateConfirmation(
        object[] parms, Action? callBackYes = null, Action? callBackNo = null, string? spriteBgName = null)
    {
        if (CreateAboveOthers(E.PopupList.Confirmation) is not { } created) return null;

        created.Get<PopupConfirmation>()!.SetContents(parms, callBackYes, callBackNo, spriteBgName);
        return created;
    }

    /// <summary>Shows a message with an OKAY button and pauses the game until it is closed.</summary>
    public SceneObject? ShowNotice(string title, string text, Action? onClose = null, string? frameSprite = null)
    {
        var created = CreateConfirmation([title, text], callBackNo: onClose, spriteBgName: frameSprite);
        created?.Get<PopupConfirmation>()!.ShowOnlyOkay();
        return created;
    }

    /// <summary>
    /// Shows a dialog. Each hero sees a dialog only once, unless the player has chosen to see all dialogs again.
    /// Returns false if the dialog wasn't shown.
    /// </summary>
    public bool CreateCharDialog(DialogDef dialog, Action? callback = null, bool ignoreDialogOption = false)
    {
        bool showsSeenDialogs = ignoreDialogOption || PlayerManager.CurPlayer.showStory;
        if (Game.PlayerM.HasSeenDialog(dialog.id) && !showsSeenDialogs) return false;
        if (CreateAboveOthers(E.PopupList.Dialog) is not { } created) return false;

        created.Get<Dialog>()!.SetContents(dialog.text, dialog.iconName, callback);
        Game.PlayerM.SawDialog(dialog.id);
        return true;
    }

    SceneObject? CreateAboveOthers(E.PopupList popup)
    {
        if (Create(popup) is not { } created) return null;

        Game.Clock.PauseWhileExists(created);
        Game.SoundM.Play2DSound(E.SoundList.UIDialog);
        created.Transform.LocalPosition = Vector3.Zero;
        foreach (var layer in created.All<Layer>()) layer.Depth += layerDepth * activeOtherUI.Count;
        activeOtherUI.Add(created);
        return created;
    }
}
