namespace Wumbles.Workshop.Sound.Voice;

/// <summary>Who says a line. All but the narrator are people of the role-play.</summary>
public enum Speaker
{
    Narrator,
    Chief,
    Granny,
    Child,
}
