"""Clothes drawn flat, 100 x 100, for signs and covers."""
from heroes import DARK, star
from pen import *

SHIRT = 'M34 14 Q50 26 66 14 L92 30 82 52 72 46 V92 H28 V46 L18 52 8 30Z'
DRESS = 'M38 8 L42 14 Q50 22 58 14 L62 8 68 34 62 46 86 92 Q50 100 14 92 L38 46 32 34Z'


def shirt(colour, more=''):
    return shape(colour, SHIRT) + more


def dress(colour, more=''):
    return shape(colour, DRESS) + more


def trousers(colour, stripe=''):
    return shape(colour, 'M30 6 H70 L76 94 H56 L50 40 44 94 H24Z') + (line(stripe, 'M31 10 L27 90 M69 10 L73 90', 3.5) if stripe else '')


def skirt(colour, more=''):
    return shape(colour, 'M34 10 H66 L88 78 Q50 90 12 78Z') + more


def jacket(colour, lapel, more=''):
    return shape(colour, SHIRT) + shape(lapel, 'M40 16 L50 52 38 44 34 20Z M60 16 L50 52 62 44 66 20Z') + line('#00000033', 'M50 52 V92', 2) + more


def hat(colour, band):
    return shape(colour, 'M28 62 Q28 18 50 22 Q72 18 72 62 Q100 62 96 72 Q50 88 4 72 Q0 62 28 62Z') + line(band, 'M29 58 Q50 66 71 58', 7)


def hanger():
    return line(DARK, 'M50 24 V18 Q58 16 56 9 Q50 3 45 9', 4) + line(DARK, 'M50 24 L84 42 Q90 48 82 48 H18 Q10 48 16 42Z', 4)


# A whole look for each style: what hangs on the rail when nobody wears it.
OUTFITS = dict(
    basic=placed(trousers('#4f7fc4'), 0, 26, .56) + placed(shirt(WHITE, line('#dcd5e6', 'M28 88 H72', 3)), 0, -18, .72),
    formal=placed(trousers(NAVY), 0, 27, .56) + placed(jacket(NAVY, '#3f6db5', shape(WHITE, 'M42 16 H58 L50 46Z') + shape(RED, 'M47 22 H53 L55 42 50 48 45 42Z') + disc(SUN, 44, 66, 2.6) + disc(SUN, 44, 78, 2.6)), 0, -18, .74),
    boho=placed(dress('#c9784d', line(CREAM, 'M34 54 Q50 62 66 54 M27 68 Q50 78 73 68', 3.4) + ''.join(line(CREAM, f'M{x} 90 v8', 2.4) for x in range(18, 86, 8)) + ''.join(disc(SUN, x, 83, 2.6) for x in range(24, 80, 13))), 0, 8, .86) + placed(hat('#b08a5a', '#7a4a3a'), 0, -37, .42),
    rock=placed(skirt('#b3283c', line(INK, 'M20 58 H80 M30 34 H70 M42 12 L34 84 M58 12 L66 84', 3)), 0, 22, .56) + placed(jacket(INK, '#5b4f78', line(STEEL, 'M50 52 V92', 3) + ''.join(star(STEEL, x, y, 8) for x, y in ((32, 38), (68, 38))) + ''.join(disc(STEEL, x, 88, 2) for x in range(32, 70, 6))), 0, -18, .74),
    sporty=placed(trousers(TEAL, WHITE), 0, 27, .56) + placed(shirt(TEAL, line(WHITE, 'M30 20 L16 42 M70 20 L84 42', 5) + line(CREAM, 'M50 24 V92', 2.5) + placed(line(SUN, 'M20 60 L40 30 L56 62 L78 28', 10), 0, 12, .3)), 0, -18, .74),
    psychodelic=placed(dress('#e85fb0', ''.join(ring(c, 50, 66, r, 5) for c, r in ((SUN, 6), (TEAL, 13), ('#ff9a4d', 20))) + disc(MINT, 50, 66, 3) + ''.join(disc(c, x, y, 4) for c, x, y in ((SUN, 44, 34), (MINT, 58, 38), (SUN, 24, 86), (MINT, 78, 86)))), 0, 0, .94),
    costume=placed(shape('#55b56d', 'M34 30 Q34 4 54 6 Q76 8 72 32 L84 50 74 58 76 92 H58 L52 74 44 92 H26 L28 58 16 50Z') + shape(CREAM, 'M40 44 H62 L64 72 Q52 80 40 72Z') + ''.join(shape(SUN, f'M{x} {y} l-9 5 9 6Z') for x, y in ((34, 12), (29, 30), (27, 50), (26, 70))) + disc(INK, 58, 20, 2.6) + disc(INK, 67, 21, 2.2) + line(INK, 'M58 29 Q64 32 69 28', 2), 0, 0, .96),
)
