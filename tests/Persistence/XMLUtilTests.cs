using Tormalyn;

namespace Tests.Persistence;

public class XMLUtilTests : GameTestBase
{
    [Fact]
    public void A_saved_record_is_read_by_the_game_and_by_any_other_reader()
    {
        string path = Path.Combine(Device.Folder, "record.xml");
        XMLUtil.SaveXMLAs(new StatisticDef { name = "Größe" }, path);
        Assert.Equal("Größe", XMLUtil.LoadXMLAs<StatisticDef>(path)!.name);
        Assert.Equal("Größe", System.Xml.Linq.XDocument.Load(path).Root!.Element("name")!.Value);
    }
}
