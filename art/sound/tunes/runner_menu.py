"""Before the run: the town has its shutters up, and everybody hums."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=116, form="A1 B A2", swing=0.56, echo=0.12,
    chords={"A": "F Dm Gm C7 F Dm Bb,C7 F", "B": "Bb Bbm F D7 Gm G7 C7 C7"},
    parts=[
        Part("marimba", {
            "A": """A5 . C6 A5 . F5 . A5 | D6 - . C6 A5 . F5 . | G5 . Bb5 G5 . D5 . G5 | C6 - . Bb5 G5 . E5 .
                  | A5 . C6 A5 . F5 . A5 | D6 - . F6 D6 . A5 . | Bb5 . D6 . C6 Bb5 G5 E5 | F5 - . . C5 . F5 .""",
            "B": """D6 - Bb5 . F5 . Bb5 . | Db6 - Bb5 . F5 . Bb5 . | C6 - A5 . F5 . A5 . | F#5 . A5 . C6 - . .
                  | Bb5 - G5 . D5 . G5 . | B5 - G5 . F5 . G5 . | E5 G5 Bb5 C6 E6 - . . | D6 . C6 . Bb5 . G5 .""",
        }, 0),
        Part("ukulele", ". x . x x . x .", -6, "E4", -0.35, 0.5),
        Part("clarinet", {"A2": "c - - - . . . . | a - - - . . . . | b - - - . . . . | c - - - b - - -"}, -8, "F4", 0.3),
        Part("xylophone", {"A2": ". . . . . . . . | . . . . . a b c", "B": ". . . . . . c . *8"}, -9, "F5", 0.4),
        Part("upright bass", "1 . . 5 1 . 5 . | 1 . . 5 1 . 3 .", -3, "E2"),
        Drums(0, -9, kick="x..xx...", shaker="xoxoxoxo", woodblock={"A": "..x..x..", "B": "..x...x."}, triangle={"A2": "x......."}),
    ])
