using System.Text.RegularExpressions;
using Art;

string folder = Workshop.Enter("Art", "art");
switch (args)
{
    case ["small", .. var words]:
        Look(words, 0.25f);
        break;
    case ["look", .. var words]:
        Look(words, 1);
        break;
    case ["mock", .. var names]:
        Mocks.Save(Path.Combine(folder, "mocks"), names.FirstOrDefault(""));
        break;
    case ["pictures"]:
        Pictures.Save(Path.Combine(folder, "pictures"));
        break;
    default:
        if (!Printer.Print(Gallery.Rooms, folder)) break;
        File.WriteAllLines(Path.Combine(folder, "letters.txt"), Frames.LetterWidths());
        File.WriteAllLines(Path.Combine(folder, "grips.txt"), Hero.Grips);
        break;
}

void Look(string[] words, float scale) =>
    Png.Save(Wall.Of(Gallery.All.Where(sprite => words.Any(word => Regex.IsMatch(sprite.Name, word))), scale), Path.Combine(folder, "look.png"));
