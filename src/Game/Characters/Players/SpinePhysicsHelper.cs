using System.Globalization;

namespace Wumbles.Characters;

/// <summary>Changes how the loose parts of a figure swing.</summary>
public static class SpinePhysicsHelper
{
    /// <param name="mass">Goes into the constraint's inverse mass as it is. Here and in the others a negative value changes nothing.</param>
    public static void ChangePhysicsSettings(Skeleton skeleton, string constraintName, float mass, float damping, float gravity, float wind, float strength, float mix) =>
        skeleton.PhysicsConstraints.FirstOrDefault(constraint => constraint.Name == constraintName)?.Change(mass, damping, gravity, wind, strength, mix);

    public static void ChangeMultiplePhysicsSettings(Skeleton skeleton, IReadOnlyList<string> constraintNames, float mass, float damping, float gravity, float wind, float strength, float mix)
    {
        foreach (var name in constraintNames)
            ChangePhysicsSettings(skeleton, name, mass, damping, gravity, wind, strength, mix);
    }

    public static void FindAndLogPhysicsConstrains(Skeleton skeleton)
    {
        Log.Info($"Physics constraints: {skeleton.PhysicsConstraints.Count}");
        foreach (var constraint in skeleton.PhysicsConstraints)
        {
            Log.Info(string.Create(CultureInfo.InvariantCulture, $"Constraint: {constraint.Name}\n MassInverse: {constraint.MassInverse}\n Damping: {constraint.Damping}\n Gravity: {constraint.Gravity}\n Wind: {constraint.Wind}\n Strength: {constraint.Strength}\n Mix: {constraint.Mix}\n"));
        }
    }
}
