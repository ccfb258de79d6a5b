#ifdef VERTEX
#include "bend"

uniform mat4 toClip;
uniform vec4 ahead;
uniform vec4 bend;
layout(location = 0) in vec3 place;
layout(location = 1) in vec2 point;
layout(location = 2) in vec4 tint;
out vec2 uv;
out vec4 shade;

void main()
{
    uv = point;
    shade = tint;
    gl_Position = toClip * bent(vec4(place, 1), ahead, bend);
}
#endif

#ifdef FRAGMENT
uniform sampler2D picture;
in vec2 uv;
in vec4 shade;
out vec4 color;

void main()
{
    color = texture(picture, uv) * shade;
}
#endif
