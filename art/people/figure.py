"""A body to pose: says where hands and feet are, and finds how the joints turn.

Script axes: x to the person's left, -y ahead, z up. Sides are 1 (left) and -1 (right); what is given for a side is
given as for the left and mirrored."""
import numpy as np
from skeleton import NAMES, PARENTS, PLACES, rise

INDEX = {n: i for i, n in enumerate(NAMES)}
MIRROR = np.diag([-1., 1, 1])


def unit(v):
    v = np.asarray(v, float)
    return v / max(np.linalg.norm(v), 1e-9)


def turn(x=0, y=0, z=0):
    """Degrees: x leans ahead, y leans to the left, z looks to the left."""
    a, b, c = np.radians([x, y, z])
    rx = np.array([[1, 0, 0], [0, np.cos(a), -np.sin(a)], [0, np.sin(a), np.cos(a)]])
    ry = np.array([[np.cos(b), 0, np.sin(b)], [0, 1, 0], [-np.sin(b), 0, np.cos(b)]])
    rz = np.array([[np.cos(c), -np.sin(c), 0], [np.sin(c), np.cos(c), 0], [0, 0, 1]])
    return rz @ ry @ rx


def swing(a, b):
    """The shortest turn from one direction to another."""
    a, b = unit(a), unit(b)
    v, c = np.cross(a, b), a @ b
    if c < -.9999:
        v = unit(np.cross(a, (1, 0, 0) if abs(a[0]) < .9 else (0, 1, 0)))
        return 2 * np.outer(v, v) - np.eye(3)
    k = np.array([[0, -v[2], v[1]], [v[2], 0, -v[0]], [-v[1], v[0], 0]])
    return np.eye(3) + k + k @ k / (1 + c)


def around(axis, angle):
    a = unit(axis)
    k = np.array([[0, -a[2], a[1]], [a[2], 0, -a[0]], [-a[1], a[0], 0]])
    return np.eye(3) + np.sin(angle) * k + (1 - np.cos(angle)) * k @ k


def frame(ahead, side):
    """Axes from a direction and one roughly across it."""
    a = unit(ahead)
    b = unit(np.asarray(side) - a * (a @ np.asarray(side)))
    return np.stack([a, b, np.cross(a, b)], 1)


def quaternion(m):
    """x, y, z, w."""
    w = np.sqrt(max(0, 1 + m[0, 0] + m[1, 1] + m[2, 2])) / 2
    x = np.copysign(np.sqrt(max(0, 1 + m[0, 0] - m[1, 1] - m[2, 2])) / 2, m[2, 1] - m[1, 2])
    y = np.copysign(np.sqrt(max(0, 1 - m[0, 0] + m[1, 1] - m[2, 2])) / 2, m[0, 2] - m[2, 0])
    z = np.copysign(np.sqrt(max(0, 1 - m[0, 0] - m[1, 1] + m[2, 2])) / 2, m[1, 0] - m[0, 1])
    return np.array([x, y, z, w])


class Figure:
    """Pose it from the middle outwards: hips, trunk, then arms and legs."""

    def __init__(self, move=(0, 0, 0), hips=(0, 0, 0)):
        self.turns = {'hips': turn(*hips)}
        self.move = np.asarray(move, float)

    def bend(self, **turns):
        """Degrees of trunk and head, as their parents see them."""
        for name, degrees in turns.items():
            self.turns[name] = turn(*degrees)
        return self

    def world(self, name):
        """Turn and place of a joint."""
        i = INDEX[name]
        here = self.turns.get(name, np.eye(3))
        if PARENTS[i] < 0:
            return here, PLACES[i] + self.move
        t, p = self.world(NAMES[PARENTS[i]])
        return t @ here, p + t @ (PLACES[i] - PLACES[PARENTS[i]])

    def aim(self, name, t):
        """Gives a joint a turn as the world sees it."""
        parent, _ = self.world(NAMES[PARENTS[INDEX[name]]])
        self.turns[name] = parent.T @ t

    def point(self, name, tip, way):
        """Turns a limb the shortest way until it points there."""
        parent, _ = self.world(NAMES[PARENTS[INDEX[name]]])
        self.aim(name, swing(parent @ (PLACES[INDEX[tip]] - PLACES[INDEX[name]]), way) @ parent)

    def limb(self, upper, lower, end, target, bend):
        """Brings the end of two bones to a place; the middle goes towards `bend`."""
        _, a = self.world(upper)
        u = np.linalg.norm(PLACES[INDEX[lower]] - PLACES[INDEX[upper]])
        l = np.linalg.norm(PLACES[INDEX[end]] - PLACES[INDEX[lower]])
        way = np.asarray(target) - a
        far = min(np.linalg.norm(way), (u + l) * .9995)
        way = unit(way)
        out = unit(np.asarray(bend) - way * (way @ np.asarray(bend)))
        c = (u * u + far * far - l * l) / (2 * u * far)
        first = way * c + out * np.sqrt(max(0, 1 - c * c))
        self.point(upper, lower, first)
        self.point(lower, end, way * far - first * u)

    def arm(self, side, wrist, elbow, fingers, palm):
        """Brings a wrist to a place; fingers point one way and the palm looks another."""
        e, m = ('_l', 1) if side > 0 else ('_r', -1)
        flip = lambda v: np.asarray(v, float) * (m, 1, 1)
        self.limb('arm' + e, 'forearm' + e, 'hand' + e, wrist, flip(elbow))
        along = PLACES[INDEX['grip_l']] - PLACES[INDEX['hand_l']]
        t = frame(fingers, palm) @ frame(along * (1, 0, 1), (-.740, 0, -.672)).T
        t = t if side > 0 else MIRROR @ t @ MIRROR
        # The forearm takes half of the hand's twist.
        fore, _ = self.world('forearm' + e)
        bone = PLACES[INDEX['hand' + e]] - PLACES[INDEX['forearm' + e]]
        straight = swing(fore @ bone, t @ bone) @ fore
        x, y, z, w = quaternion(straight.T @ t)
        half = np.arctan2(np.array([x, y, z]) @ unit(bone), w)
        self.aim('forearm' + e, fore @ around(bone, half))
        self.aim('hand' + e, t)
        return self

    def leg(self, side, ankle, knee, pitch=0, yaw=0, toes=0):
        """Ankle to a place; pitch lifts the toes; toes: their own pitch, as the world sees it."""
        e, m = ('_l', 1) if side > 0 else ('_r', -1)
        flip = lambda v: np.asarray(v, float) * (m, 1, 1)
        self.limb('thigh' + e, 'shin' + e, 'foot' + e, ankle, flip(knee))
        self.aim('foot' + e, turn(z=yaw * m) @ turn(x=-pitch))
        self.aim('toes' + e, turn(z=yaw * m) @ turn(x=-toes))
        return self

    def skirt(self):
        """Front and back of a skirt follow the thigh that pushes them, and a long one below the knee the shin."""
        hips, _ = self.world('hips')

        def lifts(upper, lower):
            """Of the leg that is ahead, and of the other."""
            found = []
            for e in ('_l', '_r'):
                t, _ = self.world(upper + e)
                way = hips.T @ t @ unit(PLACES[INDEX[lower + '_l']] - PLACES[INDEX[upper + '_l']])
                found.append(np.degrees(np.arctan2(-way[1], -way[2])))
            return max(found), min(found)

        high, low = lifts('thigh', 'shin')
        # The cloth stands out already, so it turns less than the legs to lie on them.
        falls = max(0, (hips @ (0, -1, 0))[2]) * 11  # onto the legs of who lies on the back
        front, back = max(0, .8 * high + .2 * low) * 1.02 - falls, .8 * low + .2 * high
        # Behind bent knees it hangs straight down. Only who sits or squats has it under the legs.
        if (hips @ (0, 0, 1))[2] > .5:
            _, y, z = hips.T @ (0, 0, -1)
            down = np.degrees(np.arctan2(-y, -z))
            back = min(back, down) + max(0, back - down) * float(rise(back - down, 30, 60))
        self.turns['skirt_front'], self.turns['skirt_back'] = turn(x=-front), turn(x=-back)
        high, low = lifts('shin', 'foot')
        self.turns['hem_front'] = turn(x=front - max(.85 * high + .15 * low, -10))
        self.turns['hem_back'] = turn(x=back - (.6 * low + .4 * high))
        return self

    def locals(self):
        """A quaternion for each joint, in the file's axes, and the hips' place."""
        self.skirt()
        q = np.array([quaternion(self.turns.get(n, np.eye(3))) for n in NAMES])
        return np.stack([q[:, 0], q[:, 2], -q[:, 1], q[:, 3]], 1), (PLACES[0] + self.move)[[0, 2, 1]] * (1, 1, -1)
