using System.Text.RegularExpressions;
using Art;

string folder = AssetBuild.EnterProjectFolder("Art", "art");
switch (args)
{
    case ["small", .. var words]:
        Look(words, 0.25f);
        break;
    case ["look", .. var words]:
        Look(words, 1);
        break;
    case ["pictures"]:
        OverviewImages.SaveAll(Path.Combine(folder, "pictures"));
        break;
    default:
        Renew();
        break;
}

void Renew()
{
    foreach (
        string index in SpriteCatalog.Groups.Select(group =>
            group.GetIndexPath(folder)).Where(LacksPages)) File.Delete(index);
    bool isNew = SheetBuilder.RedrawOutdatedSheets(SpriteCatalog.Groups, folder);
    string letters = Path.Combine(folder, "letters.txt"), grips = Path.Combine(folder, "grips.txt");
    if (isNew || !File.Exists(letters)) File.WriteAllLines(letters, Frames.DescribeLetterWidths());
    if (isNew || !File.Exists(grips)) File.WriteAllLines(grips, Hero.Grips);
}

bool LacksPages(string index) => File.Exists(index)
    && File.ReadLines(index).Skip(1).Select(line => line.Split(' ')[1]).Distinct()
        .Any(page => !File.Exists(Path.Combine(folder, page + ".png")));

void Look(string[] words, float scale) => Png.Save(
    ContactSheet.Draw(
        SpriteCatalog.AllSprites.Where(sprite => words.Any(word => Regex.IsMatch(sprite.Name, word))),
        scale),
    Path.Combine(folder, "look.png"));
