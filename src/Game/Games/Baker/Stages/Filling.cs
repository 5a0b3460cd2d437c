using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>The tin gets a little flour, then the bowl pours into it while a finger rests there.</summary>
internal static class Filling
{
    private const float DustSeconds = 5;
    private const float Seconds = 3.5f;
    private const float Rises = 0.2f; // from where one just sees it over the front
    private const float TipSeconds = 0.4f;

    private static readonly Vector3 bakersPlace = Props.At(560, 960);
    private static readonly Vector3 tinsPlace = Props.At(566, 772);
    private static readonly Vector3 standing = Props.At(978, 669); // the bowl's lip, about which it turns
    private static readonly Vector3 flourStands = Props.At(1700, 1000);
    private static readonly Vector3 flourFalls = Props.At(1056, 560);
    private static readonly Vector3 pouring = Props.At(752, 520); // over the tin, beside the eyes
    private static readonly float inTin = Props.At(0, 792).Y; // hidden by its front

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
        var underBowl = room.PutShadow(Props.At(1250, 960), 3.6f, Bakery.Back);
        var shadowSize = underBowl.Scale;

        var bowl = new GlassBowl(room, 0, 0, Bakery.Front, 0.86f, new(24, 72));
        var layer = bakery.HasCocoa ? bowl.AddLayer(GlassBatterCocoaTop, GlassBatterCocoaSide, 0.5f, 102) : bowl.AddLayer(GlassBatterTop, GlassBatterSide, 0.5f, 102);
        SpriteRenderer[] levels = [.. (bakery.HasCocoa ? new[] { GlassPour1Cocoa, GlassPour2Cocoa, GlassPour3Cocoa } : [GlassPour1, GlassPour2, GlassPour3]).Select(level => bowl.AddInside(level).Get<SpriteRenderer>()!)];
        bowl.Node.Add(new BoxCollider { Offset = new(3.2f, -1.6f), Size = new(6.6f, 4.4f) });
        bowl.Node.Add(new SpriteRendererOutlineCreator { IsGlass = true });

        var hold = new HoldAction { Place = bowl.Node.Add(new InteractionDetector()), Seconds = Seconds };
        AudioPlayerFunctionality sound = "Baker/Milk";
        var (tip, poured, dusted) = (0f, 0f, 0f);
        Tween tipping = default;
        hold.Changed += Pour;
        hold.GotOn += share =>
        {
            poured = share;
            Show();
        };

        var flour = room.Add("Flour", flourStands);
        var bag = flour.Add("Bag");
        bag.Scale = new(0.8f);
        var (content, showLeft) = Container.AddDrawing(bag, FlourWindow, "level-fill", new(150, 368));
        flour.Add(new BoxCollider { Offset = new(0, 1.4f), Size = new(3, 3.4f) });
        flour.Add(new SpriteRendererOutlineCreator { Inlay = content });
        var snowing = new HoldAction { Place = flour.Add(new InteractionDetector()), Seconds = DustSeconds, IsSwitch = true };
        AudioPlayerFunctionality snowSound = "Baker/Flour";
        Tween flying = default;
        snowing.Changed += Snow;
        snowing.GotOn += share =>
        {
            dusted = share;
            showLeft(1 - share);
            Show();
        };
        Show();

        // Most reach for the bowl first: it rocks, and the flour says that it comes before.
        Tween answering = default;
        var early = room.Add("Too early", Props.At(1250, 810));
        early.Add(new BoxCollider { Size = new(5.6f, 3.8f) });
        early.Add(new InteractionDetector()).OnTouchDown += (_, _) =>
        {
            bowl.Node.PunchAngles(new(0, 0, 3), 0.5f, 3).Play(ref answering);
            if (flour.Position == flourStands)
                flour.HopTo(flourStands, 0.5f, 0.35f, Ease.InOutSine).Play(ref flying);
            bakery.Script.Remark("DustReminder");
        };

        bakery.Script.AddMilestone("Filling")
            .Behind(bakery.Script.TransitionScreen, Enter)
            .Do("Dust", snowing)
            .Then(() => early.Active = false)
            .Wait(0.6f)
            .Then(() => flour.ScaleTo(0, 0.3f, Ease.InBack).Play(() => flour.Active = false))
            .Do("Fill", hold)
            .Then(bakery.Praise)
            .Tell("FillDone")
            .IfSkipped(Enter)
            .IfSkipped(() =>
            {
                (tip, poured) = (0, 1);
                flour.Active = early.Active = false;
                Show();
            });

        Stream AddStream(DrawingName drawing, (Color, Color) colors, bool isLiquid) =>
            Stream.Add(room, drawing, colors, isLiquid, pouring + new Vector3(0, 0.1f, 0), () => inTin);

        void Enter()
        {
            bakery.Enter(bakery.Shop);
            bakery.Shop.Child("Mixing")!.Active = false;
            room.Active = true;
            bakery.Baker.Node.WorldPosition = bakersPlace;
            bakery.Baker.Node.Scale = new(1.16f);
        }

        void Pour(bool isHeld)
        {
            Motion.Value(tip, isHeld ? 1 : 0, TipSeconds, Ease.InOutQuad, value =>
            {
                tip = value;
                Show();
            }, room).Play(ref tipping);
            stream.Run(isHeld);
            if (isHeld)
                sound.PlayLooped();
            else
                sound.Stop();
        }

        void Snow(bool isOn)
        {
            Motion.Together(flour.MoveTo(isOn ? flourFalls : flourStands, TipSeconds, Ease.InOutQuad), flour.TurnTo(isOn ? 100 : 0, TipSeconds, Ease.InOutQuad))
                .Play(ref flying, () => snow.Run(isOn));
            if (isOn)
            {
                snowSound.PlayLooped();
                return;
            }
            snow.Run(false);
            snowSound.Stop();
        }

        // The batter stays level, whichever way the bowl is turned.
        void Show()
        {
            bowl.Node.Position = Vector3.Lerp(standing, pouring, tip);
            underBowl.Scale = shadowSize * (1 - tip);
            bowl.Node.Angle = tip * (poured < 0.5f ? Maths.Lerp(34, 54, poured * 2) : Maths.Lerp(54, 78, poured * 2 - 1));
            layer.Leave(tip < 0.5f ? 1 - poured : 0);
            for (var i = 0; i < levels.Length; i++)
            {
                levels[i].Alpha = Math.Clamp(1.5f - MathF.Abs(poured * 2 - i) * 1.5f, 0, 1);
                levels[i].Node.Active = tip >= 0.5f && poured < 1;
            }
            dust.Alpha = dusted * Math.Clamp(1 - poured * 4, 0, 1);
            tin.Cakes[0].Alpha = Math.Clamp(poured * 10 - 1, 0, 1); // not before the bowl has tipped
            tin.Inside.Y = full - Rises * (1 - poured);
        }
    }
}
