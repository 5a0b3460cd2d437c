using Zudadezadar.Gameplay.Sandbox;

namespace Wumbles.Game.Tests.Games.Sandbox;

public sealed class TownMemoryTests : GameTest
{
    private Town town;

    public TownMemoryTests() => town = Enter();

    /// <summary>Also when the child leaves in the moment of letting go.</summary>
    [Fact]
    public void WhatWasBuiltStandsThereUntilTheGameIsClosed()
    {
        var firstDay = Kinds();
        town.Places.Single(place => place.Node.Name == "Carousel").Answer();
        Tap(town.Eye.WorldToScreen(town.Tray.Chest.Middle));
        Session.StepFor(1);
        var slot = RobotTouch.OnScreen(town.Tray.SlotsInView.ElementAt(7).Node); // a tent
        Drag(slot, new(700, 430));
        var tent = town.Items[^1];
        var place = town.Ground.Below(tent.Node.Position);
        var cow = town.Items.Single(item => item.Kind.Name == "Cow");
        cow.GoHome();
        var bus = town.Items.Single(item => item.Kind.Name == "Bus");
        var cat = new SandboxItemSpawner(town, town.Library.Find("Cat")).Spawn(bus.Node.Position);
        Assert.True(Ride.Board(cat));
        var wheel = town.Places.Single(place => place.Node.Name == "FerrisWheel");
        Assert.True(Ride.Board(new SandboxItemSpawner(town, town.Library.Find("Dog")).Spawn(wheel.Node.Position)));
        TownMemory.Write(town, place);
        var built = Kinds();

        town = Enter();
        Assert.Equal(built, Kinds());
        Assert.True(town.Places.Single(place => place.Node.Name == "Carousel").Machine!.IsPlaying);
        var again = town.Items.Single(item => item.Kind.Name == "Tent");
        Assert.Equal(place.X, again.Node.X, 0.01f);
        Assert.Equal(place.Y, again.Node.Y, 0.01f);
        Assert.Equal(["Cat", "Dog"], town.Items.Where(item => item.Ride != null).Select(item => item.Kind.Name).Order());
        Assert.Empty(Errors);

        Relaunch();
        town = Enter();
        Assert.Equal(firstDay, Kinds());
    }

    private Town Enter()
    {
        Start.Services(Session);
        Session.Open("Town", SandboxScene.Build);
        Session.StepFor(5);
        return Session.Scene.GetBelow<Explorer>()!.Town;
    }

    private string[] Kinds() => [.. town.Items.Select(static item => item.Kind.Id).Order()];
}
