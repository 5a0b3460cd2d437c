// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Costumes
    {
        /// <summary>
        /// Hyphens go and each word gets a capital, so "heart-glasses" becomes HeartGlasses. The
        /// four paths are in alphabetical order.
        /// </summary>
        public static readonly DrawingName HeartGlasses = new("costumes/heart-glasses");
        public static readonly DrawingName Rainbow = new("costumes/rainbow");
        public static readonly DrawingName SpaceHelmet = new("costumes/space-helmet");
        public static readonly DrawingName TrainDriver = new("costumes/train-driver");
    }
}
