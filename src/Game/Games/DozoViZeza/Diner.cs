/*
 * Plays the meal of one guest, from the laid plate to the last crumb. Add puts a plate and a hand
 * side by side under the feast, so the plate can drop in without moving the hand. Serve has to run
 * before Eat, because it fills the list of pieces that Eat works through. Eat moves the last piece
 * from the plate into the hand, bites it down stage by stage, and then sends it and the others to
 * the mouth through Vanish.
 */
namespace Activities.DozoViZeza;

/// <summary>A guest at the table. It takes a piece into both paws, bites until it is gone, and the others hop into its mouth.</summary>
public sealed class Diner : Component, IUsesPictures
{
    public const float MealSeconds = 2.3f;

    private const float ToMouthSeconds = 0.35f;
    private const float BitesAfter = 0.76f; // in its clip
    private const float NextBite = 0.3f;
    private const float HopSeconds = 0.28f;
    private const float HopStep = 0.15f;
    private const float AllHop = 0.6f; // however many they are
    private const float BiteUpwards = 38; // turns the bitten corner to the mouth
    private const float InHand = 0.95f;
    private const float ArmLength = 250;
    private const int HandOrder = Plate.Order + 15;

    private static readonly Vector3 mouth = new(0, 1.7f, 0); // from its feet
    private static readonly Vector2 grip = new(1, -0.25f);

    /// <summary>
    /// In the order in which they were laid. Eat takes the last one into the paws, so it fails on
    /// an empty list.
    /// </summary>
    private readonly List<Piece> pieces = [];
    private Tween holdOut;

    public required WumbleMealQueueAnimator Wumble { get; init; }

    public required Node Dish { get; init; }

    /// <summary>What it holds, if anything.</summary>
    public required Node Hand { get; init; }

    public required Node Paws { get; init; }

    public required IReadOnlyList<(Food Food, Sprite[] Stages)> Foods { get; init; }

    private static ParticleTemplate Crumbs => new(Effects.Pop.Effect with { Sprites = [Art.Particles.Crumb], Burst = 6, Speed = (1, 3), Force = new(0, -9), Life = (0.5f, 0.8f), Size = (0.12f, 0.26f) });

    private sealed record Piece(SpriteRenderer Picture, Food Food, Sprite[] Stages)
    {
        public Node Node => Picture.Node;
    }

    /// <param name="foods">What the kitchen has, as it looks whole and after each bite.</param>
    public static Diner Add(Node feast, WumbleMealQueueAnimator wumble, Vector3 plateAt, float plateScale, IReadOnlyList<(Food Food, Sprite[] Stages)> foods)
    {
        var plate = feast.Add("Plate", plateAt);
        plate.Scale = new(plateScale);
        Plate.AddPicture(plate);
        // The hand has the scale of the plate, so a piece's own scale means the same under either
        // parent.
        var hand = feast.Add("Hand", plateAt);
        hand.Scale = new(plateScale);
        // One order below the held piece, which therefore covers the paws.
        var paws = BothPaws.Add(wumble.SpineController, hand, grip, HandOrder - 1, ArmLength);
        paws.Active = false;
        return plate.Add(new Diner { Wumble = wumble, Dish = plate, Hand = hand, Paws = paws, Foods = foods });
    }

    public void ListPictures(PictureNeeds needs)
    {
        foreach (var stage in Foods.SelectMany(food => food.Stages))
            needs.Add(stage, 0.75f);
        Crumbs.Effect.ListPictures(needs);
    }

    /// <summary>What the child has laid on its plate, piece for piece, where it lay.</summary>
    public void Serve(Wish wish)
    {
        for (var i = 0; i < wish.AddedIngredients.Count; i++)
        {
            var food = wish.AddedIngredients[i];
            var place = PlateLayout.PlaceOf(wish, i);
            var node = Dish.Add($"{food.Name}", place.At.WithZ(0));
            node.Scale = new(place.Scale);
            // First throws for a food that is not in Foods, so that list has to cover what lies on
            // the plate. FeastPart.Add gathers it from the pieces of all wishes.
            var stages = Foods.First(known => known.Food == food).Stages;
            pieces.Add(new(node.Add(new SpriteRenderer { Sprite = stages[0], Order = Plate.Order + 1 + place.Rank }), food, stages));
        }
        Wumble.Get<TicklishWumble>()!.AddTriggerAction(HoldOut);
    }

    /// <summary>All that is on its plate. Takes <see cref="MealSeconds"/>.</summary>
    public IEnumerator<Wait?> Eat()
    {
        var piece = pieces[^1];
        var node = piece.Node;
        // Read before the piece changes its parent: this is its place on the plate, where Vanish
        // later leaves the crumb.
        var home = node.Position;
        Paws.Active = true;
        Wumble.CurrentPlayingMix = WumbleSpineAnimationsMixType.EatMix;
        Wumble.SpineController.PlayRandomAnimation(WumbleSpineAnimationsMixType.EatMix, loop: true);
        Hand.WorldPosition = node.WorldPosition;
        node.SetParent(Hand);
        piece.Picture.Order = HandOrder;
        // Starts after 0.76 - 0.35 - 0.1 = 0.31 s, so the piece is at the mouth 0.1 s before the
        // first bite.
        Motion.Together(Hand.MoveWorldTo(Wumble.Node.ToWorld(mouth), ToMouthSeconds, Ease.OutSine), node.TurnTo(BiteUpwards, ToMouthSeconds, Ease.OutSine), node.ScaleTo(InHand, ToMouthSeconds, Ease.OutSine)).Play(BitesAfter - ToMouthSeconds - 0.1f);
        yield return Wait.Seconds(BitesAfter);

        Bite(piece);
        while (piece.Picture.Sprite != piece.Stages[^1])
        {
            yield return Wait.Seconds(NextBite);
            Bite(piece);
        }
        // Up to four pieces follow each other by 0.15 s. More have to share 0.6 s, so six start
        // 0.1 s apart and a full plate does not stretch the meal.
        var step = MathF.Min(HopStep, AllHop / pieces.Count);
        for (var i = 0; i < pieces.Count; i++)
            Run(Vanish(pieces[^(i + 1)], home, NextBite / 2 + i * step));
        // Counts on two further bites in the loop, as with four stages: 0.76 + 2 * 0.3 + 0.94
        // gives the 2.3 s of MealSeconds. Another number of stages shifts the end by 0.3 s for
        // each.
        yield return Wait.Seconds(MealSeconds - BitesAfter - 2 * NextBite);
        Paws.Active = false;
    }

    private void Bite(Piece piece)
    {
        // The shown sprite itself tells how far the piece is eaten, and the index stops at the
        // last stage. The stages have to differ from each other, since IndexOf finds the first
        // match and a repeated sprite could keep the loop in Eat from ending.
        piece.Picture.Sprite = piece.Stages[Math.Min(Array.IndexOf(piece.Stages, piece.Picture.Sprite) + 1, piece.Stages.Length - 1)];
        Hand.PunchPosition(new(0, 0.12f, 0), 0.3f, 4).Play();
        Munch(piece, volume: 0.7f);
    }

    /// <summary>Into the mouth, and a crumb is left where it lay.</summary>
    private IEnumerator<Wait?> Vanish(Piece piece, Vector3 homeInHand, float after)
    {
        // Asked before the wait and the hop. A held piece has its position relative to the hand,
        // so its old home is used for the crumb, and it goes straight to the mouth without an arc.
        var isInHand = piece.Node.Parent == Hand;
        var crumb = Dish.Add("Crumb", (isInHand ? homeInHand : piece.Node.Position) - new Vector3(0, 0.2f, 0));
        crumb.Angle = Session.Random.Range(0f, 360f);
        crumb.Add(new SpriteRenderer { Sprite = Art.Particles.Crumb, Size = new(0.16f, 0.13f), Color = piece.Food.Crumbs, Order = Plate.Order + 1 });
        yield return Wait.Seconds(after);
        piece.Picture.Order = HandOrder;
        Motion.Together(piece.Node.HopTo(Wumble.Node.ToWorld(mouth), isInHand ? 0 : 0.6f, HopSeconds, Ease.InSine), piece.Node.ScaleTo(0.1f, HopSeconds, Ease.InQuad)).Play(() =>
        {
            Munch(piece, volume: 0.4f);
            piece.Node.Destroy();
        });
    }

    private void Munch(Piece piece, float volume)
    {
        ParticlesPlayer.PlayParticlesSimple(Crumbs, Wumble.Node.ToWorld(mouth + new Vector3(0, 0.3f, 0)), piece.Food.Crumbs, 1);
        AudioController.TryPlaySound(SoundClip.Find("sounds/characters/Eat"), volume: volume, pitch: Session.Random.Range(0.9f, 1.15f));
    }

    /// <summary>To the child who has touched it.</summary>
    private void HoldOut()
    {
        // Ends a punch that still runs, so that quick touches do not add up: the next line reads
        // the scale of the hand and would otherwise take a swollen one.
        holdOut.Complete();
        holdOut = Hand.PunchScale(new Vector3(0.5f) * Hand.Scale, 0.6f, 1).Play();
    }
}
