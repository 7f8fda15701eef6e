"""What a cook uses, named as in UtensilioDAO, and food for the hands. Small tools are held at the origin; everything else
has its foot there. Fronts look along +z."""
import numpy as np
from catalogue import piece, pieces
from faces import arch, exclamation, eyes, smile
from forms import Look, curve, disc, rectangle
from kitchen import DEEP, cupboard
from looks import CHROME, CORAL, CREAM, DARK_WOOD, GOLD, INK, LEAF, METAL, MINT, PALE, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, gloss, light
from measures import COUNTER


@piece
def kitchen_worktop(p):
    """1 m of worktop with nothing on it yet."""
    cupboard(p, 1, 2)
    p.box(PALE, (1, .036, DEEP + .02), (0, COUNTER - .018, .01), .010)


@pieces('knife', 0, 3)
def knife(p, n):
    """Trusty Knife, Second Opinion (it has teeth), Sharp Opinion, Last Word. The handle is at the origin."""
    handle = (DARK_WOOD, gloss(CORAL), gloss('1f6f68', .2), GOLD)[n]
    metal = GOLD if n >= 2 else CHROME
    p.rod(handle, (0, -.055, 0), (0, .055, 0), .012, .011, around=12, caps='ab')
    p.ball(metal if n == 2 else handle, .0155 if n == 2 else .0135, (0, -.056, 0), 1, 12, 7)
    p.rod(metal, (0, .048, 0), (0, .060, 0), .0135, around=12, caps='ab')
    blade = (curve([(-.010, .055), (.020, .055), (.024, .11), (.016, .165), (-.008, .195)], 3),
             [(-.010, .055)] + [(.018 + .004 * (i % 2), .055 + .0118 * i) for i in range(13)] + [(.004, .222), (-.010, .222)],
             [(-.014, .058), *curve([(.050, .058), (.058, .100), (.055, .150), (.036, .205), (-.010, .248)], 3, closed=False)],
             [(-.012, .062), (.062, .062), (.066, .20), (.058, .212), (-.012, .212)])[n]
    p.plate(CHROME, blade, .004, (0, 0, 0), smooth=False)
    edge = {0: [(.017, .062), (.020, .11), (.012, .160)], 2: curve([(.046, .064), (.0545, .100), (.0505, .148), (.032, .201), (-.006, .236)], 3, closed=False), 3: [(.058, .068), (.061, .196)]}.get(n)
    for side in (1, -1):
        if edge is not None:       # ground to a shine
            p.strokes(gloss('f4f4fa', .1), [np.array(edge) * (side, 1)], (0, 0, side * .0022), .005, turn=(0, 0 if side > 0 else 180, 0))
        if n == 2:
            for i in range(5):      # folded many times, as waves in the steel show
                x = np.linspace(-.010, .042 - .0017 * i * i, 12)
                wave = np.stack([side * x, .078 + .027 * i + .0050 * np.sin(x * 150 + i)], 1)
                p.strokes(gloss('9d96bd', .3), [wave], (0, 0, side * .0022), .0030, turn=(0, 0 if side > 0 else 180, 0))
        if n == 3:
            p.sheet(INK, disc(.009, 0, 0, 14), (.044, .188, side * .0022), (0, 0 if side > 0 else 180, 0))
            border = np.array([(.050, .070), (-.007, .070), (-.007, .205), (.052, .205)])
            p.strokes(GOLD, [border * (side, 1)], (0, 0, side * .0022), .0045, turn=(0, 0 if side > 0 else 180, 0))
            exclamation(p, GOLD, (.024, .132, side * .0022), .095, (0, 0 if side > 0 else 180, 0))
    for y in (-.030, 0, .030):
        if n == 2:
            p.ring(GOLD, .0118, .0022, (0, y, 0), around=12, sides=5)
        else:
            p.ball(gloss('c42e70', .1) if n == 3 else CHROME, .006 if n == 3 else .004, (0, y, .0105), 1, 8, 5)


@piece
def bowl(p):
    """The Big Bowl."""
    p.lathe(gloss(MINT, .3), [(.05, 0), (.075, .012), (.130, .095), (.130, .095), (.122, .095), (.070, .022), (0, .020)], (0, 0, 0), around=20)
    p.ring(gloss(CORAL), .130, .006, (0, .093, 0), around=20, sides=5)


@piece
def mixer(p):
    """Thunder Mixer: held at the handle, sticks down."""
    p.box(gloss(VIOLET, .3), (.055, .055, .19), (0, 0, .01), .020)
    p.rod(INK, (0, .050, -.06), (0, .050, .07), .012, around=8, caps='ab')
    for z in (-.055, .065):
        p.rod(INK, (0, .02, z), (0, .050, z), .010, around=6, caps='')
    for x in (-.017, .017):
        p.rod(CHROME, (x, -.02, .055), (x, -.16, .055), .004, around=5)
        p.ring(CHROME, .024, .003, (x, -.145, .055), (90, 0, 0), 10, 4)
        p.ring(CHROME, .024, .003, (x, -.145, .055), (90, 90, 0), 10, 4)


@pieces('cookingpot', 1, 3)
def pot(p, n):
    """One with a lid, one with ears, and one of destiny."""
    metal = (gloss(TEAL, .35), gloss(CORAL, .25), gloss('4c4670', .2))[n - 1]
    r = .095 + .010 * n
    belly = 1.10 if n == 3 else 1
    p.lathe(metal, [(r - .012, 0), (r * belly, .035), (r * belly, .075), (r, .13), (r, .13), (r - .008, .13), (r - .008, .095), (0, .094)], (0, 0, 0), around=24)
    p.ring(GOLD if n > 1 else metal.dark(.85), r, .005, (0, .130, 0), around=24, sides=6)
    p.lathe(gloss('f0a04a', .4), [(r - .009, .098), (0, .100)], (0, 0, 0), around=16)
    for side in (-1, 1):
        if n == 2:     # ears
            p.lathe(metal, [(0, -.007), (.034, -.007), (.036, 0), (.034, .007), (0, .007)], (side * (r + .022), .118, 0), (90, 0, 0), 20)
            p.lathe(gloss('f9c7b8', .4), [(.021, .0075), (0, .009)], (side * (r + .022), .118, 0), (90, 0, 0), 18)
            p.ring(GOLD, .012, .003, (side * (r + .036), .078, 0), (90, 0, 0), 12, 5)       # earrings
        else:
            p.ring(GOLD if n == 3 else metal.dark(.8), .022, .006, (side * (r + .012), .105, 0), around=14, sides=6)
    if n == 2:         # a bear's face below the ears
        face = p.part('face')   # as a part of its own it doesn't darken the pot
        eyes(face, (0, .082, r * .975), .062, .028, (0, .06))
        face.ball(gloss(INK.colour), .012, (0, .058, r + .002), .75, 10, 5)
        smile(face, (0, .044, r), .034, .010, .005)
    if n == 1:         # its lid is a little late
        p.lathe(metal, [(r * .96, 0), (r, .004), (r * .90, .012), (r * .5, .024), (0, .028)], (.012, .146, -.052), (10, 0, 4), 24)
        p.ball(DARK_WOOD, .016, (.010, .186, -.046), .9, 12, 8)
    if n == 3:         # stars and golden feet
        for i in range(12):
            a = np.radians(30 * i)
            p.sheet(GOLD, star((.025, .016)[i % 2]), (r * 1.105 * np.sin(a), .056, r * 1.105 * np.cos(a)), (0, 30 * i, 0))
        for i in range(3):
            a = np.radians(60 + 120 * i)
            p.ball(GOLD, .020, (r * .84 * np.sin(a), .010, r * .84 * np.cos(a)), .9, 8, 5)
        p.sheet(light('c3adff', .6), star(.052), (0, .1012, 0), (-90, 0, 0))
        for i in range(6):
            a = i * 2.4
            p.sheet(light('fff0b8', .8), disc(.005, .075 * np.sin(a), .075 * np.cos(a), 5), (0, .1012, 0), (-90, 0, 0))


def star(size):
    return [(size * (.45 if i % 2 else 1) * np.sin(i * np.pi / 5), size * (.45 if i % 2 else 1) * np.cos(i * np.pi / 5)) for i in range(10)]


@pieces('pan', 1, 3)
def pan(p, n):
    """Small Flat Friend, Loud Pan with its waves, and the one that never sticks. The handle is at the origin, the pan in front of it."""
    metal, inside = ((gloss('56527e', .3), gloss('3b3858', .35)), (gloss(CORAL, .25), gloss('fbeed4', .4)), (GOLD, gloss('d98f2a', .2)))[n - 1]
    r, z, deep = .105 + .010 * n, .20 + .010 * n, (.030, .050, .038)[n - 1]
    p.rod((DARK_WOOD, INK, gloss(VIOLET))[n - 1], (0, 0, -.06), (0, -.004, z - r), .013, .010, around=10, caps='ab')
    p.lathe(metal, [(0, .008 - deep - .001), (r * .8, .008 - deep), (r, .008), (r, .008), (r - .006, .009)], (0, 0, z), around=28)
    p.lathe(inside, [(r - .006, .009), (r * .78, .014 - deep), (0, .014 - deep)], (0, 0, z), around=28)
    rings = ((.62,), (.30, .48, .66), (.60,))[n - 1]
    for part in rings:
        p.ring(metal, r * part, .0016, (0, .0145 - deep, z), around=24, sides=4)
    if n == 1:      # a smile
        for x in (-.020, .020):
            p.sheet(gloss('8d88b8'), disc(.0065, x, .012, 10), (0, .0150 - deep, z), (-90, 0, 0))
        p.strokes(gloss('8d88b8'), [arch(.046, -.016)], (0, .0150 - deep, z + .012), .006, turn=(-90, 0, 0))
    if n == 2:      # and a second grip
        p.ring(INK, .020, .006, (0, .002, z + r + .012), around=14, sides=6)
    if n == 3:
        p.sheet(metal, star(.036), (0, .0152 - deep, z), (-90, 0, 0))


@piece
def grill(p):
    p.box(INK, (.40, .07, .28), (0, .045, 0), .014)
    p.sheet(light('ff8a5c', .6), rectangle(.34, .22), (0, .0815, 0), (-90, 0, 0))
    for i in range(7):
        p.rod(CHROME, (-.15 + .05 * i, .090, -.12), (-.15 + .05 * i, .090, .12), .005, around=5)
    p.rod(gloss(CORAL), (.10, .045, .14), (.10, .045, .158), .020, around=10)


@piece
def fryer(p):
    p.box(gloss('f7f2e6', .35), (.26, .20, .30), (0, .105, 0), .020)
    p.box(gloss('f0b04a', .15), (.19, .010, .21), (0, .203, .01), .002, without='bottom')
    p.box(METAL, (.15, .020, .16), (0, .210, .01), .003)
    p.rod(INK, (0, .215, .09), (0, .255, .24), .012, around=8)
    p.rod(gloss(SUN), (-.07, .10, .148), (-.07, .10, .168), .020, around=10)


@piece
def esferificacion(p):
    """A bath in which juice turns into pearls."""
    p.lathe(gloss('cfe9f7', .1), [(.11, 0), (.13, .06), (.13, .06), (.122, .06), (.105, .012), (0, .010)], (0, 0, 0), around=18)
    for i in range(11):
        a, r = i * 2.4, .025 * np.sqrt(i)
        p.ball(gloss((CORAL, SUN, VIOLET)[i % 3], .1), .014, (r * np.sin(a), .035, r * np.cos(a)), 1, 8, 5)


@piece
def sifon(p):
    """A bottle whose golden horn turns soup into clouds. Held in the middle."""
    p.lathe(gloss(CORAL, .2), [(.038, -.12), (.042, -.11), (.042, .05), (.022, .09), (.018, .11)], (0, 0, 0), around=14)
    for y, out in ((-.112, .0405), (.052, .0415), (.088, .0235)):
        p.ring(GOLD, out, .0040, (0, y, 0), around=16, sides=5)
    p.box(GOLD, (.030, .036, .056), (0, .125, .004), .008)
    way = np.array([(0, .130, .026), (0, .130, .046), (0, .142, .066), (0, .164, .078)])
    for a, b, start, end in zip(way, way[1:], (.0075, .0085, .0130), (.0085, .0130, .0330)):
        p.rod(GOLD, a, b, start, end, 12, '')
    for x, y, z, r in ((0, .174, .082, .021), (.016, .184, .090, .015), (-.015, .186, .078, .016), (.004, .200, .090, .013)):
        p.ball(Look('fffaf2', .9, even=True), r, (x, y, z), .9, 8, 5)
    p.rod(INK, (0, .140, -.02), (0, .095, -.055), .007, around=6)
    p.ball(GOLD, .010, (0, .095, -.055), 1, 8, 4)


@piece
def jeringuillas(p):
    """Three golden syringes with three sauces; the one in the middle ends in a very small ladle."""
    for i, tone in enumerate((CORAL, LEAF, VIOLET)):
        x = -.036 + .036 * i
        p.rod(gloss(tone, .12), (x, -.055, 0), (x, .040, 0), .0115, around=10)
        for y, out in ((-.058, .0140), (-.008, .0128), (.042, .0140)):
            p.rod(GOLD, (x, y - .004, 0), (x, y + .004, 0), out, around=10, caps='ab')
        p.rod(GOLD, (x, -.105, 0), (x, -.062, 0), .0022, .0060, around=6)
        p.rod(GOLD, (x, .046, 0), (x, .086, 0), .0045, around=6)
        p.ring(GOLD, .0115, .0030, (x, .098, 0), (90, 0, 0), 14, 5)
        p.ball(gloss(tone, .12), .0070, (x, .098, 0), 1, 8, 5)
    p.rod(GOLD, (-.036, -.008, 0), (.036, -.008, 0), .0040, around=6)
    p.lathe(GOLD, [(.0005, -.0130), (.0115, -.0090), (.0155, .0020), (.0155, .0020), (.0135, .0020), (.0100, -.0070), (0, -.0100)], (0, -.112, .010), around=12)
    p.ball(gloss('ffd9e4', .1), .0070, (0, -.112, .010), 1, 8, 5)


# ---- what is in the other hand, or before the cook

@piece
def whisk(p):
    """The handle is at the origin, the wires along +y."""
    p.rod(gloss(CORAL), (0, -.060, 0), (0, .045, 0), .011, .013, around=8, caps='ab')
    for turn in range(0, 180, 45):
        a = np.radians(turn)
        loop = [(0, .045), (.016, .075), (.033, .125), (.026, .165), (0, .180)]
        both = [(r * np.cos(a), y, r * np.sin(a)) for r, y in loop] + [(-r * np.cos(a), y, -r * np.sin(a)) for r, y in loop[-2::-1]]
        for one, two in zip(both, both[1:]):
            p.rod(CHROME, one, two, .0022, around=4, caps='')


def spoon(p, look, long, bowl):
    p.rod(look, (0, -.06, 0), (0, long, 0), .0085, .0065, around=8, caps='ab')
    p.ball(look, bowl, (0, long + bowl * .8, 0), 1.35, 10, 6, deep=.35)


@piece
def wooden_spoon(p):
    spoon(p, WOOD, .16, .026)


@piece
def pearl_spoon(p):
    """For pearls: it has holes, and three pearls."""
    spoon(p, CHROME, .12, .026)
    for x, y, tone in ((-.008, .135, CORAL), (.009, .142, SUN), (.001, .155, VIOLET)):
        p.ball(gloss(tone, .1), .0085, (x, y, .008), 1, 8, 5)


@piece
def tongs(p):
    """They meet at +y."""
    for side in (-1, 1):
        p.rod(CHROME, (0, -.075, 0), (side * .022, .02, 0), .006, around=6)
        p.rod(CHROME, (side * .022, .02, 0), (side * .008, .15, 0), .006, .007, around=6)
        p.box(gloss(CORAL), (.010, .045, .020), (side * .010, .165, 0), .004)


@piece
def frying_basket(p):
    """The handle is at the origin, the basket in front of it."""
    p.rod(INK, (0, 0, -.065), (0, 0, .075), .012, around=8, caps='ab')
    p.rod(CHROME, (0, 0, .075), (0, -.005, .16), .005, around=6)
    for x in (-.065, -.022, .022, .065):
        p.rod(CHROME, (x, -.075, .16), (x, -.075, .33), .0028, around=4)
    for z in (.16, .2025, .245, .2875, .33):
        p.rod(CHROME, (-.065, -.075, z), (.065, -.075, z), .0028, around=4)
    for y in (-.04, -.005):
        for one, two in (((-.065, .16), (.065, .16)), ((.065, .16), (.065, .33)), ((.065, .33), (-.065, .33)), ((-.065, .33), (-.065, .16))):
            p.rod(CHROME, (one[0], y, one[1]), (two[0], y, two[1]), .0035, around=4)
    for x in (-.065, 0, .065):
        for z in (.16, .33):
            p.rod(CHROME, (x, -.075, z), (x, -.005, z), .0035, around=4)
    for i in range(16):     # chips
        a, r = i * 2.4, .013 * np.sqrt(i)
        p.box(gloss('f3c356', .5), (.011, .011, .062), (r * np.sin(a), -.062 + .010 * (i % 4), .245 + 1.2 * r * np.cos(a)), .002, (20 * np.sin(i), 47 * i, 0))


@piece
def hot_bowl(p):
    """In two mittens' width; it has been in there for three minutes. What is in it could be anything."""
    p.lathe(gloss(SKY, .3), [(.045, -.045), (.070, -.035), (.100, .030), (.100, .030), (.093, .030), (.066, -.015), (0, -.015)], (0, 0, 0), around=18)
    p.lathe(gloss('f0d9a8', .35), [(.086, .012), (.05, .024), (0, .028)], (0, 0, 0), around=16)


@piece
def baking_tray(p):
    """With a loaf in it that came out right."""
    p.box(METAL.dark(.75), (.30, .010, .20), (0, -.015, 0), .004)
    for x in (-.147, .147):
        p.box(METAL.dark(.75), (.010, .030, .20), (x, -.002, 0), .003)
    for z in (-.097, .097):
        p.box(METAL.dark(.75), (.30, .030, .010), (0, -.002, z), .003)
    for side in (-1, 1):    # mittens
        p.ball(Look(CORAL, .9), .045, (side * .165, -.004, .01), .75, 10, 6, deep=1.1)


@piece
def burner(p):
    """A ring to cook on, as one takes to the lake. It covers the cook's board."""
    p.box(gloss('f7f2e6', .35), (.27, .034, .27), (0, .019, 0), .012)
    p.lathe(INK, [(.112, .036), (.118, .044), (.100, .050), (0, .048)], (0, 0, 0), around=20)
    p.ring(light('ff7a45', .8), .070, .007, (0, .048, 0), around=18, sides=5)
    p.ring(light('ff7a45', .8), .035, .006, (0, .048, 0), around=12, sides=5)
    p.rod(gloss(CORAL), (.09, .019, .132), (.09, .019, .148), .015, around=10)


# ---- food

@piece
def food_ternera(p):
    p.plate(gloss('c4504a', .5), curve([(-.08, -.03), (-.03, -.055), (.06, -.045), (.085, .01), (.04, .05), (-.05, .045)], 2), .026, (0, 0, 0), edge=.007)
    p.ring(gloss('fbeed4'), .016, .005, (.035, .005, .013), (90, 0, 0), 10, 4)


@piece
def food_cerdo(p):
    p.ball(gloss('f0958f', .5), .055, (0, .01, 0), 1.2, 12, 7)
    p.rod(gloss('fbeed4'), (0, .07, 0), (0, .12, 0), .010, around=8)
    p.ball(gloss('fbeed4'), .015, (0, .122, 0), 1, 8, 4)


@piece
def food_pollo(p):
    p.ball(gloss('e0a356', .45), .048, (0, .02, 0), 1.15, 12, 7)
    p.rod(gloss('e0a356', .45), (0, -.01, 0), (0, -.07, 0), .028, .012, around=10)
    for x in (-.010, .010):
        p.ball(gloss('fbeed4'), .013, (x, -.08, 0), 1, 8, 4)


@piece
def food_pescado(p):
    p.ball(gloss(SKY, .2), .075, (-.015, 0, 0), .5, 14, 7, deep=.24)
    p.plate(gloss(VIOLET, .25), [(.045, 0), (.110, .040), (.095, 0), (.110, -.040)], .010, (0, 0, 0), smooth=False)
    for side in (-1, 1):
        p.ball(INK, .006, (-.065, .010, side * .014), 1, 6, 4)


@piece
def food_verdura(p):
    p.lathe(gloss('f08a34', .6), [(0, -.10), (.010, -.08), (.024, .03), (.018, .045), (0, .05)], (0, 0, 0), around=10)
    for i in range(3):
        p.leaf(Look(LEAF, .6), .08, .028, (0, .04, 0), (0, i * 120, 0), 14, 24, 3)


@piece
def food_fruta(p):
    p.ball(gloss(CORAL, .25), .042, (0, 0, 0), .92, 12, 7)
    p.rod(DARK_WOOD, (0, .034, 0), (.006, .058, 0), .003, around=5)
    p.leaf(Look(LEAF, .6), .035, .018, (.003, .048, 0), (0, 90, 0), 60, 20, 3)


@piece
def food_setas(p):
    for x, y, s in ((0, 0, 1), (.040, -.016, .7)):
        p.rod(gloss('fbeed4', .7), (x, y - .045 * s, 0), (x, y + .01, 0), .013 * s, .010 * s, around=8)
        p.lathe(gloss('c98f5a', .5), [(0, 0), (.040 * s, .002), (.036 * s, .022 * s), (0, .036 * s)], (x, y + .004, 0), around=12)


@piece
def food_cereales(p):
    p.ball(Look('d99a55', .7), .045, (0, 0, 0), .75, 12, 6, deep=2)
    for z in (-.04, 0, .04):
        p.box(Look('f3d5a0', .8), (.050, .006, .010), (0, .033 - abs(z) * .10, z), .002, (0, 25, 0))


@piece
def food_pasta(p):
    for i in range(9):
        a = i * 2.4
        r = .006 * np.sqrt(i)
        p.rod(gloss('f5d27a', .5), (r * np.sin(a) * 1.4, -.11, r * np.cos(a) * 1.4), (r * np.sin(a + .5) * 1.6, .11, r * np.cos(a + .5) * 1.6), .0035, around=5)
    p.ring(gloss(CORAL), .021, .006, (0, 0, 0), around=10, sides=5)


@piece
def food_arroz(p):
    p.box(gloss('fbf6ec', .7), (.085, .12, .05), (0, 0, 0), .018)
    p.sheet(gloss(TEAL), disc(.024, 0, 0, 12), (0, 0, .0255))
    p.box(gloss(CORAL), (.060, .014, .030), (0, .064, 0), .004)


@piece
def food_lacteos(p):
    p.plate(gloss('f8cf5a', .45), [(-.07, -.03), (.07, -.03), (.07, .035), (-.07, -.012)], .065, (0, 0, 0), edge=.003, smooth=False)
    for x, y, r in ((.040, -.008, .009), (.005, -.016, .006), (.055, .014, .005)):
        p.sheet(gloss('d9a83a'), disc(r, 0, 0, 10), (x, y, .0332))


@piece
def food_huevos(p):
    for x, tone in ((-.024, 'fbeed4'), (.024, 'e8b98a')):
        p.ball(gloss(tone, .4), .024, (x, 0, 0), 1.28, 10, 7)


@piece
def food_especias(p):
    p.lathe(gloss('d98b4a', .2), [(.020, -.045), (.022, .02)], (0, 0, 0), around=12)
    p.lathe(CHROME, [(.023, .02), (.023, .042), (.014, .052), (0, .053)], (0, 0, 0), around=12)
    p.sheet(gloss(CREAM.colour), rectangle(.022, .026), (0, -.014, .0222))
