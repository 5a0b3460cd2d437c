// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class CountingBites
        {
            /// <summary>
            /// The arm exists in lagoon only, so another colour needs a new drawing before it can
            /// be named here.
            /// </summary>
            public static readonly DrawingName ArmLagoon = new("games/CountingBites/arm-lagoon");
            public static readonly DrawingName BgPicnic = new("games/CountingBites/bg-picnic");
            public static readonly DrawingName BgTable = new("games/CountingBites/bg-table");
            public static readonly DrawingName BgTeaTable = new("games/CountingBites/bg-tea-table");
            /// <summary>
            /// Plate has no colour word, while its two variants add one. DozoViZeza has a Plate as
            /// well, with a different path, so the class name decides which of the two is drawn.
            /// </summary>
            public static readonly DrawingName Plate = new("games/CountingBites/plate");
            public static readonly DrawingName PlateLeaf = new("games/CountingBites/plate-leaf");
            public static readonly DrawingName PlateRose = new("games/CountingBites/plate-rose");
        }
    }
}
