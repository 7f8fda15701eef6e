"""What the furniture of all homes has in common: people use each kind in the same way."""
from kit import *


def bedding(p, blanket, fold=CREAM.colour):
    """The head is at -z. Whoever makes the bed around it leaves its right side open."""
    p.box(WHITE, (1.0, .13, 1.84), (0, .28, 0), .04, without='bottom')
    p.box(cloth(blanket), (1.09, .17, 1.18), (0, BED - .075, .35), .055, puff=.25, without='bottom')
    p.box(cloth(fold), (1.10, .165, .21), (0, BED - .067, -.32), .05, without='bottom')
    p.box(cloth('fdf6ea'), (.70, .15, .38), (0, BED + .055, -.71), .073, (16, 0, 0), puff=.3)
    p.spot('lie', (0, BED, 0)).spot('seat', (.48, SEAT, .1), 90).spot('stand', (.95, 0, .1), -90)


def cupboard(p, body, paint_door, edge=.012):
    """A wardrobe. `paint_door` gets each door, the x of its middle, and -1 or 1 for its side; its face is at z = .014."""
    wide, high, deep = 1.04, 1.76, .5
    p.box(body, (wide, high, deep), (0, high / 2 + .06, -.015), edge, without='front')
    p.hollow(body, body.dark(.6), (wide, high), (wide - .08, high - .1, 0), deep - .05, (0, high / 2 + .06, deep / 2 - .015), edge)
    block(p, body.dark(.6), (wide - .08, .07, deep - .06), (0, 0, -.015))
    for i in range(5):
        long = .6 + .1 * (i * 2 % 3)
        p.plate(cloth(BRIGHTS[i]), [(-.06, 0), (.06, 0), (.17, -.07), (.19, -long), (-.19, -long), (-.17, -.07)], .055, (-.34 + .16 * i, 1.62, -.02), (0, 72, 0), smooth=False)
    for side, name in ((-1, 'door_left'), (1, 'door_right')):
        door, x = p.part(name, (side * wide / 2, .08, deep / 2)), -side * wide / 4
        door.box(body, (wide / 2 - .008, high - .04, .026), (x, high / 2 - .02, 0), .007)
        door.rod(BRASS, (x * 1.82, .82, .035), (x * 1.82, .96, .035), .012, caps='ab')
        paint_door(door, x, side)


def desk_top(p, look, edge=.014):
    p.box(look, (1.36, .04, .64), (0, DESK - .02, 0), edge)


def mug(p, tone, at):
    p.lathe(gloss(tone), [(.032, 0), (.038, .075), (0, .068)], at, around=8, stripes=(tone, '6b4632'))


def fronds(p, at, long, count=7, wide=.2, lean=35, droop=70):
    for i, (_, _, a) in enumerate(around(count, 1, long * 90)):
        p.leaf(GREENS[i % 4], long * (1 - .12 * (i % 3)), wide, at, (0, a, 0), lean + 14 * (i % 3 - 1), droop, 3)


def pot(p, look, radius, high, at=(0, 0, 0)):
    p.lathe(look, [(radius * .72, 0), (radius, high * .85), (radius * 1.08, high * .85), (radius * 1.08, high), (radius * .9, high)], at, around=10)
    lying(p, plain('5d4433'), disc(radius * .93, at[0], at[2], 10), at[1] + high - .012)


def picture(p, wide, high, frame, paper):
    """Gives the pen."""
    p.box(frame, (wide, high, .03), (0, 0, .015), .008, without='back')
    p.sheet(plain(paper), rectangle(wide - .09, high - .09), (0, 0, .032))
    return lambda tone, outline, step=1: p.sheet(plain(tone), outline, (0, 0, .032 + .0015 * step))


@model
def network_board(p):
    put = picture(p, 1.24, .84, INK, SNOW)
    put(PLUM, rectangle(1.15, .15, 0, .3))
    sign(p, SNOW, 'REQUESTS', .09, (0, .3, .036))
    for x in (-.38, 0, .38):
        for y in (.06, -.2):
            put('e6e0d6', rectangle(.28, .2, x, y))


@model
def request_paper(p):
    p.sheet(plain('ffe07a'), rectangle(.28, .21), (0, 0, 0))
    p.strokes(INK, [[(-.1, y), (.1 + y, y)] for y in (.02, -.02, -.06)], (0, 0, .002), .012)
    blob(p, gloss(RED), .018, (0, .08, .01))
