/*
 * Shows a card with a foe, a tip and a countdown, and reports its progress through a callback.
 * Show builds the card, stores its arguments, lets Fill choose the content and then reports Opened
 * and Started. OnFrame advances the clock, and End swaps the countdown for the final button when
 * the time is up. The reward is reported there, not on closing, and Close can come at any time by
 * button or Escape.
 */
namespace Tormalyn.Content;

/// What stands where an advert would: a foe that the hero knows, a tip, and the time that is left.
public sealed class AdvertCard : Component
{
    public const int Seconds = 5;

    const string shownKey = "home.adverts";
    /// <summary>
    /// The foe's feet stand at y = 265 - 215 = 50. The lower edge of the picture is at 265 - 320 =
    /// -55, so they are 105 pixels above it.
    /// </summary>
    const int picture = 640, pictureAt = 265, ground = pictureAt - 215;

    /// The room for the foe in pixels, and how far a small one may be enlarged before it blurs.
    const float foeRoom = 440, mostZoom = 2, secondsPerBreath = 0.9f;

    Action<AdvertMoment> tell = _ => { };
    bool pays;
    float watched;
    /// <summary>
    /// Must hold at least one pose before ShowTime runs, since the pose index is taken modulo its
    /// length. Fill therefore calls ShowFoe first.
    /// </summary>
    Sprite[] poses = [];
    SpriteRenderer foe;
    Picture fill;
    Label count;

    /// <summary>
    /// The node names serve as lookup paths in Fill, ShowFoe and End, so renaming one here breaks
    /// them. The final button starts inactive because it shares its place with the "waiting" box.
    /// </summary>
    static Node Card => new Popup("advertCard", Depths.Interlude, veil: Shades.Night)
    {
        With<Interlude>(),
        With<AdvertCard>(),
        Books.Board("INTERMISSION", "ribbon_purple"),
        new Line("labelPlain", "This card stands where an advert would.\nThe game has none, so meet a foe instead.", at: (0, 725), size: 50, box: (1200, 130),
            color: Shades.Brown),
        new Image("spriteFrame", "frame_pet", at: (0, pictureAt), size: (picture + 50, picture + 50)),
        new Image("spriteArea", "charScreen_area0", at: (0, pictureAt), size: (picture, picture)),
        new Node("foe", at: (0, ground)) { With<SpriteRenderer>(s => s.Order = Depths.Interlude + 2) },
        Fact("Health", "pickupHeart", x: -505, y: 176),
        Fact("Damage", "icon_smallSword", x: -505, y: -176),
        Fact("Gold", "icon_coin", x: 505, y: 176),
        Fact("Defeated", "icon_skull", x: 505, y: -176),
        new Title("labelName", "", at: (0, -160), size: 96, box: (1200, 120), color: Shades.Gold),
        new Row("rowTip", at: (0, -375), size: (Books.Inner, 250))
        {
            new Icon("spriteJeb", "popUp_jebTip", at: (-510, -4), size: 190),
            new Line("labelTip", "", at: (-370, 0), size: 56, box: (970, 200), pivot: Pivot.Left),
        },
        new Box("waiting", at: (0, -690))
        {
            new Title("labelCount", "", at: (0, 95), size: 76),
            new Bar("barTime", "gold", at: (0, -15), size: (1000, 90)),
            new Line("labelWarning", "Close it early and there is no reward.", at: (0, -115), size: 46, color: Shades.Brown),
        },
        new Button<Leave>("buttonAdvertDone", "COLLECT", at: (0, -690), size: (700, 190), letters: 80, active: false),
        new RoundButton<Leave>("buttonAdvertClose", "×", at: (650, 905), look: "buttonRed_round"),
    };

    /// <summary>
    /// The name is both the visible caption and part of the path, such as "factHealth/labelValue",
    /// so changing the caption also changes where ShowFoe must look. y counts from the middle of
    /// the picture: 176 becomes 441.
    /// </summary>
    static Node Fact(string name, string icon, float x, float y) => new Row("fact" + name, at: (x, pictureAt + y), size: (286, 330))
    {
        new Icon("spriteIcon", icon, at: (0, 82), size: 104),
        new Title("labelValue", "", at: (0, -24), size: 72, box: (240, 90), color: Shades.Gold),
        new Line("labelCaption", name, at: (0, -104), size: 46, color: Shades.Brown),
    };

    /// Covers the game until the player closes it. `tell` hears each moment as it comes.
    public static AdvertCard Show(bool pays, Action<AdvertMoment> tell)
    {
        var card = Card.BuildIn(Game.UI.uiCamera.Transform).Get<AdvertCard>()!;
        (card.pays, card.tell) = (pays, tell);
        // Needs pays to be set already, since the warning, the button text and the countdown
        // depend on it.
        card.Fill();
        // Both moments are told before Show returns, so the callback can't rely on the caller
        // having the card yet.
        tell(AdvertMoment.Opened);
        tell(AdvertMoment.Started);
        return card;
    }

    void Fill()
    {
        foe = Part<SpriteRenderer>("foe");
        (fill, count) = (Part<Picture>("waiting/barTime/spriteBarFill"), Part<Label>("waiting/labelCount"));
        // A negative stored number would give a negative index below, so it counts as 0.
        int turn = Math.Max(0, Preferences.Number(shownKey));
        // Counted when the card is shown, so closing early also moves on to the next foe and tip.
        // With 3 known foes, turn 7 shows index 1.
        Preferences.Set(shownKey, turn + 1);
        var known = KnownFoes();
        ShowFoe(known[turn % known.Length]);
        Part<Label>("rowTip/labelTip").Text = GameOver.tips[turn % GameOver.tips.Length];
        Child("waiting/labelWarning").SetActive(pays);
        if (!pays) Part<Label>("buttonAdvertDone/label").Text = "OKAY";
        ShowTime();
    }

    /// Nobody is given away before the hero has beaten him, except the first of the book.
    static int[] KnownFoes() =>
    [
        .. PopupBeastiary.displayIDs.Distinct()
            .Where(id => Creature(id).GetShowInBeastiary() && Creature(id).GetCollectCount() > 0 && Sprites.Has($"enemy_{id}_idle_0"))
            .DefaultIfEmpty(PopupBeastiary.displayIDs[0]),
    ];

    static BattleObjectDef Creature(int id) => Game.Data.battleObjects.battleObjectData[id];

    void ShowFoe(int id)
    {
        var creature = Creature(id);
        poses = Sprites.Series($"enemy_{id}_idle");
        var (size, pivot) = (poses[0].Size, poses[0].Pivot);
        // Fits the longer side into 440 pixels, but enlarges at most twice: a side of 880 gives
        // 0.5, and a side of 120 gives 2 instead of 3.67.
        float zoom = MathF.Min(mostZoom, foeRoom / MathF.Max(size.X, size.Y));
        // Sprites are measured in units, so multiplying by the pixels per unit makes one sprite
        // pixel zoom pixels large.
        foe.Transform.LocalScale = new(Sprite.PixelsPerUnit * zoom);
        // Centers the sprite and puts its lower edge on the ground, wherever its pivot is. A size
        // of 100 by 120 with pivot (40, 100) and zoom 2 gives x = -20 and y = 50 + 40 = 90. The
        // first pose decides this for the whole series.
        foe.Transform.LocalPosition = new((pivot.X - size.X / 2) * zoom, ground + (size.Y - pivot.Y) * zoom, 0);
        // If the list is null or empty, the pattern doesn't match and the picture of area 0 from
        // the layout stays.
        if (creature.appearsIn is [var home, ..]) Part<Picture>("spriteArea").SpriteName = "charScreen_area" + home;
        Part<Label>("labelName").Text = creature.GetName().ToUpperInvariant();
        Part<Label>("factHealth/labelValue").Text = Plain.Text(creature.AttribHP);
        Part<Label>("factDamage/labelValue").Text = Plain.Text(creature.damData.damage);
        Part<Label>("factGold/labelValue").Text = Plain.Text(creature.GetLootGold());
        Part<Label>("factDefeated/labelValue").Text = Plain.Text(creature.GetCollectCount());
    }

    protected override void OnFrame()
    {
        // Remembering the state before the clock advances makes End run once, in the frame that
        // crosses the limit, even if that frame is long.
        bool wasRunning = watched < Seconds;
        watched += Time.Frame;
        ShowTime();
        if (wasRunning && watched >= Seconds) End();
        // Checked after End, so if both fall in one frame, the reward is told before Closed.
        if (Input.Pressed(Key.Escape)) Close();
    }

    void ShowTime()
    {
        // The series repeats every 0.9 seconds: with 6 poses, 1.25 seconds gives 8, which wraps to
        // pose 2. The foe keeps moving after the countdown.
        foe.Sprite = poses[(int)(watched / secondsPerBreath * poses.Length) % poses.Length].Name;
        if (watched >= Seconds) return;
        fill.FillAmount = watched / Seconds;
        // Rounding up shows 5 at the start and 1 until the end, never 0.
        count.Text = $"{(pays ? "Your reward in" : "Back in")} {MathF.Ceiling(Seconds - watched)}";
    }

    /// <summary>
    /// The card stays open afterwards until the player closes it. Rewarded comes before Ended, and
    /// only if the card pays.
    /// </summary>
    void End()
    {
        Child("waiting").SetActive(false);
        Child("buttonAdvertDone").SetActive(true);
        if (pays) tell(AdvertMoment.Rewarded);
        tell(AdvertMoment.Ended);
    }

    /// <summary>
    /// If the card is closed early, Closed comes without Rewarded or Ended before it.
    /// </summary>
    void Close()
    {
        Object.Destroy();
        Game.SoundM.Play2DSound(E.SoundList.UIClick);
        tell(AdvertMoment.Closed);
    }

    /// It does not pop, as routines wait with the game.
    sealed class Leave : ButtonOvi
    {
        public override void OnClick() => Object.GetAbove<AdvertCard>()!.Close();
    }
}
