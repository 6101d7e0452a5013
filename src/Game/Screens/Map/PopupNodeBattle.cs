namespace Tormalyn;

/// <summary>A stage: what it is like, how far it is mastered, and the way in.</summary>
public sealed class PopupNodeBattle : NodePopup
{
    const float asleep = 0.25f;

    public ButtonPopupNodeBattle buttonNormal, buttonMaster;
    public ButtonClose buttonClose;
    public Label labelName, labelArea, labelDesc, labelMasterTitle;
    public Picture spriteHeader, spriteArea, spriteNormalLock, spriteMasterLock, spriteMasteryProgress;
    public Widget containerMastery;

    protected override void OnCreate()
    {
        base.OnCreate();
        buttonClose = Get<ButtonClose>("buttonClose");
        var board = GetChild("containerBG");
        buttonNormal = board.Get<ButtonPopupNodeBattle>("buttonNormal");
        buttonMaster = board.Get<ButtonPopupNodeBattle>("buttonMaster");
        labelName = board.Get<Label>("labelTitle");
        labelArea = board.Get<Label>("labelArea");
        labelDesc = board.Get<Label>("labelDesc");
        spriteHeader = board.Get<Picture>("spriteHeader");
        spriteArea = board.Get<Picture>("spriteArea");
        spriteNormalLock = board.Get<Picture>("buttonNormal/spriteFrame/spriteLocked");
        spriteMasterLock = board.Get<Picture>("buttonMaster/spriteFrame/spriteLocked");
        containerMastery = board.Get<Widget>("containerMastery");
        labelMasterTitle = board.Get<Label>("containerMastery/label");
        spriteMasteryProgress = board.Get<Picture>("containerMastery/spriteFill");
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
        buttonMaster.Object.SetActive(node.subTypeIDMaster != -1);
        buttonMaster.ClickCallback = buttonNormal.ClickCallback = buttonClose.ClickCallback = CloseTip;
        CollectItemAndShowTip();
    }

    /// <summary>The first victory only opens the way for masters; the five after it count.</summary>
    void ShowMastery(int status)
    {
        bool isMastered = status == MapManager.MasteredStatus;
        spriteNormalLock.Object.SetActive(status > 0);
        spriteMasterLock.Object.SetActive(status == 0);
        containerMastery.Alpha = status == 0 ? asleep : 1;
        spriteMasteryProgress.FillAmount = (status - 1) / (MapManager.MasteredStatus - 1f);
        spriteMasteryProgress.SpriteName = isMastered ? "popUp_difficultySkull5_master" : "popUp_difficultySkull5";
        labelMasterTitle.Text = isMastered ? "Mastered" : "Mastery:";
        labelMasterTitle.Color = GameDetails.GetColor(isMastered ? E.Colors.DarkPurple : E.Colors.CautionYellow);
    }

    protected override void OnFrame()
    {
        if (Game.CanBackOutPopup(Object)) buttonClose.OnClick();
    }
}
