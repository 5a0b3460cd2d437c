/*
 * Checks the animated figures: that the datasets and the figures' clips agree, when animations
 * call back and what follows them, and that skins, held things and ears of one wumble do not
 * affect another. Most tests add wumbles to the session's scene, play something, let time pass and
 * read the clip on track 0 or the attachment seen in a slot. Skins and attachments are worth the
 * care because several wumbles share the same figure.
 */
using Activities.Tracing;
using Wumbles.Characters;

namespace Wumbles.Game.Tests.Characters;

public sealed class WumbleTests : GameTest
{
    /// <summary>
    /// Steps once after adding, so that the wumble has started before a test uses it.
    /// </summary>
    private WumbleWorldSpineController Add(WumbleSkins skin = WumbleSkins.BeeFluff)
    {
        var wumble = Session.Scene.AddWumble("Wumble", skin);
        Session.Step();
        return wumble;
    }

    private static string Playing(WumbleWorldSpineController wumble) => wumble.AnimationState[0]!.Clip!.Name;

    [Fact]
    public void FriendsWhoPlayTheSameClipBlinkAtTheirOwnTimes()
    {
        const int Steps = 30 * Clock.StepsPerSecond;
        Skeleton[] friends = [Add().SkeletonAnimation.Skeleton, Add().SkeletonAnimation.Skeleton];
        var lid = friends[0].Figure.SlotIndex("lid-left");
        foreach (var friend in friends)
            friend.Tracks.Set(0, "IdleStandingFrontal01", loop: true);
        var (shut, together) = (0, 0);
        for (var i = 0; i < Steps; i++)
        {
            Session.Step();
            var closed = friends.Count(friend => friend.Shows(lid));
            // With two friends, closed is 0, 1 or 2. The minimum counts a step in which at least
            // one lid is shut, the halving only one in which both are.
            shut += Math.Min(closed, 1);
            together += closed / 2;
        }
        // Of thirty seconds, this allows between 0.6 and 3.75 with a lid shut.
        Assert.InRange(shut, Steps / 50, Steps / 8); // now and then, and quickly
        // Some overlap is chance; blinking in step would make the two counts equal.
        Assert.InRange(together, 0, shut / 3);
    }

    [Fact]
    public void NobodyInACompanyCanBeMistakenForAnother()
    {
        // The company is dealt at random, so many deals are checked.
        for (var i = 0; i < 300; i++)
        {
            var furs = WumbleLooks.Deal(4).Select(skin => Color.Hex(WumbleLooks.All.First(look => look.Skin == skin).Fur.Base).ToVector()).ToArray();
            Assert.Equal(4, furs.Length);
            // Each fur is compared with those before it, which covers each pair once; the first
            // has none to compare with.
            Assert.All(furs.Index(), fur => Assert.All(furs[..fur.Index], other => Assert.True(Vector4.Distance(fur.Item, other) > 0.35f)));
        }
    }

    [Fact]
    public void EveryMixHasAClipForEachEntry()
    {
        var dataset = new WumbleAnimationsDataset();
        AllClipsExist("wumble", dataset);
        Assert.All(dataset.AnimationsData, mix => Assert.NotEmpty(mix.AnimationsData));
        // Each mix type but None must have an entry in the dataset, or asking for it would find
        // nothing to play.
        Assert.Empty(Enum.GetValues<WumbleSpineAnimationsMixType>().Except(dataset.AnimationsData.Select(mix => mix.AnimationsMixType)).Except([WumbleSpineAnimationsMixType.None]));
    }

    [Fact]
    public void TheOthersHaveAClipForEachName()
    {
        AllClipsExist("blob", new WumbleBlobAnimationsDataset());
        AllClipsExist("blob-egg", new WumbleBlobEggAnimationsDataset());
        AllClipsExist("jumper", new JumperAnimalAnimationsDataset());
        AllClipsExist("universe", new UniverseAnimationsDataset());
        AllClipsExist("robot", new MagnetRobotAnimationsDataset());
        AllClipsExist("number", new TracingNumberAnimationsDataset());
    }

    /// <summary>
    /// Animals are matched with the jumper's skins by name, so the two must be spelled alike.
    /// </summary>
    [Fact]
    public void ThereIsAJumperForEachAnimalThatCanBeSpelled() =>
        Assert.Empty(Enum.GetNames<AnimalName>().Except(Figures.Get("jumper").Skins.Select(skin => skin.Name)));

    [Fact]
    public void AnAnimalKeepsItsLooksOnEveryPlatform()
    {
        var fox = Session.Scene.AddJumperAnimal("Fox", "Fox");
        var figure = fox.Skeleton.Figure;
        var head = figure.SlotIndex("head");
        var own = fox.Skeleton.Seen(head);
        fox.TrySetPlatformSkin("PlatformSpace");
        // The very same attachment must be seen: changing the platform may not touch the head.
        Assert.Same(own, fox.Skeleton.Seen(head));
        // The platform seen now must not come from the fox's own skin, which shows that the
        // platform skin took effect.
        Assert.DoesNotContain(figure.FindSkin("Fox")!.Entries, entry => entry.Attachment == fox.Skeleton.Seen(figure.SlotIndex("platform")));
    }

    [Fact]
    public void AnEggReturnsToWhatItDid()
    {
        var egg = Session.Scene.AddBlobEgg("Egg");
        Session.Step();
        // The loop that has to come back after both the reaction and the dragging clip, of which
        // the later replaces the earlier.
        egg.PlayRandomAnimation(WumbleBlobEggSpineAnimationsMixType.HappyMix, loop: true);
        egg.PlayRandomNegativeReaction();
        ((ISpineAnimationsPlayer)egg).PlayRandomDraggingAnimation();
        Assert.Equal("Click02", egg.AnimationState[0]!.Clip!.Name);
        Session.StepFor(3);
        Assert.Contains(egg.AnimationState[0]!.Clip!.Name, (string[])["Click01", "Click03"]);
    }

    /// <summary>
    /// Compares both ways: the clips named in the data must exist in the figure, and the names of
    /// the enum, None aside, must be used by some entry. A misspelt clip fails the first check, a
    /// forgotten name the second.
    /// </summary>
    private static void AllClipsExist<TMix, TName>(string figure, SpineAnimationsDataset<TMix, TName> data)
        where TMix : struct, Enum
        where TName : struct, Enum
    {
        var played = data.AnimationsData.SelectMany(mix => mix.AnimationsData).Select(entry => entry.AnimationReference!).ToList();
        Assert.Empty(played.Except(Figures.Get(figure).Clips.Select(clip => clip.Name)));
        Assert.Empty(Enum.GetNames<TName>().Except(played).Except(["None"]));
    }

    [Fact]
    public void AReactionIsFollowedByIdling()
    {
        var wumble = Add();
        wumble.PlayRandomNegativeReaction();
        Assert.StartsWith("Disapprove", Playing(wumble), StringComparison.Ordinal);
        // The reaction is over within three seconds, and idling starts without being asked for.
        Session.StepFor(3);
        Assert.StartsWith("IdleStandingMix", Playing(wumble), StringComparison.Ordinal);
    }

    [Fact]
    public void OnlyTheLatestAnimationCallsBackAndOnlyOnce()
    {
        var wumble = Add();
        var heard = new List<string>();
        wumble.PlayAnimation(WumbleSpineAnimationName.Wave01, loop: false, () => heard.Add("wave"));
        Session.StepFor(0.5f);
        // Replaces the wave after half a second, so its callback is lost. The run loops for three
        // rounds, yet calls back only after the first.
        var seconds = wumble.PlayAnimation(WumbleSpineAnimationName.RunLeft, loop: true, () => heard.Add("run"));
        Session.StepFor(seconds * 3);
        Assert.Equal(["run"], heard);

        heard.Clear();
        // The length returned is the time it really takes: at twice the speed, half the seconds.
        Assert.Equal(seconds / 2, wumble.PlayAnimationWithModifiedTimeScale(WumbleSpineAnimationName.RunLeft, false, 2, () => heard.Add("fast")));
        Session.StepFor(seconds / 2 + 0.05f);
        Assert.Equal(["fast"], heard);

        wumble.PlayAnimation(WumbleSpineAnimationName.Wave01, loop: false, () => heard.Add("hidden"));
        // Hiding the wumble drops the callback that is pending, and playing on a hidden one starts
        // nothing and returns 0.
        wumble.Node.Active = false;
        Assert.Equal(0, wumble.PlayAnimation(WumbleSpineAnimationName.Wave02, loop: false, () => heard.Add("never")));
        Session.StepFor(4);
        Assert.Equal(["fast"], heard);
    }

    [Fact]
    public void AOneShotReturnsToWhatWasLooped()
    {
        var wumble = Add();
        wumble.PlayRandomAnimation(WumbleSpineAnimationsMixType.RunRight, loop: true);
        // Plays once over the loop that was started before; returnToPrevious brings that one back,
        // where idling would otherwise follow.
        wumble.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.GoodChoice, returnToPrevious: true);
        Session.StepFor(3);
        Assert.Equal("RunRight", Playing(wumble));
    }

    /// <summary>
    /// Weights 0 and 0 count as 1 and 1, which gives one half. With -5 and 3 the negative one is
    /// taken as 0 and counts 1, the other counts 4, so the first gets 1 of 5, or 0.2.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 0.5)]
    [InlineData(-5, 3, 0.2)]
    public void WeightsCountOneMoreThanTheySay(int first, int second, double shareOfFirst)
    {
        SpineAnimationData<WumbleSpineAnimationName>[] entries = [new(WumbleSpineAnimationName.Wave01, "", Weight: first), new(WumbleSpineAnimationName.Wave02, "", Weight: second)];
        var picks = Enumerable.Range(0, 5000).Count(_ =>
            WumbleAnimationsDataset.GetRandomWeightedAnimation(entries, Session.Random).AnimationName == WumbleSpineAnimationName.Wave01);
        // Over 5000 picks the share strays by less than 0.01 as a rule, so 0.03 leaves room for
        // chance but not for a wrong weight.
        Assert.Equal(shareOfFirst, picks / 5000.0, 0.03);
    }

    [Fact]
    public void NoTwoWumblesWearTheSameUniqueSkin()
    {
        var wumbles = Enumerable.Range(0, 20).Select(_ => Add()).ToList();
        // The skin passed in is one to keep away from, as the check below shows: none of the
        // twenty may wear it.
        foreach (var wumble in wumbles)
            wumble.SetRandomUniqueSkin(WumbleSkins.MidnightFluff);
        var skins = wumbles.Select(wumble => wumble.SkinsSetter!.CurrentSkin).ToList();
        Assert.Equal(20, skins.Distinct().Count());
        Assert.DoesNotContain(WumbleSkins.MidnightFluff, skins);

        // Changing and leaving frees a skin, and only the own one.
        for (var i = 0; i < 100; i++)
            wumbles[0].SetRandomUniqueSkin();
        foreach (var wumble in wumbles)
            wumble.Node.Destroy();
        Session.Step();
        // The first twenty have left, so their skins can be given out again to the 39 newcomers,
        // who must all differ.
        var late = Enumerable.Range(0, 39).Select(_ => Add()).ToList();
        late.ForEach(wumble => wumble.SetRandomUniqueSkin());
        Assert.Equal(39, late.Select(wumble => wumble.SkinsSetter!.CurrentSkin).Distinct().Count());
        Assert.Empty(Errors);
    }

    [Fact]
    public void WhatAWumbleHoldsComesAndGoesWithoutChangingOthers()
    {
        // Both wear the same skin, so an attachment written into the shared skin would show up in
        // the other's hand.
        var (wumble, other) = (Add(WumbleSkins.FireFox), Add(WumbleSkins.FireFox));
        Sprite apple = Art.Foods.Apple, milk = Art.Foods.Milk;
        wumble.SetAttachments(WumbleAttachmentsGroupName.GroceryStoreFood, apple);
        wumble.HideEars();
        Assert.Same(apple, Held(wumble));
        Assert.Null(Held(other));

        // Putting on the skin again and changing what is held must leave only the last thing in
        // the hand, and removing it must leave nothing.
        wumble.SetSkin(WumbleSkins.FireFox);
        wumble.SetAttachments(WumbleAttachmentsGroupName.GroceryStoreFood, milk);
        wumble.SetAttachments(WumbleAttachmentsGroupName.GroceryStoreFood, apple);
        Assert.Same(apple, Held(wumble));
        wumble.RemoveAttachments(WumbleAttachmentsGroupName.GroceryStoreFood);
        Assert.Null(Held(wumble));
        Assert.Empty(Errors);

        // What is seen in the right hand's slot, or null if that is empty or holds another kind of
        // attachment.
        static Sprite? Held(WumbleWorldSpineController wumble) =>
            (wumble.Skeleton.Seen(wumble.Skeleton.Figure.SlotIndex("hand-right")) as PlaceAttachment)?.Sprite;
    }

    /// <summary>Ears whose swing somebody has changed go on by themselves; those of all others stay as the clips have them.</summary>
    [Fact]
    public void AnEarSwingsByItselfOnceItIsChanged()
    {
        Skeleton[] friends = [Add().SkeletonAnimation.Skeleton, Add().SkeletonAnimation.Skeleton];
        SpinePhysicsHelper.ChangePhysicsSettings(friends[0], "ear-left", -1, 0.5f, -1, -1, 60, -1);
        // A bone that the figure does not have must be passed over without an exception.
        SpinePhysicsHelper.ChangePhysicsSettings(friends[0], "nobody's", 1, 1, 1, 1, 1, 1);
        foreach (var friend in friends)
        {
            // Runs with each update of the pose, so the body is turned at once and stays turned.
            friend.Posed += skeleton => skeleton.FindBone("body")!.Angle = 20;
            friend.UpdatePose();
        }
        var (changed, other) = (friends[0].FindBone("ear-left")!, friends[1].FindBone("ear-left")!);
        // The changed ear lags behind the sudden turn, while the other keeps the angle its clip
        // gives it.
        Assert.True(changed.Angle < other.Angle - 5, "It stays behind when the body turns.");
        // Without further turning, the swing dies down and the ear comes to rest at its usual
        // angle.
        for (var i = 0; i < 600; i++)
            friends[0].UpdatePose();
        Assert.Equal(0, changed.Angle, 0.5f);
    }
}
