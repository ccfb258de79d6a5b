"""Little feet on wooden slats: a reel for a squirrel that never looks back."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=136, echo=0.14, form="A1 B A2",
    chords={"A": "G G C D G Em Am,D G", "B": "Em C G D Em C A7 D"},
    parts=[
        Part("recorder", {
            "A": """G5 B5 D6 B5 G5 - B5 - | D6 - B5 - G5 - . . | E5 G5 C6 G5 E5 - G5 - | F#5 A5 D6 A5 F#5 - . .
                  | G5 B5 D6 B5 G6 - D6 - | E6 D6 B5 G5 E5 - . . | A5 C6 E6 C6 D6 C6 A5 F#5 | G5 - G5 . G5 - . .""",
        }, 0, short=0.8, soft=5000),
        Part("marimba", {"B": """B5 - G5 - E5 - G5 - | C6 - G5 - E5 - . . | D6 - B5 - G5 - B5 - | A5 - F#5 - D5 - . .
                  | E6 - B5 - G5 - B5 - | C6 - E6 - G5 - . . | C#6 - A5 - E5 - A5 - | D6 - C6 - A5 - F#5 -""", "A2": ". . a . . . c . | . . b . . . d ."}, -2, "G5"),
        Part("banjo", {"A": "a b c b a b c b", "B": ". x . x . x . x"}, -8, "G4", 0.35, 0.6),
        Part("ukulele", "> . < > . < > <", -7, "G4", twice=True),
        Part("upright bass", "1 . 5 . 1 . 5 3", -3, "E2"),
        Drums(40, -6, kick="x...x...", woodblock={"A": "xoxoxoxo", "B": "x.xox.xo"}, clap={"B": "..x...x."}, shaker="oxoxoxox", tambourine={"A2": "..x...x."}),
    ])
