namespace Activities.VuzaDadaraz;

public sealed class TurnOnWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    public required Machine Machine { get; init; }

    protected override IEnumerator<Wait?> Tell()
    {
        Machine.ButtonOn();
        Machine.Button.AddTriggerAction(HandleButtonClicked);
        Chore = new(Machine.Button.Node);
        yield return Wait.Until(() => Chore == null);
    }

    private void HandleButtonClicked()
    {
        Machine.Button.RemoveTriggerAction(HandleButtonClicked);
        Machine.ButtonWork();
        Chore = null;
    }
}
