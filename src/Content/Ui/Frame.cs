/*
 * Connects resource paths to the layouts that build them. Register passes each path with a lambda,
 * so a layout property is read when its lambda is invoked, not when the path is registered.
 */
namespace Tormalyn.Content;

/// The popups and pieces that every screen uses, by path.
static class Frame
{
    /// <summary>
    /// The paths are plain strings that the compiler can't check, so a renamed path must also
    /// change wherever it is looked up.
    /// </summary>
    public static void Register()
    {
        Resources.Add("UI/Popups/popupConfirmation", () => Questions.Confirmation);
        Resources.Add("UI/Popups/popupDialog", () => Questions.Dialog);
        Resources.Add("UI/Popups/popupInfo", () => Notices.Info);
        Resources.Add("UI/Popups/popupPurchaseComplete", () => Notices.PurchaseComplete);
        Resources.Add("UI/Popups/popupPause", () => Notices.Pause);
        Resources.Add("UI/Popups/popupLevelUp", () => Growth.LevelUp);
        Resources.Add("UI/Popups/popupAttributes", () => Growth.Attributes);

        Resources.Add("UI/Panels/panelComponents", () => Banners.All);
        Resources.Add("UI/Scene/cmpFade", () => Transitions.Fade);
        Resources.Add("UI/Scene/cmpScreenWipe", () => Transitions.Wipe);

        Resources.Add("UI/Cmps/cmpHPBar", () => Marks.HealthBar);
        Resources.Add("UI/Cmps/cmpAttackSymbol", () => Marks.AttackSymbol);
        Resources.Add("UI/Cmps/CmpUIBit", () => Offer.Coin);
    }
}
