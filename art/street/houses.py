"""The fashion houses: a shop each, with its sign above the door. By their ids; 216 x 126."""
from clotheslines import coat, dress, flower, knitted, mitten, scarf, shirt, shorts, sunhat, umbrella
from emblems import bolt, button, guitar
from fronts import front
from logos import FASHION
from things import *

HIGH = 126


def pocket(x, y, colour=INK):
    return shape(colour, f'M{x} {y} h15 v12 l-7.5 5 l-7.5 -5z') + line(WHITE, f'M{x} {y + 3} h15', 1.6)


def house(name, wall, trim, *goods):
    colour, sign = FASHION[name]
    window = lambda x: box(WHITE, x, 3, 22, 26, 3) + box('#bfe3f7', x + 3, 6, 16, 21, 2) + line(WHITE, f'M{x + 11} 6 v21', 2)
    return (box(wall, 0, 0, 216, 40) + row(window, 20, 50, 144, 174) + f'<g transform="translate(0 26)">{front(wall, trim, goods)}</g>'
            + disc(WHITE, 108, 19, 19) + disc(colour, 108, 19, 17) + placed(sign, 58, -31, .34))


BOW_TIE = shape(RED, 'M16 34 L46 46 V58 L16 70z M84 34 L54 46 V58 L84 70z') + box(SUN, 43, 43, 14, 18, 4)
SNEAKER = shape(CORAL, 'M12 40 L32 34 q8 16 22 8 q10 16 34 22 q6 4 4 14 H12z') + box(WHITE, 10, 76, 84, 9, 4) + line(WHITE, 'M48 48 l-7 10 M58 56 l-7 9', 4)
CAPE = shape(RED, 'M34 14 q16 10 32 0 l22 78 q-38 -12 -76 0z') + disc(SUN, 50, 20, 6) + placed(bolt(SUN), 0, 6, .6)
CROWN = shape(SUN, 'M14 84 L8 36 L30 56 L50 26 L70 56 L92 36 L86 84z') + row(lambda x: disc(RED, x, 74, 4.5), 30, 50, 70)

HOUSES = (
    house('maison_pocket', '#cfe0f5', NAVY, coat(SKY, NAVY) + pocket(34, 64, NAVY) + pocket(54, 64, NAVY), shirt(SUN, pocket(42, 44, ORANGE)), shorts(TAN, TAN) + pocket(24, 34, BROWN) + pocket(60, 34, BROWN)),
    house('nice_cardigan', '#d8f0ea', TEAL, knitted(CORAL, CREAM), scarf(SUN, TEAL), mitten(VIOLET)),
    house('hem_and_hush', '#ddd8ea', INK, coat(INK, CREAM), BOW_TIE, dress(PLUM, PLUM)),
    house('moss_parade', '#d5ecc9', BROWN, dress(LEAF, CREAM), sunhat('#f6d48a', CORAL), flower(50, 34, CORAL, 2.8)),
    house('brass_button_club', '#e3cdea', PLUM, coat(INK, SUN), button(SUN), guitar),
    house('jog_later', '#ffe9a8', CORAL, shirt(TEAL, line(WHITE, 'M34 52 h32 M34 62 h32', 6)), SNEAKER, shorts(NAVY, NAVY) + line(SUN, 'M24 22 L19 70 M76 22 L81 70', 4)),
    house('uncle_prism', '#dcd3ff', VIOLET, shirt(PINK, ring(SUN, 50, 54, 14, 5) + ring(TEAL, 50, 54, 7, 5)), umbrella(SUN, CORAL), dress(SKY, PINK)),
    house('dinosaur_sunday', '#ffd3df', TEAL, FASHION['dinosaur_sunday'][1], CAPE, CROWN))
