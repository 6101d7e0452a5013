/*
 * Moves the two pages and the details panel of the rune popup, and updates the flags that say what
 * is visible. The public methods go through TryStartAnimation, where infoInTrans keeps a second
 * animation from starting. Each routine waits for the ones it is made of, so the details leave
 * before a page moves and return only when the new page is in place. ShowingInv also decides what
 * the replace button says and does, so it must change before the details are shown.
 */
namespace Tormalyn;

/// <summary>Animations for switching between the slots and the inventory, and for the rune details.</summary>
public sealed partial class PopupRuneShop
{
    const float infoTransSpeed = 0.2f;
    const float windowTransSpeed = 0.25f;
    const float glowSeconds = 0.5f;
    const float glowWidth = 2;

    /// <summary>
    /// Pages enter from the right at x = 1500, rest at 0 and leave to the left at -1500, in both
    /// directions of travel.
    /// </summary>
    static readonly Vector3 startPosition = new(1500, 0, 0);
    static readonly Vector3 mainPosition = default;
    static readonly Vector3 endPosition = new(-1500, 0, 0);
    static readonly Vector3 infoHiddenPos = new(1500, -348, 0);
    static readonly Vector3 infoEndPos = new(0, -348, 0);

    static Curve SlideIn => Game.curves.transIn;
    static Curve SlideOut => Game.curves.transOut;

    /// <summary>Starts an animation, unless another one is running.</summary>
    void TryStartAnimation(IEnumerator<Wait> animation)
    {
        // A refused animation is dropped, not queued. Since an iterator runs nothing until it is
        // advanced, none of its side effects happen either.
        if (!infoInTrans) StartRoutine(RunAnimation(animation));
    }

    IEnumerator<Wait> RunAnimation(IEnumerator<Wait> animation)
    {
        infoInTrans = true;
        yield return Wait.For(animation);
        // Reached only when the whole animation has ended, including the routines nested in it.
        // Until then, taps on slots and runes are ignored.
        infoInTrans = false;
    }

    public void ShowInv() => TryStartAnimation(TransToInvCR());
    public void CloseInv() => TryStartAnimation(TransToMainCR(equip: false));
    public void TransitionOut() => TryStartAnimation(TransitionOutCR());

    IEnumerator<Wait> TransitionInCR()
    {
        // OnEnable sets the alpha to 0, so the popup stays invisible for this frame, before the
        // page starts its slide.
        yield return Wait.Frame;
        panel!.Alpha = 1;
        yield return Wait.For(ZelkUtils.Move(main, startPosition, mainPosition, windowTransSpeed, SlideIn));
        ShowingMain = true;
        yield return Wait.For(ShowInfoCR(null));
    }

    /// <summary>
    /// Slides in the details of a rune. If <paramref name="slot"/> is a locked slot, explains how to unlock it instead.
    /// </summary>
    IEnumerator<Wait> ShowInfoCR(RuneDef? rune, int slot = -1)
    {
        yield return Wait.For(HideInfoCR());
        // Comes after the old details are gone, so the text does not change in view, and before
        // ShowText, which overwrites the name and description and hides the replace button.
        SetInfo(rune);

        // The test for -1 comes first, because the default means that no slot is concerned and
        // must not be used as an index.
        bool isLocked = slot != -1 && RuneSlot.IsLocked(slot);
        // The opening hint takes precedence over the locked message, and firstOpen is then cleared
        // so that it appears only once.
        if (firstOpen) ShowText("Select a Slot", "Tap on any slot to equip a new Rune.");
        else if (isLocked) ShowText("LOCKED", RuneManager.GetHowToUnlock(slot));

        firstOpen = false;
        info.Object.SetActive(true);
        showingInfo = true;
        yield return Wait.For(ZelkUtils.Move(info, infoHiddenPos, infoEndPos, infoTransSpeed, SlideIn));
    }

    void ShowText(string title, string text)
    {
        nameLabel.Text = title;
        descLabel.Text = text;
        nameLabel.Color = Colors.UIYellow;
        replaceButton.Object.SetActive(false);
    }

    IEnumerator<Wait> HideInfoCR()
    {
        // Without this check, a panel that is already hidden would be put back at its visible
        // position and slid out again.
        if (!showingInfo) yield break;

        yield return Wait.For(ZelkUtils.Move(info, infoEndPos, infoHiddenPos, infoTransSpeed, SlideOut));
        info.Object.SetActive(false);
        showingInfo = false;
    }

    /// <summary>Switches to the page with the inventory.</summary>
    IEnumerator<Wait> TransToInvCR()
    {
        noRunes.SetActive(Stacks.Count == 0);
        yield return Wait.For(HideInfoCR());
        yield return Wait.For(ZelkUtils.Move(main, mainPosition, endPosition, windowTransSpeed, SlideOut));
        ShowingMain = false;
        // Set before ShowInfoCR, whose call to SetInfo reads it to label the button "Equip"
        // instead of "Replace".
        ShowingInv = true;
        yield return Wait.For(ZelkUtils.Move(inv, startPosition, mainPosition, windowTransSpeed, SlideIn));
        // With an empty inventory there is no rune to look up, so the details stay hidden and only
        // the noRunes object is shown.
        if (Stacks.Count == 0) yield break;

        // Looked up anew on each visit, because equipping can leave a different rune at the same
        // index.
        clickedInvRuneDef = RuneManager.GetRuneDefFromInv(invClickIndex);
        yield return Wait.For(ShowInfoCR(clickedInvRuneDef));
    }

    /// <summary>
    /// Switches to the page with the slots. If <paramref name="equip"/> is true, celebrates the rune that was just
    /// equipped.
    /// </summary>
    IEnumerator<Wait> TransToMainCR(bool equip)
    {
        yield return Wait.For(HideInfoCR());
        yield return Wait.For(ZelkUtils.Move(inv, mainPosition, endPosition, windowTransSpeed, SlideOut));
        ShowingMain = true;
        ShowingInv = false;
        yield return Wait.For(ZelkUtils.Move(main, startPosition, mainPosition, windowTransSpeed, SlideIn));

        // The flag is tested first because equipClickIndex may be -1 when the player just goes
        // back, and that must not index the slots.
        if (equip && RuneManager.EquipSlots[equipClickIndex] is { } rune)
        {
            clickedInvRuneDef = rune;
            UpdateGridAndEquipped(0);
            slots[equipClickIndex].PlayExplosion(RuneManager.GetRuneColor(rune));
            Game.SoundM.Play2DSound(E.SoundList.PlayerHitStaticObject);
            Cheer(rune);
            yield return Wait.For(ShowInfoCR(rune));
        }
        else
        {
            // Clears the selection. HandleEquipSlotClick ignores the slot that is already
            // selected, so the same slot could not be tapped again otherwise.
            equipClickIndex = -1;
        }
    }

    IEnumerator<Wait> TransitionOutCR()
    {
        clickedInvRuneDef = null;
        yield return Wait.For(HideInfoCR());
        yield return Wait.For(ZelkUtils.Move(main, mainPosition, endPosition, windowTransSpeed, SlideOut));
        this.ClosePopup();
    }

    /// <summary>Makes the hero cheer and glow in the color of his new rune.</summary>
    public void Cheer(RuneDef rune)
    {
        hero.Get<Animator>()!.Trigger("cheer");
        // Color and width get the same duration, so both parts of the outline change in step.
        Game.PingPongMaterialColor(hero, "_OutlineColor", Color.White, RuneManager.GetRuneColor(rune), glowSeconds,
            useGamePause: false);
        Game.PingPongMaterialVal(hero, "_OutlineWidth", 0, glowWidth, glowSeconds, useGamePause: false);
    }
}
