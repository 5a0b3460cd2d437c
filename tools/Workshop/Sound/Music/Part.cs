namespace Wumbles.Workshop.Sound.Music;

/// <summary>What one instrument plays in a score.</summary>
/// <param name="Instrument">Its General MIDI program, or none for drums.</param>
/// <param name="Level">How loud it is in the mix: 0 dB for a melody, less for what stands behind it.</param>
/// <param name="Pan">From 0, left, to 127, right.</param>
public sealed record Part(int? Instrument, double Level, int Pan, IReadOnlyList<Note> Notes);
