namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Hair that stands up has no room below a hat.</summary>
public sealed class UnderHat : Component
{
    public required DecorationPlace Hat { get; init; }

    protected override void OnStep() => Get<HairLock>()!.Alpha = Hat.Piece == null ? 1 : 0;
}
