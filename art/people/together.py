"""What two people do with each other. **Add an action of two here**, as a pair: the half of who asks, the half of who answers.

They face each other, gestures.APART from each other, and begin together. Both halves take the same time and use the same
moments, and hands that touch are sent to the same place in the room."""
from acts import horse_dance
from clips import V, ease, hump, mix, swing
from gestures import (BETWEEN, arms_crossed, behind_back, behind_head, both, hand, heel_up, hop, lean, on_cheek, on_heart, on_hip, open_palm, palm_out,
                      reach, rest, shrug, slump, span, step)


def whole(t):
    return span(t, 0, .14, .86, 1)


def hold_hands(p, part, above, z=.90, out=.10):
    """Both of them; one person's hands lie on the other's."""
    return both(reach, p, part, (out, BETWEEN + .055, z + (.02 if above else -.02)), fingers=(0, -1, 0), palm=(0, 0, -1 if above else 1))


def shake_head(p, t, begin, end, many=6):
    return lean(p, span(t, begin, begin + .06, end - .06, end), head=(3, 0, 17 * swing(t, many)))


def let_down(p, t):
    """The end of every no, for who asked."""
    return slump(p, span(t, .60, .74, .88, 1))


# ---------------------------------------------------------------- talking

def speak(p, t, part):
    open_palm(p, 'right', part, swing(t, 7))
    open_palm(p, 'left', part * (.55 + .45 * swing(t, 2, .3)), swing(t, 5, .3))
    return lean(p, part, chest=(2 * swing(t, 4), 0, 5 * swing(t, 2)), head=(3 * swing(t, 7), 5 * swing(t, 2), 0))


def nod(p, t, part):
    return lean(p, part, head=(7 * max(0, swing(t, 6)), -5, 0))


def laugh(p, t, part):
    both(hand, p, part, (-.010, -.125, -.260), (1, .3, -.3), (-1, -.2, -.2), (0, 1, 0), 4 + 3 * swing(t, 16))
    return lean(p, part, chest=(-8 + 2 * swing(t, 16), 0, 0), head=(-12, 0, 0))


def chat_asks(t):
    p = nod(speak(rest(), t, span(t, 0, .10, .38, .48)), t, span(t, .42, .50, .66, .74))
    return laugh(p, t, span(t, .70, .78, .90, 1))


def chat_answers(t):
    p = on_hip(nod(rest(), t, span(t, 0, .10, .36, .44)), 'left', span(t, .02, .14, .34, .44))
    return laugh(speak(p, t, span(t, .38, .48, .66, .74)), t, span(t, .72, .80, .90, 1))


def small_talk_asks(t):
    """Strangers: a little wave, and the hands don't know where to go."""
    p = behind_back(rest(), 'left', whole(t))
    palm_out(p, 'right', span(t, 0, .08, .20, .28), swing(t, 10))
    open_palm(p, 'right', span(t, .22, .30, .48, .58), swing(t, 6))
    return nod(behind_head(p, 'right', span(t, .60, .72, .86, 1), swing(t, 12)), t, span(t, .5, .6, .88, 1))


def small_talk_answers(t):
    p = both(behind_back, rest(), whole(t))
    lean(p, whole(t), hips=(0, 0, 6 * swing(t, 2)), move=(0, .012 * swing(t, 3), 0))
    return open_palm(nod(p, t, span(t, .05, .15, .46, .54)), 'right', span(t, .50, .60, .80, .92), swing(t, 6))


def talk_in_vain(t):
    return shrug(speak(rest(), t, span(t, 0, .12, .48, .60)), span(t, .54, .68, .84, 1))


def turn_a_deaf_ear(t):
    cross = span(t, .10, .28, .86, 1)
    p = lean(arms_crossed(rest(), cross), cross, chest=(-4, 0, 14), head=(-8, 0, 30))
    p.right.pitch = 20 * max(0, swing(t, 7)) * cross
    p.right.toes = p.right.pitch
    return p


# ---------------------------------------------------------------- dancing

def dance_together(t):
    """Hopping around each other, and three times their palms meet."""
    p = mix(rest(), horse_dance(t * 4, lambda t: 0 if 2 <= t % 4 < 3 else .10 * swing(t)), span(t, 0, .05, .94, 1))
    up = span(t, .46, .51, .70, .75)
    apart = .07 * (1 - swing((t - .51) / .19, 3, .25)) / 2
    return both(reach, p, up, (.13, BETWEEN + .025 + apart, 1.05), fingers=(0, -.1, 1), palm=(0, -1, 0))


def dance_alone(t):
    return behind_head(mix(rest(), horse_dance(t * 1.8), span(t, 0, .10, .42, .60)), 'right', span(t, .58, .70, .88, 1), swing(t, 10))


def sore_feet(t):
    """Not with these feet."""
    show = span(t, .25, .42, .80, .96)
    p = lean(rest(), show, chest=(6, 0, 0), head=(20, 0, -10), move=(.03, .01, 0))
    p.right.ankle, p.right.pitch, p.right.toes = p.right.ankle + V(.03, -.13, .02) * show, 35 * show, 35 * show
    return palm_out(open_palm(p, 'right', show * .6), 'left', show, swing(t, 6))


# ---------------------------------------------------------------- asking

def offer_hands(t, until):
    p = lean(on_heart(rest(), 'right', span(t, 0, .10, .20, .32)), span(t, 0, .2, until, until + .14), chest=(3, 0, 0), head=(-2, 7, 0))
    return p, span(t, .20, .36, until, until + .14)


def swing_hands(p, t, part, above):
    return hold_hands(p, part, above, .92 + .035 * swing(t, 5) * span(t, .52, .58, .80, .86))


def date_asks(t):
    p, out = offer_hands(t, .86)
    return swing_hands(p, t, out, False)


def date_yes(t):
    p = both(on_cheek, rest(), span(t, .10, .22, .32, .44))
    return swing_hands(hop(lean(p, whole(t), head=(0, -8, 0)), hump(t, .56, .68) + hump(t, .68, .80), .04), t, span(t, .34, .48, .86, 1), True)


def date_in_vain(t):
    p, out = offer_hands(t, .52)
    return let_down(hold_hands(p, out, False), t)


def kind_no(t):
    return shake_head(on_heart(rest(), 'left', span(t, .24, .40, .84, 1)), t, .36, .76)


def kneel(p, part):
    p.move = p.move + V(0, .07, -.245) * part
    p.left.ankle, p.left.knee = p.left.ankle + V(.03, -.085, 0) * part, V(.15, -1, .1)
    p.right.ankle, p.right.knee = p.right.ankle + V(.02, .275, .035) * part, V(.1, -1, -.6 * part)
    p.right.pitch, p.right.toes = -62 * part, -8 * part
    return lean(p, part, chest=(-3, 0, 0), head=(-22, 0, 0))


def show_ring(t, until):
    p = on_heart(kneel(rest(), span(t, 0, .16, .84, 1)), 'left', span(t, .08, .20, .80, .94))
    return reach(p, 'right', span(t, .12, .26, until, until + .12), (.05, BETWEEN + .075, .86), fingers=(0, -1, -.1), palm=(0, 0, 1))


def ring_asks(t):
    return show_ring(t, .78)


def ring_yes(t):
    p = lean(both(on_cheek, rest(), span(t, .16, .26, .38, .48)), span(t, .05, .2, .62, .72), head=(16, 0, 0))
    reach(p, 'left', span(t, .38, .50, .62, .70), (.05, BETWEEN + .06, .95), fingers=(0, -1, -.2), palm=(0, 0, -1))
    both(hand, p, span(t, .64, .72, .88, 1), (.145, -.05, .25), (1, .3, -.2), (.25, -.25, 1), (0, -1, 0), 10)
    return hop(p, hump(t, .68, .80) + hump(t, .80, .92), .10)


def ring_in_vain(t):
    return slump(show_ring(t, .60), 1.6 * span(t, .62, .74, .84, 1))


def ring_no(t):
    """Closes the box, gently."""
    p = lean(rest(), span(t, .05, .2, .84, 1), chest=(6, 0, 0), head=(14, 0, 0))
    reach(p, 'left', span(t, .32, .46, .58, .70), (.05, BETWEEN + .06, .97 - .04 * ease(t, .46, .54)), fingers=(0, -1, -.1), palm=(0, 0, -1))
    return shake_head(on_heart(p, 'right', span(t, .2, .34, .84, 1)), t, .52, .86, 7)


def right_hand_out(p, part, z=.93):
    return reach(lean(p, part, chest=(4, 0, 9)), 'right', part, (.022, BETWEEN + .055, z), fingers=(-.1, -1, 0), palm=(-1, 0, 0))


def pumping(t):
    return .93 + .028 * swing(t, 6) * span(t, .44, .50, .74, .80)


def deal_asks(t):
    return right_hand_out(open_palm(rest(), 'left', span(t, 0, .10, .24, .36), swing(t, 6)), span(t, .14, .30, .82, .98), pumping(t))


def deal_yes(t):
    p = hand(rest(), 'left', span(t, .04, .14, .24, .36), (-.060, -.170, .020), (.6, 0, -1), (-.3, 0, 1), (0, 1, 0))  # thinks it over
    return nod(right_hand_out(p, span(t, .28, .44, .82, .98), pumping(t)), t, span(t, .4, .5, .8, .9))


def deal_in_vain(t):
    return let_down(right_hand_out(rest(), span(t, .08, .26, .54, .70)), t)


def deal_no(t):
    return shake_head(shrug(rest(), span(t, .26, .44, .80, 1)), t, .40, .80)


# ---------------------------------------------------------------- being nice

def strike_a_pose(t, until):
    on = span(t, 0, .18, until, until + .16)
    p = on_hip(lean(rest(), on, hips=(0, -5, 8), chest=(0, 9, -12), head=(-3, 8, 4), move=(.035, 0, -.006)), 'left', on)
    hand(p, 'right', span(t, .04, .18, .32, .44), (.090, -.060 + .12 * ease(t, .16, .34), .220), (1, 0, .1), (-.5, .4, .9), (-1, .1, 0), 8)
    return hand(p, 'right', span(t, .36, .48, until, until + .16), (.120, -.150, -.130 + .02 * swing(t, 5)), fingers=(0, -1, .25))


def flirt_asks(t):
    return strike_a_pose(t, .82)


def giggle(t):
    shy = span(t, .30, .46, .84, 1)
    p = behind_back(lean(rest(), shy, hips=(0, 0, 13 * swing(t, 3)), head=(9 + 2 * swing(t, 14), -11, 14)), 'left', shy)
    p.right.ankle, p.right.pitch = p.right.ankle + V(-.02, .07, .035) * shy, -35 * shy
    return hand(p, 'right', shy, (-.060, -.185, .055), (.7, 0, -1), (-.6, 0, .8), (0, 1, 0), 6)


def flirt_in_vain(t):
    return let_down(strike_a_pose(t, .54), t)


def look_at_watch(t):
    on = span(t, .26, .42, .82, 1)
    p = hand(lean(rest(), on, head=(20, 0, 10)), 'left', on, (-.020, -.210, -.090), (1, -.2, -.3), (-1, -.3, 0), (0, 0, -1))
    return hand(p, 'right', span(t, .40, .52, .76, .92), (-.100, -.170, -.040 + .014 * swing(t, 9)), (1, 0, -.5), (-.8, -.4, -.5), (0, 0, -1))


UPRIGHT = dict(fingers=(-.1, -1, 0), palm=(-1, 0, 0))  # a fist around stems


def bring_flowers(t, until):
    p = behind_back(lean(rest(), span(t, .2, .4, until, until + .16), chest=(4, 0, 6), head=(0, 7, 0)), 'right', span(t, 0, .12, .20, .34))
    return reach(p, 'right', span(t, .20, .38, until, until + .16), (.02, BETWEEN + .065, .95), **UPRIGHT)


def gift_asks(t):
    return behind_head(bring_flowers(t, .52), 'left', span(t, .60, .72, .88, 1), swing(t, 10))


def gift_yes(t):
    """Takes them at half time, and smells them."""
    p = on_cheek(rest(), 'left', span(t, .26, .38, .84, 1))
    reach(p, 'right', span(t, .34, .48, .84, 1), (.02, BETWEEN + .065 + .03 * ease(t, .52, .66), .95 + .07 * ease(t, .52, .66)), **UPRIGHT)
    return lean(p, span(t, .54, .68, .84, 1), head=(13, -6, 0))


def gift_in_vain(t):
    return let_down(bring_flowers(t, .64), t)


def sneeze(t):
    """Flowers don't agree with everybody."""
    before, out = span(t, .34, .54, .56, .60), span(t, .56, .60, .66, .82)
    p = lean(lean(rest(), before, chest=(-9, 0, 0), head=(-16, 0, 0)), out, chest=(9, 0, 30), head=(16, 0, 30))
    hand(p, 'left', span(t, .44, .56, .74, .90), (-.050, -.150, .060), (.7, 0, -1), (-.6, 0, .8), (0, 1, 0), 6)
    return palm_out(p, 'right', span(t, .62, .74, .88, 1), swing(t, 8))


def arms_wide(p, part):
    return both(hand, p, part, (.215, -.200, -.030), (.6, .7, -.6), (.7, -1, .1), (-1, -.6, .2), 6)


def embrace(t, high):
    """Cheek beside cheek: each goes a little to the own left. One's arms lie above the other's."""
    near, close = span(t, .10, .34, .76, .98), span(t, .26, .40, .70, .82)
    p = step(arms_wide(rest(), span(t, 0, .14, .84, 1)), near, .185, .060)
    lean(p, ease(near), hips=(0, 0, 4 * swing(t, 3) * close), chest=(0, 9, 0), head=(-2, 17, 8))
    z, pat = (1.06 if high else .93), .012 * max(0, swing(t, 9)) * close
    reach(p, 'left', close, (.085, -.490, z), elbow=(1, .2, -.2), fingers=(-1, -.45, 0), palm=(-.4, 1, 0), shrug=5)
    return reach(p, 'right', close, (.175, -.480 - pat, z), elbow=(1, .2, -.2), fingers=(-1, -.55, 0), palm=(-.5, 1, 0), shrug=5)


def hug_in_vain(t):
    return let_down(step(arms_wide(rest(), span(t, 0, .18, .54, .72)), span(t, .10, .34, .70, .96), .06), t)


def keep_distance(t):
    p = step(rest(), span(t, .16, .38, .74, .98), -.13)
    return lean(both(palm_out, p, span(t, .16, .32, .78, .96), swing(t, 6)), span(t, .16, .32, .78, .96), chest=(-7, 0, 0))


# ---------------------------------------------------------------- kissing

def pucker(p, part):
    """The lips are in the middle then: chins ahead, and each head leans to its own left, so that noses pass each other."""
    return lean(p, part, hips=(4, 0, 0), chest=(5, 0, 0), head=(-24, 18, -5), move=(0, -.012, .004))


def kiss(t, asks):
    p = hold_hands(step(rest(), span(t, .06, .28, .76, .98), .088), span(t, .04, .24, .80, .98), not asks, .86, .13)
    pucker(p, span(t, .26, .42, .62, .76))
    return p if asks else heel_up(p, .6 * span(t, .38, .48, .62, .74))


def kiss_in_vain(t):
    return let_down(pucker(both(behind_back, rest(), span(t, 0, .2, .6, .8)), span(t, .10, .36, .50, .64)), t)


def turn_the_cheek(t):
    away = span(t, .20, .38, .72, .96)
    return palm_out(lean(rest(), away, hips=(-3, 0, 0), chest=(-10, 0, 12), head=(-3, 0, 34), move=(0, .03, 0)), 'right', away)


def dip(t):
    return span(t, .36, .48, .64, .76)


def sweep_asks(t):
    """Holds the other one by the waist, and leans as far as the other one gives way."""
    near = span(t, .04, .24, .80, .98)
    p = lean(step(rest(), near, .148), span(t, .08, .24, .80, .94), head=(-18, 18, -5))
    lean(p, dip(t), hips=(4, 0, 0), chest=(4, 0, 0), head=(-14, 0, 0), move=(0, -.080, 0))
    return both(reach, p, span(t, .08, .28, .78, .96), (.135, -.420, .880), elbow=(1, .4, -.4), fingers=(-.4, -1, 0), palm=(-1, .3, 0))


def sweep_yes(t):
    near = span(t, .04, .24, .80, .98)
    p = lean(step(rest(), near, .148), span(t, .08, .24, .80, .94), head=(-18, 18, -5))
    heel_up(lean(p, dip(t), hips=(-4, 0, 0), chest=(-6, 0, 0), head=(-2, 0, 0)), dip(t))
    return both(reach, p, span(t, .12, .30, .78, .96), (.150, -.385 + .06 * dip(t), 1.100), elbow=(1, .2, -.5), fingers=(-.4, -1, .1), palm=(-.6, 0, -1), shrug=6)


def stumble(t):
    """Nobody is there any more."""
    off = span(t, .30, .46, .62, .90)
    p = step(arms_wide(rest(), span(t, 0, .18, .60, .80)), span(t, .14, .44, .66, .96), .20)
    heel_up(lean(p, off, hips=(13, 0, 0), chest=(5, 0, 0), head=(-14, 0, 0)), off)
    for side, l in p.sides():
        l.wrist = l.wrist + V(0, .06 * swing(t, 8, .25 * side), .07 * swing(t, 8)) * off
    return p


def sidestep(t):
    aside = span(t, .14, .36, .78, 1)
    return palm_out(lean(step(rest(), aside, -.08, .36), aside, chest=(-4, 6, -16), head=(0, 0, -18)), 'right', span(t, .36, .5, .78, .94), swing(t, 7))


# ---------------------------------------------------------------- parting

def break_up(t):
    """With a hand on the heart; but the hand that is held out isn't taken."""
    say, no, away = span(t, .02, .14, .32, .42), span(t, .38, .48, .62, .74), span(t, .50, .66, .88, 1)
    p = on_heart(lean(rest(), say, head=(13, 0, 0)), 'right', say)
    p = shake_head(both(palm_out, p, no * .8), t, .40, .66, 5)
    return on_heart(lean(step(p, away, -.08), away, chest=(5, 0, 16), head=(12, 0, 24)), 'right', away)


def heartbroken(t):
    ask, sob = span(t, .28, .40, .50, .60), span(t, .52, .66, .88, 1)
    p = open_palm(lean(rest(), ask, chest=(4, 0, 0), head=(-4, 0, 0)), 'right', ask)
    p = lean(p, sob, chest=(8, 0, 0), head=(15 + 2 * swing(t, 14), 0, 0))
    return both(hand, p, sob, (-.055, -.200, .075), (.8, 0, -1), (-.25, .1, 1), (0, 1, 0), 6 + 2 * swing(t, 14))


def show_the_door(t):
    point = span(t, .40, .54, .84, 1)
    p = lean(shrug(rest(), span(t, 0, .14, .30, .44)), point, chest=(0, 0, -10), head=(6, 0, -22))
    return hand(p, 'right', point, (.310, -.080, -.020), (.2, .6, -1), (1, -.2, .1), (0, -.6, .8))


def dismissed(t):
    p = on_heart(lean(rest(), span(t, .10, .22, .40, .52), chest=(-7, 0, 0), head=(-6, 0, 0)), 'right', span(t, .16, .28, .42, .54))
    return slump(p, 1.4 * span(t, .48, .64, .88, 1))


def pair(name, asks, answers, seconds=3.6):
    return {name + '_asks': (asks, seconds, 15, {}), name + '_answers': (answers, seconds, 15, {})}


TOGETHER = {
    **pair('chat', chat_asks, chat_answers, 5), **pair('small_talk', small_talk_asks, small_talk_answers, 5), **pair('talk_no', talk_in_vain, turn_a_deaf_ear, 5),
    'dance_together': (dance_together, 8, 20, {}), **pair('dance_no', dance_alone, sore_feet),
    **pair('date', date_asks, date_yes, 4.2), **pair('date_no', date_in_vain, kind_no),
    **pair('ring', ring_asks, ring_yes, 5.6), **pair('ring_no', ring_in_vain, ring_no, 5.6),
    **pair('deal', deal_asks, deal_yes), **pair('deal_no', deal_in_vain, deal_no),
    **pair('flirt', flirt_asks, giggle), **pair('flirt_no', flirt_in_vain, look_at_watch),
    **pair('gift', gift_asks, gift_yes, 4.2), **pair('gift_no', gift_in_vain, sneeze, 4.2),
    **pair('hug', lambda t: embrace(t, False), lambda t: embrace(t, True), 4.2), **pair('hug_no', hug_in_vain, keep_distance),
    **pair('kiss', lambda t: kiss(t, True), lambda t: kiss(t, False)), **pair('kiss_no', kiss_in_vain, turn_the_cheek),
    **pair('sweep', sweep_asks, sweep_yes, 5), **pair('sweep_no', stumble, sidestep),
    **pair('break_up', break_up, heartbroken, 4.6), **pair('dismissal', show_the_door, dismissed, 4.2)}
