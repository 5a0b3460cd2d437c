/*
 * Runs a named number of a picture's material evenly from StartValue to EndValue, on a material
 * that belongs to this picture alone.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Changes a number of a picture's material, such as how full it is.</summary>
public sealed class AnimateSpriteMaterialValue : PlayerAnimationFunctionality
{
    public required SpriteRenderer TargetSprite { get; init; }

    public required string AnimatedValueName { get; init; }

    public required float StartValue { get; init; }

    public required float EndValue { get; init; }

    public float AnimationDuration { get; init; } = 1;

    protected override Motion MakeMotion()
    {
        // The shader is taken from the material already there, so a picture without one fails
        // here, before anything moves.
        var shader = TargetSprite.Material?.Shader ?? throw new InvalidOperationException($"{TargetSprite} has no material with a value '{AnimatedValueName}'. Give it one first.");
        var fillMaterial = TargetSprite.OwnMaterial(shader); // others may share it
        // Begins at StartValue whatever the material holds at that moment, so each play looks the
        // same.
        return Motion.Value(StartValue, EndValue, AnimationDuration, Ease.Linear, value => fillMaterial.Set(AnimatedValueName, value), TargetSprite);
    }
}
