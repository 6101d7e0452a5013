namespace Tormalyn.Content;

/// What stands where an advert would: a foe that the hero knows, a tip, and the time that is left.
public sealed class AdvertCard : Component
{
    public const int Seconds = 5;

    const string shownKey = "home.adverts";

    /// The room for the foe in pixels, and how far a small one may be enlarged before it blurs.
    const float foeRoom = 440, mostZoom = 2, secondsPerBreath = 0.9f;

    Action<AdvertMoment> tell = _ => { };
    bool pays;
    float watched;
    Sprite[] poses = [];
    SpriteRenderer foe;
    Picture fill;
    Label count;

    /// Covers the game until the player closes it. `tell` hears each moment as it comes.
    public static AdvertCard Show(bool pays, Action<AdvertMoment> tell)
    {
        var card = AdvertCardLayout.Popup.BuildIn(Game.UI.uiCamera.Transform).Get<AdvertCard>()!;
        (card.pays, card.tell) = (pays, tell);
        card.Fill();
        tell(AdvertMoment.Opened);
        tell(AdvertMoment.Started);
        return card;
    }

    void Fill()
    {
        foe = Get<SpriteRenderer>("foe");
        (fill, count) = (Get<Picture>("waiting/barTime/spriteBarFill"), Get<Label>("waiting/labelCount"));
        int turn = Math.Max(0, Preferences.Number(shownKey));
        Preferences.Set(shownKey, turn + 1);
        var known = KnownFoes();
        ShowFoe(known[turn % known.Length]);
        Get<Label>("rowTip/labelTip").Text = GameOver.tips[turn % GameOver.tips.Length];
        GetChild("waiting/labelWarning").SetActive(pays);
        if (!pays) Get<Label>("buttonAdvertDone/label").Text = "OKAY";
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
        float zoom = MathF.Min(mostZoom, foeRoom / MathF.Max(size.X, size.Y));
        foe.Transform.LocalScale = new(Sprite.PixelsPerUnit * zoom);
        foe.Transform.LocalPosition = new((pivot.X - size.X / 2) * zoom, AdvertCardLayout.Ground + (size.Y - pivot.Y) * zoom, 0);
        if (creature.appearsIn is [var home, ..]) Get<Picture>("spriteArea").SpriteName = "charScreen_area" + home;
        Get<Label>("labelName").Text = creature.GetName().ToUpperInvariant();
        Get<Label>("factHealth/labelValue").Text = Plain.Text(creature.AttribHP);
        Get<Label>("factDamage/labelValue").Text = Plain.Text(creature.damData.damage);
        Get<Label>("factGold/labelValue").Text = Plain.Text(creature.GetLootGold());
        Get<Label>("factDefeated/labelValue").Text = Plain.Text(creature.GetCollectCount());
    }

    protected override void OnFrame()
    {
        bool wasRunning = watched < Seconds;
        watched += Time.DeltaTime;
        ShowTime();
        if (wasRunning && watched >= Seconds) End();
        if (Input.Pressed(Key.Escape)) Close();
    }

    void ShowTime()
    {
        foe.Sprite = poses[(int)(watched / secondsPerBreath * poses.Length) % poses.Length].Name;
        if (watched >= Seconds) return;
        fill.FillAmount = watched / Seconds;
        count.Text = $"{(pays ? "Your reward in" : "Back in")} {MathF.Ceiling(Seconds - watched)}";
    }

    void End()
    {
        GetChild("waiting").SetActive(false);
        GetChild("buttonAdvertDone").SetActive(true);
        if (pays) tell(AdvertMoment.Rewarded);
        tell(AdvertMoment.Ended);
    }

    void Close()
    {
        Object.Destroy();
        Game.SoundM.Play2DSound(E.SoundList.UIClick);
        tell(AdvertMoment.Closed);
    }

    /// It does not pop, as routines wait with the game.
    internal sealed class Leave : ButtonOvi
    {
        public override void OnClick() => Object.GetAbove<AdvertCard>()!.Close();
    }
}
