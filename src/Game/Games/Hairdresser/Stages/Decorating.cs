/*
 * Adds the decorating milestone: eight pieces lie in a box that shows only during this step, and
 * two of them must be dragged to the head. Each has its own target there. Placed pieces become
 * children of the head, since those left in the box vanish with it.
 */
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>Something pretty for the hair: two pieces find a place there.</summary>
internal static class Decorating
{
    private const int Enough = 2;

    /// <summary>Each with the spot on the guest's sheet where it sits best.</summary>
    private static readonly (DrawingName Drawing, Vector2 Spot)[] pieces =
        [(DecoBowTomato, new(372, 140)), (DecoFlower, new(140, 150)), (DecoHeart, new(330, 90)), (DecoButterfly, new(190, 90)), (DecoBowLagoon, new(110, 220)), (DecoBowPlum, new(400, 220)), (DecoCrown, new(256, 40)), (DecoPartyHat, new(256, 20))];

    public static void Add(Salon salon)
    {
        var box = salon.Room.Add("Decorations");
        box.Active = false;
        DraggableToTargetObject[] things = [.. pieces.Select(AddPiece)];

        salon.Script.AddMilestone("Decorating")
            .Then(() => box.Active = true)
            .Do("Decorate", new DragToTargetAction { DraggableObjects = things, Enough = Enough, ParentAfterDrag = salon.Head, DraggedToTargetEffects = [Effects.Stars] })
            .Then(() => box.Active = false)
            .Then(salon.Praise)
            .IfSkipped(() =>
            {
                // Fills up only what is missing: with one piece placed, Take(2 - 1) adds the first
                // unplaced one; with two or more, Take gets zero or less and yields nothing.
                foreach (var thing in things.Where(static thing => !thing.IsDraggedToTarget).Take(Enough - things.Count(static thing => thing.IsDraggedToTarget)))
                {
                    // The parent changes first, so that the world position set next is the one
                    // that stays.
                    thing.Node.SetParent(salon.Head);
                    thing.Node.WorldPosition = thing.Target.Node.WorldPosition;
                }
                box.Active = false;
            });

        DraggableToTargetObject AddPiece((DrawingName Drawing, Vector2 Spot) piece, int i)
        {
            var thing = box.Put(piece.Drawing, 1435 + 134 * (i % 4), i < 4 ? 862 : 984, 0.5f, Salon.Tool);
            thing.Add(new CircleCollider { Size = 1.2f });
            thing.Add(new InteractionOutline());
            // Sheet pixels become head units, 100 to one, with y turned upwards: (372, 140) gives
            // (3.72, -1.4).
            var spot = salon.Head.Add("Spot", new(piece.Spot.X / 100, -piece.Spot.Y / 100, 0));
            // Divides the head's scale out: on a head of scale 0.5 the spot gets 1.6, which comes
            // to 0.8 again.
            spot.Scale = new(0.8f / salon.Head.Scale.X);
            spot.Add(new BoxCollider { Size = new(7, 6), CatchesTouches = false });
            return thing.Add(new DraggableToTargetObject { Target = spot.Add(new DraggableTarget()), ScaleToTarget = false });
        }
    }
}
