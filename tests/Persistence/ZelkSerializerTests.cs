using Tormalyn;

namespace Tests.Persistence;

public class ZelkSerializerTests
{
    static byte[] Bytes(ZS_SerializedValue value)
    {
        var stream = new MemoryStream();
        using (ZelkSerializer.NewWriteStream(stream)) ZelkSerializer.SerializeData(value);
        return stream.ToArray();
    }

    static ZS_Result Read(byte[] bytes, out ZS_SerializedValue value)
    {
        using (ZelkSerializer.NewReadStream(new MemoryStream(bytes))) return ZelkSerializer.DeserializeData(out value);
    }

    [Fact]
    public void Values_have_their_bytes()
    {
        Assert.Equal("EE020000000161110500000001 62CC026869".Replace(" ", ""),
            Convert.ToHexString(Bytes(new ZS_SerializedObject { ["a"] = 5, ["b"] = "hi" })));
        Assert.Equal("CC00", Convert.ToHexString(Bytes((string?)null)));
        Assert.Equal("77FFFFFFFF", Convert.ToHexString(Bytes((List<ZS_SerializedValue>?)null)));
        Assert.Equal("AA02000000BB01440700000000000000", Convert.ToHexString(Bytes(new ZS_SerializedValue[] { true, 7ul })));
    }

    [Theory]
    [InlineData(16_777_216)]
    [InlineData(16_777_217)]
    [InlineData(int.MaxValue)]
    [InlineData(int.MinValue)]
    public void Whole_numbers_stay_exact(int number)
    {
        Read(Bytes(number), out var value);
        Assert.Equal(number, value.AsInt);
    }

    [Fact]
    public void Whoever_reads_takes_the_form_he_wants()
    {
        ZS_SerializedValue text = "12", almost = 0.999f, half = 2.7f, one = 1, two = 2;
        Assert.Equal(-99999, text.AsInt);
        Assert.Equal(2, half.AsInt);
        Assert.Equal((false, true, false), ((bool)almost, (bool)one, (bool)two));
        Assert.Null(one.AsString);
    }

    [Fact]
    public void A_repeated_key_keeps_its_place_and_takes_the_later_value()
    {
        Read(Convert.FromHexString("EE03000000" + "0161" + "1101000000" + "0162" + "1102000000" + "0161" + "1103000000"), out var value);
        Assert.Equal(["a", "b"], value.AsObject!.Keys);
        Assert.Equal(3, value.AsObject["a"].AsInt);
    }

    [Fact]
    public void An_unknown_tag_is_told_with_its_place() =>
        Assert.Equal("Unknown type code `18` at position `6`", Read(Convert.FromHexString("AA0100000012"), out _).Message);

    [Theory]
    [InlineData("77FFFFFF7F", "a list of two thousand million")]
    [InlineData("AAFEFFFFFF", "a negative array")]
    [InlineData("EE00000040", "an object larger than the data")]
    [InlineData("CCFFFFFFFF07", "a text larger than the data")]
    [InlineData("1101", "half a number")]
    [InlineData("", "nothing")]
    public void Damaged_data_is_refused(string bytes, string what)
    {
        _ = what;
        Assert.ThrowsAny<Exception>(() => Read(Convert.FromHexString(bytes), out _));
    }

    [Fact]
    public void Endless_nesting_is_refused() =>
        Assert.Throws<InvalidDataException>(() =>
            Read([.. Enumerable.Repeat<byte[]>([0x77, 1, 0, 0, 0], 100_000).SelectMany(bytes => bytes)], out _));

    [Fact]
    public void Values_are_read_from_a_text()
    {
        ZelkSerializer.AddEnums(typeof(RewardType));
        ZS_SerializedValue data = default;
        ZelkSerializer.ParseData(ref data, """
            // The one before does not count.
            { a = 1 }
            { gold = -5, share = 0.5; isNew = true, name = "Vell", ids = [1, 2], open = <true>, inner = { x = 3 }, kind = RewardType.Item + RewardType.Xp }
            """);
        Assert.Equal("{\n\tgold = -5,\n\tshare = 0.5,\n\tisNew = True,\n\tname = Vell,\n\tids = [1, 2],\n\topen = <True>,\n\tinner = {\n\tx = 3\n}\n,\n\tkind = 3\n}\n",
            ZelkSerializer.ConvertSerializedValueToString(data));
    }
}
