"""A small picture for each kind of event, in assets/GUI2.0/IconsEvents:   python3 art/town/tickets.py   (needs librsvg2-bin)"""
import sys
from pathlib import Path

ART = Path(__file__).resolve().parents[1]
sys.path.append(str(ART / 'common'))
from pen import BROWN, CORAL, CREAM, INK, MINT, NAVY, PINK, PLUM, RED, SKY, STEEL, SUN, TAN, TEAL, VIOLET, WHITE, box, disc, face, line, placed, ring, save, shape

PAD = box(WHITE, 20, 36, 60, 32, 15) + line(INK, 'M30 52 h12 M36 46 v12', 4) + disc(CORAL, 62, 55, 4) + disc(TEAL, 69, 48, 4)
STAR = 'M50 22 L58 41 L78 42 L62 55 L68 75 L50 64 L32 75 L38 55 L22 42 L42 41z'
PICTURES = dict(
    event_disco=(NAVY, line(STEEL, 'M50 6 V20', 3) + disc(STEEL, 50, 38, 20) + line(WHITE, 'M31 38 H69 M35 27 H65 M35 49 H65 M50 19 V57 M41 21 q-8 17 0 34 M59 21 q8 17 0 34', 2)
                 + shape(SUN, 'M40 76 L26 67 V85z') + disc(SUN, 54, 76, 18, 11) + disc(INK, 63, 73, 2.4)),
    event_cine=(PLUM, ''.join(disc(CREAM, x, y, 10) for x, y in ((35, 36), (46, 27), (58, 29), (66, 37), (50, 39))) + shape(WHITE, 'M28 43 H72 L65 82 H35z') + line(RED, 'M36 46 L41 80 M50 46 V80 M64 46 L59 80', 6)),
    event_gameworld=(MINT, shape(CORAL, 'M14 42 L50 17 L86 42z') + box(TAN, 21, 43, 58, 40, 3) + placed(PAD, y=12, size=.75)),
    event_kanto=(SKY, placed(PAD, y=-8) + line(NAVY, 'M14 74 q9 -9 18 0 t18 0 t18 0 t18 0', 6)),
    event_vg=(VIOLET, placed(shape(SUN, STAR), y=-4, size=1.4) + placed(PAD, y=4, size=.8)),
    event_launch=(TEAL, box(WHITE, 24, 70, 52, 12, 4) + shape(RED, 'M28 62 q2 -34 22 -36 q20 2 22 36 q-8 -6 -15 0 q-7 -6 -14 0 q-7 -6 -15 0z') + line(SUN, 'M50 24 V12 M18 36 l-6 -5 M82 36 l6 -5', 4)),
    event_boat=(SKY, shape(WHITE, 'M28 56 H62 q10 0 22 -12 q-2 32 -30 32 q-26 0 -26 -20z') + line(WHITE, 'M34 60 q-10 -14 0 -24 q4 -10 -4 -11', 10) + shape(CORAL, 'M25 22 L13 29 L26 30z') + disc(INK, 31, 24, 2)
                + line(NAVY, 'M14 79 q9 -8 18 0 t18 0 t18 0 t18 0', 6)),
    event_normal=(SUN, placed(box(CORAL, 16, 32, 68, 38, 6) + disc(SUN, 16, 51, 7) + disc(SUN, 84, 51, 7) + placed(shape(WHITE, STAR), y=2, size=.42), turn=-14)),
    event_boda=(PINK, ring(WHITE, 39, 60, 16, 6) + ring(SUN, 61, 60, 16, 6) + placed(shape(RED, 'M50 76 C14 52 26 22 50 40 C74 22 86 52 50 76z'), y=-26, size=.45)),
    event_award=(NAVY, box(BROWN, 34, 74, 32, 10, 3) + line(SUN, 'M46 74 V62 M55 74 V62', 3) + disc(SUN, 48, 52, 21, 13) + disc(SUN, 62, 31, 10) + line(SUN, 'M60 34 L57 48', 11) + shape(CORAL, 'M71 29 L82 33 L71 36z') + disc(INK, 64, 29, 2)),
    event_concert=(PLUM, line(SUN, 'M42 68 V30 L70 24 V62', 6) + disc(SUN, 34, 68, 10, 8) + disc(SUN, 62, 62, 10, 8)),
    event_restaurante=(CORAL, shape(WHITE, 'M22 64 a28 28 0 0 1 56 0z') + disc(WHITE, 50, 31, 5) + line(CREAM, 'M16 72 H84', 6) + face(50, 51)),
    event_fashion=(PINK, line(INK, 'M44 24 a6 6 0 1 1 6 8 V36', 3) + shape(PLUM, 'M40 36 H60 L57 52 L74 82 H26 L43 52z') + line(SUN, 'M42 52 H58', 4)),
    examen=(SKY, box(WHITE, 26, 18, 46, 62, 5) + line(STEEL, 'M35 33 H63 M35 45 H63 M35 57 H50', 4) + line(SUN, 'M78 46 L60 74', 8) + disc(INK, 58, 77, 3)))

for name, (colour, drawing) in PICTURES.items():
    save(box(colour, 0, 0, 100, 100, 22) + drawing, ART.parent / f'assets/GUI2.0/IconsEvents/icon_64_{name}.png', pixels=160)
