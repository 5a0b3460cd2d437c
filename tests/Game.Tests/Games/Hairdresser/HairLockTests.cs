/*
 * Tests single locks of hair without the salon around them: cutting, brushing, pushing, and a bow
 * that hangs on one. The constructor hangs a front and a back lock on one head and lets the back
 * one follow the front through a HairStripFollower. Most checks compare the tip, PlaceAt(1),
 * before and after, with seconds of stepping between them for the hair to come to rest.
 */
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
        back.Node.Add(new HairStripFollower { ObjectToFollow = front });
        head.Wake();
    }

    /// <summary>Scissors that rest on a lock must not shave the guest, and nobody reaches what hangs behind.</summary>
    [Fact]
    public void SomeHairIsLeftAndWhatHangsBehindFollows()
    {
        // Five halvings would leave a thirty-second of the length, so the lock has to stop at
        // HairLock.Shortest on the way.
        for (var i = 0; i < 5; i++)
            front.Cut(front.Length * 0.5f);
        front.Dye("leaf");
        front.Poses[HairPose.Wet] = 1;
        // The back lock takes over length, colour and pose during a step, not at the moment the
        // front one changes.
        Session.Step();
        Assert.Equal(HairLock.Shortest, front.Length);
        Assert.Equal((front.Length, "leaf", 1), (back.Length, back.HairColor, back.Poses[HairPose.Wet]));
    }

    /// <summary>Brushed to the side, it stands off like a leaf: it falls back. What was tangled stays smooth.</summary>
    [Fact]
    public void ABrushLeavesHairSmoothAndHangingDown()
    {
        // Both brushers sit on the same controller and work in the same steps below: one bends the
        // lock aside, the other combs it towards a target.
        Assert.True(front.Controller.TryGetHairStripRotatorOfType(out HairStripBrusher? bender));
        Assert.True(front.Controller.TryGetHairStripRotatorOfType(out HairStripToTargetBrusher? comb));
        for (var i = 0; i < 30; i++)
        {
            bender.Brush(0.4f, new(-0.3f, 0.1f));
            comb.Brush(new(-0.3f, 0.1f));
            Session.Step();
        }
        Assert.True(comb.IsBrushedToTarget());
        Session.StepFor(4);
        var after = front.PlaceAt(1);
        // Takes the combed pose away and lets the lock settle again. If the brush had left it
        // bent, the tip would now come to rest elsewhere than before.
        front.Poses.AnimateToPose(HairPose.Combed, 0);
        Session.StepFor(4);
        Assert.InRange(Vector3.Distance(after, front.PlaceAt(1)), 0, 0.3f);
    }

    /// <summary>A bow on a long lock must not float where the hair was.</summary>
    [Fact]
    public void ABowHopsToTheEarWhenItsHairIsCutOff()
    {
        var head = front.Node.Parent!;
        DecorationPlace ear = AddPlace(head), place = AddPlace(head.Add("Hook"));
        // The hook ties three things together: the lock whose length counts, the place on it, and
        // the ear to which the piece moves when the lock gets too short.
        place.Node.Parent!.Add(new LockHook { Strand = front, Place = place, Ear = ear });
        var bow = head.Add("Bow");
        bow.Add(new SpriteRenderer());
        var piece = bow.Add(new DragToTargetDecoration { SizeThere = 1, OrderThere = 0 });
        Session.Step();
        piece.ShowDecoration(place);
        Session.StepFor(1);
        // At 0.8 the bow has to stay on the lock, at 0.45 it has to go. The length at which it
        // hops lies somewhere between.
        front.Cut(0.8f);
        Session.Step();
        Assert.Equal(piece, place.Piece);
        front.Cut(0.45f);
        Session.StepFor(1);
        Assert.Equal((null, piece), (place.Piece, ear.Piece));

        static DecorationPlace AddPlace(Node parent)
        {
            var node = parent.Add("Place");
            node.Add(new SpriteRenderer());
            return node.Add(new DecorationPlace());
        }
    }

    /// <summary>However hard it is pushed, it swings back.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void AStormLeavesNothingBehind(float wet)
    {
        front.Poses[HairPose.Wet] = wet;
        // The wet pose may change how the lock hangs, so it settles before its tip is taken as the
        // measure.
        Session.StepFor(4);
        var before = front.PlaceAt(1);
        for (var i = 0; i < 120; i++)
        {
            front.Physics.Push(new(300, 200));
            Session.Step();
        }
        // Proves that the storm has moved the lock at all. Without this, a lock that ignores every
        // push would pass the last check.
        Assert.True(Vector3.Distance(before, front.PlaceAt(1)) > 1);
        Session.StepFor(6);
        Assert.InRange(Vector3.Distance(before, front.PlaceAt(1)), 0, 0.5f);
    }
}
