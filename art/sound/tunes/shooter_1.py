"""Up and away: a rocket that bounces more than it flies."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=122, echo=0.2, form="A1 B C",
    chords={"A": "C Am F G C Am Dm,G C", "B": "F G Em Am F G C C7", "C": "F Fm C A7 Dm G C G"},
    parts=[
        Part("marimba", {
            "A": """G5 . E5 G5 . C6 - . | B5 . A5 . E5 - . . | A5 . F5 A5 . C6 - . | B5 A5 G5 . D5 - . .
                  | G5 . E5 G5 . C6 - . | E6 . C6 . A5 - . . | F5 . A5 . B5 . D6 . | C6 - - . . . . .""",
            "C": """A5 . C6 A5 . F5 - . | Ab5 . C6 Ab5 . F5 - . | G5 . C6 . E6 - D6 C6 | C#6 - A5 - E5 . . .
                  | F5 . A5 . D6 - . . | B5 . D6 . G5 - . . | C6 - G5 . E5 . G5 . | D5 - . . G5 - . .""",
        }, 0),
        Part("whistle", {"B": "C6 - - A5 | B5 - - G5 | G5 - - B5 | A5 - - . | C6 - - A5 | D6 - - B5 | C6 - E6 - | D6 - C6 ."}, -3, soft=4500),
        Part("glockenspiel", {"A2": ". . . . . . . . | . . . . . . E6 A6 | . . . . . . . . | . . . . . . D6 G6", "B": "a b c b a b c d"}, -9, "C6", 0.4, 0.5),
        Part("ukulele", {"A": ". > . < . > . <", "B": "> . > < . < > <", "C": ". > . < . > . <"}, -6, "G4", twice=True),
        Part("synth bass", {"A": "1 . . 1 5 . . .", "B": "1 . 1 . 5 . 5 .", "C": "1 . . 1 5 . 3 ."}, -4, "E2", short=0.6, soft=900),
        Drums(0, -6, kick="x...x...", stick={"A": "..x...x.", "C": "..x...x."}, clap={"B": "..x...x."}, shaker="oxoxoxox", splash={"B": "x.......|........ *7"}),
    ])
