/*
 * Lights the machine's button and waits until the child has pressed it.
 */
namespace Activities.VuzaDadaraz;

public sealed class TurnOnWasherDryerPart_SockSorter : WasherDryerPartBase_VuzaDadaraz
{
    public required Machine Machine { get; init; }

    protected override IEnumerator<Wait?> Tell()
    {
        Machine.ButtonOn();
        Machine.Button.AddTriggerAction(HandleButtonClicked);
        // Nothing is yielded here, so the button shines as soon as Tell is called. The wait ends
        // when the handler clears Chore.
        return LetDo(new(Machine.Button.Node));
    }

    /// <summary>
    /// It takes itself off first, so one press starts the machine once.
    /// </summary>
    private void HandleButtonClicked()
    {
        Machine.Button.RemoveTriggerAction(HandleButtonClicked);
        Machine.ButtonWork();
        Chore = null;
    }
}
