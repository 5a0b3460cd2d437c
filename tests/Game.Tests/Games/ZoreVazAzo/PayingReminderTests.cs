using Activities.ZoreVazAzo;

namespace Wumbles.Game.Tests.Games.ZoreVazAzo;

public sealed class PayingReminderTests() : ActivityTest<ItemCheckoutActivityManager>(ActivityName.ZoreVazAzo)
{
    [Fact]
    public void WhoHasTypedTheWholeCodeIsNotAskedForAnotherKey()
    {
        Open(1);
        PlayUntil("the whole code", () => Session.Find<CardReader>() is { NextButton.ButtonType: CardReaderButtonType.Submit });
        Assert.Equal("SubmitReminder", Reminder());
    }

    [Fact]
    public void WhoHasPressedAWrongKeyIsAskedToWipeItAway()
    {
        Open(1);
        PlayUntil("the keys", () => Session.Find<CardReader>() is { NextButton: not null });
        var reader = Session.Find<CardReader>()!;
        Tap(RobotTouch.OnScreen(reader.Buttons.First(key => key != reader.NextButton).Node));
        Assert.Equal("Negative-3", Reminder());
    }

    /// <summary>The only thing that is said to a child who does nothing more.</summary>
    private string Reminder()
    {
        Session.StepFor(3);
        List<string> said = [];
        NarrationRequests.OnNarrationRequest += (line, _, _) => said.Add(line!.Name);
        Session.StepFor(80);
        return Path.GetFileName(Assert.Single(said.Distinct()));
    }
}
