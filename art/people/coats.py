"""Coats with skirts of their own, tailcoats, and mantles. Skirts below them have the morph `abrigo`."""
import numpy as np
from clothes import jacket as jacket_cut
from clothes import top as top_cut
from details import DARK, DETAILS, badge, belt, bow, lapels, ring
from finery import GOLD, edging, round_neck, round_wrists, studs
from glb import Paint, Part
from seated import hangs_for
from skeleton import strongest, weights
from tailor import COAT, bound, drape, garment


class Skirts:
    """The lower part of a coat, from its front edge round the back to the other one.
    opening: how far the edges are from the middle, in degrees, at the waist and at the hem."""

    heights = .800, .745, .695, .645, .560, .475, COAT['hem']  # closer where the hips bend

    def __init__(self, body, opening=(1, 24), columns=19):
        self.body = body
        self.opening, self.columns = np.radians(opening), columns

    def angles(self, z):
        """Of each column; 0 is in front."""
        open_ = np.interp(z, (self.heights[-1], self.heights[0]), self.opening[::-1])
        return np.linspace(open_, 2 * np.pi - open_, self.columns)

    def row(self, z, out=0., seated=False):
        over_tiers = .016 * seated * np.clip((.79 - z) / .10, 0, 1)  # a skirt below may have some, and their edges lie on the lap
        return drape(self.body, self.angles(z), z, seated=seated, **{**COAT, 'out': COAT['out'] + out + over_tiers})

    def parts(self, paint):
        """Seen from both sides. The inside has every second column only."""
        made = []
        for out, step, light in ((0, 1, 1), (-.005, 2, .62)):
            hangs, lies = (np.concatenate([self.row(z, out, sits)[::step] for z in self.heights]) for sits in (False, True))
            n = len(hangs) // len(self.heights)
            i = (np.arange(len(self.heights) - 1)[:, None] * n + np.arange(n - 1)).ravel()
            f = np.stack([i, i + n, i + n + 1, i + 1], 1)[:, ::3 - 2 * step]
            made.append(bound(Part(hangs, f, np.full((len(hangs), 3), light), paint, morphs=dict(sentada=lies)), self.body, skirt=COAT['close']))
        return made

    def edge(self):
        """From the waist down, along the hem and up again; and the same for who sits."""
        def path(seated):
            rows = [self.row(z, 0, seated) for z in self.heights]
            return np.concatenate([[r[0] for r in rows[:-1]], rows[-1], [r[-1] for r in rows[-2::-1]]])
        return path(False), path(True)


class Tail(Skirts):
    """What hangs behind on one side, narrower below. A slit parts it from the other one."""

    def __init__(self, body, is_right):
        super().__init__(body, columns=7)
        self.is_right = is_right

    def angles(self, z):
        outer, slit = np.radians([np.interp(z, (self.heights[-1], self.heights[0]), at) for at in ((132, 78), (11, .5))])
        left = np.linspace(outer, np.pi - slit, self.columns)
        return 2 * np.pi - left[::-1] if self.is_right else left


def bodice(body, main, trim=None, triangles=340, **cut):
    """Of a coat: down to the waist, where a belt or its skirts hide the edge."""
    field = jacket_cut(body, **{'hem': .79, 'loose': .028, 'sleeve': .325, **cut})
    return field, garment(body, *field, ((-.46, -.2, .73), (.46, .24, 1.24)), triangles, main, trim, rims=lambda q: q[..., 2] > .83)


def fur_coat(body, colour, trim, rough=.75):
    main, fur = Paint(rough, tint=1, colour=colour, name='cloth'), Paint(.95, tint=2, colour=trim, name='trim')
    field, above = bodice(body, main)
    below = Skirts(body)
    edge, seated = below.edge()
    cuffs = [edging(body, path, .017, fur) for path in round_wrists(field[0], .312)]
    return [*above, *below.parts(main), *cuffs, studs(body, field[0], .034, 1.02, .86, 4), *belt(body, field[0], fur, wide=.030, buckle=.022, lift=.007), edging(body, round_neck(field[0]), .024, fur),
            edging(body, edge, .016, fur, closed=False, seated=seated, sides=4, skirt=COAT['close'])]


def tailcoat(body, colour, trim, rough=.45):
    """Short in front, with a white shirt and a bow tie, and two long tails."""
    main, satin = Paint(rough, tint=1, colour=colour, name='cloth'), Paint(.25, tint=2, colour=trim, name='trim')
    field, above = bodice(body, main, satin, loose=.026)
    tails = [Tail(body, is_right) for is_right in (False, True)]
    edges = [edging(body, edge, .0065, GOLD, False, False, seated, 3, COAT['close']) for edge, seated in (tail.edge() for tail in tails)]
    cuffs = [edging(body, path, .0065, GOLD, False, sides=3) for path in round_wrists(field[0], .300)]
    return [*above, *(part for tail in tails for part in tail.parts(main)), *lapels(body, field[0], satin), *bow(body, field[0], satin), studs(body, field[0], .050, .92, .84, 2), *cuffs, *belt(body, field[0], GOLD, .797, .012, 0, .007), *edges]


class Mantle:
    """Cloth that hangs from the shoulders. Who sits has it close to the back, and its lower part lies on the seat around the hips.
    rows: height, half of the width, and how far behind."""
    ROYAL = (1.10, .085, .080), (1.03, .140, .128), (.92, .165, .150), (.80, .180, .165), (.62, .205, .195), (.44, .230, .226), (.27, .255, .256), (.12, .280, .284)
    CAPE = (1.105, .085, .055), (1.00, .125, .125), (.84, .150, .150), (.65, .172, .178), (.54, .184, .192), (.46, .195, .205)

    def __init__(self, body, rows, columns=13):
        self.body, self.rows, self.s = body, rows, np.linspace(-1, 1, columns)

    def row(self, i):
        """As it hangs."""
        z, half, back = self.rows[i]
        folds = .010 * np.sin(self.s * 11) * np.clip((1.05 - z) * 2, 0, 1)
        return np.stack([self.s * half, back - .050 * self.s ** 2 + folds, 0 * self.s + z], 1)

    def seated(self, i):
        """As the hips see it."""
        z, s = self.rows[i][0], self.s
        if z > .9:
            return self.row(i)
        if z > .7:
            return np.stack([s * .160, .142 - .05 * s ** 2, 0 * s + z], 1)
        far, a = (.66 - z) / (.66 - self.rows[-1][0]), s * np.radians(115)  # 0 to 1 along what lies on the seat
        return np.stack([np.sin(a) * (.175 + .045 * far), .010 + np.cos(a) * (.140 + .020 * far), .668 - .045 * far + 0 * s], 1)

    def parts(self, paint, fur=None):
        n, many = len(self.s), len(self.rows)
        i = (np.arange(many - 1)[:, None] * n + np.arange(n - 1)).ravel()
        f = np.stack([i, i + 1, i + n + 1, i + n], 1)
        hangs, lies = (np.concatenate([row(i) for i in range(many)]) for row in (self.row, self.seated))
        seated = hangs_for(lies, *strongest(weights(hangs, self.body, True, True)))
        made = []
        for in_, faces, light in ((0, f, 1), (.006, f[:, ::-1], .80)):
            part = Part(hangs - (0, in_, 0), faces, np.full((len(hangs), 3), light), paint, morphs=dict(asiento=seated - (0, in_, 0)))
            made.append(bound(part, self.body, skirt=True, at=hangs))
        if not fur:
            return made
        left, hem, right = np.arange(many - 1) * n, (many - 1) * n + np.arange(n), np.arange(many - 2, -1, -1) * n + n - 1
        edge = np.concatenate([left, hem, right])[1:-1]
        made.append(edging(self.body, hangs[edge], .022, fur, closed=False, seated=seated[edge], skirt=True, shape='asiento'))
        return made


def mantle(body, colour, trim, rough=.6):
    """With ermine on the shoulders and along its edges."""
    main, fur = Paint(rough, tint=1, colour=colour, name='cloth'), Paint(.95, tint=2, colour=trim, name='trim')
    cloth, edge = top_cut(body, sleeve=.13, hem=.6, neck=.082, deep=.086, loose=.034)
    line = lambda p: np.maximum(edge(p), 1.005 - p[..., 2] - .10 * np.abs(p[..., 0]))
    shoulders = garment(body, cloth, line, ((-.46, -.2, .90), (.46, .24, 1.24)), 300, fur)
    spots = [badge(body, cloth, [(-.5, 1), (.5, 1), (0, -1)], DARK, (x, z), .011, .008) for x, z in ((-.095, 1.06), (-.06, 1.03), (.06, 1.03), (.095, 1.06))]
    clasp = badge(body, cloth, ring(8), GOLD, (0, 1.045), .020, .010)
    return [*shoulders, *spots, clasp, edging(body, round_neck(cloth), .020, fur), *Mantle(body, Mantle.ROYAL).parts(main, fur)]


def cape(body, cloth, paint):
    """From the shoulders to the knees."""
    return Mantle(body, Mantle.CAPE, 9).parts(paint)


DETAILS['cape'] = cape
COATS = dict(fur_coat=fur_coat, tailcoat=tailcoat, mantle=mantle)
