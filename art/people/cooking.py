"""Cooking before a camera: shows the food, cuts, whisks, stirs, fries, tastes. holds.py says how places are given.

The cook stands at a worktop. Each family of tools has a movement and says where its pieces are meanwhile, so that knife
and carrot meet: `make.py -- cooking` writes the clips, and the holds under assets/Cocina/Holds."""
import holds
from clips import ANKLE, Pose, V, ease, hump, idle, swing
from holds import hand, hold
from measures import COUNTER

BOARD, AHEAD = COUNTER + .026, .31   # the top of the cook's board, and how far away its middle is
UP, FAR, LEFT = (0, 1, 0), (0, 0, 1), (1, 0, 0)


def at_work(t, lean=1., look=0):
    """Bent over the worktop; the weight goes from foot to foot."""
    a, b = swing(t), swing(t, 2, .1)
    p = Pose(move=V(.014 * a, -.012 * lean, -.012 - .003 * b), hips=V(4 * lean, 1.5 * a, 2 * a))
    p.spine, p.chest, p.head = V(4 * lean, -1.5 * a, 0), V(4 * lean + b, -1.5 * a, 0), V(3 * lean, 2 * a, look + 3 * a)
    for _, l in p.sides():
        l.ankle = ANKLE + (.022, 0, 0)
    return p


def steady(p, at, fingers=(-.55, -.55, .6), palm=(-.4, -.9, 0)):
    """The left hand holds something still."""
    hand(p, 1, '', V(*at), fingers, palm)


# ---------------------------------------------------------------- to prepare with

def chop(t):
    p = at_work(t)
    up = abs(swing(t, 3)) ** .7
    slice_ = .05 * t
    steady(p, (.105 - slice_ * .4, BOARD + .085, AHEAD - .075))
    hand(p, -1, '', V(-.060 - slice_, BOARD + .075 + .045 * up, AHEAD - .125), (.15, -.45 + .25 * up, 1), (1, -.25, 0))
    return p


def whisk(t, quick=4, wide=.034):
    p = at_work(t)
    steady(p, (.150, BOARD + .135, AHEAD - .055), (-.35, -.65, .6), (-1, -.2, 0))
    hand(p, -1, '', V(-.060 + wide * swing(t, quick), BOARD + .235, AHEAD - .085 + wide * swing(t, quick, .25)), (.25, -.75, .5), (.7, -.2, -.7))
    return p


def mix(t):
    """It shakes the whole cook."""
    p = whisk(t, 1, .030)
    shake = .006 * swing(t, 22)
    p.head, p.right.wrist = p.head + (2 * swing(t, 11), 0, 0), p.right.wrist + V(shake, 0, shake)
    return p


def scoop(t):
    """Lifts something small out of a bath, looks at it, and lets it fall."""
    p = at_work(t, look=-3)
    up = ease(t, .25, .42) - ease(t, .75, .9)
    steady(p, (.160, BOARD + .115, AHEAD - .05), (-.3, -.6, .7), (-1, -.2, 0))
    hand(p, -1, '', V(-.080 - .02 * up, BOARD + .165 + .17 * up, AHEAD - .08), (.35, -.6 + .2 * up, .7), (.6, -.4, -.6))
    p.head = p.head - (9 * up, 0, 0)
    return p


def squirt(t):
    """Both hands round a bottle that is upside down, and a cloud from side to side."""
    p = at_work(t)
    x = .05 * swing(t, 2)
    hand(p, -1, '', V(-.085 + x, BOARD + .225, AHEAD - .07), (.7, -.1, .5), (.5, 0, .8))
    hand(p, 1, '', V(.085 + x, BOARD + .255, AHEAD - .08), (-.7, 0, .5), (-.5, 0, .8))
    return p


def dot(t):
    """One drop, another drop. Nobody breathes."""
    p = at_work(t, 1.25)
    step, down = int(t * 4) / 4, hump(t * 4 % 1, .3, .8)
    steady(p, (.14, BOARD + .055, AHEAD - .10), (-.6, -.2, .7), (0, -1, 0))
    hand(p, -1, '', V(-.055 + .09 * (step + ease(t * 4 % 1, .8, 1) / 4) - .05, BOARD + .215 - .030 * down, AHEAD - .075), (.3, -.7, .6), (.8, -.1, -.5))
    return p


# ---------------------------------------------------------------- to cook with

def stir(t):
    p = at_work(t, .8)
    p.head = p.head + (0, 0, 5 * swing(t, 1, .2))
    steady(p, (.165, BOARD + .15, AHEAD - .04), (-.45, -.3, .8), (-.6, -.8, 0))
    hand(p, -1, '', V(-.075 + .035 * swing(t, 2), BOARD + .285, AHEAD - .095 + .030 * swing(t, 2, .25)), (.3, -.75, .5), (.7, -.2, -.7))
    return p


def tend(t):
    """Leans over what cooks on the far side of a restaurant's worktop, and stirs; now and then a look at the guests' orders."""
    p = at_work(t, 1.6)
    up = hump(t, .62, .9)
    p.head = p.head - (17 * up, 0, 0)
    steady(p, (.185, .80, .205), (-.3, -.5, .8), (-.1, -1, 0))
    a = 2 * t + .25
    hand(p, -1, '', V(-.060 + .022 * swing(a, 1), BOARD + .225, AHEAD - .030 + .022 * swing(a, 1, .25)), (.25, -.55, 1), (.7, -.2, -.5))
    return p


def toss(t):
    """Shakes the pan, and throws what is in it: it has to come down again."""
    p = at_work(t, .5)
    push, throw = swing(t, 4) * (1 - ease(t, .45, .55) + ease(t, .85, .95)), hump(t, .52, .76)
    p.head = p.head - (16 * hump(t, .55, .85), 0, 0)
    hand(p, -1, '', V(-.085, BOARD + .10 + .09 * throw, AHEAD - .185 + .020 * push), (.35, -.05 + .5 * throw, 1), (.9, 0, -.2))
    hand(p, 1, '', V(.20, .80 + .05 * throw, .10), (-.2, -.7 + throw, .6), (-.6, -.5, 0))
    return p


def flip(t):
    """Takes a piece with tongs, turns it over, and puts it down."""
    p = at_work(t, .9)
    up, over = ease(t, .2, .35) - ease(t, .7, .85), ease(t, .38, .6) - ease(t, .88, 1)
    steady(p, (.17, .82, .16), (-.5, -.4, .7), (-.3, -.9, 0))
    hand(p, -1, '', V(-.070, BOARD + .145 + .09 * up, AHEAD - .15), (.25, -.35, 1), (.9 - 1.5 * over, -.3 + .6 * over, 0))
    return p


def shake(t):
    """A basket: down, up, and the oil goes back."""
    p = at_work(t, .6)
    up = ease(t, .35, .5) - ease(t, .9, 1)
    quick = swing(t, 9) * (up > .9)
    hand(p, -1, '', V(-.075, BOARD + .16 + .10 * up + .014 * quick, AHEAD - .17), (.25, -.1, 1), (.9, -.3, 0))
    steady(p, (.17, .84 + .05 * up, .17), (-.4, .1 * up, .7), (-.3, -.9, 0))
    return p


def carry(t, apart=.15, smell=1.):
    """Both hands round something hot: up to the nose, and a deep breath."""
    up = (ease(t, .15, .4) - ease(t, .72, .95)) * smell
    p = at_work(t, .6 - .5 * up)
    p.chest, p.head = p.chest - (6 * hump(t, .35, .6) * smell, 0, 0), p.head + (8 * up, 5 * up, 0)
    for side in (1, -1):
        hand(p, side, '', V(side * apart, .865 + .16 * up, .235 - .02 * up), (-.35 * side, .05, .9), (-.75 * side, .6, 0))
    return p


def blow(t):
    p = carry(t, .115, .8)
    p.head = p.head + (5 * hump(t, .45, .55) + 5 * hump(t, .58, .68), 0, 0)
    return p


# ---------------------------------------------------------------- to the camera

def served(p, high=0., out=0.):
    """A plate on the left hand."""
    hand(p, 1, '', V(.165 + .03 * out, .955 + high, .205 + .03 * out), (-.35, 0, .9), (0, 1, 0), (1, -1, -.4))


def show(t):
    """Look what we have today."""
    p = idle(t)
    out = ease(t, .08, .25) - ease(t, .80, .97)
    p.chest, p.head = V(-2, 4 * out, 5 * swing(t)), V(-1 + 3 * hump(t, .3, .5), 6 * out, 8 * hump(t, .25, .6))
    served(p, .02 + .02 * swing(t, 2), out)
    wave = hump(t, .18, .42) + hump(t, .45, .72)
    hand(p, -1, 'chest', V(-.205 + .15 * out, .86 + .13 * out + .05 * wave, .12 + .10 * out), (.5 + .4 * wave, -.7 + .9 * out, .5), (.4, .9 * out, .4 - .8 * out))
    return p


def taste(t):
    """A spoon to the mouth, and a moment in which nobody speaks."""
    p = idle(t)
    dip, eat, glad = hump(t, .03, .22), ease(t, .18, .34) - ease(t, .46, .58), ease(t, .52, .62) - ease(t, .88, 1)
    served(p)
    p.head = V(2 + 9 * dip - 5 * eat - 6 * glad + 2.5 * swing(t, 12) * (ease(t, .4, .45) - ease(t, .66, .72)), 8 * glad * swing(t, 2), 13 * dip)
    p.chest, p.left.shrug, p.right.shrug = V(-2 - 3 * glad, 0, 9 * dip), 7 * glad, 7 * glad
    to = V(-.03, 1.045, .215) * dip + V(-.085, 1.105, .240) * eat + V(-.19, 1.06, .19) * glad + V(-.17, .90, .19) * max(0, 1 - dip - eat - glad)
    hand(p, -1, '', to, (.75 - .6 * glad - .2 * eat, .1 + .75 * eat + .8 * glad, .35 - .45 * eat), (.3, .2, -.9), (1, -.9, -.3))
    return p


def explain(t):
    """Says what matters, and points at it with the spoon."""
    p = idle(t)
    p.head, p.chest = V(2 + 4 * swing(t, 4), 5 * swing(t, 2), 9 * swing(t, 1, .15)), V(-2, 0, 5 * swing(t, 1, .1))
    served(p, .012 * swing(t, 2))
    hand(p, -1, 'chest', V(-.185 + .05 * swing(t, 2), 1.00 + .035 * swing(t, 4), .20), (.45 + .3 * swing(t, 2), .55 + .3 * swing(t, 4), .5), (.5, .1, -.8))
    return p


def present(t):
    """A tool in the right hand, turned this way and that; the left one points out what it can do."""
    p = idle(t)
    p.head = V(1 + 3 * swing(t, 4), 3 * swing(t), -9 * hump(t, .1, .45) - 7 * hump(t, .6, .9))
    a = swing(t, 2)
    hand(p, -1, 'chest', V(-.17, 1.00, .225), (.1 + .25 * a, 1, .25), (.75, .1, -.5 + .5 * a))
    point = ease(t, .1, .22) - ease(t, .42, .55) + ease(t, .6, .7) - ease(t, .86, .97)
    hand(p, 1, 'chest', V(.19 - .13 * point, .93 + .10 * point, .19 + .03 * point), (-.3 - .7 * point, -.3 + .5 * point, .7), (-.2, -.8, -.2))
    return p


def dry(t):
    """Lends a hand: rubs a plate, and nods at the other cook."""
    p = idle(t)
    p.head = V(6 - 5 * hump(t, .55, .85), 0, 26 * hump(t, .5, .9))
    hand(p, -1, 'chest', V(-.105, .90, .215), (.5, .8, .3), (.6, 0, .8))
    hand(p, 1, 'chest', V(.060 + .028 * swing(t, 6), .945 + .028 * swing(t, 6, .25), .245), (-.7, .3, .2), (-.3, 0, -1))
    return p


ON_BOARD = hold('food', '', (.03, BOARD + .024, AHEAD + .01), (.8, 0, .5), UP, .9)
SPOON = hold('hook_extern1', 'grip_r', None, (.35, -1, .30), LEFT)
PREPARE = dict(   # movement, seconds, what is held
    knife=(chop, 2, [hold('hook_extern1', 'grip_r', None, (.12, -.18, 1), (-1, 0, 0)), hold('food', '', (.05, BOARD + .024, AHEAD + .01), (.9, .05, .2), UP, .9)]),
    bowl=(whisk, 2, [SPOON, hold('food', '', (0, BOARD + .03, AHEAD), (.6, .7, 0), FAR, .7)]),
    molecular_bath=(scoop, 3, [SPOON, hold('food', '', (-.03, BOARD + .02, AHEAD + .15), UP, FAR, .8)]),
    siphon=(squirt, 3, [hold('hook_extern1', 'grip_r', None, (.1, -1, .35), (0, -.35, -1), point=(0, .02, 0)), ON_BOARD]),
    syringe=(dot, 3, [hold('hook_extern1', 'grip_r', None, (-.1, 1, -.35), LEFT), ON_BOARD]),
    mixer=(mix, 3, [hold('hook_extern1', 'grip_r', None, UP, (.2, 0, 1), point=(0, .05, 0)), hold('food', '', (0, BOARD + .02, AHEAD + .16), (.6, .7, 0), FAR, .8)]))
COOK = dict(
    pot=(stir, 3, [SPOON, hold('food', '', (0, BOARD + .14, AHEAD), (.7, .6, 0), FAR, .7)]),
    pan=(toss, 3, [hold('hook_extern1', 'grip_r', None, UP, (.18, .06, 1)), hold('food', 'grip_r', None, (.8, 0, .5), UP, .8, beside=(.038, .005, .21))]),
    grill=(flip, 3, [hold('hook_extern1', 'grip_r', None, (.15, -.35, 1), UP), hold('food', 'grip_r', None, (.8, 0, .5), UP, .8, beside=(.024, -.060, .165))]),
    fryer=(shake, 3, [hold('hook_extern1', 'grip_r', None, UP, (.15, 0, 1)), hold('food', 'grip_r', None, (.8, 0, .5), UP, .75, beside=(.036, -.030, .245))]),
    microwave=(blow, 4, [hold('hook_extern1', 'grip_r', (0, .86, .30)), ON_BOARD]),
    oven=(carry, 4, [hold('hook_extern1', 'grip_r', (0, .865, .31)), hold('food', 'grip_r', (0, .90, .31), (.7, .4, 0), FAR)]))
CAMERA = dict(show=(show, 5), taste=(taste, 5), explain=(explain, 5), present=(present, 6), dry=(dry, 4), tend=(tend, 4))

CLIPS = {f'cook_{name}': (movement, seconds, 20, {}) for name, (movement, seconds, *_) in {**PREPARE, **COOK, **CAMERA}.items()}


def write_holds(folder):
    things = {name: (movement(0), held) for name, (movement, _, held) in {**PREPARE, **COOK}.items()}
    things['plate'] = show(.4), [hold('', 'grip_l', None, UP, FAR, point=(0, -.022, -.055)), hold('food', 'grip_l', None, (.3, 0, 1), UP, .9, beside=(0, .048, .055))]
    holds.write_holds(folder, things, 'cooking.py')
