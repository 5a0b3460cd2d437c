/*
 * Paints pictures with a brush node that the tests move about, and measures how much is done.
 * Picture wraps a sprite, BrushFor puts a controller for it on the shared brush and steps the
 * session so that it can start, and Stroke then draws from one point to another.
 * CompletionPercentage is a fraction, with 1 for a finished picture. Other tests move the brush by
 * hand between StartDrawing and StopDrawing to see what is reported while it rests, leaves the
 * picture or has nothing left to do.
 */
namespace Wumbles.Game.Tests;

/// <summary>Painting and wiping with all kinds of hands.</summary>
public sealed class DrawingTests : GameTest
{
    private const float Radius = 0.5f; // in the world

    private readonly Node brush;

    public DrawingTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        brush = Session.Scene.Add("Brush", new(-9, 0, 0));
    }

    [Fact]
    public void AFastFingerLeavesNoGaps()
    {
        var sponge = Picture(Art.Games.Veterinarian.Sponge);
        // The brush is seen at only two points, one step apart and near the ends. More than half
        // can be done only if the way between them is painted as well.
        Stroke(BrushFor(sponge), new(-3, 0, 0), new(3, 0, 0));
        Assert.InRange(sponge.DrawingProgressDetector.CompletionPercentage, 0.5f, 0.75f);
    }

    /// <summary>The hand that helps goes there.</summary>
    [Fact]
    public void WhatIsLeftToPaintIsFound()
    {
        var sponge = Picture(Art.Games.Veterinarian.Sponge);
        var controller = BrushFor(sponge, 1.5f);
        Stroke(controller, new(-2, 0, 0), new(-1, 0, 0));
        Assert.InRange(sponge.FindUndone().X, 0.5f, 1.6f);
        // Wipes the first stroke away, so that the left side is the one left over after the
        // second.
        controller.ResetObject();
        Stroke(controller, new(2, 0, 0), new(1, 0, 0));
        Assert.InRange(sponge.FindUndone().X, -1.6f, -0.5f);
    }

    /// <summary>What lies under the brush is painted, also in a mirrored picture.</summary>
    [Fact]
    public void AMirroredPictureIsPaintedWhereItIsTouched()
    {
        var plain = PaintGun(1, 0.4f, isMirrored: false);
        Assert.Equal(plain, PaintGun(-1, -0.4f, isMirrored: true), 0.01f);
        // The same point gives another amount once the picture is mirrored. This shows that the
        // gun is uneven enough for the comparison above to mean something.
        Assert.NotEqual(plain, PaintGun(1, 0.4f, isMirrored: true), 0.01f);

        float PaintGun(float x, float y, bool isMirrored)
        {
            var gun = Picture(Art.Games.Mechanic.WaterGun, isMirrored);
            Stroke(BrushFor(gun), new(x, y, 0), new(x, y, 0));
            return gun.DrawingProgressDetector.CompletionPercentage;
        }
    }

    [Theory]
    [InlineData(0, 0.1f, false)] // below its arch
    [InlineData(0, 3, true)] // on it
    [InlineData(0, 3.9f, false)]
    [InlineData(-5, 0.2f, false)] // beyond its end
    [InlineData(-4, 0.2f, true)]
    public void ABentPictureIsPaintedWhereItLies(float x, float y, bool isMet)
    {
        // The cable runs from x -4 to 4 and rises to about 3 in the middle. With a brush of 0.4, a
        // dab at 3 meets it there, while those at 0.1 and 3.9 pass below and above.
        var node = Session.Scene.Add("Cable", new(-4, 0, 0));
        var cable = new DrawingFunctionality { DrawingRenderer = node.Add(new Cable { Sprite = Art.Games.Mechanic.CableRed, End = Session.Scene.Add("End", new(4, 0, 0)), Way = new(0, 4), Arrival = new(0, 4) }) };
        Stroke(BrushFor(cable, 0.4f), new(x, y, 0), new(x, y, 0));
        // The upper bound matters too: a single dab may colour only a small part of the cable.
        Assert.Equal(isMet, cable.DrawingProgressDetector.CompletionPercentage is > 0 and < 0.25f);
    }

    /// <summary>A stage may wait for a picture that is painted by whatever hand, and answer with a movement that has a name.</summary>
    [Fact]
    public void AStageGoesOnWhenAPictureIsPainted()
    {
        var isOpen = false;
        var sponge = Picture(Art.Games.Veterinarian.Sponge);
        var controller = BrushFor(sponge, 3);
        var stage = Session.Scene.Add("Stage");
        var wait = stage.Add("1").Add(new DrawingProgressDetectorAction { DrawingProgressDetector = sponge.DrawingProgressDetector });
        stage.Add("2").Add(new SetAnimatorTrigger { Animator = new() { Triggers = new Dictionary<string, Action> { ["Open"] = () => isOpen = true } }, TriggerName = "Open" });
        Session.Step();
        // Only the first action is started by hand. The second follows when the first is done, so
        // a second without painting must leave everything shut.
        wait.StartAction();
        Session.StepFor(1);
        Assert.False(isOpen);
        Stroke(controller, new(-3, 0, 0), new(3, 0, 0));
        Session.StepFor(1);
        Assert.True(isOpen);
    }

    [Fact]
    public void AChildThatDabsFinishesToo()
    {
        var sponge = Picture(Art.Games.Veterinarian.Sponge);
        var controller = BrushFor(sponge);
        var completions = 0;
        controller.OnDrawingCompleted += () => completions++;
        // Five rows of seven dabs, 0.5 apart, as far as the brush's radius, so that neighbours
        // overlap.
        for (var y = -1f; y <= 1; y += 0.5f)
        {
            for (var x = -1.6f; x <= 1.6f; x += 0.5f)
                Stroke(controller, new(x, y, 0), new(x, y, 0));
        }
        // Dabs that come after the picture is done must not announce it again.
        Assert.Equal(1, completions);
        Session.StepFor(0.5f);
        // Half a second later the picture counts as wholly done, including whatever the round dabs
        // left out.
        Assert.Equal(1, sponge.DrawingProgressDetector.CompletionPercentage);
    }

    /// <summary>A stage may wait for the sponge while the shower does the rest.</summary>
    [Fact]
    public void WhoSharesAPictureHearsThatItIsDone()
    {
        var picture = Picture(Art.Games.Veterinarian.Sponge);
        DrawingController[] brushes = [BrushFor(picture, 3), BrushFor(picture, 3)];
        var told = new int[2];
        brushes[0].OnDrawingCompleted += () => told[0]++;
        brushes[1].OnDrawingCompleted += () => told[1]++;
        // Only the first brush paints, yet both controllers hold the same picture, so both must
        // report its completion, once each.
        Stroke(brushes[0], new(-3, 0, 0), new(3, 0, 0));
        Assert.Equal([1, 1], told);
    }

    /// <summary>Sound and dust last only as long as more and more is done.</summary>
    [Fact]
    public void AHandThatRestsGetsNowhere()
    {
        var controller = BrushFor(Picture(Art.Games.Veterinarian.Sponge));
        List<bool> reports = [];
        controller.OnDrawingUpdated += reports.Add;
        // The first step at the middle paints something new and reports true. The second finds the
        // same spot done and reports false.
        brush.WorldPosition = default;
        controller.StartDrawing();
        Session.Step();
        Session.Step();
        Assert.Equal([true, false], reports);
        brush.WorldPosition = new(9, 0, 0);
        Session.StepFor(0.5f);
        // Off the picture, the hand gets some grace. Nothing is reported between 0.5 and 0.9
        // seconds after it left, but by 1.2 seconds it counts as resting.
        reports.Clear();
        Session.StepFor(0.4f);
        Assert.Empty(reports); // it may just have slipped off
        Session.StepFor(0.3f);
        Assert.Contains(false, reports);
    }

    [Fact]
    public void AnotherPictureTakesThePaintOver()
    {
        var sponge = Picture(Art.Games.Veterinarian.Sponge);
        Stroke(BrushFor(sponge), default, default);
        // The textures are handed over through the service because the picture itself belongs to
        // the scene that is about to be replaced.
        DataTransferService.Current.Set("paint", sponge.RenderTexturesHolder);
        Session.Open("Next", _ => { });
        Session.StepFor(0.1f);
        Assert.True(DataTransferService.Current.TryGet("paint", out DrawingRenderTexturesHolder? paint));
        // The copy gets the old textures and must not fill them with their first colour, or the
        // paint would be lost. No brush touches it, so whatever is done comes from the first
        // picture.
        var copy = new DrawingFunctionality { DrawingRenderer = Session.Scene.Add("Copy").Add(new SpriteRenderer { Sprite = Art.Games.Veterinarian.Sponge }), RenderTexturesHolder = paint!, SetInitialTextureColor = false };
        copy.PrepareDrawing();
        Assert.InRange(copy.DrawingProgressDetector.CompletionPercentage, 0.05f, 0.5f);
    }

    /// <summary>Two crayons on two sheets: each wipes away what the other one paints.</summary>
    [Fact]
    public void EachBrushWipesWhatTheOthersPaint()
    {
        // The second brush is the larger one, so its dab at the same spot covers the first one's
        // entirely and brings it back to exactly 0.
        DrawingController[] crayons = [AddCrayon(0.2f), AddCrayon(0.35f)];
        Session.Scene.Add("Setter").Add(new DrawingFunctionalitiesSetter
        {
            FunctionalitiesSetupType = DrawingFunctionalitiesSetter.DrawingFunctionalitySetupType.DrawAndErase,
            Settings = [.. crayons.Select(crayon => new DrawingFunctionalitiesSetter.DrawingSettings(crayon, [Session.Scene.Add("Sheet").Add(new SpriteRenderer { Sprite = Art.Games.Veterinarian.Sponge })]))],
        });
        // The setter gives the crayons their pictures during this time, so they can be read only
        // afterwards.
        Session.StepFor(0.1f);
        var (red, blue) = (crayons[0].DrawingFunctionalities[0].DrawingProgressDetector, crayons[1].DrawingFunctionalities[0].DrawingProgressDetector);
        Stroke(crayons[0], default, default);
        Assert.Equal((true, 0), (red.CompletionPercentage > 0, blue.CompletionPercentage));
        Stroke(crayons[1], default, default);
        Assert.Equal((0, true), (red.CompletionPercentage, blue.CompletionPercentage > 0));

        DrawingController AddCrayon(float radius) => Session.Scene.Add("Crayon").Add(new DrawingController { DetectionTransform = brush, BrushRadius = radius });
    }

    /// <summary>
    /// Mirrored means turned over both ways, so a point at 1, 0.4 corresponds to one at -1, -0.4.
    /// </summary>
    private DrawingFunctionality Picture(Sprite sprite, bool isMirrored = false) =>
        new() { DrawingRenderer = Session.Scene.Add("Picture").Add(new SpriteRenderer { Sprite = sprite, FlipX = isMirrored, FlipY = isMirrored }) };

    /// <summary>A finger that rests, or rubs where all is done, raises none.</summary>
    [Fact]
    public void DustFliesWhileTheBrushGetsOn()
    {
        var controller = BrushFor(Picture(Art.Games.Veterinarian.Sponge));
        // Neither effect plays by itself, and both would loop on, so starting and ending them is
        // up to the DrawingParticlesPlayer.
        var dust = brush.Add("Dust").Add(new ParticleSystem { Effect = Effects.Dust.Effect with { Loops = true }, PlaysOnStart = false });
        var glitter = brush.Add("Glitter").Add(new ParticleSystem { Effect = dust.Effect, PlaysOnStart = false });
        brush.Add(new DrawingParticlesPlayer { DrawingController = controller, DrawingParticlesToPlay = [dust.Node.Add(new ParticlesPlayer())], DrawingStartedParticlesToPlay = [glitter.Node.Add(new ParticlesPlayer())] });
        Session.Step();
        brush.WorldPosition = new(-1, 0, 0);
        Assert.False(dust.IsPlaying);
        controller.StartDrawing();
        Session.Step();
        brush.WorldPosition = new(1, 0, 0);
        Session.Step();
        Assert.True(dust.IsPlaying);
        Session.StepFor(1.5f); // the last ones fly on
        // The brush has rested without being put down. The dust depends on progress and has ended,
        // while the glitter lasts as long as the drawing.
        Assert.Equal((false, true), (dust.IsPlaying, glitter.IsPlaying));
        for (var y = -1.5f; y < 1.5f && controller.Unfinished != null; y += 0.1f)
        {
            // The sign flips the brush between x -3 and 3 at each step, one row 0.1 above the
            // last, until nothing is unfinished.
            brush.WorldPosition = new(-3 * MathF.Sign(brush.WorldPosition.X), y, 0);
            Session.Step();
        }
        Session.StepFor(1.5f);
        Assert.Equal((null, true), (controller.Unfinished, glitter.IsPlaying)); // it is done, but still in the hand
        controller.StopDrawing();
        Session.StepFor(1.5f);
        Assert.False(glitter.IsPlaying);
    }

    private DrawingController BrushFor(DrawingFunctionality picture, float radius = Radius)
    {
        // BrushRadius is a share of the picture's width, while the tests give a radius in the
        // world: 0.5 on a picture 4 wide becomes 0.125. A ribbon is asked for its own size, as its
        // sprite's does not tell how long it lies in the scene.
        var longerSide = picture.DrawingRenderer is Ribbon ribbon ? ribbon.Find(default).Size.X : picture.Sprite.WorldSize.X;
        var controller = brush.Add(new DrawingController { DetectionTransform = brush, BrushRadius = radius / longerSide, DrawingFunctionalities = [picture] });
        Session.StepFor(0.1f);
        return controller;
    }

    private void Stroke(DrawingController controller, Vector3 from, Vector3 to)
    {
        // The brush is placed before the drawing starts, so that the stroke begins here and not
        // where the last one ended. Each point gets a step of its own to be noticed, and two equal
        // points make a dab.
        brush.WorldPosition = from;
        controller.StartDrawing();
        Session.Step();
        brush.WorldPosition = to;
        Session.Step();
        controller.StopDrawing();
    }
}
