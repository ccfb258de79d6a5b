"""A regatta of rubber boats: steel drums race up the scale, and everybody sings along at the turn."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=160, form="A1 A2 B A3 C", swing=0.5, echo=0.14,
    chords={"A": "D D G A7 D Bm Em,A7 D", "B": "G A7 F#m Bm G E7 A7 A7", "C": "Bm G D A7 Bm G A7 A7"},
    parts=[
        Part("steel drums", {
            "A": """D5 . F#5 A5 - F#5 A5 . | D6 - A5 F#5 . A5 . F#5 | B5 . G5 B5 - G5 D5 . | C#5 E5 A5 - G5 . E5 .
                  | D5 . F#5 A5 - F#5 A5 . | D6 - C#6 B5 . F#5 . D5 | E5 G5 B5 G5 A5 C#6 E6 C#6 | D6 - - . A5 . D5 .""",
            "B": """B5 - - B5 D6 - B5 G5 | C#6 - - C#6 E6 - C#6 A5 | A5 - - A5 C#6 - A5 F#5 | B5 - F#5 - D5 - . .
                  | G5 B5 D6 B5 G5 B5 D6 - | G#5 B5 E6 B5 G#5 B5 E6 - | A5 . C#6 . E6 . C#6 . | G6 - E6 - C#6 - A5 -""",
            "C": ". . . . . . . .",
        }, 0, short=0.85),
        Part("marimba", {
            "A2": ". a . c . b . c", "A3": "a c b c a c b c",
            "C": """D6 - B5 F#5 . B5 D6 . | B5 - G5 D5 . G5 B5 . | A5 F#5 D5 F#5 A5 D6 - . | C#6 - A5 E5 . A5 C#6 .
                  | D6 - B5 F#5 . B5 D6 . | B5 - G5 D5 . G5 B5 . | A5 C#6 E6 - A5 C#6 E6 - | G6 - E6 - C#6 - A5 -""",
        }, -2, side=0.3),
        Part("whistle", {"A3": "F#6 - - - - . . . | . . . . . . . . | G6 - - - - . . . | . . . . E6 . . .", "B": ". . . . . . . ."}, -9, side=-0.2),
        Part("ukulele", "x . > x . x > x", -8, "A4", -0.35, 0.6),
        Part("upright bass", {"A": "1 . . 5 . . 1 .", "B": "1 . . 1 5 . . .", "C": "1 . 1 . 5 . 3 ."}, -2, "E2"),
        Drums(0, -7, kick="x..x..x.", maracas="xoxoxoxo", snare={"B": "..o...x.", "A3": "..o...x."}, agogo={"A": "x..x..x.", "C": "x.x..x.."}, clap={"C": "....x..."}),
    ])
