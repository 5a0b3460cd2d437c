/*
 * Builds the opening scene: an animated logo, a progress bar, and the Loader that drives both.
 * Build only assembles the nodes and connects them; afterwards Loader plays the animation, shows
 * and fills the bar, and opens the Bootloader scene.
 */
namespace Wumbles.Shell.Logo;

/// <summary>The first thing that anybody sees.</summary>
public static class LogoScene
{
    public const string Name = "Nobiworks_Intro";

    private const float KnobSize = 92;
    private const float GrooveHeight = 7; // above the bar's middle, as its lip is below

    public static void Build(Node scene)
    {
        scene.Add("Camera").Add(new Camera { Background = Palette.Cream });
        var canvas = scene.AddCanvas("Logo");
        var logo = canvas.AddUi("Owl", new(1280, 720), at: new(0, -250), pivot: new(0.5f, 0));
        var skeleton = logo.Add(new SkeletonRenderer { Figure = Figures.Get("logo"), Height = 860 });
        // The nearest entry wins: a 4:3 screen (1.33) is 0.44 away from 16:9 and 0.77 from 9:16,
        // so its logo keeps scale 1.
        logo.Add(new OrientationFix { Owl = logo, AspectRatioValues = [new(16 / 9f, 1), new(9 / 16f, 0.62f)] });

        var holder = canvas.AddUi("ProgressBar", new(720, 104), at: new(0, 150), anchor: new(0.5f, 0));
        holder.AddUiFill("Frame").Add(new UiImage { Sprite = Art.Ui.ProgressFrame });
        // ProgressBar sets Fill from its Value and places the knob by this image's width: at half
        // full the knob's X offset is 0.
        var fill = holder.AddUi("Fill", new(676, 48), at: new(0, GrooveHeight)).Add(new UiImage { Sprite = Art.Ui.ProgressFill, Fill = 0 });
        var knob = holder.AddUi("Knob", new(KnobSize, KnobSize), at: new(0, GrooveHeight));
        knob.Add(new UiImage { Sprite = Art.Ui.ProgressKnob });
        // The UiGroup sits on the canvas, so the closing fade takes logo and bar together.
        canvas.Add(new Loader
        {
            SkeletonAnimation = skeleton,
            Picture = canvas.Add(new UiGroup { FadesAsOne = true }),
            ProgressBarHolder = holder,
            ProgressBar = holder.Add(new ProgressBar { FillImage = fill, Knob = knob }),
            NextScene = SceneList.Find(nameof(Activities.Scenes.Bootloader))!,
            FirstScreen = SceneList.Find(InitialSceneLoader.FirstScene.ToString()),
        });
    }
}
