using static Wumbles.Art.Games.Mechanic;

namespace Zudadezadar.Gameplay.Mechanic;

/// <summary>Under the mud were dents. A tap, and the hammer comes.</summary>
internal static class Dents
{
    /// <summary>On the car.</summary>
    private static readonly (float X, float Y, float Size)[] places = [(190, 420, 0.55f), (330, 392, 0.5f), (470, 430, 0.65f), (640, 425, 0.55f), (870, 388, 0.5f)];

    public static void Add(Garage garage)
    {
        var room = garage.Workshop;
        var car = garage.Vehicle;
        var spots = car.Body.Add("Dents");
        var locations = spots.Add(new ObjectsToHitLocations { HitLocations = [] });
        var hammer = room.Put(Hammer, 960, 540, 1, Garage.Tool, new(60, 300));
        hammer.Get<SpriteRenderer>()!.FlipX = true;
        AudioPlayerFunctionality plop = "Mechanic/Plop";
        var dents = places.Select(AddDent).ToArray();
        var game = room.Add("Game").Add(new HittingMinigameManager
        {
            TutorialObjectsToHit = dents,
            TimesToHit = dents.Length,
            Hammer = hammer.Add(new HammerController { Offset = new(2.37f, 0.63f, 0), HitSound = "Mechanic/Hammer" }),
        });

        garage.Script.AddMilestone("Dents")
            .Behind(garage.Script.TransitionScreen, garage.EnterWorkshop)
            .Do("Dents", new CompleteMinigameAction { MinigameManager = game })
            .Then(garage.Praise)
            .Tell("DentsDone")
            .IfSkipped(garage.EnterWorkshop)
            .IfSkipped(new AutocompleteMinigameAction { MinigameManager = game })
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [.. dents.Select(static dent => dent.Node)] });

        ObjectToHit AddDent((float X, float Y, float Size) place)
        {
            var spot = spots.Add("Spot", GrannysCar.OnBody(place.X, place.Y));
            var dent = spot.Put(Dent, 960, 540, place.Size, car.OnPaint);
            dent.Add(new CircleCollider { Size = 1.1f });
            return dent.Add(new ObjectToHit { Locations = locations, OwnLocation = spot, HitAnimation = () => PopOut(dent, place.Size) });
        }

        Motion PopOut(Node dent, float size)
        {
            plop.Play();
            return Motion.Sequence(dent.ScaleTo(size * 1.35f, 0.12f, Ease.OutQuad), dent.ScaleTo(0, 0.15f, Ease.InBack));
        }
    }
}
