"""Where one sleeps, sits and keeps things."""
import numpy as np
from catalogue import piece
from forms import Look, outward, rectangle, unit
from letters import write
from looks import CORAL, COVERS, CREAM, DARK_WOOD, INK, MINT, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, cloth, gloss
from measures import BED, DESK, SEAT


@piece
def bed(p):
    """The head is at the wall. `lie`: on the back, the feet towards +z."""
    p.box(WOOD, (1.06, .12, 1.90), (0, .17, 0), .016)
    p.box(WOOD, (1.10, .68, .07), (0, .42, -.96), .032, without='bottom')
    p.box(WOOD, (1.10, .16, .06), (0, .22, .95), .028)
    for x in (-.47, .47):
        for z in (-.93, .90):
            p.rod(DARK_WOOD, (x, .13, z), (x, 0, z), .032, .022, caps='')
    p.box(WHITE, (1.0, .13, 1.84), (0, .28, 0), .04, without='bottom')
    blanket = cloth('6fb0e6', 1)
    p.box(blanket, (1.09, .17, 1.18), (0, BED - .075, .35), .055, puff=.25, without='bottom')
    p.box(cloth('fbeed4', 2), (1.10, .165, .21), (0, BED - .067, -.32), .05, without='bottom')
    p.box(cloth('fdf6ea'), (.70, .15, .38), (0, BED + .055, -.71), .073, (16, 0, 0), puff=.3)
    p.spot('lie', (0, BED, 0)).spot('seat', (.48, SEAT, .1), 90).spot('stand', (.95, 0, .1), -90)


@piece
def duvet(p):
    """The hill that a sleeper makes in a `bed`. It stands 10 cm below the blanket, and hides in it when scaled down."""
    across = np.linspace(0, np.pi, 11)
    rows = ((-.30, .31), (-.26, .345), (-.12, .36), (-.11, .345), (.16, .41), (.42, .395), (.70, .36), (.82, .27), (.88, .08))   # z, height
    grid = np.array([[(-.51 * np.cos(a), high * np.sin(a) ** 1.25, z) for a in across] for z, high in rows])
    points, k = grid.reshape(-1, 3), len(across)
    normals = unit(np.cross(np.gradient(grid, axis=0), np.gradient(grid, axis=1))).reshape(-1, 3)
    for look, first, last in ((cloth('fbeed4', 2), 0, 2), (cloth('6fb0e6', 1), 2, len(rows) - 1)):
        faces = [[r * k + i, r * k + i + 1, r * k + k + i + 1, r * k + k + i] for r in range(first, last) for i in range(k - 1)]
        p.add(look, points, normals, outward(points, normals, faces))
    p.sheet(cloth('fbeed4', 2).dark(.8), points[:k, :2], (0, 0, rows[0][0]), (0, 180, 0))


@piece
def bedside_table(p):
    """One drawer, and a shelf below it."""
    for x in (-.19, .19):
        for z in (-.14, .14):
            p.rod(DARK_WOOD, (x, .12, z), (x * 1.07, 0, z * 1.07), .020, .013, caps='')
    p.box(PALE, (.46, .025, .36), (0, .405, 0), .010)
    p.box(PALE, (.44, .025, .34), (0, .125, 0), .008)
    for x in (-.21, .21):
        p.box(PALE, (.022, .26, .33), (x, .265, 0), 0, without='top bottom')
    p.box(PALE.dark(.9), (.40, .26, .015), (0, .265, -.155), 0, without='back top bottom left right')
    drawer = p.part('drawer', (0, .325, .15))
    drawer.box(Look(TEAL, .6, tint=1), (.385, .115, .03), (0, 0, 0), .010)
    drawer.box(PALE.dark(.8), (.37, .08, .27), (0, -.01, -.145), 0, without='front')
    drawer.ball(gloss(SUN), .016, (0, 0, .026), around=8, rings=4)
    p.box(gloss(CORAL, .6), (.17, .028, .22), (-.02, .152, .0), .004, turn=(0, 14, 0), without='bottom')
    p.box(gloss(SKY, .6), (.15, .024, .20), (-.01, .178, .0), .004, turn=(0, -6, 0), without='bottom')
    p.spot('top', (0, .4175, 0))


def seat_group(p, wide, cushions, throws):
    """Sofas of any width; the seat's top is SEAT high."""
    fabric = cloth('e8735f', 1)
    arm, deep = .17, .78
    p.box(fabric.dark(.90), (wide - .06, .15, deep - .08), (0, .155, 0), .03, without='bottom')
    p.box(fabric, (wide - 2 * arm + .06, .50, .20), (0, .40, -deep / 2 + .11), .075, (-7, 0, 0), without='bottom')
    for side in (-1, 1):
        x = side * (wide - arm) / 2
        p.box(fabric, (arm, .40, deep), (x, .29, .0), .078, without='bottom')
        for z in (-.28, .28):
            p.rod(WOOD, (x * .97, .10, z), (x, 0, z * 1.08), .026, .017, caps='')
    inner = (wide - 2 * arm) / cushions
    for i in range(cushions):
        x = (i - (cushions - 1) / 2) * inner
        p.box(fabric.dark(.97), (inner - .012, .14, .60), (x, SEAT - .07, .065), .05, puff=.22, without='bottom back')
        p.box(fabric.dark(.97), (inner - .016, .34, .15), (x, SEAT + .155, -.185), .06, (-13, 0, 0), puff=.25, without='bottom back')
    for x, tone, tint, tilt in throws:
        p.pillow(cloth(tone, tint), (.36, .36, .15), (x, SEAT + .17, .0), (-24, 0, tilt))
    p.spot('stand', (0, 0, .85))


@piece
def sofa(p):
    seat_group(p, 1.72, 2, ((-.50, SUN, 2, 12), (.52, '5fb3a4', 3, -9)))
    p.spot('seat', (-.34, SEAT, .10)).spot('seat_2', (.34, SEAT, .10))


@piece
def armchair(p):
    seat_group(p, .98, 1, ((.12, CREAM.colour, 2, -8),))
    p.spot('seat', (0, SEAT, .10))


@piece
def stool(p):
    p.lathe(PALE, [(.150, SEAT - .045), (.170, SEAT - .035), (.170, SEAT - .010), (.160, SEAT), (0, SEAT)], (0, 0, 0), around=20)
    for i in range(3):
        a = np.radians(120 * i + 30)
        p.rod(Look(TEAL, .6, tint=1), (.10 * np.sin(a), SEAT - .03, .10 * np.cos(a)), (.165 * np.sin(a), 0, .165 * np.cos(a)), .020, .014, caps='')
    p.spot('seat', (0, SEAT, 0)).spot('stand', (0, 0, .45))


def row_of_books(p, rng, left, right, y, z=0., deep=.17):
    """Books side by side, now and then one that leans."""
    x = left
    while x < right - .03:
        thick, high = rng.choice((.026, .032, .040)), rng.choice((.17, .19, .21, .235))
        tone = rng.choice(COVERS)
        p.box(Look(tone, .6), (thick, high, deep), (x + thick / 2, y + high / 2, z + rng.random() * .012), 0, without='bottom back')
        if high > .18:
            p.sheet(Look('fbeed4' if tone != 'fbeed4' else CORAL, .6), rectangle(thick * .62, .022), (x + thick / 2, y + high * .74, z + deep / 2 + .0135))
        x += thick + .002
    return x


@piece
def bookshelf(p):
    """Four boards of books, a trophy with big ears, and a toy tram of Line 4."""
    wide, deep, high = .86, .28, 1.22
    frame = WHITE
    for x in (-1, 1):
        p.box(frame, (.03, high - .02, deep), (x * (wide / 2 - .015), high / 2 - .01, 0), .008, without='bottom top')
    p.box(Look(MINT, .8, tint=1, shade=.86, even=True), (wide - .04, high - .05, .012), (0, high / 2, -deep / 2 + .012), 0, without='bottom top left right')
    for y in (.05, .43, .81):
        p.box(frame, (wide - .05, .026, deep - .024), (0, y, .006), .006, without='left right')
    p.box(frame, (wide + .03, .030, deep + .02), (0, high - .010, 0), .010)
    rng = np.random.default_rng(5)
    row_of_books(p, rng, -.39, .08, .063, -.01)
    row_of_books(p, rng, .02, .39, .443, -.01)
    row_of_books(p, rng, -.39, -.03, .823, -.01)
    # a box of things that might still be useful
    p.box(Look(VIOLET, .8), (.24, .20, .20), (.24, .163, .01), .012, without='bottom')
    p.sheet(CREAM, rectangle(.09, .05), (.24, .18, .1115))
    tram(p, (-.19, .443, .02))
    trophy(p, (.10, .823, .01))
    # the Moon, where Line 4 goes on Tuesdays
    p.lathe(WOOD, [(.055, 0), (.05, .014), (.012, .022), (.010, .05)], (.28, .823, 0), around=10)
    p.ball(Look('f7e7bd', .8), .078, (.28, .944, 0), around=14, rings=8)
    p.spot('top', (0, high + .005, 0)).spot('stand', (0, 0, .55), 180)


def tram(p, at):
    """Yellow, on wheels, with a 4 in front."""
    x, y, z = at
    p.box(gloss(SUN), (.27, .085, .095), (x, y + .062, z), .012, without='bottom')
    p.box(CREAM, (.272, .045, .097), (x, y + .122, z), .014, without='bottom')
    p.box(gloss(CORAL), (.25, .014, .080), (x, y + .150, z), .005, without='bottom')
    for i in range(4):
        p.sheet(gloss('5b6b9a'), rectangle(.046, .030), (x + (i - 1.5) * .060, y + .122, z + .0495))
    for i in (-1, 1):
        p.lathe(INK, [(.020, 0), (.020, .006), (.020, .006), (0, .006)], (x + i * .08, y + .020, z + .046), (90, 0, 0), around=8)
    p.strokes(INK, write('4'), (x, y + .062, z + .0492), .007, .030)


def trophy(p, at):
    x, y, z = at
    p.lathe(gloss(SUN, .25), [(.05, 0), (.05, .024), (.05, .024), (.013, .04), (.012, .085), (.05, .125), (.062, .20), (.062, .20), (.05, .19), (0, .13)], at, around=12)
    for side in (-1, 1):
        p.ring(gloss(SUN, .25), .026, .006, (x + side * .068, y + .155, z), (90, 0, 0), 8, 4)


@piece
def wardrobe(p):
    """Two doors on their hinges, coats behind them; a sleeve got caught."""
    wide, high, deep = 1.04, 1.86, .52
    body = Look('fbeed4', .65, tint=1)
    p.box(WHITE, (wide, high - .10, deep - .03), (0, high / 2 + .05, -.015), .012, without='bottom front')
    p.hollow(WHITE, WHITE.dark(.8), (wide, high - .10), (wide - .05, high - .16, 0), deep - .07, (0, high / 2 + .05, deep / 2 - .030), .012)
    p.rod(WOOD, (-wide / 2 + .02, 1.62, -.02), (wide / 2 - .02, 1.62, -.02), .013, around=6, caps='')
    for x, tone, long in ((-.36, TEAL, .80), (-.20, SUN, .62), (-.05, SKY, .90), (.11, PINK, .58), (.27, VIOLET, .74)):
        coat = [(-.06, 0), (.06, 0), (.17, -.07), (.19, -long), (-.19, -long), (-.17, -.07)]
        p.plate(cloth(tone), coat, .055, (x, 1.60, -.02), (0, 72, 0), smooth=False)
    p.box(WHITE, (wide + .05, .045, deep + .045), (0, high + .01, .0), .014)
    for x in (-.44, .44):
        for z in (-.19, .19):
            p.rod(WOOD, (x, .11, z), (x, 0, z), .026, .018, caps='')
    for side, name in ((-1, 'door_left'), (1, 'door_right')):
        door = p.part(name, (side * wide / 2, .10, deep / 2 - .012))
        w, h = wide / 2 - .004, high - .13
        x = -side * w / 2
        door.box(body, (w, h, .026), (x, h / 2, 0), .007)
        for low, tall in ((.09, .52), (.70, h - .79)):
            door.box(body.dark(.93), (w - .14, tall, .014), (x, low + tall / 2, .012), .009, without='back')
        door.rod(WOOD, (-side * (w - .04), h * .48, .035), (-side * (w - .04), h * .48 + .13, .035), .011, caps='ab')
    door.box(cloth(CORAL), (.075, .20, .022), (.012 - wide / 2, .32, .024), .010, (0, 0, 7))
    door.box(cloth(CREAM.colour), (.080, .035, .026), (-wide / 2, .225, .024), .010, (0, 0, 7))
    p.spot('stand', (0, 0, .75), 180)


@piece
def table(p):
    """For four, or for one and a puzzle."""
    p.box(PALE, (1.20, .04, .78), (0, DESK - .02, 0), .016)
    p.box(WHITE, (1.06, .07, .64), (0, DESK - .07, 0), 0, without='top')
    for x in (-.52, .52):
        for z in (-.31, .31):
            p.rod(WHITE, (x, DESK - .04, z), (x * 1.03, 0, z * 1.03), .032, .022, caps='')
    p.spot('seat', (-.28, 0, .55), 180).spot('seat_2', (.28, 0, .55), 180).spot('seat_3', (-.28, 0, -.55)).spot('seat_4', (.28, 0, -.55))
