"""The body as a distance function. Metres, z up, feet at 0, looking to -y, arms half lowered."""
import numpy as np
from shapes import V, ellipsoid, join, length, limb, mirrored
from skeleton import JOINTS as J

LOWER = V(0, 0, .034)  # head, face and hair are drawn this much too high


class Body:
    """The numbers change the build; the joints stay where they are."""

    def __init__(self, shoulders=1., waist=1., hips=1., belly=0., bust=0., limbs=1., jaw=1.):
        self.shoulders, self.waist, self.hips, self.belly, self.bust, self.limbs, self.jaw = shoulders, waist, hips, belly, bust, limbs, jaw

    def trunk(self, p):
        d = join(.07, ellipsoid(p, (0, .006, .745), (.122 * self.hips, .092, .085)),
                 ellipsoid(p, (0, .002 - self.belly * .025, .885), (.098 * self.waist, .078 + self.belly * .02, .13)),
                 ellipsoid(p, (0, .004, 1.035), (.118 * self.shoulders, .080, .100)))
        if self.bust:
            d = join(.05, d, ellipsoid(mirrored(p), (.046, -.050, 1.015), (.046, .038 * self.bust, .042)))
        return join(.04, d, limb(p, (0, .014, 1.09), (0, .006, 1.24), .048, .043))

    def arms(self, p):
        q, r = mirrored(p), self.limbs
        d = join(.02, limb(q, J['arm'], J['forearm'], .040 * r, .033 * r), limb(q, J['forearm'], J['hand'], .033 * r, .025 * r))
        return join(.018, d, self.hands(q))

    def hands(self, q):
        """A mitten with hints of fingers, and a thumb."""
        along = V(*J['fingertip']) - V(*J['hand'])
        along /= length(along)
        flat = V(along[2], 0, -along[0])
        h = q - V(.381, -.001, .810)
        h = np.stack([h @ along, h[..., 1], h @ flat], -1)
        hand = ellipsoid(h, (0, 0, 0), (.060, .038, .023))
        hand = hand + .0022 * np.exp(-((h[..., 1:2] - V(-.017, 0, .017)) / .0035) ** 2).sum(-1) * (h[..., 0] > .008)
        return join(.012, hand, limb(h, (-.022, -.022, 0), (.018, -.048, -.004), .0145, .012))

    def legs(self, p):
        q, r = mirrored(p), self.limbs
        d = join(.02, limb(q, J['thigh'], J['shin'], .077 * r, .052 * r), limb(q, J['shin'], J['foot'], .052 * r, .036 * r))
        d = join(.03, d, ellipsoid(q, (.077, -.035, .034), (.036, .080, .032)))
        return np.where(q[..., 2] < .60, np.maximum(d, .013 - q[..., 0]), d)  # the thighs stay apart

    def skull(self, p):
        """The head without nose and ears, as high as it is drawn."""
        return join(.09, ellipsoid(p, (0, .014, 1.425), (.180, .176, .172)), ellipsoid(p, (0, -.022, 1.335), (.148 * self.jaw, .135, .112)))

    def head(self, p):
        d = join(.014, self.skull(p), ellipsoid(p, (0, -.172, 1.332), (.015, .017, .013)))
        return join(.012, d, ellipsoid(mirrored(p), (.183, .018, 1.365), (.020, .028, .040)))

    def skin(self, p):
        return join(.03, self.trunk(p), self.arms(p), self.legs(p), self.head(p + LOWER))
