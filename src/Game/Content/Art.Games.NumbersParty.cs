// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class NumbersParty
        {
            /// <summary>
            /// Names the drawings of NumbersParty, built around things that carry and their burst
            /// counterparts. A carrier's name and its burst's name share kind and colour, so
            /// carrier-balloon-sky goes with burst-balloon-sky, but that rule holds fully only for
            /// the balloons. There are 13 carriers and 10 bursts, so some carriers have no burst of
            /// their own name. Code that pairs them therefore needs an explicit table and not a
            /// swap of prefixes.
            /// </summary>
            public static readonly DrawingName BgParty = new("games/NumbersParty/bg-party");
            public static readonly DrawingName BgPartyEvening = new("games/NumbersParty/bg-party-evening");
            public static readonly DrawingName BgPartyWinter = new("games/NumbersParty/bg-party-winter");
            public static readonly DrawingName BurstBalloonLeaf = new("games/NumbersParty/burst-balloon-leaf");
            public static readonly DrawingName BurstBalloonPlum = new("games/NumbersParty/burst-balloon-plum");
            public static readonly DrawingName BurstBalloonSky = new("games/NumbersParty/burst-balloon-sky");
            public static readonly DrawingName BurstBalloonSunny = new("games/NumbersParty/burst-balloon-sunny");
            public static readonly DrawingName BurstBalloonTomato = new("games/NumbersParty/burst-balloon-tomato");
            /// <summary>
            /// Four burst bubbles stand against five carrier bubbles: the uncoloured one, plum,
            /// rose and sunny match, while lagoon has no entry here.
            /// </summary>
            public static readonly DrawingName BurstBubble = new("games/NumbersParty/burst-bubble");
            public static readonly DrawingName BurstBubblePlum = new("games/NumbersParty/burst-bubble-plum");
            public static readonly DrawingName BurstBubbleRose = new("games/NumbersParty/burst-bubble-rose");
            public static readonly DrawingName BurstBubbleSunny = new("games/NumbersParty/burst-bubble-sunny");
            /// <summary>
            /// A single burst serves the piñata kind, although three piñata carriers are listed:
            /// plain, heart and sweet. Only the plain one matches it by name.
            /// </summary>
            public static readonly DrawingName BurstPinata = new("games/NumbersParty/burst-pinata");
            public static readonly DrawingName CarrierBalloonLeaf = new("games/NumbersParty/carrier-balloon-leaf");
            public static readonly DrawingName CarrierBalloonPlum = new("games/NumbersParty/carrier-balloon-plum");
            public static readonly DrawingName CarrierBalloonSky = new("games/NumbersParty/carrier-balloon-sky");
            public static readonly DrawingName CarrierBalloonSunny = new("games/NumbersParty/carrier-balloon-sunny");
            public static readonly DrawingName CarrierBalloonTomato = new("games/NumbersParty/carrier-balloon-tomato");
            /// <summary>
            /// The uncoloured bubble has no last word, unlike the balloons, where each name ends in
            /// a colour. Code that reads the colour from the end of the name would take bubble for
            /// one.
            /// </summary>
            public static readonly DrawingName CarrierBubble = new("games/NumbersParty/carrier-bubble");
            public static readonly DrawingName CarrierBubbleLagoon = new("games/NumbersParty/carrier-bubble-lagoon");
            public static readonly DrawingName CarrierBubblePlum = new("games/NumbersParty/carrier-bubble-plum");
            public static readonly DrawingName CarrierBubbleRose = new("games/NumbersParty/carrier-bubble-rose");
            public static readonly DrawingName CarrierBubbleSunny = new("games/NumbersParty/carrier-bubble-sunny");
            public static readonly DrawingName CarrierPinata = new("games/NumbersParty/carrier-pinata");
            public static readonly DrawingName CarrierPinataHeart = new("games/NumbersParty/carrier-pinata-heart");
            public static readonly DrawingName CarrierPinataSweet = new("games/NumbersParty/carrier-pinata-sweet");
        }
    }
}
