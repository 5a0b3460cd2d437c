using Activities;
using Utility;
using Zudadezadar.Gameplay.Shared;
using static Wumbles.Art.Games.Firefighter;

namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>The hose goes to the hydrant, and then the water to the flames.</summary>
internal static class BurningHouse
{
    private static readonly (float X, float Y, float Scale)[] fires = [(1330, 352, 0.98f), (1024, 634, 0.8f), (1616, 634, 1.1f), (1016, 872, 1.06f), (1616, 872, 0.9f)];

    public static void Add(Brigade brigade)
    {
        var place = brigade.AddPlace("House", BgHouse);
        place.Put(House, 960, 540, order: Brigade.Behind);
        place.Put(WindowWhole, 1320, 545, order: Brigade.Behind + 1);
        var flames = fires.Select(fire => Flame.Add(place, fire.X, fire.Y, fire.Scale, Brigade.Thing)).ToArray();
        place.Put(Hydrant, 0, 668, 1, Brigade.Figure - 1, Vector2.Zero);
        var hose = place.Put(Hose, 380, 540, order: Brigade.Figure - 1);
        hose.Active = false;
        var nozzle = place.Put(Nozzle, 640, 800, 1, Brigade.Tool, new(44, 47), -38);
        var jet = WaterJet.Add(place, Props.At(780, 690), Brigade.Tool - 1);

        var coupling = place.Put(HoseCoupling, 700, 960, 1.1f, Brigade.Tool, new(63, 52));
        coupling.Add(new BoxCollider { Size = new(2.4f, 2.2f) });
        coupling.Add(new ToolFeedback());
        var outlet = place.Add("Outlet", Props.At(178, 846));
        outlet.Add(new BoxCollider { Size = new(3, 3), CatchesTouches = false });
        var connect = coupling.Add(new DraggableToTargetObject { Target = outlet.Add(new DraggableTarget()) });

        var spray = new ClickOrSwipeAction { InteractionDetectors = [.. flames.Select(static flame => flame.Node.Add(new InteractionDetector()))] };
        spray.OnClickDetectorClicked += flame =>
        {
            jet.SprayAt(flame.Middle);
            flame.Get<Flame>()!.PutOut();
            brigade.Praise();
        };

        brigade.Script.AddMilestone("House")
            .Behind(brigade.Script.TransitionScreen, Arrive)
            .Then(new PlayAudioAction("Firefighter/Fire"))
            .Do("Hose", new DragToTargetAction { DraggableObjects = [connect], DraggedToTargetEffects = [Effects.Pop] })
            .Then(() => hose.Active = true)
            .Tell("HoseDone")
            .Tell("HouseIntroduction")
            .Do("HouseAim", spray)
            .Wait(1.2f)
            .Then(() => brigade.Hero.PlayReaction(NPCResponseType.Success))
            .Tell("HouseDone")
            .IfSkipped(Arrive)
            .IfSkipped(new ObjectsEnableSwitchAction { On = [hose], Off = [.. flames.Select(static flame => flame.Node)] });

        void Arrive() => brigade.Enter(place, Props.At(410, 1012), 1);
    }
}
