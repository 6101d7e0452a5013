namespace Tormalyn.Content;

/// <summary>What stands where an advert would: a foe that the hero knows, a tip, and the time that is left.</summary>
public sealed class AdCard : Component
{
    public const int DurationSeconds = 5;

    const string shownKey = "home.adverts";

    /// <summary>The room for the foe in pixels, and how far a small one may be enlarged before it blurs.</summary>
    const float foeRoom = 440, mostZoom = 2, secondsPerBreath = 0.9f;

    Action<AdEvent> tell = _ => { };
    bool pays;
    float watched;
    Sprite[] poses = [];
    SpriteRenderer foe;
    Picture fill;
    Label count;

    /// <summary>Covers the game until the player closes it. <see cref="tell"/> hears each moment as it comes.</summary>
    public static AdCard Show(bool hasReward, Action<AdEvent> notify)
    {
        var card = AdCardLayout.Popup.BuildAsChildOf(Game.UI.uiCamera.Transform).Get<AdCard>()!;
        card.pays = hasReward;
        card.tell = notify;
        card.Fill();
        notify(AdEvent.Opened);
        notify(AdEvent.Started);
        return card;
    }

    void Fill()
    {
        foe = Get<SpriteRenderer>("foe");
        fill = Get<Picture>("waiting/barTime/spriteBarFill");
        count = Get<Label>("waiting/labelCount");
        int turn = Math.Max(0, Preferences.GetNumber(shownKey));
        Preferences.Set(shownKey, turn + 1);
        var known = KnownFoes();
        ShowFoe(known[turn % known.Length]);
        Get<Label>("rowTip/labelTip").Text = GameOver.tips[turn % GameOver.tips.Length];
        GetChild("waiting/labelWarning").SetActive(pays);
        if (!pays) Get<Label>("buttonAdvertDone/label").Text = "OKAY";
        ShowTime();
    }

    /// <summary>Nobody is given away before the hero has beaten him, except the first of the book.</summary>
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
        poses = Sprites.GetFrames($"enemy_{id}_idle");
        var (size, pivot) = (poses[0].Size, poses[0].Pivot);
        float zoom = MathF.Min(mostZoom, foeRoom / MathF.Max(size.X, size.Y));
        foe.Transform.LocalScale = new(Sprite.PixelsPerUnit * zoom);
        foe.Transform.LocalPosition = new((pivot.X - size.X / 2) * zoom, AdCardLayout.GroundY + (size.Y - pivot.Y) * zoom, 0);
        if (creature.appearsIn is [var home, ..]) Get<Picture>("spriteArea").SpriteName = "charScreen_area" + home;
        Get<Label>("labelName").Text = creature.GetName().ToUpperInvariant();
        Get<Label>("factHealth/labelValue").Text = Invariant.Format(creature.AttribHP);
        Get<Label>("factDamage/labelValue").Text = Invariant.Format(creature.damData.damage);
        Get<Label>("factGold/labelValue").Text = Invariant.Format(creature.GetLootGold());
        Get<Label>("factDefeated/labelValue").Text = Invariant.Format(creature.GetCollectCount());
    }

    protected override void OnFrame()
    {
        bool wasRunning = watched < DurationSeconds;
        watched += Time.DeltaTime;
        ShowTime();
        if (wasRunning && watched >= DurationSeconds) End();
        if (Input.WasPressed(Key.Escape)) Close();
    }

    void ShowTime()
    {
        foe.Sprite = poses[(int)(watched / secondsPerBreath * poses.Length) % poses.Length].Name;
        if (watched >= DurationSeconds) return;
        fill.FillAmount = watched / DurationSeconds;
        count.Text = $"{(pays ? "Your reward in" : "Back in")} {MathF.Ceiling(DurationSeconds - watched)}";
    }

    void End()
    {
        GetChild("waiting").SetActive(false);
        GetChild("buttonAdvertDone").SetActive(true);
        if (pays) tell(AdEvent.Rewarded);
        tell(AdEvent.Ended);
    }

    void Close()
    {
        Object.Destroy();
        Game.SoundM.Play2DSound(E.SoundList.UIClick);
        tell(AdEvent.Closed);
    }

    /// <summary>It does not pop, as routines wait with the game.</summary>
    internal sealed class ButtonCloseAd : ButtonOvi
    {
        public override void OnClick() => Object.GetAbove<AdCard>()!.Close();
    }
}
