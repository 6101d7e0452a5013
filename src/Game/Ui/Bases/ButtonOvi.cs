namespace Tormalyn;

/// <summary>
/// The base class of all buttons. After a click, a button briefly grows and shrinks (the "pop" animation) and then runs
/// its callbacks. Other buttons on the same screen ignore clicks until then. If the button's screen was closed or
/// covered in the meantime, the callbacks don't run.
/// </summary>
public class ButtonOvi : UIObject, ITouchable
{
    public const float POP_AMOUNT = 0.3f;
    public const float POP_TIME = 0.2f;
    const float highlightSeconds = 0.25f;

    /// <summary>The current click animation. Only one button can be animated at a time.</summary>
    public static Routine? popCoroutine;

    static ButtonOvi? poppingButton;
    static Vector3 scaleBeforePop;

    /// <summary>The frame and position of the click that started the current animation.</summary>
    static (long Frame, Vector2 Position) click;

    /// <summary>The popup that was in front when the button was clicked.</summary>
    static SceneObject? frontPopupAtClick;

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

    /// <summary>
    /// Callbacks that run after the click animation. <see cref="BulgeCallback"/> runs first.
    /// </summary>
    public Action? BulgeCallback, ClickCallback;

    /// <summary>True if a button was clicked and will run its callbacks at the end of its animation.</summary>
    public static bool IsActionPending =>
        popCoroutine is { IsRunning: true } && poppingButton is { IsStillVisible: true, HasAction: true };

    bool HasAction => BulgeCallback is not null || ClickCallback is not null;
    bool IsStillVisible => this.Exists() && Object.IsActive && PopupManager.FrontPopup == frontPopupAtClick;

    /// <summary>If true, the callbacks run immediately after a click, without an animation.</summary>
    protected virtual bool ActsImmediately => dontRunPopOnClick;

    public static void ResetPop()
    {
        popCoroutine = null;
        poppingButton = null;
        frontPopupAtClick = null;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        Object.GetOrAdd<TouchArea>();
        justClicked = false;

        sprite = Get<Picture>();
        if (sprite is not null)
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
        SetHighlight(isHighlighted: false);
    }

    public virtual void OnHover(bool isOver)
    {
        if (ignoreGraphicSwap || spriteName == "" || !hasOver) return;

        if (isOver) Game.SoundM.Play2DSound(E.SoundList.UIHover, 0.5f);
        if (isOver || !justClicked) SetHighlight(isOver);
    }

    public virtual void OnPress(bool pressed)
    {
        pressedOrDraging = pressed;
        if (!pressed) EndPress();
    }

    public virtual void OnDragStart() => pressedOrDraging = true;
    public virtual void OnDragOut(SceneObject dragged) => EndPress();
    public virtual void OnDrop() => EndPress();

    void EndPress()
    {
        pressedOrDraging = false;
        PressTarget.LocalScale = startingScale;
    }

    void ITouchable.OnClick()
    {
        // Banners float above all screens and belong to neither a popup nor a panel.
        bool isFloating = PopupManager.GetContainingPopup(Object) is null && Object.GetAbove<Panel>() is null;
        if (isFloating || PopupManager.AcceptsInput(Object)) RunAndIgnoreDoubleTapIfChanged(OnClick);
    }

    /// <summary>
    /// Runs an action. If the action changes the button's sprite or text, the second tap of a double tap is ignored,
    /// because the player expected the button to do the same as before.
    /// </summary>
    void RunAndIgnoreDoubleTapIfChanged(Action action)
    {
        string lookBefore = DescribeAppearance();
        action();
        if (DescribeAppearance() != lookBefore) PopupManager.IgnoreDoubleTap();
    }

    string DescribeAppearance()
    {
        if (!this.Exists()) return "";

        return spriteName + string.Concat(Object.All<Label>().Select(label => label.Text));
    }

    /// <summary>
    /// Handles a click. Overrides set <see cref="BulgeCallback"/> and then call this method. Everything else in an
    /// override runs immediately, before the click animation.
    /// </summary>
    public virtual void OnClick()
    {
        bool isOtherActionPending = IsActionPending;
        if (isOtherActionPending && HasAction) return;

        Game.SoundM.Play2DSound(overrideClickSound == E.SoundList.Default ? E.SoundList.UIClick : overrideClickSound);
        if (spriteName != "" && hasOver && Object.IsActive) StartRoutine(HighlightBriefly());
        if (isOtherActionPending) return;

        if (ActsImmediately || !Object.IsActive) RunCallbacks();
        else Pop();
    }

    void Pop()
    {
        StopCurrentPop();
        SetFlash(true);
        poppingButton = this;
        scaleBeforePop = PressTarget.LocalScale;
        click = (Time.FrameCount, Input.PointerPosition);
        frontPopupAtClick = PopupManager.FrontPopup;
        popCoroutine = Coroutines.Pop(PressTarget, POP_TIME, POP_AMOUNT, OnPopEnded);
    }

    /// <summary>Stops the current click animation, so that another button can start its own.</summary>
    static void StopCurrentPop()
    {
        if (popCoroutine is not { IsRunning: true }) return;

        popCoroutine.Stop();
        if (!poppingButton.Exists()) return;

        poppingButton.PressTarget.LocalScale = scaleBeforePop;
        poppingButton.SetFlash(false);
    }

    void OnPopEnded()
    {
        bool isStillVisible = IsStillVisible;
        ResetPop();
        if (isStillVisible) RunAndIgnoreDoubleTapIfChanged(RunCallbacks);
        else SetFlash(false);

        PopupManager.SetFirstTap(click.Frame, click.Position);
    }

    void RunCallbacks()
    {
        BulgeCallback?.Invoke();
        ClickCallback?.Invoke();
        SetFlash(false);
    }

    IEnumerator<Wait> HighlightBriefly()
    {
        justClicked = true;
        if (!ignoreGraphicSwap)
        {
            SetHighlight(isHighlighted: true);
            yield return Wait.Seconds(highlightSeconds);
            SetHighlight(isHighlighted: false);
        }

        justClicked = false;
    }

    /// <summary>
    /// Shows the sprite for a touched button if there is one. Otherwise the normal sprite is brightened.
    /// </summary>
    void SetHighlight(bool isHighlighted)
    {
        if (!sprite.Exists()) return;

        bool hasHighlightedSprite = Sprites.Has(spriteName + "_over");
        sprite.SpriteName = isHighlighted && hasHighlightedSprite ? spriteName + "_over" : spriteName;
        sprite.Look = isHighlighted && !hasHighlightedSprite ? Look.Highlight(Color.White, 0.18f) : default;
    }

    public void SetFlash(bool isActive)
    {
        if (spriteFlash.Exists()) spriteFlash.Object.SetActive(isActive);
    }

    public void SetButtonSprite(string name)
    {
        spriteName = name;
        sprite ??= Get<Picture>();
        if (sprite is not null) sprite.SpriteName = name;
    }

    public void SetButtonColor(string hexValue)
    {
        sprite ??= Get<Picture>();
        if (sprite is not null) sprite.Color = ZelkUtils.HexToColor(hexValue);
    }
}
