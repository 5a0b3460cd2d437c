using Activities;
using Audio;
using Zudadezadar.Gameplay.Shared;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Greets, and has an idea when a child hesitates: first what one can do here, then what there is to find.</summary>
public sealed class Guide : Component
{
    private readonly SharedTransitionScreenAction opening = new();
    private int ideas;

    public required Town Town { get; init; }

    protected override void OnCreated()
    {
        Node.Add("Opening").Add(opening).OnActionCompleted += _ => NarrationRequests.AnnounceActivity();
        Node.Add(new IdleHint { Show = ShowIdea });
    }

    protected override void OnStarted()
    {
        opening.StartAction();
        AudioController.TryPlaySoundOnObject(SoundClip.Find("sounds/Sandbox/Ambience"), Node, spatial: false, loop: true, fadeInTime: 1);
    }

    private void ShowIdea()
    {
        // After the two that explain, it goes on among the others.
        var idea = ideas < 2 ? ideas : 2 + Session.Random.Next(3);
        ideas++;
        switch (idea)
        {
            case 0:
                Say("Move");
                ShowPush();
                break;
            case 1:
                Say("Tray");
                ShowTray();
                break;
            case 2:
                Say("Reminder");
                ShowPlace();
                break;
            case 3:
                Say("Reminder-2");
                ShowPush();
                break;
            default:
                Say("Reminder-3");
                ShowTray();
                break;
        }
    }

    private static void Say(string line) => NarrationRequests.RequestNarration(SoundClip.Find($"voice/Activities/Sandbox/{line}"));

    private void ShowPush()
    {
        var middle = Town.Eye.Node.Position;
        HintHandManager.HintSwipe(middle + new Vector3(3, 0, 0), middle - new Vector3(3, 0, 0), 0.4f, 0.4f, onComplete: HintHandManager.HideAllHints);
    }

    private void ShowTray()
    {
        if (Town.Tray.SlotsInView.ToArray() is { Length: > 0 } slots)
        {
            var slot = Session.Random.Pick(slots).Node.WorldPosition;
            HintHandManager.HintSwipe(slot, Town.Eye.Node.Position, 0.5f, 0.5f, onComplete: HintHandManager.HideAllHints);
        }
        else
        {
            HintHandManager.HintTap(Town.Tray.Tab.WorldPosition, times: 3);
        }
    }

    private void ShowPlace()
    {
        var places = Town.Places.Where(place => Town.View.Grow(-2).Contains(place.Middle.XY())).ToArray();
        if (places.Length > 0)
            HintHandManager.HintTap(Session.Random.Pick(places).Middle, times: 3);
    }
}
