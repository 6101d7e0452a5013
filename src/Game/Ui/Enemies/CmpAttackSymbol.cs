namespace Tormalyn;

/// <summary>A symbol that flashes above an enemy just before the enemy attacks.</summary>
public sealed class CmpAttackSymbol : Component
{
    const float extraScale = 0.6f;
    const float shrinkSeconds = 0.1f;

    public Picture spriteSymbol;
    public bool isActive;
    public float timer, flashRate = 0.25f;

    public void Init()
    {
        spriteSymbol = Get<Picture>("spriteSymbol");
        Hide();
    }

    /// <summary>
    /// Shows the attack symbol. Calling this again while the symbol is visible doesn't extend its time.
    /// </summary>
    public void Activate()
    {
        Object.SetActive(true);
        isActive = true;
        spriteSymbol.Alpha = 1;
    }

    /// <summary>
    /// Updates the symbol. At first, it is larger than normal and shrinks quickly. After <see cref="flashRate"/>
    /// seconds, it is hidden.
    /// </summary>
    public void Tick()
    {
        if (!isActive) return;

        timer += Game.Clock.deltaTime;
        float currentExtraScale = MathF.Max(0, extraScale * (1 - timer / shrinkSeconds));
        spriteSymbol.Transform.LocalScale = new Vector3(1 + currentExtraScale);
        if (timer > flashRate) Hide();
    }

    void Hide()
    {
        isActive = false;
        timer = 0;
        spriteSymbol.Alpha = 0;
    }
}
