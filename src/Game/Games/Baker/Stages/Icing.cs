using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>A bare cake gets its coat.</summary>
internal static class Icing
{
    public static void Add(Bakery bakery)
    {
        var room = bakery.PartyTable;
        bakery.Served.Put(CakeStand, 960, 330, 0.98f, Bakery.Back, new(530, 62));
        bakery.Cake.Put(bakery.BareCake, 960, 540, 0.94f, pivot: new(450, 548));
        var icing = Session.Current.Random.Pick<DrawingName>([IcingThickRose, IcingThickLagoon, IcingThickPlum, IcingThickCream]);
        var coat = bakery.Cake.Put(icing, 960, 540, 0.94f, pivot: new(450, 548)).Add(new DrawingFunctionality { RequiredCompletionPercentage = 0.75f });

        var spatula = room.Put(Spatula, 1480, 620, order: Bakery.Tool, pivot: new(90, 100), angle: 24);
        spatula.Add(new BoxCollider { Offset = new(0, -1.2f), Size = new(2, 4.6f) });
        var rub = spatula.Add(new DrawingTool { DrawingController = room.Add("Icing").Add(new DrawingController { Brush = spatula, BrushRadius = 1.1f, DrawingFunctionalities = [coat] }) });
        spatula.Add(new ToolFeedback());
        spatula.Add(new DrawingAudioPlayer { DrawingController = rub.DrawingController, DrawingUpdatedAudio = "Baker/Dough" });

        bakery.Script.AddMilestone("Icing")
            .Behind(bakery.Script.TransitionScreen, () => bakery.Enter(room))
            .Do("Icing", new UseDrawingToolAction { DrawingTool = rub })
            .Then(new ObjectsEnableSwitchAction { Off = [spatula] })
            .Then(bakery.Praise)
            .Tell("IcingDone")
            .IfSkipped(() => bakery.Enter(room))
            .IfSkipped(coat.Complete)
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [spatula] });
    }
}
