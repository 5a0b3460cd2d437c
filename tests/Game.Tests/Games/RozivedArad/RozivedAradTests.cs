using Activities.RozivedArad;

namespace Wumbles.Game.Tests.Games.RozivedArad;

public sealed class RozivedAradTests() : ActivityTest<RozivedAradActivityManager>(ActivityName.RozivedArad)
{
    private RozivedAradEggController Eggs => Game.GameplayController.EggController;

    private RozivedAradBossEgg Boss => Eggs.BossEggController;

    private void TapEgg(RozivedAradSmallEggType type)
    {
        RozivedAradSmallEgg? egg = null;
        Assert.True(Session.StepUntil(() => (egg = Eggs.EggSpawner.ActiveEggs.FirstOrDefault(egg => egg.CanBeClicked && egg.EggType == type)) != null, 30));
        egg!.Body.Touch.Click();
    }

    private void BringBossEgg(float to = 1)
    {
        while (Eggs.Progress < 1)
            TapEgg(RozivedAradSmallEggType.Letter);
        Assert.True(Session.StepUntil(() => Boss.IsActiveAndEnabled && Boss.HitPoint.X < to, 20), "No big egg came.");
    }

    private void Hatch()
    {
        for (var taps = 0; taps < 5; taps++)
            Boss.Body.Touch.Click();
    }

    private static bool IsWon(string letter) => ChildProgress.Get("RozivedArad_ProgressJson").Contains($"\"{letter}\"", StringComparison.Ordinal);

    [Theory]
    [InlineData(RozivedAradColorName.Yellow, 7)]
    [InlineData(null, 8)]
    public void LettersOnEggsHaveAllColorsButThoseThatAreExcluded(RozivedAradColorName? excluded, int expected)
    {
        var colors = new RozivedAradColorDatasetController { ExcludedColors = excluded is { } color ? [color] : Enum.GetValues<RozivedAradColorName>() };
        Assert.Equal(expected, Enumerable.Range(0, 300).Select(_ => colors.GetRandomColorForEggs()).Distinct().Count());
    }

    /// <summary>Also where no egg is in a good place for it just then.</summary>
    [Theory]
    [InlineData(32)]
    [InlineData(80)]
    [InlineData(84)]
    public void WhoOnlyWatchesSoonSeesTheHand(int seed)
    {
        Open(1, seed);
        Assert.True(Session.StepUntil(() => HintHandManager.IsHinting, 13));
    }

    [Fact]
    public void OnlyEggsWithTheLetterCount()
    {
        Open(1);
        for (var taps = 0; taps < 26; taps++)
            TapEgg(RozivedAradSmallEggType.Empty);
        Assert.Equal(0, Eggs.Progress);
        Assert.False(Boss.IsActiveAndEnabled);
    }

    [Theory]
    [InlineData(RozivedAradSmallEggType.Empty, true)]
    [InlineData(RozivedAradSmallEggType.Letter, false)]
    public void ThePilotShrugsWhereThereWasNoLetter(RozivedAradSmallEggType type, bool shrugs)
    {
        Open(1);
        TapEgg(type);
        var pilot = Game.GameplayController.PlaneController.Wumble;
        Assert.Equal(shrugs, Session.StepUntil(() => Clip() == "Shrug" && !Smiles(), 1.5f));
        Assert.True(Session.StepUntil(() => Clip().StartsWith("Float", StringComparison.Ordinal) && Smiles(), 5), "The pilot never flies on.");
        Assert.Empty(Errors);

        string Clip() => pilot.AnimationState[0]!.Clip!.Name;
        bool Smiles() => pilot.Skeleton.Shows(pilot.Skeleton.Figure.SlotIndex("mouth-smile"));
    }

    [Fact]
    public void NoEggHidesTheLetterOfAnother()
    {
        Open(1);
        for (var time = 0f; time < 60; time += 0.25f)
        {
            Session.StepFor(0.25f);
            var eggs = Eggs.EggSpawner.ActiveEggs.Select(egg => egg.HitPoint).ToList();
            foreach (var (i, egg) in eggs.Index())
                Assert.DoesNotContain(eggs.Skip(i + 1), other => MathF.Abs(other.X - egg.X) < 1.5f && MathF.Abs(other.Y - egg.Y) < 1.8f);
        }
    }

    /// <summary>Who goes after them would open the letters instead. In a high window they have further to go.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(180)]
    public void NoEggFliesOffBehindAButton(float roomAbove)
    {
        Session.Screen.Margin = new(0, roomAbove);
        Open(1);
        var button = Game.UIController.SelectionMenuButton.Node.Rect!.OnScreen;
        for (var time = 0f; time < 90; time += 0.1f)
        {
            Session.StepFor(0.1f);
            foreach (var egg in Eggs.EggSpawner.ActiveEggs)
            {
                var place = Session.MainCamera!.WorldToScreen(egg.HitPoint);
                Assert.True(Vector2.Distance(place, Vector2.Clamp(place, button.Min, button.Max)) > egg.Body.Radius * 100, $"One is at {place}.");
            }
        }
    }

    [Fact]
    public void FiveQuickTapsHatchOnceAndWinTheLetter()
    {
        Open(1);
        BringBossEgg();
        Hatch();
        Assert.True(Session.StepUntil(() => Game.CurrentLetter == "B", 20));
        Assert.True(IsWon("A"));
        Session.StepFor(3);
        Assert.Equal("B", Game.CurrentLetter);
        Assert.Empty(Errors);
    }

    /// <summary>The scenery rests behind the menu, and takes them along when it closes.</summary>
    [Fact]
    public void AnimalsMoveTheWayTheyLook()
    {
        Open(1, seed: 1);
        Tap(RobotTouch.OnScreen(Game.UIController.SelectionMenuButton.Node));
        Check(seconds: 25);
        Tap(RobotTouch.OnScreen(Game.ScrollMenuPanel.ClosePanelButton.Node));
        Session.StepFor(0.5f); // they turn round
        Check(seconds: 25);

        void Check(int seconds)
        {
            var seen = 0;
            for (var i = 0; i < seconds * 10; i++)
            {
                var before = Session.Scene.AllBelow<RozivedAradBackgroundElement>().Select(static animal => (animal, animal.Node.X)).ToList();
                Session.Step();
                foreach (var (animal, x) in before.Where(static one => one.animal.IsActiveAndEnabled && one.animal.Node.X != one.X))
                {
                    Assert.Equal(MathF.Sign(animal.Node.Scale.X), MathF.Sign(animal.Node.X - x));
                    seen++;
                }
                Session.StepFor(0.1f);
            }
            Assert.NotEqual(0, seen);
        }
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(6)] // still on its way
    public void ThePlaneFliesOffOnceTheBigEggIsHit(float eggPlace)
    {
        Open(1);
        BringBossEgg(eggPlace);
        Boss.Body.Touch.Click();
        Session.StepFor(4);
        Assert.True(Game.GameplayController.PlaneController.Node.WorldPosition.X > Session.MainCamera!.WideView.Right);
    }

    [Fact]
    public void NothingNewBeginsBehindTheMenu()
    {
        Open(1);
        BringBossEgg();
        Hatch();
        Session.StepFor(1);
        Tap(RobotTouch.OnScreen(Game.UIController.SelectionMenuButton.Node));
        Session.StepFor(15);
        Assert.True(IsWon("A"));
        Assert.Equal("A", Game.CurrentLetter);
        Tap(RobotTouch.OnScreen(Game.ScrollMenuPanel.ClosePanelButton.Node));
        Session.StepFor(1);
        Assert.Equal("B", Game.CurrentLetter);
    }

    /// <summary>Not only when its prize has gone, and the next visit goes on from there.</summary>
    [Fact]
    public void AHatchedLetterIsWonAtOnce()
    {
        Open(1);
        BringBossEgg();
        Hatch();
        Session.StepFor(0.5f);
        Relaunch();
        Open(1);
        Assert.True(IsWon("A"));
        Assert.Equal("B", Game.CurrentLetter);
    }

    [Fact]
    public void WhoTapsTheBigEggNeedsNoHand()
    {
        Open(1);
        BringBossEgg();
        for (var taps = 0; taps < 4; taps++)
        {
            Tap(Session.MainCamera!.WorldToScreen(Boss.HitPoint));
            for (var seconds = 0f; seconds < 4; seconds += 0.5f)
            {
                Assert.False(HintHandManager.IsHinting, $"A hand came after {taps + 1} taps.");
                Session.StepFor(0.5f);
            }
        }
        Assert.True(Session.StepUntil(() => HintHandManager.IsHinting, 10), "Nobody helps whoever stops.");
    }

    [Fact]
    public void AnEggSaysItsLetterAlsoWhileTheChildIsReminded()
    {
        Open(1);
        TapEgg(RozivedAradSmallEggType.Letter);
        Assert.True(Session.StepUntil(() => IsHeard("Activities/RozivedArad/Reminder"), 60));
        TapEgg(RozivedAradSmallEggType.Letter);
        Assert.True(Session.StepUntil(() => IsHeard("LetterPhonetics/A"), 0.5f));

        bool IsHeard(string line) => Session.Get<SoundMixer>().Playing.Any(source => source.Clip?.Name.StartsWith($"voice/{line}", StringComparison.Ordinal) == true);
    }

    [Fact]
    public void AnotherLetterFromTheMenuIsNotWonWithIt()
    {
        Open(1);
        BringBossEgg();
        Hatch();
        Session.StepFor(1);
        Tap(RobotTouch.OnScreen(Game.UIController.SelectionMenuButton.Node));
        Session.StepFor(0.6f);
        var neighbour = Game.ScrollMenuPanel.ScrollController.Node.AllBelow<RozivedAradScrollMenuItem>().First(item => item.ItemName == "C");
        neighbour.Button.Click();
        Session.StepFor(15);
        Assert.Equal("C", Game.CurrentLetter);
        Assert.True(IsWon("A"));
        Assert.False(IsWon("C"));
    }
}
