namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Says a line when something is found, and again only now and then: its sound is enough.</summary>
public sealed class TownNarrator
{
    private const int TouchesBetween = 5;

    private readonly Dictionary<string, Line> lines = [];

    /// <summary>How many different things the child has found.</summary>
    public int Found => lines.Count;

    /// <returns>False when there is no such line.</returns>
    public bool Tell(string line)
    {
        if (!lines.TryGetValue(line, out var found))
        {
            var voice = new VoiceoverFunctionality(ActivityName.Sandbox, line);
            if (!voice.IsRecorded)
                return false;
            lines[line] = found = new(voice);
        }
        if (found.TouchesLeft <= 0 && !NarratorPlayer.IsAnyoneSpeaking) // otherwise it is told at the next touch
        {
            found.Voice.Play();
            found.TouchesLeft = TouchesBetween;
        }
        found.TouchesLeft--;
        return true;
    }

    private sealed class Line(VoiceoverFunctionality voice)
    {
        public VoiceoverFunctionality Voice { get; } = voice;

        public int TouchesLeft { get; set; }
    }
}
