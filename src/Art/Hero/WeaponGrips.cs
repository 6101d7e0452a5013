using static Art.HeroAnimations;
using static Art.HeroBody;

namespace Art;

/// <summary>The position of the hero's weapon in each frame.</summary>
static class WeaponGrips
{
    const char noWeapon = '^';

    /// <summary>Returns the grip for a frame such as "run_3".</summary>
    public static WeaponGrip GetGrip(string frameName)
    {
        string[] parts = frameName.Split('_');
        return GetGrip(Animations.Single(animation => animation.Name == parts[0]), int.Parse(parts[1]));
    }

    public static WeaponGrip GetGrip(HeroAnimation animation, int frameNumber)
    {
        var frame = animation.GetFrame(frameNumber);
        char weaponState = animation.WeaponStates[Math.Min(frameNumber, animation.WeaponStates.Length - 1)];

        SKPoint hand;
        float degrees;

        if (weaponState == noWeapon)
        {
            hand = new(0, -264);
            degrees = 0;
        }
        else if (frame.FacesAway)
        {
            hand = GetRightHand(frame);
            degrees = frame.Pose.RightArm + 180 + frame.Pose.Weapon;
        }
        else
        {
            // From the front, his sword hand is on the left and turns the other way.
            hand = GetLeftHand(frame);
            degrees = frame.Pose.LeftArm - 180 - frame.Pose.Weapon;
        }

        var position = GetBodyTransform(frame.Pose).MapPoint(hand);
        float angle = (degrees + frame.Pose.Lean + 540) % 360 - 180;
        return new(position.X * DrawingScale, position.Y * DrawingScale, angle, weaponState);
    }
}
