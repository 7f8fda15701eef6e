"""The one skeleton of all people: joints, where they are, and how much each pulls at a point.

At rest no joint is turned, so a pose is just a turn for each joint. Weights depend on the place alone: skin and
the cloth above it move together, whatever they were made of."""
import numpy as np

# The left side (x > 0); z up, looking to -y.
JOINTS = dict(
    hips=(0, .005, .72), spine=(0, .005, .82), chest=(0, .005, .95), neck=(0, .012, 1.14), head=(0, .005, 1.195), eyes=(0, -.165, 1.338),
    collar=(.03, .005, 1.115), arm=(.110, .006, 1.108), forearm=(.232, .012, .975), hand=(.340, .002, .855), fingertip=(.425, -.004, .762), grip=(.381, -.020, .800),
    thigh=(.064, .004, .685), shin=(.070, -.004, .385), foot=(.074, .012, .075), toes=(.078, -.065, .022), toetip=(.080, -.115, .022),
    skirt_front=(0, -.085, .755), skirt_back=(0, .090, .755), hem_front=(0, -.085, .385), hem_back=(0, .090, .385))
MIDDLE = [('hips', None), ('spine', 'hips'), ('chest', 'spine'), ('neck', 'chest'), ('head', 'neck'), ('eyes', 'head'), ('skirt_front', 'hips'), ('skirt_back', 'hips'),
          ('hem_front', 'skirt_front'), ('hem_back', 'skirt_back')]
SIDES = [('collar', 'chest'), ('arm', 'collar'), ('forearm', 'arm'), ('hand', 'forearm'), ('grip', 'hand'), ('thigh', 'hips'), ('shin', 'thigh'), ('foot', 'shin'), ('toes', 'foot')]


def _tree():
    names, parents, places = [], [], []

    def add(name, parent, at):
        names.append(name)
        parents.append(names.index(parent) if parent else -1)
        places.append(at)

    for name, parent in MIDDLE:
        add(name, parent, JOINTS[name])
    for end, side in (('_l', 1), ('_r', -1)):
        for name, parent in SIDES:
            x, y, z = JOINTS[name]
            add(name + end, parent if parent in ('chest', 'hips') else parent + end, (x * side, y, z))
    return names, parents, np.array(places)


NAMES, PARENTS, PLACES = _tree()


def build(glb):
    """Adds the joints to a model; gives back their nodes."""
    nodes = []
    for name, parent, at in zip(NAMES, PARENTS, PLACES):
        nodes.append(glb.node(name, nodes[parent] if parent >= 0 else None, at - (PLACES[parent] if parent >= 0 else 0)))
    return nodes


def skin(glb):
    """Adds the joints and the binding to a model; gives back the skin for meshes."""
    from glb import turned
    inverse = np.tile(np.eye(4), (len(NAMES), 1, 1))
    inverse[:, :3, 3] = -turned(PLACES)
    return glb.skin(build(glb), inverse)


def rise(x, a, b):
    """0 below a, 1 above b, soft between."""
    t = np.clip((x - a) / (b - a), 0, 1)
    return t * t * (3 - 2 * t)


def _past(p, joint, before, after, half):
    """How far a point lies beyond a joint, 0 to 1."""
    a, b, c = (np.array(JOINTS[n]) for n in (before, joint, after))
    way = (b - a) / np.linalg.norm(b - a) + (c - b) / np.linalg.norm(c - b)
    return rise((p - b) @ (way / np.linalg.norm(way)), -half, half)


def weights(p, body, cloth=False, skirt=False):
    """One row a point, one column a joint. Cloth ends at the neck: a collar doesn't turn with the head.
    skirt: True, or how many times closer than usual its sides follow the thighs."""
    w = dict.fromkeys(NAMES, 0)
    q = np.abs(p) * (1, 0, 0) + p * (0, 1, 1)
    z = p[:, 2]
    rest = np.ones(len(p))

    arm = rise(body.trunk(p) - body.arms(p), -.022, .045) * (z > .6) * (z < 1.2)
    past = {'arm': rise(arm, .25, .95), 'forearm': _past(q, 'forearm', 'arm', 'hand', .032), 'hand': _past(q, 'hand', 'forearm', 'fingertip', .020)}
    left = p[:, 0] > 0
    for end, side in (('_l', left), ('_r', ~left)):
        a = arm * side
        w['collar' + end] = a * (1 - past['arm'])
        w['arm' + end] = a * past['arm'] * (1 - past['forearm'])
        w['forearm' + end] = a * past['forearm'] * (1 - past['hand'])
        w['hand' + end] = a * past['hand']
    rest = rest - arm

    leg = rise(-z, -.755, -.635) * rest
    knee, ankle, ball = rise(-z, -.435, -.335), rise(-z, -.105, -.060), rise(-p[:, 1], .050, .080)
    share = rise(p[:, 0], -.030, .030)
    for end, side in (('_l', share), ('_r', 1 - share)):
        l = leg * side
        w['thigh' + end] = l * (1 - knee)
        w['shin' + end] = l * knee * (1 - ankle)
        w['foot' + end] = l * ankle * (1 - ball)
        w['toes' + end] = l * ankle * ball
    if skirt:  # front and back have joints of their own; between them it hangs from both, and a little from the thighs
        ahead = rise(-p[:, 1], -.10, .10)
        legs = .3 * skirt * (1 - np.abs(2 * ahead - 1)) * (1 - knee)
        for end, side in (('_l', share), ('_r', 1 - share)):
            w['thigh' + end] = leg * legs * side
            w['shin' + end] = w['foot' + end] = w['toes' + end] = 0 * leg
        for end, part in (('_front', ahead), ('_back', 1 - ahead)):
            w['skirt' + end], w['hem' + end] = leg * (1 - legs) * part * (1 - knee), leg * part * knee
    rest = rest - leg

    for name, low, high in (('head', 1.152, 1.185), ('neck', 1.115, 1.150), ('chest', .89, 1.00), ('spine', .77, .87)):
        w[name] = rest * rise(z, low, high) * (not cloth or name not in ('head', 'neck'))
        rest = rest - w[name]
    w['hips'] = rest
    return np.stack([w[n] + np.zeros(len(p)) for n in NAMES], 1)


def strongest(w):
    """The four joints that pull most: indices and weights, both (points, 4)."""
    i = np.argsort(-w, 1)[:, :4]
    four = np.take_along_axis(w, i, 1)
    four[four < .02] = 0
    i[four == 0] = 0
    return i, four / four.sum(1, keepdims=True)
