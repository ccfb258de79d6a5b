"""A polka for a toy accordion, a tuba and a clarinet that knows better."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=120, form="A1 A2 B",
    chords={"A": "G G D7 D7 D7 D7 G G", "B": "C G D7 G C G D7 G"},
    parts=[
        Part("accordion", {
            "A": """B5 B5 A5 B5 G5 - D5 - | B5 B5 A5 B5 D6 - B5 - | A5 A5 G5 A5 F#5 - D5 - | A5 A5 G5 A5 C6 - A5 -
                  | F#5 G5 A5 B5 C6 - A5 - | D6 C6 B5 A5 F#5 - D5 - | G5 A5 B5 C6 D6 B5 G5 B5 | G5 - G5 - G5 - . .""",
            "B": """E6 - E6 D6 C6 - G5 - | D6 - D6 C6 B5 - G5 - | C6 B5 A5 G5 F#5 G5 A5 C6 | B5 - D6 - B5 - . .
                  | E6 - E6 D6 C6 - G5 - | D6 - D6 C6 B5 - G5 - | A5 B5 C6 D6 E6 D6 C6 A5 | G5 - B5 - G5 - D5 -""",
        }, 0, short=0.75, soft=3000),
        Part("clarinet", {
            "A2": """. . . . . . D5 E5 | D5 - B4 - . . . . | . . . . . . C5 D5 | C5 - A4 - . . . .
                  | D5 - F#5 - A5 - F#5 - | A5 - F#5 - D5 - C5 - | B4 - D5 - G5 - D5 - | B4 - D5 - G4 - . .""",
            "B": "G5 - - - E5 - - - | G5 - - - D5 - - - | F#5 - - - D5 - - - | G5 - D5 - G5 - . .",
        }, -4, side=-0.4, short=0.85),
        Part("baby hey", {"B": ". . . . . . . . *3 | . . . . . . G4 . | . . . . . . . . *3 | G4 . . . G4 . . ."}, -2, twice=True),
        Part("reed organ", ". x . x . x . x", -6, "G4", 0.4, 0.4, soft=3000),
        Part("tuba", "1 . 5 . 1 . 5 .", -3, "E2", short=0.6),
        Part("piccolo", {"B": ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . G6 F#6 G6 . | . . . . . . . . | . . . . . . . . | . . . . . . . . | D6 . G6 . . . . ."}, -6, side=0.5),
        Drums(0, -5,
              kick="x.x.x.x.", snare={"A": ".o.o.o.o|.o.o.ooo", "B": ".o.o.o.o|.o.o.ooo"}, hat="xxxxxxxx",
              cowbell={"B": "........ *3|x.x.x..."}, crash={"B": "x....... |........ *7"}, woodblock={"A2": "x.xxx.x."}),
    ])
