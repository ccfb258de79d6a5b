"""A waltz for a music box on the bedside table."""
from band import Part, Tune

TUNE = Tune(
    tempo=90, beats=3, form="A1 B A2", echo=0.2,
    chords={"A": "C G/B Am Em F C Dm G", "B": "F G Em Am Dm G C G"},
    parts=[
        Part("music box", {
            "A": "E5 - G5 - C6 - | B5 - - - G5 - | A5 - C6 - E6 - | B5 - - - - - | A5 - G5 - F5 - | G5 - - - E5 - | F5 - E5 - D5 - | G5 - - - - -",
            "A2": "E5 - G5 - C6 - | B5 - D6 B5 G5 - | A5 - C6 - E6 - | B5 - G5 - E5 - | A5 C6 A5 G5 F5 - | G5 - C6 - E5 - | F5 A5 F5 E5 D5 - | B4 - D5 - G5 -",
            "B": "A5 - - - C6 - | B5 - - - D6 - | B5 - G5 - E5 - | C6 - - - - - | F5 - A5 - C6 - | B5 - A5 - G5 - | C6 - - - G5 - | D5 - - - - -",
        }),
        Part("harp", "1 . b . c . | 1 . c . b .", -4, "C3", 0.3),
        Part("soft strings", {"B": "x - - - - -", "A2": "x - - - - -"}, -7, "G3", -0.2, 1.0),
        Part("pizzicato", {"A": ". . x . x .", "B": ". . x . x ."}, -8, "G4", -0.4),
        Part("flute", {"A2": ". . . . . . | . . . . . . | C6 - - - - - | B5 - - - - - | A5 - - - - - | G5 - - - - - | F5 - - - - - | D5 - - - - -"}, -6, side=-0.3),
    ])
