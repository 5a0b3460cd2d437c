using static Zudadezadar.Gameplay.Shared.Props;

namespace Activities.DozoViZeza;

/// <summary>The hungry Wumbles, from the counter back into the garden.</summary>
public sealed class QueueController : Component
{
    private const WumbleSkins MainCharSkin = WumbleSkins.MidnightFluff;
    private const float MainCharChance = 0.5f;
    private const float QueueShiftDelay = 0.8f;
    private const float QueueShiftDuration = 1.15f;
    private const int FrontOrder = -20;

    private static readonly (Vector3 Foot, float Scale)[] distributionProperties =
    [
        (At(1016, 808), 0.92f), (At(712, 764), 0.65f), (At(492, 713), 0.53f), (At(316, 680), 0.44f), (At(176, 657), 0.38f), (At(80, 643), 0.34f), (At(0, 650), 0.3f),
    ];

    private readonly Queue<WumbleMealQueueAnimator> wumblesQueue = new();
    private bool isSteppingUp;

    public required CarriedPlate CarriedPlate { get; init; }

    /// <summary>All of them, also those who have gone.</summary>
    public IReadOnlyList<WumbleMealQueueAnimator> SpawnedWumbles { get; private set; } = [];

    public IReadOnlyList<WumbleSkins> Skins { get; private set; } = [];

    /// <summary>The one at the counter, unless it is still on its way.</summary>
    public WumbleMealQueueAnimator? CurrentActiveWumble => !isSteppingUp && wumblesQueue.TryPeek(out var first) ? first : null;

    public void SpawnWumbles(int wumbleCount)
    {
        Skins = DrawSkins(wumbleCount, Session.Random);
        CreateQueue();
        DistributeQueue();
    }

    /// <summary>The main character is likelier to come the longer it hasn't. Nobody can be mistaken for it, or for another.</summary>
    public static IReadOnlyList<WumbleSkins> DrawSkins(int count, Random random)
    {
        var skins = WumbleLooks.Deal(count + 1, MainCharSkin).Skip(1).ToList();
        var chance = MainCharChance;
        for (var place = 0; place < count; place++)
        {
            if (random.NextSingle() < chance)
            {
                skins.Insert(place, MainCharSkin);
                break;
            }
            chance += MainCharChance * place / count;
        }
        return [.. skins.Take(count)];
    }

    /// <summary>
    /// The one who was served carries its plate away, and the others step up to a fresh one. Over when it is out of the
    /// picture, and the next one is about to wish.
    /// </summary>
    public IEnumerator<Wait?> ShiftQueue(Plate plate)
    {
        var served = wumblesQueue.Dequeue();
        Run(served.BeginExitQueueSequence(plate, Session.MainCamera!.Outside(Direction.Right, WumbleMealQueueAnimator.Height)));
        yield return Wait.For(ShiftQueueSequence(plate));
        yield return Wait.Until(() => !served.Node.Active); // the next one's thought would hide its face
    }

    private IEnumerator<Wait?> ShiftQueueSequence(Plate plate)
    {
        foreach (var wumble in wumblesQueue)
            wumble.BeginFollowingWithBone(CarriedPlate.Node);
        yield return Wait.Seconds(QueueShiftDelay);
        plate.DropDownToInitPos(); // where the one before has stood
        StepUp();
        yield return Wait.Until(() => !isSteppingUp);
    }

    private void CreateQueue()
    {
        SpawnedWumbles = [.. Skins.Select((skin, i) => WumbleMealQueueAnimator.Add(Node, skin, FrontOrder - i, CarriedPlate))];
        foreach (var wumble in SpawnedWumbles)
            wumblesQueue.Enqueue(wumble);
    }

    private void DistributeQueue()
    {
        for (var i = 0; i < SpawnedWumbles.Count; i++)
            (SpawnedWumbles[i].LocalPosition, SpawnedWumbles[i].LocalScale) = (distributionProperties[i].Foot, new(distributionProperties[i].Scale));
    }

    private void StepUp()
    {
        var place = 0;
        isSteppingUp = true;
        foreach (var wumble in wumblesQueue)
        {
            var isFirst = place == 0;
            var (foot, scale) = distributionProperties[place++];
            wumble.StopFollowingWithBone();
            wumble.PlayWalkRightAnimation();
            Motion.Together(wumble.Node.MoveWorldTo(foot, QueueShiftDuration, Ease.InOutSine), wumble.Node.ScaleTo(scale, QueueShiftDuration, Ease.InOutSine)).Play(() =>
            {
                if (!isFirst)
                {
                    wumble.PlayRandomIdleAnimation();
                    return;
                }
                isSteppingUp = false;
                wumble.MeetThePlayer();
            });
        }
    }
}
