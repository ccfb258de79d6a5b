"""The ice stadium's organ plays for small skaters."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=138, form="A1 A2 B A2", echo=0.16,
    chords={"A": "C C F G C Am Dm,G C", "B": "Am Em F C Dm A7 Dm G7"},
    parts=[
        Part("accordion", {
            "A": """G4 - C5 - E5 C5 G5 - | E5 - C5 - G4 - . . | A4 - C5 - F5 C5 A5 - | G5 - D5 - B4 - . .
                  | G4 - C5 - E5 C5 G5 - | A5 - E5 - C5 - . . | D5 F5 A5 - B5 - G5 - | C6 - - - . . . .""",
            "B": """. A5 . A5 C6 - A5 - | . G5 . G5 B5 - G5 - | . F5 . F5 A5 - F5 - | E5 - G5 - C6 - . .
                  | . F5 . F5 A5 - F5 - | . E5 . E5 G5 - C#5 - | D5 F5 A5 D6 - C6 A5 - | G5 - B5 - D6 - . .""",
        }, -2, short=0.8, side=-0.15, soft=4200),
        Part("xylophone", {"A2": "C6 . . C6 . . E6 . | . . . . C6 E6 G6 . | F6 . . F6 . . A6 . | . . . . D6 G6 B6 . | C6 . . C6 . . E6 . | . . . . C6 E6 A6 . | . . . . . . . . | C6 . G6 . C7 . . .", "B": ". . . . a b c ."}, -7, "C6", 0.35),
        Part("pizzicato", ". x . x . x . x", -8, "G3", 0.5, 0.3),
        Part("upright bass", "1 . 5 . 1 . 5 .", -3, "C2"),
        Drums(0, -10, kick="x.......x.......", clap={"A": "....x.......x.x.", "B": "....x.......x..."}, hat="o.x.o.x.o.x.o.x."),
    ])
