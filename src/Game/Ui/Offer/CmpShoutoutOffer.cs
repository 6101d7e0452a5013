namespace Tormalyn;

/// <summary>
/// A box found on the road. It flies to its place on the HUD; a tap lets its gold stream into the purse, and then it
/// opens.
/// </summary>
public sealed class CmpShoutoutOffer : Component
{
    const int pointCount = 15;
    const float shakeTime = 0.2f;
    static readonly Vector3 shake = new(0.01f, 0.01f, 0);

    /// <summary>Whether one is out.</summary>
    public static bool ActiveOffer;
    public static Action? onClick;
    public static bool canClick;

    /// <summary>
    /// The coins of this payout, what each is worth, what they are worth together, and what is paid at once.
    /// </summary>
    public static int amountToShow, amountToAddPerShowingOne, finalAmountToGive, diff;

    /// <summary>Pixels a second, and how the way to its place is bent, more or less.</summary>
    public float speed = 10;
    public Vector2 flyCP;
    public float flyCPOffset;

    /// <summary>Seconds between two coins, and for the way of each.</summary>
    public float baseGoldFlyDelay = 0.04f, baseGoldFlyTime;
    public int maxAmountToShow = 30;

    /// <summary>Moves where the coins start and land, in units of the interface's world.</summary>
    public float flyToXOffset, flyToYOffset;
    public Curve? baseGoldFlyCurve;

    public readonly List<Vector2> pointsToGoTo = [];
    public BonusBoxDef? bonusBoxDef;
    public bool inTransition;
    Routine? shaking;

    /// <summary>Gold that is still in the box or on its way.</summary>
    int owed;

    /// <summary>A box may be found before the HUD has ever shown this.</summary>
    ButtonOvi Button => Get<ButtonOvi>("Button");

    protected override void OnCreate()
    {
        Button.ClickCallback = Pay;
        canClick = true;
    }

    public void SetStatus(bool status, Action? clickCallback = null)
    {
        onClick = clickCallback;
        ActiveOffer = status;
        Object.SetActive(status);
    }

    /// <summary>Brings the offer out, from where the box was in the world.</summary>
    public void SetContent(Vector2 worldPos, string spriteName, Action onClick, BonusBoxDef bonusBoxDef)
    {
        this.bonusBoxDef = bonusBoxDef;
        owed += bonusBoxDef.baseGold;
        var start = Game.UI.WorldToUI(new Vector3(worldPos, 0), Transform.Parent!);
        SetStatus(status: true, onClick);
        StopShaking();
        Transform.LocalPosition = new Vector3(start, 0);

        var aside = start + flyCP + new Vector2(Rng.Range(-flyCPOffset, flyCPOffset), Rng.Range(-flyCPOffset, flyCPOffset));
        var points = pointsToGoTo;
        Bezier2.GetPointsFromCurve(new Bezier2(new(start, 0), new(aside, 0), Vector3.Zero), ref points, pointCount);
        Button.SetButtonSprite(spriteName);
        inTransition = true;
        StopRoutine(nameof(FlyIn));
        if (Object.IsActive) StartRoutine(FlyIn());
    }

    /// <summary>While the HUD was away it has come to its place.</summary>
    protected override void OnEnable() => (Transform.LocalPosition, inTransition) = (Vector3.Zero, false);

    IEnumerator<Wait> FlyIn()
    {
        const float near = 0.001f;
        foreach (var point in pointsToGoTo)
            while (true)
            {
                var way = point - Transform.LocalPosition.Vec2();
                if (way.Length() < near) break;
                float step = speed * Game.Clock.deltaTime;
                Transform.LocalPosition = new Vector3(way.Length() <= step
                    ? point
                    : Transform.LocalPosition.Vec2() + Vector2.Normalize(way) * step, 0);
                yield return Wait.Frame;
            }
        inTransition = false;
    }

    void Pay()
    {
        if (inTransition || onClick is null || !canClick || bonusBoxDef is not { } box) return;
        canClick = false;
        var (from, to) = (Button.sprite!.Bounds, Game.UI.hud.labelGold.Bounds);
        Share(box);
        if (box.type == BonusBoxType.Mega)
        {
            Game.FireWorkShow();
            Game.cameraFollow.CameraShake(3, 3);
        }
        Give(diff);
        ServerManager.ReportMetricV2($"{E.MetricType.BoxBaseGoldGiven}_{box.type}", box.baseGold);

        // Coins fly on and pay when the offer is gone, so they know their worth.
        int worth = amountToAddPerShowingOne, last = amountToShow - 1;
        if (last < 0) Close();
        for (int i = 0; i <= last; i++)
        {
            bool isLast = i == last;
            Game.DelayedFunction(i * baseGoldFlyDelay, () => SendCoin(from, to, worth, isLast));
        }
    }

    /// <summary>The run ends: all its gold is paid now. One that was not tapped goes with the run.</summary>
    public void PayRemainingGold()
    {
        Give(owed);
        if (canClick) SetStatus(false);
    }

    void Give(int gold)
    {
        gold = Math.Min(gold, owed);
        owed -= gold;
        Game.PlayerM.ModifyGold(gold);
    }

    /// <summary>The gold is spread over a few coins, and what is left over is paid at once.</summary>
    void Share(BonusBoxDef box)
    {
        amountToShow = Math.Min(box.baseGold, maxAmountToShow);
        if (box.type == BonusBoxType.Mini) amountToShow /= 2;
        amountToAddPerShowingOne = amountToShow > 0 ? box.baseGold / amountToShow : 0;
        finalAmountToGive = amountToShow * amountToAddPerShowingOne;
        diff = Math.Max(box.baseGold - finalAmountToGive, 0);
    }

    void SendCoin(Bounds from, Bounds to, int worth, bool isLast)
    {
        var start = Within(from) + new Vector2(flyToXOffset, 3 * flyToYOffset);
        var end = Within(to) + new Vector2(flyToXOffset, flyToYOffset);
        CmpUIBit.FlyToSpot(start, end, () =>
        {
            Give(worth);
            Game.PlayerM.UpdateCurrencies();
        }, baseGoldFlyTime, baseGoldFlyCurve);
        if (isLast) Close();
        else if (Object.IsActive)
        {
            StopShaking();
            shaking = StartRoutine(RandomShake.ShakePosition(Transform, shake, shakeTime));
        }
    }

    void Close()
    {
        var open = onClick;
        bool wasOut = ActiveOffer;
        canClick = true;
        SetStatus(false);
        if (wasOut) open?.Invoke();
    }

    void StopShaking()
    {
        if (shaking is not { IsRunning: true }) return;
        shaking.Stop();
        Transform.LocalPosition = Vector3.Zero;
    }

    static Vector2 Within(Bounds area) => new(Rng.Range(area.Min.X, area.Max.X), Rng.Range(area.Min.Y, area.Max.Y));
}
