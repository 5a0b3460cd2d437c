/*
 * Draws the place of one part: a backing, a rim, the faint picture and a tick. Add builds them,
 * and FillSlot later marks the part as found with a pulse, a fade, sparkles and the tick. The tick
 * hangs under a node of its own, so it is placed from the same x and doesn't pulse with the slot.
 */
namespace Activities.VadoZurez;

/// <summary>The place of one part in the list: pale until it is found.</summary>
public sealed class MazeProgressBarSlot : Component
{
    private const float PictureSize = 74;
    private const float Margin = 5;
    private const float RestY = -6;
    private const float PulsateScaleMultiplier = 1.2f;
    private const float PulsateDurationSeconds = 0.18f;
    /// <summary>
    /// Keep it even: an odd count would leave the slot at 1.2 times its size.
    /// </summary>
    private const int PulsateCycles = 4; // out and back are two
    private const float MissingAlpha = 0.55f;

    private Tween pulsateTween;

    public required string Group { get; init; }

    public required UiImage SlotImage { get; init; }

    public required Node Tick { get; init; }

    /// <param name="ticks">Above all places.</param>
    public static MazeProgressBarSlot Add(Node slots, Node ticks, AssemblyObjectData thing, float x)
    {
        var slot = slots.AddUi(thing.Group, new(PictureSize), at: new(x, RestY));
        slot.Add(new UiImage { Sprite = Art.Ui.ThoughtSlot, CatchesTouches = false, Alpha = 0.5f });
        var drawings = slots.Session.Get<Drawings>();
        var (part, edge) = (drawings.Sprite(thing.FoundSprite, "part"), drawings.Sprite(thing.FoundSprite, "glow"));
        // Fits the longer side between the margins: a part of 128 by 64 gets 64 / 128 = 0.5. The
        // rim is sized and shifted by this number, so that it keeps fitting round the picture.
        var scale = (PictureSize - 2 * Margin) / MathF.Max(part.Size.X, part.Size.Y);
        slot.AddUi("Rim", edge.Size * scale, at: (edge.Offset - part.Offset) * scale).Add(new UiImage { Sprite = edge, CatchesTouches = false, Color = Palette.PlumLight }); // light parts would be lost on the light list
        var picture = slot.AddUiFill("Part", margin: Margin).Add(new UiImage { Sprite = part, KeepsProportions = true, CatchesTouches = false, Alpha = MissingAlpha });
        var tick = ticks.AddUi("Tick", new(34), at: new(x + 28, RestY - 28));
        tick.Add(new UiImage { Sprite = Art.Ui.Tick, KeepsProportions = true, CatchesTouches = false });
        // Unseen until FillSlot scales it to 1.
        tick.Scale = Vector3.Zero;
        return slot.Add(new MazeProgressBarSlot { Group = thing.Group, SlotImage = picture, Tick = tick });
    }

    /// <param name="delay">Until the list has come.</param>
    public void FillSlot(float delay)
    {
        // Ends a pulse that still runs, or the next would start from a half-grown slot.
        pulsateTween.Complete();
        pulsateTween = Node.ScaleTo(PulsateScaleMultiplier, PulsateDurationSeconds, Ease.InOutQuad).Play(delay, PulsateCycles, Cycle.Yoyo);
        SlotImage.FadeTo(1, 0.2f, Ease.OutQuad).Play(delay);
        // The tick waits until the fade is over: with a delay of 0.35 s, sparkles come at 0.35 and
        // the tick grows from 0.55 to 0.91.
        Motion.Sequence(Motion.Pause(delay), Motion.Call(PlayFillParticles), Motion.Pause(0.2f), Tick.ScaleTo(1, 0.36f, Ease.OutBack)).Play();
    }

    private void PlayFillParticles() => ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle.OnCanvas(), Node.WorldPosition, Node.Parent);
}
