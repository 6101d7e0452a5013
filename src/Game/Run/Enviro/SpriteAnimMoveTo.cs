namespace Tormalyn;

/// <summary>An animated creature that moves to a position, alone or behind another creature.</summary>
public sealed class SpriteAnimMoveTo : Component
{
    /// <summary>Distance to the target at which the creature counts as having arrived.</summary>
    const float arrivalDistance = 0.2f;

    public int id;
    public SpriteRenderer Renderer;
    public IReadOnlyList<Sprite> Sprites = [];
    public float FrameTimer, FrameDelay = 0.1f;
    public Vector3 GoToPos, StartPos;

    /// <summary>True if the creature and its target move down the screen while the hero runs.</summary>
    public bool MoveWithLevel;

    /// <summary>True if the animation frame depends on the distance to the target, for example for a jump.</summary>
    public bool AnimFrameByDist;

    /// <summary>Units per second.</summary>
    public float moveSpeed = 2;

    /// <summary>Seconds until the creature starts to move.</summary>
    public float moveDelay;

    /// <summary>True if the creature turns towards its target.</summary>
    public bool lookAtOnY = true;
    public int CurrentFrameIndex;
    public bool atDestination;

    /// <summary>If true, the creature is destroyed when it has arrived.</summary>
    public bool AtDestDDestroy;

    /// <summary>If true, the creature returns to its pool when it has arrived.</summary>
    public bool AtDestGenericPool;

    public bool followMouse;
    public Follower? follower;

    /// <summary>Seconds until the creature leaves its group and moves to <see cref="finalGoTo"/>.</summary>
    public float followTime;
    public Vector3 finalGoTo;

    /// <summary>
    /// If set, this is called with <see cref="id"/> every frame after the creature has arrived, and the creature
    /// isn't removed.
    /// </summary>
    public Action<int>? AtDestEvent;

    protected override void OnCreate() => Renderer = Get<SpriteRenderer>()!;

    protected override void OnEnable()
    {
        follower = null;
        atDestination = false;
        CurrentFrameIndex = 0;
        StartPos = Transform.Position;
    }

    protected override void OnDisable() => AtDestEvent = null;

    /// <summary>Adds the creature to a group that runs in a line.</summary>
    public void SetAsAFollower(string gang, float time, float dist, Vector3 final)
    {
        follower = Gang.NewFollower(gang, Transform, GoToPos, dist);
        followTime = time;
        finalGoTo = final;
    }

    protected override void OnFrame()
    {
        float deltaTime = Game.Clock?.deltaTime ?? Time.DeltaTime;
        if (followMouse) GoToPos = Camera.Main!.GetWorldMouse() with { Z = 0 };
        FrameTimer += deltaTime;
        moveDelay -= deltaTime;

        bool hasArrived = Vector3.Distance(Transform.Position, GoToPos) <= arrivalDistance;
        if (follower is not null) Follow(deltaTime, hasArrived);
        else if (hasArrived) OnArrived();
        else MoveAlone(deltaTime);
        UpdateAnimation();
    }

    void MoveAlone(float deltaTime)
    {
        if (lookAtOnY) ZelkUtils.LookAtOnY(Transform, GoToPos);
        if (MoveWithLevel && Game.PlayerM.useRelativeSpeed)
        {
            MoveDownWithLevel(Game.PlayerM.RelativeSpeed * Game.Clock!.deltaTime);
        }
        if (moveDelay < 0)
        {
            atDestination = false;
            MoveTowardsTarget(deltaTime);
        }
    }

    void Follow(float deltaTime, bool hasArrived)
    {
        followTime -= deltaTime;
        if (follower!.following is { } leader && leader.Exists())
        {
            GoToPos = leader.Position - leader.Up * follower.followDist;
        }

        if (followTime < 0)
        {
            follower = null;
            GoToPos = finalGoTo;
        }
        else if (hasArrived)
        {
            if (lookAtOnY) Transform.Up = Vector3.UnitY;
        }
        else
        {
            if (lookAtOnY) ZelkUtils.LookAtOnY(Transform, GoToPos);
            if (moveDelay < 0) MoveTowardsTarget(deltaTime);
        }
    }

    void MoveDownWithLevel(float distance)
    {
        var offset = new Vector3(0, distance, 0);
        Transform.Position -= offset;
        GoToPos -= offset;
        StartPos -= offset;
    }

    void MoveTowardsTarget(float deltaTime)
    {
        var toTarget = GoToPos - Transform.Position;
        float distance = toTarget.Length();
        float maxStep = moveSpeed * deltaTime;
        if (distance <= maxStep) Transform.Position = GoToPos;
        else Transform.Position += toTarget * (maxStep / distance);
    }

    void OnArrived()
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

    void UpdateAnimation()
    {
        if (Sprites.Count == 0) return;
        int lastFrame = Sprites.Count - 1;
        if (AnimFrameByDist)
        {
            float frame = ZelkUtils.Remap(Transform.Position.X, StartPos.X, GoToPos.X, 0, lastFrame);
            CurrentFrameIndex = Math.Clamp((int)MathF.Ceiling(frame), 0, lastFrame);
        }
        else if (FrameTimer > FrameDelay)
        {
            FrameTimer = 0;
            CurrentFrameIndex = (CurrentFrameIndex + 1) % Sprites.Count;
        }
        Renderer.Sprite = Sprites[CurrentFrameIndex];
    }
}
