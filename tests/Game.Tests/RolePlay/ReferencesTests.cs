/*
 * Checks that components find each other in a scene and that an animation gives back the pose it
 * changed. The constructor sets up a camera and a node that is off the origin and scaled by 1.5,
 * so that a reset to plain defaults would not pass for a return to the old pose. Tests hang their
 * components on that node and compare what is found or seen before and after.
 */
namespace Wumbles.Game.Tests;

/// <summary>How pieces of a place find each other, and what they leave behind.</summary>
public sealed class ReferencesTests : GameTest
{
    private readonly Node thing;

    public ReferencesTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        thing = Session.Scene.Add("Thing", new(2, 1, 0));
        thing.Scale = new(1.5f);
    }

    [Fact]
    public void APlaceHandsOutWhatItHasAndNeverWhatHasGone()
    {
        Session.Scene.Add(new GlobalReferencesHolder());
        var (first, second) = (thing.Add(new SpriteRenderer()), Session.Scene.Add("Other").Add(new SpriteRenderer()));
        Session.Scene.Wake();
        var holder = GlobalReferencesHolder.ReferencesHolder!;
        Assert.True(holder.TryGetStoredReference<SpriteRenderer>(out var found, logMultipleReferencesFound: false));
        Assert.Same(first, found);
        // The holder must pass over the destroyed renderer and move on to the second; with both
        // gone it has to answer false.
        thing.DestroyNow();
        Assert.True(holder.TryGetStoredReference(out found));
        Assert.Same(second, found);
        second.Node.DestroyNow();
        Assert.False(holder.TryGetStoredReference<SpriteRenderer>(out _, logNotFound: false));
    }

    /// <summary>
    /// Static data can't know the node that the constructor makes for a test, so a row carries a
    /// function that takes it.
    /// </summary>
    public static TheoryData<string, Func<Node, IPlayerAnimation>> Animations => new()
    {
        { "landing", static node => node.Add(new LandingAnimation()) },
        { "swelling", static node => new AnimateGameObjectScale { TargetGameObject = node } },
        { "trembling", static node => new ShakingAnimation { TransformToShake = node } },
        { "flipping", static node => new AnimateFlipSprite { SpriteRenderer = node.Add(new SpriteRenderer()), FlipX = true, FlipInterval = 0.25f, AnimationDuration = 1 } },
    };

    [Theory]
    [MemberData(nameof(Animations))]
    public void AnAnimationLeavesItsObjectAsItWas(string name, Func<Node, IPlayerAnimation> make)
    {
        var animation = make(thing);
        Session.Scene.Wake();
        var (before, hasMoved) = (Look(), false);
        animation.PlayAnimation();
        // Looked at after each of 150 steps, 2.5 seconds in all: a swinging animation could be
        // back in its first pose at a single look.
        for (var i = 0; i < 150; i++)
        {
            Session.StepFor(1 / 60f);
            hasMoved |= Look() != before;
        }
        animation.StopAnimation();
        Session.StepFor(0.1f);
        // The name is there to tell in a failure which animation it was; hasMoved keeps one that
        // does nothing from passing.
        Assert.Equal((name, true, before), (name, hasMoved, Look()));

        (Vector3, Vector3, bool) Look() => (thing.Position, thing.Scale, thing.Get<SpriteRenderer>()?.FlipX == true);
    }

    [Fact]
    public void APartsHoldersAreKnownAlsoWhileItIsHidden()
    {
        var holder = thing.Add("Room").Add(new ReferencesHolder());
        var group = Session.Scene.Add(new ReferencesHoldersGroup());
        thing.Active = false;
        Assert.Equal([holder], group.ReferencesHolders);
    }
}
