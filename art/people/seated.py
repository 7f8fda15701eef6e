"""Where cloth must hang so that sitting down brings it to a wanted place: for the morph `sentada`.

Joints can only turn cloth, so a gown would fold up on the lap and a mantle would go through the seat."""
from functools import lru_cache

import clips
import numpy as np
from skeleton import NAMES, PLACES

HIP = PLACES[NAMES.index('thigh_l')]
KNEE = .28   # from the hips along the thighs
BEND = .055  # half of how far each bend reaches


@lru_cache
def pose():
    """Turns and places of all joints of who sits, as the hips see them."""
    figure = clips.sit(0).figure()
    figure.skirt()
    turns, places = (np.array(a) for a in zip(*map(figure.world, NAMES)))
    hips = turns[0].T
    return hips @ turns, (places - places[0]) @ hips.T + PLACES[0]


def hangs_for(wanted, joints, pulls):
    """The points that these joints bring to `wanted`, seen from the hips."""
    turns, places = pose()
    moves = places - np.einsum('nij,nj->ni', turns, PLACES)
    turned = np.einsum('pk,pkij->pij', pulls, turns[joints])
    return np.linalg.solve(turned, (wanted - np.einsum('pk,pki->pi', pulls, moves[joints]))[..., None])[..., 0]


@lru_cache
def along_legs():
    """Steps from the hips along the thighs, over the knees and on to the floor; there, the angle of the legs and their middle (y, z)."""
    steps = np.linspace(-.2, .8, 501)
    angle = np.radians(86) * (np.clip((steps + BEND) / (2 * BEND), 0, 1) - np.clip((steps - KNEE + BEND) / (2 * BEND), 0, 1))
    line = np.cumsum(np.stack([-np.sin(angle), -np.cos(angle)], 1), 0) * (steps[1] - steps[0])
    line += (HIP[1] - line[0, 0], HIP[2] - line[np.searchsorted(steps, KNEE / 2), 1])
    return steps, angle, line


def over_the_knees(ring, out=0.):
    """A ring of a long skirt, as it lies around the legs of who sits. ring: the same ring when one stands; out: how far it stands out there."""
    steps, angle, line = along_legs()
    down = HIP[2] - ring[:, 2]
    y, z, a = (np.interp(down, steps, v) for v in (*line.T, angle))
    ahead = HIP[1] - ring[:, 1]
    thick = np.interp(down, (-.03, .05, KNEE, .5), (.2, .092, .072, .085)) + out
    behind = np.maximum(thick, np.interp(down, (.02, .07, .13), (.2, .125, 0)) + out)
    ahead = np.clip(ahead, -behind, thick) - .016 * (ahead < 0) * np.interp(down, (-.06, -.01, .06, .12), (0, 1, 1, 0))  # one sits broadly
    return np.stack([ring[:, 0], y - ahead * np.cos(a), z + ahead * np.sin(a)], 1)
