"""What is heard among the flying sweets: every weapon blows larger bubbles than the one before."""
from studio import low, mix, room
from waves import air, bell, boing, crumbs, notes, pop, swell, thud, tone


def blow(pitch, bubbles, body):
    """Some bubbles at once, the first the largest."""
    parts = [(0.018 * i, (1 - 0.12 * i) * tone((pitch * (1 + 0.33 * i), pitch * (2.1 + 0.5 * i)), 0.09 + 0.02 * body, (1, 0.12 + 0.05 * body), bell(0.09 + 0.02 * body, 0.004, 4))) for i in range(bubbles)]
    return mix(*parts, 0.16 * body * thud(150 - 8 * body, 0.1), 0.07 * air(1600 + 200 * body, 1400, 0.08))


SHOOTER = {
    "shooter_raspberry": (-4, lambda: low(mix(tone((190, 150, 170), 0.28, (1, 0.7, 0.5, 0.35, 0.2), swell(0.28, 0.3)) * (1 + 0.7 * tone(34, 0.28, shape=1)), 0.2 * air(700, 500, 0.25, swell(0.25))), 2600)),
    "shooter_crunch": (-2, lambda: mix(thud(170, 0.14), 0.9 * crumbs(0.22, 22, 1500), 0.4 * air((2200, 900), 1300, 0.16, bell(0.16)), (0.05, 0.35 * notes("marimba", "G4 C5", 0.06, tail=0.25)))),
    "shooter_snap": (-6, lambda: mix(pop(420, 260, 0.05), 0.6 * crumbs(0.1, 10, 2100, 4), 0.25 * notes("woodblock", "E5", tail=0.08))),
    "shooter_saucer": (0, lambda: room(mix(tone((900, 300, 700, 240), 0.45, (1, 0.35, 0.15), swell(0.45, 0.3)), (0.08, 0.5 * boing(260, 0.5, 18, 0.4)), (0.3, 0.6 * notes("glockenspiel", "G6 E6 C6", 0.05))))),
    "shooter_lost": (1, lambda: room(mix(pop(700, 240, 0.12), 0.8 * air((1800, 500), 1500, 0.45, bell(0.45, 0.01, 4)), (0.1, 0.7 * tone((620, 900, 300), 0.6, (1, 0.2), swell(0.6, 0.3))), (0.62, 0.6 * boing(170, 0.4, 12, 0.3))))),
    "shooter_star": (-2, lambda: notes("glockenspiel", "E6 A6", 0.07, tail=0.4)),
    "shooter_bolt": (0, lambda: room(mix(0.4 * tone((300, 1400), 0.3, (1, 0.3), swell(0.3, 0.8)), (0.08, notes("marimba", "C5 E5 G5 C6", 0.06, tail=0.4)), (0.3, 0.5 * notes("glockenspiel", "C7", tail=0.5))))),
    "shooter_heart": (0, lambda: room(mix(notes("harp", "F5 A5 C6 F6", 0.07, tail=0.6), (0.2, 0.5 * notes("celesta", "A6 C7", 0.08, tail=0.5))))),
}
for index, (pitch, bubbles) in enumerate(((520, 1), (440, 1), (470, 2), (420, 3), (370, 3), (320, 5)), 1):
    SHOOTER[f"shooter_shot_{index}"] = (-11 + index, lambda pitch=pitch, bubbles=bubbles, index=index: blow(pitch, bubbles, index))
