/*
 * Rubs out a sprite along the path of a tool or finger. EraseManually turns a world position into
 * a place on the sprite, draws a line there from the previous place and asks the detector for
 * progress. The detector answers through its events, which set hasErased and pass on the
 * completion. Callers with their own tool must call EndStroke when it is lifted; with
 * EraseOnTouch, OnStep does both by itself.
 */
namespace Activities.TeethCleaning;

/// <summary>Wipes a picture away wherever it is led.</summary>
public sealed class EraserController : Component
{
    private const float BrushRadius = 0.128f; // of the picture's longer side

    private const float ParticlesCooldown = 0.05f;
    private const int ParticlesOrder = 30;

    /// <summary>What flies off.</summary>
    public static readonly ParticleEffect Crumbs = Effects.Pop.Effect with { Burst = 0, Life = (0.3f, 0.7f), Speed = (1, 3), Force = new(0, -6), Size = (0.16f, 0.34f) };

    private ParticleSystem eraseParticles = null!;
    private float particlesCooldownTimer;
    /// <summary>
    /// Null at the start of a stroke. Kept when a position misses the sprite, so the next hit is
    /// joined to the last one unless EndStroke comes between.
    /// </summary>
    private Vector2? previousUV;
    private bool hasErased;
    private AudioObject? erasing;

    public required Sprite SpriteToErase { get; init; }

    public required DrawingFunctionality DrawingFunctionality { get; init; }

    /// <summary>A finger wipes by itself, without a tool.</summary>
    public bool EraseOnTouch { get; init; }

    public float ErasedFraction => Detector.CompletionPercentage;

    public event Action? OnEraseCompleted;

    private DrawingProgressDetector Detector => DrawingFunctionality.DrawingProgressDetector;

    /// <returns>Whether something went.</returns>
    public bool EraseManually(Vector3 worldPosition)
    {
        if (!WorldPositionToUVConverter.TryConvertWorldPositionToSpriteUV(DrawingFunctionality.DrawingRenderer, worldPosition, BrushRadius, out var uv, out var radius))
            return false;
        // The first place of a stroke is joined to itself and makes a dot. Later ones make a line,
        // so a fast hand leaves no gaps.
        DrawingFunctionality.DrawLine(previousUV ?? uv, uv, radius);
        previousUV = uv;
        CheckForCompletion();
        if (hasErased)
            PlayEffects(worldPosition);
        return hasErased;
    }

    /// <summary>The next place has nothing to do with the last one.</summary>
    public void EndStroke() => previousUV = null;

    /// <summary>Says so if enough is gone.</summary>
    public void CheckForCompletion()
    {
        // Cleared before the check, so that a true value speaks of this check and not of an
        // earlier one. Only the handler of OnDrawingUpdated sets it.
        hasErased = false;
        Detector.TryStartProgressCheckRequest();
    }

    protected override void OnCreated()
    {
        SpritesComparer.Prepare([SpriteToErase]);
        eraseParticles = Node.Add("Crumbs").Add(new ParticleSystem { Effect = Crumbs, PlaysOnStart = false, Order = ParticlesOrder });
        DrawingFunctionality.PrepareDrawing();
        Detector.OnDrawingUpdated += hasProgressed => hasErased = hasProgressed;
        Detector.OnDrawingCompleted += () => OnEraseCompleted?.Invoke();
    }

    protected override void OnStep()
    {
        // Counts down before the return, as the crumbs of a tool need it too.
        particlesCooldownTimer -= Time.Delta;
        if (!EraseOnTouch)
            return;
        if (Session.Input.Touches.Count > 0)
            EraseManually(Session.MainCamera!.ScreenToWorld(Session.Input.Touches[0].Position));
        else
            EndStroke();
    }

    private void PlayEffects(Vector3 at)
    {
        if (erasing is not { IsPlaying: true })
            erasing = TeethSounds.Play("Erase");
        // The sound above is not held back by this, only the crumbs: one in 0.05 seconds, at most
        // 20 a second.
        if (particlesCooldownTimer > 0)
            return;
        particlesCooldownTimer = ParticlesCooldown;
        // Worked out at the first crumb and then kept.
        eraseParticles.StartColor ??= SpritesComparer.CalculateDominantColor(SpriteToErase);
        eraseParticles.Node.WorldPosition = at;
        eraseParticles.Emit(1);
    }
}
