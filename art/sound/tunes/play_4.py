"""Floating past a friendly moon."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=108, form="A1 B A2", echo=0.28,
    chords={"A": "Cmaj7 D Em G Cmaj7 D G G", "B": "Em C G D Em C Am D"},
    parts=[
        Part("ocarina", {
            "A": """E5 - - G5 - - B5 - | A5 - - - F#5 - - - | G5 - - B5 - - E6 - | D6 - - - B5 - - -
                  | C6 - - B5 - - G5 - | A5 - - F#5 - - D5 - | G5 - - - - - B5 - | D6 - - - - - . .""",
            "B": """B5 - B5 - G5 - E5 - | C6 - - B5 G5 - - - | B5 - B5 - D6 - G5 - | A5 - - - F#5 - - -
                  | B5 - B5 - G5 - E5 - | E6 - - D6 C6 - - - | C6 - B5 - A5 - E5 - | F#5 - - - A5 - - -""",
        }, 0, short=1.0),
        Part("celesta", "a b c d e d c b a b c d e d c b", -4, "G4", 0.4),
        Part("warm pad", "x - - - - - - -", -5, "G3", short=1.0),
        Part("music box", {"A2": ". . . . . . . c | . . . . . . d e", "B": ". . . . c d . ."}, -7, "G5", -0.5),
        Part("synth bass", "1 - . 1 - . 5 - | 1 - . 1 - . 8 -", -4, "E2", soft=900),
        Drums(25, -7, kick="x.....x.", snare="....o...", hat="xoxoxoxoxoxoxoxo", shaker={"B": "..x...x.", "A2": "..x...x."}),
    ])
