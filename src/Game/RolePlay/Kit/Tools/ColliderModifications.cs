/*
 * Pairs one kind of change with the colliders it is for, and makes the change only when Apply is
 * called. Being enabled and being a trigger are separate: changing one leaves the other as it was.
 */
namespace Zudadezadar.Gameplay.Shared;

public enum ModificationType
{
    None = 0,
    Enable = 1,
    Disable = 2,
    SetAsTrigger = 3,

    /// <summary>Solid.</summary>
    SetAsNonTrigger = 4,
}

/// <summary>A change that several colliders go through together.</summary>
public sealed record ColliderModifications(ModificationType ModificationType, params IReadOnlyList<Collider> CollidersToModify)
{
    public void Apply()
    {
        foreach (var collider in CollidersToModify)
        {
            // None matches no case, so the colliders stay as they are.
            switch (ModificationType)
            {
                // Both opposites share a branch, and the comparison gives the value: Disable sets
                // false.
                case ModificationType.Enable or ModificationType.Disable:
                    collider.IsEnabled = ModificationType == ModificationType.Enable;
                    break;
                case ModificationType.SetAsTrigger or ModificationType.SetAsNonTrigger:
                    collider.IsTrigger = ModificationType == ModificationType.SetAsTrigger;
                    break;
            }
        }
    }
}
