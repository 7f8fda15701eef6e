"""What moves by itself: fire, steam, pendulums, boats, treetops.

Each is a small model of its own, so that little is drawn again. Its movement is written by hand, in
`assets/homes/alive/`, and moves the parts that are made here.
"""
from kit import *
from xml_text import Tag, obj, shown, use


def alive(model, movement, at=(0, 0, 0), turn=0, steps=12, scale=1, **looks):
    """Moves that many times a second. With 6, 12 or 24 all move in the same frames."""
    return obj(''.join(word.capitalize() for word in movement.split('_')), shown(model, castsShadow=False, **looks),
               Tag('Animator', controller=f'homes/alive/{movement}', steps=steps), at=at, turn=turn, scale=scale)


def steam(at):
    """Over whatever is hot."""
    return use('homes/alive/steam', 'Steam', at)


def indoors(movement, at, turn=0, steps=12, scale=1):
    """Where model and movement share a name."""
    return alive(f'homes/{movement}', movement, at, turn, steps, scale)


@model
def flames(p):
    """Between the logs of a fireplace, 46 cm high."""
    for i, (x, z, high, wide, tone) in enumerate(((-.13, .04, .3, .1, ORANGE), (.12, .04, .36, .1, ORANGE), (0, .03, .46, .1, 'ffb04f'), (0, .1, .26, .09, 'ffe07a'))):
        p.part(f'flame_{i + 1}', (x, 0, z)).lathe(light(tone, 1), [(wide / 2, 0), (wide, high * .25), (wide * .55, high * .62), (0, high)], (0, 0, 0), around=6, squash=.5)


@model
def candle_flame(p):
    p.part('flame').lathe(light('ffd27a', 1), [(0, 0), (.018, .02), (.01, .045), (0, .07)], (0, 0, 0), around=5)


@model
def embers(p):
    """Behind the bars of a stove."""
    for i, (x, tone) in enumerate(((-.07, 'ffb04f'), (0, 'ffe07a'), (.07, 'ffb04f'))):
        p.part(f'flame_{i + 1}', (x, 0, 0)).sheet(light(tone, 1), [(-.035, 0), (.035, 0), (.02, .08), (0, .15), (-.02, .08)], (0, 0, 0))


@model
def pendulum(p):
    rod = p.part('pendulum')
    rod.strokes(BRASS, [[(0, 0), (0, -.58)]], (0, 0, 0), .014)
    rod.sheet(BRASS, disc(.06, 0, -.62, 10), (0, 0, .001))


@model
def jet(p):
    """Of a fountain, from the middle of its bowl."""
    water = p.part('water')
    water.lathe(light('d5f2fa', .5), [(.02, 0), (.03, .25), (.12, .23), (.2, .03)][::-1], (0, 0, 0), around=8)
    for i, (x, z, _) in enumerate(around(3, .3)):
        blob(p.part(f'drop_{i + 1}', (x, .02, z)), light('d5f2fa', .5), .025, (0, 0, 0), 1.3)


@model
def pond_fish(p):
    """Swims round a pond whose middle is the origin."""
    p.part('fish').sheet(light(ORANGE, .3), fish(.26), (0, 0, .46), FLAT)


@model
def butterfly(p):
    """Flies towards +z."""
    body = p.part('butterfly')
    body.rod(INK, (0, 0, -.035), (0, 0, .035), .008, around=4)
    for side, name in ((-1, 'left'), (1, 'right')):
        body.part(name).plate(plain(SUN), [(0, -.03), (side * .06, -.055), (side * .055, -.01), (side * .09, .03), (side * .07, .07), (0, .03)], .004, (0, 0, 0), FLAT, smooth=False)


@model
def cat_tail(p):
    pipe(p.part('tail'), cloth(ORANGE), [(0, 0, 0), (-.06, .02, .1), (-.03, .09, .19), (.03, .13, .2)], .022)


@model
def twinkle(p):
    """Two of the bulbs on a string of lights."""
    for i, x in enumerate((-.32, .32)):
        p.part(f'bulb_{i + 1}', (x, 0, 0)).ball(light('fff3cf', 1), .03, (0, 0, 0), around=6, rings=4)


@model
def bubbles(p):
    """The water doesn't stay in its sink."""
    for i, (x, y, r) in enumerate(((0, .88, .07), (.1, 1.05, .045), (-.05, 1.17, .03))):
        blob(p.part(f'bubble_{i + 1}', (x, y, 0)), Look('8fdcff', .1, glow=.5), r, (0, 0, 0))


@model
def small_planets(p):
    for i, (r, y, tone) in enumerate(((.09, .8, CORAL), (.06, .5, SKY), (.04, .27, MINT))):
        blob(p.part(f'planet_{i + 1}', (0, y, 0)), light(tone, .6), r, (0, 0, 0))
