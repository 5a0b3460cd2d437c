namespace Wumbles.Engine;

/// <summary>What was copied last. The window replaces both ways with those of the computer.</summary>
public sealed class Clipboard
{
    private string text = "";

    public Clipboard()
    {
        Read = () => text;
        Write = value => text = value;
    }

    public Func<string> Read { get; set; }

    public Action<string> Write { get; set; }
}
