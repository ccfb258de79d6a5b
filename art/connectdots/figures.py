"""The figures of connect-the-dots: where their dots lie, which of them are joined, and how the finished thing is coloured.

A figure lies within 4.2 units to each side of its middle. `lines` are strokes from dot to dot; where no single path could draw them all, some
lines have to be run twice. `parts` are painted from back to front: a colour and the dots of an area, or an outline of its own.
"""
import math
from itertools import combinations

WORLDS = {1: [], 2: [], 3: []}


class Figure:
    def __init__(self, world, name, dots, lines, parts, face=None, extras=()):
        self.name, self.parts, self.face, self.extras = name, parts, face, extras
        self.dots = {}
        for dot in dots.split(";"):
            letter, x, y = dot.split()
            self.dots[letter] = (float(x), float(y))
        self.runs = {}
        for stroke in lines.split():
            for a, b in zip(stroke, stroke[1:]):
                self.runs[min(a, b), max(a, b)] = 1
        self._double()
        WORLDS[world].append(self)

    @property
    def picture(self):
        return self.name.replace(" ", "_")

    @property
    def passes(self):
        return sum(self.runs.values())

    def path(self):
        """The dots of a path that runs all lines. It goes round in circles, and each circle is put in where it began."""
        left, open_, way = dict(self.runs), [(self._odd() or list(self.dots))[0]], []
        while open_:
            line = next((line for line, times in left.items() if times and open_[-1] in line), None)
            if line:
                left[line] -= 1
                open_.append(line[line[0] == open_[-1]])
            else:
                way.append(open_.pop())
        return way

    def _odd(self):
        return [dot for dot in self.dots if sum(times for line, times in self.runs.items() if dot in line) % 2]

    def _way(self, start, end):
        """The shortest way between two dots, as lines."""
        known, open_ = {start: []}, [start]
        while open_:
            here = open_.pop(0)
            if here == end:
                return known[here]
            for line in self.runs:
                if here in line:
                    there = line[line[0] == here]
                    if there not in known:
                        known[there] = known[here] + [line]
                        open_.append(there)
        raise ValueError(f"{self.name}: no way from {start} to {end}")

    def _double(self):
        """Doubles as few lines as it takes until at most two dots have an odd number of them."""
        for dot in self.dots:
            self._way(next(iter(self.dots)), dot)
        while len(odd := self._odd()) > 2:
            way = min((self._way(a, b) for a, b in combinations(odd, 2)), key=len)
            for line in way:
                self.runs[line] += 1 if self.runs[line] == 1 else -1


def ngon(letters, radius, start=90.0, x=0.0, y=0.0, squash=1.0):
    """Dots on a circle, as text."""
    step = 360 / len(letters)
    places = [(math.radians(start - i * step), letter) for i, letter in enumerate(letters)]
    return ";".join(f"{letter} {x + radius * math.cos(a):.2f} {y + radius * math.sin(a) * squash:.2f}" for a, letter in places)


RED, ORANGE, YELLOW, GREEN, BLUE, VIOLET, PINK = "#F2545F", "#FF9A3C", "#FFC93C", "#4CC46C", "#4A93F0", "#8E63E0", "#F76D9C"
SKY, MINT, CREAM, BROWN, ROSE, LILAC, SAND, GREY, WHITE, LEAF = "#9BD7F2", "#A6E8C8", "#FFF3DC", "#A9693F", "#FFB8CF", "#CDB8F5", "#F3CE94", "#B4C3D6", "#FBFCFF", "#7ED491"

# The meadow: from three lines to twelve, each run once.

Figure(1, "pizza", "a -3.4 2.6;b 3.4 2.6;c 0 -3.6", "abca", [(YELLOW, "abc")], (0, 0.9, 1.3),
       [("stroke", "#DB8F4C", [(-3.3, 2.6), (3.3, 2.6)], 0.9), ("circle", RED, 0.42, -1.75, 1.35), ("circle", RED, 0.42, 1.8, 1.3), ("circle", RED, 0.4, 0.1, -1.2)])
Figure(1, "kite", "a 0 3.9;b 2.8 1;c 0 -3.5;d -2.8 1", "abcda", [(RED, "abcd")], (0, 0.9, 1.3),
       [("area", YELLOW, [(0, 3.9), (2.8, 1), (0, 1)]), ("area", BLUE, [(0, -3.5), (-2.8, 1), (0, 1)]), ("area", GREEN, [(0, -3.5), (2.8, 1), (0, 1)])])
Figure(1, "star", ngon("abcde", 4.0, y=-0.3), "acebda", [], (0, -0.25, 1.6), [("star", YELLOW, 4.0, 0, -0.3)])
Figure(1, "house", "a -2.6 -3.6;b 2.6 -3.6;c 2.6 0.4;d -2.6 0.4;e 0 3.7", "abcda dec", [(CREAM, "abcd"), (RED, "dec")], None,
       [("box", BLUE, 1.3, 2.2, -0.9, -2.5), ("box", SKY, 1.2, 1.2, 1.2, -1.1), ("circle", YELLOW, 0.5, 0, 1.6)])
Figure(1, "letter", "a -3.9 2.5;b 3.9 2.5;c 3.9 -2.7;d -3.9 -2.7;e 0 -0.3", "abcda aeb", [("#FFE3EC", "abcd"), (ROSE, "aeb")], None, [("heart", RED, 0.85, 0, -0.2)])
Figure(1, "heart", "a 0 -3.6;b -3.8 0.6;c -2.2 3.2;d 0 1.7;e 2.2 3.2;f 3.8 0.6", "abcdefa", [(PINK, "abcdef")], (0, -0.1, 1.7))
Figure(1, "fish", "a -4.1 0;b -1 2.6;c 1.9 0;d -1 -2.6;e 4.1 2.3;f 4.1 -2.3", "abcda cefc", [(RED, "cef"), (ORANGE, "abcd")], (-1.6, 0.1, 1.4))
Figure(1, "boat", "a -3.9 -1.3;b 0 -1.3;c 3.9 -1.3;d 2.3 -3.5;e -2.3 -3.5;f 0 3.8", "abcdea bfc", [(YELLOW, "bfc"), (RED, "acde")], None,
       [("stroke", BROWN, [(0, -1.3), (0, 3.9)], 0.28), ("area", WHITE, [(-0.3, -0.8), (-0.3, 2.6), (-2.9, -0.8)]), ("circle", CREAM, 0.36, -1.3, -2.4), ("circle", CREAM, 0.36, 0, -2.4), ("circle", CREAM, 0.36, 1.3, -2.4)])
Figure(1, "crown", "a -3.4 -2.8;b 3.4 -2.8;c 3.9 2.2;d 1.8 0;e 0 3.4;f -1.8 0;g -3.9 2.2", "abcdefga", [(YELLOW, "abcdefg")], (0, -0.8, 1.3),
       [("circle", RED, 0.42, 0, 3.3), ("circle", BLUE, 0.42, -3.8, 2.3), ("circle", GREEN, 0.42, 3.8, 2.3)])
Figure(1, "ice cream", "a 0 -3.9;b -1.9 0;c 1.9 0;d -2.4 2.1;e 0 3.8;f 2.4 2.1", "abca bdefc", [(SAND, "abc"), (PINK, "bdefc")], (0, 1.5, 1.3), [("circle", RED, 0.45, 0, 3.9)])
Figure(1, "cat", "a -3.1 3.6;b -1.3 2.1;c 1.3 2.1;d 3.1 3.6;e 3.7 -0.5;f 1.7 -3.2;g -1.7 -3.2;h -3.7 -0.5", "abcdefgha", [(ORANGE, "abcdefgh")], (0, -0.4, 2.0),
       [("area", ROSE, [(-2.7, 2.7), (-1.6, 1.8), (-2.9, 1.1)]), ("area", ROSE, [(2.7, 2.7), (1.6, 1.8), (2.9, 1.1)])])
Figure(1, "car", "a -4.1 -1.9;b -4.1 0.3;c -2.3 0.5;d -1.2 2.6;e 1.4 2.6;f 2.5 0.5;g 4.1 0.2;h 4.1 -1.9", "abcdefgha cf", [(RED, "abcdefgh")], None,
       [("area", SKY, [(-1.8, 0.6), (-0.95, 2.1), (-0.1, 2.1), (-0.1, 0.6)]), ("area", SKY, [(0.3, 0.6), (0.3, 2.1), (1.15, 2.1), (1.9, 0.6)]), ("circle", "#5B4A66", 0.95, -2.2, -2),
        ("circle", "#5B4A66", 0.95, 2.2, -2), ("circle", YELLOW, 0.45, -2.2, -2), ("circle", YELLOW, 0.45, 2.2, -2), ("circle", YELLOW, 0.3, 3.7, -0.5)])
Figure(1, "mushroom", "a -3.8 0;b -2.6 2.6;c 0 3.8;d 2.6 2.6;e 3.8 0;f 1.3 0;g -1.3 0;h -1.5 -3.5;i 1.5 -3.5", "abcdefga ghif", [(CREAM, "ghif"), (RED, "abcdefg")], (0, -1.6, 1.2),
       [("circle", WHITE, 0.6, 0, 2.3), ("circle", WHITE, 0.45, -2.1, 1.2), ("circle", WHITE, 0.45, 2.1, 1.2)])
Figure(1, "rocket", "a 0 4;b -1.6 1.4;c -1.6 -1.8;d 1.6 -1.8;e 1.6 1.4;f -3.4 -3.5;g 3.4 -3.5", "abcdea be bfc egd", [(RED, "bfc"), (RED, "egd"), (WHITE, "bcde"), (RED, "abe")], None,
       [("circle", YELLOW, 0.85, 0, 0), ("circle", SKY, 0.6, 0, 0), ("area", ORANGE, [(-0.9, -2), (0.9, -2), (0, -3.9)])])
Figure(1, "fir", "a 0 4;b 2.1 0.9;c 3.6 -2.2;d 0.9 -2.2;e 0.9 -3.9;f -0.9 -3.9;g -0.9 -2.2;h -3.6 -2.2;i -2.1 0.9", "abcdghia defg", [(BROWN, "defg"), (GREEN, "abchi")], (0, -0.5, 1.4),
       [("circle", RED, 0.3, -1.7, -1.5), ("circle", YELLOW, 0.3, 1.8, -1.4), ("circle", PINK, 0.28, 0.2, 1.9), ("star", YELLOW, 0.75, 0, 4.0)])
Figure(1, "butterfly", "a 0 0.2;b -3.9 3.4;c -4.1 0.3;d 3.9 3.4;e 4.1 0.3;f -3.3 -3.2;g -1 -3.4;h 3.3 -3.2;i 1 -3.4", "abcadea afgahia",
       [(VIOLET, "abc"), (VIOLET, "ade"), (PINK, "afg"), (PINK, "ahi")], None,
       [("circle", YELLOW, 0.5, -2.9, 1.5), ("circle", YELLOW, 0.5, 2.9, 1.5), ("circle", CREAM, 0.35, -1.6, -2.4), ("circle", CREAM, 0.35, 1.6, -2.4), ("stroke", "#5B4A86", [(0, -1.6), (0, 1.5)], 0.8),
        ("circle", "#5B4A86", 0.75, 0, 1.9), ("eyes", 0, 1.95, 0.9)])

# The beach: longer ways, and the first lines to be run twice.

Figure(2, "gem", "a -2 3.2;b 2 3.2;c 4 0.8;d 0 -3.7;e -4 0.8;f 0 0.8", "abcdea efc", [(SKY, "abcde"), ("#6FC0EE", "ecd")], (0, -0.4, 1.4),
       [("area", WHITE, [(-1.8, 2.9), (-0.2, 2.9), (-1, 1.1)])])
Figure(2, "shirt", "a -1.2 3.3;b 0 2.3;c 1.2 3.3;d 4.1 1.6;e 3.1 -0.6;f 2 0.2;g 2 -3.6;h -2 -3.6;i -2 0.2;j -3.1 -0.6;k -4.1 1.6", "abcdefghijka", [(BLUE, "abcdefghijk")], None,
       [("star", YELLOW, 1.35, 0, -1)])
Figure(2, "carrot", "a 0 -3.9;b -2.1 1.1;c 0 1.9;d 2.1 1.1;e -1.9 3.9;f 0 4;g 1.9 3.9", "abcda ec cg fc", [(ORANGE, "abcd")], (0, 0.2, 1.3),
       [("stroke", GREEN, [(0, 1.9), (-1.7, 3.7)], 0.75), ("stroke", GREEN, [(0, 1.9), (1.7, 3.7)], 0.75), ("stroke", LEAF, [(0, 1.9), (0, 3.8)], 0.75)])
Figure(2, "cup", "a -3.3 2.4;b 1.7 2.4;c 1.3 -3.2;d -2.9 -3.2;e 3.9 1.5;f 3.7 -1.2;g 1.5 -1.6", "abgcda befg", [(GREEN, "abcd")], (-0.8, -0.3, 1.6),
       [("stroke", GREEN, [(1.6, 1.7), (3.5, 1.4), (3.4, -1), (1.5, -1.5)], 0.65), ("ellipse", BROWN, 2.3, 0.42, -0.8, 2.35)])
Figure(2, "apple", "a 0 2.2;b 1.8 3;c 3.8 1;d 2.7 -2.6;e 0 -3.4;f -2.7 -2.6;g -3.8 1;h -1.8 3;i 0.5 4.1", "abcdefgha ai", [(RED, "abcdefgh")], (0, -0.3, 1.9),
       [("stroke", BROWN, [(0, 2.2), (0.4, 4)], 0.4), ("ellipse", GREEN, 0.9, 0.42, 1.4, 3.9)])
Figure(2, "umbrella", "a 0 3.9;b 4.1 0.7;c 1.5 0.1;d -1.5 0.1;e -4.1 0.7;f 0 -3.2;g 1.6 -3.6", "abcdea ca ad fg af", [(PINK, "abcde")], None,
       [("area", YELLOW, [(0, 3.9), (1.5, 0.1), (-1.5, 0.1)]), ("stroke", BROWN, [(0, 0), (0, -3.2), (0.7, -3.8), (1.5, -3.4)], 0.34)])
Figure(2, "duck", "a -3.9 1.4;b -2.9 3.2;c -0.9 3.4;d 0 1.7;e -0.4 0;f 3.9 0.8;g 3.1 -2.3;h 0.6 -3.5;i -2.3 -2.6;j -2.9 -0.2;k -2.5 1.4", "abcdefghijka kb", [(YELLOW, "bcdefghijk"), (ORANGE, "abk")], None,
       [("eyes", -1.5, 2.2, 1.1), ("ellipse", "#FFB02E", 1.3, 0.85, 1.1, -1.4)])
Figure(2, "whale", "a -4 -0.6;b -2.8 1.6;c 0 2;d 2 0;e 2.9 1.5;f 1.9 3.3;g 4 2.9;h 4.1 0.6;i 2.5 -2.4;j -1.6 -3", "abcdefghija", [(BLUE, "abcdefghij")], (-1.9, -0.5, 1.5),
       [("circle", SKY, 0.3, -0.9, 3.1), ("circle", SKY, 0.25, -0.2, 3.7), ("circle", SKY, 0.25, -1.7, 3.7)])
Figure(2, "turtle", "a -1.9 -1.5;b -2.4 0.8;c 0 2.5;d 2.4 0.8;e 1.9 -1.5;f 4.1 1.6;g 4 -0.5;h -2.4 -3.4;i -0.7 -3.4;j 0.7 -3.4;k 2.4 -3.4;l 0 0.3", "abcdea bl ld dfge ahi ia ejke",
       [(LEAF, "dfge"), (LEAF, "ahi"), (LEAF, "ejk"), (GREEN, "abcde")], None, [("eyes", 3.2, 0.9, 0.9), ("circle", "#8ADE9B", 0.6, 0, 0.9), ("circle", "#8ADE9B", 0.45, -1.2, -0.3), ("circle", "#8ADE9B", 0.45, 1.2, -0.3)])
Figure(2, "cake", "a -3.8 -3.4;b 3.8 -3.4;c 3.8 -0.8;d 2.3 -0.8;e -2.3 -0.8;f -3.8 -0.8;g -2.3 1.6;h 0 1.6;i 2.3 1.6;j 0 3.6", "abcdefa eghid hj", [(ROSE, "abcf"), (CREAM, "egid")], (0, 0.4, 1.2),
       [("stroke", BLUE, [(0, 1.6), (0, 3.1)], 0.4), ("ellipse", ORANGE, 0.32, 0.5, 0, 3.7), ("circle", RED, 0.36, -2.4, -2.1), ("circle", YELLOW, 0.36, -0.8, -2.1), ("circle", GREEN, 0.36, 0.8, -2.1), ("circle", BLUE, 0.36, 2.4, -2.1)])
Figure(2, "bunny", "a -2.6 0;b -2.9 3.9;c -1.2 3.6;d -0.7 1.1;e 0.7 1.1;f 1.2 3.6;g 2.9 3.9;h 2.6 0;i 2.4 -2.6;j 0 -3.8;k -2.4 -2.6", "abcdefghijka da he", [("#F3DCE9", "abcdefghijk")], (0, -1.3, 1.8),
       [("area", PINK, [(-2.35, 3.2), (-1.65, 3), (-1.3, 1.3), (-2.2, 0.9)]), ("area", PINK, [(2.35, 3.2), (1.65, 3), (1.3, 1.3), (2.2, 0.9)])])
Figure(2, "snail", ngon("abcdef", 2.5, x=0.8, y=0.7) + ";g 4.1 -3.3;h -3.3 -3.3;i -4.1 0.3;j -2.7 0.3", "abcdefa cghije", [(SAND, "cghijed"), (VIOLET, "abcdef")], None,
       [("ring", LILAC, 1.5, 0.42, 0.8, 0.7), ("circle", LILAC, 0.45, 0.8, 0.7), ("stroke", SAND, [(-3.9, 0.2), (-4, 1.7)], 0.4), ("stroke", SAND, [(-2.9, 0.2), (-2.7, 1.7)], 0.4), ("eyes", -3.35, 1.75, 1.5)])
Figure(2, "plane", "a -4.1 0.3;b -2.2 1.2;c -0.4 1.2;d -1.4 3.7;e 0.6 3.7;f 1.6 1.2;g 3 1.2;h 3.9 3;i 4.1 -0.3;j 1.7 -0.6;k 0.7 -3.4;l -1.3 -3.4;m -0.3 -0.8;n -2.4 -0.8", "abcdefghijklmna cf mj",
       [(SKY, "cdef"), (SKY, "mjkl"), (WHITE, "abcfgijmn"), (RED, "ghi")], None, [("circle", BLUE, 0.3, -1.9, 0.4), ("circle", BLUE, 0.3, -0.7, 0.4), ("circle", BLUE, 0.3, 0.5, 0.4), ("circle", BLUE, 0.3, 1.7, 0.4)])
Figure(2, "strawberry", "a 0 -3.9;b -2.5 -1.4;c -3.3 1.5;d -1.5 1.2;e 0 2.1;f 1.5 1.2;g 3.3 1.5;h 2.5 -1.4;i -1.9 3.3;j 1.9 3.3", "abcdefgha ci id fjg ie ej",
       [(RED, "abcegh"), (GREEN, "cide"), (GREEN, "gjfe"), (LEAF, "dief"), (LEAF, "djef")], (0, -0.6, 1.6), [])
Figure(2, "owl", "a -3 3.8;b 0 2.3;c 3 3.8;d 3.5 0.4;e 2.9 -2.6;f 1 -3.7;g -1 -3.7;h -2.9 -2.6;i -3.5 0.4;j 0 0.3", "abcdefghia ij jd bj",
       [(VIOLET, "abcdefghi"), (LILAC, "ijdefgh")], None, [("circle", WHITE, 1.1, -1.35, 1.3), ("circle", WHITE, 1.1, 1.35, 1.3), ("eyes", 0, 1.3, 2.6), ("area", ORANGE, [(-0.45, 0.8), (0.45, 0.8), (0, -0.1)])])
Figure(2, "castle", "a -3.9 -3.6;b -3.9 1;c -2.7 3.9;d -1.5 1;e -1.5 -0.4;f 1.5 -0.4;g 1.5 1;h 2.7 3.9;i 3.9 1;j 3.9 -3.6;k 0.9 -3.6;l 0 -1.6;m -0.9 -3.6", "abcdefghijklma bd gi",
       [(SAND, "abdefgij"), (PINK, "bcd"), (PINK, "ghi"), (BROWN, "klm")], None, [("box", SKY, 0.8, 1.1, -2.7, -0.8), ("box", SKY, 0.8, 1.1, 2.7, -0.8)])

# The stars: up to thirty lines, and dots that count.

Figure(3, "sun", ngon("abcdefgh", 2.2) + ";" + ngon("ijklmnop", 4.0, 67.5), "abcdefgha ai ib bj jc ck kd dl le em mf fn ng go oh hp pa",
       [(ORANGE, "aibjckdlemfngohp"), (YELLOW, "abcdefgh")], (0, 0, 2.2))
Figure(3, "lighthouse", "a -1.9 -3.8;b 1.9 -3.8;c 1.5 -1.7;d -1.5 -1.7;e 1.2 0.4;f -1.2 0.4;g 1 2.3;h -1 2.3;i 0 3.9;j 4 3;k 4 1.2;l -4 3;m -4 1.2", "abcda ce fd ef eg fh gh hig gj jk ke hl lm mf",
       [("#FFF0A8", "gjke"), ("#FFF0A8", "hlmf"), (RED, "abcd"), (WHITE, "dcef"), (YELLOW, "efhg"), (RED, "hig")], None)
Figure(3, "present", "a -3.6 -3.7;b -0.8 -3.7;c 0.8 -3.7;d 3.6 -3.7;e 3.6 0.6;f 0.8 0.6;g -0.8 0.6;h -3.6 0.6;i -3.2 3.2;j -1.2 3.7;k 1.2 3.7;l 3.2 3.2", "abcdefgha bg cf gijg flkf",
       [(BLUE, "adeh"), (YELLOW, "bcfg"), (YELLOW, "gij"), (YELLOW, "fkl")], None)
Figure(3, "robot", "a -2.2 0.9;b -2.2 3.4;c 2.2 3.4;d 2.2 0.9;e 0 0.9;f -2.4 -0.4;g 0 -0.4;h 2.4 -0.4;i 2.4 -3;j 0.9 -3;k -0.9 -3;l -2.4 -3;m -4.1 0.4;n -4.1 -2;o 4.1 0.4;p 4.1 -2", "abcdea eg fghijklf fm mn nl ho op pi",
       [(GREY, "fmnl"), (GREY, "hopi"), (MINT, "fhil"), (SKY, "abcd")], (0, 2.0, 1.4), [("circle", RED, 0.35, -1, -1.5), ("circle", YELLOW, 0.35, 0, -1.5), ("circle", GREEN, 0.35, 1, -1.5)])
Figure(3, "truck", "a -4.1 -2.2;b -4.1 2.6;c 0.9 2.6;d 0.9 -2.2;e 0.9 1;f 2.8 1;g 4.1 -0.6;h 4.1 -2.2;i -2.9 -3.7;j -1.5 -3.7;k 1.9 -3.7;l 3.3 -3.7;m -0.5 -2.2;n 2.6 -0.6", "abcedma efghd fn ng aijm dklh",
       [(ORANGE, "abcd"), (BLUE, "defgh")], None, [("area", SKY, [(1.4, 0.6), (2.6, 0.6), (3.6, -0.6), (1.4, -0.6)]), ("circle", "#5B4A66", 0.95, -2.2, -2.8), ("circle", "#5B4A66", 0.95, 2.6, -2.8), ("circle", YELLOW, 0.42, -2.2, -2.8), ("circle", YELLOW, 0.42, 2.6, -2.8)])
Figure(3, "dino", "a -4 2.6;b -2.9 3.8;c -1 3.3;d -0.9 1.2;e 0.9 1.9;f 2.4 0.5;g 4.1 1.5;h 3 -1.8;i 2.2 -3.7;j 0.8 -3.7;k 0.6 -2.2;l -0.8 -2.2;m -1 -3.7;n -2.4 -3.7;o -2.5 -0.6;p -2.4 1.4;q -3.9 1.1", "abcdefghijklmnopqa pc do fh",
       [(GREEN, "abcdefghijklmnopq")], None, [("eyes", -2.3, 2.7, 1.0), ("circle", LEAF, 0.4, 0.6, 0.4), ("circle", LEAF, 0.35, 1.8, -0.7), ("circle", LEAF, 0.32, -0.7, -0.5)])
Figure(3, "crab", "a -2.2 -0.1;b 0 1;c 2.2 -0.1;d 1.5 -2.1;e -1.5 -2.1;f -3.4 0.9;g -4.1 2.6;h -2.9 3.9;i -1.7 2.4;j 3.4 0.9;k 4.1 2.6;l 2.9 3.9;m 1.7 2.4;n -3.9 -1;o -3.5 -3.2;p 3.9 -1;q 3.5 -3.2", "abcdea af fghif cj jklmj an ne eo cp pd dq",
       [(RED, "fghi"), (RED, "jklm"), (RED, "abcde")], (0, -0.6, 1.4), [("stroke", RED, [(-2, -0.1), (-3.4, 1)], 0.5), ("stroke", RED, [(2, -0.1), (3.4, 1)], 0.5), ("stroke", RED, [(-1.8, -0.8), (-3.8, -1)], 0.42), ("stroke", RED, [(1.8, -0.8), (3.8, -1)], 0.42),
        ("stroke", RED, [(-1.3, -1.8), (-3.4, -3.1)], 0.42), ("stroke", RED, [(1.3, -1.8), (3.4, -3.1)], 0.42)])
Figure(3, "windmill", "a -1.5 -3.9;b 1.5 -3.9;c 0.75 -0.6;d -0.75 -0.6;e 0 1.9;f -2.7 4;g -1.2 4.1;h 2.7 4;i 3.6 2.7;j 3.9 0.1;k 3.2 -1.4;l -3.2 -1.4;m -3.9 0.1", "abcda ce ed efge ehie ejke elme",
       [(BROWN, "abcd"), (RED, "ced"), (YELLOW, "efg"), (PINK, "ehi"), (BLUE, "ejk"), (GREEN, "elm")], None, [("circle", WHITE, 0.45, 0, 1.9), ("box", SKY, 0.8, 0.9, 0, -2)])
Figure(3, "train", "a -4 -2;b -4 2.6;c -1.4 2.6;d -1.4 0.8;e 0.4 0.8;f 0.4 2.8;g 1.9 2.8;h 1.9 0.8;i 3.4 0.8;j 3.4 -2;k -1.4 -2;l 1 -2;m -3.4 -3.7;n -2 -3.7;o -0.5 -3.7;p 0.7 -3.7;q 2 -3.7;r 3.2 -3.7", "abcdefghijlka dk amnk ko op pl lqrj",
       [(GREEN, "dijk"), (BLUE, "abck"), (YELLOW, "efgh")], None, [("box", SKY, 1.3, 1.3, -2.7, 0.9), ("circle", RED, 0.9, -2.7, -2.8), ("circle", RED, 0.75, 0.1, -2.9), ("circle", RED, 0.75, 2.6, -2.9), ("circle", CREAM, 0.35, -2.7, -2.8), ("circle", CREAM, 0.3, 0.1, -2.9), ("circle", CREAM, 0.3, 2.6, -2.9)])
Figure(3, "elephant", "a -1.4 2.9;b 1 3.3;c 3.3 2;d 3.9 -0.2;e 3.4 -3.6;f 1.9 -3.6;g 1.7 -1.9;h 0.2 -1.9;i 0 -3.6;j -1.5 -3.6;k -1.6 -1.2;l -2.9 -0.6;m -2.85 -3;n -4.15 -3;o -4.1 1.2;p -3.1 2.7;q 0.9 0.4;r -0.6 -0.1", "abcdefghijklmnopa aq qr ra po lo",
       [("#9DB4E0", "abcdefghijklmnop"), ("#B9CBEF", "aqr")], None, [("eyes", -2.7, 1.5, 1.0), ("ellipse", ROSE, 0.55, 0.9, -0.45, 1.0)])
Figure(3, "ship", "a -4.1 -0.8;b 0 -1.2;c 4.1 -0.8;d 2.8 -3.6;e -2.8 -3.6;f 0 3.9;g -2.6 0;h -2.1 2.4;i 2.6 0;j 2.1 2.4;k 0 2.6;l 0 0.1;m 1.7 3.9", "abcdea bl lk kf fm mk lg gh hk li ij jk",
       [(BROWN, "abcde"), (WHITE, "lghk"), (WHITE, "lijk"), (RED, "fmk")], None, [("stroke", "#8A5430", [(0, -1.2), (0, 3.9)], 0.26), ("circle", YELLOW, 0.35, -1.7, -2.3), ("circle", YELLOW, 0.35, 0, -2.4), ("circle", YELLOW, 0.35, 1.7, -2.3), ("heart", PINK, 0.6, -1.3, 1.3), ("heart", PINK, 0.6, 1.3, 1.3)])
Figure(3, "flower", ngon("abcdef", 1.35, y=1) + ";" + ngon("ghijkl", 3.0, 60, y=1) + ";m 0 -4;n -2.9 -2.9;o 2.9 -2.9;p 0 -2.6", "abcdefa ag gb bh hc ci id dj je ek kf fl la dp pm pn nm po om",
       [(PINK, "agbhcidjekfl"), (YELLOW, "abcdef"), (GREEN, "pnm"), (GREEN, "pom")], (0, 1, 1.3), [("stroke", GREEN, [(0, -0.5), (0, -3.8)], 0.4)])
Figure(3, "helicopter", "a -3.6 -0.4;b -2.6 1.7;c -0.6 2.2;d 1 1.2;e 2.9 1.1;f 4.1 2.7;g 4.1 -0.2;h 1 -0.6;i -0.4 -1.9;j -2.6 -1.9;k -0.6 3.6;l -4.1 3.6;m 2.4 3.6;n -3.4 -3.6;o -1.6 -3.6;p 0.6 -3.6;q -1.6 0.2", "abcde ef fg gh hija ck lk km jn no op pi bq qc qj",
       [(YELLOW, "abcdhij"), (ORANGE, "degh"), (RED, "efg")], None, [("area", SKY, [(-3.2, -0.3), (-2.4, 1.3), (-1.2, 1.5), (-1.2, -0.3)]), ("stroke", GREY, [(-4, 3.6), (2.4, 3.6)], 0.36), ("stroke", GREY, [(-0.6, 2.2), (-0.6, 3.6)], 0.3), ("stroke", GREY, [(-3.4, -3.6), (0.6, -3.6)], 0.36),
        ("stroke", GREY, [(-2.5, -1.9), (-2.6, -3.6)], 0.28), ("stroke", GREY, [(-0.5, -1.9), (-0.4, -3.6)], 0.28)])
Figure(3, "snowflake", ngon("abcdef", 1.5) + ";" + ngon("ghijkl", 4.0) + ";" + ngon("mnopqr", 3.1, 60), "abcdefa ag bh ci dj ek fl am mb bn nc co od dp pe eq qf fr ra",
       [("#D6F1FF", "ambncodpeqfr"), (SKY, "abcdef")], (0, 0, 1.4), [("stroke", SKY, [(1.5 * math.sin(math.radians(60 * i)), 1.5 * math.cos(math.radians(60 * i))), (3.9 * math.sin(math.radians(60 * i)), 3.9 * math.cos(math.radians(60 * i)))], 0.42) for i in range(6)])
Figure(3, "unicorn", "a -3.9 -0.3;b -3.5 1.4;c -2 2.6;d -2.6 4.1;e -0.7 3.1;f 0.5 3.9;g 0.9 2.4;h 2.3 2.5;i 2.1 0.9;j 3.6 0.4;k 2.9 -1.3;l 4 -2.3;m 3.4 -3.8;n -0.6 -3.8;o -0.5 -1.3;p -1.9 -1.1;q -3 -1.7", "abcdefghijklmnopqa ce eg gi ik km",
       [(PINK, "eghijklm"), (VIOLET, "gik"), (WHITE, "abceikmnopq"), (YELLOW, "cde")], None, [("area", PINK, [(0.9, 2.4), (2.3, 2.5), (2.1, 0.9), (0.7, 1.2)]), ("area", VIOLET, [(2.1, 0.9), (3.6, 0.4), (2.9, -1.3), (1.6, -0.5)]), ("area", SKY, [(2.9, -1.3), (4, -2.3), (3.4, -3.8), (2.2, -2.4)]),
        ("eyes", -1.7, 1.3, 1.1), ("circle", ROSE, 0.28, -3.3, -0.4)])
Figure(3, "fair wheel", ngon("abcdefgh", 3.2, y=0.6) + ";j -2 -3.9;k 2 -3.9;" + ngon("lmnopqrs", 1.75, 67.5, y=0.6), "abcdefgha pj jk ko al lb bm mc cn nd do oe ep pf fq qg gr rh hs sa",
       [(LILAC, "abcdefgh"), (CREAM, "lmnopqrs")], (0, 0.6, 1.5), [("stroke", BROWN, [(-1.9, -3.8), (-0.9, -1.9)], 0.4), ("stroke", BROWN, [(1.9, -3.8), (0.9, -1.9)], 0.4), ("stroke", BROWN, [(-2, -3.8), (2, -3.8)], 0.4)]
       + [("circle", (RED, YELLOW, GREEN, BLUE)[i % 4], 0.55, 3.2 * math.sin(math.tau * i / 8), 0.6 + 3.2 * math.cos(math.tau * i / 8)) for i in range(8)])

for world in WORLDS.values():
    world.sort(key=lambda figure: figure.passes)


def aside(dot, line):
    """How far a dot lies from a line between two others."""
    (x, y), (ax, ay), (bx, by) = dot, *line
    part = max(0, min(1, ((x - ax) * (bx - ax) + (y - ay) * (by - ay)) / ((bx - ax) ** 2 + (by - ay) ** 2)))
    return math.dist(dot, (ax + part * (bx - ax), ay + part * (by - ay)))


if __name__ == "__main__":
    for number, world in WORLDS.items():
        print(number, len(world), "; ".join(f"{f.name} {f.passes}" + (f" ({sum(t - 1 for t in f.runs.values())} twice)" if f.passes > len(f.runs) else "") for f in world))
        for f in world:
            near = min(math.dist(p, q) for p, q in combinations(f.dots.values(), 2))
            wide = max(max(abs(x), abs(y)) for x, y in f.dots.values())
            if near < 1.25 or wide > 4.2:
                print("  ", f.name, "nearest", round(near, 2), "widest", wide)
            for a, b in f.runs:
                for dot, at in f.dots.items():
                    if dot not in (a, b) and aside(at, (f.dots[a], f.dots[b])) < 0.72:
                        print("  ", f.name, a + b, "runs over", dot, round(aside(at, (f.dots[a], f.dots[b])), 2))
