"""Building with shapes: a section lays its instrument on those below."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=104, form="A2 B A3", echo=0.18,
    chords={"A": "F Am Bb C F Dm Bb,C F", "B": "Dm Dm Bb Bb Gm Gm C C7"},
    parts=[
        Part("marimba", {"A": "a . c . b . c . | a . c b . c . b", "B": "a b c b a b c b"}, -2, "F4", short=0.7, side=-0.2),
        Part("vibraphone", {
            "A2": """C5 - - - A4 - F4 - | E5 - - - C5 - . . | D5 - - - Bb4 - D5 - | C5 - - - G4 - . .
                   | A4 - - C5 F5 - - - | F5 - - D5 A4 - . . | D5 - F5 - E5 - G5 - | F5 - - - . . . .""",
            "A3": """C5 - - - A4 - F4 - | E5 - - - C5 - . . | D5 - - - Bb4 - D5 - | C5 - - - G4 - . .
                   | A4 - - C5 F5 - - - | F5 - - D5 A4 - . . | D5 - F5 - E5 - G5 - | F5 - - - . . . .""",
            "B": """F5 - - - - - A5 - | F5 - - - D5 - . . | D5 - - - - - F5 - | D5 - - - Bb4 - . .
                  | Bb4 - - - D5 - G5 - | F5 - D5 - Bb4 - . . | C5 - E5 - G5 - E5 - | Bb5 - - - . . . .""",
        }, side=0.15),
        Part("glockenspiel", {
            "A3": """. . . . F6 - C6 - | . . . . E6 - . . | . . . . F6 - D6 - | . . . . G6 - . .
                   | . . . . F6 - C6 - | . . . . F6 - . . | . . . . E6 - G6 - | . . . . F6 - . .""",
        }, -8, side=0.35, soft=6000),
        Part("pizzicato", {"A": ". . x . . . x .", "B": ". x . x . x . x"}, -8, "A3", 0.4),
        Part("upright bass", {"A2": "1 - . . 5 - . .", "A3": "1 - . 1 5 - 3 -", "B": "1 - . . 5 - . ."}, -4, "F2"),
        Drums(0, -11, shaker={"A2": "x.xox.xo", "A3": "x.xox.xo", "B": "x.x.x.x."}, clap={"A3": "..x...x."}, stick={"B": "..x...x."}),
    ])
