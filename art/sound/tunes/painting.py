"""A slow waltz for painting, in the key of the paints' own notes."""
from band import Part, Tune

TUNE = Tune(
    tempo=104, beats=3, form="A1 B A2 B", echo=0.26,
    chords={"A": "C Em F C Dm Am F G", "B": "F G Em Am F C Dm,G C"},
    parts=[
        Part("music box", {
            "A": "E5 - G5 - C6 - | B5 - - - G5 - | A5 - C6 - A5 - | G5 - - - - - | F5 - A5 - D6 - | C6 - - - E5 - | F5 - G5 - A5 - | G5 - - - . .",
            "B": ". . b . c .",
        }),
        Part("flute", {
            "B": "A5 - - - C6 - | B5 - - A5 G5 - | G5 - - - B5 - | A5 - - G5 E5 - | F5 - A5 - C6 - | G5 - - - E5 - | F5 - - D5 - - | C5 - - - . .",
        }, -3, side=-0.3),
        Part("harp", "a b c d c b", -5, "C4", 0.3),
        Part("soft strings", {"A2": "x - - - - -", "B": "x - - - - -"}, -13, "G3"),
        Part("upright bass", "1 - - - . .", -6, "E2"),
    ])
