"""How each kind of piece is made. A maker gets the body and the numbers from wardrobe.py, and gives back parts."""
from dataclasses import replace

import clothes
import face
import numpy as np
import tailor
from beards import beard
from coats import COATS
from details import sew
from glb import Paint, Part
from hair import hair
from hats import hat
from helmets import helmet
from jewels import glasses, jewel
from masks import mask
from meshes import sculpt
from neckwear import neckwear
from patterns import PATTERNS
from shapes import limb, mirrored
from skeleton import JOINTS

FEET = (-.2, -.2, -.01), (.2, .1, .36)
TUCK = .215, .290  # trousers in boots: close to the leg below, as ever above
SEWN = .005  # how far above the cloth signs and ribbons lie under a jacket
cloth = lambda colour, rough=.8: Paint(rough, tint=1, colour=colour, name='cloth')
second = lambda colour, rough=.8: Paint(rough, tint=2, colour=colour, name='trim')


def head(body):
    return [tailor.skin(body, 'head')]


def makeup(body):
    return [face.canvas(body)]


def drawn(draw, tint=0):
    """A part of the face; colour: of what has this tint."""
    def make(body, colour=None, **look):
        parts = face.parts(draw, body, **look)
        for part in parts:
            if part.paint.tint == tint:
                part.paint = replace(part.paint, colour=colour)
        return parts
    return make


def under_jackets(body, parts, much=1, lift=0):
    """Tucked in, too: trousers and skirts cover it from the waist down. lift: SEWN for what is sewn on, or the cloth would hide it. The sleeves lie where the arms would be, or they came through at a bent elbow."""
    skin = lambda q: np.minimum(np.minimum(body.trunk(q), body.arms(q)), body.legs(q))
    gap = lambda p: .006 + lift - .013 * np.clip((.842 - p[:, 2]) / .025, 0, 1) - .020 * np.clip((body.trunk(p) - .02) / .03, 0, 1) * np.clip((.31 - clothes.along_arm(p)) / .03, 0, 1)
    parts = tailor.snug(parts, 'chaqueta', skin, gap, lambda z: much)
    for part in parts:
        part.morphs['chaqueta'] = part.morphs['chaqueta'] + to_shoulders(part.points) * much
        if part.paint is tailor.SKIN:  # Skin in a sleeve sinks twice as deep, because a mantle leaves the tight sleeve in sight.
            part.morphs['chaqueta'] = part.morphs['chaqueta'] - part.normals * np.maximum(-body.skin(np.asarray(part.points, np.float32)), 0)[:, None] * much
    return parts


def to_shoulders(p):
    """How far cloth shrinks towards the joint around which it turns: so it stays inside a jacket, however an arm folds."""
    side = np.where(p[:, :1] < 0, -1, 1)
    shoulder = JOINTS['arm'] * np.concatenate([side, side ** 2, side ** 2], 1)
    far, elbow = np.linalg.norm(p - shoulder, axis=1), np.linalg.norm(np.subtract(JOINTS['forearm'], JOINTS['arm']))
    share = np.clip((1 - far / elbow) / .3, 0, 1) * np.clip((np.abs(p[:, 0]) - .08) / .03, 0, 1)
    return (shoulder - p) * .4 * share[:, None]


def into_boots(parts, much=1):
    """Close to the shins down to the floor, as if there were no feet."""
    shins = lambda q: limb(mirrored(q), JOINTS['shin'], (.074, .012, 0), .050, .030)
    return tailor.snug(parts, 'botas', shins, lambda p: -.004, lambda z: much * np.clip((TUCK[1] - z) / (TUCK[1] - TUCK[0]), 0, 1))


def on_trunk(body, field, main, trim, pattern=None, on='', triangles=440, low=.60, rims=None, sleeve=1, is_open=False):
    """Cloth on trunk and arms with all that is sewn on. sleeve: 0 for none."""
    if pattern:
        lines, test = PATTERNS[pattern](body)
        pattern = lines, [(test, trim)]
    box = (-.46, -.2, low), (.46, .24, 1.24)
    return tailor.garment(body, *field, box, triangles, main, trim, pattern=pattern, rims=rims, collar=tailor.COLLAR if sleeve else 9, between=None if sleeve else clothes.strap_middle, is_open=is_open) + sew(body, field, on, trim)


def top(body, colour, trim, cut={}, rough=.8, on='', **more):
    field, edge = clothes.top(body, **cut), second(trim, rough)
    worn = [tailor.skin(body, 'torso', [field]), *on_trunk(body, field, cloth(colour, rough), edge, sleeve=cut.get('sleeve', 1), **more)]
    sewn = sew(body, field, on, edge)
    low = [part.points[:, 2].mean() < .85 for part in sewn]  # goes into the trousers as a whole, or half a pocket would look out
    return under_jackets(body, worn) + [piece for part, is_low in zip(sewn, low) for piece in under_jackets(body, [part], lift=-.030 if is_low else SEWN)]


def jacket(body, colour, trim, cut={}, rough=.8, **more):
    return on_trunk(body, clothes.jacket(body, **cut), cloth(colour, rough), second(trim, rough), low=cut.get('hem', .69) - .06, is_open=max(cut.get('gap', 0), cut.get('low_gap', 0)) > 0, **more)


def on_legs(body, main, trim, cut={}, on='', triangles=360, stockings=0.):
    """stockings: below this height it has the second colour."""
    field = clothes.trousers(body, **cut)
    box = (-.28, -.24, .0), (.28, .24, .92)
    bends = [lambda q: q[..., 2] - TUCK[0]] if cut.get('hem', 0) < TUCK[0] - .03 else []  # where boots begin
    areas = [(lambda q: q[:, 2] < stockings, trim)] if stockings else []
    bends += [lambda q: q[..., 2] - stockings] if stockings else []
    made = tailor.garment(body, *field, box, triangles, main, trim, pattern=(bends, areas), rims=lambda q: q[..., 2] < .7)
    return [tailor.skin(body, 'legs', [field], below=cut.get('hem', .075) + .035), *each_with_its_leg([*made, *sew(body, field, on, trim)], body)]


def each_with_its_leg(parts, body):
    """Wide trouser legs almost touch. Without this, the other leg and the toes would pull at them, too."""
    for part in parts:
        x, y, z = np.asarray(part.points, float).T
        own = np.where(x < 0, -1, 1) * np.maximum(np.abs(x), .034 * np.clip((.60 - z) / .05, 0, 1))
        tailor.bound(part, body, at=np.stack([own, np.maximum(y, -.045), z], 1))
    return parts


def trousers(body, colour, trim, **more):
    return into_boots(on_legs(body, cloth(colour), second(trim), **more))


def hanging(body, main, edge, tiers=0, **cut):
    """A skirt; tiers: above 1 it has so many flounces."""
    return tailor.flounces(body, main, edge, tiers, **cut) if tiers > 1 else tailor.skirt(body, main, edge, tiers=tiers, **cut)


def skirt(body, colour, trim, hem=.46, **cut):
    return [tailor.skin(body, 'legs', below=hem + .06), *hanging(body, cloth(colour), second(trim), hem=hem, **cut)]


def dress(body, colour, trim, top={}, skirt=None, trousers=None, pattern=None, on='', shirt=False, rough=.8):
    """From the shoulders to the legs. shirt: what is on the trunk has the second colour, as under dungarees."""
    main, edge = cloth(colour, rough), second(trim, rough)
    field = clothes.top(body, **{'hem': .795, **top})
    sewn = sew(body, field, on, main if shirt else edge)
    above = [tailor.skin(body, 'torso', [field]), *on_trunk(body, field, edge if shirt else main, edge, pattern, rims=None if skirt else lambda q: q[..., 2] > .83, sleeve=top.get('sleeve', 1))]
    if skirt:
        skirt = {'hem': .44, 'fall': .79, **({'waist': 0} if skirt.get('tiers', 0) > 1 else {}), **skirt}
        below = [tailor.skin(body, 'legs', below=skirt['hem'] + .06), *hanging(body, main, edge, **skirt)]
    else:
        below = on_legs(body, main, edge, **(trousers or {}))
    return into_boots(under_jackets(body, above) + under_jackets(body, sewn, lift=SEWN), 0) + into_boots(under_jackets(body, below, 0), 0 if skirt else 1)


def shoes(body, colour, trim, cut={}, toe=False, sole=.024, rough=.5, on=''):
    """toe: a cap of the second colour."""
    field = clothes.shoes(body, **cut)
    lines, areas = [lambda q: q[..., 2] - sole], [(lambda q: q[..., 2] < sole, second(trim, .6))]
    if toe:
        lines.append(lambda q: q[..., 1] + .082)
        areas.append((lambda q: q[..., 1] < -.082, second(trim, .6)))
    return tailor.garment(body, *field, FEET, 300, cloth(colour, rough), second(trim, .6), band=.010, step=.006, pattern=(lines, areas)) + sew(body, field, on, second(trim, .6))


def sandals(body, colour, trim, on=''):
    parts = [tailor.skin(body, 'feet')]
    for field, paint, triangles in zip(clothes.sandals(body), (second(trim, .6), cloth(colour, .5)), (620, 440)):
        p, f, n = sculpt(field, *FEET, triangles, .003)
        parts.append(tailor.bound(Part(p, f, np.ones_like(p), paint, n), body))
    foot = lambda p: body.legs(p) - .010
    return parts + sew(body, (foot, foot), on, second(trim, .6))


MAKERS = dict(head=head, makeup=makeup, eyes=drawn(face.eyes, 2), brows=drawn(face.brows, 3), mouth=drawn(face.mouth), hair=hair, beard=beard, hat=hat, helmet=helmet, glasses=glasses, mask=mask, jewel=jewel, neck=neckwear,
              top=top, jacket=jacket, trousers=trousers, skirt=skirt, dress=dress, shoes=shoes, sandals=sandals, **COATS)
