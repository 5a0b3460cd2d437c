namespace Utility;

/// <summary>What the wind does to a thing.</summary>
/// <param name="Active">Whether these values are for wind or for calm.</param>
/// <param name="MaskFromBottom">What stands on the ground stays still there.</param>
public sealed record WindSettings(bool Active = true, float WindIntensity = 0, float WindScale = 0, float WindSpeed = 0, float YMaskInfluence = 0, bool MaskFromBottom = false);

/// <summary>Lets the wind blow in a renderer's material, or makes it calm.</summary>
public sealed class WindController : Component
{
    private Routine? waiting;
    private Material? still;
    private Material? wind;

    public Renderer? TargetRenderer { get; init; }

    public IReadOnlyList<WindSettings> WindSettings { get; init; } = [];

    public float WindActivationDelay { get; init; }

    public void SetWindSettings(bool active, bool skipDelay = false)
    {
        var settings = WindSettings.FirstOrDefault(settings => settings.Active == active);
        if (settings == null)
        {
            Log.Warning($"WindController on '{Node.Name}' has no WindSettings for active = {active}. Using default settings.");
            settings = new(active);
        }
        waiting?.Stop(); // calm asked for meanwhile must not be blown away later
        if (active && !skipDelay && WindActivationDelay > 0)
            waiting = Run(ApplyLater(settings));
        else
            Apply(settings);
    }

    private IEnumerator<Wait?> ApplyLater(WindSettings settings)
    {
        yield return Wait.Seconds(WindActivationDelay);
        Apply(settings);
    }

    private void Apply(WindSettings settings)
    {
        if (!TargetRenderer.Exists())
            return;
        if (wind == null)
            (still, wind) = (TargetRenderer.Material, TargetRenderer.OwnMaterial("Wind"));
        wind.Set("_WindIntensity", settings.WindIntensity);
        wind.Set("_WindScale", settings.WindScale);
        wind.Set("_WindSpeed", settings.WindSpeed);
        wind.Set("_YMaskInfluence", settings.YMaskInfluence);
        wind.Set("_MaskFromBottom", settings.MaskFromBottom ? 1 : 0);
        TargetRenderer.Material = settings.WindIntensity == 0 ? still : wind; // the shader would have it painted anew all the time
    }
}
