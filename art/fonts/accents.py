"""Letters that the round face lacks (Czech, Polish, Turkish, Vietnamese ...), put together from its own letters and accents."""
import unicodedata

from fontTools.pens.recordingPen import DecomposingRecordingPen
from fontTools.pens.transformPen import TransformPen
from fontTools.pens.ttGlyphPen import TTGlyphPen

LETTERS = [*range(0x100, 0x180), *range(0x218, 0x21C), *range(0x1EA0, 0x1EFA), 0x1A0, 0x1A1, 0x1AF, 0x1B0]
GRAVE, HOOK, HORN, DOT_BELOW, CEDILLA, OGONEK = "\u0300", "\u0309", "\u031b", "\u0323", "\u0327", "\u0328"


class Maker:
    def __init__(self, font):
        self.font = font
        self.drawn = font.getGlyphSet()
        self.names = dict(font.getBestCmap())
        self.anchors, self.marks = {}, {}
        for lookup in font["GPOS"].table.LookupList.Lookup:
            if lookup.LookupType == 4:
                for table in lookup.SubTable:
                    for name, record in zip(table.MarkCoverage.glyphs, table.MarkArray.MarkRecord):
                        self.marks[name] = record.Class, record.MarkAnchor.XCoordinate, record.MarkAnchor.YCoordinate
                    for name, record in zip(table.BaseCoverage.glyphs, table.BaseArray.BaseRecord):
                        self.anchors[name] = record.BaseAnchor

    def box(self, name):
        glyph = self.font["glyf"][name]
        return glyph.xMin, glyph.yMin, glyph.xMax, glyph.yMax

    def place(self, base, mark):
        """The place that the font itself names for an accent, else a fitting one."""
        kind, x, y = self.marks.get(mark, (None, 0, 0))
        anchor = self.anchors[base][kind] if kind is not None and base in self.anchors else None
        if anchor:
            return anchor.XCoordinate - x, anchor.YCoordinate - y
        if mark in ("uni0327", "uni0328"):
            return self.centred(base, mark, 1, high=45)
        return self.centred(base, mark, 1, low=self.box(base)[3] + 30)

    def centred(self, base, piece, size, low=None, high=None):
        """Above the line 'low' or below the line 'high', in the middle of the letter."""
        left, _, right, _ = self.box(base)
        piece_left, piece_low, piece_right, piece_high = self.box(piece)
        x = (left + right - (piece_left + piece_right) * size) / 2
        return x, low - piece_low * size if low is not None else high - piece_high * size

    def add(self, letter, parts, width):
        """Each part is a glyph, where it goes, its size, and how many of its outlines are taken."""
        pen = TTGlyphPen(None)
        for name, (x, y), size, *outlines in parts:
            outline = DecomposingRecordingPen(self.drawn)
            self.drawn[name].draw(outline)
            ends = [i + 1 for i, (step, _) in enumerate(outline.value) if step == "closePath"]
            outline.value = outline.value[:ends[outlines[0] - 1] if outlines else None]
            outline.replay(TransformPen(pen, (size, 0, 0, size, x, y)))
        name = f"uni{ord(letter):04X}"
        glyph = pen.glyph()
        glyph.recalcBounds(self.font["glyf"])
        self.font["glyf"][name] = glyph
        self.font["hmtx"][name] = round(width), glyph.xMin
        for table in self.font["cmap"].tables:
            if table.isUnicode():
                table.cmap[ord(letter)] = name


def accented(maker, letter):
    """The parts of a letter and its width, or nothing when the face has no such letter."""
    plain, *marks = unicodedata.normalize("NFD", letter)
    base = maker.names.get(ord(plain))
    if not base or not marks:
        return None
    above = [mark for mark in marks if mark not in (HORN, DOT_BELOW, CEDILLA, OGONEK)]
    if above and plain == "i":
        base = "dotlessi"
    left, low, right, high = maker.box(base)
    width = maker.font["hmtx"][base][0]
    parts = [(base, (0, 0), 1)]
    stacked = False
    for mark in marks:
        if letter in "ďťľĽ":
            quote = maker.box("quoteright")
            parts.append(("quoteright", (right + 20 - quote[0] * 0.8, 716 - quote[3] * 0.8), 0.8))
            width += 105
        elif letter == "ģ":
            parts.append(("quoteleft", maker.centred(base, "quoteleft", 0.75, low=high + 30), 0.75))
        elif letter in "ĢķĶļĻņŅŗŖșȘțȚ":
            parts.append(("comma", maker.centred(base, "comma", 0.75, high=min(low, 0) - 30), 0.75))
        elif mark == DOT_BELOW:
            parts.append(("uni0307", maker.centred(base, "uni0307", 0.9, high=min(low, 0) - 40), 0.9))
        elif mark == HORN:
            quote = maker.box("quoteright")
            parts.append(("quoteright", (right - 45 - quote[0] * 0.8, high + 60 - quote[3] * 0.8), 0.8))
            width += 50
        elif mark == HOOK:
            x, y = maker.centred(base, "question", 0.4, low=high - 30)
            x, y = (x + 175, y + 110) if stacked else (x, y)
            for aside, up in (-14, 0), (14, 0), (0, -14), (0, 14):  # as bold as the other accents
                parts.append(("question", (x + aside, y + up), 0.4, 1))
        elif ord(mark) not in maker.names:
            return None
        else:
            accent = maker.names[ord(mark)]
            x, y = maker.place(base, accent)
            aside = -130 if mark == GRAVE else 235
            parts.append((accent, (x + aside, y + 200) if stacked else (x, y), 0.85 if stacked else 1))
        stacked = stacked or mark in above
    return parts, width


def add_accented_letters(font):
    maker = Maker(font)
    for letter in map(chr, LETTERS):
        if ord(letter) not in maker.names and (made := accented(maker, letter)):
            maker.add(letter, *made)
    for letter, plain in ("Đ", "D"), ("đ", "d"):
        left, _, right, high = maker.box(plain)
        bar_left, bar_low, bar_right, bar_high = maker.box("hyphen")
        x, y = (left - bar_left - 55, high / 2) if letter == "Đ" else (right - bar_right * 0.8 + 65, high * 0.8)
        if ord(letter) not in maker.names:
            maker.add(letter, [(plain, (0, 0), 1), ("hyphen", (x, y - (bar_low + bar_high) * 0.4), 0.8)], maker.font["hmtx"][plain][0])
