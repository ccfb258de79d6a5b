"""Block by block: hammers, a saw and a whistle on the way to work."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=112, form="A1 B A2", swing=0.56, echo=0.12,
    chords={"A": "C Am F G C Am Dm,G C", "B": "F G Em Am F D7 G G7"},
    parts=[
        Part("marimba", {
            "A": """E5 . G5 E5 C5 . D5 E5 | C5 . A4 . . . C5 . | F5 . A5 F5 C5 . D5 F5 | D5 . B4 . . . G4 .
                  | E5 . G5 E5 C6 . B5 G5 | A5 . E5 . C5 . . . | D5 E5 F5 A5 G5 F5 D5 B4 | C5 . . . C5 . . .""",
            "B": "a . b . c . b . *7|a b c b a b c d",
        }, 0),
        Part("vibraphone", {
            "B": """A5 - - G5 F5 - C5 - | B5 - - A5 G5 - D5 - | G5 - E5 - B4 - E5 - | C5 - - - A4 - . .
                  | A5 - - G5 F5 - A5 - | F#5 - - A5 C6 - A5 - | B5 - G5 - D5 - G5 - | F5 - D5 - B4 - . .""",
            "A2": "x - - - - - - -",
        }, -2, "E4", side=0.3),
        Part("pizzicato", ". . x . . . x .", -6, "G4", -0.4),
        Part("clarinet", {"A2": """. . . . . . G5 - | E5 - . . . . . . | . . . . . . A5 - | G5 - . . . . . .
                  | . . . . . . E5 - | C5 - . . . . . . | . . . . . . . . | E5 - - - . . . ."""}, -7, side=-0.2),
        Part("upright bass", "1 . . . 5 . . . | 1 . . . 5 . 3 .", -3, "E2"),
        Drums(0, -8, kick="x...x...", woodblock="..x...xx", low_woodblock="x...x...", shaker="oxoxoxox", clap={"B": "..x...x."}),
    ])
