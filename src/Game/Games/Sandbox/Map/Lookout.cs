/*
 * Puts a round button at each of the four edges of the view, with a picture of the nearest
 * landmark out of sight that way. OnLateStep does the work once the view is known: it places the
 * button, lets FindNext choose the landmark, and fades the button with Show. FindClearShift moves
 * it along the edge, away from things and places, and HidesThing can keep it hidden altogether. A
 * tap calls GoThere, which glides to the landmark held in next.
 */
using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Tells that the town goes on: at an edge of the view it shows what comes next that way. A tap leads there.</summary>
public sealed class Lookout : Component
{
    private const float Size = 1, PictureSize = 0.98f;
    private const float FromEdge = 1.09f;
    private const float Radius = 0.8f, ChestRadius = 1.7f;
    private const float ClearOfPlaces = 0.3f; // from its middle to their edge
    private const float SlideSpeed = 8;
    private const float Pale = 0.3f, PaleOverPlace = 0.6f;
    private const float GlideSeconds = 1.2f;
    private const float FadeSeconds = 0.25f;

    /// <summary>
    /// The keys are the names of the places' nodes; OnCreated leaves out a place that has no
    /// picture here.
    /// </summary>
    private static readonly Dictionary<string, DrawingName> pictures = new()
    {
        ["Bakery"] = PeekToBakery,
        ["BalloonField"] = PeekToBalloonField,
        ["Barn"] = PeekToBarn,
        ["Carousel"] = PeekToCarousel,
        ["FerrisWheel"] = PeekToFerrisWheel,
        ["House"] = PeekToHouse,
        ["Lighthouse"] = PeekToLighthouse,
        ["RocketPad"] = PeekToRocketPad,
        ["SailingBoat"] = PeekToSailingBoat,
        ["School"] = PeekToSchool,
        ["Station"] = PeekToStation,
        ["SwingTree"] = PeekToSwingTree,
        ["ToyShop"] = PeekToToyShop,
        ["Windmill"] = PeekToWindmill,
    };

    // Along the edge, the best ones first.
    private static readonly Vector2[] acrossShifts = [new(-1.14f, 0), new(1.5f, 0), new(-3.5f, 0), new(3.5f, 0), new(-5.5f, 0)];
    /// <summary>
    /// Shifts takes these for the left and right edges, and acrossShifts for the upper and lower
    /// ones.
    /// </summary>
    private static readonly Vector2[] upShifts = [new(0, 0.48f), new(0, -0.4f), new(0, 1.4f), new(0, -1.3f), new(0, 2.3f), new(0, -2.3f), new(0, 3.2f), new(0, -3.2f), new(0, -4.1f), new(0, -4.7f), new(0, -5.2f)];

    private (Place Place, Rect Area)[] landmarks = [];
    private Place? next;
    private float shown;
    /// <summary>
    /// Where it is drawn now; nextShift is where it is heading.
    /// </summary>
    private Vector2 shift;
    private Vector2 nextShift;
    private Vector2 latestView;
    private Rect[] places = [];
    private Rect[] riders = [];
    private TownTrain train = null!;

    private Vector2[] Shifts => Way.X == 0 ? acrossShifts : upShifts;

    public required Town Town { get; init; }

    /// <summary>To the edge.</summary>
    public required Vector2 Way { get; init; }

    public required SpriteRenderer Frame { get; init; }

    public required SpriteRenderer Picture { get; init; }

    public static void AddAll(Town town)
    {
        Add(town, new(-1, 0), PeekLeft);
        Add(town, new(1, 0), PeekRight);
        Add(town, new(0, 1), PeekUp);
        Add(town, new(0, -1), PeekDown);
        town.Scene.Add(new LaterPictures { Sprites = [.. pictures.Values.Select(static picture => (Sprite)picture)] });
    }

    protected override void OnCreated()
    {
        shift = nextShift = Shifts[0];
        // The areas are read once and kept, so they hold only as long as the places stand still.
        landmarks = [.. Town.Places.Where(static place => pictures.ContainsKey(place.Node.Name)).Select(static place => (place, place.Area))];
        places = AreasOf(Town.Places);
        riders = AreasOf(Town.Places.Where(static place => place.Riders != null));
        // The train has to be in the scene by now, as OnLateStep asks it in each step without a
        // check for null.
        train = Town.Scene.GetBelow<TownTrain>()!;
        Frame.Node.ScaleTo(Size * 1.06f, 1, Ease.InOutSine).Adorn(Cycle.Yoyo);
    }

    protected override void OnLateStep()
    {
        var view = Town.View;
        // For a view 16 wide around 0 and the right edge, this is X = 8 - 1.09 = 6.91 at middle
        // height; the shift then moves it along the edge.
        var edge = view.Center + Way * (view.Size / 2 - new Vector2(FromEdge));
        var isMoving = view.Center != latestView;
        latestView = view.Center;
        // A new spot is sought only while the view rests, so the button doesn't wander during a
        // scroll.
        if (!isMoving)
            nextShift = FindClearShift(edge);
        // A hidden one jumps to its spot, a visible one slides there. The exponent makes the slide
        // independent of the frame rate: at 60 steps a second, each covers about an eighth of what
        // is left.
        shift = shown == 0 ? nextShift : Vector2.Lerp(shift, nextShift, 1 - MathF.Exp(-SlideSpeed * Time.Delta));
        Node.Position = (edge + shift).WithZ(0);
        var (landmark, isHalfSeen) = FindNext(view);
        // Without a landmark the old picture stays, so that there is something to fade out.
        if (landmark != next && landmark != null)
            Picture.Sprite = pictures[landmark.Node.Name];
        next = landmark;
        var isCovered = Way.Y < 0 && Town.Tray.IsOpen; // by the shelf
        var liesOverPlace = Lies(edge + nextShift, places);
        // While the view moves, a hidden button stays hidden, but one that shows already remains
        // and turns pale. If the landmark is partly in view, the button isn't worth covering a
        // place for. Things are checked at nextShift, where the button will come to rest.
        var isWanted = next != null && !isCovered && !Town.Pushing.IsGliding && !(isMoving && shown == 0) && !HidesThing(edge + nextShift) && !(liesOverPlace && isHalfSeen);
        Show(!isWanted ? 0 : Town.PointerDragState.IsAnyDragging || isMoving || train.IsNear(edge + shift, Radius) ? Pale : liesOverPlace ? PaleOverPlace : 1);
    }

    private void Show(float alpha)
    {
        // The most it may change in this step: from 0 to 1 takes 0.25 seconds, from 1 to 0.3 takes
        // 0.175. The clamp lets shown land on exactly 0, which the comparisons with zero rely on.
        var most = Time.Delta / FadeSeconds;
        shown += Math.Clamp(alpha - shown, -most, most);
        // This takes the button away with the frame, but the component sits on the node above and
        // goes on running.
        Frame.Node.Active = shown > 0;
        Frame.Alpha = Picture.Alpha = shown;
    }

    private static void Add(Town town, Vector2 way, DrawingName frame)
    {
        var node = town.Scene.Add("Lookout");
        node.Add(new TreeRenderer { Order = Town.InTray - 1 });
        var button = node.Put(frame, 960, 540, Size);
        var picture = button.Put(PeekToWindmill, 960, 540, PictureSize);
        var lookout = node.Add(new Lookout { Town = town, Way = way, Frame = button.Get<SpriteRenderer>()!, Picture = picture.Get<SpriteRenderer>()! });
        button.Add(new CircleCollider { Radius = 1 });
        button.Add(new AnimatableButton { ScaleOnPointerDown = false }).OnClick += lookout.GoThere;
    }

    // The nearest one that is out of sight, rather straight ahead than aside.
    private (Place? Place, bool IsHalfSeen) FindNext(Rect view)
    {
        (Place?, bool) best = default;
        var least = float.MaxValue;
        foreach (var (place, area) in landmarks)
        {
            var way = area.Center - view.Center;
            // How far the landmark's middle lies beyond this edge; at zero or less it isn't past
            // the edge and is left out below.
            var ahead = Vector2.Dot(way, Way) - Vector2.Dot(view.Size / 2, Vector2.Abs(Way));
            var across = new Vector2(Way.Y, Way.X);
            var aside = MathF.Abs(Vector2.Dot(way, across));
            // Each unit aside counts double: 6 ahead and 0 aside makes 6 and wins over 3 ahead and
            // 2 aside, which makes 7. A landmark further aside than half the view is left out,
            // however near it is.
            var detour = ahead + 2 * aside;
            if (ahead <= 0 || detour >= least || aside > Vector2.Dot(view.Size / 2, Vector2.Abs(across)))
                continue;
            (best, least) = ((place, area.Overlaps(view)), detour);
        }
        return best;
    }

    /// <summary>
    /// Each collider gives an area of its own, so a place can have several.
    /// </summary>
    private static Rect[] AreasOf(IEnumerable<Place> places) =>
        [.. places.SelectMany(static place => place.Node.Components.OfType<Collider>()).Select(static area => area.WorldBounds.Grow(ClearOfPlaces))];

    // It stays where it is as long as it hides nothing. What a child has put there must be free at least, to be taken again; faces come next.
    private Vector2 FindClearShift(Vector2 edge)
    {
        // Keeping a spot that is still clear stops the button from hopping back whenever a better
        // one gets free.
        if (!HidesThing(edge + nextShift) && !Lies(edge + nextShift, places))
            return nextShift;
        Vector2? second = null;
        foreach (var other in Shifts)
        {
            if (HidesThing(edge + other))
                continue;
            if (!Lies(edge + other, places))
                return other;
            // Second best is a spot over a place. The first one found is kept, unless it covers
            // riders and a later one doesn't.
            if (second == null || (Lies(edge + second.Value, riders) && !Lies(edge + other, riders)))
                second = other;
        }
        // If each spot hides something, it keeps the present one, and OnLateStep fades it out by
        // the same test.
        return second ?? nextShift;
    }

    private bool HidesThing(Vector2 place)
    {
        // The chest keeps a circle of 0.8 + 1.7 = 2.5 units clear. The shelf is tested 1.2 units
        // below the middle, so the button gives way before its middle gets there.
        if (Vector2.Distance(Town.Tray.Chest.Middle.XY(), place) < Radius + ChestRadius || Town.Tray.IsOver(new(place.X, place.Y - 1.5f * Radius, 0)))
            return true;
        foreach (var item in Town.Items)
        {
            // Two circles that overlap: the button's, and the room the item takes up.
            if (Vector2.Distance(item.Middle.XY(), place) < Radius + item.Kind.Room)
                return true;
        }
        return false;
    }

    private static bool Lies(Vector2 place, Rect[] areas)
    {
        foreach (var area in areas)
        {
            if (area.Contains(place))
                return true;
        }
        return false;
    }

    private void GoThere()
    {
        // A tap can still come while the button fades out, when next is null already.
        if (next is not { } place)
            return;
        Town.Pushing.GlideTo(place.Middle, GlideSeconds);
        place.Answer();
    }
}
