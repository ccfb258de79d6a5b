"""What is heard on the runner's street."""
from rides import motor, rounded
from speech import sing
from studio import low, mix, room
from waves import air, boing, crumbs, drum, notes, pop, swell, thud, tone


def voice(words, tune, pitch, throat):
    """A throat above 1 is smaller than ours."""
    sung = sing(words, tune, pitch, throat)
    return sung * 0.25 / sung.std()


def puffs(seconds, count, pitch):
    """A little engine that coughs."""
    return rounded(seconds, *((i * seconds / count, (1 if i % 2 else 0.7) * mix(thud(pitch, 0.09, 600), 0.2 * air(900, 700, 0.05))) for i in range(count)))


RUNNER = {
    "runner_bin": (-2, lambda: room(mix(thud(170, 0.16), 0.5 * drum(56, tail=0.25), (0.07, 0.4 * drum(53, tail=0.4)), (0.12, 0.5 * crumbs(0.4, 12, 1500)), (0.3, 0.35 * drum(56, 3, 0.09, tail=0.2))))),
    "runner_chicken": (-2, lambda: voice("{b ao k}, {b ao k}, {b ih k ah k}!", "2 2 9>3", 360, 1.55)),
    "runner_sitter": (-3, lambda: voice("{hh ey}! {k ah m} {b ae k}!", "4>7*1.3 5 7>2*1.5", 225, 1.04)),
    "runner_crash": (0, lambda: room(mix(thud(130, 0.25), 0.7 * notes("woodblock", "C4", tail=0.2), (0.05, 0.5 * boing(210, 0.7, 16, 0.35)),
                                        *((0.5 + 0.16 * i, 0.22 * tone((2500 + 300 * (i % 3), 3300), 0.09, (1, 0.1), swell(0.09))) for i in range(6))))),
    "runner_caught": (-2, lambda: mix(*((0.09 * i, 0.7 * thud(110 + 40 * (i * 7 % 4), 0.12, 700)) for i in range(6)), (0.2, 0.5 * pop(700, 300, 0.08)), 0.3 * air((700, 1200, 600), 900, 0.6, swell(0.6)))),
    "runner_bike_loop": (-8, lambda: puffs(1.2, 16, 95)),
    "runner_jet_loop": (-10, lambda: rounded(2, *((t, low(air((800, 1300, 900), 900, 1, swell(1, 0.5), seed=round(t * 10) + 1), 3000)) for t in (0, 0.5, 1.0, 1.5)))),
    "runner_missile_loop": (-10, lambda: mix(rounded(2, *((t, air((420, 640, 420), 420, 1, swell(1, 0.5), seed=round(t * 10) + 5)) for t in (0, 0.5, 1.0, 1.5))), 0.25 * motor(110, 2, 24))),
    "runner_ball_loop": (-5, lambda: rounded(0.88, *((t, mix(thud(170, 0.14), 0.4 * tone((240, 420), 0.16, (1, 0.3), swell(0.16, 0.2)))) for t in (0, 0.44)))),
}
