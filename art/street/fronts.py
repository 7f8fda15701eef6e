"""The web shops, each as the house that it would be in Port Pudding. 216 x 100."""
from things import *


def front(wall, trim, goods, glass='#fff6dd'):
    """Three goods stand in the window."""
    awning = row(lambda i: shape(WHITE if i % 2 else trim, f'M{12 + 16 * i} 6 h13 v14 q-6.5 9 -13 0z'), *range(12))
    shown = row(lambda i: placed(goods[i], -9 + 46 * i, 7, .5), 0, 1, 2)
    return (box(wall, 0, 0, 216, 100) + faint(row(lambda y: box(WHITE, 0, y, 216, 1), *range(8, 92, 12)), .3) + box(trim, 12, 20, 150, 66, 5) + box(glass, 16, 24, 142, 58, 3)
            + shown + box(WHITE, 9, 81, 156, 5, 2.5) + box(trim, 171, 30, 33, 62, 5) + box(glass, 177, 37, 21, 24, 4) + disc(SUN, 198, 68, 2.4)
            + faint(box(INK, 10, 20, 194, 9, 4), .12) + awning + box('#cfc4d6', 0, 92, 216, 8))


def game(colour, hero):
    return box(colour, 18, 8, 64, 88, 6) + box(INK, 18, 8, 64, 13, 5) + placed(hero, 0, 7, .58)


def screen(colour, shown):
    return box(STEEL, 43, 76, 14, 18) + box(STEEL, 28, 91, 44, 6, 3) + box(INK, 4, 20, 92, 60, 7) + box(colour, 10, 26, 80, 48, 3) + shown


def spool(colour):
    return box(colour, 29, 34, 42, 56, 3) + faint(row(lambda y: line(WHITE, f'M31 {y} l38 5', 2), 44, 56, 68), .5) + box(TAN, 20, 26, 60, 10, 4) + box(TAN, 20, 87, 60, 10, 4)


def sock(colour):
    return shape(colour, 'M40 16 h28 v50 q0 14 -14 22 l-16 7 q-16 2 -14 -13 l16 -14z') + line(WHITE, 'M41 28 h26 M41 39 h26', 5)


CONSOLE = box(VIOLET, 24, 14, 52, 82, 9) + box(INK, 33, 26, 34, 5, 2.5) + face(50, 56, 10) + disc(SUN, 64, 84, 4)
HANDHELD = box(CORAL, 20, 16, 60, 80, 9) + box(MINT, 28, 24, 44, 34, 4) + face(50, 38) + line(INK, 'M29 76 h14 M36 69 v14', 4) + disc(SUN, 65, 74, 5)
RADIO = line(INK, 'M28 42 l34 -30', 3) + box(TEAL, 6, 42, 88, 54, 10) + disc(CREAM, 34, 69, 18) + ring(TEAL, 34, 69, 9, 3) + box(CREAM, 60, 52, 26, 12, 3) + disc(SUN, 73, 79, 7)
RECORD = disc(INK, 50, 54, 42) + faint(ring(WHITE, 50, 54, 32, 1.5) + ring(WHITE, 50, 54, 24, 1.5), .35) + disc(CORAL, 50, 54, 14) + disc(CREAM, 50, 54, 3)
HEADPHONES = line(PLUM, 'M18 70 v-14 a32 34 0 0 1 64 0 v14', 9) + box(PINK, 8, 60, 22, 36, 10) + box(PINK, 70, 60, 22, 36, 10)
GUITAR = disc(ORANGE, 50, 76, 23, 21) + disc(ORANGE, 50, 51, 16) + box(BROWN, 46, 4, 8, 56) + box(INK, 43, 0, 14, 14, 3) + disc(INK, 50, 63, 7) + box(BROWN, 40, 80, 20, 5, 2)
DRUM = line(TAN, 'M18 22 l28 28 M82 22 l-28 28', 4) + box(RED, 12, 56, 76, 40, 8) + line(WHITE, 'M16 62 l11 28 l12 -28 l11 28 l11 -28 l12 28 l11 -28', 2.5) + disc(CREAM, 50, 56, 38, 10)
KEYS = box(NAVY, 2, 52, 96, 44, 7) + box(WHITE, 8, 66, 84, 24, 2) + row(lambda x: box(INK, x, 66, 7, 14), 17, 29, 52, 64, 76) + disc(SUN, 14, 59, 3)
ONION = line(LEAF, 'M50 36 l-10 -24 M50 36 l2 -28 M50 36 l12 -22', 5) + shape(TAN, 'M50 32 q34 20 32 40 t-32 23 t-32 -23 t32 -40z') + face(50, 68, 11)
TOMATO = disc(RED, 50, 66, 35, 30) + line(LEAF, 'M34 42 l16 -3 l16 3 M50 39 v-11', 6) + face(50, 66, 11)
CARROT = line(LEAF, 'M50 30 l-12 -20 M50 30 v-24 M50 30 l12 -20', 6) + shape(ORANGE, 'M33 34 q17 -12 34 0 l-14 61 h-6z') + face(50, 46, 7)
PAN = box(BROWN, 45, 0, 10, 40, 5) + disc(INK, 50, 64, 33) + disc(WHITE, 49, 65, 18, 16) + disc(SUN, 52, 63, 7)
WHISK = box(TEAL, 44, 58, 12, 38, 6) + line('#8f93ad', 'M50 60 q-34 -52 0 -54 q34 2 0 54 q-14 -52 0 -54 q14 2 0 54', 3)
SEWING = box(BROWN, 2, 86, 96, 10, 4) + shape(TEAL, 'M14 34 h72 v51 h-22 v-29 h-30 v10 h-20z') + line(INK, 'M23 67 v14', 2.5) + disc(SUN, 75, 47, 7) + box(PINK, 50, 18, 12, 15, 2)
DUMMY = line(BROWN, 'M50 8 v86 M34 95 h32', 5) + shape(PINK, 'M30 22 h40 l-9 26 l15 28 h-52 l15 -28z') + line(SUN, 'M40 48 h20', 5)
MIRROR = line(TAN, 'M50 76 v18 M32 95 h36', 6) + disc(SUN, 50, 42, 29, 37) + disc('#d7ecff', 50, 42, 22, 30) + line(WHITE, 'M40 42 l14 -16 M46 52 l14 -16', 3)
BUTTON = disc(SUN, 50, 62, 34) + ring(ORANGE, 50, 62, 26, 3) + row(lambda x, y: disc(BROWN, x, y, 4), (42, 54), (58, 54), (42, 70), (58, 70))
PHONE = box(ORANGE, 28, 16, 44, 80, 9) + box('#d7ecff', 33, 23, 34, 58, 4) + face(50, 48) + disc(WHITE, 50, 88, 3)
ARMCHAIR = box(TEAL, 18, 30, 64, 50, 14) + box(MINT, 22, 64, 56, 22, 6) + box(TEAL, 4, 56, 20, 34, 9) + box(TEAL, 76, 56, 20, 34, 9) + line(BROWN, 'M18 90 v6 M82 90 v6', 6) + box(SUN, 38, 44, 24, 21, 6)
LAMP = line(BROWN, 'M50 40 v54 M34 95 h32', 5) + shape(CORAL, 'M36 6 h28 l12 36 h-52z')
PLANT = row(lambda turn: placed(disc(LEAF, 50, 26, 10, 24), 0, 14, 1, turn), -40, 0, 40) + shape(CORAL, 'M30 64 h40 l-6 31 h-28z')
SHIRT = shape(SKY, 'M34 26 q16 12 32 0 l28 16 l-9 18 l-13 -6 v41 h-44 v-41 l-13 6 l-9 -18z') + disc(SUN, 50, 62, 10)
HAT = disc(SUN, 50, 84, 46, 12) + box(SUN, 25, 44, 50, 42, 20) + box(RED, 25, 70, 50, 9)
BASKET = disc(RED, 34, 52, 14) + disc(LEAF, 56, 46, 16) + disc(SUN, 72, 54, 11) + shape(TAN, 'M10 58 h80 l-10 37 h-60z') + line(BROWN, 'M18 70 h64 M22 83 h56', 2.5)
BREAD = box(TAN, 4, 54, 92, 42, 21) + line(CREAM, 'M28 64 l8 14 M46 62 l8 14 M64 64 l8 14', 4.5)
FIZZ = shape(LEAF, 'M43 12 h14 v18 q11 8 11 20 v45 h-36 v-45 q0 -12 11 -20z') + box(RED, 41, 6, 18, 8, 2) + box(CREAM, 31, 56, 38, 24) + disc(CORAL, 50, 68, 7)

FRONTS = dict(
    Games=front('#ffc4ae', RED, (game(SKY, BOAT), game(PLUM, LIGHTHOUSE), game(LEAF, MAYOR))),
    Consoles=front('#cfc3ff', '#6c4ad9', (HANDHELD, CONSOLE, PAD)),
    Music=front('#ffd9a8', TEAL, (RADIO, RECORD, HEADPHONES)),
    Instruments=front('#bfe3f7', PLUM, (DRUM, GUITAR, KEYS)),
    Ingredients=front('#ffe9a8', BROWN, (TOMATO, ONION, CARROT)),
    Utensilios=front('#d5d9ec', NAVY, (WHISK, POT, PAN)),
    ModaProducts=front('#ffd9cc', PLUM, (DUMMY, SEWING, MIRROR)),
    ModaConsumables=front('#d8f0ea', RED, (spool(VIOLET), BUTTON, spool(CORAL))),
    Technology=front('#bcdcfd', NAVY, (PHONE, screen(MINT, face(50, 46, 12)), GOOSE), '#cfe0f5'),
    Decoration=front('#ffdca8', CORAL, (LAMP, ARMCHAIR, PLANT)),
    Clothing=front('#ffc9dc', '#c2407a', (sock(TEAL), SHIRT, HAT)),
    Food=front('#c6ebcf', '#2f8f55', (BREAD, BASKET, FIZZ)))
