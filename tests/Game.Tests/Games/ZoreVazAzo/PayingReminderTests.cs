using Activities.ZoreVazAzo;

namespace Wumbles.Game.Tests.Games.ZoreVazAzo;

public sealed class PayingReminderTests() : ActivityTest<ItemCheckoutActivityManager>(ActivityName.ZoreVazAzo)
{
    [Fact]
    public void WhoHasTypedTheWholeCodeIsNotAskedForAnotherKey()
    {
        Open(1);
        PlayUntil("the whole code", () => Session.Find<CardReader>() is { NextButton.ButtonType: CardReaderButtonType.Submit });
        Session.StepFor(3);

        List<string> said = [];
        NarrationRequests.OnNarrationRequest += (line, _, _) => said.Add(line!.Name);
        Session.StepFor(80);
        Assert.Equal("voice/Activities/ZoreVazAzo/SubmitReminder", Assert.Single(said.Distinct()));
    }
}
