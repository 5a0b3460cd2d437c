// Written by the workshop: dotnet run --project tools/Workshop -- names
namespace Wumbles;

public static partial class Art
{
    public static partial class Particles
    {
        public static readonly DrawingName Bubble = new("particles/bubble");
        /// <summary>
        /// The confetti keys go shape first, then paint. Only twelve pairs exist, though the seven
        /// shapes and eight paints named here could make 56, so a shape and a paint picked apart
        /// from each other would mostly give a key with no drawing in this list.
        /// </summary>
        public static readonly DrawingName ConfettiCurlLagoon = new("particles/confetti-curl-lagoon");
        public static readonly DrawingName ConfettiCurlTomato = new("particles/confetti-curl-tomato");
        public static readonly DrawingName ConfettiDotLagoon = new("particles/confetti-dot-lagoon");
        public static readonly DrawingName ConfettiDotSunny = new("particles/confetti-dot-sunny");
        /// <summary>
        /// The heart comes in one paint only, as does the star below, while the other shapes have
        /// two each.
        /// </summary>
        public static readonly DrawingName ConfettiHeartTomato = new("particles/confetti-heart-tomato");
        public static readonly DrawingName ConfettiSquareRose = new("particles/confetti-square-rose");
        public static readonly DrawingName ConfettiSquareTangerine = new("particles/confetti-square-tangerine");
        /// <summary>
        /// This is a confetti piece with its paint in the name; the plain star further down is
        /// another drawing with its own key.
        /// </summary>
        public static readonly DrawingName ConfettiStarTangerine = new("particles/confetti-star-tangerine");
        public static readonly DrawingName ConfettiStripSky = new("particles/confetti-strip-sky");
        public static readonly DrawingName ConfettiStripTomato = new("particles/confetti-strip-tomato");
        public static readonly DrawingName ConfettiTriangleLeaf = new("particles/confetti-triangle-leaf");
        public static readonly DrawingName ConfettiTrianglePlum = new("particles/confetti-triangle-plum");
        public static readonly DrawingName Crumb = new("particles/crumb");
        public static readonly DrawingName Dot = new("particles/dot");
        public static readonly DrawingName Drop = new("particles/drop");
        public static readonly DrawingName Glow = new("particles/glow");
        /// <summary>
        /// Short names like this are told apart by their class: Particles.Heart has the key
        /// "particles/heart" and has nothing to do with the confetti heart above.
        /// </summary>
        public static readonly DrawingName Heart = new("particles/heart");
        public static readonly DrawingName Leaf = new("particles/leaf");
        public static readonly DrawingName Note = new("particles/note");
        public static readonly DrawingName Ring = new("particles/ring");
        public static readonly DrawingName Smoke = new("particles/smoke");
        public static readonly DrawingName Sparkle = new("particles/sparkle");
        public static readonly DrawingName Star = new("particles/star");
        /// <summary>
        /// The shaded star is a drawing of its own, so shading is chosen by taking this name rather
        /// than by a setting on Star.
        /// </summary>
        public static readonly DrawingName StarShaded = new("particles/star-shaded");
        public static readonly DrawingName Sunburst = new("particles/sunburst");
        public static readonly DrawingName Trail = new("particles/trail");
    }
}
