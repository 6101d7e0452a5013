namespace Tormalyn.Content;

/// <summary>
/// A card that is shown in place of an ad, with an enemy that the hero has already defeated, a tip and a countdown.
/// Covers the game until the player closes it.
/// </summary>
public sealed class AdCard : Component
{
    /// <summary>The player gets the reward after this many seconds.</summary>
    public const int DurationSeconds = 5;

    /// <summary>The preference that counts how many cards have been shown.</summary>
    const string shownCountKey = "home.adverts";

    /// <summary>The maximum width and height of the enemy, in pixels.</summary>
    const float maxEnemySize = 440;

    /// <summary>Small enemies aren't enlarged further than this, since they would look blurry.</summary>
    const float maxZoom = 2;

    const float idleAnimationSeconds = 0.9f;

    Action<AdEvent> notify = _ => { };
    bool hasReward;
    float elapsedSeconds;
    Sprite[] enemyFrames = [];
    SpriteRenderer enemySprite;
    Picture progressFill;
    Label countdownLabel;

    /// <summary>Shows a card in place of an ad.</summary>
    /// <param name="hasReward">True if the player gets a reward for waiting until the end.</param>
    /// <param name="notify">Called for each event of the ad.</param>
    public static AdCard Show(bool hasReward, Action<AdEvent> notify)
    {
        var card = AdCardLayout.Popup.BuildAsChildOf(Game.UI.uiCamera.Transform).Get<AdCard>()!;
        card.hasReward = hasReward;
        card.notify = notify;
        card.SetContent();
        notify(AdEvent.Opened);
        notify(AdEvent.Started);
        return card;
    }

    void SetContent()
    {
        enemySprite = Get<SpriteRenderer>("foe");
        progressFill = Get<Picture>("waiting/barTime/spriteBarFill");
        countdownLabel = Get<Label>("waiting/labelCount");

        int shownCount = Math.Max(0, Preferences.GetNumber(shownCountKey));
        Preferences.Set(shownCountKey, shownCount + 1);
        int[] enemyIds = GetKnownEnemyIds();
        ShowEnemy(enemyIds[shownCount % enemyIds.Length]);
        Get<Label>("rowTip/labelTip").Text = GameOver.tips[shownCount % GameOver.tips.Length];

        GetChild("waiting/labelWarning").SetActive(hasReward);
        if (!hasReward) Get<Label>("buttonAdvertDone/label").Text = "OKAY";
        UpdateProgress();
    }

    /// <summary>
    /// Returns the enemies that the hero has defeated, so that the cards don't reveal any others. If he hasn't defeated
    /// any, returns the first enemy in the bestiary.
    /// </summary>
    static int[] GetKnownEnemyIds() =>
    [
        .. PopupBeastiary.displayIDs.Distinct().Where(IsKnown).DefaultIfEmpty(PopupBeastiary.displayIDs[0]),
    ];

    static bool IsKnown(int enemyId)
    {
        var enemy = GetEnemy(enemyId);
        return enemy.GetShowInBeastiary() && enemy.GetCollectCount() > 0 && Sprites.Has($"enemy_{enemyId}_idle_0");
    }

    static BattleObjectDef GetEnemy(int id) => Game.Data.battleObjects.battleObjectData[id];

    void ShowEnemy(int id)
    {
        enemyFrames = Sprites.GetFrames($"enemy_{id}_idle");
        var size = enemyFrames[0].Size;
        var pivot = enemyFrames[0].Pivot;
        float zoom = MathF.Min(maxZoom, maxEnemySize / MathF.Max(size.X, size.Y));
        float x = (pivot.X - size.X / 2) * zoom;
        float y = AdCardLayout.GroundY + (size.Y - pivot.Y) * zoom;
        enemySprite.Transform.LocalScale = new(Sprite.PixelsPerUnit * zoom);
        enemySprite.Transform.LocalPosition = new(x, y, 0);

        var enemy = GetEnemy(id);
        if (enemy.appearsIn is [var firstArea, ..])
        {
            Get<Picture>("spriteArea").SpriteName = "charScreen_area" + firstArea;
        }
        Get<Label>("labelName").Text = enemy.GetName().ToUpperInvariant();
        Get<Label>("factHealth/labelValue").Text = Invariant.Format(enemy.AttribHP);
        Get<Label>("factDamage/labelValue").Text = Invariant.Format(enemy.damData.damage);
        Get<Label>("factGold/labelValue").Text = Invariant.Format(enemy.GetLootGold());
        Get<Label>("factDefeated/labelValue").Text = Invariant.Format(enemy.GetCollectCount());
    }

    protected override void OnFrame()
    {
        bool wasRunning = elapsedSeconds < DurationSeconds;
        elapsedSeconds += Time.DeltaTime;
        UpdateProgress();
        if (wasRunning && elapsedSeconds >= DurationSeconds) EndCountdown();
        if (Input.WasPressed(Key.Escape)) Close();
    }

    void UpdateProgress()
    {
        int frame = (int)(elapsedSeconds / idleAnimationSeconds * enemyFrames.Length) % enemyFrames.Length;
        enemySprite.Sprite = enemyFrames[frame].Name;
        if (elapsedSeconds >= DurationSeconds) return;

        progressFill.FillAmount = elapsedSeconds / DurationSeconds;
        string caption = hasReward ? "Reward in" : "Back in";
        countdownLabel.Text = $"{caption} {MathF.Ceiling(DurationSeconds - elapsedSeconds)}";
    }

    void EndCountdown()
    {
        GetChild("waiting").SetActive(false);
        GetChild("buttonAdvertDone").SetActive(true);
        if (hasReward) notify(AdEvent.Rewarded);
        notify(AdEvent.Ended);
    }

    void Close()
    {
        Object.Destroy();
        Game.SoundM.Play2DSound(E.SoundList.UIClick);
        notify(AdEvent.Closed);
    }

    /// <summary>
    /// Closes the card immediately, without the pop animation of other buttons: animations don't run while the card
    /// pauses the game.
    /// </summary>
    internal sealed class ButtonCloseAd : ButtonOvi
    {
        public override void OnClick() => Object.GetAbove<AdCard>()!.Close();
    }
}
