namespace Tormalyn;

/// <summary>
/// The base class of all buttons. After a click, a button grows and shrinks for a moment (the "pop") and then runs its
/// callbacks. Other buttons on the same screen ignore clicks until then. If the button's screen was closed or covered
/// in the meantime, the callbacks don't run.
/// </summary>
public class ButtonOvi : UIObject, ITouchable
{
    public const float POP_AMOUNT = 0.3f;
    public const float POP_TIME = 0.2f;
    const float swapTime = 0.25f;

    /// <summary>The pop animation that is running. Only one button can pop at a time.</summary>
    public static Routine? popCoroutine;

    /// <summary>The button that is popping, and its scale before the pop.</summary>
    static ButtonOvi? popping;
    static Vector3 sizeBeforePop;

    /// <summary>
    /// The frame and position of the click that started the pop, and the popup that was in front at that time.
    /// </summary>
    static (long Frame, Vector2 At) click;
    static SceneObject? frontAtClick;

    /// <summary>If true, the button changes its sprite or brightness under the pointer and after a click.</summary>
    public bool hasOver = true;

    /// <summary>
    /// If this isn't -1, the button has a child "spriteFlash" that lights up when the button is clicked.
    /// </summary>
    public int buttonClickIndex = -1;
    public E.SoundList overrideClickSound = E.SoundList.Default;
    public E.UIColors overrideStartColor = E.UIColors.Default;
    public bool justClicked, dontRunPopOnClick, ignoreGraphicSwap;
    public string spriteName = "";
    public Picture? sprite, spriteFlash;

    /// <summary>Callbacks that run at the end of the pop. <see cref="BulgeCallback"/> runs first.</summary>
    public Action? BulgeCallback, ClickCallback;

    /// <summary>True if a button has been clicked and will run its callbacks at the end of its pop.</summary>
    public static bool IsActionPending => popCoroutine is { IsRunning: true } && popping is { IsStillThere: true, HasAction: true };

    bool HasAction => BulgeCallback is not null || ClickCallback is not null;
    bool IsStillThere => this.Exists() && Object.IsActive && PopupManager.FrontPopup == frontAtClick;

    /// <summary>If true, the callbacks run immediately after a click, without a pop.</summary>
    protected virtual bool ActsImmediately => dontRunPopOnClick;

    public static void ResetPop()
    {
        popCoroutine = null;
        popping = null;
        frontAtClick = null;
    }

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

    /// <summary>Restores the normal look, so that the button doesn't look clicked when it is shown again.</summary>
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
        // Banners float above all screens and belong to neither a popup nor a panel.
        bool isFloating = PopupManager.GetContainingPopup(Object) is null && Object.GetAbove<Panel>() is null;
        if (isFloating || PopupManager.AcceptsInput(Object)) Do(OnClick);
    }

    /// <summary>
    /// Runs an action. If the action changes the button's sprite or text, a second tap on the button is ignored,
    /// because the player meant the old button.
    /// </summary>
    void Do(Action deed)
    {
        string before = Face;
        deed();
        if (Face != before) PopupManager.IgnoreDoubleTap();
    }

    string Face => this.Exists() ? spriteName + string.Concat(Object.All<Label>().Select(label => label.Text)) : "";

    /// <summary>
    /// Handles a click. Overrides set <see cref="BulgeCallback"/> and then call this method. Everything else in an
    /// override runs immediately, before the pop.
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
        popping = this;
        sizeBeforePop = PressTarget.LocalScale;
        click = (Time.FrameCount, Input.PointerPosition);
        frontAtClick = PopupManager.FrontPopup;
        popCoroutine = Coroutines.Pop(PressTarget, POP_TIME, POP_AMOUNT, EndPop);
    }

    /// <summary>Stops the current pop, so that another button can start its own.</summary>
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

    /// <summary>
    /// Shows the sprite for a touched button if there is one. Otherwise the normal sprite is brightened.
    /// </summary>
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
