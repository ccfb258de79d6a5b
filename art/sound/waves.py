"""Plain sounds that effects are put together from. Times in seconds, pitches in hertz or as notes ("C5")."""
import re

import numpy as np
from scipy import signal

from studio import RATE, fade, fit, low, mix, play

INSTRUMENTS = {
    "piano": 0, "celesta": 8, "glockenspiel": 9, "music box": 10, "vibraphone": 11, "marimba": 12, "xylophone": 13, "bells": 14, "dulcimer": 15,
    "organ": 16, "reed organ": 20, "accordion": 21, "harmonica": 22, "ukulele": 24, "steel guitar": 25, "jazz guitar": 26, "clean guitar": 27,
    "muted guitar": 28, "rock guitar": 29, "upright bass": 32, "finger bass": 33, "fretless bass": 35, "synth bass": 38, "pizzicato": 45,
    "harp": 46, "timpani": 47, "strings": 48, "soft strings": 49, "choir": 52, "trumpet": 56, "trombone": 57, "tuba": 58, "horns": 60, "muted trumpet": 59, "brass": 61,
    "alto sax": 65, "tenor sax": 66, "bassoon": 70, "clarinet": 71, "piccolo": 72, "flute": 73, "recorder": 74, "pan flute": 75, "whistle": 78, "ocarina": 79,
    "warm pad": 89, "banjo": 105, "koto": 107, "kalimba": 108, "steel drums": 114, "woodblock": 115, "taiko": 116, "tom": 117,
}
STEPS = {"C": 0, "D": 2, "E": 4, "F": 5, "G": 7, "A": 9, "B": 11}


def pitch(note):
    """Number of a note: "C4" is 60, "F#4" and "Gb4" are 66."""
    letter, sign, octave = re.fullmatch(r"([A-G])([#b]?)(-?\d)", note).groups()
    return STEPS[letter] + {"#": 1, "b": -1, "": 0}[sign] + 12 * (int(octave) + 1)


def notes(instrument, tune, gap=0.1, length=None, tail=0.6, strength=0.8):
    """Notes one after the other, "C5 E5+G5 . C6": + sounds together, a dot rests."""
    chords = tune.split()
    played = [(index * gap, length or gap, pitch(note), strength)
              for index, chord in enumerate(chords) if chord != "." for note in chord.split("+")]
    return fade(play(played, INSTRUMENTS[instrument], len(chords) * gap + tail).mean(axis=1) * 3, 0, 0.6 * tail)


def drum(number, strokes=1, gap=0.2, strength=0.8, tail=0.4):
    """A drum or rattle of the sound font, by its General MIDI number."""
    return play([(index * gap, 0.1, number, strength) for index in range(strokes)], 0, strokes * gap + tail, drums=True).mean(axis=1) * 3


def path(points, seconds):
    """A value that moves through the points in even steps."""
    points = np.atleast_1d(points).astype(float)
    return np.interp(np.linspace(0, 1, round(seconds * RATE)), np.linspace(0, 1, len(points)), points) if len(points) > 1 else np.full(round(seconds * RATE), points[0])


def bell(seconds, attack=0.004, sharp=5.0):
    """Loudness of a thing that is struck: there at once, then dying away."""
    time = np.arange(round(seconds * RATE)) / RATE
    return np.minimum(1, time / attack) * np.exp(-sharp * time / seconds) * np.minimum(1, (seconds - time) / 0.01)


def swell(seconds, peak=0.4):
    """Loudness of a thing that passes by."""
    time = np.linspace(0, 1, round(seconds * RATE))
    return np.sin(np.pi * time ** (np.log(0.5) / np.log(peak))) ** 2


def tone(pitches, seconds, overtones=(1,), shape=None):
    """A round tone that glides through the pitches; overtones are their strengths from the first on."""
    turns = 2 * np.pi * np.cumsum(np.exp(path(np.log(pitches), seconds))) / RATE
    wave = sum(strength * np.sin(turns * (index + 1)) for index, strength in enumerate(overtones))
    return wave * (bell(seconds) if shape is None else shape)


def air(pitches, width, seconds, shape=None, seed=1):
    """Blowing air around pitches that may move; width in hertz."""
    count = round(seconds * RATE)
    random = np.random.default_rng(seed).standard_normal((2, count + 4800))
    slow = signal.sosfilt(signal.butter(2, width / 2, "low", fs=RATE, output="sos"), random)[:, 4800:]
    turns = 2 * np.pi * np.cumsum(np.exp(path(np.log(pitches), seconds))) / RATE
    wave = slow[0] * np.cos(turns) + slow[1] * np.sin(turns)
    return wave / np.sqrt((wave ** 2).mean()) * 0.35 * (bell(seconds) if shape is None else shape)


def pop(start, end, seconds=0.07):
    """A lip or a cork: a quick slide and a breath of air."""
    return mix(tone((start, end, end), seconds, (1, 0.15), bell(seconds, 0.002, 4)), 0.25 * air(end * 2.5, end, 0.02))


def boing(pitch, seconds, wobble=14, depth=0.25):
    """A ruler on the edge of a table, or a spring."""
    time = np.arange(round(seconds * RATE)) / RATE
    bend = 1 + depth * np.sin(2 * np.pi * wobble * time * (1 + time / seconds * 0.6)) * np.exp(-2 * time / seconds)
    turns = 2 * np.pi * np.cumsum(pitch * bend * (1 + 0.25 * time / seconds)) / RATE
    return (np.sin(turns) + 0.45 * np.sin(2 * turns) + 0.2 * np.sin(3 * turns) + 0.1 * np.sin(5 * turns)) * bell(seconds, 0.003, 3.5)


def thud(pitch, seconds=0.2, softness=500):
    """Something soft lands."""
    return mix(tone((pitch * 1.8, pitch, pitch * 0.8), seconds), 0.7 * low(air(softness, softness, seconds * 0.5), softness * 2))


def crumbs(seconds, count, pitch, seed=1):
    """Many small clicks close together: crunching, rattling, sparks."""
    random = np.random.default_rng(seed)
    times = np.sort(random.random(count)) * seconds
    return fit(mix(*((time, random.uniform(0.3, 1) * tone(pitch * random.uniform(0.6, 1.6), 0.025, (1, 0.4), bell(0.025, 0.001))) for time in times)), seconds + 0.03)


def again(sound, times, gap, fade=1.0, faster=1.0):
    """The same sound several times, each perhaps softer and sooner."""
    start, parts = 0.0, []
    for index in range(times):
        parts.append((start, sound * fade ** index))
        start += gap * faster ** index
    return mix(*parts)
