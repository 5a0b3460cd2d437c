// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    /// <summary>
    /// Holds the drawings that lie directly under "games/", with a single part after the slash.
    /// Names that belong to one game add that game's folder and sit in a nested class of the same
    /// name, so the number of parts in the string tells which class to look in.
    /// </summary>
    public static class Games
    {
        /// <summary>
        /// Arms come in ten colours, the widest colour set in this class. Balloons below have eight
        /// of them, without cocoa and honey, and bubbles only four, so an arm colour cannot be
        /// carried over to a balloon or bubble without checking that the field exists.
        /// </summary>
        public static readonly DrawingName ArmCocoa = new("games/arm-cocoa");
        public static readonly DrawingName ArmHoney = new("games/arm-honey");
        public static readonly DrawingName ArmLagoon = new("games/arm-lagoon");
        public static readonly DrawingName ArmLeaf = new("games/arm-leaf");
        public static readonly DrawingName ArmPlum = new("games/arm-plum");
        public static readonly DrawingName ArmRose = new("games/arm-rose");
        public static readonly DrawingName ArmSky = new("games/arm-sky");
        public static readonly DrawingName ArmSunny = new("games/arm-sunny");
        public static readonly DrawingName ArmTangerine = new("games/arm-tangerine");
        public static readonly DrawingName ArmTomato = new("games/arm-tomato");
        /// <summary>
        /// The plain name is one of three party backgrounds; evening and winter add an ending. Code
        /// that builds the name from a variant has to leave the ending off for the plain one.
        /// </summary>
        public static readonly DrawingName BgParty = new("games/bg-party");
        public static readonly DrawingName BgPartyEvening = new("games/bg-party-evening");
        public static readonly DrawingName BgPartyWinter = new("games/bg-party-winter");
        public static readonly DrawingName BgPicnic = new("games/bg-picnic");
        public static readonly DrawingName BgTable = new("games/bg-table");
        public static readonly DrawingName BgTeaTable = new("games/bg-tea-table");
        /// <summary>
        /// Every burst balloon has a carrier balloon of the same colour below, eight of each.
        /// Popping CarrierBalloonSky can thus be followed by BurstBalloonSky, and a new carrier
        /// colour needs its burst added as well.
        /// </summary>
        public static readonly DrawingName BurstBalloonLagoon = new("games/burst-balloon-lagoon");
        public static readonly DrawingName BurstBalloonLeaf = new("games/burst-balloon-leaf");
        public static readonly DrawingName BurstBalloonPlum = new("games/burst-balloon-plum");
        public static readonly DrawingName BurstBalloonRose = new("games/burst-balloon-rose");
        public static readonly DrawingName BurstBalloonSky = new("games/burst-balloon-sky");
        public static readonly DrawingName BurstBalloonSunny = new("games/burst-balloon-sunny");
        public static readonly DrawingName BurstBalloonTangerine = new("games/burst-balloon-tangerine");
        public static readonly DrawingName BurstBalloonTomato = new("games/burst-balloon-tomato");
        /// <summary>
        /// The bubble without a colour is a fifth variant next to lagoon, plum, rose and sunny, and
        /// the carriers have the same five. A missing colour is therefore a valid case here,
        /// whereas the balloons have no plain version.
        /// </summary>
        public static readonly DrawingName BurstBubble = new("games/burst-bubble");
        public static readonly DrawingName BurstBubbleLagoon = new("games/burst-bubble-lagoon");
        public static readonly DrawingName BurstBubblePlum = new("games/burst-bubble-plum");
        public static readonly DrawingName BurstBubbleRose = new("games/burst-bubble-rose");
        public static readonly DrawingName BurstBubbleSunny = new("games/burst-bubble-sunny");
        /// <summary>
        /// There is one burst for three pinata carriers: plain, heart and sweet. The rule of
        /// swapping "carrier" for "burst" that works for balloons and bubbles fails for
        /// CarrierPinataHeart, so all three have to map to this field.
        /// </summary>
        public static readonly DrawingName BurstPinata = new("games/burst-pinata");
        public static readonly DrawingName CarrierBalloonLagoon = new("games/carrier-balloon-lagoon");
        public static readonly DrawingName CarrierBalloonLeaf = new("games/carrier-balloon-leaf");
        public static readonly DrawingName CarrierBalloonPlum = new("games/carrier-balloon-plum");
        public static readonly DrawingName CarrierBalloonRose = new("games/carrier-balloon-rose");
        public static readonly DrawingName CarrierBalloonSky = new("games/carrier-balloon-sky");
        public static readonly DrawingName CarrierBalloonSunny = new("games/carrier-balloon-sunny");
        public static readonly DrawingName CarrierBalloonTangerine = new("games/carrier-balloon-tangerine");
        public static readonly DrawingName CarrierBalloonTomato = new("games/carrier-balloon-tomato");
        public static readonly DrawingName CarrierBubble = new("games/carrier-bubble");
        public static readonly DrawingName CarrierBubbleLagoon = new("games/carrier-bubble-lagoon");
        public static readonly DrawingName CarrierBubblePlum = new("games/carrier-bubble-plum");
        public static readonly DrawingName CarrierBubbleRose = new("games/carrier-bubble-rose");
        public static readonly DrawingName CarrierBubbleSunny = new("games/carrier-bubble-sunny");
        public static readonly DrawingName CarrierPinata = new("games/carrier-pinata");
        public static readonly DrawingName CarrierPinataHeart = new("games/carrier-pinata-heart");
        public static readonly DrawingName CarrierPinataSweet = new("games/carrier-pinata-sweet");
        /// <summary>
        /// Digits run from 0 to 9, so a digit's value is also its place in this run. Larger numbers
        /// have to be put together from several: 10 takes Digit1 and Digit0.
        /// </summary>
        public static readonly DrawingName Digit0 = new("games/digit-0");
        public static readonly DrawingName Digit1 = new("games/digit-1");
        public static readonly DrawingName Digit2 = new("games/digit-2");
        public static readonly DrawingName Digit3 = new("games/digit-3");
        public static readonly DrawingName Digit4 = new("games/digit-4");
        public static readonly DrawingName Digit5 = new("games/digit-5");
        public static readonly DrawingName Digit6 = new("games/digit-6");
        public static readonly DrawingName Digit7 = new("games/digit-7");
        public static readonly DrawingName Digit8 = new("games/digit-8");
        public static readonly DrawingName Digit9 = new("games/digit-9");
        public static readonly DrawingName Numeral1 = new("games/numeral-1");
        /// <summary>
        /// Numeral10 follows Numeral1 because the strings are sorted as text, where "1" and "10"
        /// come before "2". Taking numerals by their position would give 10 for the second one. The
        /// set runs from 1 to 10 with no zero, and ten is a single drawing here, unlike with the
        /// digits.
        /// </summary>
        public static readonly DrawingName Numeral10 = new("games/numeral-10");
        public static readonly DrawingName Numeral2 = new("games/numeral-2");
        public static readonly DrawingName Numeral3 = new("games/numeral-3");
        public static readonly DrawingName Numeral4 = new("games/numeral-4");
        public static readonly DrawingName Numeral5 = new("games/numeral-5");
        public static readonly DrawingName Numeral6 = new("games/numeral-6");
        public static readonly DrawingName Numeral7 = new("games/numeral-7");
        public static readonly DrawingName Numeral8 = new("games/numeral-8");
        public static readonly DrawingName Numeral9 = new("games/numeral-9");
        /// <summary>
        /// The plain plate is a third choice beside leaf and rose, so a plate colour may be absent
        /// and still have a drawing.
        /// </summary>
        public static readonly DrawingName Plate = new("games/plate");
        public static readonly DrawingName PlateLeaf = new("games/plate-leaf");
        public static readonly DrawingName PlateRose = new("games/plate-rose");
    }
}
