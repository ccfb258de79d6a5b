"""Hm, where does this piece go?"""
from band import Drums, Part, Tune

TUNE = Tune(
    tempo=104, form="A1 B A2", swing=0.57, echo=0.16,
    chords={"A": "Am7 D7 Am7 D7 F G C E7", "B": "F G Em Am F G C C"},
    parts=[
        Part("marimba", {"A": "a . c d . c b . | a . c d . b c .", "B": "a c b c a c b c"}, -2, "G4", 0.3),
        Part("vibraphone", {
            "A": """. . E5 G5 A5 - - - | . . . . F#5 A5 - - | . . E5 G5 A5 - C6 - | B5 - A5 - F#5 - . .
                  | A5 - - C6 A5 - F5 - | B5 - - G5 D5 - . . | E5 - G5 - C6 - B5 - | G#5 - - - E5 - . .""",
            "B": """C6 - - A5 F5 - A5 - | B5 - - G5 D5 - G5 - | G5 - B5 - E5 - . . | A5 - C6 - E6 - - -
                  | C6 - - A5 F5 - A5 - | D6 - - B5 G5 - B5 - | C6 - - - G5 - - - | E5 - - - . . . .""",
        }),
        Part("pizzicato", {"A2": ". . . . . . x . | . . . x . . x .", "B": ". . x . . . x ."}, -6, "E4", -0.4),
        Part("clarinet", {"B": "A4 - - - - - - . | B4 - - - - - - . | B4 - - - - - - . | C5 - - - - - - . | A4 - - - - - - . | B4 - - - - - - . | C5 - - - - - - . | G4 - - - - - - .", "A2": ". . . . . . . . *4 | F4 - A4 - C5 - - . | G4 - B4 - D5 - - . | E4 - G4 - C5 - - . | B4 - - - - - . ."}, -5, side=-0.4),
        Part("fretless bass", "1 - . 1 . . 5 - | 1 - . 1 . . 3 -", -3, "E2"),
        Drums(40, -6, stick="..x...x.", shaker="xoxoxoxo", kick="x..x....", triangle={"B": "x.......|........"}, bongo={"A2": "...x..xx"}),
    ])
