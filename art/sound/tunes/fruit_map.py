"""A stroll through the orchard: somebody whistles, the ukulele walks along."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=104, form="A B", swing=0.6,
    chords={"A": "G G C G Em A7 D D7", "B": "C D Bm Em C D G G"},
    parts=[
        Part("ocarina", {
            "A": """D5 - G5 - B5 - A5 G5 | B5 - - - D5 - . . | E5 - G5 - C6 - B5 A5 | B5 - - - G5 - . .
                  | G5 - B5 - E6 - D6 B5 | C#6 - A5 - E5 - G5 - | F#5 - A5 - D6 - - - | . . C6 - A5 - F#5 -""",
            "B": """E5 G5 C6 - C6 - B5 C6 | D6 - A5 - F#5 - . . | D5 F#5 B5 - B5 - A5 B5 | G5 - E5 - - - . .
                  | E5 - G5 - C6 - E6 - | D6 - C6 - A5 - F#5 - | G5 - - - B5 - D6 - | G5 - - - . . . .""",
        }, short=0.85),
        Part("ukulele", "> . > < . < > <", -4, "G4", twice=True),
        Part("marimba", {"B": ". a . b . c . b"}, -6, "G4", 0.4),
        Part("upright bass", "1 - . . 5 - . .", -3, "E2"),
        Drums(40, -9, shaker="x.xox.xo", woodblock={"B": "..x...x."}),
    ])
