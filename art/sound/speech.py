"""The baby's voice: a grown-up's spoken syllables, sung on a given tune through a throat of a child's size."""
import pathlib
import re
import subprocess
import tempfile

import numpy as np
from scipy import signal
from scipy.io import wavfile
from scipy.ndimage import uniform_filter1d

from studio import RATE, fade, high, limit, low

HOME = 330  # Hz of note 0, the baby's speaking voice
THROAT = 1.3  # how much smaller than a grown-up's
SPEED = 0.72  # of the grown-up speaker
LOUDNESS = 0.25  # root mean square: the mouth follows it
VOWELS = set("aa ae ah ao aw ax axr ay eh er ey ih iy ow oy uh uw".split())

SPEAK = """
(voice_cmu_us_slt_arctic_hts)
(set! hts_engine_params (append hts_engine_params (list '("-r" {speed}))))
{words}
(set! u (SynthText "{text}"))
(utt.save.wave u "{folder}/spoken.wav")
(mapcar (lambda (s) (format t "%s %s %s %s\\n" (item.name s) (item.feat s "segment_start") (item.feat s "end")
  (if (item.relation s "SylStructure") (item.feat s "R:SylStructure.parent.syllable_start") "-"))) (utt.relation.items u 'Segment))
"""

SING = """
sound = Read from file: "{folder}/spoken.wav"
length = Get total duration
manipulation = To Manipulation: 0.005, 90, 450
tune = Create PitchTier: "tune", 0, length
{notes}
selectObject: manipulation, tune
Replace pitch tier
time = Create DurationTier: "time", 0, length
{lengths}
selectObject: manipulation, time
Replace duration tier
selectObject: manipulation
sung = Get resynthesis (overlap-add)
Override sampling frequency: {rate}
Save as WAV file: "{folder}/sung.wav"
"""


def speak(text, folder):
    """Writes spoken.wav; returns its syllables, each a list of (sound, start, end). {b aa, b uw} spells a word by its sounds."""
    words = []

    def spelled(match):
        syllables = "".join(f"(({syllable.strip()}) 1)" for syllable in match[1].split(","))
        words.append(f'(lex.add.entry \'("babble{chr(97 + len(words))}" nil ({syllables})))')
        return "babble" + chr(96 + len(words))

    text = re.sub(r"\{(.*?)\}", spelled, text)
    script = pathlib.Path(folder, "speak.scm")
    script.write_text(SPEAK.format(speed=SPEED, words="\n".join(words), text=text, folder=folder))
    output = subprocess.run(["festival", "-b", script], check=True, capture_output=True, text=True).stdout
    syllables = {}
    for line in output.splitlines():
        name, start, end, syllable = line.split()
        if syllable != "-":
            syllables.setdefault(syllable, []).append((name, float(start), float(end)))
    return list(syllables.values())


def sing(text, tune):
    """One note for each syllable, in semitones above the speaking voice: "0 7>3 5*2" slides in the second and holds the third."""
    with tempfile.TemporaryDirectory() as folder:
        syllables = speak(text, folder)
        notes = [note.partition("*") for note in tune.split()]
        if len(notes) != len(syllables):
            sounds = " | ".join(" ".join(name for name, *_ in syllable) for syllable in syllables)
            raise ValueError(f'"{text}" has {len(syllables)} syllables ({sounds}), its tune "{tune}" has {len(notes)} notes')

        points, lengths = [], [(0, THROAT)]
        for syllable, (steps, _, stretch) in zip(syllables, notes):
            start, end = syllable[0][1], syllable[-1][2]
            steps = [float(step) for step in steps.split(">")]
            steps = steps * 2 if len(steps) == 1 else steps
            # A living voice slides into a note from below and sinks a little at its end.
            first, last = start + (end - start) * 0.4, end - 0.03
            points += [(start + 0.01, steps[0] - 1.2), (end - 0.005, steps[-1] - 0.5)]
            points += [(first + (last - first) * index / (len(steps) - 1), step) for index, step in enumerate(steps)]
            for name, begin, finish in syllable:
                if name in VOWELS:
                    factor = THROAT * float(stretch or 1)
                    lengths += [(begin, THROAT), (begin + 0.005, factor), (finish - 0.005, factor), (finish, THROAT)]
        script = pathlib.Path(folder, "sing.praat")
        script.write_text(SING.format(
            folder=folder, rate=round(32000 * THROAT),
            notes="\n".join(f"Add point: {time}, {HOME / THROAT * 2 ** (note / 12)}" for time, note in points),
            lengths="\n".join(f"Add point: {time}, {factor}" for time, factor in lengths)))
        subprocess.run(["praat", "--run", script], check=True, capture_output=True)
        rate, sound = wavfile.read(pathlib.Path(folder, "sung.wav"))
    return signal.resample_poly(sound / 32768, RATE, rate)


def level(sound, loudness=LOUDNESS):
    """Trimmed, with quiet syllables lifted, as loud as the mouth needs it."""
    sound = high(sound, 180)
    sound = low(sound + 1.3 * high(sound, 2200, 1), 11000, 1)  # clear consonants
    loud = np.flatnonzero(np.abs(sound) > 0.02 * np.abs(sound).max())
    sound = sound[max(0, loud[0] - round(0.01 * RATE)):loud[-1] + round(0.06 * RATE)]
    strength = np.sqrt(uniform_filter1d(sound ** 2, round(0.06 * RATE)))
    sound = sound / (strength + 0.15 * strength.max()) ** 0.6
    for _ in range(12):
        sound = limit(sound * loudness / np.sqrt((sound ** 2).mean()), 0.88)
    return fade(sound, 0.004, 0.05)
