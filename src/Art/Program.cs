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

// Draws all sprites again if the code has changed or a file is missing.
void UpdateAllSprites()
{
    string codeHash = "# " + SourceCode.HashAllFiles();
    string indexPath = Path.Combine(outputFolder, "index.txt");
    if (File.Exists(indexPath) && IsComplete(File.ReadAllLines(indexPath), codeHash)) return;

    // The index is written last, so that an interrupted run starts again.
    Directory.CreateDirectory(outputFolder);
    File.Delete(indexPath);
    File.WriteAllLines(Path.Combine(outputFolder, "letters.txt"), Frames.DescribeLetterWidths());
    File.WriteAllLines(Path.Combine(outputFolder, "grips.txt"), Hero.Grips);
    SheetBuilder.UpdateSheets(SpriteCatalog.Groups, outputFolder, codeHash);
}

bool IsComplete(string[] indexLines, string codeHash)
{
    var files = SpriteSheet.GetPages(indexLines.Skip(2)).Select(page => page + ".png");
    return indexLines[0] == codeHash
        && files.Append("letters.txt").Append("grips.txt").All(file => File.Exists(Path.Combine(outputFolder, file)));
}

// Saves an image with all sprites whose name matches one of the regular expressions.
void SaveMatchingSprites(string[] patterns, float scale)
{
    var sprites = SpriteCatalog.AllSprites
        .Where(sprite => patterns.Any(pattern => Regex.IsMatch(sprite.Name, pattern)));
    Png.Save(ContactSheet.Draw(sprites, scale), Path.Combine(outputFolder, "look.png"));
}
