namespace Tormalyn;

/// <summary>
/// A bonus box that the hero has found during a run. The box flies to its position on the HUD. If the player taps it,
/// its gold flies to the gold counter, and then the box opens.
/// </summary>
public sealed class CmpShoutoutOffer : Component
{
    const int pointCount = 15;
    const float shakeTime = 0.2f;
    static readonly Vector3 maxShakeOffset = new(0.01f, 0.01f, 0);

    /// <summary>True while a box is shown.</summary>
    public static bool ActiveOffer;

    public static Action? onClick;
    public static bool canClick;

    /// <summary>Number of coins that fly to the counter.</summary>
    public static int amountToShow;

    /// <summary>Gold that each flying coin is worth.</summary>
    public static int amountToAddPerShowingOne;

    /// <summary>Gold that all flying coins are worth together.</summary>
    public static int finalAmountToGive;

    /// <summary>Gold that is left over and added immediately.</summary>
    public static int diff;

    /// <summary>Speed of the flying box in pixels per second.</summary>
    public float speed = 10;

    /// <summary>Bends the path of the flying box: offset of the path's control point from its start.</summary>
    public Vector2 flyCP;

    /// <summary>Maximum random change of <see cref="flyCP"/> in each direction.</summary>
    public float flyCPOffset;

    /// <summary>Seconds between the starts of two coins.</summary>
    public float baseGoldFlyDelay = 0.04f;

    /// <summary>Seconds that each coin flies.</summary>
    public float baseGoldFlyTime;

    public int maxAmountToShow = 30;

    /// <summary>Offsets for the start and end positions of the coins, in world units of the interface.</summary>
    public float flyToXOffset, flyToYOffset;

    public Curve? baseGoldFlyCurve;

    public readonly List<Vector2> pointsToGoTo = [];
    public BonusBoxDef? bonusBoxDef;
    public bool inTransition;
    Routine? shakeRoutine;

    /// <summary>Gold that is still in the box or flying, and has not been added to the hero's gold yet.</summary>
    int remainingGold;

    /// <summary>Looked up on every use, because a box can be found before <see cref="OnCreate"/> has run.</summary>
    ButtonOvi Button => Get<ButtonOvi>("Button");

    protected override void OnCreate()
    {
        Button.ClickCallback = OnTapped;
        canClick = true;
    }

    public void SetStatus(bool status, Action? clickCallback = null)
    {
        onClick = clickCallback;
        ActiveOffer = status;
        Object.SetActive(status);
    }

    /// <summary>Shows a box, which starts at the position in the world where the hero found it.</summary>
    public void SetContent(Vector2 worldPos, string spriteName, Action onClick, BonusBoxDef bonusBoxDef)
    {
        this.bonusBoxDef = bonusBoxDef;
        remainingGold += bonusBoxDef.baseGold;
        var start = Game.UI.WorldToUI(new Vector3(worldPos, 0), Transform.Parent!);
        SetStatus(status: true, onClick);
        StopShaking();
        Transform.LocalPosition = new Vector3(start, 0);

        var randomOffset = new Vector2(Rng.Range(-flyCPOffset, flyCPOffset), Rng.Range(-flyCPOffset, flyCPOffset));
        var curvePoint = start + flyCP + randomOffset;
        var points = pointsToGoTo;
        var curve = new Bezier2(new(start, 0), new(curvePoint, 0), Vector3.Zero);
        Bezier2.GetPointsFromCurve(curve, ref points, pointCount);
        Button.SetButtonSprite(spriteName);
        inTransition = true;
        StopRoutine(nameof(FlyIn));
        if (Object.IsActive) StartRoutine(FlyIn());
    }

    /// <summary>Moves the box to its final position, since its flight was stopped while the HUD was hidden.</summary>
    protected override void OnEnable()
    {
        Transform.LocalPosition = Vector3.Zero;
        inTransition = false;
    }

    IEnumerator<Wait> FlyIn()
    {
        const float minDistance = 0.001f;

        foreach (var point in pointsToGoTo)
        {
            while (true)
            {
                var position = Transform.LocalPosition.Vec2();
                var remainingWay = point - position;
                if (remainingWay.Length() < minDistance) break;

                float distance = speed * Game.Clock.deltaTime;
                bool reachesPoint = remainingWay.Length() <= distance;
                var nextPosition = reachesPoint ? point : position + Vector2.Normalize(remainingWay) * distance;
                Transform.LocalPosition = new Vector3(nextPosition, 0);
                yield return Wait.Frame;
            }
        }

        inTransition = false;
    }

    void OnTapped()
    {
        if (inTransition || onClick is null || !canClick || bonusBoxDef is not { } box) return;

        canClick = false;
        var startArea = Button.sprite!.Bounds;
        var endArea = Game.UI.hud.labelGold.Bounds;
        DivideGold(box);
        if (box.type == BonusBoxType.Mega)
        {
            Game.FireWorkShow();
            Game.cameraFollow.CameraShake(3, 3);
        }

        GiveGold(diff);
        ServerManager.ReportMetricV2($"{E.MetricType.BoxBaseGoldGiven}_{box.type}", box.baseGold);

        // Coins still fly after the box was closed and the next one has changed the fields, so remember their value
        // now.
        int coinValue = amountToAddPerShowingOne;
        int coinCount = amountToShow;
        if (coinCount <= 0) Close();
        for (int i = 0; i < coinCount; i++)
        {
            bool isLast = i == coinCount - 1;
            Game.DelayedFunction(i * baseGoldFlyDelay, () => SendCoin(startArea, endArea, coinValue, isLast));
        }
    }

    /// <summary>
    /// Called at the end of a run. Gives the hero all gold that is still in the box or flying. If the player hasn't
    /// tapped the box, it disappears without opening.
    /// </summary>
    public void GiveRemainingGold()
    {
        GiveGold(remainingGold);
        if (canClick) SetStatus(false);
    }

    void GiveGold(int gold)
    {
        gold = Math.Min(gold, remainingGold);
        remainingGold -= gold;
        Game.PlayerM.ModifyGold(gold);
    }

    /// <summary>Divides the gold between the flying coins. The remainder is added immediately.</summary>
    void DivideGold(BonusBoxDef box)
    {
        amountToShow = Math.Min(box.baseGold, maxAmountToShow);
        if (box.type == BonusBoxType.Mini) amountToShow /= 2;
        amountToAddPerShowingOne = amountToShow > 0 ? box.baseGold / amountToShow : 0;
        finalAmountToGive = amountToShow * amountToAddPerShowingOne;
        diff = Math.Max(box.baseGold - finalAmountToGive, 0);
    }

    void SendCoin(Bounds startArea, Bounds endArea, int coinValue, bool isLast)
    {
        var startOffset = new Vector2(flyToXOffset, 3 * flyToYOffset);
        var endOffset = new Vector2(flyToXOffset, flyToYOffset);
        var start = GetRandomPoint(startArea) + startOffset;
        var end = GetRandomPoint(endArea) + endOffset;
        CmpUIBit.FlyToSpot(start, end, OnCoinArrived, baseGoldFlyTime, baseGoldFlyCurve);

        if (isLast)
        {
            Close();
        }
        else if (Object.IsActive)
        {
            StopShaking();
            shakeRoutine = StartRoutine(RandomShake.ShakePosition(Transform, maxShakeOffset, shakeTime));
        }

        void OnCoinArrived()
        {
            GiveGold(coinValue);
            Game.PlayerM.UpdateCurrencies();
        }
    }

    void Close()
    {
        var openBox = onClick;
        bool wasActive = ActiveOffer;
        canClick = true;
        SetStatus(false);
        if (wasActive) openBox?.Invoke();
    }

    void StopShaking()
    {
        if (shakeRoutine is not { IsRunning: true }) return;

        shakeRoutine.Stop();
        Transform.LocalPosition = Vector3.Zero;
    }

    static Vector2 GetRandomPoint(Bounds area) =>
        new(Rng.Range(area.Min.X, area.Max.X), Rng.Range(area.Min.Y, area.Max.Y));
}
