"""Plays a written tune: bars, chords and patterns in, a loop out.

A pattern is bars between "|"; the marks in a bar share its time evenly, and the bars go round until the section ends.
    .  rest        -  hold on      *3  (at the end of a bar) the bar three times
    C5 a note      C5+E5  together
    1 3 5 8        steps above the root of the chord of the moment        a b c d  its notes from the lowest up
    x  the chord   >  strummed down        <  strummed up
A drum's pattern: x a stroke, X a strong one, o a soft one.
"""
import functools
import math
import re
import zlib
from dataclasses import dataclass, field

import numpy as np
from scipy.ndimage import uniform_filter1d

import speech
import studio
from waves import INSTRUMENTS, STEPS, pitch

QUALITIES = {"": (0, 4, 7), "m": (0, 3, 7), "7": (0, 4, 7, 10), "m7": (0, 3, 7, 10), "maj7": (0, 4, 7, 11), "6": (0, 4, 7, 9), "m6": (0, 3, 7, 9),
             "sus4": (0, 5, 7), "dim": (0, 3, 6), "add9": (0, 4, 7, 14), "9": (0, 4, 7, 10, 14)}
DRUMS = {"kick": 36, "stick": 37, "snare": 38, "clap": 39, "low_tom": 45, "tom": 47, "high_tom": 50, "hat": 42, "pedal": 44, "open_hat": 46, "crash": 49, "ride": 51,
         "splash": 55, "tambourine": 54, "cowbell": 56, "bongo": 60, "low_bongo": 61, "conga": 63, "low_conga": 64, "timbale": 65, "agogo": 67, "low_agogo": 68,
         "cabasa": 69, "maracas": 70, "whistle": 72, "guiro": 73, "claves": 75, "woodblock": 76, "low_woodblock": 77, "cuica": 79, "triangle": 81, "shaker": 82}
SYLLABLES = {"baby la": "l aa", "baby na": "n aa", "baby doo": "d uw", "baby hey": "hh ey"}
STROKES = {"x": 0.75, "X": 1.0, "o": 0.45}


@dataclass
class Part:
    instrument: str
    music: dict | str  # a pattern for each section; "A2" looks for itself, then for "A"
    volume: float = 0  # dB beside the leading part
    low: str = "C4"  # where its chords begin
    side: float = 0  # -1 left to 1 right
    short: float = 0.95  # how much of its time a note sounds
    up: int = 0  # semitones
    soft: int = 0  # hertz above which it is dampened
    twice: bool = False  # played once on the left and once on the right, which sounds wide


class Drums:
    """drums=pattern, as in Drums(kick="x...x...", snare={"A": "..x...x."})."""

    def __init__(self, kit=0, volume=-4, **beats):
        self.kit, self.volume, self.beats = kit, volume, beats


@dataclass
class Tune:
    tempo: float  # beats a minute
    form: str  # sections in order: "A1 A2 B"
    chords: dict  # one for each bar, or several: "C G,G7 Am F"
    parts: list = field(default_factory=list)
    beats: int = 4  # in a bar
    swing: float = 0.5  # where the second of two short notes falls, 0.5 is straight
    swing_step: float = 0.5  # the short note, in beats
    echo: float = 0.18


def bars(text):
    for bar in text.split("|"):
        *marks, last = bar.split()
        times = int(last[1:]) if last[0] == "*" else 1
        yield from [marks if last[0] == "*" else marks + [last]] * times


def find(music, section):
    return music if isinstance(music, str) else music.get(section, music.get(section[0]))


def chord_tones(name, low):
    """The notes of a chord: by their steps above the root, and in order, as close above low as they go."""
    root, sign, quality, under = re.fullmatch(r"([A-G])([#b]?)([^/]*)(?:/(.*))?", name).groups()
    base = (STEPS[root] + {"#": 1, "b": -1, "": 0}[sign]) % 12
    bottom = home = low + (base - low) % 12
    tones = sorted({low + (base + step - low) % 12 for step in QUALITIES[quality]})
    if under:
        bottom = low + (pitch(under + "0") - low) % 12
    third, fifth = QUALITIES[quality][1:3]
    steps = {"2": 2, "3": third, "4": 5, "5": fifth, "6": 9, "7": 10}
    return {"1": bottom, "8": bottom + 12, **{mark: home + step for mark, step in steps.items()}}, tones


class Player:
    def __init__(self, tune, name):
        self.tune = tune
        self.name = name
        self.beat = 60 / tune.tempo
        self.sections, bar = [], 0
        for section in tune.form.split():
            chords = (tune.chords.get(section) or tune.chords[section[0]]).split()
            self.sections.append((section, bar, chords))
            bar += len(chords)
        self.seconds = bar * tune.beats * self.beat

    def time(self, beats):
        """Seconds at a beat, with the swing of the tune."""
        pair = 2 * self.tune.swing_step
        whole, part = divmod(beats, pair)
        part /= pair
        part = part * 2 * self.tune.swing if part < 0.5 else self.tune.swing + (part - 0.5) * 2 * (1 - self.tune.swing)
        return (whole + part) * pair * self.beat

    def marks(self, music):
        """Every mark of a part: beat, length in beats, the mark, and the chord of the moment."""
        for section, first, chords in self.sections:
            pattern = find(music, section)
            if not pattern:
                continue
            pattern, found = list(bars(pattern)), []
            for index, chord in enumerate(chords):
                marks = pattern[index % len(pattern)]
                shared = chord.split(",")
                for place, mark in enumerate(marks):
                    if mark == "-" and found:
                        found[-1][1] += self.tune.beats / len(marks)
                    else:
                        beat = (first + index + place / len(marks)) * self.tune.beats
                        found.append([beat, self.tune.beats / len(marks), mark, shared[place * len(shared) // len(marks)]])
            yield from (mark for mark in found if mark[2] not in ".-")

    def accent(self, beat):
        return 1.0 if beat % self.tune.beats == 0 else 0.92 if beat % 1 == 0 else 0.82

    def notes(self, part, take=0):
        random = np.random.default_rng(zlib.crc32((self.name + part.instrument).encode()) + take)
        low = pitch(part.low)
        for beat, length, mark, chord in self.marks(part.music):
            start, end = self.time(beat), self.time(beat + length)
            strength = 0.8 * self.accent(beat) * random.uniform(0.94, 1.06)
            start = max(0, start + random.normal(0, 0.002 + 0.004 * part.twice))
            steps, tones = chord_tones(chord, low)
            sounding = (end - start) * part.short
            strength *= 1.06 if length >= 1 else 1  # long notes carry the tune
            if mark in "><":
                strings = tones + [tones[0] + 12]
                for index, tone in enumerate(strings if mark == ">" else strings[:0:-1]):
                    yield start + index * 0.011, sounding, tone + part.up, strength * (1 if mark == ">" else 0.75)
                continue
            if mark == "x":
                pitches = tones
            elif mark in steps:
                pitches = [steps[mark]]
            elif mark in "abcdefgh":
                octave, index = divmod("abcdefgh".index(mark), len(tones))
                pitches = [tones[index] + 12 * octave]
            else:
                pitches = [pitch(note) for note in mark.split("+")]
            for tone in pitches:
                yield start, sounding, tone + part.up, strength

    def strokes(self, drums):
        random = np.random.default_rng(zlib.crc32(self.name.encode()))
        for drum, music in drums.beats.items():
            music = spaced(music) if isinstance(music, str) else {section: spaced(text) for section, text in music.items()}
            for beat, _, mark, _ in self.marks(music):
                yield self.time(beat), 0.2, DRUMS[drum], STROKES[mark] * random.uniform(0.93, 1.0)


def spaced(text):
    """Drum patterns are written without gaps: "x..x" is "x . . x"."""
    return " | ".join(" ".join(" ".join(word) if word[0] != "*" else word for word in bar.split()) for bar in text.split("|"))


def perform(notes, instrument, seconds, take):
    if instrument in SYLLABLES:
        return choir(SYLLABLES[instrument], notes, seconds, take)
    sound = studio.play(notes, INSTRUMENTS[instrument], seconds)
    return studio.high(sound, 60, 4) if instrument == "warm pad" else sound  # half of it lies below what can be heard


def wide(left, right):
    return left.mean(axis=1)[:, None] * [1, 0.35] + right.mean(axis=1)[:, None] * [0.35, 1]


@functools.cache
def sung(syllable, tone, take):
    """The baby holds a note; and the seconds until its vowel is there, which belongs on the beat."""
    voice = speech.sing("{" + syllable + "}!", f"{tone - 68.9 + 12 * math.log2(440 / speech.HOME):.3f}*3", throat=speech.THROAT + 0.12 * take, lowest=None)
    strength = uniform_filter1d(voice ** 2, 480)
    return voice * 0.2 / voice.std(), np.argmax(strength > 0.3 * strength.max()) / studio.RATE


def choir(syllable, notes, seconds, take):
    """The baby as an instrument."""
    voices = []
    for start, length, tone, loudness in notes:
        voice, vowel = sung(syllable, tone, take)
        voices.append((max(0, start - vowel), loudness * studio.fade(studio.fit(voice, vowel + length + 0.02), 0.01, 0.09)))
    voice = studio.fit(studio.mix(*voices), seconds)
    return np.stack([voice, voice], 1)


def render(tune, name):
    player = Player(tune, name)
    tail = 4
    sounds = []
    for part in tune.parts:
        if isinstance(part, Drums):
            sound = studio.play(list(player.strokes(part)), part.kit, player.seconds + tail, drums=True)
        else:
            takes = [perform(list(player.notes(part, take)), part.instrument, player.seconds + tail, take) for take in range(1 + part.twice)]
            sound = wide(*takes) if part.twice else takes[0] * [min(1, 1 - part.side), min(1, 1 + part.side)]
            sound = studio.low(sound, part.soft, 1) if part.soft else sound
        sounds.append(sound * 10 ** ((part.volume - 20 - studio.loudness(sound)[0]) / 20))
    sound = studio.room(studio.mix(*sounds), tune.echo, 1.1)

    # What still rings at the end sounds on at the start.
    length = round(player.seconds * studio.RATE)
    loop, rest = sound[:length], sound[length:]
    loop[:len(rest)] += rest
    loop = loop * 10 ** ((-18 - studio.loudness(loop)[0]) / 20)
    return studio.limit(loop, 0.85)
