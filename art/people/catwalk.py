"""On the catwalk: two ways to walk it, and how it ends. Makes assets/people/catwalk.glb and catwalk_woman.glb:

    python3 art/people/catwalk.py
"""
import sys
from math import cos, tau
from pathlib import Path

HERE = Path(__file__).resolve().parent
sys.path[:0] = [str(HERE), str(HERE.parent / 'common')]

from acts import arm, breathing
from clips import CYCLE_WAY, V, hump, record, swing, walk
from outings import free_arm, in_turn, on_hip

SECONDS = .84   # for two steps


def strut(t):
    """Long steps on one line, shoulders back, eyes on the last row."""
    p, a = walk(t), swing(t, 1, -.25)
    p.hips, p.spine = V(1, 3 * swing(t, 1, .02), -9 * a), V(-2, 0, 5 * a)
    p.chest, p.head = V(-6, 0, 11 * a), V(0, 0, -7 * a)
    for side, l in p.sides():
        l.ankle, l.yaw = l.ankle * V(.45, 1, 1), 3
        b = -a * side
        l.wrist = V(.085 - .02 * b, -.030 - .16 * b, -.310 + .030 * b * b)
        l.elbow, l.fingers, l.palm = V(.8, 1, -.2), V(-.10, -.35 - .45 * b, -1), V(-1, .15, .1)
    return p


def sway(t):
    """The same line, with a hand on the hip, which goes its own way."""
    p, a, roll = strut(t), swing(t, 1, -.25), swing(t, 1, .02)
    p.hips, p.spine = V(1, 9 * roll, -12 * a), V(-2, -7 * roll, 6 * a)
    p.chest, p.move = V(-6, -3 * roll, 12 * a), p.move + (-.022 * roll, 0, -.004 * cos(2 * tau * t))
    for _, l in p.sides():
        l.ankle = l.ankle * V(.3, 1, 1)
    on_hip(p.left)
    return p


def stands(t):
    """At the end of the runway, until the hall has made up its mind."""
    p = breathing(t, (-6, 5, -8 + 6 * swing(t)), (-5, -4, 8))
    p.hips, p.move = V(0, 7, 8), V(.035, 0, -.018)
    on_hip(p.left)
    p.right.ankle = p.right.ankle + V(.05, -.05, 0)
    return p


def triumph(t):
    """An arm to the ceiling, both arms for everybody, a kiss to the last row."""
    high, open_, kiss = breathing(t, (-12, -6, -10), (-9, -5, 14)), breathing(t, (-9, 0, 6), (-8, 0, 0)), breathing(t, (-4, 8, 10), (-4, 5, -8))
    high.hips, high.move = V(0, 10, 14), V(.05, 0, -.026)
    on_hip(high.left)
    arm(high.right, (.120, -.030, .330), (1, .3, 0), (.15, -.1, 1), (0, -1, 0), 12)
    high.right.ankle = high.right.ankle + V(.09, -.03, 0)
    open_.move = V(0, 0, -.022)
    for _, l in open_.sides():
        arm(l, (.290, -.060, .110), (.6, .7, -1), (1, -.2, .6), (0, -.6, 1), 8)
        l.ankle = l.ankle + V(.06, 0, 0)
    kiss.hips, kiss.move = V(0, -7, -8), V(-.035, 0, -.018)
    on_hip(kiss.left)
    out = hump(t, .70, .98)
    arm(kiss.right, V(-.060, -.215, .100) + V(.19, -.09, .06) * out, (1, .4, -.7), (-.4 + .9 * out, -.5, .8), (-.3, -.2 + .9 * out, 1), 5)
    return in_turn(t, high, open_, kiss)


def content(t):
    """A hand on the hip, a nod, and a small wave. It was all right."""
    nods, waves = breathing(t, (5 * swing(t, 6), 4, 0), (-3, -3, 8)), breathing(t, (-3, 7, -6), (-3, 3, -6))
    nods.hips, nods.move = V(0, 6, 9), V(.035, 0, -.016)
    on_hip(nods.left)
    free_arm(nods.right, (.075, -.060, -.320), (.9, .6, 0), (0, -.3, -1), (-1, .1, 0))
    waves.hips, waves.move = V(0, 4, 4), V(.025, 0, -.014)
    on_hip(waves.left)
    a = swing(t, 8)
    arm(waves.right, (.150 + .03 * a, -.110, .060), (1, .3, -.8), (.1 + .35 * a, -.15, 1), (0, -1, 0), 5)
    return in_turn(t, nods, waves)


def mishap(t):
    """Something came undone: looks down, holds it together with both hands, and shrugs at the first row."""
    looks, shrugs = breathing(t, (27, 6, 0), (15, 0, 5 * swing(t, 5))), breathing(t, (2, -11, 8), (2, 0, 0))
    looks.move = V(0, .01, -.035)
    for side, l in looks.sides():
        arm(l, (-.055, -.195, -.290 + .014 * swing(t, 10, .25 * side)), (1, .4, -.6), (-.6, -.6, -.7), (-.5, .9, 0))
        l.yaw = -4
    for _, l in shrugs.sides():
        arm(l, (.150, -.200, -.090), (.5, .9, -1), (.7, -.8, .3), (0, -.2, 1), 16)
    return in_turn(t, looks, shrugs)


OUT = HERE.parents[1] / 'assets/people'
WALK = SECONDS, 30, dict(speed=CYCLE_WAY / SECONDS)

if __name__ == '__main__':
    record(OUT / 'catwalk.glb', dict(strut=(strut, *WALK), runway_end=(stands, 3, 10, {}), triumph=(triumph, 5.4, 20, {}),
                                     content=(content, 4.4, 20, {}), mishap=(mishap, 4.4, 20, {})))
    record(OUT / 'catwalk_woman.glb', dict(strut=(sway, *WALK)))
