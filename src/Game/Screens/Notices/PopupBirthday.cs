/*
 * Runs as a fixed sequence: TransInCR slides the popup in, makes the items appear one by one and
 * only then shows the okay button. A click reaches ClickedOkay, which gives and saves the gifts
 * before it calls TransOut, so the closing animation has no effect on what the heroes own.
 * TransOutCR bursts the items, explains each gift in an info popup of its own and slides out last.
 */
namespace Tormalyn;

/// <summary>The popup on the game's birthday. Gives every hero three key items.</summary>
public sealed class PopupBirthday : SlidingPopup
{
    /// <summary>
    /// Needs the children Item_0 to Item_2 in the layout. giftTexts has its own length, so a fourth
    /// gift needs an entry there too.
    /// </summary>
    const int giftCount = 3;
    const float popTime = 0.2f;

    static readonly Vector3 extraScale = new(0.5f);

    static readonly (string Title, string Desc, string Icon)[] giftTexts =
    [
        ("Statue of Vell", "This statue would look great in your front yard!", "keyItemIcon_23"),
        ("Derivavir Adornment", "This Key Item will alter the appearance of your Derivavir.", "keyItemIcon_24"),
        ("Sword Adornment", "This Key Item will alter the appearance of your Charge Attack.", "keyItemIcon_25"),
    ];

    public Label Desc;
    public readonly Transform[] items = new Transform[giftCount];
    public ButtonOvi buttonOkay;
    /// <summary>
    /// Set by the first click and not reset here, so one popup gives the gifts at most once, even
    /// if ClickedOkay runs again before the button is hidden.
    /// </summary>
    public bool clickedOK;
    Curve bulge;

    protected override float ExitX => -hiddenX;

    protected override void OnCreate()
    {
        base.OnCreate();
        bulge = Game.curves.bulgeIn;
        Desc = Get<Label>("Main/Desc");
        Desc.Alpha = 0;
        for (int i = 0; i < giftCount; i++)
        {
            items[i] = main.GetChild("Item_" + i).Transform;
            items[i].Object.SetActive(false);
        }
        buttonOkay = Get<ButtonOvi>("Main/buttonOkay");
        buttonOkay.ClickCallback = ClickedOkay;
        buttonOkay.Object.SetActive(false);
    }

    protected override IEnumerator<Wait> TransInCR()
    {
        Game.FireWorkShow();
        yield return Wait.For(base.TransInCR());
        Desc.Alpha = 1;
        yield return Wait.Seconds(2);
        foreach (var item in items)
        {
            item.Object.SetActive(true);
            // LocalScale is read before the animation starts, so the item grows from nothing to
            // its size in the layout.
            yield return Wait.For(ZelkUtils.Scale(item, Vector3.Zero, item.LocalScale, popTime, bulge));
        }
        Game.FireConfetti(amount: 90, gravity: 0.1f, spreadOnY: 1, Weight: 0.008f);
        Game.FireBalloons(amount: 20, gravity: 0.1f, spreadOnY: 1, Weight: -0.01f);
        Game.SoundM.Play2DSound(E.SoundList.Cheer);
        yield return Wait.Seconds(3);
        buttonOkay.Object.SetActive(true);
    }

    public void ClickedOkay()
    {
        if (clickedOK) return;

        clickedOK = true;
        Game.ClickEffect();
        Game.SoundM.Play2DSound(E.SoundList.UIAchievementComplete);
        GiveGifts();
        TransOut();
    }

    /// <summary>
    /// Gives the key items to all heroes. The setting that prevents a second gift is saved last, so that the gifts
    /// can't be lost if the game closes in between.
    /// </summary>
    static void GiveGifts()
    {
        // InitBirthdayPackage gives nothing unless this is set.
        SaveDataManager.Settings.recievedBirthdayPackage = true;
        Game.InitBirthdayPackage();
        SaveDataManager.SavePlayerData();
        SaveDataManager.SaveSettings();
    }

    protected override IEnumerator<Wait> TransOutCR()
    {
        buttonOkay.Object.SetActive(false);
        foreach (var item in items)
        {
            yield return Wait.For(ZelkUtils.Scale(item, item.LocalScale, item.LocalScale + extraScale, popTime, bulge));
            Game.ShootFireWork(item.Position, Colors.RandConfettiColor());
            Game.SoundM.Play2DSound(E.SoundList.Explosion);
            item.Object.SetActive(false);
        }

        foreach (var (title, desc, icon) in giftTexts)
        {
            // Waits until this popup is gone before opening the next, so that the texts appear one
            // at a time.
            var popup = Game.PopupM.Open<PopupInfo>(E.PopupList.Info);
            popup?.SetValues(title, desc, icon);
            while (popup.Exists()) yield return Wait.Frame;
        }
        yield return Wait.For(base.TransOutCR());
    }

    protected override void OnFrame()
    {
        // Backing out works only once the button is visible, and counts as a click on it, so it
        // can't skip the gifts.
        if (buttonOkay.Object.IsActive && Game.CanBackOutPopup(Object)) buttonOkay.OnClick();
    }
}
