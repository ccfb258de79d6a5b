"""What is heard on the squirrel's track."""
from studio import mix
from waves import air, boing, notes, pop, swell, thud, tone

SQUIRREL = {
    "squirrel_hop": (-5, lambda: mix(tone((420, 880), 0.11, (1, 0.2), swell(0.11, 0.4)), (0.13, 0.7 * thud(240, 0.07, 900)), (0.13, 0.4 * notes("woodblock", "G4", tail=0.06)))),
    "squirrel_fall": (0, lambda: mix(tone((900, 260), 0.5, (1, 0.25), swell(0.5, 0.3)), 0.3 * air((1500, 500), 900, 0.5, swell(0.5)), (0.5, 0.7 * boing(190, 0.4, 13, 0.3)), (0.48, 0.5 * pop(500, 300, 0.06)))),
}
