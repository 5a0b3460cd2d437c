/*
 * Fills the gallery's section on motions, one field for each component or helper. Motions that
 * need nothing but a sprite go through Put; the others have a helper that builds several nodes or
 * restarts the motion with Every. Those timers live on nodes in the field, and their lambdas hold
 * the state, such as whether something is shown, in captured variables. PopIn at the end is the
 * step that the intro sequence plays.
 */
using Activities.Scenery;
using Activities.Toolkit;
using static Wumbles.Playground.ToolkitGalleryScene;

namespace Wumbles.Playground;

/// <summary>What moves by itself.</summary>
internal static class ToolkitGalleryMotions
{
    private const float Width = 423;

    public static void Add(ToolkitGalleryPage page)
    {
        page.Section("Motions", Art.Ui.PillLeaf);
        Put(page, "ScalePulse", Art.Foods.Strawberry, new ScalePulse());
        Put(page, "FloatingObject", Art.Games.NumbersParty.CarrierBubbleLagoon, new FloatingObject { FloatSettings = new() { MinAmplitude = 0.9f, MaxAmplitude = 0.9f, MinSpeed = 0.5f, MaxSpeed = 0.5f } });
        Put(page, "SoftRandomObjectWander", Art.ItemRocket, new SoftRandomObjectWander { Amplitude = new(1.4f, 0.9f), Frequency = new(0.4f, 0.5f) });
        Put(page, "ZRotateAnimator", Art.Foods.LemonSlice, new ZRotateAnimator { StartRotateOnStart = true, RotateLoop = true, RotateDurationSeconds = 3 });
        Put(page, "BounceUpAnimation", Art.Foods.Orange, new BounceUpAnimation { DownPosition = new(0, -0.5f, 0), UpPosition = new(0, 0.7f, 0), UpTime = 0.35f, DownTime = 0.7f, Cooldown = 0.8f });
        Put(page, "FloatAroundObjectWithAnimationCurves", Art.Foods.Grapes, new FloatAroundObjectWithAnimationCurves { RadiusToFloatAround = 0.6f, SpeedMultiplier = 0.6f, AngleMultiplier = 0.2f });
        AddMoves(page.Add("TweenUtils", Width).World);
        AddFades(page);
        AddFollower(page.Add("ObjectFollower", Width).World);
        AddBounce(page.Add("SpritesBounceAnimator", Width).World);
        AddFall(page.Add("CustomGravity", Width).World);
        AddIntro(page.Add("IntroSequence", Width).World);
        AddSheets(page);
    }

    /// <summary>
    /// Takes a motion that is already set up and hangs it on the sprite's own node, so it moves the
    /// sprite and not the field. A component belongs to one node, so pass a new one each time.
    /// </summary>
    private static void Put(ToolkitGalleryPage page, string name, DrawingName drawing, Component motion) =>
        page.Add(name, Width).World.AddSprite(drawing).Node.Add(motion);

    private static void AddMoves(Node world)
    {
        var carrot = world.AddSprite(Art.Foods.Carrot).Node;
        // Matches how the carrot starts. The flag is flipped before use, so the first call shrinks
        // it and turns it to 180 degrees, the second brings it back upright.
        var isThere = true;
        world.Add(new Every(1.5f, () =>
        {
            isThere = !isThere;
            TweenUtils.TweenScaleToggle(carrot, isThere, 0.6f);
            TweenUtils.TweenRotate(carrot, new(0, 0, isThere ? 0 : 180));
        }));
    }

    private static void AddFades(ToolkitGalleryPage page)
    {
        var pear = page.Add("SpriteAlphaAnimator", Width).World.AddSprite(Art.Foods.Pear);
        // Set before the animator is added, so that the fade in has somewhere to start from.
        pear.Alpha = 0.1f;
        pear.Node.Add(new SpriteAlphaAnimator { SpriteRenderer = pear, FadeInOnStart = true, FadeLoop = true, FadeDurationSeconds = 1 });

        var world = page.Add("SpriteOverlay", Width).World;
        world.AddSprite(Art.Foods.Egg);
        // Order 1 lays the fried egg over the whole one, which comes into view as the overlay
        // fades. Each fade takes 0.8 of the 1.5 seconds between calls, so it ends before the next
        // begins.
        var fried = world.AddSprite(Art.Foods.EggFried, 2, order: 1);
        var overlay = fried.Node.Add(new SpriteOverlay { SpriteRenderer = fried });
        var isOn = true;
        world.Add(new Every(1.5f, () =>
        {
            isOn = !isOn;
            if (isOn)
                overlay.EnableOverlay(1, 0.8f);
            else
                overlay.DisableOverlay(0.8f, false);
        }));
    }

    /// <summary>
    /// The cheese wanders by itself and the dog goes after it. Both are children of the field, so
    /// the dog does not inherit the cheese's movement.
    /// </summary>
    private static void AddFollower(Node world)
    {
        var leader = world.AddSprite(Art.Foods.Cheese, 1.1f).Node;
        leader.Add(new SoftRandomObjectWander { Amplitude = new(2.2f, 1.6f), Frequency = new(0.5f, 0.6f) });
        world.AddSprite(Art.AnimalDog, 1.3f, new(-1, -0.5f), 1).Node.Add(new ObjectFollower { Target = leader, IsUpdating = true, FollowSpeed = 0.6f });
    }

    private static void AddBounce(Node world)
    {
        DrawingName[] drawings = [Art.Foods.Apple, Art.Foods.Pear, Art.Foods.Lemon, Art.Foods.Orange, Art.Foods.Cherry, Art.Foods.Strawberry];
        // Three columns, filled from the bottom row up. The division is between integers: i = 4
        // gives x = -1 + 1 = 0 and y = -0.7 + 1 * 0.9 = 0.2.
        var slots = drawings.Select((drawing, i) => world.AddSprite(drawing, 0.9f, new(-1 + i % 3, -0.7f + i / 3 * 0.9f))).ToArray();
        // The split at 3 must agree with the columns above: the first three are the lower row, the
        // rest the upper.
        var animator = world.Add(new SpritesBounceAnimator { SlotsBottom = slots[..3], SlotsTop = slots[3..] });
        world.Add(new Every(2, animator.AnimateBouncing));
    }

    /// <summary>
    /// Drops three balls side by side with gravity 0.05, 0.1 and 0.15, so that their speeds can be
    /// compared.
    /// </summary>
    private static void AddFall(Node world)
    {
        for (var i = 0; i < 3; i++)
        {
            // Declared inside the loop, as ball and body are, so each timer puts back its own
            // ball.
            var place = new Vector3(-1.2f + i * 1.2f, 1, 0);
            var ball = world.AddSprite(Art.Foods.TomatoRed, 0.8f, place.XY()).Node;
            var body = ball.Add(new Body());
            ball.Add(new CustomGravity { GravityScale = 0.05f * (i + 1) });
            ball.Add(new Every(0.02f, () =>
            {
                if (ball.Y > -0.9f)
                    return;
                ball.Position = place;
                // Without this the ball would start again with the speed it had gathered, and each
                // fall would be faster than the last.
                body.Velocity = default;
            }));
        }
    }

    private static void AddIntro(Node world)
    {
        DrawingName[] drawings = [Art.Foods.Bread, Art.Foods.CheeseRound, Art.Foods.Lettuce];
        // The starts are 0, 0.3 and 0.6 seconds and each step lasts 0.5, so they overlap and the
        // last ends at 1.1, well before the replay at 2.5.
        var elements = drawings.Select((drawing, i) => world.AddSprite(drawing, 1.2f, new(-1.2f + i * 1.2f, 0)).Node.Add(new PopIn { BeginTime = i * 0.3f, Duration = 0.5f, Curve = Ease.OutBack })).ToArray();
        var intro = world.Add(new IntroSequence { SequenceElements = elements });
        world.Add(new Every(2.5f, () => intro.BeginSequence()));
    }

    private static void AddSheets(ToolkitGalleryPage page)
    {
        Sprite[] numbers = [Art.Games.Shared.Numeral1, Art.Games.Shared.Numeral2, Art.Games.Shared.Numeral3, Art.Games.Shared.Numeral4, Art.Games.Shared.Numeral5];
        var image = page.Add("ImageSheetAnimator", Width).Ui.AddImage("Number", numbers[0], size: new(190, 190));
        image.KeepsProportions = true;
        image.CatchesTouches = false;
        // Counts 1 to 5 and back. Skipping the first of the reversed frames keeps 5 from being
        // shown twice in a row; the nine frames take 2.25 seconds at 4 a second.
        var count = image.Node.Add(new ImageSheetAnimator { Image = image, InFrames = numbers, OutFrames = [.. numbers.Reverse().Skip(1)], FramesPerSecond = 4 });
        image.Node.Add(new Every(3.5f, () => count.StartAnimation(0, 0.5f)));

        var world = page.Add("SpriteMaskSheetAnimator", Width).World;
        world.Add(new TreeRenderer());
        world.Add(new CutOut());
        world.AddSprite(Art.Cards.NumbersParty, 3);
        // Added after the card, because its blend works on what is already drawn: the card stays
        // only where the star's shape is.
        var mask = world.AddSprite(Art.ItemStar, 2.6f);
        mask.Blend = Blend.Keep;
        Sprite[] shapes = [Art.ItemStar, Art.Particles.Heart, Art.Foods.Apple];
        var window = world.Add(new SpriteMaskSheetAnimator { SpriteMask = mask, InFrames = shapes, FramesPerSecond = 1 });
        // Three shapes at one a second last 3 seconds, so the restart comes as the last has had
        // its time. Change the two together.
        world.Add(new Every(3, () => window.StartAnimation(0, 0)));
    }

    /// <summary>
    /// Grows its node from nothing. Initialize sets the scale to zero, so an element stays unseen
    /// until its turn, and each step then uses the value as the scale on all axes.
    /// </summary>
    private sealed class PopIn : IntroSequenceElementBase
    {
        public override void Initialize() => StepAction(0);

        protected override void StepAction(float value) => Node.Scale = new(value);
    }
}
