using Wumbles.Engine.Testing;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>
/// The visit has come to its end, and stays as long as the child likes: the guest poses when it is tapped, and whoever waits comes in
/// when called.
/// </summary>
internal sealed class AdmireAction : ActionBase, IReachesEnd
{
    private static readonly NPCResponseType[] poses = [NPCResponseType.Success, NPCResponseType.Funny, NPCResponseType.GoodChoice];

    private IdleHint hint = null!;
    private int posed;
    private bool isCalled;

    public required Salon Salon { get; init; }

    public required ShaggyWumble Waiting { get; init; }

    /// <summary>Of the one that waits.</summary>
    public required InteractionDetector Wish { get; init; }

    public bool HasEnded => IsWorking;

    public override void StartAction()
    {
        base.StartAction();
        Salon.Guest.Get<Ruffling>()!.Tickles = false;
        hint = Node.Add(new IdleHint { Target = () => isCalled ? [] : [Wish.Node], Remind = () => Salon.Script.Remark("MirrorReminder") });
    }

    protected override void OnCreated()
    {
        Salon.Guest.Get<InteractionDetector>()!.OnDetectorClick += _ => Pose();
        // Small fingers slip, and stay long.
        Wish.OnDetectorTouchDown += (_, _) => CallNext();
        Waiting.Figure.Get<InteractionDetector>()!.OnDetectorTouchDown += (_, _) => CallNext();
    }

    private void Pose()
    {
        if (!IsWorking || isCalled)
            return;
        hint.NoteProgress();
        Salon.Guest.PlayReaction(poses[posed++ % poses.Length]);
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Salon.Head.ToWorld(new(Salon.MiddleOfSheet, -1, 0)));
    }

    private void CallNext()
    {
        if (!IsWorking || isCalled)
            return;
        isCalled = true;
        Waiting.Call();
        Waiting.Figure.PlayReaction(NPCResponseType.Success);
        Salon.Guest.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.Goodbye, loop: true);
        Salon.Script.Remark("Farewell");
        var (leaving, coming) = (Salon.Guest.Node, Waiting.Figure.Node);
        Motion.Sequence(
            Motion.Pause(1),
            leaving.HopTo(leaving.WorldPosition + new Vector3(-14, 0, 0), 1.5f, 0.7f, Ease.InOutSine),
            Motion.Call(Salon.Script.BeginAnew),
            Motion.Call(() => Wish.Node.ScaleTo(0, 0.15f, Ease.InBack).Play()), // it would hang in the air
            coming.HopTo(coming.WorldPosition + new Vector3(-3, 2, 0), 1.5f, 0.6f, Ease.OutSine)).Play();
    }
}
