// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class CountAndFly
        {
            public static readonly DrawingName BgAirportAir = new("games/CountAndFly/bg-airport-air");
            public static readonly DrawingName BgAirportGround = new("games/CountAndFly/bg-airport-ground");
            public static readonly DrawingName BgAirportSky = new("games/CountAndFly/bg-airport-sky");
            public static readonly DrawingName BgBalloonAir = new("games/CountAndFly/bg-balloon-air");
            public static readonly DrawingName BgBalloonGround = new("games/CountAndFly/bg-balloon-ground");
            public static readonly DrawingName BgBalloonSky = new("games/CountAndFly/bg-balloon-sky");
            public static readonly DrawingName BgSpaceAir = new("games/CountAndFly/bg-space-air");
            public static readonly DrawingName BgSpaceGround = new("games/CountAndFly/bg-space-ground");
            public static readonly DrawingName BgSpaceSky = new("games/CountAndFly/bg-space-sky");
            public static readonly DrawingName BigBalloonLagoon = new("games/CountAndFly/big-balloon-lagoon");
            public static readonly DrawingName BigBalloonPlum = new("games/CountAndFly/big-balloon-plum");
            public static readonly DrawingName BigBalloonRose = new("games/CountAndFly/big-balloon-rose");
            public static readonly DrawingName BigBalloonSky = new("games/CountAndFly/big-balloon-sky");
            public static readonly DrawingName BigBalloonSunny = new("games/CountAndFly/big-balloon-sunny");
            public static readonly DrawingName BigBalloonTangerine = new("games/CountAndFly/big-balloon-tangerine");
            public static readonly DrawingName BigBalloonTomato = new("games/CountAndFly/big-balloon-tomato");
            public static readonly DrawingName BigPlaneLagoon = new("games/CountAndFly/big-plane-lagoon");
            public static readonly DrawingName BigPlanePlum = new("games/CountAndFly/big-plane-plum");
            public static readonly DrawingName BigPlaneRose = new("games/CountAndFly/big-plane-rose");
            public static readonly DrawingName BigPlaneSky = new("games/CountAndFly/big-plane-sky");
            public static readonly DrawingName BigPlaneSunny = new("games/CountAndFly/big-plane-sunny");
            public static readonly DrawingName BigPlaneTangerine = new("games/CountAndFly/big-plane-tangerine");
            public static readonly DrawingName BigPlaneTomato = new("games/CountAndFly/big-plane-tomato");
            public static readonly DrawingName BigRocketLagoon = new("games/CountAndFly/big-rocket-lagoon");
            public static readonly DrawingName BigRocketPlum = new("games/CountAndFly/big-rocket-plum");
            public static readonly DrawingName BigRocketRose = new("games/CountAndFly/big-rocket-rose");
            public static readonly DrawingName BigRocketSky = new("games/CountAndFly/big-rocket-sky");
            public static readonly DrawingName BigRocketSunny = new("games/CountAndFly/big-rocket-sunny");
            public static readonly DrawingName BigRocketTangerine = new("games/CountAndFly/big-rocket-tangerine");
            public static readonly DrawingName BigRocketTomato = new("games/CountAndFly/big-rocket-tomato");
            public static readonly DrawingName EnvelopeAirport = new("games/CountAndFly/envelope-airport");
            public static readonly DrawingName EnvelopeBalloon = new("games/CountAndFly/envelope-balloon");
            public static readonly DrawingName EnvelopeFlapAirport = new("games/CountAndFly/envelope-flap-airport");
            public static readonly DrawingName EnvelopeFlapBalloon = new("games/CountAndFly/envelope-flap-balloon");
            public static readonly DrawingName EnvelopeFlapSpace = new("games/CountAndFly/envelope-flap-space");
            public static readonly DrawingName EnvelopeLetterAirport = new("games/CountAndFly/envelope-letter-airport");
            public static readonly DrawingName EnvelopeLetterBalloon = new("games/CountAndFly/envelope-letter-balloon");
            public static readonly DrawingName EnvelopeLetterSpace = new("games/CountAndFly/envelope-letter-space");
            public static readonly DrawingName EnvelopeSeal = new("games/CountAndFly/envelope-seal");
            public static readonly DrawingName EnvelopeSpace = new("games/CountAndFly/envelope-space");
            public static readonly DrawingName FlagSky = new("games/CountAndFly/flag-sky");
            public static readonly DrawingName FlagSunny = new("games/CountAndFly/flag-sunny");
            public static readonly DrawingName FlagTomato = new("games/CountAndFly/flag-tomato");
            public static readonly DrawingName Flame = new("games/CountAndFly/flame");
            public static readonly DrawingName Haze = new("games/CountAndFly/haze");
            public static readonly DrawingName NumberLagoon = new("games/CountAndFly/number-lagoon");
            public static readonly DrawingName NumberPlace = new("games/CountAndFly/number-place");
            public static readonly DrawingName NumberPlaceNear = new("games/CountAndFly/number-place-near");
            public static readonly DrawingName NumberPlum = new("games/CountAndFly/number-plum");
            public static readonly DrawingName NumberRose = new("games/CountAndFly/number-rose");
            public static readonly DrawingName NumberSky = new("games/CountAndFly/number-sky");
            public static readonly DrawingName NumberSunny = new("games/CountAndFly/number-sunny");
            public static readonly DrawingName NumberTangerine = new("games/CountAndFly/number-tangerine");
            public static readonly DrawingName NumberTomato = new("games/CountAndFly/number-tomato");
            public static readonly DrawingName PipEmpty = new("games/CountAndFly/pip-empty");
            public static readonly DrawingName PipFull = new("games/CountAndFly/pip-full");
            public static readonly DrawingName PlaneWheels = new("games/CountAndFly/plane-wheels");
            public static readonly DrawingName Propeller = new("games/CountAndFly/propeller");
            public static readonly DrawingName RewardAirport = new("games/CountAndFly/reward-airport");
            public static readonly DrawingName RewardCastle = new("games/CountAndFly/reward-castle");
            public static readonly DrawingName RewardMoonbase = new("games/CountAndFly/reward-moonbase");
            public static readonly DrawingName RocketTomato = new("games/CountAndFly/rocket-tomato");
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
            public static readonly DrawingName SignEqual = new("games/CountAndFly/sign-equal");
            public static readonly DrawingName SignPlus = new("games/CountAndFly/sign-plus");
            public static readonly DrawingName Tray1 = new("games/CountAndFly/tray-1");
            public static readonly DrawingName Tray2 = new("games/CountAndFly/tray-2");
            public static readonly DrawingName Tray3 = new("games/CountAndFly/tray-3");
            public static readonly DrawingName TrayHole = new("games/CountAndFly/tray-hole");
        }
    }
}
