"""How a star acts a card out. Only chest, head and arms count: they lie over whatever the person is doing.

All are loops at full strength; the game fades them in and out. What is shown or pointed at is at the person's left."""
from acts import arm, breathing
from clips import swing


def both(p, *limb, **more):
    for _, l in p.sides():
        arm(l, *limb, **more)
    return p


def on_hip(limbs):
    arm(limbs, (.085, .010, -.225), (1, .6, 0), (-.7, -.6, -.3), (-.6, .4, -.1))


def hello(t):
    a = swing(t, 3)
    p = breathing(t, (-3, 7 * swing(t), 0), (-3, 3 * swing(t), 0))
    for side, l in p.sides():
        arm(l, (.150 + .04 * a * side, -.095, .130), (1, .3, -.8), (.15 + .4 * a * side, -.12, 1), (0, -1, -.1), 7)
    return p


def gasp(t):
    p = breathing(t, (-5 + swing(t, 6), 0, 3 * swing(t)), (-7, 0, 0))
    return both(p, (.005, -.125, .085), (.7, -.2, -1), (.25, .05, 1), (-1, .3, 0), 9)


def cheer(t):
    a = abs(swing(t, 1.5))
    p = breathing(t, (-8, 0, 0), (-6 + 3 * a, 0, 0))
    return both(p, (.170, -.060, .170 + .09 * a), (1, .3, -.3), (.35, -.25, 1), (-.6, -.8, 0), 6 + 6 * a)


def clap(t):
    p = breathing(t, (-4, 6 * swing(t), 0), (-3, 0, 0))
    return both(p, (-.075 + .060 * max(0, swing(t, 4)), -.200, -.040), (1, .2, -.8), (-.15, -.4, 1), (-1, 0, 0), 4)


def point(t):
    p = breathing(t, (0, -6, 10), (0, 4, 6))
    arm(p.left, (.220 + .025 * swing(t, 3), -.140, -.020), (.3, .5, -1), (1, -.3, .3), (0, -.6, -1), 5)
    on_hip(p.right)
    return p


def explain(t):
    p = breathing(t, (2 * swing(t, 3), 5 * swing(t), 4), (0, 0, 4 * swing(t)))
    for side, l in p.sides():
        beat = swing(t, 2, .25 * side)
        arm(l, (.120, -.200, -.085 + .045 * beat), (.45, .75, -1), (.45, -1, .55 + .25 * beat), (-.55, .1, .75), 3)
    return p


def ponder(t):
    p = breathing(t, (-6, -9, 12 + 3 * swing(t)), (0, 0, 3))
    arm(p.right, (-.085, -.170, .010 + .006 * swing(t, 4)), (.5, -.2, -1), (-.4, 0, 1), (-.3, 1, 0))
    arm(p.left, (-.110, -.150, -.190), (.9, .3, -.6), (-1, -.1, .1), (0, .3, 1))
    return p


def shrug(t):
    a = .5 + .5 * swing(t, 2)
    p = breathing(t, (0, 11, 0), (-2, 0, 0))
    return both(p, (.185, -.120, -.100 + .035 * a), (.2, .5, -1), (1, -.4, .2), (0, 0, 1), 6 + 9 * a)


def whisper(t):
    p = breathing(t, (2, 6, 12), (9, 5, 8 + 2 * swing(t)))
    arm(p.right, (-.035, -.185, .045), (.8, 0, -1), (-.1, -.1, 1), (-1, .1, 0), 6)
    on_hip(p.left)
    return p


def boogie(t):
    a = swing(t, 2)
    p = breathing(t, (-3, -9 * a, 0), (0, 8 * a, 7 * a))
    for side, l in p.sides():
        arm(l, (.135, -.130, .040 + .15 * a * side), (1, .4, -.8), (.3, -.4, 1), (-.8, -.6, 0), 5 + 5 * a * side)
    return p


def bow(t):
    p = breathing(t, (7, 5, 0), (17 + 6 * swing(t), 0, 0))
    arm(p.right, (-.095, -.140, -.120), (.9, .4, -.6), (-1, -.2, .25), (0, 1, 0))
    arm(p.left, (.270, .020, -.060), (.2, .6, -1), (1, 0, .2), (0, -.6, .8), 4)
    return p


def cry(t):
    p = breathing(t, (6 + 1.5 * swing(t, 6), -7, 0), (4, 0, 0))
    arm(p.right, (-.005 + .008 * swing(t, 3), -.170, .115), (1, .1, -.8), (-.5, .1, 1), (0, 1, 0), 6 + 2 * swing(t, 6))
    arm(p.left, (-.085, -.135, -.090), (.9, .4, -.6), (-1, -.2, .35), (0, 1, 0))
    return p


def argue(t):
    a = swing(t, 4)
    p = breathing(t, (3, 0, 16), (6, 0, 8))
    arm(p.left, (.130 + .022 * a, -.165, .030), (.7, .6, -1), (.30 * a, -.25, 1), (-.9, -.5, 0), 5)
    on_hip(p.right)
    return p


def peer(t):
    p = breathing(t, (-6, 0, 14 + 9 * swing(t)), (10, 3, 6))
    arm(p.right, (.020, -.150, .230), (1, .1, -.1), (-1, -.5, .15), (0, 0, -1), 10)
    on_hip(p.left)
    return p


def listen(t):
    p = breathing(t, (0, 12 + 2 * swing(t, 2), -10), (2, 8, -4))
    arm(p.left, (.095, -.030, .120), (1, -.2, -.8), (.15, 0, 1), (-.3, -1, 0), 6)
    on_hip(p.right)
    return p


def present(t):
    a = swing(t, 2)
    p = breathing(t, (-3, -9, 2), (-3, -4, 8))
    arm(p.left, (.225, -.115, -.095 + .012 * a), (.2, .5, -1), (1, -.3, .25), (0, -.2, 1), 4)
    arm(p.right, (-.110, -.205, -.150 - .012 * a), (.8, .2, -1), (-1, -.3, .1), (0, -.2, 1))
    return p


def sing(t):
    p = breathing(t, (-11, 7 * swing(t), 6), (-7, 3 * swing(t), 0))
    arm(p.right, (-.085, -.135, -.090), (.9, .4, -.6), (-1, -.2, .35), (0, 1, 0))
    arm(p.left, (.215, -.130, .060 + .04 * swing(t)), (.4, .5, -1), (1, -.4, .7), (-.3, -.3, 1), 7)
    return p


def strike(t):
    """A pose for the cover."""
    p = breathing(t, (-5, -11, -8), (-5, 6 + swing(t), 10))
    arm(p.right, (.055, .030, .215), (1, -.1, .3), (-.6, .25, .7), (-1, -.2, 0), 9)
    on_hip(p.left)
    return p


def taste(t):
    p = breathing(t, (-4 + 2 * swing(t, 5), 7, 0), (-2, 0, 0))
    arm(p.right, (-.060, -.195, .030 + .012 * swing(t, 2)), (.9, .3, -.9), (-.45, .3, .8), (-.4, .6, 0), 3)
    arm(p.left, (-.080, -.130 + .01 * swing(t, 2), -.220 + .015 * swing(t, 2, .25)), (1, .4, -.4), (-1, -.2, 0), (0, 1, 0))
    return p


def blank(t):
    """Nothing came to mind in time."""
    p = breathing(t, (7, 9, -10), (3, 0, 0))
    arm(p.right, (.010 + .012 * swing(t, 6), .045, .255), (1, .1, .3), (-.6, .25, .7), (-1, -.2, 0), 9)
    return p


REACTIONS = {'react_' + move.__name__: (move, 2, 20, {}) for move in (
    hello, gasp, cheer, clap, point, explain, ponder, shrug, whisper, boogie, bow, cry, argue, peer, listen, present, sing, strike, taste, blank)}
