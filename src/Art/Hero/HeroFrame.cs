namespace Art;

/// <summary>
/// The side from which the hero is seen: from behind, turned slightly to the right, or from the front.
/// </summary>
enum HeroView { Away, Facing }

/// <summary>The mood that the eyes and the mouth of the hero show. <c>Out</c> means unconscious.</summary>
enum HeroMood { Bold, Joy, Hurt, Dizzy, Out }

/// <summary>
/// Everything that is needed to draw one frame of the hero. <paramref name="LaggingPose"/> is a slightly earlier pose,
/// which hair, scarf and cape still follow.
/// </summary>
readonly record struct HeroFrame(HeroView View, Pose Pose, Pose LaggingPose, float Time, float Wind, HeroMood Mood)
{
    public bool FacesAway => View == HeroView.Away;

    /// <summary>The angle by which hair, scarf and cape lag behind the body.</summary>
    public float SidewaysDrag => LaggingPose.Lean + LaggingPose.Head - Pose.Lean - Pose.Head;

    /// <summary>The distance by which hair, scarf and cape lag behind a jump, in pixels.</summary>
    public float UpwardDrag => Pose.Rise - LaggingPose.Rise;

    /// <summary>Returns a value that swings between -1 and 1 once per animation.</summary>
    public float Wave(float shift = 0) => Sin((Time + shift) * 2 * PI);
}
