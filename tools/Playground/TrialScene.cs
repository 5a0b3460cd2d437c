using Activities;
using Audio;
using Utility;
using Wumbles.Characters;
using Wumbles.Engine.Testing;

namespace Wumbles.Playground;

/// <summary>The smallest whole activity: tap three stars, then bring the apple to the Wumble. A start for new games.</summary>
internal static class TrialScene
{
    private static BaseActivityData Data => new()
    {
        ActivityName = ActivityName.None,
        DisplayName = "Trial",
        AccentColor = Color.Hex("#58B5F0"),
        ActivityIcon = Art.Icons.NumbersParty,
        DifficultyDataset = new(new BaseDifficultyData()),
        AudioData = new() { NarratorData = new BaseNarratorData(ActivityName.NumbersParty), VoiceOversDatasets = [new NumberSingleVoiceOversDataset()] },
    };

    public static void Build(Node scene)
    {
        scene.Add("Meadow").Add(new SpriteRenderer { Sprite = Art.BgMeadow, Order = -10 });
        var wumble = scene.AddWumble("Guide", WumbleSkins.OrangeFluff, new(5, -4, 0));
        var frame = ActivityFrame.Add(scene);
        var parts = scene.Add("Parts").Add(new TrialParts());
        parts.ActivityParts = [StarsPart.Add(parts.Node, wumble), FeedPart.Add(parts.Node, wumble)];
        scene.Add("Activity").Add(new TrialActivity { Frame = frame, PartsController = parts, ActivityData = Data });
    }
}

internal enum TrialPartName { Stars, Feed }

internal sealed class TrialParts : BasePartsController<ActivityPartBase<TrialPartName>, TrialPartName>;

internal sealed class TrialActivity : MultiplePartsActivityController<BaseActivityData, ActivityPartBase<TrialPartName>, TrialPartName>
{
    protected override void ContinueInitializationNextFrame()
    {
        base.ContinueInitializationNextFrame();
        NarrationRequests.AnnounceActivity(PartsController.Begin);
    }
}

internal sealed class StarsPart : ActivityPartBase<TrialPartName>, IOffersTouches
{
    private readonly List<AnimatableButton> stars = [];
    private int tapped;

    public static StarsPart Add(Node parent, WumbleWorldSpineController wumble)
    {
        var node = parent.Add("Stars");
        node.Active = false;
        var part = parent.Add(new StarsPart { PartType = TrialPartName.Stars, PartObject = node });
        for (var i = 0; i < 3; i++)
        {
            var star = node.Add("Star", new(-5 + i * 3, 1 + i % 2, 0));
            star.Add(new SpriteRenderer { Sprite = Art.ItemStar });
            star.Add(new CircleCollider { Size = 1.2f });
            var button = star.Add(new AnimatableButton { ClickParticles = Effects.Stars });
            button.OnClick += () => part.Tap(button, wumble);
            part.stars.Add(button);
        }
        return part;
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (InProgress)
            touches.AddRange(stars.Where(star => star.IsInteractive).Select(star => RobotTouch.Tap(star.Node)));
    }

    private void Tap(AnimatableButton star, WumbleWorldSpineController wumble)
    {
        star.IsInteractive = false;
        star.Hide(0.3f);
        wumble.PlayRandomPositiveReaction();
        tapped++;
        NarrationRequests.AnnounceNumberSingle((NumberName)tapped, onComplete: tapped == stars.Count ? Complete : null);
    }
}

internal sealed class FeedPart : ActivityPartBase<TrialPartName>, IOffersTouches
{
    private DraggableWorldObject apple = null!;
    private WumbleWorldSpineController eater = null!;

    public static FeedPart Add(Node parent, WumbleWorldSpineController wumble)
    {
        var node = parent.Add("Apple", new(-5, -2, 0));
        node.Active = false;
        node.Add(new SpriteRenderer { Sprite = Art.Foods.Apple, Order = 5 });
        node.Add(new CircleCollider { Size = 1.2f });
        var apple = node.Add(new DraggableWorldObject { ReturnOnRelease = true });
        var part = parent.Add(new FeedPart { PartType = TrialPartName.Feed, PartObject = node, apple = apple, eater = wumble });
        apple.OnDragEnd += _ => part.Drop();
        return part;
    }

    public void OfferTouches(List<RobotTouch> touches)
    {
        if (InProgress && apple.IsIdle)
            touches.Add(RobotTouch.Drag(apple.Node, eater.Node));
    }

    private void Drop()
    {
        if (Vector2.Distance(apple.Node.WorldPosition.XY(), eater.Node.WorldPosition.XY()) > 3)
            return;
        apple.Node.Active = false;
        eater.PlayRandomAnimation(WumbleSpineAnimationsMixType.EatMix, false);
        NarrationRequests.GivePositiveFeedback(onComplete: Complete);
    }
}
