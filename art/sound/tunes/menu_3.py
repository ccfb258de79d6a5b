"""Clouds of cotton wool."""
from band import Part, Tune

TUNE = Tune(
    tempo=76, form="A B", echo=0.28,
    chords={"A": "D Gmaj7 D A Bm7 G Em7 A", "B": "Gmaj7 A F#m7 Bm7 G D/F# Em7 A7"},
    parts=[
        Part("celesta", {
            "A": "a c d c b c d c",
            "B": "a b c d e d c b",
        }, -2, "A4", 0.3),
        Part("flute", {
            "A": """F#5 - - - A5 - - - | B5 - - A5 F#5 - - - | A5 - - - D6 - - - | C#6 - - - A5 - - -
                  | B5 - - - D6 - - - | B5 - - A5 G5 - - - | E5 - G5 - B5 - - - | A5 - - - - - . .""",
            "B": """D6 - - - B5 - - - | C#6 - - B5 A5 - - - | A5 - - - C#6 - - - | B5 - - - F#5 - - -
                  | G5 - - - B5 - - - | A5 - - F#5 D5 - - - | E5 - - - G5 - B5 - | A5 - - - E5 - . .""",
        }, 0, side=-0.15),
        Part("warm pad", "x - - - - - - -", -5, "A3", short=1.0),
        Part("vibraphone", {"A": ". . . . . . . . | . . . . . . D6 F#6 | . . . . . . . . | . . . . . . E6 A6", "B": "A5 - - - - - - - | . . . . E6 - - -"}, -6, side=0.5),
        Part("fretless bass", "1 - - - - - 5 -", -4, "E2", short=1.0),
    ])
