namespace Activities.SortingWorld;

/// <summary>Brings a box on each wagon and takes the full ones along. Whoever touches the screen meanwhile is in a hurry, and so is the train then.</summary>
public sealed class SortingTrainIntro : Component
{
    private const float RailsY = -2.98f;
    private const float EngineLength = 5.3f;
    private const float StopX = -6.9f; // the whole engine in view
    private const int Many = 5;
    private const float ScaleOfMany = 0.92f; // so that the last one is in view, too
    private const float WidestBox = 2.7f;
    private const int Order = 5;
    private const int BeforeTrain = 39;
    private const float StepSeconds = 0.5f;

    private static readonly Vector3 beforeRails = new(-7.9f, -5.06f, 0);

    private Tween moveTween;
    private bool isInHurry;

    /// <summary>Steps before the rails while the train is there.</summary>
    public required WumbleNPCAnimator Watcher { get; init; }

    public WumbleWorldSpineController Driver => Node.GetBelow<WumbleWorldSpineController>(inactiveToo: true)!;

    /// <param name="wagons">The most that it ever needs.</param>
    public static SortingTrainIntro Add(Node scene, int wagons, WumbleSkins driver, WumbleNPCAnimator watcher)
    {
        var node = scene.Add("Train", new(0, RailsY, 0));
        ToyTrain.Add(node, wagons, driver, Order);
        node.Active = false;
        return node.Add(new SortingTrainIntro { Watcher = watcher });
    }

    public IEnumerator<Wait?> Bring(IReadOnlyList<SortBox> full, IReadOnlyList<SortBox> fresh)
    {
        isInHurry = false;
        var (usualPlace, usualOrder) = (Watcher.LocalPosition, Watcher.SpineController.SkeletonAnimation.Order);
        LetWatcherHop(beforeRails, BeforeTrain, () => Watcher.MeetThePlayer());
        Couple(full.Count + fresh.Count);
        var scale = Math.Max(full.Count, fresh.Count) < Many ? 1 : ScaleOfMany;
        Node.Scale = new(scale);
        Node.X = Session.MainCamera!.Outside(Direction.Right, EngineLength);
        Node.Active = true;
        for (var i = 0; i < fresh.Count; i++)
        {
            var box = fresh[i];
            box.IsOnTrain = true;
            box.Node.SetParent(Node, keepWorld: false);
            box.Node.Position = Wagon(full.Count + i);
            box.Node.Scale = OnWagon(box);
        }
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainWhistleSound"));
        yield return Wait.For(Drive(StopX, full.Count == 0 ? 2.4f : 1.4f, Ease.OutSine));
        Driver.PlayRandomAnimation(WumbleSpineAnimationsMixType.Greetings, loop: false);
        if (full.Count > 0)
        {
            for (var i = 0; i < full.Count; i++)
            {
                full[i].HopOnto(Node, Wagon(i), OnWagon(full[i]).X);
                yield return Soon(0.15f);
            }
            yield return Wait.Seconds(SortBox.MoveSeconds + 0.2f);
            if (fresh.Count > 0)
                yield return Wait.For(Drive(StopX - full.Count * ToyTrain.WagonStep * scale, 0.9f, Ease.InOutSine));
        }
        for (var i = fresh.Count - 1; i >= 0; i--)
        {
            fresh[i].DetachToLocalTargetPosition();
            yield return Soon(0.12f);
        }
        yield return Wait.Seconds(SortBox.MoveSeconds);
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainWhistleSound"));
        if (full.Count > 0)
            yield return Wait.For(Leave()); // out of sight before the next toys come
        else
            Run(Leave());

        IEnumerator<Wait?> Leave()
        {
            var lastWagon = Wagon(full.Count + fresh.Count - 1).X;
            yield return Wait.For(Drive(Session.MainCamera!.Outside(Direction.Left, ToyTrain.WagonStep) - lastWagon * scale, 1.4f, Ease.InSine));
            LetWatcherHop(usualPlace, usualOrder, Watcher.PlayRandomIdleAnimation);
            foreach (var box in full)
                box.Node.SetParent(box.HomeParent);
            Node.Active = false;
        }
    }

    protected override void OnStep() => isInHurry |= Session.Input.Touches.Count > 0;

    private static Vector3 Wagon(int i) => new(ToyTrain.FirstWagon + i * ToyTrain.WagonStep, ToyTrain.WagonFloor, 0);

    private static Vector3 OnWagon(SortBox box) => box.HomeScale * MathF.Min(1, WidestBox / box.Width);

    private void Couple(int wagons)
    {
        foreach (var part in Node.Children)
            part.Active = part.X < Wagon(wagons).X - ToyTrain.WagonStep / 2;
    }

    private Wait Soon(float seconds) => Wait.Seconds(isInHurry ? seconds / 2 : seconds);

    private IEnumerator<Wait?> Drive(float x, float seconds, Ease ease)
    {
        var engine = AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainEngineSound"), loop: true);
        yield return Wait.Call(done => Node.MoveXTo(x, isInHurry ? seconds / 2 : seconds, ease).Play(ref moveTween, done));
        engine?.StopSound(0.3f);
    }

    private void LetWatcherHop(Vector3 to, int order, Action onLanded)
    {
        Watcher.SpineController.SkeletonAnimation.Order = order;
        Watcher.Node.HopTo(to, 1, StepSeconds, Ease.InOutSine).Play(onLanded);
    }
}
