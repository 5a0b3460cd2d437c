"""Shake The Pattern."""
from props import *
from silhouettes import *


def shake_the_pattern():
    def cup():
        glass = poly([(-62, -76), (62, -76), (44, 92), (-44, 92)], 16)
        layers = [("M-90 -54Q-45 -66 0 -54T90 -54V10H-90Z", ROSE), ("M-90 -2Q-45 -14 0 -2T90 -2V60H-90Z", SUNNY), ("M-90 46Q-45 34 0 46T90 46V110H-90Z", LAGOON)]
        return (line("M-2 -50L40 -176L70 -184", "#C43F4A", 15) + line("M-3 -52L39 -178L69 -186", TOMATO[0], 11)
                + banded(glass, [(rr(-90, -90, 180, 200, 0), ("#E4F3FE", "#C6E2F7"))] + layers, (-9, -6))
                + dots([(-30, -28, 4), (20, -18, 5), (-18, 22, 4), (24, 30, 3), (-10, 66, 4), (18, 74, 5)])
                + flat("M-58 -80A58 52 0 0 1 58 -80Z", "#FFFFFF", .45) + form(rr(-72, -88, 144, 22, 11), CREAM, (-4, -7), 0) + gloss("M-42 -46L-32 62", 8, .55))
    def cloud_wish():
        return (flat(ell(62, 74, 8), "#FFFFFF") + flat(ell(44, 60, 13), "#FFFFFF")
                + flat("M-40 44A28 28 0 0 1 -50 -4A28 28 0 0 1 -30 -54A36 36 0 0 1 34 -54A28 28 0 0 1 50 -4A28 28 0 0 1 38 46A40 40 0 0 1 -40 44Z", "#FFFFFF")
                + "".join(form(rr(-24, y, 48, 24, 10), c, (-3, -5), 0) for y, c in ((-50, ROSE), (-20, SUNNY), (10, LAGOON))))
    return card(
        rays(290, 180, ("#6FC4E8", "#88CFED", "#A5DBF2")), flat("M0 316H512V384H0Z", PLUM[1]), flat("M0 304H512V324H0Z", PLUM[0]),
        wumble(350, 354, 0.46, TANGERINE, look=(-8, 8), hide=("arm-left", "arm-right", "foot-left", "foot-right")),
        flat("M0 318H512V384H0Z", PLUM[1]), flat("M0 304H512V324H0Z", PLUM[0]),
        shadow(222, 338, 70, 9), put(cup, 206, 240, 1.04),
        put(cloud_wish, 80, 112, 1.16), paw(262, 262, TANGERINE, -68))


def slush_cup_icon():
    dome = area("M56 92A72 66 0 0 1 200 92Z")
    cup = area(kit.poly([(58, 122), (198, 122), (180, 250), (76, 250)], 16))
    return soft(unary_union([dome, box(42, 86, 172, 26, 13), cup]), 3).union(stroke("M138 40L154 -14L194 -22", 17))


def _kiosk():
    cup = lambda: line("M8 -58L22 -98L40 -102", TOMATO[0], 9) + banded(poly([(-38, -48), (38, -48), (27, 52), (-27, 52)], 11), [(rr(-60, -60, 120, 130, 0), ROSE), ("M-60 -14Q-30 -24 0 -14T60 -14V60H-60Z".replace("T60 -14", "Q30 -4 60 -14"), SUNNY), ("M-60 20Q-30 10 0 20Q30 30 60 20V70H-60Z", LAGOON)], (-6, -4)) + form(rr(-44, -58, 88, 17, 8), CREAM, (-3, -5), 0)
    return shop(put(cup, 0, -170, .72), LAGOON, ROSE)


CARDS = {"ShakeThePattern": shake_the_pattern}
ICONS = {"ShakeThePattern": slush_cup_icon}
LANDMARK = ("ShakeThePattern", _kiosk, 0)  # the last number: free rows above it, which the map leaves out
