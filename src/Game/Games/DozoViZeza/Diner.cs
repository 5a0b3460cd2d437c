namespace Activities.DozoViZeza;

/// <summary>A guest at the table. It takes a piece into both paws, bites, chews with pleasure and puts back what is left.</summary>
public sealed class Diner : Component, IUsesPictures
{
    public const float BiteSeconds = 2.3f;

    private const float ToMouthSeconds = 0.35f;
    private const float BitesAfter = 0.76f; // in its clip, as the next
    private const float PutsBackAfter = 1.15f;
    private const float HomeSeconds = 0.3f;
    private const float BiteUpwards = 38; // turns the bitten corner to the mouth
    private const float InHand = 1.4f;
    private const float ArmLength = 250;
    private const int PlateOrder = 12;
    private const int HandOrder = PlateOrder + 10;
    private const int MostPieces = 4;

    private static readonly Vector3 mouth = new(0, 1.7f, 0); // from its feet
    private static readonly Vector2 grip = new(1, -0.25f);
    private static readonly Vector2[][] places =
    [
        [new(0, 0.34f)],
        [new(-0.92f, 0.3f), new(0.92f, 0.3f)],
        [new(0, 0.74f), new(-1.2f, 0.14f), new(1.12f, 0.1f)],
        [new(-0.66f, 0.76f), new(0.72f, 0.78f), new(-1.34f, 0.08f), new(1.2f, 0.06f)],
    ];

    private readonly List<Piece> pieces = [];
    private Tween holdOut;
    private int next;

    public required WumbleNPCAnimator Wumble { get; init; }

    public required Node Plate { get; init; }

    /// <summary>What it holds, if anything.</summary>
    public required Node Hand { get; init; }

    public required Node Paws { get; init; }

    public required IReadOnlyList<(Food Food, Sprite[] Stages)> Foods { get; init; }

    private static ParticleTemplate Crumbs => new(Effects.Pop.Effect with { Sprites = [Art.Particles.Crumb], Burst = 6, Speed = (1, 3), Force = new(0, -9), Life = (0.5f, 0.8f), Size = (0.12f, 0.26f) });

    private sealed record Piece(SpriteRenderer Picture, Food Food, Sprite[] Stages, Vector3 Home)
    {
        public int Bites { get; set; }
    }

    /// <param name="foods">What the kitchen has, as it looks whole and after each bite.</param>
    public static Diner Add(Node feast, WumbleNPCAnimator wumble, Vector3 plateAt, float plateScale, IReadOnlyList<(Food Food, Sprite[] Stages)> foods)
    {
        var plate = feast.Add("Plate", plateAt);
        plate.Scale = new(plateScale);
        plate.Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.Plate, Order = PlateOrder });
        var hand = feast.Add("Hand", plateAt);
        hand.Scale = new(plateScale);
        var paws = BothPaws.Add(wumble, hand, grip, HandOrder - 1, ArmLength);
        paws.Active = false;
        return plate.Add(new Diner { Wumble = wumble, Plate = plate, Hand = hand, Paws = paws, Foods = foods });
    }

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var stage in Foods.SelectMany(food => food.Stages))
            needs.Add(stage, 0.75f);
        Crumbs.Effect.ListPictures(needs);
    }

    /// <summary>What the child gave it, one of each food first.</summary>
    public void Serve(Wish wish)
    {
        var kinds = wish.Pieces.Distinct().ToList();
        var served = kinds.Concat(kinds.SelectMany(kind => wish.Pieces.Where(piece => piece == kind).Skip(1))).Take(MostPieces).ToList();
        for (var i = 0; i < served.Count; i++)
        {
            var home = places[served.Count - 1][i].WithZ(0);
            var node = Plate.Add($"{served[i].Name}", home);
            node.Scale = new(served.Count > 2 ? 0.64f : 0.74f);
            var stages = Foods.First(food => food.Food == served[i]).Stages;
            pieces.Add(new(node.Add(new SpriteRenderer { Sprite = stages[0], Order = PlateOrder + 1 + i }), served[i], stages, home));
        }
        Wumble.Get<TicklishWumble>()!.AddTriggerAction(HoldOut);
    }

    /// <summary>Takes <see cref="BiteSeconds"/>.</summary>
    public IEnumerator<Wait?> Bite()
    {
        var piece = pieces[next++ % pieces.Count];
        var node = piece.Picture.Node;
        var (order, size) = (piece.Picture.Order, node.Scale);
        Paws.Active = true;
        Wumble.CurrentPlayingMix = WumbleSpineAnimationsMixType.EatMix;
        Wumble.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.EatMix, loop: true);
        Hand.WorldPosition = node.WorldPosition;
        node.SetParent(Hand);
        piece.Picture.Order = HandOrder;
        Motion.Together(Hand.MoveWorldTo(Wumble.Node.ToWorld(mouth), ToMouthSeconds, Ease.OutSine), node.TurnTo(BiteUpwards, ToMouthSeconds, Ease.OutSine), node.ScaleTo(size * InHand, ToMouthSeconds, Ease.OutSine)).Play(BitesAfter - ToMouthSeconds - 0.1f);
        yield return Wait.Seconds(BitesAfter);

        piece.Bites = Math.Min(piece.Bites + 1, piece.Stages.Length - 1);
        piece.Picture.Sprite = piece.Stages[piece.Bites];
        Hand.PunchPosition(new(0, 0.12f, 0), 0.3f, 4).Play();
        ParticlesPlayer.PlayParticlesSimple(Crumbs, Hand.WorldPosition + new Vector3(0, 0.3f, 0), piece.Food.Crumbs, 1);
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Eat"), volume: 0.7f, pitch: Session.Random.Range(0.9f, 1.15f));
        yield return Wait.Seconds(PutsBackAfter - BitesAfter);

        holdOut.Complete();
        Motion.Together(Hand.MoveWorldTo(Plate.ToWorld(piece.Home), HomeSeconds, Ease.InOutSine), node.TurnTo(0, HomeSeconds, Ease.InOutSine), node.ScaleTo(size, HomeSeconds, Ease.InOutSine)).Play(() =>
        {
            node.SetParent(Plate);
            node.Position = piece.Home;
            piece.Picture.Order = order;
        });
        yield return Wait.Seconds(BiteSeconds - PutsBackAfter);
    }

    /// <summary>To the child who has touched it.</summary>
    private void HoldOut()
    {
        holdOut.Complete();
        holdOut = Hand.PunchScale(new Vector3(0.5f) * Hand.Scale, 0.6f, 1).Play();
    }
}
