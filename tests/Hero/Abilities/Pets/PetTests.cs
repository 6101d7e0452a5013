using Tormalyn;

namespace Tests.Hero;

public class PetTests : HeroStage
{
    static Pet Send(int id, int level = 3)
    {
        Saved.PetInfo.petLevels[id] = level;
        Saved.PetInfo.curPet = id;
        var pet = Game.PetM.SpawnPet()!;
        Vell.stamina = 500;
        Seconds(3);
        return pet;
    }

    [Theory]
    //          pet act every  and nothing before
    [InlineData(PetId.Fairy,   23)]
    [InlineData(PetId.Dragon,  19)]
    [InlineData(PetId.Bear,    15)]
    [InlineData(PetId.Ghost,   26)]
    public void A_pet_does_its_trick_by_itself(int id, float seconds)
    {
        var pet = Send(id);
        var crowd = new Crowd(1);
        float Signs() => crowd.Damage + (crowd.All.First().isAlive ? 0 : 1) + (Vell.stamina > 500 ? 1 : 0);
        Assert.Equal(seconds, pet.GetModifiedTriggerRate(), 0.01f);
        Seconds(pet.GetActionCooldown() - 1);
        if (id != PetId.Ghost) Assert.Equal(0, Signs());
        Seconds(3);
        Assert.NotEqual(0, Signs());
        Assert.InRange(pet.actionTimer, 0.5f, 3.5f);
    }

    [Theory]
    //          no pets health
    [InlineData(false,  135)]
    [InlineData(true,   20)]
    public void What_a_pet_adds_counts_from_the_first_step(bool noPets, float health)
    {
        Game.StopGame();
        Seconds(2);
        (Saved.PetInfo.petLevels[PetId.Bear], Saved.PetInfo.curPet) = (6, PetId.Bear);
        var mode = new GameModeDef(0, E.GameModes.Arena, 1, 1) { levelIds = [-2], modeRules = new int[14] };
        mode.modeRules[(int)ModeRules.NoPets] = noPets ? 1 : 0;
        Game.StartGame(mode);
        Assert.Equal((health, health), (Vell.stamina, Game.Attrib(E.Attribs.MaxHP)));
    }

    [Fact]
    public void A_pet_waits_while_the_hero_is_in_the_ice()
    {
        var pet = Send(PetId.Fairy);
        Hands.IsFrozen = true;
        float before = pet.actionTimer;
        Seconds(2);
        Assert.Equal(before, pet.actionTimer);
        Hands.IsFrozen = false;
        Seconds(1);
        Assert.True(pet.actionTimer > before);
    }

    [Fact]
    public void The_fairy_heals_and_cures()
    {
        Send(PetId.Fairy, level: 5);
        Game.StatusEffectM.AddPlayerEffect(PlayerEffectId.Poison, checkResist: false);
        Game.PetM.DoPetAction();
        Seconds(1);
        Assert.InRange(Vell.stamina, 503, 505);
        Assert.Empty(Vell.curStatusEffects);
    }

    [Fact]
    public void The_dragon_burns_who_is_in_his_way()
    {
        Send(PetId.Dragon);
        var crowd = new Crowd();
        Game.PetM.DoPetAction();
        Seconds(4);
        Assert.InRange(crowd.Damage, 60, 60 * 3 * 12 + 2000);
        Assert.Contains(crowd.All, goblin => goblin.curStatusEffects.Exists(effect => effect.id == (int)E.StatusEffects.Burn));
    }

    [Fact]
    public void The_bear_strikes_with_the_strength_of_his_level()
    {
        Send(PetId.Bear, level: 6);
        var crowd = new Crowd(4);
        Game.PetM.DoPetAction();
        Seconds(1.5f);
        Assert.Equal(100 * crowd.Reached, crowd.Damage);
        Assert.NotEqual(0, crowd.Reached);
    }

    [Fact]
    public void The_owl_casts_a_spell_that_the_hero_knows()
    {
        Send(PetId.Owl);
        Saved.ownedSpells[SpellId.Recover] = 3;
        for (int id = 0; id < Saved.ownedSpells.Count; id++) if (id != SpellId.Recover) Saved.ownedSpells[id] = 0;
        float mana = Vell.magic;
        Game.PetM.DoPetAction();
        Seconds(2);
        Assert.True(Vell.stamina > 500);
        Assert.True(Vell.magic >= mana);
        Seconds(20);
    }

    [Theory]
    //          level foes are left
    [InlineData(3,    2,   0)]
    [InlineData(3,    5,   2)]
    public void The_ghost_takes_them_for_good(int level, int foes, int left)
    {
        Send(PetId.Ghost, level);
        var crowd = new Crowd(foes);
        int kills = Vell.enemyKills;
        Game.PetM.DoPetAction();
        Seconds(1);
        Assert.Equal(left, crowd.All.Count(goblin => goblin.isAlive));
        Assert.Equal(kills + foes - left, Vell.enemyKills);
    }

    [Fact]
    public void The_ghost_finishes_a_scratch_that_its_trick_cuts_short()
    {
        var ghost = (PetGhost)Send(PetId.Ghost);
        var goblin = Meet((int)E.Enemies.Goblin, 3);
        goblin.Transform.Position = ghost.Transform.Position;
        ghost.timer = ghost.attackRate;
        Frames(4);
        Assert.True(ghost.isAttacking);
        Game.PetM.DoPetAction();
        Seconds(1);
        Assert.False(ghost.isAttacking);
    }

    [Fact]
    public void With_the_whistle_a_pet_waits_to_be_called()
    {
        Game.KeyItemM.SetKeyItemStatus(KeyItemId.PetWhistle, 1);
        var pet = Send(PetId.Fairy);
        Seconds(30);
        Assert.Equal(500, Vell.stamina);
        Set(E.Attribs.DoublePetAction, 101);
        Game.PetM.DoPetAction();
        Seconds(2);
        // Twice, and no more than twice.
        Assert.InRange(Vell.stamina, 504, 508);
        Assert.Equal(0, pet.actionTimer);
    }
}
