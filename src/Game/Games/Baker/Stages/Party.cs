using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Friends come, a photo is taken, the cake is eaten to the last crumb, and the photo remains.</summary>
internal static class Party
{
    private const int SlowBites = 4; // one for everybody, while the others watch
    private const float SlowPause = 0.95f;
    private const float BitePause = 0.32f;
    private const float UntilSecondBite = 2.4f; // the first one takes the coat alone
    private const float BiteSize = 1.2f;
    private const float FarAway = 100;

    private static readonly WumbleSkins[] friends = [WumbleSkins.SakuraFluff, WumbleSkins.BubbleFluff, WumbleSkins.CloverFluff, WumbleSkins.StarlightFluff, WumbleSkins.SunnyBear, WumbleSkins.BowFluff, WumbleSkins.FlowerFluff];

    /// <summary>Where they sit, and their order.</summary>
    private static readonly (float X, float Y, int Order)[] seats = [(1735, 800, -1), (1425, 800, -2), (500, 800, -3)];

    /// <summary>On the cake, from the outside to the middle.</summary>
    private static readonly Vector2[] bites =
    [
        new(3.4f, 3.9f), new(-3.4f, 3.8f), new(3.5f, 2), new(-3.5f, 1.9f), new(2.9f, 0.4f), new(-2.9f, 0.4f),
        new(1.9f, 4.3f), new(-1.9f, 4.2f), new(1.9f, 2.6f), new(-1.8f, 2.5f), new(1.6f, 0.8f), new(-1.5f, 0.7f),
        new(0.3f, 4.4f), new(-0.1f, 3), new(0.2f, 1.5f), new(0, 0.1f),
    ];

    public static void Add(Bakery bakery)
    {
        var room = bakery.PartyTable;
        var skins = friends.ToArray();
        Session.Current.Random.Shuffle(skins);
        WumbleNPCAnimator[] guests = [.. seats.Select((seat, i) => room.AddWumbleNpc("Guest", skins[i], Props.At(seat.X, seat.Y), 5.5f, seat.Order))];
        foreach (var guest in guests)
        {
            KeepsCompany.Let(guest);
            guest.Node.Active = false;
        }
        var photo = room.Add("Photo");
        photo.Add("Paper").Add(new SpriteRenderer { Sprite = Photo, Order = Bakery.OnTray });
        photo.Put(CakeStand, 958, 655, 0.62f, Bakery.OnTray, new(530, 62));
        foreach (var part in new[] { bakery.Cake, bakery.Sweets })
        {
            var copy = photo.Add($"{part.Name} on the photo", new(0, -1.15f, 0));
            copy.Scale = new(0.64f);
            copy.Add(new TreeCopy { Of = part, Order = Bakery.OnTray });
        }
        var inside = bakery.Crumb.Put(bakery.HasCocoa ? CakeInsideCocoa : CakeInside, 960, 540, 0.94f, pivot: new(450, 548));
        inside.Active = false;
        var sweets = new List<Node>();
        var bitten = new List<Vector2>(); // where the coat is gone
        var taste = AddTaste();
        var pieces = guests.Append(bakery.Baker).ToDictionary(static eater => eater, AddPiece);
        photo.Active = false;
        room.Add(new LaterPictures { Sprites = [Bite, CrumbsFace, CrumbsFaceCocoa], Effects = [Crumbs] });

        bakery.Script.AddMilestone("Party")
            .Say("ServeIntroduction")
            .Then(Come)
            .Wait(2.4f)
            .Tell("Photo")
            .Then(new PlayAnimationsAction(new TakePhotoAnimation(room) { Sound = "role-play/Camera" }))
            .Then(() => Hang(Props.At(1560, 250), 0.3f, -6))
            .Wait(1)
            .Say("ServeWork")
            .Then(Serve)
            .Then(Eat)
            .Wait(TimeOf(bites.Length) + UntilSecondBite + 0.4f)
            .Then(Swallow)
            .Tell("Thanks")
            .Then(Celebrate)
            .Tell("Farewell")
            .Wait(1)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        // Who can't wait touches the cake, and the nearest friend bites there.
        InteractionDetector AddTaste()
        {
            var place = bakery.Standing.Add("Tasted", new(0, 2.2f, 0));
            place.Add(new BoxCollider { Size = new(7.2f, 4.8f) });
            var finger = place.Add(new InteractionDetector());
            finger.SetDetectionAllowed(false);
            finger.OnTouchDown += (_, touch) =>
            {
                var bite = bakery.Standing.ToLocal(touch.WithZ(0)).XY();
                Lean(guests.Append(bakery.Baker).MinBy(eater => MathF.Abs(eater.Node.WorldPosition.X - touch.X))!.Node, bite);
                BiteOff(bitten.Exists(other => Vector2.Distance(other, bite) < BiteSize / 2) ? bakery.Crumb : bakery.Eaten, bite);
            };
            return finger;
        }

        // In the paw of whoever has bitten it off.
        Node AddPiece(WumbleNPCAnimator eater)
        {
            var piece = room.Add("Piece");
            piece.AddParts(bakery.HasCocoa ? CakePieceCocoa : CakePiece, Bakery.Inside).Part("icing").Get<SpriteRenderer>()!.Color = bakery.Icing.Color;
            piece.Add(new HoldingArm { Wumble = eater.SpineController, Thing = piece, Grip = new(0, -0.4f), IsLeft = eater.Node.X < 0, Order = Bakery.Back });
            piece.Active = false;
            return piece;
        }

        void Come()
        {
            bakery.Served.ScaleTo(0.84f, 0.8f, Ease.InOutSine).Play();
            Motion.Together(bakery.Baker.Node.MoveWorldTo(Props.At(196, 812), 0.8f, Ease.InOutSine), bakery.Baker.Node.ScaleTo(0.86f, 0.8f, Ease.InOutSine)).Play();
            for (var i = 0; i < guests.Length; i++)
            {
                var (node, place) = (guests[i].Node, guests[i].Node.Position);
                node.Active = true;
                node.Position = place + new Vector3(0, -6, 0);
                node.MoveTo(place, 0.6f, Ease.OutBack).Play(0.5f + 0.35f * i);
            }
        }

        // The photo goes on showing the sweets, so they are put away whole, and their likenesses are eaten.
        void Serve()
        {
            inside.Active = true;
            bakery.Crumb.Get<CutOut>()!.IsEnabled = bakery.Eaten.Get<CutOut>()!.IsEnabled = true;
            foreach (var sweet in bakery.Sweets.Children)
            {
                var likeness = bakery.Standing.Add("Sweet", sweet.Position);
                likeness.Scale = sweet.Scale;
                likeness.Add(new TreeCopy { Of = sweet, Order = Bakery.Inside });
                likeness.Wake();
                sweets.Add(likeness);
            }
            bakery.Sweets.Position += new Vector3(FarAway, 0, 0);
            taste.SetDetectionAllowed(true);
        }

        void Eat()
        {
            for (var i = 0; i < bites.Length; i++)
            {
                // Whoever sits there leans over, one after the other.
                var (place, eater, isSlow) = (bites[i], (i % 4) switch { 0 => guests[1], 1 => guests[2], 2 => guests[0], _ => bakery.Baker }, i < SlowBites);
                Motion.Sequence(
                    Motion.Pause(TimeOf(i)),
                    Motion.Call(() => Lean(eater.Node, place)),
                    Motion.Pause(0.25f),
                    Motion.Call(() =>
                    {
                        BiteOff(bakery.Eaten, place);
                        if (isSlow)
                            Taste(eater);
                    }),
                    Motion.Pause(UntilSecondBite),
                    Motion.Call(() => BiteOff(bakery.Crumb, place))).Play();
            }
        }

        void Lean(Node eater, Vector2 place) => eater.PunchPosition(new(place.X > 0 ? -0.5f : 0.5f, -0.2f, 0), 0.5f, 2).Play();

        void Taste(WumbleNPCAnimator eater)
        {
            eater.Get<SkeletonRenderer>()!.PutOn("cheeks", bakery.HasCocoa ? CrumbsFaceCocoa : CrumbsFace);
            eater.CurrentPlayingMix = WumbleSpineAnimationsMixType.EatMix;
            eater.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.EatMix, loop: true);
            var piece = pieces[eater];
            piece.WorldPosition = eater.Node.WorldPosition + new Vector3(eater.Node.X < 0 ? -0.55f : 0.55f, 1.75f, 0);
            piece.Active = true;
            Motion.Sequence(
                Motion.Pause(0.5f), piece.ScaleTo(0.8f, 0.1f, Ease.OutSine),
                Motion.Pause(0.5f), piece.ScaleTo(0.55f, 0.1f, Ease.OutSine),
                Motion.Pause(0.5f), piece.ScaleTo(0, 0.15f, Ease.InSine)).Play(() => piece.Active = false);
        }

        void Swallow()
        {
            taste.SetDetectionAllowed(false);
            foreach (var sweet in sweets)
                sweet.Active = false;
            foreach (var eater in guests.Append(bakery.Baker))
                eater.PlayRandomIdleAnimation();
        }

        void BiteOff(Node layer, Vector2 place)
        {
            if (layer == bakery.Eaten)
                bitten.Add(place);
            var bite = layer.Add("Bite", place.WithZ(0));
            bite.Angle = Session.Current.Random.Range(0, 360f);
            bite.Add(new SpriteRenderer { Sprite = Bite, Blend = Blend.Erase });
            bite.Wake();
            ParticlesPlayer.PlayParticlesSimple(Crumbs, bite.WorldPosition);
            AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Eat"));
            // A sweet is eaten whole, or not yet.
            foreach (var sweet in sweets)
            {
                if (sweet.Active && Vector2.Distance(sweet.Position.XY(), place) < BiteSize)
                    sweet.ScaleTo(0, 0.12f, Ease.InSine).Play(() => sweet.Active = false);
            }
        }

        // Small on the wall, until it is looked at.
        void Hang(Vector3 place, float size, float angle)
        {
            if (!photo.Active)
                photo.Scale = new(0.9f);
            photo.Active = true;
            Motion.Together(photo.MoveTo(place, 0.7f, Ease.InOutSine), photo.ScaleTo(size, 0.7f, Ease.InOutSine), photo.TurnTo(angle, 0.7f, Ease.InOutSine)).Play();
        }

        void Celebrate()
        {
            Hang(Props.At(960, 470), 1, 3);
            foreach (var guest in guests)
                guest.PlayReaction(NPCResponseType.Success);
            bakery.Baker.PlayReaction(NPCResponseType.Success);
            ParticlesPlayer.PlayParticlesSimple(Effects.Confetti, Props.At(960, 300));
            ParticlesPlayer.PlayParticlesSimple(Effects.ConfettiRain, Props.At(960, -60));
            AudioController.TryPlayGenericSoundByName(GenericSoundName.LevelComplete);
        }
    }

    private static float TimeOf(int bite) => Math.Min(bite, SlowBites) * SlowPause + Math.Max(0, bite - SlowBites) * BitePause;

    private static ParticleTemplate Crumbs => new(Effects.Pop.Effect with
    {
        Sprites = [Art.Particles.Crumb],
        Colors = [Color.Hex("#F2BC78"), Color.Hex("#D99A52"), Palette.Cream],
        Burst = 8,
        Force = new(0, -9),
        Life = (0.5f, 0.9f),
        Size = (0.12f, 0.3f),
    });
}
