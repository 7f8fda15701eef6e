"""Every movement, as a function from time (0 to 1) to a pose. **Add movements here.**

A pose is a few numbers: how hips and trunk lean, where wrists and ankles are. Poses mix, so a transition is a path
between two of them. The place of a person is the floor below their hips; a seat's spot is where one puts them.
Loops end where they begin, the others begin and end in the poses of their neighbours."""
from dataclasses import dataclass, field, fields
from math import cos, pi, sin, tau

import numpy as np
import skeleton
from figure import INDEX, Figure, turn
from glb import Glb
from measures import BED, DESK, SEAT
from skeleton import PLACES

SHOULDER, ANKLE, HIP = (PLACES[INDEX[n]] for n in ('arm_l', 'foot_l', 'thigh_l'))
SIT = SEAT + .072 - HIP[2]   # how far the hips sink to sit
V = lambda *a: np.array(a, float)


@dataclass
class Limbs:
    """Of one side, given for the left."""
    wrist: np.ndarray = field(default_factory=lambda: V(.060, -.020, -.335))  # from the shoulder
    held: float = 0           # 1: the wrist stays in the room when the trunk moves
    elbow: np.ndarray = field(default_factory=lambda: V(.8, .6, 0))           # where it points
    fingers: np.ndarray = field(default_factory=lambda: V(.05, -.25, -1))
    palm: np.ndarray = field(default_factory=lambda: V(-1, .10, 0))
    shrug: float = 0          # degrees
    ankle: np.ndarray = field(default_factory=lambda: ANKLE + (.004, 0, 0))
    knee: np.ndarray = field(default_factory=lambda: V(.12, -1, 0))
    pitch: float = 0          # toes up
    toes: float = 0
    yaw: float = 8            # toes out


@dataclass
class Pose:
    move: np.ndarray = field(default_factory=lambda: V(0, 0, -.010))
    hips: np.ndarray = field(default_factory=lambda: V(0, 0, 0))  # degrees: ahead, to the left, turn to the left
    spine: np.ndarray = field(default_factory=lambda: V(1, 0, 0))
    chest: np.ndarray = field(default_factory=lambda: V(-2, 0, 0))
    neck: np.ndarray = field(default_factory=lambda: V(0, 0, 0))
    head: np.ndarray = field(default_factory=lambda: V(1, 0, 0))
    about: float = 0   # degrees: all of it turns to the left, while the person's place doesn't
    left: Limbs = field(default_factory=Limbs)
    right: Limbs = field(default_factory=Limbs)

    def sides(self):
        return (1, self.left), (-1, self.right)

    def put(self, **both):
        """Sets numbers of both sides."""
        for _, limbs in self.sides():
            for name, value in both.items():
                setattr(limbs, name, np.asarray(value, float) if np.ndim(value) else value)
        return self

    def figure(self):
        f = Figure(self.move, self.hips)
        f.bend(spine=self.spine, chest=self.chest, neck=self.neck, head=self.head)
        for side, l in self.sides():
            end, flip = '_l' if side > 0 else '_r', V(side, 1, 1)
            f.turns['collar' + end] = turn(y=-l.shrug * side)
            _, shoulder = f.world('arm' + end)
            f.arm(side, l.wrist * flip + shoulder * (1 - l.held) + SHOULDER * flip * l.held, l.elbow, l.fingers, l.palm)
            f.leg(side, l.ankle * flip, l.knee, l.pitch, l.yaw, l.toes)
        f.turns['hips'], f.move = turn(z=self.about) @ f.turns['hips'], turn(z=self.about) @ f.move
        return f


def mix(a, b, t):
    """A pose between two."""
    made = type(a)()
    for f in fields(a):
        x, y = getattr(a, f.name), getattr(b, f.name)
        setattr(made, f.name, mix(x, y, t) if isinstance(x, Limbs) else x + (y - x) * t)
    return made


def ease(t, a=0., b=1.):
    """0 before a, 1 after b, soft between."""
    x = min(max((t - a) / (b - a), 0), 1)
    return x * x * (3 - 2 * x)


def hump(t, a, b):
    """0, up to 1 in the middle between a and b, and down again."""
    return ease(t, a, (a + b) / 2) - ease(t, (a + b) / 2, b)


def swing(t, many=1, late=0.):
    return sin(tau * (many * t - late))


def at(x, y, z):
    """Somewhere in the room, for a wrist that is held."""
    return V(x, y, z) - SHOULDER


# ---------------------------------------------------------------- standing

def idle(t):
    """Breathes, shifts the weight from one leg to the other and back, and looks about."""
    a, b = swing(t), swing(t, 3)
    p = Pose(move=V(.016 * a, .002 * a, -.010 - .004 * a * a + .0015 * b), hips=V(0, 1.8 * a, 2 * a))
    p.spine, p.chest = V(1, -2 * a, -1 * a), V(-2 + 1.1 * b, -1.5 * a, -1 * a)
    p.head = V(1 - .8 * b + 1.5 * swing(t, 2, .1), 2.5 * a, 7 * swing(t, 1, .18) + 2.5 * swing(t, 2, .3))
    for side, l in p.sides():
        l.shrug = .8 * b
        l.wrist = V(.060 + .004 * b, -.020 - .008 * swing(t, 2, .2) * side, -.335 + .002 * b)
    return p


SPEED, CYCLE, STANCE = 1.2, .76, .58   # metres a second, seconds for two steps, part of them that a foot stands
CYCLE_WAY = SPEED * CYCLE
HEEL, BALL = V(0, .034, -.075), V(0, -.077, -.075)  # from the ankle to where a foot touches the floor


def footfall(t, reach=.235):
    """A foot through one cycle, from when its heel touches: ankle (from below the hip) and pitch."""
    rolled = lambda pitch, on: on - turn(x=-pitch) @ on
    pitch = lambda s: 20 * (1 - ease(s, 0, .16)) - 52 * ease(s, .60, 1)

    def standing(s):
        place = V(0, -reach + CYCLE_WAY * STANCE * s, 0)
        return place + rolled(pitch(s), HEEL if s < .4 else BALL)

    s = t / STANCE
    if s <= 1:
        return standing(s), pitch(s)
    s = (t - STANCE) / (1 - STANCE)
    a, b = standing(1), standing(0)
    go = CYCLE_WAY * (1 - STANCE)
    h = lambda p0, p1, m0, m1: p0 * (2 * s ** 3 - 3 * s * s + 1) + m0 * (s ** 3 - 2 * s * s + s) + p1 * (3 * s * s - 2 * s ** 3) + m1 * (s ** 3 - s * s)
    return V(0, h(a[1], b[1], go, go), h(a[2], b[2], .05, -.06) + .035 * sin(pi * s) ** 2), -52 + 72 * ease(s, 0, .85)


def walk(t):
    a = swing(t, 1, -.25)  # 1 when the left heel touches
    p = Pose(move=V(-.012 * swing(t, 1, .02), 0, -.019 - .014 * cos(2 * tau * t - .5)), hips=V(3, 1.5 * swing(t, 1, .02), -7 * a))
    p.spine, p.chest, p.head = V(1, 0, 4 * a), V(1 + cos(2 * tau * t), 0, 9 * a), V(-3 - 1.2 * cos(2 * tau * t - .8), 0, -5 * a)
    for side, l in p.sides():
        u = (t + (0 if side > 0 else .5)) % 1
        ankle, l.pitch = footfall(u)
        l.ankle, l.yaw = ankle + ANKLE * V(.90, 1, 1), 4
        l.toes = l.pitch * (u < STANCE * .4) if u < STANCE else l.pitch * ease(u, STANCE, STANCE + .15)
        b = -a * side  # the arm swings against the leg
        l.wrist = V(.070 - .02 * b, -.045 - .15 * b, -.318 + .030 * b * b + .012 * b)
        l.elbow, l.fingers, l.palm = V(.55, 1, -.2), V(-.08, -.45 - .45 * b, -1), V(-1, .15, .1)
    return p


def turning(t, way):
    """Steps on the spot while the game turns the person by 90 degrees."""
    p = Pose(move=V(.018 * swing(t, 1, .05) * way, 0, -.016 - .006 * cos(2 * tau * t)), hips=V(1, 0, 5 * way))
    p.chest, p.head = V(-1, 0, 6 * way), V(1, 0, 14 * way)
    for side, l in p.sides():
        u = (t + (0 if side == way else .5)) % 1
        s = (u - .6) / .4
        angle = way * (27 - 90 * u if u < .6 else -27 + 54 * ease(s))
        l.ankle = turn(z=angle) @ (l.ankle * (side, 1, 1)) * (side, 1, 1)
        if u > .6:
            l.ankle, l.pitch = l.ankle + (0, 0, .035 * sin(pi * s)), -14 * sin(pi * s)
        l.yaw += angle * side
        l.toes = l.pitch
        l.wrist = V(.075, -.030 + .02 * swing(t, 1, .25) * side, -.328)
    return p


def wave(t):
    """The right hand says hello."""
    up, rest = ease(t, .04, .24) - ease(t, .78, .97), idle(0)
    a = sin(tau * 3.5 * ease(t, .20, .84) ** .9) * up
    hello = mix(idle(0), idle(0), 0)
    hello.chest, hello.head, hello.move = V(-3, 2, 4), V(-2, 7, -4), rest.move + (.012, 0, 0)
    hello.right.wrist, hello.right.elbow = V(.185 + .045 * a, -.075, .185 - .01 * abs(a)), V(1, .3, -.7)
    hello.right.fingers, hello.right.palm = V(.12 + .45 * a, -.12, 1), V(0, -1, -.1)
    hello.right.shrug = 9
    return mix(rest, hello, up)


def talk(t):
    """To somebody, with both hands: an open one, then the other, then both."""
    p = idle(t)
    p.chest, p.head = p.chest + (1.5 * swing(t, 2), 0, 5 * swing(t)), V(1 + 4 * max(0, swing(t, 3, .1)), 5 * swing(t, 1, .2), 5 * swing(t, 1, .05))
    p.move = p.move + (0, 0, -.004 * max(0, swing(t, 2)))
    for side, l in p.sides():
        show = .5 + .5 * swing(t, 1, .0 if side > 0 else .42)
        beat = swing(t, 4, .1 if side > 0 else .35) * (.4 + .6 * show)
        l.wrist = V(.085 + .075 * show, -.175 - .03 * show, -.165 + .085 * show + .020 * beat)
        l.elbow = V(.45, .75, -1)
        l.fingers, l.palm = V(.10 + .40 * show, -1, .15 + .55 * show + .25 * beat), V(-.55, .1, .75)
        l.shrug = 3 * show
    return p


# ---------------------------------------------------------------- sitting

def sit(t):
    b = swing(t, 2)
    p = Pose(move=V(0, 0, SIT), hips=V(-3, 0, 0), spine=V(1, 0, 0), chest=V(3 + b, 0, .8 * swing(t)), head=V(-1 - .7 * b, 2 * swing(t), 6 * swing(t, 1, .15)))
    p.put(ankle=(.088, -.290, .075), knee=(.18, -1, 1), yaw=7, held=1, wrist=at(.098, -.170, SEAT + .188 + .001 * b),
          elbow=(1, .6, -.3), fingers=(-.32, -1, -.06), palm=(.05, .1, -1))
    return p


def typing(t):
    """Hands on a keyboard 29 cm ahead; they walk over the keys, and the right one rests for a moment."""
    p = sit(t)
    p.spine, p.chest, p.head = V(3, 0, 0), V(6 + .6 * swing(t, 2), 0, 1.5 * swing(t)), V(-1 + 2.5 * ease(swing(t, 1, .1), .2, .9), 1.5 * swing(t), 4 * swing(t, 1, .2))
    for side, l in p.sides():
        busy = 1 if side > 0 else 1 - hump(t, .55, .95)
        beat = max(0, swing(t, 13 if side > 0 else 11, .2 * side)) * busy
        l.wrist = at(.082 + .014 * swing(t, 3, .1 * side), -.208 - .006 * swing(t, 2, .3 * side), DESK + .052 + .009 * beat)
        l.elbow, l.fingers, l.palm = V(1, .55, -.5), V(-.20 + .08 * swing(t, 3, .1 * side), -1, -.12 - .20 * beat), V(0, 0, -1)
    return p


def eat(t):
    """The right hand goes from the plate to the mouth; then one chews."""
    p = sit(t)
    p.put(wrist=at(.135, -.190, DESK + .046), elbow=(1, .6, -.5), fingers=(-.45, -1, -.10), palm=(0, 0, -1))
    up, dip = ease(t, .16, .36) - ease(t, .50, .68), hump(t, .86, 1.14) + hump(t, -.14, .14)
    chew = swing(t, 8) * (ease(t, .50, .56) - ease(t, .90, .98))
    p.spine, p.chest = V(2 + 2 * up, 0, 0), V(5 + 2 * up, 0, 0)
    p.head = V(6 - 3 * up + 1.6 * chew, 1.2 * chew, 0)
    r = p.right
    r.wrist = at(.095 - .012 * up, -.205 - .050 * up, DESK + .075 - .022 * dip + .268 * up)
    r.elbow, r.fingers, r.palm = V(.8, .45, -.6 - .3 * up), V(-.45 - .05 * up, -1 + 1.75 * up, -.45 * (1 - up) + .18 * up), V(-.5, 0, -1 + .6 * up)
    return p


def sit_down(t):
    """The feet stay where they are while the game moves the person back to the seat."""
    p = mix(idle(0), sit(0), ease(t, .10, .80))
    lean = hump(t, 0, .98)
    p.hips, p.chest, p.head = p.hips + (24 * lean, 0, 0), p.chest + (8 * lean, 0, 0), p.head - (18 * lean, 0, 0)
    for _, l in p.sides():
        l.ankle = mix_points(idle(0).left.ankle, sit(0).left.ankle, ease(t, *WAY))
        l.wrist = l.wrist + (.03 * lean, -.05 * lean, .05 * lean)
    p.move = p.move + (0, 0, -.012 * hump(t, .72, 1))  # the cushion gives
    return p


def stand_up(t):
    return sit_down(1 - t)


# ---------------------------------------------------------------- lying

def sleep(t):
    """On the back, the head on a pillow behind, one hand on the blanket."""
    b = swing(t) + .15 * swing(t, 2)
    p = Pose(move=V(0, .07, BED + .098 - PLACES[0][2]), hips=V(-90, 0, 0), spine=V(3, 0, 0), chest=V(9 + 1.2 * b, 0, 0), neck=V(8, 0, 0), head=V(7 - .8 * b, 5, 10))
    p.put(held=1, ankle=(.088, -.560, BED + .062), knee=(.25, 0, 1), pitch=72, toes=70, yaw=16,
          wrist=at(.225, .190, BED + .055), elbow=(1, 0, -.2), fingers=(.10, -1, -.05), palm=(0, 0, -1))
    r = p.right
    r.wrist, r.elbow = at(.120, .205, BED + .247 + .007 * b), V(1, 0, -.1)
    r.fingers, r.palm = V(-1, -.35, .0), V(0, 0, -1)
    p.left.knee, p.left.ankle = V(.55, 0, 1), V(.125, -.552, BED + .062)
    return p


def lie_down(t):
    """A little run-up with the arms, a leap, and flop: the game moves the person to the bed meanwhile."""
    p = mix(idle(0), sleep(0), ease(t, .30, .62))
    crouch, leap, bounce = hump(t, .02, .36), hump(t, .26, .66), hump(t, .60, .80) - .35 * hump(t, .78, .92)
    p.move = p.move + (0, 0, -.10 * crouch + .20 * leap + .035 * bounce)
    p.hips, p.chest, p.head = p.hips + (16 * crouch, 0, 0), p.chest + (12 * crouch, 0, 0), p.head - (10 * crouch - 8 * bounce, 0, 0)
    for _, l in p.sides():
        l.wrist = l.wrist + V(.06, .10, .06) * crouch + V(.14, 0, .16) * leap + V(.02, 0, .05) * bounce
        l.ankle = l.ankle + V(.02, -.06, .13) * leap + V(0, 0, .06) * bounce
        l.pitch += 20 * leap
    return p


def get_up(t):
    """Throws the blanket off, sits up, stretches, and hops out of bed: the feet go down only past its edge."""
    up = mix(sleep(0), sleep(0), 0)
    up.hips, up.spine, up.chest, up.neck, up.head = V(-14, 0, 0), V(6, 0, 0), V(2, 0, 0), V(0, 0, 0), V(-4, 0, 0)
    up.put(wrist=at(.20, -.05, BED + .17), fingers=(0, -1, -.2))
    stretch = ease(t, .32, .44) - ease(t, .52, .62)
    p = mix(sleep(0), up, ease(t, .12, .34))
    for _, l in p.sides():
        l.wrist = l.wrist + (at(.215, .09, BED + .76) - l.wrist) * stretch
        l.fingers, l.elbow = l.fingers + (V(.25, 0, 1) - l.fingers) * stretch, l.elbow + (V(1, .2, 0) - l.elbow) * stretch
        l.palm = l.palm + (V(-.2, -1, 0) - l.palm) * stretch
    p.chest, p.head = p.chest - (9 * stretch, 0, 0), p.head - (8 * stretch, 0, 0)
    p = mix(p, idle(0), ease(t, .62, .86))
    hop, land = hump(t, .58, .88), hump(t, .82, 1)
    p.move = p.move + (0, 0, .13 * hop - .035 * land)
    for _, l in p.sides():
        l.ankle, l.wrist = l.ankle + (0, 0, .10 * hop), l.wrist + V(.06, -.03, .08) * hop
        over = BED + .062 + .038 * ease(t, .12, .34)  # the mattress, from where they lie
        l.ankle[2] = max(l.ankle[2], over * (1 - ease(t, .78, .90)))
    return p


def mix_points(a, b, t):
    return a + (b - a) * t


WAY = .14, .72          # the part of sit_down in which the person moves from AHEAD of the seat onto it
AHEAD = .30
CLIPS = dict(            # name: movement, seconds, keys a second, what the game may want to know
    idle=(idle, 6, 10, {}), walk=(walk, CYCLE, 30, dict(speed=SPEED)),
    turn_left=(lambda t: turning(t, 1), .8, 20, dict(degrees=90)), turn_right=(lambda t: turning(t, -1), .8, 20, dict(degrees=-90)),
    sit_down=(sit_down, 1.1, 20, dict(travel=WAY)), sit=(sit, 5, 10, {}), stand_up=(stand_up, 1.0, 20, dict(travel=[1 - WAY[1], 1 - WAY[0]])),
    type=(typing, 4, 30, {}), talk=(talk, 5, 15, {}), wave=(wave, 2.4, 20, {}), eat=(eat, 3.6, 15, {}),
    lie_down=(lie_down, 1.7, 20, dict(travel=[.28, .62])), sleep=(sleep, 5, 8, {}), get_up=(get_up, 3.2, 20, dict(travel=[.58, .80])))


def record(path, clips=CLIPS):
    """Clips in one file, with the joints they move."""
    g = Glb()
    nodes = skeleton.build(g)
    for name, (movement, seconds, rate, extras) in clips.items():
        times = np.linspace(0, seconds, round(seconds * rate) + 1)
        turns, places = zip(*(movement(t / seconds).figure().locals() for t in times))
        turns, places = np.array(turns), np.array(places)
        for i in range(1, len(turns)):  # the short way from key to key
            turns[i] *= np.where((turns[i] * turns[i - 1]).sum(1) < 0, -1, 1)[:, None]
        tracks = [(nodes[0], 'translation', times, places)]
        for i, node in enumerate(nodes):
            still = np.abs(turns[:, i] - turns[0, i]).max() < 1e-4
            if not still or abs(turns[0, i, 3]) < .99999:
                tracks.append((node, 'rotation', times[:1] if still else times, turns[:1, i] if still else turns[:, i]))
        g.clip(name, tracks, extras)
    g.save(path)
