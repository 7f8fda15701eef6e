"""What is in the pantry, each named as its text. They are photographed for the pantry, the market and the recipes' covers."""
from dataclasses import replace

import numpy as np
from catalogue import piece
from edible import arc, board, bowl, dish, grains, grid, lump, soft_normals, sprig, sweep, turned_smooth, wavy
from forms import curve, disc, outward, rectangle, unit
from looks import CHROME, CORAL, DARK_WOOD, INK, PALE, SKY, TEAL, WHITE, WOOD, gloss

FAT, RAW, ROAST, BONE, GOLD = gloss('fbe6d2', .45), gloss('cf4f4b', .4), gloss('a8623a', .35), replace(gloss('f3e3c6', .5), even=True), gloss('f0b83f', .2)
GREEN, STALK = gloss('5aa457', .5), gloss('7a5a3a', .7)


# ---- beef

def steak(p, at=(0, 0, 0), turn=(0, 0, 0), size=1., meat=RAW):
    line = curve([(-.10, -.03), (-.05, -.075), (.05, -.07), (.105, -.02), (.085, .05), (.02, .055), (-.05, .075), (-.105, .04)], 5) * size
    p.plate(FAT, line * 1.07, .030 * size, at, turn, edge=.010 * size)
    front = np.array(at) + (0, 0, .0015)
    p.plate(meat, line * .93, .031 * size, front, turn, edge=.006 * size)
    for x, y, long, lean in ((-.045, -.02, .05, 20), (-.01, .025, .045, -15), (.03, -.03, .04, 35), (-.055, .035, .03, -40)):
        a = np.radians(lean)
        way = np.array([np.cos(a), np.sin(a)]) * long / 2 * size
        middle = np.array([x, y]) * size
        p.strokes(FAT, [[middle - way, middle, middle + way]], front + (0, 0, .0162 * size), .004 * size)
    p.ring(BONE, .017 * size, .007 * size, front + np.array((.055, .018, .015)) * size, (90, 0, 0), 14, 6)


@piece
def ingredient_patient_beef(p):
    steak(p)
    p.spot('grip', (0, 0, 0))


@piece
def ingredient_minced_opinion(p):
    p.box(gloss('f4f1ec', .5), (.24, .022, .17), (0, .011, 0), .008)
    grains(p, None, 85, (.095, .060), (0, .026, 0), (.0085, .020), 4, .060, [gloss('d85f58', .4), gloss('c74a47', .4), gloss('e88478', .4)])


@piece
def ingredient_sunday_roast(p):
    board(p)
    lump(p, ROAST, (.105, .058, .062), (0, .070, 0), .05, 4, 3, dark=.6)
    for x in (-.062, -.022, .020, .060):
        r = .062 * np.sqrt(1 - (x / .112) ** 2) + .001
        p.ring(BONE, r, .0028, (x, .070, 0), (0, 0, 90), 24, 5)
    sprig(p, (.03, .124, .01), size=.06)


@piece
def ingredient_beef_with_a_diploma(p):
    dish(p, .125)
    p.lathe(gloss('8d3f35', .35), [(.055, 0), (.064, .012), (.064, .050), (.054, .062), (0, .066)], (-.02, .012, 0), around=24)
    p.lathe(gloss('5c2e27', .4), [(.0645, .020), (.0665, .030), (.0645, .040)], (-.02, .012, 0), around=24)
    p.box(INK, (.094, .006, .094), (-.02, .092, 0), .002, (4, 30, -5))       # a doctor's hat
    p.lathe(INK, [(.034, 0), (.034, .018)], (-.02, .074, 0), around=16)
    sweep(p, GOLD, [(-.02, .096, 0), (.03, .097, .03), (.036, .080, .036), (.036, .064, .036)], .0028, 6)
    p.rod(BONE, (.035, .030, .070), (.100, .030, .035), .013, around=12, caps='ab')
    p.rod(gloss(CORAL), (.062, .030, .0555), (.073, .030, .0495), .0145, around=12, caps='ab')


# ---- pork

@piece
def ingredient_cheerful_bacon(p):
    stripes = [(gloss('b8433d', .35), 3), (FAT, 2), (gloss('cf5a4f', .35), 3), (FAT, 1.5), (gloss('b8433d', .35), 1.5)]
    wavy(p, stripes, .070, .24, (-.034, .12, 0), (0, 12, 7), .012)
    wavy(p, stripes[::-1], .070, .22, (.044, .11, .02), (0, -10, -9), .012, 2.6)
    p.spot('grip', (.01, .12, .01))


@piece
def ingredient_quiet_ham(p):
    lump(p, gloss('ea948c', .35), (.085, .075, .070), (0, .075, 0), .03, 3, 2, dark=.85)
    p.lathe(FAT, [(.001, .0), (.058, 0), (.060, .004), (.052, .009), (0, .011)], (-.055, .075, .030), (0, -60, -90), 24)
    p.lathe(gloss('f2aaa0', .35), [(.048, .0095), (.048, .011), (0, .013)], (-.055, .075, .030), (0, -60, -90), 24)
    p.rod(BONE, (.06, .10, -.01), (.135, .135, -.03), .013, .011, around=10)
    for s in (-1, 1):
        p.ball(BONE, .016, (.140, .137 + .011 * s, -.032), 1, 10, 6)
    p.spot('grip', (.04, .08, .01))


@piece
def ingredient_long_distance_sausage(p):
    casing = gloss('b5583c', .3)
    for i in range(4):   # links of one chain, going round
        a0 = 200 - 88 * i
        line = arc(.085, a0, a0 - 74, 12)
        sweep(p, casing, line + (0, .10, .006 * i), .026 * np.sin(np.linspace(.35, np.pi - .35, 12)) ** .35, 14)
    for i in range(3):
        a = np.radians(200 - 81 - 88 * i)
        p.ball(BONE, .008, (.085 * np.cos(a), .10 + .085 * np.sin(a), .006 * i + .004), 1, 8, 5)
    p.spot('grip', (0, .10, .01))


@piece
def ingredient_the_duke_of_pork(p):
    for x in (-.062, -.021, .021, .062):   # a rack with its bones, in a ruff
        p.rod(BONE, (x, .08, -.01), (x * 1.12, .185, -.02), .008, around=8)
        p.lathe(replace(gloss('f7f1e8', .8), even=True), [(.008, 0), (.015, .010), (.008, .018), (.014, .026), (0, .028)], (x * 1.12, .178, -.02), around=12)
    lump(p, gloss('c87a55', .35), (.098, .052, .050), (0, .062, 0), .04, 5, 8, dark=.65)
    p.lathe(gloss('f4d9c0', .4), [(.040, 0), (.040, .004), (0, .006)], (0, .058, .046), (90, 0, 0), 22)
    p.lathe(gloss('e79c8c', .4), [(.033, .0045), (.033, .006), (0, .008)], (0, .058, .046), (90, 0, 0), 22)
    dish(p, .135, rim='9a83e2')


# ---- chicken

SKIN, CRISP = gloss('e9bd94', .4), gloss('cf8a3e', .3)


def chicken(p, skin, at=(0, 0, 0)):
    x, y, z = at
    lump(p, skin, (.068, .056, .085), (x, y + .056, z), .03, 3, 5, dark=.72)
    for side in (-1, 1):
        sweep(p, skin, np.array([(.045, .035, -.02), (.062, .050, .035), (.050, .058, .080), (.038, .060, .100)]) * (side, 1, 1) + at, (.022, .032, .022, .011), 14)
        p.rod(BONE, (x + side * .038, y + .060, z + .098), (x + side * .032, y + .066, z + .125), .008, around=8)
        for up in (-1, 1):
            p.ball(BONE, .0095, (x + side * (.031 + .006 * up), y + .067, z + .128), 1, 8, 5)
        sweep(p, skin, np.array([(.055, .075, -.045), (.078, .068, -.015), (.070, .060, .012)]) * (side, 1, 1) + at, (.013, .019, .010), 10)


@piece
def ingredient_everyday_chicken(p):
    chicken(p, SKIN)
    p.spot('grip', (0, .06, .03))


@piece
def ingredient_hopeful_drumstick(p):
    sweep(p, CRISP, [(0, 0, 0), (.006, .03, 0), (.010, .065, 0), (.006, .105, 0), (0, .145, 0)], (.020, .044, .050, .034, .013), 20)
    p.rod(BONE, (0, .14, 0), (-.004, .185, 0), .010, around=10)
    for side in (-1, 1):
        p.ball(BONE, .013, (-.004 + side * .010, .190, 0), 1, 10, 6)
    p.spot('grip', (.01, .09, 0))


@piece
def ingredient_sunday_chicken(p):
    dish(p, .165, rim='ea7762')
    chicken(p, CRISP, (0, .012, -.02))
    for x, z, t in ((-.115, .045, 10), (.112, .050, -20), (-.105, -.035, 40)):
        p.lathe(gloss('f8d94e', .35), [(0, 0), (.024, 0), (.026, .005), (.024, .010), (0, .010)], (x, .018, z), (14, t, 0), 18)
    sprig(p, (.105, .016, -.02), size=.055)
    sprig(p, (0, .016, .125), size=.045)


@piece
def ingredient_chicken_that_saw_paris(p):
    chicken(p, gloss('dba062', .3))
    p.lathe(gloss('2f3f78', .8), [(.030, 0), (.052, .012), (.050, .022), (.020, .030), (0, .031)], (.012, .106, .010), (14, 0, -14), 22)
    p.rod(gloss('2f3f78', .8), (.019, .134, .017), (.023, .147, .020), .004, around=6)
    sweep(p, gloss(CORAL, .9), np.array([(np.cos(a) * .064, .056 + .052 * np.sin(a), .052 - .006 * np.sin(a)) for a in np.linspace(0, 2 * np.pi, 25)]), .0085, 8, stripes=['ea7762', 'ea7762', 'f7f1e8', 'f7f1e8'])
    p.spot('grip', (0, .07, .03))


# ---- fish

def whole_fish(p, long, high, back, belly, y, fin):
    t = np.linspace(0, 1, 17)
    r = high / 2 * np.interp(t, (0, .06, .22, .45, .72, .92, 1), (.12, .46, .90, 1, .64, .26, .20))
    a = np.linspace(0, 2 * np.pi, 25)
    points, normals, colours = [], [], []
    for i in range(len(t)):
        ring = np.stack([0 * a, np.cos(a), .46 * np.sin(a)], 1)
        points.append(np.array([(t[i] - .5) * long, y, 0]) + ring * r[i])
        normals.append(np.stack([0 * a - .12, .46 * np.cos(a), np.sin(a)], 1))
        mix = np.clip(.5 + 1.6 * (np.cos(a) - .12), 0, 1)[:, None]
        colours.append(mix * back.rgb() + (1 - mix) * belly.rgb())
    points, normals = np.concatenate(points), unit(np.concatenate(normals))
    p.add(back, points, normals, outward(points, normals, grid(len(t), 25)), colour=np.concatenate(colours))
    end = long / 2
    tail = curve([(end * .92, 0), (end * 1.14, high * .30), (end * 1.30, high * .56), (end * 1.20, 0), (end * 1.30, -high * .56), (end * 1.14, -high * .30)], 3)
    p.plate(fin, tail, .006, (0, y, 0), edge=.002)
    p.plate(fin, curve([(-.10 * long, high * .42), (.02 * long, high * .72), (.16 * long, high * .40)], 4), .006, (0, y, 0), edge=.001)
    p.plate(fin, curve([(-.04 * long, -high * .10), (.10 * long, -high * .30), (.12 * long, -high * .02)], 4), .004, (0, y, high * .235), (0, 12, 0), edge=.001)
    eye = np.array([-.375 * long, y + high * .10, 0])
    for side in (-1, 1):
        p.ball(gloss('f7f1e8', .2), high * .085, eye + (0, 0, side * high * .145), 1, 12, 7, deep=.6)
        p.ball(INK, high * .050, eye + (-.001, 0, side * high * .172), 1, 10, 6, deep=.6)


@piece
def ingredient_punctual_sardine(p):
    """Three in a tin, in a row."""
    outline = curve([(-.11, -.04), (-.08, -.07), (.08, -.07), (.11, -.04), (.11, .04), (.08, .07), (-.08, .07), (-.11, .04)], 3)
    p.plate(gloss('d5d6e0', .15), outline, .040, (0, .020, 0), (-90, 0, 0), edge=.003)
    p.plate(gloss('f2c14a', .15), outline * .93, .002, (0, .0405, 0), (-90, 0, 0))
    for z in (-.038, 0, .038):
        t = np.linspace(0, 1, 11)
        sweep(p, gloss('8fb3cc', .15), np.stack([(t - .5) * .185, .046 + 0 * t, z + 0 * t], 1), .019 * np.interp(t, (0, .15, .5, 1), (.35, .9, 1, .30)), 14, flat=.8)
        p.ball(INK, .0038, (-.078, .058, z + .006), 1, 8, 5)
    p.plate(gloss('d5d6e0', .15), outline, .002, (0, .090, -.085), (-22, 0, 0), edge=.001)
    p.sheet(gloss(CORAL), disc(.036, around=24), (0, .090, -.0835), (-22, 0, 0))
    p.strokes(WHITE, [[(0, .022), (0, 0), (.014, -.006)]], (0, .0905, -.0825), .006, turn=(-22, 0, 0))


@piece
def ingredient_left_handed_shrimp(p):
    shell, pale = gloss('f58a62', .25), gloss('fbb08c', .25)
    line = arc(.068, 215, -60, 22)
    r = np.interp(np.linspace(0, 1, 22), (0, .12, .35, .8, 1), (.012, .026, .031, .017, .010))
    sweep(p, shell, line + (0, .09, 0), r, 16, stripes=[shell, shell, pale])
    for a in (0, 20, -20):
        p.leaf(shell, .055, .030, (.034, .031, 0), (0, 90, -40 + a), 100, 10, 3)
    p.ball(INK, .006, (-.052, .062, .026), 1, 8, 6)
    for lift in (0, .012):
        sweep(p, pale, [(-.06, .052, .012), (-.095, .040 + lift, .018), (-.125, .055 + lift * 2, .020), (-.140, .085 + lift * 2, .016)], .0022, 5)
    for i in range(5):
        a = np.radians(190 - 38 * i)
        x, y = np.cos(a) * .040, .09 + np.sin(a) * .040
        p.rod(pale, (x, y, .012), (x * .45, .09 + (y - .09) * .45, .020), .0035, .002, around=6)
    p.rod(shell, (-.045, .058, .028), (-.020, .035, .055), .006, around=8)    # its left hand waves
    p.ball(shell, .013, (-.014, .031, .060), 1.3, 10, 6)
    p.spot('grip', (-.03, .08, .02))


@piece
def ingredient_salmon_in_a_hurry(p):
    flesh, line = gloss('f58d5c', .3), gloss('fbd3b8', .4)
    outline = curve([(-.005, .075), (.055, .060), (.080, .005), (.070, -.075), (.040, -.085), (.036, -.015), (0, .008), (-.036, -.015), (-.040, -.085), (-.070, -.075), (-.080, .005), (-.055, .060)], 4)
    p.plate(gloss('8fa3b8', .15), outline * 1.05, .036, (0, .09, 0), edge=.004)
    p.plate(flesh, outline * .95, .040, (0, .09, .001), edge=.005)
    for r, cut in ((.030, 0), (.046, 4), (.062, 12)):
        for side in (-1, 1):
            arc_ = np.stack([side * r * np.sin(np.radians(np.linspace(20, 100 + cut, 7))), .002 + r * np.cos(np.radians(np.linspace(20, 100 + cut, 7)))], 1)
            p.strokes(line, [arc_], (0, .09, .0213), .0042)
    p.ring(BONE, .010, .005, (0, .104, .020), (90, 0, 0), 12, 6)
    for x in (-.055, .055):   # it has places to be
        p.ring(INK, .016, .006, (x, .008, .010), (90, 0, 0), 16, 8)
        p.ball(GOLD, .007, (x, .008, .012), 1, 8, 6)
    p.spot('grip', (0, .08, 0))


@piece
def ingredient_tuna_retired_admiral(p):
    whole_fish(p, .26, .12, gloss('34568c', .15), gloss('dfe7ee', .2), .07, gloss('f0b83f', .3))
    hat = curve([(-.050, 0), (-.030, .022), (0, .036), (.030, .022), (.050, 0), (0, -.006)], 4)
    p.plate(INK, hat, .022, (-.072, .128, 0), (0, 0, 14), edge=.004)
    p.strokes(GOLD, [hat[2:-6]], (-.072, .128, .0115), .0035, turn=(0, 0, 14))
    p.ball(GOLD, .006, (-.074, .140, .012), 1, 8, 6)
    p.spot('grip', (.02, .08, 0))


# ---- vegetables

@piece
def ingredient_shy_tomato(p):
    a, b = np.meshgrid(np.linspace(-np.pi / 2, np.pi / 2, 18), np.linspace(0, 2 * np.pi, 41), indexing='ij')
    r = 1 + .045 * np.abs(np.cos(2.5 * b)) * np.cos(a)     # five soft ribs
    body = np.stack([r * np.cos(a) * np.sin(b) * .078, .052 + (np.sin(a) - .30 * np.exp(-(np.cos(a) * 3) ** 2) * (a > 0)) * .054, r * np.cos(a) * np.cos(b) * .078], -1).reshape(-1, 3)
    way = body - (0, .05, 0)
    triangles = outward(body, way, grid(18, 41))
    p.add(gloss('e2463c', .15), body, soft_normals(body, triangles), triangles)
    for i in range(6):
        p.leaf(GREEN, .070, .026, (0, .092, 0), (0, i * 60 + 10, 0), 62, 62, 5)
    sweep(p, GREEN, [(0, .090, 0), (.003, .110, 0), (.014, .126, 0)], (.006, .005, .006), 8)
    p.spot('grip', (0, .06, 0))


@piece
def ingredient_worried_leek(p):
    white, green = gloss('f4f3e0', .4), gloss('6fae5c', .45)
    t = np.linspace(0, 1, 12)
    sweep(p, white, np.stack([.01 * t, .11 * t, 0 * t], 1), np.interp(t, (0, .08, 1), (.017, .021, .018)), 16, stripes=None)
    sweep(p, gloss('b8d68c', .4), [(.010, .10, 0), (.012, .125, 0), (.014, .145, 0)], (.0185, .019, .020), 16)
    for i, (lean, turn, long) in enumerate(((14, 90, .13), (20, -85, .12), (34, 60, .11), (38, -50, .11), (8, 0, .12))):
        p.leaf(green if i % 2 else gloss('4f9650', .45), long, .036, (.013, .135, 0), (0, turn, 0), lean, 85, 6)
    for i in range(7):
        a = i * .9
        sweep(p, BONE, [(0, .004, 0), (.010 * np.sin(a), -.008, .010 * np.cos(a)), (.016 * np.sin(a), -.020, .016 * np.cos(a))], .0016, 4)
    p.spot('grip', (.02, .09, .04))


@piece
def ingredient_carrot_with_plans(p):
    t = np.linspace(0, 1, 12)
    carrot = gloss('f0822e', .35)
    sweep(p, carrot, np.stack([-.03 + .05 * t, .01 + .15 * t, 0 * t], 1), np.interp(t, (0, .3, .8, 1), (.004, .018, .032, .026)), 18)
    for y, x in ((.065, .018), (.095, -.012), (.120, .014)):
        p.strokes(gloss('c9621c', .5), [[(x - .010, y), (x + .008, y + .002)]], (-.004 + .05 * (y - .01) / .15 - .02, 0, .0285), .0028)
    for i in range(5):
        p.leaf(GREEN, .10, .026, (.020, .162, 0), (0, i * 72, 0), 16, 34, 4)
    p.rod(gloss('74b1e6', .6), (.050, .016, .040), (.110, .120, .010), .014, around=14, caps='')       # a plan, rolled up
    p.rod(gloss('f7f1e8', .6), (.0495, .0155, .0402), (.1105, .1205, .0098), .010, around=12, caps='ab')
    p.rod(gloss(CORAL), (.077, .062, .027), (.083, .073, .024), .0155, around=14, caps='ab')
    p.spot('grip', (.04, .12, .01))


@piece
def ingredient_artichoke_of_honor(p):
    p.rod(GREEN, (0, 0, 0), (0, .03, 0), .012, around=10)
    p.ball(gloss('6d9a55', .5), .045, (0, .07, 0), 1.1, 16, 10)
    for ring, (count, y, lean, r) in enumerate(((8, .030, 42, .030), (8, .050, 28, .036), (7, .070, 16, .034), (6, .085, 6, .026), (4, .098, -2, .014))):
        for i in range(count):
            a = (i + ring % 2 / 2) * 360 / count
            x, z = r * np.sin(np.radians(a)), r * np.cos(np.radians(a))
            p.leaf(gloss(('5f9450', '74a85c', '86b568', '9abf74', 'b59ac0')[ring], .5), .058, .044, (x, y, z), (0, a, 0), lean, -38, 3)
    p.plate(gloss(CORAL), [(-.014, 0), (.014, 0), (.018, -.034), (-.018, -.034)], .003, (.034, .052, .063), (0, 30, 0))
    p.lathe(GOLD, [(0, 0), (.018, 0), (.018, .005), (0, .006)], (.036, .010, .068), (90, 30, 0), 20)
    p.spot('grip', (0, .07, .02))


# ---- fruit

@piece
def ingredient_plain_apple(p):
    turned_smooth(p, gloss('93c94e', .15), [(0, .010), (.020, .002), (.046, .012), (.066, .048), (.066, .078), (.046, .104), (.022, .108), (.006, .094), (0, .090)], (0, 0, 0))
    sweep(p, STALK, [(0, .090, 0), (.002, .112, 0), (.010, .134, 0)], (.0035, .003, .0045), 8)
    p.leaf(GREEN, .055, .030, (.003, .116, 0), (0, 80, 0), 60, 30, 4)
    p.spot('grip', (0, .07, 0))


@piece
def ingredient_lemon_not_sorry(p):
    peel, flesh = gloss('f9d33c', .3), gloss('fbe98a', .25)
    t = np.linspace(0, 1, 15)
    lemon = np.interp(t, (0, .07, .16, .3, .5, .7, .84, .93, 1), (.006, .013, .030, .046, .052, .046, .030, .014, .007))
    sweep(p, peel, np.stack([(t - .5) * .15 - .028, .052 + .02 * t, 0 * t - .02], 1), lemon, 22)
    p.lathe(peel, [(0, -.040), (.020, -.036), (.040, -.020), (.047, 0)], (.058, .047, .030), (84, 24, 0), 24)
    p.lathe(gloss('fdf6d8', .5), [(.047, 0), (.044, .002), (0, .002)], (.058, .047, .030), (84, 24, 0), 24)
    face = p
    for i in range(8):
        a, b = np.radians(i * 45 + 4), np.radians(i * 45 + 41)
        wedge = [(.006 * np.cos((a + b) / 2), .006 * np.sin((a + b) / 2)), (.038 * np.cos(a), .038 * np.sin(a)), (.0395 * np.cos((a + b) / 2), .0395 * np.sin((a + b) / 2)), (.038 * np.cos(b), .038 * np.sin(b))]
        face.sheet(flesh, wedge, (.0594, .0473, .0329), (-6, 24, 0))
    p.spot('grip', (0, .06, -.01))


@piece
def ingredient_midnight_plum(p):
    for x, z, s in ((-.030, -.01, 1), (.046, .020, .86)):
        turned_smooth(p, gloss('4b2f78', .18), [(0, .002), (.024, 0), (.046, .022), (.052, .052), (.040, .084), (.016, .096), (0, .090)], (x, 0, z), size=s)
        sweep(p, STALK, [(x, .090 * s, z), (x + .003, .112 * s, z), (x + .012, .126 * s, z)], .0028, 6)
    p.leaf(GREEN, .060, .028, (-.028, .104, -.01), (0, 100, 0), 56, 34, 4)
    p.spot('grip', (0, .06, 0))


@piece
def ingredient_pear_of_the_realm(p):
    turned_smooth(p, gloss('c6cc4c', .2), [(0, .006), (.022, .002), (.050, .018), (.060, .046), (.050, .080), (.032, .108), (.026, .130), (.014, .144), (0, .146)], (0, 0, 0))
    p.lathe(GOLD, [(.027, 0), (.029, .012), (.026, .013), (.024, .001)], (0, .134, 0), (0, 0, 0), 24)
    for i in range(6):
        a = i * np.pi / 3
        x, z = .028 * np.sin(a), .028 * np.cos(a)
        p.rod(GOLD, (x, .142, z), (x * 1.18, .168, z * 1.18), .0062, .001, around=6)
        p.ball(gloss((CORAL, TEAL)[i % 2], .15), .0050, (x * 1.2, .170, z * 1.2), 1, 8, 5)
    p.spot('grip', (0, .09, 0))


# ---- mushrooms

def mushroom(p, cap, stalk, at, size=1., tall=1., turn=(0, 0, 0), wide=1.):
    s = size
    p.lathe(stalk, np.array([(0, 0), (.018, 0), (.020, .012), (.014, .035), (.015, .060)]) * (s, s * tall), at, turn, 16)
    top = np.array(at) + (0, .056 * s * tall, 0)
    p.lathe(gloss('e8d6c0', .7), np.array([(.012, .002), (.050 * wide, -.002)]) * s, top, turn, 22)
    turned_smooth(p, cap, [(.050 * wide, -.002), (.054 * wide, .006), (.044 * wide, .030), (.022 * wide, .044), (0, .048)], top, turn, size=s)


@piece
def ingredient_small_gray_mushroom(p):
    mushroom(p, gloss('8f8a99', .5), gloss('d8d2cc', .7), (0, 0, 0), 1.15, 1.2)
    mushroom(p, gloss('a59fae', .5), gloss('d8d2cc', .7), (.062, 0, .022), .68, 1.1, (0, 0, -10))
    mushroom(p, gloss('7d7888', .5), gloss('d8d2cc', .7), (-.052, 0, .030), .50, 1, (0, 0, 12))
    p.spot('grip', (.01, .07, 0))


@piece
def ingredient_button_mushroom_lost(p):
    cap = gloss('f6ede0', .45)
    mushroom(p, cap, gloss('efe2d0', .6), (-.030, 0, -.01), 1.5, .62, wide=.95)
    outline = curve([(-.016, 0), (-.016, .030), (-.052, .030), (-.046, .062), (0, .080), (.046, .062), (.052, .030), (.016, .030), (.016, 0)], 4)   # and half of another
    p.plate(cap, outline, .014, (.062, .002, .040), (-12, -16, 0), edge=.003)
    gills = [(-.036, .036), (-.030, .052), (0, .062), (.030, .052), (.036, .036)]
    p.strokes(gloss('b08d72', .6), [gills], (.0620, .004, .0485), .0075, turn=(-12, -16, 0))
    p.spot('grip', (.01, .06, -.01))


@piece
def ingredient_forest_secret(p):
    gold = gloss('f0a83a', .4)
    for x, z, s, lean in ((0, 0, 1, 4), (.052, .024, .72, -14), (-.050, .018, .62, 16)):
        shape = np.array([(.010, 0), (.012, .030), (.020, .058), (.046, .082), (.052, .088), (.050, .092), (.028, .078), (0, .062)]) * s
        p.lathe(gold, shape, (x, 0, z), (0, 0, lean), 20)
        for i in range(10):
            a = i * np.pi / 5
            start = np.array([(.013 * np.sin(a), .034, .013 * np.cos(a)), (.022 * np.sin(a), .060, .022 * np.cos(a)), (.046 * np.sin(a), .0835, .046 * np.cos(a))]) * s
            c, q = np.cos(np.radians(lean)), np.sin(np.radians(lean))
            sweep(p, gloss('d98a24', .5), start @ np.array([[c, q, 0], [-q, c, 0], [0, 0, 1]]) + (x, 0, z), .0022 * s, 4)
    for a in (20, 100, 170, 250, 320):
        p.leaf(gloss('4f8a4a', .7), .085, .036, (.02 * np.sin(np.radians(a)), 0, .02 * np.cos(np.radians(a))), (0, a, 0), 74, 28, 4)
    p.spot('grip', (0, .05, 0))


@piece
def ingredient_truffle_please_sit_down(p):
    for x in (-.045, .045):
        for z in (-.035, .035):
            p.rod(WOOD, (x * 1.1, 0, z * 1.1), (x, .055, z), .006, around=8)
    p.lathe(gloss(CORAL, .9), [(0, 0), (.062, 0), (.068, .008), (.062, .018), (0, .020)], (0, .052, 0), around=24)
    lump(p, gloss('4a3a3c', .5), (.050, .044, .046), (0, .112, 0), .09, 7, 6, dark=.45, around=32, rings=20)


# ---- grain

@piece
def ingredient_humble_oats(p):
    bowl(p, .095, .062, gloss('b98a5a', .6))
    grains(p, None, 70, (.080, .080), (0, .052, 0), (.0075, .008), 3, .026, [gloss('e9cf9f', .7), gloss('dcb981', .7), gloss('f2e0bb', .7)])


@piece
def ingredient_morning_bread(p):
    crust = gloss('c98543', .5)
    lump(p, crust, (.115, .052, .060), (0, .050, 0), .02, 3, 1, dark=.78, around=30)
    for x in (-.066, -.024, .018, .060):
        t = np.linspace(-.55, .75, 9)
        lean = x + .020 * t
        y = .049 + .0525 * np.sqrt(np.clip(1 - (lean / .117) ** 2 - (t * .9) ** 2, 0, 1))
        sweep(p, gloss('f3d9a6', .8), np.stack([lean, y - .0035, t * .054], 1), .0085 * np.sin(np.linspace(.3, np.pi - .3, 9)), 8)
    p.spot('grip', (0, .05, 0))


def sack(p, look, at=(0, 0, 0), size=1.):
    s = size
    p.lathe(look, np.array([(0, 0), (.050, 0), (.064, .012), (.066, .060), (.054, .094), (.044, .102)]) * s, at, around=22, squash=.82)
    p.lathe(look, np.array([(.044, .102), (.052, .118), (.049, .119), (.038, .100)]) * s, at, around=22, squash=.82)


@piece
def ingredient_crunchy_flour(p):
    sack(p, gloss('f3ead8', .9))
    p.lathe(gloss('f7f1e8', .95), [(.040, .098), (.030, .116), (0, .126)], (0, 0, 0), around=18, squash=.82)
    p.sheet(gloss(CORAL, .8), disc(.026, around=24), (0, .052, .0555))
    p.strokes(gloss('f7f1e8', .8), [[(0, -.016), (0, .014)], [(0, .002), (.010, .012)], [(0, .002), (-.010, .012)], [(0, -.007), (.010, .003)], [(0, -.007), (-.010, .003)]], (0, .053, .0562), .004)
    lump(p, gloss('f7f1e8', .95), (.052, .018, .034), (.074, .004, .040), .08, 5, 2, dark=.9)
    p.rod(WOOD, (.060, .022, .046), (.118, .050, .020), .006, around=8)
    p.ball(WOOD, .018, (.056, .019, .048), .5, 12, 6)
    p.spot('grip', (.03, .06, .01))


def ear(p, at, lean, turn, long=.10, look=gloss('e3b04b', .5)):
    """Of wheat."""
    a, b = np.radians(lean), np.radians(turn)
    way = np.array([np.sin(a) * np.sin(b), np.cos(a), np.sin(a) * np.cos(b)])
    at = np.array(at, float)
    sweep(p, look, [at, at + way * long * .9, at + way * long * 1.9], .0022, 5)
    side = np.cross(way, (0, 0, 1.))
    for i in range(6):
        for s in (-1, 1):
            start = at + way * long * (1 + .14 * i)
            sweep(p, look, [start, start + way * .010 + side * s * .008, start + way * .022 + side * s * .009], (.003, .0062, .0015), 6)


@piece
def ingredient_grain_of_the_ancients(p):
    clay = gloss('c56a43', .6)
    p.lathe(clay, [(0, 0), (.026, 0), (.024, .008), (.050, .040), (.056, .066), (.040, .094), (.020, .106), (.020, .120), (.030, .126), (.026, .128), (.016, .120)], (0, 0, 0), around=26)
    for y, r in ((.052, .0555), (.078, .0520)):
        p.ring(INK, r, .0026, (0, y, 0), around=30, sides=5)
    for side in (-1, 1):
        sweep(p, clay, [(side * .020, .114, 0), (side * .052, .112, 0), (side * .058, .090, 0), (side * .046, .080, 0)], .005, 8)
    for lean, turn in ((6, 0), (20, 90), (20, -90), (14, 40), (16, -140)):
        ear(p, (0, .11, 0), lean, turn, .052)


# ---- pasta

DOUGH = gloss('f4cf78', .45)


@piece
def ingredient_serious_pasta(p):
    chance = np.random.default_rng(2)
    for i in range(34):
        r, a = .022 * np.sqrt(i / 34), i * 2.4
        x, z = r * np.sin(a), r * np.cos(a)
        p.rod(DOUGH, (x * 1.9, chance.uniform(0, .006), z * 1.9), (x * 1.9, .20 + chance.uniform(0, .008), z * 1.9), .0032, around=5, caps='ab')
    p.ring(INK, .043, .010, (0, .100, 0), around=24, sides=8)
    for side in (-1, 1):   # it wears a bow tie
        p.plate(INK, [(0, -.006), (side * .036, -.020), (side * .036, .020), (0, .006)], .010, (0, .100, .054), edge=.002)
    p.ball(INK, .010, (0, .100, .058), 1, 10, 6)
    p.spot('grip', (0, .10, .01))


def penne(p, at, turn, size=1.):
    out, inn = .0105 * size, .0075 * size
    long = .026 * size
    p.lathe(DOUGH, [(out, -long), (out, long)], at, turn, 10)
    p.lathe(gloss('c99a45', .6), [(inn, long), (inn, -long)], at, turn, 10)
    for end in (-long, long):
        p.lathe(DOUGH, [(out, end), (inn, end)] if end > 0 else [(inn, end), (out, end)], at, turn, 10)


@piece
def ingredient_short_noodle(p):
    chance = np.random.default_rng(5)
    for i in range(34):
        r, a = np.sqrt(i / 34), i * 2.4
        penne(p, (.080 * r * np.sin(a), .012 + .050 * (1 - r), .060 * r * np.cos(a)), (90 + chance.normal(0, 14), chance.uniform(0, 180), 0))


def fusilli(p, at, turn, long=.16, wide=.022, look=DOUGH):
    t = np.linspace(0, 1, 34)
    for k in range(3):
        a = t * 5.2 * np.pi + k * 2 * np.pi / 3
        r = wide * np.interp(t, (0, .06, .94, 1), (.5, 1, 1, .5))
        sweep(p, look, np.stack([r * np.cos(a), (t - .5) * long, r * np.sin(a)], 1), .0085 * wide / .022, 7, at, turn)


@piece
def ingredient_spiral_of_doubt(p):
    fusilli(p, (-.030, .09, 0), (0, 0, -18))
    fusilli(p, (.048, .075, .030), (0, 60, 24), .13, .019, gloss('e9a45c', .45))
    fusilli(p, (.012, .020, .062), (0, 20, 84), .11, .017, gloss('9cc06c', .45))
    p.spot('grip', (.01, .08, .03))


def nest(p, at, radius=.045, seed=0, look=DOUGH, turns=7):
    chance = np.random.default_rng(seed)
    for i in range(turns):
        a = np.linspace(0, 2 * np.pi, 22)
        r = radius * (.62 + .38 * chance.uniform()) + .004 * np.sin(3 * a + i)
        tilt = chance.normal(0, .25, 2)
        x, z = r * np.cos(a), r * np.sin(a)
        y = .012 + .006 * i * (1 if i < 5 else .6) + tilt[0] * x * .4 + tilt[1] * z * .4
        sweep(p, look, np.stack([x, y, z], 1), .0062, 6, at, flat=.55)


@piece
def ingredient_pasta_by_grandmother(p):
    p.lathe(gloss('f5a5bc', .9), [(0, 0), (.118, 0), (.120, .003), (0, .005)], (0, 0, 0), around=32)     # on her doily
    for i in range(16):
        a = i * np.pi / 8
        p.lathe(gloss('f7f1e8', .9), [(0, 0), (.015, 0), (.015, .003), (0, .004)], (.118 * np.sin(a), 0, .118 * np.cos(a)), around=12)
    for x, z, s in ((-.050, -.012, 1), (.050, -.018, 2), (.002, .050, 3)):
        nest(p, (x, .003, z), .044, s, (DOUGH, gloss('f7dc94', .45), gloss('ecc063', .45))[s - 1])


# ---- rice

def rice_heap(p, look, tone, at, spread, heap, seed=0, count=70):
    """A smooth heap with single grains on it."""
    lump(p, look, (spread, heap, spread), at, .03, 6, seed, dark=.86)
    chance = np.random.default_rng(seed)
    for i in range(count):
        r, a = np.sqrt((i + .5) / count) * .96, i * 2.39996
        up = np.sqrt(1 - r * r)
        way = np.array([chance.normal(), -.2 * r, chance.normal()])
        way = way / np.linalg.norm(way) * .0085
        middle = np.array(at) + (spread * r * np.sin(a), heap * up + .002, spread * r * np.cos(a))
        sweep(p, tone, [middle - way, middle, middle + way], (.0025, .0044, .0025), 5)


@piece
def ingredient_cloud_rice(p):
    bowl(p, .085, .060, gloss(SKY, .25))
    white = gloss('f4efe6', .6)
    rice_heap(p, white, gloss('f7f1e8', .5), (0, .054, 0), .076, .050, 1)


@piece
def ingredient_rice_slightly_bent(p):
    sack(p, gloss('c9a06c', .95))
    rice_heap(p, gloss('b98552', .7), gloss('d2a26b', .6), (0, .098, 0), .044, .030, 3, 40)
    p.plate(gloss('f7f1e8', .9), rectangle(.052, .036), .002, (0, .050, .0565))
    sweep(p, gloss('9a6a3a', .6), [(-.012, .046, .060), (0, .054, .0605), (.012, .046, .060)], (.003, .0055, .003), 6)
    p.spot('grip', (0, .07, .01))


@piece
def ingredient_night_rice(p):
    bowl(p, .085, .056, gloss('f6bf45', .25))
    rice_heap(p, gloss('3a2c48', .5), gloss('54406a', .35), (0, .050, 0), .076, .042, 5)
    moon = curve([(.004, .026), (-.020, .016), (-.024, -.006), (-.010, -.024), (.012, -.024), (-.004, -.010), (-.006, .010)], 4)
    p.plate(gloss('f8e7a8', .4), moon, .008, (.014, .104, .006), (-26, 14, 0), edge=.002)


@piece
def ingredient_rice_counted_by_hand(p):
    p.box(PALE, (.20, .020, .15), (0, .010, 0), .004)
    p.box(gloss('5b4a7e', .9), (.180, .004, .130), (0, .0205, 0), .001)
    chance = np.random.default_rng(1)
    for i in range(7):
        for j in range(5):
            if (i, j) == (6, 4):
                continue
            way = np.array([.004, 0, .0085 + chance.normal(0, .0005)])
            middle = np.array([-.072 + .024 * i, .027, -.048 + .024 * j])
            sweep(p, gloss('f7f1e8', .35), [middle - way, middle, middle + way], (.0030, .0056, .0030), 7)
    p.rod(gloss(CORAL), (.086, .030, .078), (.128, .105, .040), .005, around=8, caps='ab')    # and a pencil to write it down
    p.rod(PALE, (.0815, .022, .082), (.086, .030, .078), .0005, .005, around=8, caps='')


# ---- milk

@piece
def ingredient_milk_of_today(p):
    p.lathe(gloss('f6f3ea', .12), [(0, 0), (.040, 0), (.046, .006), (.046, .096), (.036, .124), (.021, .142), (.021, .160)], (0, 0, 0), around=26)
    p.lathe(gloss('dcecf2', .1), [(.0465, .098), (.037, .1245)], (0, 0, 0), around=26)
    p.lathe(gloss(SKY, .3), [(.024, .158), (.026, .162), (.026, .174), (0, .178)], (0, 0, 0), around=22)
    p.plate(gloss('f7f1e8', .8), rectangle(.046, .046), .003, (0, .052, .0475), edge=.001)   # a calendar's leaf
    p.sheet(gloss(CORAL, .7), rectangle(.046, .014), (0, .068, .0493))
    p.strokes(INK, [[(-.009, .004), (0, .012), (0, -.016)]], (0, .046, .0495), .005)
    p.spot('grip', (0, .09, 0))


@piece
def ingredient_old_friend_cheese(p):
    cheese, hole = gloss('f8cb4a', .35), gloss('dda02c', .5)
    side = [(-.105, 0), (.085, 0), (.085, .085), (-.105, .030)]
    p.plate(cheese, side, .085, (0, .002, 0), (0, -12, 0), edge=.005, smooth=False)
    c, s = np.cos(np.radians(-12)), np.sin(np.radians(-12))
    for x, y, r in ((.050, .048, .014), (.008, .026, .010), (-.035, .026, .007), (.060, .016, .008), (.022, .056, .006), (-.062, .014, .005)):
        z = .0430
        p.lathe(hole, [(r, 0), (r * .6, -.003), (0, -.004)], (x * c + z * s, y + .002, -x * s + z * c), (90, -12, 0), 16)
        p.ring(cheese.dark(.93), r, .0012, (x * c + z * s, y + .002, -x * s + z * c), (90, -12, 0), 18, 4)
    p.spot('grip', (-.01, .04, 0))


@piece
def ingredient_butter_with_manners(p):
    p.box(gloss('f4f1ec', .2), (.21, .010, .12), (0, .007, 0), .004)
    p.box(gloss('f4f1ec', .2), (.15, .006, .08), (0, .002, 0), .002)
    butter = gloss('fbe08a', .4)
    p.box(butter, (.105, .056, .068), (-.022, .040, 0), .006)
    for i, lean in enumerate((-24, -52)):
        p.box(butter, (.012, .054, .066), (.050 + .022 * i, .036 - .008 * i, 0), .004, (0, 0, lean))
    for side in (-1, 1):   # it has dressed for dinner
        p.plate(gloss(CORAL, .6), [(0, -.004), (side * .022, -.013), (side * .022, .013), (0, .004)], .007, (-.022, .046, .038), edge=.002)
    p.ball(gloss(CORAL, .6), .0065, (-.022, .046, .041), 1, 8, 6)


@piece
def ingredient_cheese_older_than_you(p):
    rind, inside, mould = gloss('8a7a66', .8), gloss('f3e6c2', .5), gloss('6c8fa8', .5)
    first, last = -24, 262
    round_ = lambda r, parts=30: [(r * np.cos(a), r * np.sin(a)) for a in np.radians(np.linspace(first, last, parts))]
    p.plate(inside, [(0, 0)] + round_(.086), .056, (0, .032, 0), (-90, 0, 0))
    for y in (.003, .061):
        p.plate(rind, [(0, 0)] + round_(.089), .006, (0, y, 0), (-90, 0, 0))
    a = np.radians(np.linspace(first, last, 31))
    side = np.stack([np.cos(a), 0 * a, -np.sin(a)], 1)
    wall = np.concatenate([side * .0885 + (0, .002, 0), side * .0885 + (0, .062, 0)])
    p.add(rind, wall, np.tile(side, (2, 1)), outward(wall, np.tile(side, (2, 1)), grid(2, 31)))
    chance = np.random.default_rng(4)
    for end in (first, last):      # blue where it was cut
        out = np.array([np.cos(np.radians(end)), 0, -np.sin(np.radians(end))])
        for _ in range(10):
            p.ball(mould, chance.uniform(.003, .007), out * chance.uniform(.012, .076) + (0, chance.uniform(.014, .052), 0), 1, 9, 6)
    sweep(p, gloss('f7f1e8', .9), [(-.030, .064, -.02), (-.028, .080, -.02), (-.030, .098, -.02)], .006, 10)    # a candle for each century
    sweep(p, gloss('f6bf45', .4), [(-.030, .102, -.02), (-.030, .110, -.02), (-.030, .120, -.02)], (.003, .0055, .0005), 8)
    p.spot('grip', (0, .06, 0))


# ---- eggs

EGG = (0, 0), (.016, .002), (.034, .018), (.040, .040), (.034, .066), (.018, .086), (0, .092)


@piece
def ingredient_everyday_egg(p):
    p.lathe(gloss(TEAL, .25), [(0, 0), (.030, 0), (.028, .006), (.010, .014), (.010, .026), (.036, .048), (.040, .060), (.037, .060), (.030, .046)], (0, 0, 0), around=26)
    turned_smooth(p, gloss('f7f1e8', .35), EGG, (0, .036, 0), size=1.05)


@piece
def ingredient_brown_egg(p):
    straw = np.random.default_rng(3)
    for i in range(26):
        a = np.linspace(straw.uniform(0, 6), straw.uniform(0, 6) + 2.6, 9)
        r = .066 + straw.uniform(-.014, .014)
        sweep(p, gloss(('d9b266', 'c99a4a', 'e8c884')[i % 3], .8), np.stack([r * np.cos(a), .010 + straw.uniform(0, .020) + 0 * a, r * np.sin(a) * .9], 1), .0036, 5)
    for x, z, turn, tone in ((-.028, 0, (0, 0, 22), 'c98a5e'), (.030, .008, (10, 0, -24), 'b97848'), (.002, -.034, (-20, 0, 6), 'd6a074')):
        turned_smooth(p, gloss(tone, .35), EGG, (x, .010, z), turn, size=.92)


@piece
def ingredient_double_yolk(p):
    p.lathe(gloss('56527e', .3), [(0, 0), (.098, 0), (.122, .022), (.122, .025), (.117, .025), (.096, .005), (0, .005)], (0, 0, 0), around=34)
    p.rod(DARK_WOOD, (.115, .020, 0), (.230, .036, 0), .011, around=10, caps='ab')
    white = curve([(-.080, .010), (-.050, .052), (0, .040), (.052, .056), (.080, .006), (.046, -.046), (.002, -.038), (-.048, -.056)], 5)
    p.plate(gloss('f7f1e8', .25), white, .008, (0, .009, 0), (-90, 0, 0), edge=.004)
    for x in (-.030, .030):
        p.ball(gloss('f9a92a', .1), .023, (x, .013, .002), .62, 20, 10)


@piece
def ingredient_egg_on_a_cushion(p):
    p.pillow(gloss('b03a5c', .9), (.17, .17, .070), (0, .030, 0), (90, 0, 0), 8)
    for x in (-.080, .080):
        for z in (-.080, .080):
            p.ball(GOLD, .008, (x, .030, z), 1, 8, 6)
            p.rod(GOLD, (x, .026, z), (x * 1.10, .004, z * 1.10), .004, .008, around=8)
    turned_smooth(p, gloss('f3c552', .12), EGG, (0, .056, 0), size=.95)
    for y, r in ((.086, .0365), (.106, .0372)):
        p.ring(gloss(CORAL, .2), r, .0022, (0, y, 0), around=28, sides=5)


# ---- spices

def clove(p, look, at, turn, size=1.):
    t = np.linspace(0, 1, 9)
    sweep(p, look, np.stack([.012 * np.sin(t * np.pi) * size, t * .075 * size, 0 * t], 1), np.interp(t, (0, .15, .4, .8, 1), (.006, .016, .018, .006, .002)) * size, 12, at, turn)


@piece
def ingredient_bold_garlic(p):
    skin = gloss('f4ebe6', .4)
    for i in range(8):
        a = i * 45
        x, z = .026 * np.sin(np.radians(a)), .026 * np.cos(np.radians(a))
        t = np.linspace(0, 1, 10)
        line = np.stack([x * np.interp(t, (0, .35, 1), (.5, 1.15, .12)), t * .090, z * np.interp(t, (0, .35, 1), (.5, 1.15, .12))], 1)
        sweep(p, skin if i % 2 else gloss('ead9e0', .4), line, np.interp(t, (0, .12, .38, .8, 1), (.010, .021, .025, .009, .004)), 12)
    p.rod(gloss('e6d8c4', .7), (0, .080, 0), (.004, .118, 0), .0075, .005, around=10)
    clove(p, gloss('fbf3e2', .3), (.070, .010, .030), (0, 30, 62), 1.05)
    p.spot('grip', (.01, .06, 0))


@piece
def ingredient_loud_pepper(p):
    wood = gloss('7d4a2f', .3)
    p.lathe(wood, [(0, 0), (.036, 0)], (0, 0, 0), around=28)
    turned_smooth(p, wood, [(.036, 0), (.036, .014), (.024, .040), (.020, .066), (.028, .088), (.030, .096)], (0, 0, 0))
    p.lathe(CHROME, [(.030, .096), (.030, .102)], (0, 0, 0), around=24)
    p.lathe(wood, [(.030, .102), (.032, .118), (.022, .140), (.010, .146)], (0, 0, 0), around=24)
    p.ball(GOLD, .010, (0, .152, 0), 1, 14, 8)
    chance = np.random.default_rng(4)
    for i in range(16):
        p.ball(gloss(('3d3038', '5b4038', 'a8433a')[i % 3], .5), .0062, (.052 + chance.uniform(-.018, .030), .006, .020 + chance.uniform(-.030, .030)), 1, 8, 5)
    p.rod(GOLD, (-.012, .072, .012), (-.046, .084, .040), .006, .010, around=14, caps='')      # with a horn
    p.rod(GOLD, (-.046, .084, .040), (-.072, .093, .062), .010, .030, around=20, caps='')
    p.rod(gloss('7a4a1e', .6), (-.0715, .0928, .0616), (-.046, .084, .040), .029, .009, around=20, caps='')
    p.spot('grip', (0, .08, .02))


@piece
def ingredient_ginger_late(p):
    root = gloss('d9b07a', .65)
    for line, r in (([(-.08, .03, 0), (-.03, .036, .004), (.03, .032, 0), (.085, .040, -.006)], (.018, .027, .025, .015)),
                    ([(-.02, .040, 0), (-.030, .075, .004), (-.022, .105, .006)], (.023, .020, .013)),
                    ([(.035, .036, 0), (.056, .070, -.004), (.084, .092, -.004)], (.022, .018, .012)),
                    ([(.0, .030, 0), (.012, .022, .040), (.028, .018, .062)], (.022, .018, .012))):
        t = np.linspace(0, 1, 13)
        points = np.stack([np.interp(t, np.linspace(0, 1, len(line)), [q[i] for q in line]) for i in range(3)], 1)
        radius = np.interp(t, np.linspace(0, 1, len(r)), r) * (1 + .05 * np.sin(t * 26))
        sweep(p, root, points, radius, 14, stripes=[root, root, 'c2955e'])
    for at, turn in (((-.096, .029, -.002), (0, 0, 92)), ((-.020, .118, .0075), (4, 0, -8))):
        p.lathe(gloss('f6e2a0', .4), [(.0135, 0), (.0125, .003), (0, .004)], at, turn, 14)
    p.spot('grip', (0, .06, .02))


@piece
def ingredient_saffron_one_thread(p):
    """In a bottle of its own, with a cork."""
    p.lathe(gloss('cfe3ea', .06), [(0, 0), (.040, 0), (.044, .005), (.044, .012)], (0, 0, 0), around=26)
    p.lathe(replace(gloss('dbe9ee', .3), even=True), [(.044, .085), (.044, .012)], (0, 0, 0), around=26)      # only the far side shows
    p.lathe(gloss('e3f0f4', .06), [(.044, .085), (.030, .104), (.024, .108), (.024, .120)], (0, 0, 0), around=26)
    p.lathe(gloss('c99a62', .8), [(.023, .112), (.025, .136), (0, .138)], (0, 0, 0), around=20)
    t = np.linspace(0, 1, 16)
    sweep(p, replace(gloss('d8321f', .4), even=True), np.stack([.010 * np.sin(t * 8), .014 + .066 * t, .006 + .006 * t], 1), .0028 + .0028 * t ** 3, 8)
    p.plate(GOLD, rectangle(.030, .014), .002, (0, .096, .0405), (-38, 0, 0))
    p.spot('grip', (0, .07, 0))
