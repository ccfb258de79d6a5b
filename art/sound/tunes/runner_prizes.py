"""The fair organ of the prize tent: round and round in three."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=172, beats=3, form="A1 B A2 C", echo=0.14,
    chords={"A": "C C G7 G7 G7 G7 C C C E7 Am F C G7 C C", "B": "F F C C D7 D7 G7 G7 F F C A7 D7 G7 C C", "C": "Am E7 Am Am Dm A7 Dm Dm G7 G7 C Am Dm D7 G7 G7"},
    parts=[
        Part("music box", {
            "A": """E5 - G5 - C6 - | B5 - A5 - G5 - | F5 - A5 - D6 - | B5 - - - . . | D6 - C6 - B5 - | A5 - F5 - D5 - | E5 - G5 - E5 - | C5 - - - . .
                  | E5 - G5 - C6 - | D6 - B5 - G#5 - | A5 - C6 - E6 - | F6 - - - D6 - | C6 - G5 - E5 - | F5 - D5 - B5 - | C6 - - - G5 - | C6 - - . . .""",
        }, 0),
        Part("accordion", {
            "B": """A5 - - C6 - A5 | F5 - A5 - C6 - | G5 - - C6 - G5 | E5 - - - . . | F#5 - A5 - D6 - | C6 - A5 - F#5 - | G5 - B5 - D6 - | F6 - - - D6 -
                  | A5 - C6 - F6 - | D6 - C6 - A5 - | G5 - C6 - E6 - | C#6 - A5 - G5 - | F#5 - A5 - C6 - | B5 - G5 - F5 - | E5 - G5 - C6 - | C6 - - . . .""",
            "A2": ". . x . x . ",
        }, -1, short=0.9, soft=5000),
        Part("xylophone", {
            "C": """E6 . E6 C6 A5 . | B5 . G#5 B5 E5 . | A5 . C6 E6 C6 A5 | E6 - - . . . | F6 . F6 D6 A5 . | G5 . E5 G5 C#6 . | D6 . A5 F5 A5 D6 | F6 - - . . .
                  | D6 . B5 G5 B5 D6 | F6 . D6 B5 G5 . | E6 . C6 G5 C6 E6 | C6 . A5 E5 A5 . | F5 . A5 D6 A5 F5 | F#5 . A5 C6 A5 . | G5 . B5 D6 B5 . | G6 - - . . .""",
            "A2": ". . . . . . *3 | . . G6 . D6 . | . . . . . . *3 | . . E6 . G6 . | . . . . . . *3 | . . A6 . F6 . | . . . . . . *3 | . . G6 . C7 .",
        }, -5, side=0.35),
        Part("pizzicato", ". . x . x .", -7, "E4", -0.35),
        Part("upright bass", "1 . . . . . | 5 . . . . .", -3, "E2"),
        Drums(0, -9, kick="x.....", tambourine="..o.o.", triangle={"B": "x.....|......", "A2": "......|x....."}, woodblock={"C": "x.x.x."}),
    ])
