/*
 * Builds a pot with its lid and steam under the kitchen's node and keeps it lively. Each step adds
 * to a quiet time, and once that reaches six seconds Rattle shakes the lid, sends up steam and
 * starts the time again. A tap goes through Jump, which adds a hop and a sound and then rattles as
 * well, so the next rattle by itself comes six seconds after the tap.
 */
namespace Activities.DozoViZeza;

/// <summary>Something cooks on the stove: now and then the lid rattles and steam comes out. A tap lets it jump.</summary>
public sealed class Pot : Component
{
    private const float Scale = 0.5f;
    private const float RattleEvery = 6;
    private const float SteamSeconds = 1.5f;
    private const int Order = -90;

    private Tween hopTween;
    private Tween steamTween;
    private float quietTime;

    public required Node Lid { get; init; }

    public required SpriteRenderer Steam { get; init; }

    /// <param name="kitchen">It goes along when the kitchen comes nearer.</param>
    public static Pot Add(Node kitchen)
    {
        var node = kitchen.Add("Pot", new(8.78f, 0.1f, 0));
        node.Scale = new(Scale);
        node.Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.Pot, Order = Order });
        // Drawn at -91, behind the pot at -90 and the lid at -89, and invisible until the first
        // rattle.
        var steam = node.Add("Steam").Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.Steam, Order = Order - 1, Alpha = 0 });
        var lid = node.Add("Lid", new(0, 1.16f, 0));
        lid.Add(new SpriteRenderer { Sprite = Art.Games.DozoViZeza.PotLid, Order = Order + 1 });
        node.Add(new BoxCollider { Size = new(3.4f, 3.4f), Offset = new(0, 0.5f) });
        var pot = node.Add(new Pot { Lid = lid, Steam = steam });
        node.Add(new AnimatableButton { ScaleDownMultiplier = 0.94f, ClickSound = GenericSoundName.None }).AddTriggerAction(pot.Jump);
        return pot;
    }

    protected override void OnStep()
    {
        quietTime += Time.Delta;
        if (quietTime >= RattleEvery)
            Rattle();
    }

    private void Jump()
    {
        // Ends a hop still under way, so that quick taps start from the lid's resting place.
        hopTween.Complete();
        hopTween = Lid.PunchPosition(new(0, 0.7f, 0), 0.5f, 2).Play();
        AudioController.TryPlaySound(SoundClip.Find("sounds/DozoViZeza/Sizzle"));
        Rattle();
    }

    private void Rattle()
    {
        quietTime = 0;
        // A shake may have been cut short at a slant; the new one must start from level.
        Lid.Angle = 0;
        Lid.PunchAngles(new(0, 0, 4), 0.5f, 10).Play();
        // Stopped before the values are set back, or the old rise and fade would go on writing
        // over them.
        steamTween.Stop();
        (Steam.Node.Y, Steam.Alpha) = (1.6f, 0.9f);
        Motion.Together(Steam.Node.MoveYTo(2.8f, SteamSeconds, Ease.OutSine), Steam.FadeTo(0, SteamSeconds, Ease.InQuad)).Play(ref steamTween);
    }
}
