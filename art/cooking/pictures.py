"""Makes the flat pictures of the cooking channel:   python3 art/cooking/pictures.py   (needs librsvg2-bin)"""
import sys
from pathlib import Path

ROOT = Path(__file__).resolve().parents[2]
sys.path.append(str(ROOT / 'art/common'))

from motifs import *

# Sign, colour as in CocinaLibraryDAO, a darker one beside it, and the pattern of the tablecloth.
CUISINES = dict(
    Carnivoros=(drumstick(), '#d04545', '#a8323c', 'checks'), Veggies=(carrot(), '#5ac65d', '#3a9c4a', 'leaves'), Pastalovers=(pasta(), '#e9bf2f', '#c9942a', 'waves'),
    PasionCupcake=(cupcake(), '#a26e3b', '#7d4f2c', 'dots'), Healthies=(salad(), '#d16add', '#a64bb8', 'stripes'), Creativos=(mad_spoon(), '#367bc3', '#28579c', 'swirls'))
COVERS = dict(   # the names of covers and strips, by cuisine
    Carnivoros=(('carne01', 'carne02'), 'carnes01'), Veggies=(('veggies01', 'veggies02'), 'veggies01'), Pastalovers=(('pasta01', 'pasta02'), 'pastalovers01'),
    PasionCupcake=(('cupcake01', 'cupcake02'), 'cupcake01'), Healthies=(('health02',), 'health01'), Creativos=(('creative02',), 'creativos01'))
VIDEOS = dict(
    consejoculinario=(tip(), SUN), receta=(recipe(), CORAL), kyaraben=(lunchbox(), MINT), speedcook=(race(), RED), menudegustacion=(small_plates(), VIOLET),
    cocinandocon=(two_cooks(), SKY), repasandotecnica=(technique(), TEAL), restaurant=(cloche(), NAVY))
CLOTHS = dict(   # over 200 x 100
    checks=''.join(box(WHITE, x * 12.5, y * 12.5, 12.5, 12.5) for x in range(16) for y in range(8) if (x + y) % 2),
    leaves=''.join(placed(shape(WHITE, 'M50 30 Q78 50 50 74 Q22 50 50 30z'), i * 37 % 200 - 50, i * 29 % 100 - 50, .2 + i % 3 * .05, i * 47) for i in range(30)),
    waves=''.join(line(WHITE, f'M-10 {y}' + ' q10 -9 20 0 t20 0' * 6, 4) for y in range(8, 105, 14)),
    dots=''.join(disc(WHITE, x * 14 + 7 * (y % 2), y * 12 + 4, 3.4) for x in range(15) for y in range(9)),
    stripes=''.join(box(WHITE, x * 16, 0, 8, 100) for x in range(13)),
    swirls=''.join(line(WHITE, f'M{x} {y} q8 -10 12 0 t-14 6 t-4 -18', 3) for x, y in ((i * 43 % 200, i * 31 % 100) for i in range(22))))


def tile(sign, backing):
    return box(backing, 0, 0, 100, 100, 24) + placed(sign, size=.88)


def table(colour, dark, cloth, turned=False, wide=100):
    """Seen from above, with a round mat in the middle. What is on it comes later, and the title below."""
    x = wide / 2 if wide == 100 else wide - 38
    ground = box(colour, 0, 0, wide, 100) + faint(placed(CLOTHS[cloth], 0, 0, 1, 180 if turned else 0), .17)
    return ground + faint(disc(INK, x + 1.5, 47, 40), .22) + disc(dark, x, 45, 40) + ring(CREAM, x, 45, 36, 1.2) + faint(disc(WHITE, x, 45, 30), .12)


def served(wide=100):
    """One's own: on a white plate, where every food shines."""
    x = wide / 2 if wide == 100 else wide - 38
    ground = box('#1f6f68', 0, 0, wide, 100) + faint(placed(CLOTHS['checks'], 0, 0, 1), .07)
    plate = faint(disc(INK, x + 1.5, 48.5, 39.5), .30) + disc('#fffaf2', x, 46, 39.5) + ring('#e4dccf', x, 46, 28, 1.2) + faint(disc('#e4dccf', x, 46, 27.5), .35)
    return ground + plate


def strip(sign, colour, dark):
    """Along the upper edge of a cover, 256 x 28."""
    signs = ''.join(faint(placed(sign, x - 50, -36, .2), 1 if x == 128 else .4) for x in (24, 76, 128, 180, 232))
    return box(dark, 0, 0, 256, 28) + box(colour, 0, 0, 256, 26) + signs


def write(path, drawing, wide=100, high=100, pixels=128):
    save(drawing, ROOT / 'assets' / f'{path}.png', wide, high, pixels)


BACKGROUNDS = 'CaratulaGen/Backgrounds/Cocina/backgr_'
for name, (sign, colour, dark, cloth) in CUISINES.items():
    covers, lateral = COVERS[name]
    write(f'GUI2.0/Cocina/Gastronomias/icon_categoria_{name}_128', tile(sign, colour))
    write(f'CaratulaGen/Cocina_laterals/lat_{lateral}', strip(sign, colour, dark), 256, 28, 256)
    for i, cover in enumerate(covers):
        write(BACKGROUNDS + cover, table(colour, dark, cloth, i == 1), pixels=256)
write(BACKGROUNDS + 'dish', served(), pixels=256)
write(BACKGROUNDS + 'special', table('#ffc53d', '#e0932a', 'dots') + sparkles(), pixels=256)
write(BACKGROUNDS + 'dish_video', served(200), 200, 100, 512)
write(BACKGROUNDS + 'tecnicas', table('#3fa596', '#27776d', 'stripes', wide=200), 200, 100, 512)
for name, look in VIDEOS.items():
    write(f'GUI2.0/VideoTypes/Cocina/icon_tipovideo_{name}_128', tile(*look))
for use, sign, tone in (('preparacion', knife_and_board(), MINT), ('coccion', pot_on_fire(), CORAL)):
    write(f'GUI2.0/Cocina/CookingIcons/icon_{use}_128', tile(sign, tone))
