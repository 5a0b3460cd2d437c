namespace Zudadezadar.Gameplay.Police;

/// <summary>The officer holds it, leaves drop in behind its rim, and a heap grows.</summary>
internal sealed class Barrow
{
    private const int Back = Patrol.Figure + 2;
    private const float HeapRise = 0.4f;
    private const int LeavesForADip = 3;

    private static readonly string[] heapNames = ["heap-1", "heap-2", "heap-3"];

    private readonly AudioPlayerFunctionality rustle = new([SoundClip.Get("sounds/Crumple01"), SoundClip.Get("sounds/Crumple02")], volume: 0.5f);
    private readonly Node barrow;
    private readonly Node[] heaps;
    private readonly Vector3[] heapPlaces;
    private Tween dip;
    private int dropped;
    private int full;

    public Barrow(Node place, WumbleNPCAnimator officer)
    {
        barrow = place.Add("Barrow", Props.At(704, 1000));
        barrow.Scale = new(-1, 1, 1);
        barrow.PutShadow(new(0.4f, 0, 0), 5, Patrol.Behind + 1);
        // It stands on the 388th row of its drawing, and leaves come between its wall and its heap, and its rim.
        var parts = barrow.Add("Parts", new(0, 1.73f, 0))
            .AddParts(Art.Games.Police.Barrow, Back, "back")
            .AddParts(Art.Games.Police.Barrow, Back + 1, "heap-3", "heap-2", "heap-1")
            .AddParts(Art.Games.Police.Barrow, Patrol.Thing + 1, "front", "wheel");
        heaps = [.. heapNames.Select(parts.Part)];
        heapPlaces = [.. heaps.Select(static heap => heap.Position)];
        foreach (var heap in heaps)
            heap.Active = false;
        place.Add("Paw on the barrow").Add(new HoldingArm
        {
            Wumble = officer.SpineController,
            Thing = barrow,
            Order = Back - 1,
            Grip = new(2.1f, 1.85f),
            HandleAngle = 77,
            Sleeve = Patrol.Sleeve,
        });
    }

    /// <summary>Where leaves drop in.</summary>
    public Vector3 Opening => barrow.ToWorld(new(-0.7f, 1.7f, 0));

    /// <param name="share">Of all leaves that belong into it.</param>
    public void Take(float share)
    {
        if (++dropped % LeavesForADip == 0)
        {
            rustle.Play();
            barrow.PunchPosition(new(0, -0.06f, 0), 0.25f, 8).Play(ref dip);
        }
        while (full < heaps.Length && share >= (full + 1f) / heaps.Length)
        {
            var (heap, rest) = (heaps[full], heapPlaces[full]);
            full++;
            heap.Active = true;
            heap.Position = rest - new Vector3(0, HeapRise, 0);
            heap.MoveTo(rest, 0.25f, Ease.OutBack).Play();
        }
    }

    /// <summary>As if everything had been swept.</summary>
    public void Fill()
    {
        for (; full < heaps.Length; full++)
            heaps[full].Active = true;
    }

    /// <summary>Proud of it, the officer tips it a little.</summary>
    public void Tip() => Motion.Sequence(barrow.TurnTo(4, 0.3f, Ease.OutBack), Motion.Pause(1.4f), barrow.TurnTo(0, 0.3f, Ease.InOutSine)).Play();
}
