namespace Zudadezadar.Gameplay.Mechanic.Dressup;

/// <summary>The child tries parts on for as long as it likes, and goes on by the green button.</summary>
public sealed class DressUpAction : ChildsTurnAction
{
    private const float SecondsToChoose = 7; // who looks at what is on the car isn't sent on
    private const float BurstGap = 0.8f; // longest pause between the taps of one burst
    private const float LongestBurst = 2.5f; // who still taps then has seen these parts, and wants to get on

    private double startedAt;
    private double tappedAt;

    public required DressupPanelController Panel { get; init; }

    public required InteractionDetector DoneButton { get; init; }

    // A hand at the last part would lie on the green button, and a child would go on without any.
    public override IEnumerable<Chance> Chances => Panel.CurrentSelectedItem == null ? Panel.DressupPanelItems.SkipLast(1).Select(static item => new Chance(item.Node)) : [new(DoneButton.Node)];

    public override void StartAction()
    {
        base.StartAction();
        startedAt = tappedAt = Time.Now;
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
        var isSameBurst = Time.Now < Math.Min(tappedAt + BurstGap, startedAt + LongestBurst);
        tappedAt = Time.Now;
        if (isSameBurst && Panel.CurrentSelectedItem == null)
            return; // it was meant for the parts before, and would pass these by unseen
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
