"""What is heard in the flight and in the race."""
from rides import rounded
from speech import sing
from studio import high, low, mix
from waves import air, notes, path, pop, swell, thud, tone


def radio(words, tune, pitch):
    """Somebody talks out of a small loudspeaker, between two clicks."""
    voice = sing(words, tune, pitch, 1.12)
    voice = low(high(voice * 0.22 / voice.std(), 500), 2900)
    hiss = 0.05 * air((1800, 2200), 1500, len(voice) / 48000 + 0.3, 1)
    return mix(hiss, (0.02, 0.5 * pop(1500, 900, 0.03)), (0.12, voice), (len(voice) / 48000 + 0.16, 0.5 * notes("clean guitar", "E6", 0.05, 0.05, 0.05)))


CALLS = (
    ("Calling all cars!", "4 7 4 9>7*1.3", 250),
    ("Wait for me!", "4 7 9>5*1.4", 330),
    ("Not so fast!", "7 5 9>5*1.3", 210),
    ("{w iy, uw, w iy, uw}!", "9 2 9 2", 300),
    ("Nice car!", "4>9*1.3 7>4*1.2", 270),
    ("Who is that baby?", "4 5 4 9 7>12", 230),
    ("Doughnut time!", "9 5 7>4*1.4", 200),
    ("Over and out!", "7 5 4 2>4*1.3", 290),
)

ENDLESS = {f"endless_radio_{i}": (-2, lambda call=call: radio(*call)) for i, call in enumerate(CALLS)} | {
    "endless_steps_loop": (-12, lambda: rounded(0.56, (0, thud(210, 0.07, 1000)), (0.14, 0.7 * thud(180, 0.07, 900)), (0.28, thud(215, 0.07, 1000)), (0.42, 0.7 * thud(176, 0.07, 900)))),
    "endless_beam_loop": (-11, lambda: rounded(1.2, *((0.1 * i, 0.6 * tone((700 + 130 * (i * 5 % 7), 1100 + 130 * (i * 5 % 7)), 0.11, (1, 0.2), swell(0.11))) for i in range(12)))),
    "endless_siren_loop": (-9, lambda: rounded(1.2, (0, 0.5 * tone((620, 620), 0.58, (1, 0.4, 0.2), path((0, 1, 0.9, 0.9, 1, 0), 0.58))), (0.6, 0.5 * tone((480, 480), 0.58, (1, 0.4, 0.2), path((0, 1, 0.9, 0.9, 1, 0), 0.58))))),
}
