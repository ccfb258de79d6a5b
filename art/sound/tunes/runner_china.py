"""Through the lantern town: five notes are enough."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=138, form="A1 A2 B A3",
    chords={"A": "D Bm G D Bm G A D", "B": "G D Em Bm G D A A"},
    parts=[
        Part("koto", {
            "A": """D5 . E5 F#5 A5 . F#5 . | B5 . A5 . F#5 E5 D5 . | B4 . D5 E5 D5 . B4 . | A4 . D5 E5 F#5 . . .
                  | F#5 . A5 B5 D6 . B5 . | A5 B5 A5 F#5 E5 . D5 . | E5 . F#5 E5 A4 . B4 . | D5 . D5 E5 D5 . . .""",
            "B": "a . b . c . b . | a b c b a b c b",
        }, 0),
        Part("pan flute", {
            "B": """B5 - - A5 B5 - D6 - | A5 - - F#5 A5 - - . | E5 - F#5 - A5 - B5 - | F#5 - - - - - . .
                  | B5 - - A5 B5 - D6 - | F#6 - E6 - D6 - A5 - | B5 - A5 - F#5 - E5 - | E5 - - - A5 - . .""",
            "A3": ". . . . . . . . | D6 - B5 - A5 - . . | . . . . . . . . | F#5 - A5 - B5 - . . | . . . . . . . . | B5 - D6 - E6 - . . | . . . . . . . . | D6 - - - - - . .",
        }, -2, side=-0.25),
        Part("dulcimer", {"A2": "a b c . a b c .", "A3": "a b c b a b c b"}, -9, "D5", 0.4),
        Part("pizzicato", "1 . 5 . 8 . 5 .", -6, "D4", 0.2),
        Part("upright bass", "1 . . . 5 . . . | 1 . . 1 5 . . .", -3, "E2"),
        Drums(0, -8, low_tom="x...x.x.", woodblock={"A": "x.x.x.xx"}, low_woodblock={"A": ".x......"}, shaker="o.x.o.x.", triangle={"B": "x...x..."}, splash="x.......|........ *7"),
    ])
