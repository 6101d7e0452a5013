namespace Tormalyn;

/// <summary>Does things a little later, in the time of the game: a pause holds them up.</summary>
public class DelayedFunction : Component
{
    class FunctionEntry(Action function, float delay)
    {
        public readonly Action Function = function;
        public readonly float Delay = delay;
        public float Timer;
        public bool Expired;
    }

    static DelayedFunction? _Instance;
    readonly List<FunctionEntry> _Functions = [];

    public static DelayedFunction Instance => _Instance.Exists() ? _Instance
        : _Instance = World.Find("[Singleton] DelayedFuncExec")?.Get<DelayedFunction>()
            ?? new SceneObject("[Singleton] DelayedFuncExec").Add<DelayedFunction>();

    public void Push(float delay, Action function) => _Functions.Add(new(function, delay));

    protected override void OnFrame()
    {
        _Functions.RemoveAll(static entry => entry.Expired);
        for (int i = 0; i < _Functions.Count; i++)
        {
            var entry = _Functions[i];
            entry.Timer += Time.DeltaTime;
            if (entry.Timer <= entry.Delay) continue;
            // Before the call, so that one that fails is not tried again.
            entry.Expired = true;
            entry.Function();
        }
    }
}
