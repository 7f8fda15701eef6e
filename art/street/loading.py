"""The harbor while the game loads: as always, and as it looks at certain times of the year. 560 x 315; the middle is for the game's
name. What matters stands within x 70 to 490 and y 40 to 275: narrow and wide windows cut off the rest."""
from clotheslines import CREAMY, ROSE, flower, harbor, leaf, scattered
from pen import *
from things import MAYOR, TRAM

HIGH = 315
PUMPKIN, NIGHT = '#f08a34', '#3a2c5e'


def row(draw, *places):
    return ''.join(draw(*place) for place in places)


def scene(above, below, sea, far, near, lights, ground, front, behind=''):
    """Sky, something in it, the harbor, the ground and who stands on it."""
    heaven = f'<defs><linearGradient id="sky" x2="0" y2="1"><stop stop-color="{above}"/><stop offset="1" stop-color="{below}"/></linearGradient></defs>' + box('url(#sky)', 0, 0, 560, HIGH)
    return heaven + behind + f'<g transform="translate(0 62)">{harbor(sea, far, near, lights)}</g>' + shape(ground, f'M0 272 q120 -24 260 -6 q150 18 300 -12 v{HIGH - 250} h-560z') + front


def pumpkin(x, y, size, turn=0):
    body = disc('#d9731f', 50, 60, 44, 32) + disc(PUMPKIN, 50, 60, 30, 33) + disc('#f7a04a', 50, 60, 13, 33) + line(LEAF, 'M50 30 q2 -14 14 -16', 7)
    return placed(body + shape(INK, 'M28 52 l9 -12 l9 12z M54 52 l9 -12 l9 12z') + shape(INK, 'M26 66 h10 l4 6 l4 -6 h12 l4 6 l4 -6 h10 q-8 20 -24 20 t-24 -20z') + disc(SUN, 50, 78, 7, 3), x - 50, y - 50, size, turn)


def bat(x, y, size):
    return placed(shape(NIGHT, 'M50 44 l-6 -10 l-2 8 q-16 -14 -38 -6 q8 6 8 18 q12 -6 18 4 q10 -6 20 10 q10 -16 20 -10 q6 -10 18 -4 q0 -12 8 -18 q-22 -8 -38 6 l-2 -8z') + disc(SUN, 46, 50, 2) + disc(SUN, 54, 50, 2), x - 50, y - 50, size)


def ghost(x, y, size):
    return placed(faint(shape(WHITE, 'M20 92 V48 q0 -36 30 -36 t30 36 V92 l-10 -9 l-10 9 l-10 -9 l-10 9 l-10 -9z'), .94) + disc(INK, 40, 46, 4.5, 6) + disc(INK, 60, 46, 4.5, 6) + disc(INK, 50, 62, 4, 5), x - 50, y - 50, size)


def fir(x, y, size, lit=True):
    tree = box(BROWN, 44, 82, 12, 14) + shape('#2f7d5a', 'M50 40 L84 84 H16z') + shape('#3a9068', 'M50 22 L78 62 H22z') + shape('#45a378', 'M50 4 L70 38 H30z')
    bulbs = row(lambda px, py, c: disc(c, px, py, 3.6), (40, 34, RED), (58, 36, SUN), (34, 56, SKY), (52, 54, RED), (66, 58, SUN), (28, 78, SUN), (46, 76, PINK), (64, 78, SKY), (76, 80, RED)) if lit else ''
    return placed(tree + bulbs + shape(SUN, 'M50 -8 l4 8 l9 1 l-6 6 l2 9 l-9 -5 l-9 5 l2 -9 l-6 -6 l9 -1z'), x - 50, y - 50, size)


def present(x, y, size, colour, band):
    return placed(box(colour, 18, 40, 64, 50, 5) + box(band, 44, 40, 12, 50) + box(colour, 13, 30, 74, 16, 4) + box(band, 43, 30, 14, 16) + line(band, 'M50 30 q-22 -22 -26 -6 q0 8 26 6 q22 -22 26 -6 q0 8 -26 6', 6), x - 50, y - 50, size)


def egg(x, y, size, colour, stripe, turn=0):
    return placed(shape(colour, 'M50 8 q30 26 28 52 t-28 30 t-28 -30 q-2 -26 28 -52z') + line(stripe, 'M25 50 l8 8 l8 -8 l9 8 l9 -8 l8 8 l8 -8', 6) + disc(stripe, 40, 74, 4) + disc(stripe, 60, 74, 4) + disc(stripe, 50, 30, 4), x - 50, y - 50, size, turn)


def chick(x, y, size):
    return placed(line('#f08a34', 'M40 84 v12 M56 84 v12', 5) + disc(SUN, 48, 60, 32, 29) + disc(SUN, 62, 34, 20) + shape('#f08a34', 'M80 32 l13 5 l-13 6z') + disc(INK, 66, 31, 3) + shape('#f0b23a', 'M24 58 q14 18 30 2 q-14 -8 -30 -2z'), x - 50, y - 50, size)


def lantern(x, y, size):
    return (line('#8e1f2f', f'M{x} -6 V{y - 34 * size}', 2)
            + placed(box(SUN, 38, 8, 24, 8, 3) + disc(RED, 50, 48, 40, 32) + disc('#ef6a55', 50, 48, 25, 32) + disc('#f58a6a', 50, 48, 9, 32) + box(SUN, 38, 80, 24, 8, 3) + line(SUN, 'M42 90 v14 M50 90 v20 M58 90 v14', 3), x - 50, y - 50, size))


def parasol(x, y, size):
    return placed(line(BROWN, 'M50 30 L62 98', 4) + shape(CORAL, 'M2 44 q20 -42 52 -36 q34 6 42 50 q-12 -10 -24 -4 q-10 -12 -24 -6 q-12 -10 -22 -2 q-12 -8 -24 -2z') + shape(WHITE, 'M26 46 q8 -34 28 -38 q10 12 -6 40 q-12 -10 -22 -2z M72 54 q-4 -34 -18 -46 q34 6 42 50 q-12 -10 -24 -4z'), x - 50, y - 50, size)


def ball(x, y, size):
    return placed(disc(WHITE, 50, 50, 44) + shape(RED, 'M50 50 L50 6 A44 44 0 0 1 88 28z') + shape(SUN, 'M50 50 L88 72 A44 44 0 0 1 50 94z') + shape(SKY, 'M50 50 L12 72 A44 44 0 0 1 12 28z') + disc(WHITE, 50, 50, 8), x - 50, y - 50, size, 12)


def tree(x, y, size, tones):
    crown = ''.join(disc(tones[i % len(tones)], px, py, r) for i, (px, py, r) in enumerate(((30, 40, 22), (70, 40, 22), (50, 24, 24), (50, 50, 24), (38, 58, 14), (64, 58, 14))))
    return placed(box(BROWN, 44, 56, 12, 42, 4) + crown, x - 50, y - 50, size)


def tulip(x, y, colour):
    return line(LEAF, f'M{x} {y} v24', 3) + shape(LEAF, f'M{x} {y + 24} q-12 -6 -12 -18 q12 2 12 18z') + shape(colour, f'M{x - 8} {y - 12} l4 5 l4 -7 l4 7 l4 -5 q3 16 -8 16 t-8 -16z')


def cloud(x, y, size=1.):
    return placed(faint(disc(WHITE, 50, 50, 28, 15) + disc(WHITE, 75, 54, 22, 12) + disc(WHITE, 25, 55, 20, 11), .9), x - 50, y - 50, size)


def gull(x, y, size):
    return placed(line(WHITE, 'M18 44 q16 -14 32 6 q16 -20 32 -6', 8), x - 50, y - 50, size)


def lemon(x, y):
    return disc(SUN, x, y, 5.4, 6.6) + disc('#ffe08a', x - 1.6, y - 2, 1.5, 2)


def plain():
    """The mayor waits for the tram."""
    lemons = row(lemon, (24, 44), (40, 22), (62, 18), (76, 40), (52, 46), (36, 62), (66, 62))
    lemon_tree = placed(tree(50, 50, 1, ('#4fae6a', '#62bd78', '#45a062')) + lemons, 60, 173, .92)
    tracks = line('#a59ad0', 'M-4 274 h568', 3)
    return scene('#b9a6f2', '#fde3e4', '#6f9fe0', '#a9d9a3', '#8fcb8a', '#fff0b0', '#d9d0f5', tracks + lemon_tree + placed(MAYOR, 102, 188, .66) + placed(TRAM, 384, 177, 1.02),
                 cloud(118, 60) + cloud(438, 50, .9) + gull(196, 84, .2) + gull(222, 70, .15) + gull(362, 92, .18))


def halloween():
    moon = disc('#ffe9b0', 452, 62, 34) + disc('#f7d88c', 440, 54, 6) + disc('#f7d88c', 464, 72, 8)
    return scene('#a68fdc', '#ffd3a8', '#6b58a6', '#6a4b86', '#57407a', SUN, NIGHT, pumpkin(66, 262, .92) + pumpkin(132, 284, .56, -8) + pumpkin(500, 270, .78, 6) + ghost(440, 250, .62),
                 moon + bat(120, 56, .6) + bat(196, 92, .36) + bat(380, 40, .42))


def christmas():
    snow = scattered(lambda x, y, chance: disc(WHITE, round(x, 1), round(y, 1), round(chance.uniform(1.4, 3.6), 1)), 80, (0, 0), (560, 262), 3)
    return scene('#7ba8d8', '#e8f1fb', '#5f8fbd', '#dfe9f4', '#eef4fa', SUN, WHITE, fir(62, 226, 1.18) + fir(508, 238, .96) + present(126, 276, .44, RED, SUN) + present(446, 278, .48, TEAL, WHITE) + snow)


def easter():
    flowers = scattered(lambda x, y, chance: flower(round(x), round(y), chance.choice((ROSE, WHITE, VIOLET)), .7), 16, (8, 272), (552, 298), 5)
    return scene('#a8dcf2', '#fdf3d6', '#63b7c6', '#b3dba2', '#94cd8c', '#fff0b0', '#82c984', flowers + egg(54, 262, .74, CORAL, CREAMY, -12) + egg(108, 276, .52, VIOLET, SUN, 10) + egg(506, 264, .72, TEAL, CREAMY, 8) + chick(448, 268, .56))


def lunar():
    sparks = scattered(lambda x, y, chance: disc(SUN, round(x), round(y), round(chance.uniform(1, 2.6), 1)), 46, (0, 0), (560, 150), 9)
    return scene('#f28b78', '#ffe8c8', '#c9605c', '#b85a4a', '#a04a44', SUN, '#7a2430', lantern(58, 84, .82) + lantern(138, 52, .54) + lantern(502, 92, .86) + lantern(424, 56, .56), sparks)


def summer():
    sun = faint(disc('#fff2b8', 92, 58, 48), .5) + disc(SUN, 92, 58, 30)
    return scene('#45aeea', '#c9eefc', '#2f9fc9', '#8fce9a', '#f2d79b', '#fff0b0', '#f7dca2', parasol(72, 232, 1.15) + ball(132, 284, .34) + ball(498, 276, .5), sun)


def autumn():
    tones = '#f08a34', RED, SUN, '#b5482a'
    leaves = scattered(lambda x, y, chance: leaf(round(x), round(y), chance.choice(tones), chance.randrange(360)), 56, (0, 232), (560, 306), 2)
    flying = scattered(lambda x, y, chance: leaf(round(x), round(y), chance.choice(tones), chance.randrange(360)), 16, (0, 60), (560, 220), 8)
    return scene('#f3b77a', '#fdeccd', '#6f94a8', '#d99a55', '#c98a4b', SUN, '#c98a4b', tree(58, 222, 1.25, tones[:3]) + tree(508, 234, 1.02, tones[1:]) + leaves + flying)


def spring():
    beds = ''.join(tulip(x, 272 + 9 * (x % 3), (CORAL, SUN, PINK, VIOLET, RED)[x % 5]) for x in (*range(14, 168, 17), *range(398, 556, 17)))
    return scene('#9ad7f2', '#eafaf3', '#5bb0c4', '#a9d9a3', '#8fcb8a', '#fff0b0', '#7cc47f', tree(44, 224, 1.0, (ROSE, '#ffcfe0')) + beds, cloud(150, 62) + cloud(430, 48))


LOADING = {'None': plain, 'Halloween': halloween, 'Christmas': christmas, 'Easter': easter, 'Lunar': lunar, 'Summer': summer, 'Autumn': autumn, 'Spring': spring}
