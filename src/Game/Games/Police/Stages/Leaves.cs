using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>The wind has covered the road with leaves.</summary>
internal static class Leaves
{
    private const int Count = 24;

    private static readonly DrawingName[] kinds = [LeafBeechSunny, LeafBeechTangerine, LeafBeechTomato, LeafGinkgoLeaf, LeafGinkgoSunny, LeafMapleSunny, LeafMapleTangerine, LeafMapleTomato, LeafOakSunny, LeafOakTangerine, LeafOakTomato];

    public static void Add(Patrol patrol)
    {
        var park = patrol.AddPlace("Park", BgPark);
        park.Put(ParkRoad, 960, 540, order: Patrol.Behind);
        park.Put(Wheelbarrow, 1600, 830, order: Patrol.Behind + 1);
        var broom = park.Put(Broom, 1480, 420, 0.9f, Patrol.Tool, new(150, 660), 30);
        broom.Add(new BoxCollider { Offset = new(0, 2.6f), Size = new(2.4f, 7) });
        var bristles = broom.Add("Bristles", new(0, 0.3f, 0));
        var sweeping = bristles.Add(new BoxCollider { Size = new(3, 2), CatchesTouches = false });
        broom.Add(new ToolFeedback { AudioDuringDragging = "Police/Broom" });
        var sweep = broom.Add(new DraggableObject { Tip = bristles });
        var random = patrol.Scene.Session.Random;
        var leaves = Enumerable.Range(0, Count).Select(AddLeaf).ToArray();

        patrol.Script.AddMilestone("Leaves")
            .Behind(patrol.Script.TransitionScreen, Arrive)
            .Do("Leaves", new UseToolAction { DraggableObjects = [sweep], ToolTargets = leaves })
            .Then(patrol.Praise)
            .Tell("LeavesDone")
            .IfSkipped(Arrive)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [.. leaves.Select(static leaf => leaf.Node)] });

        void Arrive() => patrol.Enter(park, Props.At(352, 964), 0.98f);

        // The road comes nearer and wider from above to below, and so do the leaves.
        ToolTargetBase AddLeaf(int i)
        {
            var near = (i + 0.5f) / Count;
            var leaf = park.Put(random.Pick(kinds), 960 + 130 * near + random.Range(-0.9f, 0.9f) * (90 + 260 * near), 600 + 430 * near, 0.7f + 0.55f * near, Patrol.Thing, angle: random.Range(-70, 70));
            leaf.Add(new CircleCollider { Size = 0.7f, CatchesTouches = false });
            return leaf.Add(new DetectParticleToolTarget
            {
                ParticleCollisionDetector = leaf.Add(new ParticleCollisionDetector { Stream = sweeping, Seconds = 0.03f }),
                Hit = () => FlyOff(leaf),
            });
        }

        void FlyOff(Node leaf)
        {
            var way = new Vector3(random.Range(-4f, 4), random.Range(2f, 5), 0);
            Motion.Together(leaf.MoveTo(leaf.Position + way, 0.7f, Ease.OutSine), leaf.TurnTo(leaf.Angle + 300, 0.7f, Ease.Linear), leaf.ScaleTo(0, 0.7f, Ease.InQuad)).Play(() => leaf.Active = false);
        }
    }
}
