namespace Art;

/// <summary>A pet, and its animations while it waits, walks and acts.</summary>
sealed record Pet(int Id, Gait Gait, Action<Pen, Pose> Draw)
{
    const float size = 0.72f;

    public IEnumerable<Sprite> Sprites =>
    [
        .. CreateClip("idle", 4, Gait.Idle),
        .. CreateClip("walk", 6, Gait.Walk),
        .. CreateClip("act", 5, Gait.Attack, loops: false),
    ];

    IEnumerable<Sprite> CreateClip(string name, int frameCount, Movement movement, bool loops = true)
    {
        var clip = new AnimationClip($"pet_{Id}_{name}", frameCount, DrawFrame, loops) { Sheet = "pets" };
        return clip.Sprites;

        void DrawFrame(Pen pen, float time)
        {
            // An enemy attacks towards the player, which is a negative Rise. A pet attacks away from the player, so
            // its Rise is positive.
            var pose = movement[time];
            var petPose = pose with { Rise = Abs(pose.Rise), Time = time };
            pen.DrawScaled(0, 0, size, () => Draw(pen, petPose));
        }
    }
}
