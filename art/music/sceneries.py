"""What a green screen shows in a music video, 100 x 100. Whoever plays hides the middle, and the webcam cuts off the floor."""
from motifs import *


def sky(top, bottom):
    return f'<linearGradient id="sky" x2="0" y2="1"><stop stop-color="{top}"/><stop offset=".6" stop-color="{bottom}"/></linearGradient>' + box('url(#sky)', 0, 0, 100, 100)


def stars(count):
    return ''.join(disc(CREAM, i * 37 % 100, i * i * 13 % 53, .3 + i % 3 * .2) for i in range(count))


def puff(x, y):
    return box(WHITE, x - 9, y, 18, 4, 2) + disc(WHITE, x - 2, y, 4) + disc(WHITE, x + 3, y + .5, 3)


def beach():
    waves = ''.join(line(WHITE, f'M{i * 29 % 95} {46 + i * 5 % 13} q2 -1.5 4 0 t4 0', .7) for i in range(10))
    leaves = ''.join(line(LEAF, f'M16 22 q{x / 2} {-7 + y / 3} {x} {y}', 3.4) for x, y in ((-14, 5), (-11, -4), (2, -9), (13, -3), (15, 6)))
    return (sky(SKY, '#d6f1ff') + disc(SUN, 82, 20, 8) + puff(58, 13) + puff(88, 33) + box('#2fb4c9', 0, 42, 100, 30) + waves +
            shape('#f7dfa5', 'M0 60 Q40 57 100 65 V100 H0z') + line(BROWN, 'M11 70 Q9 42 16 22', 3.2) + leaves +
            line(WHITE, 'M84 54 L82 74', 1.2) + shape(CORAL, 'M73 54 Q85 41 96 56z'))


def rooftop():
    def tower(i):
        x, top = i * 12.5, 24 + i * 19 % 23
        lit = ''.join(box(SUN, x + 2 + a * 4.5, top + 3 + b * 5, 2.4, 2.8) for a in range(2) for b in range(8) if (a + b * 2 + i) % 3)
        return box('#4b3f7b' if i % 2 else '#3b3163', x, top, 11.5, 70) + lit
    bulbs = ''.join(disc((SUN, PINK, MINT)[i % 3], i * 10, 11.5 + 8 * (1 - (i / 5 - 1) ** 2), 1.5) for i in range(11))
    return (sky('#5a46a8', '#ffb08a') + stars(12) + ''.join(map(tower, range(8))) + line(INK, 'M0 10 Q50 26 100 10', .5) + bulbs +
            box('#b5604f', 0, 66, 100, 34) + box(TAN, 0, 64, 100, 3))


def castle():
    def tower(x, top):
        return (box('#b9b6cc', x - 8, top, 16, 60) + shape(RED, f'M{x - 9} {top} L{x} {top - 13} L{x + 9} {top}z') +
                box(INK, x - 2, top + 7, 4, 8, 2) + box(INK, x - 2, top + 25, 4, 8, 2))
    battlements = ''.join(box(STEEL, 20 + i * 9, 35, 6, 6) for i in range(7))
    return (sky(SKY, '#ffe9d0') + puff(40, 14) + puff(64, 22) + box(STEEL, 14, 40, 72, 40) + battlements + box(BROWN, 41, 54, 18, 34, 9) +
            tower(16, 27) + tower(84, 27) + shape(LEAF, 'M0 76 Q50 70 100 76 V100 H0z'))


def under_the_sea():
    def fish(colour, x, y):
        return disc(colour, x, y, 5, 3.2) + f'<path d="M{x - 3} {y} l-5 -3.5 v7z" fill="{colour}"/>' + disc(INK, x + 2.5, y - .6, .7)
    rays = faint(''.join(shape(WHITE, f'M{x} 0 h5 l-8 70 h-12z') for x in (24, 56, 92)), .1)
    weed = ''.join(line(LEAF if x % 2 else MINT, f'M{x} 88' + ' q-4 -6 0 -12 q4 -6 0 -12' * 2, 2.4) for x in (5, 12, 88, 95))
    bubbles = faint(''.join(ring(WHITE, i * 41 % 100, i * 23 % 66, .8 + i % 3 * .6, .4) for i in range(18)), .7)
    return (sky('#4fc9e0', '#1f6fae') + rays + weed + shape(TAN, 'M0 82 Q50 76 100 84 V100 H0z') + bubbles +
            fish(SUN, 18, 22) + fish(CORAL, 82, 30) + fish(PINK, 27, 42) + fish(SUN, 76, 50) + fish(WHITE, 68, 14))


def on_the_moon():
    earth = disc(SKY, 80, 24, 10) + disc(LEAF, 77, 20, 4.5, 3) + disc(LEAF, 84, 28, 3, 4) + disc(WHITE, 76, 29, 3, 1)
    craters = ''.join(disc('#a3a5bd', 8 + i * 39 % 88, 62 + i * 11 % 32, 4 + i % 3 * 2, 1.4 + i % 3 * .6) for i in range(9))
    flag = line(WHITE, 'M14 58 V34', 1) + box(CORAL, 14, 34, 12, 8, 1)
    return sky('#15122b', '#35306b') + stars(46) + earth + shape(STEEL, 'M0 57 Q50 48 100 57 V100 H0z') + craters + flag


SCENERIES = beach, rooftop, castle, under_the_sea, on_the_moon
