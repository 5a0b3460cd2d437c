"""Count And Fly."""
from props import *
from silhouettes import *


def count_and_fly_balloon_land():
    def hot_air():
        hull = "M0 -128C76 -128 112 -78 108 -22C104 34 54 62 36 92H-36C-54 62 -104 34 -108 -22C-112 -78 -76 -128 0 -128Z"
        return (line("M-32 90L-40 130M32 90L40 130", CREAM[0], 5)
                + banded(hull, [(rr(-120, -140, 240, 250, 0), TOMATO), ("M-64 -140C-80 -40 -50 40 -22 100H22C50 40 80 -40 64 -140Z", SUNNY), ("M-28 -140C-40 -40 -20 50 -8 100H8C20 50 40 -40 28 -140Z", SUNNY)], (-13, -13))
                + letters("3", 0, -26, 76, CREAM[0], 170, SUNNY[1]) + gloss("M-84 -44A88 84 0 0 1 -46 -98", 10))
    return card(
        rays(300, 150, ("#7CCBF8", "#97D6FA", "#B4E2FB")), cloud(440, 84, .9), cloud(60, 60, .8), cloud(470, 250, .6),
        flat("M-10 330Q110 270 260 330T522 320V400H-10Z", "#8BD07A"), flat("M-10 356Q200 320 522 362V400H-10Z", "#6FC05B"),
        put(hot_air, 292, 134, .94),
        wumble(292, 358, 0.265, TANGERINE, arms=(118, -118), hide=("foot-left", "foot-right")),
        put(lambda: form(poly([(-56, -26), (56, -26), (46, 34), (-46, 34)], 14), HONEY, (-6, -8), inner=line("M-50 -2H50M-24 -22L-20 30M24 -22L20 30", HONEY[1], 5)) + form(rr(-62, -34, 124, 18, 9), COCOA, (-3, -5), 0), 292, 338, .98),
        put(lambda: _sum("1", "2"), 100, 214))


def _sum(a, b, paper="#FFFFFF"):
    """An addition in a soft bubble, 150 wide."""
    return flat(rr(-76, -34, 152, 68, 34), paper, .94) + letters(a, -42, 0, 36, TOMATO[0], 165) + letters("+", 0, 4, 36, INK, 150) + letters(b, 42, 0, 36, SKY[1], 165)


def count_and_fly_space():
    def rocket():
        hull = "M-14 -172C-6 -182 6 -182 14 -172C70 -122 88 -62 84 6C80 50 70 78 60 100H-60C-70 78 -80 50 -84 6C-88 -62 -70 -122 -14 -172Z"
        return (form("M-38 96C-52 150 -18 164 -6 196C-2 204 2 204 6 196C18 164 52 150 38 96Z", TANGERINE, (-7, -5)) + flat("M-18 96C-24 132 -8 142 0 160C8 142 24 132 18 96Z", SUNNY[2])
                + form("M-70 20C-116 40 -134 84 -128 124C-126 136 -114 136 -104 128C-88 114 -70 106 -52 104Z", TOMATO, (-7, -5)) + form("M70 20C116 40 134 84 128 124C126 136 114 136 104 128C88 114 70 106 52 104Z", TOMATO, (-7, -5))
                + banded(hull, [(rr(-110, -190, 220, 300, 0), CREAM), ("M-110 -104Q0 -76 110 -104V-200H-110Z", TOMATO), ("M-110 70Q0 92 110 70V120H-110Z", PLUM)], (-13, -11))
                + form(ell(0, -14, 70), SUNNY, (-5, -7)) + flat(ell(0, -14, 58), "#BFE6FB"))
    def face():
        clip = new_id()
        return f'<clipPath id="{clip}"><path d="{ell(0, -14, 58)}"/></clipPath><g clip-path="url(#{clip})">{wumble(0, 78, .255, LEAF, hide=("arm-left", "arm-right"))}</g>' + gloss("M-40 -22A42 42 0 0 1 -16 -50", 7, .9)
    return card(
        rays(300, 180, ("#3A53B4", "#4863C4", "#5B78D4")), dots([(40, 180, 4), (200, 30, 3), (440, 40, 4), (480, 170, 3), (420, 340, 4), (220, 340, 3), (30, 330, 3)]),
        twinkles([(150, 60, 13), (466, 110, 11)], SUNNY[2]), put(lambda: planet(LAGOON, 30), 60, 72), put(lambda: planet(ROSE, 44, SUNNY), 446, 296, 1, -12),
        put(lambda: rocket() + face(), 302, 188, .86, 16), put(lambda: _sum("2", "3"), 106, 262, 1.04))


def count_and_fly_airport():
    def jet():
        hull = "M-196 -14C-196 -44 -160 -54 -110 -54H90C160 -54 206 -24 206 10C206 42 160 54 100 54H-70C-140 54 -196 26 -196 -14Z"
        return (form("M-186 -24L-206 -104Q-208 -118 -192 -116L-166 -114Q-156 -112 -150 -102L-104 -40Z", TOMATO, (-7, -7))
                + flat("M22 -40C6 -150 58 -202 108 -202C158 -202 206 -150 178 -36Z", "#DFF3FE", .5)
                + wumble(108, 2, 0.3, SKY, look=(9, 0), hide=("foot-left", "foot-right", "arm-left", "arm-right"))
                + line("M22 -40C6 -150 58 -202 108 -202C158 -202 206 -150 178 -36", "#FFFFFF", 7, .9) + gloss("M36 -118Q42 -154 66 -174", 8, .9)
                + banded(hull, [(rr(-220, -70, 440, 140, 0), CREAM), ("M-220 20Q0 44 220 14V80H-220Z", TOMATO)], (-9, -12))
                + "".join(form(ell(x, -14, 15), SKY, (4, 4), 0) for x in (-126, -82, -38)) + letters("5", 20, -16, 40, TOMATO[0], 175)
                + form("M-24 26H58Q70 28 62 40L-8 104Q-18 112 -34 110L-54 108Q-64 106 -58 94Z", SUNNY, (-7, -8)) + gloss("M150 -28Q174 -20 184 -6", 7, .9))
    return card(
        rays(300, 170, ("#FFB56B", "#FFC385", "#FFD3A2")), cloud(90, 120, .8), cloud(452, 60, .7),
        put(lambda: form(rr(-14, -70, 28, 110, 8), CREAM, (-5, -4), 0) + form(poly([(-38, -116), (38, -116), (26, -70), (-26, -70)], 9), SKY, (-6, -6)) + form(rr(-44, -130, 88, 18, 9), TOMATO, (-4, -5), 0), 62, 282),
        flat("M-10 290H522V400H-10Z", "#8FCB74"), flat("M-10 318H522V400H-10Z", "#7B72A6"), "".join(flat(rr(x, 346, 52, 12, 6), CREAM[0]) for x in range(14, 520, 92)),
        shadow(270, 334, 150), put(jet, 282, 222, .95, -6), put(lambda: _sum("4", "1"), 150, 58, .96))


def hot_air_balloon_icon():
    hull = area("M128 6C186 6 220 44 218 92C214 134 176 156 158 184H98C80 156 42 134 38 92C36 44 70 6 128 6Z")
    return soft(hull.difference(stroke("M98 -10Q80 90 112 200M158 -10Q176 90 144 200", 9)), 2).union(stroke("M104 188V212M152 188V212", 8)).union(box(90, 208, 76, 42, 12))


def rocket_icon():
    hull = area("M118 10Q128 0 138 10C182 56 188 110 176 178H80C68 110 74 56 118 10Z").difference(circle(128, 90, 23))
    fin = area("M70 118C40 138 28 168 32 204Q34 216 46 208L82 186Z")
    return soft(unary_union([hull, mirrored(fin)]), 4).union(soft(area("M100 190H156Q158 222 128 250Q98 222 100 190Z"), 5))


def aeroplane_icon():
    half = area("M128 6C146 6 152 34 152 70V92L240 150Q250 158 250 170V176Q250 186 238 182L152 156L148 204L184 228Q190 232 190 240Q190 250 178 247L128 234Z")
    return affinity.rotate(soft(mirrored(half), 5), 45)


def _balloon_stand():
    return (line("M-24 -58L-34 -100M24 -58L34 -100", COCOA[0], 5) + banded("M0 -226C52 -226 78 -192 74 -154C70 -118 36 -104 26 -88H-26C-36 -104 -70 -118 -74 -154C-78 -192 -52 -226 0 -226Z", [(rr(-90, -240, 180, 170, 0), SKY), ("M-44 -240C-54 -170 -34 -110 -14 -80H14C34 -110 54 -170 44 -240Z", CREAM), ("M-16 -240C-24 -170 -14 -110 -5 -80H5C14 -110 24 -170 16 -240Z", TOMATO)], (-9, -9))
            + form(poly([(-36, -62), (36, -62), (29, 0), (-29, 0)], 10), HONEY, (-5, -6), inner=line("M-40 -34H40", HONEY[1], 5)) + form(rr(-41, -68, 82, 16, 8), COCOA, (-3, -5), 0))


CARDS = {"CountAndFly_BalloonLand": count_and_fly_balloon_land, "CountAndFly_Space": count_and_fly_space, "CountAndFly_Airport": count_and_fly_airport}
ICONS = {"CountAndFly_BalloonLand": hot_air_balloon_icon, "CountAndFly_Space": rocket_icon, "CountAndFly_Airport": aeroplane_icon}
LANDMARK = ("CountAndFly", _balloon_stand, 14)  # the last number: free rows above it, which the map leaves out
