/*
 * Checks what happens when a finger goes straight to the cake: the spatula comes to it, the piping
 * bag pipes at once, and sweets find a fitting place. The first test plays the icing stage, the
 * others the decorating stage, where they wait until the palette has an active tool. Some then use
 * touches, others call SpawnObject on a tool directly to test only where things are placed.
 */
using Zudadezadar.Gameplay.Baker;

namespace Wumbles.Game.Tests.Games.Baker;

/// <summary>Small children go straight for the cake.</summary>
public sealed class CakeTests : GameTest
{
    private static readonly Vector3 left = Props.At(760, 420);
    private static readonly Vector3 right = Props.At(1160, 420);

    [Fact]
    public void TheSpatulaComesToAFingerThatRubsTheCake()
    {
        OpenStage(ActivityName.Professions_Baker, "Icing", BakerScene.Build);
        Assert.True(Session.StepUntil(() => Session.Scene.AllBelow<ClickOrSwipeAction>().Any(static step => step.IsWorking), 20)); // the tin is to come off
        // This touch takes the tin off. Only then does the spatula get its turn.
        Tap(OnScreen(left));
        var spatula = Session.Scene.AllBelow<DrawingTool>(inactiveToo: true).Single();
        Assert.True(Session.StepUntil(() => spatula.IsDraggingAllowed, 20));
        var home = spatula.Node.WorldPosition;
        // Starts on the cake and not on the spatula, and stays down so that its place can be read
        // before it flies home.
        Drag(OnScreen(left), OnScreen(right), release: false);
        Assert.True(Vector3.Distance(right, spatula.Node.WorldPosition) < 0.01f);
        Session.Input.Release(OnScreen(right));
        Session.StepFor(1);
        Assert.True(Vector3.Distance(home, spatula.Node.WorldPosition) < 0.01f);
    }

    [Fact]
    public void ThePipingBagPipesAsSoonAsItIsOnTheCake()
    {
        OpenStage(ActivityName.Professions_Baker, "Decorating", BakerScene.Build);
        var palette = Session.Scene.AllBelow<DecorationToolsController>(inactiveToo: true).Single();
        Assert.True(Session.StepUntil(() => palette.ActiveTool != null, 20));
        var (slot, bag) = palette.ToolSelectionButtons[^1];
        // One movement from the slot to the cake, and the finger isn't lifted: something must have
        // been piped by then.
        Drag(RobotTouch.OnScreen(slot.Node), OnScreen(left), release: false);
        Assert.NotEmpty(((ObjectSpawningToolBase)bag).SpawnedObjects);
    }

    [Theory]
    [InlineData(360)] // the middle of the top
    [InlineData(630)] // the side
    public void ACandleStandsBesideWhatLiesOnTheCake(int y)
    {
        OpenStage(ActivityName.Professions_Baker, "Decorating", BakerScene.Build);
        var palette = Session.Scene.AllBelow<DecorationToolsController>(inactiveToo: true).Single();
        Assert.True(Session.StepUntil(() => palette.ActiveTool != null, 20));
        var (strawberry, candle) = ((ObjectSpawningToolBase)palette.ToolSelectionButtons[1].Tool, (ObjectSpawningToolBase)palette.ToolSelectionButtons[7].Tool);
        strawberry.SpawnObject(Props.At(960, 360).XY());
        // Six candles at one and the same point, so the gaps between them can come only from the
        // tool.
        for (var i = 0; i < 6; i++)
            candle.SpawnObject(Props.At(960, y).XY());
        var places = strawberry.SpawnedObjects.Concat(candle.SpawnedObjects).Select(static sweet => sweet.X).Order().ToArray();
        Assert.Equal(7, places.Length);
        // Sorted by x, each sweet is compared with the next: seven places make six gaps, and each
        // must be wider than 0.5.
        Assert.All(places.Zip(places.Skip(1)), pair => Assert.True(pair.Second - pair.First > 0.5f, string.Join(", ", places)));
    }

    [Theory]
    [InlineData(3)] // cream
    [InlineData(7)] // candles
    public void WhatMustStandComesToTheTopStraightAboveTheFinger(int slot)
    {
        OpenStage(ActivityName.Professions_Baker, "Decorating", BakerScene.Build);
        var palette = Session.Scene.AllBelow<DecorationToolsController>(inactiveToo: true).Single();
        Assert.True(Session.StepUntil(() => palette.ActiveTool != null, 20));
        var tool = (ObjectSpawningToolBase)palette.ToolSelectionButtons[slot].Tool;
        // The finger is at the side of the cake, at 630. Each sweet must keep the finger's x but
        // be lifted to a height between 3.3 and 4.3.
        foreach (var x in new[] { 675, 865, 1055, 1245 })
        {
            var finger = Props.At(x, 630);
            tool.SpawnObject(finger.XY());
            var sweet = tool.SpawnedObjects[^1];
            Assert.Equal(finger.X, sweet.WorldPosition.X, 0.01f);
            Assert.InRange(sweet.Y, 3.3f, 4.3f);
        }
    }

    [Fact]
    public void ACandleStandsBehindANearerOne()
    {
        OpenStage(ActivityName.Professions_Baker, "Decorating", BakerScene.Build);
        var palette = Session.Scene.AllBelow<DecorationToolsController>(inactiveToo: true).Single();
        Assert.True(Session.StepUntil(() => palette.ActiveTool != null, 20));
        var tool = (ObjectSpawningToolBase)palette.ToolSelectionButtons[7].Tool;
        // Neither from back to front nor the other way round, so that the order of placing can't
        // pass for the right order.
        foreach (var y in new[] { 390, 330, 360 })
            tool.SpawnObject(Props.At(960, y).XY());
        // Three different heights are needed, or the comparison below would have ties.
        Assert.Equal(3, tool.SpawnedObjects.Select(static candle => candle.Y).Distinct().Count());
        // The higher a candle stands, the lower its Index among its siblings must be.
        Assert.Equal(tool.SpawnedObjects.OrderByDescending(static candle => candle.Y), tool.SpawnedObjects.OrderBy(static candle => candle.Index));
    }

    /// <summary>Each sprinkle costs time in every picture.</summary>
    [Fact]
    public void AHandThatRestsOnTheCakeDoesNotStrewForEver()
    {
        OpenStage(ActivityName.Professions_Baker, "Decorating", BakerScene.Build);
        var palette = Session.Scene.AllBelow<DecorationToolsController>(inactiveToo: true).Single();
        Assert.True(Session.StepUntil(() => palette.ActiveTool != null, 20));
        var (slot, sprinkles) = palette.ToolSelectionButtons[5];
        Tap(RobotTouch.OnScreen(slot.Node));
        Session.Input.Press(OnScreen(left));
        Session.StepFor(120);
        // Two minutes of holding still must strew at least 100 sprinkles, which shows that the
        // tool works, but no more than 300.
        Assert.InRange(((ObjectSpawningToolBase)sprinkles).SpawnedObjects.Count, 100, 300);
    }

    private Vector2 OnScreen(Vector3 place) => Session.MainCamera!.WorldToScreen(place);
}
