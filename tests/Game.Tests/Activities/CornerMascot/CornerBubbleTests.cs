/*
 * Steps a corner bubble through game time and checks how its slots and its question mark take
 * turns, and what it reports when given bad data. The constructor puts the bubble on a canvas,
 * wakes it and runs one step, and xunit does this anew for each test. Fill hands over numbered
 * slot data and has to come before anything is shown.
 */
namespace Wumbles.Game.Tests.Activities.CornerMascot;

public sealed class CornerBubbleTests : GameTest
{
    private readonly CornerBubble bubble;

    public CornerBubbleTests()
    {
        bubble = CornerBubble.Add(Session.Scene.AddCanvas("UI"), Vector2.Zero);
        bubble.Node.Wake();
        Session.Step();
    }

    private void Fill(int count) => bubble.UpdateSlotsData([.. Enumerable.Range(1, count).Select(i => new CornerBubbleSlotData($"{i}"))]);

    [Fact]
    public void SlotsAppearOneAfterTheOther()
    {
        Fill(3);
        var done = false;
        bubble.ShowAllSlots(fastReveal: false, () => done = true);
        // The first slot is there within the call itself, the second by 0.7 s and the third by
        // 1.35 s. The callback waits for the last slot to finish, between 2.5 and 2.7 s.
        Assert.Equal(1, bubble.ActiveSlotsCount);
        Session.StepFor(0.7f);
        Assert.Equal(2, bubble.ActiveSlotsCount);
        Session.StepFor(0.65f);
        Assert.Equal(3, bubble.ActiveSlotsCount);
        Session.StepFor(1.15f);
        Assert.False(done);
        Session.StepFor(0.2f);
        Assert.True(done);
    }

    [Fact]
    public void TheQuestionMarkShowsHiddenSlotsForAMoment()
    {
        Fill(2);
        bubble.ShowAllSlots();
        Session.StepFor(1);
        // The slots stay active and only shrink, so the test looks at their scale.
        bubble.HideSlotsAnimated(deactivateSlots: false, bubble.ShowQuestionMark);
        Session.StepFor(1);
        Assert.Equal(Vector3.Zero, bubble.Slots[0].Node.Scale);
        bubble.QuestionMark.Click();
        Session.StepFor(1);
        Assert.Equal(Vector3.One, bubble.Slots[0].Node.Scale);
        Assert.Equal(Vector3.Zero, bubble.QuestionMark.Node.Scale);
        Session.StepFor(1.5f);
        Assert.Equal(Vector3.Zero, bubble.Slots[0].Node.Scale);
        Assert.Equal(Vector3.One, bubble.QuestionMark.Node.Scale);
    }

    [Fact]
    public void WhatDoesNotFitIsReportedAndLeftOut()
    {
        Fill(9);
        // Nine entries with two ignored leave seven slots, so index 7 is the first one past the
        // end.
        bubble.SetCheckmark(7, true);
        bubble.UpdateSlotsData(null);
        Assert.Equal(
            [
                "Slots data count is greater than slots count. The last '2' data will be ignored!",
                "Failed to apply checkmark. Slot index '7' is out of range.",
                "Slots data is null. Hiding the bubble",
            ],
            Errors);
    }
}
