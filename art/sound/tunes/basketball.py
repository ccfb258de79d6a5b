"""Streetball for small sneakers: a funky bass, claps, and a ball that bounces along."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=106, form="A1 A2 B A2", swing=0.58, swing_step=0.25, echo=0.14,
    chords={"A": "Dm7 G7 C Am Dm7 G7 C C7", "B": "F Em Dm C F E7 Am G7"},
    parts=[
        Part("clean guitar", {"A": ". . x . . . x x . . x . . . x .", "B": "x . . x . . x . x . . x . . x ."}, -8, "C4", 0.3, 0.5, soft=3600),
        Part("ocarina", {
            "A2": """. . D5 . F5 . A5 - . . G5 . F5 . D5 . | . . D5 . G5 . B5 - . . A5 . G5 . . . | . . E5 . G5 . C6 - . . B5 . G5 . E5 . | C5 - - . A4 . C5 . E5 - - - . . . .
                   | . . D5 . F5 . A5 - . . G5 . F5 . D5 . | . . D5 . G5 . B5 - . . D6 . B5 . G5 . | C6 - - - . . G5 . A5 . G5 . E5 . . . | C5 - - - - - . . . . . . . . . .""",
            "B": """A5 - . . F5 . A5 . C6 - - - A5 - . . | G5 - . . E5 . G5 . B5 - - - G5 - . . | F5 - . . D5 . F5 . A5 - - - F5 - . . | E5 - . . G5 . E5 . C5 - - - . . . .
                  | A5 - . . F5 . A5 . C6 - - - A5 - . . | G#5 - . . E5 . G#5 . B5 - - - D6 - . . | C6 - . . B5 . A5 . E5 - - - . . . . | G5 - . . F5 . D5 . B4 - - - . . . .""",
        }, -1, short=0.85, soft=5000),
        Part("kalimba", {"A": "a . . c . . b . a . . c . . d ."}, -7, "E5", -0.3),
        Part("finger bass", "1 . . 1 . . 5 . . 1 . . 3 . 5 .", -1, "C2", short=0.6),
        Drums(0, -7, kick="x..x..x...x.....", snare="....o.......o..o", clap="....x.......x...", hat="x.x.x.x.x.x.x.xx", bongo={"B": "..x..x....x..x.."}),
    ])
