namespace Zudadezadar.Gameplay.Shared;

/// <summary>Named as the outline's shader names them.</summary>
public enum SpineOutlineSettingsType
{
    /// <summary>In virtual pixels.</summary>
    _OutlineWidth = 0,

    /// <summary>How much of the figure must be near for the whole line: the lower, the harder its edge.</summary>
    _ThresholdEnd = 1,
}

/// <summary>What becomes of an outline's line, and in how many seconds.</summary>
public sealed record SpineOutlineSettingChanger(SpineOutlineSettingsType SettingType, float SettingValue, float ChangeDuration = 0.25f)
{
    /// <summary>The line comes out of the figure.</summary>
    public static IReadOnlyList<SpineOutlineSettingChanger> Grow { get; } =
        [new(SpineOutlineSettingsType._OutlineWidth, OutlineShaderController.UsualWidth), new(SpineOutlineSettingsType._ThresholdEnd, SpineOutlineCreator.OutlineThreshold)];

    /// <summary>It goes back into it.</summary>
    public static IReadOnlyList<SpineOutlineSettingChanger> Shrink { get; } =
        [new(SpineOutlineSettingsType._OutlineWidth, SpineOutlineCreator.DisabledOutlineWidth), new(SpineOutlineSettingsType._ThresholdEnd, SpineOutlineCreator.DisabledOutlineThreshold)];

    public Tween Apply(Material material)
    {
        var name = SettingType.ToString();
        return Motion.Value(material.GetFloat(name), SettingValue, ChangeDuration, Ease.Linear, value => material.Set(name, value)).Play();
    }
}
