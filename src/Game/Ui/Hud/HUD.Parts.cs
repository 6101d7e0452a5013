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

    public SceneObject containerAreaComplete, containerEventNear, containerGuideBlock, containerEnemyDetails, containerDebugText, tapVellContainer;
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

        containerStamina = Thing("containerStamina");
        staminaUIObject = Part<UIObject>("containerStamina");
        spriteStamina = Part<Picture>("containerStamina/spriteStaminaBar");
        spriteStaminaFlash = Part<Picture>("containerStamina/spriteStaminaBar/spriteStaminaBar_flash");
        spriteHeart = Part<Picture>("containerStamina/spriteHeart");
        spriteHeartBig = Part<Picture>("containerStamina/spriteHeartBig");
        spriteHeartBigFlash = Part<Picture>("containerStamina/spriteHeartBig/spriteHeartBig_flash");
        labelHP = Part<Label>("containerStamina/spriteHeartBig/labelHP");

        containerMagic = Thing("containerSpells/containerMagic");
        magicUIObject = Part<UIObject>("containerSpells/containerMagic");
        spriteMagicFill = Part<Picture>("containerSpells/containerMagic/spriteMagicFill");
        spriteMagicFillFlash = Part<Picture>("containerSpells/containerMagic/spriteMagicFill/spriteMagicFill_flash");
        spriteManaIcon = Part<Picture>("containerSpells/containerMagic/spriteMagicIcon");
        spriteManaIconFlash = Part<Picture>("containerSpells/containerMagic/spriteMagicIcon/spriteMagicIcon_flash");
        labelMagic = Part<Label>("containerSpells/containerMagic/spriteMagicIcon/labelMagic");

        containerGold = Thing("containerGold");
        goldUIObject = Part<UIObject>("containerGold");
        labelGold = Part<Label>("containerGold/labelGold");
        containerEpic = Thing("containerEpic");
        epicUIObject = Part<UIObject>("containerEpic");
        labelEpic = Part<Label>("containerEpic/labelEpic");
        containerScore = Thing("containerScore");
        labelScore = Part<Label>("containerScore/labelScore");

        containerDistance = Thing("containerDistance");
        labelDistance = Part<Label>("containerDistance/labelDistance");
        spriteLoopIcon = Part<Picture>("containerDistance/spriteLoop");
        labelLoopCount = Part<Label>("containerDistance/spriteLoop/labelLoopCount");
        containerProgress = Thing("containerProgress");
        spriteDistanceFill = Part<Picture>("containerProgress/spriteBarFill");
        spriteDistanceIcon = Part<Picture>("containerProgress/spriteIcon");
        spriteEndIcon = Part<Picture>("containerProgress/spriteEndL");
        labelWave = Part<Label>("containerProgress/labelWave");

        containerBossHP = Thing("containerBossHP");
        spriteBossHP = Part<Picture>("containerBossHP/spriteBarFill");
        spriteBossHPFlash = Part<Picture>("containerBossHP/spriteBarFillFlash");
        spriteBossIcon = Part<Picture>("containerBossHP/spriteBossIcon");
        containerBossNear = Thing("containerBossNear");

        containerDailyDLevel = Thing("containerDailyDLev");
        labelDailyDLev = Part<Label>("containerDailyDLev/labelLevel");
        containerDailyDHub = Thing("containerDailyDHub");
        containerFirstEntryArrows = Thing("containerDailyDHub/firstEntryArrows");
        dailyDungeonHubButtons = [.. containerDailyDHub.All<DailyDungeonHubButtons>(inactive: true)];

        containerLevelName = Part<Widget>("containerLevelName");
        labelLevelName = Part<Label>("containerLevelName/labelLevelName");
        containerBuffs = Part<Widget>("containerLevelName/containerBuffs");
        containerEffectText = Part<Widget>("containerEffectText");
        labelEffectText = Part<Label>("containerEffectText/labelEffect");
        containerAreaComplete = Thing("containerAreaComplete");
        labelAreaComplete = Part<Label>("containerAreaComplete/label");
        labelGoldBonus = labelAreaComplete.Transform[0].Object;
        containerEventNear = Thing("containerEventNear");
        eventNearLabel = Part<Label>("containerEventNear/label");
        containerDebugText = Thing("containerDebugText");
        labelDebugText = Part<Label>("containerDebugText/labelText");
        containerGuideBlock = Thing("containerGuideBlock");
        containerEnemyDetails = Thing("containerEnemyDetails");
        tapVellContainer = Thing("containerTapVell");

        containerItems = Thing("containerItems");
        buttonUseItems = Parts<ButtonHUDUseItem>("containerItems/buttonItem", 0, slots);
        containerSpecialItem = Thing("containerSpecialItem");
        buttonSpecialItem = Part<ButtonHUDUseItem>("containerSpecialItem/buttonItem3");
        containerSpells = Thing("containerSpells");
        buttonUseSpells = Parts<ButtonHUDUseSpell>("containerSpells/buttonSpell", 0, slots);
        containerUsePet = Thing("containerPetAction");
        buttonUsePet = Part<ButtonHUDUsePet>("containerPetAction/button");
        spriteUseArrows =
        [
            Part<Picture>("containerItems/buttonItem0/spriteArrow"),
            Part<Picture>("containerSpells/buttonSpell0/spriteArrow"),
            Part<Picture>("containerPetAction/button/spriteArrow"),
        ];
        containerSkills = Thing("containerSkills");
        spriteSkillArrow = Part<Picture>("containerSkills/spriteArrow");

        containerPause = Thing("containerPause");
        containerOffer = Thing("containerOffer");
        shoutOutOffer = Part<CmpShoutoutOffer>("containerOffer/CmpShoutoutOffer");
        containerPromo = Thing("containerPromo");
        containerCheat = Thing("containerCheat");

        spriteScreenFlash = Part<Picture>("spriteFlash");
        containerScreenSplats = Thing("containerScreenSplat");
        spriteScreenSplats = Parts<Picture>("containerScreenSplat/spriteSplat", 1, splats);
        containerDamageFlash = Thing("containerDamageFlash");
        spriteDamageFlash = Part<Picture>("containerDamageFlash/spriteFlash");
        containerCurseFlash = Thing("containerCurseFlash");
        spriteCurseFlash = Part<Picture>("containerCurseFlash/spriteFlash");
        spriteCurseAlphaTween = Part<AlphaTween>("containerCurseFlash/spriteFlash");

        containerReviveBonus = Thing("containerReviveBonus");
        reviveBonusSprite = Part<Picture>("containerReviveBonus/reviveBonusSprite");
        reviveTweenAlpha = Part<AlphaTween>("containerReviveBonus/reviveBonusSprite");

        containerDehydrate = Thing("containerDehydrate");
        dehydrateLabel = Part<Picture>("containerDehydrate/spriteBarFill");
        containerFrozen = Thing("containerFrozen");
        frozenLabel = Part<Picture>("containerFrozen/spriteBarFill");
        containerCursed = Thing("containerCursed");
        cursedSkulls = Parts<Picture>("containerCursed/spriteSkull_", 0, skulls);
    }

    SceneObject Thing(string path) => Find(path) ?? throw new InvalidOperationException($"The HUD has no {path}.");

    T Part<T>(string path) where T : Component => Thing(path).Get<T>() ?? throw new InvalidOperationException($"{path} on the HUD is no {typeof(T).Name}.");

    T[] Parts<T>(string path, int first, int count) where T : Component => [.. Enumerable.Range(first, count).Select(number => Part<T>(path + number))];
}
