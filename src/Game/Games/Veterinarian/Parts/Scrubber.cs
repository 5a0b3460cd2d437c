namespace Zudadezadar.Gameplay.Veterinarian;

/// <summary>Rubs off the mud on which the sponge is.</summary>
public sealed class Scrubber : Component
{
    private const float Reach = 1.1f; // from a smudge to the sponge's middle, or to the finger
    private const float StillShare = 0.4f; // a hand that only presses gets on, too
    private const float StrokeSeconds = 0.15f; // a hand that turns is still for a moment
    private const float TapRubs = 0.6f; // seconds: a tap does as much
    private const float LeanOfHead = 5;

    private readonly AudioForTimePlayer sound = new() { AudioToPlay = "Veterinarian/Sponge", DisableAudioAfterTime = 0.3f };
    private float moving;
    private bool isRubbing;

    public required DraggableObject Sponge { get; init; }

    public required IReadOnlyList<Smudge> Mud { get; init; }

    public required Func<Pet> Pet { get; init; }

    protected override void OnCreated()
    {
        Sponge.OnDragMoved += way => moving = way > 0.01f ? StrokeSeconds : moving - Time.Delta;
        Sponge.OnTapped += _ => Rub(TapRubs);
    }

    protected override void OnStep()
    {
        var wasRubbing = isRubbing;
        isRubbing = Sponge.IsDragging && Rub(Time.Delta * (moving > 0 ? 1 : StillShare));
        sound.TryDisableAudio();
        if (isRubbing)
        {
            sound.PlayAudio();
            Pet().Feel(Mood.Cosy, 0.8f);
            Pet().Lean = Node.WorldPosition.X > Pet().Head.WorldPosition.X ? -LeanOfHead : LeanOfHead;
        }
        else if (wasRubbing)
        {
            Pet().Lean = 0;
        }
    }

    /// <returns>Whether there is mud.</returns>
    private bool Rub(float seconds)
    {
        var isOnMud = false;
        for (var i = 0; i < Mud.Count; i++)
        {
            if (Mud[i].IsCompleted || Sponge.Aim.DistanceTo(Mud[i].Node.WorldPosition.XY()) > Reach)
                continue;
            isOnMud = true;
            Mud[i].Rub(seconds);
        }
        return isOnMud;
    }

    protected override void OnDisabled()
    {
        if (isRubbing)
            Pet().Lean = 0;
        isRubbing = false;
        sound.ForceDisableAudio();
    }
}
