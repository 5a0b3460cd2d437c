/*
 * Builds the washing stage: a shampoo bottle that covers each front lock with a foam blob, then a
 * shower that rinses it off. Add lays out the tools, the foam and the targets first, because the
 * milestone scripted at the end refers to them. The foam dictionary ties both halves together:
 * soaping shows a lock's blob, and rinsing drops and hides the same one.
 */
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>A hat of foam, and then the shower.</summary>
internal static class Washing
{
    private static readonly DrawingName[] foams = [Wumbles.Art.Games.TeethCleaning.Foam1, Wumbles.Art.Games.TeethCleaning.Foam2, Wumbles.Art.Games.TeethCleaning.Foam3];

    public static void Add(Salon salon)
    {
        var (bottle, spout) = salon.AddTool(Shampoo, 290, 910, -5, new(40, 90), "Hairdresser/Spray");
        var water = salon.Room.Add("Water");
        water.Add("Drops", new(0, -2, 0)).Add(new SpriteRenderer { Sprite = Water, Order = Salon.Tool - 1 });
        var (shower, rose) = salon.AddTool(Shower, 110, 910, 14, new(140, 150), "Hairdresser/Shower", water);
        // Made hidden before either tool is used, so that both callbacks can look up their blob by
        // lock.
        Dictionary<HairLock, Node> foam = salon.FrontLocks.ToDictionary(static strand => strand, AddFoam);
        var soaping = salon.AddTargets(salon.FrontLocks, spout, strand =>
        {
            foam[strand].Active = true;
            foam[strand].Scale = Vector3.Zero;
            foam[strand].ScaleTo(0.62f, 0.35f, Ease.OutBack).Play();
        });
        var rinsing = salon.AddTargets(salon.FrontLocks, rose, strand =>
        {
            (strand.Pose, strand.IsWet) = (HairPose.WetStraight, true);
            var blob = foam[strand];
            Motion.Together(blob.MoveYTo(blob.Y - 1.5f, 0.5f, Ease.InQuad), blob.ScaleTo(0, 0.5f, Ease.InQuad)).Play(() => blob.Active = false);
        }, seconds: 0.25f);

        // The wait of 0.6 s outlasts the 0.5 s in which the last blob falls. Skipping ends in the
        // same wet, straight pose as playing it through, so later stages find the hair alike.
        salon.Script.AddMilestone("Washing")
            .Do("Wash", new UseToolAction { DraggableObjects = [bottle], ToolTargets = soaping })
            .Then(salon.Praise)
            .Do("Rinse", new UseToolAction { DraggableObjects = [shower], ToolTargets = rinsing, TargetCompletedParticles = [Effects.Pop] })
            .Wait(0.6f)
            .Then(() => salon.Pose(HairPose.WetStraight, isWet: true))
            .Tell("WashDone")
            .IfSkipped(() => salon.Pose(HairPose.WetStraight, isWet: true));

        Node AddFoam(HairLock strand)
        {
            var blob = salon.Head.Add("Foam", strand.Handle);
            blob.Add(new SpriteRenderer { Sprite = salon.Scene.Session.Random.Pick(foams), Order = Salon.OnHair });
            blob.Active = false;
            return blob;
        }
    }
}
