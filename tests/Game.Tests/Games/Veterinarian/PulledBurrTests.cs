using Zudadezadar.Gameplay.Veterinarian;

namespace Wumbles.Game.Tests.Games.Veterinarian;

public sealed class PulledBurrTests : GameTest
{
    [Theory]
    [InlineData(0)] // some children only tap
    [InlineData(1)]
    [InlineData(3)]
    public void WhatWasTouchedFliesIntoTheBowl(float way)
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
        Assert.Equal(-7, node.X, 0.01f);
    }
}
