"""All movements of the baby: name: Clip. Those of single games lie in packs, which only these games load."""
import importlib
import pathlib
from moves.actions import ACTIONS, TOUCH
from moves.dances import DANCE
from moves.games import GAME
from moves.idle import IDLE, LISTEN
from moves.talk import TALK

CLIPS = IDLE | LISTEN | TALK | {f"action_{i}": clip for i, clip in ACTIONS.items()} | TOUCH | DANCE | GAME
PACKS = {f.stem: importlib.import_module(f"packs.{f.stem}").CLIPS for f in sorted(pathlib.Path(__file__).with_name("packs").glob("*.py"))}
