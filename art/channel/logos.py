"""Companies, their kinds, networks and kinds of channel: a colour and a drawing each. Names are those of `Company_data`."""
from emblems import *
from pen import *

FASHION = dict(
    maison_pocket=(NAVY, shape(SKY, 'M27 27 H73 V62 L50 77 L27 62z') + line(CREAM, 'M33 37 H67', 2.5) + disc(SUN, 50, 48, 5)),
    nice_cardigan=(MINT, shirt(CORAL) + shape(CREAM, 'M42 27 L50 44 L58 27 q-8 4 -16 0z') + ''.join(disc(CREAM, 50, y, 2.6) for y in (53, 62, 71))),
    hem_and_hush=(INK, shape(CREAM, 'M20 35 L48 50 L20 65z') + shape(CREAM, 'M80 35 L52 50 L80 65z') + box(SUN, 43, 42, 14, 16, 4)),
    moss_parade=(LEAF, box(CREAM, 42, 50, 16, 28, 7) + shape(CORAL, 'M21 53 a29 28 0 0 1 58 0z') + disc(CREAM, 38, 42, 5) + disc(CREAM, 56, 35, 4) + disc(CREAM, 65, 46, 3.5)),
    brass_button_club=(PLUM, button(SUN)),
    jog_later=(SUN, shape(WHITE, 'M20 36 L36 32 q6 12 16 6 q8 14 26 18 q5 2 4 10 H20z') + line(INK, 'M19 70 H82', 6) + line(CORAL, 'M52 46 l-5 8 M60 52 l-4 7', 3.5)),
    uncle_prism=(VIOLET, ''.join(ring(c, 50, 52, r, 6) for c, r in ((CORAL, 36), (SUN, 30), (MINT, 24))) + shape(WHITE, 'M50 26 L76 72 H24z') + face(50, 55, 7)),
    dinosaur_sunday=(PINK, shape(TEAL, 'M16 66 q14 2 20 -12 q8 -10 20 -4 V32 q0 -11 13 -11 q14 1 14 10 q0 7 -13 7 V62 q0 6 -3 8 V80 H58 V72 H46 V80 H38 V72 q-14 2 -22 -6z')
                     + disc(WHITE, 70, 28, 2.6)))

COOKING = dict(
    hot_handle=(CORAL, pan),
    mister_ladle=(TEAL, line(WHITE, 'M62 58 V26 q0 -8 8 -8 q6 0 7 6', 6) + shape(WHITE, 'M22 56 H64 a21 21 0 0 1 -42 0z') + shape(INK, 'M33 66 q5 -6 10 -1 q5 -5 10 1 q-10 3 -20 0z')),
    salt_and_thunder=(NAVY, shape(WHITE, 'M37 38 H63 L69 80 H31z') + shape(STEEL, 'M37 33 a13 13 0 0 1 26 0z') + placed(bolt(SUN), y=9, size=.5)),
    gentle_radish=(MINT, radish),
    spoon_post=(SUN, letter + placed(spoon(CORAL), size=.72, turn=60, y=4)),
    stained_page=(SKY, shape(CREAM, 'M28 18 H62 L74 30 V82 H28z') + shape(TAN, 'M62 18 V30 H74z') + line(STEEL, 'M36 32 H54 M36 41 H66 M36 74 H54', 3) + faint(ring(BROWN, 55, 58, 12, 5), .75) + disc(BROWN, 39, 56, 2.5)))

OTHERS = dict(
    wobbo_works=(CORAL, placed(box(WHITE, 22, 32, 56, 42, 12) + line(WHITE, 'M38 32 q12 -18 24 0') + face(50, 50, 12), turn=-8) + disc(SUN, 80, 78, 7)),
    kettle_and_niece=(NAVY, line(SUN, 'M36 40 q14 -26 28 0') + line(WHITE, 'M32 60 L17 45', 8) + shape(WHITE, 'M26 75 q-1 -37 24 -37 q25 0 24 37z') + line(NAVY, 'M34 66 H66', 3)),
    doorstop=(TAN, box(CREAM, 66, 18, 14, 56, 3) + shape(INK, 'M18 75 L76 75 L18 44z') + disc(SUN, 29, 65, 3.5)),
    tofu_union=(MINT, shape(SAND, 'M27 38 L40 26 H76 V62 L64 75z') + box(WHITE, 23, 37, 43, 40, 5) + face(44, 55, 9)),
    mitten_machines=(SKY, shape(RED, 'M36 68 V38 a17 17 0 0 1 34 0 V68z') + line(RED, 'M40 60 L26 46', 13) + box(WHITE, 32, 66, 42, 14, 4) + line(WHITE, 'M46 44 H60 M53 37 V51', 4)),
    tray_and_plank=(TEAL, box(TAN, 17, 28, 66, 46, 7) + box(CREAM, 25, 35, 50, 32, 3) + line(TAN, 'M31 45 q10 -5 20 0 t18 0 M31 57 q10 -5 20 0 t18 0', 2.5)),
    sofa_pilots=(SKY, shape(WHITE, 'M24 52 L6 36 L12 58z') + shape(WHITE, 'M76 52 L94 36 L88 58z') + box(RED, 27, 33, 46, 30, 8) + box(CORAL, 20, 50, 60, 20, 7) + line(INK, 'M30 71 v4 M70 71 v4')),
    nine_potatoes=(LEAF, ''.join(placed(disc(TAN, 50, 50, 10, 8), x=x, y=y, turn=x * 2 + y - 15) for x in (-23, 0, 23) for y in (-22, 0, 22)) + disc(INK, 47, 49, 1.6) + disc(INK, 53, 49, 1.6)),
    soft_thunder=(PLUM, placed(bolt(SUN), y=18, size=.55) + cloud(WHITE) + disc(INK, 43, 45, 2.6) + disc(INK, 59, 45, 2.6) + line(INK, 'M47 54 q4 -4 8 0', 2.6)),
    uncle_submarine=(NAVY, line(MINT, 'M50 44 V25 H60') + shape(CORAL, 'M24 58 L13 47 V69z') + disc(MINT, 52, 58, 31, 17) + ''.join(disc(NAVY, x, 58, 5) for x in (39, 53, 67))),
    damp_cellar=(INK, line(STEEL, 'M18 34 h15 v14 h15 v14 h15 v14 h18', 6) + shape(SKY, 'M68 20 q13 18 10 25 a10.5 10.5 0 0 1 -20 0 q-3 -7 10 -25z')),
    loud_aunt=(PINK, line(INK, 'M36 58 v16', 8) + shape(WHITE, 'M22 42 H36 L64 25 V73 L36 58 H22z') + line(RED, 'M74 38 l8 -5 M75 50 h10 M74 61 l8 5', 4.5)),
    left_ear=(NAVY, line(SUN, 'M67 42 a17 18 0 1 0 -30 11 q7 8 8 16 q3 12 15 7 M56 43 a6.5 7 0 1 0 -9 7', 7)),
    second_cousin=(SUN, placed(record, x=-12, size=.82) + placed(disc(SUN, 50, 50, 35) + record.replace(CORAL, LEAF), x=14, y=4, size=.72)),
    moth_and_lamp=(INK, faint(disc(SUN, 44, 44, 31), .25) + disc(SUN, 44, 44, 19) + box(STEEL, 36, 61, 16, 15, 4) + placed(disc(WHITE, 32, 48, 19, 27) + disc(WHITE, 68, 48, 19, 27) + line(VIOLET, 'M50 26 V76', 12), x=24, y=-20, size=.36, turn=25)),
    velvet_potato=(PLUM, placed(potato(), y=6) + shape(SUN, 'M38 36 L35 20 L44 27 L51 16 L58 27 L66 20 L63 36z')),
    the_wet_matches=(TEAL, ''.join(placed(line(CREAM, 'M50 34 V80', 6) + disc(RED, 50, 29, 7, 9), turn=t) for t in (-24, 24)) + shape(SKY, 'M50 14 q6 9 5 12 a5 5 0 0 1 -10 0 q-1 -3 5 -12z')),
    nana_volt=(VIOLET, disc(WHITE, 50, 21, 9) + disc(WHITE, 50, 48, 25) + disc('#ffd9b8', 50, 55, 20) + ring(INK, 41, 53, 6, 2.5) + ring(INK, 59, 53, 6, 2.5) + line(INK, 'M45 66 q5 4 10 0', 2.6) + placed(bolt(SUN), x=27, y=18, size=.5)),
    seven_umbrellas=(SKY, umbrella(RED)),
    the_polite_wolves=(MINT, shape('#6f6788', 'M26 22 L42 36 H58 L74 22 L77 54 L50 72 L23 54z') + shape(WHITE, 'M39 60 L50 52 L61 60 L50 70z') + disc(INK, 50, 59, 3.5) + disc(SUN, 39, 48, 3.2) + disc(SUN, 61, 48, 3.2)
                       + shape(RED, 'M39 75 L61 85 V75 L39 85z')),
    dj_porridge=(CORAL, line(INK, 'M23 56 a27 31 0 0 1 54 0') + disc(SUN, 50, 51, 21, 9) + shape(WHITE, 'M27 53 H73 a23 23 0 0 1 -46 0z') + box(INK, 16, 48, 11, 20, 5) + box(INK, 73, 48, 11, 20, 5) + face(50, 61)),
    tall_little_tomas=(SUN, box(INK, 38, 13, 24, 42, 3) + box(RED, 38, 44, 24, 6) + disc('#ffd9b8', 50, 68, 16) + line(INK, 'M30 55 H70') + face(50, 66, 6)),
    twelve_fingers=(TEAL, box(WHITE, 16, 31, 68, 40, 5) + ''.join(line(STEEL, f'M{x} 33 V69', 1.5) + box(INK, x - 4, 31, 8, 23, 2) for x in (30, 43, 57, 70))),
    grumble_and_daughter=(RED, guitar),
    knock_knock_drums=(SKY, box(RED, 24, 50, 52, 22) + disc(RED, 50, 72, 26, 8) + line(SUN, 'M26 57 l10 17 l14 -14 l14 14 l10 -17', 2.5) + disc(WHITE, 50, 50, 26, 8) + line(INK, 'M44 44 L24 22 M56 44 L76 22', 4.5)),
    second_breath=(PLUM, line(SUN, 'M15 48 H62 M34 48 q-6 17 6 17 H52 q10 0 6 -17 M38 46 v-10 M46 46 v-10 M54 46 v-10') + shape(SUN, 'M60 46 q14 -2 23 -14 V64 q-9 -12 -23 -14z')))

COMPANY_TYPES = dict(Artist=(VIOLET, microphone), Record=(SUN, record), Instruments=(TEAL, guitar), Consoles=(VIOLET, pad), Games=(SKY, cartridge), Mobiles=(MINT, phone(INK)),
                     Utensilios=(CORAL, pan), Recetas=(SUN, letter), Ingredientes=(MINT, radish), Ropa=(PINK, dress))

CHANNEL_TYPES = dict(gaming=('#6c4ad9', pad), music=('#1c6cc7', note(WHITE)), cocina=('#ff9a4d', pan), moda=('#c42e70', dress), life=(TEAL, heart(WHITE)))

NETWORKS = [  # each one floor higher
    (TAN, box(TEAL, 33, 15, 34, 52, 4) + disc(SUN, 60, 44, 3) + shape(BROWN, 'M27 70 H73 L82 84 H18z') + line(CREAM, 'M38 77 H62', 3)),
    (MINT, shape(CREAM, 'M40 58 H60 L84 86 H16z') + shape(RED, 'M46 59 H54 L64 86 H36z') + box(BROWN, 40, 27, 20, 31, 2) + shape(TEAL, 'M16 20 L29 27 V64 L16 78z') + shape(TEAL, 'M84 20 L71 27 V64 L84 78z') + disc(SUN, 50, 17, 5)),
    (CORAL, shape(CREAM, 'M18 82 V68 H34 V56 H50 V44 H66 V32 H82 V82z') + line(INK, 'M20 50 L72 14 M26 46 V66 M42 35 V54 M58 24 V42', 3.5)),
    (VIOLET, shape(CREAM, 'M34 66 V34 a16 16 0 0 1 32 0 V66z') + line(SKY, 'M50 22 V60 M37 38 H63', 3) + line(INK, 'M20 56 H80' + ''.join(f' M{x} 56 V76' for x in range(26, 80, 12)), 4) + box(INK, 17, 74, 66, 8, 3)
     + disc(CORAL, 25, 50, 6) + disc(SUN, 75, 50, 6)),
    (NAVY, disc(SUN, 76, 24, 10) + disc(WHITE, 20, 22, 2) + disc(WHITE, 33, 14, 1.5) + shape(RED, 'M14 82 L50 54 L86 82z') + placed(gull, y=-12, x=-1, size=.55))]


def tile(colour, drawing):
    return box(colour, 0, 0, 100, 100, 26) + drawing
