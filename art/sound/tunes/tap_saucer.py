"""Weightless, and a little curious."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=112, echo=0.32, form="A1 B A2",
    chords={"A": "C D C D Am F G G", "B": "F G Em Am F D Gsus4 G"},
    parts=[
        Part("vibraphone", {
            "A": """C5 . G5 . E5 - - . | D5 . A5 . F#5 - - . | E5 G5 C6 . B5 . G5 . | A5 - - - F#5 - . .
                  | E5 . A5 . C6 - B5 A5 | F5 . A5 . C6 - - . | B5 . G5 . D5 . G5 A5 | G5 - - - . . . .""",
        }, 0),
        Part("whistle", {"B": "A5 - C6 - | B5 - - D6 | B5 - G5 - | A5 - - . | A5 - F5 A5 | F#5 - A5 - | C6 - - - | B5 - - ."}, -2, soft=4000),
        Part("celesta", {"A2": "a b c d e d c b", "B": "a c b d a c b d"}, -7, "C5", 0.4, 0.5),
        Part("warm pad", "x", -7, "G3", twice=True),
        Part("synth bass", "1 . . 1 . 8 . 5", -5, "E2", short=0.6, soft=900),
        Drums(0, -9, kick="x...x...", pedal="..x...x.", triangle="........|.......o", agogo={"A2": "...o..o.|........"}),
    ])
