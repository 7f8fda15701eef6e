"""What several pictures of the town show. Each stands in a square of 100 x 100, on its lower edge."""
from pen import *

ORANGE = '#f59a3c'


def row(draw, *places):
    return ''.join(draw(*place) if isinstance(place, tuple) else draw(place) for place in places)


def cloud(x, y):
    return faint(disc(WHITE, x, y, 11, 5) + disc(WHITE, x - 3, y - 4, 6) + disc(WHITE, x + 4, y - 3, 4.5), .9)


def sparkle(x, y, colour=SUN):
    return line(colour, f'M{x - 3} {y} h6 M{x} {y - 3} v6', 1.8)


def note(x, y, colour=INK):
    return disc(colour, x, y, 3.6, 3) + line(colour, f'M{x + 2.8} {y} v-12 q5 1 5 6', 1.8)


GOOSE = (line(ORANGE, 'M42 80 v16 h7 M56 80 v16 h7', 4) + shape(WHITE, 'M14 52 q4 32 36 31 q26 0 26 -24 l-2 -32 h-13 l-1 26 q-22 8 -46 -1z')
         + disc(WHITE, 69, 24, 11) + shape(ORANGE, 'M79 22 l13 4 l-13 4z') + disc(INK, 72, 21, 2.2)
         + line(STEEL, 'M32 64 q10 12 24 4', 3) + line(SUN, 'M60 46 q8 8 15 0', 3) + disc(RED, 68, 53, 3.6))
MAYOR = GOOSE + box(INK, 61, 0, 15, 14, 2) + box(RED, 61, 9, 15, 3) + box(INK, 56, 12, 25, 3.4, 1.7)
BOAT = (line(BROWN, 'M50 14 v58', 3) + shape(CREAM, 'M54 16 l26 46 h-26z') + shape(SUN, 'M46 28 l-20 34 h20z') + shape(RED, 'M50 8 l11 3 l-11 4z')
        + shape(CORAL, 'M10 70 h80 q-6 24 -22 24 h-36 q-16 0 -22 -24z') + line(WHITE, 'M13 73 h74', 3) + face(50, 82, 9))
LIGHTHOUSE = (shape(WHITE, 'M40 30 h20 l6 64 h-32z') + shape(RED, 'M39 44 h22 l1 11 h-24z M36.5 69 h27 l1 11 h-29z') + box(SUN, 42, 16, 16, 13, 2)
              + box(INK, 35, 27, 30, 4, 2) + shape(RED, 'M39 16 l11 -10 l11 10z') + box(TEAL, 46, 84, 8, 12, 3))
TRAM = (line(INK, 'M44 30 l14 -18 h8', 2) + row(lambda x: disc(INK, x, 88, 8) + disc(STEEL, x, 88, 3), 26, 74) + box(SUN, 4, 34, 92, 52, 9) + box(CORAL, 2, 28, 96, 10, 5)
        + row(lambda x: box('#d7ecff', x, 43, 16, 17, 3), 11, 32, 53, 73) + disc(WHITE, 50, 73, 9) + line(INK, 'M52 78 v-10 l-6 7 h9', 2))
PAD = (shape(STEEL, 'M24 56 h52 q16 0 20 28 q0 14 -12 10 l-14 -12 h-40 l-14 12 q-12 4 -12 -10 q4 -28 20 -28z') + line(INK, 'M20 70 h14 M27 63 v14', 4.5)
       + disc(RED, 78, 66, 4) + disc(TEAL, 69, 73, 4))
POT = (box(INK, 6, 58, 88, 6, 3) + box(CORAL, 15, 52, 70, 44, 12) + box(RED, 12, 48, 76, 9, 4.5) + face(50, 73, 10))

MAKER = (disc(NAVY, 50, 50, 48) + faint(shape(SUN, 'M50 28 l41 -3 q5 10 5 19z M50 28 l-41 -3 q-5 10 -5 19z'), .55) + placed(LIGHTHOUSE, 0, -2, .74)
         + shape(SKY, 'M15 80 q6 -5 12 0 t12 0 t12 0 t12 0 t12 0 t10 0 q-14 17 -35 17 t-35 -17z') + sparkle(24, 56, WHITE) + sparkle(77, 60, WHITE) + ring(SUN, 50, 50, 48, 3))
