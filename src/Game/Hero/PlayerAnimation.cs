namespace Tormalyn;

/// <summary>
/// Shows the hero in his equipped armor. The animations use the sprites of one armor set; after each frame, this
/// component replaces them with the same sprites of the equipped set.
/// </summary>
public sealed class PlayerAnimation : Component
{
    const string heroSpritePrefix = "player_";

    public bool armorSwapOn = true;

    /// <summary>All sprites of the equipped armor set.</summary>
    public Sprite[] subSprites = [];

    /// <summary>The hero whose armor is shown.</summary>
    public PlayerDef? shownPlayer;

    readonly List<SpriteRenderer> renderers = [];

    /// <summary>
    /// Maps animation sprites to the sprites of the equipped armor set. Each entry is added when its sprite is first
    /// shown.
    /// </summary>
    readonly Dictionary<Sprite, Sprite> armorSprites = [];

    protected override void OnCreate()
    {
        renderers.AddRange(Object.All<SpriteRenderer>(inactive: true));
        Init(slotOverride: -1);
    }

    /// <summary>Shows the hero of a save slot, or the current hero if <paramref name="slotOverride"/> is -1.</summary>
    public void Init(int slotOverride)
    {
        var player = slotOverride == -1 ? PlayerManager.CurPlayer : PlayerManager.GetPlayer(slotOverride);
        if (player is not null) SetPlayer(player);
    }

    public void SetPlayer(PlayerDef player)
    {
        shownPlayer = player;
        subSprites = Game.GetPlayerSprites(player);
        armorSprites.Clear();
    }

    /// <summary>
    /// Returns the part of a hero sprite's name after the armor set: "run_3" for "player_gear7_run_3". Returns "" for
    /// other sprites.
    /// </summary>
    public static string GetFrameName(string spriteName)
    {
        if (!spriteName.StartsWith(heroSpritePrefix, StringComparison.Ordinal)) return "";

        int armorSetEnd = spriteName.IndexOf('_', heroSpritePrefix.Length);
        return spriteName[(armorSetEnd + 1)..];
    }

    /// <summary>Shows a cloud of dust at the hero. Called by an event in the animation clips.</summary>
    public void ShowDustCloud()
    {
        Game.AddEffectPrefabToDic("fxDustCircle");
        Game.GetEffect("fxDustCircle", Transform.Position + new Vector3(0, 0, 0.3f), Quaternion.Identity);
    }

    protected override void OnClipEvent(string call, int value)
    {
        if (call == nameof(ShowDustCloud)) ShowDustCloud();
    }

    protected override void OnLateFrame()
    {
        if (!armorSwapOn) return;

        foreach (var renderer in renderers)
        {
            if (renderer.Sprite is { } sprite) renderer.Sprite = GetArmorSprite(sprite);
        }
    }

    Sprite GetArmorSprite(Sprite sprite)
    {
        if (!armorSprites.TryGetValue(sprite, out var armorSprite))
        {
            armorSprite = FindArmorSprite(sprite);
            armorSprites[sprite] = armorSprite;
        }

        return armorSprite;
    }

    /// <summary>
    /// Finds the sprite of the equipped armor set that replaces a sprite. Returns the same sprite if the set has none.
    /// </summary>
    Sprite FindArmorSprite(Sprite sprite)
    {
        string frameName = GetFrameName(sprite.Name);
        if (frameName == "") return sprite;
        return Array.Find(subSprites, candidate => GetFrameName(candidate.Name) == frameName) ?? sprite;
    }
}
