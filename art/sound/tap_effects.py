"""The tap games: each has its own tap, burst, wrong touch, endings, voices and passer-by."""
from effects import animal, chime, endless, motor, squeak
from lines import raspberry, shiver
from studio import fit, low, mix, room, trim
from waves import again, air, boing, crumbs, notes, pop, swell, thud, tone


def blub(pitch, seconds=0.1):
    return tone((pitch, pitch * 1.25, pitch * 2.7), seconds, shape=swell(seconds, 0.6))


def warble(pitches, seconds, times=14):
    return shiver(tone(pitches, seconds, (1, 0.2), swell(seconds, 0.3)), times, 0.6)


def beeps(*pitches, gap=0.07):
    return mix(*((index * gap, tone(pitch, gap, (1, 0, 0.25, 0, 0.1), swell(gap, 0.3))) for index, pitch in enumerate(pitches)))


def says(pitch, throat, *lines, change=lambda voice: voice):
    return [lambda line=line: trim(change(animal(*line, pitch, throat)), 0.1) for line in lines]


GAMES = {
    "crate": dict(
        instrument="xylophone",
        tap=lambda: mix(notes("woodblock", "E4", tail=0.1), 0.5 * thud(260, 0.06)),
        burst=lambda: mix(pop(300, 850), 0.5 * crumbs(0.12, 7, 900)),
        wrong=lambda: boing(150, 0.4, 10, 0.25),
        passer=lambda: endless(motor(96, 1.5)),
        voices=says(300, 1.25, ("{hh ey}!", "4>7"), ("{b uw p}!", "7"), ("{hh ow, hh ow}!", "4 0"),
            ("{y ah p}!", "2>9"), ("{d ah m, d iy}!", "0 7"), ("{ow}?", "0>7"))),
    "candy": dict(
        instrument="celesta",
        tap=lambda: mix(pop(600, 1000, 0.04), 0.4 * crumbs(0.04, 4, 2600)),
        burst=lambda: mix(pop(420, 1300), 0.35 * crumbs(0.16, 12, 3000)),
        wrong=lambda: tone((700, 420, 520, 240), 0.36, (1, 0.4, 0.2), swell(0.36, 0.2)),
        passer=lambda: endless(air((420, 640, 380, 700, 420), 380, 3.0, 1)),
        voices=says(440, 1.45, ("{y ah m}!", "4>9"), ("{hh iy, hh iy}!", "7 4"), ("{uw}!", "2>9"),
            ("{m iy}!", "7>9"), ("{l aa, l iy}!", "4 9"), ("{n y ah m}!", "7>4"))),
    "fluff": dict(
        instrument="pizzicato",
        tap=lambda: 0.6 * squeak(1100, 1500, seconds=0.07),
        burst=lambda: mix(air((700, 1800, 900), 900, 0.18, swell(0.18, 0.15)), 0.6 * low(pop(280, 620), 1500)),
        wrong=lambda: animal("{ch uw}!", "12>2*1.2", 420, 1.5),
        passer=lambda: endless(shiver(air((1500, 2100, 1300, 1500), 900, 2.5, 1), 8, 0.9)),
        voices=[lambda: again(tone((2400, 3300, 2900), 0.08, (1, 0.1), swell(0.08)), 2, 0.12), lambda: squeak(1000, 1500, 1200),
                *says(480, 1.55, ("{m y uw}!", "7>2"), ("{p iy p}!", "9")), *says(380, 1.4, ("{b ae}!", "4>2*1.4"), ("{p er}.", "0>4"), change=shiver)]),
    "fish": dict(
        instrument="steel drums",
        tap=lambda: blub(480, 0.07),
        burst=lambda: mix(blub(330), (0.05, 0.7 * blub(520, 0.08)), (0.1, 0.5 * blub(760, 0.06)), 0.25 * air((1200, 2400), 1500, 0.16)),
        wrong=lambda: mix(*((index * 0.11, blub(pitch, 0.12)[::-1]) for index, pitch in enumerate((300, 240, 170)))),
        passer=lambda: fit(mix(room(0.5 * tone(1320, 0.5), 0.5), *((0.7 + index * 0.23, blub(300 + index * 37 % 170)) for index in range(7))), 2.6),
        voices=says(340, 1.35, ("{b l ah b}!", "4"), ("{b l uw, b l uw}!", "2 7"), ("{g l ah g}!", "0>4"),
            ("{b l ih p}!", "9"), ("{uw}!", "0>9>4*1.4"), ("{b aa b}?", "2>9"),
                    change=lambda voice: low(shiver(voice, 17, 0.7), 2200))),
    "chatter": dict(
        instrument="trumpet",
        tap=lambda: trim(animal("{b aa}!", "7*0.5", 330, 1.3), 0.3),
        burst=lambda: mix(pop(360, 1100), (0.02, 0.3 * notes("vibraphone", "G5", tail=0.2))),
        wrong=lambda: raspberry(0.42),
        passer=lambda: fit(notes("whistle", "G5 E5 G5 . A5 G5 E5", 0.22, 0.18, 0.3), 2.8),
        voices=says(340, 1.3, ("{b l aa, b l aa}!", "7 4"), ("Hello!", "4 9"), ("{y ae, d ah}!", "7 2"), ("Oh!", "2>9"), ("Really?", "4 11"), ("Hi!", "9>5"))),
    "saucer": dict(
        instrument="vibraphone",
        tap=lambda: beeps(880, 1320, gap=0.035),
        burst=lambda: mix(tone((500, 1900), 0.16, (1, 0.2), swell(0.16, 0.25)), 0.5 * pop(350, 900)),
        wrong=lambda: warble((760, 520, 170), 0.45),
        passer=lambda: fit(room(0.6 * notes("celesta", "G6 E6 D6 C6 A5 G5", 0.16, 0.3), 0.4), 2.6),
        voices=[lambda: beeps(990, 1320, 1180), lambda: warble((600, 1100, 900), 0.3), lambda: beeps(1480, 990, 1480, 1760, gap=0.05),
                *says(400, 1.5, ("{b iy p, b ow p}!", "9 2"), ("{z ih p}?", "2>11"), ("{n iy, n uw}!", "7 7"), change=lambda voice: shiver(voice, 60, 0.8))]),
}

ENDINGS = {"win_1": "C5 E5 G5 C6 . G5 C6", "win_2": "G4 C5 C5 E5 . D5 G5", "lost_1": "G4 . F#4 . F4 . E4", "lost_2": "C5 A4 . F4 . . D4"}

EFFECTS = {
    "tap_alarm_left": (-2, lambda: again(chime("E5 C5", 0.1, 0.1, 0.15), 2, 0.22)),
    "tap_alarm_right": (-2, lambda: again(chime("G5 E5", 0.1, 0.1, 0.15), 2, 0.22)),
}
for word, game in GAMES.items():
    EFFECTS |= {f"{word}_tap": (-6, game["tap"]), f"{word}_burst": (-3, game["burst"]),
        f"{word}_wrong": (-3, game["wrong"]), f"{word}_passer_loop": (-10, game["passer"])}
    EFFECTS |= {f"{word}_voice_{index}": (-6, voice) for index, voice in enumerate(game["voices"])}
    EFFECTS |= {f"{word}_{name}": (-1, lambda game=game, tune=tune: room(notes(game["instrument"], tune, 0.11, 0.14, 0.5))) for name, tune in ENDINGS.items()}
