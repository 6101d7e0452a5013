namespace Tormalyn;

/// <summary>A bar with the health of something as a number. Enemies have <see cref="cmpEnemyHPBar"/> instead.</summary>
public sealed class HPBar : Component
{
    public Picture spriteFill;
    public Label labelLife;
    public SceneObject? followObj;

    protected override void OnCreate()
    {
        spriteFill = Get<Picture>("spriteFill");
        labelLife = Get<Label>("labelLife");
    }

    public void SetContents(float life, float maxlife, SceneObject? obj = null)
    {
        followObj ??= obj;
        spriteFill.FillAmount = life / maxlife;
        labelLife.Text = $"{Invariant.Format(life)}/{Invariant.Format(maxlife)}";
    }
}

/// <summary>
/// A word that rises, falls a little and is gone. The game's own come from <see cref="FXManager.SpawnScrollLabel"/>.
/// </summary>
public sealed class OviScrollingLabel : Component
{
    public float timer, speed, force, lifeTime, fadeBuffer;
    public Label label;

    protected override void OnCreate() => label = Get<Label>("label");

    protected override void OnStart()
    {
        (timer, speed, force, lifeTime, fadeBuffer) = (0, 0.5f, 1, 0.8f, 0.4f);
        Transform.LocalScale = new Vector3(1.5f);
    }

    protected override void OnFrame()
    {
        timer += Time.DeltaTime;
        force -= 2 * Time.DeltaTime;
        Transform.Translate(new Vector3(0, speed * force * Time.DeltaTime, 0));
        if (timer > lifeTime) Object.Destroy();
    }

    /// <summary>A text, and if wanted a color and how much larger the letters are.</summary>
    public void SetContents(object?[] parms)
    {
        if (parms[0] is string text) label.Text = text.ToLowerInvariant();
        if (parms.Length > 1 && parms[1] is Color color) label.Color = color;
        if (parms.Length > 2 && parms[2] is int larger) label.FontSize += larger;
    }
}
