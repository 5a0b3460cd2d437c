using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The tin gets a little flour, then the bowl pours into it while a finger rests there.</summary>
internal static class Filling
{
    private const float Seconds = 3.5f;
    private const float AnswersEvery = 0.8f; // seconds
    private const float Rises = 0.2f; // from where one just sees it over the front

    private static readonly Vector3 bakersPlace = Props.At(560, 960);
    private static readonly Vector3 tinsPlace = Props.At(566, 772);
    private static readonly Vector3 standing = Props.At(978, 669); // the bowl's lip, about which it turns
    private static readonly Vector3 flourStands = Props.At(1700, 1000);
    private static readonly Vector3 flourFalls = Props.At(980, 379); // its lip is where the bowl's will be
    private static readonly Vector3 pouring = Props.At(752, 520); // over the tin, beside the eyes
    private static readonly float inTin = Props.At(0, 824).Y; // hidden by its front

    public static void Add(Bakery bakery)
    {
        var room = bakery.Shop.Add("Filling");
        room.Active = false;
        var tin = Tin.Add(room, bakery, tinsPlace, 1.1f, tinsPlace - bakersPlace, bakersPlace.X, bakery.Batter);
        var full = tin.Inside.Y;
        var dust = tin.Inside.Put(InBowlFlour, 960, 540, 0.72f, Bakery.Inside, new(290, 92)).Get<SpriteRenderer>()!;
        dust.Node.Index = 0;
        dust.Node.Position = new(0, Rises, 0);
        dust.Node.Scale = new(0.72f, 0.4f, 1);
        var (stream, snow) = bakery.HasCocoa
            ? (AddStream(StreamBatterCocoa, (Color.Hex("#B98266"), Color.Hex("#6B3B2C")), isLiquid: true), AddStream(StreamFlour, (Color.White, Color.Hex("#D5D9EE")), isLiquid: false))
            : (AddStream(StreamBatter, (Color.White, Color.Hex("#F3C878")), isLiquid: true), AddStream(StreamFlour, (Color.White, Color.Hex("#D5D9EE")), isLiquid: false));
        room.Put(TinFront, 566, 772, 1.1f, Bakery.Inside + 1, new(260, 50)).Scale = new(1.1f, 1.1f * Tin.Depth, 1); // the stream ends behind it
        room.PutShadow(Props.At(566, 992), 5, Bakery.Back);
        var dusted = 0f;
        var bowl = PouringBowl.Add(room, bakery.HasCocoa, standing, pouring, stream, Seconds);
        bowl.Container.OnPoured += _ => ShowTin();

        var flour = room.Add("Flour", flourStands);
        var bag = flour.Add("Bag");
        bag.Scale = new(0.8f);
        var (content, showLeft) = Container.AddDrawing(bag, FlourWindow, "level-fill", new(150, 368));
        flour.Add(new BoxCollider { Offset = new(0, 1.4f), Size = new(3, 3.4f) });
        flour.Add(new SpriteRendererOutlineCreator { Inlay = content });
        var vanishing = flour.Add(new ObjectDisappearAnimation { DisappearTime = 0.3f });
        var falling = flour.Add(new FlourController { InteractionDetector = flour.Add(new InteractionDetector()), RotateState = new() { Stream = snow }, FallPosition = flourFalls });
        var dusting = new DustAction { FlourController = falling };
        dusting.GotOn += share =>
        {
            dusted = share;
            showLeft(1 - share);
            ShowTin();
        };
        ShowTin();

        // Most reach for the bowl first: it rocks, and the flour says that it comes before, as long as the finger is there.
        var (answering, hopping, latestAnswer) = (default(Tween), default(Tween), 0.0);
        var early = room.Add("Too early", Props.At(1250, 810));
        early.Add(new BoxCollider { Size = new(5.6f, 3.8f) });
        var refused = early.Add(new InteractionDetector());
        refused.OnTouchDown += (_, _) => SayWhatComesFirst();
        refused.OnTouchMove += (_, _) =>
        {
            if (Time.Now >= latestAnswer + AnswersEvery)
                SayWhatComesFirst();
        };

        bakery.Script.AddMilestone("Filling")
            .Behind(bakery.Script.TransitionScreen, Enter)
            .Do("Dust", dusting)
            .Then(() => early.Active = false)
            .Wait(0.6f)
            .Then(vanishing.PlayAnimation)
            .Do("Fill", new PourFromSpineContainer { SpineDraggableObject = bowl.Container })
            .Then(bakery.Praise)
            .Tell("FillDone")
            .IfSkipped(Enter)
            .IfSkipped(() =>
            {
                bowl.Empty();
                flour.Active = early.Active = false;
                ShowTin();
            });

        void SayWhatComesFirst()
        {
            latestAnswer = Time.Now;
            bowl.Node.PunchPosition(new(0.08f, 0, 0), 0.5f, 8).Play(ref answering);
            if (!falling.IsOn)
                bag.HopTo(flour.ToWorld(Vector3.Zero), 0.5f, 0.35f, Ease.InOutSine).Play(ref hopping);
            bakery.Script.Remark("DustReminder");
        }

        Stream AddStream(DrawingName drawing, (Color, Color) colors, bool isLiquid) =>
            Stream.Add(room, drawing, colors, isLiquid, pouring + new Vector3(0, 0.1f, 0), () => inTin, Bakery.Inside + 1); // before the baker's arm

        void Enter()
        {
            bakery.Enter(bakery.Shop);
            bakery.Shop.Child("Mixing")!.Active = false;
            room.Active = true;
            bakery.Baker.Node.WorldPosition = bakersPlace;
            bakery.Baker.Node.Scale = new(1.16f);
        }

        void ShowTin()
        {
            var poured = bowl.Container.Progress;
            dust.Alpha = dusted * Math.Clamp(1 - poured * 4, 0, 1);
            tin.Cakes[0].Alpha = Math.Clamp(poured * 10 - 1, 0, 1); // not before the bowl has tipped
            tin.Inside.Y = full - Rises * (1 - poured);
        }
    }
}
