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


def tagged_cloud(x, y, size, colour):
    puff = disc(WHITE, 50, 52, 44, 19) + disc(WHITE, 38, 36, 22) + disc(WHITE, 64, 40, 18) + face(50, 50, 10)
    return placed(puff + line(BROWN, 'M50 70 v12', 2) + shape(colour, 'M36 84 h28 v15 h-28z') + line(WHITE, 'M41 89 h18 M41 95 h11', 2.2), x, y, size)


def paper_boat(colour, fold):
    return shape(fold, 'M50 22 l22 40 h-44z') + shape(colour, 'M4 54 l26 8 h40 l26 -8 l-18 32 h-56z') + line(fold, 'M50 62 l-12 22 M50 62 l12 22', 2)


def shoe(colour):
    return shape(colour, 'M12 40 q10 6 24 0 q10 20 34 24 q20 4 20 18 h-78z') + box(INK, 9, 82, 84, 7, 3) + line(WHITE, 'M42 50 l8 -7 M50 57 l8 -7 M59 62 l7 -7', 3.4)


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
    + placed(bell(SUN), 48, -4, .62, -14) + placed(bell(ORANGE), 86, 16, .4, 14) + note(132, 30) + note(150, 22, PLUM),
    DAY + disc(WHITE, 66, 86, 52, 6) + shape(TAN, 'M26 80 h80 v-9 h-80z M26 50 q4 -20 40 -20 t40 20z') + line(LEAF, 'M24 56 q7 8 14 0 t14 0 t14 0 t14 0 t14 0 t14 0', 6)
    + box(SUN, 26, 60, 80, 5) + box(CORAL, 24, 65, 84, 5, 2) + row(lambda x, y: disc(CREAM, x, y, 2.4, 1.5), (48, 40), (64, 36), (80, 41))
    + line(ORANGE, 'M141 80 v12 h5 M149 80 v12 h5', 2.6) + shape(WHITE, 'M126 56 q2 26 22 26 q14 -2 17 -12 l-17 -6 q-2 -24 -12 -24 q-9 1 -10 16z') + shape(STEEL, 'M138 62 q12 -2 26 8 q-18 10 -26 -8z')
    + shape(ORANGE, 'M125 47 l-12 4 l12 3z') + disc(INK, 133, 47, 2.2),
    scene('#8fcdf6', '#9fd98f', 92) + tagged_cloud(-23, 6, .56, CORAL) + tagged_cloud(34, -10, .74, VIOLET) + tagged_cloud(91, 4, .54, TEAL),
    SEA + row(lambda x, y, size, turn, colour, fold: placed(paper_boat(colour, fold), x, y, size, turn),
              (-18, 10, .5, -6, WHITE, STEEL), (80, 8, .56, 7, '#ffe08a', SUN), (30, 14, .8, -3, WHITE, '#ffc9bf')),
    DAY + line(INK, 'M84 60 q-7 10 0 18 t0 12', 1.8) + shape(RED, 'M79 62 l5 -6 l5 6z') + disc(RED, 84, 32, 24, 27) + faint(disc(WHITE, 75, 20, 5, 8), .6) + face(84, 34, 8, WHITE)
    + placed(mitten(TEAL), 32, 42, .4),
    ROOM + placed(shoe(CORAL), 68, 2, .84) + f'<g stroke-dasharray="6 7">{placed(line(BROWN, "M88 40 q-10 6 -24 0 q-10 20 -34 24 q-20 4 -20 18 v6 h78z", 3), -6, 2, .84)}</g>'
    + line(BROWN, 'M51 58 q1 -7 7 -5 q5 3 -2 9 v4 M56 73 v.1', 3.6),
    DAY + line('#cdb98f', 'M0 90 h168', 9) + line(RED, 'M52 60 q-20 18 -38 -6', 2.6) + disc(RED, 13, 52, 4) + row(lambda x: disc(INK, x, 86, 6) + disc(STEEL, x, 86, 2.4), 64, 126) + box(PLUM, 52, 22, 86, 58, 5) + box('#5c2c70', 48, 18, 94, 7, 3)
    + box(WHITE, 48, 54, 94, 10, 2) + row(lambda i: box(INK, 54 + 8 * i, 54, 4, 6), *range(11)) + face(95, 36, 12, WHITE) + note(150, 30) + note(30, 30, PLUM),
    ROOM + shape(CORAL, 'M98 66 h36 l-5 24 h-26z') + line(LEAF, 'M116 64 v-34 M116 52 q-20 0 -22 -18 M116 46 q18 -2 22 -20', 6) + disc(LEAF, 116, 24, 7, 11) + line(BROWN, 'M134 68 l10 6', 1.6) + shape(WHITE, 'M142 72 h16 v10 h-16z')
    + line(RED, 'M146 77 h8', 2) + placed(shape(TEAL, 'M34 36 h42 v44 h-42z') + line(TEAL, 'M74 66 l22 -28', 8) + line(TEAL, 'M89 33 l14 10', 6) + line(TEAL, 'M32 42 q-22 2 -14 18 q4 10 14 10', 6), 0, -14, .7, 16)
    + row(lambda x, y: disc(SKY, x, y, 1.8, 3), (88, 46), (93, 54), (87, 60)))
