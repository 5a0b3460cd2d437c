using Wumbles.Shell;

namespace Zudadezadar.Gameplay.Shared;

/// <summary>The flash of a camera over the whole window. What was photographed is kept as a <see cref="Snapshot"/>.</summary>
public sealed class TakePhotoAnimation : PlayerAnimationFunctionality
{
    private readonly UiImage flash;

    public TakePhotoAnimation(Node scene) =>
        flash = FillsWindow.Add(scene.AddCanvas("Flash", order: 25, showsSurroundings: true), "Light").Add(new UiImage { Alpha = 0, CatchesTouches = false });

    public AudioPlayerFunctionality? Sound { get; init; }

    /// <summary>Who leaves in the middle of it takes no white window along.</summary>
    public override void StopAnimation()
    {
        base.StopAnimation();
        flash.Alpha = 0;
    }

    protected override Motion MakeMotion()
    {
        Sound?.Play();
        return Motion.Sequence(flash.FadeTo(1, 0.08f, Ease.OutQuad), flash.FadeTo(0, 0.4f, Ease.InQuad));
    }
}
