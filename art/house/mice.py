"""Mice, named as in the shop, each on its mat. They look at whoever sits at the desk."""
import numpy as np
from computers import series
from edible import sweep
from forms import curve, disc, rectangle
from looks import CORAL, SUN, VIOLET
from small_things import GOLD, INK, drape, shiny, soft

AT = np.array((.004, .006, .010))      # where a mouse sits on its mat
LONG = 1.35                             # a mouse's body, in parts of its width
LARGER = 1.18                           # all is drawn on a mat of 17 cm, and made larger at the end


def mat(p, look, outline=None, trim=None):
    outline = np.array(rectangle(.17, .145) if outline is None else outline)
    if trim:
        p.plate(trim, outline, .0035, (0, .00175, 0), (-90, 0, 0), smooth=False, back=False)
    p.plate(look, outline * (.93 if trim else 1), .005, (0, .0030, 0), (-90, 0, 0), smooth=False, back=False)


def lying(p, look, outline, at=(0, 0), high=.0062, turn=0):
    """A print on the mat."""
    p.sheet(look, outline, (at[0], high, at[1]), (-90, turn, 0))


def face(p, at, size, skin, turn=0, ears=1., brows=False):
    """Eyes, nose, cheeks and ears of a mouse whose body is as wide as two `size`."""
    c, s = np.cos(np.radians(turn)), np.sin(np.radians(turn))
    place = lambda x, y, z: np.array(at) + size * np.array((x * c + z * s, y, -x * s + z * c))
    for side in (-1, 1):
        ear = place(side * .66, 1.18, -.02)
        p.ball(skin, size * .46 * ears, ear, 1, 9, 4, (0, turn + side * 10, 0), .34)
        p.ball(soft('ff9fb6'), size * .33 * ears, ear + size * np.array((.10 * s, 0, .10 * c)), 1, 7, 3, (0, turn + side * 10, 0), .26)
        p.ball(INK, size * .15, place(side * .36, .66, 1.11), 1.25, 6, 4, deep=.7)
        p.ball(shiny('ffffff'), size * .052, place(side * .36 - .05, .74, 1.20), around=5, rings=3)
        p.ball(soft('ff9d8a'), size * .12, place(side * .62, .44, 1.02), .7, 6, 3, deep=.5)
        if brows:
            a, b = place(side * .18, .88, 1.10), place(side * .50, .98, 1.00)
            p.rod(INK, a, b, size * .035, around=5, caps='ab')
    p.ball(shiny('ff7f9f'), size * .125, place(0, .46, 1.33), .85, 7, 4)


def body(p, at, size, skin, turn=0):
    p.ball(skin, size, np.array(at) + (0, size * .34, 0), .88, 14, 7, (0, turn, 0), LONG)


def tail(p, at, size, skin, line=None):
    """The tail is the cable of the mouse."""
    line = line or [(0, .30, -1.2), (.3, .12, -1.8), (.9, .08, -2.3), (1.3, .08, -2.9)]
    fine = curve(line, 3, closed=False)
    sweep(p, skin, np.array(at) + size * np.array(fine), size * np.linspace(.11, .055, len(fine)), 4)


def collar(at, size):
    """A line round the body, behind the ears."""
    return [at + size * np.array((1.0 * np.sin(a), .34 + .88 * np.cos(a), -.40)) for a in np.linspace(-1.9, 1.9, 13)]


def brave(p):
    """Brave Little Mouse."""
    size, skin = .030, shiny('fbf3e4')
    mat(p, soft(VIOLET))
    star = [((.062 if i % 2 == 0 else .028) * np.sin(i * np.pi / 5), (.062 if i % 2 == 0 else .028) * np.cos(i * np.pi / 5)) for i in range(10)]
    lying(p, soft(SUN), star, AT[::2])
    body(p, AT, size, skin)
    face(p, AT, size, skin, brows=True)
    rows = []
    for t in np.linspace(0, 1, 6):      # the cape
        wide = .019 + .019 * t
        rows.append([AT + (x * wide, .034 + .056 * t - .016 * t * t, -.013 - .050 * t + .006 * np.sin(x * 5 + t * 4) * t) for x in np.linspace(-1, 1, 7)])
    drape(p, soft('e2504c'), rows)
    sweep(p, soft('e2504c'), collar(AT, size), .0036, 6)
    tail(p, AT, size, soft('ff9fb6'))


def tailed(p):
    """Mouse With a Tail."""
    size, skin = .031, shiny('f3b8a4')
    mat(p, soft(CORAL), trim=soft('fff3df'))
    body(p, AT, size, skin)
    face(p, AT, size, skin)
    line = [AT + q for q in ((0, .012, -.036), (-.014, .008, -.058), (-.040, .012, -.064), (-.058, .034, -.052), (-.056, .062, -.040), (-.036, .082, -.038), (-.014, .080, -.040), (-.004, .064, -.042), (-.016, .052, -.042), (-.028, .058, -.041))]
    fine = np.array(curve(line, 3, closed=False))
    sweep(p, shiny('ff9fb6'), fine, np.linspace(.0062, .0030, len(fine)), 7)
    for side in (-1, 1):        # tied with a bow
        p.plate(soft('2f9c8d'), [(0, 0), (side * .015, .010), (side * .015, -.008)], .005, AT + (-.058, .046, -.044), (0, 0, 10), smooth=False)
    p.ball(soft('2f9c8d'), .0048, AT + (-.058, .046, -.043), around=8, rings=5)


def two(p):
    """Two Mice in One."""
    skin = shiny('a9dcd0'), shiny('fbf7f0')
    mat(p, soft('2f9c8d'))
    lying(p, soft('fff3df'), rectangle(.0035, .134), (AT[0], 0))
    for side in (-1, 1):
        at, tone = AT + (side * .022, 0, 0), skin[side > 0]
        body(p, at, .027, tone, side * 16)
        face(p, at, .027, tone, side * 16)
        tail(p, at, .027, soft('ff9fb6'), [(0, .3, -1.2), (side * .4, .12, -1.8), (side * 1.1, .08, -2.0), (side * 1.4, .08, -2.7)])


def no_cheese(p):
    """Mouse, No Cheese."""
    rind, inside = shiny('f6bf45'), soft('ffdf86')
    mat(p, soft('7db8ea'), trim=GOLD)
    for i in range(5):
        for j in range(4):
            if (i + j) % 2 == 0:
                lying(p, soft('fff6ea'), rectangle(.0315, .0335), ((i - 2) * .0315, (j - 1.5) * .0335))
    wedge = np.array([(-.038, .026), (.038, .026), (.013, -.052), (-.013, -.052)]) * (1, -1)
    for tone, low, high, size in ((rind, 0, .004, 1), (inside, .004, .038, .97), (rind, .038, .042, 1)):
        p.plate(tone, wedge * size, high - low, AT + (0, (low + high) / 2, 0), (-90, 0, 0), smooth=False, back=False)
    hole = soft('d99a2b')
    for x, y, r in ((-.027, .012, .0055), (.029, .027, .0045), (.024, .009, .0035), (-.030, .029, .0030)):
        p.ball(hole, r, AT + (x, y, .0255), 1, 8, 4, deep=.25)
    for x, z, r in ((-.012, -.012, .0065), (.010, -.030, .0050), (.014, .008, .0045)):
        p.ball(hole, r, AT + (x, .0420, z), .22, 10, 4)
    knife = np.array((.062, .0085, .020))       # a golden knife lies beside the cheese
    p.rod(GOLD, knife, knife + (0, 0, .034), .0038, around=8, caps='ab')
    p.plate(shiny('d3d9ec'), [(-.0045, 0), (.0045, 0), (.0065, .036), (.0020, .046), (-.0045, .038)], .0020, knife, (-90, 0, 0), smooth=False)
    face(p, AT + (0, .002, -.004), .029, rind)
    tail(p, AT, .029, soft('ff9fb6'), [(0, .30, -1.7), (.3, .12, -2.1), (.9, .08, -2.3), (1.3, .08, -2.8)])


def planning(p):
    """Mouse With a Plan."""
    paper, ink = soft('f7e3b5'), soft('c5543f')
    torn = .87 * np.array([(-.098, -.066), (-.060, -.072), (-.02, -.068), (.03, -.073), (.098, -.067), (.095, -.02), (.100, .03), (.096, .068), (.04, .072), (-.01, .067), (-.06, .073), (-.099, .067), (-.094, .02), (-.099, -.03)])
    p.plate(paper, torn, .004, (0, .0025, 0), (-90, 0, 0), smooth=False, back=False)
    for side in (-1, 1):
        p.rod(soft('ecd092'), (side * .086, .0080, -.066), (side * .086, .0080, .066), .0080, around=10, caps='ab')
        for z in (-1, 1):
            p.ball(shiny('9a6442'), .0060, (side * .086, .0080, z * .069), around=8, rings=5)
    lying(p, soft('8fc7dd'), curve([(-.072, -.042), (-.045, -.050), (-.026, -.038), (-.040, -.022), (-.066, -.020)], 3), high=.0048)
    lying(p, soft('9ccf8f'), curve([(.026, .050), (.054, .052), (.070, .036), (.056, .018), (.034, .026)], 3), high=.0048)
    for x, z, turn in ((-.060, .030, 20), (-.050, .043, 40), (-.034, .050, 70), (-.015, .053, 90), (.046, -.006, -20), (.052, -.021, -10)):
        lying(p, ink, rectangle(.0035, .010), (x, z), .0050, turn)
    for turn in (45, -45):
        lying(p, ink, rectangle(.0050, .024), (.054, -.041), .0050, turn)
    size, skin = .031, shiny('b9aaf0')
    body(p, AT, size, skin)
    face(p, AT, size, skin)
    a, b = AT + (.030, .030, -.024), AT + (.024, .052, .030)        # a pencil behind its ear
    p.rod(shiny(SUN), a, b, .0032, around=6, caps='a')
    p.rod(soft('f7d9b0'), b, b + (b - a) * .14, .0032, .0008, 6)
    p.ball(shiny('ff8fa3'), .0035, a, around=7, rings=4)
    tail(p, AT, size, soft('ff9fb6'))


def honored(p):
    """Mouse of Honor."""
    pleat = lambda many, inner, outer: [((outer if i % 2 == 0 else inner) * np.cos(i * np.pi / many), (outer if i % 2 == 0 else inner) * np.sin(i * np.pi / many)) for i in range(2 * many)]
    royal, deep = soft('6c5ce0'), soft('c42e70')
    for side in (-1, 1):
        tip = np.array([(-.017, 0), (.017, 0), (.020, -.098), (0, -.082), (-.020, -.098)])
        p.plate(deep, tip, .003, (side * .026, .0016, -.006), (-90, side * 24, 0), smooth=False, back=False)
    p.plate(royal, pleat(18, .070, .079), .005, (0, .0035, -.004), (-90, 0, 0), smooth=False, back=False)
    p.plate(soft('fff3df'), pleat(18, .057, .063), .003, (0, .0068, -.004), (-90, 0, 0), smooth=False, back=False)
    p.plate(GOLD, disc(.050, around=24), .003, (0, .0084, -.004), (-90, 0, 0), back=False)
    at, size, skin = AT + (-.004, .003, -.010), .031, shiny('a9a4dc')
    body(p, at, size, skin)
    face(p, at, size, skin)
    sweep(p, deep, collar(at, size), .0032, 6)
    for side in (-1, 1):        # its ribbon ends in front of it
        sweep(p, deep, [at + q for q in ((side * .0295, .004, -.010), (side * .0335, .0035, .012), (side * .024, .003, .036), (side * .006, .003, .048))], .0028, 6)
    medal = at + (0, .0035, .050)
    p.rod(GOLD, medal, medal + (0, .0028, .0010), .0098, around=16)
    p.rod(shiny('ffe08a'), medal + (0, .0028, .0010), medal + (0, .0034, .0012), .0064, around=12)
    for i in range(9):          # laurel
        a = (i - 4) * .62
        p.ball(GOLD, .0046, at + (.0165 * np.sin(a), .0385 + .0015 * (i % 2), .0030 + .0155 * np.cos(a)), .55, 6, 3, (0, np.degrees(a) + 90, 0), 1.7)
    tail(p, at, size, soft('ff9fb6'), [(0, .30, -1.2), (.2, .12, -1.8), (.9, .10, -2.2), (1.4, .08, -2.6)])


def knight(p):
    """Sir Mouse."""
    steel, dark, white = shiny('d3d9ec'), shiny('8e94b8'), shiny('f7f4ff')
    shield = curve([(-.080, .060), (-.040, .067), (0, .063), (.040, .067), (.080, .060), (.078, .010), (.055, -.036), (0, -.076), (-.055, -.036), (-.078, .010)], 3)
    mat(p, soft('93d2bf'), shield, GOLD)
    lying(p, soft('fffaf2'), rectangle(.020, .110), (0, .002), .0059)
    lying(p, soft('fffaf2'), rectangle(.132, .020), (0, -.020), .0060)
    at, size = AT + (-.006, 0, -.010), .032
    body(p, at, size, white)
    for side in (-1, 1):
        ear = at + size * np.array((side * .70, 1.20, -.10))
        p.ball(white, size * .46, ear, 1, 9, 4, (0, side * 10, 0), .34)
        p.ball(soft('ff9fb6'), size * .33, ear + (0, 0, size * .10), 1, 7, 3, (0, side * 10, 0), .26)
    a = np.linspace(.30, np.pi / 2, 6)
    p.lathe(steel, np.stack([size * 1.12 * np.cos(a), size * .98 * np.sin(a)], 1), at + (0, size * .42, -size * .12), (-14, 0, 0), 20, LONG * .92)
    for side in (-1, 1):        # eyes under the open visor
        p.ball(INK, size * .15, at + size * np.array((side * .36, .58, 1.13)), 1.25, 6, 4, deep=.7)
        p.ball(shiny('ffffff'), size * .052, at + size * np.array((side * .36 - .05, .66, 1.22)), around=5, rings=3)
        p.ball(GOLD, size * .17, at + size * np.array((side * 1.06, .74, .26)), 1, 9, 5)
    visor = [[at + size * np.array((1.20 * np.sin(x), .90 + .32 * t + .12 * np.cos(x), 1.40 * np.cos(x))) for x in np.linspace(-1.25, 1.25, 11)] for t in (0, .5, 1)]
    drape(p, dark, visor)
    for x in (-.7, -.35, 0, .35, .7):
        p.rod(INK, at + size * np.array((1.215 * np.sin(x), .98 + .12 * np.cos(x), 1.415 * np.cos(x))), at + size * np.array((1.215 * np.sin(x), 1.14 + .12 * np.cos(x), 1.415 * np.cos(x))), .0012, around=4, caps='ab')
    p.ball(shiny('ff7f9f'), size * .14, at + (0, size * .36, size * 1.36), .85, 7, 4)
    plume = [at + q for q in ((0, .044, .004), (0, .064, -.004), (.002, .076, -.022), (.004, .070, -.042), (.005, .054, -.052))]
    fine = np.array(curve(plume, 3, closed=False))
    sweep(p, soft('e2504c'), fine, np.interp(np.linspace(0, 1, len(fine)), (0, .25, .6, 1), (.0035, .0090, .0120, .0030)), 9, flat=.6)
    hilt = np.array((.050, .0095, .030))        # its sword
    p.box(steel, (.0075, .0025, .076), hilt + (0, 0, -.046), .001)
    p.box(GOLD, (.026, .0050, .0055), hilt + (0, 0, -.006), .0015)
    p.rod(soft('c42e70'), hilt + (0, 0, -.004), hilt + (0, 0, .014), .0032, around=7)
    p.ball(GOLD, .0050, hilt + (0, 0, .017), around=8, rings=5)
    tail(p, at, size, soft('ff9fb6'), [(0, .30, -1.2), (-.3, .12, -1.7), (-1.0, .08, -1.9), (-1.6, .08, -2.4)])


MICE = brave, tailed, two, no_cheese, planning, honored, knight


@series
def pc_mouse(p, n, shell):
    MICE[n](p)
    for mesh in p.meshes.values():
        mesh[0][:] = [points * LARGER for points in mesh[0]]
    p.spot('hand_right', (AT[0], .03, .03), 180)
