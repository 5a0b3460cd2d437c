"""Veterinarian."""
from props import *
from silhouettes import *


def pad(colour):
    toes = "".join(flat(ell(x, y, 17, 24), colour) for x, y in ((-46, -14), (-17, -44), (17, -44), (46, -14)))
    return toes + flat("M0 -8C24 -8 48 24 40 44C32 62 14 52 0 52C-14 52 -32 62 -40 44C-48 24 -24 -8 0 -8Z", colour)


def veterinarian():
    def band():
        return (form("M104 252Q256 148 408 252L400 204Q256 96 112 204Z", CREAM, (-8, -10), 0) + form(ell(256, 172, 44), ("#FFFFFF", "#D5DDEC", "#FFFFFF"), (-7, -8), 0)
                + put(lambda: pad(LAGOON[0]), 256, 176, 0.42))
    def scope():
        return line("M150 440C150 520 210 540 256 540C302 540 362 520 362 440", PLUM[1], 17) + line("M256 540V560", PLUM[1], 17) + form(ell(256, 572, 30), STEEL, (-8, -9))
    return card(
        rays(300, 170, ("#62CDBD", "#7DD7C9", "#9BE2D6")), flat("M0 310H512V384H0Z", "#2FA197"),
        form(rr(-30, 312, 290, 100, 20), CREAM, (-4, -10), 0), flat(rr(-30, 304, 300, 26, 13), "#FFFFFF"),
        shadow(130, 318, 76, 8), art("animal-dog", 130, 200, .38, 0, (256, 330)),
        put(lambda: form(rr(-38, -13, 76, 26, 13), HONEY, (-4, -5), 0) + flat(rr(-14, -13, 28, 26, 2), HONEY[2]), 152, 106, .62, 24),
        shadow(366, 360, 84), wumble(366, 362, 0.46, ROSE, look=(-10, -2), arms=(92, 0), worn={"belly": scope, "body": band}),
        twinkles([(240, 70, 13), (476, 96, 11)]), put(lambda: shape("heart", TOMATO, 17), 246, 130, 1, 10))


def paw_print_icon():
    pad = area("M128 116C164 116 204 166 204 200C204 228 180 238 158 232C144 228 138 226 128 226C118 226 112 228 98 232C76 238 52 228 52 200C52 166 92 116 128 116Z")
    return soft(pad, 3).union(unary_union([turned(affinity.scale(circle(x, y, 30), 0.82, 1.12), a) for x, y, a in ((30, 118, -24), (88, 56, -8), (168, 56, 8), (226, 118, 24))]))


def _clinic():
    return hut(SNOW, LAGOON, form(ell(0, -122, 34), CREAM, (-5, -6), 0) + "".join(flat(ell(x, y, 6, 7.5), TOMATO[0]) for x, y in ((-17, -126), (-6, -137), (7, -137), (18, -126))) + flat("M0 -127C9 -127 17 -115 14 -108C11 -102 5 -105 0 -105C-5 -105 -11 -102 -14 -108C-17 -115 -9 -127 0 -127Z", TOMATO[0]) + flat(rr(-62, -66, 28, 34, 9), SKY[2]) + flat(rr(34, -66, 28, 34, 9), SKY[2]))


CARDS = {"Professions_Veterinarian": veterinarian}
ICONS = {"Professions_Veterinarian": paw_print_icon}
LANDMARK = ("Professions_Veterinarian", _clinic, 84)  # the last number: free rows above it, which the map leaves out
