"""Kitchen and bathroom."""
import numpy as np
from catalogue import piece
from forms import Look, disc, rectangle
from looks import CHINA, CHROME, CORAL, CREAM, DARK_WOOD, INK, LEAF, METAL, PALE, PINK, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, gloss, light
from measures import COUNTER

DEEP = .56   # of everything in a row of kitchen furniture


@piece
def fridge(p):
    """`door` and `freezer` open; there is cake. On the door: a shopping list with one word."""
    enamel = Look('8fd0bf', .3, tint=1)
    wide, high = .64, 1.52
    front = DEEP / 2 - .050
    p.box(enamel, (wide, high - .04, DEEP - .05), (0, high / 2 + .02, -.025), .045, without='front')
    p.hollow(enamel, Look('eef6f6', .4), (wide, high - .04), (wide - .08, high - .14, 0), .40, (0, high / 2 + .02, front), .045)
    p.box(WHITE, (wide - .08, .07, .40), (0, 1.073, front - .20), 0, without='back left right')
    for y in (.36, .68):
        p.box(Look('cfe6ee', .2), (wide - .08, .012, .36), (0, y, front - .22), 0, without='back left right bottom')
    for x, y, w, h, tone in ((-.19, .686, .08, .20, CREAM.colour), (-.08, .686, .07, .13, CORAL), (.14, .686, .17, .08, PINK), (-.12, .366, .20, .10, SUN),
                             (.10, .366, .07, .12, TEAL), (.19, .366, .07, .12, TEAL), (0, .10, .34, .12, LEAF), (-.10, 1.108, .16, .10, SKY), (.12, 1.108, .14, .14, VIOLET)):
        p.box(gloss(tone, .5), (w, h, .14), (x, y + h / 2, front - .17), 0, without='bottom back')
    p.box(INK, (wide - .06, .05, DEEP - .12), (0, .025, -.02), 0, without='top bottom')
    lower, upper = p.part('door', (-wide / 2, .05, DEEP / 2 - .052)), p.part('freezer', (-wide / 2, 1.08, DEEP / 2 - .052))
    for part, tall in ((lower, 1.015), (upper, .435)):
        part.box(enamel, (wide, tall, .06), (wide / 2, tall / 2, .030), .030)
    lower.rod(CHROME, (wide - .07, .72, .085), (wide - .07, .93, .085), .013, around=8, caps='ab')
    upper.rod(CHROME, (wide - .07, .06, .085), (wide - .07, .20, .085), .013, around=8, caps='ab')
    lower.sheet(Look('fbf6ec', .9), rectangle(.16, .20), (.22, .73, .0615), (0, 0, 4))
    lower.strokes(INK, [[(-1.2, 0), (-.7, .35), (-.3, 0), (.2, .3), (.7, 0), (1.1, .2)]], (.22, .765, .0625), .007, .045)
    for x, y, tone in ((.215, .825, CORAL), (.40, .60, SUN), (.47, .66, VIOLET)):
        lower.ball(gloss(tone, .5), .018, (x, y, .062), .6, 8, 4, turn=(90, 0, 0))
    upper.sheet(gloss('fbf1dd', .5), rectangle(.11, .030), (.13, .35, .0615))
    p.spot('stand', (0, 0, .75), 180)


def cupboard(p, wide, doors):
    """The cupboards below a worktop, with what one keeps there."""
    front = Look('f6ecda', .55, tint=1)
    p.box(INK, (wide, .07, DEEP - .10), (0, .035, -.04), 0, without='top bottom back')
    size, middle = (wide, COUNTER - .11), (COUNTER + .03) / 2
    p.box(WHITE, (*size, DEEP - .05), (0, middle, -.025), 0, without='top front')
    p.hollow(WHITE, WHITE.dark(.8), size, (wide - .04, size[1] - .05, 0), .44, (0, middle, DEEP / 2 - .05))
    p.box(PALE, (wide - .04, .016, .40), (0, .34, .02), 0, without='back left right bottom')
    for x, y, r, tall, tone in ((-.30, .096, .11, .15, CORAL), (.02, .096, .09, .12, TEAL), (.30, .096, .12, .09, SUN)):
        p.lathe(gloss(tone, .4), [(r, y), (r, y + tall), (r, y + tall), (0, y + tall)], (x, 0, .06), around=10)
    for i in range(doors):
        w = wide / doors
        part = p.part(f'door_{i + 1}', ((i - doors / 2) * w, .08, DEEP / 2 - .045))
        part.box(front, (w - .012, COUNTER - .135, .022), (w / 2, (COUNTER - .135) / 2, .008), .007)
        part.rod(WOOD, (w * .35, COUNTER - .185, .034), (w * .65, COUNTER - .185, .034), .009, around=6, caps='ab')


@piece
def kitchen_counter(p):
    """1 m of worktop with drawers, a board and one serious carrot."""
    cupboard(p, 1, 2)
    p.box(PALE, (1, .036, DEEP + .02), (0, COUNTER - .018, .01), .010, without='left right')
    p.box(DARK_WOOD, (.34, .022, .22), (-.18, COUNTER + .011, .04), .008, (0, 8, 0), without='bottom')
    p.lathe(gloss('f08a34', .6), [(0, 0), (.019, .012), (.016, .06), (0, .15)], (-.24, COUNTER + .040, .06), (0, 0, -84), 8)
    p.leaf(Look('55a56d', .6), .07, .03, (-.245, COUNTER + .036, .06), (0, -90, 0), 50, 20, 3)
    for i, (tone, high) in enumerate(((TEAL, .17), (CORAL, .14), (SUN, .11))):
        p.lathe(gloss(tone, .4), [(.052, 0), (.052, high), (.052, high), (0, high)], (.16 + .12 * i, COUNTER, -.17), around=12)
        p.lathe(PALE, [(.055, high), (.055, high + .018), (.055, high + .018), (0, high + .020)], (.16 + .12 * i, COUNTER, -.17), around=12)
    p.spot('stand', (0, 0, .65), 180)


@piece
def kitchen_sink(p):
    """1 m of worktop with a sink and a tap."""
    cupboard(p, 1, 2)
    hole, z = (.50, .34), .02
    deep = DEEP + .02
    for side in (-1, 1):
        w = (1 - hole[0]) / 2
        p.box(PALE, (w, .036, deep), (side * (1 - w) / 2, COUNTER - .018, .01), .010, without='bottom left right')
        d = (deep - hole[1]) / 2
        p.box(PALE, (hole[0], .036, d), (0, COUNTER - .018, .01 + side * (deep - d) / 2), .010, without='bottom left right')
    basin(p, CHROME, hole[0], hole[1], .15, (0, COUNTER, .01))
    tap(p, (0, COUNTER, -.20), .20, .14)
    p.lathe(gloss('7fd0a0', .3), [(.024, 0), (.026, .08), (.010, .10), (.010, .12), (.010, .12), (0, .122)], (.19, COUNTER, -.20), around=8)
    p.spot('stand', (0, 0, .65), 180)


def basin(p, look, wide, deep, down, at, rim=.014):
    """A tub seen from above: four inner walls, a floor and a rim."""
    x, y, z = at
    for side in (-1, 1):
        p.box(look, (wide + .03, .012, rim * 2), (x, y + .004, z + side * deep / 2), .005, without='bottom')
        p.box(look, (rim * 2, .012, deep), (x + side * wide / 2, y + .004, z), .005, without='bottom')
        p.sheet(look.dark(.88), rectangle(wide, down), (x, y - down / 2, z - side * deep / 2), (0, 0 if side > 0 else 180, 0))
        p.sheet(look.dark(.88), rectangle(deep, down), (x - side * wide / 2, y - down / 2, z), (0, side * 90, 0))
    p.sheet(look.dark(.8), rectangle(wide, deep), (x, y - down, z), (-90, 0, 0))
    p.sheet(INK, disc(.020, 0, 0, 8), (x, y - down + .001, z), (-90, 0, 0))


def tap(p, at, high, reach):
    x, y, z = at
    p.lathe(CHROME, [(.026, 0), (.022, .014), (.013, .018)], at, around=8)
    bend = [(0, .015, 0), (0, high * .8, 0), (0, high, reach * .3), (0, high, reach * .75), (0, high * .80, reach)]
    for a, b in zip(bend, bend[1:]):
        p.rod(CHROME, np.add(at, a), np.add(at, b), .012, around=7, caps='b')
    for side, tone in ((-1, CORAL), (1, SKY)):
        p.rod(CHROME, (x, y + .022, z), (x + side * .065, y + .030, z), .009, around=6, caps='')
        p.ball(gloss(tone), .015, (x + side * .070, y + .031, z), around=6, rings=4)


def hob(p, rings=4):
    """The top of a stove. The first two rings are those in front."""
    p.box(gloss('40375a', .15), (.60, .018, DEEP + .01), (0, COUNTER - .006, .005), .007, without='bottom')
    for x, z, r in ((-.14, .12, .085), (.14, .12, .070), (-.14, -.13, .070), (.14, -.13, .085))[:rings]:
        p.sheet(gloss('8b7fa8', .3), disc(r, 0, 0, 16), (x, COUNTER + .0035, z), (-90, 0, 0))
        p.sheet(gloss('4d4369', .2), disc(r - .012, 0, 0, 16), (x, COUNTER + .0043, z), (-90, 0, 0))


@piece
def stove(p):
    """Four rings, an oven with its own light, and soup. `oven` opens downwards."""
    wide = .60
    middle, front = (COUNTER - .03) / 2 + .035, DEEP / 2 - .020
    p.box(WHITE, (wide, COUNTER - .05, DEEP - .02), (0, middle, -.01), .010, without='bottom front')
    p.hollow(WHITE, Look('5a4a63', .5), (wide, COUNTER - .05), (wide - .10, .36, -.05), .40, (0, middle, front), .010)
    p.box(METAL, (wide - .10, .010, .38), (0, .25, front - .20), 0, without='back left right bottom')
    p.lathe(gloss('e0a356', .7), [(.13, .256), (.15, .30), (.12, .325), (0, .335)], (0, 0, front - .18), around=14)
    p.box(INK, (wide - .04, .05, DEEP - .10), (0, .025, -.02), 0, without='top bottom')
    hob(p)
    for i in range(4):
        p.lathe(gloss(CORAL if i == 1 else CREAM.colour, .4), [(.018, 0), (.016, .020), (.016, .020), (0, .021)], (-.195 + i * .13, COUNTER - .075, DEEP / 2 - .022), (90, 0, 0), 8)
    oven = p.part('oven', (0, .11, DEEP / 2 - .020))
    oven.box(Look(CORAL, .4, tint=1), (wide - .04, .44, .026), (0, .22, .010), .010)
    oven.box(INK, (wide - .16, .24, .012), (0, .20, .020), .008, without='back')
    oven.sheet(light('ffb45c', .7), rectangle(wide - .21, .185), (0, .20, .0272))
    oven.rod(CHROME, (-.21, .375, .055), (.21, .375, .055), .011, around=8, caps='ab')
    for x in (-.19, .19):
        oven.rod(CHROME, (x, .375, .02), (x, .375, .055), .008, around=5, caps='')
    p.lathe(gloss(TEAL, .35), [(.092, 0), (.098, .008), (.098, .10), (.098, .10), (.090, .10), (.090, .075)], (.14, COUNTER + .004, -.13), around=16)
    p.lathe(gloss('f0a04a', .4), [(.091, .08), (0, .08)], (.14, COUNTER + .004, -.13), around=14)
    for side in (-1, 1):
        p.ring(gloss(TEAL, .35), .020, .006, (.14 + side * .103, COUNTER + .085, -.13), around=8, sides=4)
    p.spot('stand', (0, 0, .65), 180)


@piece
def bathtub(p):
    """With feet, a duck, and a shower that mostly hits. `lie`: in the water."""
    rim = [(.0, .10), (.30, .10), (.36, .16), (.40, .50), (.425, .52), (.425, .545), (.40, .55), (.375, .545), (.36, .47)]
    p.lathe(CHINA, [(r, y) for r, y in rim], (0, 0, 0), around=20, squash=1.85)
    p.lathe(Look('a8def0', .1), [(.365, .44), (0, .44)], (0, 0, 0), around=20, squash=1.87)
    for x in (-.20, .20):
        for z in (-.40, .40):
            p.ball(gloss(SUN, .3), .048, (x, .050, z), 1.05, 8, 4)
    for x, z, r in ((-.12, .36, .07), (.02, .42, .09), (.14, .34, .06), (.05, .29, .05), (-.05, .49, .05)):
        p.ball(Look('fbfdff', .6), r, (x, .445, z), .62, 8, 4)
    p.ball(gloss(SUN, .5), .040, (.10, .470, -.05), .8, 8, 5, deep=1.3)
    p.ball(gloss(SUN, .5), .026, (.10, .515, -.025), around=8, rings=5)
    p.lathe(gloss('f08a34', .5), [(.012, 0), (0, .022)], (.10, .510, -.004), (90, 0, 0), 6)
    pole = [(0, .42, -.80), (0, 1.72, -.80), (0, 1.84, -.70), (0, 1.84, -.46)]
    for a, b in zip(pole, pole[1:]):
        p.rod(CHROME, a, b, .013, around=7, caps='b')
    p.lathe(CHROME, [(.085, 0), (.080, .018), (.016, .040)], (0, 1.79, -.46), around=14)
    p.lathe(INK, [(0, 0), (.085, 0)], (0, 1.789, -.46), around=14)
    for side, tone in ((-1, CORAL), (1, SKY)):
        p.rod(CHROME, (0, .70, -.80), (side * .07, .70, -.78), .010, around=6, caps='')
        p.ball(gloss(tone), .018, (side * .075, .70, -.778), around=6, rings=4)
    p.spot('lie', (0, .22, 0)).spot('stand', (.70, 0, 0), -90).spot('shower', (0, .12, -.46))


@piece
def toilet(p):
    """`lid` opens; it has an opinion, but keeps it."""
    p.lathe(CHINA, [(.115, 0), (.105, .05), (.115, .14), (.175, .27), (.185, .30)], (0, 0, .05), around=16, squash=1.22)
    p.lathe(CHINA.dark(.8), [(.150, .302), (0, .24)], (0, 0, .05), around=16, squash=1.22)
    seat = Look('f2a59a', .4, tint=1)
    p.lathe(seat, [(.188, .300), (.192, .312), (.185, .324), (.130, .324), (.128, .300)], (0, 0, .05), around=16, squash=1.22)
    lid = p.part('lid', (0, .325, -.165))
    lid.lathe(seat, [(0, 0), (.186, 0), (.190, .010), (.180, .022), (0, .026)], (0, 0, .215), around=16, squash=1.20)
    p.box(CHINA, (.40, .34, .17), (0, .46, -.280), .032)
    p.box(CHINA, (.43, .035, .19), (0, .64, -.280), .014)
    p.lathe(CHROME, [(.022, 0), (.020, .010), (.020, .010), (0, .011)], (0, .657, -.280), around=10)
    p.box(CHINA, (.20, .30, .20), (0, .15, -.22), .03, without='bottom')
    p.spot('seat', (0, .34, .06)).spot('stand', (0, 0, .65), 180)
