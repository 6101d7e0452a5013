using Tormalyn;
using static Tormalyn.SaveDataManager;

namespace Tests.Persistence;

public class SaveDataManagerTests : SaveTestBase
{
    [Fact]
    public void A_first_start_makes_heroes_and_an_identity()
    {
        Init();
        FileQueue.Finish();
        Assert.Equal(3, SaveData.Players.Length);
        Assert.Equal(1, Settings.Version);
        Assert.All(SaveData.Players, hero => Assert.Equal(Settings.guid, hero.guid));
        Assert.True(File.Exists(SettingsFile));
        Assert.False(File.Exists(HeroFile));
    }

    [Fact]
    public void New_settings_have_their_bytes()
    {
        string bytes = Convert.ToHexString(SaveToBytes_V2(new SettingsDef(), () => { }));
        Assert.StartsWith("06000000" + "5A4253545948" + "EE0F000000" + "0B" + "6D75736963566F6C756D65"
            + "FFCDCCCC3E" + "09" + "736678566F6C756D65", bytes);
    }

    [Fact]
    public void Everything_survives()
    {
        Init();
        RandomSaveData.Fill(SaveData);
        byte[] before = SavePlayerDataToBytes();
        var heroes = LoadGenericFromString<GameSaveData>(Convert.ToBase64String(before))!;
        Assert.Equal(before, SaveToBytes_V2(heroes, () => { }));
        Assert.Equal(SaveData.Players[2].currentGold, heroes.Players[2].currentGold);
        Assert.Equal(SaveData.Players[0].useItemInventory!.items![7]!.itemType, heroes.Players[0].useItemInventory!.items![7]!.itemType);
        Assert.Equal(SaveData.Players[1].MapInfo.prizesCollected, heroes.Players[1].MapInfo.prizesCollected);
        Assert.Equal(SaveData.goalInformation!.oldGoal!.Type, heroes.goalInformation!.oldGoal!.Type);
    }

    [Fact]
    public void What_a_save_does_not_mention_stays_as_it_is()
    {
        PlayerDef? hero = new() { ownedGear = [false, false, true] };
        ZelkSerializer.ConvertFromData(ref hero, new ZS_SerializedObject
        {
            ["Level"] = 7,
            ["ownedGear"] = new List<ZS_SerializedValue> { true },
            ["curUseItems"] = new ZS_SerializedValue[] { 4, 5 },
            ["curGear"] = new ZS_SerializedValue[] { new ZS_SerializedObject { ["id"] = 36 }, (ZS_SerializedObject?)null },
            ["PetInfo"] = 3,
            ["LoginInfo"] = new ZS_SerializedObject { ["LoginStreak"] = 2 },
        });
        Assert.Equal(1, hero!.level);
        Assert.Equal([true, false, true], hero.ownedGear);
        Assert.Equal([ItemId.Elixir, ItemId.GrindStone], hero.curUseItems);
        Assert.Equal((GearId.Memento, (Rarity)(-1), "Name"), (hero.curGear[0]!.id, hero.curGear[0]!.rarity, hero.curGear[0]!.name));
        Assert.Null(hero.curGear[1]);
        Assert.Null(hero.PetInfo);
        Assert.Equal(2, hero.LoginInfo.LoginStreak);

        hero.InitAll();
        Assert.Equal([ItemId.Elixir, ItemId.GrindStone, -1], hero.curUseItems);
        Assert.Same(Game.Data.gear.gearData[GearId.Memento], hero.curGear[0]);
        Assert.NotNull(hero.PetInfo);
    }

    /// <summary>A few bytes would stand for thousands.</summary>
    [Fact]
    public void What_could_not_be_read_again_once_it_is_saved_is_refused()
    {
        var (nothing, text) = (new ZS_SerializedObject(), new string('W', 10_000));
        (string List, ZS_SerializedValue Entry, int Count)[] lists =
        [
            ("crusades", nothing, 200_000),
            ("crusades", nothing, 125_000),
            ("GamePromoFollowedURLS", text, 200_000),
        ];
        foreach (var (list, entry, count) in lists)
        {
            PlayerDef? hero = null;
            var data = new ZS_SerializedObject { [list] = Enumerable.Repeat(entry, count).ToList() };
            Assert.Throws<InvalidDataException>(() => ZelkSerializer.ConvertFromData(ref hero, data));
        }
    }

    [Fact]
    public void A_played_time_out_of_all_measure_keeps_nobody_from_starting()
    {
        Init();
        SaveData.Players[0].statsOverall[(int)E.StatsOverall.TotalVellTime] = 1e30f;
        SavePlayerData();
        Restart();
        Assert.Equal(1e30f, GetPlayerVersion(SaveData));
    }

    [Fact]
    public void The_newer_copy_counts_and_the_file_when_both_are_equal()
    {
        Init();
        Settings.timesPlayed = 1;
        SaveSettings();
        Preferences.Flush();
        byte[] old = File.ReadAllBytes(SettingsFile);
        SetSetting(DataKey.timesPlayed);
        Preferences.Flush();
        File.WriteAllBytes(SettingsFile, old);
        Assert.Equal(2, LoadSettings().timesPlayed);

        Settings.timesPlayed = 9;
        Settings.Version--;
        SaveSettings();
        Preferences.Flush();
        Preferences.Set("settingsDefinition", Convert.ToBase64String(old));
        Assert.Equal(9, LoadSettings().timesPlayed);
    }

    [Fact]
    public void A_purchase_survives_when_only_the_preferences_could_be_written()
    {
        ExpectsErrors = true;
        Init();
        SavePlayerData();
        Preferences.Flush();
        // Nothing can be written beside the file, but the preferences are fine.
        Directory.CreateDirectory(HeroFile + ".new");
        SaveData.Players[0].currentGold = 500;
        SavePlayerData();
        Preferences.Flush();
        Assert.Equal(["Not Saved!"], Notices);
        Restart();
        Assert.Equal(500, SaveData.Players[0].currentGold);

        Directory.Delete(HeroFile + ".new");
        SaveData.Players[0].currentGold = 600;
        SavePlayerData();
        FileQueue.Finish();
        Restart();
        Assert.Equal(600, SaveData.Players[0].currentGold);
    }

    [Fact]
    public void Unreadable_copies_are_set_aside_before_anything_new_is_written()
    {
        ExpectsErrors = true;
        byte[] damaged = [6, 0, 0, 0, 1, 2, 3, 4, 5, 6, 7];
        File.WriteAllBytes(HeroFile, damaged);
        Preferences.Set("playerDef", "no save at all");
        Restart();
        SavePlayerData();
        FileQueue.Finish();
        Assert.Contains("[SaveManager](Error): Header bytes mismatch", Errors);
        Assert.Equal(damaged, File.ReadAllBytes(HeroFile + ".unreadable"));
        Assert.Equal("no save at all", Preferences.GetText("playerDef.unreadable"));
        Restart();
        Assert.Equal(1, SaveData.Players[0].level);
    }

    [Fact]
    public void Saves_of_the_older_form_are_read_and_written_anew()
    {
        ExpectsErrors = true;
        Init();
        RandomSaveData.Fill(SaveData);
        var hero = SaveData.Players[1];
        Preferences.Set("playerDef", Convert.ToBase64String(SaveToBytes_Legacy()));
        Settings.adCounter = 8;
        SaveSettings_Legacy();
        Restart();
        Assert.Equal(8, Settings.adCounter);
        Assert.Equal((hero.level, hero.guid, hero.freeChest!.tier),
            (SaveData.Players[1].level, SaveData.Players[1].guid, SaveData.Players[1].freeChest!.tier));
        Assert.Equal(hero.ownedSkills, SaveData.Players[1].ownedSkills);
        Assert.Equal(hero.equippedRunes[0]!.attribsApplied, SaveData.Players[1].equippedRunes[0]!.attribsApplied);
        Assert.Empty(Directory.GetFiles(Folder, "*.unreadable"));
    }

    [Fact]
    public void A_setting_takes_only_its_own_kind_of_value()
    {
        Init();
        SetSetting(DataKey.ratingCountdown, -1);
        SetSetting(DataKey.hasRated, true);
        SetSetting(DataKey.playerDef);
        Assert.Equal((2, true, 4), (Settings.ratingCountdown, Settings.hasRated, Settings.Version));
        Assert.Throws<ArgumentException>(() => SetSetting(DataKey.musicVolume, 1));
        Assert.Equal((0.4f, 4), (Settings.musicVolume, Settings.Version));
    }
}
