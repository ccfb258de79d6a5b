"""All movements of the baby: name: Clip."""
from moves.actions import ACTIONS, TOUCH
from moves.dances import DANCE
from moves.games import GAME
from moves.idle import IDLE, LISTEN
from moves.talk import TALK

CLIPS = IDLE | LISTEN | TALK | {f"action_{i}": clip for i, clip in ACTIONS.items()} | TOUCH | DANCE | GAME
