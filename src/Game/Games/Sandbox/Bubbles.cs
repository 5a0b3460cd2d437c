using static Wumbles.Art.Games.Sandbox;

namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Hearts, notes and stars in bubbles, three at a time, over whatever was tapped.</summary>
public sealed class Bubbles
{
    private const int Most = 12; // then the oldest ones are taken again

    // From the tapped thing's upper end; each comes a little later.
    private static readonly (float X, float Y, float Size)[] places = [(0, 0.1f, 1), (-0.75f, -0.15f, 0.65f), (0.7f, -0.25f, 0.75f)];

    private readonly Sprite[] pictures = [BubbleHeart, BubbleNote, BubbleSmile, BubbleStar];
    private readonly ClickBubbleEffect[] bubbles;
    private readonly Random random;
    private int next;

    public Bubbles(Node scene)
    {
        random = scene.Session.Random;
        scene.Add(new LaterPictures { Sprites = pictures });
        bubbles = [.. Enumerable.Range(0, Most).Select(_ => new ClickBubbleEffect(AddBubble(scene)))];
    }

    public void Rise(Vector3 above)
    {
        var picture = random.Next(pictures.Length);
        for (var i = 0; i < places.Length; i++)
        {
            var (x, y, size) = places[i];
            bubbles[next++ % Most].PlayAnimation(above + new Vector3(x, y, 0), pictures[(picture + i) % pictures.Length], size, i * 0.12f);
        }
    }

    private SpriteRenderer AddBubble(Node scene) => scene.Add("Bubble").Add(new SpriteRenderer { Sprite = pictures[0], Order = Town.Bubble });
}
