"""What the rides of the fairground sound like from near by. All of them run on without a seam."""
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


def waltz(melody, chords, beat, lead, bass, after):
    """Oom-pah-pah: three beats a bar; a chord is written as "C3 E4+G4"."""
    low_notes = " ".join(f"{chord.split()[0]} . ." for chord in chords)
    high_notes = " ".join(f". {chord.split()[1]} {chord.split()[1]}" for chord in chords)
    return rounded(len(chords) * 3 * beat, *(notes(instrument, melody, beat, beat * 0.9, 0.5) * part for instrument, part in lead),
                   0.8 * notes(bass, low_notes, beat, beat * 0.8, 0.4), 0.45 * notes(after, high_notes, beat, beat * 0.4, 0.3))


def whee(start, tune, pitch, small, loud=0.12):
    """A happy guest, not too near."""
    return start, loud * low(sing("{w iy}!", tune, pitch, small), 3500)


def motor(pitch, seconds, beats):
    """A toy engine that breathes."""
    wave = sum(strength * tone(pitch * part, seconds, shape=1) for part, strength in ((1, 1), (2, 0.5), (3, 0.25), (4, 0.12)))
    return wave * (1 + 0.4 * tone(beats / seconds, seconds, shape=1))


RIDES = {
    "ride_organ_loop": (-6, lambda: waltz(
        "E5 G5 C6 B5 A5 G5 A5 . F5 D5 . . F5 A5 D6 C6 B5 A5 G5 . B5 C6 . G5 E5 G5 C6 E6 D6 C6 A5 . C6 F5 . A5 G5 F5 E5 D5 E5 F5 E5 . D5 C5 . .",
        "C3 E4+G4|C3 E4+G4|F2 A4+C5|G2 B4+D5|D3 F4+A4|G2 B4+D5|G2 B4+F4|C3 E4+G4|C3 E4+G4|C3 E4+G4|F2 A4+C5|F2 A4+C5|G2 B4+D5|G2 B4+F4|C3 E4+G4|C3 E4+G4".split("|"),
        0.27, (("reed organ", 0.8), ("piccolo", 0.25), ("glockenspiel", 0.2)), "tuba", "accordion")),
    "ride_bells_loop": (-7, lambda: waltz(
        "A5 . C6 G5 . . F5 . A5 E5 . . D5 . F5 E5 F5 G5 A5 . . A5 . . Bb5 . D6 A5 . . G5 . Bb5 F5 . . E5 . G5 F5 G5 E5 F5 . . F5 . .",
        "F3 A4+C5|C3 G4+E4|D3 F4+A4|A2 E4+C5|Bb2 D4+F4|C3 E4+G4|F3 A4+C5|F3 A4+C5|Bb2 D4+F4|F3 A4+C5|G2 Bb4+D5|D3 F4+A4|C3 E4+G4|C3 E4+Bb4|F3 A4+C5|F3 A4+C5".split("|"),
        0.33, (("music box", 0.9), ("celesta", 0.4)), "pizzicato", "harp")),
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
