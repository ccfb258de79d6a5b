"""Through the doll's house with a propeller: a waltz that never touches the ground."""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=168, form="A1 A2 B A2 C", beats=3, echo=0.2,
    chords={"A": "F F Gm C7 Gm C7 F F7", "B": "Bb Bbm F D7 G7 G7 C7 C7", "C": "Dm A7 Dm G7 C7 C7 F F"},
    parts=[
        Part("glockenspiel", {
            "A1": "C5 F5 A5 | C6 - A5 | Bb5 - G5 | E5 - . | D5 G5 Bb5 | E6 - D6 | C6 - A5 | F5 - .",
            "A2": "C5 F5 A5 | C6 D6 C6 | Bb5 A5 G5 | E5 G5 C6 | D5 G5 Bb5 | E6 D6 Bb5 | A5 C6 F6 | F6 - .",
            "B": "D6 - Bb5 | Db6 - Bb5 | C6 A5 F5 | F#5 A5 D6 | B5 - G5 | D6 - B5 | C6 - - | . G5 Bb5",
            "C": "A5 - F5 | E5 G5 A5 | F5 A5 D6 | B5 - . | C6 Bb5 G5 | E5 G5 Bb5 | A5 - F5 | F5 - .",
        }, -1),
        Part("flute", {"A2": "A5 - - | A5 - - | Bb5 - - | G5 - - | Bb5 - - | Bb5 - - | A5 - - | . . .", "B": "F5 - - | F5 - - | A5 - - | A5 - - | G5 - - | B5 - - | Bb5 - - | . . .", "C": "F5 - - | G5 - - | F5 - - | F5 - - | E5 - - | G5 - - | F5 - - | . . ."}, -8, side=-0.3),
        Part("pizzicato", ". x x", -6, "G4", 0.3),
        Part("harp", {"B": "a b c", "C": "c b a"}, -9, "C5", 0.4),
        Part("upright bass", "1 . . | 5 . .", -4, "E2"),
        Drums(40, -10, kick="x..", stick=".xx", triangle={"A2": "X.. | ... *3", "B": "X.. | ..."}, shaker={"C": "oxx", "B": "oxx"}),
    ])
