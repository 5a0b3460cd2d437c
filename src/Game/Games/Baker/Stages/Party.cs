using static Wumbles.Art.Games.Baker;

namespace Zudadezadar.Gameplay.Baker;

/// <summary>Friends come, a photo is taken, the cake is eaten to the last crumb, and the photo remains.</summary>
internal static class Party
{
    private const float BitePause = 0.32f;

    private static readonly WumbleSkins[] friends = [WumbleSkins.SakuraFluff, WumbleSkins.BubbleFluff, WumbleSkins.CloverFluff, WumbleSkins.StarlightFluff, WumbleSkins.SunnyBear, WumbleSkins.BowFluff, WumbleSkins.FlowerFluff];

    /// <summary>Where they sit, and their order.</summary>
    private static readonly (float X, float Y, int Order)[] seats = [(1760, 900, -1), (1450, 880, -2), (520, 860, -3)];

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
        WumbleNPCAnimator[] guests = [.. seats.Select((seat, i) => room.AddWumbleNpc("Guest", skins[i], Props.At(seat.X, seat.Y), 5.8f, seat.Order))];
        foreach (var guest in guests)
        {
            KeepsCompany.Let(guest);
            guest.Node.Active = false;
        }
        var photo = room.Add("Photo");
        photo.Add("Paper").Add(new SpriteRenderer { Sprite = Photo, Order = Bakery.OnTray });
        photo.Put(CakeStand, 958, 655, 0.62f, Bakery.OnTray, new(530, 62));
        var copy = photo.Add("Cake", new(0, -1.15f, 0));
        copy.Scale = new(0.64f);
        copy.Add(new TreeCopy { Of = bakery.Cake, Order = Bakery.OnTray });
        photo.Active = false;
        room.Add(new LaterPictures { Sprites = [Bite], Effects = [Crumbs] });

        bakery.Script.AddMilestone("Party")
            .Say("ServeIntroduction")
            .Then(Come)
            .Wait(2.4f)
            .Tell("Photo")
            .Then(new PlayAnimationsAction(new TakePhotoAnimation(room) { Sound = "Baker/Camera" }))
            .Then(() => Hang(Props.At(1560, 250), 0.3f, -6))
            .Wait(1)
            .Say("ServeWork")
            .Then(() => bakery.Eaten.Get<CutOut>()!.IsEnabled = true)
            .Then(Eat)
            .Wait(bites.Length * BitePause + 0.6f)
            .Then(Swallow)
            .Tell("Thanks")
            .Then(Celebrate)
            .Tell("Farewell")
            .Wait(1)
            .Then(new LoadMainMenuAction())
            .IfSkipped(new LoadMainMenuAction());

        void Come()
        {
            bakery.Served.ScaleTo(0.84f, 0.8f, Ease.InOutSine).Play();
            bakery.Baker.Node.MoveWorldTo(Props.At(200, 880), 0.8f, Ease.InOutSine).Play();
            for (var i = 0; i < guests.Length; i++)
            {
                var (node, place) = (guests[i].Node, guests[i].Node.Position);
                node.Active = true;
                node.Position = place + new Vector3(0, -6, 0);
                node.MoveTo(place, 0.6f, Ease.OutBack).Play(0.5f + 0.35f * i);
            }
        }

        void Eat()
        {
            for (var i = 0; i <= guests.Length; i++)
            {
                var eater = i < guests.Length ? guests[i] : bakery.Baker;
                Motion.Sequence(Motion.Pause(0.13f * i), Motion.Call(() => Chew(eater))).Play(); // not as one
            }
            for (var i = 0; i < bites.Length; i++)
            {
                // Whoever sits there leans over, one after the other.
                var (place, eater) = (bites[i], (i % 4) switch { 0 => guests[0], 1 => bakery.Baker, 2 => guests[1], _ => guests[2] });
                Motion.Sequence(Motion.Pause(i * BitePause), Motion.Call(() => BiteOff(place, eater.Node))).Play();
            }
        }

        void Chew(WumbleNPCAnimator eater)
        {
            eater.CurrentPlayingMix = WumbleSpineAnimationsMixType.EatMix;
            eater.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.EatMix, loop: true);
        }

        void Swallow()
        {
            foreach (var eater in guests.Append(bakery.Baker))
                eater.PlayRandomIdleAnimation();
        }

        void BiteOff(Vector2 place, Node eater)
        {
            var bite = bakery.Eaten.Add("Bite", place.WithZ(0));
            bite.Angle = Session.Current.Random.Range(0, 360f);
            bite.Add(new SpriteRenderer { Sprite = Bite, Blend = Blend.Erase });
            bite.Wake();
            ParticlesPlayer.PlayParticlesSimple(Crumbs, bite.WorldPosition);
            AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Eat"));
            eater.PunchPosition(new(place.X > 0 ? -0.5f : 0.5f, -0.2f, 0), 0.4f, 3).Play();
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

    private static ParticleTemplate Crumbs => new(Effects.Pop.Effect with
    {
        Sprites = [Art.Particles.Crumb],
        Colors = [Color.Hex("#F2BC78"), Color.Hex("#D99A52"), Color.Hex("#FFF6E6")],
        Burst = 8,
        Force = new(0, -9),
        Life = (0.5f, 0.9f),
        Size = (0.12f, 0.3f),
    });
}
