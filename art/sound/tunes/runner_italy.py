"""A tarantella over the cobbles: nobody can stand still."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=156, beats=2, form="A1 B A2 C", echo=0.16,
    chords={"A": "Am Am E7 E7 Dm Am E7 Am Am Am E7 E7 Dm Am E7 Am", "B": "C C G G Dm Am E7 E7 C C G G Dm Am E7 Am", "C": "F F C C G7 G7 C C F F Am Am E7 E7 Am Am"},
    parts=[
        Part("accordion", {
            "A": """A5 - A5 C6 B5 A5 | A5 - A5 C6 B5 A5 | G#5 - G#5 B5 A5 G#5 | G#5 - - E5 - . | F5 - F5 A5 G5 F5 | E5 - E5 A5 - E5 | D5 - C5 B4 - G#4 | A4 - - . . .
                  | A5 - A5 C6 B5 A5 | C6 - C6 E6 D6 C6 | B5 - B5 D6 C6 B5 | B5 - - G#5 - . | F5 - F5 A5 G5 F5 | E5 - E5 A5 - C6 | B5 - A5 G#5 - B5 | A5 - - . . .""",
            "C": """C6 - A5 F5 - A5 | C6 - D6 C6 - A5 | G5 - E5 C5 - E5 | G5 - A5 G5 - . | B5 - B5 D6 C6 B5 | F5 - F5 G5 A5 B5 | C6 - G5 E5 - G5 | C6 - - . . .
                  | C6 - A5 F5 - A5 | C6 - D6 C6 - A5 | E6 - C6 A5 - C6 | E6 - - C6 - . | D6 - B5 G#5 - B5 | E5 - G#5 B5 - D6 | C6 - B5 A5 - E5 | A5 - - . . .""",
        }, 0, short=0.9, soft=5000),
        Part("banjo", {
            "B": """G5 G5 G5 E5 - G5 | C6 C6 C6 G5 - . | B5 B5 B5 G5 - B5 | D6 - B5 G5 - . | F5 F5 F5 D5 - F5 | E5 E5 E5 C5 - E5 | D5 E5 F5 G#5 - B5 | E5 - - - . .
                  | G5 G5 G5 E5 - G5 | C6 C6 C6 G5 - . | B5 B5 B5 G5 - B5 | D6 - E6 D6 - B5 | A5 A5 A5 F5 - A5 | C6 C6 C6 A5 - E5 | D5 E5 F5 G#5 - B5 | A5 - - . . .""",
            "A2": ". . . . . . | c . b a . b",
        }, -2, "A5", 0.3),
        Part("ukulele", "x . x x . x", -8, "E4", -0.35, 0.5),
        Part("upright bass", "1 . . 5 . .", -3, "E2"),
        Drums(0, -8, tambourine="x.ox.o", kick="x..x..", clap={"A2": "...x..", "C": "...x.."}, shaker={"B": "xoxxox"}),
    ])
