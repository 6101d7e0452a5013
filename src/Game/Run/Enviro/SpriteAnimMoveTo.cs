namespace Tormalyn;

/// <summary>A small creature that runs, flies or jumps to a place, alone or behind another one.</summary>
public sealed class SpriteAnimMoveTo : Component
{
    /// <summary>It has arrived when it is as near as this.</summary>
    const float near = 0.2f;

    public int id;
    public SpriteRenderer Renderer;
    public IReadOnlyList<Sprite> Sprites = [];
    public float FrameTimer, FrameDelay = 0.1f;
    public Vector3 GoToPos, StartPos;

    /// <summary>Goes down the screen with the road.</summary>
    public bool MoveWithLevel;

    /// <summary>Its picture tells how far along it is: a jump, say.</summary>
    public bool AnimFrameByDist;

    /// <summary>Units a second, after seconds of standing still.</summary>
    public float moveSpeed = 2, moveDelay;

    /// <summary>Turns its head to where it is going.</summary>
    public bool lookAtOnY = true;
    public int CurrentFrameIndex;
    public bool atDestination, AtDestDDestroy, AtDestGenericPool, followMouse;
    public Follower? follower;

    /// <summary>Seconds left in the gang, and where to go then.</summary>
    public float followTime;
    public Vector3 finalGoTo;

    /// <summary>Called with the id each frame that it is there. Nothing else happens to it then.</summary>
    public Action<int>? AtDestEvent;

    protected override void OnCreate() => Renderer = Get<SpriteRenderer>()!;

    protected override void OnEnable()
    {
        (follower, atDestination, CurrentFrameIndex) = (null, false, 0);
        StartPos = Transform.Position;
    }

    protected override void OnDisable() => AtDestEvent = null;

    public void SetAsAFollower(string gang, float time, float dist, Vector3 final)
    {
        follower = Gang.NewFollower(gang, Transform, GoToPos, dist);
        (followTime, finalGoTo) = (time, final);
    }

    protected override void OnFrame()
    {
        float time = Game.Clock?.deltaTime ?? Time.DeltaTime;
        if (followMouse) GoToPos = Camera.Main!.GetWorldMouse() with { Z = 0 };
        FrameTimer += time;
        moveDelay -= time;
        bool isThere = Vector3.Distance(Transform.Position, GoToPos) <= near;

        if (follower is not null) Follow(time, isThere);
        else if (isThere) Arrive();
        else
        {
            if (lookAtOnY) ZelkUtils.LookAtOnY(Transform, GoToPos);
            if (MoveWithLevel && Game.PlayerM.useRelativeSpeed) Sink(Game.PlayerM.RelativeSpeed * Game.Clock!.deltaTime);
            if (moveDelay < 0)
            {
                atDestination = false;
                Step(time);
            }
        }
        ShowFrame();
    }

    void Follow(float time, bool isThere)
    {
        followTime -= time;
        if (follower!.following is { } leader && leader.Exists()) GoToPos = leader.Position - leader.Up * follower.followDist;
        if (followTime < 0)
        {
            follower = null;
            GoToPos = finalGoTo;
        }
        else if (isThere)
        {
            if (lookAtOnY) Transform.Up = Vector3.UnitY;
        }
        else
        {
            if (lookAtOnY) ZelkUtils.LookAtOnY(Transform, GoToPos);
            if (moveDelay < 0) Step(time);
        }
    }

    void Sink(float by)
    {
        var down = new Vector3(0, by, 0);
        Transform.Position -= down;
        GoToPos -= down;
        StartPos -= down;
    }

    void Step(float time)
    {
        var way = GoToPos - Transform.Position;
        float length = way.Length(), reach = moveSpeed * time;
        Transform.Position = length <= reach ? GoToPos : Transform.Position + way * (reach / length);
    }

    void Arrive()
    {
        if (AtDestEvent is not null)
        {
            AtDestEvent(id);
            return;
        }
        atDestination = true;
        if (AtDestDDestroy) Game.DelayedDestroy(Object);
        else if (AtDestGenericPool) Game.GenericDead(this, Object.Name);
    }

    void ShowFrame()
    {
        if (Sprites.Count == 0) return;
        if (AnimFrameByDist)
            CurrentFrameIndex = Math.Clamp((int)MathF.Ceiling(
                ZelkUtils.Remap(Transform.Position.X, StartPos.X, GoToPos.X, 0, Sprites.Count - 1)), 0, Sprites.Count - 1);
        else if (FrameTimer > FrameDelay)
        {
            FrameTimer = 0;
            CurrentFrameIndex = (CurrentFrameIndex + 1) % Sprites.Count;
        }
        Renderer.Sprite = Sprites[CurrentFrameIndex];
    }
}
