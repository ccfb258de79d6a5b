#ifdef VERTEX
out float height;

void main()
{
    vec2 corner = vec2(gl_VertexID & 1, gl_VertexID >> 1);
    height = corner.y;
    gl_Position = vec4(corner * 2 - 1, 0, 1);
}
#endif

#ifdef FRAGMENT
uniform vec4 horizon;
uniform vec4 zenith;
uniform vec2 reach; // heights of both
in float height;
out vec4 color;

void main()
{
    float grain = fract(52.98 * fract(dot(gl_FragCoord.xy, vec2(0.0671, 0.0058)))) / 255.0; // hides the steps of a slow blend
    color = mix(horizon, zenith, smoothstep(0.0, 1.0, (height - reach.x) / (reach.y - reach.x))) + vec4(vec3(grain - 0.5 / 255.0), 0);
}
#endif
