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


def tulip(x, colour, petals, leans=0):
    """Asleep: its eyes are closed."""
    stem = line(LEAF, f'M{x} 94 q0 -16 {leans} -30', 3.4) + shape(LEAF, f'M{x} 92 q-14 -6 -13 -20 q12 4 13 20z M{x} 92 q14 -6 13 -16 q-12 2 -13 16z')
    head = shape(petals, 'M28 20 l12 12 l10 -18 l10 18 l12 -12 l2 40 h-48z') + shape(colour, 'M22 28 q14 6 16 18 q4 -14 12 -22 q8 8 12 22 q2 -12 16 -18 q6 50 -28 50 t-28 -50z')
    return stem + placed(head + line(INK, 'M35 56 q4 4 8 0 M57 56 q4 4 8 0', 3), x + leans - 50, -1, .42, leans)


def snail(x, y, shell, number, size=.44):
    return placed(shape(TAN, 'M6 92 q8 -12 26 -12 h36 l4 -34 q12 -8 20 2 l-2 30 q-2 14 -18 14z') + line(TAN, 'M77 46 l-4 -18 M86 46 l6 -17', 4) + disc(INK, 73, 26, 4) + disc(INK, 92, 27, 4) + line(INK, 'M80 62 q5 4 9 -1', 3)
                  + disc(shell, 42, 54, 32) + disc(WHITE, 42, 54, 19) + line(INK, number, 5), x, y, size)


def star(x, y, size, lit=True):
    body = 'M50 12 l12 24 l27 4 l-20 19 l5 27 l-24 -13 l-24 13 l5 -27 l-20 -19 l27 -4z'
    eyes = face(50, 52, 9) if lit else line(STEEL, 'M37 52 q4 4 8 0 M55 52 q4 4 8 0', 3)
    return placed((faint(disc(SUN, 50, 52, 58), .18) if lit else '') + shape(SUN if lit else '#5a6aa8', body) + eyes + line(STEEL, 'M50 86 v40', 3) + disc(CORAL if lit else STEEL, 50, 130, 6), x, y, size)


def drop(x, y, wide, high):
    """Soup without gravity."""
    return disc(ORANGE, x, y, wide, high) + faint(disc(WHITE, x - wide * .35, y - high * .4, wide * .22, high * .16), .7)


DAY = scene('#bfe3fb', '#9fd98f') + cloud(24, 22) + cloud(142, 30)
SEA = scene('#bfe3fb', SKY, 68) + cloud(22, 18) + waves(82)
ROOM = scene('#ffe6cf', TAN, 84)
MOON = box('#2b2f66', 0, 0, 168, 100) + row(lambda x, y: disc(WHITE, x, y, .9), (14, 14), (40, 30), (62, 9), (97, 22), (118, 8), (154, 26), (148, 58), (22, 56), (80, 44))
MOON_GROUND = disc(STEEL, 84, 128, 140, 46) + disc('#b1b3c9', 30, 92, 13, 3.4) + disc('#b1b3c9', 138, 94, 16, 4)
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
    + row(lambda x, y: disc(SKY, x, y, 1.8, 3), (88, 46), (93, 54), (87, 60)),
    # School
    DAY + box(CREAM, 34, 42, 84, 48, 2) + shape(CORAL, 'M30 42 h92 l-7 -9 h-78z') + box('#ffe2b8', 59, 28, 34, 62, 2) + shape(RED, 'M55 29 l21 -16 l21 16z') + disc(WHITE, 76, 42, 10) + ring(INK, 76, 42, 10, 2.4)
    + line(INK, 'M76 36 v6 l4 3', 2) + line(INK, 'M71 57 q5 4 10 0', 2) + shape(TEAL, 'M70 90 v-18 q6 -7 12 0 v18z') + disc(SUN, 79, 81, 1.3)
    + row(lambda x, y: box(WHITE, x, y, 11, 12, 2) + box('#8fcdf6', x + 1.5, y + 1.5, 8, 9, 1), (39, 49), (39, 69), (102, 49), (102, 69))
    + box(SUN, 134, 42, 12, 44) + box('#f0b23a', 138, 42, 4, 44) + shape(TAN, 'M135 40 l5 -13 l5 13z') + shape(INK, 'M138.6 30 l1.4 -4 l1.4 4z') + box(STEEL, 134, 80, 12, 4) + box(PINK, 134, 84, 12, 7, 2),
    SEA + disc('#9fd98f', 84, 104, 62, 20) + middle(LIGHTHOUSE, -14, -4, .92) + line(TEAL, 'M53 48 q18 9 34 0', 10) + line(TEAL, 'M84 49 q16 18 10 38 q8 6 20 2', 10)
    + line(SUN, 'M58 46 v9 M68 48 v9 M78 47 v9 M89 62 l8 -4 M91 74 l9 -1 M96 83 l-1 9 M106 86 l1 8', 3) + disc(CORAL, 134, 80, 13) + line('#ffc9bf', 'M124 76 q10 -8 20 2 M123 83 q12 -9 23 0 M130 69 q-4 12 2 23', 1.8)
    + line(BROWN, 'M114 89 l26 -28 M112 74 l40 8', 2.4),
    scene('#bfe3fb', '#f7dca2', 36) + cloud(24, 16) + cloud(146, 14) + box(SKY, 0, 26, 168, 12) + faint(line(WHITE, 'M14 32 q4 -3 8 0 t8 0 M132 32 q4 -3 8 0 t8 0', 1.6), .7)
    + row(lambda i: line('#e3bb78', f'M{38.5 + 8.25 * i} 64 q-5 10 0 20 t0 20', 2.2), *range(12)) + row(lambda i: box(TEAL, 36 + 8.25 * i, 36, 5, 31, 2), *range(12)) + box(TEAL, 36, 20, 95.8, 23, 4) + face(84, 31, 12, WHITE)
    + disc(CORAL, 148, 80, 7.5, 5.4) + line(CORAL, 'M141 76 l-4 -6 M155 76 l4 -6', 2.8) + disc(INK, 145.6, 78, 1.1) + disc(INK, 150.4, 78, 1.1),
    DAY + tulip(22, CORAL, RED, -2) + tulip(50, SUN, ORANGE, 3) + tulip(146, PINK, CORAL, 2) + placed(line(INK, 'M32 84 l-8 10 M68 84 l8 10', 6) + disc(TEAL, 28, 20, 13, 10) + disc(TEAL, 72, 20, 13, 10) + disc(TEAL, 50, 54, 36) + disc(WHITE, 50, 54, 27)
                                                                                    + line(INK, 'M50 38 v16 l10 6', 4.5) + line(INK, 'M50 18 v-8', 5), 48, 8, .74, 8)
    + line(RED, 'M74 24 q-4 4 -5 9 M69 18 q-6 5 -7 12 M123 26 q4 4 4 9 M129 21 q5 5 5 11', 2.4),
    scene('#bfe3fb', '#9fd98f', 52) + cloud(30, 18) + cloud(146, 24) + line(WHITE, 'M0 58 h168 M0 76 h168 M0 94 h168', 1.8) + row(lambda i: box((INK, WHITE)[i % 2], 142, 58 + 6 * i, 6, 6) + box((WHITE, INK)[i % 2], 148, 58 + 6 * i, 6, 6), *range(6))
    + snail(62, 7, CORAL, 'M38 48 l6 -4 v20') + snail(10, 28, VIOLET, 'M36 47 q6 -6 11 0 q2 5 -11 16 h12') + placed(disc(SUN, 50, 58, 32) + disc(WHITE, 50, 58, 24) + box(SUN, 44, 14, 12, 12, 2) + line(RED, 'M50 58 v-15', 5) + disc(INK, 50, 58, 4), 10, -18, .46, -8),
    MOON + MOON_GROUND + line(WHITE, 'M52 96 l8 -13 h58 l9 13 M89 83 v13', 2.4) + shape('#7fc4ff', 'M104 62 q-40 -8 -92 -44 q34 40 80 60z') + shape(WHITE, 'M104 66 q-34 -8 -72 -32 q28 28 66 44z') + disc(SUN, 104, 68, 17) + face(106, 66, 6)
    + line(STEEL, 'M144 90 v-40', 3) + box(SKY, 134, 28, 21, 24, 4) + line(WHITE, 'M141 46 v-12 h4 q5 3 0 7 h-4', 3),
    MOON + MOON_GROUND + star(-22, -16, .42) + star(16, -22, .38, False) + star(56, -14, .46) + star(96, -20, .38, False) + placed(mitten(TEAL), 58, 42, .42, 4),
    MOON + MOON_GROUND + drop(50, 34, 17, 13) + disc(LEAF, 46, 33, 3.4, 2.4) + disc(CREAM, 55, 37, 3, 2.2) + drop(80, 20, 7, 6) + drop(26, 60, 8, 7) + drop(76, 52, 5, 4.4) + drop(92, 38, 3.4, 3)
    + placed(shape(TEAL, 'M8 40 h84 q-4 40 -30 44 h-24 q-26 -4 -30 -44z') + disc('#1f7a6d', 50, 40, 43, 8) + face(50, 60, 10, WHITE), 82, 14, .62, -28) + line(STEEL, 'M116 40 l20 -22', 3.4) + placed(disc(STEEL, 50, 50, 8, 5.4), 90, -34, 1, -48))
