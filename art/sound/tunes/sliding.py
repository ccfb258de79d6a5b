"""One step, and another: a tune that moves by neighbours, as the stones do."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=97, form="A1 B A2", swing=0.58, echo=0.2,
    chords={"A": "F Dm Gm C7 F Dm Bb,C7 F", "B": "Bb Am Gm F Bb Am G7 C7"},
    parts=[
        Part("vibraphone", {
            "A": """F5 G5 A5 - . . A5 G5 | F5 - D5 - . . . . | G5 A5 Bb5 - . . Bb5 A5 | G5 - E5 - . . . .
                  | A5 Bb5 C6 - . . C6 D6 | C6 - A5 - F5 - . . | D5 E5 F5 - E5 F5 G5 - | F5 - - - . . . .""",
            "B": ". . b . c . . .",
        }),
        Part("clarinet", {
            "B": """D5 - - - C5 - Bb4 - | C5 - - - A4 - . . | Bb4 - - - A4 - G4 - | A4 - - - F4 - . .
                  | D5 - - E5 F5 - D5 - | E5 - - - C5 - . . | B4 - C5 - D5 - F5 - | E5 - - - . . . .""",
        }, -2, side=-0.3),
        Part("jazz guitar", ". . x . . . x .", -7, "A3", 0.35),
        Part("celesta", {"A2": ". . . . . . . . | . . . . a b c ."}, -7, "C6", -0.4),
        Part("upright bass", "1 - . . 5 - . . | 1 - . . 5 - 3 -", -3, "E2"),
        Drums(40, -11, shaker="x.xox.xo", stick={"B": "..x...x."}),
    ])
