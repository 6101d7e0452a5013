namespace Art;

/// <summary>Moves the body of a boss as its pose says.</summary>
static class BossBody
{
    /// <summary>Draws a body with its shadow on the ground, rotated, stretched and lifted as the pose says.</summary>
    public static void DrawStanding(Pen pen, Pose pose, float halfWidth, Action draw)
    {
        float shadowScale = Math.Clamp(1 - pose.Rise / 700, 0.3f, 1);
        pen.DrawGroundShadow(0, 0, halfWidth * shadowScale / Sqrt(pose.Squash));
        pen.DrawOutlined(() => pen.DrawAt(0, -pose.Rise, pose.Lean, 1 / pose.Squash, pose.Squash, draw));
    }

    /// <summary>
    /// Returns the scale of a body that leaps at the player: it is closer in the frame in which the attack hits.
    /// </summary>
    public static float GetLungeScale(Pose pose) => pose.Power >= 1 ? 1.16f : 1;
}
