namespace Activities.RozivedArad;

/// <summary>Puts the plane together. Its drawings share one frame, whose middle is the plane's own place.</summary>
internal static class PlaneTemplate
{
    public const int ShadowOrder = -60;

    private const float Size = 0.88f;
    private const float NoseUp = 4;
    private const float WumbleSize = 0.56f;
    private const float WumbleDrawingHeight = 6.4f;

    public static IReadOnlyList<WumbleSkins> Pilots { get; } = [WumbleSkins.PinkyHeart, WumbleSkins.LemonadeFluff, WumbleSkins.BubbleFluff, WumbleSkins.CloverFluff];

    public static RozivedAradPlane Add(Node scene, WumbleSkins pilot)
    {
        var node = scene.Add("Plane");
        var shadow = node.Add("Shadow", new(1.3f, 0, 0));
        shadow.Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(4.2f, 0.55f), Order = ShadowOrder });
        var bobbing = node.Add("Bobbing");
        bobbing.Add(new FlappingFloatingMover { UseLocalSpaceY = true });
        var plane = bobbing.Add("Frame");
        plane.Scale = new(Size);
        plane.Angle = NoseUp;
        var middle = At(380, 290);
        var rainbow = AddRainbow(plane);
        var wind = plane.Add("Wind", At(60, 400)).Add(new ParticleSystem { Effect = RozivedAradEffects.PropellerWind, PlaysOnStart = false });
        var stars = plane.Add("Stars", At(60, 330)).Add(new ParticleSystem { Effect = RozivedAradEffects.RainbowStars, PlaysOnStart = false });
        plane.Add("Back", middle).AddParts(Art.Games.RozivedArad.PlaneBack);
        // The Wumble's drawing begins at 168,24, and its feet are at 256,625 in it.
        var wumble = plane.AddWumble("Wumble", pilot, At(168 + 256 * WumbleSize, 24 + 625 * WumbleSize), WumbleDrawingHeight * WumbleSize);
        RozivedAradPlane.Dress(wumble);
        plane.Add("Front", middle).AddParts(Art.Games.RozivedArad.PlaneFront);
        var letter = plane.Add("Letter", At(536, 394)).Add(new Label { Size = 114, Weight = 185, Color = Palette.Plum, ShadowColor = Palette.PlumShade, ShadowOffset = new(3, -3.4f) });
        var propeller = Propeller.Add(plane, At(674, 392));
        var lamp = PlaneLamp.Add(plane, At(560, 304));
        var lasers = scene.Add("Lasers");
        return node.Add(new RozivedAradPlane
        {
            Body = bobbing,
            Letter = letter,
            Shadow = shadow,
            LaserController = lasers.Add(new RozivedAradLaserPooler { Template = RozivedAradLaser.Add, InitialSize = 3, PrewarmOnCreation = true, LaserParent = lasers }),
            Wumble = wumble,
            Lamp = lamp,
            Propeller = propeller,
            FlyingParticles = wind,
            LightRaysObj = rainbow,
            RainbowParticles = stars,
        });
    }

    private static Node AddRainbow(Node plane)
    {
        var rainbow = plane.Add("Rainbow");
        rainbow.Active = false;
        var rays = rainbow.Add("Rays", At(390, 290));
        rays.Scale = new(1.16f);
        rays.Add(new SpriteRenderer { Sprite = Art.Games.RozivedArad.RainbowRays });
        rays.Add(new ZRotateAnimator { StartRotateOnStart = true, RotateLoop = true, RotateDurationSeconds = 18 });
        var trail = rainbow.Add("Trail", At(70, 340));
        trail.Add(new SpriteRenderer { Sprite = (Sprite)Art.Games.RozivedArad.RainbowTrail with { Pivot = new(1, 0.5f) }, Size = new(7, 1.6f) });
        trail.Angle = -2;
        trail.TurnTo(3, 0.7f, Ease.InOutSine).Loop(Cycle.Yoyo);
        return rainbow;
    }

    /// <param name="x">In the frame of the drawings, from its upper left corner.</param>
    private static Vector3 At(float x, float y) => new((x - 380) / Sprite.PixelsPerUnit, (330 - y) / Sprite.PixelsPerUnit, 0);
}
