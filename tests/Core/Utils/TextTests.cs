using Tormalyn;

namespace Tests.Core;

public class TextTests : TestBase
{
    [Theory]
    [InlineData(59, "0:00:59")]
    [InlineData(307.5f, "0:05:7")]
    [InlineData(7200, "2:00:0")]
    public void Only_the_minutes_of_a_duration_always_have_two_digits(float seconds, string expected) =>
        Assert.Equal(expected, ZelkUtils.ConvertSecondsToTimeString(seconds));

    [Theory]
    [InlineData(-3, "")]
    [InlineData(4, "IV")]
    [InlineData(250, "X+")]
    public void Roman_numeral_is_empty_for_negative_numbers_and_X_plus_for_large_ones(int number, string expected) =>
        Assert.Equal(expected, ZelkUtils.ConvertIntToRomanNumeral(number));

    [Fact]
    public void Color_is_converted_to_six_hexadecimal_digits_without_its_alpha()
    {
        Assert.Equal("FF8000", ZelkUtils.ColorToHex(new(1, 128 / 255f, 0, 0.5f)));
        Assert.Equal("FF8000", ZelkUtils.ColorToHex(ZelkUtils.HexToColor("ff8000CC")));
    }

    [Fact]
    public void Placeholders_are_replaced_only_if_there_are_arguments()
    {
        Assert.Equal("Load {0}", "Load {0}".Formatted());
        Assert.Equal("[Path 2: 1.5]", "[Path {0}: {1}]".Formatted(2, 1.5f));
    }

    [Theory]
    [InlineData(0, "----- -----")]
    [InlineData(0.05f, "H---O --R--")]
    public void Text_is_revealed_character_by_character_with_increasing_progress(float progress, string expected) =>
        Assert.Equal(expected, "HELLO WORLD".UnlockStringBasedOnProgress(progress));

    [Fact]
    public void Removing_or_replacing_the_last_part_of_a_string_keeps_the_rest()
    {
        Assert.Equal("Spawn_Left", ZelkUtils.RemoveUnderscorePostfix("Spawn_Left_2"));
        Assert.Equal("Spawn", ZelkUtils.RemoveUnderscorePostfix("Spawn"));
        Assert.Equal("a.b", "a.b.c".RemoveExtension());
        Assert.Equal("a b c", "a b b".ReplaceLastOccurrence("b", "c"));
    }

    [Fact]
    public void Names_are_converted_to_camel_case_and_split_into_words()
    {
        Assert.Equal("maxHpBonus_", "max_hp_bonus_".ToTitleCase());
        Assert.Equal("My HTML Parser", "myHTMLParser".SplitPascalCase());
    }

    [Fact]
    public void Repeated_whitespace_and_empty_lines_are_removed()
    {
        Assert.Equal("a b", "a \t b".RemoveWhitespaces());
        Assert.Equal(["a", "b"], "a\n\nb\n".GetLines());
    }

    [Fact]
    public void Only_strings_that_occur_more_than_once_are_numbered() =>
        Assert.Equal(["a (1)", "b", "a (2)"], ZelkUtils.Uniqify(["a", "b", "a"]));

    [Fact]
    public void Unix_time_is_converted_with_fractions_of_a_second() =>
        Assert.Equal("2026-08-06T07:06:40.2500000Z", $"{"1786000000.25".UnixTimeSecondsToDateTime():O}");

    public static readonly ExpectedValues<string> Descriptions = new()
    {
        { Tormalyn.Tuple.Create<int, string?>(1, null).ToString(), "[1, ]" },
        { ZelkUtils.Flags.AllMembers.ToString(), "Instance | NonPublic | Public | Static" },
        { ZelkUtils.NiceName(typeof(Dictionary<string, List<float?>>)), "Dictionary<string, List<float?>>" },
        { ZelkUtils.NiceName(typeof(int[,])), "int[,]" },
    };

    [Theory, MemberData(nameof(Descriptions))]
    public void Pairs_flags_and_types_have_a_readable_description(string expression, string actual, string expected) =>
        Assert.True(Equals(expected, actual), $"{expression} is {actual}");

    public static readonly ExpectedValues<float> NumbersInStrings = new()
    {
        { ZelkUtils.GetIntPostfix("Breakable_3"), 3 },
        { ZelkUtils.GetIntPostfix("Breakable_x"), 0 },
        { "gold_12".GetPostfixValue(), 12 },
        { "gold".GetPostfixValue(), 0 },
        { "1,5".SafeParseInt(), 0 },
    };

    [Theory, MemberData(nameof(NumbersInStrings))]
    public void Number_after_an_underscore_is_parsed_and_an_invalid_number_is_0(
        string expression, float actual, float expected) =>
        Assert.True(Equals(expected, actual), $"{expression} is {actual}");

    [Fact]
    public void Occurrences_in_a_string_are_found_even_if_they_overlap()
    {
        Assert.Equal([0, 1], "aaa".IndicesOf("aa"));
        Assert.Equal(3, "a_b_c".IndexOfNth('_', 2));
        Assert.Equal(-1, "a_b_c".IndexOfNth('_', 3));
    }

    [Fact]
    public void Remap_converts_a_value_to_a_descending_range() => Assert.Equal(-1, ZelkUtils.Remap(15, 10, 20, 0, -2));

    [Fact]
    public void Combined_hash_code_of_zeros_depends_on_the_number_of_values()
    {
        Assert.Equal(16337, ZelkUtils.CombineHashCodes(0, 0));
        Assert.Equal(506447, ZelkUtils.CombineHashCodes(0f, 0f, 0f));
    }

    [Theory]
    [InlineData("1.2", "1.2.0", false)]
    [InlineData("1.10", "1.9", true)]
    [InlineData("1.2", "1.2", true)]
    public void Versions_are_compared_number_by_number_and_not_as_text(string version, string other,
        bool isGreaterOrEqual) =>
        Assert.Equal(isGreaterOrEqual, version.VersionGreaterEqual(other));

    [Fact]
    public void Invalid_version_is_not_greater_than_a_valid_one_and_logs_an_error()
    {
        ExpectsErrors = true;
        Assert.False("1".VersionGreater("0.9"));
        Assert.Single(Errors);
    }

    [Fact]
    public void Value_moves_toward_its_target_at_constant_speed_without_overshooting()
    {
        RunFrames(1);
        float speed = 0;
        for (int i = 0; i < 60; i++) speed = ZelkUtils.IncrementTowards(speed, 10, 5);
        Assert.Equal(5, speed, 0.01f);
        for (int i = 0; i < 70; i++) speed = ZelkUtils.IncrementTowards(speed, 10, 5);
        Assert.Equal(10, speed);
        for (int i = 0; i < 130; i++) speed = ZelkUtils.IncrementTowards(speed, 0, 5);
        Assert.Equal(0, speed);
    }

    [Theory]
    [InlineData("", 0)]
    [InlineData("sixteen letters!", 16)]
    [InlineData("seventeen letters", 32)]
    public void Decrypting_an_encrypted_text_returns_the_original(string text, int encryptedByteCount)
    {
        string encrypted = ZelkUtils.EncryptString(text);
        Assert.Equal(encryptedByteCount, Convert.FromBase64String(encrypted).Length);
        Assert.Equal(text, ZelkUtils.DecryptString(encrypted));
    }
}
