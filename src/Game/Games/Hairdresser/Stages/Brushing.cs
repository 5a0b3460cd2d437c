/*
 * Adds the brushing milestone: a brush is dragged over the front locks, and each lock its tip
 * treats takes the combed pose.
 */
using Zudadezadar.Gameplay.Shared;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>Lock by lock the nest comes apart.</summary>
internal static class Brushing
{
    public static void Add(Salon salon)
    {
        var (brush, tip) = salon.AddTool(Wumbles.Art.Games.Hairdresser.Brush, 456, 920, 26, new(160, 184), "Hairdresser/Brush");
        var locks = salon.AddTargets(salon.FrontLocks, tip, static strand => strand.Pose = HairPose.Combed);

        // Played or skipped, it ends in salon.Pose, so what follows finds the same pose.
        salon.Script.AddMilestone("Brushing")
            .Do("Brush", new UseToolAction { DraggableObjects = [brush], ToolTargets = locks, TargetCompletedParticles = [Utility.Effects.Sparkle] })
            .Then(() => salon.Pose(HairPose.Combed))
            .Then(salon.Praise)
            .Tell("BrushDone")
            .IfSkipped(() => salon.Pose(HairPose.Combed));
    }
}
