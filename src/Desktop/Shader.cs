namespace Tormalyn.Desktop;

/// The one program on the graphics card that draws everything, with all of `Engine.Effect`.
static class Shader
{
    public const string Corner = """
        #version 330
        layout(location = 0) in vec2 place;
        layout(location = 1) in vec2 source;
        layout(location = 2) in vec4 color;
        layout(location = 3) in vec4 more;
        layout(location = 4) in float look;
        out vec2 at;
        out vec4 tint;
        flat out vec4 extra;
        flat out float effect;

        void main()
        {
            at = source;
            tint = vec4(color.rgb * color.a, color.a);
            extra = more;
            effect = look;
            gl_Position = vec4(place.x / 768.0 - 1.0, 1.0 - place.y / 1024.0, 0.0, 1.0);
        }
        """;

    public const string Pixel = """
        #version 330
        in vec2 at;
        in vec4 tint;
        flat in vec4 extra;
        flat in float effect;
        out vec4 result;
        uniform sampler2D page;

        const int Invert = 2, Highlight = 3, Wipe = 4, Silhouette = 5, Sheet = 6;

        void main()
        {
            vec2 size = vec2(textureSize(page, 0)), across = dFdx(at), down = dFdy(at);
            // A picture drawn smaller than it is would lose pixels: two points, half a pixel apart, see them all.
            vec2 aside = dot(across, across) + dot(down, down) > 2.5 ? (across + down) / 4.0 : vec2(0.0);
            int kind = int(effect);
            if (kind == Sheet)
            {
                result = texture(page, at) * tint.a;
                return;
            }
            vec4 color = (texture(page, (at + aside) / size) + texture(page, (at - aside) / size)) / 2.0;

            float amount = fract(effect) / 0.999;
            if (kind == Invert) color.rgb = mix(color.rgb, color.a - color.rgb, amount);
            else if (kind == Highlight) color.rgb = mix(color.rgb, extra.rgb * color.a, amount * extra.a);
            else if (kind == Silhouette) color = vec4(extra.rgb, 1.0) * extra.a * smoothstep(0.4, 1.0, color.a);
            else if (kind == Wipe)
            {
                vec2 wide = vec2(1.0, length(across) / max(length(down), 1e-9));
                color *= smoothstep(-1.0, 1.0, (length((at - 0.5) * wide) - amount) / max(length(across), extra.a));
            }
            result = color * tint;
        }
        """;
}
