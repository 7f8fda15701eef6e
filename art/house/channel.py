"""What the corner of the channel needs: games, songs, recipes and outfits on a shelf; a pinboard; props."""
from catalogue import piece
from forms import Look, rectangle
from looks import CORAL, INK, LEAF, METAL, MINT, PALE, SKY, SUN, TEAL, VIOLET, WHITE, WOOD, gloss, light


@piece
def cover_shelf(p):
    """For a wall: two boards on which covers stand and look into the room. `row_1` and `row_2` are their feet."""
    for row, y in enumerate((0, .30)):
        p.box(PALE, (1.24, .022, .11), (0, y, .055), .006)
        p.box(PALE.dark(.92), (1.24, .030, .010), (0, y + .020, .107), 0)
        p.spot(f'row_{row + 1}', (-.52, y + .011, .05))
    for x in (-.60, .60):
        p.box(WHITE, (.022, .34, .10), (x, .145, .050), .006)


@piece
def cover_box(p):
    """A game, a record, a recipe: its front takes the cover."""
    p.box(Look(SKY, .5, tint=1), (.150, .190, .022), (0, .095, 0), .003, (-8, 0, 0))
    p.sheet(Look('ffffff', .45, tint=2, even=True, picture=True), rectangle(.138, .176), (0, .0965, .0128), (-8, 0, 0))


@piece
def pinboard(p):
    """For a wall: what is on in Port Pudding, and what one wants to do."""
    p.box(WOOD, (.92, .62, .026), (0, 0, .013), .006, without='back')
    p.box(Look('d9a871', .95), (.86, .56, .006), (0, 0, .0265), 0, without='back')
    notes = ((-.29, .12, .17, .20, 'fbeed4', 4), (-.07, .15, .16, .15, 'ffe07a', -3), (.16, .13, .20, .14, 'f7c4cf', 5), (.34, .14, .10, .19, MINT, -4),
             (-.30, -.14, .16, .15, 'b9dcf7', -5), (-.05, -.11, .22, .20, 'fbeed4', 2), (.24, -.13, .20, .19, 'ffd0a8', -2))
    for i, (x, y, w, h, tone, turn) in enumerate(notes):
        z = .0300 + .0009 * i
        p.sheet(Look(tone, .9), rectangle(w, h), (x, y, z), (0, 0, turn))
        for line in range(3):
            p.sheet(INK, rectangle(w * (.66 if line < 2 else .4), .007), (x, y + h * .16 - line * .030, z + .0008), (0, 0, turn))
        p.ball(gloss((CORAL, TEAL, SUN, VIOLET)[i % 4]), .011, (x, y + h / 2 - .016, .036), around=8, rings=4)


@piece
def mini_fridge(p):
    """Mom says it is only for the night."""
    shell = Look(MINT, .35, tint=1)
    p.box(shell, (.50, .74, .46), (0, .40, -.02), .045, without='bottom front')
    p.hollow(shell, light('e8f1ee', .45), (.50, .74), (.40, .60, 0), .30, (0, .40, .21), .045)
    p.box(WHITE, (.40, .012, .26), (0, .40, .05), 0, without='left right back bottom')
    p.box(gloss(SKY), (.08, .18, .08), (-.11, .496, .10), 0, without='bottom back')
    p.lathe(gloss(SUN), [(.035, 0), (.035, .11), (.013, .16), (.013, .20)], (.0, .406, .08), around=6)
    p.box(gloss(CORAL), (.22, .09, .16), (-.05, .145, .09), 0, without='bottom back')
    p.ball(gloss(LEAF), .05, (.12, .45, .10), around=6, rings=4)
    door = p.part('door', (-.24, .05, .215))
    door.box(shell, (.48, .68, .045), (.24, .35, .02), .020)
    door.rod(METAL, (.42, .25, .058), (.42, .48, .058), .011, around=8)
    door.sheet(Look('fbeed4', .9), rectangle(.13, .10), (.20, .50, .0435), (0, 0, -6))
    door.ball(gloss(CORAL), .014, (.20, .54, .046), around=8, rings=4)
    for i, tone in enumerate((CORAL, SUN, SKY)):
        door.ball(gloss(tone), .012, (.12 + .05 * i, .30 + .02 * (i % 2), .046), around=6, rings=3)
    for x in (-.19, .19):
        for z in (-.18, .14):
            p.rod(INK, (x, 0, z), (x, .04, z), .018, around=6, caps='')
    p.spot('stand', (0, 0, .75))
