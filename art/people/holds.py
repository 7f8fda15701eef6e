"""Where hands are, and what they hold meanwhile: for movements with instruments and kitchen tools.

Places here are (to the left, up, ahead) of somebody who stands straight. Holds are made from the same numbers as
the movement, so that hands and things meet; they become templates of HandHold."""
import numpy as np
from clips import V, at
from figure import INDEX, Figure, unit
from skeleton import PLACES

TO_SCRIPT = np.array([[1., 0, 0], [0, 0, -1], [0, 1, 0]])


def hand(p, side, joint, wrist, fingers, palm, elbow=(1, -1, -.3)):
    """Puts a wrist at a place that moves with a joint of the trunk, or stays in the room."""
    turn, place = np.eye(3), TO_SCRIPT @ wrist
    if joint:
        turn, origin = Figure(p.move, p.hips).bend(spine=p.spine, chest=p.chest, neck=p.neck, head=p.head).world(joint)
        place = origin + turn @ (place - PLACES[INDEX[joint]])
    flip, l = V(side, 1, 1), p.left if side > 0 else p.right
    l.held, l.wrist, l.elbow = 1, at(*place * flip), TO_SCRIPT @ elbow
    l.fingers, l.palm = turn @ TO_SCRIPT @ fingers * flip, turn @ TO_SCRIPT @ palm * flip


def hold(piece, joint, place, up=(0, 1, 0), face=(0, 0, 1), scale=1., point=(0, 0, 0), beside=(0, 0, 0), at=''):
    """`point` of the piece is at `place`, its y looks `up` and its z to `face`. No piece: all of it. No joint: it
    stands before the person. No place: it is in the hand, or so far `beside` it. `at`: the place moves with this
    joint, though a hand holds it."""
    y = unit(up)
    z = unit(V(*face) - y * (y @ face))
    axes = np.stack([np.cross(y, z), y, z], 1)
    return piece, joint, None if place is None else V(*place), axes, scale, V(*point), V(*beside), at


def write_holds(folder, holds, made_by):
    """A template for each name of `holds`, which gives a movement at its start and what is held."""
    numbers = lambda values, digits: ' '.join(f'{round(v, digits) + 0:g}' for v in values)
    folder.mkdir(exist_ok=True)
    for name, (pose, things) in holds.items():
        lines = [f'<!-- Made by art/people/{made_by}. -->', '<Object name="Holds">']
        for piece, joint, place, axes, scale, point, beside, at in things:
            if at:
                turn, origin = pose.figure().world(at)
                place = TO_SCRIPT.T @ (origin + turn @ (TO_SCRIPT @ place - PLACES[INDEX[at]]))
                axes = TO_SCRIPT.T @ turn @ TO_SCRIPT @ axes
            point = axes @ point * scale
            place = None if place is None else place - point
            if joint.startswith('grip'):  # as the hand is while it waits
                turn, origin = pose.figure().world(joint)
                back = TO_SCRIPT.T @ turn.T @ TO_SCRIPT
                place = back @ (beside - point) if place is None else back @ (place - TO_SCRIPT.T @ origin)
                axes = back @ axes
            elif joint:
                place = place - TO_SCRIPT.T @ PLACES[INDEX[joint]]
            degrees = np.degrees([np.arcsin(-axes[1, 2]), np.arctan2(axes[0, 2], axes[2, 2]), np.arctan2(axes[1, 0], axes[1, 1])])
            fields = ''.join(f' {field}="{value}"' for field, value in (('piece', piece), ('joint', joint)) if value)
            lines.append(f'  <Object position="{numbers(place, 3)}" degrees="{numbers(degrees, 1)}" scale="{scale:g}"><HandHold{fields}/></Object>')
        (folder / f'{name}.xml').write_text('\n'.join(lines + ['</Object>\n']))
