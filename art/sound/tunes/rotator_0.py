"""A merry-go-round: the organ turns in circles, the glockenspiel waves from a horse."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=152, beats=3, form="A1 B A2", echo=0.2,
    chords={"A": "F F C C Gm Gm C7 F F F C C Gm C7 F F", "B": "Bb Bb F F G7 G7 C C7 Bb Bb F F Gm C7 F C7"},
    parts=[
        Part("accordion", {
            "A": """C5 - F5 - A5 - | C6 - - - A5 - | G5 - E5 - C5 - | E5 - - - . . | D5 - G5 - Bb5 - | D6 - - - Bb5 - | G5 - A5 - G5 - | F5 - - - . .
                  | C5 - F5 - A5 - | C6 - - - A5 - | G5 - E5 - C5 - | E5 - G5 - C6 - | Bb5 - A5 - G5 - | E5 - F5 - G5 - | F5 - - - - - | . . . . . .""",
            "B": """D6 - - - Bb5 - | F5 - Bb5 - D6 - | C6 - - - A5 - | F5 - - - . . | B5 - - - G5 - | D5 - G5 - B5 - | C6 - - - - - | Bb5 - - - G5 -
                  | D6 - - - Bb5 - | F5 - Bb5 - D6 - | C6 - - - A5 - | F5 - A5 - C6 - | Bb5 - A5 - G5 - | E5 - F5 - G5 - | F5 - - - - - | . . G5 - E5 -""",
        }, -2, short=0.85, side=-0.2, soft=3800),
        Part("glockenspiel", {
            "A2": """. . . . . . | . . F6 - A6 - | . . . . . . | . . G6 - E6 - | . . . . . . | . . G6 - Bb6 - | . . . . . . | . . A6 - F6 -
                   | . . . . . . | . . F6 - A6 - | . . . . . . | . . . . . . | . . . . . . | . . . . . . | . . A6 G6 F6 E6 | F6 - - - . .""",
            "B": ". . b . c .",
        }, -7, side=0.35, soft=6000),
        Part("pizzicato", ". . x . x .", -6, "G3", 0.5),
        Part("upright bass", "1 - . . . . | 5 - . . . .", -3, "F2"),
        Drums(0, -13, tambourine="..o.o.", triangle={"A2": "x.....|......", "B": "x.....|......"}),
    ])
