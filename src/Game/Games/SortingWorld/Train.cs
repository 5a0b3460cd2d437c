/*
 * Drives a toy train in from the right, lets the boxes off and drives it out to the left. Add puts
 * it at Far; Bring, run as a coroutine, loads the boxes, moves, waits and unloads them.
 */
namespace Activities.SortingWorld;

/// <summary>Brings a box on each wagon, waits until they have hopped off, and leaves.</summary>
public sealed class Train : Component
{
    private const float RailsY = -2.98f;
    private const float Far = 16;
    private const float StopBesideWatcher = -3.6f; // hides nobody
    private const float FarthestStop = -6.9f;
    private const float LastWagonX = 8;
    private const float ArriveSeconds = 2.4f;
    private const float LeaveSeconds = 1.6f;
    private const int Order = 5;

    private Tween moveTween;

    /// <summary>
    /// There should be at least as many wagons as boxes in Bring, which places a box by its index
    /// without counting wagons.
    /// </summary>
    public static Train Add(Node scene, int wagons, WumbleSkins driver)
    {
        var node = scene.Add("Train", new(Far, RailsY, 0));
        ToyTrain.Add(node, wagons, driver, Order);
        return node.Add(new Train());
    }

    public IEnumerator<Wait?> Bring(IReadOnlyList<SortBox> boxes)
    {
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainWhistleSound"));
        var engine = AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainEngineSound"), loop: true);
        for (var i = 0; i < boxes.Count; i++)
        {
            var box = boxes[i].Node;
            box.SetParent(Node, keepWorld: false);
            box.Position = new(ToyTrain.FirstWagon + i * ToyTrain.WagonStep, ToyTrain.WagonFloor, 0);
            // A box wider than 2.7 shrinks to fit its wagon: a width of 3.6 gives 0.75 of its home
            // scale.
            box.Scale = boxes[i].HomeScale * MathF.Min(1, 2.7f / boxes[i].Width);
        }
        // Where the train must stop for its last wagon to be at LastWagonX. The clamp below wins
        // over it: -9 becomes -6.9, and -2 becomes -3.6.
        var lastInView = LastWagonX - ToyTrain.FirstWagon - (boxes.Count - 1) * ToyTrain.WagonStep;
        Node.MoveXTo(Math.Clamp(lastInView, FarthestStop, StopBesideWatcher), ArriveSeconds, Ease.OutSine).Play(ref moveTween);
        yield return Wait.Seconds(ArriveSeconds);
        engine?.StopSound(0.3f);
        for (var i = boxes.Count - 1; i >= 0; i--)
        {
            var box = boxes[i];
            box.Node.SetParent(box.HomeParent);
            box.Node.ScaleTo(box.HomeScale, 0.42f, Ease.OutQuad).Play();
            box.HopToPlace();
            yield return Wait.Seconds(0.12f);
        }
        yield return Wait.Seconds(0.5f);
        AudioController.TryPlaySound(SoundClip.Find("sounds/SortingWorld/TrainWhistleSound"));
        // Nothing waits for this, so Bring ends while the train is still leaving.
        Node.MoveXTo(-Far - 3 * ToyTrain.WagonStep - 6, LeaveSeconds, Ease.InSine).Play(ref moveTween, () => Node.Active = false);
    }
}
