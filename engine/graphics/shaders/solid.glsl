layout(std140) uniform Light
{
    mat4 toClip;
    mat4 toShadow;
    mat4 toSkyShadow;
    vec4 eye;          // w: seconds of game time
    vec4 keyFrom;      // w: part of the key light that reaches the shadow
    vec4 key;          // w: rim
    vec4 sky;
    vec4 ground;       // w: height of the floor
    vec4 fillFrom;
    vec4 fill;
    vec4 fog;
    vec4 fogReach;     // start, end; z: where shadows end
    vec4 shadow;       // blur in picture parts, metres of depth, bias; w: 0 without shadows
    vec4 skyShadow;
    vec4 ahead;
    vec4 bend;
    vec4 lamps[2 * MOST_LAMPS]; // point lights: place and reach, then light
    int lampCount;
};

#define time eye.w

#ifdef VERTEX
#include "bend"

layout(location = 0) in vec3 position;
layout(location = 1) in vec3 normal;
layout(location = 2) in vec2 uv;
layout(location = 3) in vec4 color;
layout(location = 4) in uvec4 bones;
layout(location = 5) in vec4 weights;
layout(location = 6) in vec4 placeX;
layout(location = 7) in vec4 placeY;
layout(location = 8) in vec4 placeZ;
layout(location = 9) in vec4 tint;
layout(location = 10) in vec4 surface; // gloss, glow, first bone, shapes (-1: none shows)
layout(location = 11) in vec4 texturePlace; // scale, offset

out vec3 atWorld;
out vec3 atLocal;
out vec3 atNormal;
out vec2 atUv;
out vec4 atColor;
flat out vec2 atSurface;
#ifdef SHOW_BACKS
flat out float handed;
#endif

uniform samplerBuffer skeleton;
uniform samplerBuffer shapes;

void addShapes(inout vec3 p, inout vec3 n)
{
    int at = int(surface.w) * 3;
    for (int i = 0; i < MOST_SHAPES; i++)
    {
        float shown = texelFetch(skeleton, at + i / 4)[i % 4];
        if (shown == 0) continue;
        int corner = (gl_VertexID * MOST_SHAPES + i) * 2;
        p += texelFetch(shapes, corner).xyz * shown;
        n += texelFetch(shapes, corner + 1).xyz * shown;
    }
}

#ifdef SKINNED
void addBone(inout vec4 x, inout vec4 y, inout vec4 z, uint bone, float weight)
{
    int at = (int(surface.z) + int(bone)) * 3;
    x += texelFetch(skeleton, at) * weight;
    y += texelFetch(skeleton, at + 1) * weight;
    z += texelFetch(skeleton, at + 2) * weight;
}
#endif

// Turns a normal with a stretched form: cross products keep it upright on squashed toys.
vec3 turn(vec3 n, vec4 x, vec4 y, vec4 z)
{
    vec3 yz = cross(y.xyz, z.xyz);
    return vec3(dot(n, yz), dot(n, cross(z.xyz, x.xyz)), dot(n, cross(x.xyz, y.xyz))) * sign(dot(x.xyz, yz));
}

void main()
{
    vec3 local = position;
    vec3 n = normal;
    if (surface.w >= 0) addShapes(local, n);
    vec4 p = vec4(local, 1);
#ifdef SKINNED
    vec4 x = vec4(0), y = vec4(0), z = vec4(0);
    addBone(x, y, z, bones.x, weights.x);
    if (weights.y > 0) addBone(x, y, z, bones.y, weights.y);
    if (weights.z > 0) addBone(x, y, z, bones.z, weights.z);
    if (weights.w > 0) addBone(x, y, z, bones.w, weights.w);
    p = vec4(dot(x, p), dot(y, p), dot(z, p), 1);
    n = turn(n, x, y, z);
#endif
    vec4 world = vec4(dot(placeX, p), dot(placeY, p), dot(placeZ, p), 1);
#ifdef SHADOW
    gl_Position = toClip * world;
#else
    gl_Position = toClip * bent(world, ahead, bend); // light and shadow are worked out in the straight world, so they bend along
    atWorld = world.xyz;
    atLocal = local;
    atNormal = turn(n, placeX, placeY, placeZ);
    atUv = uv * texturePlace.xy + texturePlace.zw;
    atColor = color * tint;
    atSurface = surface.xy;
#ifdef SHOW_BACKS
    handed = dot(cross(placeX.xyz, placeY.xyz), placeZ.xyz);
#endif
#endif
}
#endif

#ifdef FRAGMENT
#ifdef SHADOW
void main() { }
#else
uniform sampler2D picture;
uniform sampler2DShadow shadowMap;
uniform sampler2DShadow skyShadowMap;

in vec3 atWorld;
in vec3 atLocal;
in vec3 atNormal;
in vec2 atUv;
in vec4 atColor;
flat in vec2 atSurface;
out vec4 drawn;
#ifdef SHOW_BACKS
flat in float handed;
#endif

struct Surface
{
    vec3 color;
    float opacity;
    vec3 normal;
    vec3 world;
    vec3 local;
    vec2 uv;
    float gloss;
    float glow;
};

vec3 toLight(vec3 c) { return c * (c * (c * 0.305306 + 0.682171) + 0.012523); }
vec3 toScreen(vec3 c) { return max(1.055 * pow(c, vec3(0.41667)) - 0.055, 0.0); }

//PAINT

// How much light passes: samples on a spiral, so that shadows end softly.
float open(sampler2DShadow map, mat4 to, vec4 blur, vec3 world, vec3 n, vec3 from, int count)
{
    if (blur.w == 0.0) return 1.0;
    float away = 1 - clamp(dot(n, from), 0, 1);
    vec4 at = to * vec4(world + n * blur.z * (0.4 + away), 1);
    if (any(greaterThan(abs(at.xy - 0.5), vec2(0.5)))) return 1.0;
    at.z = min(at.z, 0.9999) - blur.y * (1 + 2 * away);
    float sum = 0;
    float angle = 6.2832 * fract(52.98292 * fract(dot(gl_FragCoord.xy, vec2(0.06711, 0.00584))));
    vec2 arm = vec2(cos(angle), sin(angle));
    for (int i = 0; i < count; i++)
    {
        arm = mat2(-0.7373688, 0.6754903, -0.6754903, -0.7373688) * arm;
        sum += texture(map, vec3(at.xy + arm * blur.x * sqrt((float(i) + 0.5) / float(count)), at.z));
    }
    return mix(sum / float(count), 1.0, smoothstep(0.8, 1.0, dot(ahead, vec4(world, 1)) / fogReach.z));
}

vec3 lampLight(vec3 world, vec3 n)
{
    vec3 sum = vec3(0);
    for (int i = 0; i < lampCount; i++)
    {
        vec3 toLamp = lamps[2 * i].xyz - world;
        float away = max(length(toLamp), 0.001);
        float left = clamp(1 - away / lamps[2 * i].w, 0, 1);
        sum += lamps[2 * i + 1].rgb * left * left * clamp((dot(n, toLamp) / away + 0.35) / 1.35, 0, 1);
    }
    return sum;
}

vec3 lit(Surface s)
{
    vec3 n = s.normal;
    vec3 toEye = normalize(eye.xyz - s.world);
    float nl = dot(n, keyFrom.xyz);
    float wrapped = clamp((nl + 0.35) / 1.35, 0, 1);
    float sun = wrapped > 0 ? 1 : 0;
#if SHADOW_SAMPLES > 0
    if (wrapped > 0) sun = open(shadowMap, toShadow, shadow, s.world, n, keyFrom.xyz, SHADOW_SAMPLES);
#endif
    float air = 1;
#if SKY_SAMPLES > 0
    air = open(skyShadowMap, toSkyShadow, skyShadow, s.world, n, vec3(0, 1, 0), SKY_SAMPLES);
#endif
    vec3 light = key.rgb * wrapped * (0.55 + 0.45 * wrapped) * mix(keyFrom.w, 1, sun);

    float up = n.y * 0.5 + 0.5;
    float nearFloor = 1 - 0.25 * clamp(1 - (s.world.y - ground.w) * 1.6, 0, 1) * (1 - up);
    light += mix(ground.rgb, sky.rgb * mix(0.45, 1, air), up) * nearFloor;
    light += fill.rgb * clamp(dot(n, fillFrom.xyz), 0, 1);
    light += lampLight(s.world, n);

    float edge = 1 - clamp(dot(n, toEye), 0, 1);
    float rim = key.w * edge * edge * edge * (0.35 + 0.65 * up);

    vec3 between = normalize(keyFrom.xyz + toEye);
    float glance = clamp(dot(n, between), 0, 1);
    float broad = 0.14 * s.gloss * pow(glance, 14.0);
    float sharp = s.gloss > 0.7 ? 0.85 * pow(glance, 260.0) : 0;
    vec3 shine = key.rgb * (broad * mix(0.3, 1, sun) + sharp);

    // Vinyl and skin glow a little from within: their shade is warmer and richer, never grey.
    float shade = clamp(1 - dot(light, vec3(0.33)), 0, 1);
    vec3 own = s.color / max(max(s.color.r, s.color.g), max(s.color.b, 0.02));
    light *= mix(vec3(1), own, 0.45 * shade);
    return s.color * light + rim * mix(sky.rgb * 2, s.color, 0.5) + shine;
}

void main()
{
    vec4 texel = texture(picture, atUv);
    Surface s = Surface(vec3(0), texel.a * atColor.a, normalize(atNormal), atWorld, atLocal, atUv, atSurface.x, atSurface.y);
    s.color = toLight(texel.a > 0 ? texel.rgb / texel.a * atColor.rgb : vec3(0));
    paint(s);
    vec3 color = mix(lit(s), s.color, s.glow);
    float far = clamp((distance(eye.xyz, s.world) - fogReach.x) / (fogReach.y - fogReach.x), 0, 1);
    color = toScreen(mix(color, fog.rgb, far * far * (3 - 2 * far)));
    drawn = vec4(color, 1) * s.opacity;
#ifdef SHOW_BACKS
    bool isBack = gl_FrontFacing != (handed > 0);
    if (isBack) drawn = vec4(1, 0, 1, 1);
    gl_FragDepth = gl_FragCoord.z + (isBack ? 2e-5 : 0); // a sheet with two sides shows the right one
#endif
}
#endif
#endif
