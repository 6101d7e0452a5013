namespace Art;

/// <summary>Sprites of all enemies, except for bosses.</summary>
static class Enemies
{
    public static IEnumerable<Sprite> All =>
        [.. Bipeds.SelectMany(enemy => enemy.Sprites), .. Beasts.SelectMany(enemy => enemy.Sprites)];

    /// <summary>The enemies that walk on two legs.</summary>
    public static IEnumerable<Biped> Bipeds =>
    [
        .. Goblins.All,
        .. Skeletons.All,
        .. Knights.All,
        .. OgresAndCyclops.All,
        .. ThievesAndDarkElf.All,
        .. WizardAndAcolyte.All,
        .. DemonCherub.All,
        .. DarkJester.All,
        .. Satyr.All,
        .. WerewolfAndWereRabbit.All,
        .. Sasquatch.All,
        .. Yeti.All,
        .. Harpy.All,
        .. Mummy.All,
        .. AnubisAndJackalWarrior.All,
        .. Mermen.All,
        .. MutantFrog.All,
        .. GhostDiver.All,
    ];

    /// <summary>All other enemies: those that crawl, hop, fly or walk on four legs.</summary>
    public static IEnumerable<Beast> Beasts =>
    [
        .. Oozes.All,
        .. Bats.All,
        .. Spiders.All,
        .. Ghosts.All,
        .. Shrooms.All,
        .. Snakes.All,
        .. Golems.All,
        .. Skulls.All,
        .. ScorpionsAndScarab.All,
        .. WolvesAndBear.All,
        .. Rats.All,
        .. Birds.All,
        .. Dragons.All,
        .. FlyingBooks.All,
        .. FlyingEye.All,
        .. ShadowCrawler.All,
        .. Alligator.All,
        .. Toad.All,
    ];
}
