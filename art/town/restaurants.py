"""The three restaurants of cooking channels. One looks over the cooks' worktop at the bar and the guests behind it; what stands on the
worktop comes from art/restaurant, and where, says assets/Cocina/Kitchen.xml."""
import numpy as np
from building_site import FLAT, flat, model, of_the_hour, place, put, slab, speckled, tiles, wall
from forms import disc, rectangle
from kit import GOLD, PARTY, RED, bunting, cake, drape, lighthouse, star, topiary
from looks import CHROME, CORAL, INK, PALE, SKY, SUN, TEAL, WHITE, cloth, gloss, light
from measures import COUNTER, DESK, SEAT
from signs import text

WIDE, BACK, FRONT, BAR = 11.6, -5.6, 2.4, -1.5   # BAR: the middle of the bar, which parts the two floors


def room(site, back, side, rim, kitchen_tiles, guest_tiles, size):
    slab(site.floor, rim, WIDE, FRONT - BACK, (0, 0, (FRONT + BACK) / 2))
    tiles(site.floor, kitchen_tiles, WIDE, FRONT - BAR, .55, (0, 0, (FRONT + BAR) / 2), .4)
    tiles(site.floor, guest_tiles, WIDE, BAR - BACK, size, (0, 0, (BACK + BAR) / 2))
    put(site.back, back, (0, 0, BACK))
    for way in (-1, 1):
        put(site.left, side, (way * WIDE / 2, 0, BACK + 2.6), -way * 90, 1, way)


def worktop(p, front, top, edge, panel):
    """6.3 m, with a place for the bin at its left end. `panel` draws what one sees of each of its seven doors."""
    x = .22
    p.box(flat(front, .6), (6.2, COUNTER - .05, .74), (x, COUNTER / 2 - .02, .92), .012, without='bottom')
    p.box(flat(top, .35), (6.34, .05, .88), (x, COUNTER - .025, .92), .016)
    p.box(flat(edge, .4), (6.36, .022, .9), (x, COUNTER - .058, .92), 0)
    for i in range(7):
        put(p, panel, (x - 2.64 + i * .88, .32, 1.293), 0, 1, i)


def bar(p, body, top, high=.86):
    p.box(flat(body, .6), (7.4, high - .05, .34), (0, high / 2 - .025, BAR), .012, without='bottom')
    p.box(flat(top, .35), (7.6, .06, .5), (0, high - .03, BAR), .02)


def shelf(p, wide, things):
    """Under the bar, on the cooks' side."""
    p.box(flat('fbf3e6'), (wide, .03, .2), (0, .02, .1), .006, without='back')
    for i, x in enumerate(np.arange(-wide / 2 + .13, wide / 2 - .08, .19)):
        things(p, x, i)


def plates(p, x, i):
    for j in range(2 + i * 5 % 4):
        p.lathe(flat(('f4f1ec', 'cfe6f5')[(i + j) % 2], .3), [(.05, .036 + j * .024), (.082, .056 + j * .024), (0, .05 + j * .024)], (x, 0, .1), around=10)


def pots(p, x, i):
    p.lathe(gloss(('d5d6e0', 'ea7762', '2f9c8d')[i % 3]), [(.065, .036), (.075, .05), (.075, .16), (.02, .19)], (x, 0, .1), around=10)


def bottles(p, x, i):
    p.lathe(gloss(PARTY[i % 6]), [(.04, .036), (.04, .2), (.015, .25), (.015, .31)], (x, 0, .1), around=7)


def guest_table(p, colour, leg, chair):
    """Two sit at it, at x = -.72 and .72."""
    p.lathe(flat(colour, .6), [(.42, DESK - .03), (.44, DESK - .015), (.42, DESK), (0, DESK)], (0, 0, 0), around=20)
    p.rod(flat(leg), (0, 0, 0), (0, DESK - .02, 0), .035, around=6, caps='')
    p.lathe(flat(leg), [(.24, 0), (.05, .04)], (0, 0, 0), around=10)
    for side in (-1, 1):
        p.lathe(flat('f7f4ee', .3), [(.1, DESK + .004), (.115, DESK + .014)], (side * .25, 0, 0), around=12)
        p.lathe(flat(PARTY[side], .5), [(.075, DESK + .01), (.03, DESK + .05), (0, DESK + .055)], (side * .25, 0, 0), around=9)
        put(p, chair, (side * .72, 0, 0), -side * 90)
    p.lathe(light('ffd98a'), [(.03, DESK), (.035, DESK + .09), (0, DESK + .12)], (0, 0, .1), around=8)


def fold_door(p, i):
    """A door that folds. So does everything here."""
    for half in range(2):
        tone = ('f3e3c2', '7fc3b4')[(i + half) % 2]
        p.box(flat(tone), (.4, .5, .02), (half * .41 - .205, 0, .012), .006, (0, (7, -7)[half], 0), without='back')
    p.ball(gloss(CORAL), .022, (0, .05, .045), 1, 8, 4)


# ---------------------------------------------------------------- The Folding Table

def folding_chair(p, colour=CORAL):
    """Who sits has the hips over the origin."""
    p.box(cloth(colour), (.42, .03, .38), (0, SEAT - .02, 0), .008)
    p.box(cloth(colour), (.42, .2, .025), (0, .72, -.23), .008, (-8, 0, 0))
    for x in (-.2, .2):
        p.rod(PALE, (x, 0, .2), (x, .82, -.25), .016, around=5, caps='')
        p.rod(PALE, (x * .9, 0, -.2), (x * .9, SEAT, .17), .016, around=5, caps='')


def moonlight(p, windows, y=2.1):
    """Moon and stars, a part of their own: they are out at night."""
    night = p.part('night')
    for x in windows:
        night.sheet(flat('f7ecc4'), disc(.19, .45, y, 16), (x, 0, .0045))
        for dx, dy in ((-.7, .3), (-.4, -.05), (-.1, .32), (.05, -.3), (-.75, -.35)):
            night.sheet(flat('fff4d0'), star(.035, points=4), (x + dx, y + dy, .0045))


PANE = 2.1, .8, 2.5   # width, lower and upper edge


def harbor_view(p, seed):
    """Port Pudding."""
    wide, low, high = PANE
    for i, tone in enumerate(('bfe3f5', 'd3ecf7', 'f7e9cf', 'fbdcae')):
        p.sheet(light(tone, .75), rectangle(wide, (high - low) / 4), (0, high - (i + .5) * (high - low) / 4, .003))
    p.sheet(light('6fb7d8', .6), rectangle(wide, .42), (0, low + .21, .006))
    chance = np.random.default_rng(seed)
    for i in range(9):
        x, y = chance.uniform(-.9, .9), low + chance.uniform(.05, .36)
        p.sheet(light('d9f0f7', .7), rectangle(chance.uniform(.12, .3), .018), (x, y, .009))
    if seed % 2:
        put(p, lighthouse, (.62, low + .3, .02), 0, .17)
    x = (-.35, .2)[seed % 2]
    p.sheet(light('f7f4ee', .6), [(0, .08), (0, .62), (.34, .08)], (x, low + .24, .012))
    p.sheet(light(CORAL, .5), [(-.2, .05), (.4, .05), (.3, -.08), (-.1, -.08)], (x, low + .24, .012))


@model
def folding_view(p):
    for i, x in enumerate(HARBOR_WINDOWS):
        put(p, harbor_view, (x, 0, 0), 0, 1, i + 1)
    of_the_hour(p)
    moonlight(p, HARBOR_WINDOWS)


def harbor_window(p):
    wide, low, high = PANE
    for at, size in (((0, high + .03, .04), (wide + .16, .08, .1)), ((0, low - .03, .05), (wide + .2, .08, .16)), ((0, (low + high) / 2, .03), (.05, high - low, .06))):
        p.box(flat('fbf6ea'), size, at, 0, without='back')
    for side in (-1, 1):
        for leaf in range(3):       # the shutters fold, too
            p.box(flat(('2f9c8d', '46ad9c', '2f9c8d')[leaf]), (.16, high - low + .06, .03), (side * (wide / 2 + .1 + leaf * .13), (low + high) / 2, .07), 0, (0, side * (35, -35, 35)[leaf], 0), without='back')


HARBOR_WINDOWS = -3.9, 0, 3.9


def table_back(p):
    wall(p, WIDE, [('3f8f86', .72), ('f5e2bd', 3.5)])
    for x in np.arange(-WIDE / 2 + .2, WIDE / 2, .4):
        p.box(flat('4a9c92'), (.32, .56, .02), (x, .36, .01), 0, without='back')
    for x in HARBOR_WINDOWS:
        put(p, harbor_window, (x, 0, 0))
    for x, name in ((-1.95, 'poster_goose'), (1.95, 'poster_harbor')):
        put(p, name, (x, 1.7, .004), 0, 1.1)


def table_side(p, way):
    wall(p, 6, [('3f8f86', .72), ('f5e2bd', 3.5)])
    p.box(flat('7a5434'), (1.1, 2.15, .08), (0, 1.07, .02), .02, without='back bottom')
    for i in range(4):      # a folding door, for guests
        p.box(flat(('f0b45c', 'f6c67a')[i % 2]), (.23, 2, .03), ((i - 1.5) * .24, 1, .08), 0, (0, (16, -16)[i % 2], 0), without='back')
    for x in (-1.7, 1.7):
        put(p, 'plant', (x, 0, .4), 0, 1.2)


@place
def folding(site):
    room(site, table_back, table_side, '8a6a48', lambda i, j: ('f7efe0', '9fd0c4')[(i + j) % 2], speckled('d9a768', 'cf9c5c', 'e0b074', 'd4a264'), (1.3, .34))
    worktop(site.things, 'e9cf9f', 'd9a46a', 'f7efe0', fold_door)
    bar(site.things, '3f8f86', 'd9a46a')
    put(site.air, shelf, (0, .18, BAR + .175), 0, 1, 6.8, plates)
    for x, tone in ((-3.2, CORAL), (-.2, SUN), (2.9, SKY)):
        put(site.things, guest_table, (x, 0, -4.6), 0, 1, 'f3e3c2', '8a6a48', lambda p, t=tone: folding_chair(p, t))
    bunting(site.air, (-5.7, 2.75, -3), (0, 2.75, -3.2), .3)
    bunting(site.air, (0, 2.75, -3.2), (5.7, 2.75, -3), .3)
    text(site.air, [flat('fbeed4'), flat('f6c67a')], 'THE FOLDING TABLE', (0, .62, BAR + .173), .17)


# ---------------------------------------------------------------- Soup Station

def bench(p, colour='3f6f52'):
    for y, z in ((SEAT, .12), (SEAT, 0), (SEAT, -.12), (.55, -.2), (.68, -.22)):
        p.box(flat(colour), (1.2, .03 if y == SEAT else .09, .1 if y == SEAT else .03), (0, y - .015, z), .006)
    for x in (-.5, .5):
        p.box(INK, (.05, SEAT - .03, .34), (x, SEAT / 2 - .015, 0), .006, without='bottom')


def station_clock(p):
    p.ring(flat(INK), .34, .045, (0, 0, .05), (90, 0, 0), 20, 5)
    p.sheet(light('fff6de', .7), disc(.33, 0, 0, 20), (0, 0, .04))
    for i in range(12):
        a = i * np.pi / 6
        p.sheet(flat(INK), rectangle(.02, .06), (.27 * np.sin(a), .27 * np.cos(a), .044), (0, 0, -np.degrees(a)))
    p.sheet(flat(INK), rectangle(.035, .18), (.05, .06, .046), (0, 0, -42))
    p.sheet(flat(RED), rectangle(.025, .26), (-.02, .12, .048), (0, 0, 10))


ARCHES, ARCH = (-4.2, 4.2), (2.2, 2.9)   # where, and how wide and high


@model
def station_view(p):
    """Steam behind the windows of a station."""
    wide, high = ARCH
    a = np.linspace(0, np.pi, 13)
    outline = [(-wide / 2, .75), (wide / 2, .75), *[(wide / 2 * np.cos(t), high - wide / 2 + wide / 2 * np.sin(t)) for t in a]]
    for at in ARCHES:
        p.sheet(light('f7d9a0', .7), outline, (at, 0, .003))
        for x, y, r in ((-.3, 1.2, .28), (.1, 1.45, .34), (.45, 1.15, .24)):
            p.sheet(light('f3f6f7', .75), disc(r * wide / 2, x * wide / 2, y, 12), (at, 0, .006))
    of_the_hour(p)
    moonlight(p, ARCHES, 2.25)


def arch(p):
    wide, high = ARCH
    for x in (-wide / 4, 0, wide / 4):
        p.box(flat('37564a'), (.045, high - .9, .04), (x, .75 + (high - .9) / 2, .03), 0, without='back')
    for y in (.75, 1.35, 1.95):
        p.box(flat('37564a'), (wide, .05, .05), (0, y, .03), 0, without='back')


def soups(p):
    """Departures. The tomato is on time."""
    p.box(flat('2a3046'), (3.3, 1.15, .08), (0, 0, .05), .02, without='back')
    for i, (name, when) in enumerate((('TOMATO', 'NOW'), ('LEEK', 'SOON'), ('NOODLE', 'LATE'), ('MOON', 'TUE'))):
        y = .38 - i * .25
        text(p, light('ffd98a'), name, (-.75, y, .095), .14)
        text(p, light(('8fe8b0', 'ffd98a', 'ff9a8a', '9fc4ff')[i]), when, (1.05, y, .095), .14)


def station_back(p):
    wall(p, WIDE, [('4f7f68', .2), ('e9efe4', 1.5), ('5f9178', 1.56), ('cfe0cf', 3.6)], top='37564a')
    for x in np.arange(-WIDE / 2 + .15, WIDE / 2, .3):
        for y in (.36, .66, .96, 1.26):
            p.sheet(flat(('f4f7ef', 'e2eadd')[round(x * 10 + y * 10) % 2], .35), rectangle(.275, .275), (x, y, .004))
    for x in ARCHES:
        put(p, arch, (x, 0, 0))
    put(p, soups, (0, 1.5, .0))
    for side in (-1, 1):
        put(p, station_clock, (side * 2.35, 1.6, .01))


def station_side(p, way):
    wall(p, 6, [('4f7f68', .2), ('e9efe4', 1.5), ('5f9178', 1.56), ('cfe0cf', 3.6)], top='37564a')
    p.box(flat('37564a'), (1.3, 2.3, .06), (0, 1.15, .02), .02, without='back bottom')
    p.sheet(light('ffe2a8', .6), rectangle(1.05, 2.1), (0, 1.1, .052))
    text(p, flat(WHITE), 'IN' if way < 0 else 'OUT', (0, 2.5, .01), .2)


def tram_door(p, i):
    """Panels of an old tram; the buttons do nothing any more."""
    p.box(flat(('d9483b', 'e8604f')[i % 2], .4), (.8, .5, .025), (0, 0, .012), .02, without='back')
    p.box(flat('f7efe0', .4), (.8, .08, .028), (0, .05, .014), 0, without='back')
    p.ball(gloss(SUN), .024, (.3, -.12, .03), 1, 8, 4)


def kettle_lamp(p, tone):
    """Hangs from above; it was a pot."""
    p.rod(INK, (0, .3, 0), (0, 1.4, 0), .008, around=4, caps='')
    p.lathe(gloss(tone), [(.24, 0), (.25, .02), (.25, .17), (.1, .24), (.03, .3)], (0, 0, 0), around=14)
    p.lathe(light('ffe7ae'), [(.235, .005), (0, .02)], (0, 0, 0), (180, 0, 0), 12)


def platform_edge(p):
    for x in np.arange(-5.6, 5.7, .4):
        p.sheet(flat(SUN), rectangle(.3, .1), (x, .004, 0), FLAT)


@place
def station(site):
    room(site, station_back, station_side, '4a4f5c', lambda i, j: ('3f4a5e', '4b586e')[(i + j) % 2], lambda i, j: ('d5cfc4', 'c8c1b4')[(i + j) % 2], .8)
    put(site.air, platform_edge, (0, 0, -2.75))
    worktop(site.things, '8f2f2a', 'c9d0dc', 'f7efe0', tram_door)
    bar(site.things, '37564a', 'c9d0dc')
    put(site.air, shelf, (0, .18, BAR + .175), 0, 1, 6.8, pots)
    for x in (-2.9, 0, 2.9):
        put(site.things, bench, (x, 0, -4.75))
    for x, tone in ((-4.1, TEAL), (-1.4, CORAL), (1.4, SUN), (4.1, TEAL)):
        put(site.air, kettle_lamp, (x, 2.62, -3.6), 0, 1, tone)
    put(site.things, 'parcel', (-4.6, 0, -4.9), 20)
    put(site.things, 'parcel', (4.75, 0, -5), -15, 1.2)
    text(site.air, [light('ffe2a0')], 'SOUP STATION', (0, .62, BAR + .173), .17)


# ---------------------------------------------------------------- The Grand Ladle

def ladle(p, long, look=GOLD):
    """Its bowl is at the origin."""
    p.lathe(flat(look), [(0, -.11), (.1, -.07), (.15, 0), (.15, .012), (.13, 0), (.09, -.05), (0, -.08)], (0, 0, 0), around=14)
    p.rod(flat(look), (.14, 0, 0), (.2, long * .9, 0), .022, .015, around=6)
    p.ring(flat(look), .05, .014, (.15, long * .9 + .02, 0), (90, 0, 0), 10, 4)


def chandelier(p):
    """Forty spoons that were never returned."""
    p.rod(flat(GOLD), (0, 0, 0), (0, 1.2, 0), .02, around=5, caps='')
    for radius, y, count in ((.75, 0, 14), (.45, .22, 9)):
        p.ring(flat(GOLD), radius, .025, (0, y, 0), around=20, sides=4)
        for i in range(count):
            a = i * 2 * np.pi / count
            x, z = radius * np.sin(a), radius * np.cos(a)
            p.rod(flat(CHROME), (x, y, z), (x, y - .2, z), .008, around=4, caps='')
            p.ball(light('fff0c4'), .045, (x, y - .24, z), 1.3, 6, 4, deep=.6)


TALL_WINDOWS = -3.7, 3.7


@model
def ladle_view(p):
    """The sea, from higher up."""
    for x in TALL_WINDOWS:
        p.sheet(flat('bfe3f5'), rectangle(1.9, 1.9), (x, 1.75, .003))
        p.sheet(flat('6fb7d8'), rectangle(1.9, .5), (x, 1.05, .006))
        for i in range(6):
            p.sheet(flat('e9f4f0'), rectangle(.3 - .035 * i, .02), (x + .45, 1.26 - i * .07, .009))
    of_the_hour(p)
    moonlight(p, TALL_WINDOWS)


def tall_window(p, wide=1.9):
    for x in (-wide / 2, 0, wide / 2):
        p.box(flat(GOLD), (.05, 1.95, .06), (x, 1.75, .03), 0, without='back')
    for y in (.8, 2.7):
        p.box(flat(GOLD), (wide + .1, .07, .08), (0, y, .03), 0, without='back')


def ladle_back(p):
    wall(p, WIDE, [('2a1f4a', .2), ('4a2f6e', .85), ('e0b060', .92), ('3a2a66', 3.7)], top='e0b060')
    for x in np.arange(-WIDE / 2 + .45, WIDE / 2, .9):
        p.box(flat('573a80'), (.72, .46, .02), (x, .53, .012), 0, without='back')
    for x in TALL_WINDOWS:
        put(p, tall_window, (x, 0, 0))
        for side in (-1, 1):
            put(p, drape, (x + side * 1.15, .25, .1), 0, 1, .55, 2.75, 'b8365a')
    a = np.linspace(0, 2 * np.pi, 25)[:-1]
    p.plate(flat(GOLD), np.stack([1.15 * np.cos(a), .78 * np.sin(a)], 1), .05, (0, 1.75, .04))
    p.plate(flat('6a3f94'), np.stack([1.05 * np.cos(a), .68 * np.sin(a)], 1), .05, (0, 1.75, .055))
    put(p, ladle, (-.3, 1.5, .22), (0, 0, -32), 1.25, 1)
    for side in (-1, 1):
        p.lathe(light('ffdf9a'), [(.05, 0), (.11, .2)], (side * 1.75, 1.75, .16), around=10)
        p.box(flat(GOLD), (.05, .2, .16), (side * 1.75, 1.68, .08), 0)


def ladle_side(p, way):
    wall(p, 6, [('2a1f4a', .2), ('4a2f6e', .85), ('e0b060', .92), ('3a2a66', 3.7)], top='e0b060')
    put(p, drape, (0, 0, .1), 0, 1, 1.7, 2.6, 'b8365a')
    for x in (-1.5, 1.5):
        put(p, topiary, (x, 0, .45), 0, 1)


def velvet_chair(p, colour='b8365a'):
    p.box(cloth(colour), (.48, .1, .46), (0, SEAT - .05, 0), .03)
    p.box(cloth(colour), (.48, .5, .1), (0, .66, -.26), .05, (-5, 0, 0))
    for x in (-.2, .2):
        for z in (-.2, .18):
            p.rod(flat(GOLD), (x, 0, z), (x, SEAT - .08, z), .016, around=5, caps='')


def gold_door(p, i):
    p.box(flat(('3a2a66', '4a3580')[i % 2], .35), (.82, .52, .02), (0, 0, .01), .008, without='back')
    for x, y, w, h in ((0, .21, .68, .018), (0, -.21, .68, .018), (.33, 0, .018, .42), (-.33, 0, .018, .42)):
        p.box(flat(GOLD), (w, h, .014), (x, y, .025), 0, without='back')
    p.sheet(flat(GOLD), star(.06, points=4), (0, 0, .0225))


@place
def ladle_hall(site):
    marble = lambda i, j: ('efe8f4', '5a4a86')[(i + j) % 2]
    room(site, ladle_back, ladle_side, '2a1f4a', lambda i, j: ('d9cfe6', 'e9e2f0')[(i + j) % 2], marble, .9)
    worktop(site.things, '2f2258', 'f1ecf5', GOLD.colour, gold_door)
    bar(site.things, '5a2f6e', 'f1ecf5', .88)
    put(site.air, shelf, (0, .18, BAR + .175), 0, 1, 6.8, bottles)
    for x in (-3.1, 0, 3.1):
        put(site.things, guest_table, (x, 0, -4.6), 0, 1, 'f7f2fa', GOLD.colour, velvet_chair)
    site.air.sheet(flat('8a2f5a'), rectangle(10.4, .9), (0, .004, -3.1), FLAT)
    for x in (-2.6, 2.6):
        put(site.air, chandelier, (x, 2.75, -3.7))
    put(site.things, cake, (4.9, 0, -4.9), 0, 1.5, 4)
    text(site.air, flat(GOLD), 'THE GRAND LADLE', (0, .62, BAR + .173), .17)
