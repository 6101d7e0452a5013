namespace Tormalyn;

/// The pictures of the hero in what he wears.
static class HeroLook
{
    public static Sprite[] GetPlayerSprites(PlayerDef player)
    {
        var armor = player.curGear[(int)E.GearTypes.Armor];
        bool isBare = armor is null || Game.GetRule(ModeRules.NoArmor) && Game.PlayerM.isAlive;
        return GameResources.GetSprites(isBare ? "Sprites/player_default_" : $"Sprites/player_gear{armor!.id}_");
    }

    public static Sprite? GetPlayerAnimSprite(string spriteName) =>
        Array.Find(GetPlayerSprites(Game.CurPlayer), sprite => sprite.Name.Contains(spriteName));

    /// The whole movement that a frame belongs to.
    public static Sprite[] GetPlayerAnimSprites(string anim) =>
        Array.FindAll(GetPlayerSprites(Game.CurPlayer), sprite => sprite.Name.Contains(anim[..^2]));
}
