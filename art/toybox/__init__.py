"""The toybox: everything a recipe needs to build a toy and take its picture.

    import sys; sys.path.insert(0, "art")
    from toybox import *
"""
from .face import face
from .friends import animal, baby
from .materials import glass, glossy, glow, surface, vinyl
from .model import export, game_thing, triangles
from .pads import FRONT, at_front, pads
from .palette import COLOURS, linear, mix
from .outline import (arc, circle, heart_outline, letters, moved, outline, rectangle, soft, star_outline, stroke,
                      turned)
from .picture import recipe, run, save, shoot, stored, to_image
from .places import ART, CONTENT, FONT
from .props import (CANDY, beach_ball, block, bunting, candy_cane, car, cloud, curtain, drum, flower, gumdrop, hill, house,
                    lollipop, mushroom, pine, plush, rings, rocket, rug, shelf, tree, window)
from .shapes import (ball, blob, box, cone, disc, group, heart, join, lathe, pill, plate, ring, star, stick, text,
                     tube)
from .stage import camera, floor, ground_at, icon_camera, new_scene, page_camera
