/*
 * Plays the close-up steps of tooth cleaning: flossing, tapping germs, brushing, scraping the
 * tongue and a last look at shining teeth. The four cleaning steps are coroutines that set the
 * pictures with Open and check once per frame what is left until it is done; Inspect only shines.
 * A tool is handed out with Use and taken back with PutAway, and in between Chore holds what to
 * move and where to. The steps share the two picture renderers, Chore, the face's gaze and one
 * marker node, so they have to run one at a time.
 */
using static Wumbles.Art.Games.Shared;
using static Wumbles.Art.Games.TeethCleaning;

namespace Activities.TeethCleaning;

/// <summary>The mouth through the magnifier, and what is cleaned there.</summary>
public sealed class CloseUpMouth : Component
{
    /// <summary>
    /// The layers from back to front: mouth 10, dirt 11, shine 12, tongue 20, its coating 21, the
    /// light on the coating 22, bits of food 25, germs and foam 30.
    /// </summary>
    private const int MouthOrder = 10;
    private const int DirtOrder = 11;
    private const int BitOrder = 25;
    private const float FlossReaches = 1;
    private const float BrushReaches = 1.25f; // from the middle of a tooth up to its rim
    private const float PullSeconds = 0.3f;
    private const int MostGermsBack = 3;
    private const float ChanceToComeBack = 0.3f;
    private const int MostLit = 4;
    private const float TongueIsDone = 0.78f; // a thin rest at the rim is hard to find, and fades by itself

    private static readonly Vector3 mouthPlace = new(0, -1.95f, 0);
    private static readonly Vector3 tonguePlace = new(0, -2.9f, 0);
    private static readonly DrawingName[] bits = [BitBerry, BitBread, BitCarrot, BitCheese, BitPopcorn, BitSpinach, BitTomato];
    private static readonly DrawingName[] paleBits = [BitBread, BitCheese, BitPopcorn]; // hardly seen on yellow teeth
    private static readonly (Vector3 At, float Scale)[] foamInBristles = [(new(-1.17f, 0.34f, 0), 0.41f), (new(0.12f, -0.95f, 0), 0.37f), (new(0.82f, 0.77f, 0), 0.3f)];

    private static readonly SpokenLine brushingReminder = new(ActivityName.TeethCleaning, "BrushingTeethNarrationReminder");

    /// <summary>
    /// Add sets both renderers after the component exists, and Open writes to them, so make a
    /// CloseUpMouth only through Add.
    /// </summary>
    private SpriteRenderer mouth = null!;
    private SpriteRenderer dirt = null!;

    public required CloseUpFace Face { get; init; }

    /// <summary>Its colour, as the drawings name it.</summary>
    public required string Fur { get; init; }

    public required TeethCleaningDifficultyData Level { get; init; }

    /// <summary>
    /// Null while there is nothing to do, as after PutAway. The loops replace the whole value when
    /// its thing or goal changes, and leave it alone otherwise.
    /// </summary>
    public Chore? Chore { get; private set; }

    public static CloseUpMouth Add(Node scene, string fur, TeethCleaningDifficultyData level)
    {
        var room = scene.Add("CloseUp");
        room.AddBackdrop(BgCloseUp);
        // Names the pictures that the steps put up only later. Germ kinds 1 to 6 must match those
        // TapGerms hands to Germ.Add, and a drawing new to a step belongs here too.
        room.Add(new LaterPictures
        {
            Sprites =
            [
                .. BrushForPaste.Pictures(scene.Session.Get<Drawings>(), fur), Wumbles.Art.Games.TeethCleaning.Floss, Toothpaste, BrushFor(fur), ToothbrushBrushingPaste, TongueOut, TongueCoating, TongueScraper,
                MouthTeeth, MouthTeethDirty, MouthOpen, MouthOpenDirty, MouthTongue, MouthTeethShine, Foam1, Foam2, Foam3, .. bits.Select(bit => (Sprite)bit),
                .. Enumerable.Range(1, 6).SelectMany(kind => (Sprite[])[new DrawingName($"games/TeethCleaning/germ-{kind}"), new DrawingName($"games/TeethCleaning/germ-{kind}-ouch")]),
            ],
        });
        var closeUp = room.Add(new CloseUpMouth { Face = CloseUpFace.Add(room, new($"games/TeethCleaning/face-{fur}")), Fur = fur, Level = level });
        closeUp.mouth = room.Add("Mouth", mouthPlace).Add(new SpriteRenderer { Sprite = MouthTeeth, Order = MouthOrder });
        closeUp.dirt = room.Add("Dirt", mouthPlace).Add(new SpriteRenderer { Sprite = MouthTeethDirty, Order = DirtOrder });
        return closeUp;
    }

    /// <summary>Food between the teeth is pulled out.</summary>
    public IEnumerator<Wait?> Floss()
    {
        Open(MouthTeeth, MouthTeethDirty);
        var tool = HygieneTool.Add(Node, Wumbles.Art.Games.TeethCleaning.Floss, new(420, 620), new(210, 70), 0.9f, -20, new(6.4f, -1.4f, 0));
        // Zip stops at the shorter side: six drawings on levels with pale bits (three, each
        // twice), seven otherwise, and places beyond that stay empty. Zip is lazy, and ToList runs
        // it just once, so no bit is added twice.
        var left = MouthPlaces.PickBits(Level).Zip((Level.HasPaleBits ? [.. paleBits, .. paleBits] : bits).Shuffled(), AddBit).ToList();
        Predicate<Node> isMet = bit => tool.IsOver(bit.WorldPosition.XY(), FlossReaches) || tool.IsFingerOn(bit.WorldPosition.XY());
        // Longer than the 0.3 seconds a bit needs at most to pop up, so the floss finds them at
        // full size.
        yield return Wait.Seconds(0.4f);
        Use(tool);
        LightRest(left, 2.5f, BitOrder);
        while (left.Count > 0)
        {
            if (Chore?.Goal != left[0])
                Chore = new(tool.Node, left[0], WorksAtTip: true);
            Watch(tool);
            // One bit per frame at most. It leaves the list before Pull starts, or the floss would
            // meet it again during the pull.
            if (left.Find(isMet) is { } met)
            {
                left.Remove(met);
                tool.Shake();
                Run(Pull(met));
                LightRest(left, 2.5f, BitOrder);
            }
            yield return null;
        }
        PutAway(tool);
        yield return Wait.Seconds(PullSeconds + 0.8f); // the last one is out of sight
        Face.Enjoy();
        yield return Wait.Seconds(0.8f);
    }

    /// <summary>Some germs come back.</summary>
    public IEnumerator<Wait?> TapGerms()
    {
        Open(MouthOpen, MouthOpenDirty);
        var back = 0;
        // Select is lazy, and going through it again would add new germs, hence the array. Kinds
        // go round, so the seventh germ (i = 6) is kind 1 again.
        var germs = MouthPlaces.PickGerms(Level).Select((place, i) => Germ.Add(Node, 1 + i % 6, place.At, place.Scale)).ToArray();
        yield return Wait.Seconds(0.1f);
        Face.Startle();
        foreach (var germ in germs)
        {
            germ.OnPoked += Face.BeGlad;
            germ.OnPoked += LightGerms;
            // Runs when a tapped germ has shrunk away. A random number up to 0.3 brings it back,
            // until three have come back in all, counted over the germs together, so the step
            // comes to an end.
            germ.OnTap += _ =>
            {
                if (back >= MostGermsBack || Session.Random.NextSingle() > ChanceToComeBack)
                    return;
                back++;
                germ.Appear(0.2f);
            };
            // Appear marks the germ alive at once, whatever the delay, so the loop below doesn't
            // end before the germs are seen.
            germ.Appear(Session.Random.Range(0, 0.3f));
        }
        LightGerms();
        // A tapped germ is no longer alive but still shrinking, and may come back when it is gone,
        // so its size counts too.
        while (Array.Exists(germs, static germ => germ.IsAlive || germ.Node.Scale.X > 0))
        {
            var next = Array.Find(germs, static germ => germ.IsInteractive)?.Node;
            if (Chore?.Thing != next)
                Chore = next == null ? null : new(next);
            Face.Watched = Chore?.Thing;
            yield return null;
        }
        Chore = null;
        Face.Enjoy();
        yield return Wait.Seconds(0.8f);

        // Germ clears IsAlive before it raises OnPoked, so the germ just tapped is neither counted
        // nor lit here.
        void LightGerms() => LightRest([.. germs.Where(static germ => germ.IsAlive).Select(static germ => germ.Node)], 2.7f, Germ.Order, hasRing: false);
    }

    /// <summary>Paste on the brush, and foam on every tooth.</summary>
    public IEnumerator<Wait?> Brush()
    {
        Open(MouthTeeth, MouthTeethDirty);
        var tube = HygieneTool.Add(Node, Toothpaste, new(360, 600), new(180, 568), 0.8f, -15, new(6.6f, -1, 0));
        var waiting = BrushForPaste.Add(Node, Fur, tube);
        waiting.Brush.Appear(isInteractive: false);
        Use(tube);
        Chore = new(tube.Node, waiting.Bristles, Stays: true);
        yield return Wait.Until(() => waiting.IsFull);
        yield return Wait.Seconds(0.3f); // one looks at it
        PutAway(tube);
        waiting.Brush.Disappear();
        yield return Wait.Seconds(0.4f);

        NarrationRequests.RequestNarration(Line("BrushingTeethNarration"));
        var brush = HygieneTool.Add(Node, BrushFor(Fur), new(860, 340), new(110, 184), 1.12f, -24, new(5.4f, -3.2f, 0)); // beside the teeth, or it would hide what is still to do
        var paste = brush.Picture.Add("Paste");
        paste.Add(new SpriteRenderer { Sprite = ToothbrushBrushingPaste, Order = HygieneTool.Order - 1 });
        Use(brush);
        var runaways = Runaway.AddAll(Node, brush);
        // A copy to strike off from: the whole of MouthPlaces.Foam is still needed for the sneeze
        // and by Shine.
        var places = MouthPlaces.Foam.ToList();
        List<Node> lit = [];
        List<Node> foam = [];
        var hasSneezed = false;
        AudioObject? sizzling = null, scrubbing = null;
        brush.OnDragStart += _ => scrubbing = TeethSounds.Play("BrushClip", loop: true);
        brush.OnDragEnd += _ => scrubbing?.StopSound(0.1f);
        while (places.Count > 0)
        {
            if (brush.IsDragging)
            {
                // CoverWithFoam is lazy, and AddRange runs it to its end, so places is already
                // shorter when the lights are checked next.
                foam.AddRange(CoverWithFoam(places, brush));
                lit.ForEach(light => light.Active = places.Exists(place => place.At == light.Position.XY()));
            }
            // Happens once, when four or fewer places are left, as lit stays filled afterwards. A
            // place is only coordinates, so each light needs a node of its own.
            if (places.Count <= MostLit && lit.Count == 0)
            {
                lit.AddRange(places.Select(place => Node.Add("Left", place.At.WithZ(0))));
                lit.ForEach(static place => Glimmer.Add(place, 1.5f, DirtOrder + 1));
                foreach (var runaway in runaways)
                    runaway.Flee(brush.Node.WorldPosition.XY()); // now only these places count
            }
            if (foam.Count > 0 && sizzling == null)
            {
                sizzling = TeethSounds.Play("SizzlingFoam", loop: true);
                paste.Active = false;
                FoamUp(brush);
            }
            if (brush.IsRubbing)
                Face.Tickle();
            // Integer division: were there 13 places, the half would be 6, and the sneeze would
            // come with 5 left.
            if (!hasSneezed && places.Count < MouthPlaces.Foam.Length / 2)
            {
                hasSneezed = true;
                Run(Sneeze());
            }
            // The last place may have been covered in this very pass, and places[0] would then
            // throw.
            if (places.Count > 0)
            {
                // The one marker is moved about, so a new goal shows in its position and not in
                // the node. It exists by now because Use called Marker.
                if (Chore?.Thing != brush.Node || marker!.Position.XY() != places[0].At)
                    Chore = new(brush.Node, Marker(places[0].At), WorksAtTip: true, Reminder: brushingReminder);
                Watch(brush);
            }
            yield return null;
        }
        // The last place can be covered in mid-drag, before OnDragEnd would end the sound.
        scrubbing?.StopSound(0.1f);
        PutAway(brush);
        // Done while foam covers the teeth, so they are clean when it slides off. Open sets the
        // alpha back to 1.
        dirt.Alpha = 0;
        yield return Wait.Seconds(0.8f);
        foreach (var blob in foam.Shuffled())
        {
            Motion.Together(blob.MoveYTo(blob.Y - 3, 0.5f, Ease.InQuad), blob.ScaleTo(0, 0.5f, Ease.InQuad)).Play(() => blob.Active = false);
            yield return Wait.Seconds(0.04f);
        }
        sizzling?.StopSound(0.5f);
        yield return Wait.For(Shine(1.6f));
    }

    /// <summary>Stroke by stroke the tongue comes clean.</summary>
    public IEnumerator<Wait?> ScrapeTongue()
    {
        Open(MouthTongue, dirtPicture: null);
        Node.Add("Tongue", tonguePlace).Add(new SpriteRenderer { Sprite = TongueOut, Order = 20 });
        var coating = Node.Add("Coating", tonguePlace);
        var mask = new DrawingFunctionality
        {
            DrawingRenderer = coating.Add(new SpriteRenderer { Sprite = TongueCoating, Order = 21 }),
            DrawMode = DrawMode.Erase,
            DrawingProgressDetector = new() { RequiredCompletionPercentage = TongueIsDone },
        };
        var scraper = HygieneTool.Add(Node, TongueScraper, new(360, 800), new(180, 140), 0.92f, 66, new(6, -0.6f, 0));
        var scraping = Node.Add("Scraping").Add(new DrawingController { DetectionTransform = scraper.Node, BrushRadius = 0.128f, DrawingFunctionalities = [mask] });
        scraper.OnDragStart += _ => scraping.StartDrawing();
        scraper.OnDragEnd += _ => scraping.StopDrawing();
        scraping.OnDrawingUpdated += hasProgressed =>
        {
            // Updates can come many times in a stroke. Waiting for the last sound to end keeps
            // sounds and shakes from piling up.
            if (!hasProgressed || erase is { IsPlaying: true })
                return;
            erase = TeethSounds.Play("Erase");
            scraper.Shake();
        };
        yield return Wait.Seconds(0.3f);
        Use(scraper);
        var rest = Node.Add("Left");
        rest.Active = false;
        // Starts as true so that the first pass, with the scraper still at rest, counts as letting
        // go and sets a goal.
        var wasDragging = true;
        while (!mask.DrawingProgressDetector.IsCompleted)
        {
            if (scraper.IsRubbing)
                Face.Tickle();
            // Looks for an undone spot only at the moment the scraper is let go, so the goal holds
            // still during a stroke.
            if (wasDragging && !scraper.IsDragging)
            {
                var undone = mask.FindUndone().XY();
                // The goal stays at -2.9 - 1.3 = -4.2 or higher: a spot at -4.6 gives -4.2. The
                // light isn't held back and sits on the spot itself.
                Chore = new(scraper.Node, Marker(undone with { Y = MathF.Max(undone.Y, tonguePlace.Y - 1.3f) }), WorksAtTip: true); // lower, the hand would leave the picture
                rest.WorldPosition = undone.WithZ(0);
                // Lit once more than 0.39 is done. The node is moved and used again, and
                // Glimmer.Add does nothing when it has its light already.
                rest.Active = mask.DrawingProgressDetector.CompletionPercentage > TongueIsDone / 2;
                if (rest.Active)
                    Glimmer.Add(rest, 1.5f, 22);
            }
            wasDragging = scraper.IsDragging;
            yield return null;
        }
        rest.Destroy();
        PutAway(scraper);
        Face.Enjoy();
        ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, tonguePlace);
        yield return Wait.Seconds(1);
        coating.Active = Node.Child("Tongue")!.Active = false;
        Open(MouthTeeth, dirtPicture: null);
    }

    /// <summary>Nothing to do but look. They go on shining.</summary>
    public IEnumerator<Wait?> Inspect() => Shine(3, goesOn: true);

    private AudioObject? erase;
    private Node? marker;
    /// <summary>
    /// Set only while foam sits on the nose; Watch then leaves the gaze to Sneeze.
    /// </summary>
    private Node? dab;

    private void Open(DrawingName picture, DrawingName? dirtPicture)
    {
        mouth.Sprite = picture;
        dirt.Sprite = dirtPicture is { } drawing ? drawing : null;
        // Brush ends with the dirt at alpha 0, and dirt opened after it would stay unseen.
        dirt.Alpha = 1;
    }

    private void Use(HygieneTool tool)
    {
        tool.Appear();
        Face.Watched = tool.Node;
        // A first goal for the time until the step sets the real one. Brush also counts on the
        // marker made here.
        Chore = new(tool.Node, Marker(new(-5, 0.4f)));
    }

    /// <summary>While the tool rests, its eyes lead to where it is wanted.</summary>
    private void Watch(HygieneTool tool)
    {
        // Needs a Chore, so call it only between Use and PutAway.
        if (dab == null)
            Face.Watched = tool.IsDragging ? tool.Node : Chore!.Goal;
    }

    private void PutAway(HygieneTool tool)
    {
        Chore = null;
        Face.Watched = null;
        tool.Disappear();
    }

    private Node Marker(Vector2 at)
    {
        marker ??= Node.Add("Marker");
        marker.WorldPosition = at.WithZ(0);
        return marker;
    }

    /// <summary>What is left of a step. Where the child has to search, only the very last.</summary>
    private void LightRest(List<Node> left, float width, int order, bool hasRing = true)
    {
        // With pale bits only the very last is lit; otherwise lights begin at four. It is called
        // after each removal, and Glimmer.Add passes over what is lit already.
        if (left.Count > (Level.HasPaleBits ? 1 : MostLit))
            return;
        // One order lower puts the light behind the thing. It becomes the thing's child, so it
        // falls and shrinks along with it.
        foreach (var thing in left)
            Glimmer.Add(thing, width, order - 1, hasRing);
    }

    private Node AddBit((Vector2 At, float Scale) place, DrawingName drawing)
    {
        var bit = Node.Add("Bit", place.At.WithZ(0));
        bit.Scale = Vector3.Zero;
        bit.Angle = Session.Random.Range(-20, 20);
        bit.Add(new SpriteRenderer { Sprite = drawing, Order = BitOrder });
        bit.ScaleTo(place.Scale, Session.Random.Range(0.1f, 0.3f), Ease.OutBack).Play();
        return bit;
    }

    private static SoundClip? Line(string name) => BaseNarratorData.Line(ActivityName.TeethCleaning, name);

    /// <summary>It sits tight, then it pops out.</summary>
    private IEnumerator<Wait?> Pull(Node bit)
    {
        Face.Wink(bit.WorldPosition);
        bit.PunchAngles(new(0, 0, 25), PullSeconds, 3, fades: false).Play();
        // As long as the punch, so the bit drops when it stops shaking.
        yield return Wait.Seconds(PullSeconds);
        Face.BeRelieved();
        Fall(bit);
    }

    // As lagoon as the one that was held out, where a violet one would lie on a violet cheek.
    private static DrawingName BrushFor(string fur) => fur == "plum" ? ToothbrushBrushingLagoon : ToothbrushBrushing;

    /// <summary>What was paste is foam, and stays in the bristles.</summary>
    private static void FoamUp(HygieneTool brush)
    {
        foreach (var (at, scale) in foamInBristles)
        {
            var blob = brush.Node.Add("Foam", at);
            blob.Scale = Vector3.Zero;
            blob.Add(new SpriteRenderer { Sprite = Foam1, Order = HygieneTool.Order + 2 });
            blob.ScaleTo(scale, 0.35f, Ease.OutBack).Play();
        }
    }

    /// <summary>A dab of foam lands on the nose, and doesn't stay there long.</summary>
    private IEnumerator<Wait?> Sneeze()
    {
        dab = Node.Add("Dab", new(0.3f, 2.34f, 0));
        dab.Scale = Vector3.Zero;
        dab.Add(new SpriteRenderer { Sprite = Foam1, Order = 30 });
        dab.ScaleTo(0.44f, 0.25f, Ease.OutBack).Play();
        Face.Watched = dab;
        yield return Wait.Seconds(0.9f);
        Face.Sneeze();
        yield return Wait.Seconds(0.15f);
        ParticlesPlayer.PlayParticlesSimple(Effects.Bubbles, dab.WorldPosition);
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, dab.WorldPosition);
        dab.Destroy();
        dab = null;
    }

    private void Fall(Node bit)
    {
        TeethSounds.Play("FlossSquish");
        TeethSounds.Play("FlossPop");
        ParticlesPlayer.PlayParticlesSimple(Effects.Pop, bit.WorldPosition);
        var seconds = Session.Random.Range(0.5f, 1.2f);
        // InBack draws the bit up a little before it drops, so it seems to pop out.
        Motion.Together(bit.MoveYTo(-10, seconds, Ease.InBack), bit.TurnTo(200, seconds, Ease.Linear)).Play(() => bit.Active = false);
    }

    private IEnumerable<Node> CoverWithFoam(List<(Vector2 At, int Kind, float Scale)> places, HygieneTool brush)
    {
        // FindAll returns a list of its own, so places can shrink inside the loop.
        foreach (var (at, kind, scale) in places.FindAll(place => brush.IsOver(place.At, BrushReaches) || brush.IsFingerOn(place.At)))
        {
            places.RemoveAll(place => place.At == at);
            var blob = Node.Add("Foam", at.WithZ(0));
            blob.Scale = Vector3.Zero;
            blob.Add(new SpriteRenderer { Sprite = new DrawingName($"games/shared/foam-{kind}"), Order = 30 });
            blob.ScaleTo(scale, 0.35f, Ease.OutBack).Play();
            brush.Shake();
            // Counts what is left, so bubbles come at every fourth place, the last included: 8, 4,
            // 0.
            if (places.Count % 4 == 0)
                ParticlesPlayer.PlayParticlesSimple(Effects.Bubbles, at.WithZ(0));
            yield return blob;
        }
    }

    private IEnumerator<Wait?> Shine(float seconds, bool goesOn = false)
    {
        var shine = Node.Add("Shine", mouthPlace).Add(new SpriteRenderer { Sprite = MouthTeethShine, Order = DirtOrder + 1, Alpha = 0 });
        shine.FadeTo(1, 0.4f, Ease.OutSine).Play();
        Face.Enjoy();
        var sound = TeethSounds.Play("Sparkles", loop: true);
        // Goes in whole quarter seconds: 1.6 gives seven rounds, so 1.75 seconds, and 3 gives
        // twelve.
        for (var time = 0f; time < seconds; time += 0.25f)
        {
            var place = Session.Random.Pick(MouthPlaces.Foam).At;
            ParticlesPlayer.PlayParticlesSimple(Effects.Sparkle, place.WithZ(0));
            yield return Wait.Seconds(0.25f);
        }
        sound?.StopSound(0.5f);
        // Leaves the shining picture in place; only the sound has been told to stop.
        if (goesOn)
            yield break;
        shine.FadeTo(0, 0.3f, Ease.InSine).Play(onDone: shine.Node.Destroy);
        yield return Wait.Until(() => !shine.Exists()); // in the next step the teeth lie elsewhere
    }
}
