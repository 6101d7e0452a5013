namespace Tormalyn;

/// <summary>
/// A chest that can be opened again after some time. The names of its child objects begin with its own name.
/// </summary>
public sealed class CmpTimedChest : Component
{
    static readonly Vector3 maxShakeOffset = new(0.01f, 0.01f, 0);

    ScaleTween pulse;
    SceneObject banner, notif;
    Picture fill;
    Label timeLeft;
    int shownSeconds = -1;
    bool wasUnlocked;

    protected override void OnCreate()
    {
        string name = Object.Name;
        pulse = Get<ScaleTween>()!;
        banner = GetChild(name + "_Banner");
        fill = Get<Picture>(name + "_TimeFill");
        timeLeft = Get<Label>(name + "_TimeAmount");
        notif = GetChild("spriteNotif");
    }

    /// <summary>
    /// Shows the remaining waiting time, or that the chest can be opened. Cheap enough to call every frame: the texts
    /// are only updated once per second.
    /// </summary>
    public void Show(LootChest? chest, float waitMinutes, bool isUnlocked)
    {
        int seconds = Math.Max(0, (int)LootChestManager.GetTimeLeftOnChest(chest).TotalSeconds);
        bool isReady = isUnlocked && LootChestManager.CanOpenChest(chest);
        if (seconds == 0 && !isReady) seconds = 1;
        if (seconds == shownSeconds && isUnlocked == wasUnlocked) return;

        shownSeconds = seconds;
        wasUnlocked = isUnlocked;
        pulse.Enabled = isReady;
        if (!isReady) Transform.LocalScale = Vector3.One;

        if (!isUnlocked)
        {
            fill.FillAmount = 1;
            timeLeft.Text = "VIP";
        }
        else if (isReady)
        {
            fill.FillAmount = 0;
            timeLeft.Text = "";
        }
        else
        {
            fill.FillAmount = seconds / (waitMinutes * 60);
            timeLeft.Text = LootChestManager.GetTimeLeftString(chest, nothingAtZero: false);
        }

        banner.SetActive(!isReady);
        notif.SetActive(isReady);
    }

    public void Shake() => StartRoutine(RandomShake.ShakePosition(Transform, maxShakeOffset, 0.2f));

    public void Celebrate(int fireworkCount)
    {
        Game.ClickEffect();
        for (int i = 0; i < fireworkCount; i++)
        {
            var position = Transform.Position.RandXY(0.3f + 0.06f * i);
            Game.ShootFireWork(position, Colors.RandConfettiColor());
        }

        Game.UI.panelPlayer.SetInvNotif();
    }
}
