namespace Tormalyn;

/// <summary>
/// The base of every button: it clicks, shows that it was touched, pops, and then does what it is for. Until it has
/// done that nothing else on its screen can be clicked, so it acts on what the player saw. Should the screen have gone
/// or been covered meanwhile, it doesn't act at all.
/// </summary>
public class ButtonOvi : UIObject, ITouchable
{
    public const float POP_AMOUNT = 0.3f, POP_TIME = 0.2f;
    const float swapTime = 0.25f;

    /// <summary>The pop that is running. There is one at a time.</summary>
    public static Routine? popCoroutine;

    /// <summary>Whose pop that is, and how large he was before.</summary>
    static ButtonOvi? popping;
    static Vector3 sizeBeforePop;

    /// <summary>When and where he was clicked, and what was in front then.</summary>
    static (long Frame, Vector2 At) click;
    static SceneObject? frontAtClick;

    /// <summary>Looks different under the pointer and after a click.</summary>
    public bool hasOver = true;

    /// <summary>Anything but -1 means that it has a "spriteFlash" which lights up when it is clicked.</summary>
    public int buttonClickIndex = -1;
    public E.SoundList overrideClickSound = E.SoundList.Default;
    public E.UIColors overrideStartColor = E.UIColors.Default;
    public bool justClicked, dontRunPopOnClick, ignoreGraphicSwap;
    public string spriteName = "";
    public Picture? sprite, spriteFlash;

    /// <summary>What a click does, in this order, when the pop has ended.</summary>
    public Action? BulgeCallback, ClickCallback;

    /// <summary>A button has been clicked, and will act when its pop has ended.</summary>
    public static bool IsActionPending => popCoroutine is { IsRunning: true } && popping is { IsStillThere: true, HasAction: true };

    bool HasAction => BulgeCallback is not null || ClickCallback is not null;
    bool IsStillThere => this.Exists() && Object.IsActive && PopupManager.FrontPopup == frontAtClick;

    /// <summary>Whether it acts with the click itself, and leaves out the pop.</summary>
    protected virtual bool ActsImmediately => dontRunPopOnClick;

    public static void ResetPop() => (popCoroutine, popping, frontAtClick) = (null, null, null);

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.GetOrAdd<TouchArea>();
        justClicked = false;
        if ((sprite = Get<Picture>()) is not null)
        {
            spriteName = sprite.SpriteName;
            if (overrideStartColor != E.UIColors.Default) SetButtonColor(GameDetails.UIColors[(int)overrideStartColor]);
        }
        if (buttonClickIndex == -1) return;
        spriteFlash = Find("spriteFlash")?.Get<Picture>();
        SetFlash(false);
    }

    /// <summary>It would come back looking touched.</summary>
    protected override void OnDisable()
    {
        if (!justClicked) return;
        justClicked = false;
        ShowTouched(touched: false);
    }

    public virtual void OnHover(bool isOver)
    {
        if (ignoreGraphicSwap || spriteName == "" || !hasOver) return;
        if (isOver) Game.SoundM.Play2DSound(E.SoundList.UIHover, 0.5f);
        if (isOver || !justClicked) ShowTouched(isOver);
    }

    public virtual void OnPress(bool pressed)
    {
        pressedOrDraging = pressed;
        if (!pressed) LetGo();
    }

    public virtual void OnDragStart() => pressedOrDraging = true;
    public virtual void OnDragOut(SceneObject dragged) => LetGo();
    public virtual void OnDrop() => LetGo();

    void LetGo()
    {
        pressedOrDraging = false;
        PressTarget.LocalScale = startingScale;
    }

    void ITouchable.OnClick()
    {
        // Banners and the like float over all windows and belong to none.
        bool isFloating = PopupManager.GetContainingPopup(Object) is null && Object.GetAbove<Panel>() is null;
        if (isFloating || PopupManager.AcceptsInput(Object)) Do(OnClick);
    }

    /// <summary>
    /// One that shows something else afterwards is another button, and a second tap was not meant for it.
    /// </summary>
    void Do(Action deed)
    {
        string before = Face;
        deed();
        if (Face != before) PopupManager.IgnoreDoubleTap();
    }

    string Face => this.Exists() ? spriteName + string.Concat(Object.All<Label>().Select(label => label.Text)) : "";

    /// <summary>
    /// Overrides put what comes after the pop into <see cref="BulgeCallback"/> and call this. What they do besides
    /// happens at once.
    /// </summary>
    public virtual void OnClick()
    {
        bool mustWait = IsActionPending;
        if (mustWait && HasAction) return;
        Game.SoundM.Play2DSound(overrideClickSound == E.SoundList.Default ? E.SoundList.UIClick : overrideClickSound);
        if (spriteName != "" && hasOver && Object.IsActive) StartRoutine(ShowClicked());
        if (mustWait) return;
        if (ActsImmediately || !Object.IsActive) Act();
        else Pop();
    }

    void Pop()
    {
        CutPopShort();
        SetFlash(true);
        (popping, sizeBeforePop, click, frontAtClick) =
            (this, PressTarget.LocalScale, (Time.FrameCount, Input.PointerPosition), PopupManager.FrontPopup);
        popCoroutine = Coroutines.Pop(PressTarget, POP_TIME, POP_AMOUNT, EndPop);
    }

    /// <summary>One that nothing waits for makes room for the next.</summary>
    static void CutPopShort()
    {
        if (popCoroutine is not { IsRunning: true }) return;
        popCoroutine.Stop();
        if (!popping.Exists()) return;
        popping.PressTarget.LocalScale = sizeBeforePop;
        popping.SetFlash(false);
    }

    void EndPop()
    {
        bool isStillThere = IsStillThere;
        ResetPop();
        if (isStillThere) Do(Act);
        else SetFlash(false);
        PopupManager.SetFirstTap(click.Frame, click.At);
    }

    void Act()
    {
        BulgeCallback?.Invoke();
        ClickCallback?.Invoke();
        SetFlash(false);
    }

    IEnumerator<Wait> ShowClicked()
    {
        justClicked = true;
        if (!ignoreGraphicSwap)
        {
            ShowTouched(touched: true);
            yield return Wait.Seconds(swapTime);
            ShowTouched(touched: false);
        }
        justClicked = false;
    }

    /// <summary>Some buttons have a drawing for it; the others are lit.</summary>
    void ShowTouched(bool touched)
    {
        if (!sprite.Exists()) return;
        bool isDrawn = Sprites.Has(spriteName + "_over");
        sprite.SpriteName = touched && isDrawn ? spriteName + "_over" : spriteName;
        sprite.Look = touched && !isDrawn ? Look.Highlight(Color.White, 0.18f) : default;
    }

    public void SetFlash(bool isActive)
    {
        if (spriteFlash.Exists()) spriteFlash.Object.SetActive(isActive);
    }

    public void SetButtonSprite(string name)
    {
        spriteName = name;
        if ((sprite ??= Get<Picture>()) is { } face) face.SpriteName = name;
    }

    public void SetButtonColor(string hexValue)
    {
        if ((sprite ??= Get<Picture>()) is { } face) face.Color = ZelkUtils.HexToColor(hexValue);
    }
}
