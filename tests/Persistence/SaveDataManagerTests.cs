/*
 * Tests how heroes and settings are saved, loaded and recovered, both by SaveDataManager and by
 * ZelkSerializer directly. Many tests call Init, change the static SaveData or Settings, save
 * them, and call Restart to load what was stored. Heroes and settings can come from a file or from
 * the preferences, and several tests make the two disagree to see which one wins. FileQueue.Finish
 * or Preferences.Flush must come before a test inspects or replaces the written files.
 */
using Tormalyn;
using static Tormalyn.SaveDataManager;

namespace Tests.Persistence;

public class SaveDataManagerTests : SaveTestBase
{
    [Fact]
    public void First_start_creates_three_heroes_with_a_common_id_and_saves_the_settings()
    {
        Init();
        FileQueue.Finish();

        Assert.Equal(3, SaveData.Players.Length);
        Assert.Equal(1, Settings.Version);
        Assert.All(SaveData.Players, hero => Assert.Equal(Settings.guid, hero.guid));
        Assert.True(File.Exists(SettingsFile));
        Assert.False(File.Exists(HeroFile));
    }

    /// <summary>
    /// Compares with literal bytes, because a test that only saves and loads would still pass if
    /// both directions changed in the same way, and then existing saves would become unreadable.
    /// </summary>
    [Fact]
    public void Saved_settings_have_the_expected_bytes()
    {
        const string header = "06000000" + "5A4253545948";
        const string objectWith15Fields = "EE0F000000";
        const string musicVolume = "0B" + "6D75736963566F6C756D65" + "FFCDCCCC3E";
        const string sfxVolumeKey = "09" + "736678566F6C756D65";
        string bytes = Convert.ToHexString(SaveToBytes_V2(new SettingsDef(), () => { }));

        Assert.StartsWith(header + objectWith15Fields + musicVolume + sfxVolumeKey, bytes);
    }

    [Fact]
    public void Saving_and_loading_keeps_every_field()
    {
        Init();
        RandomSaveData.Fill(SaveData);
        RandomSaveData.Fill(Settings);

        string heroes = Convert.ToBase64String(SavePlayerDataToBytes());
        Assert.Empty(FieldComparison.FindLostFields(SaveData, LoadGenericFromString<GameSaveData>(heroes)));

        string settings = Convert.ToBase64String(SaveToBytes_V2(Settings, () => { }));
        Assert.Empty(FieldComparison.FindLostFields(Settings, LoadGenericFromString<SettingsDef>(settings)));

        // The old format is compared with the heroes alone, since its loader returns just them.
        string oldFormat = Convert.ToBase64String(SaveToBytes_Legacy());
        Assert.Empty(FieldComparison.FindLostFields(SaveData.Players, DeserializeDataString_Legacy(oldFormat)));
    }

    [Fact]
    public void Loading_changes_only_the_fields_that_the_save_contains()
    {
        // The saved list has one entry and the hero has three, so only the first changes: [false,
        // false, true] becomes [true, false, true]. "Level" is ignored because names are
        // case-sensitive, and the number 3 can't become a PetInfo.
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

        var gear = hero.curGear[0]!;
        // The save contains only the id of this item, so its rarity and name are still the
        // defaults of a new object.
        Assert.Equal(GearId.Memento, gear.id);
        Assert.Equal((Rarity)(-1), gear.rarity);
        Assert.Equal("Name", gear.name);
        Assert.Null(hero.curGear[1]);
        Assert.Null(hero.PetInfo);
        Assert.Equal(2, hero.LoginInfo.LoginStreak);

        // InitAll completes what the loader left open: it adds the third item slot with -1,
        // replaces the gear by the table's entry with the same id, and creates the missing
        // PetInfo.
        hero.InitAll();
        Assert.Equal([ItemId.Elixir, ItemId.GrindStone, -1], hero.curUseItems);
        Assert.Same(Game.Data.gear.gearData[GearId.Memento], hero.curGear[0]);
        Assert.NotNull(hero.PetInfo);
    }

    /// <summary>
    /// Empty objects and repeated texts take few bytes in a damaged file, but thousands of bytes after they are loaded.
    /// </summary>
    [Fact]
    public void Loading_fails_if_the_next_save_would_be_too_large_to_load()
    {
        var emptyObject = new ZS_SerializedObject();
        string longText = new('W', 10_000);
        (string Key, ZS_SerializedValue Item, int Count)[] lists =
        [
            ("crusades", emptyObject, 200_000),
            ("crusades", emptyObject, 125_000),
            ("GamePromoFollowedURLS", longText, 200_000),
        ];
        foreach (var (key, item, count) in lists)
        {
            PlayerDef? hero = null;
            // The list repeats a reference to one item, so the test itself needs little memory.
            // Written out, the texts alone would have 200,000 * 10,000 = 2 billion characters.
            var data = new ZS_SerializedObject { [key] = Enumerable.Repeat(item, count).ToList() };
            Assert.Throws<InvalidDataException>(() => ZelkSerializer.ConvertFromData(ref hero, data));
        }
    }

    [Fact]
    public void Game_starts_even_if_the_saved_running_time_is_impossibly_long()
    {
        Init();
        // TimeSpan ends at about 9.2e11 seconds, so TimeSpan.FromSeconds would throw an exception
        // for this value.
        SaveData.Players[0].statsOverall[(int)E.StatsOverall.TotalVellTime] = 1e30f;
        SavePlayerData();
        Restart();

        Assert.Equal(1e30f, GetPlayerVersion(SaveData));
    }

    [Fact]
    public void Newer_copy_of_the_settings_is_loaded_and_the_file_wins_if_both_are_equally_new()
    {
        Init();
        Settings.timesPlayed = 1;
        SaveSettings();
        Preferences.Flush();
        byte[] oldFile = File.ReadAllBytes(SettingsFile);
        // Without a value, SetSetting adds 1, so timesPlayed becomes 2 and the version rises.
        // Putting the old file back then leaves the newer settings only in the preferences.
        SetSetting(DataKey.timesPlayed);
        Preferences.Flush();
        File.WriteAllBytes(SettingsFile, oldFile);

        Assert.Equal(2, LoadSettings().timesPlayed);

        Settings.timesPlayed = 9;
        // Takes back the step that SetSetting added to the version. The file with 9 and the old
        // copy with 1 are then equally new, and the file must win.
        Settings.Version--;
        SaveSettings();
        Preferences.Flush();
        Preferences.Set("settingsDefinition", Convert.ToBase64String(oldFile));

        Assert.Equal(9, LoadSettings().timesPlayed);
    }

    [Fact]
    public void Heroes_are_loaded_from_the_preferences_if_their_file_could_not_be_written()
    {
        ExpectsErrors = true;
        Init();
        // This leaves a readable but older hero file. The restart must therefore prefer the newer
        // preferences, not just use them because there is no file.
        SavePlayerData();
        Preferences.Flush();

        // This folder has the name of the temporary file, so the heroes can't be written. The preferences still can.
        Directory.CreateDirectory(HeroFile + ".new");
        SaveData.Players[0].currentGold = 500;
        SavePlayerData();
        Preferences.Flush();

        Assert.Equal(["Not Saved!"], Notices);

        Restart();
        Assert.Equal(500, SaveData.Players[0].currentGold);

        // As soon as the file can be written again, its 600 must win, and the 500 from the
        // preferences must not come back.
        Directory.Delete(HeroFile + ".new");
        SaveData.Players[0].currentGold = 600;
        SavePlayerData();
        FileQueue.Finish();
        Restart();

        Assert.Equal(600, SaveData.Players[0].currentGold);
    }

    [Fact]
    public void Unreadable_saves_are_backed_up_before_new_ones_replace_them()
    {
        ExpectsErrors = true;
        // Both places hold unreadable data, so the restart has nothing to load and begins with new
        // heroes. Saving these must not destroy the damaged data, which is why both copies are
        // checked.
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
    public void Saves_in_the_old_format_are_loaded()
    {
        ExpectsErrors = true;
        Init();
        RandomSaveData.Fill(SaveData);
        // Restart loads new objects into SaveData, so this reference keeps the values to compare
        // with.
        var hero = SaveData.Players[1];
        Preferences.Set("playerDef", Convert.ToBase64String(SaveToBytes_Legacy()));
        Settings.adCounter = 8;
        SaveSettings_Legacy();
        Restart();

        Assert.Equal(8, Settings.adCounter);

        var loaded = SaveData.Players[1];
        Assert.Equal(hero.level, loaded.level);
        Assert.Equal(hero.guid, loaded.guid);
        Assert.Equal(hero.freeChest!.tier, loaded.freeChest!.tier);
        Assert.Equal(hero.ownedSkills, loaded.ownedSkills);
        Assert.Equal(hero.equippedRunes[0]!.attribsApplied, loaded.equippedRunes[0]!.attribsApplied);
        // An old format is not damage, so no backup may appear.
        Assert.Empty(Directory.GetFiles(Folder, "*.unreadable"));
    }

    [Fact]
    public void Setting_with_a_value_of_the_wrong_type_throws_an_exception_and_changes_nothing()
    {
        Init();
        // A number is added to the setting and doesn't replace it, so -1 lowers the countdown to
        // 2. Each of these three calls raises the version by one, from 1 to 4.
        SetSetting(DataKey.ratingCountdown, -1);
        SetSetting(DataKey.hasRated, true);
        SetSetting(DataKey.playerDef);

        Assert.Equal(2, Settings.ratingCountdown);
        Assert.True(Settings.hasRated);
        Assert.Equal(4, Settings.Version);
        // The setting is a float and 1 is an int, which isn't converted. The version must stay at
        // 4, or the unchanged settings would count as newer.
        Assert.Throws<ArgumentException>(() => SetSetting(DataKey.musicVolume, 1));
        Assert.Equal(0.4f, Settings.musicVolume);
        Assert.Equal(4, Settings.Version);
    }
}
