using Audio;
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
        thing.Add(new BonePositionChangeFollower { AutoStart = true, SkeletonAnimationToFollow = figure, BoneToFollowName = bone.Name, Reversed = reversed });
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

    [Theory]
    [InlineData(0.3f, null, 0.3f, false)]
    [InlineData(-1, 0.5f, 0, false)]
    [InlineData(0.8f, 0.1f, 0.8f, true)] // nothing is left of it
    public void APartOfAClipNeverEndsBeforeItBegins(float from, float? to, float start, bool isWarned)
    {
        var entry = player.PlayAnimation("Happy01", new() { StartTime = from, EndTime = to });
        Session.StepFor(1);
        Assert.Equal(start, entry.Start);
        Assert.Equal(isWarned, entry.Length == 0);
        Assert.Equal(isWarned, Session.LogBook.Latest.Any(static line => line.Message.EndsWith("zero-length custom duration.", StringComparison.Ordinal)));
    }

    [Fact]
    public void AThingStaysWhereItIsWhenItsFigureTakesItsFirstPose()
    {
        var newcomer = Session.Scene.AddBlob("Newcomer").SkeletonAnimation;
        var bone = newcomer.Skeleton.Bones[0];
        newcomer.Skeleton.Posed += _ => SpineBonePositionChanger.SetBonePosition(newcomer, bone, new(3, 3, 0));
        var thing = Session.Scene.Add("Shadow");
        thing.Add(new BonePositionChangeFollower { AutoStart = true, SkeletonAnimationToFollow = newcomer, BoneToFollowName = bone.Name });
        Session.StepFor(0.5f);
        Assert.Equal(default, thing.WorldPosition);
    }

    public static TheoryData<string, Func<SpineAnimationsPlayer, ActionBase>, Func<SkeletonRenderer, bool>> Changes => new()
    {
        { "alpha", static player => new SpineSetAlphaAction { SkeletonAnimations = [player.SkeletonAnimation], AlphaToSet = 1.5f }, static figure => figure.Alpha == 1 },
        { "skin", static player => new SpineSetSkinAction { SkeletonAnimation = player.SkeletonAnimation, SkinName = "Plum" }, static figure => figure.Skeleton.Skin.Name == "Plum" },
        { "more to wear", static player => new SpineAddSkinAction { SkinAdder = player.Node.Add(new SpineSkinAdder { AutoSet = false, SkeletonAnimation = player.SkeletonAnimation, SkinsToAdd = ["Plum"] }) }, static figure => figure.Skeleton.Skin is { Name: "customization_skin_Lagoon", Entries.Count: > 0 } skin && skin.Entries.SequenceEqual(figure.Figure.FindSkin("Plum")!.Entries) },
        { "clips", static player => new SpinePlayAnimationsAction { SpineAnimationsPlayer = player, AnimationsSettings = [new("Shake01"), new("Happy02", new() { TrackIndex = 1, Loop = false })] }, static figure => (figure.Skeleton.Tracks[0]?.Clip?.Name, figure.Skeleton.Tracks[1]?.Clip?.Name) == ("Shake01", "Happy02") },
        { "made clips", static player => new SpinePlayAnimationsReferenceAction { SpineAnimationsPlayer = player, AnimationsSettings = [new(player.SkeletonAnimation.Figure.Clip("Happy02"))] }, static figure => figure.Skeleton.Tracks[0] is { Clip.Name: "Happy02", Loops: true } },
        { "made clips in a row", static player => new SpinePlayAnimRefSequenceAction { SpineAnimationsPlayer = player, AnimationReferences = [player.SkeletonAnimation.Figure.Clip("Happy02"), player.SkeletonAnimation.Figure.Clip("Shake01")] }, static figure => figure.Skeleton.Tracks[0] is { Clip.Name: "Happy02", Loops: false } },
        { "rest", static player => new SpineResetToSetupPoseAction { SpineAnimationsPlayer = player }, static figure => figure.Skeleton.Tracks[0] == null },
    };

    [Theory]
    [MemberData(nameof(Changes))]
    public void AStepChangesAFigureAndTheScriptGoesOn(string name, Func<SpineAnimationsPlayer, ActionBase> make, Func<SkeletonRenderer, bool> isChanged)
    {
        figure.Alpha = 0.4f;
        player.PlayAnimation("Happy01");
        var step = Session.Scene.Add("Step").Add(make(player));
        Session.Step();
        Assert.False(isChanged(figure), name);
        step.StartAction();
        Assert.Equal((name, true, false), (name, isChanged(figure), step.IsWorking));
    }

    public static TheoryData<string, Func<SpineAnimationsPlayer, ActionBase>> Unknown => new()
    {
        { "clip", static player => new SpinePlayAnimationsAction { SpineAnimationsPlayer = player, AnimationsSettings = [new("Nonsense"), new("Happy01")] } },
        { "clip in a row", static player => new SpinePlaySequenceAction { SpineAnimationsPlayer = player, AnimationNames = ["Nonsense", "Happy01"], WaitsForLastClip = true } },
        { "skin", static player => new SpineSetSkinAction { SkeletonAnimation = player.SkeletonAnimation, SkinName = "Nonsense" } },
    };

    [Theory]
    [MemberData(nameof(Unknown))]
    public void WhatAFigureLacksIsToldAndLeftOut(string name, Func<SpineAnimationsPlayer, ActionBase> make)
    {
        player.PlayAnimation("Happy01");
        var step = Session.Scene.Add("Step").Add(make(player));
        Session.Step();
        step.StartAction();
        Assert.Equal((name, false, "Happy01"), (name, step.IsWorking, Now?.Clip?.Name));
        Assert.Contains(Session.LogBook.Latest, static entry => entry.Type == LogType.Warning && entry.Story.Contains("Nonsense"));
    }

    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, 2)]
    public void AClipIsHeardWhereItLandsAlsoWhenTheScriptHasGoneOn(bool onlyThisClip, int times)
    {
        AudioController.Add(Session.Kept);
        player.PlayAnimation("Happy01", new() { Loop = false, StartTime = 0.6f }); // after its first landing
        var step = Session.Scene.Add("Step").Add(new SpineEventPlaysAudioAction { SkeletonAnimation = figure, EventNames = ["land"], AudioToPlay = new([SoundClip.Silence("thud", 9)]), UnsubscribeAfterAnimationEnd = onlyThisClip });
        Session.Step();
        step.StartAction();
        Assert.False(step.IsWorking);
        Session.StepFor(1);
        player.PlayAnimation("Happy01", new() { Loop = false, StartTime = 0.6f });
        Session.StepFor(1);
        Assert.Equal(times, AudioController.Sounds.Count(static sound => sound.IsPlaying));
    }
}
