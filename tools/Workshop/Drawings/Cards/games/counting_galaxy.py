"""Counting Galaxy."""
from props import *
from silhouettes import *


def counting_galaxy_universe():
    orbit = "M34 236A224 92 -12 0 0 472 142"
    return card(
        rays(256, 190, ("#41318A", "#503F9E", "#6350B2")),
        dots([(40, 60, 4), (110, 30, 3), (200, 40, 3), (330, 26, 4), (486, 240, 4), (30, 330, 3), (470, 350, 3), (150, 356, 4)]),
        twinkles([(66, 120, 12), (438, 52, 13)], SUNNY[2]),
        wumble(256, 322, 0.4, LAGOON, look=(0, 6), hide=("arm-left", "arm-right", "foot-left", "foot-right"), worn={"mouth-smile": helmet}),
        line("M36 262A226 84 -8 0 1 90 176M420 150A226 84 -8 0 1 474 200", "#FFFFFF", 6, .5, "1 16"),
        put(lambda: planet(TANGERINE, 92), 256, 330),
        line("M36 262C60 346 420 330 474 200", "#FFFFFF", 6, .7, "1 16"),
        paw(196, 262, LAGOON, -28), paw(316, 262, LAGOON, 28),
        put(lambda: ball("1", TOMATO, 42), 74, 212), put(lambda: ball("2", SUNNY, 42), 126, 320), put(lambda: ball("3", SKY, 46), 424, 262))


def counting_galaxy_sweets():
    def lolly(text, colour):
        return line("M0 30V104", CREAM[0], 9) + ball(text, colour, 40) + gloss("M-40 0", 1)
    def cake():
        def tier(w, y, h, colour, icing):
            drips = f"M{-w} {y - 6}H{w}V{y + 16}Q{w - 12} {y + 36} {w - 26} {y + 18}Q{w * .45} {y + 2} {w * .3} {y + 24}Q{w * .15} {y + 44} 0 {y + 20}Q{-w * .15} {y + 4} {-w * .32} {y + 26}Q{-w * .5} {y + 44} {-w * .62} {y + 18}Q{-w + 12} {y + 2} {-w} {y + 22}Z"
            return form(rr(-w, y, w * 2, h, 20), colour, (-8, -8), inner=flat(drips, icing))
        return (form(rr(-134, 88, 268, 22, 11), CREAM, (-5, -7), 0) + tier(112, 8, 84, HONEY, CREAM[0]) + tier(78, -36, 54, ROSE, "#FFF6E6")
                + "".join(form(ell(x, -42, 13), TOMATO, (-3, -4)) for x in (-44, 0, 44)))
    return card(
        rays(256, 170, ("#FF9DBB", "#FFB0C9", "#FFC4D7")), flat("M0 330H512V384H0Z", "#F27FA2"),
        put(lambda: lolly("1", LAGOON), 76, 210, 1, -10), put(lambda: lolly("2", PLUM), 432, 226, 1, 10), put(lambda: ball("3", SUNNY, 36, INK), 424, 84, 1, 6),
        line("M384 92Q340 96 326 130", "#FFFFFF", 8, .9, "1 18"),
        wumble(256, 296, 0.43, PLUM, look=(8, -4), hide=("foot-left", "foot-right", "arm-left", "arm-right")),
        shadow(256, 350, 160), put(cake, 256, 262, .94),
        paw(174, 238, PLUM, -14), paw(338, 238, PLUM, 14), twinkles([(70, 72, 13), (120, 44, 9)]))


def comet_icon():
    return unary_union([soft(star_outline(172, 156, 84), 2), stroke("M30 28L92 82M92 12L130 56M16 92L72 132", 20)])


def candy_icon():
    body = circle(128, 128, 60)
    wing = area("M186 128L238 76Q252 66 252 84V172Q252 190 238 180Z")
    wrapped = soft(mirrored(wing).union(body), 5)
    return affinity.rotate(wrapped.difference(stroke("M104 92Q128 128 104 164M140 86Q164 128 140 170", 12)), -28)


def _observatory():
    return (form(rr(-70, -84, 140, 86, 14), CREAM, (-9, -6)) + form("M-78 -78A78 78 0 0 1 78 -78Z", NIGHT, (-10, -11)) + put(lambda: form(rr(-17, -76, 34, 92, 12), SUNNY, (-5, -5), 0) + form(rr(-22, -88, 44, 24, 10), SKY, (-4, -5), 0), 22, -112, 1, 34)
            + form(rr(-18, -50, 36, 52, 17), COCOA, (-5, -5), 0) + twinkles([(-62, -164, 15), (-18, -196, 10)], SUNNY[0], 1))


CARDS = {"CountingGalaxy_Universe": counting_galaxy_universe, "CountingGalaxy_Sweets": counting_galaxy_sweets}
ICONS = {"CountingGalaxy_Universe": comet_icon, "CountingGalaxy_Sweets": candy_icon}
LANDMARK = ("CountingGalaxy", _observatory, 36)  # the last number: free rows above it, which the map leaves out
