namespace Tormalyn;

/// <summary>Finds the hero's sprites, which depend on the armor that he has equipped.</summary>
static class HeroSprites
{
    public static Sprite[] GetPlayerSprites(PlayerDef player)
    {
        var armor = player.curGear[(int)E.GearTypes.Armor];
        bool isArmorDisabled = Game.GetRule(ModeRules.NoArmor) && Game.PlayerM.isAlive;
        string armorSet = armor is null || isArmorDisabled ? "default" : $"gear{armor.id}";
        return GameResources.GetSprites($"Sprites/player_{armorSet}_");
    }

    public static Sprite? GetPlayerAnimSprite(string spriteName) =>
        Array.Find(GetPlayerSprites(Game.CurPlayer), sprite => sprite.Name.Contains(spriteName));

    /// <summary>Returns all frames of an animation, given the name of any one of them, such as "run_3".</summary>
    public static Sprite[] GetPlayerAnimSprites(string anim) =>
        Array.FindAll(GetPlayerSprites(Game.CurPlayer), sprite => sprite.Name.Contains(anim[..^2]));
}
