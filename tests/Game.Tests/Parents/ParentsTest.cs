using System.Runtime.CompilerServices;
using Activities;
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Controllers;
using Utility;
using Wumbles.Engine.Testing;
using Wumbles.Shell;

namespace Wumbles.Game.Tests.Parents;

/// <summary>A parent in the menu, with fingers and a keyboard.</summary>
public abstract class ParentsTest : GameTest
{
    protected ParentalAreaManager Area => Session.Scene.GetBelow<ParentalAreaManager>()!;

    protected string Card => Session.Scene.GetBelow<ParentalAreaManager>()?.CurrentCard?.GetType().Name ?? "";

    /// <summary>What a window says, or nothing.</summary>
    protected string Message => Session.Scene.GetBelow<MessageWindow>() is { IsActiveAndEnabled: true } window ? window.MessageText.Text : "";

    protected void OpenMenu()
    {
        Start.Services(Session);
        SceneLoader.LoadScene(Scenes.MainMenu);
        Assert.True(Session.StepUntil(() => Session.SceneName == "MainMenu" && Session.Scene.IsAwake, 5));
        Session.StepFor(1);
    }

    protected void OpenArea()
    {
        Press("Parents");
        Session.StepFor(1);
        foreach (var digit in "1985")
            Press($"Key {digit}");
        WaitFor(() => Card == "ViewParentsAreaNavigation");
        Session.StepFor(1);
    }

    /// <summary>Taps the button of this name that can be reached.</summary>
    protected void Press(string name)
    {
        Node? Find() => Session.Scene.AllBelow<AnimatableButton>().Concat(Session.Kept.AllBelow<AnimatableButton>())
            .Select(button => button.Node).FirstOrDefault(node => node.Name == name && node.CanBeTouched());
        Assert.True(Session.StepUntil(() => Find() != null, 3), $"'{name}' can't be reached in {Session.SceneName}.");
        Tap(RobotTouch.OnScreen(Find()!));
        Session.StepFor(0.6f);
    }

    protected void Write(string field, string text)
    {
        Tap(RobotTouch.OnScreen(Session.Scene.AllBelow<TextField>().First(candidate => candidate.Node.Name == field && candidate.Node.CanBeTouched()).Node));
        Session.Input.Type(text);
        Session.StepFor(0.1f);
    }

    protected void WaitFor(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        Session.WaitFor(condition, $"{what}. The card was {Card}, the message '{Message}'.");
}
