namespace Tormalyn;

/// What the HUD is made of. Everything is found by its name.
public partial class HUD
{
    const int slots = 3, splats = 3, skulls = 5;

    public Label FPS;

    public SceneObject containerStamina;
    public Picture spriteStamina, spriteStaminaFlash, spriteHeart, spriteHeartBig, spriteHeartBigFlash;
    public Label labelHP;

    public SceneObject containerMagic;
    public Picture spriteMagicFill, spriteMagicFillFlash, spriteManaIcon, spriteManaIconFlash;
    public Label labelMagic;

    public SceneObject containerGold, containerEpic, containerScore;
    public Label labelGold, labelEpic, labelScore;
    public UIObject goldUIObject, epicUIObject, staminaUIObject, magicUIObject;

    public SceneObject containerDistance, containerProgress;
    public Label labelDistance, labelLoopCount, labelWave;
    public Picture spriteLoopIcon, spriteDistanceFill, spriteDistanceIcon, spriteEndIcon;

    public SceneObject containerBossHP, containerBossNear;
    public Picture spriteBossHP, spriteBossHPFlash, spriteBossIcon;

    public SceneObject containerDailyDLevel, containerDailyDHub, containerFirstEntryArrows;
    public Label labelDailyDLev;
    public DailyDungeonHubButtons[] dailyDungeonHubButtons;

    /// The names of levels and what happens to the hero fade as a whole.
    public Widget containerLevelName, containerBuffs, containerEffectText;
    public Label labelLevelName, labelEffectText;

    public SceneObject containerAreaComplete, containerEventNear, containerGuideBlock, containerEnemyDetails,
        containerDebugText, tapVellContainer;
    public Label labelAreaComplete, eventNearLabel, labelDebugText;
    public SceneObject labelGoldBonus;

    public SceneObject containerItems, containerSpecialItem, containerSpells, containerUsePet, containerSkills;
    public ButtonHUDUseItem[] buttonUseItems;
    public ButtonHUDUseItem buttonSpecialItem;
    public ButtonHUDUseSpell[] buttonUseSpells;
    public ButtonHUDUsePet buttonUsePet;
    public Picture spriteSkillArrow;

    /// They point at what was never used: the first item, the first spell, the pet.
    public Picture[] spriteUseArrows;

    public SceneObject containerPause, containerOffer, containerPromo, containerCheat;
    public CmpShoutoutOffer shoutOutOffer;

    public Picture spriteScreenFlash, spriteDamageFlash, spriteCurseFlash;
    public SceneObject containerScreenSplats, containerDamageFlash, containerCurseFlash;
    public Picture[] spriteScreenSplats;
    public AlphaTween spriteCurseAlphaTween;

    public SceneObject containerReviveBonus;
    public Picture reviveBonusSprite;
    public AlphaTween reviveTweenAlpha;

    /// The weather shows and fills them.
    public SceneObject containerDehydrate, containerFrozen, containerCursed;
    public Picture dehydrateLabel, frozenLabel;
    public Picture[] cursedSkulls;

    void FindParts()
    {
        FPS = Part<Label>("labelFPS");

        containerStamina = Child("containerStamina");
        staminaUIObject = Part<UIObject>("containerStamina");
        spriteStamina = Part<Picture>("containerStamina/spriteStaminaBar");
        spriteStaminaFlash = Part<Picture>("containerStamina/spriteStaminaBar/spriteStaminaBar_flash");
        spriteHeart = Part<Picture>("containerStamina/spriteHeart");
        spriteHeartBig = Part<Picture>("containerStamina/spriteHeartBig");
        spriteHeartBigFlash = Part<Picture>("containerStamina/spriteHeartBig/spriteHeartBig_flash");
        labelHP = Part<Label>("containerStamina/spriteHeartBig/labelHP");

        containerMagic = Child("containerSpells/containerMagic");
        magicUIObject = Part<UIObject>("containerSpells/containerMagic");
        spriteMagicFill = Part<Picture>("containerSpells/containerMagic/spriteMagicFill");
        spriteMagicFillFlash = Part<Picture>("containerSpells/containerMagic/spriteMagicFill/spriteMagicFill_flash");
        spriteManaIcon = Part<Picture>("containerSpells/containerMagic/spriteMagicIcon");
        spriteManaIconFlash = Part<Picture>("containerSpells/containerMagic/spriteMagicIcon/spriteMagicIcon_flash");
        labelMagic = Part<Label>("containerSpells/containerMagic/spriteMagicIcon/labelMagic");

        containerGold = Child("containerGold");
        goldUIObject = Part<UIObject>("containerGold");
        labelGold = Part<Label>("containerGold/labelGold");
        containerEpic = Child("containerEpic");
        epicUIObject = Part<UIObject>("containerEpic");
        labelEpic = Part<Label>("containerEpic/labelEpic");
        containerScore = Child("containerScore");
        labelScore = Part<Label>("containerScore/labelScore");

        containerDistance = Child("containerDistance");
        labelDistance = Part<Label>("containerDistance/labelDistance");
        spriteLoopIcon = Part<Picture>("containerDistance/spriteLoop");
        labelLoopCount = Part<Label>("containerDistance/spriteLoop/labelLoopCount");
        containerProgress = Child("containerProgress");
        spriteDistanceFill = Part<Picture>("containerProgress/spriteBarFill");
        spriteDistanceIcon = Part<Picture>("containerProgress/spriteIcon");
        spriteEndIcon = Part<Picture>("containerProgress/spriteEndL");
        labelWave = Part<Label>("containerProgress/labelWave");

        containerBossHP = Child("containerBossHP");
        spriteBossHP = Part<Picture>("containerBossHP/spriteBarFill");
        spriteBossHPFlash = Part<Picture>("containerBossHP/spriteBarFillFlash");
        spriteBossIcon = Part<Picture>("containerBossHP/spriteBossIcon");
        containerBossNear = Child("containerBossNear");

        containerDailyDLevel = Child("containerDailyDLev");
        labelDailyDLev = Part<Label>("containerDailyDLev/labelLevel");
        containerDailyDHub = Child("containerDailyDHub");
        containerFirstEntryArrows = Child("containerDailyDHub/firstEntryArrows");
        dailyDungeonHubButtons = [.. containerDailyDHub.All<DailyDungeonHubButtons>(inactive: true)];

        containerLevelName = Part<Widget>("containerLevelName");
        labelLevelName = Part<Label>("containerLevelName/labelLevelName");
        containerBuffs = Part<Widget>("containerLevelName/containerBuffs");
        containerEffectText = Part<Widget>("containerEffectText");
        labelEffectText = Part<Label>("containerEffectText/labelEffect");
        containerAreaComplete = Child("containerAreaComplete");
        labelAreaComplete = Part<Label>("containerAreaComplete/label");
        labelGoldBonus = labelAreaComplete.Transform[0].Object;
        containerEventNear = Child("containerEventNear");
        eventNearLabel = Part<Label>("containerEventNear/label");
        containerDebugText = Child("containerDebugText");
        labelDebugText = Part<Label>("containerDebugText/labelText");
        containerGuideBlock = Child("containerGuideBlock");
        containerEnemyDetails = Child("containerEnemyDetails");
        tapVellContainer = Child("containerTapVell");

        containerItems = Child("containerItems");
        buttonUseItems = Parts<ButtonHUDUseItem>("containerItems/buttonItem", 0, slots);
        containerSpecialItem = Child("containerSpecialItem");
        buttonSpecialItem = Part<ButtonHUDUseItem>("containerSpecialItem/buttonItem3");
        containerSpells = Child("containerSpells");
        buttonUseSpells = Parts<ButtonHUDUseSpell>("containerSpells/buttonSpell", 0, slots);
        containerUsePet = Child("containerPetAction");
        buttonUsePet = Part<ButtonHUDUsePet>("containerPetAction/button");
        spriteUseArrows =
        [
            Part<Picture>("containerItems/buttonItem0/spriteArrow"),
            Part<Picture>("containerSpells/buttonSpell0/spriteArrow"),
            Part<Picture>("containerPetAction/button/spriteArrow"),
        ];
        containerSkills = Child("containerSkills");
        spriteSkillArrow = Part<Picture>("containerSkills/spriteArrow");

        containerPause = Child("containerPause");
        containerOffer = Child("containerOffer");
        shoutOutOffer = Part<CmpShoutoutOffer>("containerOffer/CmpShoutoutOffer");
        containerPromo = Child("containerPromo");
        containerCheat = Child("containerCheat");

        spriteScreenFlash = Part<Picture>("spriteFlash");
        containerScreenSplats = Child("containerScreenSplat");
        spriteScreenSplats = Parts<Picture>("containerScreenSplat/spriteSplat", 1, splats);
        containerDamageFlash = Child("containerDamageFlash");
        spriteDamageFlash = Part<Picture>("containerDamageFlash/spriteFlash");
        containerCurseFlash = Child("containerCurseFlash");
        spriteCurseFlash = Part<Picture>("containerCurseFlash/spriteFlash");
        spriteCurseAlphaTween = Part<AlphaTween>("containerCurseFlash/spriteFlash");

        containerReviveBonus = Child("containerReviveBonus");
        reviveBonusSprite = Part<Picture>("containerReviveBonus/reviveBonusSprite");
        reviveTweenAlpha = Part<AlphaTween>("containerReviveBonus/reviveBonusSprite");

        containerDehydrate = Child("containerDehydrate");
        dehydrateLabel = Part<Picture>("containerDehydrate/spriteBarFill");
        containerFrozen = Child("containerFrozen");
        frozenLabel = Part<Picture>("containerFrozen/spriteBarFill");
        containerCursed = Child("containerCursed");
        cursedSkulls = Parts<Picture>("containerCursed/spriteSkull_", 0, skulls);
    }

    T[] Parts<T>(string path, int first, int count) where T : Component =>
        [.. Enumerable.Range(first, count).Select(number => Part<T>(path + number))];
}
