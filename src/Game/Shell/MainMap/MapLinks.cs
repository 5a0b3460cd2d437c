/*
 * Sets one activity's landmark into a map segment and returns the ActivityLink that ties it to its
 * data. Add stands the node on the ground, hangs shadow, swaying picture and collider below it,
 * and puts an InfoCard beside it in the segment. The drawing's height is measured once and places
 * collider, link and card, so a change to it moves all three.
 */
using MVC_PortraitNavigation.Base;

namespace MainMap;

/// <summary>Builds a landmark with its info card.</summary>
public static class MapLinks
{
    /// <summary>The object that grows out of the ground.</summary>
    public const string Landmark = "Landmark";

    private const float Foot = 0.12f; // from the lower edge of a landmark's drawing to the ground it stands on
    private const int CardOrder = 30;

    /// <summary>
    /// Each read builds a new dataset.
    /// </summary>
    public static SkillIconsDataset SkillIcons => new(
        new(SkillCategoryName.None, Art.Icons.SkillNone),
        new(SkillCategoryName.Math, Art.Icons.SkillMath),
        new(SkillCategoryName.Letters, Art.Icons.SkillLetters),
        new(SkillCategoryName.Logic, Art.Icons.SkillLogic),
        new(SkillCategoryName.Attention, Art.Icons.SkillAttention),
        new(SkillCategoryName.Hygiene, Art.Icons.SkillHygiene),
        new(SkillCategoryName.Sorting, Art.Icons.SkillSorting));

    public static ActivityLink Add(Node segment, MenuActivity activity, float x, bool isInFront)
    {
        var data = activity.Data;
        var scale = isInFront ? 1.3f : 1.15f;
        var place = MapGround.Stand(x, isInFront ? -4.3f : -1.6f);
        var node = segment.Add(data.ActivityName.ToString(), place);
        node.Scale = new(scale);
        var landmark = node.Add(Landmark);
        // The shadow hangs beside Living, not in it, so the sway leaves it on the ground.
        landmark.Add("Shadow", new(0, 0, 0.01f)).Add(new SpriteRenderer { Sprite = Art.Shadow, Size = new(2.5f, 0.5f) });
        var lift = data.Scene == Scenes.CountAndFly ? 0.22f : 0; // a balloon
        var living = landmark.Add("Living");
        living.Add(new GentleSway { Lift = lift });
        // Named after the scene, not the activity: activities with the same scene share a drawing.
        Sprite drawing = new DrawingName($"map/landmark-{data.Scene}");
        // From the ground up, in the node's own units before scaling: a drawing 3 high gives 3 -
        // 0.12 = 2.88. The collider below then reaches from -0.1 to 3.68.
        var height = drawing.WorldSize.Y - Foot + lift;
        // Puts the lower edge 0.12 under the node's origin: for a drawing 3 high the centre lies
        // at 1.38.
        living.Add("Picture", new(0, drawing.WorldSize.Y / 2 - Foot, 0)).Add(new SpriteRenderer { Sprite = drawing });
        if (data.ActivityName.ToString() != data.Scene.ToString())
            AddBadge(living, data);
        // The card belongs to it for a finger, too.
        node.Add(new BoxCollider { Size = new(2.5f, height + 0.9f), Offset = new(0, (height + 0.7f) / 2) });
        // The card is a child of the segment and does not grow with the node, so the height is
        // scaled by hand: 2.88 * 1.3 = 3.744 above the foot in front.
        return node.Add(new ActivityLink
        {
            ClickParticles = Effects.Sparkle,
            LinkedActivity = data,
            Height = height,
            InfoCard = AddCard(segment, place + new Vector3(0, height * scale, 0), data.SkillsCategory),
        });
    }

    /// <summary>Where several activities have the same landmark, a badge tells which one it is.</summary>
    private static void AddBadge(Node landmark, BaseActivityData data)
    {
        var badge = landmark.Add("Badge", new(0.85f, 0.55f, -0.01f));
        badge.Add("Disc").Add(new SpriteRenderer { Sprite = Art.Map.Badge, Color = data.AccentColor, Size = new(0.98f, 1.04f) });
        badge.Add("Icon", new(0, 0.03f, -0.01f)).Add(new SpriteRenderer { Sprite = data.ActivityIcon, Size = new(0.56f, 0.56f) });
    }

    private static InfoCard AddCard(Node segment, Vector3 at, SkillCategoryName skill)
    {
        var card = segment.Add("InfoCard", at);
        card.Add("Plate", new(0, 0.52f, 0)).Add(new SpriteRenderer { Sprite = Art.Map.InfoCard, Order = CardOrder });
        card.Add("Disc", new(-0.78f, 0.66f, 0)).Add(new SpriteRenderer { Sprite = Art.Map.Badge, Color = ColorOf(skill), Size = new(0.6f, 0.64f), Order = CardOrder });
        // The skill only colours the disc here; icon and text are handed over without content.
        return card.Add(new InfoCard
        {
            IconRenderer = card.Add("Icon", new(-0.78f, 0.68f, 0)).Add(new SpriteRenderer { Size = new(0.36f, 0.36f), Order = CardOrder }),
            CategoryText = card.Add("Text", new(0.3f, 0.66f, 0)).Add(new Label { Size = 36, MinSize = 20, Frame = new(146, 60), Weight = 125, Color = ButtonColor.Ink, Wraps = false, Order = CardOrder }),
        });
    }

    /// <summary>
    /// None has no arm of its own and takes the last one, as a new category would.
    /// </summary>
    private static Color ColorOf(SkillCategoryName skill) => skill switch
    {
        SkillCategoryName.Math => Palette.Tomato,
        SkillCategoryName.Letters => Palette.Plum,
        SkillCategoryName.Logic => Palette.Tangerine,
        SkillCategoryName.Attention or SkillCategoryName.Hygiene => Palette.Lagoon,
        SkillCategoryName.Sorting => Palette.Sky,
        _ => Palette.Rose,
    };
}
