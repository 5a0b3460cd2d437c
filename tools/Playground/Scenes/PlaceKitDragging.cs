using Wumbles.Characters;

namespace Wumbles.Playground;

/// <summary>Things to carry, tools and outlines.</summary>
internal static class PlaceKitDragging
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
        var place = scene.Add("Orchard");
        place.Active = false;
        var basket = AddTarget(Art.Ui.RoundLeaf, 1600, 1.6f);
        DraggableToTargetObject[] fruit = [AddFruit(Art.Foods.Apple, 700), AddFruit(Art.Foods.Pear, 1000)];
        var net = place.Put(Art.Ui.RoundLagoon, 300, 400, 0.8f, order: 8);
        net.Add(new CircleCollider { Radius = 1.2f });
        net.Add(new DraggablesDraggingTool { ObjectsToDragToTarget = fruit, AllowMultipleObjectsDragging = true });
        var kite = place.Put(Art.ItemStar, 1000, 300, order: 6);
        kite.Add(new CircleCollider { Radius = 1 });
        kite.Add(new DraggableObject { ReturnToStartPosition = false });
        kite.Add(new DraggableMovementDirectionsBlocker { DirectionsToBlock = [(CameraBorder.Left, 3), (CameraBorder.Right, 3), (CameraBorder.Top, 0), (CameraBorder.Bottom, 1)] });
        kite.Add(new OnTouchObjectStateChanger { OnTouchDownDisableBehaviour = [kite.Add(new IdleRotateAnimation())], OnTouchUpEnableBehaviour = [kite.Get<IdleRotateAnimation>()!] });
        var friend = place.AddBlob("Friend", "Sky", Props.At(400, 960), height: 2, order: 5).Node;
        friend.Add(new CircleCollider { Offset = new(0, 1), Radius = 1.2f });
        friend.Add(new DraggableToTargetObjectSpineOutlineInteractions());
        friend.Add(new DraggedToTargetAudioPlayer { AudioPlayer = "role-play/PutDown" });
        var thing = friend.Add(new DraggableToTargetObject { Target = AddTarget(Art.Ui.RoundTomato, 1100, 1.2f) });

        script.AddMilestone("Dragging")
            .Then(() => place.Active = true)
            .Then(new DragToTargetAction { DraggableToTargetObjects = [.. fruit, thing] })
            .Wait(1)
            .Then(() => place.Active = false)
            .IfSkipped(() => place.Active = false);

        DraggableTarget AddTarget(DrawingName drawing, float x, float radius)
        {
            var target = place.Put(drawing, x, 860, order: 4);
            target.Add(new CircleCollider { Radius = radius, CatchesTouches = false });
            return target.Add(new DraggableTarget());
        }

        DraggableToTargetObject AddFruit(DrawingName drawing, float x)
        {
            var node = place.Put(drawing, x, 560, 0.8f, order: 6);
            node.Add(new CircleCollider { Radius = 1 });
            node.Add(new DraggingStartAnimator());
            return node.Add(new DraggableToTargetObject { Target = basket, DisableTargetAfterDragged = false });
        }
    }
}
