// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Games
    {
        public static partial class ColorCups
        {
            /// <summary>
            /// Morning, night and sunset each have a background here and a cloud below, so a scene
            /// is a matching pair. The list is sorted by name, not by time of day, so its order
            /// gives no sequence for the scenes.
            /// </summary>
            public static readonly DrawingName BgMorning = new("games/ColorCups/bg-morning");
            public static readonly DrawingName BgNight = new("games/ColorCups/bg-night");
            public static readonly DrawingName BgSunset = new("games/ColorCups/bg-sunset");
            public static readonly DrawingName CloudMorning = new("games/ColorCups/cloud-morning");
            public static readonly DrawingName CloudNight = new("games/ColorCups/cloud-night");
            public static readonly DrawingName CloudSunset = new("games/ColorCups/cloud-sunset");
            /// <summary>
            /// The glass and its outline are separate names, so something can be drawn after the
            /// one and before the other. The outline has to come later to stay visible over it.
            /// </summary>
            public static readonly DrawingName Glass = new("games/ColorCups/glass");
            public static readonly DrawingName GlassOutline = new("games/ColorCups/glass-outline");
            /// <summary>
            /// Each field holds a constructed object, so it is readonly and not const. A lid can't
            /// be used as a case label, an attribute argument or a default parameter value.
            /// </summary>
            public static readonly DrawingName LidCherry = new("games/ColorCups/lid-cherry");
            public static readonly DrawingName LidCork = new("games/ColorCups/lid-cork");
            public static readonly DrawingName LidHeart = new("games/ColorCups/lid-heart");
            public static readonly DrawingName LidStar = new("games/ColorCups/lid-star");
            public static readonly DrawingName Rainbow = new("games/ColorCups/rainbow");
            public static readonly DrawingName Stream = new("games/ColorCups/stream");
        }
    }
}
