namespace Tormalyn;

/// <summary>Lights up over an enemy just before he strikes.</summary>
public sealed class CmpAttackSymbol : Component
{
    const float jump = 0.6f, jumpTime = 0.1f;

    public Picture spriteSymbol;
    public bool isActive;
    public float timer, flashRate = 0.25f;

    public void Init()
    {
        spriteSymbol = Get<Picture>("spriteSymbol");
        Hide();
    }

    /// <summary>Called again while it shows, it doesn't show longer.</summary>
    public void Activate()
    {
        Object.SetActive(true);
        isActive = true;
        spriteSymbol.Alpha = 1;
    }

    /// <summary>It jumps up too large and settles.</summary>
    public void Tick()
    {
        if (!isActive) return;
        timer += Game.Clock.deltaTime;
        spriteSymbol.Transform.LocalScale = new Vector3(1 + MathF.Max(0, jump * (1 - timer / jumpTime)));
        if (timer > flashRate) Hide();
    }

    void Hide()
    {
        (isActive, timer) = (false, 0);
        spriteSymbol.Alpha = 0;
    }
}
