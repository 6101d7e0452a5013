namespace Tormalyn;

/// <summary>A prop that breaks after several taps, or after several attacks of the hero.</summary>
public sealed class ClickBreakable : Component
{
    public SpriteRenderer theRenderer;

    /// <summary>The area that reacts to taps, in world units. Updated with each tap.</summary>
    public Rect clickRect;
    public Vector2 clickRectSize = Vector2.One, clickRectOffset;
    public int MaxHealth = 1, CurHealth;
    public Vector3 StartPos;

    /// <summary>The sprites for each state, from intact to almost broken.</summary>
    public Sprite[] healthSprites = [];
    public Sprite[] breakAnimation = [];

    /// <summary>Seconds per frame of <see cref="breakAnimation"/>.</summary>
    public float FrameDelay = 0.1f;
    public Action? OnBreak;

    /// <summary>
    /// If true, the hero breaks the prop with attacks, and taps have no effect. Each attack counts once.
    /// </summary>
    public bool AttackToBreak;
    public bool CanAttack = true;

    protected override void OnCreate()
    {
        theRenderer = Get<SpriteRenderer>()!;
        StartPos = Transform.LocalPosition;
    }

    protected override void OnEnable()
    {
        Transform.LocalPosition = StartPos;
        theRenderer.Enabled = true;
        CurHealth = MaxHealth;
        SetHealthSprite();
    }

    public void SetHealthSprite()
    {
        if (healthSprites.Length == 0) return;
        float damage = 1 - (float)CurHealth / MaxHealth;
        int spriteIndex = (int)MathF.Round(damage * healthSprites.Length);
        theRenderer.Sprite = healthSprites[Math.Min(spriteIndex, healthSprites.Length - 1)];
    }

    /// <summary>Checks for taps or attacks. Events that need the prop to break call this every frame.</summary>
    public void UpdateClickBreakable()
    {
        if (!AttackToBreak)
        {
            if (Touch.IsWorldPressed) UpdateClickBreakable(Camera.Main!.GetWorldMouse());
            return;
        }
        bool isAttacking = Game.Player.isAttacking;
        if (isAttacking && CanAttack) Hit();
        CanAttack = !isAttacking;
    }

    /// <summary>Hits the prop if the player has tapped it.</summary>
    /// <param name="tap">Position of the tap in the world.</param>
    public void UpdateClickBreakable(Vector3 tap)
    {
        clickRect = TapArea.Create(Transform.Position, clickRectOffset, clickRectSize);
        if (clickRect.Contains(tap)) Hit();
    }

    public void Hit()
    {
        if (CurHealth <= 0) return;
        CurHealth--;
        if (CurHealth > 0) SetHealthSprite();
        else StartRoutine(BreakAnimCR());
    }

    IEnumerator<Wait> BreakAnimCR()
    {
        for (int frame = 0; frame < breakAnimation.Length - 1; frame++)
        {
            theRenderer.Sprite = breakAnimation[frame];
            yield return Wait.Seconds(FrameDelay);
        }
        OnBreak?.Invoke();
        theRenderer.Enabled = false;
    }
}
