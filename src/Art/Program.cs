/*
 * Runs the art build from the command line. The commands small, look and pictures write preview
 * images, and other arguments, or none, lead to the regular update. That update gets HasAllFiles
 * to check the output and UpdateAllFiles to write it.
 */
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
        AssetBuild.UpdateIfNeeded(outputFolder, HasAllFiles, UpdateAllFiles);
        break;
}

bool HasAllFiles()
{
    // The index names the sheet pages after its first line, so without it the pages can't be
    // checked.
    string indexPath = Path.Combine(outputFolder, "index.txt");
    if (!File.Exists(indexPath)) return false;

    var pages = SpriteSheet.GetPages(File.ReadLines(indexPath).Skip(1)).Select(page => page + ".png");
    return pages.Append("letters.txt").Append("grips.txt").All(file => File.Exists(Path.Combine(outputFolder, file)));
}

void UpdateAllFiles()
{
    File.WriteAllLines(Path.Combine(outputFolder, "letters.txt"), Ui.DescribeLetterWidths());
    File.WriteAllLines(Path.Combine(outputFolder, "grips.txt"), Hero.Grips);
    SheetBuilder.UpdateSheets(SpriteCatalog.Groups, outputFolder);
}

// Saves an image with all sprites whose name matches one of the regular expressions.
void SaveMatchingSprites(string[] patterns, float scale)
{
    // A pattern may match anywhere in a name, so "Bomb_0" also finds "MegaBomb_0". Without
    // patterns nothing matches, and the message below appears.
    Sprite[] sprites = [.. SpriteCatalog.AllSprites
        .Where(sprite => patterns.Any(pattern => Regex.IsMatch(sprite.Name, pattern)))];
    if (sprites is [])
    {
        Console.Error.WriteLine($"No sprite has a name that matches \"{string.Join("\" or \"", patterns)}\".");
        return;
    }
    Png.Save(ContactSheet.Draw(sprites, scale), Path.Combine(outputFolder, "look.png"));
}
