namespace Activities.VuzaDadaraz;

/// <summary>A stage in the laundry.</summary>
public abstract class WasherDryerPartBase_VuzaDadaraz : PartBase_VuzaDadaraz
{
    protected WasherDryerPartBase_VuzaDadaraz() => PartType = PartName_VuzaDadaraz.WasherDryer;

    public required SorterReferences_VuzaDadaraz SorterReferences { get; init; }

    public required WumbleReferences_VuzaDadaraz WumbleReferences { get; init; }

    public override IEnumerable<Node> ObjectsToHide => [SorterReferences.Room];

    protected WumbleAnimator_VuzaDadaraz Wumble => WumbleReferences.WumbleAnimator;

    protected SockPile_VuzaDadaraz SockPile => SorterReferences.MainBasketSockPile;

    /// <summary>Waits until the child has done it. The hand shows it at once, as each stage asks for something else.</summary>
    protected IEnumerator<Wait?> LetDo(Chore chore)
    {
        Chore = chore;
        Hint.ShowNow();
        yield return Wait.Until(() => Chore == null);
    }

    /// <summary>The child carries the pile there.</summary>
    protected IEnumerator<Wait?> Carry(SortObject_VuzaDadaraz goal, SoundType_VuzaDadaraz pickUpSound, SoundType_VuzaDadaraz placeSound)
    {
        SockPile.Initialize(goal, HandleSockPileSorted, pickUpSound);
        SockPile.SetUniqueDragEndTransformParents(SorterReferences.MainDynamicObjectPivot);
        SockPile.OnClick += Hint.NoteProgress; // no hand shows a second pile while the first one flies
        yield return Wait.For(LetDo(new(SockPile.Node, goal.SortTransforms[0])));
        SockPile.OnClick -= Hint.NoteProgress;
        placeSound.PlayClip();
    }

    /// <summary>Its open door shines meanwhile.</summary>
    protected IEnumerator<Wait?> Carry(Machine machine, SoundType_VuzaDadaraz pickUpSound, SoundType_VuzaDadaraz placeSound)
    {
        SockPile.OnDragStart += Beat;
        SockPile.OnDragEnd += Shine;
        machine.Invite(true);
        yield return Wait.For(Carry(machine.SortObject, pickUpSound, placeSound));
        SockPile.OnDragStart -= Beat;
        SockPile.OnDragEnd -= Shine;
        machine.Invite(false);
        machine.Load.Node.PunchScale(new(0.1f, 0.1f, 0), 0.3f, 4).Play();

        void Beat(Node _) => machine.Invite(true, isCarrying: true);

        void Shine(Node _) => machine.Invite(true);
    }

    private void HandleSockPileSorted() => Chore = null;
}
