"""Behind whoever films themselves at a concert: 200 x 100, dark below, where the title comes."""
from pen import *


def wall(top, bottom):
    return (f'<linearGradient id="wall" x2="0" y2="1"><stop stop-color="{top}"/><stop offset="1" stop-color="{bottom}"/></linearGradient>'
            + box('url(#wall)', 0, 0, 200, 100))


def beams(*colours):
    return faint(''.join(shape(colours[i % len(colours)], f'M{20 + i * 32} 2 l{-26 + i % 3 * 14} 98 h26z') for i in range(6)), .28)


def crowd(colour, y):
    heads = ''.join(disc(colour, x, y + x % 5, 4.6) + box(colour, x - 7, y + 4 + x % 5, 14, 40, 6) for x in range(2, 205, 13))
    arms = ''.join(line(colour, f'M{x} {y + 8} l{-3 + x % 7} -17', 3) for x in range(9, 200, 39))
    return heads + arms


def broom_closet():
    planks = faint(''.join(line(INK, f'M{x} 0 V100', .8) for x in range(8, 200, 20)), .3)
    shelf = box('#6d4430', 0, 24, 200, 4) + ''.join(
        box((TEAL, CORAL, SUN, SKY)[i % 4], 8 + i * 24, 11 + i % 3 * 2, 12, 13 - i % 3 * 2, 2) for i in range(8))
    brooms = ''.join(line(TAN, f'M{x} 34 V76', 2.4) + shape(SUN, f'M{x - 6} 90 L{x - 3} 75 h6 L{x + 6} 90z') for x in (34, 112, 178))
    bucket = shape(STEEL, 'M138 74 h22 l-3 18 h-16z') + line(STEEL, 'M139 72 q10 -17 20 0', 1.6)
    bulb = line(INK, 'M84 0 V34', 1) + faint(disc(SUN, 84, 40, 24), .28) + disc(CREAM, 84, 40, 5.5)
    return wall('#a8714b', '#7d4f38') + planks + shelf + brooms + bucket + bulb + crowd('#4a2c27', 88)


def old_fish_hall():
    planks = faint(''.join(line(WHITE, f'M0 {y} H200', .8) for y in range(10, 100, 12)), .22)
    net = faint(''.join(line(CREAM, f'M{x} 0 q14 30 28 0', 1) + line(CREAM, f'M{x - 14} 0 q14 42 28 0', 1) for x in range(-14, 214, 28)), .55)
    fish = (disc(CORAL, 120, 42, 30, 15) + shape(CORAL, 'M146 42 l19 -13 v26z') + disc(WHITE, 102, 38, 4.4) + disc(INK, 101, 38, 2.2) +
            line('#c95643', 'M112 31 q7 11 0 22 M124 30 q7 12 0 24', 2))
    ropes = line(CREAM, 'M104 0 V28 M136 0 V28', 1)
    return wall('#2f8fa0', '#1c4f6b') + planks + beams(SUN, MINT) + net + ropes + fish + crowd('#12344a', 82)


def harbor_bowl():
    shell = ''.join(ring((CORAL, SUN, MINT, SKY)[i], 108, 84, 70 - i * 13, 11) for i in range(4)) + disc(CREAM, 108, 84, 18)
    stars = ''.join(disc(CREAM, i * 37 % 200, i * i * 7 % 40, .5 + i % 3 * .25) for i in range(40))
    stage = box(NAVY, 0, 76, 200, 24) + ''.join(disc(SUN, x, 77, 1.6) for x in range(6, 200, 12))
    return wall('#251e57', '#6a4fc0') + stars + shell + beams(WHITE, PINK) + stage + crowd('#1b1640', 84)


HALLS = broom_closet, old_fish_hall, harbor_bowl  # as they grow
