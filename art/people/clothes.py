"""Clothes as fields: the body plus an offset, cut by planes along the limbs.

A cut gives the cloth (a distance function) and its edge (negative on the cloth, metres to the edge).
tailor.py turns them into triangles."""
import numpy as np
from shapes import V, cut, ellipsoid, join, length, limb, mirrored
from skeleton import JOINTS as J


def along_arm(p):
    """How far down the arm, from the shoulder."""
    q, a = mirrored(p), V(*J['hand']) - V(*J['arm'])
    return (q - V(*J['arm'])) @ (a / length(a))


def top(body, sleeve=.12, hem=.715, neck=.078, deep=.082, loose=.013, flare=.0, hood=False, puff=0.):
    """sleeve: .12 short, .33 long, 0 none. puff: how wide long sleeves are above the cuffs."""
    def cloth(p):
        below = np.clip((1.0 - p[..., 2]) / .3, 0, 1)
        trunk = join(.04, body.trunk(p), limb(mirrored(p), J['thigh'], J['shin'], .080, .07)) - loose - .007 * below - flare * below
        arms = body.arms(p) - loose * (1.0 if sleeve > .2 else 1.25 if sleeve else .6)
        if puff:
            arms = arms - puff * np.clip(along_arm(p) / .20, 0, 1) * np.clip((sleeve - .022 - along_arm(p)) / .035, 0, 1)
        d = join(.045 if sleeve else .02, trunk, arms)
        if hood:
            d = join(.03, d, ellipsoid(p, (0, .085, 1.115), (.105, .060, .055)), limb(mirrored(p), (0, -.072, 1.085), (.080, .02, 1.140), .018, .028))
        return d

    def edge(p):
        collar = ellipsoid(p, (0, -.018, 1.190), (neck, deep, .080))
        if sleeve:
            cuffs = along_arm(p) - sleeve - 6 * np.maximum(body.arms(p) - body.trunk(p) + .005, 0)
        else:  # The strap gets wider towards the shoulder, because triangles this large would lose a narrow one.
            wider = .012 * np.clip((p[..., 2] - 1.08) / .05, 0, 1)
            cuffs = (body.trunk(p) - body.arms(p) - .024 - wider) * .5
        return np.maximum.reduce([hem - p[..., 2], cuffs, -collar, p[..., 2] - 1.165 - 4 * np.maximum(np.abs(p[..., 0]) - .075, 0)])
    return cloth, edge


def strap_middle(p):
    """0 along the middle of each strap of a sleeveless top, from the chest over the shoulder to the back."""
    return np.minimum(np.abs(p[..., 0]) - .075, p[..., 2] - 1.06)


def jacket(body, gap=-.05, low_gap=None, hem=.690, sleeve=.335, loose=.026, flare=0., neck=.082, hood=False):
    """Like a top, wide enough to go over one. gap: half of how far it stands open at the neck, and below (none: the same)."""
    cloth, edge = top(body, sleeve, hem, neck, .086, loose, flare, hood)
    low_gap = gap if low_gap is None else low_gap

    def opened(p):
        half = np.interp(p[..., 2], (.86, 1.10), (low_gap, gap))
        return np.maximum(edge(p), half - np.abs(p[..., 0]) - 3 * np.maximum(p[..., 1] + .02, 0))
    return cloth, opened


def trousers(body, hem=.075, wide=.0, loose=.011, bell=0., knee=0., gather=0., puff=0.):
    """wide: along the shin, below 0 narrower; bell: only at the foot; knee: above and below the knee; gather: how far the hem is pulled in;
    puff: around the thighs."""
    def cloth(p):
        q = mirrored(p)
        foot = .047 + wide
        legs = join(.02, limb(q, J['thigh'], J['shin'], .079, .056 + wide * .5 + knee), limb(q, J['shin'], (.075, .008, .03), .056 + wide * .5 + knee, foot))
        if bell:
            legs = join(.03, legs, limb(q, (.071, .0, .30), (.075, .008, .03), .046, .047 + bell))
        if puff:
            legs = legs - puff * np.clip((p[..., 2] - .41) / .05, 0, 1) * np.clip((.70 - p[..., 2]) / .08, 0, 1)
        if gather:
            legs = legs + gather * np.clip((hem + .055 - p[..., 2]) / .030, 0, 1)
        d = join(.03, body.trunk(p), legs) - loose + min(.007, loose - .003) * np.clip((p[..., 2] - .70) / .05, 0, 1)
        return np.where(p[..., 2] < .59, np.maximum(d, .006 - q[..., 0]), d)  # the legs stay apart

    return cloth, lambda p: np.maximum(hem - p[..., 2], p[..., 2] - .82)


def shoes(body, high=.085, shaft=0., ears=False, thick=0.):
    """thick: how far the sole stands out."""
    def cloth(p):
        q = mirrored(p)
        d = join(.03, limb(q, (.074, .022, .040), (.080, -.078, .034), .040, .041), limb(q, (.074, .012, .04), (.074, .012, high + .06), .042, .043 + shaft))
        if ears:  # of a rabbit, on the toes
            d = join(.008, d, limb(q, (.062, -.068, .070), (.048, -.052, .128), .012, .010), limb(q, (.096, -.068, .070), (.112, -.052, .128), .012, .010))
        return cut(.012, d - thick * np.clip((.042 - p[..., 2]) / .010, 0, 1), -p[..., 2])

    return cloth, lambda p: p[..., 2] - high



def sandals(body, sole=.016):
    """What has the colour of the trim, which is seen on every skin: the sole, a little wider than the foot, and the strap round ankle and heel. And the strap over the toes."""
    def strap(p, *region):
        return cut(.003, body.legs(p) - .009, -.006 - body.legs(p), *region)

    def trim(p):
        q = mirrored(p)
        footbed = cut(.006, ellipsoid(q, (.077, -.035, .008), (.046, .091, .06)), np.abs(q[..., 2] - sole / 2) - sole / 2)
        heel = np.maximum(np.abs(q[..., 0] - .076) - .012, np.maximum(-q[..., 1], np.abs(q[..., 2] - .040) - .040))
        return np.minimum(footbed, strap(p, np.minimum(heel, np.abs(q[..., 2] - .078) - .010)))
    return trim, lambda p: strap(p, np.abs(p[..., 1] + .062) - .017, np.abs(p[..., 2] - .042) - .034)
