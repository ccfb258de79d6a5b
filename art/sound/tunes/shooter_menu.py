"""The rocket waits under the evening stars."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=92, echo=0.34, form="A1 B A2", beats=3, swing=0.5,
    chords={"A": "F C/E Dm Am Bb F Gm C", "B": "Dm Bb F C Gm Dm Bb C"},
    parts=[
        Part("music box", {
            "A": "C6 - A5 | G5 - - | F5 - A5 | E5 - C5 | D5 - F5 | A5 - C6 | Bb5 - G5 | G5 - -",
            "B": "A5 - F5 | D6 - Bb5 | C6 - A5 | G5 - - | Bb5 - G5 | A5 - F5 | D5 - F5 | E5 - -",
        }, 0, up=0),
        Part("flute", {"A2": ". . . | E5 - G5 | . . . | C5 - E5 | . . . | F5 - A5 | . . . | E5 - -", "B": "x . ."}, -6, "C5", 0.3),
        Part("harp", "1 . a b c d", -5, "F3", -0.3),
        Part("warm pad", "x - -", -8, "F3", twice=True),
        Part("upright bass", "1 - .", -6, "E2"),
        Drums(0, -12, triangle="x.....|......", shaker={"B": "o.oo.o", "A2": "..o..o"}),
    ])
