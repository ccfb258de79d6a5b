"""Full speed ahead between lollipops and doughnuts."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=148, form="A1 B A2", echo=0.14,
    chords={"A": "C C F F Am G F G", "B": "F G Em Am F G C,Am G7"},
    parts=[
        Part("marimba", {
            "A": """G5 . C6 . E6 . C6 G5 | G5 . C6 . E6 D6 C6 . | A5 . C6 . F6 . C6 A5 | A5 . C6 . F6 E6 D6 .
                  | C6 . E6 . A6 . E6 C6 | B5 . D6 . G6 . D6 B5 | A5 . C6 . F6 E6 D6 C6 | B5 . D6 . G6 . . .""",
            "B": "a c b c a c b c",
        }),
        Part("recorder", {
            "B": """C6 - - A5 C6 - D6 - | B5 - - G5 B5 - D6 - | G5 - - E5 G5 - B5 - | C6 - - - A5 - . .
                  | A5 - - C6 F6 - E6 - | D6 - - B5 G5 - B5 - | C6 - E6 - C6 - A5 - | B5 - D6 - G6 - . .""",
        }, -2, short=0.85),
        Part("glockenspiel", {"A2": ". . c . . . d . | . . . . c b a ."}, -8, "C6", 0.4),
        Part("ukulele", "x . > x . x > x", -6, "C4", -0.3),
        Part("pizzicato", {"B": ". x . x . x . x"}, -8, "E4", 0.3),
        Part("upright bass", "1 . 1 . 5 . 5 . | 1 . 1 . 5 . 3 .", -3, "E2", short=0.7),
        Drums(0, -8, kick="x...x...", snare={"A": "..o...o.", "B": "..x...xo"}, shaker="xoxoxoxo", clap={"A2": "..x...x."}, woodblock={"B": "x..x..x."}),
    ])
