"""Monitors, named as in the shop. What is on them stays clear of the glass, of the webcam at the middle of the top, and of what
stands beside them on the desk.
"""
import numpy as np
from computers import GLOWS, series
from edible import sweep
from forms import curve, rectangle
from looks import CORAL, LEAF, SKY, SUN, TEAL
from small_things import GOLD, INK, drape, lit, shiny, soft

TOP = .50       # above the desk; a webcam sits there
WIDE = .46, .46, .48, .50, .54, .58, .62


def strip(screen, w, h, tone, wide, high, x, y, z=.0008):
    screen.sheet(lit(tone), rectangle(wide * w, high * h, x * w, y * h), (0, 0, z))


def editing(screen, w, h):
    """A video that is being cut."""
    strip(screen, w, h, '4a3f78', 1, 1, 0, 0, 0)
    strip(screen, w, h, '8fd8f2', .56, .50, -.17, .19)
    strip(screen, w, h, '6fcf95', .56, .14, -.17, .01, .0014)
    for i, tone in enumerate(('ff8f9f', 'ffd45e', '96e3c2', 'c3adff')):
        strip(screen, w, h, tone, .27, .09, .31, .38 - .137 * i)
    for x, wide, tone, row in ((-.33, .27, '9b7dff', 0), (0, .31, 'ff9a4d', 0), (.31, .23, '58b0fb', 0), (-.22, .46, '45c67c', 1), (.22, .30, 'ff75a8', 1)):
        strip(screen, w, h, tone, wide, .075, x, -.22 - .115 * row)


def glass(p, wide, middle, front):
    """All glass is 16:9, for one sees the shop and the editor on it from near by."""
    deep = wide * 9 / 16
    p.box(INK, (wide + .006, deep + .006, .006), (0, middle, front - .0037), 0, without='back')
    screen = p.part('screen', (0, middle, front))
    editing(screen, wide, deep)
    screen.spot('corner', (wide / 2, deep / 2, 0))


def flower(p, tone, at, size):
    petals = [(size * (1.25 if i % 2 else .72) * np.cos(i * np.pi / 5 + .3), size * (1.25 if i % 2 else .72) * np.sin(i * np.pi / 5 + .3)) for i in range(10)]
    p.plate(soft(tone), petals, .004, at, (-12, 0, 0), back=False)
    p.ball(soft(SUN if tone != SUN else CORAL), size * .42, np.array(at) + (0, 0, .002), around=6, rings=3)


def gray(p, shell):
    """Small Gray Window."""
    wide, rim = WIDE[0], .016
    p.lathe(shell.dark(.9), [(.10, 0), (.085, .03), (.06, .08)], (0, 0, -.05), around=12)
    p.box(shell, (wide, .42, .10), (0, TOP - .21, .0), .012)
    p.box(shell.dark(.95), (.36, .32, .22), (0, TOP - .21, -.14), .045)
    glass(p, wide - 2 * rim, TOP - rim - (wide - 2 * rim) * 9 / 32, .0528)
    for i in range(5):      # the loudspeaker
        p.sheet(shell.dark(.6), rectangle(.12, .005), (-.12, .135 + .014 * i, .0508))
    for x, tone in ((.10, shiny(CORAL)), (.15, shell.dark(.8))):
        p.ball(tone, .013, (x, .155, .05), around=8, rings=4)
    p.sheet(soft('ffe07a'), [(-.034, -.034), (.030, -.037), (.034, .030), (-.032, .034)], (0, .165, .0515), (0, 0, 5))


def shutters(p, w, low):
    """Window With Blue."""
    blue, deep, middle = soft('6fa8e0'), soft('4a86c8'), (TOP + low) / 2
    high = TOP - low
    for side in (-1, 1):
        turn = (0, -side * 20, 0)
        c, s = np.cos(np.radians(20)), np.sin(np.radians(20))
        at = lambda x, y: (side * (w / 2 + .004 + x * c), middle + y, .010 - x * s)
        for x in (.006, .062):
            p.box(blue, (.012, high, .012), at(x, 0), .002, turn)
        for y in (-high / 2 + .007, 0, high / 2 - .007):
            p.box(blue, (.046, .014, .012), at(.034, y), 0, turn)
        for i in range(10):
            y = (i - 4.5) * (high - .036) / 10
            p.box(deep, (.046, .0105, .005), at(.034, y + (.003 if y > 0 else -.003)), 0, (24, turn[1], 0))
        for y in (-.32, .32):
            p.rod(GOLD, at(-.003, y * high - .010), at(-.003, y * high + .010), .0042, around=7, caps='ab')
    # a box with blue flowers
    p.box(blue, (w * .80, .032, .036), (0, low - .020, .022), .004)
    for i in range(13):
        x = (i - 6) * w * .060
        p.ball(soft(LEAF), .0130, (x, low - .003, .024), .62, 6, 3)
        p.ball(soft(('4a86c8', '8fc4f2', '6c7fe0')[i % 3]), .0086, (x + .004, low - .001 + .0024 * (i % 2), .034), around=6, rings=3)


def washing(p, w, low):
    """Window to Next Door."""
    ends, sag = w / 2 - .012, .016
    line = lambda x: low - .014 - sag * (1 - (x / ends) ** 2)
    for side in (-1, 1):
        p.box(shiny('7fbfb2'), (.010, .030, .012), (side * ends, low - .006, .006), .002)
    xs = np.linspace(-ends, ends, 13)
    sweep(p, soft('fff9ec'), [(x, line(x), .010) for x in xs], .0017, 5)
    shirt = [(-.030, -.012), (-.021, 0), (-.008, 0), (0, -.005), (.008, 0), (.021, 0), (.030, -.012), (.023, -.020), (.017, -.015), (.017, -.054), (-.017, -.054), (-.017, -.015), (-.023, -.020)]
    sock = [(-.008, 0), (.007, 0), (.007, -.026), (.019, -.032), (.019, -.040), (-.004, -.040), (-.008, -.034)]
    trousers = [(-.018, 0), (.018, 0), (.020, -.056), (.005, -.056), (0, -.022), (-.005, -.056), (-.020, -.056)]
    dress = [(-.010, 0), (-.004, -.005), (.004, -.005), (.010, 0), (.009, -.018), (.025, -.058), (-.025, -.058), (-.009, -.018)]
    for x, what, tone, pegs in ((-.190, shirt, 'ea7762', .016), (-.138, sock, 'f6bf45', .004), (-.107, sock, 'f6bf45', .004), (-.056, trousers, '5b8fd0', .014), (.064, dress, 'f5a5bc', .008), (.118, sock, '9a83e2', .004), (.172, shirt, 'fff3df', .016)):
        p.plate(soft(tone, even=True), what, .004, (x, line(x) + .002, .010), (0, 0, 4 * np.sin(x * 40)), smooth=False)
        for side in (-1, 1):
            p.box(soft('d39a62'), (.0040, .0130, .0080), (x + side * pegs, line(x + side * pegs) + .001, .010), 0)
    fur, y = soft('f0a04e'), TOP        # the cat
    p.ball(fur, .021, (.150, y + .015, .002), .92, 12, 7, deep=.85)
    sweep(p, fur, [(.146, y + .012, .002), (.172, y + .010, .004), (.186, y + .006, .006)], (.020, .017, .010), 9)
    p.ball(fur, .0165, (.132, y + .034, .008), .92, 12, 7)
    for side in (-1, 1):
        p.rod(fur, (.132 + side * .009, y + .044, .007), (.132 + side * .0115, y + .058, .007), .0062, .0006, 6)
        p.ball(INK, .0021, (.132 + side * .0062, y + .036, .0228), 1.3, 6, 4)
        p.ball(soft('fff3df'), .0052, (.132 + side * .0040, y + .0300, .0215), .8, 7, 4)
    p.ball(shiny('ff7f9f'), .0020, (.132, y + .0325, .0258), around=5, rings=3)
    sweep(p, fur, [(.186, y + .010, .004), (.204, y + .012, .010), (.212, y - .006, .022), (.2375, y - .024, .0190), (.2365, y - .050, .0200), (.2420, y - .066, .0185)], (.0064, .0060, .0054, .0050, .0048, .0036), 7)


def view(p, w, low):
    """Window With a View."""
    high, red = TOP - low, soft('d9604f')
    p.rod(GOLD, (-w / 2 - .046, TOP - .004, .0235), (w / 2 + .046, TOP - .004, .0235), .0046, around=8, caps='')
    for side in (-1, 1):
        p.ball(GOLD, .0095, (side * (w / 2 + .050), TOP - .004, .0235), around=10, rings=6)
        rows = []
        for t in np.linspace(0, 1, 9):
            waist = 1 - .58 * np.exp(-((t - .62) / .17) ** 2)
            out = [.001 + (.047) * (1 - (1 - u) * waist) for u in np.linspace(0, 1, 9)]
            rows.append([(side * (w / 2 + x), TOP - .002 - t * (high + .012), .0200 + .0045 * np.cos(i * np.pi) * waist ** .5) for i, x in enumerate(out)])
        drape(p, red, rows)
        p.ring(GOLD, .0130, .0030, (side * (w / 2 + .0360), TOP - .002 - .62 * (high + .012), .0200), (8, 0, 0), 12, 5)
    p.box(soft('c98a3c'), (w * .86, .036, .042), (0, low - .022, .026), .004)
    p.box(soft('e9b65a'), (w * .88, .007, .048), (0, low - .008, .026), .002)
    tones = 'ea7762', 'f5a5bc', 'fff6ea', '9a83e2', 'f6bf45'
    for i in range(11):
        x = (i - 5) * w * .076
        p.ball(soft(LEAF), .0150, (x + .006, low - .003, .020), .55, 6, 3)
        flower(p, tones[(i * 2) % 5], (x, low - .002 + .0030 * (i % 2), .042), .0105)
        if i % 3 == 1:
            sweep(p, soft(LEAF), [(x + .012, low - .004, .048), (x + .014, low - .022, .0515), (x + .010, low - .044, .0500)], (.0030, .0036, .0012), 5)
            p.ball(soft('7cc48a'), .0052, (x + .015, low - .026, .0530), .7, 6, 4)
    for side, tone in ((-1, 'fff3df'), (1, '9a83e2')):      # a butterfly
        p.plate(soft(tone if side > 0 else '9a83e2', even=True), curve([(0, -.004), (side * .010, -.013), (side * .017, -.004), (side * .014, .003), (side * .019, .013), (side * .007, .015), (0, .005)], 2), .0016, (-.150, TOP + .021, .004), (-10, side * 28, 12))
    p.rod(INK, (-.1525, TOP + .0115, .0055), (-.1465, TOP + .0310, .0045), .0018, around=5, caps='ab')


def sea(p, w, low):
    """Window to the Sea."""
    for i, (tone, y, z, amount, phase) in enumerate((('7cc4ee', .001, .021, 9, 0), ('4fa3de', -.010, .031, 8, 1.1), ('3c82c8', -.021, .041, 7, 2.3))):
        half = w / 2 + .012 - .010 * i
        xs = np.linspace(-half, half, 25)
        crest = lambda x: low + y + .0075 * np.abs(np.cos(x / half * np.pi * amount / 2 + phase)) ** .8 - .006
        p.plate(shiny(tone), [(-half, low - .046), (half, low - .046), *[(x, crest(x)) for x in xs[::-1]]], .010, (0, 0, z), smooth=False)
        if i < 2:
            sweep(p, shiny('f4fbff'), [(x, crest(x) + .0005, z + .003) for x in xs], .0024, 4)
    boat = np.array((-.130, low - .010, .0465))      # of paper
    paper = soft('fffaf0', even=True)
    p.plate(paper, [(-.036, .014), (-.022, -.008), (.022, -.008), (.036, .014)], .009, boat, (0, 0, 5), smooth=False)
    p.plate(soft('efe3cb', even=True), [(-.016, .012), (.016, .012), (0, .036)], .006, boat, (0, 0, 5), smooth=False)
    at = np.array((w / 2 + .018, low - .012, .0300))        # the lifebuoy
    p.ring(shiny('fffaf2'), .0260, .0073, at, (90, 0, 0), 18, 6)
    for i in range(4):
        sweep(p, shiny('e2504c'), [at + (.0260 * np.cos(a), .0260 * np.sin(a), 0) for a in np.linspace(-.36, .36, 4) + (i + .5) * np.pi / 2], .0079, 7)
    gull, y = shiny('fffaf6'), TOP
    p.ball(gull, .0200, (-.170, y + .0245, .002), .86, 12, 7, (0, 0, 12), .85)
    sweep(p, gull, [(-.182, y + .030, .002), (-.190, y + .044, .004), (-.192, y + .054, .006)], (.0130, .0095, .0105), 9)
    p.rod(shiny('f0973f'), (-.196, y + .053, .010), (-.209, y + .050, .020), .0046, .0008, 7)
    sweep(p, shiny('a9b4cc'), [(-.176, y + .031, .0150), (-.158, y + .028, .0155), (-.138, y + .020, .0100)], (.0060, .0090, .0020), 7, flat=.5)
    for side in (-1, 1):
        p.ball(INK, .0021, (-.192 + side * .0065, y + .057, .0135 - side * .002), around=6, rings=4)
        p.rod(shiny('f0973f'), (-.168 + side * .006, y, .003), (-.168 + side * .006, y + .012, .003), .0016, around=5, caps='')


def gilded(p, w, low):
    """A golden frame and foot."""
    for y in (low + .003, TOP - .004):
        p.box(GOLD, (w + .004, .008, .022), (0, y, .010), 0)
    for side in (-1, 1):
        p.box(GOLD, (.008, TOP - low, .022), (side * (w / 2 - .002), (TOP + low) / 2, .010), 0)
        for y in (low, TOP):
            p.ball(GOLD, .0085, (side * w / 2, y, .016), around=7, rings=4)
    p.ring(GOLD, .110, .0055, (0, .006, -.03), around=18, sides=4)


def tomorrow(p, w, low):
    """Window to Tomorrow."""
    at = np.array((0, TOP - .030, -.034))
    half = lambda r, many=25: [(r * np.cos(a), r * np.sin(a)) for a in np.linspace(0, np.pi, many)]
    p.plate(GOLD, half(.160), .006, at + (0, 0, -.010))
    for tone, r, z in (('ff75a8', .150, -.006), ('ff9a5c', .128, -.002), ('ffd45e', .104, .002)):
        p.plate(lit(tone), half(r), .004, at + (0, 0, z), smooth=True)
    for i in range(19):     # the low rays are the longest: the sun is as wide as the monitor, and not much higher
        a = np.pi * (i + .5) / 19
        long = (.030 if i % 2 else .016) + .055 * np.cos(a) ** 2
        way = np.array((np.cos(a), np.sin(a)))
        side = np.array((-way[1], way[0])) * .0095
        p.plate(GOLD if i % 2 else lit('ffb04d'), [way * .158 + side, way * .158 - side, way * (.164 + long)], .005, at - (0, 0, .010), smooth=False)
    for x, y, size, tone in ((-.232, .012, .90, 'ffe3ec'), (.240, .010, .85, 'fff1e2')):
        for dx, dy, r in ((-.028, 0, .015), (-.010, .008, .020), (.014, .005, .018), (.032, -.001, .012)):
            p.ball(soft(tone, even=True), r * size, (x + dx * size, TOP + y + dy * size, -.004), .86, 8, 4, deep=.8)
    x, y = .190, TOP + .014         # a weathercock
    p.rod(GOLD, (x, TOP, .002), (x, y + .024, .002), .0020, around=5)
    p.rod(GOLD, (x - .024, y + .008, .002), (x + .024, y + .008, .002), .0016, around=5, caps='ab')
    shape = curve([(-.026, .050), (-.030, .036), (-.020, .024), (-.004, .018), (.012, .022), (.019, .034), (.021, .046), (.028, .049), (.021, .053), (.015, .058), (.009, .053), (.008, .042), (-.004, .036), (-.012, .040), (-.016, .052)], 2)
    p.plate(INK, np.array(shape) * 1.15, .006, (x, y, .002), smooth=False)
    p.plate(shiny('e2504c'), np.array(curve([(.008, .056), (.007, .064), (.012, .061), (.015, .066), (.018, .060), (.017, .056)], 2)) * 1.15, .0066, (x, y, .002), smooth=False)
    for i in range(15):     # small lamps, from night to morning
        x = -w / 2 + .018 + i * (w - .036) / 14
        p.ball(lit('fff0b0' if i < 7 else ('ffb04d' if i < 11 else 'ff8fae')), .0022 + .0010 * (i % 3 == 0), (x, low + .0052, .0225), around=4, rings=2)
    gilded(p, w, low)
    star = np.array([((1 if i % 2 == 0 else .46) * np.sin(i * np.pi / 5), (1 if i % 2 == 0 else .46) * np.cos(i * np.pi / 5)) for i in range(10)])
    moon = curve([(.007, .021), (-.012, .017), (-.021, 0), (-.012, -.017), (.007, -.021), (-.005, -.011), (-.009, 0), (-.005, .011)], 3)
    for x, long, size in ((-.250, .012, .014), (-.192, .030, .018), (-.136, .012, .013), (-.078, .018, 0), (.078, .026, .019), (.136, .012, .013), (.192, .030, .018), (.250, .012, .014)):
        p.rod(GOLD, (x, low, .008), (x, low - long, .008), .0012, around=5, caps='')        # the moon and stars of last night
        p.plate(lit('ffe9a0'), star * size if size else moon, .005, (x, low - long - (size or .019), .008), smooth=False)


def everything(p, w, low):
    """Window to Everything."""
    gilded(p, w, low)
    middle, wide, high = (TOP + low) / 2, w / 2 + .022, (TOP - low) / 2 + .092
    on = lambda degrees, out=0: np.array(((wide + out) * np.cos(np.radians(degrees)), middle + (high + out) * np.sin(np.radians(degrees)), -.026))
    for tone, out, thick in ((GLOWS[6], 0, .0034), ('c3adff', -.014, .0022)):
        sweep(p, lit(tone), [on(a, out) for a in np.linspace(0, 360, 41)], thick, 4)
    t = np.linspace(-np.pi / 2, np.pi / 2, 8)
    globe = lambda at, r, tones: p.lathe(shiny('ffffff'), np.stack([r * np.cos(t), r * np.sin(t)], 1), at, (0, 0, 20), 14, stripes=tones)
    planet, home, kettle, rocket, fish, heart = on(119), on(65), on(48), on(135), on(2), on(232)
    globe(planet, .031, ('ffd9a0', 'ffc0a8', 'ffe9c9', 'ff9d8a', 'ffe9c9', 'ffc98a', 'ffd9a0'))
    p.ring(shiny('c3adff'), .046, .0030, planet, (20, 0, 20), 22, 5)
    globe(home, .026, ('f4fbff', '5fb0e6', '7cc48a', '5fb0e6', '7cc48a', '5fb0e6', 'f4fbff'))
    p.ball(shiny('f7f4ff'), .0080, home + (.030, .020, .006), around=9, rings=6)
    p.lathe(shiny(TEAL), [(0, -.0175), (.0175, -.0175), (.0215, -.009), (.0185, .006), (.0100, .0145), (0, .0170)], kettle, around=14)
    p.ball(GOLD, .0046, kettle + (0, .0205, 0), around=7, rings=4)
    p.rod(shiny(TEAL), kettle + (.015, -.007, 0), kettle + (.034, .010, 0), .0060, .0034, 7)
    p.ring(shiny(TEAL), .0115, .0028, kettle + (-.0215, -.001, 0), (90, 0, 0), 12, 5)
    tilt = (0, 0, 52)
    p.lathe(shiny('fffaf6'), [(.0090, -.024), (.0135, -.006), (.0115, .012), (.0006, .031)], rocket, tilt, 12)
    p.lathe(shiny('e2504c'), [(.0100, .0155), (.0006, .0318)], rocket, tilt, 12)
    p.lathe(lit('ffb04d'), [(.0006, -.046), (.0075, -.024)], rocket, tilt, 8)
    p.ball(shiny(SKY), .0058, rocket + (0, 0, .0105), around=8, rings=5)
    p.ball(shiny('f08a34'), .0170, fish, .84, 12, 7, deep=.6)
    p.plate(shiny('f6a94d'), [(0, 0), (.021, .015), (.016, 0), (.021, -.015)], .005, fish + (.011, 0, 0), smooth=False)
    p.ball(INK, .0027, fish + (-.0090, .0040, .0086), around=6, rings=4)
    outline = curve([(0, -.020), (.015, -.006), (.022, .007), (.015, .017), (0, .010), (-.015, .017), (-.022, .007), (-.015, -.006)], 3)
    p.plate(shiny('ff6f96'), outline, .010, heart, (0, 0, 12), edge=.003)
    star = np.array([((.024 if i % 2 == 0 else .0110) * np.sin(i * np.pi / 5), (.024 if i % 2 == 0 else .0110) * np.cos(i * np.pi / 5)) for i in range(10)])
    for degrees, size in ((176, .85), (308, 1), (104, .45), (77, .45)):
        p.plate(lit('ffd84f'), star * size, .008 * size, on(degrees), (0, 0, 10), edge=.002 * size)


SEEN = None, shutters, washing, view, sea, tomorrow, everything


@series
def pc_monitor(p, n, shell):
    shell = shiny(shell)
    if n == 0:
        return gray(p, shell)
    wide, rim = WIDE[n], .010
    deep = (wide - 2 * rim) * 9 / 16
    low = TOP - deep - 2 * rim
    p.lathe(shell, [(.11, 0), (.11, .010), (.026, .020), (.018, low)], (0, 0, -.03), around=14)
    p.box(shell, (wide, TOP - low, .030), (0, (TOP + low) / 2, 0), .008)
    glass(p, wide - 2 * rim, (TOP + low) / 2, .0182)
    return SEEN[n](p, wide, low)
