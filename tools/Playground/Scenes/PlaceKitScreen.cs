namespace Wumbles.Playground;

/// <summary>Covers, messages, buttons and what is loaded later.</summary>
internal static class PlaceKitScreen
{
    /// <summary>Adds its stages, which come after the others.</summary>
    public static void Add(Node scene, RolePlayScript script)
    {
        var ok = CustomButtonUI.Add(UIBranchCanvas.SaveAreaContentParent!, "Ok", Art.Ui.ButtonOk, new(170, 170), at: new(-140, 130), anchor: new(1, 0));
        ok.Node.Active = false;
        var plum = TransitionScreenController.Add(scene, Color.Hex("#7B4FA8"));
        script.AddMilestone("Message")
            .Then(() => (scene.GetBelow<Camera>()!.Node.X, ok.Node.Active) = (0, true))
            .Then(new ShowMessageAction { MessageToShow = "Press the green button", MessageDisplayMode = MessageDisplayMode.Forever })
            .Then(new ClickOnButtonAction { ButtonsToClick = [ok] })
            .Then(new HideMessageAction())
            .Then(() => ok.SetButtonInteractable(false))
            .Wait(1)
            .Then(() => script.TransitionScreen.SetCustomTransitionScreen(plum))
            .Behind(script.TransitionScreen, Leave)
            .Then(() => script.TransitionScreen.SetCustomTransitionScreen(null))
            .IfSkipped(Leave);

        void Leave() => ok.Node.Active = false;
    }
}
