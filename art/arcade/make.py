"""The pictures of the four arcade games:  python3 art/arcade/make.py  (needs rsvg-convert)

The playing field is 6 high, which is the whole window: PIXELS are for one of these units on a large screen."""
import sys
from pathlib import Path

ART = Path(__file__).resolve().parents[1]
sys.path += [str(ART / 'common'), str(ART / 'games')]
import moon
from heroes import DARK, GOLD, ORANGE, both, dots, eyes, grin, look, star, sticker, wheels
from pen import *
from random import Random

HERE = ART.parent / 'assets/New_GUI/UIMiniGame'
PIXELS = 190


def sprite(drawing, name, units, wide=100, high=100):
    save(drawing, HERE / f'{name}.png', wide, high, round(units * PIXELS))


def backdrop(drawing, game):
    save(drawing, HERE / f'{game}/backdrop.jpg', 1400, 640, 11 * PIXELS)


def sky(top, bottom, wide=1400, high=640):
    return (f'<linearGradient id="sky" x2="0" y2="1"><stop stop-color="{top}"/><stop offset="1" stop-color="{bottom}"/></linearGradient>'
            + box('url(#sky)', 0, 0, wide, high))


def strewn(count, draw, wide=1400, high=640):
    luck = Random(count)
    return ''.join(draw(luck.uniform(0, wide), luck.uniform(0, high), luck.uniform(.4, 1)) for _ in range(count))


def night(top, bottom):
    return sky(top, bottom) + strewn(150, lambda x, y, size: faint(disc(CREAM, x, y, 1.7 * size), size)) + strewn(
        24, lambda x, y, size: faint(star(SUN, x, y, 9 * size), .7 * size))


# ---- Flying cups

def angry(y):
    return both(line(INK, f'M44 {y + 4} L31 {y - 2}', 4))


def cup(colour, rim):
    return (disc(STEEL, 50, 84, 42, 8) + disc(WHITE, 50, 81, 42, 7) + line(colour, 'M76 46 q20 -2 16 14 q-4 12 -20 10', 7)
            + shape(colour, 'M20 34 H80 Q80 72 64 79 H36 Q20 72 20 34Z') + disc(rim, 50, 34, 31, 8) + disc(BROWN, 50, 35, 25, 5.5))


MUG = cup(MINT, WHITE) + look(50, 52, .9)
HOT_MUG = line(WHITE, 'M40 22 q-6 -6 0 -12 M60 22 q-6 -6 0 -12', 4) + cup(CORAL, '#ffd0c4') + eyes(50, 54, 9, 6) + angry(46) + grin(50, 64, 6)
POT = (line(PLUM, 'M80 48 q20 -6 17 16 q-4 16 -22 12', 7) + shape(PLUM, 'M24 66 L3 42 11 36 32 50Z') + disc(VIOLET, 50, 60, 33, 27) + disc(PLUM, 50, 36, 20, 5)
       + disc(VIOLET, 50, 32, 16, 6) + disc(SUN, 50, 24, 5) + eyes(50, 56, 11, 7) + angry(46) + grin(50, 69, 8))
SAUCER = (faint(disc(SKY, 100, 36, 42, 32), .55) + disc(PINK, 100, 44, 22, 16) + look(100, 40, 1) + shape(GOLD, 'M10 62 Q100 30 190 62 Q100 94 10 62Z')
          + shape(SUN, 'M10 60 Q100 36 190 60 Q100 74 10 60Z') + dots(CORAL, 5, 40, 66, 70, 72, 100, 74, 130, 72, 160, 66))
TRAM = (box(TEAL, 44, 2, 12, 24, 4) + box(STEEL, 40, 20, 20, 8, 3) + shape(RED, 'M20 40 Q20 26 36 26 H64 Q80 26 80 40 V84 H20Z') + box(CREAM, 20, 62, 60, 10)
        + box('#bfe3ff', 28, 36, 44, 20, 6) + disc(SUN, 32, 78, 4) + disc(SUN, 68, 78, 4) + box(SUN, 42, 60, 16, 14, 4) + line(INK, 'M52 63 v8 M52 63 l-6 6 h9', 2)
        + wheels(88, 34, 66))
SUGAR = box(STEEL, 22, 26, 56, 56, 12) + box(WHITE, 20, 20, 56, 56, 12) + box('#e8efff', 30, 30, 14, 14, 4)
DROP = shape(BROWN, 'M50 12 Q78 50 72 68 Q64 88 50 88 Q36 88 28 68 Q22 50 50 12Z') + disc(TAN, 41, 64, 6, 9)
HOT_DROP = disc(ORANGE, 50, 50, 34) + disc(SUN, 50, 50, 22) + disc(WHITE, 43, 43, 7)
BISCUIT = disc(BROWN, 50, 50, 40) + disc(TAN, 50, 48, 38) + dots(BROWN, 5, 36, 38, 60, 34, 66, 56, 44, 62, 28, 54)


def bubble(inside):
    return faint(disc(SKY, 50, 50, 46), .5) + ring(WHITE, 50, 50, 44, 5) + inside + faint(disc(WHITE, 32, 28, 9, 6), .8)


SPLASH = star(TAN, 50, 50, 96) + star(SUN, 50, 50, 66) + disc(WHITE, 50, 50, 12)
ROOFS = ''.join(
    box(colour, x, y, wide, 300, 3) + (shape(colour, f'M{x - 6} {y} l{wide / 2 + 6} -26 {wide / 2 + 6} 26Z') if i % 3 else '')
    + ''.join(faint(box(SUN, x + 12 + a * 20, y + 16, 8, 12, 2), .75) for a in range(int(wide // 24)) if (i + a) % 2)
    for colour, drop, shift in (('#3b3163', 0, 0), ('#2c2450', 26, 35))
    for i, (x, y, wide) in enumerate((n * 72 - 20 + shift, 548 + drop + (n * 37) % 44, 62) for n in range(21)))

for name, drawing, units in (('enemy1', sticker(MUG), .6), ('enemy2', sticker(HOT_MUG), .6), ('enemy3', sticker(POT), .64), ('player', sticker(TRAM), .8),
                             ('sugar', SUGAR, .24), ('drop', DROP, .26), ('hot_drop', HOT_DROP, .26), ('biscuit', BISCUIT, .32), ('splash', SPLASH, .8),
                             ('power_fast', bubble(placed(shape(SUN, 'M56 12 L26 56 H48 L42 90 74 44 H52Z'), 0, 0, .7)), .5),
                             ('power_double', bubble(placed(SUGAR, -17, 0, .42) + placed(SUGAR, 17, 0, .42)), .5)):
    sprite(drawing, f'invaders/{name}', units)
sprite(SAUCER, 'invaders/enemy4', 1.1, 200, 100)
backdrop(night('#1d1842', '#6a4f9c') + disc('#fff0c9', 950, 130, 54) + disc('#f2dfae', 932, 116, 10) + disc('#f2dfae', 968, 150, 14) + ROOFS, 'invaders')

# ---- The tram on the Moon

LANDER = (line(STEEL, 'M28 66 L14 92 M72 66 L86 92', 6) + line(DARK, 'M6 93 H24 M76 93 H94', 6) + line(STEEL, 'M50 20 V8', 3) + disc(SUN, 50, 7, 5)
          + shape(RED, 'M16 34 Q16 18 32 18 H68 Q84 18 84 34 V70 H16Z') + box(CREAM, 16, 50, 68, 9) + ''.join(box('#bfe3ff', x, 27, 16, 17, 4) for x in (22, 42, 62))
          + shape(DARK, 'M38 70 H62 L68 82 H32Z'))
EARTH = (disc('#4aa3e0', 210, 150, 80) + shape(LEAF, 'M160 110 Q190 84 220 100 Q228 128 196 134 Q176 150 160 130Z') + shape(LEAF, 'M220 164 Q256 150 266 172 Q250 206 226 196Z')
         + faint(disc(WHITE, 186, 178, 34, 8) + disc(WHITE, 236, 128, 28, 7), .85))
sprite(sticker(LANDER), 'lunar/tram', .8)
backdrop(night('#0f1030', '#3b2f6b') + f'<g transform="translate(150 20)">{EARTH}</g>', 'lunar')
for number, colour in enumerate((STEEL, MINT, SUN, CORAL), 1):
    digits = {1: 'M66 38 l8 -6 v30', 2: 'M62 38 q2 -8 10 -6 q10 4 4 14 l-14 16 h18', 3: 'M62 34 h16 l-10 11 q12 0 10 10 q-4 10 -17 5', 4: 'M74 62 v-30 l-14 20 h20'}
    sprite(line(STEEL, 'M50 70 V98', 5) + box(WHITE, 14, 20, 76, 54, 12) + box(colour, 19, 25, 66, 44, 9) + line(INK, 'M28 42 l16 18 M44 42 l-16 18', 6) + line(INK, digits[number], 6),
           f'lunar/stop_x{number}', .5)
moon.make(HERE / 'lunar', PIXELS)

# ---- The goose between lighthouses

GOOSE = (shape(ORANGE, 'M24 72 l-14 6 12 4Z') + shape(CREAM, 'M4 50 Q20 44 34 50 Q48 56 58 46 L62 30 Q68 14 82 18 Q92 24 86 36 L80 60 Q70 82 42 80 Q14 76 4 50Z') + shape(ORANGE, 'M86 24 L99 30 86 34Z')
         + disc(INK, 78, 26, 3.4) + line(GOLD, 'M60 44 q10 10 22 4', 4) + disc(GOLD, 71, 53, 5))
BEATS = ('M28 58 Q14 24 26 5 Q50 20 56 56 Q42 64 28 58Z', 'M18 52 Q40 44 56 56 Q48 74 30 70 Q20 64 18 52Z', 'M26 54 Q42 48 56 56 Q54 80 30 95 Q18 78 26 54Z',
         'M18 52 Q40 44 56 56 Q48 74 30 70 Q20 64 18 52Z')  # of the wing: up, half, down, half
LIGHTHOUSE = (''.join(box((RED, CREAM)[i % 2], 12, 52 + i * 60, 76, 61) for i in range(8)) + faint(box(INK, 68, 52, 20, 500), .12) + box(DARK, 4, 42, 92, 12, 5) + box('#ffe9a8', 26, 16, 48, 28, 4)
              + line(DARK, 'M42 16 V42 M58 16 V42', 3) + shape(RED, 'M20 18 Q50 -6 80 18Z'))
CLOUD = disc(WHITE, 60, 60, 42) + disc(WHITE, 110, 46, 46) + disc(WHITE, 154, 64, 34) + box(WHITE, 26, 60, 156, 38, 19)
HARBOR = sky('#7cc5f2', '#fde8c8') + ''.join(
    box(colour, x, 500 - high, 74, 200, 4) + shape(RED, f'M{x - 6} {500 - high} l43 -30 43 30Z')
    for x, high, colour in ((n * 96 - 30, 30 + (n * 47) % 60, ('#f6c9a8', '#bfe0d2', '#f2b9b0', '#d9cdf0')[n % 4]) for n in range(16)))
HARBOR = sky('#7cc5f2', '#fde8c8') + faint(HARBOR[HARBOR.index('<rect', 200):], .45)
WATER = box('#3f9fd0', 0, 8, 1400, 120) + ''.join(disc('#3f9fd0', x, 10, 24, 9) for x in range(0, 1420, 46)) + ''.join(line('#8fd0ee', f'M{x} {34 + x % 3 * 18} q12 -8 24 0', 4) for x in range(10, 1400, 61))
sprite(''.join(placed(sticker(GOOSE + shape('#e4d8c4', wing)), i % 2 * 100, (1 - i // 2) * 100) for i, wing in enumerate(BEATS)),
       'flappy/goose', 1.4, 200, 200)
sprite(LIGHTHOUSE, 'flappy/lighthouse', .8, 100, 500)
sprite(faint(CLOUD, .9), 'flappy/cloud', 1.6, 200, 100)
backdrop(HARBOR, 'flappy')
sprite(WATER, 'flappy/water', 11, 1400, 110)

# ---- Tangled cables. Plugs and cables are white: the game gives them their colours.

PATHS = dict(straight='M50 -5 V105', corner='M105 50 Q50 50 50 105', end='M50 -5 V50')
sprite(box('#d9cfe6', 2, 2, 96, 96, 16) + box(CREAM, 4, 4, 92, 90, 15), 'puzzle/cell', .8)
sprite(disc('#bdbdbd', 50, 53, 37) + disc(WHITE, 50, 50, 37) + ring('#d8d8d8', 50, 50, 27, 4), 'puzzle/plug', .8)
for name, path in PATHS.items():
    sprite(line('#c4c4c4', path, 30) + line(WHITE, path, 22), f'puzzle/{name}', .8)
sprite(disc(RED, 50, 52, 32) + disc(WHITE, 50, 52, 25) + line(INK, 'M50 36 V52 L61 58', 5) + line(RED, 'M34 18 l-10 8 M66 18 l10 8', 6), 'puzzle/clock', .8)
sprite(f'<rect x="5" y="5" width="90" height="90" rx="17" fill="none" stroke="{INK}" stroke-width="10"/><rect x="5" y="5" width="90" height="90" rx="17" fill="none" stroke="{SUN}" stroke-width="6"/>',
       'puzzle/frame', .8)
sprite(box(DARK, 1, 1, 98, 98, 5), 'puzzle/tray', 3)
for number, mark in enumerate((star(INK, 50, 50, 36), shape(INK, 'M50 66 Q30 50 36 40 Q44 32 50 43 Q56 32 64 40 Q70 50 50 66Z'), shape(INK, 'M56 34 A17 17 0 1 0 66 58 A14 14 0 0 1 56 34Z'),
                               box(INK, 37, 37, 26, 26, 4), shape(INK, 'M50 35 L66 63 H34Z'), shape(INK, 'M50 33 Q66 52 60 61 Q50 70 40 61 Q34 52 50 33Z'),
                               line(INK, 'M50 35 V65 M35 50 H65', 8)), 1):
    sprite(faint(mark, .75), f'puzzle/mark{number}', .8)
backdrop(sky('#ffffff', '#dcd6ea') + faint(strewn(60, lambda x, y, size: ring('#cfc6e4', x, y, 30 * size, 7)), .6), 'puzzle')
