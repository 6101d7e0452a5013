using Tormalyn;

namespace Tests.Enemies;

/// <summary>
/// Lets enemies attack a hero who can't die, and notes problems that a player would notice: attacks that make no sound
/// or show no damage, and projectiles that miss a hero who stands still.
/// </summary>
/// <param name="sounds">The audio device of the game.</param>
/// <param name="toleratedMisses">
/// The number of projectiles that may miss. If the hero is pushed back while a projectile flies, it can miss him.
/// </param>
sealed class AttackObserver(SoundCounter sounds, int toleratedMisses = 0)
{
    /// <summary>The game adds up several small hits before it shows them.</summary>
    const int maxReactionFrames = 15;

    const float maxHitDistance = 1.3f;
    const float heroHealth = 1e6f;

    /// <summary>The last position of each flying projectile.</summary>
    readonly Dictionary<EnemyProjectile, Vector3> projectiles = [];
    int frame;
    int attackCount;
    int missCount;
    int soundsBeforeHit;

    /// <summary>The frame in which the last hit must have been heard and seen, or -1.</summary>
    int reactionFrame = -1;

    public readonly HashSet<string> Problems = [];

    /// <summary>The number of attacks that have hurt the hero.</summary>
    public int HitCount { get; private set; }

    /// <summary>The number of frames since the hero was last hurt by anything, such as an attack or poison.</summary>
    public int FramesSinceDamage { get; private set; }

    static PlayerManager Hero => Game.PlayerM;

    /// <summary>Runs one frame of the game.</summary>
    /// <param name="attacker">The enemy whose melee attacks are observed.</param>
    public void Step(Enemy? attacker = null)
    {
        Hero.finalAttribValues[E.Attribs.Dodge] = -1;
        Hero.finalAttribValues[E.Attribs.MaxHP] = heroHealth;
        Hero.stamina = heroHealth;
        int previousSoundCount = sounds.Count;
        TestBase.RunFrames(1);
        frame++;

        bool isHurt = Hero.stamina < heroHealth;
        FramesSinceDamage = isHurt ? 0 : FramesSinceDamage + 1;
        bool isHit = UpdateProjectiles();
        if (attacker is not null)
        {
            isHit |= attacker.attackCount > attackCount;
            attackCount = attacker.attackCount;
        }
        if (isHit && isHurt) OnHit(previousSoundCount);
        if (frame == reactionFrame) CheckReaction();
    }

    /// <summary>Returns true if a projectile has reached the hero in this frame.</summary>
    bool UpdateProjectiles()
    {
        foreach (var child in Game.GenericsParent.Transform.Children)
        {
            if (child.Object.IsActive && child.Object.Get<EnemyProjectile>() is { } projectile)
            {
                projectiles[projectile] = child.Position;
            }
        }

        bool hasHit = false;
        foreach (var (projectile, position) in projectiles)
        {
            if (projectile.Object.IsActive) continue;

            projectiles.Remove(projectile);
            bool isNearHero = Vector3.Distance(position, Game.PlayerPos) < maxHitDistance;
            if (!isNearHero) OnMiss(projectile);

            // Acid causes poison damage, which makes no sound.
            hasHit |= isNearHero && projectile.damageData.damType == DamageType.Physical;
        }
        return hasHit;
    }

    void OnMiss(EnemyProjectile projectile)
    {
        missCount++;
        if (missCount > toleratedMisses) Problems.Add($"doesn't reach the hero with {projectile.Object.Name}");
    }

    void OnHit(int previousSoundCount)
    {
        HitCount++;
        if (reactionFrame >= frame) return;

        reactionFrame = frame + maxReactionFrames;
        soundsBeforeHit = previousSoundCount;
    }

    void CheckReaction()
    {
        if (sounds.Count == soundsBeforeHit) Problems.Add("hits the hero silently");

        var labels = FXManager.FXUIParent.Object.All<Label>();
        bool isDamageShown = labels.Any(label => label.Opacity > 0 && label.Text != "");
        if (!isDamageShown) Problems.Add("hits the hero without showing the damage");
    }
}
