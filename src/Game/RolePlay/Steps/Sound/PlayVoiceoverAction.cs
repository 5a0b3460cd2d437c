namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets the narrator say something. The script goes on at once, unless it shall hear the end.</summary>
public sealed class PlayVoiceoverAction : ActionBase
{
    /// <summary>Of several recordings one is picked.</summary>
    public required IReadOnlyList<SoundClip> Lines { get; init; }

    /// <summary>A new line cuts off the one before: let those be heard out that matter.</summary>
    public bool WaitsForEnd { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        var line = Lines.Count > 0 ? Session.Random.Pick(Lines) : null;
        NarrationRequests.RequestNarration(line, forcePlay: true);
        if (WaitsForEnd && line != null)
            CompleteAfter(line.Length + 0.2f);
        else
            ActionCompleted();
    }

    public override void StopAction()
    {
        base.StopAction();
        NarrationRequests.StopCurrentNarration();
    }
}
