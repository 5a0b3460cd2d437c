// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class DozoViZeza
        {
            /// <summary>
            /// The amounts run from 1 to 9, all with one digit, so here the sorted order is also
            /// the counting order. Adding an amount-10 would end that, since it would sort directly
            /// after Amount1. Zero has no drawing, so an amount of 0 must be handled before a name
            /// is chosen.
            /// </summary>
            public static readonly DrawingName Amount1 = new("games/DozoViZeza/amount-1");
            public static readonly DrawingName Amount2 = new("games/DozoViZeza/amount-2");
            public static readonly DrawingName Amount3 = new("games/DozoViZeza/amount-3");
            public static readonly DrawingName Amount4 = new("games/DozoViZeza/amount-4");
            public static readonly DrawingName Amount5 = new("games/DozoViZeza/amount-5");
            public static readonly DrawingName Amount6 = new("games/DozoViZeza/amount-6");
            public static readonly DrawingName Amount7 = new("games/DozoViZeza/amount-7");
            public static readonly DrawingName Amount8 = new("games/DozoViZeza/amount-8");
            public static readonly DrawingName Amount9 = new("games/DozoViZeza/amount-9");
            public static readonly DrawingName BgKitchen = new("games/DozoViZeza/bg-kitchen");
            public static readonly DrawingName Bib = new("games/DozoViZeza/bib");
            /// <summary>
            /// The three bites are numbered, unlike the single Bite in Baker. A caller that goes
            /// through them needs its own limit of 3.
            /// </summary>
            public static readonly DrawingName Bite1 = new("games/DozoViZeza/bite-1");
            public static readonly DrawingName Bite2 = new("games/DozoViZeza/bite-2");
            public static readonly DrawingName Bite3 = new("games/DozoViZeza/bite-3");
            public static readonly DrawingName Chair = new("games/DozoViZeza/chair");
            public static readonly DrawingName ChefHat = new("games/DozoViZeza/chef-hat");
            /// <summary>
            /// The containers use the same seven colours as the balloons in CountAndFly, but each
            /// class has its own fields and paths. Nothing keeps the two sets equal, so a colour
            /// added there doesn't appear here.
            /// </summary>
            public static readonly DrawingName ContainerLagoon = new("games/DozoViZeza/container-lagoon");
            public static readonly DrawingName ContainerPlum = new("games/DozoViZeza/container-plum");
            public static readonly DrawingName ContainerRose = new("games/DozoViZeza/container-rose");
            public static readonly DrawingName ContainerSky = new("games/DozoViZeza/container-sky");
            public static readonly DrawingName ContainerSunny = new("games/DozoViZeza/container-sunny");
            public static readonly DrawingName ContainerTangerine = new("games/DozoViZeza/container-tangerine");
            public static readonly DrawingName ContainerTomato = new("games/DozoViZeza/container-tomato");
            public static readonly DrawingName Counter = new("games/DozoViZeza/counter");
            public static readonly DrawingName FeastLight = new("games/DozoViZeza/feast-light");
            public static readonly DrawingName Garland = new("games/DozoViZeza/garland");
            /// <summary>
            /// The juices are named by flavour and not by the colour words of the containers, so a
            /// container colour can't be turned into a juice name by swapping the prefix.
            /// </summary>
            public static readonly DrawingName JuiceBerry = new("games/DozoViZeza/juice-berry");
            public static readonly DrawingName JuiceOrange = new("games/DozoViZeza/juice-orange");
            public static readonly DrawingName Plate = new("games/DozoViZeza/plate");
            public static readonly DrawingName PlateGlow = new("games/DozoViZeza/plate-glow");
            public static readonly DrawingName Pot = new("games/DozoViZeza/pot");
            /// <summary>
            /// The lid is apart from the pot, so it can be lifted or left out while Pot stays the
            /// same drawing.
            /// </summary>
            public static readonly DrawingName PotLid = new("games/DozoViZeza/pot-lid");
            /// <summary>
            /// There is a drawing for a finished slot but none for an open one, so SlotDone can't
            /// be swapped with a partner the way PipEmpty and PipFull can.
            /// </summary>
            public static readonly DrawingName SlotDone = new("games/DozoViZeza/slot-done");
            public static readonly DrawingName Steam = new("games/DozoViZeza/steam");
            public static readonly DrawingName Table = new("games/DozoViZeza/table");
            /// <summary>
            /// The legs are apart from the table, so something can be drawn between the two. Moving
            /// the table means moving both by the same amount, or they come apart.
            /// </summary>
            public static readonly DrawingName TableLegs = new("games/DozoViZeza/table-legs");
        }
    }
}
