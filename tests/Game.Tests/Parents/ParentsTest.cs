/*
 * Gives tests of the parents' menu their hands: a button is looked up by its node name, tapped
 * where it lies on the screen, and the session is then stepped so that the answer can arrive.
 * OpenMenu loads the menu, and OpenArea goes on from there by pressing "Parents" and typing the
 * digits of the gate. Press rests on Place, which waits until the button can be touched, so
 * callers need no waits of their own for a late button.
 */
using System.Runtime.CompilerServices;
using MVC_PortraitNavigation.Base;
using MVC_PortraitNavigation.ParentalArea.Controllers;

namespace Wumbles.Game.Tests.Parents;

/// <summary>A parent in the menu, with fingers and a keyboard.</summary>
public abstract class ParentsTest : GameTest
{
    protected ParentalAreaManager Area => Session.Scene.GetBelow<ParentalAreaManager>()!;

    /// <summary>
    /// Empty while there is no area or no card, so it can be polled in a condition during loading.
    /// </summary>
    protected string Card => Session.Scene.GetBelow<ParentalAreaManager>()?.CurrentCard?.GetType().Name ?? "";

    /// <summary>What a window says, or nothing.</summary>
    protected string Message => Session.Scene.GetBelow<MessageWindow>() is { IsActiveAndEnabled: true } window ? window.MessageText.Text : "";

    /// <summary>Pulls the window into another shape.</summary>
    protected void PullWindow(bool upright)
    {
        // As the real one does: it tells its room anew when the screen has turned.
        Session.Screen.Margin = upright == Session.Screen.IsPortrait ? default : upright ? new(0, 1166.67f) : new(1166.67f, 0);
        // The margin has to last for a step of its own, as setting it back at once would leave no
        // change to notice. If the screen has the wanted shape already, it was default all along.
        Session.Step();
        Session.Screen.Margin = default;
        Session.StepFor(0.1f);
    }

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
        PassGate();
        WaitFor(() => Card == "ViewParentsAreaNavigation");
        Session.StepFor(1);
    }

    protected void PassGate()
    {
        Session.StepFor(1);
        foreach (var digit in "1985")
            Press($"Key {digit}");
    }

    /// <summary>Taps the button of this name that can be reached.</summary>
    protected void Press(string name)
    {
        Tap(Place(name));
        Session.StepFor(0.6f);
    }

    protected Vector2 Place(string name)
    {
        // The search runs anew at each try, because the button may appear or become reachable only
        // later. The scene comes before what is kept beyond it.
        Node? Find() => Session.Scene.AllBelow<AnimatableButton>().Concat(Session.Kept.AllBelow<AnimatableButton>())
            .Select(button => button.Node).FirstOrDefault(node => node.Name == name && node.CanBeTouched());
        Assert.True(Session.StepUntil(() => Find() != null, 3), $"'{name}' can't be reached in {Session.SceneName}.");
        return RobotTouch.OnScreen(Find()!);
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
