using Wumbles.Characters;
using Zudadezadar;

namespace Wumbles.Game.Tests;

/// <summary>What figures do and wear when a script asks for it.</summary>
public sealed class FiguresTests : GameTest
{
    private readonly SkeletonRenderer figure;
    private readonly SpineAnimationsPlayer player;

    public FiguresTests()
    {
        Session.Scene.Add("Camera").Add(new Camera());
        figure = Session.Scene.AddBlob("Blob").SkeletonAnimation;
        player = figure.Node.Add(new SpineAnimationsPlayer());
        Session.Step();
    }

    private TrackEntry? Now => figure.Skeleton.Tracks[0];

    [Fact]
    public void ClipsFollowOneAnotherAndTheLastGoesOn()
    {
        Clip[] clips = [figure.Figure.Clip("Happy01"), figure.Figure.Clip("Happy02"), figure.Figure.Clip("Shake01")];
        SpinePlayAnimationsSequenceFunctionality.PlayAnimationsSequence(player, clips);
        List<(Clip?, bool)> seen = [];
        for (var i = 0; i < 1200; i++)
        {
            if (seen.Count == 0 || seen[^1].Item1 != Now?.Clip)
                seen.Add((Now?.Clip, Now!.Loops));
            Session.Step();
        }
        Assert.Equal([(clips[0], false), (clips[1], false), (clips[2], true)], seen);
    }

    [Fact]
    public void AClipRestsAndGoesOnWhateverWasAskedBefore()
    {
        player.PlayAnimation("Shake01");
        player.PauseTrack(0, 1);
        Session.StepFor(0.5f);
        Assert.InRange(Now!.Speed, 0.4f, 0.6f);
        player.ResumeTrack(0, 0.2f);
        Session.StepFor(1);
        Assert.Equal(1, Now.Speed);
        player.PauseTrack(0);
        var time = Now.Time;
        Session.StepFor(1);
        Assert.Equal(time, Now.Time);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, -1)]
    public void AThingMovesAsMuchAsABone(bool reversed, int side)
    {
        var bone = figure.Skeleton.Bones[0];
        var thing = Session.Scene.Add("Shadow", new(5, 5, 0));
        thing.Add(new BonePositionChangeFollower { SkeletonAnimationToFollow = figure, BoneToFollowName = bone.Name, Reversed = reversed });
        figure.Skeleton.Tracks.Clear();
        Session.StepFor(0.1f);
        var (place, from) = (thing.WorldPosition, figure.PlaceOf(bone));
        figure.Skeleton.Posed += _ => SpineBonePositionChanger.SetBonePosition(figure, bone, from + new Vector3(2, 1, 0));
        Session.StepFor(0.1f);
        Assert.Equal(place.X + 2 * side, thing.X, 0.01f);
        Assert.Equal(place.Y + 1, thing.Y, 0.01f);
    }

    [Fact]
    public void AnExchangedPieceIsGoneWhenTheNextIsWorn()
    {
        var slot = figure.Figure.Slots[^1].Name;
        var other = Session.Scene.AddBlob("Other").SkeletonAnimation.Skeleton.Skin;
        figure.SetAttachment(new(slot, Art.ItemStar));
        figure.SetAttachment(new(slot, Art.ItemRocket));
        Assert.True(figure.Skeleton.Skin.TryFind(figure.Figure.SlotIndex(slot), slot, out var worn));
        Assert.Equal((Sprite)Art.ItemRocket, Assert.IsType<PlaceAttachment>(worn).Sprite);
        Assert.False(other.TryFind(figure.Figure.SlotIndex(slot), slot, out var others) && others is PlaceAttachment); // skins are shared
    }
}
