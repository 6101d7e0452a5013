/*
 * Checks the helpers that format, parse, compare and encrypt texts, and some small calculations.
 * Cases that need only one expression are rows of Texts or Numbers, each with its expected result,
 * and a theory for each table compares the two. Helpers that log errors, depend on the time of a
 * frame or have to be reversed are called in separate tests.
 */
using Tormalyn;

namespace Tests.Core;

public class TextTests : TestBase
{
    /// <summary>
    /// Some rows fix rules that are easy to break. ColorToHex drops the alpha, and 128 / 255
    /// becomes 80. Formatted without arguments leaves the placeholder in the text. IndicesOf also
    /// finds matches that overlap, so "aa" is in "aaa" at 0 and 1. Uniqify numbers only the texts
    /// that occur more than once.
    /// </summary>
    public static readonly ExpectedValues<string> Texts = new()
    {
        { ZelkUtils.ConvertSecondsToTimeString(59), "0:00:59" },
        { ZelkUtils.ConvertSecondsToTimeString(307.5f), "0:05:7" },
        { ZelkUtils.ConvertSecondsToTimeString(7200), "2:00:0" },
        { ZelkUtils.ConvertIntToRomanNumeral(-3), "" },
        { ZelkUtils.ConvertIntToRomanNumeral(4), "IV" },
        { ZelkUtils.ConvertIntToRomanNumeral(250), "X+" },
        { ZelkUtils.RemoveUnderscorePostfix("Spawn_Left_2"), "Spawn_Left" },
        { ZelkUtils.RemoveUnderscorePostfix("Spawn"), "Spawn" },
        { ZelkUtils.ColorToHex(new(1, 128 / 255f, 0, 0.5f)), "FF8000" },
        { ZelkUtils.ColorToHex(ZelkUtils.HexToColor("ff8000CC")), "FF8000" },
        { "Load {0}".Formatted(), "Load {0}" },
        { "[Path {0}: {1}]".Formatted(2, 1.5f), "[Path 2: 1.5]" },
        { "max_hp_bonus_".ToTitleCase(), "maxHpBonus_" },
        { "myHTMLParser".SplitPascalCase(), "My HTML Parser" },
        { "a.b.c".RemoveExtension(), "a.b" },
        { "a b b".ReplaceLastOccurrence("b", "c"), "a b c" },
        { "a \t b".RemoveWhitespaces(), "a b" },
        { "HELLO WORLD".UnlockStringBasedOnProgress(0), "----- -----" },
        { "HELLO WORLD".UnlockStringBasedOnProgress(0.05f), "H---O --R--" },
        { string.Join("|", "a\n\nb\n".GetLines()), "a|b" },
        { string.Join(" ", "aaa".IndicesOf("aa")), "0 1" },
        { string.Join(", ", ZelkUtils.Uniqify(["a", "b", "a"])), "a (1), b, a (2)" },
        { $"{"1786000000.25".UnixTimeSecondsToDateTime():O}", "2026-08-06T07:06:40.2500000Z" },
        { Tormalyn.Tuple.Create<int, string?>(1, null).ToString(), "[1, ]" },
        { ZelkUtils.Flags.AllMembers.ToString(), "Instance | NonPublic | Public | Static" },
        { ZelkUtils.NiceName(typeof(Dictionary<string, List<float?>>)), "Dictionary<string, List<float?>>" },
        { ZelkUtils.NiceName(typeof(int[,])), "int[,]" },
    };

    [Theory, MemberData(nameof(Texts))]
    public void Formatting_or_changing_a_text_returns_the_expected_text(string expression, string actual, string expected) =>
        Assert.True(Equals(expected, actual), $"{expression} is {actual}");

    /// <summary>
    /// IndexOfNth counts from 1, and Remap accepts a falling range: 15 is halfway from 10 to 20,
    /// and halfway from 0 to -2 is -1. The hash codes are 17 * 31 * 31 = 16337 for two zeros and 31
    /// times that for three, so the number of values matters even if all are 0.
    /// </summary>
    public static readonly ExpectedValues<float> Numbers = new()
    {
        { ZelkUtils.GetIntPostfix("Breakable_3"), 3 },
        { ZelkUtils.GetIntPostfix("Breakable_x"), 0 },
        { ZelkUtils.Remap(15, 10, 20, 0, -2), -1 },
        { "a_b_c".IndexOfNth('_', 2), 3 },
        { "a_b_c".IndexOfNth('_', 3), -1 },
        { "gold_12".GetPostfixValue(), 12 },
        { "gold".GetPostfixValue(), 0 },
        { "1,5".SafeParseInt(), 0 },
        { ZelkUtils.CombineHashCodes(0, 0), 16337 },
        { ZelkUtils.CombineHashCodes(0f, 0f, 0f), 506447 },
    };

    /// <summary>
    /// Compares without a tolerance, so a row needs a result that a float holds exactly.
    /// </summary>
    [Theory, MemberData(nameof(Numbers))]
    public void Parsing_or_calculation_returns_the_expected_number(string expression, float actual, float expected) =>
        Assert.True(Equals(expected, actual), $"{expression} is {actual}");

    /// <summary>
    /// A part that is missing counts as lower than 0, so 1.2 is below 1.2.0. As a text, 1.10 would
    /// come before 1.9.
    /// </summary>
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
        // A version needs at least two numbers. The result is false although 1 is more than 0.9.
        Assert.False("1".VersionGreater("0.9"));
        Assert.Single(Errors);
    }

    [Fact]
    public void Value_moves_toward_its_target_at_constant_speed_without_overshooting()
    {
        RunFrames(1);
        float speed = 0;
        // The helper takes no time, only a speed per second. 60 calls add 5, so each stands for a
        // frame of 1/60 second. The 70 calls after that would reach 10.83 and the last 130 would
        // go below 0, but the value stops at its target.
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
        // The size grows in blocks of 16 bytes. A text that fills a block exactly gets no further
        // block for padding, and one more letter starts the second.
        Assert.Equal(encryptedByteCount, Convert.FromBase64String(encrypted).Length);
        Assert.Equal(text, ZelkUtils.DecryptString(encrypted));
    }
}
