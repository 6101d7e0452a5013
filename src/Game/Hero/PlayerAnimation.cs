namespace Tormalyn;

/// Dresses the hero in his armour. All sets have the same movements; each frame is exchanged for that of the set he wears.
public sealed class PlayerAnimation : Component
{
    const string picture = "player_";

    public bool armorSwapOn = true;
    public Sprite[] subSprites = [];

    /// Whose armour it is.
    public PlayerDef? wearer;

    readonly List<SpriteRenderer> renderers = [];
    readonly Dictionary<Sprite, Sprite> wardrobe = [];

    protected override void OnCreate()
    {
        renderers.AddRange(Object.All<SpriteRenderer>(inactive: true));
        Init(-1);
    }

    /// The hero in play with -1, or the one in that slot.
    public void Init(int slotOverride)
    {
        var player = slotOverride == -1 ? PlayerManager.CurPlayer : PlayerManager.GetPlayer(slotOverride);
        if (player is not null) Wear(player);
    }

    /// What somebody else has on.
    public void Wear(PlayerDef player)
    {
        wearer = player;
        subSprites = Game.GetPlayerSprites(player);
        wardrobe.Clear();
    }

    protected override void OnLateFrame()
    {
        if (!armorSwapOn) return;
        foreach (var renderer in renderers)
            if (renderer.Sprite is { } shown) renderer.Sprite = Dressed(shown);
    }

    Sprite Dressed(Sprite shown) => wardrobe.TryGetValue(shown, out var dressed) ? dressed : Dress(shown);

    Sprite Dress(Sprite shown)
    {
        string movement = MovementOf(shown.Name);
        return wardrobe[shown] = movement == "" ? shown : Array.Find(subSprites, sprite => MovementOf(sprite.Name) == movement) ?? shown;
    }

    /// "run_3" of "player_gear7_run_3", and nothing for what is no picture of the hero.
    public static string MovementOf(string sprite) =>
        sprite.StartsWith(picture, StringComparison.Ordinal) ? sprite[(sprite.IndexOf('_', picture.Length) + 1)..] : "";

    public void ShowDustCloud()
    {
        Game.AddEffectPrefabToDic("fxDustCircle");
        Game.GetEffect("fxDustCircle", Transform.Position + new Vector3(0, 0, 0.3f), Quaternion.Identity);
    }

    protected override void OnClipEvent(string call, int value)
    {
        if (call == nameof(ShowDustCloud)) ShowDustCloud();
    }
}
