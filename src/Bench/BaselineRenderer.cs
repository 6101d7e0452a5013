using Silk.NET.OpenGL;
using Tormalyn.Desktop;
using Shader = Tormalyn.Desktop.Shader;
using Texture = Tormalyn.Desktop.Texture;

namespace Bench;

/// <summary>
/// A simple renderer that the benchmarks compare with the game's own. It draws the same sprites, but without effects,
/// and uploads each batch separately. It has its own shader, so that the comparison shows if the game's shader becomes
/// slower, but it uses the buffers of <see cref="Painter"/>.
/// </summary>
static unsafe class BaselineRenderer
{
    const string vertexSource = """
        #version 330
        layout(location = 0) in vec2 screenPosition;
        layout(location = 1) in vec2 pagePosition;
        layout(location = 2) in vec4 color;
        out vec2 fragmentPagePosition;
        out vec4 fragmentColor;

        void main()
        {
            gl_Position = vec4(screenPosition.x / 768.0 - 1.0, 1.0 - screenPosition.y / 1024.0, 0.0, 1.0);
            fragmentPagePosition = pagePosition;
            fragmentColor = color;
        }
        """;

    const string fragmentSource = """
        #version 330
        in vec2 fragmentPagePosition;
        in vec4 fragmentColor;
        out vec4 result;
        uniform sampler2D page;

        void main()
        {
            result = texture(page, fragmentPagePosition / vec2(textureSize(page, 0))) * fragmentColor;
        }
        """;

    static readonly uint shader = Shader.Compile(vertexSource, fragmentSource);

    public static void Draw(DrawList list)
    {
        var gl = Window.OpenGL;
        gl.UseProgram(shader);
        gl.Clear(ClearBufferMask.ColorBufferBit);
        foreach (var (page, firstVertex, vertexCount) in list.Batches)
        {
            if (page.Texture is not Texture texture) continue;

            gl.BindTexture(TextureTarget.Texture2D, texture.Id);
            var vertices = list.Corners.Slice(firstVertex, vertexCount);
            gl.BufferData(BufferTargetARB.ArrayBuffer, vertices, BufferUsageARB.StreamDraw);
            gl.DrawElements(PrimitiveType.Triangles, (uint)vertexCount / 4 * 6, DrawElementsType.UnsignedShort, null);
        }
    }
}
