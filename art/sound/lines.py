"""What the baby says: name, words, and one note for each syllable (see speech.sing). {b aa, b uw} is babble, spelled by its sounds.

A third thing may do something to the voice, or add what no words can say.
"""
import numpy as np
from scipy.ndimage import uniform_filter1d

from studio import fade, mix
from waves import air, bell, path, pop, swell, tone


def shiver(voice, times=22, depth=0.75):
    """The lips or the whole baby tremble, so many times a second."""
    return voice * (1 - depth * (0.5 + 0.5 * tone(times, len(voice) / 48000, shape=1)))


def gulp(voice, seconds=0.11):
    """The throat closes for a moment, at the quietest place."""
    middle = len(voice) // 8
    cut = middle + np.argmin(uniform_filter1d(voice[middle:-middle] ** 2, 960))
    return mix(fade(voice[:cut], 0, 0.02), (cut / 48000 + seconds, fade(voice[cut:], 0.006, 0)))


def raspberry(seconds=0.75):
    """Tongue out and blow."""
    flaps = (0.5 + 0.5 * tone((44, 38, 41, 30, 26), seconds, shape=1)) ** 3
    return 2.4 * flaps * swell(seconds, 0.3) * (air((500, 420, 300), 500, seconds, 1) + 0.5 * air((1700, 1500, 1100), 900, seconds, 1, seed=2))


LINES = {
    # Short cheerful phrases.
    "phrase_00": ("Hello!", "4*1.3 7>9>6*1.7"),
    "phrase_01": ("Play with me!", "5 2 7>9*1.3"),
    "phrase_02": ("I love you!", "4 7 9>5*1.5"),
    "phrase_03": ("{hh iy, hh iy}, that tickles!", "9 7 4 9 5"),
    "phrase_04": ("Hi there!", "9 5>7*1.3"),
    "phrase_05": ("You are so funny!", "2 4 5 9 5"),
    "phrase_06": ("Again! Again!", "2 7 4 9>7"),
    "phrase_07": ("Let's play!", "4 7>10*1.4"),
    "phrase_08": ("I am hungry!", "5 4 7 2"),
    "phrase_09": ("You are my friend!", "4 4 5 9>7*1.2"),
    "phrase_10": ("Look at me!", "7 4 9>11*1.4"),
    "phrase_11": ("Peek a boo!", "4 4 7>12*1.6"),
    "phrase_12": ("That is fun!", "4 5 9>5*1.3"),
    "phrase_13": ("Hooray!", "2 7>12>9*1.7"),
    "phrase_14": ("Good job!", "4 9>5*1.3"),
    "phrase_15": ("What is that?", "4 2 5>11*1.3"),
    "phrase_16": ("I like you!", "4 7 9>6*1.4"),
    "phrase_17": ("Come with me!", "7 4 7>9*1.3"),
    "phrase_18": ("Dance with me!", "9 5 7>9*1.3"),
    "phrase_19": ("Tickle me!", "7 5 9>7*1.3"),
    "phrase_20": ("So yummy!", "4 9 5"),
    "phrase_21": ("Give me a hug!", "4 4 5 9>6*1.4"),
    "phrase_22": ("{l aa, l aa, l aa}, {l aa, l aa}!", "0 4 7 9 7>6*1.5"),
    "phrase_23": ("One, two, three!", "2 5 9>10*1.4"),
    "phrase_24": ("Bye bye!", "9 5>4*1.4"),
    "phrase_25": ("Where are you?", "2 4 7>12*1.3"),
    "phrase_26": ("Oh, so pretty!", "9>5 4 9 5"),
    "phrase_27": ("You did it!", "4 9 7"),
    "phrase_28": ("Up, up, up!", "2 5 9>11"),
    "phrase_29": ("I am so happy!", "4 5 7 10 7"),

    # Babble: no words, little tunes.
    "babble_00": ("{b aa, b aa}!", "4 7"),
    "babble_01": ("{d aa, d aa, d uw}!", "4 4 9>7*1.3"),
    "babble_02": ("{g uw, g uw, g aa}!", "2 5 7>4*1.3"),
    "babble_03": ("{m aa, m aa, m uw}.", "7 4 2>5*1.2"),
    "babble_04": ("{w aa, w iy}?", "2>7 9>12"),
    "babble_05": ("{b uw, b aa, b uw, b aa}!", "0 4 0 7"),
    "babble_06": ("{n aa, n iy, n uw}!", "9 7 4>2*1.3"),
    "babble_07": ("{d ih, d ih, d aa}!", "7 7 12>9*1.3"),
    "babble_08": ("{b l uw, b l aa}!", "5 9>2*1.3"),
    "babble_09": ("{y aa, y aa, y iy}!", "4 5 9>12"),
    "babble_10": ("{g aa, b uw, d aa}!", "7 2 5>7"),
    "babble_11": ("{aa, g uw}.", "5>9*1.4 4>2*1.3"),
    "babble_12": ("{t uw, t uw, t uw}!", "0 4 7>9"),
    "babble_13": ("{p ih, p aa, p uw}!", "9 7 4"),
    "babble_14": ("{l aa, l ih, l uw}!", "4 9 7>5*1.3"),
    "babble_15": ("{b aa, d uw, b iy, d uw}!", "7 5 9 5"),
    "babble_16": ("{w uw, w aa}!", "0>5 9>4*1.5"),
    "babble_17": ("{m iy, m aa, m ow}?", "4 5 7>11"),
    "babble_18": ("{g iy, g aa, g iy}!", "9 5 9"),
    "babble_19": ("{n y aa, n y aa, n y uw}!", "7 7 4>9*1.2"),
    "babble_20": ("{d uw, b iy, d uw, b iy, d aa}!", "4 7 4 7 11>9"),
    "babble_21": ("{hh ow, b aa}!", "2>7*1.3 9>7"),
    "babble_22": ("{b ih, b ow}.", "9 4>2*1.3"),
    "babble_23": ("{k uw, k uw}!", "9 5"),
    "babble_24": ("{d aa, l iy, d uw}!", "2 7 5>9*1.2"),
    "babble_25": ("{aa, b aa, b aa, b aa}!", "4 7 5 4"),
    "babble_26": ("{uw, w aa, w aa}?", "7 4>7 9>12"),
    "babble_27": ("{t aa, k aa, t aa}!", "5 9 5"),
    "babble_28": ("{m aa, n uw, m aa, n aa}!", "4 7 9 4>2"),
    "babble_29": ("{b uw, l uw, b uw, l uw}!", "0 5 4 9>7"),

    # Laughs.
    "laugh_0": ("{hh iy, hh iy, hh iy}!", "9 7 5"),
    "laugh_1": ("{hh aa, hh aa, hh aa, hh aa}!", "7 9 7 4"),
    "laugh_2": ("{hh iy, hh iy, hh iy, hh iy, hh iy}!", "5 7 9 11 7"),
    "laugh_3": ("{hh eh, hh eh, hh iy}!", "4 7 11>9"),
    "laugh_4": ("{aa, hh aa, hh aa, hh aa}!", "12>9*1.3 9 7 5"),
    "laugh_5": ("{t iy, hh iy, hh iy, hh iy}!", "9 12 10 7"),

    # Moments.
    "uhoh": ("{ah}! {ow}.", "9*0.8 4>3*1.5", gulp),
    "yay_0": ("{y ey}!", "4>12>9*2.4"),
    "yay_1": ("{y ih, p iy}!", "5 9>14>11*1.8"),
    "whee": ("{w iy}!", "2>14>7*3.2"),
    "wow": ("{w aw}!", "0>10>3*2"),
    "ooh": ("{uw}!", "2>9>6*2.4"),
    "aww": ("{aa, ow}!", "9>7*1.4 5>2*1.6"),
    "oops": ("{uw p s}!", "10>5*1.3"),
    "hmm": ("{hh m ah m}?", "0>-2>5*1.4"),
    "huh": ("{hh ah}?", "2>10*1.6"),
    "tada": ("{t ah, d aa}!", "4 9>11>9*2.2"),
    "no_no": ("No no no!", "5 4 2"),
    "nom_nom": ("{n aa m, n aa m, n aa m}!", "4 2 5"),
    "mmm_yummy": ("{m ah m}, yummy!", "2>7>4*1.6 9 5"),
    "yawn_0": ("{aa, aw}.", "0>7>9*3 7>0>-5*3", lambda voice: mix(voice, (len(voice) / 48000 - 0.4, 0.25 * air((1300, 700), 700, 0.9, swell(0.9))))),
    "yawn_1": ("{hh aa, ow}.", "2>9*3.5 5>-4*2.5"),
    "sneeze_0": ("{aa}, {aa}, {ch uw}!", "0>4*1.3 4>9*1.5 14>4*1.3", lambda voice: mix(voice, (len(voice) / 48000 - 0.36, 0.5 * air((4200, 2600, 1500), 2600, 0.45, bell(0.45, 0.02, 5))))),
    "sneeze_1": ("{hh eh, hh eh, ch iy}!", "2 7 14>7"),
    "kiss": ("{m w aa}!", "5>10>4*1.7", lambda voice: mix(0.7 * pop(900, 2400, 0.05), 0.4 * air((1500, 3800), 1500, 0.06, swell(0.06, 0.7)), (0.05, voice))),
    "hiccup": ("{hh ih p}! {ow}.", "4>15 7>4*1.3"),
    "snore": ("{hh ao ng}, {sh uw}.", "-5>-2*2 0>-5*2", lambda voice: voice * (1 - path((0.8, 0.8, 0, 0, 0), len(voice) / 48000) * (0.5 + 0.5 * tone(26, len(voice) / 48000, shape=1)))),
    "brrr": ("{b er}!", "2>5>0*3", shiver),
    "raspberry": ("{hh iy, hh iy, hh iy}!", "9 7 5", lambda voice: mix(raspberry(), (0.8, voice))),
    "sing_0": ("{l aa, l aa, l iy, l uw, l aa}!", "0 4 7 9 7*2.2"),
    "sing_1": ("{d uw, d uw, d aa, d iy, d aa}!", "7 5 4 2 0*2.2"),
    "sing_2": ("{n aa, n aa, n aa, n aa}!", "4 4 9 7*2.2"),

    # For players who cannot read.
    "ready": ("Ready?", "4 9>12"),
    "go": ("Go!", "7>9*1.4"),
    "well_done": ("Well done!", "5 9>7*1.4"),
    "bravo": ("Bravo!", "7 9>7*1.3"),
    "super": ("Super!", "9*1.2 5"),
    "try_again": ("Try again!", "5 4 9>7*1.3"),
    "oh_no": ("Oh no!", "9 5>3*1.4"),
    "your_turn": ("Your turn!", "4 9>7*1.3"),
    "found_it": ("There you are!", "4 7 12>7*1.4"),
    "faster": ("Faster! Faster!", "7 5 9 7"),
    "jump": ("Jump!", "7>9*1.2"),
    "look_out": ("Look out!", "9 12>7*1.3"),
    "thank_you": ("Thank you!", "9*1.2 5>7*1.3"),
    "good_night": ("Good night!", "7 4>0*1.7"),
    "new_thing": ("Oh! A surprise!", "2>9*1.3 4 5 12>7*1.4"),

    # What the lesson of the colour blocks says while it shows it.
    "blocks_up": ("Move up!", "4 7>12"),
    "blocks_click": ("Click!", "7>10"),
    "blocks_left": ("Long left move!", "4*0.7 9*0.9 5*0.7"),
    "blocks_right": ("Long right move!", "4*0.7 9*0.8 5*0.7"),
    "blocks_down": ("Long down move!", "9*0.7 5>2*0.8 4*0.7"),
    "blocks_collect": ("Collect three and more!", "4*0.8 7*0.8 12*0.9 7*0.8 9>7"),
    "blocks_equal": ("Equal colors!", "9*0.7 5*0.7 7*0.8 4*0.8"),
    "blocks_diagonal": ("Diagonally right!", "2 4 5 7 9 12>9"),
    "blocks_try": ("Now you try!", "4*0.8 7*0.8 9>12"),
}

# One word alone is clearest on an even note.
LINES |= {f"number_{index + 1}": (word + "!", " ".join(["0"] * (1 + (word == "Seven"))) if word != "Four" else "0>-2*1.3") for index, word in enumerate("One Two Three Four Five Six Seven Eight Nine Ten".split())}
LINES |= {f"colour_{word}": (word.capitalize() + "!", notes) for word, notes in {
    "red": "7", "blue": "7", "green": "7", "yellow": "9 7", "orange": "9 7", "pink": "7", "purple": "9 7"}.items()}
