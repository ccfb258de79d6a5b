"""Where things lie."""
from pathlib import Path

ART = Path(__file__).resolve().parents[1]
CONTENT = ART.parent / "content"
FONT = ART / "fonts" / "source" / "Fredoka-SemiBold.ttf"
