using Audio;
using Wumbles.Workshop;
using Zudadezadar.Gameplay.Sandbox;

namespace Wumbles.Game.Tests.Games.Sandbox;

public sealed class TownTests : GameTest
{
    private readonly Town town;

    public TownTests()
    {
        Start.Services(Session);
        SceneLoader.LoadScene(Scenes.Sandbox);
        Assert.True(Session.StepUntil(() => Session.Scene.IsAwake && Session.Scene.GetBelow<Explorer>() != null, 5));
        town = Session.Scene.GetBelow<Explorer>()!.Town;
        Session.StepFor(5); // the view glides over the town at first
        Assert.True(Session.StepUntil(() => !Session.Scene.GetBelow<TownTrain>()!.IsCrossing, 15)); // it covers much
        town.Pushing.GlideTo(Props.At(2616, 738), 0.1f); // houses, road and park are in view
        Session.StepFor(1);
        Tap(town.Eye.WorldToScreen(town.Tray.Chest.Middle));
        Session.StepFor(1);
    }

    private Vector2 Slot => RobotTouch.OnScreen(town.Tray.SlotsInView.ElementAt(3).Node);

    /// <summary>Other games greet once, until a child goes home from one of them. The town is none of them.</summary>
    [Fact]
    public void TheNextGameGreetsAllTheSame()
    {
        OpenCard(Session, ActivityName.ShoppingList, 1);
        Assert.True(Session.StepUntil(() => AudioController.Sounds.Any(static sound => sound.Clip!.Name.Contains("ShoppingList/Introduction", StringComparison.Ordinal)), 10));
    }

    /// <summary>Wherever a child lets go of something, it can be taken again there.</summary>
    [Theory]
    [InlineData(700, 1060)] // in the sky
    [InlineData(850, 800)] // on the wall of a house
    [InlineData(300, 400)]
    [InlineData(1250, 560)] // on the road
    [InlineData(1910, 700)] // at the edge
    public void NothingIsLost(float x, float y)
    {
        Drag(Slot, new(x, y));
        var item = town.Items[^1];
        Assert.True(Session.StepUntil(() => !item.IsBusy, 3));
        Session.StepFor(0.5f); // others make room
        var place = town.Eye.WorldToScreen(item.Middle);
        Assert.True(new Rect(0, 0, 1920, 1080).Contains(place));
        Drag(place, place + new Vector2(0, -100), release: false);
        Assert.True(item.IsCarried);
    }

    [Theory]
    [InlineData(1290, 710, 636)] // the tree's crown lies over the road: that is meant, and not the grass far below
    [InlineData(4330, 710, 622)] // so does the balloon
    [InlineData(1290, 900, 1006)] // at its trunk
    [InlineData(1290, 480, 596)] // at the school
    public void ThingsStandWhereTheyAreMeantTo(float x, float letGo, float feet) =>
        Assert.Equal(Props.At(x, feet).Y, town.Ground.Below(Props.At(x, letGo)).Y, 0.05f);

    /// <summary>Some trees are only drawn on the lawn.</summary>
    [Theory]
    [InlineData(2720, 510, 2720, 584)]
    [InlineData(4600, 500, 4600, 590)] // one of three that stand close together
    [InlineData(2490, 1240, 2565, 1240)] // its trunk is behind a shop
    public void NothingStandsOnATreetop(float x, float letGo, float feetX, float feetY)
    {
        var feet = town.Ground.Below(Props.At(x, letGo));
        Assert.Equal(0, Vector3.Distance(Props.At(feetX, feetY), feet), 0.05f);
        Assert.Equal(feet, town.Ground.Below(feet));
    }

    [Fact]
    public void NothingLandsBehindTheChest()
    {
        town.Pushing.GlideTo(Props.At(3700, 1300), 0.1f);
        Session.StepFor(1);
        var chest = RobotTouch.OnScreen(town.Tray.Chest.Node);
        Drag(RobotTouch.OnScreen(town.Tray.SlotsInView.Single(static slot => slot.Kind.Name == "Car").Node), chest + new Vector2(150, 230));
        var car = town.Items[^1];
        Assert.True(Session.StepUntil(() => !car.IsBusy, 3));
        Assert.InRange(town.Eye.WorldToScreen(car.Node.Position).Y, chest.Y + 215, 1080);
    }

    /// <summary>The finger holds it by its middle, and its feet hang lower.</summary>
    [Theory]
    [InlineData("Car", 693, 638, 748)] // on the white line of the street
    [InlineData("Bus", 745, 638, 748)]
    [InlineData("Tree", 1237, 1190, 1294)] // on the lawn behind a shop
    [InlineData("Cat", 1260, 1190, 1294)]
    public void WhatHangsThereLandsThere(string kind, float finger, float top, float low)
    {
        town.Pushing.GlideTo(Props.At(2616, 1000), 0.1f); // the shelf would be over the lawn
        Session.StepFor(1);
        var item = new SandboxItemSpawner(town, town.Library.Find(kind)).Spawn(Props.At(2880, 1020));
        Session.StepFor(0.1f);
        Drag(town.Eye.WorldToScreen(item.Middle), town.Eye.WorldToScreen(Props.At(2880, finger)));
        Assert.True(Session.StepUntil(() => !item.IsBusy, 3));
        Assert.InRange(item.Node.Y, Props.At(0, low).Y, Props.At(0, top).Y);
    }

    [Fact]
    public void WhoIsLetGoOverASlideSlides()
    {
        var slide = new SandboxItemSpawner(town, town.Library.Find("Slide")).Spawn(Props.At(2880, 1250));
        var cat = new SandboxItemSpawner(town, town.Library.Find("Cat")).Spawn(Props.At(2700, 1020));
        Session.StepFor(0.1f);
        Drag(town.Eye.WorldToScreen(cat.Middle), town.Eye.WorldToScreen(slide.Middle + new Vector3(-0.3f, 0.9f, 0)));
        Assert.True(cat.PlaysAlong);
        Assert.True(Session.StepUntil(() => !cat.IsBusy, 4));
        Assert.True(cat.Node.X > slide.Node.X + 0.5f);
    }

    [Theory]
    [InlineData(3950)]
    [InlineData(4050)]
    [InlineData(4120)]
    [InlineData(4300)]
    public void NoCarParksOutsideTheTown(float x)
    {
        var car = new SandboxItemSpawner(town, town.Library.Find("Car")).Spawn(Props.At(x, 700));
        car.Do(Tricks.Drive);
        Assert.True(Session.StepUntil(() => !car.IsBusy, 5));
        Assert.Equal(town.Ground.Below(car.Node.Position), car.Node.Position);
    }

    /// <summary>Who is tapped sends those before it on, and friends run to the kerb.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(24)] // all round the town
    public void NobodyDrivesThroughAnother(int cars)
    {
        foreach (var item in town.Items.ToArray())
            item.Node.DestroyNow();
        var queue = Enumerable.Range(0, cars).Select(i => new SandboxItemSpawner(town, town.Library.Find(i % 2 == 0 ? "Car" : "Bus")).Spawn(Props.At(100 + 210 * i, 706))).ToArray();
        var cow = new SandboxItemSpawner(town, town.Library.Find("Cow")).Spawn(Props.At(750, 700));
        Session.StepFor(0.1f);
        queue[0].Do(Tricks.Drive);
        for (var i = 0; i < 40; i++)
        {
            Session.StepFor(0.1f);
            Assert.All(queue[1..], (car, at) => Assert.True(MathF.Abs(car.Node.X - queue[at].Node.X) > 1.9f));
        }
        var isFree = cars == 3;
        Assert.Equal(isFree, queue[0].Node.X > Props.At(700, 0).X);
        Assert.Equal(isFree, !town.Ground.IsOnRoad(cow.Node.Position));
    }

    [Theory]
    [InlineData(820, 870)] // at a house
    [InlineData(1250, 540)] // at the road
    public void WhoPullsAtTheGroundPushesTheTown(float x, float y)
    {
        var eye = town.Eye.Node.X;
        Drag(new(x, y), new(x + 400, y));
        Session.StepFor(1);
        Assert.Equal(eye - 4, town.Eye.Node.X, 0.5f); // all but the way by which a drag is told from a tap
        Assert.Equal(0, town.Narrator.Found);
    }

    /// <summary>On the lawn as before a house; a tap beside it is the house's.</summary>
    [Theory]
    [InlineData(1960, 1245, true)]
    [InlineData(1290, 602, false)] // before the school
    public void AFingersWidthBesideAFriendIsMeantForIt(float x, float y, bool isOnLawn)
    {
        foreach (var item in town.Items.ToArray())
            item.Node.DestroyNow();
        foreach (var bird in town.Scene.AllBelow<Bird>().ToArray())
            bird.Node.DestroyNow(); // it would sit down just there
        town.Pushing.GlideTo(Props.At(x, y), 0.1f);
        Session.StepFor(1);
        var cow = new SandboxItemSpawner(town, town.Library.Find("Cow")).Spawn(town.Ground.Below(Props.At(x, y)));
        Session.StepFor(0.1f);
        var body = cow.Dragging.ObjectCollider!.WorldBounds;
        var beside = town.Eye.WorldToScreen(new(body.Right + 0.4f, body.Center.Y, 0));
        Tap(beside);
        Assert.Equal(isOnLawn, cow.IsBusy);
        Session.StepFor(3);
        var eye = town.Eye.Node.Position;
        Drag(beside, beside + new Vector2(200, 0), release: false);
        Assert.True(cow.IsCarried);
        Session.Input.Release(beside + new Vector2(200, 0));
        Session.StepFor(2);
        Assert.Equal(eye, town.Eye.Node.Position);
        Assert.False(cow.IsHeld);
    }

    [Fact]
    public void TheShelfHidesNoDoorOfTheLowerStreet()
    {
        Tap(town.Eye.WorldToScreen(town.Tray.Chest.Middle));
        town.Pushing.GlideTo(Props.At(2726, 940), 0.1f);
        Session.StepFor(1);
        Tap(town.Eye.WorldToScreen(town.Tray.Chest.Middle));
        Session.StepFor(1);
        Assert.False(town.Tray.IsOver(Props.At(2726, 1490)));
    }

    /// <summary>What counts is how far a finger has really gone. A palm that rests there changes nothing.</summary>
    [Theory]
    [InlineData(160, true)]
    [InlineData(900, false)] // a small screen: that was less than two millimetres
    public void ATapThatWandersDoesNotPushTheTown(float dpi, bool pushes)
    {
        Session.Screen.Dpi = dpi;
        Session.Input.Press(new(300, 800), 1);
        var eye = town.Eye.Node.X;
        Drag(new(1250, 540), new(1310, 540), release: false);
        Assert.Equal(pushes, town.PointerDragState.IsDragging(0));
        Session.StepFor(1);
        Assert.Equal(pushes, eye - town.Eye.Node.X > 0.1f);
        Session.Input.Release(new(1310, 540));
        Session.StepFor(0.1f);
        Assert.False(town.PointerDragState.IsAnyDragging);
    }

    [Fact]
    public void ThingsLeapOutAtATapAndGoBackIntoTheTray()
    {
        var before = town.Items.Count;
        Tap(Slot);
        var item = town.Items[^1];
        Assert.True(Session.StepUntil(() => !item.IsBusy, 3));
        Assert.Equal(before + 1, town.Items.Count);
        Assert.False(town.Tray.IsOver(item.Middle));
        Drag(town.Eye.WorldToScreen(item.Middle), Slot);
        Assert.Equal(before, town.Items.Count);
    }

    [Theory]
    [InlineData("Tent", "Tent", 1910, 1050)]
    [InlineData("StreetLamp", "Bus", 2120, 597)] // or it would grow out of the roof
    public void NothingStandsInSomethingElse(string kind, string other, float x, float y)
    {
        var place = Props.At(x, y);
        var neighbour = town.Items.Find(item => item.Kind.Name == other) ?? new SandboxItemSpawner(town, town.Library.Find(other)).Spawn(place);
        var item = new SandboxItemSpawner(town, town.Library.Find(kind)).Spawn(place);
        Crowd.MakeRoom(item);
        Session.StepFor(1);
        Assert.True(MathF.Abs(item.Node.X - neighbour.Node.X) >= item.Kind.Room + neighbour.Kind.Room - 0.01f);
        Assert.Equal(place, item.Node.Position);
    }

    [Fact]
    public void FriendsRideUntilSomebodyTakesThemOut()
    {
        var bus = town.Items.Find(item => item.Kind.Name == "Bus")!;
        var friends = Enumerable.Range(0, 4).Select(_ => new SandboxItemSpawner(town, town.Library.Find("Cat")).Spawn(bus.Node.Position)).ToArray();
        Assert.Equal([true, true, true, false], friends.Select(friend => Ride.Board(friend, reach: 0.7f)));
        bus.Node.Get<Vehicle>()!.SetOff();
        Session.StepFor(4);
        Assert.Equal(bus.Node.X, friends[0].Node.X, 1f);
        Drag(town.Eye.WorldToScreen(friends[0].Middle + new Vector3(0, 0.3f, 0)), new(1500, 300));
        Session.StepFor(1);
        var taken = Assert.Single(friends[..3], friend => friend.Ride == null);
        Assert.Equal(town.Ground.Below(taken.Node.Position), taken.Node.Position);
    }

    /// <summary>It would stay where the finger met it, behind the roof.</summary>
    [Fact]
    public void AFriendWhoIsTappedAsItLeapsToItsSeatGetsOnAllTheSame()
    {
        var carousel = town.Places.Single(place => place.Node.Name == "Carousel");
        town.Eye.Node.Position = carousel.Node.Position with { Z = town.Eye.Node.Position.Z };
        var cat = new SandboxItemSpawner(town, town.Library.Find("Cat")).Spawn(carousel.Node.Position + new Vector3(0.3f, 1.2f, 0));
        Assert.True(Ride.Board(cat));
        Session.StepFor(0.2f);
        Tap(town.Eye.WorldToScreen(cat.Middle));
        Session.StepFor(1);
        Assert.Same(carousel.Node, cat.Ride?.Node);
    }

    /// <summary>Nobody can hit a moving wagon.</summary>
    [Fact]
    public void TheTrainStopsForAFriendWhoHangsAboveTheRails()
    {
        var train = Session.Scene.GetBelow<TownTrain>()!;
        var cat = new SandboxItemSpawner(town, town.Library.Find("Cat")).Spawn(town.Ground.Below(town.Eye.Node.Position + new Vector3(-3, -3, 0)));
        Session.StepFor(0.1f);
        var place = town.Eye.WorldToScreen(cat.Middle);
        Drag(place, place + new Vector2(100, 100), release: false);
        Assert.True(cat.IsCarried);
        train.Cross();
        Session.StepFor(15);
        var x = train.Node.X;
        Session.StepFor(1);
        Assert.Equal(x, train.Node.X);
        Session.Input.Release(place + new Vector2(100, 100));
        Session.StepFor(2);
        Assert.Same(train.Node, cat.Ride?.Node);
        Assert.True(train.Node.X < x - 2);
    }

    /// <summary>It toots and waits until they are aside, whether one can walk or not.</summary>
    [Theory]
    [InlineData("Cow")]
    [InlineData("Car")]
    [InlineData("Balloons")]
    public void NobodyIsRunOver(string kind)
    {
        var train = Session.Scene.GetBelow<TownTrain>()!;
        var item = new SandboxItemSpawner(town, town.Library.Find(kind)).Spawn(town.Ground.Below(Props.At(2900, 1160)));
        Assert.True(town.Ground.IsOnRails(item.Node.Position));
        train.Cross();
        Assert.True(Session.StepUntil(() => !town.Ground.IsOnRails(item.Node.Position), 20));
        Assert.True(train.Node.X > item.Node.X + item.Kind.Room);
        Assert.True(Session.StepUntil(() => train.Node.X < item.Node.X - 3, 5));
    }

    /// <summary>Neither its own wishes nor an invitation or a horn fetch it: only a finger does.</summary>
    [Fact]
    public void WhoSwimsStaysInTheWater()
    {
        var middle = Props.At(312, 930);
        var friends = ((string[])["Dog", "Rabbit", "Wumble", "Car"]).Select((kind, i) => new SandboxItemSpawner(town, town.Library.Find(kind)).Spawn(middle + new Vector3(0.8f * i - 1.2f, 0, 0))).ToArray();
        var cake = new SandboxItemSpawner(town, town.Library.Find("Cake")).Spawn(town.Ground.Below(Props.At(600, 930)));
        for (var i = 0; i < 10; i++)
        {
            cake.Do(Tricks.Invite);
            friends[^1].Do(Tricks.Drive);
            Crowd.MakeRoom(friends[i % friends.Length]);
            Session.StepFor(3);
        }
        Assert.All(friends, friend => Assert.True(friend.IsAfloat));
    }

    /// <summary>A car rolls on, all else comes before the house.</summary>
    [Theory]
    [InlineData("Car", 2660, 760)] // at the carousel's roof
    [InlineData("Bus", 2660, 900)] // at its edge, before the horses
    [InlineData("Rabbit", 3160, 775)] // at the market's awning
    [InlineData("StreetLamp", 2300, 700)] // on the road
    [InlineData("Cow", 2172, 780)] // on the fountain's jet
    [InlineData("Cat", 1720, 700)] // on the cart's roof
    [InlineData("Cow", 1760, 1230)] // at a shop's sign, with its door out of sight
    public void WhatStandsBadlyMovesOn(string kind, float x, float y)
    {
        var item = new SandboxItemSpawner(town, town.Library.Find(kind)).Spawn(Props.At(x, y));
        item.Node.Position = town.Ground.Below(item.Node.Position);
        var place = ClearView.From(item);
        Assert.NotNull(place);
        Assert.True(town.View.Contains(place.Value.XY()));
        item.Node.Position = place.Value;
        Assert.Null(ClearView.From(item));
    }

    /// <summary>Also where a place is drawn around it, with empty corners.</summary>
    [Fact]
    public void AFingerGetsFirstWhatTheChildHasPutThere()
    {
        var cow = new SandboxItemSpawner(town, town.Library.Find("Cow")).Spawn(Props.At(2172, 780));
        Session.StepFor(0.1f);
        Assert.Same(cow.Node, Session.Pick(town.Eye.WorldToScreen(cow.Middle)));
        cow.Node.DestroyNow();
        Assert.Equal("Fountain", Session.Pick(town.Eye.WorldToScreen(Props.At(2172, 740)))?.Name);
    }

    [Fact]
    public void FriendsGoWhereNobodyStands()
    {
        Session.StepFor(120);
        var friends = town.Items.Where(item => item.Kind.IsAlive && !item.IsBusy).ToArray();
        Assert.All(friends, friend => Assert.DoesNotContain(friends, other => other != friend && Vector3.Distance(other.Spot, friend.Spot) < 0.5f));
    }

    [Fact]
    public void TheChestCanBePulledAsideAndMakesRoomForTheShelf()
    {
        Tap(town.Eye.WorldToScreen(town.Tray.Chest.Middle)); // the shelf goes
        Session.StepFor(1);
        var corner = town.Eye.WorldToScreen(town.Tray.Chest.Middle);
        Drag(corner, corner - new Vector2(700, 0));
        Session.StepFor(1);
        var aside = town.Eye.WorldToScreen(town.Tray.Chest.Middle);
        Assert.Equal(corner.X - 700, aside.X, 50f);
        Assert.False(town.Tray.IsOpen);
        Tap(aside);
        Session.StepFor(2);
        Assert.True(town.Tray.IsOpen);
        Assert.Equal(corner.X, town.Eye.WorldToScreen(town.Tray.Chest.Middle).X, 3f);
    }

    /// <summary>However far.</summary>
    [Theory]
    [InlineData("Cow", -0.7f, 1.3f, 60)]
    [InlineData("Cow", -0.05f, 1.4f, 500)] // its back
    [InlineData("Balloons", 0.6f, 2.1f, 500)]
    public void WhoLooksOutOfTheChestComesAlong(string name, float x, float y, float way)
    {
        Tap(town.Eye.WorldToScreen(town.Tray.Chest.Middle)); // the shelf goes
        Session.StepFor(1);
        var chest = town.Tray.Chest;
        var (place, count) = (chest.Node.WorldPosition - town.Eye.Node.Position, town.Items.Count);
        var start = town.Eye.WorldToScreen(chest.Node.ToWorld(new(x, y, 0)));
        Drag(start, start + new Vector2(-way, -way / 2));
        Session.StepFor(2);
        Assert.Equal(name, town.Items[^1].Kind.Name);
        Assert.Equal(count + 1, town.Items.Count);
        Assert.Equal(0, Vector3.Distance(place, chest.Node.WorldPosition - town.Eye.Node.Position), 0.1f);
    }

    [Fact]
    public void WhatRunsToShowItselfGoesOnAtATapUntilTheNextOne()
    {
        var carousel = town.Places.Single(place => place.Node.Name == "Carousel");
        carousel.ShowItself(3);
        Session.StepFor(1);
        foreach (var isOn in (bool[])[true, false])
        {
            carousel.Answer();
            Session.StepFor(4);
            Assert.Equal((isOn, isOn), (carousel.Machine!.IsPlaying, carousel.Get<ToggleAudioOnClick>()!.IsPlaying));
        }
    }

    /// <summary>The narrator's lines are found by the names of what is there.</summary>
    [Fact]
    public void EveryLineHasItsPlaceOrThing()
    {
        string[] others = ["Introduction", "Move", "Tray", "Reminder", "Again", "PutDown", "PutBack", "Rails", "Swim", "Bird", "TogetherFriends", "TogetherSame"];
        var kinds = town.Library.Kinds.Select(kind => kind.Name).ToHashSet();
        var places = town.Places.Select(place => place.Node.Name).ToArray();
        var pairs = kinds.SelectMany(kind => kinds.Where(other => string.CompareOrdinal(kind, other) < 0).Concat(places).Select(other => $"Together{kind}{other}"));
        var known = others.Concat(kinds).Concat(places).Concat(pairs).ToHashSet();
        var lines = File.ReadLines(Path.Combine(Project.Root, "content/voice/Activities/Sandbox/lines.tsv")).Select(line => line.Split('\t')[0].Split('/')[^1].Split('-')[0]);
        Assert.DoesNotContain(lines.Distinct(), line => !known.Contains(line));
    }
}
