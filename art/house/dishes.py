"""The special dishes, each named as its text, and what stands for each cuisine. For the covers of recipes."""
import numpy as np
from catalogue import piece
from edible import arc, board, bowl, dish, grains, lump, sweep, turned_smooth, wavy
from forms import curve
from ingredients import BONE, CRISP, FAT, GREEN, steak
from looks import CHROME, CORAL, LEAF, PALE, SKY, SUN, TEAL, VIOLET, gloss

SAUCE, BROTH, RICE = gloss('d8452f', .25), gloss('e8a94f', .12), gloss('f4efe6', .6)
TOAST, CHEESE = gloss('f0cf95', .75), gloss('f9c740', .3)
NOODLE, LEMON, HERB = gloss('f6d585', .4), gloss('f9d94a', .3), gloss('5aa457', .5)


# ---- parts of dishes

def leaves(p, at, count=3, size=.030, turn=0, look=HERB):
    for i in range(count):
        p.leaf(look, size, size * .5, at, (0, turn + i * 360 / count, 0), 62, 30, 3)


def slice_of_lemon(p, at, turn=(0, 0, 0), r=.024):
    p.lathe(LEMON, [(0, 0), (r, 0), (r * 1.04, .003), (r, .006), (0, .006)], at, turn, 20)
    p.lathe(gloss('fdf3b8', .3), [(r * .86, .0064), (0, .0068)], at, turn, 20)


def bits(p, looks, count, spread, at, size=.007, heap=0., seed=0, form='cube'):
    """Diced things, evenly over a round heap."""
    chance = np.random.default_rng(seed)
    for i in range(count):
        r, a = np.sqrt((i + .5) / count), i * 2.39996 + seed
        where = np.array(at) + (spread * r * np.sin(a), heap * (1 - r * r), spread * r * np.cos(a))
        look = looks[i % len(looks)]
        if form == 'cube':
            p.box(look, (size * 2,) * 3, where, size * .3, tuple(chance.uniform(0, 90, 3)))
        else:
            p.ball(look, size, where, 1, 10, 6)


def noodles(p, look, radius, at, heap=.03, count=11, thick=.0052, seed=0):
    """A heap of loops."""
    chance = np.random.default_rng(seed)
    for i in range(count):
        part = i / count
        r = radius * (1 - .72 * part)
        a = np.linspace(0, 2 * np.pi, 30)
        x0, z0 = chance.uniform(-.12, .12, 2) * radius
        wave = .10 * np.sin(a * 3 + chance.uniform(0, 6)) + .06 * np.sin(a * 7 + i)
        y = heap * part + .007 * np.sin(a * 4 + chance.uniform(0, 6)) + .002
        sweep(p, look, np.stack([x0 + r * (1 + wave) * np.cos(a), y, z0 + r * (1 + wave) * np.sin(a)], 1) + at, thick, 7)


def surface(p, look, radius, y, rise=.003):
    """What fills a bowl."""
    p.lathe(look, [(radius, y), (radius * .9, y + rise * .7), (0, y + rise)], (0, 0, 0), around=34)


def half_egg(p, at, turn=(0, 0, 0), size=1.):
    white = curve([(-.030, 0), (-.014, .019), (.014, .020), (.034, 0), (.014, -.020), (-.014, -.019)], 4) * size
    p.plate(gloss('f7f1e8', .25), white, .012 * size, at, (-90 + turn[0], turn[1], turn[2]), edge=.003 * size)
    p.ball(gloss('f9a92a', .2), .012 * size, np.array(at) + (0, .005 * size, 0), .5, 14, 8)


def shrimp(p, at, turn=(0, 0, 0), size=.5):
    line = arc(.050, 200, -40, 16) * size
    r = np.interp(np.linspace(0, 1, 16), (0, .2, .8, 1), (.014, .020, .013, .006)) * size
    sweep(p, gloss('f58a62', .25), line, r, 10, at, turn, stripes=['f58a62', 'f58a62', 'fbb08c'])


def bun(p, y, high, radius=.074, seeds=True):
    turned_smooth(p, gloss('d98f45', .3), [(radius * .97, 0), (radius * 1.02, high * .25), (radius * .80, high * .74), (radius * .4, high * .97), (0, high)], (0, y, 0), around=36)
    if seeds:
        for i in range(26):
            r, a = np.sqrt((i + .5) / 26) * .80, i * 2.39996
            up = high * (1 - .78 * r ** 2.6)
            p.ball(gloss('fbeed4', .5), .0036, (radius * r * np.sin(a), y + up, radius * r * np.cos(a)), .6, 7, 5, turn=(0, i * 40, 0), deep=1.6)


def salad_leaf(p, radius, y, look=gloss('7cc05a', .45), thick=.006):
    a = np.linspace(0, 2 * np.pi, 49)[:-1]
    outline = np.stack([np.cos(a), np.sin(a)], 1) * (radius * (1 + .07 * np.sin(a * 9)))[:, None]
    p.plate(look, outline, thick, (0, y, 0), (-90, 0, 0), edge=.002)


# ---- the dishes

@piece
def dish_apple_pie(p):
    crust = gloss('dba052', .45)
    p.lathe(gloss(CORAL, .3), [(0, 0), (.085, 0), (.112, .034), (.108, .034)], (0, 0, 0), around=36)
    surface(p, gloss('c9601c', .15), .106, .030, .010)
    for i in range(-2, 3):     # a lattice
        long = np.sqrt(.104 ** 2 - (i * .038) ** 2)
        for turn in (0, 90):
            t = np.linspace(-1, 1, 12)
            y = .046 + .006 * (1 - t ** 2) + (.004 if turn else 0)
            line = np.stack([i * .038 + 0 * t, y, t * long], 1)
            sweep(p, crust, line, .0095, 8, turn=(0, turn + 22, 0), flat=.5)
    for i in range(30):
        a = i * np.pi / 15
        p.ball(crust, .0125, (.108 * np.sin(a), .040, .108 * np.cos(a)), .8, 10, 6)
    p.leaf(GREEN, .034, .020, (.004, .060, .002), (0, 40, 0), 66, 24, 3)
    p.leaf(GREEN, .034, .020, (-.004, .060, .002), (0, 200, 0), 66, 24, 3)


@piece
def dish_fried_rice(p):
    p.lathe(gloss('4a4460', .25), [(0, 0), (.05, .004), (.098, .030), (.118, .056), (.113, .057), (.094, .034), (0, .010)], (0, 0, 0), around=36)
    for side in (-1, 1):
        sweep(p, gloss('4a4460', .25), [(side * .110, .052, -.02), (side * .142, .060, -.014), (side * .142, .060, .014), (side * .110, .052, .02)], .005, 8)
    lump(p, gloss('e6bd78', .6), (.098, .034, .098), (0, .042, 0), .03, 6, 2, dark=.86)
    grains(p, None, 60, (.090, .090), (0, .046, 0), (.0042, .0085), 2, .032, [gloss('f1d49a', .5), gloss('f7e6c0', .5)])
    bits(p, [gloss('f0822e', .4), gloss('6cb353', .4), gloss('f7e08a', .4), gloss('d8433f', .3)], 30, .084, (0, .050, 0), .0052, .030, 3)
    for a in (30, 150, 265):
        shrimp(p, (.046 * np.sin(np.radians(a)), .078, .046 * np.cos(np.radians(a))), (-70, a, 0), .62)
    leaves(p, (0, .080, 0), 3, .032)


def fried_fish(p):
    t = np.linspace(0, 1, 17)
    r = np.interp(t, (0, .06, .22, .45, .72, .92, 1), (.006, .020, .036, .040, .026, .011, .008))
    skin = gloss('dc9a4c', .25)
    sweep(p, skin, np.stack([(t - .5) * .20 - .010, .022 + 0 * t, 0 * t], 1), r, 20, flat=.62)
    for side in (-1, 1):
        p.leaf(skin, .050, .026, (.084, .020, 0), (0, 90 + side * 26, 0), 84, 4, 3)
    p.ball(gloss('f7f1e8', .3), .0055, (-.090, .036, .010), 1, 10, 6)


@piece
def dish_lemon_fish(p):
    outline = curve([(-.155, 0), (-.10, .062), (0, .078), (.10, .062), (.155, 0), (.10, -.062), (0, -.078), (-.10, -.062)], 5)
    p.plate(gloss('f4f1ec', .2), outline, .010, (0, .006, 0), (-90, 0, 0), edge=.004)
    p.plate(gloss('dff0ee', .2), outline * .84, .002, (0, .0112, 0), (-90, 0, 0))
    fried_fish(p)
    for i, x in enumerate((-.048, -.012, .024, .056)):
        slice_of_lemon(p, (x, .044 - .002 * i - .002 * (i == 0), .004 * (-1) ** i), (6, 30 * i, -8 + 6 * i), .0195)
    leaves(p, (.10, .014, .042), 4, .036)
    leaves(p, (-.108, .014, -.036), 4, .036, 30)
    for x, z in ((-.060, .052), (.030, -.054), (.062, .040)):
        p.ball(gloss('6f9a4a', .4), .005, (x, .016, z), 1, 8, 6)


@piece
def dish_mushroom_omelet(p):
    dish(p, .135)
    egg = gloss('f9d25a', .35)
    fold = curve([(-.098, 0), (-.086, .040), (-.040, .070), (.040, .070), (.086, .040), (.098, 0)], 5)
    p.plate(egg, fold, .022, (0, .020, .030), (-90, 0, 0), edge=.009)
    p.plate(gloss('f4c040', .35), fold * (.96, .92), .016, (0, .040, .026), (-84, 0, 0), edge=.007)
    for x, z, t in ((-.066, .040, 20), (-.022, .046, -10), (.024, .046, 14), (.066, .038, -24)):
        outline = np.array([(-.008, 0), (-.008, .012), (-.024, .014), (-.018, .030), (0, .036), (.018, .030), (.024, .014), (.008, .012), (.008, 0)]) * .9
        p.plate(gloss('e7d2b4', .5), curve(outline, 2), .007, (x, .030, z), (-58, t, 0), edge=.002)
    bits(p, [HERB], 12, .056, (0, .050, -.008), .0028, 0, 1)
    leaves(p, (.0, .048, -.006), 3, .036)


@piece
def dish_tomato_toast(p):
    board(p, .25, .19)
    outline = curve([(-.060, -.070), (.060, -.070), (.064, .020), (.078, .046), (.050, .074), (0, .070), (-.050, .074), (-.078, .046), (-.064, .020)], 4)
    p.plate(gloss('b9773a', .5), outline, .024, (0, .028, 0), (-90, 8, 0), edge=.004)
    p.plate(TOAST, outline * .91, .004, (0, .0405, 0), (-90, 8, 0), edge=.001)
    for i, (x, z) in enumerate(((-.030, -.030), (.032, -.034), (-.034, .030), (.030, .026))):
        at = (x, .044, z)
        p.lathe(gloss('dd4034', .2), [(0, 0), (.027, 0), (.028, .004), (.027, .009), (0, .009)], at, (3 * (-1) ** i, 0, 4), 22)
        p.lathe(gloss('f0705a', .25), [(.022, .0094), (0, .0098)], at, (3 * (-1) ** i, 0, 4), 20)
        for k in range(5):
            a = k * 1.2566 + i
            p.ball(gloss('f9dd9a', .3), .0032, (x + .013 * np.sin(a), .0545, z + .013 * np.cos(a)), .6, 8, 5)
    bits(p, [gloss('f7f1e8', .5)], 14, .052, (0, .056, 0), .0026, 0, 3)
    leaves(p, (0, .052, 0), 4, .040, 30)


@piece
def dish_noodle_soup(p):
    bowl(p, .108, .070, gloss('34568c', .25))
    surface(p, BROTH, .098, .056)
    noodles(p, NOODLE, .060, (-.018, .054, .010), .018, 9, .0042, 3)
    half_egg(p, (.050, .062, .030), (0, 30, 0), 1.05)
    for i, (x, z) in enumerate(((.040, -.038), (.060, -.018), (.020, -.054))):
        p.lathe(gloss('f0822e', .35), [(0, 0), (.015, 0), (.015, .006), (0, .007)], (x, .058 + .003 * i, z), (12, 30 * i, 0), 14)
    for x, z, t in ((-.050, -.044, 0), (-.030, -.062, 30)):
        p.leaf(HERB, .055, .026, (x, .056, z), (0, t, 0), 60, 20, 3)
    bits(p, [gloss('6cb353', .4)], 14, .074, (0, .061, 0), .0030, 0, 5, 'ball')
    for z in (0, .012):    # chopsticks
        p.rod(gloss('b03a5c', .3), (-.150, .082, -.040 + z), (.125, .078, -.078 + z * 1.6), .0042, .0028, around=8, caps='ab')


@piece
def dish_cheeseburger(p):
    turned_smooth(p, gloss('d98f45', .3), [(0, 0), (.060, 0), (.074, .008), (.076, .018), (.072, .022)], (0, 0, 0), around=36)
    salad_leaf(p, .083, .025)
    lump(p, gloss('7a4029', .5), (.078, .015, .078), (0, .040, 0), .04, 8, 2, dark=.62, around=36)
    square = np.array([(-.074, -.074), (.074, -.074), (.074, .074), (-.074, .074)])
    p.plate(CHEESE, square, .005, (0, .055, 0), (-90, 40, 0), edge=.001)
    for i in range(4):    # its corners hang down
        a = np.radians(45 + 90 * i - 40)
        x, z = np.cos(a), -np.sin(a)
        p.plate(CHEESE, [(-.020, 0), (.020, 0), (0, -.026)], .004, (.085 * x, .055, .085 * z), (14, np.degrees(np.arctan2(x, z)), 0), edge=.001)
    for x, z in ((-.034, .030), (.034, .028), (.0, -.040), (-.042, -.020), (.044, -.016)):
        p.lathe(gloss('dd4034', .2), [(0, 0), (.030, 0), (.031, .004), (.030, .008), (0, .008)], (x, .058, z), around=20)
    bun(p, .068, .052)
    p.rod(PALE, (0, .10, 0), (0, .168, 0), .002, around=6)
    p.plate(gloss(CORAL, .6), [(0, 0), (.034, .010), (0, .022)], .002, (.002, .140, 0), (0, 12, 0))


@piece
def dish_meat_sauce_spaghetti(p):
    dish(p, .140, rim='ea7762')
    noodles(p, NOODLE, .088, (0, .012, 0), .040, 15, .0048, 1)
    lump(p, gloss('b73a26', .25), (.050, .020, .050), (0, .054, 0), .07, 6, 4, dark=.7)
    for x, z in ((-.030, .018), (.028, .022), (.004, -.028), (.0, .0)):
        lump(p, gloss('86432c', .4), (.020, .019, .020), (x, .066 + .010 * (x == 0), z), .05, 6, int(abs(x) * 999), dark=.6, around=18, rings=10)
    bits(p, [gloss('fbf3dc', .6)], 18, .046, (0, .074, 0), .0026, .008, 2)
    leaves(p, (0, .094, 0), 4, .036)


@piece
def dish_macaroni_and_cheese(p):
    p.lathe(gloss(TEAL, .25), [(0, 0), (.080, 0), (.098, .012), (.104, .056), (.099, .056), (.092, .020)], (0, 0, 0), around=36)
    for side in (-1, 1):
        p.box(gloss(TEAL, .25), (.030, .012, .046), (side * .114, .048, 0), .005)
    surface(p, gloss('f8b93a', .25), .098, .046, .010)
    chance = np.random.default_rng(2)
    for i in range(44):
        r, a = np.sqrt((i + .5) / 44) * .088, i * 2.39996
        line = arc(.0120, 0, 180, 8)
        at = (r * np.sin(a), .054 + .010 * (1 - r / .09), r * np.cos(a))
        sweep(p, (gloss('fbd06a', .25), gloss('f7bd45', .25))[i % 2], line - (0, .004, 0), .0056, 8, at, (chance.uniform(-60, 60), chance.uniform(0, 360), 0))
    bits(p, [gloss('c9782a', .5), gloss('e0a050', .6)], 26, .080, (0, .070, 0), .0026, .004, 3)
    leaves(p, (.0, .072, 0), 3, .034)


@piece
def dish_bacon_and_eggs(p):
    dish(p, .142, rim='f6bf45')
    white = curve([(-.060, .006), (-.040, .042), (0, .034), (.036, .046), (.060, .004), (.036, -.038), (.002, -.030), (-.038, -.044)], 5)
    for x, z, t in ((-.046, -.034, 10), (.044, -.018, 70)):
        p.plate(gloss('f7f1e8', .25), white * .92, .007, (x, .014, z), (-90, t, 0), edge=.003)
        p.ball(gloss('f9a92a', .1), .020, (x, .017, z), .62, 20, 10)
    stripes = [(gloss('a83c33', .35), 3), (FAT, 2), (gloss('c5564a', .35), 3), (FAT, 1.4)]
    for z, t in ((.036, 84), (.066, 96)):
        wavy(p, stripes, .027, .150, (.002, .024, z), (-82, t, 0), .006, 3.4, .004)
    for x, z in ((-.100, .022), (-.094, .046)):
        p.ball(gloss('dd4034', .15), .013, (x, .022, z), 1, 14, 8)


@piece
def dish_fruit_salad(p):
    bowl(p, .100, .062, gloss('f5a5bc', .25))
    surface(p, gloss('f8cf8a', .15), .088, .050)
    chance = np.random.default_rng(6)
    for i in range(26):
        r, a = np.sqrt((i + .5) / 26) * .074, i * 2.39996
        at = np.array((r * np.sin(a), .056 + .028 * (1 - r / .078), r * np.cos(a)))
        kind = i % 5
        turn = tuple(chance.uniform(-30, 30, 3))
        if kind == 0:
            p.lathe(gloss('e2383f', .2), [(0, 0), (.010, .008), (.014, .020), (.008, .028), (0, .029)], at, (160, i * 50, 20), 14)
        elif kind == 1:
            p.lathe(gloss('8ccf4f', .2), [(0, 0), (.017, 0), (.018, .004), (.017, .007), (0, .007)], at, turn, 18)
            p.lathe(gloss('f4f7d8', .3), [(.006, .0074), (0, .0077)], at, turn, 12)
        elif kind == 2:
            p.ball(gloss('3f4a9c', .25), .0105, at, 1, 12, 8)
        elif kind == 3:
            p.box(gloss('f9b53a', .25), (.020, .017, .020), at, .003, turn)
        else:
            sweep(p, gloss('f58a3a', .25), arc(.014, 20, 160, 8) - (0, .006, 0), .0065 * np.sin(np.linspace(.4, np.pi - .4, 8)), 10, at, turn)
    leaves(p, (0, .090, 0), 4, .034)


@piece
def dish_rice_pudding(p):
    p.lathe(gloss('f7f1e8', .25), [(0, 0), (.062, 0), (.078, .050), (.074, .050), (.066, .030)], (0, 0, 0), around=40)
    for i in range(20):
        a = i * np.pi / 10
        p.rod(gloss('f7f1e8', .25), (.0625 * np.sin(a), .002, .0625 * np.cos(a)), (.078 * np.sin(a), .048, .078 * np.cos(a)), .0036, around=6)
    surface(p, gloss('fbf1da', .35), .074, .044, .010)
    grains(p, gloss('f7f1e8', .4), 46, (.064, .064), (0, .049, 0), (.0034, .0070), 4, .005)
    for x, z in ((-.018, .010), (.014, .020), (.004, -.016)):
        p.ball(gloss('c8283c', .12), .0135, (x, .064, z), 1, 16, 9)
        sweep(p, GREEN, [(x, .076, z), (x + .005, .090, z), (x + .012, .098, z)], .0016, 5)
    bits(p, [gloss('a4622e', .7)], 30, .060, (0, .0565, 0), .0016, .002, 7, 'ball')
    p.rod(gloss('9a5a30', .6), (.020, .055, -.040), (.066, .100, -.058), .0062, around=10, caps='ab')


@piece
def dish_chicken_curry(p):
    bowl(p, .112, .056, gloss('7d4a2f', .3))
    surface(p, gloss('e8952e', .12), .100, .046)
    lump(p, RICE, (.054, .034, .054), (-.040, .048, -.024), .03, 6, 3, dark=.88)
    grains(p, gloss('f7f1e8', .5), 34, (.046, .046), (-.040, .054, -.024), (.0036, .0070), 2, .030)
    for i, (x, z) in enumerate(((.030, .030), (.058, -.004), (.004, .056), (.036, -.042), (.066, .032))):
        lump(p, gloss('e9b26c', .25), (.019, .014, .016), (x, .053, z), .07, 5, i, dark=.7, around=16, rings=9)
    for x, z in ((.044, .056), (.020, .014), (.056, -.030), (-.030, .056)):
        p.box(gloss('f0662e', .25), (.014, .010, .014), (x, .056, z), .003, (10, x * 900, 0))
    bits(p, [gloss('6cb353', .4)], 10, .070, (.018, .055, .018), .0052, 0, 4, 'ball')
    leaves(p, (.024, .058, .0), 4, .036)
    sweep(p, gloss('cf2f28', .15), [(-.064, .078, .010), (-.040, .090, .004), (-.014, .084, -.006)], (.0055, .0070, .0015), 10)


@piece
def dish_fish_and_noodles(p):
    p.box(gloss('3b3350', .3), (.27, .012, .18), (0, .008, 0), .005)
    noodles(p, gloss('e9b065', .35), .062, (-.052, .014, 0), .034, 12, .0046, 5)
    flesh = gloss('f58d5c', .3)
    p.box(flesh, (.078, .032, .120), (.068, .032, 0), .010, (0, 8, 0))
    for i in range(5):
        z = -.044 + .022 * i
        sweep(p, gloss('fbd3b8', .4), [(.034 - z * .14, .0475, z), (.068 - z * .14, .049, z + .008), (.102 - z * .14, .0475, z)], .0024, 6)
    slice_of_lemon(p, (.070, .049, .010), (8, 0, 6), .020)
    bits(p, [gloss('f7f1e8', .5), gloss('3a2c30', .5)], 22, .050, (-.052, .050, 0), .0022, .010, 2, 'ball')
    for x, z, t in ((-.100, .058, 0), (-.006, .066, 40)):
        p.leaf(HERB, .044, .022, (x, .014, z), (0, t, 0), 74, 14, 3)
    leaves(p, (-.052, .056, 0), 3, .034)


@piece
def dish_mushroom_risotto(p):
    dish(p, .142, gloss('e9d9c6', .3), '9a6442')
    lump(p, gloss('ecd49c', .4), (.094, .026, .094), (0, .016, 0), .03, 4, 4, dark=.84, around=30)
    grains(p, None, 70, (.084, .084), (0, .020, 0), (.0040, .0078), 7, .024, [gloss('f6e5bb', .4), gloss('efd9a4', .4)])
    for i, (x, z) in enumerate(((-.040, .020), (.034, .030), (.0, -.034), (.046, -.014), (-.038, -.030), (.0, .052))):
        outline = np.array([(-.008, 0), (-.008, .012), (-.024, .014), (-.018, .030), (0, .036), (.018, .030), (.024, .014), (.008, .012), (.008, 0)])
        p.plate(gloss(('b98552', 'a8744a')[i % 2], .4), curve(outline, 2), .008, (x, .041, z + .014), (-68, i * 50, 0), edge=.002)
    for i in range(5):    # curls of cheese
        sweep(p, gloss('fbe9b4', .5), arc(.012, 0, 230, 10), .0034, 6, (.050 * np.sin(i * 1.3), .050, .050 * np.cos(i * 1.3)), (70, i * 70, 0), flat=2.4)
    leaves(p, (.0, .046, .006), 4, .040)


@piece
def dish_pancakes(p):
    dish(p, .130, rim='f5a5bc')
    chance = np.random.default_rng(3)
    for i in range(5):
        x, z = chance.uniform(-.006, .006, 2)
        r = .086 - .002 * i
        p.lathe(gloss('f5d79a', .6), [(r * .94, 0), (r, .005), (r, .010)], (x, .012 + .0165 * i, z), around=34)
        p.lathe(gloss('cf8a3c', .4), [(r, .010), (r * .95, .0155), (r * .6, .0165), (0, .0165)], (x, .012 + .0165 * i, z), around=34)
    syrup = gloss('a8561c', .08)
    a = np.linspace(0, 2 * np.pi, 61)[:-1]
    p.plate(syrup, np.stack([np.cos(a), np.sin(a)], 1) * (.058 + .012 * np.sin(5 * a) + .006 * np.sin(8 * a))[:, None], .005, (0, .0965, 0), (-90, 0, 0), edge=.002)
    for turn, long in ((20, .050), (95, .034), (200, .044), (310, .056)):
        b = np.radians(turn)
        x, z = np.sin(b), np.cos(b)
        sweep(p, syrup, [(.050 * x, .0965, .050 * z), (.078 * x, .096, .078 * z), (.087 * x, .088, .087 * z), (.0875 * x, .092 - long, .0875 * z)], (.009, .009, .0075, .0095), 8, flat=.6)
    p.box(gloss('fbe08a', .3), (.036, .014, .036), (0, .1065, 0), .004, (0, 24, 0))
    for x, z in ((.052, .020), (.044, .044), (-.052, .030)):
        p.ball(gloss('3f4a9c', .25), .0095, (x, .106, z), 1, 14, 8)


@piece
def dish_vegetable_stew(p):
    pot = gloss(CORAL, .25)
    p.lathe(pot, [(0, 0), (.088, 0), (.100, .010), (.104, .074), (.108, .078), (.099, .079), (.094, .060)], (0, 0, 0), around=38)
    for side in (-1, 1):
        sweep(p, pot, [(side * .100, .060, -.026), (side * .134, .064, -.016), (side * .134, .064, .016), (side * .100, .060, .026)], .0085, 10)
    surface(p, gloss('d8692c', .12), .098, .066)
    chance = np.random.default_rng(1)
    for i in range(28):
        r, a = np.sqrt((i + .5) / 28) * .082, i * 2.39996
        at = (r * np.sin(a), .069 + .006 * (1 - r / .09), r * np.cos(a))
        turn = tuple(chance.uniform(-26, 26, 3))
        kind = i % 4
        if kind == 0:
            p.lathe(gloss('f0822e', .3), [(0, 0), (.015, 0), (.015, .010), (0, .011)], at, turn, 14)
        elif kind == 1:
            p.box(gloss('f3dc9a', .5), (.022, .018, .020), at, .005, turn)
        elif kind == 2:
            p.ball(gloss('7cc05a', .3), .0085, at, 1, 12, 7)
            p.ball(gloss('7cc05a', .3), .0085, np.array(at) + (.014, .001, .006), 1, 12, 7)
        else:
            p.lathe(gloss('5f9450', .4), [(0, 0), (.015, 0), (.016, .004), (.015, .008), (0, .008)], at, turn, 16)
            p.lathe(gloss('d9eaa8', .4), [(.0125, .0084), (0, .0088)], at, turn, 14)
    leaves(p, (0, .080, 0), 4, .040)


@piece
def dish_steak_with_pepper(p):
    p.box(gloss('4a4460', .5), (.27, .014, .19), (0, .008, 0), .006)
    line = curve([(-.090, -.022), (-.050, -.058), (.050, -.054), (.092, -.012), (.074, .044), (.010, .050), (-.060, .056), (-.094, .024)], 5)
    p.plate(gloss('7c3f2a', .3), line, .030, (-.016, .030, .0), (-90, 0, 0), edge=.010)
    for i in range(5):     # from the grill
        x = -.066 + .026 * i
        p.strokes(gloss('3f2018', .4), [[(x - .018, -.032), (x + .018, .034)]], (-.016, .0456, 0), .0062, turn=(-90, 0, 0))
    bits(p, [gloss('2f2630', .5), gloss('5b4038', .5), gloss('a8433a', .4)], 30, .062, (-.016, .0475, 0), .0034, 0, 2, 'ball')
    p.box(gloss('fbe08a', .25), (.026, .010, .026), (-.010, .053, .002), .004, (0, 30, 0))
    for x, z, r in ((.098, -.036, .017), (.104, .006, .016), (.096, .044, .017)):
        p.ball(gloss('dd4034', .15), r, (x, .015 + r * .9, z), .92, 16, 9)
    leaves(p, (.070, .018, .064), 4, .036)


@piece
def dish_ham_sandwich(p):
    board(p, .26, .17, gloss('93d2bf', .5))
    three = np.array([(-.080, -.040), (.080, -.040), (0, .060)])
    for x, turn, z in ((-.030, 12, -.012), (.050, -26, .030)):
        y = .014
        for look, high, more in ((TOAST, .016, 0), (gloss('7cc05a', .4), .005, .007), (gloss('f0938c', .3), .009, .004), (CHEESE, .005, .006), (gloss('dd4034', .2), .006, .001), (TOAST, .016, 0)):
            p.plate(look, curve(three * (1 + more * 12), 1), high, (x, y + high / 2, z), (-90, turn, 0), edge=.002)
            y += high
        p.rod(PALE, (x, y - .02, z), (x, y + .040, z), .0018, around=6)
        p.ball(gloss('8aa843', .2), .0095, (x, y + .008, z), 1.1, 12, 8)


@piece
def dish_paella(p):
    p.lathe(gloss('56527e', .3), [(0, 0), (.120, 0), (.140, .026), (.135, .026), (.118, .006)], (0, 0, 0), around=40)
    for side in (-1, 1):
        sweep(p, gloss('d8433f', .3), [(side * .136, .022, -.028), (side * .164, .030, -.018), (side * .164, .030, .018), (side * .136, .022, .028)], .0058, 8)
    surface(p, gloss('f2b32e', .4), .131, .020, .006)
    grains(p, None, 90, (.122, .122), (0, .024, 0), (.0040, .0078), 4, .004, [gloss('f8c545', .45), gloss('f5b533', .45)])
    for i in range(6):
        a = np.radians(i * 60 + 8)
        shrimp(p, (.078 * np.sin(a), .036, .078 * np.cos(a)), (-80, i * 60 + 8, 0), .72)
    for i in range(5):     # mussels
        a = np.radians(i * 72 + 40)
        x, z = .036 * np.sin(a), .036 * np.cos(a)
        for lift in (10, 44):
            p.leaf(gloss('2f3050', .15), .036, .024, (x, .028, z), (0, i * 72 + 40, 0), 86 - lift, 20, 4)
        p.ball(gloss('f4a04a', .25), .0065, (x * 1.3, .034, z * 1.3), .7, 10, 6)
    for i in range(3):
        a = np.radians(i * 120 + 30)
        slice_of_lemon(p, (.108 * np.sin(a), .030, .108 * np.cos(a)), (50, i * 120 + 30, 0), .020)
    bits(p, [gloss('6cb353', .35), gloss('d8433f', .3)], 22, .110, (0, .031, 0), .0046, 0, 3, 'ball')


@piece
def dish_cheesecake(p):
    dish(p, .115, rim='9a83e2')
    outline = [(0, .105)] + [(.118 * np.sin(a), .105 - .118 * 1.62 * np.cos(a)) for a in np.radians(np.linspace(-30, 30, 11))]
    outline = np.array(outline) * .9
    for look, y, high, more in ((gloss('b9773a', .8), .018, .014, 1), (gloss('fbeccb', .4), .046, .042, .985), (gloss('c8283c', .1), .070, .007, 1.01)):
        p.plate(look, outline * more, high, (0, y, 0), (-90, -42, 0), edge=.002)
    for t, n in ((-.012, 0), (-.050, 1), (-.050, -1)):
        a = np.radians(-42)
        x, y = n * .026, t
        at = np.array((x * np.cos(a) - y * np.sin(a) * 1, .080, -x * np.sin(a) - y * np.cos(a)))
        p.lathe(gloss('e2383f', .2), [(0, 0), (.011, .008), (.015, .020), (.009, .028), (0, .029)], at + (0, .018, 0), (176, 0, 8 * n), 16)
        p.leaf(GREEN, .016, .010, at + (0, .018, 0), (0, 90, 0), 80, 10, 3)
        p.leaf(GREEN, .016, .010, at + (0, .018, 0), (0, 230, 0), 80, 10, 3)


@piece
def dish_stuffed_mushrooms(p):
    p.box(gloss('f4f1ec', .2), (.25, .010, .18), (0, .007, 0), .004)
    p.box(gloss(TEAL, .3), (.23, .002, .16), (0, .012, 0), .001)
    for i, (x, z) in enumerate(((-.070, -.034), (0, -.040), (.070, -.034), (-.038, .034), (.036, .036))):
        turned_smooth(p, gloss('b5875e', .45), [(0, 0), (.020, .001), (.033, .012), (.035, .026), (.030, .029)], (x, .012, z), around=24)
        lump(p, gloss('f6d48a', .35), (.029, .016, .029), (x, .040, z), .08, 6, i, dark=.75, around=20, rings=10)
        bits(p, [gloss('6cb353', .4), gloss('d8433f', .3), gloss('c9782a', .5)], 11, .020, (x, .054, z), .0030, .004, i)
    leaves(p, (.098, .014, .044), 4, .036)
    leaves(p, (-.098, .014, .050), 4, .036)


@piece
def dish_carbonara(p):
    bowl(p, .122, .040, gloss('f6bf45', .25))
    noodles(p, gloss('f8e0a0', .3), .084, (0, .030, 0), .040, 15, .0050, 8)
    chance = np.random.default_rng(4)
    for i in range(14):
        r, a = np.sqrt((i + .5) / 14) * .070, i * 2.39996
        p.box(gloss(('b8433d', 'd2695c')[i % 2], .35), (.018, .007, .011), (r * np.sin(a), .074 - r * .30, r * np.cos(a)), .002, tuple(chance.uniform(-30, 30, 3)))
    p.ball(gloss('f9a92a', .08), .021, (0, .078, 0), .72, 22, 12)
    bits(p, [gloss('2f2630', .6)], 26, .080, (0, .064, 0), .0018, .014, 5, 'ball')
    bits(p, [gloss('fbf3dc', .6)], 18, .074, (0, .066, 0), .0028, .010, 6)
    leaves(p, (.040, .066, .036), 3, .032)


def nigiri(p, at, turn, topping, lines):
    x, y, z = at
    c, s = np.cos(np.radians(turn)), np.sin(np.radians(turn))
    place = lambda u, v, w: (x + u * c + w * s, y + v, z - u * s + w * c)
    p.box(RICE, (.036, .024, .066), place(0, .012, 0), .010, (0, turn, 0))
    p.box(topping, (.040, .012, .078), place(0, .029, 0), .006, (0, turn, 0))
    for i in range(4):
        p.rod(lines, place(-.017, .0352, -.022 + .016 * i), place(.017, .0352, -.012 + .016 * i), .0016, around=5)


@piece
def dish_sushi(p):
    for x in (-.080, .080):
        p.box(PALE, (.020, .020, .150), (x, .010, 0), .003)
    p.box(PALE, (.27, .014, .175), (0, .027, 0), .004)
    nigiri(p, (-.092, .034, -.020), 14, gloss('f58d5c', .25), gloss('fbd3b8', .4))
    nigiri(p, (-.038, .034, -.028), 14, gloss('d8433f', .25), gloss('ee8a7c', .4))
    nigiri(p, (.016, .034, -.036), 14, gloss('f9d25a', .3), gloss('3a4a34', .6))
    for i, (x, z, inside) in enumerate(((.078, -.040, 'f58d5c'), (.104, .004, '8ccf4f'), (.058, .012, 'f9c740'), (.084, .050, 'd8433f'))):
        p.lathe(gloss('2f4436', .6), [(.021, 0), (.022, .003), (.022, .027), (.021, .030)], (x, .034, z), around=22)
        p.lathe(RICE, [(.0205, .029), (.0195, .031), (0, .031)], (x, .034, z), around=22)
        p.lathe(gloss(inside, .25), [(.0085, .0305), (.0080, .033), (0, .0335)], (x, .034, z), around=14)
    lump(p, gloss('9cc85a', .6), (.012, .010, .012), (-.060, .042, .058), .10, 5, 2, around=14, rings=8)
    for i in range(4):
        p.leaf(gloss('f8a9a0', .4), .026, .022, (-.020, .034, .058), (0, i * 60, 0), 74 - 10 * i, 20, 3)
    for z in (0, .012):
        p.rod(gloss('3b3350', .3), (-.110, .050, .074 + z), (.130, .044, .082 + z), .0042, .0026, around=8, caps='ab')


# ---- the cuisines

@piece
def cuisine_carnivoros(p):
    """Meat Lovers: what is on the grill on Sundays."""
    p.lathe(gloss('4a4460', .4), [(0, 0), (.100, 0), (.128, .026), (.124, .028)], (0, 0, 0), around=36)
    surface(p, gloss('ff8a4a', .8), .120, .020)
    for i in range(9):
        x = -.104 + .026 * i
        z = np.sqrt(.124 ** 2 - x ** 2)
        p.rod(CHROME, (x, .034, -z), (x, .034, z), .0034, around=6)
    steak(p, (-.018, .052, -.022), (-90, 16, 0), .86, gloss('a8452f', .3))
    for i, (x, z) in enumerate(((.054, .052), (.020, .074))):
        line = np.stack([x + np.linspace(-.052, .052, 10) * .8, .052 + 0 * np.linspace(0, 1, 10), z - np.linspace(-.052, .052, 10) * .55], 1)
        sweep(p, gloss('b5583c', .25), line, .016 * np.sin(np.linspace(.4, np.pi - .4, 10)) ** .4, 14)
    sweep(p, CRISP, np.array([(-.090, .052, .060), (-.066, .056, .048), (-.036, .060, .030)]) + (0, 0, .026), (.010, .024, .018), 14)
    p.rod(BONE, (-.088, .052, .086), (-.112, .050, .098), .006, around=8, caps='ab')


@piece
def cuisine_veggies(p):
    """Green Thumbs: a basket from the garden."""
    wicker = gloss('c98f52', .8)
    for i in range(6):
        p.ring((wicker, gloss('b57c42', .8))[i % 2], .082 + .004 * i, .0072, (0, .008 + .0115 * i, 0), around=34, sides=6)
    p.lathe(gloss('8a5a30', .9), [(0, .004), (.082, .004), (.100, .070)], (0, 0, 0), around=30)
    a = np.linspace(0, np.pi, 20)
    sweep(p, wicker, np.stack([.100 * np.cos(a), .066 + .110 * np.sin(a), -.028 + 0 * a], 1), .0062, 8)
    turned_smooth(p, gloss('e2463c', .15), [(0, .004), (.030, 0), (.044, .030), (.030, .062), (0, .058)], (-.040, .056, .036))
    leaves(p, (-.040, .114, .036), 5, .030)
    t = np.linspace(0, 1, 10)
    for x, lean in ((.030, .030), (.056, .060)):
        sweep(p, gloss('f0822e', .35), np.stack([x + lean * t, .050 + .090 * t, .040 - .030 * t], 1), np.interp(t, (0, .5, 1), (.008, .018, .020)), 14)
        for k in range(4):
            p.leaf(GREEN, .060, .020, (x + lean, .138, .012), (0, k * 90, 0), 22, 34, 3)
    for x, y, z, r in ((.0, .096, -.010, .036), (-.030, .104, -.030, .030), (.026, .110, -.034, .030), (0, .124, -.024, .028)):
        lump(p, gloss('5fa04e', .7), (r, r * .9, r), (x, y, z), .14, 9, int(r * 1000), dark=.6, around=22, rings=12)
    lump(p, gloss('6b3f8c', .2), (.024, .024, .046), (.006, .078, .062), .02, 2, 1, (0, 70, 0))


@piece
def cuisine_pastalovers(p):
    """Pasta People: a fork that has won."""
    dish(p, .130, rim='ea7762')
    noodles(p, NOODLE, .084, (0, .012, 0), .024, 12, .0052, 4)
    for i in range(9):     # rolled up
        a = np.linspace(0, 2 * np.pi, 22)
        r = .030 * np.sin(np.pi * (i + 1.3) / 11) + .006
        sweep(p, NOODLE, np.stack([r * np.cos(a), .044 + .0088 * i + .003 * np.sin(a), r * np.sin(a)], 1), .0058, 7)
    p.rod(CHROME, (0, .110, 0), (.003, .165, -.006), .0050, .0062, around=10)
    p.rod(gloss(CORAL, .3), (.003, .160, -.006), (.006, .228, -.014), .0085, .0110, around=14, caps='ab')
    for x in (-.012, -.004, .004, .012):
        p.rod(CHROME, (x, .112, 0), (x, .050, 0), .0022, around=6)
    p.box(CHROME, (.030, .012, .006), (0, .114, 0), .0025)
    for i, (x, z) in enumerate(((.060, .046), (-.058, .050), (.070, -.030))):
        lump(p, gloss('86432c', .4), (.020, .019, .020), (x, .040, z), .05, 6, i, dark=.6, around=18, rings=10)
    bits(p, [SAUCE], 10, .070, (0, .046, 0), .006, 0, 2, 'ball')
    leaves(p, (.036, .044, .060), 3, .034)


@piece
def cuisine_pasioncupcake(p):
    """Cupcake Hearts."""
    paper = gloss('f07f9c', .7)
    for i in range(24):
        b = i * np.pi / 12
        p.rod((paper, gloss('f7f1e8', .7))[i % 2], (.048 * np.sin(b), 0, .048 * np.cos(b)), (.066 * np.sin(b), .062, .066 * np.cos(b)), .0075, .0095, around=6)
    p.lathe(gloss('8a4f30', .7), [(0, .002), (.048, .002), (.064, .060), (.060, .068), (0, .068)], (0, 0, 0), around=28)
    for r, y, thick in ((.050, .076, .021), (.038, .098, .019), (.024, .118, .017)):
        t = np.linspace(0, 2 * np.pi, 30)
        sweep(p, gloss('fbd3de', .35), np.stack([r * np.cos(t), y + .004 * t, r * np.sin(t)], 1), thick, 12)
    turned_smooth(p, gloss('fbd3de', .35), [(.022, 0), (.016, .014), (.004, .026), (0, .028)], (0, .128, 0))
    p.ball(gloss('d22b40', .1), .019, (0, .166, 0), 1, 20, 12)
    sweep(p, GREEN, [(0, .182, 0), (.006, .204, 0), (.020, .216, 0)], .0022, 6)
    chance = np.random.default_rng(2)
    for i in range(34):    # sprinkles
        b, k = chance.uniform(0, 6.28), i % 3
        r, y = ((.062, .088), (.048, .110), (.034, .130))[k]
        way = chance.normal(0, .003, 3)
        at = np.array([r * np.sin(b), y, r * np.cos(b)])
        p.rod(gloss((TEAL, SUN, CORAL, VIOLET, SKY)[i % 5], .3), at - way, at + way, .0022, around=5, caps='ab')


@piece
def cuisine_healthies(p):
    """Light Lunch: everything in it crunches."""
    bowl(p, .110, .062, PALE, gloss('e9c79a', .5))
    for i in range(26):
        r, b = np.sqrt((i + .5) / 26) * .080, i * 137.5
        x, z = r * np.sin(np.radians(b)), r * np.cos(np.radians(b))
        p.leaf(gloss(('7cc05a', '9bd06a', '5fa04e', 'a5507c')[i % 4], .45), .062, .046, (x * .8, .050 + .024 * (1 - r / .085), z * .8), (0, b, 0), 40 + 36 * r / .08, 34, 4)
    half_egg(p, (.030, .100, .040), (22, 20, 0), 1.1)
    for x, y, z in ((-.044, .094, .040), (.062, .086, -.006), (-.010, .108, -.010)):
        p.ball(gloss('e2383f', .15), .0155, (x, y, z), 1, 16, 9)
    for i, (x, y, z) in enumerate(((-.010, .096, .062), (.004, .102, .026), (-.058, .092, -.002), (.040, .098, -.034))):
        p.lathe(gloss('4f9a4e', .4), [(0, 0), (.019, 0), (.020, .0025), (.019, .005), (0, .005)], (x, y, z), (30, i * 70, 10), 20)
        p.lathe(gloss('dff0b8', .35), [(.0165, .0054), (0, .0058)], (x, y, z), (30, i * 70, 10), 18)


@piece
def cuisine_creativos(p):
    """Mad Spoons: dinner as an experiment."""
    p.lathe(gloss('cfe9f7', .08), [(0, 0), (.058, 0), (.064, .008), (.030, .084), (.020, .098), (.020, .128), (.024, .132)], (0, 0, 0), around=30)
    p.lathe(gloss('9a5fd0', .1), [(.0585, .004), (.0648, .009), (.0435, .052)], (0, 0, 0), around=30)
    for x, y, z, r in ((0, .150, 0, .026), (.026, .142, .010, .018), (-.024, .146, .010, .019), (.010, .172, .006, .018), (-.016, .176, -.004, .014), (.034, .164, -.004, .011), (.006, .198, .004, .010)):
        p.ball(gloss('c9a6f0', .3), r, (x, y, z), 1, 18, 10)
    sweep(p, CHROME, [(.150, .040, .050), (.110, .022, .050), (.084, .016, .050)], .0048, 8)
    p.ball(CHROME, .026, (.066, .016, .050), .36, 20, 8, deep=.8)
    for i in range(9):
        r, b = .014 * np.sqrt(i / 5), i * 2.4
        p.ball(gloss((CORAL, SUN, 'f07f9c')[i % 3], .05), .0072, (.066 + r * np.sin(b), .028 + (.006 if i < 3 else 0), .050 + r * np.cos(b)), 1, 12, 7)
    for i, (x, tone) in enumerate(((-.100, CORAL), (-.078, LEAF))):
        p.rod(gloss(tone, .1), (x, .008, .030 + .012 * i), (x - .008, .060, .026 + .012 * i), .0085, around=12, caps='ab')
        p.rod(gloss('e3f0f4', .06), (x - .008, .060, .026 + .012 * i), (x - .013, .094, .0235 + .012 * i), .0085, around=12, caps='')
        p.ring(gloss('e3f0f4', .06), .0095, .0016, (x - .013, .094, .0235 + .012 * i), (0, 0, 9), 14, 5)
    p.box(PALE, (.060, .012, .044), (-.092, .006, .036), .003)
