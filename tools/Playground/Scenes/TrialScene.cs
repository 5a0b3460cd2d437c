using Audio;
using Wumbles.Characters;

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
        AudioData = new()
        {
            BackgroundMusic = SoundClip.Find("music/NumbersParty"),
            NarratorData = new BaseNarratorData
            {
                ActivityIntroductionClips = BaseNarratorData.Recorded(ActivityName.NumbersParty, "Part3"),
                PartsIntroductions = [new(), new(BaseNarratorData.Recorded(ActivityName.CountingBites, "Introduction"))],
            },
        },
    };

    public static void Build(Node scene)
    {
        scene.AddBackdrop(Art.BgMeadow);
        var wumble = scene.AddWumble("Guide", WumbleSkins.OrangeFluff, new(5, -4, 0));
        var parts = scene.Add("Parts").Add(new TrialParts());
        parts.ActivityParts = [new StarsPart(parts.Node, wumble), new FeedPart(parts.Node, wumble)];
        parts.ActivityParts.ForEach(part => parts.Node.Add(part));
        scene.Add("Activity").Add(new TrialActivity { Frame = ActivityFrame.Add(scene), PartsController = parts, ActivityData = Data });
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

    public StarsPart(Node parent, WumbleWorldSpineController wumble)
    {
        PartObject = parent.Add("Stars");
        PartObject.Active = false;
        Hint = new() { Target = () => stars.Select(static star => star.Node) };
        for (var i = 0; i < 3; i++)
        {
            var node = PartObject.Add("Star", new(-5 + i * 3, 1 + i % 2, 0));
            node.Add(new SpriteRenderer { Sprite = Art.ItemStar });
            node.Add(new CircleCollider { Radius = 1.2f });
            var star = node.Add(new AnimatableButton { ClickParticles = Effects.Stars });
            star.OnClick += () => Tap(star, wumble);
            stars.Add(star);
        }
    }

    public void OfferTouches(List<RobotTouch> touches) => touches.AddRange(InProgress ? stars.Select(star => RobotTouch.Tap(star.Node)) : []);

    private void Tap(AnimatableButton star, WumbleWorldSpineController wumble)
    {
        stars.Remove(star);
        star.IsInteractive = false;
        star.Hide(0.3f);
        wumble.PlayRandomPositiveReaction();
        NarrationRequests.AnnounceNumberSingle((NumberName)(++tapped), onComplete: stars.Count == 0 ? Complete : null);
    }
}

internal sealed class FeedPart : ActivityPartBase<TrialPartName>, IOffersTouches
{
    private readonly DraggableWorldObject apple;
    private readonly WumbleWorldSpineController wumble;

    public FeedPart(Node parent, WumbleWorldSpineController wumble)
    {
        this.wumble = wumble;
        PartObject = parent.Add("Apple", new(-5, -2, 0));
        PartObject.Active = false;
        PartObject.Add(new SpriteRenderer { Sprite = Art.Foods.Apple, Order = 5 });
        PartObject.Add(new CircleCollider { Radius = 1.2f });
        apple = PartObject.Add(new DraggableWorldObject { ReturnOnRelease = true });
        wumble.Node.Add(new BoxCollider { Offset = new(0, 2), Size = new(3, 4), CatchesTouches = false });
        wumble.Node.Add(new DropTarget { Dropped = _ => Eat() });
        Hint = new() { Target = () => [apple.Node], Goal = _ => wumble.Node };
    }

    public void OfferTouches(List<RobotTouch> touches) => touches.AddRange(InProgress && apple.IsIdle ? [RobotTouch.Drag(apple.Node, wumble.Node)] : []);

    private void Eat()
    {
        apple.Node.Active = false;
        wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.EatMix, false);
        NarrationRequests.GivePositiveFeedback(onComplete: Complete);
    }
}
