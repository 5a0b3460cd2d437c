namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Says a line when something is found, and again only now and then: its sound is enough.</summary>
public sealed class TownNarrator
{
    private const int TouchesBetween = 5;

    private readonly Dictionary<string, int> touchesLeft = [];

    /// <summary>How many different things the child has found.</summary>
    public int Found => touchesLeft.Count;

    /// <returns>False when there is no such line.</returns>
    public bool Tell(string line)
    {
        var ways = BaseNarratorData.Recorded(ActivityName.Sandbox, line);
        if (ways.Count == 0)
            return false;
        var left = touchesLeft.GetValueOrDefault(line);
        if (left <= 0 && !NarratorPlayer.IsAnyoneSpeaking) // otherwise it is told at the next touch
        {
            NarrationRequests.RequestNarration(Session.Current.Random.Pick(ways));
            left = TouchesBetween;
        }
        touchesLeft[line] = left - 1;
        return true;
    }
}
