"""A windmill in a light wind: the marimba's figure comes round and round, the flute looks on."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=112, form="A1 B A2", swing=0.56, echo=0.18,
    chords={"A": "D D G G Em A7 D A7", "B": "Bm Bm G G Em Em A7 A7"},
    parts=[
        Part("marimba", {
            "A": """F#5 - A5 F#5 D5 - . . | E5 - F#5 E5 D5 - . . | G5 - B5 G5 D5 - . . | F#5 - G5 F#5 E5 - . .
                  | E5 - G5 E5 B4 - . . | C#5 - E5 G5 A5 - G5 - | F#5 - A5 F#5 D5 - . . | E5 - - - A4 - . .""",
            "B": "a b c b a b c b",
        }, short=0.8, side=-0.15),
        Part("flute", {
            "B": """D5 - - - F#5 - B5 - | A5 - - - F#5 - . . | G5 - - - B5 - D6 - | B5 - - - G5 - . .
                  | E5 - - F#5 G5 - B5 - | A5 - G5 - E5 - . . | C#5 - - E5 G5 - A5 - | E5 - - - . . . .""",
            "A2": ". . . . . . . . | . . . . F#6 - E6 D6 | . . . . . . . . | . . . . B5 - C#6 D6",
        }, -4, side=0.3),
        Part("ukulele", "> - . < > - . <", -6, "A3", twice=True),
        Part("upright bass", "1 - . . 5 - . .", -4, "D2"),
        Drums(0, -11, shaker="x.xox.xo", woodblock={"B": "..x...x."}),
    ])
