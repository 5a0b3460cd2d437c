using Zudadezadar.Gameplay.Shared;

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
