/*
 * Plays the page changes of the rune popup as coroutines built from smaller ones: hide the
 * details, slide one page out, slide the other in, show the details again. Go starts them one at a
 * time, guarded by infoInTrans. The position of a page and its flag, ShowingMain or ShowingInv,
 * have to change together, since the back action and the replace button choose their behavior by
 * ShowingInv.
 */
namespace Tormalyn;

/// <summary>The animations of the two pages and of the rune details.</summary>
public sealed partial class PopupRuneShop
{
    const float infoTransSpeed = 0.2f;
    const float windowTransSpeed = 0.25f;
    const float glowTime = 0.5f;
    const float glowWidth = 2;

    static readonly Vector3 startPosition = new(1500, 0, 0);
    static readonly Vector3 mainPosition = default;
    static readonly Vector3 endPosition = new(-1500, 0, 0);
    /// <summary>
    /// The details panel shares the height -348 in both positions, so it moves sideways only.
    /// </summary>
    static readonly Vector3 infoHiddenPos = new(1500, -348, 0);
    static readonly Vector3 infoEndPos = new(0, -348, 0);

    static Curve In => Game.curves.transIn;
    static Curve Out => Game.curves.transOut;

    /// <summary>Starts an animation, unless another one is running.</summary>
    void Go(IEnumerator<Wait> movement)
    {
        // If CloseInv is called while ShowInv still runs, the flag is true and the call has no
        // effect. The caller is not told.
        if (!infoInTrans) StartRoutine(Alone(movement));
    }

    IEnumerator<Wait> Alone(IEnumerator<Wait> movement)
    {
        // Set around the whole movement, so steps inside it must wait on each other directly.
        // Calling Go from within would do nothing.
        infoInTrans = true;
        yield return Wait.For(movement);
        infoInTrans = false;
    }

    public void ShowInv() => Go(TransToInvCR());
    public void CloseInv() => Go(TransToMainCR(equip: false));
    public void TransitionOut() => Go(TransitionOutCR());

    IEnumerator<Wait> TransitionInCR()
    {
        yield return Wait.Frame;
        panel!.Alpha = 1;
        yield return Wait.For(ZelkUtils.Move(main, startPosition, mainPosition, windowTransSpeed, In));
        ShowingMain = true;
        // Passing null leaves the rune fields empty. On the first opening, the hint fills the name
        // and description instead.
        yield return Wait.For(ShowInfoCR(null));
    }

    IEnumerator<Wait> ShowInfoCR(RuneDef? rune, int place = -1)
    {
        yield return Wait.For(HideInfoCR());
        // SetInfo has to run before Tell, or it would replace the message with the rune's own
        // text.
        SetInfo(rune);
        if (firstOpen) Tell("Select a Slot", "Tap on any slot to equip a new Rune.");
        else if (place != -1 && RuneManager.EquipUnlockStatus[place] == -1) Tell("LOCKED", RuneManager.GetHowToUnlock(place));
        firstOpen = false;
        info.Object.SetActive(true);
        showingInfo = true;
        yield return Wait.For(ZelkUtils.Move(info, infoHiddenPos, infoEndPos, infoTransSpeed, In));
    }

    void Tell(string title, string text)
    {
        name.Text = title;
        desc.Text = text;
        name.Color = Colors.UIYellow;
        // A hint or a locked slot offers no rune to replace, so the button goes, even if SetInfo
        // has just shown it.
        replace.Object.SetActive(false);
    }

    IEnumerator<Wait> HideInfoCR()
    {
        if (!showingInfo) yield break;

        yield return Wait.For(ZelkUtils.Move(info, infoEndPos, infoHiddenPos, infoTransSpeed, Out));
        // Deactivated only after the slide, or the panel would vanish instead of moving out.
        info.Object.SetActive(false);
        showingInfo = false;
    }

    IEnumerator<Wait> TransToInvCR()
    {
        // Decided before the page slides in, so that the player sees the right state from the
        // start.
        noRunes.SetActive(Stacks.Count == 0);
        yield return Wait.For(HideInfoCR());
        yield return Wait.For(ZelkUtils.Move(main, mainPosition, endPosition, windowTransSpeed, Out));
        ShowingMain = false;
        ShowingInv = true;
        yield return Wait.For(ZelkUtils.Move(inv, startPosition, mainPosition, windowTransSpeed, In));
        if (Stacks.Count == 0) yield break;

        // Both opening the inventory and tapping a rune set this field, and SetInfo shows the
        // replace button only if it is not null.
        clickedInvRuneDef = RuneManager.GetRuneDefFromInv(invClickIndex);
        yield return Wait.For(ShowInfoCR(clickedInvRuneDef));
    }

    IEnumerator<Wait> TransToMainCR(bool equip)
    {
        yield return Wait.For(HideInfoCR());
        yield return Wait.For(ZelkUtils.Move(inv, mainPosition, endPosition, windowTransSpeed, Out));
        ShowingMain = true;
        ShowingInv = false;
        yield return Wait.For(ZelkUtils.Move(main, startPosition, mainPosition, windowTransSpeed, In));
        // Going back with CloseInv passes false, so the slot is not read and the selection is
        // reset below.
        if (equip && RuneManager.EquipSlots[equipClickIndex] is { } rune)
        {
            clickedInvRuneDef = rune;
            // Redraws after the new rune is in its slot. The inventory page is out of view by now,
            // so its cells are added without pauses.
            UpdateGridAndEquipped(0);
            places[equipClickIndex].Burst(RuneManager.GetRuneColor(rune));
            Game.SoundM.Play2DSound(E.SoundList.PlayerHitStaticObject);
            Cheer(rune);
            // SetInfo sees ShowingInv as false here, so the button under the new rune reads
            // "Replace".
            yield return Wait.For(ShowInfoCR(rune));
        }
        else equipClickIndex = -1;
    }

    IEnumerator<Wait> TransitionOutCR()
    {
        // Runs only if Go accepts the animation, so a refused attempt to close keeps the selected
        // rune.
        clickedInvRuneDef = null;
        yield return Wait.For(HideInfoCR());
        yield return Wait.For(ZelkUtils.Move(main, mainPosition, endPosition, windowTransSpeed, Out));
        this.ClosePopup();
    }

    /// <summary>Makes the hero cheer and glow in the color of his new rune.</summary>
    public void Cheer(RuneDef rune)
    {
        hero.Get<Animator>()!.Trigger("cheer");
        // The outline goes between white and the rune's color while its width goes between 0 and
        // 2, over the same glowTime.
        Game.PingPongMaterialColor(hero, "_OutlineColor", Color.White, RuneManager.GetRuneColor(rune), glowTime, useGamePause: false);
        Game.PingPongMaterialVal(hero, "_OutlineWidth", 0, glowWidth, glowTime, useGamePause: false);
    }
}
