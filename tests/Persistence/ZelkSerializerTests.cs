/*
 * Pins down the binary and text formats of ZelkSerializer, its conversions between value types,
 * and its reaction to damaged data. The binary tests go through Serialize and Deserialize, which
 * open a stream on the static serializer, call it, and close the stream again. The text test calls
 * the parser and the converter directly.
 */
using Tormalyn;

namespace Tests.Persistence;

public class ZelkSerializerTests
{
    static byte[] Serialize(ZS_SerializedValue value)
    {
        var stream = new MemoryStream();
        // The write stream is closed before the bytes are taken, so nothing can be left in a
        // buffer.
        using (ZelkSerializer.NewWriteStream(stream)) ZelkSerializer.SerializeData(value);
        return stream.ToArray();
    }

    static ZS_Result Deserialize(byte[] bytes, out ZS_SerializedValue value)
    {
        using (ZelkSerializer.NewReadStream(new MemoryStream(bytes))) return ZelkSerializer.DeserializeData(out value);
    }

    [Fact]
    public void Serialized_values_have_the_expected_bytes()
    {
        // The object is EE, a count of 2 in four bytes with the lowest first, then each key with
        // its length (01 61 is "a") and its value with a type code (11 05000000 is 5). A null text
        // looks like an empty one, but a null list has the count -1.
        var fields = new ZS_SerializedObject { ["a"] = 5, ["b"] = "hi" };
        AssertBytes("EE02000000016111050000000162CC026869", Serialize(fields));
        AssertBytes("CC00", Serialize((string?)null));
        AssertBytes("77FFFFFFFF", Serialize((List<ZS_SerializedValue>?)null));
        AssertBytes("AA02000000BB01440700000000000000", Serialize(new ZS_SerializedValue[] { true, 7ul }));

        static void AssertBytes(string expectedHex, byte[] actual) =>
            Assert.Equal(expectedHex, Convert.ToHexString(actual));
    }

    /// <summary>
    /// A float can't hold 16,777,217 and would round it to 16,777,216, so this case fails if
    /// integers pass through a float.
    /// </summary>
    [Theory]
    [InlineData(16_777_216)]
    [InlineData(16_777_217)]
    [InlineData(int.MaxValue)]
    [InlineData(int.MinValue)]
    public void Integers_keep_their_exact_value(int number)
    {
        Deserialize(Serialize(number), out var value);
        Assert.Equal(number, value.AsInt);
    }

    [Fact]
    public void Value_can_be_read_as_another_type()
    {
        // Reading never parses text, so "12" gives the fallback -99999. Fractions are cut off, not
        // rounded, and 2 isn't true although it isn't zero.
        ZS_SerializedValue text = "12", almost = 0.999f, half = 2.7f, one = 1, two = 2;
        Assert.Equal(-99999, text.AsInt);
        Assert.Equal(2, half.AsInt);
        Assert.False((bool)almost);
        Assert.True((bool)one);
        Assert.False((bool)two);
        Assert.Null(one.AsString);
    }

    [Fact]
    public void Repeated_key_in_an_object_overwrites_the_earlier_value()
    {
        // The count is 3 because it includes the repeated key. The last value wins, but "a" keeps
        // its place before "b".
        const string objectWith3Fields = "EE03000000", a = "0161", b = "0162";
        const string bytes = objectWith3Fields + a + "1101000000" + b + "1102000000" + a + "1103000000";
        Deserialize(Convert.FromHexString(bytes), out var value);

        Assert.Equal(["a", "b"], value.AsObject!.Keys);
        Assert.Equal(3, value.AsObject["a"].AsInt);
    }

    [Fact]
    public void Unknown_type_code_is_reported_with_its_position()
    {
        // The code 0x12 is the sixth byte, after AA and the four bytes of the count. Unlike the
        // damaged data below, it gives a result with a message and no exception.
        var result = Deserialize(Convert.FromHexString("AA0100000012"), out _);
        Assert.Equal("Unknown type code `18` at position `6`", result.Message);
    }

    /// <summary>
    /// Counts start with their lowest byte, so FEFFFFFF is -2 and 00000040 is 1,073,741,824.
    /// </summary>
    [Theory]
    [InlineData("77FFFFFF7F", "a list with two billion elements")]
    [InlineData("AAFEFFFFFF", "an array with a negative length")]
    [InlineData("EE00000040", "an object larger than the data")]
    [InlineData("CCFFFFFFFF07", "a text larger than the data")]
    [InlineData("1101", "half a number")]
    [InlineData("", "nothing")]
    public void Damaged_data_throws_an_exception(string bytes, string problem)
    {
        _ = problem;
        Assert.ThrowsAny<Exception>(() => Deserialize(Convert.FromHexString(bytes), out _));
    }

    [Fact]
    public void Data_with_too_many_nested_lists_throws_an_exception()
    {
        // Each list announces one item, which is the next list. Running out of stack would end the
        // whole test process, so the reader has to stop by itself. The exact exception type
        // matters: merely reaching the end of the data would throw another one.
        byte[] listWithOneItem = [0x77, 1, 0, 0, 0];
        byte[] data = [.. Enumerable.Repeat(listWithOneItem, 100_000).SelectMany(bytes => bytes)];
        Assert.Throws<InvalidDataException>(() => Deserialize(data, out _));
    }

    [Fact]
    public void Text_is_parsed_into_values_and_converted_back()
    {
        // The enum has to be registered before the parser meets its names. The sum of the two
        // members comes out as the number 3.
        ZelkSerializer.AddEnums(typeof(RewardType));
        ZS_SerializedValue data = default;
        ZelkSerializer.ParseData(ref data, """
            // Only the last object is returned.
            { a = 1 }
            {
                gold = -5, share = 0.5; isNew = true, name = "Vell", ids = [1, 2], open = <true>, inner = { x = 3 },
                kind = RewardType.Item + RewardType.Xp
            }
            """);
        const string expected = "{\n\tgold = -5,\n\tshare = 0.5,\n\tisNew = True,\n\tname = Vell,\n\tids = [1, 2],"
            + "\n\topen = <True>,\n\tinner = {\n\tx = 3\n}\n,\n\tkind = 3\n}\n";

        Assert.Equal(expected, ZelkSerializer.ConvertSerializedValueToString(data));
    }
}
