"""What the rides of the fairground sound like from near by. All of them run on without a seam."""
import numpy as np

from speech import sing
from studio import fit, low, mix
from waves import RATE, air, again, boing, crumbs, drum, notes, swell, thud, tone


def rounded(seconds, *parts):
    """What still sounds at the end is heard at the start of the next round."""
    whole = mix(*parts)
    result = fit(whole[:round(seconds * RATE)], seconds)
    rest = whole[len(result):]
    result[:len(rest)] += rest[:len(result)]
    return result


def chimes(seconds, every, instruments, seed):
    """Single notes of a chord that suits the island's tune in C, whenever they sound."""
    random = np.random.default_rng(seed)
    moments = np.arange(0, seconds, every) + random.uniform(0, every * 0.4, len(np.arange(0, seconds, every)))
    return [(float(moment), random.uniform(0.4, 0.9) * notes(instruments[i % len(instruments)], str(random.choice(["C5", "E5", "G5", "C6", "D6", "E6", "G6"])), 0.2, tail=1.6))
            for i, moment in enumerate(moments)]


def whee(start, tune, pitch, small, loud=0.12):
    """A happy guest, not too near."""
    return start, loud * low(sing("{w iy}!", tune, pitch, small), 3500)


def motor(pitch, seconds, beats):
    """A toy engine that breathes."""
    wave = sum(strength * tone(pitch * part, seconds, shape=1) for part, strength in ((1, 1), (2, 0.5), (3, 0.25), (4, 0.12)))
    return wave * (1 + 0.4 * tone(beats / seconds, seconds, shape=1))


RIDES = {
    # hooves at a gallop, steam, and a whistle
    "ride_steam_loop": (-8, lambda: rounded(8, *((0.5 * index + late, loud * notes("woodblock", note, tail=0.12)) for index in range(16) for late, note, loud in ((0, "E4", 0.3), (0.11, "C4", 0.22), (0.22, "G4", 0.35))),
                                            *((index, 0.35 * air((2600, 1500), 1800, 0.45)) for index in range(8)), (3.1, 0.2 * notes("ocarina", "C6+E6 . C6+E6+G6", 0.16, 0.14, 0.3)),
                                            whee(0.6, "4>9>5*3", 330, 1.3), whee(5.4, "2>7*3", 300, 1.2), *chimes(8, 2, ("glockenspiel",), 3))),
    "ride_chimes_loop": (-9, lambda: rounded(9, *chimes(9, 0.7, ("music box", "celesta"), 5), 0.12 * motor(65.4, 9, 9), whee(2.5, "5>9*3", 340, 1.3), whee(6.7, "0>7>4*3", 310, 1.2))),
    "ride_hum_loop": (-9, lambda: rounded(6, 0.5 * motor(98, 6, 9), *((start, 0.5 * mix(thud(150, 0.16), 0.5 * boing(330, 0.3, 16, 0.2))) for start in (0.9, 2.6, 3.1, 4.9)),
                                          (1.5, 0.25 * again(notes("harmonica", "F5+A5", 0.1, tail=0.08), 2, 0.15)), whee(3.2, "4>9*2", 330, 1.3))),
    "ride_whirl_loop": (-8, lambda: rounded(6, 0.35 * motor(74, 6, 6), *((start, 0.5 * air((350, 1300, 400), 600, 1.5, swell(1.5))) for start in (0, 1.5, 3, 4.5)),
                                            whee(0.7, "2>10*3", 320, 1.3), whee(2.4, "5>12>7*3.5", 360, 1.4), whee(4.3, "0>9*2.5", 300, 1.2))),
    "ride_swing_loop": (-8, lambda: rounded(6.28, *((start, 0.7 * air((240, 900, 260), 500, 2.9, swell(2.9))) for start in (0, 3.14)),
                                            *((start, 0.12 * low(tone((330, 410, 350), 0.5, (1, 0.6, 0.4, 0.3), swell(0.5)), 1800)) for start in (2.8, 5.9)),
                                            whee(1.0, "0>9>5*4", 300, 1.25), whee(1.2, "4>12>8*4", 350, 1.4), whee(4.2, "2>11>4*4", 330, 1.3))),
    "ride_lift_loop": (-9, lambda: rounded(6, 0.4 * motor(62, 6, 12), *((0.25 * index, 0.3 * notes("woodblock", "C4" if index % 2 else "E4", tail=0.1)) for index in range(24)),
                                           whee(4.1, "9>0*4", 340, 1.3))),
    "ride_rattle_loop": (-7, lambda: rounded(6, 0.5 * low(crumbs(5.9, 260, 700, 5), 2600), *((0.2 * index, 0.3 * thud(110, 0.09)) for index in range(30)),
                                             (0.5, 0.5 * air((300, 1500, 500), 700, 2.2, swell(2.2, 0.6))), whee(1.1, "3>12>5*4", 360, 1.45), whee(1.4, "0>9>2*4", 310, 1.25),
                                             *((4 + 0.16 * index, 0.2 * tone((1500, 2100, 1700), 0.09, (1, 0.2), swell(0.09))) for index in range(3)))),
}
