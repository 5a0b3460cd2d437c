namespace Wumbles.Shell.Logo;

/// <param name="Key">The screen's width divided by its height.</param>
/// <param name="Value">The logo's size there.</param>
public readonly record struct KVP(float Key, float Value);

/// <summary>Shows the logo in the size of the nearest known screen shape.</summary>
public sealed class OrientationFix : Component
{
    public required Node Owl { get; init; }

    public required IReadOnlyList<KVP> AspectRatioValues { get; init; }

    protected override void OnStarted()
    {
        var scale = AspectRatioValues.OrderBy(entry => MathF.Abs(entry.Key - Session.Screen.Aspect)).FirstOrDefault().Value;
        Owl.Scale = new(scale, scale, Owl.Scale.Z);
    }
}
