"""What Mom, the guard and the archer do, and what the player does meanwhile."""
from clips import V, ease, hump, idle, swing
from gestures import (BETWEEN, arms_crossed, behind_back, behind_head, both, hand, hop, lean, on_heart, on_hip, open_palm, palm_out, reach, rest, span, step)
from together import pair


# ---------------------------------------------------------------- Mom

def nag(t):
    """A loop: the finger wags, the foot taps."""
    p = on_hip(lean(idle(t), 1, chest=(0, 0, 4), head=(2, -6, 5 * swing(t, 2))), 'left', 1)
    wag = swing(t, 5)
    p.right.pitch = p.right.toes = 18 * max(0, swing(t, 4))
    return hand(p, 'right', 1, (.075 + .025 * wag, -.150, .010), (.7, .6, -1), (.35 * wag, -.2, 1), (-.6, -.8, 0), 5)


def pinch_cheek(t):
    p = both(hand, rest(), span(t, 0, .10, .28, .38), (-.070 + .035 * max(0, swing(t, 11)), -.190, -.090), (1, .2, -.7), (-.2, -.6, 1), (-1, 0, 0), 3)  # claps
    near = span(t, .32, .48, .80, .98)
    lean(step(p, near, .10), near, chest=(0, 0, 10), head=(-3, 9, -8))
    return reach(on_heart(p, 'left', near), 'right', span(t, .38, .52, .78, .94), (.175 + .012 * swing(t, 11), -.425, 1.200), fingers=(0, -.7, 1), palm=(-1, 0, 0), shrug=9)


def be_proud(t):
    p = both(on_hip, lean(rest(), span(t, .04, .18, .36, .5), chest=(-7, 0, 0), head=(-7, 0, 0)), span(t, .04, .18, .40, .54))
    return behind_head(lean(p, span(t, .48, .56, .76, .88), head=(0, 4 * swing(t, 11), 0)), 'right', span(t, .52, .66, .86, 1), swing(t, 10))


def pay(t):
    """From the purse in her left hand into an open palm."""
    p = hand(lean(rest(), span(t, .06, .2, .80, .96), head=(14, 0, 0)), 'left', span(t, 0, .16, .84, 1), (-.010, -.190, -.150), fingers=(-.4, -1, 0))
    hand(p, 'right', span(t, .10, .24, .38, .52), (-.140, -.160, -.130 + .02 * swing(t, 9)), (1, 0, -.4), (-.6, -.3, -1), (0, .6, -.6))
    return reach(p, 'right', span(t, .40, .56, .68, .86), (.06, BETWEEN + .055, .985), fingers=(0, -1, -.3), palm=(0, 0, -1))


def be_paid(t):
    p = reach(lean(rest(), span(t, .2, .36, .66, .78), head=(15, 0, 0)), 'left', span(t, .22, .40, .68, .82), (.06, BETWEEN + .055, .925), palm=(0, 0, 1))
    return hop(behind_back(p, 'right', span(t, .05, .2, .8, 1)), hump(t, .74, .90), .05)


def introduce(t):
    p = palm_out(rest(), 'right', span(t, 0, .12, .30, .42), swing(t, 9))
    return lean(on_heart(open_palm(p, 'left', span(t, .58, .70, .86, 1)), 'right', span(t, .34, .46, .62, .76)), span(t, 0, .2, .8, 1), head=(0, 8, 0))


def greet_back(t):
    return lean(palm_out(rest(), 'left', span(t, .14, .26, .44, .58), swing(t, 9)), span(t, .5, .6, .8, .95), head=(8 * max(0, swing(t, 6)), 0, 0))


def hold_monitor(p, part):
    """It stands on the left hand; the right one keeps it from tipping."""
    hand(p, 'left', part, (-.060, -.250, -.235), (1, .3, -.5), (-.6, -1, 0), (0, 0, 1))
    return hand(p, 'right', part, (.110, -.270, -.130), (1, .5, -.8), (.1, -1, .2), (-1, 0, 0))


def carry_monitor(t):
    return hold_monitor(lean(idle(t), 1, chest=(-4, 0, 0)), 1)


def take_monitor(t):
    """Bends over the desk; she has it at half time."""
    over = span(t, .05, .42, .55, .90)
    p = lean(hold_monitor(rest(), ease(t, .05, .35)), over, hips=(24, 0, 0), chest=(10, 0, 0), head=(-22, 0, 0), move=(0, -.03, -.02))
    for _, l in p.sides():
        l.wrist = l.wrist + V(0, -.10, .11) * over
    return lean(p, ease(t, .6, 1), chest=(-4, 0, 0))


# ---------------------------------------------------------------- the guard

def stand_guard(t):
    p = lean(arms_crossed(idle(t), 1), 1, chest=(-3, 0, 0), head=(-3, 0, 26 * (span(t, .10, .18, .34, .42) - span(t, .56, .64, .82, .90))))
    for _, l in p.sides():
        l.ankle = l.ankle + V(.045, 0, 0)
    return p


def bar_the_way(t):
    on = span(t, 0, .18, .82, 1)
    p = hand(on_hip(stand_guard(0), 'left', on), 'right', on, (.020, -.315, .010), (.6, .3, -1), (0, -.15, 1), (0, -1, 0), 5)
    return lean(p, span(t, .2, .3, .7, .8), head=(2, 0, 14 * swing(t, 4)))


def wave_through(t):
    on = span(t, 0, .22, .80, 1)
    p = lean(on_heart(stand_guard(0), 'left', on), on, hips=(8, 0, -10), chest=(8, 0, -12), head=(4, 0, 16))
    return hand(p, 'right', on, (.130 + .15 * ease(t, .2, .55), -.230 + .16 * ease(t, .2, .55), -.150), (.3, .7, -1), (1, -.6, 0), (0, -.4, 1))


# ---------------------------------------------------------------- the archer

def shoot(t):
    """Side on, the bow in the left hand; lets go at 0.6."""
    aim, pull = span(t, 0, .20, .82, 1), ease(t, .22, .48)
    p = lean(rest(), aim, hips=(0, 0, -22), chest=(-2, 0, -30), head=(0, -5, 48))
    p.left.ankle, p.right.ankle = p.left.ankle + V(0, -.10, 0) * aim, p.right.ankle + V(0, .10, 0) * aim
    reach(p, 'left', aim, (.04, -.410, 1.110 + .004 * swing(t, 22) * span(t, .44, .5, .58, .6)), fingers=(0, -1, 0), palm=(-1, 0, 0))
    loosed = ease(t, .60, .63)
    return reach(p, 'right', aim, (.10 + .07 * pull + .08 * loosed, -.200 + .14 * pull + .12 * loosed, 1.090), elbow=(.6, 1, .1), fingers=(-.6, -1, 0), palm=(-1, .5, 0))


def vault(t):
    """Over a window sill: the game moves the person meanwhile."""
    p = lean(rest(), hump(t, 0, .36) + hump(t, .68, 1), hips=(18, 0, 0), move=(0, .03, -.13))
    air = hump(t, .24, .78)
    for _, l in p.sides():
        l.ankle = l.ankle + V(.02, -.10, .22) * air
    return hop(both(hand, p, air, (.280, -.040, .060), fingers=(1, 0, .3), palm=(0, 0, -1)), air, .30)


VISITORS = {
    'nag': (nag, 2.6, 20, {}), **pair('praise', pinch_cheek, be_proud, 4.4), **pair('allowance', pay, be_paid), **pair('introduction', introduce, greet_back),
    'take_monitor': (take_monitor, 2.4, 15, {}), 'carry_monitor': (carry_monitor, 5, 8, {}), 'give_monitor': (lambda t: take_monitor(1 - t), 2.4, 15, {}),
    'stand_guard': (stand_guard, 10, 8, {}), 'bar_the_way': (bar_the_way, 2.8, 15, {}), 'wave_through': (wave_through, 2.8, 15, {}),
    'shoot': (shoot, 3, 20, {}), 'vault': (vault, 1.4, 20, {})}
