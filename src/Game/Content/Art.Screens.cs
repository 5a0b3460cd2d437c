// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static class Screens
    {
        public static readonly DrawingName BgMenu = new("screens/bg-menu");
        public static readonly DrawingName ButtonNext = new("screens/button-next");
        public static readonly DrawingName EndScreen = new("screens/end-screen");
        public static readonly DrawingName Loading = new("screens/loading");
        public static readonly DrawingName Menu = new("screens/menu");
        public static readonly DrawingName Onboarding = new("screens/onboarding");
    }
}
