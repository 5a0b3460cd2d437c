using System.Diagnostics.CodeAnalysis;

namespace Zudadezadar.Gameplay.Hairdresser;

/// <summary>Turns the bones of a strip as its rotators want it, one after the other.</summary>
public sealed class HairStripController(BonesHolder bonesHolder, params IHairStripRotator[] rotators)
{
    /// <summary>Off: the strip keeps its shape, whatever the head does.</summary>
    public bool IsWorking { get; private set; }

    public void StartRotation()
    {
        foreach (var rotator in rotators)
            rotator.Initialize(bonesHolder);
        IsWorking = true;
    }

    public void StopRotation() => IsWorking = false;

    public void Rotate()
    {
        if (!IsWorking)
            return;
        var bones = bonesHolder.Bones;
        bonesHolder.DefaultRotations.CopyTo(bones, 0);
        foreach (var rotator in rotators)
        {
            var angles = rotator.GetBonesAngles();
            for (var i = 0; i < bones.Length; i++)
                bones[i] += angles[i];
        }
    }

    public bool TryGetHairStripRotatorOfType<T>([NotNullWhen(true)] out T? rotator) where T : class, IHairStripRotator
    {
        foreach (var each in rotators)
        {
            if ((rotator = each as T) != null)
                return true;
        }
        ConsoleLogger.LogWarning($"A strip of hair has no {typeof(T).Name}, only {string.Join(", ", rotators.Select(static each => each.GetType().Name))}.");
        rotator = null;
        return false;
    }
}
