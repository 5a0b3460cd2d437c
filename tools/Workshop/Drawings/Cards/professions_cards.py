"""Cards of the role-play scenes: a Wumble at work. Hats are in the Wumble's own units."""
from props import *


def firefighter():
    def hat():
        return (form("M112 214C96 150 150 84 256 84C362 84 416 150 400 214Z", TOMATO, (-16, -18)) + form("M240 60Q256 50 272 60L282 196H230Z", SUNNY, (-8, -8), 0)
                + form("M70 214Q70 190 100 190H412Q442 190 442 214Q442 238 412 238H100Q70 238 70 214Z", TOMATO, (-12, -16)) + form("M212 118Q256 92 300 118Q304 180 256 204Q208 180 212 118Z", SUNNY, (-9, -11)) + gloss("M136 176Q144 136 176 118", 14))
    def flame(size=1):
        return form("M0 64C-42 64 -58 30 -44 -2C-36 -20 -24 -22 -22 -44C-2 -36 2 -20 4 -6C14 -16 12 -30 8 -44C36 -30 56 4 50 30C44 54 26 64 0 64Z", TANGERINE, (-8, -8)) + flat("M2 60C-20 60 -30 40 -20 22C-14 12 -6 10 -4 -4C12 8 30 26 26 42C22 54 14 60 2 60Z", SUNNY[2])
    return card(
        rays(160, 180, ("#F47A5F", "#F78F74", "#FAA78E")), flat("M0 322H512V384H0Z", "#B94A52"), flat("M0 316H512V330H0Z", "#D05F60"),
        shadow(434, 342, 64), put(flame, 398, 300, .7), put(flame, 446, 280, 1.0),
        flat("M254 206C300 122 396 96 452 214Q458 232 440 238Q424 262 404 244Q384 246 386 226C366 166 316 156 266 224Z", SKY[0]),
        line("M276 192C322 128 386 128 420 212", SKY[2], 9, .95), line("M300 190C338 158 372 166 396 214", SKY[1], 6, .8),
        *(put(lambda: flat("M0 -12C10 0 10 10 0 10C-10 10 -10 0 0 -12Z", SKY[0]), x, y, z, a) for x, y, z, a in ((400, 98, 1, 40), (462, 150, 1.2, 30), (484, 214, 1.1, 60), (364, 238, 1.1, -50), (352, 98, .8, 0))),
        line("M-10 350Q60 372 96 340T180 300", SUNNY[1], 19), line("M-10 347Q60 369 96 337T180 297", SUNNY[0], 13),
        shadow(148, 356, 82), wumble(148, 358, 0.45, SKY, look=(10, -4), hide=("tuft", "arm-right"), worn={"mouth-smile": hat}),
        put(lambda: form(rr(-38, -12, 62, 24, 10), STEEL, (-4, -6), 0) + form(rr(16, -17, 26, 34, 8), SUNNY, (-4, -6), 0), 228, 236, 1, -32), tube("M206 274C226 280 236 266 228 246", SKY, 27))


def veterinarian():
    def band():
        return (form("M104 252Q256 148 408 252L400 204Q256 96 112 204Z", CREAM, (-8, -10), 0) + form(ell(256, 172, 44), ("#FFFFFF", "#D5DDEC", "#FFFFFF"), (-7, -8), 0)
                + line("M256 148V196M232 172H280", TOMATO[0], 17))
    def scope():
        return line("M150 440C150 520 210 540 256 540C302 540 362 520 362 440", PLUM[1], 17) + line("M256 540V560", PLUM[1], 17) + form(ell(256, 572, 30), STEEL, (-8, -9))
    return card(
        rays(300, 170, ("#62CDBD", "#7DD7C9", "#9BE2D6")), flat("M0 310H512V384H0Z", "#2FA197"),
        form(rr(-30, 312, 290, 100, 20), CREAM, (-4, -10), 0), flat(rr(-30, 304, 300, 26, 13), "#FFFFFF"),
        shadow(130, 318, 76, 8), art("animal-dog", 130, 200, .38, 0, (256, 330)),
        put(lambda: form(rr(-38, -13, 76, 26, 13), HONEY, (-4, -5), 0) + flat(rr(-14, -13, 28, 26, 2), HONEY[2]), 152, 106, .62, 24),
        shadow(366, 360, 84), wumble(366, 362, 0.46, ROSE, look=(-10, -2), arms=(92, 0), worn={"belly": scope, "body": band}),
        twinkles([(240, 70, 13), (476, 96, 11)]), put(lambda: shape("heart", TOMATO, 17), 246, 130, 1, 10))


def baker():
    def bread():
        return form("M-70 22C-86 -14 -40 -34 0 -34C40 -34 86 -14 70 22Q66 32 52 32H-52Q-66 32 -70 22Z", HONEY, (-8, -9), inner=line("M-36 -18L-24 4M-4 -24L6 0M28 -22L36 2", CREAM[0], 8))
    def bowl():
        return (form("M-92 -30H92C92 30 58 64 0 64C-58 64 -92 30 -92 -30Z", LAGOON, (-9, -11), inner=flat("M-100 -6H100V12H-100Z", CREAM[0], .85)) + form(ell(0, -30, 96, 22), LAGOON, (-4, -6), 0) + flat(ell(0, -31, 80, 14), "#FFE9B8") + flat(ell(-24, -34, 28, 6), "#FFF6DC"))
    def whisk():
        return "".join(line(d, STEEL[i % 2], 5) for i, d in enumerate(("M0 4C-34 30 -28 74 0 80C28 74 34 30 0 4", "M0 4C-14 30 -12 70 0 80C12 70 14 30 0 4"))) + form(rr(-9, -64, 18, 72, 9), PLUM, (-4, -3), 0)
    return card(
        rays(256, 170, ("#FFB45E", "#FFC27B", "#FFD29B")), flat("M0 306H512V384H0Z", "#C97A45"), flat("M0 296H512V314H0Z", HONEY[2]),
        wumble(222, 340, 0.46, TOMATO, look=(7, 8), arms=(0, -112), hide=("tuft", "foot-left", "foot-right"), worn={"body": lambda: chef_hat(256, 150, 1.04, 5)}),
        flat("M0 314H512V384H0Z", "#C97A45"), flat("M0 298H512V318H0Z", HONEY[2]),
        shadow(96, 330, 76, 8), put(bread, 92, 300, .96, -3), put(bread, 104, 254, .7, 5),
        put(whisk, 346, 200, 1, 18), shadow(316, 348, 80, 9), put(bowl, 314, 290, .94),
        shadow(446, 336, 44, 7), put(lambda: form(rr(-40, -46, 80, 96, 18), ("#FFFFFF", "#DDE4F2", "#FFFFFF"), (-7, -9)) + form(poly([(-34, -62), (34, -62), (40, -34), (-40, -34)], 9), SKY, (-4, -5), 0) + put(lambda: "".join(put(lambda: flat(ell(0, -9, 6, 11), SUNNY[1]), x, y, 1, a) for x, y, a in ((-10, 14, -40), (10, 14, 40), (-10, -2, -40), (10, -2, 40), (0, -12, 0))) + line("M0 28V-4", SUNNY[1], 5), 0, 6), 446, 282))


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


def astronaut():
    def suit():
        return (form(rr(168, 470, 176, 84, 26), ("#FFFFFF", "#CBD6EA", "#FFFFFF"), (-10, -12), 0) + form(ell(206, 512, 16), TOMATO, (-4, -5), 0) + form(ell(256, 512, 16), SUNNY, (-4, -5), 0) + form(ell(306, 512, 16), LEAF, (-4, -5), 0))
    return card(
        rays(210, 180, ("#34418F", "#41509F", "#5263B2")), dots([(40, 60, 4), (140, 26, 3), (300, 40, 3), (486, 170, 3), (24, 200, 3), (330, 150, 4)]), twinkles([(70, 120, 12), (350, 60, 11)], SUNNY[2]),
        put(lambda: form(ell(0, 0, 46), SKY, (-8, -9), inner=flat("M-40 -20Q-20 -44 4 -30T10 0Q-16 20 -34 4ZM10 20Q34 6 44 26L20 50Q4 40 10 20Z", LEAF[0])), 440, 74),
        flat("M-10 316Q256 236 522 316V400H-10Z", "#C9CFE8"), flat(ell(90, 352, 40, 11), "#A9B1D4"), flat(ell(330, 330, 26, 7), "#A9B1D4"), flat(ell(300, 374, 46, 9), "#A9B1D4"), flat(ell(478, 346, 30, 8), "#A9B1D4"),
        shadow(404, 318, 60, 8), art("item-rocket", 404, 226, .82, -35),
        line("M44 176V326", STEEL[2], 9), form("M48 178Q72 166 94 180T128 178V230Q110 240 90 230T48 232Z", TOMATO, (-5, -7), inner=put(lambda: shape("star", SUNNY, 14), 86, 206)),
        shadow(232, 350, 84), wumble(232, 352, 0.42, LAGOON, arms=(96, -118), look=(6, -6), worn={"belly": suit, "mouth-smile": helmet}))


def hairdresser():
    def curls():
        rim = ((92, 214), (66, 128), (110, 44), (190, -14), (292, -24), (378, 22), (432, 108), (418, 206), (350, 228), (286, 196), (222, 196), (158, 230))
        d = f"M{rim[0][0]} {rim[0][1]}" + "".join(f"A{r} {r} 0 0 1 {x} {y}" for (x, y), r in zip(rim[1:] + rim[:1], (50, 52, 52, 54, 52, 52, 54, 42, 38, 38, 38, 40))) + "Z"
        swirls = "M112 170Q104 130 140 124Q166 128 158 150M184 92Q180 52 216 48Q244 56 232 78M280 66Q296 28 330 44Q348 62 328 78M356 158Q348 120 380 114Q404 122 394 146M236 156Q238 122 270 122Q292 134 278 152"
        return (form(d, SUNNY, (-14, -16)) + line(swirls, SUNNY[1], 11)
                + put(lambda: form("M0 0L-46 -26Q-58 -20 -54 0Q-58 20 -46 26ZM0 0L46 -26Q58 -20 54 0Q58 20 46 26Z", TOMATO, (-7, -7), 0) + form(ell(0, 0, 17), TOMATO, (-5, -5), 0), 366, 26, 1.1, 24))
    def scissors():
        return (line("M-4 6L22 -74", STEEL[1], 15) + line("M-5 4L21 -76", STEEL[2], 9) + line("M4 6L-22 -74", STEEL[1], 15) + line("M3 4L-23 -76", STEEL[0], 9)
                + "".join(f'<ellipse cx="{x}" cy="34" rx="17" ry="22" fill="none" stroke="{c}" stroke-width="11"/>' for x, c in ((-20, TOMATO[1]), (20, TOMATO[0]))) + flat(ell(0, 4, 7), INK, .6))
    def comb():
        return form(rr(-64, -18, 128, 24, 10), LAGOON, (-4, -6), 0) + "".join(form(rr(x, 0, 9, 34, 4), LAGOON, (-2, -2), 0) for x in range(-60, 60, 15))
    return card(
        rays(256, 170, ("#C490E4", "#D0A4EA", "#DDBAF0")), form(ell(256, 176, 158, 160), CREAM, (-7, -9), 0), flat(ell(256, 176, 138, 140), "#D6EEFC"), flat("M150 130L210 60L240 60L150 170Z", "#FFFFFF", .6),
        flat("M0 330H512V384H0Z", "#9C62C4"), flat("M0 322H512V338H0Z", "#B57BD8"),
        wumble(256, 384, 0.46, ROSE, arms=(0, 0), hide=("tuft", "foot-left", "foot-right"), look=(0, -8), worn={"body": curls}),
        form("M176 300Q256 276 336 300Q372 330 382 400H130Q140 330 176 300Z", SKY, (-9, -10), inner=dots([(200, 340, 8), (256, 322, 8), (312, 342, 8), (230, 374, 8), (286, 374, 8), (170, 374, 8), (344, 376, 8)], "#FFFFFF", .8)),
        put(scissors, 440, 226, 1.15, 22), put(comb, 78, 208, 1, -62), twinkles([(60, 70, 13), (452, 80, 12), (92, 110, 8)]))


CARDS = {
    "Professions_Firefighter": firefighter, "Professions_Veterinarian": veterinarian, "Professions_Baker": baker,
    "Professions_Police": police, "Professions_Astronaut": astronaut, "Professions_Hairdresser": hairdresser,
}
