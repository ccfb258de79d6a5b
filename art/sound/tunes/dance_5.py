"""Rock'n'roll in twelve bars, twice."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=120, form="A B", swing=0.63,
    chords={"A": "C7 C7 C7 C7 F7 F7 C7 C7 G7 F7 C7 G7", "B": "C7 F7 C7 C7 F7 F7 C7 A7 G7 F7 C7 G7"},
    parts=[
        Part("tenor sax", {
            "A": """C5 - E5 G5 A5 - G5 - | . . E5 G5 A5 - C6 - | C6 - A5 G5 E5 - C5 - | . . . . . . . .
                  | C5 - Eb5 F5 A5 - F5 - | . . Eb5 F5 A5 - C6 - | C6 - A5 G5 E5 - C5 - | . . . . . . . .
                  | D6 - B5 - G5 - B5 - | C6 - A5 - F5 - A5 - | G5 - E5 - C5 - C5 . | . . G4 A4 B4 - . .""",
        }, 0, short=0.8, soft=4000),
        Part("piano", {
            "A": "x . . x . . x . | . x . . x . . .",
            "B": """E5+G5+C6 . E5+G5+C6 . E5+G5+C6 . Eb5 E5 | F5+A5+C6 . F5+A5+C6 . A5 . F5 . | G5 E5 C5 E5 G5 A5 G5 E5 | C5 . Bb4 . G4 . . .
                  | F5 A5 C6 A5 F5 A5 C6 D6 | Eb6 . C6 . A5 . F5 . | E5+G5 . E5+G5 C6 . G5 E5 . | C#5 . E5 . G5 . A5 .
                  | B5 . D6 B5 G5 . B5 . | A5 . C6 A5 F5 . A5 . | G5+C6 . E5+G5 . C5+E5 . C5 . | . . G5+B5 . G5+B5 . . .""",
        }, -1, "G4", 0.3, 0.8),
        Part("baby doo", {"B": """G4 - . E4 . . . . | A4 - . F4 . . . . | G4 - . E4 . . . . | G4 . Bb4 . G4 . . . | A4 - . F4 . . . . | A4 - . F4 . . . .
                          | G4 - . E4 . . . . | C#5 - . A4 . . . . | B4 - . G4 . . . . | A4 - . F4 . . . . | G4 - E4 - C4 - . . | . . B4 . B4 . . ."""}, -3, twice=True),
        Part("clean guitar", "1 5 6 5 7 5 6 5", -6, "C3", -0.5, 0.7),
        Part("upright bass", "1 - 3 - 5 - 6 - | 8 - 6 - 5 - 3 -", -3, "E2"),
        Part("brass", {"B": "x . . . . . . . | . . . x . . x ."}, -6, "G4", -0.2, 0.4, soft=4000),
        Drums(0, -3,
              kick="x...x...", snare={"A": "..X...X. *11|..X.xxXx", "B": "..X...X. *11|x.X.xxXx"}, ride="x.xxx.xx",
              clap={"B": "..x...x."}, crash="x.......|........ *11"),
    ])
