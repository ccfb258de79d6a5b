"""Overtaking with a smile: a rolling boogie with a toy horn."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=152, form="A1 A2 B A2 C", swing=0.62, echo=0.1,
    chords={"A": "C C F7 F7 C A7 D7,G7 C", "B": "Am E7 Am D7 G7 G7 D7 G7", "C": "F F#dim C A7 D7 G7 C C,G7"},
    parts=[
        Part("banjo", {
            "A1": "E5 G5 A5 G5 C6 - A5 G5 | E5 - G5 - C5 - . . | F5 A5 C6 A5 D6 - C6 A5 | F5 - A5 - C6 - . . | E5 G5 A5 C6 E6 - C6 - | C#6 - A5 - E5 - G5 - | F#5 A5 D6 - B5 - G5 - | C6 - . G5 C6 - . .",
            "A2": "E6 - C6 - A5 C6 . G5 | . G5 A5 G5 E5 - . . | F6 - D6 - C6 A5 . C6 | . A5 C6 A5 F5 - . . | E6 - C6 - A5 G5 E5 G5 | A5 - C#6 - E6 - . . | D6 C6 A5 F#5 G5 - B5 - | C6 - . G5 C6 - . .",
            "B": "A5 - E5 - C6 - A5 - | B5 - G#5 - E5 - . . | A5 C6 E6 C6 A5 - . . | F#5 A5 D6 A5 F#5 - . . | G5 B5 D6 - F6 - D6 - | B5 - G5 - D5 - . . | F#5 - A5 - C6 - A5 - | B5 D6 G6 - . . . .",
            "C": "C6 A5 F5 A5 C6 - . . | C6 A5 F#5 A5 C6 - . . | E6 C6 G5 C6 E6 - . . | C#6 A5 E5 A5 C#6 - . . | D6 - A5 - F#5 - A5 - | B5 - D6 - G5 - B5 - | C6 - E5 G5 C6 - . . | C6 - . . G5 - . .",
        }, 0, short=0.8),
        Part("clarinet", {"A2": ". . . . . . G5 A5 | G5 - . . . . . . | . . . . . . A5 C6 | A5 - . . . . . . | . . . . . . . . *3 | . . . . E5 - G5 -", "C": "A5 - - - C6 - - - | C6 - - - A5 - - - | G5 - - - E5 - - - | E5 - - - G5 - - - | F#5 - - - A5 - - - | F5 - - - D5 - - - | E5 - - - . . . . | . . . . . . . ."}, -6, side=-0.4),
        Part("pizzicato", ". x . x . x . x", -8, "E4", 0.4),
        Part("upright bass", {"A": "1 . 3 . 5 . 6 .", "B": "1 . 5 . 8 . 5 .", "C": "1 . 3 . 5 . 3 ."}, -3, "E2"),
        Drums(40, -8, kick="x...x...", stick="..x...x.", hat={"A2": "x.xxx.xx", "C": "x.xxx.xx"}, shaker="oxoxoxox", cowbell={"B": "x......."}),
    ])
