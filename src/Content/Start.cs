namespace Tormalyn.Content;

/// <summary>Starts the game. Used by the game itself and by tests.</summary>
public static class Start
{
    /// <summary>
    /// Creates the scene and then the <see cref="Game"/> object, which creates everything else. The sprites have to be
    /// loaded first.
    /// </summary>
    /// <param name="showIntro">If true, the game starts with the intro movie. Tests and previews leave it out.</param>
    public static Game Begin(bool showIntro = false)
    {
        Register();
        Scene.Build();
        if (showIntro) new SceneObject("Projector").Add<PlayMovie2>();
        return new SceneObject("Game").Add<Game>();
    }

    /// <summary>
    /// Registers all templates and data of the game by path. Also clears the resource cache, so that resources that
    /// were missing in an earlier start are looked up again.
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
