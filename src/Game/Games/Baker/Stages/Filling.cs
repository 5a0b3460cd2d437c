using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The bowl pours into the tin while a finger rests on it.</summary>
internal static class Filling
{
    private const float Tipped = 62;
    private const float Seconds = 3.5f;
    private const float Rises = 0.7f;

    public static void Add(Bakery bakery)
    {
        var room = bakery.Shop.Add("Filling");
        room.Active = false;
        room.Put(TinBack, 780, 812, 1.2f, Bakery.Inside, new(260, 50));
        var batter = AddDough(room, Cake1Raw, 780, 916, 1.2f, Bakery.Inside + 1, new(230, 186));
        var empty = batter.Y;
        room.Put(TinFront, 780, 812, 1.2f, Bakery.Inside + 2, new(260, 50));

        // It turns about the lip over which it pours.
        var lip = new Vector2(24, 70);
        var bowl = room.Add("Bowl", Props.At(1000, 572));
        bowl.Put(BowlBack, 960, 540, 0.74f, Bakery.Front + 1, lip);
        var rest = AddDough(bowl, Cake1Raw, 1195, 550, 0.96f, Bakery.Front + 1, new(230, 186));
        bowl.Put(BowlFront, 960, 540, 0.74f, Bakery.Front + 1, lip);
        bowl.Add(new BoxCollider { Offset = new(2.4f, -1), Size = new(5.6f, 4.4f) });
        var stream = AddDough(room, StreamBatter, 996, 576, 1, Bakery.Inside + 1, new(68, 0));
        stream.Scale = new(1, 0.7f, 1);
        stream.Active = false;

        var hold = new HoldAction { Place = bowl.Add(new InteractionDetector()), Seconds = Seconds };
        AudioPlayerFunctionality sound = "Baker/Milk";
        Tween tipping = default;
        hold.Changed += Pour;
        hold.GotOn += share =>
        {
            batter.Y = empty + Rises * share;
            rest.Scale = new(0.96f * (1 - 0.7f * share));
        };

        bakery.Script.AddMilestone("Filling")
            .Behind(bakery.Script.TransitionScreen, Enter)
            .Do("Fill", hold)
            .Then(bakery.Praise)
            .Tell("FillDone")
            .IfSkipped(Enter)
            .IfSkipped(() => batter.Y = empty + Rises);

        Node AddDough(Node parent, DrawingName drawing, float x, float y, float scale, int order, Vector2 pivot)
        {
            var dough = parent.Put(drawing, x, y, scale, order, pivot);
            dough.Get<SpriteRenderer>()!.Color = bakery.DoughTint;
            return dough;
        }

        void Enter()
        {
            bakery.Enter(bakery.Shop);
            bakery.Shop.Child("Mixing")!.Active = false;
            room.Active = true;
            bakery.Baker.Node.WorldPosition = Props.At(1600, 930);
        }

        void Pour(bool isHeld)
        {
            bowl.TurnTo(isHeld ? Tipped : 0, 0.35f, Ease.InOutSine).Play(ref tipping);
            stream.Active = isHeld;
            if (isHeld)
                sound.PlayLooped();
            else
                sound.Stop();
        }
    }
}
