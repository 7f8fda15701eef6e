"""What people do at home and with each other, standing. **Add everyday movements here**; clips.py says how they work.

Loops end where they begin. The others begin and end in `idle`, unless their name says how they go on."""
from math import cos, pi, radians, sin

from clips import WAY, Pose, V, ease, hump, idle, mix, sit, sit_down, swing
from gestures import lean, reach as touch, span, step
from skeleton import PLACES
from figure import INDEX

CROUCH = -.21        # how far the hips sink to work on the floor
POUF = .38           # from where one stands to where one sits on it
ANKLE = PLACES[INDEX['foot_l']]


def through(pose, t, begin=.18, end=.82):
    """From rest into a pose and back."""
    return mix(idle(0), pose, ease(t, 0, begin) - ease(t, end, 1))


def arm(limbs, wrist, elbow=(.6, .6, -1), fingers=(0, -1, 0), palm=(-1, 0, 0), shrug=0):
    limbs.wrist, limbs.elbow, limbs.fingers, limbs.palm, limbs.shrug = V(*wrist), V(*elbow), V(*fingers), V(*palm), shrug


def breathing(t, head=(0, 0, 0), chest=(0, 0, 0)):
    p = idle(t)
    p.head, p.chest = V(*head) + (0, 1.5 * swing(t), 2 * swing(t, 1, .2)), p.chest + V(*chest)
    return p


def crouch(t, busy=1):
    """Squats on the floor; the hands work ahead."""
    p = Pose(move=V(0, .05, CROUCH + .006 * swing(t, 2)), hips=V(16, 0, 0), spine=V(6, 0, 0), chest=V(8, 0, 3 * swing(t) * busy), head=V(2, 0, 5 * swing(t, 1, .2)))
    for side, l in p.sides():
        l.ankle, l.knee, l.yaw = ANKLE + (.02, .05 if side > 0 else -.06, 0), V(.35, -1, .1), 12
        arm(l, (.0, -.235 - .02 * swing(t, 2, .3 * side) * busy, -.235 + .03 * swing(t, 4, .25 * side) * busy), (1, .4, -.6), (-.35, -1, -.35), (-.3, 0, -1))
    return p


def turned_round(p, part=1.):
    """With the back to a shelf or a fridge, so that one sees the face. On the way there the feet take two steps."""
    p.about = -160 * part
    p.right.ankle, p.left.ankle = p.right.ankle + (0, 0, .05 * hump(part, 0, .55)), p.left.ankle + (0, 0, .05 * hump(part, .45, 1))
    return p


# ---------------------------------------------------------------- at home

def read(t):
    """An open book in both hands; a page is turned once."""
    p = breathing(t, (15, 0, 5 * swing(t, 2)), (3, 0, 0))
    page = hump(t, .55, .80)
    for side, l in p.sides():
        arm(l, (-.062, -.205, -.175), (.9, .5, -1), (-.20, -.85, .55), (-.45, .45, .8))
    arm(p.right, (-.062 - .05 * page, -.205 + .01 * page, -.175 + .06 * page), (.9, .5, -1 + .4 * page), (-.20 - .3 * page, -.85, .55), (-.45, .45, .8))
    return p


def think(t):
    """Notebook in the left hand; the pen writes, then taps the chin."""
    p = breathing(t, (12 - 16 * ease(t, .45, .58) + 16 * ease(t, .86, .98), 5 * hump(t, .45, .98), 8 * hump(t, .5, .95)), (2, 0, 0))
    arm(p.left, (-.050, -.195, -.170), (.9, .5, -1), (-.35, -.85, .35), (-.2, .35, 1))
    up = ease(t, .42, .55) - ease(t, .86, .98)
    write = swing(t, 9) * .010 * (1 - up)
    arm(p.right, (-.085 + write + .02 * up, -.205 + .02 * up, -.135 + write + .205 * up), (.9, .4, -.9), (-.5, -.75 + .6 * up, -.3 + 1.1 * up), (-.3, .2, -1 + up))
    return p


def snack(t):
    """A plate in the right hand; the left one takes a fork to the mouth, then one chews."""
    up = ease(t, .14, .34) - ease(t, .46, .64)
    chew = swing(t, 8) * (ease(t, .46, .52) - ease(t, .90, .98))
    p = breathing(t, (7 - 6 * up + 1.6 * chew, 1.2 * chew, 0), (2, 0, 0))
    arm(p.right, (-.035, -.200, -.175), (.9, .5, -1), (-.5, -.85, 0), (0, 0, 1))
    arm(p.left, (-.030 - .015 * up, -.195 - .040 * up, -.045 + .075 * up), (.9, .45, -.7), (-.45, -.8 + 1.1 * up, -.75 + 1.2 * up), (-.4, .2, -1 + .8 * up))
    return p


def stoop(p, part):
    """Down to a low shelf, the right hand in it."""
    p.move, p.hips, p.chest, p.head = p.move + V(0, .04, -.11) * part, p.hips + (26 * part, 0, 0), p.chest + (14 * part, 0, 0), p.head - (16 * part, 0, 0)
    p.right.wrist = p.right.wrist + (V(-.02, -.23, -.22) - p.right.wrist) * part
    return p


def fridge_open(t):
    """Pulls the door, bends down for a plate, pushes the door shut, and turns round with the plate."""
    p = mix(idle(0), snack(0), ease(t, .35, .62))
    p.left.wrist = p.left.wrist + (V(.02, -.20, -.26) - p.left.wrist) * hump(t, .0, .40)
    p.left.wrist = p.left.wrist + (V(.14 - .22 * ease(t, .54, .70), -.21, -.20) - p.left.wrist) * hump(t, .46, .80)
    return turned_round(stoop(p, ease(t, .02, .36) - ease(t, .52, .74)), ease(t, .66, 1))


def fridge_close(t):
    """Turns back, opens the door, puts the plate away and pushes the door shut."""
    p = mix(snack(0), idle(0), ease(t, .50, .85))
    p.left.wrist = p.left.wrist + (V(.02, -.20, -.26) - p.left.wrist) * hump(t, .16, .50)
    p.left.wrist = p.left.wrist + (V(.06, -.20, -.25) - p.left.wrist) * hump(t, .55, 1)
    return turned_round(stoop(p, hump(t, .22, .90)), 1 - ease(t, 0, .36))


def with_drink(t):
    p = breathing(t)
    arm(p.right, (-.015, -.190, -.150 + .004 * swing(t, 2)), (.8, .6, -1), (-.55, -.85, .10), (-.75, .2, .05))
    return p


def sip(t):
    """From holding a glass, and back to it."""
    up = ease(t, .10, .38) - ease(t, .64, .92)
    p = with_drink(0)
    p.head, p.chest = p.head - (13 * up, 0, 0), p.chest - (3 * up, 0, 0)
    arm(p.right, V(-.015, -.190, -.150) + V(-.085, -.005, .225) * up, (1, .3, -.5), (-.55 - .2 * up, -.85 + .55 * up, .10 + .5 * up), (-.75 + .4 * up, .2 + .6 * up, 0))
    return p


def wipe(t, way):
    """Turns to something beside one, and the right hand circles over it."""
    p = breathing(t, (9, 0, 0), (8, 0, 5 * swing(t, 6)))
    p.about, p.hips = 80 * way, V(9, 0, 0)
    arm(p.right, (-.01 + .05 * swing(t, 6), -.225 + .03 * swing(t, 6, .25), -.215), (1, .5, -.2), (-.2, -1, -.2), (0, 0, -1), 2)
    arm(p.left, (.075, .020, -.235), (1, .6, 0), (-.7, -.6, -.3), (-.6, .4, -.1))
    return through(p, t, .12, .88)


def dress(t):
    """Looks at oneself from both sides and smooths the clothes."""
    a = swing(t)
    p = breathing(t, (8, 4 * a, -14 * a), (0, 0, 12 * a))
    p.hips = V(0, 3 * a, 10 * a)
    for side, l in p.sides():
        down = .5 + .5 * swing(t, 2, .15 * side)
        arm(l, (.030, -.105, -.150 - .085 * down), (1, .5, -.3), (-.35, -.5, -1), (-.7, .6, 0))
    return p


def reach(t):
    """Takes something from a shelf, or puts it back."""
    p = breathing(t, (-7, 4, -5), (-3, 0, -5))
    arm(p.right, (.010, -.235, .075), (.8, .4, -.9), (-.1, -1, .2), (-1, .1, 0), 7)
    return through(p, t, .40, .58)


def open_doors(t):
    """Pulls both doors of a wardrobe open and steps back before them. They swing as its controller says: from .3 to .75."""
    x = min(max((t - .3) / .45, 0), 1)
    swung = radians(105 * (4 * x ** 3 if x < .5 else 1 - 4 * (1 - x) ** 3))
    p = lean(step(idle(0), span(t, .02, .26, .32, .62), .20), span(t, .04, .26, .32, .52), chest=(8, 0, 0))
    for side in ('left', 'right'):
        touch(p, side, span(t, .06, .28, .56, .80), (.52 - .48 * cos(swung), .48 * sin(swung) - .61, .99), elbow=(.9, .4, -.7))
    return p


def take_book(t):
    """From the top of a shelf; then one turns to the light."""
    return turned_round(mix(reach(min(t * 1.2, .5)), read(0), ease(t, .42, .66)), ease(t, .55, 1))


def carry(t):
    """Something big before the belly."""
    p = breathing(t, (-2, 0, 0), (-5, 0, 0))
    for _, l in p.sides():
        arm(l, (.005, -.215, -.205), (1, .5, -.8), (-.25, -1, .1), (-.6, 0, .8))
    return p


def selfie(t):
    """The phone an arm's length away, out of its own picture; the other hand greets whoever will see it."""
    p = breathing(t, (-4, 6, 5), (2, 3, -5))
    arm(p.left, (.075, -.275, -.130), (1, .3, -.7), (.1, -1, .2), (-.9, 0, .3))
    arm(p.right, (.135, -.095, .050), (1, .2, -1), (.25, -.1, 1), (-.2, -1, .1), 5)
    return p


def selfie_up(t):
    """The other arm up, for a good day."""
    p = selfie(t)
    p.chest, p.head = V(-2, 4, -9), V(-6, -7, 9) + (0, 1.5 * swing(t), 2 * swing(t, 1, .2))
    arm(p.right, (.225, -.130, .165), (1, .1, -1), (.15, -.1, 1), (-.3, -1, .1), 9)
    return p


def selfie_heart(t):
    """The other hand on the heart."""
    p = selfie(t)
    p.chest, p.head = V(-3, 2, 6), V(-5, -10, -7) + (0, 1.5 * swing(t), 2 * swing(t, 1, .2))
    arm(p.right, (-.030, -.160, -.075), (1, .1, -.8), (-1, -.10, .25), (-.05, 1, .1), 4)
    return p


def call(t):
    """A phone at the ear; the other hand explains."""
    p = breathing(t, (2, 9, 5), (0, 0, 0))
    arm(p.left, (-.020, -.035, .175), (1, .3, -.7), (-.15, .15, 1), (-1, 0, 0), 5)
    arm(p.right, (.065, -.205, -.130 + .035 * swing(t, 3)), (.6, .7, -1), (.2, -1, .3 + .3 * swing(t, 3, .1)), (-.4, .1, .8))
    return p


def unpack(t):
    """Picks at the tape of a parcel on the floor, and leans back when it opens."""
    p, wow = crouch((t * 3) % 1), ease(t, .33, .42)
    p.move, p.hips = p.move + V(0, .02, -.12), p.hips + (22 * (1 - wow), 0, 0)
    p.head = p.head - (10, 0, 0)
    for _, l in p.sides():
        l.wrist = (l.wrist + V(0, .04, -.05)) * (1 - wow) + V(.10, -.15, .02) * wow
        l.fingers, l.palm = l.fingers * (1 - wow) + V(.3, -.3, 1) * wow, l.palm * (1 - wow) + V(-.3, -1, 0) * wow
    return through(p, t, .12, .80)


def tinker(t):
    """Bends over something on a desk and turns a screw; in between, a look from the side."""
    doubt = hump(t, .50, .68)
    p = breathing(t, (10, 18 * doubt, 0), (12, 0, 0))
    p.hips, p.move = V(22 - 8 * doubt, 0, 0), V(0, .03, -.05)
    arm(p.left, (.03, -.17, -.27), (1, .4, -.6), (-.2, -1, -.3), (0, 0, -1))
    twist = swing(t, 14) * (1 - doubt)
    arm(p.right, (-.02, -.15, -.20 + .012 * twist), (1, .4, -.5), (-.3, -.35, -1), (-1, .5 * twist, 0))
    return through(p, t, .12, .88)


def ashamed(t):
    """Looks at the floor; a foot draws circles. The hips stay back: who scolds stands close."""
    p = breathing(t, (25, 4, 5 * swing(t)), (8, 0, 0))
    p.spine, p.move = V(4, 0, 0), p.move + V(0, .065, -.006)
    for side, l in p.sides():
        arm(l, (-.055, -.105, -.300), (.9, .6, 0), (-.6, -.4, -1), (-.3, 1, 0), -4)
    p.right.ankle = p.right.ankle + V(.01 + .015 * swing(t, 2), -.05 + .02 * swing(t, 2, .25), .004)
    return p


def weary(t):
    """On the feet, but only just."""
    b = swing(t)
    p = breathing(t, (17 + 2.5 * b, 5, 3 * b), (9 + 1.5 * b, 0, 0))
    p.spine, p.move = V(5, 1.5 * b, 0), V(.010 * b, 0, -.022)
    for _, l in p.sides():
        arm(l, (.040, -.065, -.335), (.7, .8, 0), (0, -.25, -1), (-.9, .4, 0), -5 + .6 * b)
    return p


def phone(t):
    """Looks at a phone in the left hand; a finger wanders over it."""
    p = breathing(t, (15, -3, 6), (3, 0, 0))
    arm(p.left, (-.070, -.195, -.105), (.9, .5, -1), (-.35, -.5, .9), (-.25, .85, .35))
    arm(p.right, (-.085, -.215, -.095 + .012 * swing(t, 6)), (.9, .5, -1), (-.6, -.6, .4), (-.2, -.4, -1))
    return p


def handheld(t):
    """A small console before the nose."""
    p = breathing(t, (14 + 2 * swing(t, 3), 3 * swing(t, 2), 0), (4, 0, 0))
    for side, l in p.sides():
        arm(l, (-.055, -.200, -.080 + .004 * swing(t, 9, .3 * side)), (.9, .5, -1), (-.35, -.70, .75), (-.6, .5, .4))
    return p


def chop(t):
    """Busy hands on a counter."""
    p = breathing(t, (20, 0, 4 * swing(t)), (9, 0, 0))
    arm(p.left, (-.010, -.230, -.210), (1, .4, -.7), (-.6, -1, -.25), (-.1, 0, -1))
    arm(p.right, (.0, -.235, -.180 + .035 * swing(t, 6)), (1, .4, -.7), (-.3, -1, -.35), (-.7, 0, -.6))
    return p


def stir(t):
    """Round and round in a pan."""
    p = breathing(t, (17, 0, 3 * swing(t, 2)), (7, 0, 0))
    arm(p.left, (.035, -.230, -.200), (1, .4, -.7), (-.3, -1, -.1), (-1, 0, 0))
    arm(p.right, (-.020 + .035 * swing(t, 3), -.235 + .030 * swing(t, 3, .25), -.135), (1, .4, -.7), (-.4, -1, -.3), (-.7, .1, -.6))
    return p


def strum(t):
    """A guitar, or whatever has strings."""
    p = breathing(t, (12 + 4 * swing(t, 4), 5 * swing(t, 2), 6), (3, 3 * swing(t, 2), 6))
    arm(p.left, (.115, -.195, -.045 + .012 * swing(t, 2)), (.8, .5, -1), (-.5, .2, .9), (-.3, .9, 0))
    arm(p.right, (-.045, -.150, -.220 + .045 * swing(t, 4)), (1, .5, -.6), (-.8, -.35, -.5), (-.2, .95, 0))
    return p


def clap(t):
    """Applause above the head, and a hop in the knees."""
    p = breathing(t, (-9, 4 * swing(t), 0), (-4, 0, 0))
    p.move = p.move + (0, 0, -.016 + .016 * swing(t, 4))
    for side, l in p.sides():
        arm(l, (-.055 + .060 * max(0, swing(t, 4)), -.145, .215), (1, .2, -.5), (-.15, -.15, 1), (-1, 0, 0), 7)
    return p


def game(t):
    """Sits with a gamepad and leans into the curves."""
    a = swing(t)
    p = sit(t)
    p.spine, p.chest, p.head = V(5, 3 * a, 0), V(6, 5 * a, 0), V(-3, 5 * a, 4 * a)
    for side, l in p.sides():
        l.held = 0
        arm(l, (-.050, -.195, -.200 + .006 * swing(t, 7, .3 * side)), (1, .5, -.7), (-.4, -1, .15), (-.7, 0, -.4))
    return p


def further_back(p, part=1.):
    """On a pouf behind where one stood; the place of the person stays."""
    back = V(0, POUF * part, 0)
    p.move = p.move + back
    for _, l in p.sides():
        l.ankle, l.wrist = l.ankle + back, l.wrist + back * l.held
    return p


def flop_down(t):
    return further_back(sit_down(t), ease(t, *WAY))


# ---------------------------------------------------------------- moods

def hooray(t):
    """Jumps twice with both arms up."""
    up = ease(t, .05, .20) - ease(t, .80, .97)
    jump, sink = max(hump(t, .16, .44), hump(t, .48, .76)), hump(t, .04, .20) + hump(t, .40, .52) + hump(t, .74, .92)
    p = idle(0)
    p.move = p.move + (0, 0, .13 * jump - .045 * sink)
    p.head, p.chest = V(-8 * up, 0, 0), V(-2 - 6 * up, 0, 0)
    for side, l in p.sides():
        arm(l, V(.060, -.020, -.335) + V(.085, -.03, .60) * up + V(0, 0, .03) * jump, (1, .3, -.2), (.25 * up, -.25, -1 + 2 * up), (-1, .1 - up, 0), 10 * up)
        l.ankle = l.ankle + V(.015, .03, .085 if side > 0 else .10) * jump
        l.pitch = -32 * jump
        l.toes = -32 * jump
    return p


def yes(t):
    """Pulls down a fist: done!"""
    up, pull = ease(t, .04, .26) - ease(t, .80, 1), ease(t, .34, .46)
    p = idle(0)
    p.chest, p.head, p.move = V(-2 + 5 * up * pull, 0, -8 * up), V(1 - 7 * up + 9 * up * pull, 0, 4 * up), p.move + (0, 0, -.03 * up * pull)
    r = p.right
    r.wrist = r.wrist * (1 - up) + V(.055, -.13, .19 - .29 * pull) * up
    r.elbow, r.fingers, r.palm = V(.6, .9, -.8), V(-.1, -.3 * up, -1 + 1.9 * up), V(-1, .1, 0)
    return p


def stretch(t):
    """Arms far up, and a yawn."""
    up = ease(t, .08, .38) - ease(t, .70, .96)
    p = idle(0)
    p.chest, p.head, p.spine = V(-2 - 10 * up, 4 * up, 0), V(1 - 15 * up, 6 * up, 0), V(1 - 4 * up, 3 * up, 0)
    for _, l in p.sides():
        arm(l, V(.060, -.020, -.335) + V(.035, .06, .655) * up, (1, .4 - .2 * up, 0), (-.1 * up, -.25 + .2 * up, -1 + 2 * up), (-1, .1, 0), 12 * up)
    return p


def scratch(t):
    """A hand at the back of the head: what was it again?"""
    up = ease(t, .08, .30) - ease(t, .74, .96)
    p = idle(0)
    p.head = V(1 + 6 * up, 9 * up, -10 * up)
    arm(p.right, V(.060, -.020, -.335) * (1 - up) + V(.010 + .012 * swing(t, 10), .045, .255) * up, (1, .1, .3 * up), (-.6 * up, -.25 + .5 * up, -1 + 1.7 * up), (-1, -.2 * up, 0), 9 * up)
    return p


def look_around(t):
    """Stands on the toes and looks left and right."""
    up = ease(t, .06, .22) - ease(t, .80, .96)
    p = idle(0)
    p.head, p.chest = V(-4 * up, 0, 34 * (hump(t, .14, .56) - hump(t, .46, .88))), V(-2, 0, 12 * (hump(t, .14, .56) - hump(t, .46, .88)))
    p.move = p.move + (0, -.01 * up, .035 * up)
    for _, l in p.sides():
        l.ankle, l.pitch = l.ankle + V(0, .012, .045) * up, -30 * up
    return p


# ---------------------------------------------------------------- with somebody, 0.6 m ahead

def listen(t):
    """Nods, and nods again."""
    return breathing(t, (3 + 6 * max(0, swing(t, 4)), 6 * swing(t, 1, .3), 0), (0, 0, 0))


def refuse(t):
    """Shakes the head, both hands up: no, thank you."""
    no = breathing(t, (2, 0, 20 * swing(t, 5)), (-5, 0, 0))
    for side, l in no.sides():
        arm(l, (.065 + .03 * swing(t, 5, .25 * side), -.185, -.060), (.9, .6, -1), (.15, -.25, 1), (0, -1, .1), 4)
    return through(no, t)


def offer(t):
    """A step of courage: one hand on the heart, the other one offered."""
    ask = breathing(t, (-3, 6, 0), (5, 0, 0))
    arm(ask.left, (-.085, -.135, -.090), (.9, .4, -.6), (-1, -.2, .35), (0, 1, 0))
    arm(ask.right, (.030, -.270, -.125 + .012 * swing(t, 3)), (.6, .6, -1), (-.1, -1, .15), (-.2, 0, 1))
    return through(ask, t)


def propose(t):
    """On one knee, a ring in the hand."""
    p = Pose(move=V(0, .02, -.255), hips=V(2, 0, 0), chest=V(-3, 0, 0), head=V(-20, 5 * swing(t, 2), 0))
    p.left.ankle, p.left.knee = ANKLE + V(.03, -.125, 0), V(.15, -1, .1)
    p.right.ankle, p.right.knee, p.right.pitch, p.right.toes = ANKLE + V(.02, .225, .035), V(.1, -1, -.6), -62, -8
    for _, l in p.sides():
        arm(l, (-.090, -.235, .010), (.9, .5, -.9), (-.55, -1, .35), (-.3, 0, 1))
    return through(p, t, .16, .86)


def shake_hands(t):
    p = breathing(t, (4, 0, 0), (5, 0, 4))
    arm(p.right, (-.075, -.255, -.140 + .022 * swing(t, 5)), (.8, .6, -1), (-.25, -1, .05), (-1, .1, 0))
    return through(p, t)


def give(t):
    """Something from behind the back, then held out."""
    out = ease(t, .28, .44)
    p = breathing(t, (-2, 7 * out, 0), (4 * out, 0, 0))
    arm(p.right, V(.045, .125, -.245) * (1 - out) + V(-.045, -.265, -.080) * out, (.8, .8 - .2 * out, -.4 - .5 * out), (-.4, 1 - 2 * out, -.3 + .5 * out), (-.7, .2, .1))
    return through(p, t, .16, .82)


def take(t):
    """Both hands out, then to the heart."""
    near = ease(t, .58, .72)
    p = breathing(t, (6 - 8 * near, 8 * near, 0), (4 - 6 * near, 0, 0))
    for _, l in p.sides():
        arm(l, V(-.055, -.255, -.110) + V(-.015, .115, .010) * near, (.9, .5, -.9), (-.4, -1 + .5 * near, .2 + .5 * near), (-.4, .6 * near, 1 - near))
    return through(p, t, .30, .84)


def hug(t):
    p = breathing(t, (6, 13, 4), (8, 4 * swing(t, 2), 0))
    p.hips, p.spine = V(5, 0, 0), V(4, 0, 0)
    for side, l in p.sides():
        arm(l, (-.035, -.265, -.035 if side > 0 else -.105), (1, .1, -.1), (-1, -.75, 0), (-.5, 1, 0), 5)
    return through(p, t, .22, .84)


def kiss(t):
    """Leans over, hands on the other's shoulders, one heel up."""
    p = breathing(t, (9, 9, 0), (9, 0, 0))
    p.hips, p.spine, p.move = V(7, 0, 0), V(4, 0, 0), V(0, -.03, .008)
    for _, l in p.sides():
        arm(l, (.0, -.275, -.045), (1, .3, -.4), (-.25, -1, .1), (-.3, 0, -1), 4)
    p.right.ankle, p.right.pitch, p.right.toes = p.right.ankle + V(0, .12, .11), -55, -55
    return through(p, t, .26, .80)


def flirt(t):
    """A hand through the hair, the weight on one hip."""
    p = breathing(t, (-3, 13, -8), (0, -5, 8))
    p.hips, p.move = V(0, 6, 5), V(.035, 0, -.016)
    arm(p.right, (.015, -.020 + .05 * swing(t, 2), .235), (1, .1, .2), (-.6, .3, .9), (-1, .1, 0), 8)
    arm(p.left, (.075, .015, -.225), (1, .6, 0), (-.7, -.6, -.3), (-.6, .4, -.1))
    return through(p, t)


def farewell(t):
    """A hand over the eyes, the other one: leave me."""
    p = breathing(t, (15, 5, -16), (7, 0, -8))
    arm(p.right, (-.080, -.145, .125), (1, .2, -.3), (-.75, 0, .6), (0, 1, .1), 4)
    arm(p.left, (.085, -.240, -.075), (.8, .6, -.9), (.1, -.5, 1), (0, -1, .2))
    return through(p, t)


def sob(t):
    """Hands before the face; the shoulders shake."""
    p = breathing(t, (17 + 2 * swing(t, 9), 0, 0), (8, 0, 0))
    for _, l in p.sides():
        arm(l, (-.075, -.150, .105 + .005 * swing(t, 9)), (1, .2, -.8), (-.25, .1, 1), (0, 1, 0), 5 + 1.5 * swing(t, 9))
    return through(p, t)


def scold(t):
    """A finger wags, the other hand rests on the hip."""
    p = breathing(t, (7, 0, 4 * swing(t, 2)), (7, 0, 0))
    arm(p.left, (.085, .010, -.225), (1, .6, 0), (-.7, -.6, -.3), (-.6, .4, -.1))
    a = swing(t, 6)
    arm(p.right, (.015 + .022 * a, -.195, .020), (.7, .6, -1), (.30 * a, -.25, 1), (-.9, -.5, 0), 5)
    return through(p, t, .12, .88)


def steps(p, t, many, wide, high, path=lambda t: .10 * swing(t)):
    """The hips go along `path`, to the left, and so many times in a loop each foot steps to where they will be."""
    p.move = p.move + V(path(t), 0, 0)
    for side, l in p.sides():
        late = .5 * (side < 0)  # the right foot follows
        done, part = divmod(many * t - late, 1)
        was, now = (path((done + i + .75 + late) / many) for i in (-1, 0))
        l.ankle = l.ankle + V(wide + side * (was + (now - was) * ease(part, 0, .5)), 0, high * sin(2 * pi * min(part, .5)))
    return p


def dance(t):
    """Hips and shoulders; the arms go up by turns."""
    a, b = swing(t, 2), swing(t, 4)
    p = Pose(move=V(.030 * a, 0, -.030 - .020 * b), hips=V(0, 5 * a, 9 * a), spine=V(2, -5 * a, -4 * a), chest=V(2 * b, -5 * a, -9 * a), head=V(4 * b, 5 * a, 6 * a))
    for side, l in p.sides():
        up = .5 + .5 * swing(t, 1, .25 + (.0 if side > 0 else .5))
        arm(l, (.085 + .02 * a * side, -.140, -.140 + .270 * up), (1, .5, -.8 + .5 * up), (.1, -.6, -.1 + 1.1 * up), (-.9, -.2, 0), 7 * up)
    return steps(p, t, 2, .025, .055)


def horse_dance(t, *path):
    """Hops from foot to foot and to the sides, wrists crossed as if one held reins."""
    a, hop = swing(t, 4), abs(swing(t, 4))
    p = Pose(move=V(.022 * a, 0, -.060 + .040 * hop), hips=V(4, 2 * a, 0), chest=V(5 * hop, 0, 5 * a), head=V(-3 + 5 * hop, 0, 8 * swing(t)))
    for side, l in p.sides():
        arm(l, (-.135, -.215, -.095 + .045 * hop + .012 * side), (1, .4, -.7), (-.75, -.8, 0), (-.1, .1, -1), 3)
        l.knee = V(.55, -1, 0)
    return steps(p, t, 4, .050, .095, *path)


TWO = 3.2  # seconds that both take when two do something together
ACTS = dict(
    read=(read, 6, 12, {}), think=(think, 7, 15, {}), snack=(lambda t: turned_round(snack(t)), 3.6, 15, {}), fridge_open=(fridge_open, 2, 20, {}), fridge_close=(fridge_close, 1.5, 20, {}),
    open_doors=(open_doors, 2, 20, {}), shut_doors=(lambda t: open_doors(1 - t), 2, 20, {}),
    take_book=(take_book, 1.6, 20, {}), study=(lambda t: turned_round(read(t)), 6, 12, {}), return_book=(lambda t: take_book(1 - t), 1.6, 20, {}),
    sip_at_fridge=(lambda t: turned_round(sip(t)), 2.2, 15, {}), unpack=(unpack, 7, 15, {}), tinker=(tinker, 7, 20, {}),
    with_drink=(with_drink, 5, 8, {}), sip=(sip, 2.2, 15, {}), wipe_left=(lambda t: wipe(t, 1), 4.5, 15, {}), wipe_right=(lambda t: wipe(t, -1), 4.5, 15, {}),
    dress=(dress, 6, 12, {}), ashamed=(ashamed, 5, 10, {}), weary=(weary, 6, 8, {}), phone=(phone, 5, 12, {}),
    reach=(reach, 1.6, 20, {}), carry=(carry, 5, 8, {}), selfie=(selfie, 5, 8, {}), selfie_up=(selfie_up, 5, 8, {}), selfie_heart=(selfie_heart, 5, 8, {}), call=(call, 5, 12, {}), sob=(sob, TWO, 20, {}),
    handheld=(handheld, 4, 15, {}), chop=(chop, 3, 20, {}), stir=(stir, 3, 15, {}), strum=(strum, 3, 20, {}), clap=(clap, 2, 20, {}), game=(game, 5, 15, {}),
    flop_down=(flop_down, 1.1, 20, {}), heave_up=(lambda t: flop_down(1 - t), 1, 20, {}),
    hooray=(hooray, 2.2, 20, {}), yes=(yes, 1.5, 20, {}), stretch=(stretch, 3, 15, {}), scratch=(scratch, 2.6, 20, {}), look_around=(look_around, 3, 15, {}),
    listen=(listen, 5, 12, {}), refuse=(refuse, TWO, 20, {}), offer=(offer, TWO, 15, {}), propose=(propose, 4.4, 15, {}), shake_hands=(shake_hands, TWO, 20, {}),
    give=(give, TWO, 20, {}), take=(take, TWO, 20, {}), hug=(hug, TWO, 15, {}), kiss=(kiss, TWO, 15, {}), flirt=(flirt, TWO, 15, {}), farewell=(farewell, TWO, 15, {}),
    scold=(scold, 4, 20, {}), dance=(dance, 2, 20, {}), horse_dance=(horse_dance, 2, 20, {}))
