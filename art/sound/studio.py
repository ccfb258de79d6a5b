"""What every sound here is made with: instruments, filters, a room, levels, files.

Sounds are arrays of samples from -1 to 1: one row for mono, two columns for stereo.
"""
import pathlib
import subprocess
import tempfile

import numpy as np
from scipy import signal
from scipy.io import wavfile
from scipy.ndimage import maximum_filter1d, uniform_filter1d

RATE = 48000
SOUND_FONT = "/usr/share/sounds/sf2/FluidR3_GM.sf2"
CONTENT = pathlib.Path(__file__).parents[2] / "content"
TICKS = 16000  # a second, in a score


def number(value):
    """A whole number as scores write it: seven bits a byte, the highest first."""
    text = bytes([value & 127])
    while value := value >> 7:
        text = bytes([value & 127 | 128]) + text
    return text


def play(notes, program, seconds, drums=False):
    """Notes (start, length, pitch, loudness from 0 to 1) on an instrument of the sound font, in stereo."""
    channel = 9 if drums else 0
    events = [(0, 0, bytes([0xC0 | channel, program]))]
    for start, length, pitch, loudness in notes:
        velocity = max(1, min(127, round(loudness * 127)))
        events.append((round(start * TICKS), 2, bytes([0x90 | channel, pitch, velocity])))
        events.append((round((start + length) * TICKS), 1, bytes([0x80 | channel, pitch, 0])))
    events.append((round((seconds + 0.1) * TICKS), 3, b"\xff\x2f\x00"))
    track, now = b"\x00\xff\x51\x03" + (1000000).to_bytes(3, "big"), 0
    for time, _, message in sorted(events):
        track += number(time - now) + message
        now = time
    header = b"MThd" + bytes([0, 0, 0, 6, 0, 0, 0, 1]) + TICKS.to_bytes(2, "big")
    with tempfile.TemporaryDirectory() as folder:
        score, sound = pathlib.Path(folder, "score.mid"), pathlib.Path(folder, "sound.raw")
        score.write_bytes(header + b"MTrk" + len(track).to_bytes(4, "big") + track)
        subprocess.run(["fluidsynth", "-niq", "-R0", "-C0", "-g0.6", f"-r{RATE}", "-Traw", "-Ofloat", f"-F{sound}", SOUND_FONT, score],
                       check=True, capture_output=True)
        return fit(np.fromfile(sound, np.float32).reshape(-1, 2).astype(float), seconds)


def fit(sound, seconds):
    """Cut, or made longer with silence."""
    length = round(seconds * RATE)
    return np.concatenate([sound[:length], np.zeros((max(0, length - len(sound)), *sound.shape[1:]))])


def mix(*sounds):
    """Together; a pair (seconds, sound) starts later."""
    placed = [(round(item[0] * RATE), item[1]) if isinstance(item, tuple) else (0, item) for item in sounds]
    result = np.zeros((max(start + len(sound) for start, sound in placed), *placed[0][1].shape[1:]))
    for start, sound in placed:
        result[start:start + len(sound)] += sound
    return result


def fade(sound, start=0.002, end=0.02):
    """Soft edges, in seconds."""
    sound = sound.copy()
    for length, part in (start, sound), (end, sound[::-1]):
        count = min(len(sound), round(length * RATE))
        ramp = np.sin(np.linspace(0, np.pi / 2, count)) ** 2
        part[:count] *= ramp if sound.ndim == 1 else ramp[:, None]
    return sound


def trim(sound, quiet=0.012):
    """Without the silence before and after."""
    strength = np.abs(sound) if sound.ndim == 1 else np.abs(sound).max(axis=1)
    heard = np.flatnonzero(strength > quiet * strength.max())
    return sound[max(0, heard[0] - 48):heard[-1] + 1]


def low(sound, pitch, order=2):
    return signal.sosfilt(signal.butter(order, pitch, "low", fs=RATE, output="sos"), sound, axis=0)


def high(sound, pitch, order=2):
    return signal.sosfilt(signal.butter(order, pitch, "high", fs=RATE, output="sos"), sound, axis=0)


def room(sound, amount=0.15, seconds=0.8, seed=1):
    """A small wooden room around a sound; longer by its echo."""
    count = round(seconds * RATE)
    time = np.arange(count) / RATE
    noise = np.random.default_rng(seed).standard_normal((count, 2))
    echo = noise * np.exp(-6.9 * time / seconds)[:, None] * np.minimum(1, time / 0.012)[:, None]
    echo = high(low(echo, 5500, 1), 250)
    echo /= np.sqrt((echo ** 2).sum(axis=0))
    source = sound if sound.ndim == 2 else np.stack([sound, sound], 1)
    wet = np.stack([signal.fftconvolve(source[:, side], echo[:, side]) for side in (0, 1)], 1) * amount
    wet = wet if sound.ndim == 2 else wet.mean(axis=1)
    return mix(sound, wet)


def weigh(sound):
    """As the ear hears it: less bass, more treble (ITU-R BS.1770)."""
    shelf = [[1.53512485958697, -2.69169618940638, 1.19839281085285, 1, -1.69065929318241, 0.73248077421585]]
    cut = [[1, -2, 1, 1, -1.99004745483398, 0.99007225036621]]
    return signal.sosfilt(np.concatenate([shelf, cut]), sound, axis=0)


def loudness(sound, window=0.4):
    """(whole, loudest moment) in LUFS."""
    power = weigh(sound) ** 2
    power = 2 * power if power.ndim == 1 else power.sum(axis=1)  # one channel comes from both speakers
    count = min(len(power), round(window * RATE))
    blocks = signal.fftconvolve(power, np.full(count, 1 / count))[count - 1:len(power):max(1, count // 4)]
    level = -0.691 + 10 * np.log10(np.maximum(blocks, 1e-12))
    loud = level > -70
    if not loud.any():
        return -99, -99
    gate = -0.691 + 10 * np.log10(blocks[loud].mean()) - 10
    return -0.691 + 10 * np.log10(blocks[level > gate].mean()), level.max()


def limit(sound, ceiling=0.9):
    """Peaks bend instead of breaking: gain falls softly a moment before each and returns slowly."""
    peak = np.abs(sound) if sound.ndim == 1 else np.abs(sound).max(axis=1)
    ahead = round(0.003 * RATE)
    need = np.minimum(1, ceiling / np.maximum(maximum_filter1d(peak, 2 * ahead + 1), 1e-9))
    keep = np.exp(-1 / (0.06 * RATE))
    # The slow return is a recursion; every 16th sample is enough for it.
    coarse = need[:len(need) // 16 * 16].reshape(-1, 16).min(axis=1) if len(need) >= 16 else need
    gain, held = np.empty_like(coarse), 1.0
    for index, value in enumerate(coarse):
        held = min(value, 1 - (1 - held) * keep ** 16)
        gain[index] = held
    gain = np.minimum(need, np.interp(np.arange(len(need)), np.arange(len(gain)) * 16 + 8, gain))
    gain = uniform_filter1d(gain, ahead)
    return sound * (gain if sound.ndim == 1 else gain[:, None])


def save(sound, name, quality=4.0):
    """Writes content/<name>.ogg, the same bytes each time."""
    path = CONTENT / (name + ".ogg")
    path.parent.mkdir(parents=True, exist_ok=True)
    with tempfile.NamedTemporaryFile(suffix=".wav") as file:
        wavfile.write(file.name, RATE, np.round(np.clip(sound, -1, 1) * 32767).astype(np.int16))
        subprocess.run(["oggenc", "-Q", "--serial", "1", "-q", str(quality), "-o", path, file.name], check=True)
    print(f"{name:36}{len(sound) / RATE:7.2f} s{path.stat().st_size / 1024:7.0f} KB\n", end="", flush=True)
