"""What one can buy for the first room. Each piece has the name that `Decoration_item` gives it."""
import numpy as np
from catalogue import piece
from decor import frame
from forms import Look, curve, disc, rectangle
from looks import CHROME, CLOTH, CORAL, CREAM, DARK_WOOD, INK, METAL, MINT, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light

GREENS = '4c9a63', '63b078', '83c98c'


@piece
def trash_bin(p):
    """With good aim: the paper that missed is not its fault."""
    p.lathe(Look(SKY, .5, tint=1), [(.095, 0), (.130, .27), (.136, .27), (.136, .285), (.126, .285), (.122, .25)], (0, 0, 0), around=16)
    p.lathe(Look('3d5f8a', .9), [(.117, .19), (0, .19)], (0, 0, 0), around=12)
    for x, y, z, r in ((.02, .235, .02, .050), (-.05, .225, -.03, .042), (.16, .032, .15, .036)):
        p.ball(Look('fbf6ec', .95), r, (x, y, z), .9, 7, 4, turn=(20, 30, 10))


@piece
def fan(p):
    """Your first fan. `blades` turn round z."""
    p.lathe(WHITE, [(.105, 0), (.100, .020), (.030, .035), (.016, .05), (.014, .20)], (0, 0, 0), around=16)
    p.ball(gloss(CORAL, .4), .046, (0, .29, -.035), around=10, rings=6, deep=1.3)
    for z in (-.02, .05):
        p.ring(CHROME, .150, .006, (0, .29, z), (90, 0, 0), 20, 4)
    for i in range(8):
        a = i * np.pi / 4
        p.rod(CHROME, (0, .29, .062), (.148 * np.sin(a), .29 + .148 * np.cos(a), .050), .0028, around=3, caps='')
    p.ball(gloss(SUN, .4), .020, (0, .29, .062), .9, 8, 4)
    blades = p.part('blades', (0, .29, .018))
    for i in range(4):
        a = i * 90
        blades.plate(gloss(MINT, .4), curve([(-.018, .01), (.018, .01), (.062, .09), (.030, .130), (-.030, .115)], 2), .004, (0, 0, 0), (0, 14, a), smooth=False)


@piece
def lava_lamp(p):
    """Has plans. `blob_1` to `blob_3` rise and sink."""
    p.lathe(gloss(SUN, .25), [(.062, 0), (.040, .075), (.050, .085)], (0, 0, 0), around=14)
    p.lathe(gloss(SUN, .25), [(.036, .295), (.024, .345), (.024, .345), (0, .348)], (0, 0, 0), around=14)
    p.lathe(light('c65ad6', .55), [(.034, .297), (.056, .15), (.048, .085)], (0, 0, 0), around=16)   # the far wall of the glass
    for i, (x, y, r) in enumerate(((.008, .135, .030), (-.010, .200, .021), (.006, .252, .014))):
        p.part(f'blob_{i + 1}', (x, y, 0)).ball(light('ffb04f', .85), r, (0, 0, 0), 1.25, 10, 6)


@piece
def alarm_clock(p):
    """Means well. `hour` and `minute` turn round z."""
    red = Look(CORAL, .35, tint=1)
    p.lathe(red, [(0, -.028), (.062, -.028), (.070, -.018), (.070, .022), (.064, .030), (.060, .024)], (0, .092, 0), (90, 0, 0), 20)
    p.sheet(Look(CREAM.colour, .7, even=True), disc(.061, 0, 0, 20), (0, .092, .0245))
    for i in range(0, 12, 3):
        a = i * 30
        p.sheet(INK, rectangle(.006, .012), (.049 * np.sin(np.radians(a)), .092 + .049 * np.cos(np.radians(a)), .0253), (0, 0, -a))
    for name, long, wide, z, turn in (('hour', .030, .007, .0262, -210), ('minute', .045, .005, .0270, 0)):
        p.part(name, (0, .092, z)).sheet(INK, [(-wide / 2, -.008), (wide / 2, -.008), (wide * .3, long), (-wide * .3, long)], (0, 0, 0), (0, 0, turn))
    for side in (-1, 1):
        p.lathe(gloss(SUN, .25), [(.034, 0), (.030, .016), (.014, .026), (0, .028)], (side * .044, .150, 0), (0, 0, side * -32), 12)
        p.rod(INK, (side * .035, .045, 0), (side * .052, 0, .006), .008, .006, around=6)
    p.rod(INK, (0, .160, 0), (0, .186, 0), .004, around=5)
    p.box(INK, (.022, .012, .012), (0, .188, 0), .003)


@piece
def carpet_knows(p):
    """Looks at nothing in particular."""
    almond = lambda w, h: curve([(-w, 0), (-w * .55, -h * .72), (0, -h), (w * .55, -h * .72), (w, 0), (w * .55, h * .72), (0, h), (-w * .55, h * .72)], 2)
    for i, (outline, tone, tint) in enumerate(((almond(.95, .58), '6b57c2', 1), (almond(.84, .47), 'fbf1dd', 2), (disc(.40, 0, 0, 28), '2f9c8d', 3), (disc(.22, 0, 0, 22), '40375a', 0), (disc(.075, .11, .11, 14), 'fbf1dd', 0))):
        p.sheet(cloth(tone, tint), outline, (0, .004 + .0008 * i, 0), (-90, 0, 0))


@piece
def poster_of_poster(p):
    """Of a poster."""
    put = frame(p, .48, .62, 'ffe3a3')
    put('2f9c8d', rectangle(.26, .34, 0, .02), 1)
    put('fbf1dd', rectangle(.215, .295, 0, .02), 2)
    put('ea7762', rectangle(.125, .170, 0, .02), 3)
    put('fbf1dd', rectangle(.100, .145, 0, .02), 4)
    put('6b57c2', rectangle(.052, .074, 0, .02), 5)
    put('40375a', rectangle(.16, .012, 0, -.215), 1)
    put('40375a', rectangle(.10, .012, 0, -.240), 1)


@piece
def laundry_basket(p):
    """The sock hotel. Some check in alone."""
    p.lathe(Look('e0b37a', .85), [(.155, 0), (.19, .02), (.215, .36), (.225, .37), (.225, .395), (.210, .395), (.200, .34)], (0, 0, 0), around=18)
    for y, r in ((.10, .1985), (.20, .2065), (.30, .2145)):
        p.lathe(Look('c08d55', .9), [(r, y - .012), (r + .0015, y + .012)], (0, 0, 0), around=18)
    for x, y, z, r, tone in ((-.06, .345, .04, .11, CORAL), (.08, .350, -.03, .10, SKY), (0, .335, -.09, .10, CREAM.colour), (.05, .340, .10, .08, SUN)):
        p.ball(cloth(tone), r, (x, y, z), .55, 9, 5, turn=(12, 40, -10))
    sock = curve([(-.032, .06), (-.032, -.05), (-.028, -.125), (.030, -.150), (.075, -.130), (.070, -.095), (.032, -.080), (.032, .06)], 1)
    p.plate(cloth(TEAL), sock, .022, (.02, .40, .226), (-4, 0, 8))
    p.plate(cloth(CREAM.colour), rectangle(.068, .024), .025, (.010, .448, .225), (-4, 0, 8), smooth=False)


@piece
def photo_frames(p):
    """Someone's family. They look nice."""
    for x, high, tone, paper, hair, turn in ((-.11, .20, WOOD, 'bfe3ea', 'c0603f', 14), (.03, .26, gloss(CORAL, .5), 'ffe3a3', '40375a', -4), (.16, .17, gloss(TEAL, .5), 'f7d9c4', 'd8d2cc', -20)):
        wide, c = high * .78, np.cos(np.radians(turn))
        tilt = (-12, turn, 0)
        s = lambda px, py, pz: (x + px * c, high / 2 + py * .98, pz - py * .21 - px * np.sin(np.radians(turn)))
        p.box(tone, (wide, high, .016), s(0, 0, 0), .005, tilt)
        put = lambda colour, outline, step: p.sheet(Look(colour, .8), outline, s(0, 0, .0088 + .0008 * step), tilt)
        put(paper, rectangle(wide - .035, high - .035), 0)
        put(hair, disc(wide * .21, 0, high * .09, 12), 1)
        put('f3c5a5', disc(wide * .165, 0, high * .055, 12), 2)
        put((CORAL, VIOLET, TEAL)[int(x > 0) + int(x > .1)], [(-wide * .30, -high / 2 + .018), (wide * .30, -high / 2 + .018), (wide * .16, -high * .13), (-wide * .16, -high * .13)], 1)
        p.box(DARK_WOOD, (.02, high * .7, .006), (x - .045 * np.sin(np.radians(turn)), high * .33, -.060), 0, (16, turn, 0), without='bottom')


@piece
def puppet(p):
    """Has opinions, and somebody's old pyjamas."""
    p.lathe(cloth('6fb0e6', 1), [(.085, 0), (.090, .02), (.060, .16), (.040, .20)], (0, 0, 0), around=12)
    for side in (-1, 1):
        p.rod(cloth('6fb0e6', 1), (side * .035, .165, 0), (side * .120, .120, .030), .028, .022, around=8)
        p.ball(cloth('f3c5a5'), .022, (side * .130, .116, .034), around=8, rings=4)
        p.ball(gloss('fbf6ec'), .017, (side * .025, .285, .070), around=8, rings=5)
        p.ball(INK, .008, (side * .023, .285, .085), around=6, rings=3)
    p.ball(cloth('f3c5a5'), .078, (0, .265, 0), 1, 12, 7)
    p.ball(gloss(CORAL, .6), .017, (0, .262, .082), around=8, rings=4)
    p.sheet(INK, curve([(-.034, .006), (0, -.008), (.034, .006), (0, .002)], 2), (0, .228, .0745), (18, 0, 0))
    for i in range(7):
        a = i * .9 - 2.7
        p.ball(cloth('ee7b3c'), .030, (.060 * np.sin(a), .322 + .008 * (i % 2), -.012 + .030 * np.cos(a)), around=7, rings=4)


@piece
def dragon_figure(p):
    """Indoor only."""
    green, belly = Look('58b384', .45), Look('f7dc9a', .6)
    p.ball(green, .072, (0, .088, 0), 1.1, 12, 7, deep=1.05)
    p.ball(belly, .056, (0, .084, .030), 1.1, 10, 6)
    p.ball(green, .056, (0, .200, .025), .9, 12, 7, deep=1.15)
    p.ball(green, .036, (0, .185, .075), .75, 10, 5)
    tail = [(0, .05, -.05), (.03, .03, -.12), (.09, .025, -.15), (.14, .05, -.13)]
    for (a, b), r in zip(zip(tail, tail[1:]), (.034, .024, .016)):
        p.rod(green, a, b, r, r * .68, around=7)
    for side in (-1, 1):
        p.ball(green, .030, (side * .045, .024, .045), .8, 8, 4, deep=1.4)
        p.ball(gloss('fbf6ec'), .015, (side * .028, .222, .068), around=8, rings=5)
        p.ball(INK, .008, (side * .029, .223, .080), around=6, rings=3)
        p.lathe(belly, [(.010, 0), (0, .034)], (side * .026, .240, .010), (-20, 0, side * -14), 6)
        p.plate(gloss(CORAL, .6), [(0, 0), (.095, .055), (.085, .005), (.060, .015), (.048, -.015), (.025, -.005)] if side > 0 else [(0, 0), (-.095, .055), (-.085, .005), (-.060, .015), (-.048, -.015), (-.025, -.005)], .005, (side * .035, .130, -.045), (0, side * 20, 0), smooth=False)
    for y, z in ((.250, -.012), (.205, -.045), (.150, -.068)):
        p.lathe(gloss(CORAL, .6), [(.012, 0), (0, .026)], (0, y, z), (-50, 0, 0), 5)


@piece
def shoes(p):
    """For later."""
    for side, turn in ((-1, 6), (1, -14)):
        c, s = np.cos(np.radians(turn)), np.sin(np.radians(turn))
        put = lambda x, y, z: (side * .065 + x * c + z * s, y, z * c - x * s)
        p.box(CREAM, (.082, .022, .225), put(0, .011, 0), .010, (0, turn, 0), without='bottom')
        p.ball(cloth(CORAL, 1), .040, put(0, .036, .058), .95, 10, 6, turn=(0, turn, 0), deep=1.25)
        p.box(cloth(CORAL, 1), (.070, .072, .115), put(0, .052, -.044), .030, (0, turn, 0), without='bottom')
        p.sheet(INK, disc(.026, 0, 0, 10, 1.5), put(0, .0885, -.044), (-90, turn, 0))
        for z in (.010, .028):
            p.box(CREAM, (.048, .006, .008), put(0, .076 - (z - .01) * .6, z + .010), 0, (18, turn, 0), without='bottom')


@piece
def books_high(p):
    """For height."""
    rng, y = np.random.default_rng(2), 0
    for i, tone in enumerate((TEAL, SUN, CORAL, VIOLET, SKY, CREAM.colour)):
        wide, thick, deep = .24 - .016 * i, .034 + .012 * rng.random(), .18 - .010 * i
        turn = rng.integers(-16, 17)
        p.box(gloss(tone, .6), (wide, thick, deep), (0, y + thick / 2, 0), .004, (0, turn, 0), without='bottom')
        y += thick
    p.spot('top', (0, y, 0))


# ---- For a season ----

@piece
def shy_pumpkin(p):
    """Half hidden behind its own leaf. `light` flickers."""
    for i in range(8):
        a = i * np.pi / 4
        p.ball(Look('f08a34' if i % 2 else 'e57d28', .55, even=True), .115, (.075 * np.sin(a), .105, .075 * np.cos(a)), .92, 10, 6)
    p.rod(Look('6d8f4a', .8), (0, .19, 0), (.02, .255, .01), .020, .013, around=6)
    p.leaf('63b078', .19, .13, (.03, .21, .03), (0, 40, 0), 40, 90)
    face = p.part('light', (0, .11, .192))
    for side in (-1, 1):
        face.sheet(light('ffdf70', .95), disc(.017, side * .036, .022, 10), (0, 0, .0015), (0, 0, 0))
    face.sheet(light('ffdf70', .95), curve([(-.022, -.022), (0, -.030), (.022, -.022), (0, -.018)], 2), (0, 0, .0015))


@piece
def shy_ghost(p):
    """Says nothing, and would rather not be seen saying it. Flies: its origin is in its middle."""
    sheet = light('eeeaf8', .35)
    p.lathe(sheet, [(0, -.34), (.035, -.27), (.085, -.17), (.135, -.05), (.160, .07), (.158, .17), (.122, .27), (.062, .325), (0, .34)], (0, 0, 0), around=18)
    for side in (-1, 1):
        p.ball(sheet, .042, (side * .165, .03, .05), 1, 10, 6, deep=1.5)
        p.ball(INK, .022, (side * .052, .185, .140), 1.5, 8, 6)
        p.ball(gloss('f5a5bc', .8), .020, (side * .090, .130, .118), .6, 8, 4)
    p.ball(INK, .014, (0, .130, .146), 1.3, 8, 5)


@piece
def sock_tree(p):
    """A tree for single socks. Everyone finds somebody."""
    p.lathe(cloth(CORAL), [(.10, 0), (.12, .13), (.12, .13), (0, .13)], (0, 0, 0), around=12)
    p.rod(DARK_WOOD, (0, .12, 0), (0, .35, 0), .025, around=7)
    for i, (y, r, high) in enumerate(((.26, .27, .36), (.50, .21, .31), (.72, .15, .29))):
        p.lathe(Look(GREENS[i], .8, even=True), [(r * .75, y + .02), (r, y), (0, y + high)], (0, 0, 0), around=14)
    p.ball(light('ffe07a', .9), .034, (0, 1.03, 0), around=8, rings=5)
    sock = np.array([(-.020, .03), (-.020, -.055), (.012, -.072), (.048, -.060), (.046, -.036), (.020, -.030), (.020, .03)])
    for i, tone in enumerate((SKY, SUN, PINK, VIOLET, CREAM.colour, TEAL, CORAL)):
        a, y = i * 137.5, .30 + .085 * i
        r = .235 - .205 * (y - .30) / .62 + .015
        p.plate(cloth(tone), sock, .014, (r * np.sin(np.radians(a)), y, r * np.cos(np.radians(a))), (-18, a, 0), smooth=False)


@piece
def big_egg(p):
    """Nobody has asked it what is inside."""
    t = np.linspace(-np.pi / 2, np.pi / 2, 13)
    r, y = .17 * np.cos(t) * (1 - .10 * np.sin(t)), .235 + .225 * np.sin(t)
    tones = CORAL, CORAL, SUN, SUN, CREAM.colour, CREAM.colour, MINT, MINT, CREAM.colour, CREAM.colour, PINK, PINK
    p.lathe(Look(CREAM.colour, .35, even=True), np.stack([r, y], 1), (0, 0, 0), around=18, stripes=tones)
    p.ring(Look('e0b37a', .9), .095, .028, (0, .026, 0), around=14, sides=5)


@piece
def lantern(p):
    """Red, round, and glad to be up there. Hangs from its origin."""
    p.rod(INK, (0, 0, 0), (0, -.12, 0), .004, around=4, caps='')
    for y in (-.125, -.345):
        p.lathe(gloss(SUN, .4), [(.055, -.012), (.055, .012), (.055, .012), (0, .012)], (0, y, 0), around=12)
    t = np.linspace(-1.15, 1.15, 8)
    p.lathe(light('e8503f', .55), [(.135 * np.cos(a) + .005, -.235 + .115 * np.sin(a)) for a in t], (0, 0, 0), around=16)
    p.rod(gloss(SUN, .6), (0, -.35, 0), (0, -.47, 0), .012, .022, around=6)
    p.spot('bulb', (0, -.235, 0))


@piece
def indoor_parasol(p):
    """Against lamps."""
    p.lathe(METAL, [(.19, 0), (.19, .03), (.04, .06), (.016, .08)], (0, 0, 0), around=16)
    p.rod(PALE, (0, .06, 0), (0, 1.66, 0), .016, around=7)
    a = np.arange(9) * np.pi / 4
    for i in range(8):
        tone = cloth(CORAL if i % 2 else CREAM.colour)
        ring = lambda r, y, k: np.array([r * np.sin(a[k]), y, r * np.cos(a[k])])
        top, q = np.array([0, 1.64, 0]), []
        q = [top, ring(.42, 1.54, i), ring(.42, 1.54, i + 1), ring(.74, 1.34, i), ring(.74, 1.34, i + 1)]
        n = np.cross(q[3] - top, q[4] - top)
        n /= np.linalg.norm(n)
        soft = np.array([n + .35 * (v - top) * (1, 0, 1) for v in q])
        soft /= np.linalg.norm(soft, axis=1)[:, None]
        faces = np.array([(0, 1, 2), (1, 3, 4), (1, 4, 2)])
        p.add(tone, q, soft, faces)
        p.add(Look(tone.colour, CLOTH, even=True), np.array(q) - (0, .004, 0), -soft, faces[:, ::-1])
    p.ball(gloss(SUN), .026, (0, 1.67, 0), around=8, rings=5)


@piece
def leaf_bowl(p):
    """Each one was the best one."""
    p.lathe(Look(WOOD.colour, .5, grain=.5), [(.07, 0), (.075, .012), (.16, .085), (.165, .09), (.155, .092), (.09, .035)], (0, 0, 0), around=16)
    rng = np.random.default_rng(7)
    for i, tone in enumerate(('e8793a', 'd9483b', 'f2b134', 'b5653a', 'e8793a', 'f2b134', 'd9483b', 'c98a3a', 'e8793a')):
        a = i * 137.5
        r = .085 * np.sqrt(i / 9)
        p.leaf(tone, .12, .075, (r * np.sin(np.radians(a)), .050 + .012 * rng.random(), r * np.cos(np.radians(a))), (0, a + 40, 0), 50 + 20 * rng.random(), 40, 3)
    p.ball(Look('8a5a3a', .5), .018, (.03, .095, .03), 1.2, 7, 4)


@piece
def kite(p):
    """Waits for wind. Hangs flat on a wall."""
    corners = np.array([(0, .34), (.25, .08), (0, -.36), (-.25, .08)])
    for i, tone in enumerate((SUN, CORAL, SKY, TEAL)):
        p.sheet(cloth(tone), [(0, .08), corners[i], corners[(i + 1) % 4]], (0, 0, .022))
    p.rod(DARK_WOOD, (0, -.36, .010), (0, .34, .010), .006, around=4)
    p.rod(DARK_WOOD, (-.25, .08, .010), (.25, .08, .010), .006, around=4)
    tail = [(0, -.36), (.05, -.46), (-.03, -.56), (.04, -.67), (-.01, -.77)]
    p.strokes(INK, [tail], (0, 0, .014), .005)
    for (x, y), tone in zip(tail[1:], (CORAL, SUN, VIOLET, TEAL)):
        p.sheet(cloth(tone), [(x, y), (x + .045, y + .024), (x + .045, y - .024)], (0, 0, .016))
        p.sheet(cloth(tone), [(x, y), (x - .045, y - .024), (x - .045, y + .024)], (0, 0, .016))
