namespace Tormalyn;

public partial class Game
{
    /// One scrap of paper, balloon or flake.
    public sealed class FXParticle(SpriteRenderer sr)
    {
        public readonly Transform t = sr.Transform;
        public readonly SpriteRenderer sr = sr;

        /// How far it falls each frame; below zero it rises.
        public float weight = 0.005f;
        public float xVelocity, xSwitchTime = 2, curXTimer;
        public float rotDir, maxZRot, curZRot, rotSpeed = 70;

        /// Drifts to another side for a while.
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
