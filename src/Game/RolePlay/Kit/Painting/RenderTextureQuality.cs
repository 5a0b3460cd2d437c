namespace Zudadezadar.Gameplay.Shared;

/// <summary>How finely a picture is painted: points a side.</summary>
public enum RenderTextureQuality
{
    Medium = 128,
    High = 300,
}
