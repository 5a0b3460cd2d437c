namespace Activities.SortingWorld;

/// <summary>
/// In space, Wumbles in helmets push the boxes in from both sides, wave and fly off. Later one comes back with the next row,
/// which shoves the full one out.
/// </summary>
public sealed class SortingSpaceIntro : Component
{
    private const float PushSeconds = 1.8f;
    private const float DustSeconds = 0.25f;
    private const float Spacing = 0.25f;
    private const float Arm = 1.1f; // from the pusher's middle to the box
    private const float Height = 3.4f;
    private const int Order = 45;
    private const float WaveSeconds = 1;
    private const float HopSeconds = 0.5f;
    private const float Near = 2.5f;
    private const float Beside = 3.1f;
    private const float AsideSeconds = PushSeconds + WaveSeconds + 0.8f; // by then the other one flies off
    private const float PackY = 0.78f;
    private const float PackScale = 0.58f;

    private static readonly (WumbleSkins Skin, int Side, WumbleSpineAnimationsMixType Push)[] crew =
        [(WumbleSkins.SpaceFluff, -1, WumbleSpineAnimationsMixType.PushRight), (WumbleSkins.StarlightFluff, 1, WumbleSpineAnimationsMixType.PushLeft)];

    private readonly List<WumbleWorldSpineController> pushers = [];
    private bool isWatcherAside;

    public static IEnumerable<EndScreenGuest> Skins => crew.Select(static member => (EndScreenGuest)member.Skin);

    /// <summary>Steps aside if who comes in with the next row would stand before it.</summary>
    public required WumbleNPCAnimator Watcher { get; init; }

    public static SortingSpaceIntro Add(Node scene, SortingThemeData theme, WumbleNPCAnimator watcher)
    {
        var pushers = scene.Add("Pushers").Add(new SortingSpaceIntro { Watcher = watcher });
        foreach (var (skin, _, _) in crew)
        {
            var pusher = pushers.Node.AddWumble("Pusher", skin, default, Height, Order);
            theme.Dress(pusher);
            pusher.Node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.3f, 0.4f), Order = Order - 8 });
            var pack = pusher.Node.Add("Pack", new(0, PackY, 0)).AddParts(Art.Games.SortingWorld.AstronautPack, Order - 1);
            pack.Scale = new(PackScale);
            pusher.Node.Active = false;
            pushers.pushers.Add(pusher);
        }
        return pushers;
    }

    public IEnumerator<Wait?> Bring(IReadOnlyList<SortBox> full, IReadOnlyList<SortBox> fresh)
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/SpaceSlideSound"));
        if (full.Count > 0)
            Run(LetWatcherStepAside(PlaceBeside(fresh[0], crew[0].Side).X));
        var half = full.Count > 0 ? fresh.Count : (fresh.Count + 1) / 2; // all from the left, or from both sides
        yield return half == fresh.Count
            ? Wait.For(Push(0, fresh, full))
            : Wait.For(PushFromBothSides([.. fresh.Take(half)], [.. fresh.Skip(half).Reverse()]));
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/DetachSound"));
        for (var i = full.Count - 1; i >= 0; i--)
        {
            full[i].Hide(Session.MainCamera!.Outside(Direction.Right, full[i].Width));
            yield return Wait.Seconds(0.15f);
        }
        yield return Wait.Seconds(0.6f);
        yield return Wait.Until(() => !isWatcherAside); // the toys would come before its face
    }

    private IEnumerator<Wait?> LetWatcherStepAside(float pusherX)
    {
        var home = Watcher.Node.Position;
        if (pusherX - home.X > Near)
            yield break;
        isWatcherAside = true;
        Hop(home with { X = pusherX + Beside });
        yield return Wait.Seconds(AsideSeconds);
        Hop(home);
        yield return Wait.Seconds(HopSeconds);
        isWatcherAside = false;

        void Hop(Vector3 to) => Watcher.Node.HopTo(to, 1, HopSeconds, Ease.InOutSine).Play();
    }

    private static Vector3 PlaceBeside(SortBox box, int side) => box.TargetPosition + new Vector3(side * (box.Width / 2 + Arm), 0.1f, 0);

    private IEnumerator<Wait?> PushFromBothSides(IReadOnlyList<SortBox> left, IReadOnlyList<SortBox> right)
    {
        Run(Push(0, left, []));
        return Push(1, right, []);
    }

    /// <param name="row">The box that is touched comes first.</param>
    /// <param name="inTheWay">Full ones, which the row shoves before it.</param>
    private IEnumerator<Wait?> Push(int member, IReadOnlyList<SortBox> row, IReadOnlyList<SortBox> inTheWay)
    {
        var (pusher, side, push) = (pushers[member], crew[member].Side, crew[member].Push);
        var beside = PlaceBeside(row[0], side);
        var front = row[^1].TargetPosition.X - side * (row[^1].Width / 2 + Spacing);
        var way = Session.MainCamera!.Outside(side < 0 ? Direction.Left : Direction.Right, Height) - front;
        Prepare(pusher, side);
        pusher.PlayRandomAnimation(push, loop: true);
        var dust = 0f;
        for (var time = 0f; time < PushSeconds; time += Time.Delta)
        {
            MoveTo(way * (1 - Eases.At(Ease.OutSine, time / PushSeconds)));
            dust += Time.Delta;
            if (dust > DustSeconds)
            {
                dust = 0;
                ParticlesPlayer.PlayParticlesSimple(Effects.Dust, pusher.Node.WorldPosition);
            }
            yield return null;
        }
        MoveTo(0);
        Run(Leave(pusher, side));

        void MoveTo(float offset)
        {
            pusher.Node.Position = beside + new Vector3(offset, 0, 0);
            for (var i = 0; i < row.Count; i++)
                row[i].Node.Position = row[i].TargetPosition + new Vector3(offset, 0, 0);
            var edge = front + offset;
            for (var i = 0; i < inTheWay.Count; i++)
            {
                var box = inTheWay[i];
                box.Node.X = MathF.Max(box.Node.X, edge + box.Width / 2);
                edge = box.Node.X + box.Width / 2 + Spacing;
            }
        }
    }

    private static void Prepare(WumbleWorldSpineController pusher, int side)
    {
        pusher.Node.Active = true;
        pusher.Node.Part("Shadow").Scale = Vector3.One;
        var pack = pusher.Node.Part("Pack");
        pack.Part("flames").Active = false;
        pack.Part(side < 0 ? "tank-right" : "tank-left").Active = false; // or it would stand before the box
    }

    /// <summary>It waves, lights its jets and jumps out in an arc.</summary>
    private IEnumerator<Wait?> Leave(WumbleWorldSpineController pusher, int side)
    {
        pusher.PlayRandomAnimation(WumbleSpineAnimationsMixType.Greetings, loop: false);
        yield return Wait.Seconds(WaveSeconds);
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/JetSound"));
        var pack = pusher.Node.Part("Pack");
        foreach (var part in pack.Children)
            part.Active = true;
        pack.Part("flames").Scale = Vector3.One;
        var flicker = pack.Part("flames").ScaleTo(new Vector3(1, 1.25f, 1), 0.08f, Ease.InOutSine).Loop(Cycle.Yoyo);
        pusher.Node.Part("Shadow").ScaleTo(0, 0.3f, Ease.OutQuad).Play();
        var outside = Session.MainCamera!.Outside(side < 0 ? Direction.Left : Direction.Right, Height);
        yield return Wait.Call(done => pusher.Node.HopTo(new Vector3(outside, -0.5f, 0), 2.2f, 1.4f, Ease.InSine).Play(done)); // below the buttons
        flicker.Stop();
        pusher.Node.Active = false;
    }
}
