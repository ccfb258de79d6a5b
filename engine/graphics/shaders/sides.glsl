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
uniform vec4 tint;
uniform vec2 size; // of the painting, in heights of the window; of the picture, the part that was drawn
in vec2 uv;
out vec4 color;

const int Taps = 13;

#ifdef READS_EDGES
// The colours along the left and the right edge of the picture, as two columns. Of some neighbours the one that is most like
// all others counts: a horizon stays sharp, and a small thing that flies by leaves no streak.
vec4 look()
{
    vec3 near[Taps];
    for (int i = 0; i < Taps; i++)
        near[i] = texture(picture, size * vec2(uv.x < 0.5 ? 0 : 1, clamp(uv.y + 0.1 * ((i + 0.5) / Taps - 0.5), 0, 1))).rgb;
    vec4 best = vec4(0, 0, 0, 1e9);
    for (int i = 0; i < Taps; i++)
    {
        float unlike = 0;
        for (int j = 0; j < Taps; j++) unlike += distance(near[i], near[j]);
        if (unlike < best.a) best = vec4(near[i], unlike);
    }
    return vec4(best.rgb, 1);
}
#endif

#ifdef SPREADS_EDGES
// The two columns, drawn outwards and ever softer.
vec4 look()
{
    float blur = min((abs(uv.x - 0.5) - 0.5) * size.x * 0.12, 0.04);
    vec4 sum = vec4(0);
    for (int i = 0; i < Taps; i++) sum += texture(picture, uv + vec2(0, max(blur, 0) * (2 * (i + 0.5) / Taps - 1)));
    return sum / Taps;
}
#endif

#ifdef SPREADS_PAINTING
// Above and below a painting a mirror image would stand on its head: there sky and ground go on in the colours of its edge, ever more even.
vec4 look()
{
    float beyond = max(abs(uv.y - 0.5) - 0.5, 0) * size.y;
    float spread = 0.5 * beyond / (beyond + 0.12);
    float level = log2(max(1, min(beyond, 0.03) * textureSize(picture, 0).y));
    vec4 sum = vec4(0);
    for (int i = -Taps; i <= Taps; i++)
    {
        float weight = 1 - abs(i) / (Taps + 1.0);
        sum += weight * textureLod(picture, vec2(1 - abs(1 - mod(uv.x + spread * i / Taps, 2)), clamp(uv.y, 0, 1)), level);
    }
    return sum / (Taps + 1);
}
#endif

#ifdef PAINTING
// A painting as far as it reaches; left and right of that its mirror image, which soon melts into its colours: nothing is to be seen twice.
vec4 look()
{
    vec4 sharp = texture(picture, uv);
    float beyond = length(max(abs(uv - 0.5) - 0.5, 0) * size);
    if (beyond == 0) return sharp;
    float blur = 0.2 * (1 - exp(-beyond * 5));
    float level = log2(max(1, blur / size.y * textureSize(picture, 0).y * 0.4));
    vec4 sum = vec4(0);
    for (int i = 0; i < 2 * Taps; i++)
    {
        vec2 at = uv + vec2(cos(i * 2.4), sin(i * 2.4)) * sqrt((i + 0.5) / (2 * Taps)) * blur / size;
        sum += textureLod(picture, 1 - abs(1 - mod(at, 2)), level);
    }
    return sum / (2 * Taps);
}
#endif

#ifdef PLAIN
vec4 look() { return vec4(1); }
#endif

void main() { color = look() * tint; }
#endif
