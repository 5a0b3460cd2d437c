using Zudadezadar.Gameplay.Sandbox;

namespace Wumbles.Game.Tests.Games.Sandbox;

public sealed class TownMemoryTests : GameTest
{
    private Town town;

    public TownMemoryTests() => town = Enter();

    private int Child => ProfileDataController.CurrentSelectedProfile.ID;

    /// <summary>Also when the child leaves in the moment of letting go, and until the child is removed.</summary>
    [Fact]
    public void WhatWasBuiltStandsThereTomorrow()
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

        Relaunch();
        town = Enter();
        Assert.Equal(built, Kinds());
        Assert.True(town.Places.Single(place => place.Node.Name == "Carousel").Machine!.IsPlaying);
        var again = town.Items.Single(item => item.Kind.Name == "Tent");
        Assert.Equal(place.X, again.Node.X, 0.01f);
        Assert.Equal(place.Y, again.Node.Y, 0.01f);
        Assert.Equal(["Cat", "Dog"], town.Items.Where(item => item.Ride != null).Select(item => item.Kind.Name).Order());
        Assert.Empty(Errors);

        ChildProgress.Forget(Child);
        town = Enter();
        Assert.Equal(firstDay, Kinds());
    }

    /// <summary>In towns that were built before, it hid the letterbox.</summary>
    [Fact]
    public void TheBusLeavesItsFormerStopWithWhoeverIsInIt()
    {
        SavedData.SetString($"Sandbox_Town_{Child}", "3.2 -1;Bus 11.6 -1.66;Cat 11.6 -1.66;Letterbox 12.3 -0.57");
        town = Enter();
        Assert.Equal(["Bus", "Cat", "Letterbox"], town.Items.Select(item => item.Kind.Name));
        Assert.Equal(SandboxScene.BusStop, town.Items[0].Node.Position);
        Assert.Same(town.Items[0].Node, town.Items[1].Ride?.Node);
    }

    [Theory]
    [InlineData("{broken")]
    [InlineData("NaN 3;Cow 1 2")]
    public void WhatCannotBeReadBeginsAsOnTheFirstDay(string saved)
    {
        var firstDay = Kinds();
        SavedData.SetString($"Sandbox_Town_{Child}", saved);
        town = Enter();
        Assert.Equal(firstDay, Kinds());
    }

    /// <summary>One thing that nobody knows any more takes no other with it.</summary>
    [Fact]
    public void AnUnknownThingStaysAway()
    {
        SavedData.SetString($"Sandbox_Town_{Child}", "0 0;Dragon 1 1;Cow 1 NaN;Hen 2 2");
        town = Enter();
        Assert.Equal(["Hen"], Kinds());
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
