namespace Tormalyn;

/// <summary>
/// Named values that are passed to a panel when the panel is opened. Contexts are pooled: a disposed context returns to
/// the pool.
/// <code>
///     using var ctx = Context.Get().Set("Tab", 3);
///     Game.UI.ShowPanel(UIManager.Panels.Player, ctx);
/// </code>
/// </summary>
public sealed class Context : Dictionary<string, Parameter>, IDisposable
{
    public static readonly Stack<Context> Pool = [];

    public static Context Get() => Pool.TryPop(out var context) ? context : new Context();

    public void Dispose()
    {
        Clear();
        Pool.Push(this);
    }

    /// <summary>Returns -1, false or null for names that have no value.</summary>
    public new Parameter this[string arg]
    {
        get => this[arg, new Parameter(-1)];
        set => base[arg] = value;
    }

    public Parameter this[string arg, Parameter defaultvalue] => TryGetValue(arg, out var value) ? value : defaultvalue;

    public Context Set(string arg, Parameter value)
    {
        this[arg] = value;
        return this;
    }

    public Parameter GetAt(string name, int index) => this[name + index];
    public bool Has(string arg) => ContainsKey(arg);
}
