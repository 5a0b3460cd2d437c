/*
 * Adds the free styling milestone, where tools, dyes and decorations lie ready together in one
 * step. Add builds the tools and the two sides of the worktop, then the places for decorations,
 * and hands all works to one StyleAction. From there events steer: the suggested work decides
 * which side of the worktop shows, finished works make others ask again, and progress with
 * decorations reveals the reset and done buttons. Both the played and the skipped way end in
 * ClearAway.
 */
using static Wumbles.Art.Games.Hairdresser;

namespace Zudadezadar.Gameplay.Hairdresser.Stages;

/// <summary>Brush, wash, cut, dry, dye, decorate: whatever the child likes, and as often.</summary>
internal static class Styling
{
    private const float DryerFacing = -1; // away from the chair's arm, which is as purple

    private static readonly string[] dyes = ["tomato", "tangerine", "sunny", "leaf", "sky", "plum", "rose", "rainbow"];

    /// <summary>
    /// Each part is joined with each dye to a drawing name, such as hair-long-sky, so a new dye
    /// needs all eight drawings.
    /// </summary>
    private static readonly string[] dyedParts = ["dye-tip", "hair-long", "hair-short", "hair-back", "hair-cap", "hair-cut", "fuzz", "fuzz-crumb"];

    private static readonly (string Color, DrawingName Drawing)[] bows = [("tomato", DecoBowTomato), ("lagoon", DecoBowLagoon), ("plum", DecoBowPlum)];

    /// <summary>
    /// Leaves out the bow that has the hair's own colour; with three bows at least two remain to
    /// pick from. The bow kinds must stay in front, because Add takes its second set with
    /// TakeWhile, which stops at the first other kind.
    /// </summary>
    private static (DrawingName Drawing, float OnTowel, float OnHead, Kind Kind)[] PiecesFor(string hair) =>
    [
        (Session.Current.Random.Pick([.. bows.Where(bow => bow.Color != hair)]).Drawing, 0.54f, 0.44f, Kind.Bow), (DecoFlower, 0.52f, 0.36f, Kind.Bow), (DecoHeart, 0.5f, 0.34f, Kind.Bow), (DecoButterfly, 0.54f, 0.42f, Kind.Bow),
        (DecoCrown, 0.41f, 0.54f, Kind.Hat), (DecoPartyHat, 0.37f, 0.5f, Kind.Hat), (DecoSunHat, 0.31f, 0.7f, Kind.Hat), (Wumbles.Art.Costumes.HeartGlasses, 0.44f, 1, Kind.Glasses),
    ];

    /// <summary>On the guest's sheet.</summary>
    private static readonly Vector2 rightEar = new(392, 150), leftEar = new(110, 150), collar = new(256, 480), forehead = new(256, 170), top = new(256, 128), eyes = new(256, 290);

    private enum Kind
    {
        Bow,
        Hat,
        Glasses,
    }

    public static void Add(Salon salon)
    {
        var worktop = new Worktop(salon);
        var brush = Stand(Brush, new(378, 948), new(160, 632), 3).Add(new HairBrushTool { Salon = salon, Line = "Brush", DoneLine = "BrushDone", TipInDrawing = new(160, 184), Sound = "Hairdresser/Brush" });
        // AtRest repeats the size passed to Stand; change the two together, or the tool rests at
        // another size than it started with.
        var shampoo = Stand(Wumbles.Art.Games.Hairdresser.Shampoo, new(240, 928), new(160, 590), 0, 0.38f).Add(new Shampoo { Salon = salon, Line = "Wash", TipInDrawing = new(40, 90), Sound = "Hairdresser/Spray", AtRest = 0.38f });
        var shower = Stand(Wumbles.Art.Games.Hairdresser.Shower, new(112, 944), new(236, 620), -4).Add(new Shower { Salon = salon, Line = "Rinse", DoneLine = "WashDone", TipInDrawing = new(140, 150), Sound = "Hairdresser/Shower", Hums = true, Jet = (Water, new(155, 10)) });
        var scissors = Stand(ScissorsShort, new(1494, 946), new(200, 120), 180, 0.4f).Add(new HairScissorsTool { Salon = salon, Line = "Cut", DoneLine = "CutDone", TipInDrawing = new(200, 130), Sound = "Hairdresser/Scissors", AtRest = 0.4f, InHand = 0.78f });
        var clipper = Stand(Wumbles.Art.Games.Hairdresser.Clipper, new(488, 944), new(110, 590), 5).Add(new Clipper { Salon = salon, Line = "Clipper", DoneLine = "ClipperDone", TipInDrawing = new(110, 30), Sound = "Hairdresser/Clipper", SoundOnFuzz = "Hairdresser/ClipperFuzz", Hums = true, InHand = 0.74f });
        var dryer = Stand(Wumbles.Art.Games.Hairdresser.Dryer, new(1634, 942), new(440, 540), -6, 0.35f, DryerFacing).Add(new Dryer { Salon = salon, Line = "Dry", DoneLine = "DryDone", TipInDrawing = new(30, 190), Sound = "Hairdresser/Dryer", Hums = true, Jet = (Air, new(340, 105)), AtRest = 0.35f, FacingAtRest = DryerFacing });
        worktop.Tools.Add(new LaterPictures { Sprites = [Water, Air, Buzz, CutLine, ScissorsShortBack, ScissorsShortFront] });
        var dyeBrush = AddDyes();
        // The order matters: the forehead place is covered by forHats[0] and the hooks need the
        // ears, so those must exist first.
        DecorationPlace[] forHats = [AddPlace(top)], forGlasses = [AddSpot(salon.Wumble.Face, Salon.OnSheet(eyes))], onEars = [AddPlace(rightEar), AddPlace(leftEar)];
        DecorationPlace[] forBows = [.. onEars, AddHook("side-outer-right", onEars[0]), AddHook("side-outer-left", onEars[1]), AddPlace(collar), AddPlace(forehead, forHats[0])];
        foreach (var strand in salon.FrontLocks.Where(static strand => strand.Drawing.Name.StartsWith("crown", StringComparison.Ordinal)))
            strand.Node.Add(new UnderHat { Hat = forHats[0] });
        var pieces = PiecesFor(salon.NaturalColor);
        // Eight pieces, then the four of the bow kind again: twelve in all. The index restarts for
        // the second set, so each copy lies exactly on its twin.
        DragToTargetDecorationSettings[] hatsAndBows = [.. pieces.Select(AddPiece), .. pieces.TakeWhile(static piece => piece.Kind == Kind.Bow).Select(AddPiece)]; // one for each ear
        var reset = DecorationsManagerBase.AddResetButton(salon.Things, 1848, 200, 0.42f, Salon.Counter + 1);
        reset.Node.Active = false;
        // AutoStart is off because the script initialises the manager itself, after the step that
        // brings the worktop.
        var manager = salon.Things.Add(new DragToTargetDecorationsManager { AutoStart = false, ResetDecorationsButton = reset, DecorationSettings = hatsAndBows });
        var decorations = new Decorations(salon, manager);
        decorations.Progressed += _ => reset.Node.Active = true;
        decorations.Progressed += _ => salon.LookUp();
        scissors.Finished += _ => Itch();
        shampoo.Finished += _ =>
        {
            brush.IsFinished = true; // with foam on the head comes the water, which combs as well
            shower.AskForAgain();
        };
        shower.Finished += _ => dryer.AskForAgain();

        var style = new StyleAction { Works = [brush, shampoo, shower, scissors, clipper, dryer, dyeBrush, decorations], Tickling = [brush, shampoo, clipper], Done = AddDoneButton() };
        style.Tickled += () => salon.Guest.PlayReaction(NPCResponseType.Funny);
        style.WorkDone += _ => salon.Praise();
        decorations.Progressed += _ => style.ShowDone(); // one bow may be all that it wants
        style.Suggested += work => scissors.ShowsLines = work == scissors;
        // Dyes and decorations lie on the Colors side and the other works on Tools; a new work on
        // Colors has to be named here, or the wrong side would show when it is suggested.
        style.Suggested += work => worktop.Show(work == dyeBrush || work == decorations ? worktop.Colors : worktop.Tools);
        // A skip leaves a finished guest without play: enough decorations, styled hair at once
        // through a duration of 0, no fuzz, and the same clearing away as after play.
        salon.Script.AddMilestone("Styling")
            .Then(worktop.Bring)
            .Then(new InitializeScriptAction { InitializableReference = manager })
            .Then(style)
            .Then(worktop.SinkAway)
            .Then(new PlayAnimationsAction(new ObjectDisappearAnimationFunctionality { TargetObject = reset.Node }))
            .Then(ClearAway)
            .IfSkipped(decorations.PutOnEnough)
            .IfSkipped(new HairChangePoseAction { Locks = salon.Wumble.Locks, Pose = HairPose.Styled, AnimationDuration = 0 })
            .IfSkipped(new ObjectsEnableSwitchAction { Off = [.. salon.Fuzz.Select(static tuft => tuft.Node)] })
            .IfSkipped(ClearAway);
        style.Node.Add(new TutorialHandController { MainAction = style, Remind = style.Remind });

        void Itch()
        {
            // All is true for an empty list too, so with no fuzz left, or none at all, the guest
            // doesn't shake.
            if (salon.Fuzz.All(static tuft => tuft.Left == 0))
                return;
            for (var i = 0; i < salon.Fuzz.Count; i++)
                salon.Fuzz[i].Itch(0.05f * i);
            salon.Guest.Node.PunchAngles(new(0, 0, 4), 0.9f, 4).Play();
        }

        void ClearAway()
        {
            salon.Tidy();
            worktop.PutAway();
            foreach (var piece in hatsAndBows)
                piece.Decoration.SetIsDraggingAllowed(false); // before the mirror all stays on, and fingers reach the guest
            reset.Node.Active = false;
        }

        DecorationPlace AddPlace(Vector2 pixel, DecorationPlace? coveredBy = null) => AddSpot(salon.Head, Salon.OnSheet(pixel), coveredBy);

        DecorationPlace AddHook(string name, DecorationPlace ear)
        {
            // The spot sits at the hook's own origin and moves with it. First throws if no front
            // lock has this name, so the names passed in must match the drawings.
            var hook = salon.Head.Add("Hook");
            var place = AddSpot(hook, default);
            hook.Add(new LockHook { Strand = salon.FrontLocks.First(strand => strand.Drawing.Name == name), Place = place, Ear = ear });
            return place;
        }

        DecorationPlace AddSpot(Node parent, Vector3 place, DecorationPlace? coveredBy = null)
        {
            var spot = parent.Put(DecoSpot, 960, 540, 0.36f, Salon.OnHair + 1);
            // Replaces the position that Put worked out, since place is in the parent's own space.
            spot.Position = place;
            return spot.Add(new DecorationPlace { CoveredBy = coveredBy });
        }

        // The end of its handle is in the hole of a caddy.
        Node Stand(DrawingName drawing, Vector2 hole, Vector2 end, float angle, float size = 0.42f, float facing = 1)
        {
            // Works back from handle to middle: the way from the end to the middle is mirrored,
            // turned and scaled like the drawing, then added to the hole. A drawing of 320 by 600
            // with its end at (160, 590), angle 0 and size 0.38 gives (0, -290) * 0.38, so its
            // middle is 110.2 above the hole.
            var middle = ((Sprite)drawing).Size / 2;
            var place = hole + Vector2.Transform((middle - end) * new Vector2(facing, 1), Matrix3x2.CreateRotation(angle * Maths.DegreesToRadians)) * size;
            return worktop.Tools.Put(drawing, place.X, place.Y, size, Salon.InCaddy, angle: angle);
        }

        DyeBrush AddDyes()
        {
            var pots = dyes.Select((dye, i) =>
            {
                var pot = worktop.Colors.Put(new($"games/Hairdresser/dye-pot-{dye}"), 84 + 134 * (i % 4), i < 4 ? 862 : 984, 0.56f, Salon.Tool - 2);
                pot.Add(new BoxCollider { Size = new(2.3f, 2.2f) });
                pot.Add(new LaterPictures { Sprites = [.. dyedParts.Select(part => (Sprite)new DrawingName($"games/Hairdresser/{part}-{dye}"))] });
                return (dye, pot.Add(new InteractionDetector()));
            }).ToDictionary();
            var node = worktop.Colors.Put(Wumbles.Art.Games.Hairdresser.DyeBrush, 960, 540, order: Salon.Tool, angle: 16);
            var paint = node.Put(DyeTipRose, 960, 300, 1, Salon.Tool + 1).Get<SpriteRenderer>()!;
            return node.Add(new DyeBrush { Salon = salon, Line = "Dye", DoneLine = "DyeDone", TipInDrawing = new(120, 60), Sound = "Hairdresser/Brush", AtRest = 0.26f, OrderAtRest = Salon.Tool, Paint = paint, Pots = pots });
        }

        DragToTargetDecorationSettings AddPiece((DrawingName Drawing, float OnTowel, float OnHead, Kind Kind) piece, int i)
        {
            // Four to a row from x 1435; in the lower row hats sit 18 lower than the glasses, at
            // 1002 instead of 984.
            var node = worktop.Colors.Put(piece.Drawing, 1435 + 134 * (i % 4), i < 4 ? 862 : piece.Kind == Kind.Hat ? 1002 : 984, piece.OnTowel, Salon.Tool + 2);
            // Gives hats a pivot of 0.25 in height; with copies the sprite, so the same drawing
            // used elsewhere keeps its own.
            if (piece.Kind == Kind.Hat)
                node.Get<SpriteRenderer>()!.Sprite = ((Sprite)piece.Drawing) with { Pivot = new(0.5f, 0.25f) };
            // Divides the node's size out, so that the pieces share one touch circle: the sun hat
            // gets 0.68 / 0.31, about 2.19, which shrinks to 0.68 again.
            node.Add(new CircleCollider { Radius = 0.68f / piece.OnTowel });
            return new(node.Add(new DragToTargetDecoration { SizeThere = piece.OnHead, OrderThere = Salon.OnHair }), piece.Kind switch { Kind.Hat => forHats, Kind.Glasses => forGlasses, _ => forBows });
        }

        static CustomButtonUI AddDoneButton() => CustomButtonUI.Add(UIBranchCanvas.SaveAreaContentParent!, "Ok", Art.Ui.ButtonOk, new(170), at: new(-120, -145), anchor: new(1, 0.5f));
    }
}
