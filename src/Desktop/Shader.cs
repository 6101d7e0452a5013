/*
 * Holds the GLSL sources for drawing textured quads and turns them into a linked OpenGL program.
 * Painter compiles it once, while its fields are initialized, and activates it before drawing
 * batches. The vertex stage maps positions to OpenGL's range and passes the effect data on, and
 * the fragment stage samples the page and applies the effect. Colors leave with alpha already
 * multiplied in, as Painter's blend function expects.
 */
using Silk.NET.OpenGL;

namespace Tormalyn.Desktop;

/// <summary>The game's only shader program. Draws all sprites, with every <see cref="Engine.Effect"/>.</summary>
static class Shader
{
    /// <summary>
    /// The locations must match the order of the attributes in Painter.CreateBuffers. Dividing by
    /// the center and subtracting 1 maps x from 0 to 1536 and y from 0 to 2048, so (0, 0) becomes
    /// (-1, 1), the top left corner. The effect values are flat because interpolation could change
    /// the integer part that selects the effect.
    /// </summary>
    const string vertexSource = """
        #version 330
        layout(location = 0) in vec2 screenPosition;
        layout(location = 1) in vec2 pagePosition;
        layout(location = 2) in vec4 color;
        layout(location = 3) in vec4 effectColor;
        layout(location = 4) in float effectAndAmount;
        out vec2 fragmentPagePosition;
        out vec4 fragmentTint;
        flat out vec4 fragmentEffectColor;
        flat out float fragmentEffectAndAmount;

        const vec2 screenCenter = vec2(768.0, 1024.0);

        void main()
        {
            // In OpenGL, positions range from -1 to 1, and y points up.
            vec2 positionFromCenter = screenPosition / screenCenter - 1.0;
            gl_Position = vec4(positionFromCenter.x, -positionFromCenter.y, 0.0, 1.0);

            fragmentPagePosition = pagePosition;
            fragmentTint = vec4(color.rgb * color.a, color.a);
            fragmentEffectColor = effectColor;
            fragmentEffectAndAmount = effectAndAmount;
        }
        """;

    /// <summary>
    /// A value of 3.4995 selects Highlight with amount 0.4995 / 0.999 = 0.5; a full amount is
    /// stored as 0.999, since 1.0 would select the next effect. Offscreen takes positions from 0 to
    /// 1, whereas the other effects divide theirs by the texture size. At full size, the two dot
    /// products add up to 2, below the limit of 2.5; at half size they reach 8, so two samples are
    /// averaged.
    /// </summary>
    const string fragmentSource = """
        #version 330
        in vec2 fragmentPagePosition;
        in vec4 fragmentTint;
        flat in vec4 fragmentEffectColor;
        flat in float fragmentEffectAndAmount;
        out vec4 result;
        uniform sampler2D page;

        const int Invert = 2, Highlight = 3, Wipe = 4, Silhouette = 5, Offscreen = 6;

        void main()
        {
            vec2 position = fragmentPagePosition;
            vec4 effectColor = fragmentEffectColor;

            // The distance in the texture between two neighboring pixels of the screen, to the right and down.
            vec2 right = dFdx(position), down = dFdy(position);

            // The integer part is the effect, and the fraction is its amount.
            int effect = int(fragmentEffectAndAmount);
            float amount = fract(fragmentEffectAndAmount) / 0.999;

            if (effect == Offscreen)
            {
                result = texture(page, position) * fragmentTint.a;
                return;
            }

            // If the sprite is drawn at a reduced size, average two samples, so that no details are skipped.
            bool isReduced = dot(right, right) + dot(down, down) > 2.5;
            vec2 offset = isReduced ? (right + down) / 4.0 : vec2(0.0);
            vec2 size = vec2(textureSize(page, 0));
            vec4 color = (texture(page, (position + offset) / size) + texture(page, (position - offset) / size)) / 2.0;

            if (effect == Invert) color.rgb = mix(color.rgb, color.a - color.rgb, amount);
            else if (effect == Highlight) color.rgb = mix(color.rgb, effectColor.rgb * color.a, amount * effectColor.a);
            else if (effect == Silhouette)
            {
                // The shadow on the ground is less opaque than the sprite, so it disappears.
                color = vec4(effectColor.rgb, 1.0) * effectColor.a * smoothstep(0.4, 1.0, color.a);
            }
            else if (effect == Wipe)
            {
                // Correct for the sprite's aspect ratio, so that the hole is round on the screen.
                vec2 aspect = vec2(1.0, length(right) / max(length(down), 1e-9));
                float distanceToEdge = length((position - 0.5) * aspect) - amount;
                color *= smoothstep(-1.0, 1.0, distanceToEdge / max(length(right), effectColor.a));
            }
            result = color * fragmentTint;
        }
        """;

    /// <summary>Compiles the program and returns its id.</summary>
    public static uint Compile() => Compile(vertexSource, fragmentSource);

    /// <summary>
    /// The parameters hide the constants of the same names. Needs a current OpenGL context.
    /// </summary>
    public static uint Compile(string vertexSource, string fragmentSource)
    {
        var gl = Window.OpenGL;
        uint program = gl.CreateProgram();
        AttachShader(ShaderType.VertexShader, vertexSource);
        AttachShader(ShaderType.FragmentShader, fragmentSource);
        // Linking joins the stages by matching the vertex outputs to fragment inputs of the same
        // name, so both shaders must be attached first.
        gl.LinkProgram(program);
        return program;

        void AttachShader(ShaderType type, string source)
        {
            uint shader = gl.CreateShader(type);
            gl.ShaderSource(shader, source);
            gl.CompileShader(shader);
            gl.AttachShader(program, shader);
        }
    }
}
