namespace Engine;

/// <summary>A drawing that is kept from frame to frame by whoever made it.</summary>
public sealed class CachedDrawing
{
    internal Vertex[] Corners = [];
    internal int Count;
    internal readonly List<Batch> Batches = [];
    internal Vector2 Origin;
    internal float Zoom;
    internal Vector4 Clip;
}
