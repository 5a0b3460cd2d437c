using Zudadezadar.Gameplay.Shared.HittingMinigame;

namespace Wumbles.Playground;

/// <summary>Things that come out to be hit.</summary>
internal static class PlaceKitHammering
{
    public static void Add(Node scene, RolePlayScript script)
    {
        var table = scene.Add("Table");
        // Beside the bowls, whose pear would lie above what comes out.
        Node[] places = [.. new[] { 250f, 600, 950, 1300 }.Select(x => table.Add("Place", Props.At(x, 800)))];
        var locations = table.Add("Places").Add(new ObjectsToHitLocations { HitLocations = places });
        var hammer = table.Put(Art.ItemToothbrush, 960, 540, order: 20, pivot: new(128, 240));
        hammer.Add(new HammerAnimator { Offset = new(1.5f, -1, 0) });
        hammer.Add(new HammerHitParticles { Flash = table.Put(Art.Games.Mechanic.HitFlash, 960, 540, order: 4) });
        var game = table.Add("Game").Add(new HittingMinigameManager
        {
            Hammer = hammer.Add(new HammerController()),
            TutorialObjectsToHit = [AddThing(Art.Foods.Apple, null)],
            ObjectsToHit = [AddThing(Art.Foods.Lemon, (1.5f, 3)), AddThing(Art.Foods.Pear, (1.5f, 3))],
        });
        HittingProgressBarInfoProvider.Add(scene, game, Art.ItemStar);
        script.AddMilestone("Hitting").Then(new CompleteMinigameAction { MinigameManager = game }).IfSkipped(new AutocompleteMinigameAction { MinigameManager = game });

        ObjectToHit AddThing(DrawingName drawing, Span? seconds)
        {
            var thing = table.Put(drawing, 960, 800, order: 5);
            thing.Add(new CircleCollider { Radius = 1.2f });
            return thing.Add(new ObjectToHit { Locations = locations, OnScreenSeconds = seconds });
        }
    }
}
