namespace Activities.NumbersParty;

/// <param name="FillThreshold">The filled share above which it joins in.</param>
public readonly record struct FillSound(float FillThreshold, SoundClip? FillClip);
