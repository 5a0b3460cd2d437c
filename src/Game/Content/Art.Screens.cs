// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Screens
    {
        public static readonly DrawingName City = new("screens/city");
        public static readonly DrawingName LoadingWumble = new("screens/loading-wumble");
        public static readonly DrawingName MenuCloud = new("screens/menu-cloud");
        public static readonly DrawingName MenuHaze = new("screens/menu-haze");
        /// <summary>
        /// The three hills sort as far, mid, near, which here happens to run from back to front.
        /// Elsewhere the alphabet gives no such order, so drawing code should not lean on the order
        /// of the list.
        /// </summary>
        public static readonly DrawingName MenuHillFar = new("screens/menu-hill-far");
        public static readonly DrawingName MenuHillMid = new("screens/menu-hill-mid");
        public static readonly DrawingName MenuHillNear = new("screens/menu-hill-near");
        /// <summary>
        /// Both "soon" pictures are reached by a fixed field; a further one needs its own drawing
        /// and its own name.
        /// </summary>
        public static readonly DrawingName SoonMindfulness = new("screens/soon-mindfulness");
        public static readonly DrawingName SoonVideos = new("screens/soon-videos");
        public static readonly DrawingName Stage = new("screens/stage");
    }
}
