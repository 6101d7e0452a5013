namespace Art;

/// <summary>
/// An enemy that walks on two legs: its id, the method that adds its parts to a body, how it moves, and a size that
/// keeps it below 290 pixels, including tall hats and horns.
/// </summary>
sealed record Biped(int Id, Action<Pen, Body> AddParts, MoveStyle Style, float Size = 1)
{
    public IEnumerable<Sprite> Sprites =>
    [
        .. CreateClip("idle", 4, BipedAnimations.GetIdlePose),
        .. CreateClip("walk", 6, BipedAnimations.GetWalkPose),
        .. CreateClip("attack", 5, BipedAnimations.GetAttackPose, loops: false),
        .. CreateClip("hurt", 2, BipedAnimations.GetHurtPose),
    ];

    IEnumerable<Sprite> CreateClip(
        string name, int frameCount, Func<MoveStyle, float, Pose> getPose, bool loops = true)
    {
        var clip = new AnimationClip($"enemy_{Id}_{name}", frameCount, DrawFrame, loops) { Sheet = $"enemy_{Id}" };
        return clip.Sprites;

        void DrawFrame(Pen pen, float time)
        {
            // Attacks end with the first frame of standing, whose time is 0. Equal frames share one place on a page.
            float loopTime = time % 1;
            var body = new Body(pen, getPose(Style, time))
            {
                Size = Size,
                Time = loopTime,
                Fidget = name == "idle" ? BipedAnimations.GetFidget(time) : 0,
                AttackStyle = Style.Attack,
            };
            AddParts(pen, body);
            body.Draw();
        }
    }
}
