namespace Engine;

/// <summary>
/// A copy of what a renderer has drawn. As long as nothing has changed, the renderer can add the copy to the
/// <see cref="DrawList"/> and doesn't have to calculate the drawing again.
/// </summary>
public sealed class CachedDrawing
{
    internal Vertex[] Vertices = [];
    internal int VertexCount;
    internal readonly List<Batch> Batches = [];

    // The drawing can only be reused while the camera and the clip area still have these values.
    internal Vector2 WorldOrigin;
    internal float Zoom;
    internal Vector4 ClipArea;
}
