"""The motors of the boat race and the car race, and what is bumped into."""
from rides import motor, rounded
from runner import puffs
from studio import mix
from waves import air, boing, crumbs, swell

KARTS = {
    "kart_boat_loop": (-9, lambda: mix(puffs(1.2, 12, 130), rounded(1.2, *((t, 0.35 * air((700, 1300, 700), 900, 0.6, swell(0.6, 0.5), seed=round(t * 10) + 1)) for t in (0, 0.3, 0.6, 0.9))))),
    "kart_car_loop": (-9, lambda: mix(motor(176, 1.0, 6), 0.5 * puffs(1.0, 16, 150))),
    "kart_jelly": (-3, lambda: mix(boing(300, 0.5, 12, 0.4), 0.3 * crumbs(0.2, 10, 900))),
}
