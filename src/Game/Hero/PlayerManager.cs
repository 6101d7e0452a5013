namespace Tormalyn;

/// The hero: what he is worth, has and does in a run.
public partial class PlayerManager : Component
{
    /// While it is on, the world runs down the screen past the hero.
    public bool useRelativeSpeed = true;
    public float relativeSpeed;

    /// Units a second; next to nothing counts as standing still.
    public float RelativeSpeed => relativeSpeed < 0.1f ? relativeSpeed = 0 : relativeSpeed;
}
