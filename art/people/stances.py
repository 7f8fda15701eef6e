"""How people stand about while they have nothing to do. Each begins and ends at rest."""
from clips import V, idle, swing
from gestures import arms_crossed, behind_back, both, lean, on_hip, span


def weight_on(p, side, part):
    """One hip goes out; the other leg rests."""
    lean(p, part, hips=(0, -5 * side, 7 * side), chest=(0, 7 * side, -4 * side), head=(0, -3 * side, 0), move=(.042 * side, 0, -.008))
    free = p.right if side > 0 else p.left
    free.ankle, free.yaw = free.ankle + V(.035, -.045, .02 * 4 * part * (1 - part)) * part, free.yaw + 18 * part
    return p


def glance(p, t, begin, end, degrees, up=0):
    return lean(p, span(t, begin, begin + .07, end - .07, end), chest=(0, 0, degrees * .25), head=(-up, 0, degrees))


def held(t):
    return span(t, 0, .13, .87, 1)


def hand_on_hip(t):
    return glance(glance(on_hip(weight_on(idle(t), 1, held(t)), 'left', held(t)), t, .16, .46, -34), t, .54, .84, 26, 6)


def fold_arms(t):
    return glance(glance(arms_crossed(weight_on(idle(t), -1, held(t)), held(t)), t, .20, .50, 36), t, .58, .82, -18, -8)


def rock_on_heels(t):
    rock = swing(t, 4) * held(t)
    p = lean(both(behind_back, idle(t), held(t)), 1, move=(0, -.018 * rock, .020 * max(0, rock)))
    for _, l in p.sides():
        l.ankle, l.pitch = l.ankle + V(0, .006, .026) * max(0, rock), -18 * max(0, rock) + 8 * max(0, -rock)
    return glance(glance(p, t, .14, .48, 24, 14), t, .52, .86, -30, 10)


def tap_a_foot(t):
    p = weight_on(idle(t), 1, held(t))
    beat = max(0, swing(t, 12)) * span(t, .16, .2, .78, .82)
    p.right.pitch = p.right.toes = 20 * beat
    return glance(lean(p, beat, head=(4, 0, 0)), t, .40, .76, -38)


STANCES = {f.__name__: (f, 7, 12, {}) for f in (hand_on_hip, fold_arms, rock_on_heels, tap_a_foot)}
