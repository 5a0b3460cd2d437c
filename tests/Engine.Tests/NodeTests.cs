namespace Wumbles.Engine.Tests;

public sealed class NodeTests : IDisposable
{
    private readonly Session session = new();

    public void Dispose() => session.Dispose();

    private sealed class Diary(List<string> lines, string name) : Component
    {
        public Diary? Other { get; set; }

        protected override void OnCreated() => lines.Add($"{name} created, other {(Other?.Node.Path ?? "none")}");
        protected override void OnEnabled() => lines.Add($"{name} enabled");
        protected override void OnStarted() => lines.Add($"{name} started");
        protected override void OnStep() => lines.Add($"{name} stepped");
        protected override void OnDisabled() => lines.Add($"{name} disabled");
        protected override void OnDestroyed() => lines.Add($"{name} destroyed");
    }

    [Fact]
    public void ATemplateWakesAsAWhole()
    {
        List<string> lines = [];
        var egg = session.Scene.Add("Egg");
        var shell = egg.Add(new Diary(lines, "shell"));
        var yolk = egg.Add("Yolk").Add(new Diary(lines, "yolk") { Other = shell });
        shell.Other = yolk;
        Assert.Empty(lines);

        egg.Wake();
        session.Step();
        egg.Active = false;
        egg.DestroyNow();

        Assert.Equal(
        [
            "shell created, other Scene/Egg/Yolk", "yolk created, other Scene/Egg", "shell enabled", "yolk enabled",
            "shell started", "yolk started", "shell stepped", "yolk stepped",
            "shell disabled", "yolk disabled", "shell destroyed", "yolk destroyed",
        ], lines);
    }

    private sealed class Farewell(Action say) : Component
    {
        protected override void OnDisabled() => say();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatIsAddedToAnObjectThatGoesLivesNoLonger(bool isLate)
    {
        List<string> lines = [];
        var room = session.Scene.Add("Room");
        room.Add("Guest").Add(new Farewell(() => ThrowToy(!isLate)));
        session.Step();
        room.DestroyNow();
        ThrowToy(isLate);
        session.StepFor(0.1f);
        Assert.DoesNotContain("toy stepped", lines);

        void ThrowToy(bool now)
        {
            if (!now)
                return;
            var toy = room.Add("Toy");
            toy.Add(new Diary(lines, "toy"));
            toy.Wake();
        }
    }

    [Fact]
    public void AnInactiveObjectIsCreatedWhenFirstActivated()
    {
        List<string> lines = [];
        var box = session.Scene.Add("Box");
        box.Active = false;
        box.Add(new Diary(lines, "toy"));
        session.Step();
        Assert.Empty(lines);
        box.Active = true;
        Assert.Equal(["toy created, other none", "toy enabled"], lines);
    }

    [Fact]
    public void ChangingTheParentKeepsThePlaceInTheWorld()
    {
        var table = session.Scene.Add("Table", new(3, 2, 1));
        table.Scale = new(2, 2, 1);
        table.Angle = 90;
        var cup = session.Scene.Add("Cup", new(1, 1, 0));
        cup.SetParent(table);
        Assert.Equal(1, cup.WorldPosition.X, 4);
        Assert.Equal(1, cup.WorldPosition.Y, 4);
        Assert.Equal(0, cup.WorldPosition.Z, 4);
        Assert.Equal(0, cup.WorldAngle, 4);
        Assert.Equal(1, cup.WorldScale.X, 4);
    }

    private sealed class Failing : Component
    {
        protected override void OnStep() => throw new InvalidOperationException("Broken toy");
    }

    [Fact]
    public void AnErrorEndsOnlyItsOwnCallback()
    {
        List<string> lines = [];
        session.Scene.Add("A").Add(new Failing());
        session.Scene.Add("B").Add(new Diary(lines, "b"));
        session.Step();
        Assert.Contains("b stepped", lines);
        Assert.Contains(session.LogBook.Latest, entry => entry.Message.Contains("Scene/A") && entry.Message.Contains("Broken toy"));
    }

    [Fact]
    public void ASceneChangeTearsDownFirst()
    {
        List<string> lines = [];
        session.Scene.Add("Old").Add(new Diary(lines, "old"));
        var kept = session.Scene.Add("Kept");
        kept.KeepAcrossScenes();
        session.Step();
        lines.Clear();
        session.Open("Next", root => root.Add("New").Add(new Diary(lines, "new")));
        session.Step();
        Assert.Equal(["old stepped", "old disabled", "old destroyed", "new created, other none", "new enabled"], lines);
        Assert.True(kept.Exists());
        Assert.Equal("Next", session.SceneName);
    }

    [Fact]
    public void ARoutineThatHidesItsObjectWithinAPartIsOver()
    {
        List<string> lines = [];
        var egg = session.Scene.Add("Egg").Add(new Diary([], "egg"));
        session.Step();
        egg.Run(Hatch());
        session.Step();
        Assert.False(egg.Node.Active);
        Assert.Empty(lines);

        IEnumerator<Wait?> Hatch()
        {
            yield return Wait.For(Hide());
            lines.Add("hatched");
        }

        IEnumerator<Wait?> Hide()
        {
            yield return null;
            egg.Node.Active = false;
        }
    }
}
