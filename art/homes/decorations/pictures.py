"""Posters, stickers, signs, and what else hangs on a wall."""
from decor import frame
from kit import *

from .kinds import on_wall


def poster(p, paper, title='', ink=INK, wide=.56, high=.74, jewels=None):
    """Gives the pen: each shape lies over those before it that have a lower step. jewels: their colour, on the corners of a golden frame."""
    put = frame(p, wide, high, paper)
    if jewels:
        in_gold(p.part('frame'), wide, high, jewels)
    if title:
        sign(p, ink, title, min(.075, (wide - .14) / len(title) / .875), (0, .1 - high / 2, .031))
    return lambda tone, outline, step=1: put(tone, outline, step * 1.5)


def in_gold(p, wide, high, jewels):
    """Lies on the plain frame, and is no larger."""
    for side in (-1, 1):
        p.box(GOLD, (wide, .034, .016), (0, side * (high - .034) / 2, .030), .005, without='back')
        p.box(GOLD, (.034, high, .016), (side * (wide - .034) / 2, 0, .030), .005, without='back')
        for up in (-1, 1):
            p.ball(gloss(jewels, .12), .020, (side * (wide / 2 - .022), up * (high / 2 - .022), .036), 1, 8, 4, deep=.7)


def sticker(p):
    return lambda tone, outline, step=0: p.sheet(plain(tone), outline, (0, 0, .012 + .0015 * step))


def dome(radius, x, y, tall=1.):
    return [(x + radius * np.cos(a), y + radius * tall * np.sin(a)) for a in np.linspace(0, np.pi, 9)]


def drop(size, x, y):
    return np.array([(0, 1.6), (-.8, .1), (-.6, -.6), (0, -.85), (.6, -.6), (.8, .1)]) * size + (x, y)


def rocket_shape(put, x, y, size, tone):
    put(tone, np.array([(-.42, -.7), (0, .1), (.42, -.7), (0, -.5)]) * size + (x, y), 1)
    put(SNOW, np.array([(-.2, -.55), (.2, -.55), (.26, .1), (.17, .5), (-.17, .5), (-.26, .1)]) * size + (x, y), 2)
    put(tone, np.array([(-.17, .5), (.17, .5), (0, .85)]) * size + (x, y), 2)
    put(SKY, disc(.13 * size, x, y + .15 * size, 8), 3)


@on_wall
def poster_sardines(p):
    put = poster(p, NAVY, 'LIVE', SUN)
    put('c9ced9', rectangle(.4, .36, 0, .0))
    put('e8c66a', rectangle(.36, .32, 0, .0), 2)
    for i, x in enumerate((-.11, 0, .11)):
        put(SKY, fish(.3)[:, ::-1] * (.8, 1) + (x, .03 + .03 * (i % 2)), 3)
        put('40375a', disc(.022, x + .03, .25 + .02 * i, 8, .75), 3)
        put(CORAL, [(x - .035, .06), (x + .035, .02), (x + .035, .06), (x, .045), (x - .035, .02)][1:4], 4)


@on_wall
def poster_soup(p):
    put = poster(p, RED, 'SOUP II', SNOW)
    put(SUN, star(.24, 0, .06, 12, .72))
    put(SNOW, dome(.17, 0, .03, -.9), 2)
    put(ORANGE, disc(.16, 0, .03, 14, .22), 3)
    p.strokes(SNOW, [[(x, .09), (x + .025, .14), (x - .01, .19), (x + .015, .24)] for x in (-.07, 0, .07)], (0, 0, .029), .016)


@on_wall
def poster_umbrella(p):
    put = poster(p, 'bfe3ea', 'LOVE')
    for x, tone in ((-.1, CORAL), (.1, PLUM)):
        put(tone, dome(.135, x, .03 + x * .15, .9), 2 + (x > 0))
        p.strokes(INK, [[(x, .04), (x * .4, -.16), (x * .8, -.18)]], (0, 0, .0245), .012)
    put(RED, heart(.05, 0, .24))


@on_wall
def poster_fog(p):
    put = poster(p, 'dfe3e6', 'FOG', 'a5adba', .9, .6)
    for y, x, tone in ((.12, -.1, 'eef0f0'), (.0, .08, 'ced4dc'), (-.09, -.05, 'eef0f0')):
        put(tone, disc(.3, x, y, 14, .17), 2)
    put(CORAL, [(.2, .04), (.28, .04), (.24, .15)])


@on_wall
def poster_kettle(p):
    p.box(DARK_WOOD, (.6, .76, .02), (0, 0, .01), .008, without='back')
    put = poster(p, '3b4a45', wide=.52, high=.68)
    put('d88a52', dome(.16, 0, -.17, 1.6), 2)
    put('d88a52', [(.1, -.1), (.22, .04), (.19, .07), (.08, -.02)])
    p.strokes('e9bd88', [dome(.11, 0, .03, 1.4)], (0, 0, .0245), .02)
    put(SNOW, disc(.19, 0, -.19, 16, .22), 3)
    put('f3c08e', disc(.025, -.07, -.04, 8, 2), 3)


@on_wall
def poster_stairs(p):
    put = poster(p, PLUM, 'STAIRS', SUN)
    put('8f7fe0', [(-.1, .34), (.02, .34), (.25, -.18), (-.12, -.18)])
    put(SNOW, [(-.24, -.2), *[q for i in range(5) for q in ((-.24 + .096 * i, -.14 + .06 * i), (-.144 + .096 * i, -.14 + .06 * i))], (.24, -.2)], 2)
    put(SUN, star(.07, .08, .16), 3)


@on_wall
def poster_spoon(p):
    put = poster(p, 'f7c4cf', 'SPOON')
    put(CORAL, star(.23, 0, .08, 14, .8))
    put('e9ebf2', disc(.075, 0, .16, 14, 1.4), 2)
    put('e9ebf2', [(-.014, .07), (.014, .07), (.028, -.17), (-.028, -.17)], 2)
    put('40375a', rectangle(.12, .03, 0, .17), 3)


@on_wall
def poster_goat(p):
    put = poster(p, 'ffd0a0', 'GOAT')
    put(ORANGE, disc(.17, 0, .1, 16))
    put('b5653a', rectangle(.5, .08, 0, -.15), 2)
    put('40375a', [(-.14, -.11), (-.11, -.11), (-.1, -.02), (.03, -.02), (.04, -.11), (.07, -.11), (.08, .05), (.12, .02), (.13, .07), (.18, .08), (.11, .15), (.04, .21), (.07, .13), (.03, .07), (-.12, .07), (-.17, .11)], 3)


@on_wall
def poster_rain(p):
    put = poster(p, '5f7fb8', 'RAIN', SNOW)
    for x, y, r in ((-.11, .17, .08), (0, .21, .11), (.12, .17, .08)):
        put(SNOW, disc(r, x, y, 12))
    for i in range(7):
        put('bfe8f7', drop(.022, -.18 + .06 * i, .02 - .13 * (i % 2)))


@on_wall
def gym_poster(p):
    put = poster(p, SUN, 'LIFT')
    put('e8a57c', curve([(-.22, -.15), (.14, -.16), (.2, -.08), (.15, .16), (.08, .26), (0, .2), (.07, .12), (.08, -.02), (-.03, .06), (-.14, .02), (-.22, .0)], 2))
    put(RED, rectangle(.07, .21, -.21, -.07), 2)
    put(SNOW, star(.05, -.06, .16, 4, .3), 2)


@on_wall
def poster_home(p):
    put = poster(p, '262b58', 'MISS YOU', SNOW, jewels=SNOW)
    put('5aa7e0', disc(.2, 0, .07, 18))
    put('7cc784', curve([(-.15, .14), (-.03, .2), (.02, .1), (-.04, -.03), (-.1, .04)], 2), 2)
    put(RED, heart(.045, .08, .04), 3)


@on_wall
def poster_gravity(p):
    put = poster(p, MINT, 'WAS HERE', jewels=RED)
    put(RED, disc(.09, 0, .2, 12))
    put(GREENS[3], [(0, .28), (.03, .33), (.08, .32)], 2)
    p.strokes(SNOW, [[(x, .07), (x, -.08 + abs(x))] for x in (-.06, 0, .06)], (0, 0, .025), .014)
    put('6fb59f', disc(.1, 0, -.17, 12, .22))


@on_wall
def poster_tuesday(p):
    put = poster(p, '2a2450', 'TUESDAY', SUN, jewels=PLUM)
    put('f7e7bd', disc(.17, .04, .14, 16))
    put(SUN, [(-.23, -.16), (.06, -.02), (.02, .07), (-.25, -.07)], 2)
    for i in range(3):
        put('40375a', disc(.022, -.17 + .075 * i, -.075 + .037 * i, 4, start=70), 3)


@on_wall
def poster_lamp(p):
    put = poster(p, '4a3f5c', 'A LAMP', 'ffe3a3', jewels=SKY)
    put('8a7468', [(-.1, .12), (.1, .12), (.24, -.19), (-.24, -.19)])
    put(SUN, [(-.11, .11), (.11, .11), (.06, .28), (-.06, .28)], 2)
    put('2a2438', rectangle(.018, .28, 0, -.03), 2)
    put(SKY, drop(.018, .07, .05), 2)


@on_wall
def poster_turnip(p):
    put = poster(p, 'ffc9b0', 'DAWN', jewels=PLUM)
    put('ffe9a8', star(.24, 0, .04, 12, .6))
    put(SNOW, curve([(0, -.18), (.12, -.02), (.08, .09), (-.08, .09), (-.12, -.02)], 3), 2)
    put('b565b8', dome(.113, 0, .02, .8), 3)
    put(GREENS[1], [(0, .1), (-.12, .26), (-.03, .21), (0, .31), (.03, .21), (.12, .26)], 4)


@on_wall
def poster_sleep(p):
    put = poster(p, SNOW, 'NO CLAPS', jewels=RED)
    for side in (-1, 1):
        put('e8a57c', [(side * .01, -.06), (side * .09, -.07), (side * .12, .08), (side * .05, .21), (side * .02, .2)])
    p.strokes(RED, [[*disc(.2, 0, .07, 14), (.2, .07)], [(-.14, .21), (.14, -.07)]], (0, 0, .027), .03)


@on_wall
def poster_bedroom(p):
    put = poster(p, '4a55a0', 'Z Z Z', SNOW, jewels=PINK)
    for x, y, _ in around(7, .085):
        put(SNOW, disc(.055, x * 1.2, y * .7 + .1, 8))
    put('40375a', disc(.05, .16, .13, 8, .8), 2)
    for x in (-.12, 0, .12):
        put('e9bd88', rectangle(.035, .13, x, -.13))
    put('e9bd88', rectangle(.34, .025, 0, -.11), 2)


@on_wall
def decal_loading(p):
    put = sticker(p)
    put('40375a', rectangle(.9, .17))
    put(SNOW, rectangle(.86, .13), 1)
    for i in range(7):
        put(TEAL, rectangle(.07, .095, -.38 + .085 * i), 2)
    sign(p, '40375a', 'PLEASE SIT', .09, (0, .18, .012))


@on_wall
def decal_rockets(p):
    put = sticker(p)
    for x, y, tone in ((-.3, -.05, CORAL), (0, .06, TEAL), (.3, -.05, PLUM)):
        rocket_shape(put, x, y, .28, tone)
    put(NAVY, rectangle(.16, .16, .3, .33))
    sign(p, SNOW, 'P', .1, (.3, .33, .015))


@on_wall
def decal_tree(p):
    put = sticker(p)
    put('9a6442', [(-.07, -.5), (.07, -.5), (.03, -.1), (.18, .08), (.01, -.02), (0, .2), (-.03, -.02), (-.17, .05), (-.035, -.12)])
    for i, (x, y, _) in enumerate(around(7, .24) + around(3, .08)):
        put(GREENS[i % 3], disc(.115, x, y * .8 + .22, 9), 1 + i % 3)
    put(CORAL, disc(.03, .14, .2, 7), 4)


@on_wall
def decal_skyline(p):
    put = sticker(p)
    for i, high in enumerate((.25, .42, .32, .58, .28, .46, .22, .36)):
        x = -.525 + .15 * i
        put((NAVY, '5f6f9c')[i % 2], [(x - .075, -.28), (x + .075, -.28), (x + .075, high - .28), (x, high - .28 + .07 * (i % 3 == 0) + .001), (x - .075, high - .28)])
        for y in np.arange(-.2, high - .33, .11):
            put(SUN, rectangle(.04, .05, x, y), 1)


@on_wall
def decal_waffles(p):
    put = sticker(p)
    p.sheet(GOLD, disc(.315, 0, -.1, 20), (0, 0, .009))     # on a plate with a golden rim
    p.sheet(plain(SNOW), disc(.290, 0, -.1, 20), (0, 0, .0105))
    put('e0a04f', disc(.24, 0, -.1, 14))
    for x, y in ((i * .1, j * .1) for i in (-1.5, -.5, .5, 1.5) for j in (-1.5, -.5, .5, 1.5) if abs(i * j) < 2):
        put('b9772f', rectangle(.07, .07, x, y - .1), 1)
    p.strokes(plain('c98a5a'), [[(x, .18), (x + .04, .25), (x - .02, .32), (x + .02, .4)] for x in (-.12, 0, .12)], (0, 0, .012), .022)


@on_wall
def decal_elsewhere(p):
    put = sticker(p)
    put(SNOW, rectangle(.78, .66))
    put('8fd8f0', rectangle(.7, .58), 1)
    put('3aa9c9', rectangle(.7, .2, 0, -.19), 2)
    put(SAND, dome(.22, .05, -.2, .4), 3)
    put('9a6442', [(.03, -.14), (.07, -.14), (.03, .12), (.01, .12)], 4)
    put(GREENS[0], star(.16, .02, .11, 6, .25), 5)
    put(SUN, disc(.06, -.22, .17, 10), 2)


@on_wall
def decal_forks(p):
    for side in (-1, 1):
        fork = [[(0, -.3), (0, .08)], [(-.06, .26), (-.06, .1), (.06, .1), (.06, .26)], [(0, .1), (0, .26)]]
        p.strokes(plain('7d86a8'), fork, (side * .15, 0, .012), .028, turn=(0, 0, side * 14))
    sticker(p)(RED, heart(.08, 0, .37))


@on_wall
def decal_quiet(p):
    put = sticker(p)
    bubble = np.array(curve([(-.4, .2), (.4, .2), (.4, -.18), (-.1, -.2), (-.25, -.32), (-.25, -.2), (-.4, -.16)], 2))
    p.sheet(GOLD, bubble, (0, 0, .012))
    put(NAVY, (bubble - (0, -.02)) * (.94, .88) + (0, -.02), 1)
    for x, y in ((-.33, .13), (.33, .13), (.33, -.12), (-.33, -.10)):
        p.sheet(light('ffe9a8'), star(.035, x, y, 4, .3), (0, 0, .0155))
    sign(p, light('ffe9a8'), 'QUIET', .13, (0, .07, .0155))
    sign(p, SUN, 'MOSTLY', .06, (0, -.11, .015))


@on_wall
def decal_onion(p):
    put = sticker(p)
    for i in range(9):          # rays of gold leaf
        a = np.pi * (i + .5) / 9
        p.sheet(GOLD, np.array([(.30 * np.cos(a + d), .30 * 1.15 * np.sin(a + d)) for d in (.10, -.10)] + [(.42 * np.cos(a), .42 * 1.15 * np.sin(a))]) + (0, -.2), (0, 0, .012))
    for i, (r, tone) in enumerate(((.33, 'f6bf45'), (.24, 'ffe9a8'))):
        put(tone, dome(r, 0, -.2, 1.15), i + 1)
    put('9a4f9e', curve([(0, .14), (.05, .02), (.15, -.09), (.09, -.2), (-.09, -.2), (-.15, -.09), (-.05, .02)], 2), 3)
    put('c98acb', disc(.045, 0, -.08, 8, 2.4), 4)


@on_wall
def whiteboard(p):
    p.box(METAL, (.86, .6, .025), (0, 0, .0125), .008)
    p.sheet(plain(SNOW, .2), rectangle(.81, .55), (0, 0, .027))
    sign(p, NAVY, 'PLAN', .07, (-.22, .19, .029))
    p.strokes(RED, [[(-.34, -.18), (-.2, -.05), (-.1, -.13), (.08, .08), (0, .07)], [(.08, .08), (.08, 0)]], (0, 0, .029), .014)
    for y, tone in ((.15, SUN), (0, PINK), (-.15, MINT)):
        p.sheet(tone, rectangle(.11, .11), (.27, y, .029), (0, 0, y * 60))
    p.box(METAL, (.4, .015, .06), (0, -.3, .03), 0)


@on_wall
def stair_shelf(p):
    for i in range(3):
        x, y = (i - 1) * .28, (i - 1) * .2
        p.box(PALE, (.3, .025, .18), (x, y, .09), 0)
        p.box(PALE, (.025, .2, .18), (x + .14, y + .1, .09), 0)
        for j in range(5):
            block(p, BRIGHTS[(i * 2 + j) % 6], (.035, .14 + .02 * (j % 3), .13), (x + .105 - .04 * j, y + .013, .08))


@on_wall
def shelf_ideas(p):
    for i, (x, y) in enumerate(((-.2, -.11), (.2, -.11), (0, .235))):
        p.ring(gloss((TEAL, CORAL, PLUM)[i]), .2, .022, (x, y, .06), (90, 0, 0), 6, 4)
        blob(p, light('ffe07a'), .065, (x, y + .02, .07))
        drum(p, METAL, .03, .13, (x, y - .17, .07), around=6)


@on_wall
def air_conditioner(p):
    p.box(WHITE, (.8, .27, .2), (0, 0, .1), .04, without='back')
    for y in (-.09, -.06):
        p.sheet('7d86a8', rectangle(.68, .014), (0, y, .202))
    p.sheet(light('6fe0c0'), rectangle(.06, .025), (.28, .06, .202))
    for x, tone in ((-.2, CORAL), (0, SKY), (.2, SUN)):
        p.plate(tone, [(0, 0), (.03, 0), (.07, -.1), (.03, -.2), (.04, -.1)], .004, (x, -.09, .22), (-25, 0, 0), smooth=False)


@on_wall
def darts(p):
    drum(p, INK, .24, .03, (0, 0, 0), around=16, turn=(90, 0, 0))
    for i in range(16):
        p.sheet(CREAM if i % 2 else RED if i % 4 else TEAL, [(0, 0), *disc(.2, around=16)[[i - 1, i]]], (0, 0, .032))
    p.sheet(SUN, disc(.035, around=8), (0, 0, .034))
    for x, y in ((.33, .15), (-.3, -.18), (.1, .06)):
        p.rod(METAL, (x, y, 0), (x, y + .02, .12), .006, around=4)
        p.rod(SUN, (x, y + .02, .1), (x, y + .028, .16), .004, .026, 4)


@on_wall
def hello_sign(p):
    p.plate(INK, curve([(-.25, .17), (.25, .17), (.25, -.14), (0, -.16), (-.14, -.27), (-.13, -.16), (-.25, -.13)], 2), .03, (0, 0, .015))
    sign(p, light('ff8fb8'), 'HI', .2, (.02, .01, .033))


@on_wall
def eat_sign(p):
    p.plate(gloss(RED), [(-.42, -.17), (.25, -.17), (.25, -.26), (.5, 0), (.25, .26), (.25, .17), (-.42, .17)], .05, (0, 0, .025), smooth=False)
    sign(p, light('fff0c0'), 'EAT', .19, (-.04, 0, .053))
    for x in np.arange(-.38, .25, .1):
        for y in (-.145, .145):
            p.sheet(light(SUN), disc(.014, x, y, 5), (0, 0, .053))


@on_wall
def badges(p):
    p.box(cloth(NAVY), (.46, .36, .02), (0, 0, .01), .008)
    for i in range(6):
        x, y = (i % 3 - 1) * .14, (i // 3 - .5) * .16
        drum(p, gloss(BRIGHTS[i]), .055, .012, (x, y, .02), around=10, turn=(90, 0, 0))
        for dx, dy, _ in around(4, .02, 45):
            p.sheet(SNOW, disc(.008, x + dx, y + dy, 4), (0, 0, .034))


def blade(p, long, wide, grip):
    p.plate(CHROME, [(0, -wide), (long - wide * 2, -wide), (long, 0), (long - wide * 2, wide), (0, wide)], .012, (.2 - long / 2, 0, .05), smooth=False)
    p.rod(grip, (.2 - long / 2, 0, .05), (-long / 2, 0, .05), .02, caps='ab')
    blob(p, GOLD, .032, (-long / 2, 0, .05))
    p.box(DARK_WOOD, (long * .55, .2, .03), (.1, 0, .015), .012)


@on_wall
def sword(p):
    blade(p, .75, .04, gloss(RED))
    p.box(GOLD, (.035, .26, .035), (-.175, 0, .05), .012)
    p.sheet(CREAM, rectangle(.07, .2), (-.28, -.13, .074))
    p.strokes(INK, [[(-.02, y), (.02, y)] for y in np.arange(-.08, .08, .02)], (-.28, -.13, .076), .004)


@on_wall
def long_letter_opener(p):
    blade(p, 1.15, .016, gloss(TEAL))
    p.box(SNOW, (.2, .13, .006), (.5, -.03, .06), 0, (0, 0, -12))
    p.sheet(RED, disc(.018, around=6), (.5, -.03, .065))


def hung_deck(p, tone, wheels):
    p.plate(gloss(tone, .5), curve([(-.37, 0), (-.3, .1), (.3, .1), (.37, 0), (.3, -.1), (-.3, -.1)], 3), .016, (0, 0, .03))
    for x in (-.23, .23):
        p.rod(METAL, (x, -.08, .06), (x, .08, .06), .012, around=4)
        for y in (-.11, .07):
            wheels((x, y, .065))


@on_wall
def skateboard(p):
    hung_deck(p, TEAL, lambda at: drum(p, SUN, .03, .04, at, around=8))
    p.sheet(SUN, [(-.13, .01), (.02, .06), (0, .015), (.13, -.01), (-.02, -.06), (0, -.015)], (0, 0, .04))


@on_wall
def slow_skateboard(p):
    hung_deck(p, CORAL, lambda at: block(p, CREAM, (.06, .04, .06), at))   # square wheels
    p.strokes(CREAM, [[(.055 * t / 9 * np.cos(t), .055 * t / 9 * np.sin(t) + .01) for t in np.arange(0, 10, .7)], [(-.08, -.06), (.1, -.06), (.12, 0)]], (0, 0, .04), .012)


@on_wall
def retired_skateboard(p):
    hung_deck(p, 'c9a27a', lambda at: drum(p, 'bdb6a8', .022, .04, at, around=6))
    p.box(cloth(RED), (.26, .21, .03), (0, 0, .035), .01)
    p.strokes(CREAM, [[(x, -.09), (x, .09)] for x in (-.07, 0, .07)] + [[(-.12, y), (.12, y)] for y in (-.04, .04)], (0, 0, .052), .012)
