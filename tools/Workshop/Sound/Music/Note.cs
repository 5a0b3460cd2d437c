namespace Wumbles.Workshop.Sound.Music;

/// <param name="Start">In beats from the beginning.</param>
/// <param name="Length">In beats.</param>
/// <param name="Pitch">As MIDI counts it, or the key of a drum.</param>
/// <param name="Strength">From 1 to 127.</param>
public readonly record struct Note(double Start, double Length, int Pitch, int Strength);
