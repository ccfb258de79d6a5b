"""Among many moons; the visitors have a tune of their own."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=130, echo=0.2, form="A1 B A2",
    chords={"A": "Dm Dm Bb C Dm F Gm A7", "B": "F C Bb F Gm Dm Bb A7"},
    parts=[
        Part("pizzicato", {
            "A": """D5 . F5 . A5 . F5 . | G5 . F5 . E5 . D5 . | Bb5 . A5 . G5 . F5 . | E5 . G5 . C6 - . .
                  | D6 . A5 . F5 . A5 . | C6 . A5 . F5 . A5 . | Bb5 . G5 . D5 . G5 . | A5 - C#6 - E6 . . .""",
        }, 0, short=0.8),
        Part("clarinet", {"B": """A5 - - C6 F5 - - . | G5 - - C6 E5 - - . | F5 - - Bb5 D5 - - . | C5 - F5 - A5 - - .
                  | Bb5 - - A5 G5 - - . | A5 - - G5 F5 - - . | D5 - F5 - Bb5 - A5 G5 | A5 - - - . . . ."""}, -1, short=0.9),
        Part("xylophone", {"A2": ". . . . . . A6 . | . . . . . . . . | . . . . . . F6 . | . . G6 E6 C6 . . .", "B": ". . c . . d . ."}, -7, "C6", 0.4),
        Part("muted guitar", ". x . x . x x .", -6, "A4", -0.4, 0.4),
        Part("warm pad", {"B": "x"}, -10, "F3", twice=True),
        Part("finger bass", "1 . 1 . 5 . 3 .", -3, "E2", short=0.7),
        Drums(0, -5, kick="x..xx...", snare="..x...x.", hat="xoxoxoxo", bongo={"A2": ".x.x..xx"}, splash={"B": "x.......|........ *7"}),
    ])
