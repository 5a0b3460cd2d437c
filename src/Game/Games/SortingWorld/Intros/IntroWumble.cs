namespace Activities.SortingWorld;

/// <summary>An astronaut who pushes boxes in from its side, waves, and flies back with its jets.</summary>
public sealed class IntroWumble : Component
{
    private const float PushSeconds = 1.8f;
    private const float WaveSeconds = 1;
    private const float DustSeconds = 0.25f;
    private const float Spacing = 0.25f;
    private const float Arm = 1.1f; // from its middle to the box
    private const float Height = 3.4f;
    private const int Order = 45;
    private const float Duck = 0.3f;
    private const float PackY = 0.78f;
    private const float PackScale = 0.58f;

    public required WumbleWorldSpineController SpineController { get; init; }

    /// <summary>From where it comes.</summary>
    public required Direction StartDirection { get; init; }

    /// <summary>What it pushes hangs there.</summary>
    public required Node BoxPivot { get; init; }

    private int Side => StartDirection == Direction.Left ? -1 : 1;

    private float Outside => Session.MainCamera!.Outside(StartDirection, Height);

    private Node Pack => Node.Part("Pack");

    public static IntroWumble Add(Node parent, WumbleSkins skin, Direction startDirection, SortingThemeData theme)
    {
        var wumble = parent.AddWumble("Pusher", skin, default, Height, Order);
        theme.Dress(wumble);
        wumble.Node.Add("Shadow", new(0, 0.05f, 0)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.3f, 0.4f), Order = Order - 8 });
        wumble.Node.Add("Pack", new(0, PackY, 0)).AddParts(Art.Games.SortingWorld.AstronautPack, Order - 1).Scale = new(PackScale);
        wumble.Node.Active = false;
        return wumble.Node.Add(new IntroWumble { SpineController = wumble, StartDirection = startDirection, BoxPivot = wumble.Node.Add("Boxes") });
    }

    private Vector3 PlaceBeside(SortBox box) => box.TargetPosition + new Vector3(GetWumbleLocalX(box), 0.1f, 0);

    /// <param name="row">The box that it touches comes first.</param>
    public IEnumerator<Wait?> MoveToTargetPosition(IReadOnlyList<SortBox> row, float startDelaySeconds)
    {
        var target = PlaceBeside(row[0]);
        Node.Active = true;
        Node.Position = target;
        ParentToBoxPivot(row);
        SetInitialPosition(row[^1]);
        SetDirectionalPushAnimation();
        yield return Wait.Seconds(startDelaySeconds);
        var (start, dust) = (Node.X, 0f);
        for (var time = 0f; time < PushSeconds; time += Time.Delta)
        {
            Node.X = Maths.Lerp(start, target.X, Eases.At(Ease.OutSine, time / PushSeconds));
            dust += Time.Delta;
            if (dust > DustSeconds)
            {
                dust = 0;
                ParticlesPlayer.PlayParticlesSimple(Effects.Dust, Node.WorldPosition);
            }
            yield return null;
        }
        Node.X = target.X;
        DetachBoxes(row);
        Run(PlayWaveAnimation());
    }

    /// <summary>From the middle of the box that it pushes.</summary>
    private float GetWumbleLocalX(SortBox box) => Side * (box.SizeX / 2 + Arm);

    /// <summary>From their places, so that they come back there with it.</summary>
    private void ParentToBoxPivot(IReadOnlyList<SortBox> boxes)
    {
        foreach (var box in boxes)
        {
            box.Node.Position = box.TargetPosition;
            box.Node.SetParent(BoxPivot);
        }
    }

    /// <summary>So far out that no box is seen, either.</summary>
    private void SetInitialPosition(SortBox first) => Node.X += Outside - first.TargetPosition.X + Side * (first.SizeX / 2 + Spacing);

    private static void DetachBoxes(IReadOnlyList<SortBox> boxes)
    {
        foreach (var box in boxes)
        {
            box.Node.SetParent(box.InitialParent);
            box.Node.Position = box.TargetPosition;
        }
    }

    private void SetDirectionalPushAnimation()
    {
        Node.Part("Shadow").Scale = Vector3.One;
        Pack.Part("flames").Active = false;
        Pack.Part(Side < 0 ? "tank-right" : "tank-left").Active = false; // or it would stand before the box
        SpineController.PlayRandomAnimation(Side < 0 ? WumbleSpineAnimationsMixType.PushRight : WumbleSpineAnimationsMixType.PushLeft, loop: true);
    }

    private IEnumerator<Wait?> PlayWaveAnimation()
    {
        SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.Greetings, loop: false);
        yield return Wait.Seconds(WaveSeconds);
        yield return Wait.For(JumpToTargetPosition());
    }

    /// <summary>It lights its jets and flies out low, before the watcher's feet: two helmets before each other would be one heap.</summary>
    private IEnumerator<Wait?> JumpToTargetPosition()
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/JetSound"));
        foreach (var part in Pack.Children)
            part.Active = true;
        var flames = Pack.Part("flames");
        flames.Scale = Vector3.One;
        var flicker = flames.ScaleTo(new Vector3(1, 1.25f, 1), 0.08f, Ease.InOutSine).Loop(Cycle.Yoyo);
        Node.Part("Shadow").ScaleTo(0, 0.3f, Ease.OutQuad).Play();
        yield return Wait.Call(done => Node.MoveTo(new Vector3(Outside, Node.Y - Duck, 0), 1.4f, Ease.InSine).Play(done));
        flicker.Stop();
        Node.Active = false;
    }
}
