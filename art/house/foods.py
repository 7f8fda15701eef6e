"""What the fridge can hold, named as in FoodData::TYPE. It stands ready to be eaten."""
import numpy as np
from catalogue import piece
from edible import arc, board, bowl, dish, lump, sprig, sweep
from forms import Look, curve, disc, rectangle
from looks import CHINA, CHROME, CORAL, INK, METAL, MINT, PINK, SKY, SUN, TEAL, VIOLET, WOOD, cloth, gloss, light

GLASS = gloss('dff0f5', .06)
RED, ORANGE, GREEN, BREAD, CRUST, CHEESE, MEAT, CHOCOLATE = 'd9433a', 'f08a2c', '5aa552', 'f0c98a', 'c98543', 'ffd05a', '8a4a2e', '6b3f2a'
STAR = [((.5, 1)[i % 2] * np.sin(np.pi * (i + 1) / 5), (.5, 1)[i % 2] * np.cos(np.pi * (i + 1) / 5)) for i in range(10)]
BOLT = [(.1, 1), (-.55, -.1), (-.08, -.1), (-.25, -1), (.55, .2), (.08, .2), (.35, 1)]


def scaled(outline, size, x=0, y=0):
    return np.asarray(outline, float) * size + (x, y)


def glass(p, drink, radius=.036, high=.12, full=.82, at=(0, 0, 0), foot=0.):
    """What is in it has its colour; above stands clear glass."""
    x, y, z = at
    if foot:
        p.lathe(GLASS, [(radius * .8, 0), (radius * .8, .004), (.006, .010), (.005, foot)], at, around=24)
        y += foot
    top = high * full
    low = .5 if foot else .8
    p.lathe(drink, [(0, 0), (radius * low, 0), (radius * (low + (1 - low) * full), top), (radius * (low + (1 - low) * full), top), (0, top + .0005)], (x, y, z), around=28)
    p.lathe(GLASS, [(radius * (low + (1 - low) * full), top), (radius, high), (radius * .94, high), (radius * (low + (1 - low) * full) * .94, top)], (x, y, z), around=28)
    return y + top


def straw(p, x, y, z, colour=CORAL, long=.10):
    p.rod(gloss(colour), (x, y - .03, z), (x + .018, y + long * .55, z), .0038, around=7)
    p.rod(gloss(colour), (x + .018, y + long * .55, z), (x + .052, y + long * .72, z), .0038, around=7, caps='b')


def slice_of(p, rind, inside, radius, at, turn=(0, 0, 0)):
    p.lathe(gloss(rind, .4), [(0, 0), (radius, 0), (radius, .006), (radius, .006), (0, .0062)], at, turn, 24)
    up = np.radians(turn[0]), np.radians(turn[2])
    over = np.array(at) + np.array([-np.sin(up[1]), np.cos(up[0]) * np.cos(up[1]), np.sin(up[0])]) * .0066
    for i in range(8):
        a = np.radians(np.linspace(45 * i + 5, 45 * i + 40, 5))
        wedge = [(.12 * radius * np.cos(a.mean()), .12 * radius * np.sin(a.mean())), *np.stack([radius * .84 * np.cos(a), radius * .84 * np.sin(a)], 1)]
        p.sheet(gloss(inside, .4), wedge, over, (turn[0] - 90, turn[1], turn[2]))


def soup(p, colour, radius=.095, high=.065, look=TEAL):
    bowl(p, radius, high, gloss(look, .25))
    p.lathe(gloss(colour, .25), [(radius * .90, high * .84), (0, high * .86)], (0, 0, 0), around=30)
    return high * .86


def steam(p, x, y, z):
    line = [(x + .008 * np.sin(t * 5), y + .05 * t, z) for t in np.linspace(0, 1, 9)]
    sweep(p, light('ffffff', .5), line, np.linspace(.0035, .0012, 9), 6)


# ---- Every day

@piece
def food_water(p):
    top = glass(p, gloss('a9dcf2', .05), full=.86)
    p.lathe(gloss('eefaff', .05), [(.011, 0), (.012, .010), (0, .0125)], (.008, top - .004, .006), (12, 20, 0), 4)


@piece
def food_bread(p):
    board(p, .25, .14)
    lump(p, Look(CRUST, .75), (.082, .052, .052), (-.022, .060, 0), .03, 2, 3)
    for x in (-.065, -.03, .005):
        sweep(p, Look('f3d9a8', .9), [(x - .012, .104, -.026), (x, .112, 0), (x + .012, .104, .026)], .0045, 6, flat=.5)
    for x, lean in ((.062, -14), (.084, -28)):
        outline = curve([(-.042, 0), (-.046, .042), (-.028, .070), (0, .076), (.028, .070), (.046, .042), (.042, 0)], 4, closed=False)
        p.plate(Look(CRUST, .8), outline, .013, (x, .016, 0), (0, 90, lean), .002)
        p.sheet(Look('fbeed4', .95), scaled(outline, .88, 0, .004), (x + .0072 * np.cos(np.radians(lean)), .016 + .0072 * np.sin(np.radians(lean)), 0), (0, 90, lean))


@piece
def food_cafe(p):
    """Quiet Tea. One hears the leaf."""
    dish(p, .078, CHINA, 'ea7762')
    p.lathe(gloss(MINT, .25), [(.022, .010), (.026, .014), (.044, .040), (.050, .072), (.047, .072), (.042, .045)], (0, 0, 0), around=28)
    p.lathe(gloss('b9cf63', .15), [(.0455, .062), (0, .0625)], (0, 0, 0), around=28)
    sweep(p, gloss(MINT, .25), arc(.020, -75, 75, 9) + (.046, .044, 0), .0045, 8)
    p.leaf(gloss(GREEN), .030, .016, (-.012, .064, .006), (0, 130, 0), 84, 6, 3)
    steam(p, .004, .078, -.010)
    p.box(Look('fffaf0', .9), (.020, .022, .002), (-.056, .040, .036), .001, (0, -30, 8))
    sweep(p, Look('fffaf0', .9), [(-.036, .070, .030), (-.050, .062, .038), (-.056, .050, .037)], .0008, 4)


@piece
def food_sandwich(p):
    """Captain's Sandwich, under his flag."""
    dish(p, .125)
    half = [(-.086, -.034), (.086, -.034), (0, .058)]
    layers = (BREAD, .016, 1), (GREEN, .005, 1.10), (CHEESE, .006, 1.04), (RED, .007, .98), ('f3a5a0', .008, 1.02), (GREEN, .004, 1.08), (BREAD, .016, 1)
    for z, x, turn in ((.030, -.010, 8), (-.040, .012, 188)):
        y = .012
        for colour, thick, size in layers:
            p.plate(Look(colour, .8), scaled(half, size * .92), thick, (x, y + thick / 2, z), (-90, turn, 0), .0015)
            y += thick
    p.rod(Look(WOOD.colour), (-.010, y, .034), (-.010, y + .075, .034), .0018, around=5)
    p.plate(gloss(CORAL, .7), [(0, 0), (.044, -.013), (0, -.028)], .001, (-.010, y + .074, .034))


def can(p, body, at, turn=(0, 0, 0)):
    p.lathe(METAL, [(0, 0), (.024, 0), (.030, .006)], at, turn, 24)
    p.lathe(body, [(.030, .006), (.030, .104)], at, turn, 24)
    p.lathe(METAL, [(.030, .104), (.025, .114), (.025, .116), (.022, .114), (0, .114)], at, turn, 24)


@piece
def food_energetica(p):
    """Fizz With Thunder."""
    can(p, gloss(VIOLET, .25), (0, 0, 0))
    p.plate(light('ffd64a', .75), scaled(BOLT, .034), .002, (0, .056, .0310))
    p.ring(gloss(SUN), .0305, .0016, (0, .012, 0), around=24, sides=5)
    p.ring(gloss(SUN), .0305, .0016, (0, .098, 0), around=24, sides=5)
    for x, y, turn in ((-.052, .100, 24), (.054, .094, -24), (.0, .150, 0)):
        p.plate(light('ffd64a', .8), scaled(BOLT, .012), .002, (x, y, 0), (0, 0, turn))


@piece
def food_refresco(p):
    top = glass(p, gloss('ffb23e', .10), .038, .118, .84)
    for i in range(9):
        p.ball(gloss('ffe3a3', .2), .0042, (.030 * np.sin(i * 2.1) * .8, top + .001, .030 * np.cos(i * 2.1) * .8), 1, 8, 4)
    straw(p, -.008, top + .02, -.010)
    slice_of(p, 'ffd23f', 'fff0a8', .024, (.038, .112, .008), (90, 0, 0))


@piece
def food_hotdog(p):
    """Sausage in a Coat: buttoned with mustard."""
    dish(p, .12, rim='ffc53d')
    for z, tilt in ((-.022, 14), (.024, -14)):
        lump(p, Look('e0a55a', .7), (.094, .026, .024), (0, .036, z), .02, 2, 5, (tilt, 0, 0))
    line = [(x, .056 - 2.2 * x * x, 0) for x in np.linspace(-.102, .102, 12)]
    sweep(p, gloss('b8442e', .3), line, .0185, 14)
    wave = [(x, .0765 - 2.2 * x * x, .010 * np.sin(x * 150)) for x in np.linspace(-.085, .085, 44)]
    sweep(p, gloss('ffc93d', .3), wave, .0038, 6)


@piece
def food_ensalada(p):
    """Brave Salad, with a fork it isn't afraid of."""
    bowl(p, .105, .062, gloss('e6b578', .5))
    chance = np.random.default_rng(8)
    for i in range(26):
        a, r = i * 2.4, .078 * np.sqrt((i + .5) / 26)
        p.leaf(gloss(('5aa552', '8cc653', '3f8d4a')[i % 3], .6), .062, .046, (r * np.sin(a), .044 + .022 * (1 - (r / .08) ** 2), r * np.cos(a)), (0, np.degrees(a) + 20, 0), 40, 55, 3)
    for i in range(5):
        a = i * 1.257 + .3
        p.ball(gloss(RED, .2), .016, (.052 * np.sin(a), .086, .052 * np.cos(a)), .95, 14, 7)
    for i in range(4):
        a = i * 1.57 + .9
        p.lathe(gloss('cfe8a0', .5), [(0, 0), (.019, 0), (.019, .004), (0, .0042)], (.024 * np.sin(a), .098 + .003 * i, .024 * np.cos(a)), (25 * np.cos(a), 0, -25 * np.sin(a)), 18)
        p.ring(gloss('3f8d4a'), .019, .0022, (.024 * np.sin(a), .1005 + .003 * i, .024 * np.cos(a)), (25 * np.cos(a), 0, -25 * np.sin(a)), 18, 5)
    p.rod(CHROME, (.040, .085, .020), (.112, .150, .045), .0035, .005, 8)


@piece
def food_burguer(p):
    """Two-Handed Burger."""
    board(p, .20, .18)
    y = .014
    p.lathe(Look('dd9a4c', .6), [(0, 0), (.066, 0), (.073, .008), (.071, .022), (0, .023)], (0, y, 0), around=30)
    p.lathe(Look(MEAT, .9), [(.070, 0), (.077, .008), (.070, .020), (0, .020)], (0, y + .022, 0), around=26)
    p.plate(gloss(CHEESE, .4), rectangle(.128, .128), .0045, (0, y + .045, 0), (-90, 20, 0), .001)
    for a in np.arange(4) * 90 + 65:
        x, z = .0835 * np.sin(np.radians(a)), .0835 * np.cos(np.radians(a))
        p.plate(gloss(CHEESE, .4), [(-.020, .010), (.020, .010), (0, -.014)], .004, (x * .93, y + .036, z * .93), (0, a, 0), .001)
    for i in range(3):
        a = i * 2.1
        p.lathe(gloss(RED, .25), [(0, 0), (.034, 0), (.034, .008), (0, .0082)], (.036 * np.sin(a), y + .047, .036 * np.cos(a)), around=20)
    for i in range(14):
        p.leaf(gloss(('7cc04c', '5aa552')[i % 2], .6), .050, .040, (.040 * np.sin(i * .449), y + .058, .040 * np.cos(i * .449)), (0, i * 25.7, 0), 76, 34, 3)
    p.lathe(Look('dd9a4c', .5), [(0, 0), (.074, 0), (.079, .010), (.072, .032), (.050, .050), (.022, .058), (0, .059)], (0, y + .060, 0), around=30)
    chance = np.random.default_rng(2)
    for i in range(26):
        a, r = i * 2.4, .060 * np.sqrt((i + .5) / 26)
        up = np.interp(r, (0, .022, .050, .072), (.059, .058, .050, .032))
        p.ball(Look('fff0cc', .7), .0036, (r * np.sin(a), y + .0605 + up, r * np.cos(a)), .6, 7, 4, (0, 40 * i, 0), 1.7)


@piece
def food_espaguetis(p):
    """Loud Noodles."""
    dish(p, .125, rim='d9433a')
    chance = np.random.default_rng(5)
    for i in range(30):
        r, start = chance.uniform(.020, .074), chance.uniform(0, 360)
        high = .016 + .040 * (1 - (r / .078) ** 2) + chance.uniform(0, .006)
        ring = arc(r, start, start + chance.uniform(190, 320), 18)
        line = np.stack([ring[:, 0], high + .005 * np.sin(np.linspace(0, 9, 18) + i), ring[:, 1]], 1)
        sweep(p, gloss(('f6d486', 'f2c76c')[i % 2], .4), line, .0046, 6)
    lump(p, gloss('c93a26', .3), (.042, .016, .040), (0, .062, 0), .14, 4, 1)
    for i in range(3):
        a = i * 2.1 + .5
        lump(p, Look(MEAT, .8), (.015, .015, .015), (.022 * np.sin(a), .078, .022 * np.cos(a)), .08, 5, i)
    sprig(p, (0, .082, 0), size=.030, leaves=3)


@piece
def food_pizza(p):
    """Pizza of Last Resort: a slice is on its way."""
    board(p, .29, .27)
    toppings = [(.055, 20), (.085, 62), (.045, 110), (.085, 138), (.082, 200), (.040, 232), (.086, 262), (.088, 318)]
    for first, last, way in ((36, 396 - 0, 0), (0, 36, .026)):
        a = np.radians(np.linspace(first, last, 30 if last - first > 90 else 7))
        shift = way * np.array([np.cos(np.radians(18)), np.sin(np.radians(18))])
        cut = lambda r: [tuple(shift), *(np.stack([r * np.cos(a), r * np.sin(a)], 1) + shift)]
        p.plate(Look('e0a55a', .8), cut(.120), .009, (0, .0185, 0), (-90, 0, 0), .002)
        p.sheet(gloss('c93a26', .5), cut(.109), (0, .0232, 0), (-90, 0, 0))
        p.sheet(gloss('ffd775', .4), cut(.103), (0, .0236, 0), (-90, 0, 0))
        rim = np.stack([.115 * np.cos(a) + shift[0], np.full(len(a), .026), -.115 * np.sin(a) - shift[1]], 1)
        sweep(p, Look('d9913f', .7), rim, .0078, 8)
        for r, angle in toppings:
            if first <= (angle if angle >= 36 else angle + (360 if first else 0)) < last or (first == 0 and angle < 36):
                x, z = r * np.cos(np.radians(angle)) + shift[0], -r * np.sin(np.radians(angle)) - shift[1]
                p.lathe(gloss('b8352b', .35), [(0, 0), (.0165, 0), (.0165, .004), (0, .0042)], (x, .0236, z), around=16)
    for r, angle in ((.066, 84), (.062, 172), (.065, 290), (.018, 200)):
        p.leaf(gloss(GREEN), .030, .020, (r * np.cos(np.radians(angle)), .025, -r * np.sin(np.radians(angle))), (0, angle, 0), 84, 8, 3)


# ---- Halloween

@piece
def food_panellets(p):
    """Almond Pebbles."""
    dish(p, .105, rim='9a83e2')
    for i, (x, y, z) in enumerate([(.046 * np.sin(a), .034, .046 * np.cos(a)) for a in np.arange(6) * 1.047] + [(.024, .066, .010), (-.022, .066, .012), (0, .066, -.026)]):
        lump(p, Look('e8bd7c', .8), (.023, .021, .023), (x, y, z), .05, 4, i)
        for k in range(7):
            a = k * .9 + i
            p.ball(Look('fbe6bf', .7, even=True), .0052, (x + .021 * np.sin(a), y + .006 * np.cos(k * 2), z + .021 * np.cos(a)), 1.7, 7, 4, (0, np.degrees(a), 20))


@piece
def food_pocion_vida(p):
    """Potion, Probably Cherry."""
    p.lathe(gloss('d9234f', .08), [(0, .001), (.030, .002), (.050, .024), (.052, .044), (.040, .066)], (0, 0, 0), around=28)
    p.lathe(GLASS, [(.040, .066), (.020, .080), (.014, .088), (.014, .112), (.018, .116), (.018, .119)], (0, 0, 0), around=28)
    p.lathe(Look('c98e58', .8), [(.0130, .112), (.0150, .136), (.0150, .136), (0, .1365)], (0, 0, 0), around=16)
    heart = curve([(0, -.9), (.85, 0), (.8, .62), (.35, .75), (0, .4), (-.35, .75), (-.8, .62), (-.85, 0)], 3)
    p.plate(gloss('fff0f4', .5), scaled(heart, .018), .002, (0, .040, .0535))
    for x, y in ((-.018, .150), (.020, .158), (.002, .176)):
        p.ball(gloss('ff9fb8', .1), .006, (x, y, 0), 1, 10, 5)


@piece
def food_sopa_ocular(p):
    """Soup That Looks Back."""
    top = soup(p, '6fa03c', look=VIOLET)
    for x, z, r in ((-.040, .010, .019), (.018, .040, .021), (.040, -.026, .018), (-.008, -.044, .016)):
        p.ball(gloss('fff8ee', .1), r, (x, top + .003, z), 1, 18, 9)
        way = np.array([.30, .62, .72])
        p.ball(gloss('3a9fd0', .1), r * .52, np.array((x, top + .003, z)) + way * r * .60, 1, 14, 7)
        p.ball(INK, r * .28, np.array((x, top + .003, z)) + way * r * .92, 1, 10, 5)


@piece
def food_pastel_aranas(p):
    """Cake With Eight Legs."""
    dish(p, .125, rim='ea7762')
    p.lathe(gloss(CHOCOLATE, .4), [(0, .014), (.062, .014), (.066, .020), (.066, .062), (.058, .074), (0, .076)], (0, 0, 0), around=32)
    p.ring(gloss(ORANGE, .3), .0665, .005, (0, .040, 0), around=32, sides=6)
    for i in range(8):
        a = np.radians(45 * i + 22)
        out = np.array([np.sin(a), 0, np.cos(a)])
        sweep(p, INK, [out * .060 + (0, .060, 0), out * .084 + (0, .094, 0), out * .104 + (0, .060, 0), out * .112 + (0, .018, 0)], (.006, .0055, .005, .004), 7)
    for x in (-.019, .019):
        p.ball(gloss('fff8ee', .2), .014, (x, .078, .036), 1, 14, 7)
        p.ball(INK, .007, (x + .002, .083, .046), 1, 10, 5)
    p.ball(gloss(RED, .15), .013, (0, .088, -.010), 1, 14, 7)


@piece
def food_sudor_bruja(p):
    """Witch's Lemonade, under her hat."""
    top = glass(p, gloss('a5d94a', .10), .038, .105, .84)
    p.lathe(INK, [(0, 0), (.050, 0), (.050, .004), (.024, .006), (.017, .034), (.008, .058), (0, .064)], (.018, .104, 0), (0, 0, -12), 24)
    p.ring(gloss(ORANGE), .0235, .0035, (.0192, .112, 0), (0, 0, -12), 24, 6)
    straw(p, -.024, top + .026, .004, VIOLET, .08)


@piece
def food_bilis_vampiro(p):
    """The Count's Tomato wears his cape."""
    glass(p, gloss('c9241f', .12), .036, .104, .86)
    cape = [(-.016, .062), (.016, .062), (.062, -.050), (.030, -.036), (0, -.052), (-.030, -.036), (-.062, -.050)]
    p.plate(INK, cape, .003, (0, .062, -.040), (-6, 0, 0), .001)
    for side in (-1, 1):
        p.plate(gloss(RED, .5), [(0, 0), (side * .030, .010), (side * .024, .040)], .003, (side * .016, .090, -.034), (0, side * 20, 0))
        p.plate(gloss('fffdf5', .3), [(-.004, 0), (.004, 0), (0, -.013)], .002, (side * .009, .052, .0345))
    p.rod(gloss(GREEN), (.010, .08, .004), (.030, .158, .004), .007, .006, 8)
    sprig(p, (.030, .156, .004), size=.030, leaves=4)


def coupe(p, at=(0, 0, 0), look=GLASS):
    p.lathe(look, [(.034, 0), (.034, .004), (.007, .010), (.006, .048), (.030, .058), (.050, .078), (.052, .092), (.049, .092), (.046, .080), (.026, .064), (0, .060)], at, around=28)


@piece
def food_sorbete_seso(p):
    """Thinking Sorbet."""
    coupe(p)
    for side in (-1, 1):
        lump(p, gloss('f59ab0', .4), (.024, .030, .040), (side * .0215, .103, 0), .05, 6, 3 + side)
        for i in range(5):
            line = [(side * (.0215 + .0255 * np.cos(t) * (.95 - .05 * i)), .103 + .031 * np.sin(t), .034 - .017 * i + .004 * np.sin(t * 5 + i)) for t in np.linspace(.1, 2.5, 14)]
            sweep(p, gloss('e57f9c', .4), line, .0042, 6)
    p.ball(light('fff0a0', .9), .012, (0, .164, 0), 1.15, 14, 7)
    p.lathe(METAL, [(.006, 0), (.006, .010)], (0, .143, 0), around=10)


@piece
def food_lagarto_estofado(p):
    """Lizard-Free Stew. The sign says so."""
    p.lathe(INK, [(0, .004), (.050, .006), (.080, .034), (.078, .062), (.066, .076), (.074, .084), (.070, .086), (.060, .076)], (0, 0, 0), around=28)
    p.lathe(gloss('a85a2a', .4), [(.063, .074), (0, .076)], (0, 0, 0), around=28)
    for i in range(9):
        a, r = i * 2.4, .050 * np.sqrt((i + .5) / 9)
        p.box(gloss((ORANGE, 'e8c98a', GREEN)[i % 3], .5), (.018, .014, .018), (r * np.sin(a), .079, r * np.cos(a)), .004, (10 * i, 30 * i, 0))
    for side in (-1, 1):
        p.ring(METAL, .014, .0035, (side * .084, .056, 0), (90, 0, 0), 14, 6)
    p.rod(Look(WOOD.colour), (.030, .06, -.020), (.044, .168, -.026), .003, around=6)
    p.lathe(gloss('fffaf0', .6), [(0, 0), (.030, 0), (.030, .004), (0, .0042)], (.043, .150, -.026), (90, 0, 0), 22)
    sweep(p, gloss(GREEN), [(.027, .146, -.019), (.036, .156, -.019), (.046, .146, -.019), (.058, .154, -.019)], (.003, .005, .004, .0015), 6)
    p.ring(gloss(RED), .027, .003, (.043, .150, -.020), (90, 0, 0), 22, 5)
    p.rod(gloss(RED), (.024, .131, -.0185), (.062, .169, -.0185), .003, around=6)


@piece
def food_caramelo(p):
    """Caramel With Grip."""
    for x, z, turn, tone in ((-.034, .020, 24, ORANGE), (.040, -.014, -30, VIOLET)):
        spin = lambda q: (x + q[0] * np.cos(np.radians(turn)), q[1], z - q[0] * np.sin(np.radians(turn)))
        lump(p, gloss(tone, .2), (.030, .020, .022), (x, .022, z), .02, 2, 1, (0, turn, 0))
        for side in (-1, 1):
            sweep(p, gloss(tone, .25), [spin((side * .028, .022)), spin((side * .038, .022)), spin((side * .058, .022))], (.007, .005, .020), 10, flat=.35)
        for k in (-.010, .008):
            sweep(p, gloss('fff3dc', .3), [(*spin((k, .0425))[:1], .0425 - .0, spin((k, 0))[2] - .0), (*spin((k, .036))[:1], .036, spin((k, 0))[2] + .016), (*spin((k, .022))[:1], .020, spin((k, 0))[2] + .0225)], .0028, 6)


# ---- Christmas

def person_cookie(p, at, turn, dough, icing):
    outline = curve([(0, .050), (.020, .044), (.021, .026), (.014, .016), (.044, .018), (.046, .004), (.018, -.002), (.018, -.020), (.032, -.046), (.016, -.054), (0, -.028),
                     (-.016, -.054), (-.032, -.046), (-.018, -.020), (-.018, -.002), (-.046, .004), (-.044, .018), (-.014, .016), (-.021, .026), (-.020, .044)], 3)
    p.plate(Look(dough, .85), outline * 1.25, .011, at, turn, .003)
    m = np.radians(turn[0])
    on = lambda x, y: (at[0] + x, at[1] + y * np.cos(m) - .0062 * np.sin(m), at[2] + y * np.sin(m) + .0062 * np.cos(m))
    for x in (-.009, .009):
        p.ball(INK, .0032, on(x, .046), 1, 8, 4)
    p.strokes(icing, [[(-.010, .030), (-.005, .026), (.005, .026), (.010, .030)]], on(0, 0), .0032, 1, turn)
    for side in (-1, 1):
        p.strokes(icing, [[(side * .040, .024), (side * .043, .014), (side * .049, .022), (side * .052, .010)], [(side * .026, -.044), (side * .036, -.050)]], on(0, 0), .0030, 1, turn)
    return on


@piece
def food_galleta_gengibre(p):
    """Gingerbread Neighbor: he only wanted to ask for sugar."""
    on = person_cookie(p, (0, .068, 0), (-14, 0, 0), 'b8743a', gloss('fffaf2', .5))
    for y, tone in ((.010, RED), (-.008, GREEN), (-.026, RED)):
        p.ball(gloss(tone, .2), .0055, on(0, y), 1, 10, 5)
    p.box(gloss('fffaf2', .4), (.028, .018, .018), (.068, .009, .030), .003, (0, 20, 0))
    p.box(gloss('fffaf2', .4), (.018, .018, .018), (.052, .009, .048), .003, (0, -25, 0))


def roast(p, skin, dish_rim):
    """A bird on its back."""
    dish(p, .145, rim=dish_rim)
    lump(p, gloss(skin, .35), (.078, .056, .062), (0, .066, 0), .03, 2, 7)
    for side in (-1, 1):
        sweep(p, gloss(skin, .35), [(.038, .060, side * .048), (.070, .078, side * .050), (.096, .088, side * .036)], (.028, .022, .009), 14)
        p.rod(gloss('fff6e6', .4), (.094, .087, side * .037), (.116, .097, side * .030), .0055, around=8)
        p.ball(gloss('fff6e6', .4), .0085, (.118, .098, side * .027), 1, 10, 5)
        sweep(p, gloss(skin, .35), [(-.030, .080, side * .055), (-.052, .060, side * .070), (-.026, .046, side * .076)], (.013, .014, .008), 10)


@piece
def food_pavo(p):
    """Turkey in a Scarf."""
    roast(p, 'c8772f', 'd9433a')
    a = np.linspace(0, 2 * np.pi, 25)
    sweep(p, cloth(RED), np.stack([np.full(25, -.056), .070 + .046 * np.cos(a), .050 * np.sin(a)], 1), .0105, 9, stripes=(RED, RED, 'fff3dc'))
    p.box(cloth(RED), (.024, .060, .010), (-.062, .048, .056), .004, (12, 0, 8))
    for i in range(7):
        a = i * .9 + .4
        p.ball(gloss(('d9433a', 'e8b04a')[i % 2], .3), .011, (.118 * np.sin(a), .026, .112 * np.cos(a)), 1, 12, 6)


@piece
def food_ponche(p):
    """Friendly Punch."""
    p.lathe(GLASS, [(.040, 0), (.042, .004), (.016, .012), (.034, .022), (.078, .050), (.086, .082), (.083, .082), (.076, .056)], (0, 0, 0), around=32)
    p.lathe(gloss('e2552f', .12), [(.0795, .070), (0, .0705)], (0, 0, 0), around=32)
    slice_of(p, ORANGE, 'ffc078', .024, (-.026, .071, .022))
    slice_of(p, 'ffd23f', 'fff0a8', .021, (.034, .071, .010))
    for x, z in ((.004, .044), (-.010, -.030), (.030, -.036), (-.050, -.012)):
        p.ball(gloss('b8122f', .15), .009, (x, .074, z), 1, 12, 6)
    sweep(p, METAL, [(.010, .060, -.020), (.030, .110, -.050), (.052, .142, -.078), (.066, .132, -.090)], .004, 7)
    glass(p, gloss('e2552f', .12), .024, .040, .8, (.104, 0, .050))


@piece
def food_sopa_galets(p):
    """Soup of Yesterday. It was good then, too."""
    top = soup(p, 'e8b64c', look=CORAL)
    for i in range(8):
        a, r = i * 2.4 + .4, .066 * np.sqrt((i + .5) / 8)
        x, z = r * np.sin(a), r * np.cos(a)
        p.lathe(gloss('f7dfa4', .4), [(.006, -.012), (.012, -.006), (.013, .006), (.007, .013), (.005, .012), (.010, .004)], (x, top + .004, z), (70, 50 * i, 0), 14)
    for x, z in ((.012, .022), (-.036, -.020)):
        lump(p, Look(MEAT, .8), (.013, .013, .013), (x, top + .004, z), .08, 5, 2)
    for i in range(7):
        p.box(gloss(GREEN), (.005, .001, .005), (.058 * np.sin(i * 1.9), top + .0012, .058 * np.cos(i * 1.9)), 0, (0, 30 * i, 0))
    steam(p, -.02, top + .030, 0)
    steam(p, .022, top + .026, -.010)


@piece
def food_sorbete(p):
    """Snow, Lemon."""
    coupe(p)
    for x, y, z in ((-.019, .094, .010), (.020, .094, .008), (0, .122, .004)):
        lump(p, Look('fffbe0', .85), (.026, .025, .026), (x, y, z), .04, 5, int(100 + 1000 * x))
    slice_of(p, 'ffd23f', 'fff0a8', .022, (.038, .110, -.014), (80, 20, 0))
    p.plate(light('e6f6ff', .5), scaled(STAR, .012), .003, (-.006, .152, .010), (-10, 0, 12))
    sprig(p, (-.020, .118, .020), size=.022, leaves=3)


@piece
def food_turron(p):
    """Nougat With Corners."""
    board(p, .22, .15)
    chance = np.random.default_rng(3)
    for x, y, z, turn in ((-.044, .028, .014, 6), (.050, .028, -.010, -14), (.002, .056, .002, 32)):
        p.box(Look('f7e6c4', .7), (.082, .026, .052), (x, y, z), .003, (0, turn, 0))
        m = np.radians(turn)
        for i in range(11):
            u, w = chance.uniform((-.034, -.019), (.034, .019))
            p.ball(Look(('b9773c', 'd39a5a')[i % 2], .7), .0065, (x + u * np.cos(m) + w * np.sin(m), y + .0128, z - u * np.sin(m) + w * np.cos(m)), .42, 9, 4, (0, 50 * i, 0), 1.5)


@piece
def food_uvas(p):
    """Twelve Fast Grapes."""
    dish(p, .10, rim='9b7dff')
    places = [(.034 * np.sin(a), .030, .034 * np.cos(a)) for a in np.arange(6) * 1.047] + [(.019 * np.sin(a), .054, .019 * np.cos(a)) for a in np.arange(4) * 1.571 + .5] + [(-.008, .076, 0), (.010, .078, .006)]
    for x, y, z in places:
        p.ball(gloss('a9c94e', .15), .0175, (x, y, z), 1.08, 16, 8)
    sweep(p, Look('7a5a34', .8), [(0, .085, 0), (.004, .104, -.004), (.016, .116, -.006)], .0035, 6)
    p.leaf(gloss(GREEN, .6), .050, .042, (.002, .098, -.004), (0, 200, 0), 60, 40, 4)


# ---- Easter

@piece
def food_easter_choco_egg(p):
    """Egg With a Secret: it rattles."""
    p.lathe(gloss(SUN, .5), [(.024, 0), (.028, .003), (.024, .018), (.030, .022)], (0, 0, 0), around=24)
    p.lathe(gloss(CHOCOLATE, .25), [(0, .010), (.026, .018), (.043, .042), (.046, .062), (.038, .094), (.022, .116), (0, .123)], (0, 0, 0), around=30)
    line = [(.0465 * np.sin(t), .066 + .006 * np.sin(8 * t), .0465 * np.cos(t)) for t in np.linspace(0, 2 * np.pi, 49)]
    sweep(p, gloss(PINK, .3), line, .0042, 6)
    for i in range(9):
        a = i * .698
        p.ball(gloss(('fff3dc', MINT)[i % 2], .3), .0052, (.042 * np.sin(a), .088, .042 * np.cos(a)), 1, 10, 5)
    for side in (-1, 1):
        p.ball(cloth(CORAL), .016, (side * .016, .128, .004), .62, 12, 6, (0, 0, side * 22), .5)
    p.ball(cloth('c9503f'), .007, (0, .126, .006), 1, 10, 5)


@piece
def food_easter_bread(p):
    """Bread With a Braid."""
    board(p, .24, .22)
    t = np.linspace(0, 2 * np.pi, 90)
    for i in range(3):
        wave = 9 * t + i * 2.094
        r = .066 + .015 * np.sin(wave)
        sweep(p, Look(('d38b42', 'c97f38', 'dd9a50')[i], .45), np.stack([r * np.cos(t), .036 + .012 * np.sin(2 * wave), r * np.sin(t)], 1), .0175, 10)
    for a, tone in ((.6, CORAL), (2.7, TEAL), (4.8, SUN)):
        p.ball(gloss(tone, .3), .019, (.066 * np.cos(a), .062, .066 * np.sin(a)), 1.2, 16, 8, (20, 0, 0))


@piece
def food_easter_cookies(p):
    """Cookies From a Rabbit."""
    dish(p, .115, rim='f5a5bc')
    outline = curve([(0, .022), (.012, .030), (.016, .056), (.026, .058), (.026, .034), (.024, .016), (.030, 0), (.022, -.022), (0, -.030),
                     (-.022, -.022), (-.030, 0), (-.024, .016), (-.026, .034), (-.026, .058), (-.016, .056), (-.012, .030)], 3)
    for x, y, z, turn, tone in ((-.042, .0195, .020, 20, 'fff3dc'), (.046, .0195, .026, -24, PINK), (0, .034, -.030, 4, MINT)):
        p.plate(Look('e0ac66', .85), outline * 1.12, .012, (x, y, z), (-82, turn, 0), .003)
        p.plate(gloss(tone, .4), outline * .96, .003, (x, y + .0072, z), (-82, turn, 0), .001)
        m = np.radians(turn)
        for u, w, r, c in ((-.010, 0, .0032, INK.colour), (.010, 0, .0032, INK.colour), (0, .009, .0036, CORAL)):
            p.ball(gloss(c), r, (x + u * np.cos(m) + w * np.sin(m), y + .0102, z - u * np.sin(m) + w * np.cos(m)), .7, 8, 4)


# ---- The Moon festival

@piece
def food_lunar_pekin(p):
    """Duck on Good Terms."""
    roast(p, '9c3f1f', 'ffc53d')
    for i in range(9):
        a = i * .698
        p.lathe(gloss('cfe8a0', .5), [(0, 0), (.017, 0), (.017, .004), (0, .0042)], (.112 * np.sin(a), .021, .106 * np.cos(a)), (8, 0, 8), 16)
    for i in range(5):
        p.rod(gloss(GREEN), (-.100, .026, -.040 + .012 * i), (-.052, .036, .060 + .006 * i), .004, around=6)


@piece
def food_lunar_pasta(p):
    """The Longest Noodle. Nobody has seen the other end."""
    top = soup(p, 'c98a3a', look=RED)
    chance = np.random.default_rng(4)
    for i in range(16):
        r, start = chance.uniform(.018, .066), chance.uniform(0, 360)
        ring = arc(r, start, start + 270, 18)
        sweep(p, gloss('f8dc98', .4), np.stack([ring[:, 0], top + .004 + .006 * np.sin(np.linspace(0, 8, 18) + i), ring[:, 1]], 1), .0045, 6)
    lift = [(.020 + .004 * np.sin(9 * t), top + .100 * t, .006 * np.cos(9 * t)) for t in np.linspace(0, 1, 16)]
    over = [(.020 + .018 * np.sin(t), top + .100 + .010 * np.cos(t), .010 * t / 3) for t in np.linspace(-.6, 2.6, 9)]
    sweep(p, gloss('f8dc98', .4), lift + over + [(.044, top + .070, .012), (.040, top + .030, .016), (.046, top, .020)], .0045, 7)
    for z in (-.006, .016):
        p.rod(gloss('b8352b', .3), (-.034, top + .074, z), (.128, top + .150, z * 1.6), .0032, .0048, 8, 'ab')


@piece
def food_lunar_jiao_zi(p):
    """Dumplings With Luck, in their steamer."""
    p.lathe(Look('e0b26c', .6), [(0, 0), (.095, 0), (.098, .004), (.098, .044), (.098, .044), (.088, .044), (.086, .022)], (0, 0, 0), around=32)
    for y in (.010, .036):
        p.ring(Look('b9813f', .6), .098, .0035, (0, y, 0), around=32, sides=6)
    p.lathe(Look('f0d49c', .8), [(.088, .020), (0, .0205)], (0, 0, 0), around=32)
    for i in range(6):
        a, r = i * 1.257, (.052 if i < 5 else 0)
        x, z, turn = r * np.sin(a), r * np.cos(a), 72 * i + 20
        lump(p, gloss('fbf0dc', .4), (.029, .019, .018), (x, .038, z), .03, 2, i, (0, turn, 0))
        m = np.radians(turn)
        ridge = [(x + u * np.cos(m), .056 - 9 * u * u + .0022 * np.sin(u * 900), z - u * np.sin(m)) for u in np.linspace(-.028, .028, 19)]
        sweep(p, gloss('f3dfbd', .4), ridge, .0042, 6)
    steam(p, -.026, .082, .010)
    steam(p, .030, .080, -.006)


# ---- Summer

@piece
def food_summer_watermelon(p):
    """Half a Melon Boat."""
    t = np.linspace(-np.pi / 2, 0, 10)
    p.lathe(gloss('3f8d4a', .3), np.stack([.084 * np.cos(t), .084 + .084 * np.sin(t)], 1), (0, 0, 0), around=32)
    for i in range(8):
        a = i * .785
        line = [(.0848 * np.cos(b) * np.sin(a + .05 * np.sin(9 * b)), .084 + .0848 * np.sin(b), .0848 * np.cos(b) * np.cos(a + .05 * np.sin(9 * b))) for b in np.linspace(-1.3, -.02, 14)]
        sweep(p, gloss('2c6b3a', .3), line, .0045, 6, flat=.4)
    p.sheet(gloss('e8f3c8', .5), disc(.084, around=36), (0, .0842, 0), (-90, 0, 0))
    p.sheet(gloss('ef4f52', .4), disc(.076, around=36), (0, .0846, 0), (-90, 0, 0))
    for i in range(16):
        a, r = i * 2.4, .062 * np.sqrt((i + .5) / 16)
        p.ball(INK, .0034, (r * np.sin(a), .0856, r * np.cos(a)), .5, 7, 4, (0, np.degrees(a), 0), 1.6)
    p.rod(Look(WOOD.colour), (0, .08, 0), (0, .200, 0), .0028, around=6)
    p.plate(gloss('fffaf2', .7), [(.004, 0), (.070, .016), (.004, .098)], .0015, (0, .096, 0), (0, 12, 0))
    p.plate(gloss(SUN, .7), [(0, 0), (-.022, -.008), (0, -.016)], .0015, (0, .201, 0), (0, 12, 0))


@piece
def food_summer_smoothie(p):
    """Smoothie With a Hat."""
    top = glass(p, gloss('f58ab0', .25), .036, .110, .96, foot=.022)
    lump(p, gloss('ffc2d6', .4), (.031, .012, .031), (0, top, 0), .05, 4, 1)
    for i in range(8):
        a = np.radians(45 * i), np.radians(45 * i + 45)
        p.plate(gloss((CORAL, 'fff3dc')[i % 2], .6), [(0, 0), (.040 * np.cos(a[0]), .040 * np.sin(a[0])), (.040 * np.cos(a[1]), .040 * np.sin(a[1]))], .002, (.020, top + .056, .002), (-74, 0, 0))
    p.rod(Look(WOOD.colour), (.014, top, .002), (.020, top + .062, .002), .002, around=5)
    straw(p, -.016, top + .012, -.004, TEAL)
    lump(p, gloss('d9304a', .3), (.012, .015, .012), (-.004, top + .018, .018), .05, 5, 2)


@piece
def food_summer_icecream(p):
    """Ice Cream in a Hurry: it has begun to go."""
    p.lathe(CHROME, [(.036, 0), (.036, .005), (.006, .010), (.006, .046)], (0, 0, 0), around=22)
    p.ring(CHROME, .022, .003, (0, .050, 0), around=20, sides=6)
    p.lathe(Look('dda156', .8), [(0, .012), (.006, .016), (.030, .092), (.032, .094), (.032, .100), (.026, .100)], (0, 0, 0), around=20)
    for i in range(7):
        a = i * .898
        sweep(p, Look('b97f3a', .8), [(.0145 * np.sin(a), .034, .0145 * np.cos(a)), (.0235 * np.sin(a + .45), .066, .0235 * np.cos(a + .45)), (.0325 * np.sin(a + .9), .094, .0325 * np.cos(a + .9))], .0013, 5)
    lump(p, gloss('f8a8bf', .45), (.034, .029, .034), (0, .116, 0), .04, 5, 1)
    lump(p, gloss('fff0c4', .45), (.031, .028, .031), (.002, .154, 0), .04, 5, 2)
    p.ball(gloss(RED, .12), .011, (.004, .190, 0), 1, 14, 7)
    for x, z, long in ((.026, .022, .030), (-.020, .028, .020), (.008, .034, .036)):
        sweep(p, gloss('f8a8bf', .35), [(x, .106, z), (x * 1.02, .106 - long * .6, z * 1.02), (x, .106 - long, z)], (.006, .005, .007), 8)
    p.box(Look('dda156', .8), (.008, .060, .022), (-.022, .182, -.008), .002, (0, 20, 24))


# ---- Harvest

@piece
def food_autumn_turkey(p):
    """Very Thankful Turkey."""
    roast(p, 'b9662a', '9a6442')
    for i in range(9):
        a = np.radians(-64 + 16 * i)
        p.plate(Look((ORANGE, RED, 'e8b04a')[i % 3], .8), [(-.008, .030), (.008, .030), (.015, .092), (0, .106), (-.015, .092)], .003, (-.066, .056, 0), (0, 90, -np.degrees(a)))
    for i in range(6):
        a = i * 1.047 + .3
        lump(p, gloss((ORANGE, '8a3f5a')[i % 2], .4), (.014, .012, .014), (.116 * np.sin(a), .026, .110 * np.cos(a)), .05, 4, i)


@piece
def food_autumn_mashed_potatoes(p):
    """Mashed Potato Hill, with a lake."""
    bowl(p, .105, .056, gloss(ORANGE, .3))
    lump(p, Look('f8e6ae', .75), (.092, .058, .092), (0, .046, 0), .07, 4, 6)
    p.lathe(gloss('8a4f24', .15), [(.036, .0985), (.030, .1015), (0, .1015)], (0, 0, 0), around=20)
    sweep(p, gloss('8a4f24', .2), [(.028, .100, .012), (.054, .090, .026), (.074, .066, .036)], (.008, .007, .009), 8, flat=.6)
    p.box(gloss('ffd964', .3), (.022, .012, .022), (-.006, .106, -.002), .003, (6, 30, 4))
    for i in range(9):
        a = i * .7
        p.box(gloss(GREEN), (.006, .002, .006), (.060 * np.sin(a), .090, .060 * np.cos(a)), 0, (30 * np.cos(a), 40 * i, -30 * np.sin(a)))


@piece
def food_autumn_cob(p):
    """Corn, All Ears."""
    dish(p, .125, rim='5aa552')
    for z, turn in ((.030, 8), (-.034, -10)):
        m = np.radians(turn)
        at = lambda u, y, w: (u * np.cos(m) + w * np.sin(m), y, z - u * np.sin(m) + w * np.cos(m))
        for i in range(15):
            u = -.066 + .0094 * i
            r = .0245 * np.sqrt(max(.2, 1 - ((u - .0) / .082) ** 4))
            for k in range(-4, 5):
                a = k * .52 + .26 * (i % 2)
                p.ball(Look(('ffcf3f', 'f0b224')[(i + k) % 2], .3, even=True), .0070, at(u, .040 + r * np.cos(a), r * np.sin(a)), 1, 6, 3)
        for side in (-1, 0, 1):
            p.leaf(gloss(('8cc653', '5aa552')[side % 2], .6), .110, .044, at(-.086, .030 + .010 * abs(side), .014 * side), (0, 90 + turn + 14 * side, 0), 78, 14, 4)
        p.ball(gloss('ffe58a', .2), .012, at(.010, .068, 0), .5, 10, 5)


# ---- Spring

@piece
def food_spring_cake(p):
    """First Sun Cake."""
    dish(p, .12, rim='ffc53d')
    p.lathe(Look('f8dfa0', .8), [(0, .014), (.074, .014), (.074, .050), (0, .050)], (0, 0, 0), around=36)
    p.lathe(gloss('fff8ea', .4), [(.076, .044), (.080, .052), (.078, .066), (.066, .074), (0, .075)], (0, 0, 0), around=36)
    for i in range(12):
        a = i * .5236
        sweep(p, gloss('fff8ea', .4), [(.077 * np.sin(a), .052, .077 * np.cos(a)), (.078 * np.sin(a), .040 - .008 * (i % 2), .078 * np.cos(a))], (.009, .008), 8)
        p.plate(gloss(SUN, .4), [(-.006, .028), (.006, .028), (0, .046)], .004, (0, .0775, 0), (-90, 30 * i, 0))
    p.lathe(gloss(SUN, .35), [(0, 0), (.026, 0), (.026, .005), (0, .0055)], (0, .075, 0), around=24)
    for x in (-.009, .009):
        p.ball(INK, .0032, (x, .0806, -.003), 1, 8, 4)
    sweep(p, INK, [(-.008, .0808, .007), (0, .0808, .011), (.008, .0808, .007)], .0013, 5)
    for a, tone in ((.5, CORAL), (1.9, PINK), (3.3, VIOLET), (4.7, SKY), (5.8, CORAL)):
        for k in range(5):
            p.ball(gloss(tone, .4), .0052, (.060 * np.sin(a) + .0065 * np.sin(k * 1.257), .0780, .060 * np.cos(a) + .0065 * np.cos(k * 1.257)), .6, 8, 4)
        p.ball(gloss('fff3a0', .3), .0042, (.060 * np.sin(a), .0805, .060 * np.cos(a)), 1, 8, 4)


@piece
def food_spring_jam(p):
    """Jam From Next Door."""
    p.lathe(gloss('b8203f', .10), [(0, 0), (.036, 0), (.041, .006), (.041, .066), (.034, .076)], (0, 0, 0), around=28)
    p.lathe(GLASS, [(.034, .076), (.034, .084)], (0, 0, 0), around=28)
    p.lathe(cloth('fff8ee'), [(.048, .080), (.046, .086), (.037, .088), (.037, .100), (.035, .102), (0, .103)], (0, 0, 0), around=28)
    for i in range(11):
        a, r = i * 2.4, .030 * np.sqrt((i + .5) / 11)
        p.sheet(cloth(RED), disc(.0042, around=10), (r * np.sin(a), .1036, r * np.cos(a)), (-90, 0, 0))
    p.ring(cloth(TEAL), .0385, .0026, (0, .0865, 0), around=28, sides=5)
    p.box(Look('fffaf0', .9), (.046, .034, .002), (0, .038, .0405), .001)
    lump(p, gloss('d9304a', .3), (.009, .011, .004), (0, .037, .0420), .04, 4, 2)
    p.leaf(gloss(GREEN), .010, .007, (0, .047, .0425), (0, 0, 0), 20, 40, 3)
    lump(p, Look('e8b466', .8), (.044, .010, .036), (.072, .010, .036), .04, 3, 4)
    lump(p, gloss('b8203f', .12), (.030, .006, .024), (.072, .0185, .036), .09, 5, 5)


@piece
def food_spring_juice(p):
    """Juice With Manners: it wears a bow tie."""
    top = glass(p, gloss('ffa02e', .12), .038, .112, .86)
    slice_of(p, ORANGE, 'ffc078', .028, (.036, .110, .004), (90, 0, 0))
    straw(p, -.012, top + .018, -.006, GREEN)
    for side in (-1, 1):
        p.plate(cloth(INK.colour), [(0, -.003), (side * .022, -.011), (side * .022, .011), (0, .003)], .005, (0, .064, .0385), (-6, 0, 0))
    p.ball(cloth(INK.colour), .005, (0, .064, .0405), 1, 10, 5)
