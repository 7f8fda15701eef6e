"""Small pictures, each 100 x 100: genres, kinds of videos, and the marks of those who make consoles."""
from heroes import DARK, GOLD, GREY, HEROES, ORANGE, both, dots, star
from pen import *


def tile(colour, drawing, size=.78):
    return box(colour, 2, 2, 96, 96, 26) + placed(drawing, size=size)


PAD = (shape(DARK, 'M24 30 H76 Q92 32 95 66 Q94 82 80 76 L68 64 H32 L20 76 Q6 82 5 66 Q8 32 24 30Z') + line(WHITE, 'M20 48 h16 M28 40 v16')
       + disc(SUN, 68, 52, 5) + disc(CORAL, 79, 43, 5))
BUBBLE = box(WHITE, 6, 10, 88, 62, 20) + shape(WHITE, 'M26 68 L22 90 48 70Z')

GENRES = dict(
    Action=tile('#ffd9cc', shape(RED, 'M58 6 L20 56 H46 L38 94 80 40 H54Z')),
    Adventure=tile('#d8f0ea', disc(TEAL, 50, 50, 44) + disc(CREAM, 50, 50, 35) + shape(RED, 'M68 30 L57 56 44 44Z') + shape(DARK, 'M32 70 L44 45 56 56Z')),
    RPG=tile('#ece6ff', line(GREY, 'M36 64 L84 16', 14) + line(GOLD, 'M22 52 L48 78 M34 66 L16 84', 11)),
    Simulation=tile('#ddf3e3', line(LEAF, 'M50 70 V40', 7) + shape(LEAF, 'M50 44 Q14 48 12 16 Q48 12 50 44Z M50 44 Q86 48 88 16 Q52 12 50 44Z') + shape(CORAL, 'M28 64 H72 L66 92 H34Z')),
    Sports=tile('#dcebfd', disc(ORANGE, 50, 50, 42) + line(DARK, 'M8 50 H92 M50 8 V92 M20 21 Q42 50 20 79 M80 21 Q58 50 80 79', 4)),
    Strategy=tile('#ffe2ec', shape(PLUM, 'M22 90 V78 L32 72 36 40 26 32 V12 H37 V21 H45 V12 H55 V21 H63 V12 H74 V32 L64 40 68 72 78 78 V90Z')),
    Platforms=tile('#dcebfd', box(LEAF, 2, 76, 40, 14, 5) + box(LEAF, 58, 56, 40, 14, 5) + line(SKY, 'M20 64 Q26 14 60 22', 6) + disc(CORAL, 76, 34, 15)),
    Sandbox=tile('#fff0c9', box(SKY, 6, 52, 42, 40, 6) + box(LEAF, 52, 52, 42, 40, 6) + box(CORAL, 29, 8, 42, 40, 6)),
    Racing=tile('#ffe8d2', box(WHITE, 20, 12, 72, 54) + ''.join(box(INK, 20 + x * 18, 12 + y * 18, 18, 18) for x in range(4) for y in range(3) if (x + y) % 2 == 0) + line(BROWN, 'M16 10 V92', 8)),
    GraphicalAdventure=tile('#f0e0d0', line(BROWN, 'M62 62 L88 88', 14) + disc('#dcebfd', 42, 42, 30) + ring(DARK, 42, 42, 30, 9)),
    Casual=tile('#ffe2ec', both(shape(SUN, 'M28 50 L2 28 8 50 2 72Z')) + disc('#f070a8', 50, 50, 28) + line(WHITE, 'M34 42 Q38 32 50 31')),
    Puzzle=tile('#ece6ff', box(VIOLET, 10, 28, 62, 62, 8) + dots(VIOLET, 14, 41, 19, 81, 59)),
    GamingPlatform=tile('#ece6ff', PAD),
)

GAMING_VIDEOS = dict(
    gameplay=tile('#cfc1fb', PAD, .84),
    firstimpressions=tile('#a9cef8', shape(WHITE, 'M4 56 Q50 6 96 56 Q50 102 4 56Z') + disc(TEAL, 50, 55, 19) + disc(INK, 50, 55, 10) + disc(WHITE, 56, 49, 5) + star(SUN, 84, 18, 32)),
    review=tile('#a5e0cd', BUBBLE + star(GOLD, 50, 42, 50)),
    tutorial=tile('#ffc999', both(shape(TEAL, 'M50 90 L4 84 V36 H50Z') + shape(WHITE, 'M48 84 Q30 74 11 77 V30 Q32 26 48 38Z') + line(STEEL, 'M19 46 L40 50 M19 60 L40 64', 4)) + disc(SUN, 50, 18, 15) + box(GREY, 43, 30, 14, 8, 3)),
    live_gamingwfriends=tile('#ffb6cf', disc(SUN, 28, 30, 22) + face(28, 28) + disc(SKY, 72, 30, 22) + face(72, 28) + placed(PAD, 0, 22, .8)),
    proeza=tile('#9b7dff', both(ring(GOLD, 22, 32, 13, 7)) + box(GOLD, 44, 58, 12, 22) + shape(SUN, 'M24 10 H76 Q78 62 50 62 Q22 62 24 10Z') + box(DARK, 28, 78, 44, 14, 4) + star(WHITE, 50, 33, 28)),
    game_unboxing=tile('#fff0c9', placed(box(VIOLET, 32, 24, 36, 50, 4) + star(WHITE, 50, 44, 22), 0, -20, 1, 10) + box(TAN, 18, 48, 64, 44, 4) + both(shape('#c9935a', 'M18 48 L2 64 H34 L48 48Z'))),
)
OTHER_VIDEOS = dict(
    vlog=tile('#a5e0cd', shape(DARK, 'M70 44 L95 30 V74 L70 60Z') + box(DARK, 4, 24, 68, 56, 12) + disc(SUN, 38, 52, 20) + face(38, 50) + disc(RED, 14, 34, 4)),
    tag=tile('#a9cef8', BUBBLE + line(VIOLET, 'M38 32 Q40 21 51 21 Q64 22 63 33 Q61 40 50 44 v4', 8) + disc(VIOLET, 50, 61, 5)),
    interview=tile('#ffc999', placed(box(DARK, 43, 44, 14, 52, 6) + box(CORAL, 33, 44, 34, 20, 4) + disc(GREY, 50, 26, 21) + line(STEEL, 'M36 20 H64 M34 30 H66', 3), turn=22)),
)

# By the beginning of a platform's name.
MAKERS = dict(
    ConsoleB1=tile(CORAL, disc(CREAM, 50, 50, 42) + dots(CORAL, 8, 38, 38, 62, 38, 38, 62, 62, 62)),
    ConsoleB2=tile(NAVY, line(CREAM, 'M30 40 Q50 -6 70 40', 7) + shape(CREAM, 'M16 86 Q16 36 50 36 Q68 36 76 52 L96 38 84 86Z')),
    ConsoleB3=tile(BROWN, shape(SUN, 'M6 78 L92 26 V78Z')),
    PortableConsoleB1=tile(TEAL, box(CREAM, 14, 18, 72, 64, 12) + placed(face(50, 48), size=2)),
    PortableConsoleB2=tile('#c42e70', shape(CREAM, 'M34 76 L12 48 Q16 34 32 46 Q28 6 56 6 Q84 6 76 76Z') + box(SUN, 30, 76, 50, 18, 5)),
    Tablet=tile('#c4854a', box(CREAM, 4, 22, 92, 24, 6) + box(CREAM, 4, 54, 92, 24, 6) + dots(BROWN, 4, 16, 34, 84, 34, 16, 66, 84, 66)),
    Old_Mobile=tile(GREY, box(CREAM, 24, 12, 52, 76, 10) + line(GREY, 'M24 34 H76 M24 66 H76', 4)),
    PC=tile('#3f9fe8', box(CREAM, 6, 12, 88, 60, 9) + box(NAVY, 14, 20, 72, 44, 4) + line(CREAM, 'M50 72 V86 M30 88 H70', 9)),
)

# In the place of a clip that went wrong: 200 x 100.
LOST_CLIP = ''.join(box(colour, i * 25, 0, 26, 100) for i, colour in enumerate((CREAM, SUN, MINT, LEAF, PINK, CORAL, SKY, DARK))) + placed(HEROES['goose'], 50, 0, .8, -8)
