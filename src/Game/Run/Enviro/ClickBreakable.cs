namespace Tormalyn;

/// A prop that taps, or the hero's blows, break bit by bit.
public sealed class ClickBreakable : Component
{
    public SpriteRenderer theRenderer;

    /// The area to tap, as it lay at the last tap.
    public Rect clickRect;
    public Vector2 clickRectSize = Vector2.One, clickRectOffset;
    public int MaxHealth = 1, CurHealth;
    public Vector3 StartPos;

    /// From whole to almost broken.
    public Sprite[] healthSprites = [];
    public Sprite[] breakAnimation = [];

    /// Seconds for each picture of its breaking.
    public float FrameDelay = 0.1f;
    public Action? OnBreak;

    /// Taps do nothing to it, but attacks do, each of them once.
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

    /// Called each frame by whoever wants it broken.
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
