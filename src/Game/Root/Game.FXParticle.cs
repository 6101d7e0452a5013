namespace Tormalyn;

public partial class Game
{
    /// <summary>A particle of a celebration or weather effect, such as confetti, a balloon or a snowflake.</summary>
    public sealed class FXParticle(SpriteRenderer sr)
    {
        public readonly Transform t = sr.Transform;
        public readonly SpriteRenderer sr = sr;

        /// <summary>The distance that the particle falls in each frame. Negative values make it rise.</summary>
        public float weight = 0.005f;
        public float xVelocity, xSwitchTime = 2, curXTimer;
        public float rotDir, maxZRot, curZRot, rotSpeed = 70;

        /// <summary>Starts to drift sideways at a new random speed.</summary>
        public void newRandX(float amount)
        {
            xVelocity = Rng.PointInUnitCircle().X * amount * (ZelkRand.Bool() ? -1 : 1);
            curXTimer = Rng.Range(xSwitchTime * 0.5f, xSwitchTime);
        }

        public void UpdateRot()
        {
            curZRot += Clock.deltaTime * rotSpeed * rotDir;
            t.LocalRotation = Rotations.AroundZ(curZRot);
        }
    }
}
