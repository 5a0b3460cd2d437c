/*
 * Plays a cinematic and completes when the player calls Complete back. Meanwhile GotOn is passed
 * on as progress, and Chances offers the thing the player waits for, or nothing when Waits is
 * null. Completing and stopping both end the GotOn subscription.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Plays something to watch, to its end.</summary>
public sealed class CompleteCinematicAction : ChildsTurnAction
{
    public required CinematicPlayer CinematicPlayer { get; init; }

    public override IEnumerable<Chance> Chances => CinematicPlayer.Waits is { } thing ? [new(thing)] : [];

    public override void StartAction()
    {
        base.StartAction();
        CinematicPlayer.GotOn += NoteProgress;
        CinematicPlayer.PlayCinematicRequest(Complete);
    }

    public override void StopAction()
    {
        base.StopAction();
        CinematicPlayer.GotOn -= NoteProgress;
        CinematicPlayer.StopCinematic();
    }

    private void Complete()
    {
        CinematicPlayer.GotOn -= NoteProgress;
        ActionCompleted();
    }
}
