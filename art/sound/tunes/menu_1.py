"""Morning light on the toy shelf: ukulele, marimba, a recorder that answers."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=96, form="A B", echo=0.18, swing=0.56,
    chords={"A": "F C/E Dm Bb F Bb C C", "B": "Bb C Am Dm Gm Bb C C7"},
    parts=[
        Part("marimba", {
            "A": """. . A5 C6 A5 - F5 - | G5 - - - . . . . | . . F5 A5 F5 - D5 - | F5 - - - . . . .
                  | . . A5 C6 A5 - F5 G5 | Bb5 - A5 - G5 - F5 - | G5 - - - E5 - C5 - | G5 - - - . . . .""",
            "B": "a . c . b . c .",
        }),
        Part("recorder", {
            "A": ". . . . . . . . | . . . . E5 - G5 - | . . . . . . . . | . . . . D5 - F5 - | . . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . C5 D5 E5 G5",
            "B": """D6 - - C6 Bb5 - - - | C6 - - Bb5 A5 - G5 - | A5 - - G5 E5 - - - | F5 - A5 - D6 - - -
                  | Bb5 - - A5 G5 - - - | F5 - G5 - Bb5 - D6 - | C6 - - - G5 - - - | E5 - G5 - Bb5 - . .""",
        }, -3, side=-0.2, short=0.9),
        Part("ukulele", "> - . c b - c - | a - c - b - c -", -4, "F4", twice=True),
        Part("upright bass", "1 - - - 5 - . . | 1 - - - 5 - 3 -", -4, "E2"),
        Part("glockenspiel", {"B": ". . . . . . c . | . . . . . . . ."}, -9, "C6", 0.5),
        Drums(40, -9, shaker="..x...x.", low_bongo={"B": "x.....x."}, bongo={"B": "...x...."}),
    ])
