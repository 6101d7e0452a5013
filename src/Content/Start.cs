namespace Tormalyn.Content;

/// <summary>The way into the game, for the window and for tests alike.</summary>
public static class Start
{
    /// <summary>
    /// Makes the scene, then the root, which makes everything else. The pictures have to be known before. The film is
    /// for the player; who comes to test or to see one screen goes without.
    /// </summary>
    public static Game Begin(bool showIntro = false)
    {
        Register();
        Scene.Build();
        if (showIntro) new SceneObject("Projector").Add<PlayMovie2>();
        return new SceneObject("Game").Add<Game>();
    }

    /// <summary>
    /// All that ships with the game, by path. What was asked for in vain in an earlier start is looked for again.
    /// </summary>
    public static void Register()
    {
        GameResources.Clear();

        SharedCurves.Register();
        Layouts.Register();

        HeroTemplates.Register();
        SpellTemplates.Register();
        BattleEffectTemplates.Register();
        ItemTemplates.Register();
        PetTemplates.Register();

        EnemyTemplates.Register();
        BossTemplates.Register();

        EnviroTemplates.Register();
        EffectTemplates.Register();

        ArcheryRange.Register();
        BonusBoxTemplate.Register();
        LootTables.Register();
        Dungeons.Register();

        LocalServices.Register();
    }
}
