// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static class Screens
    {
        public static readonly DrawingName BgMenu = new("screens/bg-menu");
        public static readonly DrawingName City = new("screens/city");
        public static readonly DrawingName ComingSoonMindfulness = new("screens/coming-soon-mindfulness");
        public static readonly DrawingName ComingSoonVideos = new("screens/coming-soon-videos");
    }
}
