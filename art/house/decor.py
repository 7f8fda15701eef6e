"""What makes a room somebody's own."""
import numpy as np
from catalogue import piece
from forms import Look, curve, disc, rectangle
from letters import write
from looks import CORAL, CREAM, DARK_WOOD, INK, PALE, PINK, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light


@piece
def rug(p):
    """Rings of a broadcast. Its pile is too low to stumble over, and to flicker."""
    rings = ((.98, 'eebf62', 1), (.72, 'ec8f7a', 2), (.43, 'efdfc4', 3))
    for i, (r, tone, tint) in enumerate(rings):
        inner = rings[i + 1][0] if i < 2 else 0
        p.lathe(cloth(tone, tint), [(r, .0), (r, .006)][i > 0:] + [(r, .006), (inner, .006)], (0, 0, 0), around=48 if i < 2 else 32)


@piece
def rug_runner(p):
    """Stripes for beside a bed."""
    for i, tone in enumerate((TEAL, CREAM.colour, CORAL, CREAM.colour, TEAL)):
        p.box(cloth(tone), (.60, .006, .24), (0, .003, (i - 2) * .24), 0, without='bottom ' + ('' if i == 4 else 'front ') + ('' if i == 0 else 'back'))


def frame(p, wide, high, paper):
    """A picture on a wall: the origin is the middle of its back."""
    p.box(WHITE, (wide, high, .022), (0, 0, .011), .006, without='back')
    p.sheet(Look(paper, .85), rectangle(wide - .055, high - .055), (0, 0, .0228))
    return lambda tone, outline, step=1: p.sheet(Look(tone, .85), outline, (0, 0, .0228 + .0008 * step))


@piece
def poster_harbor(p):
    """The lighthouse keeps office hours."""
    put = frame(p, .50, .66, 'bfe3ea')
    put('f6bf45', disc(.055, -.12, .17, 16))
    put('4f93c8', rectangle(.445, .20, 0, -.2025))
    put('6fb0dc', curve([(-.2225, -.15), (-.12, -.14), (0, -.155), (.12, -.14), (.2225, -.15), (.2225, -.11), (.12, -.095), (0, -.11), (-.12, -.095), (-.2225, -.11)], 1), 2)
    put('2f9c8d', [(-.02, -.125), (.2225, -.125), (.2225, -.06), (.15, -.035), (.06, -.04)], 3)
    put('fbf1dd', [(.055, -.045), (.145, -.045), (.128, .14), (.072, .14)], 4)
    for y in (-.01, .07):
        put('ea7762', [(.059, y), (.141, y), (.138, y + .035), (.062, y + .035)], 5)
    put('40375a', rectangle(.07, .012, .1, .146), 5)
    put('ffe07a', rectangle(.044, .040, .1, .172), 4)
    put('ea7762', [(.066, .192), (.134, .192), (.1, .225)], 5)
    put('fbf1dd', [(-.155, -.19), (-.055, -.19), (-.075, -.215), (-.14, -.215)], 3)
    put('ea7762', [(-.105, -.185), (-.055, -.185), (-.105, -.10)], 4)


@piece
def poster_goose(p):
    """Elected by accident, re-elected on purpose."""
    put = frame(p, .46, .60, 'f7d9c4')
    put('e9b49b', disc(.165, 0, .03, 24))
    body = [(-.15, -.27), (.16, -.27), (.15, -.17), (.09, -.11), (.045, -.07), (.035, .05), (.05, .10), (.02, .15), (-.03, .152), (-.062, .115), (-.058, .07), (-.05, .0), (-.055, -.07), (-.12, -.13)]
    put('fbf6ec', curve(body, 2), 2)
    put('f08a34', [(-.052, .088), (-.050, .125), (-.125, .093), (-.12, .083)], 3)
    put('40375a', disc(.0095, -.018, .118, 8), 3)
    for x, y in ((-.062, -.085), (-.044, -.125), (-.012, -.150), (.026, -.150), (.060, -.125), (.078, -.088)):
        put('f0b02e', disc(.0135, x, y, 8), 3)
    put('d9483b', disc(.026, .008, -.185, 12), 4)
    put('40375a', rectangle(.105, .014, .002, .157), 4)
    put('40375a', rectangle(.066, .062, .002, .193), 4)
    put('ea7762', rectangle(.066, .014, .002, .172), 5)


@piece
def poster_moon(p):
    """Line 4 goes there now. On Tuesdays."""
    put = frame(p, .46, .60, '3f4480')
    put('fbeec4', disc(.105, .035, .095, 22))
    for x, y, r in ((.0, .13, .020), (.075, .085, .027), (.015, .055, .014)):
        put('e3d09a', disc(r, x, y, 10), 2)
    for x, y in ((-.15, .2), (-.10, .02), (.16, -.04), (-.16, .09), (.17, .22), (-.03, .24)):
        put('fbeec4', disc(.0055, x, y, 5), 1)
    put('8f87cf', curve([(-.2025, -.2725), (-.05, -.2725), (.01, -.19), (.02, -.10), (.005, -.02), (-.012, -.02), (.0, -.10), (-.02, -.18), (-.10, -.23), (-.2025, -.235)], 2), 3)
    put('f6bf45', [(-.060, -.165), (.055, -.100), (.030, -.050), (-.085, -.115)], 5)
    for i in range(3):
        x, y = -.047 + .033 * i, -.114 + .0187 * i
        put('3f4480', [(x - .010, y - .014), (x + .012, y - .002), (x + .003, y + .014), (x - .019, y + .002)], 6)


@piece
def poster_rings(p):
    """A broadcast, seen from above."""
    put = frame(p, .42, .42, 'fbe3cb')
    for i, (r, tone) in enumerate(((.150, 'ea7762'), (.112, 'fbf1dd'), (.075, '2f9c8d'), (.036, 'f6bf45'))):
        put(tone, disc(r, 0, 0, 24), 1 + i)


@piece
def photos(p):
    """A string of snapshots on pegs, for over a bed."""
    x = np.linspace(-.62, .62, 13)
    y = .10 * (x / .62) ** 2
    for a, b in zip(range(12), range(1, 13)):
        p.rod(DARK_WOOD, (x[a], y[a], .012), (x[b], y[b], .012), .0035, around=4, caps='')
    for side in (-1, 1):
        p.ball(gloss(SUN), .012, (side * .62, .10, .012), around=6, rings=3)
    for i, (at, tone, sign) in enumerate(((-.44, '8fd3e8', 'f6bf45'), (-.15, 'f7b9a6', '2f9c8d'), (.15, 'ffe29a', 'ea7762'), (.44, 'c9b8f2', 'fbf1dd'))):
        tilt, top = (6, -4, 3, -7)[i], .10 * (at / .62) ** 2
        part = p.part(f'photo_{i + 1}', (at, top, .014))
        part.sheet(Look('fbf6ec', .7), rectangle(.125, .150, 0, -.072), (0, 0, .001), (0, 0, tilt))
        part.sheet(Look(tone, .7), rectangle(.103, .103, 0, -.062), (0, 0, .0018), (0, 0, tilt))
        part.sheet(Look(sign, .7), disc(.026, -.01 + .008 * i, -.055, 10), (0, 0, .0026), (0, 0, tilt))
        part.sheet(Look('d9483b', .7), [(-.05, -.113), (.05, -.113), (.02, -.085), (-.015, -.095)], (0, 0, .0026), (0, 0, tilt))
        part.box(PALE, (.012, .034, .012), (0, 0, .004), 0)


@piece
def clock(p):
    """`hour` and `minute` turn round z; both point to twelve."""
    p.lathe(Look(CORAL, .45, tint=1), [(.155, 0), (.160, .010), (.160, .028), (.150, .040), (.140, .040), (.136, .030)], (0, 0, 0), (90, 0, 0), 24)
    p.sheet(Look(CREAM.colour, .8, even=True), disc(.138, 0, 0, 24), (0, 0, .0300))
    for i in range(12):
        a = i * 30
        long = .026 if i % 3 == 0 else .012
        x, y = .118 * np.sin(np.radians(a)), .118 * np.cos(np.radians(a))
        p.sheet(INK, rectangle(.010 if i % 3 == 0 else .007, long), (x, y, .0308), (0, 0, -a))
    for name, long, wide, z in (('hour', .070, .014, .0345), ('minute', .105, .010, .0375)):
        hand = p.part(name, (0, 0, z))
        hand.sheet(INK, [(-wide / 2, -.018), (wide / 2, -.018), (wide * .35, long), (-wide * .35, long)], (0, 0, 0))
    p.ball(gloss(SUN), .011, (0, 0, .038), around=8, rings=4)


@piece
def plant(p):
    """A big one, in a pot with a stripe."""
    p.lathe(CREAM, [(.11, 0), (.125, .012), (.152, .20), (.166, .205), (.166, .235), (.166, .235), (.145, .235), (.145, .205)], (0, 0, 0), around=16)
    p.lathe(gloss(CORAL, .7), [(.1395, .10), (.1475, .158)], (0, 0, 0), around=16)
    p.lathe(Look('6b4a3a', .95), [(.147, .212), (0, .222)], (0, 0, 0), around=12)
    rng = np.random.default_rng(5)
    for i in range(14):
        outer = i / 13
        p.leaf(Look(('4c9a63', '63b078', '3a8257')[i % 3], .5), .44 + .14 * rng.random() + .06 * outer, .17 + .03 * rng.random(), (0, .20, 0), (0, i * 137.5, 0), 6 + 26 * outer, 30 + 46 * outer)


@piece
def small_plant(p):
    """Small honest plant: three stems and good intentions."""
    p.lathe(Look(TEAL, .5, tint=1), [(.050, 0), (.068, .09), (.074, .092), (.074, .108), (.074, .108), (.062, .108), (.062, .092)], (0, 0, 0), around=12)
    p.lathe(Look('6b4a3a', .95), [(.063, .096), (0, .10)], (0, 0, 0), around=8)
    for i in range(9):
        p.leaf(Look(('6dbb7c', '55a56d', '83c98c')[i % 3], .5), .15 + .03 * (i % 3), .060, (0, .09, 0), (0, i * 137.5, 0), 12 + 5 * i, 50, 3)


@piece
def cactus(p):
    """Named Greg. He has a name tag since the incident."""
    p.lathe(Look('d98a5b', .85), [(.055, 0), (.072, .085), (.080, .088), (.080, .108), (.080, .108), (.066, .108), (.066, .09)], (0, 0, 0), around=12)
    p.lathe(Look('e8cf9f', .95), [(.067, .096), (0, .10)], (0, 0, 0), around=8)
    green = Look('5ea873', .6)
    p.lathe(green, [(.038, .095), (.046, .15), (.046, .24), (.034, .285), (.014, .305), (0, .308)], (0, 0, 0), around=10)
    for side, y, up in ((-1, .175, .075), (1, .205, .055)):
        p.rod(green, (side * .035, y, 0), (side * .080, y + .008, 0), .017, around=6)
        p.lathe(green, [(.0, -.018), (.017, -.010), (.018, up * .6), (.010, up), (0, up + .004)], (side * .082, y + .004, 0), around=8)
    for i in range(5):
        p.ball(gloss(PINK, .8), .012, (.018 * np.sin(i * 1.257), .308, .018 * np.cos(i * 1.257)), .7, 6, 3)
    p.ball(gloss(SUN, .8), .010, (0, .315, 0), .7, 6, 3)
    p.sheet(CREAM, rectangle(.080, .036), (0, .050, .0755), (-11, 0, 0))
    p.strokes(INK, write('Greg'), (0, .050, .0765), .0032, .0135, (-11, 0, 0))


@piece
def goldfish(p):
    """The first subscriber, with a flag that says so. `fish` swims round the middle."""
    bowl = [(.055, 0), (.085, .004), (.125, .055), (.132, .10), (.118, .150), (.095, .178)]
    # One sees only the far wall of the glass: its near side has no front.
    p.lathe(Look('b9e4f0', .15, even=True), bowl[::-1], (0, 0, 0), around=20)
    p.ring(gloss('eef8fa', .1), .098, .0065, (0, .180, 0), around=20, sides=5)
    p.lathe(Look('f2d9a8', .9, even=True), [(.100, .024), (.06, .032), (0, .034)], (0, 0, 0), around=14)
    p.lathe(Look('d8f3f8', .05), [(.1225, .140), (.117, .1405)], (0, 0, 0), around=20)
    for i, (x, tone) in enumerate(((-.055, CORAL), (-.035, VIOLET), (.06, SUN))):
        p.ball(gloss(tone, .5), .012, (x, .036, (-.02, .03, -.03)[i]), .8, 6, 3)
    p.leaf(Look('55a56d', .5), .085, .022, (-.05, .03, -.045), (0, 20, 0), 4, 26, 3)
    p.leaf(Look('6dbb7c', .5), .070, .020, (-.035, .03, -.050), (0, 160, 0), 6, 22, 3)
    fish = p.part('fish', (.012, .092, .005))
    orange = gloss('ff8a3c', .35)
    fish.ball(orange, .032, (0, 0, 0), .82, 10, 6, deep=.62)
    fish.plate(orange, [(-.024, 0), (-.062, -.026), (-.052, 0), (-.062, .026)], .006, (0, 0, 0), smooth=False)
    fish.plate(gloss('ffa45e', .35), [(-.014, .020), (.012, .023), (-.012, .042)], .005, (0, 0, 0), smooth=False)
    for side in (-1, 1):
        fish.ball(gloss('fbf6ec'), .0085, (.017, .007, side * .0150), around=6, rings=4)
        fish.ball(INK, .0050, (.019, .007, side * .0205), around=6, rings=3)
    # the flag
    p.rod(WOOD, (.088, .10, -.030), (.108, .345, -.036), .0065, around=5)
    flag = p.part('flag', (.108, .300, -.035), -12)
    for turn in (0, 180):
        side = 1 if turn == 0 else -1
        flag.sheet(cloth(SUN), [(0, -.046), (side * .125, 0), (0, .046)], (0, 0, side * .0012), (0, turn, 0))
        flag.strokes(INK, write('1'), (.036, 0, side * .0022), .0065, .030, (0, turn, 0))


@piece
def goose(p):
    """A cuddly mayor."""
    white = Look('fbf4e6', .95, even=True)
    p.ball(white, .115, (0, .095, -.01), .82, 12, 7, deep=1.25)
    p.rod(white, (0, .13, .07), (0, .27, .10), .045, .034, around=10, caps='')
    p.ball(white, .052, (0, .285, .108), .95, 10, 6)
    p.lathe(cloth('f0973f'), [(.024, 0), (.020, .030), (0, .050)], (0, .278, .150), (98, 0, 0), 8, .6)
    for side in (-1, 1):
        p.ball(INK, .0095, (side * .033, .300, .144), around=8, rings=5)
        p.ball(Look('efe3cb', .95, even=True), .026, (side * .098, .100, -.050), 2.0, 8, 6, deep=3.6, turn=(10, side * -6, side * 14))
        p.ball(cloth('f0973f'), .036, (side * .050, .016, .105), .42, 8, 4, deep=1.4)
    p.ring(gloss(SUN), .048, .0085, (0, .175, .083), (14, 0, 0), 12, 5)
    p.lathe(gloss(CORAL), [(.020, 0), (.020, .006), (.020, .006), (0, .007)], (0, .150, .128), (80, 0, 0), 8)


@piece
def arrow(p):
    """From the Archery Club next door, after a video nobody liked. It sticks to whatever is behind it."""
    p.lathe(gloss(CORAL, .5), [(.026, 0), (.024, .010), (.012, .022)], (0, 0, 0), (90, 0, 0), 10)
    p.rod(PALE, (0, 0, .02), (0, .012, .50), .0065, around=5)
    for a in (0, 120, 240):
        p.plate(gloss(TEAL, .8), [(.0, 0), (.034, -.01), (.034, .085), (.0, .105)], .003, (0, .010, .475), (-90, 0, a), smooth=False)
    note = p.part('note', (0, -.004, .10))
    note.plate(Look('fbf6ec', .9), rectangle(.17, .105, 0, -.055), .002, (0, 0, 0), (-6, 0, 4), smooth=False)
    note.strokes(INK, write('Next one!'), (0, -.054, .0085), .0045, .0165, (-6, 0, 4))


@piece
def parcel(p):
    """`flap_left` and `flap_right` open; `inside` is where the thing lies."""
    card, tape = Look('f4e6cf', .85), Look(CORAL, .4)      # pale, so that it shows on a wooden floor
    for x in (-1, 1):
        p.box(card, (.010, .28, .36), (x * .225, .14, 0), 0, without='bottom')
    for z in (-1, 1):
        p.box(card, (.46, .28, .010), (0, .14, z * .185), 0, without='bottom')
    p.box(card.dark(.7), (.44, .006, .36), (0, .006, 0), 0, without='bottom left right front back')
    for side, name in ((-1, 'flap_left'), (1, 'flap_right')):
        flap = p.part(name, (side * .23, .283, 0))
        flap.box(card, (.228, .006, .38), (-side * .114, 0, 0), 0)
        flap.box(tape, (.040, .0075, .384), (-side * .210, 0, 0), 0)
        flap.box(tape, (.230, .0085, .08), (-side * .114, 0, 0), 0)
    p.box(tape, (.08, .279, .386), (0, .14, 0), 0, without='top bottom left right')
    p.box(tape, (.466, .279, .08), (0, .14, 0), 0, without='top bottom front back')
    p.sheet(CREAM, rectangle(.15, .10), (-.125, .13, .1912))
    for i in range(3):
        p.sheet(INK, rectangle((.10, .08, .055)[i], .007), (-.125 + (.0, -.010, -.0225)[i], .153 - .022 * i, .1920))
    p.sheet(gloss(CORAL, .8), disc(.030, 0, 0, 12), (.15, .085, .1912))
    p.spot('inside', (0, .01, 0)).spot('stand', (0, 0, .6), 180)


@piece
def mug(p):
    p.lathe(Look(CORAL, .35, tint=1), [(.032, 0), (.037, .006), (.037, .082), (.037, .082), (.031, .082), (.031, .060)], (0, 0, 0), around=12)
    p.lathe(Look('7a4a32', .3), [(.032, .064), (0, .064)], (0, 0, 0), around=10)
    p.ring(Look(CORAL, .35, tint=1), .020, .0055, (.046, .042, 0), (90, 0, 0), 8, 4)


@piece
def on_air_sign(p):
    """Hangs over a door; `light` glows while one films."""
    p.box(WHITE, (.56, .21, .045), (0, 0, .0225), .016, without='back')
    glow = p.part('light', (0, 0, .0455))
    glow.sheet(light('e4483c', .85), rectangle(.505, .155), (0, 0, .0006))
    glow.strokes(light('fff3d6', 1), write('On air'), (0, -.002, .0016), .0145, .054)


@piece
def cushion(p):
    """For the floor, or for somebody's head."""
    p.lathe(cloth(VIOLET, 1), [(.20, .010), (.25, .035), (.265, .065), (.25, .095), (.20, .118), (.10, .128), (.02, .118), (0, .117)], (0, 0, 0), around=16)
    p.ball(cloth(SUN), .024, (0, .122, 0), .6, 8, 4)


@piece
def skateboard(p):
    """Leans against a wall; a birthday present from somebody who meant well."""
    outline = curve([(-.10, -.28), (-.10, .28), (0, .375), (.10, .28), (.10, -.28), (0, -.375)], 3)
    lean, high = (-14, 0, 0), .385
    p.plate(Look(SUN, .5, tint=1), outline, .014, (0, high, 0), lean)
    p.plate(gloss('2f9c8d', .7), curve([(0, -.13), (.06, -.02), (.0, .15), (-.06, -.02)], 2), 0, (0, high + .002, .0082), lean)
    for y in (-.21, .21):
        s, c = np.sin(np.radians(14)), np.cos(np.radians(14))
        for x in (-.075, .075):
            p.lathe(CREAM, [(0, -.016), (.027, -.016), (.027, -.016), (.027, .016), (.027, .016), (0, .016)], (x, high + y * c + .03 * s, -y * s + .035 * c), (0, 0, 90), 8)


@piece
def fairy_lights(p):
    """Took an afternoon to untangle. Hangs in three bows, 2.4 m wide."""
    wire, tones = Look('5a7a64', .7), ('ffd98a', 'ffb3a0', 'ffe9b8', 'a9e6d2')
    for bow in range(3):
        x = np.linspace(-1.2 + .8 * bow, -.4 + .8 * bow, 7)
        y = .17 * ((x - x.mean()) / .4) ** 2
        p.strokes(wire, [list(zip(x, y))], (0, 0, .020), .007)
        for i in range(6):
            middle = (x[i] + x[i + 1]) / 2, (y[i] + y[i + 1]) / 2
            p.lathe(light(tones[(i + bow) % 4], .95), [(0, -.062), (.021, -.036), (0, .0)], (*middle, .026), around=5)
    for x in (-1.2, -.4, .4, 1.2):
        p.ball(gloss(SUN), .011, (x, .17, .014), around=6, rings=3)
