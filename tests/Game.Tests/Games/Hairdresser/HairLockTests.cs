using Zudadezadar.Gameplay.Hairdresser;

namespace Wumbles.Game.Tests.Games.Hairdresser;

public sealed class HairLockTests : GameTest
{
    private readonly HairLock front;
    private readonly HairLock back;

    public HairLockTests()
    {
        var head = Session.Scene.Add("Head");
        front = HairLock.Add(head, LockDrawing.All.First(static drawing => drawing.Layer == HairLayer.Front), "rose", 0);
        back = HairLock.Add(head, LockDrawing.All.First(static drawing => drawing.Layer == HairLayer.Back), "rose", 0);
        back.Before = front;
        head.Wake();
    }

    /// <summary>Scissors that rest on a lock must not shave the guest, and nobody reaches what hangs behind.</summary>
    [Fact]
    public void SomeHairIsLeftAndWhatHangsBehindFollows()
    {
        for (var i = 0; i < 5; i++)
            front.Cut(front.Length * 0.5f);
        front.Dye("leaf");
        front.Wet = 1;
        Session.Step();
        Assert.Equal(HairLock.Shortest, front.Length);
        Assert.Equal((front.Length, "leaf", 1), (back.Length, back.HairColor, back.Wet));
    }

    /// <summary>However hard it is pushed, it swings back.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AStormLeavesNothingBehind(float wet)
    {
        front.Wet = wet;
        Session.StepFor(4);
        var before = front.PlaceAt(1);
        for (var i = 0; i < 120; i++)
        {
            front.Push(new(300, 200));
            Session.Step();
        }
        Assert.True(Vector3.Distance(before, front.PlaceAt(1)) > 1);
        Session.StepFor(6);
        Assert.InRange(Vector3.Distance(before, front.PlaceAt(1)), 0, 0.5f);
    }
}
