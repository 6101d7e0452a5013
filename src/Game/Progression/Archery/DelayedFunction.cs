namespace Tormalyn;

/// <summary>Runs actions after a delay in game time. The delays don't advance while the game is paused.</summary>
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

    /// <summary>The only instance. It is created when it is first needed.</summary>
    public static DelayedFunction Instance
    {
        get
        {
            if (!_Instance.Exists())
            {
                const string objectName = "[Singleton] DelayedFuncExec";
                _Instance = World.Find(objectName)?.Get<DelayedFunction>()
                    ?? new SceneObject(objectName).Add<DelayedFunction>();
            }
            return _Instance;
        }
    }

    /// <summary>Runs an action after a number of seconds.</summary>
    public void Push(float delay, Action function) => _Functions.Add(new(function, delay));

    protected override void OnFrame()
    {
        _Functions.RemoveAll(static entry => entry.Expired);

        for (int i = 0; i < _Functions.Count; i++)
        {
            var entry = _Functions[i];
            entry.Timer += Time.DeltaTime;
            if (entry.Timer <= entry.Delay) continue;

            // Set before the call, so that an action that throws an exception doesn't run again in the next frame.
            entry.Expired = true;
            entry.Function();
        }
    }
}
