"""A roundabout by the sea: steel drums swing out, the xylophone jumps on."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=108, form="A1 B A2", echo=0.16,
    chords={"A": "C C F G C Am Dm,G7 C", "B": "F F C C Dm G7 C,Am Dm,G7"},
    parts=[
        Part("steel drums", {
            "A": """E5 - . G5 . C6 - . | G5 - E5 - . . . . | A5 - . F5 . A5 - . | G5 - D5 - . . . .
                  | E5 - . G5 . C6 - . | E6 - D6 C6 A5 - . . | F5 - A5 - B5 - D6 - | C6 - - - . . . .""",
            "B": """A5 - . C6 . A5 - . | F5 - G5 A5 . . . . | G5 - . C6 . G5 - . | E5 - F5 G5 . . . .
                  | D5 - F5 - A5 - F5 - | B5 - A5 - G5 - F5 - | E5 - G5 - C6 - A5 - | F5 - A5 - G5 - . .""",
        }, side=-0.15, soft=5200),
        Part("xylophone", {"A2": ". . . . c . b . | . . . . a b c .", "B": ". . b . . . c ."}, -8, "C5", 0.35, 0.5),
        Part("ukulele", "> . < > . < > .", -6, "G3", twice=True),
        Part("finger bass", "1 . . 1 . . 5 .", -3, "C2"),
        Drums(0, -9, shaker="xoxoxoxo", conga="..x...xx", claves={"B": "x..x..x."}),
    ])
