using Activities.VadoZurez;

namespace Wumbles.Game.Tests.Games.VadoZurez;

public sealed class VadoZurezTests() : ActivityTest<VadoZurezActivityManager>(ActivityName.VadoZurez_Food)
{
    private CollectingPart Maze => Session.Find<CollectingPart>()!;

    private IReadOnlyList<AssemblyObject> Things => Maze.AssemblyObjectsManager.AssemblyObjects;

    private bool IsHandShown => Session.Kept.AllBelow<HintHand>().Any(static hand => hand is { IsActiveAndEnabled: true, IsAlive: true });

    [Fact]
    public void WithAFullBoxTheNarratorSendsOnToTheFinish()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        FetchAll();
        Session.Input.Release(RobotTouch.OnScreen(Maze.Wumble.Node));
        List<string> said = [];
        NarrationRequests.OnNarrationRequest += (line, _, _) => said.Add(line!.Name);
        Session.StepFor(60);
        Assert.NotEmpty(said);
        Assert.All(said, static line => Assert.EndsWith("/FinishReminder", line, StringComparison.Ordinal));
    }

    /// <summary>A hand that holds the Wumble by its face and rests on the part's middle has brought it there.</summary>
    [Fact]
    public void TheFingerOnAPartFetchesIt()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        FetchAll();
    }

    [Fact]
    public void ATappedPartNearbyIsFetched()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var part = Things.MinBy(part => Maze.Maze.Grid.FindWay(Maze.Wumble.Cell, part.Cell).Count)!;
        Tap(Session.MainCamera!.WorldToScreen(part.Node.WorldPosition));
        Assert.True(Session.StepUntil(() => part.IsCollected, 5));
    }

    /// <summary>The Wumble's own area reaches over it, from its lower edge to above its middle.</summary>
    [Theory]
    [InlineData(0.05f)]
    [InlineData(0.6f)]
    [InlineData(0.95f)]
    public void APartRightAboveTheWumbleIsFetchedWhereverItIsTapped(float height)
    {
        Open(5, seed: 0);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (wumble, grid) = (Maze.Wumble, Maze.Maze.Grid);
        var part = Things.First(part => grid.IsPath(part.Cell + Cell.Down) && !grid.FindWay(wumble.Cell, part.Cell + Cell.Down).Contains(part.Cell));
        WalkTo(part.Cell + Cell.Down);
        Assert.False(part.IsCollected);
        var picture = part.Body.AllBelow<SpriteRenderer>().First().WorldBounds;
        Tap(Session.MainCamera!.WorldToScreen(new(picture.Center.X, picture.Y + height * picture.Height, 0)));
        Assert.True(Session.StepUntil(() => part.IsCollected, 2));
    }

    /// <summary>It steps aside from the plate: a quick tap that sends it away counts as no second visit.</summary>
    [Fact]
    public void WhoComesTooEarlyAndLeavesAtOnceHasComeOnce()
    {
        Open(5, seed: 0);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (wumble, grid) = (Maze.Wumble, Maze.Maze.Grid);
        Assert.True(Session.StepUntil(() =>
        {
            if (!wumble.IsOnItsWay)
                wumble.GoTo(grid.Finish);
            return Maze.MistakesCount > 0;
        }, 60));
        var away = grid.FindWay(grid.Finish, grid.Start)[3];
        Tap(Session.MainCamera!.WorldToScreen(MazeTilesManager.CenterOf(away)));
        Assert.True(Session.StepUntil(() => wumble.Cell == away, 3));
        Assert.Equal(1, Maze.MistakesCount);
    }

    /// <summary>Which way to go from there is for the child to find.</summary>
    [Fact]
    public void ATapFarAwayTakesItToTheNextFork()
    {
        Open(8, seed: 7);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (start, grid) = (Maze.Wumble.Cell, Maze.Maze.Grid);
        var part = Things.Where(part => Session.MainCamera!.View.Contains(part.Node.WorldPosition.XY())).MaxBy(part => grid.FindWay(start, part.Cell).Count)!;
        var way = grid.FindWay(start, part.Cell);
        Tap(Session.MainCamera!.WorldToScreen(part.Node.WorldPosition));
        Session.StepFor(4.5f);
        Assert.Equal(way.First(cell => grid.Neighbors(cell).Count() > 2), Maze.Wumble.Cell);
    }

    /// <summary>Nothing is left to find in the side ways.</summary>
    [Fact]
    public void WithAFullBoxItStopsAtNoFork()
    {
        Open(8, seed: 7);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (wumble, grid) = (Maze.Wumble, Maze.Maze.Grid);
        var goal = Things.MaxBy(part => grid.FindWay(wumble.Cell, part.Cell).Count)!.Cell;
        wumble.HasAll = static () => true;
        wumble.GoTo(goal);
        Assert.True(Session.StepUntil(() => !wumble.IsOnItsWay, 30));
        Assert.Equal(goal, wumble.Cell);
    }

    [Fact]
    public void WithAFullBoxTheRoadToThePlateIsTheGoal()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        FetchAll();
        Session.Input.Release(RobotTouch.OnScreen(Maze.Wumble.Node));
        Session.StepFor(0.1f);
        Maze.Wumble.GoTo(Maze.Maze.Grid.Finish + Cell.Left);
        Assert.True(Session.StepUntil(() => Maze.IsCompleted, 20));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void WhoOnlyTapsGetsThereToo(int level)
    {
        Open(level, seed: 7);
        var (wumble, maze) = (Maze.Wumble, Maze.Maze);
        for (var tap = 0; tap < 60 && !Maze.IsCompleted; tap++)
        {
            Assert.True(Session.StepUntil(() => wumble is { IsInteractive: true, IsOnItsWay: false } || Maze.IsCompleted, 15));
            var view = Session.MainCamera!.View;
            var target = Things.Where(part => !part.IsCollected).MinBy(part => maze.Grid.FindWay(wumble.Cell, part.Cell).Count)?.Cell ?? maze.Grid.Finish;
            var place = view.Contains(MazeTilesManager.CenterOf(target).XY()) ? target : maze.Grid.FindWay(wumble.Cell, target).TakeWhile(cell => view.Contains(MazeTilesManager.CenterOf(cell).XY())).Last();
            Tap(Session.MainCamera.WorldToScreen(place == maze.Grid.Finish ? maze.FinishVisual.FinishCharacter.WorldPosition : MazeTilesManager.CenterOf(place)));
            Session.StepFor(0.5f);
        }
        Assert.True(Maze.IsCompleted);
    }

    /// <summary>Small fingers flick: the Wumble doesn't stop in the middle of nowhere.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AFlickTakesItToTheNextPartOrFork(int seed)
    {
        Session.Random = new(seed);
        Open(1);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (wumble, grid) = (Maze.Wumble, Maze.Maze.Grid);
        var found = 0;
        for (var flick = 0; flick < 60 && found < Things.Count; flick++)
        {
            var part = Things.Where(part => !part.IsCollected).MinBy(part => grid.FindWay(wumble.Cell, part.Cell).Count)!;
            var way = grid.FindWay(wumble.Cell, part.Cell);
            Session.Input.Press(RobotTouch.OnScreen(wumble.Node));
            Session.StepFor(0.05f);
            var finger = Session.MainCamera!.WorldToScreen(MazeTilesManager.CenterOf(way.Count > 0 ? way[0] : part.Cell));
            Session.Input.Move(finger);
            Session.StepFor(0.05f);
            Session.Input.Release(finger);
            Session.StepFor(3);
            Assert.Equal(MazeTilesManager.CenterOf(wumble.Cell).X, wumble.Node.WorldPosition.X, 0.06f);
            Assert.Equal(MazeTilesManager.CenterOf(wumble.Cell).Y, wumble.Node.WorldPosition.Y, 0.06f);
            found = Things.Count(part => part.IsCollected);
            Assert.True(grid.Neighbors(wumble.Cell).Count() != 2 || Things.Any(part => part.Cell == wumble.Cell), $"It stands at {wumble.Cell}, with nothing to do there.");
        }
        Assert.Equal(Things.Count, found);
    }

    /// <summary>A finger that leaves as soon as it has the part didn't flick.</summary>
    [Fact]
    public void BroughtToAPartItStaysThere()
    {
        Open(1);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (wumble, grid) = (Maze.Wumble, Maze.Maze.Grid);
        var part = Things.Where(part => grid.Neighbors(part.Cell).Count() == 2).MinBy(part => grid.FindWay(wumble.Cell, part.Cell).Count)!;
        Session.Input.Press(RobotTouch.OnScreen(wumble.Node));
        var finger = Vector2.Zero;
        Assert.True(Session.StepUntil(() =>
        {
            var way = grid.FindWay(wumble.Cell, part.Cell);
            finger = Session.MainCamera!.WorldToScreen(MazeTilesManager.CenterOf(way.Count > 0 ? way[0] : part.Cell));
            Session.Input.Move(finger);
            return part.IsCollected;
        }, 20));
        Session.Input.Release(finger);
        Session.StepFor(1);
        Assert.Equal(part.Cell, wumble.Cell);
    }

    /// <summary>The view may slide below a finger that rests: it still means the part that it had touched, also when it has left.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheWumbleNeverRunsPastAPartThatWasTouched(bool isLetGo)
    {
        var slides = 0;
        for (var seed = 0; seed < 8; seed++)
        {
            Relaunch();
            Open(8, seed);
            slides += FetchAllByRestingFinger(isLetGo) ? 1 : 0;
        }
        Assert.True(slides > 0, "The view never slid.");
    }

    /// <returns>Whether the view has slid meanwhile.</returns>
    private bool FetchAllByRestingFinger(bool isLetGo)
    {
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (wumble, grid, camera) = (Maze.Wumble, Maze.Maze.Grid, Session.MainCamera!);
        var home = camera.Node.X;
        var isBySlide = false;
        while (Things.Where(part => !part.IsCollected).MinBy(part => part.Cell.X) is { } part)
        {
            Session.Input.Press(RobotTouch.OnScreen(wumble.Node));
            Assert.True(Session.StepUntil(() =>
            {
                var way = grid.FindWay(wumble.Cell, part.Cell);
                var isStill = camera.Node.X == home;
                home = camera.Node.X;
                if (isStill && way.Count <= 7 && camera.View.Contains(part.Node.WorldPosition.XY()))
                    return true;
                Session.Input.Move(camera.WorldToScreen(MazeTilesManager.CenterOf(way[0])));
                return false;
            }, 30));
            var finger = camera.WorldToScreen(part.Node.WorldPosition);
            Session.Input.Move(finger);
            Session.StepFor(0.1f);
            if (isLetGo)
                Session.Input.Release(finger);
            Session.StepFor(3);

            Assert.True(part.IsCollected, $"{part.Data.Group} at {part.Cell}, the Wumble at {wumble.Cell}");
            Assert.Equal(part.Cell, wumble.Cell);
            isBySlide |= camera.Node.X != home;
            if (!isLetGo)
                Session.Input.Release(finger);
            Session.StepFor(0.5f);
        }
        return isBySlide;
    }

    /// <summary>The view slides while the hand is still on its way to where it has seen the part, or past it.</summary>
    [Theory]
    [InlineData(11, 70, 1)]
    [InlineData(22, 20, 1.5f)]
    public void WhoPullsTheWumbleToAPartAtTheEdgeFindsItThere(int seed, int steps, float reach)
    {
        Open(8, seed);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (wumble, grid, camera) = (Maze.Wumble, Maze.Maze.Grid, Session.MainCamera!);
        var hasSlid = false;
        while (Things.Where(part => !part.IsCollected).MinBy(part => part.Cell.X) is { } part && !hasSlid)
        {
            var from = RobotTouch.OnScreen(wumble.Node);
            Session.Input.Press(from);
            Assert.True(Session.StepUntil(() =>
            {
                var way = grid.FindWay(wumble.Cell, part.Cell);
                if (way.Count <= 7 && camera.View.Contains(part.Node.WorldPosition.XY()))
                    return true;
                Session.Input.Move(from = camera.WorldToScreen(MazeTilesManager.CenterOf(way[0])));
                return false;
            }, 30));

            var (home, to) = (camera.Node.X, Vector2.Lerp(from, camera.WorldToScreen(part.Node.WorldPosition), reach));
            for (var step = 1; step <= steps; step++)
            {
                Session.Input.Move(Vector2.Lerp(from, to, (float)step / steps));
                Session.StepFor(0.02f);
            }
            hasSlid = camera.Node.X != home;
            Session.Input.Release(to);
            Session.StepFor(4);
            if (hasSlid)
                Assert.Equal(reach > 1, part.Cell != wumble.Cell);
        }
        Assert.True(hasSlid);
    }

    public static TheoryData<int> Mazes => [.. Enumerable.Range(0, 16)];

    /// <summary>The view slides below a finger that rests at its edge, and then the goal lies there: the Wumble comes all the same.</summary>
    [Theory]
    [MemberData(nameof(Mazes))]
    public void TheWumbleComesToAFingerThatRestsAtTheEdge(int seed)
    {
        Open(5, seed);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (wumble, grid, camera) = (Maze.Wumble, Maze.Maze.Grid, Session.MainCamera!);
        wumble.HasPart = static _ => false; // it would stay at one that the finger has touched
        var finish = Maze.Maze.GetFinishTileWorldPosition();
        var lastView = Maze.CameraController.TryClampPosition(finish).X;
        Session.Input.Press(RobotTouch.OnScreen(wumble.Node));
        Assert.True(Session.StepUntil(() =>
        {
            var way = grid.FindWay(wumble.Cell, grid.Finish);
            Session.Input.Move(camera.WorldToScreen(MazeTilesManager.CenterOf(way[0])));
            return camera.Node.X > lastView - 7.1f && camera.Node.X < lastView - 1 && wumble.Node.WorldPosition.X - camera.Node.X > 4;
        }, 60));

        Session.Input.Move(camera.WorldToScreen(finish - new Vector3(lastView - camera.Node.X, 0, 0)));
        var isThere = Session.StepUntil(() => Maze.MistakesCount > 0 || !Maze.InProgress, 6); // the goal answers
        Assert.True(isThere, $"It stands at {wumble.Cell}, the goal is at {grid.Finish}.");
    }

    /// <summary>It comes as near as it can and stands there, in place of running to and fro.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(8)]
    public void WhereverAFingerRestsTheWumbleStandsInTheEnd(int level)
    {
        Open(level);
        var (maze, random) = (Maze.Maze, new Random(level));
        for (var i = 0; i < 3000; i++)
        {
            var start = maze.Grid.Path[random.Next(maze.Grid.Path.Count)];
            var finger = new Vector2(random.Range(-9.6f, maze.Width - 9.6f), random.Range(-5.4f, 5.4f));
            var cell = start;
            for (var steps = 0; maze.FindWayTo(finger, cell) is [var next, ..]; steps++)
            {
                Assert.True(steps < 60, $"From {start} it never comes to rest below a finger at {finger}.");
                cell = next;
            }
        }
    }

    /// <summary>Let go it walks on, and leaves the place from where a hand would have led it.</summary>
    [Fact]
    public void TheHandWaitsUntilTheWumbleStands()
    {
        Session.Random = new(3);
        Open(1);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (wumble, grid) = (Maze.Wumble, Maze.Maze.Grid);
        for (var flick = 0; flick < 20; flick++)
        {
            Session.Input.Press(RobotTouch.OnScreen(wumble.Node));
            Session.StepFor(0.05f);
            var finger = Session.MainCamera!.WorldToScreen(MazeTilesManager.CenterOf(grid.Neighbors(wumble.Cell).First()));
            Session.Input.Move(finger);
            Session.StepFor(0.05f);
            Session.Input.Release(finger);
            Assert.False(Session.StepUntil(() => IsHandShown && wumble.IsOnItsWay, 1.2f));
        }
        Assert.True(Session.StepUntil(() => IsHandShown, 15));
    }

    /// <summary>Small hands cut corners, and pull beside the path.</summary>
    [Fact]
    public void AFingerBesideThePathLeadsItAroundCorners()
    {
        Session.Random = new(3);
        Open(1);
        Assert.True(Session.StepUntil(() => Maze.Wumble.IsInteractive, 10));
        var (wumble, grid) = (Maze.Wumble, Maze.Maze.Grid);
        Cell[] way = [grid.Start, .. grid.FindWay(grid.Start, grid.Finish)];
        Session.Input.Press(RobotTouch.OnScreen(wumble.Node));
        foreach (var i in Enumerable.Range(2, way.Length - 5))
        {
            Cell[] sides = way[i].Y == way[i - 1].Y ? [Cell.Down, Cell.Up] : [Cell.Right, Cell.Left];
            if (way[i - 1] - way[i - 2] == way[i] - way[i - 1] || sides.All(side => grid.IsPath(way[i] + side)))
                continue;
            var side = sides.First(side => !grid.IsPath(way[i] + side));
            var finger = MazeTilesManager.CenterOf(way[i]) + new Vector3(side.X, side.Y, 0) * 1.05f;
            for (var step = 0; step < 30; step++) // the view slides below it
            {
                Session.Input.Move(Session.MainCamera!.WorldToScreen(finger));
                Session.StepFor(0.1f);
            }
            Assert.Equal(way[i], wumble.Cell);
        }
    }

    public static TheoryData<MazeCharacterName> Characters => [.. Enum.GetValues<MazeCharacterName>()];

    /// <summary>The loose parts lie clear of each other, of their places and of whoever looks on; the finished figure never hops into its name.</summary>
    [Theory]
    [MemberData(nameof(Characters))]
    public void EachCharacterHasRoomOnTheStage(MazeCharacterName name)
    {
        var card = VadoZurezActivityData.CreateAll().First(card => MazeThemesDataset.All[card.ThemeName].GetAllCharacterNames().Contains(name));
        SavedData.SetString($"VadoZurez_AvailableCharacters_{card.ThemeName}", $"{name}");
        OpenCard(Session, card.ActivityName, 1);
        Assert.True(Session.StepUntil(() => Session.Scene.GetBelow<VadoZurezActivityManager>() is { IsInitialized: true }, 5));
        var stage = Session.Find<AssemblyPart>()!;
        Assert.Equal(name, stage.Character.CharacterName);
        stage.PreparePart();
        var taken = stage.Character.Parts.Select(place => ("its places", place.Node.Get<SpriteRenderer>()!.WorldBounds))
            .Append(("the Wumble", Rect.Around(stage.Friends.Watcher.Node.WorldPosition.XY() + new Vector2(0, 1.5f), new(1.8f, 3)))).ToList();
        var sizes = Things.Select(thing => LooseParts.SizeOf(thing.Data)).ToArray();
        foreach (var (thing, place, size) in Things.Zip(LooseParts.Scatter(sizes, Session.Random), sizes))
        {
            var area = Rect.Around(place.XY(), size);
            Assert.All(taken, other => Assert.False(area.Overlaps(other.Item2), $"{thing.Data.Group} lies on {other.Item1}."));
            Assert.InRange(area.X, -9.6f, 9.6f - area.Width);
            Assert.InRange(area.Y, -5.4f, 4.2f - area.Height);
            taken.Add((thing.Data.Group, area));
        }

        var character = stage.Character;
        character.EnableSkeleton();
        character.ShowTitle();
        Session.StepFor(0.7f); // the name has come
        for (var i = 0; i < 240; i++)
        {
            Session.Step();
            var head = character.Alive.AllBelow<SpriteRenderer>().Max(part => part.WorldBounds.Top);
            Assert.True(head < character.Title.Node.WorldPosition.Y + character.Title.TextBounds.Y, $"Its head is at {head}.");
        }
    }

    [Fact]
    public void WhoHasComeAliveIsNotBuiltAgainInThisVisit()
    {
        Open(1);
        var built = Session.Find<AssemblyPart>()!.Character.CharacterName;
        PlayToTheEnd(1);
        SavedData.SetString("VadoZurez_AvailableCharacters_Food", ""); // all have been drawn, as after some restarts
        var tracker = Session.Get<VadoZurezCharactersTracker>();
        for (var i = 0; i < 20; i++)
        {
            Assert.True(tracker.TryGetRandomAvailableCharacterName(out var next));
            Assert.NotEqual(built, next);
        }
    }

    /// <summary>A link may lead from one maze into the middle of another.</summary>
    [Fact]
    public void OnlyItsOwnCharactersEndAVisit()
    {
        var tracker = Session.Get<VadoZurezCharactersTracker>();
        var (dinosaurs, robots) = (MazeThemesDataset.All[MazeThemeName.Dinosaurs], MazeThemesDataset.All[MazeThemeName.Robots]);
        foreach (var name in dinosaurs.GetAllCharacterNames().Take(2).Concat(robots.GetAllCharacterNames()))
            tracker.AddCompletedCharacterName(name);

        tracker.StartSession(dinosaurs);
        Assert.False(tracker.FinishThisSession);
        tracker.StartSession(robots);
        Assert.True(tracker.FinishThisSession);
    }

    [Fact]
    public void EachThemeIsExplainedOnceAVisit()
    {
        var tracker = Session.Get<VadoZurezCharactersTracker>();
        var (dinosaurs, robots) = (MazeThemesDataset.All[MazeThemeName.Dinosaurs], MazeThemesDataset.All[MazeThemeName.Robots]);

        Assert.True(IsExplained(dinosaurs));
        Assert.False(IsExplained(dinosaurs));
        Assert.True(IsExplained(robots));
        tracker.ResetSession();
        Assert.True(IsExplained(robots));

        bool IsExplained(MazeThemeData theme)
        {
            tracker.StartSession(theme);
            return tracker.IsFirstRound;
        }
    }

    private void WalkTo(Cell cell) => Assert.True(Session.StepUntil(() =>
    {
        if (!Maze.Wumble.IsOnItsWay && Maze.Wumble.Cell != cell)
            Maze.Wumble.GoTo(cell);
        return !Maze.Wumble.IsOnItsWay;
    }, 30));

    /// <summary>The finger stays down.</summary>
    private void FetchAll()
    {
        var camera = Session.MainCamera!;
        Session.Input.Press(camera.WorldToScreen(Maze.Wumble.Node.WorldPosition + new Vector3(0, 0.95f, 0)));

        foreach (var part in Things.OrderBy(part => part.Cell.X))
        {
            Assert.True(Session.StepUntil(() =>
            {
                var way = Maze.Maze.Grid.FindWay(Maze.Wumble.Cell, part.Cell);
                Session.Input.Move(camera.WorldToScreen(MazeTilesManager.CenterOf(way.Count > 0 ? way[0] : part.Cell)));
                return part.IsCollected;
            }, 20), $"{part.Data.Group} at {part.Cell}, the Wumble at {Maze.Wumble.Cell}");
        }
    }
}
