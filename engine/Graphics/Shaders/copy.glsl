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
in vec2 uv;
out vec4 color;

void main()
{
    color = texture(picture, uv);
}
#endif
