"""Fashion: showing clothes to a camera, and the work at each workbench. What the hands hold hangs on them in the game."""
from acts import arm, breathing
from clips import V, ease, hump, idle, mix, sit, swing
from gestures import reach
from measures import DESK


def on_hip(limbs):
    arm(limbs, (.090, .012, -.225), (1, .6, 0), (-.7, -.6, -.3), (-.6, .4, -.1))


def flourish(t):
    """Once round on the toes with open arms; what one wears changes on the way. Then one hand goes up: there!"""
    spin, up, there = ease(t, .05, .52), ease(t, .03, .18) - ease(t, .46, .60), ease(t, .54, .66) - ease(t, .88, 1)
    p = idle(0)
    p.about = 360 * spin
    p.move, p.head, p.chest = p.move + (.020 * there, 0, .030 * up), V(1 - 9 * up - 5 * there, 7 * there, 0), V(-2 - 5 * up - 4 * there, 0, 0)
    p.hips = V(0, 7 * there, 0)
    for side, l in p.sides():
        arm(l, V(.060, -.020, -.335) + V(.150, -.040, .330) * up, (1, .4, -.3), (.8 * up, -.25 - .2 * up, -1 + 1.25 * up), (-1 + up, .1 - .5 * up, .8 * up), 6 * up)
        l.ankle, l.pitch = l.ankle + V(-.012, 0, .040) * up, -26 * up
        l.toes = -20 * up
    proud = idle(0)
    on_hip(proud.left)
    arm(proud.right, (.130, -.100, .235), (1, .3, -.3), (.5, -.3, 1), (-.2, -.9, .3), 9)
    p.left, p.right = mix(p.left, proud.left, there), mix(p.right, proud.right, there)
    return p


def show_off(t):
    """To one side, to the other, a look over the shoulder, and the collar put right."""
    left, right, back, collar = hump(t, .02, .30), hump(t, .26, .52), hump(t, .50, .80), hump(t, .78, 1)
    p = breathing(t, (-2, 6 * (left - right), -24 * left + 24 * right - 50 * back), (0, 0, 0))
    p.about = 38 * left - 38 * right + 128 * back
    p.hips, p.move = V(0, 7 * (left - right), 0), p.move + (.020 * (left - right), 0, -.006)
    on_hip(p.left)
    on_hip(p.right)
    rest = idle(0)
    p.left = mix(rest.left, p.left, max(left, back))
    p.right = mix(rest.right, p.right, max(right, back))
    for side, l in p.sides():
        l.wrist = l.wrist + (V(-.075, -.115, -.020) - l.wrist) * collar
        l.elbow, l.fingers, l.palm = l.elbow + (V(1, .3, -.5) - l.elbow) * collar, l.fingers + (V(-.6, -.3, .8) - l.fingers) * collar, l.palm + (V(-.3, 1, .2) - l.palm) * collar
        l.ankle = l.ankle + V(0, 0, .035 * max(0, swing(t, 4, .25 + .25 * side)) * (left + right + back > .2))
    return p


def admire(t):
    """Of two: looks the other one up and down, points, and claps. The other one is at the right."""
    look, point, joy = hump(t, 0, .40), hump(t, .30, .66), hump(t, .62, 1)
    p = breathing(t, (12 * look - 6 * joy + 5 * swing(t, 2) * look, 4, -34), (3 * point, 0, -12))
    arm(p.left, (.030, -.130, .060), (.9, .4, -.7), (-.3, -.2, 1), (-.7, .6, .1))           # chin in the hand
    p.left = mix(idle(0).left, p.left, look)
    arm(p.right, (.100, -.210, -.110 + .012 * swing(t, 6)), (.8, .6, -1), (.5, -.9, .1), (-.3, .1, .9))
    p.right = mix(idle(0).right, p.right, point)
    clap = .045 * max(0, swing(t, 9))
    for side, l in p.sides():
        l.wrist = l.wrist + (V(-.075 + clap, -.190, -.060) - l.wrist) * joy
        l.fingers, l.palm = l.fingers + (V(-.2, -.6, .8) - l.fingers) * joy, l.palm + (V(-1, 0, 0) - l.palm) * joy
    p.move = p.move + (0, 0, .012 * abs(swing(t, 4)) * joy)
    return p


# ---------------------------------------------------------------- at the workbenches

def sew(t):
    """Both hands lead the cloth under the needle, a foot drives; then the thread is bitten off."""
    run, bite = 1 - hump(t, .66, .98), hump(t, .70, .94)
    feed = (t * 3 % 1) * run
    p = breathing(t, (2, 3 * swing(t, 2), 4), (14, 0, 0))
    p.hips, p.move = V(27, 0, 5), V(.03, .015, -.075 + .004 * swing(t, 12) * run)
    for side, out in ('left', .185), ('right', -.040):
        reach(p, side, 1, (out + .006 * swing(t, 18, .25 * out) * run, -.340 - .045 * feed, DESK + .085), elbow=(1, .5, .2), fingers=(-.15, -1, -.10), palm=(0, 0, -1))
    done = breathing(t, (6, 0, 9), (4, 0, 0))
    done.hips, done.move = V(8, 0, 0), V(.01, .02, -.035)
    arm(done.left, (-.025, -.215, -.105), (1, .5, -.5), (-.25, -1, -.20), (0, 0, -1))
    arm(done.right, (-.070, -.175, .040), (1, .5, -.5), (-.6, .1, .8), (-.2, 1, 0))
    p = mix(p, done, bite)
    p.right.ankle, p.right.pitch = p.right.ankle + V(0, -.06, .012 + .012 * swing(t, 12) * run), 10 * swing(t, 12) * run
    return p


def dye(t):
    """Stirs a tub with a long paddle, round and round, and sniffs at it."""
    sniff = hump(t, .68, .96)
    x, y = swing(t, 4), swing(t, 4, .25)
    p = breathing(t, (12 + 10 * sniff, 0, 5 * x * (1 - sniff)), (13 + 8 * sniff, 0, 5 * x * (1 - sniff)))
    p.hips, p.move = V(27 + 4 * sniff, 3 * x, 0), V(.014 * x, .005, -.060 - .020 * sniff)
    p.right.ankle, p.left.ankle = p.right.ankle + V(.03, .05, 0), p.left.ankle + V(.03, -.04, 0)
    for side, l in p.sides():
        high = .075 if side > 0 else 0
        arm(l, (-.062 + .050 * x * side * (1 - sniff), -.265 + .035 * y * (1 - sniff), -.175 + high), (1, .5, -.4), (-.2, -.45, -1), (-1, .3, 0))
    return p


def powder(t):
    """A box of powder in the left hand, a brush in the right one: dab, cheek, dab, other cheek, and a kiss for the mirror."""
    dip, one, two, kiss = hump(t, .0, .16) + hump(t, .36, .52), hump(t, .12, .40), hump(t, .48, .76), hump(t, .76, 1)
    p = breathing(t, (-1 + 6 * dip - 7 * kiss, 11 * (one - two), 12 * (two - one)), (3 + 5 * kiss, 0, 0))
    p.hips, p.move = V(4 + 7 * kiss, 0, 0), V(0, .01, -.014)
    arm(p.left, (-.030, -.160, -.075), (.9, .5, -1), (-.45, -.85, .10), (0, -.1, 1))
    dab = .010 * swing(t, 22)
    up = max(one, two)
    arm(p.right, (-.070 + dab, -.165 - .010 * dip, -.045), (1, .3, -.5), (-.55, -.4, .6), (-.6, .5, -.2))
    p.right.wrist = p.right.wrist + V(.062 * one - .030 * two, .020, .195) * up
    p.right.elbow = p.right.elbow + V(0, 0, .4 * up)
    p.right.wrist = p.right.wrist + V(.05, -.03, -.02) * kiss
    return p


def do_hair(t):
    """From the top to the tips, on both sides; the other hand pats it into place."""
    stroke, far = (t * 4) % 1, ease(t, .44, .54) - ease(t, .94, 1)
    down = ease(stroke, .15, .85) * (1 - ease(stroke, .85, 1))
    p = breathing(t, (3, 13 * (1 - 2 * far), -14 * (1 - 2 * far)), (0, 0, 0))
    p.hips = V(0, 4 * (1 - 2 * far), 0)
    arm(p.right, (.055 - .030 * far, .020 - .010 * down, .300 - .090 * down), (1, .1, .5 - .5 * down), (-.8, .1, .6 - .7 * down), (-.5, .5, -.6), 8)
    arm(p.left, (.030, .010 - .020 * down, .235 - .070 * down + .010 * swing(t, 8)), (1, .1, .2), (-.7, .1, .7), (-.8, .1, -.5), 8)
    return p


def in_the_chair(t):
    """The same, by somebody who sits."""
    p, legs = do_hair(t), sit(t)
    p.move, p.hips = legs.move, legs.hips
    for limbs, seated in ((p.left, legs.left), (p.right, legs.right)):
        limbs.ankle, limbs.knee, limbs.yaw = seated.ankle, seated.knee, seated.yaw
    return p


FASHION = dict(
    flourish=(flourish, 3, 25, {}), show_off=(show_off, 9, 15, {}), admire=(admire, 7, 20, {}),
    sew=(sew, 6, 25, {}), dye=(dye, 6, 20, {}), powder=(powder, 6, 25, {}), do_hair=(do_hair, 5, 20, {}), in_the_chair=(in_the_chair, 5, 20, {}))
