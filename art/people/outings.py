"""What people do in town: in the cinema, on the red carpet, on a stage, at a wedding. Makes assets/people/outings.glb:

    blender -b --factory-startup --python art/people/outings.py
"""
import sys
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path[:0] = [str(HERE), str(HERE.parent / 'common')]

from acts import POUF, arm, breathing, further_back, steps, through
from clips import AHEAD, WAY, Pose, V, ease, hump, idle, mix, record, sit, sit_down, swing


def in_seat(p, part=1.):
    """One stands before a seat and sits down behind that place."""
    return further_back(p, part * AHEAD / POUF)


def free_arm(limbs, *how):
    limbs.held = 0
    arm(limbs, *how)


def on_hip(limbs):
    arm(limbs, (.035, .005, -.265), (1, .25, 0), (-.7, -.3, -.6), (-.8, 0, .3))


def clapping(p, t, beats):
    for _, l in p.sides():
        free_arm(l, (-.078 + .055 * max(0, swing(t, beats)), -.190, -.080), (1, .4, -.9), (-.2, -.6, .8), (-1, 0, 0))
    return p


def in_turn(t, *poses):
    """Holds each pose for a while, round and round."""
    at = t * len(poses) % len(poses)
    return mix(poses[int(at)], poses[(int(at) + 1) % len(poses)], ease(at % 1, .7, 1))


# ---------------------------------------------------------------- seated

def watch(t):
    """Looks up, leans in when it gets exciting, and laughs."""
    p, keen, laugh = sit(t), hump(t, .1, .5), hump(t, .62, .92)
    p.chest = p.chest + (9 * keen - 7 * laugh + 2.5 * laugh * swing(t, 22), 0, 0)
    p.head = p.head + (-7 - 6 * keen - 6 * laugh, 3 * laugh, 0)
    return p


def popcorn(t):
    p, up = sit(t), hump(t, .05, .45) + hump(t, .5, .9)
    p.head = p.head + (-5 + 1.2 * swing(t, 12), 0, 0)
    free_arm(p.right, (-.050, -.190, -.215), (.9, .5, -1), (-.55, -.85, .1), (-.75, .2, .05))
    free_arm(p.left, (-.070, -.195, -.120 + .185 * up), (.9, .45, -.7), (-.45, -1 + 1.1 * up, -.45 + .9 * up), (-.4, .2, -1 + .8 * up))
    return p


def moved(t):
    """Dabs an eye."""
    p, up = sit(t), ease(t, .1, .25) - ease(t, .7, .85)
    dabs = sit(t)
    dabs.head = V(8, 6, -6)
    free_arm(dabs.right, (-.040 + .012 * swing(t, 8), -.175, .130), (.9, .3, -.9), (-.3, 0, 1), (-.2, 1, 0))
    return mix(p, dabs, up)


# ---------------------------------------------------------------- standing

def pose(t):
    """A hand on the hip, both hands on the hips, a wave over the shoulder."""
    one, two, three = breathing(t, (-4, 10, -10), (0, -6, 12)), breathing(t, (-9, -6, 14), (-6, 3, -8)), breathing(t, (-5, -9, 16), (-3, 5, -14))
    one.hips, one.move = V(0, 7, 10), V(.04, 0, -.018)
    on_hip(one.left)
    arm(one.right, (.050, -.115, .190), (1, .3, -.6), (-.2, -.1, 1), (0, -1, 0), 6)
    two.hips, two.move = V(0, -6, -14), V(-.035, 0, -.02)
    for _, l in two.sides():
        on_hip(l)
        l.ankle = l.ankle + V(.04, 0, 0)
    three.hips, three.move = V(0, -5, -22), V(-.03, 0, -.014)
    on_hip(three.right)
    arm(three.left, (.190, -.050, .235), (1, .3, -.5), (.4, -.1, 1), (0, -1, 0), 9)
    return in_turn(t, one, two, three)


def speech(t):
    """Explains, shows what stands beside, and opens both arms to the hall."""
    explains, shows, invites = breathing(t, (0, 0, 8)), breathing(t, (-2, 4, -24), (0, 0, -14)), breathing(t, (-7, 0, 0), (-6, 0, 0))
    for side, l in explains.sides():
        arm(l, (.040, -.210, -.130 + .030 * swing(t, 12, .3 * side)), (1, .5, -1), (.2, -1, .25), (-.5, 0, .9))
    on_hip(shows.left)
    arm(shows.right, (.300, -.100, -.030), (.3, .6, -1), (1, -.3, .2), (0, -.4, 1), 4)
    for _, l in invites.sides():
        arm(l, (.235, -.170, .010), (.5, .6, -1), (.9, -.5, .4), (-.2, -.4, 1), 7)
    return in_turn(t, explains, shows, explains, invites)


def arcade(t):
    """One hand stirs the stick, the other drums; the body steers too."""
    p = breathing(t, (7, 5 * swing(t, 3), 0), (7, 5 * swing(t, 3, .1), 0))
    p.move = p.move + (.02 * swing(t, 3), 0, -.008)
    arm(p.left, (.010 + .02 * swing(t, 9), -.265 + .015 * swing(t, 9, .25), -.165), (1, .4, -.8), (-.1, -1, -.1), (-.8, 0, -.6))
    arm(p.right, (.010, -.265, -.165 + .018 * swing(t, 18)), (1, .4, -.8), (-.1, -1, -.2), (0, 0, -1))
    return p


def photograph(t):
    """The camera before the face; bends the knees for a better angle."""
    low = hump(t, .35, .95)
    p = breathing(t, (4, 7 * low, 0), (5, 6 * low, 7 * swing(t)))
    p.move = p.move + (0, .02 * low, -.09 * low)
    for _, l in p.sides():
        arm(l, (-.020, -.235, .110), (1, .1, -.9), (-.25, -.35, 1), (-1, .1, 0), 5)
        l.ankle = l.ankle + V(.045, 0, 0)
    return p


def spin_records(t):
    beat = swing(t, 8)
    p = breathing(t, (8 + 7 * beat, 10, 0), (8, 0, 0))
    p.move = p.move + (0, 0, -.02 - .015 * beat)
    arm(p.right, (.040 + .035 * swing(t, 12), -.250, -.200), (1, .4, -.6), (0, -1, -.2), (0, 0, -1))
    up = ease(t, .5, .58) - ease(t, .9, .98)
    arm(p.left, V(.095, -.030, .150) + V(.02, -.05, .15 + .02 * beat) * up, (1, -.2, -.5), (-.4 + .5 * up, 0, 1), (-1, 0, 0), 8)
    return p


def groove(t):
    """Step to the side, and back; the right hand keeps a glass level."""
    a, b = swing(t, 2), swing(t, 4, .25)
    p = Pose(move=V(.055 * a, 0, -.028 - .014 * b), hips=V(0, 6 * a, 6 * a), spine=V(2, -5 * a, 0), chest=V(0, -4 * a, -10 * a), head=V(4 * b, 6 * a, 4 * a))
    arm(p.right, (.030, -.190, -.130), (.8, .6, -1), (-.4, -.85, .1), (-.75, .2, .05))
    arm(p.left, (.090 + .04 * a, -.170, -.090 + .04 * b), (1, .5, -1), (.1, -.7, .6), (-1, 0, 0))
    return steps(p, t, 2, .035, .050)


def disco(t):
    """Points at the ceiling, points at the floor."""
    up, b = .5 + .5 * swing(t, 2), swing(t, 4, .25)
    p = Pose(move=V(.05 - .10 * up, 0, -.045 - .016 * b), hips=V(0, 7 - 14 * up, 0), chest=V(6 - 10 * up, 10 * up - 5, 12 - 24 * up), head=V(10 - 22 * up, 0, 14 - 30 * up))
    on_hip(p.left)
    arm(p.right, (-.10 + .29 * up, -.200 + .12 * up, -.210 + .470 * up), (1, .4, -.7), (-.6 + 1.2 * up, -.4, -.8 + 1.8 * up), (-.3, -.6, -.3), 9 * up)
    return steps(p, t, 2, .055, .055)


def cheer(t):
    """Both arms up, from side to side."""
    a, hop = swing(t), max(0, swing(t, 4))
    p = Pose(move=V(.02 * a, 0, -.025 + .035 * hop), chest=V(-5, 6 * a, 0), head=V(-8, 4 * a, 0))
    for side, l in p.sides():
        arm(l, (.135 + .06 * a * side, -.060, .265), (1, .3, -.2), (.25 + .4 * a * side, -.2, 1), (-.3, -1, 0), 10)
    return p


def browse(t):
    """Bends over a table, hands behind the back."""
    p = breathing(t, (14, 0, 20 * swing(t)), (9, 0, 6 * swing(t)))
    p.hips, p.move = V(9 + 4 * swing(t, 2), 0, 0), V(0, .03, -.014)
    for _, l in p.sides():
        arm(l, (-.035, .135, -.265), (1, .7, 0), (-1, .2, -.5), (0, 1, 0))
    return p


def lean(t):
    """On a rail, with the sea to look at."""
    p = breathing(t, (-12, 0, 22 * swing(t)), (9, 0, 0))
    p.hips, p.move = V(10, 3 * swing(t), 0), V(0, .04, -.016)
    for _, l in p.sides():
        arm(l, (-.050, -.235, -.130), (1, .2, -1), (-.9, -.5, 0), (0, 0, -1))
    return p


def holding(t, up=0.):
    """In both hands; then up on the left one, beside the face."""
    low, high = breathing(t, (8, 0, 0)), breathing(t, (-7, -5, 8), (-5, -4, 0))
    for _, l in low.sides():
        arm(l, (-.020, -.190, -.325), (1, .4, -.8), (-.2, -1, 0), (-1, 0, 0))
    arm(high.left, (.225, -.090, .200), (1, .3, -.8), (1, -.2, .3), (-.2, 0, 1), 10)
    on_hip(high.right)
    return mix(low, high, up)


def lift_prize(t):
    """Takes it, finds it heavy, and lifts it after all."""
    p = mix(idle(0), holding(0, ease(t, .48, .66)), ease(t, .02, .14))
    heavy = hump(t, .17, .50)
    p.move, p.chest = p.move + (0, .02 * heavy, -.10 * heavy), p.chest + (14 * heavy, 0, 0)
    return p


def show_prize(t):
    p = holding(0, 1)
    p.head = p.head + (0, 0, 16 * swing(t))
    return p


# ---------------------------------------------------------------- the wedding: two stand face to face

def hold_hands(t):
    p = breathing(t, (3, 5 * swing(t), 0), (2, 0, 0))
    for _, l in p.sides():
        arm(l, (-.020 + .008 * swing(t, 2), -.235, -.205), (1, .6, -.8), (-.2, -1, -.1), (-.7, 0, .6))
    return p


def vow(t):
    """A hand on the heart."""
    p = hold_hands(0)
    p.head = V(-3 + 4 * swing(t, 4), 7, 0)
    arm(p.right, (-.085, -.135, -.085), (1, .2, -.8), (-1, 0, .5), (0, 1, 0))
    return mix(hold_hands(0), p, ease(t, 0, .2) - ease(t, .8, 1))


def ring(t, gives):
    p = hold_hands(0)
    p.head, p.chest = V(9, 0, 0), V(-3, 0, 0)
    arm(p.left, (-.085, -.245, -.120), (1, .4, -1), (-.2, -1, 0), (0, 0, 1 if gives else -1))
    if gives:
        arm(p.right, (-.060, -.215 - .04 * hump(t, .3, .7), -.085), (1, .4, -.8), (-.5, -1, -.3), (-.3, 0, -1))
    return mix(hold_hands(0), p, ease(t, 0, .22) - ease(t, .8, 1))


def wedding_kiss(t, heel):
    p = breathing(t, (-24, 18, -5), (8, 0, 0))
    p.hips, p.spine, p.move = V(4, 0, 0), V(2, 0, 0), V(-.022, -.065, -.004)
    for _, l in p.sides():
        arm(l, (.035, -.300, -.020 if heel else -.150), (1, .2, -.4), (-.5, -1, .1), (-1, .3, -.2), 4)
    if heel:
        p.right.ankle, p.right.pitch, p.right.toes = p.right.ankle + V(0, .17, .16), -70, -70
    return mix(hold_hands(0), p, ease(t, 0, .22) - ease(t, .82, 1))


def greet_guests(t, side):
    """Hand in hand, turned to the guests; the outer hand waves. `side` is 1 for who has them on the right."""
    p = breathing(t, (-4, 6 * side, 0))
    inner, outer = (p.left, p.right) if side > 0 else (p.right, p.left)
    arm(inner, (.165, -.030, -.290), (.6, .8, 0), (.6, -.2, -1), (0, -1, 0))
    a = swing(t, 4)
    arm(outer, (.175 + .045 * a, -.075, .195), (1, .3, -.7), (.12 + .45 * a, -.12, 1), (0, -1, -.1), 9)
    p.about = -78 * side
    return p


OUTINGS = dict(
    seat_down=(lambda t: in_seat(sit_down(t), ease(t, *WAY)), 1.1, 20, {}),
    seat_up=(lambda t: in_seat(sit_down(1 - t), ease(1 - t, *WAY)), 1, 20, {}),
    seat_watch=(lambda t: in_seat(watch(t)), 9, 12, {}), seat_clap=(lambda t: in_seat(clapping(sit(t), t, 6)), 2, 24, {}),
    watch=(watch, 9, 12, {}), popcorn=(popcorn, 5, 12, {}), sit_clap=(lambda t: clapping(sit(t), t, 6), 2, 24, {}), moved=(moved, 6, 12, {}),
    applaud=(lambda t: clapping(breathing(t), t, 6), 2, 24, {}), pose=(pose, 4.2, 15, {}), speech=(speech, 8, 12, {}), arcade=(arcade, 4.5, 20, {}),
    photograph=(photograph, 5, 10, {}), spin_records=(spin_records, 4, 20, {}), groove=(groove, 2, 20, {}), disco=(disco, 2, 20, {}),
    cheer=(cheer, 2, 20, {}), browse=(browse, 7, 8, {}), lean=(lean, 8, 6, {}),
    hand_over=(lambda t: through(holding(t), t, .25, .6), 2.4, 15, {}), lift_prize=(lift_prize, 4.5, 15, {}), show_prize=(show_prize, 4, 10, {}),
    hold_hands=(hold_hands, 4, 10, {}), vow=(vow, 3, 15, {}), give_ring=(lambda t: ring(t, True), 4, 12, {}), take_ring=(lambda t: ring(t, False), 4, 12, {}),
    wedding_kiss=(lambda t: wedding_kiss(t, False), 5, 12, {}), wedding_kiss_heel=(lambda t: wedding_kiss(t, True), 5, 12, {}),
    greet_right=(lambda t: greet_guests(t, 1), 3, 15, {}), greet_left=(lambda t: greet_guests(t, -1), 3, 15, {}))

if __name__ == '__main__':
    record(HERE.parents[1] / 'assets/people/outings.glb', OUTINGS)
