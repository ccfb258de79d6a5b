"""The runner's models in a picture's scene."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from toybox.model import game_thing  # noqa: E402


def thing(model, name):
    """One thing of a model, with all that hangs on it."""
    return game_thing(f"models/runner/{model}.glb", name)
