namespace Wumbles.Shell;

/// <summary>
/// What stands on a page of the menu that has nothing to open yet: Wumbles asleep, so that a child sees that it is too early.
/// They answer a touch; all around them says when it will be.
/// </summary>
internal static class SoonPictures
{
    private const float Scale = 1.1f;
    private const float WumbleHeight = 640; // of its own drawing
    private const float BreathSeconds = 3;

    private static readonly Vector2 middle = new(480, 320);
    private static readonly Vector2 place = new(0, -44);

    public static void AddVideos(Node page)
    {
        var (picture, layers) = AddLayers(page, Art.Screens.SoonVideos, "tv", "dream", "cushion", "front", "popcorn", "sparkles");
        var (tv, dream) = (layers["tv"].Node, layers["dream"].Node);
        Tween wobble = default;
        AddAnnouncer(layers["tv"], () =>
        {
            wobble.Complete();
            wobble = Motion.Together(tv.PunchAngles(new(0, 0, 4), 0.6f, 5), dream.PunchScale(new(0.08f), 0.5f, 4)).Play();
        });

        var catcher = AddWumble(picture, WumbleSkins.FlowerFluff, new(585, 572), 0.48f);
        var thrower = AddWumble(picture, WumbleSkins.OrangeFluff, new(368, 556), 0.54f);
        catcher.Node.Index = thrower.Node.Index = layers["front"].Node.Index;
        var (catcherSleep, throwerSleep) = (Sleep.Add(catcher), Sleep.Add(thrower));
        var burst = picture.AddUi("Popcorn", Vector2.Zero, At(486, 452)).Add(new ParticleSystem { PlaysOnStart = false, Effect = Popcorn });
        AddButton(catcher, () =>
        {
            catcherSleep.Interrupt();
            Laugh(catcher);
        });
        AddButton(thrower, () =>
        {
            throwerSleep.Interrupt();
            catcherSleep.Interrupt();
            Leap(thrower.Node, 80 * Scale);
            Laugh(thrower);
            burst.Play();
            ThrowTo(picture, catcher);
        });
    }

    public static void AddMindfulness(Node page)
    {
        var (picture, layers) = AddLayers(page, Art.Screens.SoonMindfulness, "pond", "ring-1", "ring-2", "leaf", "lotus-1", "lotus-2");
        AddAnnouncer(layers["pond"], () => { });
        var wumble = AddWumble(picture, WumbleSkins.LightningFluff, new(480, 492), 0.58f);
        Sleep.Add(wumble);
        wumble.Node.ScaleTo(new Vector3(1.035f, 1.02f, 1), BreathSeconds, Ease.InOutSine).Adorn(Cycle.Yoyo);
        var rings = picture.AddUi("Rings", Vector2.Zero, At(480, 270));
        rings.Index = layers["leaf"].Node.Index;
        foreach (var name in (string[])["ring-1", "ring-2"])
        {
            layers[name].Node.SetParent(rings);
            layers[name].Node.ScaleTo(1.07f, BreathSeconds, Ease.InOutSine).Adorn(Cycle.Yoyo);
        }
        for (var i = 1; i <= 4; i++)
        {
            var leaf = layers[$"leaf-{i}"].Node;
            leaf.MoveYTo(leaf.Y - 22, 2.2f + 0.4f * i, Ease.InOutSine).Adorn(Cycle.Yoyo);
            leaf.TurnTo(i % 2 == 0 ? 14 : -14, 2.6f + 0.3f * i, Ease.InOutSine).Adorn(Cycle.Yoyo);
        }
        Tween breath = default;
        AddButton(wumble, () =>
        {
            if (breath.IsRunning)
                return;
            AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Purr"));
            breath = Motion.Together(
                InAndOut(rings, 1.16f), InAndOut(layers["lotus-1"].Node, 1.12f), InAndOut(layers["lotus-2"].Node, 1.12f), Ripple(picture, layers["leaf"].Node)).Play();
        });
    }

    private static Vector2 At(float x, float y) => (new Vector2(x, y) - middle) * new Vector2(Scale, -Scale);

    /// <param name="own">Groups that must be there; all are added in the drawing's order.</param>
    private static (Node Picture, Dictionary<string, UiImage> Layers) AddLayers(Node page, DrawingName drawing, params string[] own)
    {
        var picture = page.AddUi("Picture", Vector2.Zero, place);
        var layers = new Dictionary<string, UiImage>();
        foreach (var group in page.Session.Get<Drawings>().Groups(drawing))
            layers[group] = picture.AddLayer(drawing, group, Scale, group == "tv" ? new(0.5f, 0) : null);
        return own.FirstOrDefault(group => !layers.ContainsKey(group)) is { } missing ? throw new KeyNotFoundException($"{drawing} has no group '{missing}'.") : (picture, layers);
    }

    private static WumbleUISpineController AddWumble(Node picture, WumbleSkins skin, Vector2 feet, float size) =>
        picture.AddUiWumble(skin.ToString(), skin, At(feet.X, feet.Y), WumbleHeight * size * Scale);

    private static void AddButton(WumbleUISpineController wumble, Action onTouch)
    {
        wumble.Node.AddUiFill("Reach").Add(new UiImage { Color = Color.Clear });
        wumble.Node.Add(new AnimatableButton { ScaleOnPointerDown = false, ClickSound = Audio.GenericSoundName.None }).OnClick += onTouch;
    }

    private static void AddAnnouncer(UiImage thing, Action onTouch)
    {
        thing.CatchesTouches = true;
        thing.Node.Add(new AnimatableButton { ScaleOnPointerDown = false }).OnClick += () =>
        {
            onTouch();
            ComingSoon.Say();
        };
    }

    private static void Laugh(WumbleUISpineController wumble)
    {
        wumble.PlayRandomAnimationOneShot(WumbleSpineAnimationsMixType.HappyMix, returnToPrevious: true);
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Laugh"));
    }

    private static void Leap(Node wumble, float height)
    {
        var ground = At(368, 556).Y;
        Motion.Of(0.55f, Ease.Linear, share => wumble.Y = ground + height * MathF.Sin(share * MathF.PI), wumble).Play();
    }

    /// <summary>One piece flies into the friend's mouth.</summary>
    private static void ThrowTo(Node picture, WumbleUISpineController catcher)
    {
        var piece = picture.AddUi("Piece", new(40), At(486, 452));
        piece.Add(new UiImage { Sprite = Art.Screens.PopcornPiece, CatchesTouches = false });
        piece.Wake();
        var (from, to) = (At(486, 452), At(585, 452));
        Motion.Of(0.8f, Ease.Linear, share =>
        {
            piece.Position = (Vector2.Lerp(from, to, share) + new Vector2(0, 230 * 4 * share * (1 - share))).WithZ(0);
            piece.Angle = 300 * share;
        }, piece).Play(() =>
        {
            piece.Destroy();
            catcher.PlayAnimation(WumbleSpineAnimationName.EatMix01, loop: false, () => catcher.PlayAnimation(WumbleSpineAnimationName.IdleStandingFrontal01, loop: true));
        });
    }

    private static Motion InAndOut(Node node, float size) =>
        Motion.Sequence(node.ScaleTo(size, BreathSeconds / 2, Ease.InOutSine), node.ScaleTo(1, BreathSeconds / 2, Ease.InOutSine));

    /// <summary>A ring runs over the water.</summary>
    private static Motion Ripple(Node picture, Node leaf)
    {
        var ring = picture.AddLayer(Art.Screens.SoonMindfulness, "ring-1", Scale);
        (ring.Node.Position, ring.Node.Index, ring.Node.Scale) = (At(480, 510).WithZ(0), leaf.Index, Vector3.Zero);
        ring.Node.Wake();
        return Motion.Sequence(
            Motion.Of(BreathSeconds, Ease.OutSine, share =>
            {
                ring.Node.Scale = new(0.8f + 1.1f * share, 0.2f + 0.28f * share, 1);
                ring.Alpha = 1 - share;
            }, ring.Node),
            Motion.Call(ring.Node.Destroy));
    }

    /// <summary>Eyes shut, and a bubble at the nose. Who is woken soon nods off again.</summary>
    private sealed class Sleep : Component
    {
        private const float AwakeSeconds = 3.5f;

        private float awakeLeft;

        public required WumbleUISpineController Wumble { get; init; }

        public required Node Bubble { get; init; }

        public static Sleep Add(WumbleUISpineController wumble)
        {
            var height = wumble.Node.Rect!.Size.Y;
            var size = 0.19f * height;
            var bubble = wumble.Node.AddUi("Bubble", new(size), new Vector2(0.012f, 0.475f) * height, new(0.5f, 0), new(0.06f, 0.7f));
            bubble.Add(new UiImage { Color = Color.Hex("#BFE9FF").WithAlpha(0.85f), Radius = size / 2, CatchesTouches = false });
            bubble.AddUi("Shine", new(0.26f * size), new Vector2(-0.18f, 0.2f) * size).Add(new UiImage { Color = Color.White, Radius = 0.13f * size, CatchesTouches = false });
            bubble.Scale = new(0.35f);
            bubble.ScaleTo(1, BreathSeconds / 2, Ease.InOutSine).Adorn(Cycle.Yoyo);
            return wumble.Node.Add(new Sleep { Wumble = wumble, Bubble = bubble });
        }

        public void Interrupt()
        {
            awakeLeft = AwakeSeconds;
            Bubble.Active = false;
            Wumble.SetEmptyAnimation((int)SpineAnimationTrack.Emotion, 0.15f);
        }

        protected override void OnEnabled() => NodOff();

        protected override void OnStep()
        {
            if (awakeLeft > 0 && (awakeLeft -= Time.Delta) <= 0)
                NodOff();
        }

        private void NodOff()
        {
            awakeLeft = 0;
            Bubble.Active = true;
            Wumble.SkeletonGraphic.Skeleton.Tracks.Set((int)SpineAnimationTrack.Emotion, "EyesShut", loop: true);
        }
    }

    private static ParticleEffect Popcorn => new()
    {
        Sprites = [Art.Screens.PopcornPiece],
        Duration = 0.1f,
        Burst = 7,
        Life = (0.9f, 1.2f),
        Speed = (500, 800),
        Direction = (55, 125),
        Force = new(0, -1300),
        Size = (34, 46),
        Spin = (-240, 240),
    };
}
