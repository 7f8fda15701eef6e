"""The consoles of Port Pudding: each maker repeats one mistake with pride. Foot at the origin, front along +z, at most
.16 high. Old phones, handhelds and tablets lean back and look into the room."""
import numpy as np
from catalogue import piece, pieces
from edible import sweep
from forms import Look, curve, disc, rectangle
from looks import CORAL, DARK_WOOD, GOLD, INK, METAL, MINT, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss, light

LAMP = light('9fe0c5', .9)
LEAN = -14


def lamp(p, x, y, z):
    p.sheet(LAMP, disc(.008, 0, 0, 8), (x, y, z))


def maker_button(p, radius, at):
    """The sign of Wobbo Works: a golden coat button with four glowing holes."""
    p.lathe(GOLD, [(0, -.006), (radius, -.006), (radius, .006), (radius * .80, .008), (radius * .72, .003), (0, .003)], at, (90, 0, 0), 18)
    for i, tone in enumerate(('ff8fa3', 'ffd45e', '8ff0c0', '8fd4ff')):
        a = np.pi / 4 + i * np.pi / 2
        p.sheet(light(tone), disc(radius * .22, around=10), np.add(at, (radius * .34 * np.cos(a), radius * .34 * np.sin(a), .0040)))


def band(p, look, wide, deep, high, y, cut=.020):
    """Goes round a case whose upright edges are cut off."""
    x, z = wide / 2 + .0025, deep / 2 + .0025
    corners = [(x, z - cut), (x - cut, z), (cut - x, z), (-x, z - cut), (-x, cut - z), (cut - x, -z), (x - cut, -z), (x, cut - z)]
    p.plate(look, corners, high, (0, y, 0), (90, 0, 0), smooth=False)


@pieces('console_b1g', 1, 6)
def wobbo(p, n):
    """Wobbo Works: cheerful, with a spare button on top."""
    if n == 6:
        return sideways(p)
    shell = gloss((VIOLET, CORAL, MINT, MINT, SKY)[n - 1], .4)
    wide = .21 if n == 1 else .25
    trim = p.part('trim') if n > 3 else p       # as a part of its own it doesn't darken the shell
    metal = GOLD if n > 3 else gloss(SUN)
    p.box(shell, (wide, .070, .20), (0, .040, 0), .022, without='bottom')
    if n < 5:
        trim.ring(metal, .042, .009, (-.02, .076, 0), (90, 0, 0), 12, 5)
    trim.ball(gloss(CORAL if n != 2 else TEAL), .014, (.08, .076, -.05), .6, 8, 4)      # the spare button
    p.sheet(INK, rectangle(.10, .010), (-.03, .047, .101))
    lamp(p, .07 if n != 4 else .089, .047, .101)
    if n == 2:
        band(p, gloss('fbeed4', .4), wide, .20, .022, .024)
    if n in (3, 4):     # it has a handle now; nobody knows why
        for x in (-.08, .08):
            trim.rod(metal, (x, .07, -.07), (x, .125, -.07), .009, around=6)
        trim.rod(metal, (-.085, .125, -.07), (.085, .125, -.07), .011, around=6, caps='ab')
    if n > 3:
        band(trim, GOLD, wide, .20, .009, .026)
    if n == 4:          # and a bit: a small one with all that the large one has
        trim.box(gloss(VIOLET, .3), (.060, .052, .120), (.150, .031, .02), .012)
        trim.box(GOLD, (.0625, .007, .098), (.150, .021, .02), .001)
        trim.box(GOLD, (.038, .007, .1225), (.150, .021, .02), .001)
        trim.ring(GOLD, .020, .005, (.145, .057, .03), (90, 0, 0), 12, 5)
        trim.ball(gloss(CORAL), .008, (.165, .057, -.01), .6, 8, 4)
        trim.sheet(light('ffd45e'), rectangle(.030, .007), (.150, .039, .0808))
        for i, tone in enumerate(('ff8fa3', 'ffd45e', '8fd4ff')):
            trim.sheet(light(tone), disc(.0065, around=8), (.032 + .018 * i, .047, .1010))
    if n == 5:          # the maker's sign stands on it, and it has four feet
        band(trim, GOLD, wide, .20, .006, .057)
        maker_button(trim, .038, (-.02, .114, 0))
        trim.ring(light('ffb3d0'), .0415, .0035, (-.02, .114, 0), (90, 0, 0), 18, 4)
        trim.box(GOLD, (.060, .010, .034), (-.02, .076, 0), .002)
        trim.ring(GOLD, .016, .004, (.08, .076, -.05), around=10, sides=4)
        for x in (-.106, .106):
            for z in (-.082, .082):
                trim.ball(GOLD, .016, (x, .016, z), 1, 8, 4)


def sideways(p):
    """The fourth, standing on its side: what was on top looks at the player, and the handle sticks out at the side."""
    corners = [(x + .030 * np.cos(a), y + .030 * np.sin(a)) for i, (x, y) in enumerate(((.075, .120), (-.075, .120), (-.075, .048), (.075, .048)))
               for a in np.radians(90 * i + np.array((0, 30, 60, 90)))]
    p.plate(gloss('4f8fe8', .25), corners, .080, (0, 0, 0), edge=.004)
    trim = p.part('trim')
    for z in (-.038, .038):
        sweep(trim, GOLD, [(x, y, z) for x, y in corners + corners[:1]], .0055, 5)
    maker_button(trim, .046, (-.026, .084, .046))
    trim.ring(light('ffb3d0'), .053, .0035, (-.026, .084, .041), (90, 0, 0), 16, 4)
    trim.ring(GOLD, .034, .008, (.100, .084, 0), (90, 0, 0), 12, 5)
    trim.ball(gloss(CORAL, .15), .013, (.066, .116, .041), 1, 8, 4, deep=.7)       # the spare button
    trim.ring(GOLD, .014, .0035, (.066, .116, .041), (90, 0, 0), 10, 4)
    p.sheet(INK, rectangle(.010, .050), (.066, .070, .0408))
    lamp(p, .046, .050, .0408)
    for x in (-.060, .060):
        trim.box(GOLD, (.026, .020, .120), (x, .010, 0), .005)
    for i, tone in enumerate((PINK, MINT, SUN, VIOLET)):      # a jewel on each corner
        a = np.pi / 4 + i * np.pi / 2
        trim.ball(gloss(tone, .12), .0085, (.096 * np.sign(np.cos(a)), .084 + .057 * np.sign(np.sin(a)), .042), 1, 6, 3)


@pieces('console_b2g', 1, 5)
def kettle(p, n):
    """Kettle & Niece: formal, whistles when ready."""
    shell = gloss(('d9dbe8', TEAL, CORAL, 'b9aaf0', '34459c')[n - 1], .22)
    trim = p.part('trim') if n > 3 else p       # as a part of its own it doesn't darken the shell
    metal = GOLD if n > 3 else INK
    p.lathe(shell, [(.075, 0), (.092, .012), (.090, .060), (.052, .100), (.030, .106), (0, .108)], (0, 0, 0), around=18,
            stripes=(GOLD, shell, shell, GOLD, GOLD) if n == 5 else None)
    if n < 4:
        p.ball(INK, .012, (0, .116, 0), 1, 8, 4)
    trim.rod(GOLD if n == 5 else shell, (.07, .045, 0), (.135, .092, 0), .016, .010, around=8)
    for x in (-.055, .055):
        trim.rod(metal, (x, .085, 0), (x * .8, .142, 0), .006, around=5)
    trim.rod(metal, (-.046, .142, 0), (.046, .142, 0), .009, around=6, caps='ab')
    if n == 4:          # slot and lamp look out of the wool
        trim.box(GOLD, (.078, .038, .014), (0, .037, .099), .003)
        p.sheet(INK, rectangle(.060, .008), (0, .027, .1068))
        lamp(p, 0, .044, .1068)
    elif n == 5:
        trim.box(GOLD, (.080, .018, .014), (0, .020, .089), .003)
        p.sheet(INK, rectangle(.050, .007), (-.009, .020, .0968))
        p.sheet(LAMP, disc(.006, around=8), (.028, .020, .0968))
    else:
        p.sheet(INK, rectangle(.060, .008), (0, .030, .0925))
        lamp(p, 0, .048, .0925)
    if n == 2:          # a plus on its belly
        p.sheet(gloss('ffffff'), rectangle(.030, .009), (-.045, .045, .083), (0, -30, 0))
        p.sheet(gloss('ffffff'), rectangle(.009, .030), (-.045, .045, .0835), (0, -30, 0))
    if n == 3:          # a horn on the spout
        p.rod(gloss(SUN), (.13, .088, 0), (.165, .118, 0), .010, .030, around=10, caps='')
    if n == 4:          # a cozy that grandmother knitted, and a cork so that it cannot whistle
        for i, (r, y) in enumerate(((.089, .016), (.090, .038), (.086, .060), (.068, .080))):
            trim.ring(cloth((PINK, 'fbeed4', VIOLET)[i % 3]), r, .0135, (0, y, 0), around=18, sides=5)
        trim.ball(cloth('fbeed4'), .019, (0, .118, 0), .9, 8, 5)
        trim.ring(GOLD, .011, .004, (.133, .0905, 0), (0, 0, -54), 8, 4)
        trim.rod(Look('c98f5a', .8), (.134, .091, 0), (.148, .101, 0), .0085, .011, around=8)
    if n == 5:
        forever(trim)


def forever(p):
    """What the last kettle wears: the sign for ever, jewels, and a golden bird that whistles."""
    belly = lambda y: np.interp(y, (.012, .060, .100), (.092, .090, .052))
    a = np.linspace(0, 2 * np.pi, 23)
    sign = [(x, y, np.sqrt(belly(y) ** 2 - x ** 2) + .003) for x, y in zip(.046 * np.sin(a), .054 + .017 * np.sin(2 * a))]
    sweep(p, GOLD, sign, .0062, 5)
    sweep(p, light('ffd9ff'), [(x, y, z + .0045) for x, y, z in sign], .0030, 4)
    for i in range(8):
        b = (i + .5) * np.pi / 4
        p.ball(gloss(('ff7f9c', '7fd8f2')[i % 2], .12), .0065, (.072 * np.sin(b), .082, .072 * np.cos(b)), 1, 6, 3)
    p.ball(gloss('ff5f86', .12), .013, (0, .117, 0), 1, 8, 4)
    p.ball(GOLD, .0135, (.138, .102, 0), .85, 8, 4)
    p.ball(GOLD, .0090, (.148, .115, 0), 1, 8, 4)
    p.rod(gloss(CORAL), (.155, .115, 0), (.166, .117, 0), .0035, .0005, around=5)
    p.rod(GOLD, (.130, .103, 0), (.112, .116, 0), .004, .008, around=6)
    for z in (-.0078, .0078):
        p.ball(INK, .0020, (.151, .117, z), 1, 5, 3)


@pieces('console_b3g', 1, 5)
def doorstop(p, n):
    """Doorstop: honest about its weight."""
    shell = (Look('8d8aa3', .5), gloss(TEAL, .4), gloss(CORAL, .4), Look('4c4670', .35), gloss(VIOLET, .3))[n - 1]
    high = .045 if n == 2 else .095
    if n == 3:
        half = lambda r: [(r * np.cos(a), r * np.sin(a)) for a in np.linspace(0, np.pi, 17)]
        p.plate(shell, half(.105), .17, (0, .010, 0), edge=.008)
        trim = p.part('trim')       # as a part of its own it doesn't darken the shell
        for z in (-.060, .052):
            trim.plate(GOLD, half(.1085), .012, (0, .009, z), edge=.002)
        for tone, r, thick in ((GOLD, .090, .0050), (light('ffd45e'), .078, .0044), (light('ff9fc0'), .067, .0044), (GOLD, .057, .0036)):
            sweep(trim, tone, [(x, .036 + y * .74, .086) for x, y in half(r)], thick, 6)       # glowing arches, as on a jukebox
        for x in (-.085, .085):
            for z in (-.062, .062):
                trim.ball(GOLD, .014, (x, .010, z), 1, 8, 4)
    else:
        p.plate(shell, [(-.13, 0), (.13, 0), (.13, high), (-.13, .022)], .17, (0, .004, 0), smooth=False)
    p.sheet(INK, rectangle(.09, .008), (0 if n == 3 else .04, .026, .0857))
    lamp(p, .070 if n == 3 else .105, .026, .0857)
    if n == 1:          # its weight stands on it
        p.sheet(gloss('fbeed4'), rectangle(.045, .026), (.08, .060, .0857))
        p.sheet(INK, rectangle(.030, .006), (.08, .060, .0862))
    if n in (4, 5):     # golden edges
        trim, low, top = p.part('trim'), (-.13, .026), (.13, .099)
        for side in (-.085, .085):
            for a, b in ((low, top), (top, (.13, .006)), ((.13, .006), (-.13, .006)), ((-.13, .006), low)):
                trim.rod(GOLD, (*a, side), (*b, side), .0050, around=6, caps='ab')
        for x, y in (low, top, (.13, .006), (-.13, .006)):
            trim.rod(GOLD, (x, y, -.085), (x, y, .085), .0050, around=6, caps='')
            for side in (-.085, .085):
                trim.ball(GOLD, .0085, (x, y, side), 1, 8, 5)
    if n == 4:          # a door's knob
        trim.lathe(GOLD, [(.034, 0), (.034, .006), (.014, .010), (.012, .022), (.026, .032), (.028, .044), (.018, .054), (0, .056)], (.055, .078, 0), (0, 0, 15.7), 16)
        p.sheet(light('ffd45e'), rectangle(.075, .006), (.045, .046, .0857))
    if n == 5:          # a crown on its cushion
        trim.pillow(cloth('c42e70'), (.110, .110, .034), (.070, .094, 0), (-90, 0, 0))
        trim.lathe(GOLD, [(.036, 0), (.038, .016), (.038, .016), (.033, .016)], (.070, .104, 0), around=15)
        for i in range(5):
            a = i * 2 * np.pi / 5 + np.pi / 2
            foot = np.array((.070 + .035 * np.cos(a), .118, .035 * np.sin(a)))
            trim.rod(GOLD, foot, foot + (0, .026, 0), .012, .002, around=6)
            trim.ball(gloss((TEAL, CORAL, SKY, PINK, MINT)[i], .15), .0058, foot + (0, .028, 0), 1, 7, 4)


def screen(p, wide, high, y, z, tone='7fd8f2'):
    """A small picture: a hill, a sun, somebody who runs."""
    p.sheet(light(tone, .7), rectangle(wide, high, 0, 0), (0, y, z), (LEAN, 0, 0))
    p.sheet(light('6ccf86', .7), rectangle(wide, high * .34, 0, -high * .33), (0, y, z + .0006), (LEAN, 0, 0))
    p.sheet(light('ffe07a', .8), disc(high * .11, wide * .28, high * .24, 10), (0, y, z + .0006), (LEAN, 0, 0))
    p.sheet(light('ff7f6b', .8), disc(high * .12, -wide * .16, -high * .08, 10), (0, y, z + .0012), (LEAN, 0, 0))


def button(p, tone, x, y, r=.008):
    p.ball(gloss(tone), r, (x, y, .012 + (.06 - y) * .25), .5, 8, 4, (90 + LEAN, 0, 0))


def leaning(x, up, ahead, middle):
    """A place on something that leans back round its middle."""
    a = np.radians(LEAN)
    return np.array((x, middle + up * np.cos(a) - ahead * np.sin(a), up * np.sin(a) + ahead * np.cos(a)))


@pieces('portable_b1g', 1, 4)
def tofu(p, n):
    """Tofu Union: a soft white block. Firm has strong arms, Silken lies on a cushion, Smoked has a chimney."""
    shell = (gloss('f7f2e6', .5), Look('efe6d2', .7), gloss('ffffff', .15), Look('b98a5e', .55))[n - 1]
    deep = .032 if n == 2 else .022
    middle, place = .052, lambda x, up, ahead=0: leaning(x, up, ahead, .052)
    if n == 3:
        p.pillow(Look('f7a8c0', .3), (.235, .150, .050), place(0, .012, -.024), (LEAN, 0, 0))
        for x in (-.108, .108):
            for up in (-.052, .080):
                p.ball(GOLD, .009, place(x, up, -.024), 1, 8, 4)
    p.box(shell, (.19, .100, deep), (0, middle, 0), .012, (LEAN, 0, 0))
    front = deep / 2 + .0022
    screen(p, .095, .066, .0525, front)
    for x, tone in ((-.072, INK.colour), (.066, CORAL), (.080, SUN)):
        p.ball(gloss(tone), .0085, (x, .052 + (x > .07) * .014, front - .002 - (x > .07) * .0035), 1, 8, 4, deep=.5)
    if n == 2:      # a headband, and arms that show their muscles
        p.box(gloss(CORAL), (.193, .014, deep + .004), place(0, .041), .005, (LEAN, 0, 0))
        for side in (-1, 1):
            shoulder, elbow, fist = place(side * .088, .030), place(side * .125, .022), place(side * .120, .070)
            p.rod(shell, shoulder, elbow, .012, .014, 8)
            p.ball(shell, .0165, (shoulder + elbow) / 2 + (0, .008, 0), .9, 8, 5)
            p.rod(shell, elbow, fist, .014, .009, 8, caps='a')
            p.ball(shell, .015, fist, 1, 8, 5)
    if n == 3:
        for side in (-1, 1):
            p.plate(gloss('e5578c'), curve([(0, .004), (side * .030, .024), (side * .050, .016), (side * .048, -.012), (side * .026, -.014), (0, -.004)], 2), .012, place(0, .060, .004), (LEAN, 0, 0), edge=.003)
        p.ball(gloss('c93f74'), .0095, place(0, .060, .012), 1.1, 8, 5)
    if n == 4:
        for i in range(4):
            p.box(Look('7a4f30', .55), (.006, .034, .002), place(-.086 + .010 * i, -.030, deep / 2), 0, (LEAN, 0, 0))
            p.box(Look('7a4f30', .55), (.006, .034, .002), place(.056 + .010 * i, -.030, deep / 2), 0, (LEAN, 0, 0))
        p.box(gloss('b5573f', .6), (.034, .040, .026), place(.062, .064), .003, (LEAN, 0, 0))
        p.box(gloss('8e3f30', .6), (.042, .010, .034), place(.062, .086), .003, (LEAN, 0, 0))
        trim = p.part('trim')       # as a part of its own it doesn't darken the wood
        for up in (-.0515, .0515):
            trim.box(GOLD, (.197, .008, deep + .006), place(0, up), .002, (LEAN, 0, 0))
        for x in (-.0965, .0965):
            trim.box(GOLD, (.008, .108, deep + .005), place(x, 0), .002, (LEAN, 0, 0))
        trim.box(GOLD, (.046, .006, .038), place(.062, .0935), .002, (LEAN, 0, 0))
        for x in (-.0965, .0965):
            for up in (-.0515, .0515):
                trim.ball(gloss(CORAL, .12), .0062, place(x, up, .0165), 1, 7, 4)
        trim.ball(light('ff9a5a', 1), .0130, place(.062, .0960), .5, 8, 4)      # it glows in there
        for x, up, r in ((.056, .108, .012), (.040, .120, .015), (.018, .126, .018)):
            p.ball(Look('f3efe8', .9, even=True), r, place(x, up), .9, 9, 5)


@pieces('portable_b2g', 1, 4)
def mitten(p, n):
    """Mitten Machines: knitted cases. Light has wings; Pocket and Pocket Pocket stand in pockets."""
    size = (1, .92, .78, .66)[n - 1]
    wool = cloth((CORAL, SKY, TEAL, VIOLET)[n - 1])
    up = (0, .020, .014, .022)[n - 1]
    hand = [(-.055, 0), (.055, 0), (.060, .050), (.092, .072), (.098, .094), (.080, .102), (.056, .088), (.052, .128), (.028, .150), (-.028, .150), (-.052, .128), (-.060, .050)]
    p.plate(wool, [(x * size, y * size) for x, y in hand], .024, (0, .004 + up, 0), (LEAN, 0, 0), edge=.007)
    p.box(cloth('fbeed4'), (.122 * size, .022 * size, .030), (0, .012 * size + up, .001), .008, (LEAN, 0, 0))
    screen(p, .078 * size, .058 * size, .095 * size + .004 + up, .0130 - .024 * size)
    for x, tone in ((-.022, INK.colour), (.010, SUN), (.028, PINK)):
        p.ball(gloss(tone), .0075 * size, (x * size, .046 * size + up, .0125 - .0115 * size), 1, 8, 4, deep=.5)
    if n == 2:      # wings, and two feet of wool
        for side in (-1, 1):
            for long, lean in ((.058, 18), (.050, -4), (.038, -26)):
                a = np.radians(lean)
                way = np.array((side * np.cos(a), np.sin(a), 0)) * long
                p.rod(cloth('fffaf0'), (side * .048, .060, -.022), (side * .048, .060, -.022) + way, .010, .006, 7)
                p.ball(cloth('fffaf0'), .0065, (side * .048, .060, -.022) + way, 1, 7, 4)
        for x in (-.030, .030):
            p.ball(cloth('fffaf0'), .017, (x, .012, .004), .75, 8, 5)
    if n >= 3:
        pocket(p, cloth('4f79b8'), .066 if n == 4 else .074, .050, .0250, SUN)
    if n == 4:
        pocket(p, cloth('3c5f99'), .050, .034, .0330, SUN)
        for side in (-1, 1):
            p.ball(GOLD, .007, (side * .056, .044, .0330), 1, 8, 4, deep=.6)
        p.ball(GOLD, .008, (0, .030, .0420), 1, 8, 4, deep=.6)


def pocket(p, denim, half, high, front, thread):
    """A pocket of denim with visible seams, open above."""
    outline = [(-half, high), (-half * .94, .012), (0, 0), (half * .94, .012), (half, high)]
    p.plate(denim, outline, .012, (0, .001, front - .006), edge=.003, smooth=False)
    if front < .03:
        p.plate(denim.dark(.85), outline, .010, (0, .001, -.030), edge=.002, smooth=False)
        for side in (-1, 1):
            p.box(denim.dark(.9), (.008, high - .010, .050), (side * half * .96, high / 2 + .006, -.004), .002)
    inner = [(x * .88, .006 + y * .86) for x, y in outline]
    for a, b in zip(inner, inner[1:] + inner[:1]):
        a, b = np.array(a), np.array(b)
        many = max(2, int(np.linalg.norm(b - a) / .012))
        for i in range(many):
            p.strokes(gloss(thread, .6), [[a + (b - a) * (i + .2) / many, a + (b - a) * (i + .7) / many]], (0, .001, front + .0008), .0022)


@pieces('tablet_b1g', 1, 2)
def tray(p, n):
    """Carpenters make it: a tray that also is a tablet. The second has handles and a cup of tea."""
    p.box(WOOD, (.25, .165, .014), (0, .084, 0), .005, (LEAN, 0, 0))
    for x in (-.118, .118):
        p.box(DARK_WOOD, (.014, .165, .024), (x, .084, .002), .004, (LEAN, 0, 0))
    screen(p, .205, .135, .0845, .0090)
    if n == 2:
        place = lambda x, up, ahead=0: leaning(x, up, ahead, .084)
        for side in (-1, 1):
            for up in (-.030, .030):
                p.rod(GOLD, place(side * .122, up), place(side * .146, up), .0055, around=6)
            p.rod(GOLD, place(side * .146, -.036), place(side * .146, .036), .0075, around=8, caps='ab')
            for up in (-.074, .074):
                p.box(GOLD, (.020, .020, .028), place(side * .117, up, .002), .003, (LEAN, 0, 0))
        at = place(.072, .0835, -.002)      # the cup stands on the rim
        p.lathe(gloss('fffaf0', .2), [(.020, 0), (.022, .002), (.010, .003), (.019, .012), (.021, .026), (.021, .026), (.018, .026), (.016, .020)], at, around=12)
        p.lathe(gloss('b9703a', .3), [(.0175, .021), (0, .0215)], at, around=10)
        p.ring(gloss('fffaf0', .2), .008, .0022, at + (.024, .015, 0), (90, 0, 0), 10, 4)
        p.rod(gloss('e0a356', .7), place(-.070, .0835, 0), place(-.070, .0905, 0), .017, around=12)


@pieces('tablet_b2g', 1, 2)
def plank(p, n):
    """Plank is rough and has nails; Plank Thin is planed, with the plane and its shavings on top."""
    place = lambda x, up, ahead=0: leaning(x, up, ahead, .062)
    if n == 1:
        saw = [(-.135, -.060), (.130, -.060), (.136, -.040), (.126, -.020), (.140, .004), (.128, .028), (.137, .060), (-.130, .060), (-.140, .036), (-.127, .014), (-.138, -.012), (-.126, -.036)]
        p.plate(PALE, saw, .026, (0, .062, 0), (LEAN, 0, 0), smooth=False)
        for x in (-.121, .119):
            for up in (-.046, .046):
                p.ball(METAL, .0065, place(x, up, .013), 1, 8, 4, deep=.5)
        nail = place(.085, .060), place(.098, .092)
        p.rod(METAL, *nail, .0028, around=6)
        p.ball(METAL, .0070, nail[1], .4, 8, 4, (0, 0, -22))
        return screen(p, .22, .092, .0625, .0155, 'ffc9a0')
    p.box(PALE, (.27, .120, .009), (0, .062, 0), .004, (LEAN, 0, 0))
    p.box(GOLD, (.274, .006, .013), place(0, -.056), .002, (LEAN, 0, 0))
    screen(p, .22, .092, .0625, .0068, 'ffc9a0')
    at = place(.055, .060)
    p.box(DARK_WOOD, (.105, .022, .026), at + (0, .011, 0), .004)
    p.box(METAL, (.100, .004, .028), at + (0, .001, 0), .001)
    p.box(METAL, (.006, .034, .020), at + (.006, .032, 0), .001, (0, 0, -28))
    p.ball(gloss(CORAL), .0105, at + (-.036, .032, 0), 1.1, 10, 5)
    p.rod(gloss(CORAL), at + (.034, .020, 0), at + (.044, .046, 0), .0085, .0065, 8)
    for x, r, turns in ((-.040, .015, 1.6), (-.075, .012, 1.4), (-.104, .009, 1.2)):      # shavings
        curl = [place(x, .060) + np.array((r * (1 - .30 * a / 6) * np.cos(a), r + r * (1 - .30 * a / 6) * np.sin(a), 0)) for a in np.linspace(-np.pi / 2, turns * 2 * np.pi - np.pi / 2, 14)]
        for a, b in zip(curl, curl[1:]):
            way = b - a
            p.box(Look('f3d3a2', .5), (np.linalg.norm(way) * 1.1, .0022, .017), (a + b) / 2, 0, (0, 0, np.degrees(np.arctan2(way[1], way[0]))))


@pieces('old_phone_', 1, 4)
def brick(p, n):
    """Tin Can began with two cans and a string."""
    shell = gloss((CORAL, TEAL, '56527e', SUN)[n - 1], .45)
    p.box(shell, (.062, .125, .028), (0, .066, 0), .008, (LEAN, 0, 0))
    p.sheet(light('b9e8a0', .6), rectangle(.044, .032), (0, .096, .0072), (LEAN, 0, 0))
    for row in range(3):
        for column in (-1, 0, 1):
            y = .062 - .017 * row
            p.sheet(gloss('fbeed4'), rectangle(.011, .010), (column * .015, y, .0150 + (.066 - y) * .249), (LEAN, 0, 0))
    if n != 4:
        p.rod(INK, (.022, .125, -.014), (.022, .165, -.024), .005, .003, around=6)
    else:               # folded
        p.box(shell, (.062, .030, .050), (0, .018, .022), .008)


@piece
def console_board(p):
    """For a wall: consoles stand on it in a row, from `row` on."""
    p.box(PALE, (1.32, .024, .24), (0, 0, .12), .006)
    for x in (-.50, .50):
        p.plate(WHITE, [(0, 0), (.19, 0), (0, -.15)], .020, (x, -.012, 0), (0, -90, 0), smooth=False)
    p.spot('row', (-.64, .012, .12))
