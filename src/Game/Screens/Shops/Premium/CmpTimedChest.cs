namespace Tormalyn;

/// <summary>
/// A chest that can be opened again after some time. The names of its child objects begin with its own name.
/// </summary>
public sealed class CmpTimedChest : Component
{
    static readonly Vector3 shake = new(0.01f, 0.01f, 0);

    ScaleTween bulge;
    SceneObject banner, notif;
    Picture fill;
    Label timeLeft;
    int shownSeconds = -1;
    bool wasHis;

    protected override void OnCreate()
    {
        string name = Object.Name;
        bulge = Get<ScaleTween>()!;
        banner = GetChild(name + "_Banner");
        fill = Get<Picture>(name + "_TimeFill");
        timeLeft = Get<Label>(name + "_TimeAmount");
        notif = GetChild("spriteNotif");
    }

    /// <summary>
    /// Updates the chest. Can be called every frame, because the display only changes once per second.
    /// </summary>
    public void Show(LootChest? chest, float waitMinutes, bool isUnlocked)
    {
        int seconds = Math.Max(0, (int)LootChestManager.GetTimeLeftOnChest(chest).TotalSeconds);
        bool isReady = isUnlocked && LootChestManager.CanOpenChest(chest);
        if (seconds == 0 && !isReady) seconds = 1;
        if (seconds == shownSeconds && isUnlocked == wasHis) return;

        shownSeconds = seconds;
        wasHis = isUnlocked;
        bulge.Enabled = isReady;
        if (!isReady) Transform.LocalScale = Vector3.One;
        fill.FillAmount = isUnlocked ? isReady ? 0 : seconds / (waitMinutes * 60) : 1;
        timeLeft.Text = !isUnlocked ? "VIP" : isReady ? "" : LootChestManager.GetTimeLeftString(chest, nothingAtZero: false);
        banner.SetActive(!isReady);
        notif.SetActive(isReady);
    }

    public void Shake() => StartRoutine(RandomShake.ShakePosition(Transform, shake, 0.2f));

    public void Celebrate(int fireworkCount)
    {
        Game.ClickEffect();
        for (int i = 0; i < fireworkCount; i++) Game.ShootFireWork(Transform.Position.RandXY(0.3f + 0.06f * i), Colors.RandConfettiColor());
        Game.UI.panelPlayer.SetInvNotif();
    }
}
