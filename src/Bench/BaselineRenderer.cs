using Raylib_cs;
using Texture = Tormalyn.Desktop.Texture;

namespace Bench;

/// <summary>
/// The same pictures drawn corner by corner with the graphics library's own calls, as a small program would.
/// </summary>
static class BaselineRenderer
{
    public static void Draw(DrawList list)
    {
        Raylib.ClearBackground(Raylib_cs.Color.Black);
        Rlgl.SetBlendMode(BlendMode.AlphaPremultiply);
        Rlgl.SetMatrixProjection(Raymath.MatrixOrtho(0, Camera.ScreenWidth, Camera.ScreenHeight, 0, -1, 1));
        foreach (var (page, first, count) in list.Batches)
        {
            if (page.Texture is not Texture texture) continue;
            Rlgl.SetTexture(texture.Id);
            Rlgl.Begin(DrawMode.Quads);
            foreach (ref readonly var corner in list.Corners.Slice(first, count))
            {
                uint color = corner.Color;
                Rlgl.Color4ub((byte)color, (byte)(color >> 8), (byte)(color >> 16), (byte)(color >> 24));
                Rlgl.TexCoord2f(corner.U / texture.Width, corner.V / texture.Height);
                Rlgl.Vertex2f(corner.X, corner.Y);
            }
            Rlgl.End();
        }
        Rlgl.DrawRenderBatchActive();
        Rlgl.SetBlendMode(BlendMode.Alpha);
    }
}
