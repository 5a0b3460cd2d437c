namespace Wumbles.Game.Tests;

/// <summary>Painting and wiping with all kinds of hands.</summary>
public sealed class DrawingTests : GameTest
{
    private readonly Node brush;
    private readonly DrawingFunctionality picture;
    private readonly DrawingController controller;

    public DrawingTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        var node = Session.Scene.Add("Picture");
        node.Add(new SpriteRenderer { Sprite = Art.Games.Veterinarian.Sponge }); // 3.2 x 2.2 units
        picture = node.Add(new DrawingFunctionality());
        brush = Session.Scene.Add("Brush", new(-5, 0, 0));
        controller = brush.Add(new DrawingController { Brush = brush, BrushRadius = 0.5f, DrawingFunctionalities = [picture] });
        Session.StepFor(0.1f);
    }

    [Fact]
    public void AFastFingerLeavesNoGaps()
    {
        controller.StartDrawing();
        brush.WorldPosition = new(-3, 0, 0);
        Session.Step();
        brush.WorldPosition = new(3, 0, 0);
        Session.Step();
        Assert.InRange(picture.Progress, 0.5f, 0.75f);
    }

    /// <summary>The hand that helps goes there.</summary>
    [Fact]
    public void WhatIsLeftToPaintIsFound()
    {
        picture.Stroke(new(-2, 0, 0), new(-1, 0, 0), 1.5f);
        Assert.InRange(picture.FindUndone().X, 0.5f, 1.6f);
        picture.ResetDrawing();
        picture.Stroke(new(2, 0, 0), new(1, 0, 0), 1.5f);
        Assert.InRange(picture.FindUndone().X, -1.6f, -0.5f);
    }

    /// <summary>What lies under the brush is painted, also in a mirrored picture.</summary>
    [Fact]
    public void AMirroredPictureIsPaintedWhereItIsTouched()
    {
        var plain = PaintGun(1, 0.4f, isMirrored: false);
        Assert.Equal(plain, PaintGun(-1, -0.4f, isMirrored: true), 0.01f);
        Assert.NotEqual(plain, PaintGun(1, 0.4f, isMirrored: true), 0.01f);
    }

    private float PaintGun(float x, float y, bool isMirrored)
    {
        var node = Session.Scene.Add("Gun");
        node.Add(new SpriteRenderer { Sprite = Art.Games.Mechanic.WaterGun, FlipX = isMirrored, FlipY = isMirrored });
        var gun = node.Add(new DrawingFunctionality());
        Session.StepFor(0.1f);
        gun.Stroke(new(x, y, 0), new(x, y, 0), 0.6f);
        return gun.Progress;
    }

    [Theory]
    [InlineData(0, 0.1f, false)] // below its arch
    [InlineData(0, 3, true)] // on it
    [InlineData(0, 3.9f, false)]
    [InlineData(-5, 0.2f, false)] // beyond its end
    [InlineData(-4, 0.2f, true)]
    public void ABentPictureIsPaintedWhereItLies(float x, float y, bool isMet)
    {
        var node = Session.Scene.Add("Cable", new(-4, 0, 0));
        node.Add(new Cable { Sprite = Art.Games.Mechanic.CableRed, End = Session.Scene.Add("End", new(4, 0, 0)), Way = new(0, 4), Arrival = new(0, 4) });
        var cable = node.Add(new DrawingFunctionality());
        Session.StepFor(0.1f);
        Assert.Equal(isMet, cable.Stroke(new(x, y, 0), new(x, y, 0), 0.4f));
        Assert.Equal(isMet, cable.Progress is > 0 and < 0.25f);
    }

    [Fact]
    public void AChildThatDabsFinishesToo()
    {
        var hasCompleted = false;
        controller.OnDrawingCompleted += () => hasCompleted = true;
        for (var y = -1f; y <= 1; y += 0.5f)
        {
            for (var x = -1.6f; x <= 1.6f; x += 0.5f)
            {
                brush.WorldPosition = new(x, y, 0);
                controller.StartDrawing();
                Session.Step();
                controller.StopDrawing();
            }
        }
        Assert.True(hasCompleted);
        Session.StepFor(0.5f);
        Assert.Equal(1, picture.Progress);
    }

    [Fact]
    public void AnotherPictureTakesThePaintOver()
    {
        controller.StartDrawing();
        brush.WorldPosition = new(0.4f, 0, 0);
        Session.Step();
        DataTransferService.Current.Set("paint", picture.Paint);
        Session.Open("Next", next =>
        {
            var copy = next.Add("Copy");
            copy.Add(new SpriteRenderer { Sprite = Art.Games.Veterinarian.Sponge });
            Assert.True(DataTransferService.Current.TryGet("paint", out DrawingMask? paint));
            copy.Add(new DrawingFunctionality()).TakeOver(paint!);
        });
        Session.StepFor(0.1f);
        Assert.True(picture.Progress > 0);
        Assert.Equal(picture.Progress, Session.Scene.GetBelow<DrawingFunctionality>()!.Progress);
    }
}
