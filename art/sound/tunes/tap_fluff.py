"""A waltz on soft paws."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=156, beats=3, form="A1 A2 B A3",
    chords={"A": "C C F C Am Dm G C", "B": "F F C C Dm Am G G7"},
    parts=[
        Part("ocarina", {
            "A": "E5 - G5 | C6 - G5 | A5 C6 A5 | G5 - . | E5 - A5 | F5 E5 D5 | G5 - B4 | C5 - .",
            "A2": "E5 - G5 | C6 - G5 | A5 C6 A5 | G5 - . | A5 - C6 | A5 F5 D5 | G5 A5 B5 | C6 - .",
            "B": "A5 - A5 | C6 B5 A5 | G5 - E5 | G5 - . | F5 - A5 | E5 - C5 | D5 E5 F5 | G5 - .",
        }, 0, short=0.8),
        Part("music box", {"A2": "a b c | d c b", "A3": "c . b | a b c", "B": ". c d"}, -5, "C5", 0.4),
        Part("ukulele", ". > <", -5, "G3", twice=True),
        Part("pizzicato", "1 . . | 5 . .", -3, "C3"),
        Drums(0, -9, shaker="xoo", triangle={"B": "x..|..."}, low_woodblock={"A2": "..o", "A3": ".oo"}),
    ])
