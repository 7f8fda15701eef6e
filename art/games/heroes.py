"""Who stands on the covers of games: each 100 x 100. assets/CaratulaGen/heroes.txt says which words call them."""
from pen import *

GREY, DARK, GOLD, LIME, ORANGE = '#8f8aa6', '#4b3f6b', '#f0a92e', '#9bd356', '#f58b3c'


def eyes(x, y, apart=8, size=6):
    return ''.join(disc(WHITE, x + s * apart, y, size) + disc(INK, x + s * apart + size * .2, y + size * .1, size * .55)
                   + disc(WHITE, x + s * apart + size * .38, y - size * .18, size * .2) for s in (-1, 1))


def grin(x, y, wide=7):
    return f'<path d="M{x - wide} {y} h{2 * wide} a{wide} {wide} 0 0 1 {-2 * wide} 0" fill="{INK}"/>' + disc(PINK, x, y + wide * .68, wide * .5, wide * .28)


def look(x, y, size=1):
    return eyes(x, y, 8 * size, 6 * size) + grin(x, y + 9 * size, 6 * size)


def both(half):
    return half + f'<g transform="translate(100 0) scale(-1 1)">{half}</g>'


def star(colour, x, y, size):
    return placed(shape(colour, 'M50 10 L61 37 90 39 68 58 75 87 50 71 25 87 32 58 10 39 39 37Z'), x - 50, y - 50, size / 80)


def crown(x, y, size=1):
    return placed(shape(SUN, 'M34 58 L32 40 42 48 50 36 58 48 68 40 66 58Z'), x - 50, y - 54, size)


def wheels(y, *xs):
    return ''.join(disc(DARK, x, y, 10) + disc(STEEL, x, y, 4) for x in xs)


def legs(colour, y, long, *xs):
    return ''.join(line(colour, f'M{x} {y} v{long} h4', 5) for x in xs)


def dots(colour, size, *places):
    return ''.join(disc(colour, x, y, size) for x, y in zip(places[::2], places[1::2]))


HEROES = dict(
    crab=both(line(RED, 'M28 72 L12 82 M33 77 L22 91 M28 58 Q12 54 15 38', 5) + shape(CORAL, 'M15 44 Q0 34 8 16 L16 30 23 15 Q33 34 15 44Z') + line(CORAL, 'M41 50 v-12'))
    + disc(CORAL, 50, 64, 29, 20) + eyes(50, 36, 9, 7.5) + grin(50, 61, 9) + crown(50, 21, .7),
    snail=line(ORANGE, 'M4 62 h10 M2 74 h8', 4) + shape(SUN, 'M12 86 Q20 72 60 72 L66 44 Q78 30 88 44 Q92 86 70 86Z') + line(SUN, 'M72 42 L68 24 M84 42 L88 24', 4)
    + disc(VIOLET, 42, 52, 27) + line(PLUM, 'M42 52 a5 5 0 0 1 9 2 a11 11 0 0 1 -22 -2 a17 17 0 0 1 32 -5', 4) + eyes(78, 22, 10, 7) + grin(78, 50, 6),
    castle=both(box(STEEL, 10, 38, 22, 52, 2) + shape(RED, 'M8 38 L21 14 34 38Z') + box(DARK, 17, 48, 8, 12, 4)) + box('#e4e3f0', 30, 40, 40, 50)
    + ''.join(box('#e4e3f0', x, 31, 9, 11, 1) for x in (32, 45.5, 59)) + line(BROWN, 'M50 31 V8', 2) + shape(SUN, 'M51 9 l13 4 -13 5Z') + eyes(50, 54) + box(BROWN, 40, 68, 20, 22, 9) + box(BROWN, 40, 80, 20, 10),
    goat=both(line(TAN, 'M40 26 Q32 4 16 14', 8) + placed(disc(SAND, 50, 50, 14, 6), -32, -8, 1, -20)) + shape(SAND, 'M42 78 L50 96 58 78Z')
    + shape(CREAM, 'M30 34 Q50 14 70 34 Q72 60 62 78 Q50 86 38 78 Q28 60 30 34Z') + eyes(50, 44, 10, 7) + disc(PINK, 50, 62, 7, 4) + grin(50, 69, 6),
    moon=shape(SUN, 'M58 8 A42 42 0 1 0 92 62 A32 32 0 0 1 58 8Z') + dots(GOLD, 4, 24, 38, 62, 82) + look(38, 60, .9) + star(WHITE, 80, 28, 22),
    zombie=shape(PLUM, 'M22 94 Q24 72 50 72 Q76 72 78 94Z') + box('#8fc98a', 24, 18, 52, 58, 18) + shape(DARK, 'M24 34 Q22 10 50 10 Q78 10 76 34 L66 26 58 32 48 24 38 32 32 26Z')
    + disc(WHITE, 39, 46, 9) + disc(WHITE, 62, 47, 6) + dots(INK, 3, 40, 47, 61, 46) + box(INK, 38, 61, 24, 8, 4) + box(WHITE, 43, 61, 5, 4) + both(box('#8fc98a', 6, 66, 17, 20, 7)),
    bee=placed(disc('#dcebfd', 50, 50, 11, 20), -14, -24, 1, -25) + placed(disc('#dcebfd', 50, 50, 11, 20), 4, -26, 1, 15) + shape(INK, 'M16 56 L4 62 16 66Z') + disc(SUN, 52, 60, 38, 26)
    + line(INK, 'M30 43 Q24 60 30 77 M46 38 Q40 60 46 82', 7) + line(INK, 'M72 38 Q74 26 82 24', 3) + disc(INK, 83, 24, 4) + look(71, 56, .9),
    goose=legs(ORANGE, 78, 14, 38, 52) + shape(CREAM, 'M8 50 Q30 62 54 52 L56 24 Q66 6 78 22 L74 56 Q76 82 44 82 Q14 80 8 50Z') + shape(ORANGE, 'M77 22 L95 29 76 33Z')
    + line(STEEL, 'M28 64 Q42 76 56 64', 3) + eyes(67, 23, 5, 4.5) + shape(RED, 'M56 44 L65 48 74 44 74 54 65 50 56 54Z'),
    robot=line(GREY, 'M50 22 V10', 3) + disc(RED, 50, 9, 5) + both(line(GREY, 'M32 72 Q14 74 12 58', 6) + disc(CORAL, 12, 55, 6) + box(CORAL, 17, 32, 8, 16, 3)) + box(SKY, 31, 62, 38, 30, 7)
    + box(STEEL, 23, 20, 54, 42, 12) + box(NAVY, 29, 27, 42, 28, 8) + dots(MINT, 4.5, 41, 38, 59, 38) + line(MINT, 'M43 47 q7 5 14 0', 3) + dots(SUN, 4, 42, 76, 58, 76),
    whale=line('#dcebfd', 'M60 34 V18 M60 22 Q52 10 46 18 M60 22 Q68 10 74 18', 4) + shape(SKY, 'M24 62 Q34 34 64 36 Q96 40 94 66 Q90 86 56 86 Q20 84 14 52 L4 36 18 42 28 34 22 52Z')
    + shape('#dcebfd', 'M36 76 Q64 78 91 69 Q84 85 56 85 Q44 84 36 76Z') + look(70, 55),
    pirate=disc('#f2c29b', 50, 58, 27) + shape(ORANGE, 'M24 62 Q50 78 76 62 Q74 94 50 94 Q26 94 24 62Z') + shape(DARK, 'M6 42 Q22 38 28 18 Q50 4 72 18 Q78 38 94 42 Q50 50 6 42Z')
    + line(CREAM, 'M43 22 l14 12 M57 22 l-14 12', 4) + disc(WHITE, 40, 55, 6) + disc(INK, 41, 55, 3) + disc(INK, 60, 55, 7) + line(INK, 'M48 47 L76 60', 2) + grin(50, 72, 8),
    volcano=dots(STEEL, 10, 40, 16, 55, 13, 66, 19) + shape(BROWN, 'M6 90 L36 32 H64 L94 90Z') + shape(ORANGE, 'M36 32 H64 L72 48 Q64 56 59 46 Q52 60 45 47 Q36 56 29 46Z') + look(50, 66),
    ninja=line(RED, 'M74 34 Q88 24 94 30 M74 36 Q88 40 90 50', 6) + shape(DARK, 'M24 94 Q26 70 50 70 Q74 70 76 94Z') + disc(DARK, 48, 44, 31) + box('#f2c29b', 25, 38, 46, 19, 9)
    + line(RED, 'M21 32 Q48 24 76 33', 7) + eyes(48, 47, 10) + star(STEEL, 16, 74, 26),
    wizard=disc('#f2c29b', 50, 54, 21) + shape(CREAM, 'M29 58 Q50 70 71 58 Q70 84 50 96 Q30 84 29 58Z') + shape(VIOLET, 'M30 40 L54 4 70 40Z') + box(PLUM, 16, 36, 68, 9, 5) + star(SUN, 52, 26, 15)
    + eyes(50, 53, 8, 5) + disc(CORAL, 50, 61, 5) + grin(50, 70, 5) + line(BROWN, 'M84 90 L88 60', 4) + star(SUN, 88, 56, 20),
    hedgehog=legs(TAN, 78, 9, 32, 56) + shape(BROWN, 'M14 78 L4 64 14 58 6 44 20 42 18 26 32 30 36 16 48 26 58 16 62 30 76 28 70 78Z') + shape('#f5d9b0', 'M56 42 Q74 38 80 54 L94 64 Q80 84 52 80 Q44 60 56 42Z') + disc(INK, 93, 63, 4) + look(68, 56, .85),
    umbrella=line(BROWN, 'M50 8 V82 a8 8 0 0 1 -16 0') + shape(RED, 'M6 56 Q10 14 50 14 Q90 14 94 56 Q83 48 72 56 Q61 48 50 56 Q39 48 28 56 Q17 48 6 56Z') + look(50, 32),
    jelly=disc(CREAM, 50, 84, 44, 9) + shape(PINK, 'M16 80 Q18 54 26 50 Q26 22 50 22 Q74 22 74 50 Q82 54 84 80 Q50 90 16 80Z') + line(WHITE, 'M34 44 Q34 32 42 30', 3) + disc(RED, 50, 16, 8) + look(50, 56, 1.2),
    ghost=shape(CREAM, 'M20 88 V56 L6 46 20 42 Q22 10 50 10 Q78 10 80 42 L94 46 80 56 V88 L70 80 60 90 50 80 40 90 30 80Z') + both(disc(INK, 39, 40, 5, 7) + disc(PINK, 31, 52, 5, 3)) + grin(50, 53, 8),
    dragon=both(shape(PLUM, 'M32 66 L4 40 8 62 16 62 16 76 30 80Z') + shape(SUN, 'M32 24 L26 6 42 18Z')) + disc(LEAF, 50, 76, 22, 18) + disc('#f5e6a8', 50, 81, 12, 12) + disc(LEAF, 50, 38, 25, 22)
    + disc(LIME, 50, 52, 20, 13) + eyes(50, 32, 10, 7) + dots(TEAL, 2, 44, 46, 56, 46) + grin(50, 53, 8),
    yeti=both(line('#e8f2ff', 'M28 60 L10 40', 14) + disc(SKY, 10, 36, 7) + disc(SKY, 36, 91, 11, 5)) + shape('#e8f2ff', 'M22 86 Q14 20 40 14 L46 6 52 13 60 7 62 15 Q86 22 78 86Z') + box(SKY, 31, 28, 38, 32, 14) + look(50, 39),
    cannon=placed(box(DARK, 12, 32, 72, 36, 17) + box(GREY, 74, 28, 13, 44, 5) + look(46, 45), -2, -4, 1, -22) + disc(BROWN, 40, 78, 16) + disc(TAN, 40, 78, 6) + line(TAN, 'M14 56 Q4 50 8 38', 3) + star(SUN, 9, 32, 18),
    sock=shape(CORAL, 'M40 10 H76 V62 Q76 72 66 78 L36 92 Q14 92 18 72 L40 56Z') + box(CREAM, 38, 7, 40, 13, 4) + shape(SUN, 'M36 92 Q14 92 18 72 L26 66 Q38 74 40 90Z') + line(CREAM, 'M42 26 H74', 3) + look(58, 42),
    door=box(BROWN, 22, 6, 56, 88, 6) + box(TEAL, 28, 12, 44, 82, 3) + box(MINT, 35, 62, 30, 24, 3) + disc(SUN, 66, 55, 4) + look(50, 32, 1.1),
    kangaroo=line('#c98a52', 'M38 80 Q16 88 6 70', 10) + disc('#d99c62', 50, 66, 21, 25) + line('#c98a52', 'M46 90 H74', 8) + both(disc('#c98a52', 40, 14, 5, 12)) + disc('#d99c62', 52, 32, 17, 14)
    + disc('#f5d9b0', 54, 72, 12, 13) + eyes(52, 28, 7, 5) + disc(INK, 55, 37, 4, 3) + dots(RED, 9, 78, 52, 30, 54),
    sheep=legs(DARK, 72, 16, 32, 62) + dots(CREAM, 16, 24, 46, 36, 30, 56, 28, 74, 40, 76, 60, 56, 66, 32, 64, 50, 48) + both(disc(DARK, 30, 44, 9, 4)) + disc(DARK, 50, 52, 16, 19) + dots(CREAM, 7, 43, 34, 56, 34) + eyes(50, 49, 7, 5.5) + disc(PINK, 50, 62, 4, 2.5),
    sofa=wheels(82, 26, 74) + box(CORAL, 16, 24, 68, 44, 14) + box(RED, 12, 60, 76, 18, 6) + both(box(RED, 4, 46, 18, 32, 9)) + look(50, 40, 1.2),
    kart=shape(RED, 'M6 72 V52 H28 L34 60 H62 L72 52 94 62 V74Z') + disc(SUN, 46, 38, 21) + box(NAVY, 36, 28, 32, 18, 9) + eyes(53, 37, 7, 5.5) + box(DARK, 2, 42, 20, 6, 3) + wheels(76, 24, 76) + disc(WHITE, 50, 67, 5),
    tram=line(DARK, 'M50 22 L40 12 50 5 60 12Z', 3) + wheels(84, 32, 68) + box(SUN, 18, 20, 64, 62, 14) + box(TEAL, 18, 62, 64, 20, 6) + box('#dcebfd', 25, 29, 50, 28, 7) + eyes(50, 43, 11, 8) + dots(CREAM, 4, 28, 71, 72, 71) + grin(50, 67, 8),
    knight=shape(RED, 'M48 20 Q48 0 76 6 Q64 10 60 22Z') + box(GREY, 26, 66, 48, 28, 10) + box(STEEL, 26, 18, 48, 52, 20) + box(DARK, 31, 34, 38, 17, 8) + eyes(50, 42) + line(GREY, 'M42 57 v7 M50 57 v8 M58 57 v7', 3)
    + line(CREAM, 'M88 72 V24', 7) + line(GOLD, 'M80 72 h16 M88 72 v12') + shape(SKY, 'M4 58 H32 V76 Q30 88 18 93 Q6 88 4 76Z') + star(SUN, 18, 73, 17),
    chest=dots(SUN, 9, 32, 42, 50, 38, 68, 42) + box(BROWN, 12, 46, 76, 42, 6) + placed(box(BROWN, 12, 36, 76, 26, 12) + both(box(GOLD, 20, 36, 8, 26)) + eyes(50, 49, 9, 7), 0, -28, 1, -8) + both(box(GOLD, 20, 46, 8, 42)) + box(SUN, 42, 50, 16, 18, 4) + disc(INK, 50, 59, 3),
    island=disc(SKY, 50, 84, 46, 10) + shape('#f5d9a0', 'M16 84 Q50 40 84 84Z') + line(BROWN, 'M52 60 Q56 40 50 24', 7) + both(shape(LEAF, 'M50 24 Q28 6 12 32 Q32 22 50 24Z M50 24 Q24 26 26 48 Q36 32 50 24Z')) + dots(BROWN, 4, 46, 29, 55, 29) + look(50, 70, .75),
    balloon=line(BROWN, 'M34 62 L42 82 M66 62 L58 82', 2) + box(TAN, 39, 80, 22, 14, 3) + disc(CORAL, 50, 38, 33) + disc(SUN, 50, 38, 19, 33) + look(50, 35),
    penguin=both(disc(ORANGE, 38, 90, 11, 5) + placed(disc(DARK, 50, 50, 7, 20), -32, 6, 1, 35)) + disc(DARK, 50, 50, 29, 40) + disc(CREAM, 50, 62, 20, 26) + eyes(50, 30, 9, 7) + shape(ORANGE, 'M43 40 H57 L50 48Z') + line(RED, 'M27 52 Q50 60 73 52', 6),
    lighthouse=both(shape('#fff0c9', 'M40 22 L4 10 V36Z')) + shape(CREAM, 'M28 92 L37 34 H63 L72 92Z') + shape(RED, 'M31 72 H69 L71 84 H29Z') + box(SUN, 39, 16, 22, 16) + shape(RED, 'M35 16 L50 5 65 16Z') + box(DARK, 32, 30, 36, 6, 3) + look(50, 50, .85),
    toaster=both(box(TAN, 25, 10, 23, 34, 8) + box('#f5d9b0', 29, 14, 15, 28, 5)) + box(DARK, 18, 82, 64, 8, 3) + box(DARK, 84, 52, 12, 6, 3) + box(MINT, 12, 36, 76, 48, 16) + look(50, 56, 1.2),
    submarine=line(GREY, 'M54 32 V14 H66', 6) + shape(CORAL, 'M18 60 L5 44 V76Z') + box(GOLD, 38, 28, 28, 18, 6) + disc(SUN, 54, 62, 40, 23) + disc(GREY, 32, 60, 8) + disc(SKY, 32, 60, 5) + look(68, 57),
    potato=legs(BROWN, 80, 11, 38, 58) + both(line(BROWN, 'M26 56 L10 42', 5)) + shape(TAN, 'M28 26 Q44 4 66 16 Q80 30 76 52 Q82 82 50 84 Q20 82 24 54Z') + dots(BROWN, 1.8, 34, 68, 66, 70, 60, 22) + eyes(50, 38, 9, 7)
    + both(shape(INK, 'M50 52 Q40 46 30 56 Q42 62 50 54Z')),
    teapot=line(SKY, 'M24 44 Q2 44 8 60 Q12 72 26 70', 7) + shape(SKY, 'M72 54 Q84 54 86 34 L95 36 Q94 74 72 76Z') + disc(NAVY, 50, 22, 6) + disc(NAVY, 50, 34, 18, 9) + disc(SKY, 50, 60, 31, 27) + look(50, 55, 1.1),
    hamster=both(disc('#d99c62', 28, 22, 10) + disc(PINK, 28, 22, 5) + disc(PINK, 36, 90, 8, 4)) + disc('#e8b070', 50, 54, 35, 36) + both(disc(CREAM, 34, 58, 15)) + disc(CREAM, 50, 72, 20, 16) + line(RED, 'M22 32 Q50 24 78 32', 6) + eyes(50, 43, 12) + disc(PINK, 50, 53, 4, 3) + grin(50, 58, 5),
    boot=shape(RED, 'M24 10 H62 V52 Q92 56 92 80 H24Z') + box(DARK, 20, 78, 76, 12, 5) + box(CREAM, 20, 7, 46, 11, 5) + line(CREAM, 'M66 54 l-5 8 M76 58 l-5 8', 3) + look(43, 36),
    book=box(CREAM, 24, 16, 58, 76, 5) + box(PLUM, 18, 8, 62, 76, 6) + box(VIOLET, 28, 8, 52, 76, 6) + shape(SUN, 'M62 84 v12 l5 -4 5 4 v-12Z') + both(ring(SUN, 40, 38, 9, 3)).join(('<g transform="translate(4 0)">', '</g>')) + eyes(54, 38, 10, 7) + grin(54, 56, 8),
    house=box(BROWN, 66, 12, 11, 24) + box('#ffe1b8', 18, 42, 64, 48, 3) + shape(RED, 'M6 46 L50 10 94 46Z') + eyes(50, 58, 15, 8) + box(TEAL, 41, 70, 18, 20, 7) + box(TEAL, 41, 82, 18, 8) + both(disc(LEAF, 14, 84, 10, 8)),
    plane=shape(RED, 'M10 50 L6 24 H18 L32 46Z M46 44 L36 20 H48 L64 44Z') + disc(CREAM, 52, 54, 44, 17) + shape(RED, 'M42 60 L28 84 H42 L62 60Z') + dots(SKY, 3.5, 28, 52, 39, 52, 50, 52) + look(76, 50, .8),
    cupcake=shape(SKY, 'M22 56 H78 L70 92 H30Z') + dots(PINK, 13, 28, 48, 50, 50, 72, 48, 39, 34, 61, 34) + disc(PINK, 50, 26, 12) + disc(RED, 52, 12, 7) + dots(WHITE, 2, 34, 44, 48, 32, 64, 42, 54, 48) + look(50, 71, .9),
    ball=legs(INK, 80, 11, 38, 58) + disc(CREAM, 50, 46, 37) + both(shape(DARK, 'M15 38 L25 32 28 20 Q18 26 15 38Z M20 66 L32 68 38 80 Q26 76 20 66Z')) + shape(DARK, 'M40 12 H60 L50 22Z') + look(50, 42, 1.3),
    pin=disc(NAVY, 74, 72, 20) + dots(INK, 3, 70, 64, 80, 66, 74, 74) + shape(CREAM, 'M28 92 Q12 64 30 38 Q20 8 40 8 Q60 8 50 38 Q68 64 52 92Z') + line(RED, 'M30 36 H50 M28 43 H52', 4) + look(40, 60),
    king=box(DARK, 20, 80, 60, 13, 6) + shape(CREAM, 'M30 80 L40 52 H60 L70 80Z') + box(RED, 30, 52, 40, 8, 4) + disc(CREAM, 50, 37, 20) + crown(50, 15, 1.1) + look(50, 35, .85),
    mole=disc(GREY, 50, 52, 27, 36) + shape(SUN, 'M24 32 Q28 8 50 8 Q72 8 76 32Z') + disc(WHITE, 50, 20, 7) + eyes(50, 43, 10, 5.5) + disc(PINK, 50, 54, 8, 6) + box(WHITE, 46, 61, 8, 7, 2) + shape(BROWN, 'M4 92 Q16 70 50 76 Q84 70 96 92Z') + both(disc(PINK, 27, 75, 9, 6)),
    frog=both(disc(TEAL, 20, 72, 13, 15) + disc(LEAF, 20, 88, 15, 5) + disc(LEAF, 33, 26, 14)) + disc(LEAF, 50, 70, 25, 20) + disc('#e2f3b0', 50, 76, 15, 13) + disc(LEAF, 50, 46, 34, 21) + eyes(50, 26, 17, 9) + grin(50, 46, 13),
    cloud=dots(CREAM, 19, 24, 50, 76, 50, 50, 52) + disc(CREAM, 42, 32, 20) + disc(CREAM, 64, 36, 16) + shape(SUN, 'M50 68 L40 84 H50 L46 96 62 78 H53 L58 68Z') + look(50, 44, 1.1),
    blocks=box(SKY, 8, 54, 40, 38, 6) + box(SUN, 52, 54, 40, 38, 6) + placed(box(CORAL, 28, 30, 44, 40, 6) + both(box(CORAL, 34, 24, 11, 8, 2)) + look(50, 46), 0, -18, 1, -7) + face(28, 71) + face(72, 71),
    tree=box(BROWN, 41, 56, 18, 38, 5) + dots(LEAF, 20, 28, 46, 72, 46, 50, 50, 38, 26, 62, 26) + dots(RED, 4.5, 20, 44, 76, 54, 66, 18) + look(50, 38, 1.1),
    detective=shape(TAN, 'M18 94 Q20 68 46 68 Q72 68 74 94Z') + disc('#f2c29b', 46, 48, 23) + box(BROWN, 26, 10, 40, 24, 9) + box(DARK, 26, 25, 40, 6) + box(BROWN, 12, 30, 68, 8, 4) + disc(WHITE, 36, 48, 5) + disc(INK, 37, 48, 2.6)
    + line(DARK, 'M74 64 L90 86', 7) + disc('#dcebfd', 63, 51, 15) + disc(INK, 63, 51, 7) + disc(WHITE, 66, 48, 2.5) + ring(GOLD, 63, 51, 16, 4) + line(INK, 'M36 61 q5 3 9 0', 3),
    parrot=line(SKY, 'M40 74 L26 94 M46 76 L40 95', 7) + line(BROWN, 'M22 80 H84', 5) + disc(RED, 50, 52, 21, 28) + disc(RED, 55, 26, 19) + placed(disc(SUN, 50, 50, 10, 20), -12, 6, 1, 15) + shape(CREAM, 'M68 20 Q90 22 80 44 Q76 34 66 34Z') + disc(WHITE, 57, 23, 8) + disc(INK, 59, 23, 4),
    kitten=line(ORANGE, 'M68 84 Q94 84 88 58', 8) + disc(ORANGE, 50, 76, 22, 17) + both(shape(ORANGE, 'M22 34 L22 8 44 20Z') + shape(PINK, 'M28 24 V18 L34 22Z')) + disc(ORANGE, 50, 42, 31, 25) + eyes(50, 38, 12, 7.5) + disc(PINK, 50, 49, 4, 3)
    + both(line(CREAM, 'M32 50 L12 47 M32 55 L14 59', 2) + disc(CREAM, 40, 90, 7, 4)) + grin(50, 54, 5),
    fish=shape(CORAL, 'M26 52 L5 30 V74Z M44 30 L56 14 68 30Z') + disc(ORANGE, 56, 52, 35, 26) + line(CREAM, 'M42 32 Q34 52 42 72', 6) + look(68, 47),
    candy=both(shape(SUN, 'M28 50 L4 30 9 50 4 70Z')) + disc(PINK, 50, 50, 28) + line(WHITE, 'M32 38 Q38 28 50 27', 4) + look(50, 47, 1.1),
    key=line(GOLD, 'M50 56 L84 88 M72 77 l9 -10 M83 87 l9 -10', 10) + disc(SUN, 36, 38, 29) + disc(GOLD, 24, 20, 5) + look(37, 37, 1.1),
    piece=box(VIOLET, 16, 28, 58, 58, 8) + dots(VIOLET, 12, 45, 19, 83, 57) + look(45, 52, 1.2),
    sandwich=box(TAN, 10, 68, 80, 18, 8) + line(LEAF, 'M8 66 q7 8 14 0 t14 0 14 0 14 0 14 0 14 0', 6) + box(RED, 12, 56, 76, 8, 4) + shape(SUN, 'M12 52 H88 L64 56 54 66 42 56Z') + shape(TAN, 'M10 50 Q10 18 50 18 Q90 18 90 50Z') + look(50, 33, .95),
    bathtub=''.join(disc('#dcebfd', x, y, r) for x, y, r in ((30, 34, 13), (50, 26, 16), (70, 33, 12), (86, 16, 6), (18, 14, 5))) + both(line(GOLD, 'M26 84 L20 92', 6)) + shape(CREAM, 'M12 46 H88 Q88 84 66 86 H34 Q12 84 12 46Z')
    + box(SKY, 6, 40, 88, 10, 5) + look(50, 62, 1.1),
    clock=both(disc(GOLD, 26, 20, 13) + line(DARK, 'M30 82 L22 93', 6)) + line(DARK, 'M50 18 V8', 5) + disc(RED, 50, 54, 38) + disc(CREAM, 50, 54, 30) + line(INK, 'M50 54 V32 M50 54 L64 44', 4) + eyes(50, 58, 11, 6.5) + grin(50, 69, 6),
    trumpet=shape(SUN, 'M62 42 Q80 38 92 18 V82 Q80 62 62 58Z') + disc(GOLD, 92, 50, 6, 32) + box(SUN, 12, 42, 58, 16, 6) + line(GOLD, 'M26 58 V70 a8 8 0 0 0 8 8 H48 a8 8 0 0 0 8 -8 V58', 6) + box(GOLD, 4, 44, 10, 12, 4)
    + ''.join(box(STEEL, x, 30, 7, 13, 3) for x in (28, 39, 50)) + eyes(66, 46, 7, 5.5) + grin(67, 55, 5),
    hat=disc(DARK, 50, 80, 44, 10) + shape(DARK, 'M26 78 L22 16 Q50 8 78 16 L74 78Z') + shape(RED, 'M25 76 L24 62 Q50 68 76 62 L75 76 Q50 82 25 76Z') + shape(LEAF, 'M70 62 Q78 44 92 40 Q90 56 76 66Z') + look(50, 36, 1.1),
    octopus=''.join(line(PLUM, path, 9) for path in ('M30 62 Q10 62 8 80', 'M70 62 Q90 62 92 80', 'M34 66 Q24 76 26 92', 'M66 66 Q76 76 74 92', 'M44 70 Q40 82 44 93', 'M56 70 Q60 82 56 93'))
    + disc(VIOLET, 50, 40, 32, 31) + box(VIOLET, 27, 46, 46, 28, 12) + dots('#c3b1ff', 3.5, 34, 22, 44, 16, 66, 24) + look(50, 46, 1.2),
    bicycle=''.join(ring(DARK, x, 70, 19, 6) + disc(STEEL, x, 70, 4) for x in (24, 76)) + line(CORAL, 'M24 70 L42 40 H68 L50 70 H24 M42 40 L50 70 M76 70 L66 32', 6) + line(DARK, 'M66 32 H80 Q86 33 84 40', 5) + box(DARK, 31, 33, 22, 7, 3) + disc(SUN, 62, 22, 15) + look(62, 20, .8),
    cactus=both(line(LEAF, 'M50 60 H24 V42', 13)) + box(LEAF, 33, 10, 34, 68, 17) + disc(PINK, 50, 10, 8) + disc(SUN, 50, 10, 3.5) + line('#dff2c8', 'M41 62 v5 M59 64 v5 M50 68 v5 M40 22 v4 M60 20 v4', 2.5) + shape(CORAL, 'M28 76 H72 L66 94 H34Z') + look(50, 38, 1.05),
    suitcase=line(DARK, 'M38 30 V18 H62 V30', 6) + box(TAN, 10, 28, 80, 58, 9) + both(box(BROWN, 20, 28, 9, 58)) + both(disc(DARK, 24, 89, 5)) + placed(box(CORAL, 40, 43, 20, 14, 3), 24, 18, .8, 12) + look(50, 50, 1.2),
    donut=disc(TAN, 50, 52, 41, 39) + shape(PINK, 'M12 50 Q14 16 50 15 Q86 16 88 50 Q84 64 74 58 Q66 74 54 64 Q42 76 32 62 Q18 68 12 50Z') + disc(BROWN, 50, 44, 9) + disc(SKY, 50, 45, 7)
    + ''.join(line(colour, f'M{x} {y} l{dx} 4', 3) for colour, x, y, dx in ((SUN, 28, 32, 4), (WHITE, 44, 22, 4), (MINT, 64, 24, -4), (SUN, 76, 38, 3), (WHITE, 22, 46, 3))) + eyes(50, 58, 14, 6.5) + grin(50, 66, 6),
    lamp=disc('#fff0c9', 50, 46, 46, 34) + box(BROWN, 46, 56, 8, 30) + box(DARK, 28, 84, 44, 9, 4) + line(GOLD, 'M66 58 V72', 3) + disc(GOLD, 66, 73, 3) + shape(SUN, 'M34 12 H66 L82 58 H18Z') + look(50, 36, 1.1),
    rocket=shape(ORANGE, 'M38 76 Q40 92 50 98 Q60 92 62 76Z') + shape(SUN, 'M44 76 Q46 86 50 90 Q54 86 56 76Z') + both(shape(RED, 'M34 52 L16 70 V84 L36 74Z')) + shape(CREAM, 'M50 6 Q72 26 68 76 H32 Q28 26 50 6Z') + shape(RED, 'M50 6 Q60 15 64 28 H36 Q40 15 50 6Z')
    + disc(SKY, 50, 45, 14) + eyes(50, 43, 6, 5) + grin(50, 51, 4) + box(RED, 34, 68, 32, 8),
    snowman=both(line(BROWN, 'M32 58 L10 44 M16 48 L8 54', 4)) + disc(CREAM, 50, 72, 28, 23) + disc(CREAM, 50, 36, 21) + dots(DARK, 3, 50, 66, 50, 77) + line(RED, 'M33 52 Q50 60 67 52 M62 54 L66 70', 7) + box(DARK, 30, 14, 40, 6, 3) + box(DARK, 37, 2, 26, 15, 3)
    + eyes(50, 32, 8, 5.5) + shape(ORANGE, 'M50 38 L66 42 50 43Z') + grin(47, 46, 4),
    cow=both(shape(SAND, 'M32 22 Q20 18 22 6 Q30 14 40 16Z') + disc(DARK, 17, 34, 13, 7)) + shape(CREAM, 'M28 24 Q50 10 72 24 L70 66 H30Z') + shape(DARK, 'M54 18 Q70 18 72 26 L71 50 Q56 48 54 34Z') + disc(PINK, 50, 72, 27, 17) + dots(PLUM, 3, 41, 68, 59, 68) + eyes(50, 42, 11, 7.5)
    + grin(50, 76, 8) + shape(LEAF, 'M62 78 L80 84 78 90Z'),
    pizza=shape(TAN, 'M10 26 Q50 2 90 26 L86 38 Q50 18 14 38Z') + shape(SUN, 'M16 36 Q50 20 84 36 L52 94 48 94Z') + line(SUN, 'M34 66 V78 M68 62 V70', 6) + dots(RED, 7, 32, 40, 68, 40, 50, 74) + line(LEAF, 'M47 30 l6 3', 5) + look(50, 50, 1),
    boat=line(BROWN, 'M50 66 V8', 5) + shape(CREAM, 'M55 12 Q88 34 84 58 H55Z') + shape(CORAL, 'M45 20 Q18 38 20 58 H45Z') + shape(RED, 'M8 64 H92 Q86 90 68 90 H32 Q14 90 8 64Z') + box(CREAM, 10, 63, 80, 5) + look(50, 75, .95),
)


def sticker(drawing):
    """With a white edge and a shadow, like everything else that lies on the screen."""
    return ('<filter id="s" x="-20%" y="-20%" width="140%" height="140%"><feGaussianBlur in="SourceAlpha" stdDeviation="2.2"/>'
            '<feColorMatrix values="0 0 0 0 1  0 0 0 0 1  0 0 0 0 1  0 0 0 22 -1.6" result="edge"/><feOffset dy="2.5"/>'
            '<feColorMatrix values="0 0 0 0 .03  0 0 0 0 .02  0 0 0 0 .07  0 0 0 .35 0" result="shade"/>'
            '<feGaussianBlur in="SourceAlpha" stdDeviation=".8"/><feColorMatrix values="0 0 0 0 .03  0 0 0 0 .02  0 0 0 0 .07  0 0 0 9 -.9" result="ink"/>'
            '<feMerge><feMergeNode in="shade"/><feMergeNode in="edge"/><feMergeNode in="ink"/><feMergeNode in="SourceGraphic"/></feMerge></filter>'
            f'<g filter="url(#s)">{placed(drawing, 0, -1, .88)}</g>')
