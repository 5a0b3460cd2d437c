/*
 * Adds the drying milestone: a dryer with a swaying gust of air is dragged over the front locks,
 * and each treated lock becomes styled and dry.
 */
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>A storm for wet hair.</summary>
internal static class Drying
{
    public static void Add(Salon salon)
    {
        var air = salon.Room.Add("Air");
        var gust = air.Add("Gust", new(-1.8f, 0, 0));
        gust.Add(new SpriteRenderer { Sprite = Air, Order = Salon.Tool - 1 });
        // Swings without end between x -1.8 and -2.4, so the air seems to blow.
        gust.MoveXTo(-2.4f, 0.2f, Ease.InOutSine).Loop(Cycle.Yoyo);
        var (dryer, nozzle) = salon.AddTool(Dryer, 1650, 905, -6, new(30, 190), "Hairdresser/Dryer", air);
        // Pose and wetness change together, so the tool doesn't leave a lock styled but wet.
        var locks = salon.AddTargets(salon.FrontLocks, nozzle, static strand => (strand.Pose, strand.IsWet) = (HairPose.Styled, false), seconds: 0.25f);

        salon.Script.AddMilestone("Drying")
            .Do("Dry", new UseToolAction { DraggableObjects = [dryer], ToolTargets = locks, TargetCompletedParticles = [Utility.Effects.Sparkle] })
            .Then(() => salon.Pose(HairPose.Styled))
            .Then(salon.Praise)
            .Tell("DryDone")
            .IfSkipped(() => salon.Pose(HairPose.Styled));
    }
}
