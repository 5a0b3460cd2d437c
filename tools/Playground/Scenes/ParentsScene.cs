using MVC_PortraitNavigation.ParentalArea.Controllers;
using MVC_PortraitNavigation.ParentalArea.Views;
using MVC_PortraitNavigation.ParentalArea.Views.CreateAccount;

namespace Wumbles.Playground;

/// <summary>The parents' area without its gate, one scene for each card.</summary>
internal static class ParentsScene
{
    public static readonly (string Name, Action<Node> Build)[] All =
    [
        ("Parents", Show(static _ => { })),
        ("ParentsChild", Show(static area => area.HandleAddChildButtonPressed())),
        ("ParentsSignIn", Show(static area => area.ShowView<ViewSignIn>())),
        ("ParentsAccount", Show(static area => area.ShowView<ViewCreateAccount>())),
        ("ParentsSettings", Show(static area => area.ShowView<ViewSettings>())),
        ("ParentsFeedback", Show(static area => area.ShowView<ViewFeedbackForm>())),
        ("ParentsNews", Show(static area => area.ShowView<ViewNews>())),
        ("ParentsPrintables", Show(static area => area.ShowView<ViewPrintableWorksheets>())),
        ("ParentsQuestions", Show(static area => area.ShowView<ViewFAQ>())),
    ];

    private static Action<Node> Show(Action<ParentalAreaManager> choose) => scene =>
    {
        scene.Add("Camera").Add(new Camera { Background = Color.Hex("#C0B2E8"), ShowsSurroundings = true });
        scene.Add(new Opener { Area = ParentsArea.AddArea(scene, []), Choose = choose });
    };

    private sealed class Opener : Component
    {
        public required ParentalAreaManager Area { get; init; }

        public required Action<ParentalAreaManager> Choose { get; init; }

        protected override void OnStarted()
        {
            NobiInAppBrowser.instance.PageView ??= PageView.Add(Session.Kept);
            Area.TryOpen(true);
            Choose(Area);
        }
    }
}
