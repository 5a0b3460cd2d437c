namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>The child tries parts on for as long as it likes, and goes on by the green button.</summary>
public sealed class DressUpAction : ChildsTurnAction
{
    private const float SecondsToChoose = 7; // who looks at what is on the car isn't sent on

    public required DressupPanelController Panel { get; init; }

    public required InteractionDetector DoneButton { get; init; }

    // A hand at the last part would lie on the green button, and a child would go on without any.
    public override IEnumerable<Chance> Chances => Panel.CurrentSelectedItem == null ? Panel.DressupPanelItems.SkipLast(1).Select(static item => new Chance(item.Node)) : [new(DoneButton.Node)];

    public override void StartAction()
    {
        base.StartAction();
        Panel.Node.Active = true;
        Panel.OnSelectionChanged += NoteProgress;
        DoneButton.OnTouchDown += Finish;
    }

    public override void StopAction()
    {
        base.StopAction();
        PutAway();
    }

    protected override void OnCreated()
    {
        Panel.Node.Active = false;
        Node.Add(new TutorialHandController { MainAction = this, HandInterval = SecondsToChoose, Remind = () => Garage.Say(Panel.CurrentSelectedItem == null ? "DressReminder" : "DressNext") });
    }

    private void Finish(int finger, Vector2 place)
    {
        PutAway();
        ActionCompleted();
    }

    private void PutAway()
    {
        Panel.OnSelectionChanged -= NoteProgress;
        DoneButton.OnTouchDown -= Finish;
        Panel.CurrentSelectedItem?.ItemOutline.Hide();
        Panel.Node.Active = false;
    }
}
