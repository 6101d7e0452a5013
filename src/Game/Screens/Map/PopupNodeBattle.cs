/*
 * Fills the stage popup from a map node and connects its buttons. SetValue in the base class
 * stores the node and calls Init, which hands the node to both start buttons, shows the texts and
 * mastery, and finally collects the node's item. The start buttons launch the run and remove the
 * popup themselves, while CloseTip, set as the callback of all three buttons, updates the map and
 * hides the tip.
 */
namespace Tormalyn;

/// <summary>Describes a stage and shows how often the hero has won it. The stage can be started from here.</summary>
public sealed class PopupNodeBattle : NodePopup
{
    const float lockedAlpha = 0.25f;

    /// <summary>
    /// Both start buttons have the same type. Their isMaster flag decides which mode starts, and
    /// this class doesn't set it.
    /// </summary>
    public ButtonPopupNodeBattle buttonNormal, buttonMaster;
    public ButtonClose buttonClose;
    public Label labelName, labelArea, labelDesc, labelMasterTitle;
    public Picture spriteHeader, spriteArea, spriteNormalLock, spriteMasterLock, spriteMasteryProgress;
    public Widget containerMastery;

    protected override void OnCreate()
    {
        base.OnCreate();
        buttonClose = Get<ButtonClose>("buttonClose");
        var container = GetChild("containerBG");
        buttonNormal = container.Get<ButtonPopupNodeBattle>("buttonNormal");
        buttonMaster = container.Get<ButtonPopupNodeBattle>("buttonMaster");
        labelName = container.Get<Label>("labelTitle");
        labelArea = container.Get<Label>("labelArea");
        labelDesc = container.Get<Label>("labelDesc");
        spriteHeader = container.Get<Picture>("spriteHeader");
        spriteArea = container.Get<Picture>("spriteArea");
        spriteNormalLock = container.Get<Picture>("buttonNormal/spriteFrame/spriteLocked");
        spriteMasterLock = container.Get<Picture>("buttonMaster/spriteFrame/spriteLocked");
        containerMastery = container.Get<Widget>("containerMastery");
        labelMasterTitle = container.Get<Label>("containerMastery/label");
        spriteMasteryProgress = container.Get<Picture>("containerMastery/spriteFill");
    }

    public override void Init()
    {
        if (nodeDef is not { } node) return;

        buttonNormal.SetValue(node, this);
        buttonMaster.SetValue(node, this);
        labelName.Text = node.isBossBattle ? "" : node.name;
        labelArea.Text = node.areaName ?? "";
        labelDesc.Text = node.desc ?? "";
        labelDesc.Object.SetActive(!string.IsNullOrEmpty(node.desc));
        spriteHeader.SpriteName = node.isBossBattle ? "popUpHeader_boss" : "popUpHeader_level";
        spriteArea.SpriteName = "areaSprite_" + Invariant.Format(node.areaSprite);
        ShowMastery(node.GetStatus());

        // A master subtype of -1 means that the stage has no master mode.
        buttonMaster.Object.SetActive(node.subTypeIDMaster != -1);
        buttonMaster.ClickCallback = CloseTip;
        buttonNormal.ClickCallback = CloseTip;
        buttonClose.ClickCallback = CloseTip;
        // Needs nodeDef, which the check at the top guarantees. It runs with each Init, not just
        // when the popup is created.
        CollectItemAndShowTip();
    }

    /// <summary>
    /// Shows the progress in master mode. The first victory unlocks master mode, and five more victories there master
    /// the stage.
    /// </summary>
    void ShowMastery(int status)
    {
        bool isMastered = status == MapManager.MasteredStatus;
        spriteNormalLock.Object.SetActive(status > 0);
        spriteMasterLock.Object.SetActive(status == 0);
        // Dimmed until the first victory, when progress in master mode can begin.
        containerMastery.Alpha = status == 0 ? lockedAlpha : 1;
        // The first victory doesn't count towards mastery, so status 1 gives an empty bar and
        // MasteredStatus a full one. With six victories in total, status 3 gives 2 / 5 = 0.4. The
        // 1f avoids integer division.
        spriteMasteryProgress.FillAmount = (status - 1) / (MapManager.MasteredStatus - 1f);
        spriteMasteryProgress.SpriteName = isMastered ? "popUp_difficultySkull5_master" : "popUp_difficultySkull5";
        labelMasterTitle.Text = isMastered ? "Mastered" : "Mastery:";
        labelMasterTitle.Color = GameDetails.GetColor(isMastered ? E.Colors.DarkPurple : E.Colors.CautionYellow);
    }

    /// <summary>
    /// Goes through the close button, so that backing out takes the same path as a tap on it.
    /// </summary>
    protected override void OnFrame()
    {
        if (Game.CanBackOutPopup(Object)) buttonClose.OnClick();
    }
}
