/*
 * Equips drawing controllers with their functionalities when the component is created. Every
 * controller first gets one main functionality for each picture in its settings. In DrawAndErase
 * it then gets an eraser for each picture that the other controllers paint, and that eraser shares
 * the render textures of the painter, so both work on the same paint.
 */
namespace Zudadezadar.Gameplay.Shared;

/// <summary>Gives brushes their pictures. With <see cref="DrawingFunctionalitySetupType.DrawAndErase"/> each brush also wipes away what the others paint.</summary>
public sealed class DrawingFunctionalitiesSetter : Component
{
    public enum DrawingFunctionalitySetupType
    {
        Draw = 100,
        DrawAndErase = 200,
        Erase = 300,
    }

    public sealed record DrawingSettings(DrawingController DrawingController, IReadOnlyList<SpriteRenderer> SpriteRenderers);

    public required DrawingFunctionalitySetupType FunctionalitiesSetupType { get; init; }

    public required IReadOnlyList<DrawingSettings> Settings { get; init; }

    public RenderTextureQuality RenderTextureQuality { get; init; } = RenderTextureQuality.Medium;

    public bool DetectDrawingsCompletion { get; init; } = true;

    public bool DetectDrawingProgress { get; init; } = true;

    protected override void OnCreated()
    {
        // DrawAndErase starts out with Draw as well; only Erase makes the main functionalities
        // wipe.
        SetMainFunctionalities(FunctionalitiesSetupType == DrawingFunctionalitySetupType.Erase ? DrawMode.Erase : DrawMode.Draw);
        // Must follow the main setup, since the erasers are derived from what the other
        // controllers hold by then.
        if (FunctionalitiesSetupType == DrawingFunctionalitySetupType.DrawAndErase)
            SetAdditionalEraseFunctionalities();
    }

    private void SetMainFunctionalities(DrawMode mode)
    {
        foreach (var (controller, pictures) in Settings)
            controller.SetDrawingFunctionalities([.. pictures.Select(picture => CreateMainDrawingFunctionality(picture, mode))]);
    }

    private void SetAdditionalEraseFunctionalities()
    {
        foreach (var (controller, _) in Settings)
        {
            // With brushes A, B and C of one picture each, A gets two erasers, for B and C.
            var painted = Settings.Where(other => other.DrawingController != controller).SelectMany(static other => other.DrawingController.DrawingFunctionalities);
            // Controllers earlier in the loop may already hold erasers. Taking only those that
            // draw keeps erasers from being made out of erasers.
            controller.AddDrawingFunctionality([.. painted.Where(static picture => picture.DrawMode == DrawMode.Draw).Select(CreateAdditionalFunctionality)]);
        }
    }

    private DrawingFunctionality CreateMainDrawingFunctionality(SpriteRenderer picture, DrawMode mode) => new()
    {
        DrawingRenderer = picture,
        DrawMode = mode,
        RenderTexturesHolder = new(RenderTextureQuality),
        DrawingProgressDetector = new() { DetectDrawingCompletion = DetectDrawingsCompletion, DetectDrawingProgress = DetectDrawingProgress },
    };

    /// <summary>It has never to be finished.</summary>
    private static DrawingFunctionality CreateAdditionalFunctionality(DrawingFunctionality painted) => new()
    {
        DrawingRenderer = painted.DrawingRenderer,
        DrawMode = DrawMode.Erase,
        SetInitialTextureColor = false,
        RenderTexturesHolder = painted.RenderTexturesHolder,
        DrawingProgressDetector = new() { DetectDrawingCompletion = false, DetectDrawingProgress = false },
    };
}
