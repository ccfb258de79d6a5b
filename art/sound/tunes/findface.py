"""A barrel organ at the fair: it looks here, it looks there, and finds what it was looking for."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=104, form="A1 B A2", swing=0.57, echo=0.16,
    chords={"A": "C C F C G7 G7 C G7", "B": "Am Am Dm Dm G7 G7 C G7"},
    parts=[
        Part("accordion", {
            "A": """E5 - G5 E5 C5 - . . | E5 - G5 E5 C6 - . . | A5 - F5 A5 C6 - A5 - | G5 - - - E5 - . .
                  | D5 - F5 D5 B4 - . . | D5 - F5 D5 B5 - . . | C6 - G5 E5 C5 - E5 - | D5 - - - . . . .""",
            "B": ". . b . c . . .",
        }, -3, side=-0.15),
        Part("glockenspiel", {
            "A2": ". . . . . . a c | . . . . . . b d",
            "B": """A5 - C6 - E6 - C6 - | A5 - . . . . . . | D6 - C6 - A5 - F5 - | A5 - . . . . . .
                  | G5 - B5 - D6 - F6 - | D6 - B5 - G5 - . . | E6 - C6 - G5 - E5 - | D5 - G5 - B5 - . .""",
        }, -5, side=0.3, soft=6000),
        Part("pizzicato", ". . x . . . x .", -6, "E4", 0.4),
        Part("tuba", "1 - . . 5 - . .", -4, "C2"),
        Drums(45, -11, shaker="..x...xo", woodblock={"B": "....x.x."}),
    ])
