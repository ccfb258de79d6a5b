"""Over the sewn land by night: a music box, and stars that answer."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=92, form="A1 A2", echo=0.3,
    chords={"A": "F G/F Em Am Dm7 G C C7"},
    parts=[
        Part("music box", {
            "A": """C6 - A5 C6 E6 - - - | D6 - B5 D6 G6 - - - | G6 - E6 B5 G5 - - - | A5 - C6 E6 A6 - - -
                  | F6 - D6 A5 F5 - A5 - | G5 - B5 D6 F6 - D6 - | E6 - - - G5 - C6 - | E6 - - - . . . .""",
        }),
        Part("glockenspiel", {"A1": ". . . . . . c . | . . . . . . . .", "A2": ". . a . . . c . | . b . . . . d ."}, -9, "C6", 0.45),
        Part("vibraphone", "a - c - d - c -", -7, "C4", -0.3, twice=True),
        Part("pizzicato", {"A2": "x . . x . . x ."}, -9, "C4", 0.25),
        Part("upright bass", "1 - - - 5 - - - | 1 - - - 5 - 3 -", -5, "E2"),
        Drums(40, -11, shaker="..x...x.", triangle="x......."),
    ])
