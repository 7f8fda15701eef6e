"""Small drawings of 100 x 100 about music."""
from pen import *


def notes(colour):
    return line(colour, 'M42 68 V30 L70 24 V62') + disc(colour, 34, 68, 10, 8) + disc(colour, 62, 62, 10, 8) + line(colour, 'M42 36 L70 30', 9)


def guitar(body):
    shell = disc(body, 50, 76, 20, 17) + disc(body, 50, 55, 14, 12)
    pegs = ''.join(disc(CREAM, x, y, 2) for x in (42, 58) for y in (7, 13))
    return placed(shell + box(BROWN, 47, 12, 6, 52) + pegs + box(body, 44, 2, 12, 15, 3) + disc(INK, 50, 65, 5.5) + box(INK, 42, 76, 16, 4, 2), turn=38, size=.95)


def microphone(head=STEEL, grip=INK):
    return placed(line(grip, 'M50 46 V84', 13) + disc(head, 50, 30, 18) + box(SUN, 33, 38, 34, 7, 3) + faint(disc(WHITE, 44, 23, 5), .7), turn=22)


def anvil():
    return shape(STEEL, 'M14 48 H84 V58 Q66 60 64 70 L74 82 H32 L42 70 Q40 60 28 58z') + shape(SUN, 'M58 10 L40 31 H50 L46 46 L66 23 H55z')


def goose(crest=None, body=WHITE):
    spikes = shape(crest, 'M34 34 L20 26 L36 26 L30 11 L44 21 L46 6 L54 20 L63 10 L62 30z') if crest else ''
    return spikes + line(body, 'M46 40 V76', 20) + disc(body, 48, 38, 16) + disc(body, 40, 80, 24, 12) + shape('#f59a1b', 'M61 34 L82 41 L61 47z') + disc(INK, 53, 35, 2.8)


def boombox(colour):
    speakers = ''.join(disc(INK, x, 62, 12) + disc(STEEL, x, 62, 5) for x in (30, 70))
    return line(STEEL, 'M28 38 V26 H72 V38') + box(colour, 12, 36, 76, 44, 8) + speakers + box(CREAM, 43, 43, 14, 9, 2) + box(CREAM, 46, 66, 8, 6, 2)


def keys():
    return box(INK, 12, 26, 76, 50, 7) + ''.join(box(CREAM, 16 + i * 14, 34, 12.5, 38, 2) for i in range(5)) + ''.join(box(INK, x, 32, 8, 24, 2) for x in (25, 39, 67))


def saxophone():
    return (line(INK, 'M20 20 L28 17', 5) + line(SUN, 'M29 17 Q42 12 42 28', 7) + line(SUN, 'M42 28 V68 Q42 84 56 82 Q66 80 67 64', 14)
            + shape(SUN, 'M60 66 L56 44 L86 54 L74 68z') + ''.join(disc(CREAM, 42, y, 3.2) for y in (38, 48, 58)))


def harmonica():
    return placed(box(STEEL, 12, 36, 76, 30, 7) + box(CORAL, 10, 45, 80, 12, 3) + ''.join(box(INK, 17 + i * 10, 48, 6, 6, 1) for i in range(7)), y=8, turn=-14) + placed(notes(CREAM), -14, -27, .42)


def mirror_ball():
    tiles = line(WHITE, 'M22 54 H78 M27 39 H73 M27 69 H73 M50 26 V82 M50 26 Q22 54 50 82 M50 26 Q78 54 50 82', 2)
    return line(STEEL, 'M50 8 V26', 3) + disc(STEEL, 50, 54, 29) + box(PINK, 37, 41, 12, 12, 2) + box(SKY, 51, 55, 12, 13, 2) + tiles + placed(sparkle(SUN), 27, -20, .3)


def sparkle(colour):
    return shape(colour, 'M50 8 Q54 46 92 50 Q54 54 50 92 Q46 54 8 50 Q46 46 50 8z')


def robot():
    return (line(STEEL, 'M50 30 V17', 4) + disc(CORAL, 50, 15, 5) + box(SUN, 13, 44, 74, 20, 6) + box(STEEL, 22, 28, 56, 52, 12) + box(INK, 28, 36, 44, 36, 8)
            + disc(MINT, 40, 47, 4) + disc(MINT, 60, 47, 4) + line(MINT, 'M35 62 h6 l4 -6 l7 10 l4 -5 h9', 3))


def palm():
    fronds = ''.join(placed(shape(LEAF, 'M50 50 Q66 30 86 50 Q68 42 50 50z'), 0, -14, 1, turn) for turn in (-20, 25, -75, -140, 175))
    return disc(SUN, 72, 62, 14) + line(BROWN, 'M40 84 Q38 58 50 36', 8) + fronds + shape(TAN, 'M16 86 Q50 70 84 86z')


def record(label):
    return disc(INK, 50, 50, 38) + faint(ring(WHITE, 50, 50, 30, 1.2) + ring(WHITE, 50, 50, 23, 1.2), .3) + disc(label, 50, 50, 14) + disc(CREAM, 50, 50, 3)


def pencil():
    return placed(box(SUN, 44, 18, 12, 52) + box(PINK, 44, 10, 12, 10, 3) + shape(TAN, 'M45 71 H55 L50 86z'), turn=35)


def page():
    return box(CREAM, 20, 16, 54, 68, 6) + faint(line(INK, 'M27 34 H67 M27 46 H67 M27 58 H67 M27 70 H67', 1.5), .3) + placed(notes(NAVY), -3, 0, .7)


def board():
    return line(BROWN, 'M32 70 L26 88 M68 70 L74 88') + box(TAN, 12, 18, 76, 54, 6) + box('#2d7468', 17, 23, 66, 44, 3) + placed(notes(CREAM), 0, -4, .62)


def clapper():
    stripes = ''.join(shape(CREAM, f'M{x} 31 h6 l-4 8 h-6z') for x in (26, 44, 62))
    return box(INK, 16, 44, 68, 40, 5) + placed(box(INK, 16, 28, 68, 14, 3) + stripes, 0, -5, 1, -12) + placed(notes(SUN), 0, 14, .52)


def stage():
    return faint(shape(SUN, 'M22 12 L36 76 H76z') + shape(PINK, 'M78 12 L64 76 H24z'), .7) + box(BROWN, 12, 74, 76, 12, 4) + placed(microphone(), 0, 2, .6)


def teacup():
    return line(STEEL, 'M52 50 L70 18', 5) + ring(CREAM, 74, 58, 9, 5) + shape(CREAM, 'M22 44 H72 Q72 78 47 78 Q22 78 22 44z') + line(CREAM, 'M22 83 H72') + face(47, 57)


def tram():
    return (line(INK, 'M50 26 L40 14 H62', 3) + disc(INK, 33, 80, 7) + disc(INK, 67, 80, 7) + box(SUN, 16, 26, 68, 52, 12) + box(CORAL, 16, 60, 68, 8)
            + ''.join(box(CREAM, x, 35, 16, 19, 4) for x in (22, 42, 62)))


def pillow():
    return shape(CREAM, 'M16 38 Q50 46 84 38 Q78 58 84 80 Q50 72 16 80 Q22 58 16 38z') + line(INK, 'M34 57 q5 6 10 0 M56 57 q5 6 10 0', 3) + line(SUN, 'M56 14 h14 l-14 15 h14', 4)


def fog():
    return disc(WHITE, 34, 44, 14) + disc(WHITE, 51, 35, 18) + disc(WHITE, 68, 45, 13) + box(WHITE, 34, 42, 34, 16) + line(WHITE, 'M20 68 H62 M72 68 H80 M34 79 H74') + face(51, 43)


def uncle():
    return (disc('#f2c29b', 50, 56, 27) + box(INK, 30, 14, 40, 22, 8) + line(INK, 'M20 36 H80', 6) + disc(INK, 40, 51, 3) + disc(INK, 60, 51, 3)
            + shape(BROWN, 'M50 62 Q38 56 28 68 Q42 72 50 65 Q58 72 72 68 Q62 56 50 62z'))


def anchor():
    return ring(CREAM, 50, 22, 7, 5) + line(CREAM, 'M50 30 V82 M36 40 H64 M22 58 Q26 82 50 82 Q74 82 78 58', 7)


def signpost():
    return line(BROWN, 'M50 16 V86', 7) + shape(CREAM, 'M28 24 H72 L82 33 L72 42 H28z') + shape(SUN, 'M72 50 H28 L18 59 L28 68 H72z')


def elbow():
    return line('#f2c29b', 'M26 70 H66 L62 34', 19) + disc('#f2c29b', 58, 28, 13) + box(SUN, 12, 57, 22, 27, 5) + line(CREAM, 'M84 68 h7 M80 82 l6 5 M70 87 v6', 3)


def pebbles():
    return disc(STEEL, 50, 72, 31, 14) + disc(TAN, 48, 48, 22, 12) + disc(CREAM, 52, 28, 13, 9) + face(50, 69)


def waffle():
    return placed(box(TAN, 20, 20, 60, 60, 12) + ''.join(box(BROWN, x, y, 12, 12, 3) for x in (27, 44, 61) for y in (27, 44, 61)) + box(SUN, 40, 38, 18, 14, 4), turn=12)


def moon():
    return disc(CREAM, 46, 58, 28) + faint(disc(INK, 32, 68, 5) + disc(INK, 60, 72, 4), .15) + face(46, 53) + line(STEEL, 'M60 34 L70 20', 3) + line(SUN, 'M74 10 q8 3 9 12', 3) + disc(CORAL, 70, 20, 4)


def bird(waves):
    """It sings the louder, the more waves there are."""
    sound = ''.join(line(CREAM, f'M{66 + 7 * i} {42 - 4 * i} q{4 + 2 * i} {6 + 4 * i} 0 {12 + 8 * i}', 3) for i in range(waves))
    return shape(SUN, 'M18 58 L7 46 L24 48z') + disc(SUN, 34, 56, 21) + shape(CORAL, 'M52 44 L61 48 L53 54z') + disc(INK, 43, 48, 2.8) + disc('#f5a623', 28, 60, 10, 7) + line(CORAL, 'M30 77 v6 M39 77 v6', 3) + sound
