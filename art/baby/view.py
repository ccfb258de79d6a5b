"""Draws the baby quickly, in the light of the running game, to look at it while working."""
import numpy as np
import moderngl
from PIL import Image
from paint import COLOURS, rgb

VERTEX = """#version 330
uniform mat4 eye; uniform mat4 sun;
in vec3 p; in vec3 n; in vec2 t; out vec3 P; out vec3 N; out vec2 T; out vec4 S;
void main() { P = p; N = n; T = t; S = sun * vec4(p, 1); gl_Position = eye * vec4(p, 1); }"""
PIXEL = """#version 330
uniform sampler2D skin; uniform sampler2D depth; uniform vec3 from; uniform float gloss; uniform float floor_;
in vec3 P; in vec3 N; in vec2 T; in vec4 S; out vec4 colour;
void main() {
  vec3 c = pow(texture(skin, T).rgb, vec3(2.2)), n = normalize(N), v = normalize(from - P);
  vec3 l = normalize(vec3(-.55, .9, .75)), r = normalize(vec3(.8, .2, .5));
  float nl = dot(n, l), lit = 0.0; vec3 s = S.xyz / S.w * .5 + .5;
  for (int i = 0; i < 24; i++) { float a = i * 2.4 + fract(sin(dot(gl_FragCoord.xy, vec2(12.9, 78.2))) * 43758.5) * 6.28, d = sqrt((i + .5) / 24.0) * .009;
    lit += texture(depth, s.xy + d * vec2(cos(a), sin(a))).r > s.z - .0015 - .006 * (1 - max(nl, 0)) ? 1 : 0; }
  lit = mix(.42, 1.0, lit / 24);
  float w = clamp((nl + .35) / 1.35, 0, 1); w = w * (.55 + .45 * w) * lit;
  vec3 light = vec3(1.05, .99, .90) * w + mix(vec3(.21, .24, .25), vec3(.26, .34, .42), n.y * .5 + .5) * mix(.75, 1.0, clamp(P.y * 1.5, 0, 1));
  light += vec3(.75, .9, 1) * .16 * max(dot(n, r), 0);
  vec3 o = c * light; vec3 h = normalize(l + v);
  o += .22 * pow(1 - max(dot(n, v), 0), 3) * (.5 + .5 * n.y) * (1 - floor_);
  o += (gloss > .5 ? .8 * pow(max(dot(n, h), 0), 160) : .07 * pow(max(dot(n, h), 0), 14)) * lit * (1 - floor_);
  if (floor_ > .5) o = mix(o, pow(vec3(.66, .85, .92), vec3(2.2)), smoothstep(2, 6, length(P.xz)));
  colour = vec4(pow(clamp(o, 0, 1), vec3(1 / 2.2)), 1);
}"""


def look_at(eye, at, up=(0, 1, 0)):
    eye, at = np.array(eye, float), np.array(at, float)
    z = (eye - at) / np.linalg.norm(eye - at)
    x = np.cross(up, z)
    x /= np.linalg.norm(x)
    m = np.eye(4)
    m[:3, :3] = [x, np.cross(z, x), z]
    m[:3, 3] = -m[:3, :3] @ eye
    return m


def lens(degrees, aspect, near=1, far=30):
    f = 1 / np.tan(np.radians(degrees) / 2)
    return np.array([[f / aspect, 0, 0, 0], [0, f, 0, 0], [0, 0, (far + near) / (near - far), 2 * far * near / (near - far)], [0, 0, -1, 0]])


class View:
    def __init__(self, width=400, height=500, textures=None):
        self.size, self.textures = (width, height), textures or {}
        self.gl = moderngl.create_context(standalone=True, backend="egl")
        self.program = self.gl.program(vertex_shader=VERTEX, fragment_shader=PIXEL)
        self.shade = self.gl.program(vertex_shader="#version 330\nuniform mat4 sun; in vec3 p; void main() { gl_Position = sun * vec4(p, 1); }",
                                     fragment_shader="#version 330\nvoid main() {}")
        self.sharp = self.gl.framebuffer([self.gl.renderbuffer(self.size, samples=4)], self.gl.depth_renderbuffer(self.size, samples=4))
        self.plain = self.gl.framebuffer([self.gl.renderbuffer(self.size)])
        self.depth = self.gl.depth_texture((1024, 1024))
        self.depth.compare_func = ""
        self.dark = self.gl.framebuffer(depth_attachment=self.depth)
        self.cache = {}

    def picture(self, material):
        if material not in self.cache:
            path = self.textures.get(material)
            image = Image.open(path).convert("RGB") if path else Image.new("RGB", (1, 1), tuple(int(v) for v in rgb(COLOURS[material])))
            texture = self.gl.texture(image.size, 3, image.tobytes(), alignment=1)
            if path:
                texture.build_mipmaps()
                texture.anisotropy = 4
            self.cache[material] = texture
        return self.cache[material]

    def draw(self, parts, eye=(0, 1.9, 7.6), at=(0, 1.24, 0), degrees=24):
        """parts: (material, points, normals, uv, triangles)."""
        ground = np.array([[-12, 0, -12], [12, 0, -12], [12, 0, 12], [-12, 0, 12]], float)
        parts = parts + [("Floor", ground, np.tile([0, 1., 0], (4, 1)), np.zeros((4, 2)), np.array([[0, 2, 1], [0, 3, 2]]))]
        COLOURS.setdefault("Floor", "#CFF3F8")
        sun = np.diag([1 / 3, 1 / 3, -1 / 9, 1]) @ look_at([-.55 * 4, .9 * 4 + 1.2, .75 * 4], [0, 1.2, 0])
        camera = lens(degrees, self.size[0] / self.size[1]) @ look_at(eye, at)
        buffers = []
        for material, p, n, t, triangles in parts:
            data = np.concatenate([p, n, t], 1).astype("f4").tobytes()
            buffers.append((material, self.gl.buffer(data), self.gl.buffer(triangles.astype("i4").tobytes())))
        self.gl.enable(moderngl.DEPTH_TEST)
        self.dark.use()
        self.dark.clear(depth=1)
        self.shade["sun"].write(sun.T.astype("f4").tobytes())
        for material, data, index in buffers[:-1]:
            self.gl.vertex_array(self.shade, [(data, "3f 20x", "p")], index).render()
        self.sharp.use()
        self.sharp.clear(.66, .85, .92, 1)
        self.gl.enable(moderngl.CULL_FACE)
        self.program["eye"].write(camera.T.astype("f4").tobytes())
        self.program["sun"].write(sun.T.astype("f4").tobytes())
        self.program["from"].value = tuple(eye)
        self.program["depth"].value = 1
        self.depth.use(1)
        for material, data, index in buffers:
            self.picture(material).use(0)
            self.program["gloss"].value = float(material.endswith("Gloss"))
            self.program["floor_"].value = float(material == "Floor")
            self.gl.vertex_array(self.program, [(data, "3f 3f 2f", "p", "n", "t")], index).render()
        self.gl.copy_framebuffer(self.plain, self.sharp)
        for _, data, index in buffers:
            data.release()
            index.release()
        self.gl.disable(moderngl.CULL_FACE)
        return Image.frombytes("RGB", self.size, self.plain.read(components=3, alignment=1)).transpose(Image.FLIP_TOP_BOTTOM)


def sheet(pictures, columns):
    w, h = pictures[0].size
    out = Image.new("RGB", (w * columns, h * -(-len(pictures) // columns)))
    for i, picture in enumerate(pictures):
        out.paste(picture, (i % columns * w, i // columns * h))
    return out
