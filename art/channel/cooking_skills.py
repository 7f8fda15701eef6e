"""The six things a cook can be good at: a colour and a drawing each. Names are those of `VidstarSkillDAO::SkillType`."""
from emblems import *
from pen import *

steam = line(WHITE, 'M36 34 q-6 -6 0 -11 t0 -9 M50 34 q-6 -6 0 -11 t0 -9 M64 34 q-6 -6 0 -11 t0 -9', 3.5)

COOKING_SKILLS = dict(
    cortar=(LEAF, placed(shape(WHITE, 'M10 40 H60 V58 H34 q-18 -2 -24 -18z') + box(INK, 60, 38, 32, 12, 5), y=-6, turn=-24)
            + ''.join(disc(SUN, x, 76, 8) + disc(CORAL, x, 76, 3.5) for x in (40, 58, 76))),
    hervir=(SKY, steam + line(INK, 'M16 54 H84', 6) + box(NAVY, 25, 44, 50, 37, 9) + line(WHITE, 'M23 44 H77', 6)),
    asar=(CORAL, box(CREAM, 20, 20, 60, 61, 9) + box(INK, 27, 39, 46, 35, 5) + disc(SUN, 50, 60, 15, 9) + line(TAN, 'M33 69 H67', 3)
          + ''.join(disc(RED, x, 30, 3.6) for x in (34, 50, 66))),
    freir=(SUN, pan),
    ligazon=(TEAL, placed(line(INK, 'M50 6 V28', 7) + line(SUN, 'M50 28 C28 52 38 66 50 66 S72 52 50 28 V66', 3), x=10, y=2, turn=30)
             + shape(WHITE, 'M20 54 H80 q-2 27 -30 27 q-28 0 -30 -27z')),
    gelificacion=(VIOLET, shape(PINK, 'M26 73 L33 40 q3 -9 11 -4 q6 -6 12 0 q8 -5 11 4 L74 73z') + line(WHITE, 'M18 77 H82', 6)
                  + disc(RED, 50, 26, 6) + face(50, 54, 8)))
