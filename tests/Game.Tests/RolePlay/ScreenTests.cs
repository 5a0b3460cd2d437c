namespace Wumbles.Game.Tests;

/// <summary>What lies over a place: messages, covers and buttons.</summary>
public sealed class ScreenTests : GameTest
{
    private readonly Node scene;

    public ScreenTests() => scene = Session.Scene;

    private Node Panel => Session.Find<MessagePanel>()!.Node;

    private bool IsSeen => Panel.Rect!.OnScreen.Y < (Session.Screen.Size.Y + Session.Screen.WindowSize.Y) / 2;

    [Theory]
    [InlineData(MessageDisplayMode.ForDefaultDuration, 2)]
    [InlineData(MessageDisplayMode.ForCustomDuration, 4)]
    [InlineData(MessageDisplayMode.Forever, 100)]
    public void AMessageStaysAsLongAsItShould(MessageDisplayMode mode, float seconds)
    {
        var show = scene.Add("Show").Add(new ShowMessageAction { MessageToShow = "Smile!", MessageDisplayMode = mode, CustomDisplayDuration = 4 });
        scene.Add("Hide").Add(new HideMessageAction { ActionStartFunctionality = new() { StartNextActionOnComplete = false } });
        Session.Step();
        Assert.False(IsSeen);
        show.ActionStartFunctionality.DisableNextActionStartOnComplete();
        show.StartAction();
        Assert.False(show.IsWorking);
        Session.StepFor(seconds - 0.1f);
        Assert.True(IsSeen);
        Assert.Equal("SMILE!", Panel.GetBelow<Label>()!.Text);
        Session.StepFor(1);
        Assert.Equal(mode == MessageDisplayMode.Forever, IsSeen);
        scene.GetBelow<HideMessageAction>()!.StartAction();
        Session.StepFor(1);
        Assert.False(IsSeen);
    }
}
