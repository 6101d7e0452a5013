namespace Tormalyn;

/// <summary>A prop that taps, or the hero's blows, break bit by bit.</summary>
public sealed class ClickBreakable : Component
{
    public SpriteRenderer theRenderer;

    /// <summary>The area to tap, as it lay at the last tap.</summary>
    public Rect clickRect;
    public Vector2 clickRectSize = Vector2.One, clickRectOffset;
    public int MaxHealth = 1, CurHealth;
    public Vector3 StartPos;

    /// <summary>From whole to almost broken.</summary>
    public Sprite[] healthSprites = [];
    public Sprite[] breakAnimation = [];

    /// <summary>Seconds for each picture of its breaking.</summary>
    public float FrameDelay = 0.1f;
    public Action? OnBreak;

    /// <summary>Taps do nothing to it, but attacks do, each of them once.</summary>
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
        float broken = 1 - (float)CurHealth / MaxHealth;
        theRenderer.Sprite = healthSprites[Math.Min((int)MathF.Round(broken * healthSprites.Length), healthSprites.Length - 1)];
    }

    /// <summary>Called each frame by whoever wants it broken.</summary>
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
