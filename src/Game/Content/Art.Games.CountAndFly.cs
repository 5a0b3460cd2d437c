// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class CountAndFly
        {
            /// <summary>
            /// Seven colours run through the balloons, planes, shuttles and numbers: lagoon, plum,
            /// rose, sky, sunny, tangerine and tomato. Choosing by colour works across all four
            /// groups only while each holds the full seven, so a new colour means four new
            /// drawings, not one.
            /// </summary>
            public static readonly DrawingName BalloonLagoon = new("games/CountAndFly/balloon-lagoon");
            public static readonly DrawingName BalloonPlum = new("games/CountAndFly/balloon-plum");
            public static readonly DrawingName BalloonRose = new("games/CountAndFly/balloon-rose");
            public static readonly DrawingName BalloonSky = new("games/CountAndFly/balloon-sky");
            public static readonly DrawingName BalloonSunny = new("games/CountAndFly/balloon-sunny");
            public static readonly DrawingName BalloonTangerine = new("games/CountAndFly/balloon-tangerine");
            public static readonly DrawingName BalloonTomato = new("games/CountAndFly/balloon-tomato");
            /// <summary>
            /// Three places (airport, balloon, space) times three layers (air, ground, sky) give
            /// the nine backgrounds from here to BgSpaceSky. The place comes before the layer in
            /// the name, so the three layers of one place stand together in the list.
            /// </summary>
            public static readonly DrawingName BgAirportAir = new("games/CountAndFly/bg-airport-air");
            public static readonly DrawingName BgAirportGround = new("games/CountAndFly/bg-airport-ground");
            public static readonly DrawingName BgAirportSky = new("games/CountAndFly/bg-airport-sky");
            /// <summary>
            /// Balloon is the name of a place here and in the envelopes, but the name of a flyer in
            /// the fields above. BgBalloonSky is thus the sky layer of that place, while BalloonSky
            /// is a balloon in the colour sky.
            /// </summary>
            public static readonly DrawingName BgBalloonAir = new("games/CountAndFly/bg-balloon-air");
            public static readonly DrawingName BgBalloonGround = new("games/CountAndFly/bg-balloon-ground");
            public static readonly DrawingName BgBalloonSky = new("games/CountAndFly/bg-balloon-sky");
            public static readonly DrawingName BgSpaceAir = new("games/CountAndFly/bg-space-air");
            public static readonly DrawingName BgSpaceGround = new("games/CountAndFly/bg-space-ground");
            public static readonly DrawingName BgSpaceSky = new("games/CountAndFly/bg-space-sky");
            /// <summary>
            /// An envelope is made of a body, a flap and a letter, and each part has one version
            /// per place. The body has no part word in its name, so EnvelopeAirport goes with
            /// EnvelopeFlapAirport and EnvelopeLetterAirport. Take all three from the same place or
            /// the parts won't match.
            /// </summary>
            public static readonly DrawingName EnvelopeAirport = new("games/CountAndFly/envelope-airport");
            public static readonly DrawingName EnvelopeBalloon = new("games/CountAndFly/envelope-balloon");
            public static readonly DrawingName EnvelopeFlapAirport = new("games/CountAndFly/envelope-flap-airport");
            public static readonly DrawingName EnvelopeFlapBalloon = new("games/CountAndFly/envelope-flap-balloon");
            public static readonly DrawingName EnvelopeFlapSpace = new("games/CountAndFly/envelope-flap-space");
            public static readonly DrawingName EnvelopeLetterAirport = new("games/CountAndFly/envelope-letter-airport");
            public static readonly DrawingName EnvelopeLetterBalloon = new("games/CountAndFly/envelope-letter-balloon");
            public static readonly DrawingName EnvelopeLetterSpace = new("games/CountAndFly/envelope-letter-space");
            /// <summary>
            /// The seal is the one envelope part with no place in its name, so the same drawing
            /// serves all three envelopes. Code that adds a place to each part name must leave this
            /// one out.
            /// </summary>
            public static readonly DrawingName EnvelopeSeal = new("games/CountAndFly/envelope-seal");
            public static readonly DrawingName EnvelopeSpace = new("games/CountAndFly/envelope-space");
            /// <summary>
            /// Flags come in only three of the seven colours. A flag can't simply follow the colour
            /// of a balloon or plane: rose, for example, has no FlagRose.
            /// </summary>
            public static readonly DrawingName FlagSky = new("games/CountAndFly/flag-sky");
            public static readonly DrawingName FlagSunny = new("games/CountAndFly/flag-sunny");
            public static readonly DrawingName FlagTomato = new("games/CountAndFly/flag-tomato");
            public static readonly DrawingName Haze = new("games/CountAndFly/haze");
            public static readonly DrawingName NumberLagoon = new("games/CountAndFly/number-lagoon");
            /// <summary>
            /// NumberPlace sorts in among the coloured numbers because of its first word, but place
            /// is not a colour. Code that gathers the seven colours by the Number prefix would pick
            /// up eight entries and must drop this one.
            /// </summary>
            public static readonly DrawingName NumberPlace = new("games/CountAndFly/number-place");
            public static readonly DrawingName NumberPlum = new("games/CountAndFly/number-plum");
            public static readonly DrawingName NumberRose = new("games/CountAndFly/number-rose");
            public static readonly DrawingName NumberSky = new("games/CountAndFly/number-sky");
            public static readonly DrawingName NumberSunny = new("games/CountAndFly/number-sunny");
            public static readonly DrawingName NumberTangerine = new("games/CountAndFly/number-tangerine");
            public static readonly DrawingName NumberTomato = new("games/CountAndFly/number-tomato");
            /// <summary>
            /// Empty and full are two separate drawings, so a row of pips shows a count by choosing
            /// a name for each position. With 3 of 5 reached, that is PipFull three times and
            /// PipEmpty twice.
            /// </summary>
            public static readonly DrawingName PipEmpty = new("games/CountAndFly/pip-empty");
            public static readonly DrawingName PipFull = new("games/CountAndFly/pip-full");
            public static readonly DrawingName PlaneLagoon = new("games/CountAndFly/plane-lagoon");
            public static readonly DrawingName PlanePlum = new("games/CountAndFly/plane-plum");
            public static readonly DrawingName PlaneRose = new("games/CountAndFly/plane-rose");
            public static readonly DrawingName PlaneSky = new("games/CountAndFly/plane-sky");
            public static readonly DrawingName PlaneSunny = new("games/CountAndFly/plane-sunny");
            public static readonly DrawingName PlaneTangerine = new("games/CountAndFly/plane-tangerine");
            public static readonly DrawingName PlaneTomato = new("games/CountAndFly/plane-tomato");
            /// <summary>
            /// PlaneWheels shares its prefix with the seven coloured planes but names a part, and
            /// its name carries no colour. One drawing therefore serves planes of any colour, and
            /// Propeller below is the same in this respect.
            /// </summary>
            public static readonly DrawingName PlaneWheels = new("games/CountAndFly/plane-wheels");
            public static readonly DrawingName Propeller = new("games/CountAndFly/propeller");
            /// <summary>
            /// The rewards don't repeat the place words used by the backgrounds and envelopes: only
            /// airport matches, and the others are castle and moonbase. The link from a place to
            /// its reward has to be written out, since it can't be built from the place name.
            /// </summary>
            public static readonly DrawingName RewardAirport = new("games/CountAndFly/reward-airport");
            public static readonly DrawingName RewardCastle = new("games/CountAndFly/reward-castle");
            public static readonly DrawingName RewardMoonbase = new("games/CountAndFly/reward-moonbase");
            /// <summary>
            /// The twelve seats have no place in their names, so nothing here tells which seat
            /// belongs with which background. That grouping must be kept where the seats are
            /// chosen, and a new seat has to be added there as well.
            /// </summary>
            public static readonly DrawingName SeatCart = new("games/CountAndFly/seat-cart");
            public static readonly DrawingName SeatCloud = new("games/CountAndFly/seat-cloud");
            public static readonly DrawingName SeatCloudRose = new("games/CountAndFly/seat-cloud-rose");
            public static readonly DrawingName SeatHay = new("games/CountAndFly/seat-hay");
            public static readonly DrawingName SeatIsland = new("games/CountAndFly/seat-island");
            public static readonly DrawingName SeatLift = new("games/CountAndFly/seat-lift");
            public static readonly DrawingName SeatMoon = new("games/CountAndFly/seat-moon");
            public static readonly DrawingName SeatPad = new("games/CountAndFly/seat-pad");
            public static readonly DrawingName SeatPlanet = new("games/CountAndFly/seat-planet");
            public static readonly DrawingName SeatSaucer = new("games/CountAndFly/seat-saucer");
            public static readonly DrawingName SeatStump = new("games/CountAndFly/seat-stump");
            public static readonly DrawingName SeatSuitcase = new("games/CountAndFly/seat-suitcase");
            /// <summary>
            /// The shuttles repeat the colours of the balloons and planes in the same order. One
            /// colour index can therefore select from any of the three, provided the caller's lists
            /// keep that order.
            /// </summary>
            public static readonly DrawingName ShuttleLagoon = new("games/CountAndFly/shuttle-lagoon");
            public static readonly DrawingName ShuttlePlum = new("games/CountAndFly/shuttle-plum");
            public static readonly DrawingName ShuttleRose = new("games/CountAndFly/shuttle-rose");
            public static readonly DrawingName ShuttleSky = new("games/CountAndFly/shuttle-sky");
            public static readonly DrawingName ShuttleSunny = new("games/CountAndFly/shuttle-sunny");
            public static readonly DrawingName ShuttleTangerine = new("games/CountAndFly/shuttle-tangerine");
            public static readonly DrawingName ShuttleTomato = new("games/CountAndFly/shuttle-tomato");
            public static readonly DrawingName SignEqual = new("games/CountAndFly/sign-equal");
            public static readonly DrawingName SignPlus = new("games/CountAndFly/sign-plus");
            /// <summary>
            /// The trays differ only by number. There are three, so code that turns a count into a
            /// tray must keep it within 1 to 3; there is no Tray0 or Tray4 to fall back on.
            /// </summary>
            public static readonly DrawingName Tray1 = new("games/CountAndFly/tray-1");
            public static readonly DrawingName Tray2 = new("games/CountAndFly/tray-2");
            public static readonly DrawingName Tray3 = new("games/CountAndFly/tray-3");
        }
    }
}
