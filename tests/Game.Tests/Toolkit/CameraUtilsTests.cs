namespace Wumbles.Game.Tests.Toolkit;

public sealed class CameraUtilsTests : GameTest
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(320, 0)] // a wide window
    [InlineData(0, 180)] // a tall one
    public void WhatWaitsOutsideJustTouchesTheEdgeOfTheWindow(float marginX, float marginY)
    {
        Session.Screen.Margin = new(marginX, marginY);
        var camera = Session.Scene.Add("Camera", new(5, -2, 0)).Add(new Camera { Size = 10.8f, ShowsSurroundings = true });
        float Pixel(Vector3 place, int axis) => camera.WorldToScreen(place)[axis];
        Assert.Equal(-marginX, Pixel(new(camera.Outside(Direction.Left, 3) + 1.5f, 0, 0), 0), 0.01f);
        Assert.Equal(1920 + marginX, Pixel(new(camera.Outside(Direction.Right, 3) - 1.5f, 0, 0), 0), 0.01f);
        Assert.Equal(1080 + marginY, Pixel(new(0, camera.Outside(Direction.Up, 3) - 1.5f, 0), 1), 0.01f);
        Assert.Equal(-marginY, Pixel(new(0, camera.Outside(Direction.Down, 3) + 1.5f, 0), 1), 0.01f);
    }
}
