/*
 * Declares the scene components that the rest of HUD reads and writes, and fills them in one pass.
 * FindParts looks up nodes by path, with GetNumbered collecting runs of nodes whose names end in a
 * number. It has to run before CreateNumberLabels and CreateBuffIcons, which take the labels and
 * containerBuffs from these fields, and before the methods that update the display. The paths must
 * match the node names in the scene, so a node that is renamed or moved there needs its path
 * changed here.
 */
namespace Tormalyn;

/// <summary>The components of the HUD. They are looked up by name.</summary>
public partial class HUD
{
    /// <summary>
    /// Number of item slots and of spell slots. SetGooedEffect also uses it to index
    /// CurPlayer.curUseItems and curSpells, so both need at least this many entries. The special
    /// item isn't counted, since it has its own field.
    /// </summary>
    const int slotCount = 3;
    const int splatCount = 3;
    const int skullCount = 5;

    public Label FPS;

    public SceneObject containerStamina;
    /// <summary>
    /// The flash picture gets the same FillAmount as the bar in UpdateStamina, so a flash covers
    /// just the part that is still filled. spriteHeart is the low-health warning, switched on at a
    /// fill of 0.2 or less, while spriteHeartBig is the icon that PopHeart scales.
    /// </summary>
    public Picture spriteStamina, spriteStaminaFlash, spriteHeart, spriteHeartBig, spriteHeartBigFlash;
    public Label labelHP;

    public SceneObject containerMagic;
    public Picture spriteMagicFill, spriteMagicFillFlash, spriteManaIcon, spriteManaIconFlash;
    public Label labelMagic;

    public SceneObject containerGold, containerEpic, containerScore;
    /// <summary>
    /// NumberLabel writes these texts and skips a value that it has already shown. Text set by
    /// other code would therefore stay until the number changes.
    /// </summary>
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

    /// <summary>Containers that fade in or out together with everything in them.</summary>
    public Widget containerLevelName, containerBuffs, containerEffectText;

    public Label labelLevelName, labelEffectText;

    public SceneObject containerAreaComplete, containerEventNear, containerGuideBlock, containerEnemyDetails,
        containerDebugText;
    public Label labelAreaComplete, eventNearLabel, labelDebugText;
    public SceneObject labelGoldBonus;

    /// <summary>A hint to tap the screen, which is shown while the hero is frozen.</summary>
    public SceneObject tapVellContainer;

    public SceneObject containerItems, containerSpecialItem, containerSpells, containerUsePet, containerSkills;
    /// <summary>
    /// The position in the array is the slot number and has to agree with the button's own
    /// itemIndex: SetGooedEffect picks the item by position, but the button reads its slot through
    /// itemIndex.
    /// </summary>
    public ButtonHUDUseItem[] buttonUseItems;
    public ButtonHUDUseItem buttonSpecialItem;
    public ButtonHUDUseSpell[] buttonUseSpells;
    public ButtonHUDUsePet buttonUsePet;
    public Picture spriteSkillArrow;

    /// <summary>
    /// Arrows that point to the first item, the first spell and the pet, as long as the hero has never used them.
    /// </summary>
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

    /// <summary>Indicators for the effects of bad weather. The weather itself shows and updates them.</summary>
    public SceneObject containerDehydrate, containerFrozen, containerCursed;

    public Picture dehydrateLabel, frozenLabel;
    public Picture[] cursedSkulls;

    void FindParts()
    {
        FPS = Get<Label>("labelFPS");

        containerStamina = GetChild("containerStamina");
        staminaUIObject = Get<UIObject>("containerStamina");
        spriteStamina = Get<Picture>("containerStamina/spriteStaminaBar");
        spriteStaminaFlash = Get<Picture>("containerStamina/spriteStaminaBar/spriteStaminaBar_flash");
        spriteHeart = Get<Picture>("containerStamina/spriteHeart");
        spriteHeartBig = Get<Picture>("containerStamina/spriteHeartBig");
        spriteHeartBigFlash = Get<Picture>("containerStamina/spriteHeartBig/spriteHeartBig_flash");
        labelHP = Get<Label>("containerStamina/spriteHeartBig/labelHP");

        // The mana bar is a child of containerSpells, like the spell buttons. SetSpellsAndItems
        // relies on this shared parent when it places the bar at a height computed from the
        // buttons' local positions.
        containerMagic = GetChild("containerSpells/containerMagic");
        magicUIObject = Get<UIObject>("containerSpells/containerMagic");
        spriteMagicFill = Get<Picture>("containerSpells/containerMagic/spriteMagicFill");
        spriteMagicFillFlash = Get<Picture>("containerSpells/containerMagic/spriteMagicFill/spriteMagicFill_flash");
        spriteManaIcon = Get<Picture>("containerSpells/containerMagic/spriteMagicIcon");
        spriteManaIconFlash = Get<Picture>("containerSpells/containerMagic/spriteMagicIcon/spriteMagicIcon_flash");
        labelMagic = Get<Label>("containerSpells/containerMagic/spriteMagicIcon/labelMagic");

        containerGold = GetChild("containerGold");
        goldUIObject = Get<UIObject>("containerGold");
        labelGold = Get<Label>("containerGold/labelGold");
        containerEpic = GetChild("containerEpic");
        epicUIObject = Get<UIObject>("containerEpic");
        labelEpic = Get<Label>("containerEpic/labelEpic");
        containerScore = GetChild("containerScore");
        labelScore = Get<Label>("containerScore/labelScore");

        containerDistance = GetChild("containerDistance");
        labelDistance = Get<Label>("containerDistance/labelDistance");
        spriteLoopIcon = Get<Picture>("containerDistance/spriteLoop");
        labelLoopCount = Get<Label>("containerDistance/spriteLoop/labelLoopCount");
        containerProgress = GetChild("containerProgress");
        spriteDistanceFill = Get<Picture>("containerProgress/spriteBarFill");
        spriteDistanceIcon = Get<Picture>("containerProgress/spriteIcon");
        spriteEndIcon = Get<Picture>("containerProgress/spriteEndL");
        labelWave = Get<Label>("containerProgress/labelWave");

        containerBossHP = GetChild("containerBossHP");
        spriteBossHP = Get<Picture>("containerBossHP/spriteBarFill");
        spriteBossHPFlash = Get<Picture>("containerBossHP/spriteBarFillFlash");
        spriteBossIcon = Get<Picture>("containerBossHP/spriteBossIcon");
        containerBossNear = GetChild("containerBossNear");

        containerDailyDLevel = GetChild("containerDailyDLev");
        labelDailyDLev = Get<Label>("containerDailyDLev/labelLevel");
        containerDailyDHub = GetChild("containerDailyDHub");
        containerFirstEntryArrows = GetChild("containerDailyDHub/firstEntryArrows");
        // Includes inactive buttons, because Proceed deactivates them and a search for active ones
        // would miss those that are hidden at this moment.
        dailyDungeonHubButtons = [.. containerDailyDHub.All<DailyDungeonHubButtons>(inactive: true)];

        containerLevelName = Get<Widget>("containerLevelName");
        labelLevelName = Get<Label>("containerLevelName/labelLevelName");
        // Nested in containerLevelName, so the buff icons fade out with the level name when
        // FadeLevelName lowers that container's Alpha.
        containerBuffs = Get<Widget>("containerLevelName/containerBuffs");
        containerEffectText = Get<Widget>("containerEffectText");
        labelEffectText = Get<Label>("containerEffectText/labelEffect");

        containerAreaComplete = GetChild("containerAreaComplete");
        labelAreaComplete = Get<Label>("containerAreaComplete/label");
        // Taken by position, not by name: it must stay the first child of the label. Another child
        // inserted before it would be picked up instead.
        labelGoldBonus = labelAreaComplete.Transform[0].Object;

        containerEventNear = GetChild("containerEventNear");
        eventNearLabel = Get<Label>("containerEventNear/label");
        containerDebugText = GetChild("containerDebugText");
        labelDebugText = Get<Label>("containerDebugText/labelText");

        containerGuideBlock = GetChild("containerGuideBlock");
        containerEnemyDetails = GetChild("containerEnemyDetails");
        tapVellContainer = GetChild("containerTapVell");

        containerItems = GetChild("containerItems");
        buttonUseItems = GetNumbered<ButtonHUDUseItem>("containerItems/buttonItem", 0, slotCount);
        containerSpecialItem = GetChild("containerSpecialItem");
        // Numbered 3 after the slots 0 to 2, but looked up separately. Loops over buttonUseItems
        // skip it, so an effect for all items must also be applied to this button, as in
        // SetFrozenEffect.
        buttonSpecialItem = Get<ButtonHUDUseItem>("containerSpecialItem/buttonItem3");

        containerSpells = GetChild("containerSpells");
        buttonUseSpells = GetNumbered<ButtonHUDUseSpell>("containerSpells/buttonSpell", 0, slotCount);

        containerUsePet = GetChild("containerPetAction");
        buttonUsePet = Get<ButtonHUDUsePet>("containerPetAction/button");
        // CheckUseArrows depends on this order: index 0 is the item, 1 the spell and 2 the pet.
        spriteUseArrows =
        [
            Get<Picture>("containerItems/buttonItem0/spriteArrow"),
            Get<Picture>("containerSpells/buttonSpell0/spriteArrow"),
            Get<Picture>("containerPetAction/button/spriteArrow"),
        ];

        containerSkills = GetChild("containerSkills");
        spriteSkillArrow = Get<Picture>("containerSkills/spriteArrow");

        containerPause = GetChild("containerPause");
        containerOffer = GetChild("containerOffer");
        shoutOutOffer = Get<CmpShoutoutOffer>("containerOffer/CmpShoutoutOffer");
        containerPromo = GetChild("containerPromo");
        containerCheat = GetChild("containerCheat");

        spriteScreenFlash = Get<Picture>("spriteFlash");
        containerScreenSplats = GetChild("containerScreenSplat");
        // The names count from 1 but the array from 0, so spriteSplat1 is at index 0 and
        // ScreenSplat with index 2 shows spriteSplat3.
        spriteScreenSplats = GetNumbered<Picture>("containerScreenSplat/spriteSplat", 1, splatCount);
        containerDamageFlash = GetChild("containerDamageFlash");
        spriteDamageFlash = Get<Picture>("containerDamageFlash/spriteFlash");
        containerCurseFlash = GetChild("containerCurseFlash");
        spriteCurseFlash = Get<Picture>("containerCurseFlash/spriteFlash");
        // The same node carries the picture and its tween. FlashWhileCursed sets the tween from
        // the curse's FillRatio: at 0.5 the upper alpha is 0.3 and the duration 1 - 0.325 = 0.675.
        spriteCurseAlphaTween = Get<AlphaTween>("containerCurseFlash/spriteFlash");

        containerReviveBonus = GetChild("containerReviveBonus");
        reviveBonusSprite = Get<Picture>("containerReviveBonus/reviveBonusSprite");
        reviveTweenAlpha = Get<AlphaTween>("containerReviveBonus/reviveBonusSprite");

        containerDehydrate = GetChild("containerDehydrate");
        dehydrateLabel = Get<Picture>("containerDehydrate/spriteBarFill");
        containerFrozen = GetChild("containerFrozen");
        frozenLabel = Get<Picture>("containerFrozen/spriteBarFill");
        containerCursed = GetChild("containerCursed");
        cursedSkulls = GetNumbered<Picture>("containerCursed/spriteSkull_", 0, skullCount);
    }

    /// <summary>
    /// Appends consecutive numbers to the prefix and keeps their order in the array. For
    /// "buttonItem", 0 and 3 it looks up buttonItem0, buttonItem1 and buttonItem2. The spread runs
    /// the lookups at once, so the array holds the components and not a deferred query.
    /// </summary>
    T[] GetNumbered<T>(string namePrefix, int firstNumber, int count) where T : Component =>
        [.. Enumerable.Range(firstNumber, count).Select(number => Get<T>(namePrefix + number))];
}
