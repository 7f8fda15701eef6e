"""The four seasons of fashion: the same clothesline above the harbor, and what hangs on it. 560 x 240."""
import random
from math import cos, sin, pi

from pen import *

ORANGE, ROSE, FOG, CREAMY = '#f08a34', '#ffb6cf', '#eef3f8', '#fff3dc'


def row(draw, *places):
    return ''.join(draw(place) for place in places)


def sky(above, below):
    return f'<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="{above}"/><stop offset="1" stop-color="{below}"/></linearGradient></defs>' + box('url(#sky)', 0, 0, 560, 240)


def harbor(sea, far, near, light):
    """The lighthouse keeps office hours."""
    wave = faint(row(lambda at: line(WHITE, f'M{at[0]} {at[1]} q7 -5 14 0 q7 5 14 0', 2.5), (60, 172), (212, 180), (330, 168), (505, 178)), .7)
    house = lambda x, y, wall, roof: box(wall, x, y, 26, 24) + shape(roof, f'M{x - 3} {y} l16 -13 l16 13z') + box(light, x + 5, y + 8, 7, 8, 1)
    tower = shape(WHITE, 'M463 100 h22 l6 58 h-34z') + shape(CORAL, 'M461 118 h26 l1.4 13 h-28.8z') + box(INK, 464, 84, 20, 15, 3) + box(light, 467, 87, 14, 9, 2) + shape(CORAL, 'M462 84 h24 l-12 -11z')
    return (shape(far, 'M0 160 q60 -38 130 -20 q70 -26 150 8 l20 14 h-300z') + house(52, 124, CREAMY, CORAL) + house(86, 118, ROSE, TEAL) + house(122, 122, CREAMY, VIOLET)
            + box(sea, 0, 158, 560, 82) + shape(near, 'M404 166 q34 -20 80 -16 q46 -4 80 16z') + tower + wave)


def hung(clothes):
    """A line with pegs, in a breeze."""
    at = lambda x: 34 + 26 * sin(pi * x / 560)
    rope = line(BROWN, 'M-4 34 ' + ' '.join(f'L{x} {at(x):.1f}' for x in range(10, 570, 10)), 2.6)
    pegs, hanging = '', ''
    for i, (drawing, x, size, turn) in enumerate(clothes):
        hanging += placed(drawing, x - 50, at(x) - 50 + 44 * size, size, turn)
        pegs += row(lambda side: box(TAN, x + side * 15 * size - 2, at(x) - 5, 4, 12, 1.5), -1, 1)
    return rope + hanging + pegs


def knitted(colour, stripe):
    body = shape(colour, 'M30 10 h40 l24 52 l-15 7 l-11 -20 v44 h-36 v-44 l-11 20 l-15 -7z')
    return body + row(lambda y: line(stripe, f'M34 {y} l5.3 6 l5.3 -6 l5.3 6 l5.3 -6 l5.3 6 l5.3 -6', 3.4), 44, 58) + box(stripe, 32, 84, 36, 9, 2) + line(stripe, 'M36 10 q14 12 28 0', 5)


def scarf(colour, stripe):
    return shape(colour, 'M32 8 h36 v78 h-36z') + row(lambda y: box(stripe, 31, y, 38, 9), 18, 42, 66) + row(lambda x: line(colour, f'M{x} 86 v10', 4), 36, 45, 55, 64)


def mitten(colour):
    return shape(colour, 'M32 28 h30 v34 q14 -14 16 -2 q0 14 -16 24 q-4 12 -15 12 q-15 0 -15 -16z') + box(WHITE, 30, 14, 34, 15, 5)


def coat(colour, trim):
    return shape(colour, 'M34 8 h32 l24 50 l-14 8 l-9 -17 l6 48 h-46 l6 -48 l-9 17 l-14 -8z') + line(trim, 'M50 12 v84', 3) + row(lambda y: disc(trim, 57, y, 3), 34, 50, 66) + shape(trim, 'M36 8 h28 l-14 16z')


def umbrella(colour, other):
    return line(BROWN, 'M50 14 v70 q0 10 9 10 q8 0 8 -9', 4) + shape(colour, 'M6 54 q2 -42 44 -42 q42 0 44 42 q-11 -9 -22 0 q-11 -9 -22 0 q-11 -9 -22 0 q-11 -9 -22 0z') + shape(other, 'M28 54 q2 -36 22 -42 q20 6 22 42 q-11 -9 -22 0 q-11 -9 -22 0z')


def shirt(colour, mark):
    return shape(colour, 'M32 10 q18 12 36 0 l26 20 l-12 17 l-11 -7 v52 h-42 v-52 l-11 7 l-12 -17z') + mark


def shorts(colour, dots):
    return shape(colour, 'M22 12 h56 l8 60 h-30 l-6 -30 l-6 30 h-30z') + row(lambda at: disc(dots, *at, 4.5), (32, 34), (30, 56), (64, 28), (72, 54), (48, 22)) + box(WHITE, 22, 10, 56, 7, 2)


def sunhat(colour, band):
    return disc(colour, 50, 56, 46, 15) + shape(colour, 'M26 54 q0 -34 24 -34 q24 0 24 34z') + shape(band, 'M25 46 h50 v9 q-25 9 -50 0z')


def dress(colour, dots):
    return shape(colour, 'M36 8 h28 l-4 30 l26 52 q-36 12 -72 0 l26 -52z') + row(lambda at: disc(dots, *at, 4), (44, 58), (58, 66), (36, 78), (52, 84), (70, 80), (50, 40))


def flower(x, y, colour, size=1):
    petals = row(lambda i: disc(colour, x + 6 * size * cos(i * 2 * pi / 5), y + 6 * size * sin(i * 2 * pi / 5), 4.4 * size), *range(5))
    return line(LEAF, f'M{x} {y} v{18 * size}', 2.5) + petals + disc(SUN, x, y, 3.4 * size)


def leaf(x, y, colour, turn):
    return f'<g transform="translate({x} {y}) rotate({turn})">' + shape(colour, 'M0 -9 q9 6 0 18 q-9 -12 0 -18z') + line(BROWN, 'M0 4 v9', 1.8) + '</g>'


def scattered(draw, count, low, high, seed):
    chance = random.Random(seed)
    return ''.join(draw(chance.uniform(low[0], high[0]), chance.uniform(low[1], high[1]), chance) for _ in range(count))


def winter():
    """Green, but windy, as the guide says."""
    gust = lambda at: line(WHITE, f'M{at[0]} {at[1]} h{at[2]} q17 0 15 -11 q-3 -10 -14 -6', 3)
    wind = faint(row(gust, (232, 140, 96), (500, 66, 26), (120, 188, 76)), .8)
    meadow = shape('#6fa980', 'M0 214 q90 -22 200 -6 q150 18 360 -8 v44 h-560z')
    goose = placed(disc(WHITE, 52, 70, 30, 20) + line(WHITE, 'M72 62 q12 -14 6 -34', 11) + disc(WHITE, 77, 27, 9) + shape(ORANGE, 'M84 24 l14 4 l-13 5z') + disc(INK, 79, 25, 2) + line(RED, 'M70 50 q8 6 16 2', 7) + line(RED, 'M72 52 l-28 -6', 6), 366, 162, .62)
    return (sky('#8fb4de', '#e6effa') + harbor('#5f8fbd', '#93b99a', '#82ad8b', SUN) + wind + meadow + goose
            + hung([(knitted(RED, WHITE), 92, .98, -11), (scarf(TEAL, SUN), 196, .9, -15), (mitten(VIOLET), 276, .62, -10), (mitten(VIOLET), 326, .62, -16), (coat(NAVY, SUN), 424, 1, -9)]))


def spring():
    meadow = shape('#7cc47f', 'M0 212 q100 -20 220 -4 q160 16 340 -10 v46 h-560z')
    flowers = scattered(lambda x, y, chance: flower(round(x), round(y), chance.choice((ROSE, WHITE, VIOLET, CORAL)), .8), 22, (8, 206), (552, 226), 5)
    cloud = lambda x, y, s: faint(disc(WHITE, x, y, 26 * s, 15 * s) + disc(WHITE, x + 24 * s, y + 4 * s, 22 * s, 12 * s) + disc(WHITE, x - 24 * s, y + 5 * s, 20 * s, 11 * s), .9)
    kite = line(WHITE, 'M508 60 q-16 60 -56 112', 1.6) + placed(shape(SUN, 'M50 4 l30 38 l-30 50 l-30 -50z') + shape(CORAL, 'M50 4 l30 38 h-30z M50 42 v50 l-30 -50z'), 462, 10, .5, 24)
    return (sky('#9ad7f2', '#e7f7f1') + cloud(84, 100, .8) + cloud(372, 112, .7) + harbor('#5bb0c4', '#a9d9a3', '#8fcb8a', '#fff0b0') + kite + meadow + flowers
            + hung([(coat(SUN, '#d6960f'), 92, 1, 3), (umbrella(CORAL, ROSE), 206, .86, -6), (shirt(MINT, flower(50, 44, CORAL, 1.3)), 318, .92, 4), (dress(VIOLET, WHITE), 428, .96, -3)]))


def summer():
    sand = shape('#f7dca2', 'M0 212 q120 -22 260 -4 q140 16 300 -10 v46 h-560z')
    sun = faint(disc('#fff2b8', 506, 50, 44), .5) + disc(SUN, 506, 50, 28)
    ring_ = ring(WHITE, 388, 212, 17, 11) + row(lambda a: line(RED, f'M{388 + 12 * cos(a):.1f} {212 + 12 * sin(a):.1f} L{388 + 22 * cos(a):.1f} {212 + 22 * sin(a):.1f}', 9), .4, .4 + pi / 2, .4 + pi, .4 + 3 * pi / 2)
    shells = row(lambda at: shape(at[2], f'M{at[0]} {at[1]} q7 -14 14 0z'), (120, 226, ROSE), (300, 230, CORAL), (498, 222, WHITE))
    ice = placed(shape(TAN, 'M34 50 h32 l-16 44z') + disc(ROSE, 50, 40, 19) + disc(WHITE, 44, 33, 4), 190, 160, .56, 12)
    return (sky('#4fb3ee', '#c9eefc') + sun + harbor('#2f9fc9', '#8fce9a', '#f2d79b', '#fff0b0') + sand + ring_ + shells + ice
            + hung([(shirt(CORAL, disc(SUN, 50, 54, 11)), 88, .96, 4), (shorts(TEAL, WHITE), 196, .84, -5), (sunhat('#f6d48a', RED), 304, .86, 4), (dress(SUN, WHITE), 412, .96, -3)]))


def autumn():
    colours = ORANGE, RED, SUN, '#b5482a'
    ground = shape('#c98a4b', 'M0 212 q110 -20 240 -4 q150 16 320 -10 v46 h-560z')
    flying = scattered(lambda x, y, chance: leaf(round(x), round(y), chance.choice(colours), chance.randrange(360)), 26, (0, 96), (560, 204), 8)
    fallen = scattered(lambda x, y, chance: leaf(round(x), round(y), chance.choice(colours), chance.randrange(360)), 40, (0, 214), (560, 236), 2)
    boot = placed(shape(PLUM, 'M30 8 h30 v48 q26 4 28 22 v12 h-58z') + box(INK, 28, 88, 62, 7, 3) + line(SUN, 'M36 24 h18 M36 36 h18', 3), 436, 148, .56)
    return (sky('#f3b77a', '#fdeccd') + harbor('#6f94a8', '#d99a55', '#c98a4b', SUN) + ground + fallen + boot
            + hung([(coat('#a8552d', SUN), 92, 1, 4), (knitted('#3f7d6b', CREAMY), 204, .96, -4), (scarf(RED, ORANGE), 306, .88, 7), (umbrella(NAVY, SKY), 412, .86, -5)]) + flying)


CLOTHESLINES = dict(winter=winter, spring=spring, summer=summer, autumn=autumn)
