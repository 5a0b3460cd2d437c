using Wumbles.Characters;
using Zudadezadar;

namespace Wumbles.Playground;

/// <summary>What figures wear, do and feel.</summary>
internal static class PlaceKitFigures
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
        var place = scene.Add("Figures place");
        place.Active = false;
        var dancer = place.AddBlob("Dancer", "Sky", Props.At(960, 960), height: 5, order: 6).SkeletonAnimation;
        var player = dancer.Node.Add(new SpineAnimationsPlayer());
        var setter = dancer.Node.Add(new SpineAttachmentsSetter { SkeletonAnimation = dancer });
        var star = place.Put(Art.ItemStar, 500, 500, order: 6);
        star.Add(new BonePositionChangeFollower { AutoStart = true, SkeletonAnimationToFollow = dancer, BoneToFollowName = dancer.Figure.Bones[1].Name, Reversed = true });
        script.AddMilestone("Figures")
            .Behind(script.TransitionScreen, () => (scene.GetBelow<Camera>()!.Node.X, place.Active) = (0, true))
            .Then(new SpinePlaySequenceAction { SpineAnimationsPlayer = player, AnimationNames = ["Happy01", "Happy04", "Shake01"], WaitsForLastClip = true })
            .Then(new SpineSetAttachmentAction { SpineAttachmentsSetter = setter, SpineAttachmentSettings = [new(dancer.Figure.Slots[^1].Name, Art.ItemRocket)] })
            .Wait(1)
            .Then(() => player.PauseTrack(0, 0.5f))
            .Wait(1)
            .Then(() => player.ResumeTrack(0, 0.5f))
            .Then(new SpineFadeAction { SkeletonAnimations = [dancer], FadeType = FadeType.Custom })
            .Then(new SpineFadeAction { SkeletonAnimations = [dancer] })
            .Behind(script.TransitionScreen, () => place.Active = false)
            .IfSkipped(() => place.Active = false);
    }
}
