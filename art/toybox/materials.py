"""Surfaces: matte vinyl for nearly everything, gloss for eyes, glow for lamps."""
import re

import bpy

from .palette import linear


def _surface(name, colour, **inputs):
    # Blender cuts long names, and would not find the material of a mixed colour again: a model would get one for each part.
    name = re.sub(r"(\.\d{4})\d+", r"\1", name)
    material = bpy.data.materials.get(name)
    if material:
        return material
    material = bpy.data.materials.new(name)
    material.use_nodes = True
    shader = material.node_tree.nodes["Principled BSDF"]
    shader.inputs["Base Color"].default_value = (*linear(colour), 1)
    for key, value in inputs.items():
        shader.inputs[key.replace("_", " ")].default_value = value
    material.diffuse_color = (*linear(colour), 1)
    return material


def vinyl(colour, rough=0.42):
    """The toy surface: one plain colour with a broad, soft highlight."""
    return _surface(f"vinyl {colour} {rough}", colour, Roughness=rough, Specular=0.4)


def glossy(colour="#1E1414"):
    """Wet and dark, for pupils."""
    return _surface(f"glossy {colour}", colour, Roughness=0.08, Specular=0.6)


def glass(colour, alpha=0.4):
    """See-through plastic: bubbles, windows, spectacles."""
    material = _surface(f"glass {colour} {alpha}", colour, Roughness=0.08, Specular=0.6, Alpha=alpha)
    material.blend_method = "BLEND"
    return material


def glow(colour, strength=1.0):
    """Shines by itself and takes no shade: glints, lamps, painted skies."""
    return _surface(f"glow {colour} {strength}", "#000000", Specular=0.0, Roughness=1.0,
                    Emission=(*linear(colour), 1), Emission_Strength=strength)


def surface(colour):
    """Any `colour` argument of the toybox: a palette name, "#RRGGBB", or a ready material."""
    return colour if isinstance(colour, bpy.types.Material) else vinyl(colour)
