/*
 * Rolls the boxes into view on wagons from the right and later leaves to the left. The node starts
 * inactive, so ParentToBoxesPivot comes first: it switches the node on, sets its scale and loads
 * the boxes. SetStartPosition then puts it out of view, and MoveToTargetPosition rolls it in.
 * MoveOut is the same ride with another goal, so both share one tween and one looping engine
 * sound.
 */
namespace Activities.SortingWorld;

/// <summary>A toy train with a wagon for each box.</summary>
public sealed class SortTrain : Component
{
    private const float RailsY = -2.98f;
    private const float EngineLength = 5.3f;
    private const int Many = 5;
    private const float ScaleOfMany = 0.92f; // so that the last one is in view, too
    private const float WidestBox = 2.7f;
    private const int Order = 5;

    private Tween moveTween;
    private AudioObject? engineAudioObject;

    public WumbleWorldSpineController Driver => Node.GetBelow<WumbleWorldSpineController>(inactiveToo: true)!;

    public static SortTrain Add(Node scene, int wagons, WumbleSkins driver)
    {
        var node = scene.Add("Train", new(0, RailsY, 0));
        ToyTrain.Add(node, wagons, driver, Order);
        node.Active = false;
        return node.Add(new SortTrain());
    }

    /// <summary>One on each wagon.</summary>
    public void ParentToBoxesPivot(IReadOnlyList<SortBox> boxes)
    {
        // Four boxes ride at full size; from five on the whole train shrinks to 0.92, and the
        // boxes with it, as they are its children.
        Node.Scale = new(boxes.Count < Many ? 1 : ScaleOfMany);
        Node.Active = true;
        for (var i = 0; i < boxes.Count; i++)
        {
            var box = boxes[i];
            box.IsOnTrain = true;
            box.Node.SetParent(Node, keepWorld: false);
            box.Node.Position = Wagon(i);
            box.Node.Scale = box.HomeScale * Fit(boxes);
        }
    }

    /// <summary>Outside, on the right.</summary>
    public void SetStartPosition() => Node.X = Session.MainCamera!.Outside(Direction.Right, EngineLength);

    public IEnumerator<Wait?> MoveToTargetPosition(float x, float seconds, Ease ease)
    {
        engineAudioObject = AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainEngineSound"), loop: true);
        yield return Wait.Call(done => Node.MoveXTo(x, seconds, ease).Play(ref moveTween, done));
        DisableEngineSound();
    }

    /// <summary>
    /// The goal is for the last wagon, not the engine: its offset is taken off, times the scale,
    /// because Wagon counts in the train's own unscaled space. With five wagons that is Wagon(4).X
    /// * 0.92.
    /// </summary>
    public IEnumerator<Wait?> MoveOut(int wagons, float seconds) =>
        MoveToTargetPosition(Session.MainCamera!.Outside(Direction.Left, ToyTrain.WagonStep) - Wagon(wagons - 1).X * Node.Scale.X, seconds, Ease.InSine);

    public void Whistle() => AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainWhistleSound"));

    /// <summary>
    /// The sound loops, so a ride cut short by switching the node off must end it here.
    /// </summary>
    protected override void OnDisabled() => DisableEngineSound();

    private void DisableEngineSound()
    {
        engineAudioObject?.StopSound(0.3f);
        engineAudioObject = null;
    }

    /// <summary>
    /// A widest box of 3 gives 2.7 / 3 = 0.9 for all; at 2.7 or less they keep their size.
    /// </summary>
    private static Vector3 Wagon(int i) => new(ToyTrain.FirstWagon + i * ToyTrain.WagonStep, ToyTrain.WagonFloor, 0);

    /// <summary>One for all: the small box stays as much smaller than the big one.</summary>
    private static float Fit(IReadOnlyList<SortBox> boxes) => MathF.Min(1, WidestBox / boxes.Max(static box => box.SizeX));
}
