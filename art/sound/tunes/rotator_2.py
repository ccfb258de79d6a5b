"""A spinning top at night: a waltz of the music box, which sways and never falls."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=126, beats=3, form="A1 B A2 C", echo=0.28,
    chords={"A": "G G C G Em Am D7 G", "B": "C C G G Am D7 G D7", "C": "Em Em C C Am Am D7 D7"},
    parts=[
        Part("music box", {
            "A": """B5 - - - D6 - | G5 - - - . . | E6 - - D6 C6 - | B5 - - - . . | G5 - - - B5 - | C6 - B5 - A5 - | F#5 - - - A5 - | G5 - - - - .""",
            "B": """E6 - C6 - G5 - | E6 - - - . . | D6 - B5 - G5 - | D6 - - - . . | C6 - A5 - E5 - | F#5 - A5 - C6 - | B5 - - - - - | A5 - - - . .""",
            "C": """G5 - B5 - E6 - | D6 - - - B5 - | E6 - C6 - G5 - | E5 - - - . . | A5 - C6 - E6 - | C6 - - - A5 - | F#5 - A5 - C6 - | A5 - F#5 - D5 -""",
        }, side=-0.15),
        Part("celesta", {"A2": ". . a . c . | . . b . c . ", "C": ". . . . . . | . . c . b ."}, -8, "G5", 0.4),
        Part("soft strings", {"B": "x - - - - -", "A2": "x - - - - -", "C": "x - - - - -"}, -12, "G3"),
        Part("pizzicato", ". . x . x .", -8, "G3", 0.5),
        Part("upright bass", "1 - - . . . | 5 - - . . .", -5, "G2"),
        Drums(0, -15, triangle="x.....|......", shaker={"B": "..o.o."}),
    ])
