namespace Wumbles.Playground;

/// <summary>Taps, drags and the hand that shows them.</summary>
internal static class PlaceKitFingers
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
        var place = scene.Add("Fingers");
        place.Active = false;
        AddSearch(place, scene.GetBelow<Camera>()!, script);
        AddPuzzle(place, script);
    }

    /// <summary>One star among apples, which drop a seed. The second round begins anew.</summary>
    private static void AddSearch(Node place, Camera camera, RolePlayScript script)
    {
        var star = AddThing(Art.ItemStar, 960);
        var apples = new[] { 460f, 1460 }.Select(x => AddThing(Art.Foods.Apple, x)).ToArray();
        var milestone = script.AddMilestone("Search").Then(() => (place.Active, camera.Node.X) = (true, 0));
        for (var round = 0; round < 2; round++)
            milestone.Then(Search());
        milestone.Then(new ObjectsEnableSwitchAction { Off = [star.Node, .. apples.Select(static apple => apple.Node)] })
            .IfSkipped(new ObjectsEnableSwitchAction { On = [place], Off = [star.Node, .. apples.Select(static apple => apple.Node)] });

        ClickOnCorrectObjectAction Search() => new()
        {
            InteractionDetectors = [star],
            WrongInteractionDetectors = apples,
            ClickParticleEffects = [Effects.Stars],
            WrongObjectToSpawnOnWrongClick = [static scene => scene.Put(Art.ItemRocket, 960, 540, 0.3f, order: 9)],
        };

        InteractionDetector AddThing(DrawingName drawing, float x)
        {
            var thing = place.Put(drawing, x, 620, order: 6);
            thing.Add(new CircleCollider { Radius = 1.4f });
            return thing.Add(new InteractionDetector());
        }
    }

    /// <summary>The outline goes when the pear lies on it. The hand comes soon, and begins at the shelf on which the pear stands.</summary>
    private static void AddPuzzle(Node place, RolePlayScript script)
    {
        var outline = place.Put(Art.Ui.RoundLeaf, 1400, 620, 1.2f, order: 5);
        outline.Add(new CircleCollider { Radius = 1.4f, CatchesTouches = false });
        var shelf = place.Put(Art.Ui.RoundPlum, 520, 760, order: 5);
        var pear = place.Put(Art.Foods.Pear, 520, 620, order: 6);
        pear.Add(new CircleCollider { Radius = 1.4f });
        var thing = pear.Add(new DraggableToTargetObject { Target = outline.Add(new DraggableTarget()), DisableTargetAfterDragged = false });
        var drag = new DragToTargetAction { DraggableToTargetObjects = [thing] };
        script.AddMilestone("Puzzle")
            .Then(new DisableIfDraggedToTargetCompletedAction { ObjectsToDrag = [thing], ObjectsToDisable = [outline, shelf], CompleteActionOnStart = true })
            .Then(drag)
            .Wait(1)
            .Then(() => place.Active = false)
            .IfSkipped(() => place.Active = false);
        var hand = drag.Node.Add(new TutorialHandController { MainAction = drag, HandInterval = 2 });
        drag.Node.Add(new TutorialHandDragToTargetHelper { TutorialHandController = hand, CustomStartPosition = shelf });
    }
}
