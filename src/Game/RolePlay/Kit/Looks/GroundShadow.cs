namespace Zudadezadar.Gameplay.Shared;

/// <summary>A soft shadow on the ground. See <see cref="DraggableShadowAlphaChanger"/> for who leaves it.</summary>
public sealed class GroundShadow : SpriteRenderer
{
    /// <summary>How dark it is on the ground.</summary>
    public float Strength { get; private set; }

    protected override void OnCreated() => Strength = Alpha;
}
