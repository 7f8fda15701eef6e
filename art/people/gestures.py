"""Small things that bodies do, for movements to be made of. Each changes a pose, by a part from 0 to 1."""
from copy import deepcopy

from clips import V, at, ease, hump, idle, mix

APART = .6            # metres between two who do something together
BETWEEN = -APART / 2  # where their hands meet


def span(t, begin, full, until, end):
    """0, up to 1 from `begin` to `full`, and down again from `until` to `end`."""
    return ease(t, begin, full) - ease(t, until, end)


def hand(p, side, part, wrist, elbow=(.8, .5, -1), fingers=(0, -1, 0), palm=(-1, 0, 0), shrug=0, held=0):
    """Moves a hand that part of the way. `wrist` is seen from the shoulder."""
    now = getattr(p, side)
    there = deepcopy(now)
    there.wrist, there.elbow, there.fingers, there.palm, there.shrug, there.held = V(*wrist), V(*elbow), V(*fingers), V(*palm), shrug, held
    setattr(p, side, mix(now, there, part))
    return p


def reach(p, side, part, place, **how):
    """To a place in the room (x outwards on the hand's own side), whatever the trunk does: so two hands meet."""
    return hand(p, side, part, at(*place), held=1, **how)


def both(gesture, p, *a, **how):
    return gesture(gesture(p, 'left', *a, **how), 'right', *a, **how)


def lean(p, part, hips=(0, 0, 0), chest=(0, 0, 0), head=(0, 0, 0), move=(0, 0, 0)):
    """Degrees: ahead, to the left, turned to the left."""
    p.hips, p.chest, p.head, p.move = p.hips + V(*hips) * part, p.chest + V(*chest) * part, p.head + V(*head) * part, p.move + V(*move) * part
    return p


def step(p, part, ahead, aside=0):
    """One foot after the other, and the hips between them."""
    way = V(aside, -ahead, 0)
    p.move = p.move + way * ease(part) - (0, 0, .014 * hump(part, 0, 1))
    for (side, l), (a, b) in zip(p.sides(), ((0, .6), (.4, 1))):
        l.ankle = l.ankle + way * V(side, 1, 1) * ease(part, a, b) + (0, 0, .035 * hump(part, a, b))
    return p


def hop(p, part, high=.07):
    p.move = p.move + (0, 0, high * part)
    for _, l in p.sides():
        l.ankle, l.pitch, l.toes = l.ankle + (0, 0, high * part), l.pitch - 30 * part, l.toes - 30 * part
    return p


def heel_up(p, part):
    p.right.ankle, p.right.pitch, p.right.toes = p.right.ankle + V(0, .17, .15) * part, -70 * part, -70 * part
    return p


def on_hip(p, side, part):
    return hand(p, side, part, (.075, .010, -.235), (1, .6, 0), (-.7, -.6, -.3), (-.6, .4, -.1))


def on_heart(p, side, part):
    return hand(p, side, part, (-.045, -.140, -.110), (.9, .3, -.7), (-1, 0, .4), (0, 1, 0))


def on_cheek(p, side, part):
    return hand(p, side, part, (.030, -.120, .060), (.8, -.2, -1), (.15, .05, 1), (-1, .4, 0), 5)


def behind_back(p, side, part):
    return hand(p, side, part, (-.030, .150, -.270), (1, .7, 0), (-1, .2, -.5), (0, 1, 0))


def behind_head(p, side, part, rub=0):
    return hand(p, side, part, (.045 + .012 * rub, .110, .170), (1, -.2, .2), (-.7, .4, .6), (-.4, -1, 0), 9)


def open_palm(p, side, part, beat=0):
    """As one explains."""
    return hand(p, side, part, (.115, -.160, -.140 + .03 * beat), (.45, .75, -1), (.45, -1, .4 + .3 * beat), (-.45, .1, .8), 3)


def palm_out(p, side, part, wave=0):
    """Stop, or no thank you."""
    return hand(p, side, part, (.045 + .03 * wave, -.160, -.060), (.9, .6, -1), (.15 + .3 * wave, -.2, 1), (0, -1, .1), 4)


def shrug(p, part):
    return both(hand, lean(p, part, head=(-3, 9, 0)), part, (.150, -.110, -.130), (.3, .7, -1), (.9, -.6, .25), (0, 0, 1), 13)


def arms_crossed(p, part):
    hand(p, 'left', part, (-.125, -.150, -.150), (1, -.5, -.7), (-1, .35, .1), (0, 1, 0), 2)
    return hand(p, 'right', part, (-.125, -.125, -.195), (1, -.4, -.7), (-1, .35, .2), (0, 1, 0), 2)


def slump(p, part):
    lean(p, part, chest=(11, 0, 0), head=(19, 4, 0), move=(0, .01, -.015))
    for _, l in p.sides():
        l.shrug -= 6 * part
    return p


def rest():
    return idle(0)
