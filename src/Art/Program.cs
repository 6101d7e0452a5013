using System.Text.RegularExpressions;
using Art;

string outputFolder = AssetBuild.EnterProjectFolder("Art", "art");
switch (args)
{
    case ["small", .. var patterns]:
        SaveMatchingSprites(patterns, 0.25f);
        break;
    case ["look", .. var patterns]:
        SaveMatchingSprites(patterns, 1);
        break;
    case ["pictures"]:
        OverviewImages.SaveAll(Path.Combine(outputFolder, "pictures"));
        break;
    default:
        UpdateAllSprites();
        break;
}

// Redraws all outdated or missing sprite sheets, and writes the files with the widths of letters and the grips.
void UpdateAllSprites()
{
    DeleteIndexesWithMissingPages();
    bool hasChanged = SheetBuilder.RedrawOutdatedSheets(SpriteCatalog.Groups, outputFolder);

    string lettersPath = Path.Combine(outputFolder, "letters.txt");
    if (hasChanged || !File.Exists(lettersPath)) File.WriteAllLines(lettersPath, Frames.DescribeLetterWidths());

    string gripsPath = Path.Combine(outputFolder, "grips.txt");
    if (hasChanged || !File.Exists(gripsPath)) File.WriteAllLines(gripsPath, Hero.Grips);
}

// Deletes the index of each group that lacks one of its pages, so that the group is drawn again.
void DeleteIndexesWithMissingPages()
{
    foreach (var group in SpriteCatalog.Groups)
    {
        string index = group.GetIndexPath(outputFolder);
        if (File.Exists(index) && HasMissingPage(index)) File.Delete(index);
    }
}

bool HasMissingPage(string index)
{
    var pages = File.ReadLines(index).Skip(1).Select(line => line.Split(' ')[1]).Distinct();
    return pages.Any(page => !File.Exists(Path.Combine(outputFolder, page + ".png")));
}

// Saves an image with all sprites whose name matches one of the regular expressions.
void SaveMatchingSprites(string[] patterns, float scale)
{
    var sprites = SpriteCatalog.AllSprites
        .Where(sprite => patterns.Any(pattern => Regex.IsMatch(sprite.Name, pattern)));
    Png.Save(ContactSheet.Draw(sprites, scale), Path.Combine(outputFolder, "look.png"));
}
