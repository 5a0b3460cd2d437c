using Zudadezadar.Gameplay.Veterinarian;

namespace Wumbles.Game.Tests.Games.Veterinarian;

public sealed class PulledBurrTests : GameTest
{
    [Theory]
    [InlineData(1, false)] // still in the fur
    [InlineData(3, true)]
    public void WhatHasBeenPulledOffFliesIntoTheBowl(float way, bool isOff)
    {
        var camera = Session.Scene.Add("Camera").Add(new Camera());
        var bowl = Session.Scene.Add("Bowl", new(-7, -3, 0));
        bowl.Add(new BoxCollider { CatchesTouches = false });
        var node = Session.Scene.Add("Burr");
        node.Add(new CircleCollider { Radius = 0.5f });
        var burr = node.Add(new PulledBurr { Target = bowl.Add(new DraggableTarget()) });
        Session.StepFor(0.1f);
        burr.SetIsDraggingAllowed(true);
        Drag(camera.WorldToScreen(default), camera.WorldToScreen(new(way, 0, 0)));
        Session.StepFor(1);
        Assert.Equal(isOff ? -7 : 0, node.X, 0.01f);
    }
}
