"""The fairground organ, heard from the carousel."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=160, beats=3, form="A1 B A2", echo=0.2,
    chords={"A": "C C G7 G7 G7 G7 C C C C F F G7 G7 C C", "B": "F F C C G7 G7 C C7 F F C C D7 G7 C C"},
    parts=[
        Part("ocarina", {
            "A": """E5 G5 C6 | E6 - C6 | D6 B5 G5 | F5 - - | D5 F5 B5 | D6 - B5 | C6 G5 E5 | G5 - -
                  | E5 G5 C6 | E6 - C6 | A5 C6 F6 | A5 - - | B5 D6 F6 | D6 - B5 | C6 - G5 | C6 - .""",
            "B": """A5 - C6 | F6 - C6 | G5 - C6 | E6 - C6 | B5 - D6 | F6 - D6 | E6 - C6 | Bb5 - G5
                  | A5 - C6 | F6 - C6 | G5 - C6 | E6 - C6 | F#5 A5 D6 | B5 D6 G5 | C6 - E5 | C6 - .""",
        }, -1, short=0.8),
        Part("accordion", {"B": "x - - | x - .", "A2": "x - - | x - ."}, -6, "E4", -0.3, soft=2500),
        Part("organ", ". x x", -4, "E4", 0.3, 0.45, soft=3000),
        Part("glockenspiel", {"A2": "c . . | . . . | c . . | . b a", "B": ". . . . . . | c . b . a ."}, -7, "C6", 0.5, soft=6000),
        Part("tuba", "1 . . | 5 . .", -4, "E2", short=0.7),
        Drums(0, -7, kick="x..", snare=".oo", triangle="x..|... *3", splash={"B": "x..|... *15"}),
    ])
