"""Making music, and listening to it. clips.py says how movements work.

Each family of instruments has a movement, which takes how much is going on (0 waits for the first note, 1 plays,
2 shows off), and says where the instrument is meanwhile. Both are made from the same numbers, so hands and strings
meet: `make.py -- music` writes the clips, and the holds under assets/Musica/Holds."""
import holds
from clips import ANKLE, SIT, Pose, V, ease, hump, idle, mix, sit, swing
from figure import swing as swing_to, unit
from holds import TO_SCRIPT, hand, hold

BAR = 2.  # seconds of four beats
MOUTH = V(0, 1.255, .185)


def beat(t, many=4, late=0.):
    """1 on the beat, 0 between two."""
    return .5 + .5 * swing(t, many, late - .25)


def groove(t, much, nod=5, lean=0, look=0):
    """Knees on the beat, the weight from side to side, a foot that taps."""
    a, b, wild = swing(t) * (.3 + .7 * much), beat(t) * much, max(0, much - 1)
    p = Pose(move=V(.018 * a, 0, -.014 - .014 * b - .03 * wild), hips=V(lean / 2, 2 * a, 3 * a))
    p.chest, p.head = V(lean + 1.5 * b - 7 * wild, -3 * a, 4 * a), V(look + nod * b - 8 * wild, 2.5 * a, 2 * a)
    for _, l in p.sides():
        l.ankle = ANKLE + (.025 + .05 * wild, 0, 0)
    p.right.pitch = p.right.toes = 12 * (1 - beat(t)) * min(much, 1)
    return p


def before(ahead, scale=1.):
    return [hold('', '', (0, 0, ahead), face=(0, 0, -1), scale=scale)]


def in_hand(movement, side, wrist, was, now):
    """Nobody plays: it hangs in one hand, which holds it as before. What looked to `was` looks to `now`."""
    def carry(t):
        p, played = idle(t), movement(0, 0)
        flip, (l, before) = V(side, 1, 1), ((p.left, played.left) if side > 0 else (p.right, played.right))
        lowered = swing_to(TO_SCRIPT @ V(*was), TO_SCRIPT @ V(*now))
        hand(p, side, 'chest', V(*wrist), (0, 0, 1), (0, 1, 0))
        l.fingers, l.palm = lowered @ (before.fingers * flip) * flip, lowered @ (before.palm * flip) * flip
        return p
    return carry


# ---------------------------------------------------------------- voice and wind

def sing(t, much):
    p = groove(t, much, 2, look=-4)
    out = (.5 + .5 * swing(t, 1, .1)) * min(much, 1)
    hand(p, -1, 'head', V(-.075, 1.10, .22), (.75, .45, .45), (.5, 0, -.85))
    hand(p, 1, 'chest', V(.22 + .08 * out, .86 + .17 * out * much, .08 + .12 * out), (.5, -.5 + out * much, .7), (-.4, .8, .3))
    return p


def harmonica(t, much):
    p = groove(t, much, 3, 5, 3)
    flap = beat(t, 8) * min(much, 1)
    hand(p, 1, 'head', V(.085, 1.18, .205), (-.35, 1, .1), (-1, 0, -.5))
    hand(p, -1, 'head', V(-.08 - .015 * flap, 1.18, .22), (.4 - .5 * flap, 1, .3), (1, 0, -.5 + flap))
    return p


def trumpet(t, much):
    p = groove(t, much, 1.5, -3, 5)
    hand(p, 1, 'head', V(.06, 1.135, .285), (-.45, .6, .7), (-1, 0, 0))
    hand(p, -1, 'head', V(-.07, 1.20, .27), (.55, .45 - .35 * beat(t, 8) * min(much, 1), .7), (.6, -.7, 0), (1, -.5, 0))
    return p


def saxophone(t, much):
    p = groove(t, much, 0, 2 + 7 * swing(t, 1, .2) * much)
    p.head = V(1, 0, 0)
    for side, high, ahead in ((1, 1.05, .225), (-1, .90, .19)):
        hand(p, side, 'chest', V(.085 * side, high, ahead), (-.7 * side, .25 * swing(t, 8, -.3) * min(much, 1) * (side < 0), .7), (-side, 0, -.6))
    return p


# ---------------------------------------------------------------- strings

def strings(body, neck, fret, strokes, wide, nod):
    """The right hand beats so many `strokes` that `wide`; the left one changes chords around `fret`."""
    def movement(t, much):
        p = groove(t, much, nod, look=8)
        p.head = p.head + (0, 0, 12)
        on = min(much, 1)
        slide = (ease(t, .42, .5) - ease(t, .92, 1)) * .05 * on
        hand(p, 1, 'chest', V(*body) + unit(neck) * (fret - slide) + (.01, -.065, .01), (-.25, 1, .45), (0, .3, -1), (.4, -1, -.2))
        stroke = swing(t, strokes) * much
        hand(p, -1, 'chest', V(*body) + (-.085, .075 + wide * stroke, .065), (.8, -.6 + .45 * stroke, .1), (0, 0, -1), (1, 0, -.3))
        return p
    return movement, [hold('hook_extern1', 'chest', body, neck, scale=.85)]


VIOLIN, SCROLL, BOWING = V(.115, 1.115, .185), unit((.62, -.05, .78)), unit((.80, .16, -.45))


def violin(t, much):
    p = groove(t, much, 0)
    p.head = V(5, 13, 16)
    hand(p, 1, 'chest', VIOLIN + SCROLL * .15 + (.02, -.07 + .004 * swing(t, 12) * much, -.01), (-.1, 1, .3), (-.7, 0, -.7), (.2, -1, 0))
    hand(p, -1, 'chest', V(-.10, 1.06, .235) + BOWING * .065 * swing(t, 2 * max(much, 1)) * min(much, 1), (.45, .45, .75), (0, -1, .2), (1, -.5, 0))
    return p


# ---------------------------------------------------------------- keys and drums

def keys(t, much):
    p = groove(t, much * .7, 5, 6, 12)
    for side, strokes, run in ((1, 4, .025), (-1, 8, .06)):
        up = (1 - beat(t, strokes)) * much
        hand(p, side, '', V(side * .13 + run * swing(t, 1, .2 * side) * much, .835 + .022 * up, .235), (-.1 * side, -.45 + .3 * up, 1), (0, -1, 0))
    return p


def groovebox(t, much):
    """One hand on the pads; the other turns a knob, or is in the air."""
    p = groove(t, much, 9, 7, 10)
    up, air = (1 - beat(t, 8)) * min(much, 1), max(0, much - 1)
    hand(p, -1, '', V(-.08 + .05 * swing(t, 2) * much, .85 + .03 * up, .22), (.1, -.6 + .4 * up, 1), (0, -1, 0))
    hand(p, 1, '', V(.13 + .17 * air, .865 + air * (.40 + .04 * beat(t)), .24 - .12 * air), (-.3 + .4 * swing(t, 2) * much, -.6 + 2 * air, 1 - air * .8), (0, -1 + air, air))
    return p


def hand_drum(t, much):
    p = groove(t, much, 6, 3, 8)
    for side in (1, -1):
        up = (1 - beat(t, 4, .5 * (side > 0))) * much
        hand(p, side, 'hips', V(.095 * side, .865 + .055 * up, .17), (-.4 * side, -.35 + .7 * up, 1), (0, -1, 0))
    return p


def drum_kit(t, much):
    p = sit(t)
    p.move, p.chest, p.head = V(0, 0, SIT + .05), V(7 + 2 * beat(t) * much, 0, 7 * swing(t) * much), V(-2 + 7 * beat(t) * much, 0, 6 * swing(t))
    for side, l in p.sides():
        up = (1 - beat(t, 4 if side > 0 else 8, .5 * (side > 0))) * much
        l.ankle, l.pitch = V(.13, -.24, .075), 16 * (1 - beat(t, 2 if side > 0 else 4)) * min(much, 1)
        hand(p, side, '', V(.17 * side + .04 * swing(t) * much, .68 + .06 * up, .21), (.1 * side, -.3 + .75 * up, 1), (-.4 * side, -1, 0))
    return p


FAMILIES = dict(  # movement, holds
    sing=(sing, [hold('hook_extern1', 'grip_r', (-.02, 1.135, .255), (.1, 1, -.4))]),
    harmonica=(harmonica, [hold('hook_extern1', 'grip_l', MOUTH + (0, 0, .012), at='head')]),
    trumpet=(trumpet, [hold('hook_extern1', 'grip_l', MOUTH, (0, 1, .18), (-1, 0, 0), .8, (-.225, 0, 0), at='head')]),
    saxophone=(saxophone, [hold('hook_extern1', 'grip_l', MOUTH, (0, 1, .22), (-1, 0, 0), .8, (-.19, .36, 0), at='chest')]),
    ukulele=strings((-.035, .885, .15), (1, .45, .25), .21, 8, .018, 3),
    guitar=strings((-.05, .81, .15), (1, .50, .12), .33, 4, .034, 6),
    bass=strings((-.05, .80, .14), (1, .68, .10), .38, 8, .006, 10),
    violin=(violin, [hold('hook_extern1', 'grip_l', VIOLIN, SCROLL, (-.25, 1, 0), .85, at='chest'), hold('hook_extern2', 'grip_r', (-.06, 1.11, .285), BOWING, scale=.75, point=(0, -.24, 0))]),
    keys=(keys, before(.37)),
    groovebox=(groovebox, before(.36, 1.15)),
    hand_drum=(hand_drum, [hold('hook_extern1', 'hips', (0, .80, .24), (0, 1, .25), scale=.75)]),
    drum_kit=(drum_kit, [hold('', '', (0, 0, .5), scale=.8)] + [
        hold(piece, grip, (.175 * side, .655, .27), (0, 1, .25), point=(0, 0, -.09)) for piece, grip, side in (('hook_extern1', 'grip_r', -1), ('hook_extern2', 'grip_l', 1))]))
CARRIED = dict(
    sing=in_hand(sing, -1, (-.19, .80, .16), (0, 1, -.3), (0, .5, 1)), harmonica=in_hand(harmonica, 1, (.18, .80, .16), (0, 0, 1), (0, -.4, 1)),
    trumpet=in_hand(trumpet, 1, (.19, .80, .17), (0, 0, 1), (.15, -.75, .6)), saxophone=in_hand(saxophone, 1, (.19, .86, .20), (0, 1, 0), (.25, 1, .15)),
    violin=in_hand(violin, 1, (.20, .80, .15), SCROLL, (.1, .9, .5)))
HOLDS = {**FAMILIES, 'upright_piano': (keys, before(.42, 1.09)), 'grand_piano': (keys, before(.52, 1.07))}


def take(t):
    """Takes an instrument from its stand with both hands, or puts it back."""
    p = idle(0)
    p.move, p.hips, p.chest, p.head = p.move + (0, .03, -.05), V(20, 0, 0), V(9, 0, 0), V(4, 0, 0)
    for side in (1, -1):
        hand(p, side, '', V(.15 * side, .66, .36), (-.2 * side, -.5, 1), (-side, 0, 0))
    return mix(idle(0), p, hump(t, 0, 1))


# ---------------------------------------------------------------- the crowd, and the end

def sway(t):
    p = groove(t, 1, 6)
    for side in (1, -1):
        hand(p, side, 'chest', V(side * (.035 + .06 * (1 - beat(t))), .98, .21), (-.2 * side, .7, .7), (-side, 0, 0))
    return p


def arms_up(p, t, wave):
    for side in (1, -1):
        hand(p, side, 'chest', V(side * .30 + wave * swing(t, 2), 1.33 + .03 * beat(t), .10), (.3 * side, 1, 0), (0, 0, 1), (1, -.3, 0))
    p.head = p.head + (-9, 0, 0)
    return p


def jump(t):
    p, air = groove(t, 1), (1 - beat(t)) ** 2
    p.move = p.move + (0, 0, .07 * air - .02)
    for _, l in p.sides():
        l.ankle, l.pitch = l.ankle + (0, 0, .06 * air), -22 * air
    return arms_up(p, t, .03)


def boo(p, t):
    """Shakes the head; one hand at the mouth, the other waves them off."""
    p.chest, p.head = p.chest + (6, 0, 0), V(-3, 0, 15 * swing(t, 2))
    hand(p, 1, 'head', V(.11, 1.17, .19), (-.2, 1, .3), (-1, 0, 0))
    hand(p, -1, 'chest', V(-.19, 1.06 - .07 * beat(t), .27), (0, .3 - 1.3 * beat(t), 1), (0, -1, 0))
    return p


def bow(t):
    down = ease(t, .08, .28) - ease(t, .48, .68)
    p = idle(t)
    p.move, p.hips, p.chest, p.head = p.move + (0, .05 * down, 0), V(28 * down, 0, 0), V(10 * down, 0, 0), V(6 * down - 4, 0, 0)
    hand(p, -1, 'chest', V(-.05, .88, .15), (1, 0, .1), (0, 0, -1))
    hand(p, 1, 'chest', V(.33, .90 + .25 * hump(t, .62, 1), .05), (1, -.4 + 1.4 * hump(t, .62, 1), 0), (0, 0, 1))
    return p


def sorry(t):
    """That didn't go well: the shoulders say so."""
    p, up = idle(t), hump(t, .1, .6)
    p.head = V(10 - 6 * up, 10 * up, 0)
    for side, l in p.sides():
        hand(p, side, 'chest', V(side * (.22 + .05 * up), .85 + .12 * up, .14), (.7 * side, -.4 + .6 * up, .7), (0, 1, 0))
        l.shrug = 13 * up
    return p


CLIPS = {
    'take_instrument': (take, 1.1, 20, {}),
    **{f'{name}_{how}': (lambda t, movement=movement, much=much: movement(t, much), BAR, rate, {})
       for name, (movement, _) in FAMILIES.items() for how, much, rate in (('wait', 0, 4), ('play', 1, 24), ('boost', 2, 24))},
    **{f'{name}_carry': (movement, BAR, 4, {}) for name, movement in CARRIED.items()},
    'crowd_sway': (sway, BAR, 16, {}), 'crowd_jump': (jump, BAR, 20, {}), 'crowd_boo': (lambda t: boo(groove(t, 0), t), BAR, 16, {}),
    'seated_cheer': (lambda t: arms_up(sit(t), t, .04), BAR, 16, {}), 'seated_boo': (lambda t: boo(sit(t), t), BAR, 16, {}),
    'band_bow': (bow, 4, 15, {}), 'band_wave': (lambda t: arms_up(groove(t, .6), t, .06), BAR, 16, {}), 'band_sorry': (sorry, 3.5, 12, {})}



def write_holds(folder):
    holds.write_holds(folder, {name: (movement(0, 0), things) for name, (movement, things) in HOLDS.items()}, 'music.py')
