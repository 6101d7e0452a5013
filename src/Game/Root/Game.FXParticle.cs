namespace Tormalyn;

public partial class Game
{
    /// <summary>One scrap of paper, balloon or flake.</summary>
    public sealed class FXParticle(SpriteRenderer sr)
    {
        public readonly Transform t = sr.Transform;
        public readonly SpriteRenderer sr = sr;

        /// <summary>How far it falls each frame; below zero it rises.</summary>
        public float weight = 0.005f;
        public float xVelocity, xSwitchTime = 2, curXTimer;
        public float rotDir, maxZRot, curZRot, rotSpeed = 70;

        /// <summary>Drifts to another side for a while.</summary>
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
