"""The jobs, in the order of Id_texture in Jobs_data. 168 x 100."""
from things import *


def scene(above, below, level=80):
    return box(above, 0, 0, 168, 100) + box(below, 0, level, 168, 100 - level)


def middle(thing, x=0, y=-4, size=.82, turn=0):
    return placed(thing, 34 + x, y, size, turn)


def waves(y):
    return faint(row(lambda x: line(WHITE, f'M{x} {y + x % 7} q4 -3 8 0 t8 0', 1.6), 8, 48, 104, 138), .7)


def mitten(colour):
    return line(colour, 'M34 62 l-12 -14', 15) + box(colour, 32, 22, 40, 60, 20) + box(WHITE, 33, 72, 38, 16, 4) + line(WHITE, 'M40 48 l6 -6 l6 6 l6 -6 l6 6', 2.6)


def pillow(colour):
    return shape(colour, 'M8 34 q42 -10 84 0 q-7 16 0 32 q-42 10 -84 0 q7 -16 0 -32z')


def bell(colour):
    return disc(BROWN, 50, 80, 7) + shape(colour, 'M20 76 q10 -10 10 -30 a20 20 0 0 1 40 0 q0 20 10 30z') + ring(colour, 50, 20, 6, 4)


DAY = scene('#bfe3fb', '#9fd98f') + cloud(24, 22) + cloud(142, 30)
SEA = scene('#bfe3fb', SKY, 68) + cloud(22, 18) + waves(82)
ROOM = scene('#ffe6cf', TAN, 84)
BULBS = ((14, 34), (36, 51), (60, 33), (70, 66), (88, 24), (98, 52), (116, 70), (128, 37), (152, 44))

JOBS = (
    DAY + line(RED, 'M0 38 q50 30 98 4', 1.8) + middle(MAYOR),
    scene('#ffe2c4', '#ffe2c4') + cloud(30, 22) + row(lambda i: box((CORAL, SUN, TEAL, VIOLET)[i % 4], 24 * i, 88 - 11 * i, 25, 90) + faint(box(WHITE, 24 * i, 88 - 11 * i, 25, 3), .6), *range(7))
    + line(INK, 'M22 40 v14 M28 40 v14 M34 40 v14 M40 40 v14 M18 51 l26 -8 M54 40 v14 M60 40 v14', 2),
    SEA + placed(LIGHTHOUSE, 96, -4, .5) + middle(BOAT, -14, -2, .8, -5) + placed(mitten(SUN), 78, 34, .5, 18) + line(WHITE, 'M146 66 q5 5 4 12 M108 70 q-3 5 -2 10', 1.8),
    scene('#6f5fc0', '#54459e', 86) + disc(SUN, 24, 22, 10) + disc('#6f5fc0', 29, 19, 9) + middle(pillow(TEAL), 0, 26, .95) + middle(pillow(PINK), 3, 4, .85, -4)
    + middle(pillow(WHITE) + line(INK, 'M36 48 q4 4 8 0 M56 48 q4 4 8 0', 2.6), -2, -16, .75, 5) + line(WHITE, 'M126 26 h8 l-8 9 h8 M142 10 h11 l-11 12 h11', 2.2),
    DAY + line(BROWN, 'M0 20 q84 14 168 0', 1.8) + row(lambda x, y, colour: placed(mitten(colour), x, y, .56, 180) + box(TAN, x + 47, y + 22, 4, 11, 1.5),
                                                       (-22, -3, CORAL), (16, 0, TEAL), (54, 0, TEAL), (92, -3, VIOLET)),
    scene(NAVY, NAVY) + line(LEAF, 'M0 24 q30 40 56 14 t36 -12 q20 20 -10 38 t-14 -18 q30 -10 44 20 t14 -26 q16 -8 42 12', 2.2)
    + row(lambda i: faint(disc(SUN, *BULBS[i], 9), .25) + disc((SUN, PINK, MINT)[i % 3], *BULBS[i], 4.5), *range(len(BULBS))),
    SEA + disc('#9fd98f', 84, 100, 62, 18) + middle(LIGHTHOUSE, 12, -4, .92) + line(BROWN, 'M52 92 l22 -62 M65 94 l20 -62', 2.6)
    + row(lambda i: line(BROWN, f'M{55 + 3.5 * i} {84 - 10 * i} l12 2', 2.2), *range(6)),
    scene('#ffcfa8', '#6f8fd8', 68) + disc(SUN, 140, 62, 14) + box('#6f8fd8', 0, 68, 168, 32) + waves(84) + middle(BOAT, 18, -4, .76, 4)
    + shape(PLUM, 'M8 62 l28 6 l28 -6 v30 l-28 5 l-28 -5z') + shape(CREAM, 'M12 58 q14 -3 24 6 q10 -9 24 -6 v29 q-14 -3 -24 5 q-10 -8 -24 -5z') + line(TAN, 'M36 65 v25 M17 68 l13 3 M17 76 l13 3 M42 71 l13 -3 M42 79 l13 -3', 1.6),
    DAY + line('#8f93ad', 'M0 86 h168', 3) + middle(TRAM, -14, -3, .85) + line(LEAF, 'M138 84 l-8 -22 M138 84 v-28 M138 84 l9 -22', 2.2)
    + row(lambda x, y, colour: disc(colour, x, y, 6.5) + disc(SUN, x, y, 2.4), (129, 60, PINK), (147, 60, WHITE), (138, 52, RED)),
    scene('#d8ceff', TAN, 84) + box(INK, 44, 10, 80, 52, 6) + box(SKY, 49, 15, 70, 42, 3) + shape(SUN, 'M74 22 h20 q0 18 -10 19 q-10 -1 -10 -19z') + line(SUN, 'M84 41 v8 M77 50 h14', 3.4)
    + sparkle(60, 26, WHITE) + sparkle(108, 44, WHITE) + placed(PAD, -6, 16, .5, -10) + placed(PAD, 76, 22, .34, 12),
    ROOM + line(BROWN, 'M84 12 v78 M70 92 l14 -8 l14 8 M62 22 q10 10 22 8 q12 2 22 -8', 4) + placed(shape(TEAL, 'M36 12 h28 l18 18 l-4 44 h-8 v20 h-40 v-20 h-8 l-4 -44z') + row(lambda y: disc(SUN, 50, y, 3), 36, 54, 72), 10, 0, .6)
    + line(RED, 'M104 24 q-6 20 -2 42 M107 24 q8 16 6 32', 7) + disc(PLUM, 84, 14, 15, 4) + box(PLUM, 75, 3, 18, 11, 5),
    ROOM + line(BROWN, 'M92 56 l26 -46', 4.5) + middle(POT, 0, 0, .9) + faint(line(WHITE, 'M62 40 q-6 -8 0 -14 t0 -14 M80 36 q-6 -8 0 -14 t0 -14', 4), .9) + disc(RED, 24, 86, 8) + disc(LEAF, 146, 87, 9, 7),
    scene('#d8f0ea', TAN, 88) + box(WHITE, 14, 14, 48, 74, 5) + box(CORAL, 19, 19, 38, 69, 3) + disc('#d7ecff', 38, 36, 8) + disc(SUN, 51, 58, 2.6)
    + placed(bell(SUN), 48, -4, .62, -14) + placed(bell(ORANGE), 86, 16, .4, 14) + note(132, 30) + note(150, 22, PLUM))
