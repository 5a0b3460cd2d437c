using Wumbles.Characters;
using Zudadezadar;

namespace Wumbles.Playground;

/// <summary>A short stage for steps that need company: one case of two, several side by side, a figure that wears what the child has chosen.</summary>
internal static class PlaceKitBadge
{
    private static readonly Rect chest = new(176, 400, 160, 160);

    public static void Add(Node scene, RolePlayScript script)
    {
        var place = scene.Add("Badge place");
        var wearer = place.AddWumble("Wearer", WumbleSkins.CloverFluff, Props.At(460, 980), height: 6.4f, order: 4).SkeletonAnimation;
        var friend = AddFriend(place);
        var (star, apple) = (AddChoice(Art.ItemStar, 1000), AddChoice(Art.Foods.Apple, 1500));
        var badge = place.Put(Art.Ui.RoundPlum, 1250, 300, 1.6f, order: 5);
        var (onBadge, alsoOnBadge) = (AddToBadge(Art.ItemStar), AddToBadge(Art.Foods.Apple));
        var choose = new ClickOrSwipeAction { InteractionDetectors = [star, apple], Enough = 1, HideDetectorAfterClick = true };
        var belly = wearer.Node.Add("Belly", new(0, 1.45f, 0));
        script.AddMilestone("Badge")
            .Then(new SpineMoveBoneToClickAction { InteractionDetector = AddTouch(badge), SkeletonAnimation = wearer, BoneName = WumbleFigure.LookBone })
            .Then(new SpineChangeBonePositionAction { SkeletonAnimation = wearer, BoneName = WumbleFigure.LookBone, TargetPositionTransform = friend })
            .Then(choose)
            .If(() => !star.Node.Active, then => then.Then(ObjectAppearAction.Grow(onBadge)), otherwise => otherwise.Then(ObjectAppearAction.Grow(alsoOnBadge)))
            .Together(
                badges => badges.Then(new ObjectShakeAction { ObjectsToShake = [badge], Duration = 0.5f }).Then(new ObjectsManipulationsAction { ObjectToManipulate = badge, MovementTargetTransform = belly, TargetScale = new(0.7f) }),
                wearers => wearers.Then(() => wearer.Skeleton.Tracks.Set(0, "Wave01", loop: true, start: 0.46f, end: 1.34f)).Wait(2)) // only the hand that waves
            .Then(new AssignObjectToSpineAttachmentAction(new ObjectToSpineAttachmentSettings(badge, wearer, "belly", chest)))
            .Then(() => badge.Active = false)
            .Then(new SpinePlaySequenceAction { SpineAnimationsPlayer = wearer.Node.Add(new SpineAnimationsPlayer()), AnimationNames = ["HappyMix01", "IdleStandingFrontal01"], WaitsForLastClip = true })
            .Behind(script.TransitionScreen, () => place.Active = false)
            .IfSkipped(() => place.Active = false);

        InteractionDetector AddChoice(DrawingName drawing, float x) => AddTouch(place.Put(drawing, x, 700, order: 6));

        static InteractionDetector AddTouch(Node thing)
        {
            thing.Add(new CircleCollider { Radius = 1.4f });
            return thing.Add(new InteractionDetector());
        }

        Node AddToBadge(DrawingName drawing) => badge.Put(drawing, 960, 540, 0.4f, order: 6);
    }

    /// <summary>Rests, hops, and rests again.</summary>
    private static Node AddFriend(Node place)
    {
        var friend = place.AddBlob("Friend", "Sky", Props.At(1700, 980), height: 2, order: 4).SkeletonAnimation;
        var rest = friend.Node.Add(new WaitState { WaitType = WaitType.RandomTime, WaitingTimeRange = (1, 3) });
        var hop = friend.Node.Add(new WaitState { WaitingTime = 2.3f });
        rest.OnStateStarted += () => friend.Skeleton.Tracks.Set(0, "IdleStanding01", loop: true);
        hop.OnStateStarted += () =>
        {
            friend.Skeleton.Tracks.Set(0, "Happy04", loop: false);
            friend.Node.MoveXTo(-friend.Node.X + 12, 2, Ease.InOutSine).Play();
        };
        friend.Node.Add(new StateStartedAudioPlayer { State = hop, AudioToPlay = "role-play/PickUp" });
        var moods = friend.Node.Add(new StateMachine());
        moods.AddTransition(rest, hop, () => !rest.IsStateWorking());
        moods.AddTransition(hop, rest, () => !hop.IsStateWorking());
        moods.StartStateMachine(rest);
        return friend.Node;
    }
}
