using Tests.Ui;
using Tormalyn;

namespace Tests.Screens;

public class PopupSkillsTests : ScreenTestBase
{
    const int health = 0, shieldTraining = 30, parry = 14, treasureHunter = 33;

    static PopupSkills Open(int level, int points, int gold, params (int Skill, int Points)[] learned)
    {
        Hero.level = level;
        Hero.skillPoints = points;
        Hero.currentGold = gold;
        foreach (var (skill, count) in learned) Hero.ownedSkills[skill] = count;
        return Open("popupSkills").Get<PopupSkills>()!;
    }

    static CmpSkillIcon Tile(PopupSkills book, int skill) => book.gridIcons.Single(tile => tile.id == skill);

    static void Choose(PopupSkills book, int skill)
    {
        book.scrollView.CenterOn(Tile(book, skill).Transform);
        RunSeconds(1);
        Finger.Tap(Tile(book, skill).buttonSelect.Object);
        RunSeconds(AnimationSeconds);
    }

    [Fact]
    public void Each_tap_buys_one_point_until_there_are_none()
    {
        var book = Open(level: 3, points: 2, gold: 0);
        var card = book.cmpSkillInfo;
        Choose(book, treasureHunter);
        Assert.Equal(("not learned", true, false),
            (card.labelLevel.Text, card.spriteArrow.Object.IsActive, card.labelNext.Object.IsActive));
        Tap("buttonBuy");
        Tap("buttonBuy");
        Assert.Equal((2, 0, "Lv. 2/5"), (Hero.ownedSkills[SkillId.TreasureHunter], Hero.skillPoints, card.labelLevel.Text));
        Assert.Equal(("Increases Bonus Item Rare chance by [4CFF4C]2[-]%.", "[4CFF4C]+1[-]%"), (card.labelDesc.Text, card.labelNext.Text));
        Assert.Equal((2 / 5f, false), (Tile(book, treasureHunter).spriteFill.FillAmount, card.spriteArrow.Object.IsActive));

        Tap("buttonBuy");
        Assert.Equal("OUT OF POINTS", PopupManager.activeOtherUI.Single().Get<PopupConfirmation>()!.labelTitle.Text);
        Assert.Equal(2, Hero.ownedSkills[SkillId.TreasureHunter]);
    }

    [Fact]
    public void A_skill_learned_to_its_end_opens_the_next()
    {
        var book = Open(level: 20, points: 5, gold: 0, (shieldTraining, 2));
        var (next, card) = (Tile(book, parry), book.cmpSkillInfo);
        Choose(book, parry);
        Assert.Equal(("req 'Shield Training' skill", false, true),
            (card.labelReqSkill.Text, card.buttonUpgrade.Object.IsActive, next.spriteLock.Object.IsActive));
        Choose(book, shieldTraining);
        Tap("buttonBuy");
        Assert.Equal((3, "[4CFF4C]Maxed", false),
            (Hero.ownedSkills[SkillId.ShieldTraining], card.labelLevel.Text, card.buttonUpgrade.Object.IsActive));
        Assert.False(next.spriteLock.Object.IsActive);
        Choose(book, parry);
        Assert.True(card.buttonUpgrade.Object.IsActive);
    }

    [Theory]
    [InlineData(299, false)]
    [InlineData(300, true)]
    public void Points_come_back_for_gold(int gold, bool isEnough)
    {
        // Three points spent, a hundred gold each.
        int earned = Game.PlayerM.skillPointsLevel * 9;
        var book = Open(level: 10, points: earned - 3, gold, (health, 3));
        Assert.Equal("300", book.labelRespec.Text);
        Tap("buttonRespec");
        Assert.Equal(isEnough, PopupManager.activeOtherUI.Count > 0);
        if (!isEnough) return;
        Tap("buttonYes");
        Assert.Equal((0, 0, earned), (Hero.currentGold, Hero.ownedSkills[SkillId.HP], Hero.skillPoints));
        Assert.False(book.buttonRespec.Object.IsActive);
        Assert.Equal((Hero.skillPoints.ToString(), 0), (book.labelSkillPoints.Text, Tile(book, health).spriteFill.FillAmount));
    }

    [Fact]
    public void Who_has_more_points_than_a_skill_can_hold_gets_all_back_for_nothing()
    {
        Open(level: 10, points: 0, gold: 50, (treasureHunter, 6));
        Tap("buttonNo");
        Assert.Equal((50, 0, Game.PlayerM.skillPointsLevel * 9),
            (Hero.currentGold, Hero.ownedSkills[SkillId.TreasureHunter], Hero.skillPoints));
        Assert.Null(PopupManager.activePopup);
    }

    [Fact]
    public void What_he_learns_in_a_run_acts_at_once_and_goes_when_he_gives_it_back()
    {
        const int efficientPacking = 4;
        Hero.sawTutorial = true;
        Hero.level = 10;
        Hero.skillPoints = 2;
        Hero.currentGold = 5000;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(1);
        float full = Game.PlayerM.stamina;
        Tap("containerSkills/button");
        Tap("buttonBuy");
        Choose(PopupManager.activePopup!.Get<PopupSkills>()!, efficientPacking);
        Tap("buttonBuy");
        Game.UseItemM.BoughtItem(Game.UseItemM.GetItemById(ItemId.Bomb)!, deductGold: false, 99);
        Assert.Equal((full + 3, 10), (Game.PlayerM.stamina, Hero.ownedUseItems[ItemId.Bomb]));

        Tap("buttonRespec");
        Tap("buttonYes");
        Tap("buttonNo");
        PressBack();
        Assert.Equal((full, Invariant.Format(full)), (Game.PlayerM.stamina, Game.UI.hud.labelHP.Text));
    }

    /// <summary>In a run he has more to lose: what he carried because of his skills.</summary>
    [Fact]
    public void The_book_opens_in_a_run_and_the_run_goes_on_without_what_he_gave_back()
    {
        Hero.sawTutorial = true;
        Hero.level = 10;
        Hero.skillPoints = 1;
        Hero.currentGold = 5000;
        Hero.curSpells = [SpellId.Barrier, SpellId.MagicMissile, -1];
        Hero.ownedSpells[SpellId.Barrier] = 1;
        Hero.ownedSpells[SpellId.MagicMissile] = 1;
        Game.StartGame(Game.Data.gameModes.gameModeData[ModeId.Classic]);
        RunSeconds(1);
        Tap("containerSkills/button");
        Assert.Equal("popupSkills", PopupManager.activePopup?.Name);
        Assert.True(Game.Clock.isPaused);

        Tap("buttonRespec");
        Tap("buttonYes");
        Tap("buttonNo");
        Assert.Equal([SpellId.Barrier, -1, -1], Hero.curSpells);
        PressBack();
        Assert.False(Game.Clock.isPaused);
        Assert.Equal([true, false, false], Game.UI.hud.buttonUseSpells.Select(button => button.Object.IsActive));
    }
}
