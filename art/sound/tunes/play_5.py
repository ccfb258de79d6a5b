"""Run, run, and mind the chickens."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=126, form="A1 B A2",
    chords={"A": "D D G A D D A D", "B": "G D A D G D E7 A"},
    parts=[
        Part("harmonica", {
            "A": """F#5 - A5 - D6 - A5 - | F#5 A5 F#5 E5 D5 - . . | G5 - B5 - D6 - B5 - | C#6 B5 A5 G5 E5 - . .
                  | F#5 - A5 - D6 - A5 - | B5 A5 F#5 E5 D5 - D5 - | E5 - G5 - C#5 - E5 - | D5 - - - . . . .""",
        }, 0, short=0.85, soft=3500),
        Part("recorder", {
            "B": """B5 - - A5 G5 - B5 - | A5 - - F#5 D5 - F#5 - | E5 F#5 G5 A5 C#6 - A5 - | D6 - A5 - F#5 - . .
                  | B5 - - A5 G5 - B5 - | A5 - - F#5 D5 - F#5 - | G#5 - B5 - E6 - D6 - | C#6 - - - A5 - G5 -""",
        }, 0, short=0.9),
        Part("banjo", "a c b d a c b d a c b d a c d b", -4, "F#4", 0.35),
        Part("steel guitar", ". x . x . x . x", -6, "D4", -0.5, 0.4),
        Part("pizzicato", {"A2": "D6 . . . A5 . . . | . . . . A5 B5 D6 . | . . . . . . . . | . . . . C#6 D6 E6 ."}, -7, side=-0.3),
        Part("upright bass", "1 . 5 . 1 . 5 . | 1 . 5 . 1 . 3 5", -3, "E2", short=0.7),
        Drums(40, -4, kick="x.x.x.x.", snare=".x.x.x.x|.x.x.xxx", tambourine={"B": "..x...x."}, woodblock={"A2": "x.xxx.x."}, clap={"B": "..x...x."}),
    ])
