using Utility.UI;
using Wumbles.Engine.Testing;
using Wumbles.Shell;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>
/// The visit has come to its end, and stays as long as the child likes: the guest poses when it is tapped, and whoever waits comes in
/// when called.
/// </summary>
internal sealed class AdmireAction : ActionBase, IReachesEnd
{
    private static readonly NPCResponseType[] poses = [NPCResponseType.Success, NPCResponseType.Funny, NPCResponseType.GoodChoice];

    private int posed;
    private bool isCalled;

    public required Salon Salon { get; init; }

    public required ShaggyWumble Waiting { get; init; }

    /// <summary>Comes before the next guest.</summary>
    public required Action Called { get; init; }

    /// <summary>Of the one that waits.</summary>
    public required InteractionDetector Wish { get; init; }

    public bool HasEnded => IsWorking;

    public override void StartAction()
    {
        base.StartAction();
        Node.Add(new IdleHint { Target = () => isCalled ? [] : [Wish.Node], Remind = () => Salon.Script.Remark("MirrorReminder") });
    }

    protected override void OnCreated()
    {
        Salon.Guest.Get<InteractionDetector>()!.OnDetectorClick += _ => Pose();
        Wish.OnDetectorClick += _ => CallNext();
        Waiting.Figure.Get<InteractionDetector>()!.OnDetectorClick += _ => CallNext();
    }

    private void Pose()
    {
        if (!IsWorking || isCalled)
            return;
        Salon.Guest.PlayReaction(poses[posed++ % poses.Length]);
        ParticlesPlayer.PlayParticlesSimple(Effects.Stars, Salon.Head.ToWorld(new(Salon.MiddleOfSheet, -1, 0)));
    }

    private void CallNext()
    {
        if (!IsWorking || isCalled)
            return;
        isCalled = true;
        Called();
        Waiting.Call();
        Waiting.Figure.PlayReaction(NPCResponseType.Success);
        Salon.Guest.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.Goodbye, loop: true);
        Salon.Script.Remark("Farewell");
        Motion.Sequence(Motion.Pause(1.6f), Motion.Call(Reopen)).Play();
    }

    private static void Reopen()
    {
        if (!LoadingScreen.TryShowLoadingScreen(SceneLoader.ReloadCurrentScene))
            SceneLoader.ReloadCurrentScene();
    }
}
