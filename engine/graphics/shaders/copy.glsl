#ifdef VERTEX
uniform vec4 place;
uniform vec4 part;
out vec2 uv;

void main()
{
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1);
    uv = mix(part.xy, part.zw, corner);
    gl_Position = vec4(mix(place.xy, place.zw, corner), 0, 1);
}
#endif

#ifdef FRAGMENT
uniform sampler2D picture;
uniform vec2 step; // one pixel of the picture
uniform float opacity;
in vec2 uv;
out vec4 color;

float bright(vec2 side)
{
    ivec2 pixel = ivec2(clamp(uv / step + side, vec2(0), 1.0 / step - 0.5));
    return dot(texelFetch(picture, pixel, 0).rgb, vec3(0.3, 0.6, 0.1));
}

// Fast approximate anti-aliasing: blurs a little along edges, for machines that cannot afford several samples a pixel.
void main()
{
    color = texture(picture, uv);
#ifdef FADES
    color *= opacity;
#endif
#ifdef SMOOTHS
    float a = bright(vec2(-1, -1)), b = bright(vec2(1, -1)), c = bright(vec2(-1, 1)), d = bright(vec2(1, 1));
    float least = min(min(a, b), min(c, d)), most = max(max(a, b), max(c, d));
    if (most - least < 0.06) return;
    vec2 along = vec2((c + d) - (a + b), (a + c) - (b + d));
    along = clamp(along / (min(abs(along.x), abs(along.y)) + 0.03), -4.0, 4.0) * step;
    vec4 near = (texture(picture, uv - along / 6.0) + texture(picture, uv + along / 6.0)) / 2.0;
    vec4 wide = near / 2.0 + (texture(picture, uv - along / 2.0) + texture(picture, uv + along / 2.0)) / 4.0;
    float light = dot(wide.rgb, vec3(0.3, 0.6, 0.1));
    color = light < least || light > most ? near : wide;
#endif
}
#endif
