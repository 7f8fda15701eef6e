"""Playing games and talking to a camera. Of two who play together, the guest is at the host's right."""
from acts import arm, breathing, further_back, game, handheld, read
from clips import V, ease, hump, mix, sit, swing, typing


def with_pad(p, t, high=0., ahead=0., steer=0.):
    for side, l in p.sides():
        l.held = 0
        arm(l, (-.050, -.195 - ahead, -.200 + high + .03 * steer * side + .006 * swing(t, 11, .3 * side)), (1, .5, -.7), (-.4, -1, .15), (-.7, 0, -.4))
    return p


def on_pouf(t):
    """Sprawls and steers with the whole body; when it gets tight, shoots forward."""
    tight, a = ease(t, .48, .55) - ease(t, .80, .92), swing(t, 2)
    p = sit(t)
    p.hips, p.spine, p.chest = V(-9 + 12 * tight, 0, 0), V(-4 + 14 * tight, 6 * a, 0), V(1 + 8 * tight, 7 * a, 3 * a)
    p.head = V(10 - 30 * tight, 5 * a, 0)
    for side, l in p.sides():
        l.ankle, l.pitch = V(.11, -.37 + .13 * tight, .085), (22 + 10 * swing(t, 6, .25 * side)) * (1 - tight)
    return further_back(with_pad(p, t, .07 * tight, .02 * tight, a))


def side_by_side(t, towards):
    """Plays, nudges the other one and looks over. `towards`: 1 if the other sits at the left."""
    t = (t + (.5 if towards > 0 else 0)) % 1
    nudge, shoved, won = hump(t, .08, .24), hump(t, .62, .76), hump(t, .26, .48)
    p = game(t)
    lean = towards * (11 * nudge - 8 * shoved)
    p.spine, p.chest = p.spine + (-6 * won, lean, 0), p.chest + (-6 * won, lean * .6, 8 * towards * nudge)
    p.head = p.head + (-6 * won, 0, towards * 42 * (hump(t, .04, .30) + hump(t, .64, .86)))
    return with_pad(p, t, .13 * won, .02 * won, swing(t, 3))


def handheld_with(t, towards):
    """Peeks at the other one's screen, and turns its own away."""
    t = (t + (.5 if towards > 0 else 0)) % 1
    peek, hide = hump(t, .05, .40), hump(t, .58, .90)
    p = handheld(2 * t)
    p.spine, p.chest = p.spine + (0, towards * 7 * peek, 0), p.chest + (0, towards * 6 * peek, -towards * 22 * hide)
    p.head = p.head + (0, towards * 8 * peek, towards * (40 * peek + 18 * hide))
    return p


def headphones(t):
    """The right hand fetches them from beside the keyboard; both put them on. Backwards, it takes them off."""
    fetch, wear = hump(t, 0, .60), hump(t, .36, 1)
    p = typing(0)
    p.put(held=0, wrist=(-.05, -.22, -.20))
    p.chest, p.head = p.chest + (9 * fetch, -10 * fetch, -16 * fetch), p.head + (0, 0, -22 * fetch)
    away, ears, rest = sit(0), sit(0), mix(p, p, 0)
    arm(away.right, (.155, -.300, -.115), (1, .3, -.8), (.25, -1, -.1), (-.8, 0, -.5))
    arm(away.left, (-.05, -.22, -.20))
    for _, l in ears.sides():
        arm(l, (.030, -.050, .150), (1, .1, -.3), (-.15, .1, 1), (-1, .1, 0), 6)
    for limbs, a, e, r in ((p.left, away.left, ears.left, rest.left), (p.right, away.right, ears.right, rest.right)):
        a.held = e.held = 0
        for name in ('wrist', 'elbow', 'fingers', 'palm'):
            value = getattr(r, name)
            value = value + (getattr(a, name) - value) * fetch
            setattr(limbs, name, value + (getattr(e, name) - value) * wear)
    return p


def tablet(t):
    """Holds it in the left hand; the right one taps, and swipes far."""
    p = read(0)
    p.head, p.chest = V(19 + 2 * swing(t, 4), 4 * swing(t), 3 * swing(t, 2)), V(4, 2 * swing(t), 0)
    swipe = hump(t, .20, .34) + hump(t, .70, .84)
    tap = max(0, swing(t, 12)) * (1 - swipe)
    arm(p.right, (-.085 + .12 * swipe + .015 * swing(t, 3), -.165 - .015 * tap, -.075 - .02 * tap + .03 * swipe), (1, .3, -.5), (-.45, -.85, -.25), (-.2, -.2, -1))
    return p


def tablet_with(t, towards):
    """Shows its score to the other one."""
    show = hump((t + (.5 if towards > 0 else 0)) % 1, .05, .45)
    p = tablet(t)
    p.spine, p.chest, p.head = p.spine + (0, 0, towards * 12 * show), p.chest + (-4 * show, 0, towards * 14 * show), p.head + (-18 * show, 0, towards * 22 * show)
    p.left.wrist = p.left.wrist + (0, -.02 * show, .06 * show)
    return p


def unbox(t):
    """Holds the box up to the webcam, turns it, and points."""
    p = sit(t)
    point = hump(t, .15, .50) + hump(t, .62, .92)
    p.spine, p.chest, p.head = V(3, 0, 0), V(2, 3 * swing(t), 0), V(-3, 7 * swing(t), 16 * point)
    p.left.held = p.right.held = 0
    arm(p.left, (.06, -.20, -.03 + .015 * swing(t, 2)), (.8, .3, -1), (.1 * swing(t, 2), -.25, 1), (-.8, -.5, 0))
    arm(p.right, (-.02 - .08 * point, -.20, -.19 + .13 * point + .01 * swing(t, 10) * point), (1, .3, -.7), (-.3 - .6 * point, -.8, .4 * point), (-.3, 0, -1))
    return p


def tell(p, t, hand=None):
    """Hands that talk along."""
    for side, l in p.sides():
        if hand in (None, side):
            wide = hump(t, .25, .50) + hump((t + .12 * side) % 1, .62, .90)
            l.held = 0
            arm(l, (.02 + .13 * wide, -.17 - .02 * wide, -.20 + .11 * wide + .014 * swing(t, 7, .2 * side)), (.7, .6, -1), (.5 * wide, -1, .45), (-.5, 0, 1))
    return p


def vlog(t):
    """Waves hello, and tells of the day."""
    p = tell(breathing(t, (-2 + 3 * swing(t, 7), 6 * swing(t, 2), 0), (1, 3 * swing(t, 2, .1), 5 * swing(t))), t)
    hello = tell(breathing(t, (-3, -7, 0)), t, 1)
    arm(hello.right, (.17 + .04 * swing(t, 20), -.10, .11), (.8, .2, -1), (.45 * swing(t, 20), -.1, 1), (0, -1, 0))
    return mix(p, hello, ease(t, 0, .05) - ease(t, .17, .24))


def asks(t):
    """Seated: a question into the microphone, which then goes over to the guest."""
    over = ease(t, .40, .48) - ease(t, .90, .98)
    p = sit(t)
    p.spine, p.head = V(2 + 8 * over, 0, 0), V(-2 + 4 * swing(t, 6) * over, 5 * swing(t), 0)
    p.right.held = 0
    arm(p.right, (-.09 + .07 * over, -.14 - .16 * over, -.06 - .02 * over), (1, .3, -1), (-.3, -.5 - .4 * over, .8), (-1, 0, 0))
    return p


def answers(t):
    return mix(sit(t), tell(sit(t), (2 * t) % 1), ease(t, .45, .52) - ease(t, .92, 1))


def ponder(t):
    """Before the screen, the chin in one hand."""
    p = sit(t)
    p.spine, p.head = V(7, 0, 0), V(-8, -8 + 3 * swing(t), 8 * swing(t))
    p.right.held = 0
    arm(p.right, (-.10, -.13, .01 + .004 * swing(t, 6)), (.4, -.3, -1), (-.3, .1, 1), (-.3, 1, 0))
    return p


def drooping(t, low):
    """At the keyboard: the head sinks, and starts up again."""
    sunk = ease(t, .05, .80) - ease(t, .82, .88)
    p = mix(typing(t), typing(0), low)
    p.spine, p.head = p.spine + (5 + 7 * low * sunk, 0, 0), V(4 + (12 + 24 * low) * sunk, 9 * low * sunk, 0)
    return p


# ---------------------------------------------------------------- for the pictures of videos

def amazed(t):
    p = breathing(0, (-3, -6, 6), (2, 0, 0))
    for _, l in p.sides():
        arm(l, (.14, -.12, .03), (.3, .1, -1), (.45, -.1, 1), (0, -1, -.1))
    return p


def look_there(t):
    p = breathing(0, (-2, -9, -4), (0, -3, 8))
    arm(p.left, (.17, -.13, .0), (.3, .2, -1), (.9, -.3, .6), (-.3, -.3, 1))
    arm(p.right, (-.13, -.17, -.10), (1, 0, -.8), (-.9, -.3, .5), (0, 0, 1))
    return p


def triumph(t):
    p = breathing(0, (-7, 8, 5), (-4, 3, 0))
    for side, l in p.sides():
        arm(l, (.16, -.09, .15 + .04 * side), (1, .1, -.8), (.1, -.1, 1), (-.3, -1, 0), 6)
    return p


GAMING = dict(
    headphones_on=(headphones, 1.4, 20, {}), headphones_off=(lambda t: headphones(1 - t), 1.1, 20, {}),
    on_pouf=(on_pouf, 7, 12, {}), tablet=(tablet, 6, 20, {}), unbox=(unbox, 7, 12, {}), vlog=(vlog, 10, 15, {}),
    pad_host=(lambda t: side_by_side(t, -1), 8, 12, {}), pad_guest=(lambda t: side_by_side(t, 1), 8, 12, {}),
    pouf_host=(lambda t: further_back(side_by_side(t, -1)), 7, 12, {}), pouf_guest=(lambda t: further_back(side_by_side(t, 1)), 7, 12, {}),
    handheld_host=(lambda t: handheld_with(t, -1), 8, 12, {}), handheld_guest=(lambda t: handheld_with(t, 1), 8, 12, {}),
    tablet_host=(lambda t: tablet_with(t, -1), 7, 15, {}), tablet_guest=(lambda t: tablet_with(t, 1), 7, 15, {}),
    sits_and_asks=(asks, 8, 10, {}), sits_and_answers=(answers, 8, 12, {}), ponder_at_desk=(ponder, 6, 10, {}),
    type_tired=(lambda t: drooping(t, .3), 7, 12, {}), type_sleepy=(lambda t: drooping(t, 1), 5, 12, {}),
    thumbnail_wow=(amazed, 1, 1, {}), thumbnail_look=(look_there, 1, 1, {}), thumbnail_yes=(triumph, 1, 1, {}))
