"""Dusk in the crystal valley: a music box waltzes over a harp."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=90, form="A B", beats=3, echo=0.3,
    chords={"A": "F Am Bb F Gm Dm Bb C", "B": "Dm Am Bb F Gm C F F"},
    parts=[
        Part("music box", {
            "A": "A5 - C6 - F6 - | E6 - - - C6 - | D6 - F6 - D6 - | C6 - - - A5 - | Bb5 - D6 - Bb5 - | A5 - F5 - A5 - | G5 - Bb5 - D6 - | C6 - - - . .",
            "B": "D6 - - E6 F6 - | E6 - C6 - A5 - | Bb5 - - C6 D6 - | C6 - A5 - F5 - | G5 - Bb5 - D6 - | C6 - E5 - G5 - | F5 - - - A5 C6 | F6 - - - . .",
        }),
        Part("harp", "a b c d c b", -4, "F3", -0.3),
        Part("soft strings", {"B": "x - - - - -"}, -10, "A3", 0.3),
        Part("pizzicato", "1 . . . . .", -6, "E2"),
        Drums(0, -16, triangle="x.....|......"),
    ])
