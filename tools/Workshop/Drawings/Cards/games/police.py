"""Police."""
from props import *
from silhouettes import *


def police():
    def cap():
        return (form("M84 150C70 96 150 52 256 52C362 52 442 96 428 150C424 184 380 196 256 196C132 196 88 184 84 150Z", ("#3D63B8", "#2D4C97", "#6387D6"), (-14, -16))
                + form("M124 166H388L392 214H120Z", ("#2D4C97", "#243E7E", "#3D63B8"), (-8, -10), 0) + form("M112 222Q256 176 400 222Q388 258 256 244Q124 258 112 222Z", ("#4A3A63", "#3B2A4A", "#6A5788"), (-8, -10))
                + put(lambda: shape("star", SUNNY, 44), 256, 130))
    def badge():
        return put(lambda: shape("star", SUNNY, 34), 190, 478, 1, -10)
    def car():
        return (form(rr(-34, -106, 34, 26, 9), TOMATO, (-4, -5), 0) + form(rr(0, -106, 34, 26, 9), SKY, (-4, -5), 0) + form("M-74 -30C-64 -76 -48 -86 -20 -86H20C48 -86 64 -76 74 -30Z", ("#FFFFFF", "#CBD6EA", "#FFFFFF"), (-7, -8)) + flat("M-54 -32C-46 -62 -38 -70 -18 -70H18C38 -70 46 -62 54 -32Z", "#7DBBE8")
                + form(rr(-96, -38, 192, 80, 26), ("#FFFFFF", "#CBD6EA", "#FFFFFF"), (-8, -10), inner=flat("M-100 4H100V22H-100Z", "#3D63B8")) + "".join(form(ell(x, -10, 15), SUNNY, (-4, -4), 0) for x in (-66, 66)) + form(rr(-36, -22, 72, 20, 10), ("#5A4A7E", "#42345F", "#7A6A9C"), (-3, -4), 0)
                + "".join(form(rr(x - 18, 34, 36, 26, 9), ("#5A4A7E", "#42345F", "#7A6A9C"), (-4, -5), 0) for x in (-64, 64)))
    return card(
        rays(360, 150, ("#7DB6F2", "#95C5F6", "#B1D6F9")), *(flat(rr(x, y, w, 300, 12), "#6FA5E6", .55) for x, y, w in ((20, 150, 70), (104, 110, 60), (216, 160, 60), (300, 120, 56), (430, 140, 70))),
        flat("M0 300H512V384H0Z", "#8A83B0"), "".join(flat(rr(x, 352, 52, 11, 5), CREAM[0], .9) for x in range(-16, 520, 92)),
        line("M322 134L304 122M330 110L318 92M350 98L346 78", TOMATO[0], 7), line("M410 134L428 122M402 110L414 92M382 98L386 78", SKY[1], 7),
        shadow(368, 330, 118, 10), put(car, 366, 268, 1.12),
        shadow(150, 360, 84), wumble(150, 362, 0.46, TANGERINE, look=(6, -4), arms=(0, -128), hide=("tuft",), worn={"mouth-smile": cap, "belly": badge}))


def shield_icon():
    return soft(area("M128 6Q168 36 220 36Q232 36 232 50C232 142 206 212 128 250C50 212 24 142 24 50Q24 36 36 36Q88 36 128 6Z"), 5).difference(star_outline(128, 122, 62))


def _police_station():
    blue = ("#5A86DC", "#3D63B8", "#8AACEC")
    return (form(rr(-90, -120, 180, 122, 12), CREAM, (-10, -7)) + "".join(form(rr(x - 9, -92, 18, 94, 7), SNOW, (-5, -3), 0) for x in (-66, -34, 34, 66)) + form(rr(-20, -62, 40, 64, 14), blue, (-5, -5), 0) + form(rr(-104, -132, 208, 30, 13), blue, (-5, -8), 0) + form(poly([(-96, -128), (0, -188), (96, -128)], 16), blue, (-8, -9))
            + put(lambda: shape("star", SUNNY, 21), 0, -148) + form(rr(-24, -210, 24, 22, 8), TOMATO, (-3, -4), 0) + form(rr(0, -210, 24, 22, 8), SKY, (-3, -4), 0))


CARDS = {"Professions_Police": police}
ICONS = {"Professions_Police": shield_icon}
LANDMARK = ("Professions_Police", _police_station, 30)  # the last number: free rows above it, which the map leaves out
