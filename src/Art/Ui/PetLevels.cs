namespace Art;

public static partial class Ui
{
    /// <summary>The shields with a pet's level, and the bars with its progress to the next level.</summary>
    static IEnumerable<Sprite> PetLevels() =>
    [
        .. CreateLevelFrames("", gold),
        .. CreateLevelFrames("_purple", purple),
        NineSlice("frame_pet_upgrade_fill_white", 14, pen => pen.Fill(Box(0, 0, 60, 30, 12), SKColors.White)),
    ];

    /// <summary>Returns the shield behind the level, and the frame of the bar.</summary>
    static IEnumerable<Sprite> CreateLevelFrames(string suffix, Tone metal)
    {
        yield return Single("frame_petLevel" + suffix, pen => DrawLevelShield(pen, metal));
        yield return NineSlice("frame_xp" + suffix, 30, pen =>
            DrawBoard(pen, 110, 62, cornerRadius: 31, metal, Tone.FromRgb(0x2f2140), rimWidth: 9));
    }

    static void DrawLevelShield(Pen pen, Tone metal)
    {
        var shield = Poly(12, -52, -56, 52, -56, 52, 14, 0, 62, -52, 14);
        pen.DrawOutlined(() => pen.FillShaded(shield, metal));
        var face = Inset(shield, 10);
        pen.Fill(face, night.Base);
        pen.FillInside(face, face.Subtract(face.Move(0, 8)), Tone.Ink);
    }
}
