using static Wumbles.Art.Games.Veterinarian;

namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>The nails have grown too long. The clipper cuts the one on which it rests.</summary>
internal static class Nails
{
    private static readonly Vector2[] onPaw = [new(70, 428), new(168, 452), new(268, 452), new(366, 428)];

    public static void Add(Clinic clinic)
    {
        var room = clinic.Table.Add("Nails");
        room.Active = false;
        room.Put(Cushion, 960, 890, 1.08f, Clinic.Seat, new(480, 128));
        var paws = new[] { (X: 830f, Angle: 11f), (1090, -11) }.Select(place => room.Put(PawDog, place.X, 600, 0.84f, Clinic.OnFur, new(218, 60), place.Angle)).ToArray();
        Nail[] nails = [.. from paw in paws from spot in onPaw select AddNail(paw, spot)];

        var clipper = room.Add("Clipper", Props.At(1460, 930));
        var (lower, upper) = (AddBlade(ClipperLower), AddBlade(ClipperUpper));
        clipper.Add(new BoxCollider { Offset = new(1.2f, 0), Size = new(5.6f, 2.6f) });
        var point = clipper.Add("Cutting point", new(-1.6f, 0, 0));
        var tool = clipper.Add(new DraggableObject { Tip = clipper.Add("Tip", point.Position) });
        clipper.Add(new ToolFeedback { Lean = 0.3f });
        var cutter = clipper.Add(new NailsCutter { CuttingPoint = point, NailsToCut = nails, Clipper = tool });
        clipper.Add(new ScissorsAnimator { Scissors = tool, Cutter = cutter, FirstPart = upper, SecondPart = lower, OpenAngle = 20 });

        clinic.Script.AddMilestone("Nails")
            .Behind(clinic.Script.TransitionScreen, ShowPaws)
            .Do("Nails", new UseToolAction { DraggableObjects = [tool], ToolTargets = nails, TargetCompletedAudio = "Veterinarian/Clipper", TargetCompletedParticles = [Effects.Sparkle] })
            .Then(clinic.Praise)
            .Tell("NailsDone")
            .Then(new ObjectsEnableSwitchAction { Off = [room] })
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [room] });

        void ShowPaws()
        {
            clinic.SitOnTheTable(Props.At(960, 860), 1.46f);
            room.Active = true;
            foreach (var paw in paws)
                paw.Get<SpriteRenderer>()!.Sprite = ((Sprite)clinic.Chosen!.Paw) with { Pivot = paw.Get<SpriteRenderer>()!.Sprite!.Pivot };
        }

        Node AddBlade(DrawingName drawing)
        {
            var sprite = (Sprite)drawing;
            var blade = clipper.Add("Blade");
            blade.Add(new SpriteRenderer { Sprite = sprite with { Pivot = new(200 / sprite.Size.X, 1 - 122 / sprite.Size.Y) }, Order = Clinic.Tool });
            return blade;
        }
    }

    private static Nail AddNail(Node paw, Vector2 spot)
    {
        var nail = paw.Add("Nail", new((spot.X - 218) / 100, (60 - spot.Y) / 100, 0));
        nail.Add(new SpriteRenderer { Sprite = OnJoint(NailRoot), Order = Clinic.Front });
        nail.Add(new CircleCollider { Size = 0.4f, CatchesTouches = false });
        var tip = nail.Add("Tip");
        tip.Add(new SpriteRenderer { Sprite = OnJoint(NailTip), Order = Clinic.Front });
        return nail.Add(new Nail { NailFallingAnimation = tip.Add(new NailFallingAnimation()) });

        static Sprite OnJoint(Sprite sprite) => sprite with { Pivot = new(40 / sprite.Size.X, 1 - 40 / sprite.Size.Y) };
    }
}
