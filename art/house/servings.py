"""What the star makes of each family of ingredients. On the covers of own recipes they lie on one plate."""
import numpy as np
from catalogue import piece
from dishes import CHEESE, HERB, LEMON, NOODLE, SAUCE, TOAST, bits, fried_fish, leaves, noodles, slice_of_lemon
from edible import arc, grains, lump, sweep, turned_smooth
from forms import curve
from ingredients import BONE, CRISP
from looks import gloss


def drop(p, look, radius, y=.002):
    """Of sauce, below the rest."""
    a = np.linspace(0, 2 * np.pi, 49)[:-1]
    p.plate(look, np.stack([np.cos(a), np.sin(a)], 1) * (radius * (1 + .07 * np.sin(3 * a + 1) + .05 * np.sin(5 * a)))[:, None], .004, (0, y, 0), (-90, 0, 0), edge=.0015)


@piece
def served_ternera(p):
    line = curve([(-.090, -.022), (-.050, -.058), (.050, -.054), (.092, -.012), (.074, .044), (.010, .050), (-.060, .056), (-.094, .024)], 5)
    p.plate(gloss('8a4a30', .3), line, .030, (0, .018, 0), (-90, 0, 0), edge=.010)
    for i in range(5):     # from the grill
        x = -.054 + .026 * i
        p.strokes(gloss('4a261c', .4), [[(x - .018, -.032), (x + .018, .034)]], (0, .0336, 0), .0062, turn=(-90, 0, 0))
    p.box(gloss('fbe08a', .25), (.024, .010, .024), (.010, .039, .002), .004, (0, 30, 0))
    leaves(p, (-.052, .034, .020), 4, .034)


@piece
def served_cerdo(p):
    for i, (x, z, turn) in enumerate(((-.004, -.042, 8), (.010, .002, -6), (-.006, .046, 10))):
        line = arc(.120, 62, 118, 12) - (0, .112, 0)
        sweep(p, (gloss('b5583c', .22), gloss('a64c33', .22), gloss('bf6342', .22))[i], line, .021 * np.sin(np.linspace(.45, np.pi - .45, 12)) ** .35, 16, (x, .022, z), (-90, turn, 0))
        for k in (-.030, 0, .030):
            p.rod(gloss('6f2f22', .3), (x + k - .006, .0425, z - .006), (x + k + .006, .0425, z + .008), .0026, around=6, caps='ab')
    leaves(p, (.052, .036, .030), 4, .034)


@piece
def served_pollo(p):
    for x, z, turn in ((-.026, -.020, 24), (.024, .034, 200)):
        a = np.radians(turn)
        way = np.array([np.cos(a), 0, -np.sin(a)])
        at = lambda t, y: np.array([x, y, z]) + way * t
        sweep(p, CRISP, [at(-.060, .026), at(-.036, .036), at(-.006, .038), at(.030, .030), at(.056, .026)], (.016, .034, .038, .024, .011), 20)
        p.rod(BONE, at(.052, .026), at(.088, .026), .008, around=10)
        for side in (-1, 1):
            p.ball(BONE, .010, at(.090, .026) + np.array([way[2], 0, -way[0]]) * side * .008, 1, 10, 6)
    leaves(p, (-.010, .066, -.004), 4, .036)


@piece
def served_pescado(p):
    fried_fish(p)
    for i, x in enumerate((-.046, -.010, .026)):
        slice_of_lemon(p, (x, .048 - .002 * i, .004 * (-1) ** i), (6, 30 * i, -6 + 5 * i), .0195)
    leaves(p, (.060, .028, .040), 4, .034)


@piece
def served_verdura(p):
    chance = np.random.default_rng(4)
    for i, (x, z) in enumerate(((-.050, -.028), (.044, -.036), (-.006, -.048))):     # broccoli
        p.rod(gloss('9bc46a', .5), (x, 0, z), (x, .022, z), .010, around=10)
        lump(p, gloss('5fa04e', .6), (.026, .022, .026), (x, .038, z), .14, 9, i, dark=.6, around=20, rings=11)
    for i in range(8):     # coins of carrot, roasted
        x, z = -.060 + .022 * (i % 6), .006 + .030 * (i // 4) + .006 * np.sin(i * 2)
        p.lathe(gloss('f0822e', .25), [(0, 0), (.018, 0), (.019, .004), (.018, .010), (0, .010)], (x, .010 + .004 * (i % 3), z), tuple(chance.uniform(-22, 22, 3)), 18)
    for x, z in ((.056, .012), (.034, .046)):
        p.ball(gloss('dd4034', .15), .019, (x, .020, z), .94, 18, 10)
        leaves(p, (x, .036, z), 4, .014)


@piece
def served_fruta(p):
    drop(p, gloss('b9642c', .1), .060)
    for i in range(7):     # slices of baked apple, like a fan
        a = np.radians(-80 + 26 * i)
        line = arc(.036, 20, 160, 12)
        sweep(p, gloss(('f6d68a', 'f2c972')[i % 2], .25), line - (0, .012, 0), .013 * np.sin(np.linspace(.35, np.pi - .35, 12)), 12, (.030 * np.sin(a), .016 + .002 * i, .030 * np.cos(a) - .012), (-62, np.degrees(a), 0), flat=.7)
    for x, z in ((.0, .040), (.022, .034), (-.020, .036), (.004, .020)):
        p.ball(gloss('c8283c', .12), .0115, (x, .020 + .010 * (z < .03), z), 1, 16, 9)
    leaves(p, (.012, .034, .022), 3, .030)


@piece
def served_setas(p):
    drop(p, gloss('c08a4a', .15), .074)
    chance = np.random.default_rng(7)
    outline = np.array([(-.008, -.018), (-.008, -.006), (-.027, -.004), (-.020, .015), (0, .022), (.020, .015), (.027, -.004), (.008, -.006), (.008, -.018)]) * 1.25
    for i in range(13):
        r, a = np.sqrt((i + .5) / 13) * .056, i * 2.39996
        p.plate(gloss(('c99a66', 'b98552', 'd8b07e')[i % 3], .35), curve(outline, 2), .009, (r * np.sin(a), .014 + .024 * (1 - r / .06), r * np.cos(a)), (-74 + chance.uniform(-14, 14), i * 47, chance.uniform(-10, 10)), edge=.0025)
    bits(p, [HERB], 16, .054, (0, .032, 0), .0030, .014, 3)
    leaves(p, (0, .046, 0), 3, .032)


@piece
def served_cereales(p):
    outline = curve([(-.044, -.050), (.044, -.050), (.047, .014), (.057, .034), (.036, .054), (0, .051), (-.036, .054), (-.057, .034), (-.047, .014)], 4)
    for x, y, z, turn, lean in ((-.022, .012, -.012, 16, 0), (.026, .030, .012, -20, 8)):
        p.plate(gloss('b9773a', .5), outline, .020, (x, y, z), (-90 + lean, turn, 0), edge=.004)
        p.plate(TOAST, outline * .88, .003, (x, y + .0105, z), (-90 + lean, turn, 0), edge=.001)
    p.box(gloss('fbe08a', .3), (.026, .010, .026), (.026, .048, .010), .004, (0, 24, 0))


@piece
def served_pasta(p):
    noodles(p, NOODLE, .070, (0, .004, 0), .040, 14, .0052, 2)
    lump(p, SAUCE, (.036, .016, .036), (0, .046, 0), .08, 6, 4, dark=.7)
    bits(p, [gloss('fbf3dc', .6)], 16, .034, (0, .058, 0), .0028, .008, 2)
    leaves(p, (0, .064, 0), 4, .034)


@piece
def served_arroz(p):
    dome = np.array([(.060, 0), (.066, .010), (.062, .028), (.046, .046), (.022, .055), (0, .057)])
    turned_smooth(p, gloss('efe2c0', .5), dome, (0, 0, 0), around=34)
    for i in range(150):
        r, a = np.sqrt((i + .5) / 150) * .065, i * 2.39996
        y = np.interp(r, dome[:0:-1, 0], dome[:0:-1, 1])
        grains(p, gloss(('f9f3e3', 'f4e9cb')[i % 2], .5), 1, (0, 0), (r * np.sin(a), y, r * np.cos(a)), (.0042, .0085), i)
    bits(p, [gloss('f0822e', .4), gloss('6cb353', .4), gloss('d8433f', .3)], 14, .048, (0, .042, 0), .0044, .018, 5)
    leaves(p, (0, .058, 0), 4, .034)


@piece
def served_lacteos(p):
    """Cheese that has been in the oven, in its crust."""
    p.lathe(gloss('f6e3b4', .5), [(0, 0), (.066, 0), (.072, .008), (.072, .032), (.064, .040), (.050, .041)], (0, 0, 0), around=36)
    a = np.linspace(0, 2 * np.pi, 61)[:-1]
    p.plate(CHEESE, np.stack([np.cos(a), np.sin(a)], 1) * (.054 + .006 * np.sin(4 * a) + .003 * np.sin(7 * a))[:, None], .006, (0, .041, 0), (-90, 0, 0), edge=.0025)
    for turn, long in ((10, .030), (48, .020), (300, .026)):     # it runs
        x, z = np.sin(np.radians(turn)), np.cos(np.radians(turn))
        sweep(p, CHEESE, [(.048 * x, .042, .048 * z), (.067 * x, .040, .067 * z), (.0745 * x, .030, .0745 * z), (.0755 * x, .038 - long, .0755 * z)], (.009, .009, .0075, .0095), 8, flat=.6)
    bits(p, [gloss('c9782a', .4), gloss('e0a050', .5)], 16, .044, (0, .045, 0), .0034, 0, 3)
    leaves(p, (0, .046, 0), 3, .032)


@piece
def served_huevos(p):
    white = curve([(-.074, .006), (-.050, .052), (0, .044), (.044, .058), (.074, .004), (.046, -.048), (.002, -.040), (-.048, -.056)], 5)
    p.plate(gloss('d9a85c', .4), white * 1.03, .004, (0, .002, 0), (-90, 10, 0), edge=.0015)
    p.plate(gloss('f7f1e8', .25), white, .008, (0, .006, 0), (-90, 10, 0), edge=.003)
    for x, z in ((-.024, -.004), (.026, .008)):
        p.ball(gloss('f9a92a', .1), .021, (x, .010, z), .66, 20, 10)
    bits(p, [gloss('2f2630', .5), HERB], 18, .056, (0, .011, 0), .0019, 0, 2, 'ball')


@piece
def served_especias(p):
    """A small bowl of sauce."""
    turned_smooth(p, gloss('2f9c8d', .25), [(0, 0), (.030, .001), (.046, .014), (.052, .036), (.048, .037)], (0, 0, 0), around=32)
    p.lathe(gloss('d8692c', .12), [(.047, .031), (.040, .033), (0, .034)], (0, 0, 0), around=32)
    t = np.linspace(0, 4 * np.pi, 40)
    sweep(p, gloss('fbe6b0', .2), np.stack([.0028 * t * np.cos(t), .035 + 0 * t, .0028 * t * np.sin(t)], 1), .0028, 6)
    bits(p, [gloss('b73a26', .3), HERB, LEMON], 14, .036, (0, .036, 0), .0022, 0, 4)
    leaves(p, (.0, .036, 0), 3, .026)
