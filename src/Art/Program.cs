using System.Text.RegularExpressions;
using Art;

string folder = Workshop.Enter("Art", "art");
switch (args)
{
    case ["look", .. var words]:
        Png.Save(Wall.Of(Gallery.All.Where(sprite => words.Any(word => Regex.IsMatch(sprite.Name, word)))), Path.Combine(folder, "look.png"));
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
