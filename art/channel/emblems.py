"""Small drawings of 100 x 100, for logos and signs."""
from pen import *


def note(colour):
    return line(colour, 'M42 68 V30 L70 24 V62') + disc(colour, 34, 68, 10, 8) + disc(colour, 62, 62, 10, 8) + line(colour, 'M42 36 L70 30', 9)


def button(colour, holes=INK):
    return disc(colour, 50, 50, 29) + faint(ring(holes, 50, 50, 21, 2.5), .3) + ''.join(disc(holes, x, y, 3.6) for x in (43, 57) for y in (43, 57))


def potato(colour=TAN):
    return shape(colour, 'M22 54 q0 -22 26 -22 q30 -4 31 18 q0 22 -28 21 q-29 3 -29 -17z') + disc(BROWN, 31, 57, 1.6) + disc(BROWN, 70, 46, 1.6) + face(51, 49)


def umbrella(colour, handle=WHITE):
    return line(handle, 'M50 48 V74 q0 7 -7 7 q-6 0 -7 -6') + shape(colour, 'M19 52 a31 31 0 0 1 62 0 q-8 -7 -15.5 0 q-8 -7 -15.5 0 q-8 -7 -15.5 0 q-8 -7 -15.5 0z')


def bolt(colour):
    return shape(colour, 'M56 18 L32 54 H47 L42 82 L69 43 H53z')


def cloud(colour):
    return disc(colour, 34, 46, 14) + disc(colour, 51, 37, 18) + disc(colour, 68, 47, 13) + box(colour, 34, 44, 34, 16)


def spoon(colour):
    return disc(colour, 50, 32, 12, 16) + line(colour, 'M50 44 V82', 7)


def shirt(colour):
    return shape(colour, 'M38 24 q12 10 24 0 L82 36 L75 51 L67 47 V77 H33 V47 L25 51 L18 36z')


def heart(colour):
    return shape(colour, 'M50 76 C14 52 26 22 50 40 C74 22 86 52 50 76z')


def bust(colour, skin='#ffd9b8'):
    return shape(colour, 'M24 86 q0 -26 26 -26 q26 0 26 26z') + disc(skin, 50, 40, 18) + face(50, 39, 7)


def phone(colour, glass=CREAM):
    return box(colour, 30, 14, 40, 72, 9) + box(glass, 35, 22, 30, 52, 4) + disc(glass, 50, 80, 2.4)


pad = (shape(WHITE, 'M31 33 H69 q12 0 15 24 q1 14 -9 14 q-6 0 -12 -10 H37 q-6 10 -12 10 q-10 0 -9 -14 q3 -24 15 -24z')
       + line(INK, 'M28 48 H42 M35 41 V55', 4.5) + disc(CORAL, 69, 44, 4) + disc(TEAL, 61, 52, 4))
record = disc(INK, 50, 50, 31) + faint(ring(WHITE, 50, 50, 23, 1.5), .4) + disc(CORAL, 50, 50, 11) + disc(CREAM, 50, 50, 3)
microphone = line(INK, 'M33 46 a17 17 0 0 0 34 0 M50 64 V78 M39 79 H61') + box(WHITE, 40, 19, 20, 37, 10) + line(STEEL, 'M44 31 H56 M44 39 H56', 2.5)
guitar = placed(line(BROWN, 'M50 12 V50', 7) + box(INK, 44, 6, 12, 13, 3) + disc(SUN, 50, 52, 14) + disc(SUN, 50, 71, 20, 18) + disc(INK, 50, 60, 6)
                + line(BROWN, 'M42 76 H58', 4), size=.9, turn=38)
pan = line(INK, 'M60 48 L84 30', 9) + disc(INK, 42, 58, 26) + shape(WHITE, 'M27 56 q2 -14 16 -13 q15 1 14 15 q-2 15 -17 14 q-14 -2 -13 -16z') + disc(SUN, 43, 57, 7)
radish = (disc(LEAF, 42, 26, 7, 13) + disc(LEAF, 58, 26, 7, 13) + line(WHITE, 'M50 72 q2 10 -4 14', 4) + disc(RED, 50, 56, 22, 20) + face(50, 54, 8, WHITE))
letter = box(WHITE, 18, 30, 64, 44, 6) + line(TAN, 'M22 35 L50 56 L78 35', 3.5)
dress = line(WHITE, 'M42 20 V32 M58 20 V32', 4) + shape(WHITE, 'M39 31 q11 8 22 0 L59 47 L75 78 q-25 9 -50 0 L41 47z') + line(SUN, 'M40 47 H60', 5)
cartridge = box(WHITE, 26, 20, 48, 60, 7) + box(VIOLET, 32, 27, 36, 30, 4) + shape(SUN, 'M45 34 V50 L58 42z') + line(STEEL, 'M37 66 V74 M46 66 V74 M55 66 V74 M63 66 V74', 3)
gull = (disc(WHITE, 48, 58, 24, 17) + disc(WHITE, 62, 36, 13) + shape(WHITE, 'M28 54 L14 44 L24 66z') + shape(SUN, 'M73 33 L87 39 L73 42z') + disc(INK, 65, 34, 2.4)
        + shape(STEEL, 'M34 55 q14 -8 24 2 q-10 13 -24 -2z') + line(SUN, 'M44 74 V83 M54 74 V83', 3.5))
