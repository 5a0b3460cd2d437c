namespace Zudadezadar.Gameplay.Shared;

/// <summary>Lets a figure wear more.</summary>
public sealed class SpineAddSkinAction : ActionBase
{
    /// <summary>One that doesn't begin by itself.</summary>
    public required SpineSkinAdder SkinAdder { get; init; }

    public override void StartAction()
    {
        base.StartAction();
        SkinAdder.SetSkins();
        ActionCompleted();
    }
}
