"""Advertising: the game's own pictures in content/pictures/adverts, and six invented apps for the workbench's server in stage/server/pictures."""
import math
import sys
import tempfile
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parents[1]))
from PIL import Image, ImageDraw, ImageFilter, ImageFont
from toybox import *
from toybox.picture import gradient

SAMPLES = "../stage/server/pictures"
INK = COLOURS["ink"]


def picture_of(width, height, scale=1.25):
    """What the camera sees, cut to what is in it."""
    with tempfile.TemporaryDirectory() as folder:
        image = Image.open(shoot(f"{folder}/toy.png", width, height, scale=scale, colours=0)).convert("RGBA")
    new_scene()
    return image.crop(image.getchannel("A").getbbox())


def island(top, side="cream"):
    cone(side, 1.2, 1.3, 0.26, (0, 0, -0.17), bevel=0.11, detail=96)
    cone(top, 1.27, 1.24, 0.12, (0, 0, -0.05), bevel=0.055, detail=96)


# Each app's hero on its island.

def bakery():
    island("mint")
    plush("bunny", (-0.42, 0.25, 0), 1.55, "laugh", turn=(0, 0, 12), shirt="pink", arms=(50, 20))
    for i, (colour, radius) in enumerate((("brown", 0.5), ("rose", 0.38), ("yellow", 0.26))):
        cone(colour, radius, radius, 0.28, (0.58, -0.35, 0.15 + i * 0.28), bevel=0.06)
        for k in range(12 - 2 * i):
            a = math.tau * k / (12 - 2 * i)
            ball("cream", 0.075, (0.58 + (radius - 0.03) * math.cos(a), -0.35 + (radius - 0.03) * math.sin(a), 0.29 + i * 0.28))
    ball("red", 0.13, (0.58, -0.35, 0.97))
    lollipop((0.85, 0.5, 0), 1.6, "violet", turn=(0, 8, 0))
    gumdrop((-0.35, -0.85, 0), 0.3, "orange")
    gumdrop((-0.95, -0.35, 0), 0.26, "blue")


def launch():
    island("lilac", "violet")
    plush("fox", (-0.45, -0.2, 0), 1.45, "smile", turn=(0, 0, 10), shirt="white", arms=(60, -20))
    rocket((0.58, 0.2, 0), 1.9, turn=(0, 8, 0))
    for x, z, size in ((-1.05, 1.7, 0.17), (-0.2, 1.85, 0.13), (1.15, 0.6, 0.13)):
        star("yellow", size, 0.12, (x, -0.2, z))
    ball("rose", 0.14, (0.4, -0.85, 0.1))


def band():
    island("yellow", "orange")
    plush("panda", (0, 0.3, 0), 1.7, "smile", shirt="blue", arms=(25, 25))
    for side, colour in ((-1, "red"), (1, "green")):
        drum((side * 0.66, -0.5, 0), 0.85, colour)
        tube("wood", [(side * 0.56, 0.08, 0.76), (side * 0.86, -0.1, 1.2)], 0.03, soft=False)
        ball("pink", 0.09, (side * 0.86, -0.1, 1.2))
        note = circle(0.11) | stroke([(0.08, 0), (0.08, 0.36), (0.24, 0.28)], 0.07)
        plate("violet" if side < 0 else "pink", soft(note, 0.02), 0.1, at=(side * 1.0, 0, 1.5), turn=(0, side * 12, 0))


def pond():
    island("#6EC3F5", "green")
    cone("#2FA352", 0.72, 0.72, 0.07, (-0.05, 0.05, 0.04), bevel=0.03)
    plush("frog", (-0.05, 0.2, 0.06), 1.65, arms=(55, 55))
    flower((0.92, 0.2, 0), 1.25)
    flower((-0.98, 0.25, 0), 0.95, "yellow", "orange")
    animal("chick", (0.62, -0.72, 0.19), 0.5, "laugh")
    for x, z, size in ((-0.9, 1.45, 0.12), (-1.05, 1.75, 0.07), (0.85, 1.6, 0.1)):
        ball("sky", size, (x, 0, z))


def drive():
    island("#8FD98A", "wood")
    car((0, -0.3, 0), 1.45, "blue", turn=(0, 0, -14), driver="pig")
    tree((-0.88, 0.6, 0), 1.35)
    pine((0.85, 0.65, 0), 1.3)
    mushroom((0.55, -0.98, 0), 0.3)


def tower():
    island("rose")
    plush("lion", (-0.42, 0, 0), 1.55, "laugh", turn=(0, 0, 12), shirt="green", arms=(-20, 55))
    for i, (colour, size) in enumerate((("blue", 0.62), ("pink", 0.54), ("violet", 0.46))):
        block(colour, (0.68 + i % 2 * 0.05, -0.15, (0, 0.62, 1.16)[i]), size, "smile", turn=(0, 0, -10 + i * 9))
    star("yellow", 0.2, 0.14, (0.68, -0.15, 1.8))
    beach_ball((0.1, -0.9, 0), 0.34)


# Name, hero, the animal and pad of its icon, the colour of its letters, its sky from top to bottom.
APPS = (
    ("Bunny Bakery", bakery, "bunny", "pink", "pink", ("#FFB8CF", "#FFF0E0")),
    ("Fox Rocket", launch, "fox", "violet", "orange", ("#6C55C9", "#CDB8F5")),
    ("Panda Drums", band, "panda", "orange", "blue", ("#FFC77A", "#FFF6E3")),
    ("Froggy Pond", pond, "frog", "blue", "green", ("#8CCFEF", "#E4FAF4")),
    ("Piggy Drive", drive, "pig", "green", "red", ("#A6E8C8", "#FFFBE0")),
    ("Lion Blocks", tower, "lion", "sky", "violet", ("#FFDD7A", "#FFF6E3")),
)


def icon(kind, pad):
    plate(pad, rectangle(1.96, 1.96, 0.5), 0.5, 0.2)
    plate(mix(pad, "white", 0.22), rectangle(1.62, 1.62, 0.36), 0.1, at=(0, -0.22, 0))
    animal(kind, (0, FRONT, -0.18 if kind == "bunny" else -0.02), 1.1 if kind in ("bunny", "lion") else 1.3, "smile" if kind == "panda" else "laugh")
    icon_camera(2.12, (0, 0, -0.04), lift=-0.2)
    return picture_of(256, 256)


def word(letters_of, colour):
    shape = letters(letters_of, 1, FONT)
    plate("white", shape.buffer(0.2, 8).buffer(-0.08, 8), 0.16, 0.05, at=(0, 0.08, 0))
    plate(colour, shape, 0.1, 0.035)
    icon_camera(3.8, lift=-0.1)
    return picture_of(680, 240, 1)


def put(page, thing, x, y, width=None, height=None):
    """Its middle at a point of the page; all in pixels."""
    scale = width / thing.width if width else height / thing.height
    thing = thing.resize((round(thing.width * scale), round(thing.height * scale)), Image.LANCZOS)
    layer = Image.new("RGBA", page.size)
    layer.paste(thing, (round(x - thing.width / 2), round(y - thing.height / 2)))
    page.alpha_composite(layer)


def ours(name):
    return Image.open(CONTENT / "pictures" / f"{name}.png").convert("RGBA")


def sky(width, height, colours, sun):
    """Rays about the hero, and clouds."""
    page = gradient(width, height, colours)
    rays = Image.new("L", page.size)
    for i in range(14):
        ends = [(sun[0] + 2000 * math.cos(a), sun[1] + 2000 * math.sin(a)) for a in (math.tau * i / 14, math.tau * (i + 0.5) / 14)]
        ImageDraw.Draw(rays).polygon([sun, *ends], 48)
    page.paste("white", mask=rays.filter(ImageFilter.GaussianBlur(2)))
    for i, (x, y) in enumerate(((0.06, 0.3), (0.95, 0.42)) if height > width else ((0.05, 0.12), (0.97, 0.8))):
        put(page, ours(f"backgrounds/cloud_{i}"), x * width, y * height, 250)
    return page


def stand(page, hero, x, y, width):
    shade = Image.new("L", page.size)
    foot = y + hero.height * width / hero.width / 2
    ImageDraw.Draw(shade).ellipse((x - width * 0.46, foot - width * 0.13, x + width * 0.46, foot + width * 0.04), 60)
    page.paste(INK, mask=shade.filter(ImageFilter.GaussianBlur(width / 30)))
    put(page, hero, x, y, width)


def title(page, words, x, y, scale):
    for i, line in enumerate(words):
        put(page, line, x, y + (i - 0.5) * 150 * scale, line.width * scale)


def get_button(page, app_icon, x, y, width):
    put(page, ours("ui/pill_orange"), x, y, width)
    put(page, app_icon, x - width * 0.27, y - width * 0.012, width * 0.22)
    ImageDraw.Draw(page).text((x + width * 0.11, y - width * 0.018), "Get it", "white", ImageFont.truetype(str(FONT), round(width * 0.17)), "mm")


def way_on(page, top, size):
    """The strip below that leads into the game."""
    ImageDraw.Draw(page).rectangle((0, top, page.width, page.height), COLOURS["cream"])
    ImageDraw.Draw(page).rectangle((0, top, page.width, top + 6), "white")
    middle = (top + page.height) / 2 + 3
    put(page, ours("ui/actions"), page.width / 2 - size * 0.6, middle, size * 0.8)
    put(page, ours("ui/play"), page.width / 2 + size * 0.45, middle, size)


def app(name, build, kind, pad, colour, colours):
    build()
    camera((0, -14, 5.2), (0, 0, 0.72), lens=36 * 14.7 / 3.0)
    hero = picture_of(680, 680)
    app_icon, words = icon(kind, pad), [word(part, colour) for part in name.split()]
    stem = "com.example." + name.replace(" ", "").lower()
    save(app_icon.resize((128, 128), Image.LANCZOS), f"{SAMPLES}/icons/{stem}.png")
    save(app_icon.resize((256, 256), Image.LANCZOS), f"{SAMPLES}/list/{stem}.png")

    # At start and quit: upright, a tap below the middle opens the store, and the last seventh leads on; sideways, the halves do.
    page = sky(720, 1280, colours, (360, 640))
    stand(page, hero, 360, 650, 560)
    title(page, words, 360, 215, 0.92)
    get_button(page, app_icon, 360, 1020, 370)
    way_on(page, 1108, 144)
    save(page, f"{SAMPLES}/start/{stem}.jpg")
    page = sky(1280, 720, colours, (270, 200))
    stand(page, hero, 270, 182, 325)
    title(page, words, 660, 185, 0.8)
    get_button(page, app_icon, 1060, 200, 330)
    way_on(page, 360, 220)
    save(page, f"{SAMPLES}/start/{stem}_landscape.jpg")

    # Between two games: all of it opens the store.
    page = sky(720, 1280, colours, (360, 700))
    stand(page, hero, 360, 720, 650)
    title(page, words, 360, 235, 1)
    get_button(page, app_icon, 360, 1160, 400)
    save(page.resize((576, 1024), Image.LANCZOS), f"{SAMPLES}/breaks/{stem}.jpg")
    page = sky(1280, 720, colours, (370, 370))
    stand(page, hero, 370, 365, 620)
    title(page, words, 950, 250, 0.95)
    get_button(page, app_icon, 950, 540, 400)
    save(page, f"{SAMPLES}/breaks/{stem}_landscape.jpg")

    page = gradient(1280, 200, colours)
    put(page, app_icon, 110, 100, 180)
    scale = min(1, 820 / sum(line.width for line in words))
    left = 225
    for line in words:
        put(page, line, left + line.width * scale / 2, 100, line.width * scale)
        left += line.width * scale + 15
    put(page, ours("ui/next"), 1175, 100, 170)
    save(page.resize((320, 50), Image.LANCZOS), f"{SAMPLES}/banners/{stem}.png")


for sample in APPS:
    recipe(lambda sample=sample: app(*sample), name=sample[2])


@recipe
def spinner_ground():
    """What the spinner turns on, so that it is seen on any picture."""
    plain = Image.new("RGBA", (1024, 1024), COLOURS["cream"] + "00")
    ImageDraw.Draw(plain).ellipse((0, 0, 1023, 1023), COLOURS["cream"])
    save(plain.resize((256, 256), Image.LANCZOS), "pictures/adverts/spinner_ground.png")


@recipe
def sky_page():
    """Behind an advertisement and the sleeping cloud: calm in the middle, where an upright picture lies."""
    page = gradient(1920, 1080, ("#7FC2EA", "sky", "floor"))
    for i, (x, y, width) in enumerate(((170, 220, 420), (470, 700, 300), (1500, 180, 300), (1730, 640, 440), (700, 90, 170), (1230, 800, 190))):
        put(page, ours(f"backgrounds/cloud_{i % 2}"), x, y, width)
    save(page, "pictures/adverts/sky.jpg")


@recipe
def more_apps():
    """The button that opens the list of apps."""
    disc("violet", 0.98, 0.4, bevel=0.18)
    for x, z, colour in ((-1, 1, "yellow"), (1, 1, "pink"), (-1, -1, "green"), (1, -1, "sky")):
        tile = plate(colour, rectangle(0.56, 0.56, 0.17), 0.2, 0.08, at=(x * 0.31, -0.28, z * 0.31))
        face(tile, (x * 0.31, z * 0.31 + 0.03), 0.48, "smile", cheeks=False)
    icon_camera(2.12, (0, 0, -0.03), lift=-0.12)
    shoot("pictures/adverts/more_apps.png", 256)


@recipe
def no_connection():
    """A cloud has dozed off and let go of its plug."""
    body = blob("white", [(-0.62, 0, 0.55, 0.36), (-0.2, 0, 0.8, 0.5), (0.3, 0, 0.72, 0.46), (0.7, 0, 0.5, 0.3), (0, 0, 0.48, 0.42)], fine=0.04)
    face(body, (0, 0.68), 0.9, "sleepy")
    tube("blue", [(-0.3, 0, 0.2), (-0.6, -0.1, -0.1), (-0.95, -0.1, -0.3), (-0.85, -0.1, -0.62), (-0.5, -0.1, -0.62)], 0.05)
    box("blue", (0.34, 0.3, 0.34), (-0.4, -0.1, -0.62), bevel=0.1)
    for z in (-0.7, -0.54):
        pill("yellow", 0.3, 0.04, (-0.15, -0.1, z))
    socket = box("orange", (0.6, 0.3, 0.6), (0.58, -0.1, -0.6), bevel=0.14)
    face(socket, (0.58, -0.55), 0.55, "oh")
    for x, z, size in ((0.72, 1.22, 0.3), (0.98, 1.45, 0.42)):
        text("violet", "z", size, 0.1, (x, 0, z), (0, 12, 0))
    icon_camera(2.8, (0, 0, 0.35), lift=0.08)
    shoot("pictures/adverts/no_connection.png", 640, scale=1.25)


run()
