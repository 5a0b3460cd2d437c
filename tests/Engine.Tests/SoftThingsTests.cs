namespace Wumbles.Engine.Tests;

public sealed class SoftThingsTests : IDisposable
{
    private static readonly Vector2 onDoor = new(960, 540);

    private readonly Session session = new();
    private readonly Picture picture = new("dot", 1, 1);
    private readonly DrawList list = new();

    public SoftThingsTests()
    {
        picture.SetPixels([255, 255, 255, 255], 1, 1);
        session.Scene.Add("camera").Add(new Camera());
    }

    public void Dispose() => session.Dispose();

    /// <summary>A machine with a door on it, on a floor.</summary>
    [Theory]
    [InlineData(null, true)]
    [InlineData(false, true)] // it will hear fingers later
    [InlineData(true, false)] // it has an answer of its own
    public void WhatHearsNoFingerGivesWayAsAWholeAndSpringsBack(bool? hears, bool givesWay)
    {
        AddPicture(session.Scene.Add("floor"), 30);
        var machine = session.Scene.Add("machine");
        AddPicture(machine, 4);
        AddPicture(machine.Add("door", new(0, 0, -1)), 1);
        if (hears is { } isHeard)
        {
            machine.Add(new BoxCollider { Size = new(4) });
            machine.Add(new Ear { Hears = isHeard });
        }
        session.Step();
        var (top, doorTop) = Tops();

        session.Input.Press(onDoor);
        session.StepFor(0.1f);
        Assert.Equal((givesWay, givesWay), (Tops().Machine < top - 5, Tops().Door < doorTop - 3));
        Assert.Equal(Vector3.One, machine.Scale); // whoever counts on its size notices nothing

        session.Input.Release(onDoor);
        session.StepFor(1);
        Assert.Equal((top, doorTop), Tops());
    }

    private void AddPicture(Node node, float size) => node.Add(new SpriteRenderer { Sprite = new(picture, new(10, 10)), Size = new(size) });

    /// <summary>On the screen. The floor is drawn first, then the machine and its door.</summary>
    private (float Machine, float Door) Tops()
    {
        session.Draw(list);
        float[] heights = [.. list.Vertices.ToArray().Select(static corner => corner.Position.Y)];
        return (heights[4..8].Max(), heights[8..].Max());
    }

    private sealed class Ear : Component, IPressHandler
    {
        public required bool Hears { get; init; }

        public void OnPressed(PointerEvent pointer) => pointer.IsUnheard = !Hears;
    }
}
