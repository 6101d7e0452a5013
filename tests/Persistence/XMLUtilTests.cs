/*
 * Saves a record with XMLUtil and reads it back with both XMLUtil and XDocument, using letters
 * outside ASCII that a wrong encoding would spoil.
 */
using Tormalyn;

namespace Tests.Persistence;

public class XMLUtilTests : GameTestBase
{
    [Fact]
    public void Saved_XML_can_be_read_by_the_game_and_by_other_programs()
    {
        string path = Path.Combine(Device.Folder, "record.xml");
        XMLUtil.SaveXMLAs(new StatisticDef { name = "Größe" }, path);

        Assert.Equal("Größe", XMLUtil.LoadXMLAs<StatisticDef>(path)!.name);
        Assert.Equal("Größe", System.Xml.Linq.XDocument.Load(path).Root!.Element("name")!.Value);
    }
}
