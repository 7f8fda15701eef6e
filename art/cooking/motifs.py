"""Small drawings of 100 x 100 about food."""
from pen import *

GOLD, CRUST, SAUCE = '#f0b83f', '#d98b4a', '#e2553f'


def steam(x, y, colour=WHITE):
    return faint(''.join(line(colour, f'M{x + i * 11} {y} q-5 -6 0 -12 t0 -12', 4) for i in (-1, 0, 1)), .8)


def hat(x=50, y=30, size=1.):
    """A cook's."""
    drawing = disc(WHITE, 34, 34, 15) + disc(WHITE, 66, 34, 15) + disc(WHITE, 50, 26, 18) + shape(WHITE, 'M30 36 H70 L67 64 H33z') + line('#d9dbe8', 'M42 46 V58 M50 44 V58 M58 46 V58', 2.4) + line('#d9dbe8', 'M33 62 H67', 3)
    return placed(drawing, x - 50, y - 44, size)


def sparkles():
    star = lambda x, y, r: shape(CREAM, f'M{x} {y - r} Q{x} {y} {x + r} {y} Q{x} {y} {x} {y + r} Q{x} {y} {x - r} {y} Q{x} {y} {x} {y - r}z')
    return star(12, 24, 6) + star(88, 16, 8) + star(91, 66, 5) + star(9, 70, 5)


# ---------------------------------------------------------------- cuisines

def drumstick():
    bone = line(CREAM, 'M62 62 L82 82', 11) + disc(CREAM, 88, 78, 7) + disc(CREAM, 78, 88, 7)
    return bone + placed(disc(CRUST, 42, 42, 33, 27) + faint(disc(WHITE, 30, 34, 12, 5), .45), turn=42, x=0, y=0) + shape(CRUST, 'M50 66 L68 50 L70 70z')


def carrot():
    leaves = ''.join(placed(shape('#2f8a45', 'M50 34 Q40 14 50 2 Q60 14 50 34z'), 14, -13, .95, turn) for turn in (10, 45, 80))
    return leaves + shape('#f08a34', 'M72 34 Q62 18 48 28 Q24 56 12 90 Q46 80 70 52 Q80 42 72 34z') + line('#c9661f', 'M44 46 l10 9 M32 62 l9 8 M60 34 l7 7', 3.4)


def pasta():
    swirl = ''.join(line('#fff0b0' if i % 2 else '#f7d873', f'M{24 + i * 3} {54 - i * 4} q26 {13 - i} {52 - i * 6} 0', 6) for i in range(6))
    fork = line(STEEL, 'M50 8 V36', 5) + line(STEEL, 'M41 4 V16 Q41 24 50 24 Q59 24 59 16 V4', 4)
    return shape(SAUCE, 'M14 60 H86 Q82 92 50 92 Q18 92 14 60z') + disc(CREAM, 50, 60, 38, 9) + swirl + fork + disc('#2f8a45', 66, 44, 7, 4)


def cupcake():
    paper = shape(PINK, 'M24 56 H76 L68 92 H32z') + line('#f076a8', 'M38 60 L41 90 M50 60 V90 M62 60 L59 90', 3)
    cream = disc(CREAM, 50, 54, 34, 13) + disc(WHITE, 50, 41, 25, 12) + disc(CREAM, 50, 29, 15, 10)
    return paper + cream + disc(RED, 50, 16, 8) + ''.join(placed(box(c, 47, 48, 6, 3, 1.5), x, y, 1, t) for c, x, y, t in ((SKY, -18, 6, 30), (SUN, 8, -6, -20), (VIOLET, 20, 5, 50), (MINT, -8, -9, 70)))


def salad():
    leaves = ''.join(disc(c, x, y, 14, 11) for c, x, y in (('#7fd08a', 30, 42), ('#4fae60', 46, 34), ('#7fd08a', 62, 36), ('#4fae60', 74, 44)))
    return leaves + disc(RED, 40, 46, 8) + disc(RED, 60, 47, 7) + disc(CREAM, 52, 40, 8) + disc(SUN, 52, 40, 4) + shape(WHITE, 'M10 50 H90 Q86 90 50 90 Q14 90 10 50z') + line(VIOLET, 'M20 66 Q50 76 80 66', 4)


def mad_spoon():
    """It has had an idea."""
    spoon = line(STEEL, 'M50 56 V94', 9) + disc(STEEL, 50, 36, 25, 30) + disc('#e6e8f2', 50, 35, 19, 24)
    eyes = ring(INK, 42, 32, 5.5, 2.6) + disc(INK, 42, 32, 1.6) + ring(INK, 59, 30, 7.5, 2.6) + disc(INK, 59, 30, 2.2)
    return spoon + eyes + line(INK, 'M40 46 q10 9 20 -2', 3) + line(SUN, 'M14 20 l8 6 M86 18 l-8 7 M50 -1 v-3 M12 46 h9 M88 46 h-9', 4)


# ---------------------------------------------------------------- kinds of videos

def pan(x=50, y=60, size=1.):
    return placed(line(BROWN, 'M66 50 L96 38', 8) + disc(INK, 42, 54, 32, 13) + disc('#56527e', 42, 51, 32, 13) + disc(WHITE, 38, 50, 15, 7) + disc(SUN, 40, 49, 6, 3.6), x - 50, y - 50, size)


def tip():
    bulb = disc(CREAM, 50, 58, 23) + shape(CREAM, 'M38 70 H62 L59 84 H41z') + box(STEEL, 41, 82, 18, 10, 4) + line(SUN, 'M43 58 l7 7 7 -7 M50 65 V80', 3.4)
    return bulb + hat(50, 26, .72)


def recipe():
    page = box('#e8d9c0', 25, 11, 56, 78, 5) + box(CREAM, 20, 8, 56, 78, 5)
    return page + pan(50, 32, .5) + ''.join(line('#c9bba4', f'M30 {y} H{x}', 4) for y, x in ((52, 66), (61, 60), (70, 64))) + placed(disc(RED, 50, 50, 7), 16, 24)


def lunchbox():
    bear = disc(WHITE, 38, 40, 7) + disc(WHITE, 60, 40, 7) + disc(WHITE, 49, 52, 18, 16) + face(49, 50, 7)
    return box(RED, 8, 22, 84, 62, 12) + box(CREAM, 14, 28, 70, 50, 8) + shape('#7fd08a', 'M14 64 H84 V70 Q84 78 76 78 H22 Q14 78 14 70z') + bear + disc('#f08a34', 75, 40, 6) + disc(SUN, 74, 55, 6) + disc(PINK, 23, 42, 5)


def race():
    watch = box(STEEL, 44, 4, 12, 12, 3) + disc(STEEL, 50, 52, 35) + disc(CREAM, 50, 52, 28) + line(INK, 'M50 52 V33 M50 52 L62 59', 5)
    return line(SUN, 'M2 40 H18 M-2 54 H14 M4 68 H19', 5) + watch + disc(RED, 50, 52, 4)


def small_plates():
    plate = lambda x, y, food: disc('#d9d3ea', x, y + 2.5, 23, 11) + disc(WHITE, x, y, 23, 11) + food
    return (plate(50, 28, disc('#3f9b52', 50, 25, 5)) + plate(29, 56, box(SAUCE, 24, 46, 10, 8, 2) + line('#3f9b52', 'M29 45 v-7', 2.6)) +
            plate(71, 56, disc(SUN, 71, 52, 6, 4.5) + disc(RED, 71, 47, 2.6)) + plate(50, 82, shape(PINK, 'M44 80 L50 68 L56 80z')))


def two_cooks():
    cook = lambda x, skin, high: disc(skin, x, 62, 17) + face(x, 62, 6.5) + hat(x, high, .62)
    return cook(30, '#f6cfa8', 36) + cook(70, '#a8704a', 36) + pan(53, 88, .62)


def technique():
    knife = placed(shape(STEEL, 'M44 8 Q62 26 58 60 H44z') + box(BROWN, 43, 60, 13, 32, 5) + disc(CREAM, 49.5, 70, 2) + disc(CREAM, 49.5, 81, 2), -14, 0, .95, 24)
    fork = placed(line(STEEL, 'M50 40 V88', 6) + line(STEEL, 'M40 10 V26 Q40 38 50 38 Q60 38 60 26 V10 M50 10 V30', 4.6), 16, 0, .95, -24)
    return knife + fork + disc(SUN, 50, 84, 11) + line(INK, 'M45 84 l4 4 7 -8', 3.6)


def knife_and_board():
    board = box(BROWN, 10, 56, 80, 26, 9) + box('#d98b4a', 10, 52, 80, 25, 9)
    knife = placed(shape(STEEL, 'M8 34 H62 V52 Q30 56 8 34z') + box(INK, 60, 33, 30, 12, 5), 2, -6, 1, -8)
    return board + disc('#f08a34', 34, 62, 8) + disc('#ffb566', 34, 61, 5) + disc('#f08a34', 53, 65, 8) + disc('#ffb566', 53, 64, 5) + knife


def pot_on_fire():
    flame = ''.join(shape(tone, f'M{x} 94 Q{x - w} 84 {x} {94 - h} Q{x + w} 84 {x} 94z') for x in (32, 50, 68) for tone, w, h in (('#f08a34', 9, 18), (SUN, 5, 10)))
    return flame + box(INK, 12, 46, 76, 6, 3) + shape(INK, 'M20 42 H80 L76 74 Q50 80 24 74z') + box(STEEL, 18, 38, 64, 8, 4) + disc(STEEL, 50, 35, 5) + steam(50, 28)


def cloche():
    dome = shape(STEEL, 'M14 66 Q14 26 50 26 Q86 26 86 66z') + faint(line(WHITE, 'M26 58 Q28 40 42 35', 5), .8) + disc(GOLD, 50, 19, 7)
    return dome + box(GOLD, 7, 66, 86, 9, 4) + steam(50, 10, CREAM) + box(WHITE, 34, 80, 32, 5, 2.5)
