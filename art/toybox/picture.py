"""Takes the picture: Cycles, a denoiser that knows the shapes, and a small file."""
import os
import subprocess
import sys
import tempfile
from pathlib import Path

import bpy
import numpy as np
from PIL import Image

from .places import CONTENT

RECIPES = {}
# `--fine` takes more samples for a picture that shows grain, `--draft` shows a composition within seconds.
QUALITY = 3 if "--fine" in sys.argv else 1
DETAIL = 0.35 if "--draft" in sys.argv else 1
# `--outlines` keeps the light of coarse pictures and draws only their outlines again.
ONLY_OUTLINES = "--outlines" in sys.argv


def recipe(function=None, *, name=None):
    """Marks a function that builds one scene and takes its pictures; `name` for those made in a loop."""
    def keep(f):
        RECIPES[name or f.__name__] = f
        return f
    return keep(function) if function else keep


def run():
    """Last line of a recipe file: makes everything, or what was named after `--`."""
    from .stage import new_scene
    wanted = [a for a in sys.argv[sys.argv.index("--") + 1:] if a[0] != "-"] if "--" in sys.argv else []
    unknown = [w for w in wanted if w not in RECIPES]
    if unknown:
        sys.exit(f"No recipe named {', '.join(unknown)}. There are: {', '.join(RECIPES)}")
    for name in wanted or RECIPES:
        new_scene()
        RECIPES[name]()
        print("made", name, flush=True)


def shoot(path, width, height=None, samples=12, ground=None, scale=2.0, colours=256):
    """Renders what the camera sees into content/`path`, `scale` times larger first.

    The ground is clear, or a colour, or a pair of colours from top to bottom. Paintings and what is full of
    colours are smallest as .webp, small signs as .png; `colours` 0 keeps every shade of a .png. What is
    not rendered twice as large gets its outlines drawn exactly afterwards.
    """
    height = height or width
    is_coarse = scale < 2
    scale *= DETAIL
    if ONLY_OUTLINES and is_coarse:
        image = stored(path).convert("RGBA").resize((width, height), Image.LANCZOS)
    else:
        image = to_image(_denoised(round(width * scale), round(height * scale), samples * QUALITY))
        image = image.resize((width, height), Image.LANCZOS)
        if ground:
            image = Image.alpha_composite(gradient(width, height, ground), image)
    if is_coarse:
        image = outlined(image, things_seen(width, height))
    return save(image, path, colours)


def gradient(width, height, colours):
    """A picture that blends from the first colour at the top to the last at the bottom."""
    from .palette import linear
    colours = [colours] if isinstance(colours, str) else colours
    stops = np.array([(*linear(c), 1) for c in colours])
    place = np.linspace(0, len(stops) - 1, height)
    column = np.stack([np.interp(place, range(len(stops)), stops[:, i]) for i in range(4)], -1)
    return to_image(np.repeat(column[:, None], width, 1))


def save(image, path, colours=256):
    """Writes a small WebP, PNG or JPEG below content/, in place of the same picture in another format. What lies there as .webp stays so."""
    target = CONTENT / path
    if colours and target.with_suffix(".webp").exists():
        target = target.with_suffix(".webp")
    target.parent.mkdir(parents=True, exist_ok=True)
    for ending in {".webp", ".png", ".jpg"} - {target.suffix}:
        target.with_suffix(ending).unlink(missing_ok=True)
    if target.suffix == ".webp":
        opaque = image.mode != "RGBA" or image.getextrema()[3][0] == 255
        image.convert("RGB" if opaque else "RGBA").save(target, quality=90, method=6)
        return target
    if target.suffix == ".jpg":
        image.convert("RGB").save(target, quality=90, optimize=True, progressive=False, subsampling=0)
        return target
    image.save(target, optimize=True)
    if colours:
        subprocess.run(["pngquant", "--force", "--skip-if-larger", "--quality", "80-100", "--speed", "1", "--strip",
                        "--output", str(target), str(colours), str(target)], check=False)
    return target


def stored(path):
    """A picture of content/, in whatever format it lies there."""
    return Image.open(next((CONTENT / path).parent.glob(Path(path).stem + ".*")))


def to_image(pixels):
    """Linear, premultiplied floats to an sRGB picture."""
    alpha = np.clip(pixels[..., 3:], 0, 1)
    colour = np.clip(pixels[..., :3] / np.maximum(alpha, 1e-4), 0, 1)
    colour = np.where(colour <= 0.0031308, colour * 12.92, 1.055 * colour ** (1 / 2.4) - 0.055)
    colour[alpha[..., 0] < 0.002] = 1
    return Image.fromarray((np.concatenate([colour, alpha], -1) * 255 + 0.5).astype(np.uint8), "RGBA")


def outlined(image, things):
    """Mixes each pixel on an outline anew, from the plain colours of the things that share it."""
    pixels = np.asarray(image.convert("RGBA")).astype(np.float32) / 255
    light = pixels[..., :3]
    light[:] = np.where(light <= 0.04045, light / 12.92, ((light + 0.055) / 1.055) ** 2.4) * pixels[..., 3:]
    height, width = things.shape[:2]
    plain = np.where((things == things[..., :1]).all(-1), things[..., 0].astype(np.int32), -1)
    # Right beside an outline the light of the other side has spilled over.
    inner = plain.copy()
    for dy, dx in ((0, 1), (0, -1), (1, 0), (-1, 0), (1, 1), (1, -1), (-1, 1), (-1, -1)):
        inner[np.roll(plain, (dy, dx), (0, 1)) != plain] = -1
    rows, columns = np.nonzero(inner < 0)
    sharing = things[rows, columns].astype(np.int32)
    left, mixed = np.ones(sharing.shape, bool), np.zeros((len(rows), 4), np.float32)
    while left.any():
        thing = sharing[np.arange(len(rows)), left.argmax(1)]
        found = (sharing == thing[:, None]) & left
        left &= ~found
        colour, weight = np.zeros((len(rows), 4), np.float32), np.zeros(len(rows), np.float32)
        for dy in range(-4, 5):
            for dx in range(-4, 5):
                y, x = np.clip(rows + dy, 0, height - 1), np.clip(columns + dx, 0, width - 1)
                near = ((inner[y, x] == thing) + 0.001 * (plain[y, x] == thing)) * np.exp(-(dx * dx + dy * dy) / 2.0, dtype=np.float32)
                colour += pixels[y, x] * near[:, None]
                weight += near
        # What is too thin to be seen plain anywhere keeps the colour that it has here.
        colour = np.where(weight[:, None] > 1e-6, colour / np.maximum(weight, 1e-6)[:, None], pixels[rows, columns])
        mixed += colour * found.mean(1, dtype=np.float32)[:, None]
    pixels[rows, columns] = mixed
    return to_image(pixels)


def things_seen(width, height, finer=4, strip=60):
    """The number of the thing that the camera sees at `finer` x `finer` points of each pixel; 0 where there is none."""
    import moderngl
    scene, graph = bpy.context.scene, bpy.context.evaluated_depsgraph_get()
    eye = scene.camera
    to_clip = np.array(eye.calc_matrix_camera(graph, x=width, y=height) @ eye.matrix_world.inverted(), np.float32)
    gl = moderngl.create_context(standalone=True, backend="egl")
    program = gl.program(vertex_shader="""
        #version 330
        uniform mat4 to_clip; uniform vec2 part; in vec3 place;
        void main() { gl_Position = to_clip * vec4(place, 1); gl_Position.y = gl_Position.y * part.x + part.y * gl_Position.w; }""", fragment_shader="""
        #version 330
        uniform int number; out vec4 color;
        void main() { color = vec4(number & 255, number >> 8, 0, 255) / 255; }""")
    solids = []
    for thing in scene.objects:
        if thing.hide_render or thing.type not in ("MESH", "CURVE", "SURFACE", "META", "FONT"):
            continue
        solid = thing.evaluated_get(graph)
        mesh = solid.to_mesh()
        mesh.calc_loop_triangles()
        if mesh.loop_triangles:
            places, corners = np.empty(len(mesh.vertices) * 3, np.float32), np.empty(len(mesh.loop_triangles) * 3, np.int32)
            mesh.vertices.foreach_get("co", places)
            mesh.loop_triangles.foreach_get("vertices", corners)
            matrix = np.array(solid.matrix_world, np.float32)
            places = places.reshape(-1, 3) @ matrix[:3, :3].T + matrix[:3, 3]
            solids.append(gl.vertex_array(program, [(gl.buffer(places.astype(np.float32).tobytes()), "3f", "place")], gl.buffer(corners.tobytes())))
        solid.to_mesh_clear()
    program["to_clip"].write(to_clip.T.tobytes())
    things = np.empty((height, width, finer * finer), np.uint16)
    surface = gl.framebuffer([gl.texture((width * finer, strip * finer), 4)], gl.depth_renderbuffer((width * finer, strip * finer)))
    surface.use()
    gl.enable_only(moderngl.DEPTH_TEST)
    for top in range(0, height, strip):
        surface.clear()
        program["part"].value = (height / strip, (2 * top + strip - height) / strip)
        for number, solid in enumerate(solids, 1):
            program["number"].value = number
            solid.render()
        seen = np.frombuffer(surface.read(components=4), np.uint8).reshape(strip * finer, width * finer, 4)[::-1].astype(np.uint16)
        seen = (seen[..., 0] + seen[..., 1] * 256).reshape(strip, finer, width, finer).transpose(0, 2, 1, 3).reshape(strip, width, -1)
        things[top:top + strip] = seen[:height - top]
    gl.release()
    return things


def _denoised(width, height, samples):
    scene = bpy.context.scene
    _set_up(scene, width, height, samples)
    bpy.context.view_layer.cycles.denoising_store_passes = True
    with tempfile.TemporaryDirectory() as folder:
        _write_passes(scene, folder, {"Image": "Image", "Albedo": "Denoising Albedo", "Normal": "Denoising Normal", "Depth": "Denoising Depth"})
        bpy.ops.render.render()
        colour, albedo, normal, depth = (_read(Path(folder) / f"{p}0001.exr") for p in ("Image", "Albedo", "Normal", "Depth"))
    return denoise(colour, albedo[..., :3], normal[..., :3], depth[..., 0], samples)


def _set_up(scene, width, height, samples):
    scene.render.engine = "CYCLES"
    scene.cycles.device = "CPU"
    scene.cycles.samples = samples
    scene.cycles.use_adaptive_sampling = False
    scene.cycles.use_denoising = False
    scene.cycles.seed = 7
    scene.cycles.max_bounces = 4
    scene.cycles.sample_clamp_indirect = 2
    scene.cycles.caustics_reflective = scene.cycles.caustics_refractive = False
    scene.cycles.pixel_filter_type = "BLACKMAN_HARRIS"
    scene.render.film_transparent = True
    scene.render.resolution_x, scene.render.resolution_y = width, height
    scene.render.resolution_percentage = 100
    scene.render.threads_mode, scene.render.threads = "FIXED", int(os.environ.get("ART_CORES", 3))
    scene.view_settings.view_transform = "Standard"


def _write_passes(scene, folder, passes):
    """`passes` has the name of each file and the pass that it gets."""
    scene.use_nodes = True
    nodes = scene.node_tree.nodes
    nodes.clear()
    layers, files = nodes.new("CompositorNodeRLayers"), nodes.new("CompositorNodeOutputFile")
    files.base_path = folder
    files.format.file_format = "OPEN_EXR"
    files.format.color_mode = "RGBA"
    files.format.color_depth = "32"
    files.file_slots.clear()
    for slot, source in passes.items():
        files.file_slots.new(slot)
        scene.node_tree.links.new(layers.outputs[source], files.inputs[slot])
    scene.frame_set(1)


def _read(path):
    image = bpy.data.images.load(str(path))
    image.colorspace_settings.name, image.alpha_mode = "Non-Color", "CHANNEL_PACKED"
    width, height = image.size
    pixels = np.empty(width * height * 4, np.float32)
    image.pixels.foreach_get(pixels)
    bpy.data.images.remove(image)
    return pixels.reshape(height, width, 4)[::-1].copy()


def denoise(colour, albedo, normal, depth, samples):
    """Smooths the light, never the shapes: neighbours count only with the same surface and direction."""
    albedo = np.maximum(albedo, 0.02)
    light = np.concatenate([colour[..., :3] / albedo, colour[..., 3:]], -1)
    shape = np.concatenate([albedo * 2.5, normal * 2, colour[..., 3:] * 8, np.log(np.maximum(np.abs(depth), 1e-3))[..., None] * 4], -1)
    tolerance = 2.4 / np.sqrt(samples)
    height, width = depth.shape
    for step in (1, 2, 4, 8, 16):
        total, weight = light * 0.25, np.full((height, width), 0.25, np.float32)
        # Single grains of noise differ from all their neighbours, so the first rounds are generous.
        bright = 1 / (tolerance * {1: 8, 2: 2}.get(step, 1) * (0.25 + light[..., :3].mean(-1)))
        for dy, dx, share in ((0, 1, 0.125), (1, 0, 0.125), (1, 1, 0.0625), (1, -1, 0.0625)):
            dy, dx = dy * step, dx * step
            if dy >= height or abs(dx) >= width:
                continue
            a = (slice(0, height - dy), slice(max(0, -dx), width - max(0, dx)))
            b = (slice(dy, height), slice(max(0, dx), width + min(0, dx)))
            gap = np.abs(shape[a] - shape[b]).sum(-1)
            gap += np.abs(light[a] - light[b])[..., :3].sum(-1) * np.minimum(bright[a], bright[b])
            w = share * np.exp(-gap)
            total[a] += light[b] * w[..., None]
            total[b] += light[a] * w[..., None]
            weight[a] += w
            weight[b] += w
        light = total / weight[..., None]
        tolerance /= 1.5
    return np.concatenate([light[..., :3] * albedo, colour[..., 3:]], -1)
