using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Friends come, and a photo is taken. The candles are blown out, everybody gets a share, and the photo remains.</summary>
internal static class Party
{
    private static readonly WumbleSkins[] friends = [WumbleSkins.SakuraFluff, WumbleSkins.BubbleFluff, WumbleSkins.CloverFluff, WumbleSkins.StarlightFluff, WumbleSkins.SunnyBear, WumbleSkins.BowFluff, WumbleSkins.FlowerFluff];

    /// <summary>Where they sit, where they come together around the empty plate, and their order.</summary>
    private static readonly (float X, float AtPlate, int Order)[] seats = [(1400, 1150, -2), (525, 770, -3), (1680, 1520, -1)];

    private static readonly Vector3 bakersSeat = Props.At(240, 812);
    private static readonly Vector3 bakerAtPlate = Props.At(400, 812);

    public static void Add(Bakery bakery)
    {
        var room = bakery.PartyTable;
        var skins = friends.ToArray();
        Session.Current.Random.Shuffle(skins);
        PartyGuest[] visitors = [.. seats.Select(AddVisitor)];
        var baker = new PartyGuest(bakery, bakery.Baker, bakersSeat);
        PartyGuest[] guests = [.. visitors, baker]; // from the right and from the left in turn
        var photo = PartyPhoto.Add(room);
        var inside = bakery.Crumb.Put(bakery.HasCocoa ? CakeInsideCocoa : CakeInside, 960, 540, 0.94f, pivot: new(450, 548));
        inside.Active = false;
        var cake = new SharedCake(bakery);
        room.Add(new LaterPictures { Sprites = [BiteStrip, CrumbsFace, CrumbsFaceCocoa, Steam, Puff], Effects = [cake.Crumbs] });

        var around = bakery.Standing.Add("Cake and flames", new(0, 3.2f, 0));
        around.Add(new BoxCollider { Size = new(7.6f, 7.2f) });
        var finger = around.Add(new InteractionDetector());
        var candles = new BlowOutAction { Place = finger, Cake = bakery.Sweets };
        candles.Blown += flame => Nearest(flame.Node.WorldPosition.X).Blow(flame);
        var feast = new FeastAction { InteractionDetectors = [.. guests.Select(static guest => guest.Face)], Cake = finger };
        feast.OnClickDetectorClicked += Share;

        bakery.Script.AddMilestone("Party")
            .Say("ServeIntroduction")
            .Then(Come)
            .Wait(2.4f)
            .Then(Cheer)
            .Tell("Photo")
            .Then(new TakePhotoAction
            {
                CameraForPhoto = () => PartyPhoto.Take(room.Child("Backdrop")!, visitors[1].Node, visitors[0].Node, visitors[2].Node, baker.Node, room.Child("Table")!, bakery.Served),
                SpriteToSetPhoto = photo.Print,
                Flash = new(room) { Sound = "role-play/Camera" },
            })
            .Wait(0.8f)
            .Then(photo.Hang)
            .Do("Candles", candles)
            .Wait(0.9f)
            .Then(PutOutTheRest)
            .Then(Cheer)
            .Then(Serve)
            .Do("Serve", feast, praise: "CandlesDone", introduction: "")
            .Wait(PartyGuest.EatingSeconds)
            .Then(GatherAroundPlate)
            .Tell("Thanks")
            .Then(Celebrate)
            .Tell("Farewell")
            .Wait(1)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        PartyGuest AddVisitor((float X, float AtPlate, int Order) seat, int i)
        {
            var place = Props.At(seat.X, 800);
            var wumble = room.AddWumbleNpc("Guest", skins[i], place, 5.5f, seat.Order);
            KeepsCompany.Let(wumble);
            wumble.Node.Active = false;
            return new(bakery, wumble, place);
        }

        PartyGuest Nearest(float x) => guests.MinBy(guest => MathF.Abs(guest.Node.WorldPosition.X - x))!;

        void Come()
        {
            bakery.Served.ScaleTo(0.84f, 0.8f, Ease.InOutSine).Play();
            bakery.Baker.Node.ScaleTo(0.86f, 0.8f, Ease.InOutSine).Play();
            baker.SitAt(bakersSeat);
            for (var i = 0; i < visitors.Length; i++)
                visitors[i].Come(0.5f + 0.35f * i);
            if (bakery.Sweets.GetBelow<Flame>() == null)
                PutCandlesOn();
        }

        // No party without.
        void PutCandlesOn()
        {
            foreach (var place in new Vector3[] { new(-1, 3.85f, 0), new(1, 3.85f, 0), new(0, 3.9f, 0) })
            {
                var candle = Flame.AddCandle(bakery.Sweets, Decorating.CandleSize);
                candle.Position = place;
                candle.Index = 0; // behind the sweets, or it would hide them
                candle.Wake();
                candle.Get<DecorationObject>()!.OnSpawned();
                Decorating.HopFrom(baker.Node.WorldPosition.XY() + new Vector2(1, 3), candle);
            }
        }

        void Cheer()
        {
            foreach (var guest in guests)
                guest.Rejoice();
        }

        void PutOutTheRest()
        {
            foreach (var flame in bakery.Sweets.AllBelow<Flame>())
                flame.GoOut(isFromLeft: true);
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.ClapJingle);
        }

        // Nobody bites into a candle.
        void Serve()
        {
            var delay = 0f;
            foreach (var flame in bakery.Sweets.AllBelow<Flame>(inactiveToo: true).ToArray())
            {
                var candle = flame.Candle;
                Motion.Sequence(Motion.Pause(delay += 0.08f), candle.MoveYTo(candle.Y + 0.8f, 0.2f, Ease.OutSine), candle.ScaleTo(0, 0.15f, Ease.InBack)).Play(() => candle.Active = false);
            }
            foreach (var sprinkles in bakery.Sweets.Children.Where(Decorating.IsSprinkles).ToArray())
                sprinkles.SetParent(bakery.Eaten); // they are bitten off with the icing
            inside.Active = true;
            bakery.Crumb.Get<CutOut>()!.IsEnabled = bakery.Eaten.Get<CutOut>()!.IsEnabled = true;
        }

        void Share(InteractionDetector face)
        {
            var eater = Array.Find(guests, guest => guest.Face == face)!;
            eater.Eat(cake);
            foreach (var other in guests)
                other.Watch(eater);
        }

        void GatherAroundPlate()
        {
            bakery.Crumb.Active = bakery.Eaten.Active = false;
            baker.SitAt(bakerAtPlate);
            for (var i = 0; i < visitors.Length; i++)
                visitors[i].SitAt(Props.At(seats[i].AtPlate, 800));
            Cheer();
        }

        void Celebrate()
        {
            baker.SitAt(bakersSeat);
            for (var i = 0; i < visitors.Length; i++)
                visitors[i].SitAt(Props.At(seats[i].X, 800));
            photo.Show();
            Cheer();
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        }
    }
}
