"""The baby's voice: a grown-up's spoken syllables, sung on a given tune through a throat of a child's size."""
import pathlib
import re
import subprocess
import tempfile
import zlib

import numpy as np
from scipy import signal
from scipy.io import wavfile
from scipy.ndimage import gaussian_filter1d, uniform_filter1d

from studio import RATE, fade, high, limit, low, trim

HOME = 330  # Hz of note 0, the baby's speaking voice
THROAT = 1.3  # how much smaller than a grown-up's
SPEED = 0.68  # of the grown-up speaker
DRAWL = 1.15  # how much a small child holds its vowels
LOUDNESS = 0.22  # root mean square: the mouth follows it
STEP = 0.005  # seconds between two points of a tune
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
random_initializeWithSeedUnsafelyButPredictably (1)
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


def melody(syllables, notes, seed):
    """The tune as a living voice sings it, in semitones every STEP of the spoken time."""
    points, held = [], np.zeros(round(syllables[-1][-1][2] / STEP) + 20)
    for syllable, (steps, _, stretch) in zip(syllables, notes):
        start, end = syllable[0][1], syllable[-1][2]
        steps = [float(step) for step in steps.split(">")]
        steps = steps * 2 if len(steps) == 1 else steps
        # It slides into a note from below and sinks a little at its end.
        first, last = start + (end - start) * 0.4, end - 0.03
        points += [(start + 0.01, steps[0] - 1.2), *((first + (last - first) * index / (len(steps) - 1), step) for index, step in enumerate(steps)), (end - 0.005, steps[-1] - 0.5)]
        if (end - start) * float(stretch or 1) > 0.45:
            held[round((start + end) / 2 / STEP):round(end / STEP)] = float(stretch or 1)
    times = np.arange(len(held)) * STEP
    tune = gaussian_filter1d(np.interp(times, *zip(*points)), 3)
    waver = gaussian_filter1d(np.random.default_rng(seed).standard_normal(len(times)), 10)
    trill = 0.3 * gaussian_filter1d(np.minimum(held, 1), 8) * np.sin(2 * np.pi * 5.6 * np.cumsum(np.maximum(held, 1)) * STEP)
    return times, tune + 0.18 * waver / waver.std() + trill


def sing(text, tune, home=HOME, throat=THROAT, lowest=80):
    """One note for each syllable, in semitones above the speaking voice: "0 7>3 5*2" slides in the second and holds the third.
    Below the lowest pitch, in Hz, there is only rumble."""
    with tempfile.TemporaryDirectory() as folder:
        syllables = speak(text, folder)
        notes = [note.partition("*") for note in tune.split()]
        if len(notes) != len(syllables):
            sounds = " | ".join(" ".join(name for name, *_ in syllable) for syllable in syllables)
            raise ValueError(f'"{text}" has {len(syllables)} syllables ({sounds}), its tune "{tune}" has {len(notes)} notes')

        lengths = [(0, throat)]
        for syllable, (_, _, stretch) in zip(syllables, notes):
            for name, begin, finish in syllable:
                if name in VOWELS:
                    factor = throat * DRAWL * float(stretch or 1)
                    lengths += [(begin, throat), (begin + 0.005, factor), (finish - 0.005, factor), (finish, throat)]
        script = pathlib.Path(folder, "sing.praat")
        script.write_text(SING.format(
            folder=folder, rate=round(32000 * throat),
            notes="\n".join(f"Add point: {time:.4f}, {home / throat * 2 ** (note / 12):.3f}" for time, note in zip(*melody(syllables, notes, zlib.crc32(text.encode())))),
            lengths="\n".join(f"Add point: {time}, {factor}" for time, factor in lengths)))
        subprocess.run(["praat", "--run", script], check=True, capture_output=True)
        rate, sound = wavfile.read(pathlib.Path(folder, "sung.wav"))
    sound = signal.resample_poly(sound / 32768, RATE, rate)
    sound = sound[round(syllables[0][0][1] * RATE):]
    return soften(trim(high(sound, lowest, 4) if lowest else sound, 0.015))


def soften(sound):
    """The highest overtones of a small voice are breath, not a buzz."""
    bright = high(sound, 4500, 4)
    strength = np.sqrt(np.maximum(uniform_filter1d(bright ** 2, 480), 0))
    breath = high(np.random.default_rng(1).standard_normal(len(sound)), 4500, 4)
    return sound - 0.6 * bright + 0.7 * breath / breath.std() * strength


def level(sound, loudness=LOUDNESS):
    """With quiet syllables lifted, as loud as the mouth needs it."""
    sound = high(sound, 180)
    sound = low(sound + 1.3 * high(sound, 2200, 1), 11000, 1)  # clear consonants
    strength = np.sqrt(np.maximum(uniform_filter1d(sound ** 2 + 6 * high(sound, 5000, 4) ** 2, round(0.06 * RATE)), 0))
    sound = sound / (strength + 0.15 * strength.max()) ** 0.5
    sharp = high(sound, 5000, 4)
    hiss = np.sqrt(np.maximum(uniform_filter1d(sharp ** 2, 960), 0))
    sound = sound - sharp * (1 - np.minimum(1, 0.2 * sound.std() / np.maximum(hiss, 1e-9)))  # no s louder than a vowel
    for _ in range(12):
        sound = limit(sound * loudness / np.sqrt((sound ** 2).mean()), 0.82)
    return fade(sound, 0.004, 0.05)
