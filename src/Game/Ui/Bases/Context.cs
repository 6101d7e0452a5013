namespace Tormalyn;

/// <summary>
/// A bag of named values that a panel is opened with. It comes from a pool, and goes back when it is disposed of:
///
///     using var ctx = Context.Get().Set("Tab", 3);
///     Game.UI.ShowPanel(UIManager.Panels.Player, ctx);
/// </summary>
public sealed class Context : Dictionary<string, Parameter>, IDisposable
{
    public static readonly Stack<Context> Pool = [];

    public static Context Get() => Pool.TryPop(out var idle) ? idle : new Context();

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
