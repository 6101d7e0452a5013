/*
 * Checks when a pet acts, what its action does to the hero and the enemies, and which rules and
 * items hold it back. A typical test calls SpawnPet, which leaves the hero at 500 health, then
 * waits for the pet's own timer or triggers the action with DoPetAction. The game must run on
 * before the result shows in health, damage or the timer. The bonus test instead restarts the run
 * itself, because the pet has to be chosen before the run starts.
 */
#pragma warning disable format // Keep the columns of the tables.
using Tormalyn;

namespace Tests.Hero;

public class PetTests : HeroTestBase
{
    [Theory]
    //          pet            seconds between two actions
    [InlineData(PetId.Fairy,   23)]
    [InlineData(PetId.Dragon,  19)]
    [InlineData(PetId.Bear,    15)]
    [InlineData(PetId.Ghost,   26)]
    public void Pet_acts_without_a_command_after_its_cooldown(int id, float cooldown)
    {
        var pet = SpawnPet(id);
        var crowd = new Crowd(1);
        Assert.Equal(cooldown, pet.GetModifiedTriggerRate(), 0.01f);

        // The pet's action is due about one second after this wait. The next three seconds
        // therefore include it and leave the restarted timer near 2, inside the range of 0.5 to
        // 3.5.
        RunSeconds(pet.GetActionCooldown() - 1);
        // The ghost also attacks enemies between its actions.
        if (id != PetId.Ghost) Assert.False(HasActed());
        RunSeconds(3);
        Assert.True(HasActed());
        Assert.InRange(pet.actionTimer, 0.5f, 3.5f);

        // One check serves pets that attack and pets that heal: damage or a dead enemy reveals the
        // former, health above the 500 set by SpawnPet the latter.
        bool HasActed() => crowd.TotalDamage != 0 || !crowd.Enemies.First().isAlive || Vell.stamina > 500;
    }

    [Theory]
    //          pets are forbidden, health
    [InlineData(false,              135)]
    [InlineData(true,               20)]
    public void Pet_bonus_applies_from_the_start_of_a_run_unless_pets_are_forbidden(bool noPets, float health)
    {
        const int arenaLevelId = -2;
        Game.StopGame();
        RunSeconds(2);
        // The pet and its level must be in the saved data before StartGame, since the bonus is
        // expected from the first moment of the run.
        SavedHero.PetInfo.petLevels[PetId.Bear] = 6;
        SavedHero.PetInfo.curPet = PetId.Bear;
        var mode = new GameModeDef(id: 0, E.GameModes.Arena, goldMultiple: 1, xpMultiple: 1)
        {
            levelIds = [arenaLevelId],
            modeRules = new int[14],
        };
        mode.modeRules[(int)ModeRules.NoPets] = noPets ? 1 : 0;
        Game.StartGame(mode);
        // Current and maximum health must agree, so the hero starts with the bonus already filled
        // up. The bear at level 6 adds 135 - 20 = 115 points.
        Assert.Equal((health, health), (Vell.stamina, Game.GetAttrib(E.Attribs.MaxHP)));
    }

    [Fact]
    public void Pet_cooldown_stops_while_hero_is_frozen()
    {
        var pet = SpawnPet(PetId.Fairy);
        Controller.IsFrozen = true;
        float before = pet.actionTimer;
        RunSeconds(2);
        Assert.Equal(before, pet.actionTimer);
        Controller.IsFrozen = false;
        RunSeconds(1);
        // Shows that the timer goes on after the freeze, so the equality above can't come from a
        // timer that never runs.
        Assert.True(pet.actionTimer > before);
    }

    [Fact]
    public void Fairy_heals_hero_and_cures_poison()
    {
        SpawnPet(PetId.Fairy, level: 5);
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.Poison, checkResist: false);
        Game.PetM.DoPetAction();
        RunSeconds(1);
        // Health starts at 500, so a level 5 fairy has to heal 3 to 5 points.
        Assert.InRange(Vell.stamina, 503, 505);
        Assert.Empty(Vell.curStatusEffects);
    }

    [Fact]
    public void Dragon_burns_enemies_in_its_path()
    {
        SpawnPet(PetId.Dragon);
        var crowd = new Crowd();
        Game.PetM.DoPetAction();
        RunSeconds(4);
        // The range ends at 4160 and doesn't pin the exact damage. The next check makes sure that
        // the dragon also sets enemies on fire.
        Assert.InRange(crowd.TotalDamage, 60, 60 * 3 * 12 + 2000);
        Assert.Contains(crowd.Enemies, IsBurning);

        static bool IsBurning(Enemy enemy) =>
            enemy.curStatusEffects.Exists(effect => effect.id == (int)E.StatusEffects.Burn);
    }

    [Fact]
    public void Bear_deals_the_expected_damage_for_its_level()
    {
        SpawnPet(PetId.Bear, level: 6);
        var crowd = new Crowd(4);
        Game.PetM.DoPetAction();
        RunSeconds(1.5f);
        Assert.Equal(100 * crowd.HitEnemyCount, crowd.TotalDamage);
        // Without this check, a bear that hits nobody would pass, because 100 * 0 equals a total
        // damage of 0.
        Assert.NotEqual(0, crowd.HitEnemyCount);
    }

    [Fact]
    public void Owl_casts_a_spell_that_hero_knows_without_using_mana()
    {
        SpawnPet(PetId.Owl);
        SavedHero.ownedSpells[SpellId.Recover] = 3;
        // Recover stays the only spell with a level, so the owl has no other choice and its cast
        // shows as health above 500.
        for (int id = 0; id < SavedHero.ownedSpells.Count; id++)
        {
            if (id != SpellId.Recover) SavedHero.ownedSpells[id] = 0;
        }

        float mana = Vell.magic;
        Game.PetM.DoPetAction();
        RunSeconds(2);
        Assert.True(Vell.stamina > 500);
        Assert.True(Vell.magic >= mana);
        RunSeconds(20);
    }

    [Theory]
    //          level enemies survivors
    [InlineData(3,    2,   0)]
    [InlineData(3,    5,   2)]
    public void Ghost_kills_up_to_three_enemies_at_level_three(int level, int enemyCount, int survivorCount)
    {
        SpawnPet(PetId.Ghost, level);
        var crowd = new Crowd(enemyCount);
        int kills = Vell.enemyKills;
        Game.PetM.DoPetAction();
        RunSeconds(1);
        Assert.Equal(survivorCount, crowd.Enemies.Count(goblin => goblin.isAlive));
        // Compares with the count from before the action. With 5 enemies and 2 survivors, it must
        // have risen by 3.
        Assert.Equal(kills + enemyCount - survivorCount, Vell.enemyKills);
    }

    [Fact]
    public void Ghost_does_not_get_stuck_in_an_attack_that_its_action_interrupts()
    {
        var ghost = (PetGhost)SpawnPet(PetId.Ghost);
        var goblin = SpawnEnemy((int)E.Enemies.Goblin, 3);
        goblin.Transform.Position = ghost.Transform.Position;
        // A full timer makes the ghost attack the goblin at its position within a few frames.
        ghost.timer = ghost.attackRate;
        RunFrames(4);
        // The action must interrupt a running attack, otherwise the last check would prove
        // nothing.
        Assert.True(ghost.isAttacking);
        Game.PetM.DoPetAction();
        RunSeconds(1);
        Assert.False(ghost.isAttacking);
    }

    [Fact]
    public void Pet_acts_only_when_called_if_hero_has_the_whistle()
    {
        Game.KeyItemM.SetKeyItemStatus(KeyItemId.PetWhistle, 1);
        var pet = SpawnPet(PetId.Fairy);
        // Longer than the fairy's cooldown of 23 seconds, so she would have healed the hero by now
        // without the whistle.
        RunSeconds(30);
        Assert.Equal(500, Vell.stamina);
        // A value above 100 makes the second action certain.
        SetAttrib(E.Attribs.DoublePetAction, 101);
        Game.PetM.DoPetAction();
        RunSeconds(2);
        // The fairy heals 2 to 4 points and acts exactly twice.
        Assert.InRange(Vell.stamina, 504, 508);
        // With the whistle, the timer doesn't run at all, neither while waiting nor after the
        // action.
        Assert.Equal(0, pet.actionTimer);
    }

    /// <summary>Spawns a pet and waits until it has walked to its position. The hero has half of his health.</summary>
    static Pet SpawnPet(int id, int level = 3)
    {
        SavedHero.PetInfo.petLevels[id] = level;
        SavedHero.PetInfo.curPet = id;
        var pet = Game.PetM.SpawnPet()!;
        // Leaves room for healing, and gives the tests a known value to compare with.
        Vell.stamina = 500;
        RunSeconds(3);
        return pet;
    }
}
