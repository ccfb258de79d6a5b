"""A clarinet and a trumpet who will not let each other finish."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=138, swing=0.62, form="A1 B A2",
    chords={"A": "C A7 Dm G7 C A7 Dm,G7 C", "B": "F F C C D7 D7 G G7"},
    parts=[
        Part("clarinet", {
            "A": "E5 G5 E5 C5 . G4 C5 . | . | F5 A5 F5 D5 . A4 D5 . | . | G5 G5 A5 G5 . E5 C5 . | . | F5 E5 D5 . B4 D5 G5 . | C5 . . .",
            "B": "A5 - . A5 C6 A5 F5 . | . | G5 - . G5 A5 G5 E5 . | . | F#5 A5 F#5 D5 . E5 F#5 . | . | G5 G5 . G5 B5 A5 G5 . | .",
        }, 0, side=-0.3, short=0.75),
        Part("trumpet", {
            "A": ". | . E5 E5 C#5 A4 . . . | . | . D5 F5 D5 G4 . . . | . | . A4 C#5 E5 G5 . E5 . | . | . . G4 A4 C5 . . .",
            "B": ". | . C5 D5 C5 A4 . . . | . | . G4 A4 C5 E5 . . . | . | . A4 C5 D5 C5 . A4 . | . | F5 . D5 . B4 . G4 .",
        }, -2, side=0.3, short=0.65, soft=2500),
        Part("banjo", ". x . x", -7, "G3", 0.2, 0.5),
        Part("xylophone", {"A2": ". . . . . . c d | . . . . . . b a"}, -8, "C5", -0.5),
        Part("tuba", "1 . 5 . | 1 . 5 3", -3, "E2", short=0.6),
        Drums(0, -8, kick="x.x.", stick=".x.x", ride="x.xox.xo", woodblock={"B": "........|.....xxx"}),
    ])
