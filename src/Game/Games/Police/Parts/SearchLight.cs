using static Wumbles.Art.Games.Police;

namespace Zudadezadar.Gameplay.Police;

/// <summary>
/// A lamp swings in the dark, and its hook slides along the beam to wherever a finger is. Whoever doesn't search is shown half of the
/// way, and the rest of it when the hand comes.
/// </summary>
internal sealed class SearchLight : Component
{
    private const float Speed = 9; // along the beam
    private const float PatientSeconds = 7;
    private const float LightWidth = 0.62f;

    private static readonly (float Left, float Right) beam = (Props.At(900, 0).X, Props.At(1660, 0).X);

    private SpriteRenderer dark = null!;
    private float goal;
    private float idle;
    private bool hasHelped;

    public required Node Lost { get; init; }

    /// <summary>It stays there, whatever the fingers do.</summary>
    public Node? Shown { get; set; }

    /// <param name="order">Of the dark, which lies on all below it.</param>
    public static SearchLight Add(Node attic, Node lost, int order)
    {
        var hook = attic.Add("Search light");
        var light = hook.Put(LampLight, 960, 0, 1, Patrol.Behind + 1, new(660, 0));
        light.Scale = new(LightWidth, 1, 1);
        var dark = hook.Add("Dark", Props.At(960, 0));
        dark.Scale = new(2);
        var night = dark.Add(new LargePicture { Sprite = ((Sprite)SearchDark) with { Pivot = new(0.5f, 1 - 210 / 960f) }, Order = order });
        foreach (var swinging in (Node[])[light, dark, hook.Put(Lamp, 960, -30, 1, order + 1, new(160, 0))])
            swinging.Add(new SceneLightAnimation());
        return hook.Add(new SearchLight { Lost = lost, dark = night });
    }

    /// <summary>All is found, and the dark goes.</summary>
    public void BringLight() => dark.FadeTo(0, 0.6f, Ease.OutSine).Play();

    protected override void OnStep()
    {
        if (Shown != null)
            goal = Shown.WorldPosition.X;
        else
            Search();
        goal = Math.Clamp(goal, beam.Left, beam.Right);
        Node.X += (goal - Node.X) * (1 - MathF.Exp(-Speed * Time.Delta));
    }

    private void Search()
    {
        if (!NarratorPlayer.IsAnyoneSpeaking)
            idle += Time.Delta;
        foreach (var touch in TouchManager.Instance.GetTouches())
        {
            if (!TouchManager.Instance.IsTouchOverUI(touch.Start) && TouchManager.Instance.TryGetTouchWorldPosition(touch.Id, out var finger))
                (goal, idle, hasHelped) = (finger.X, 0, false);
        }
        if (HintHandManager.IsHinting)
            goal = Lost.WorldPosition.X;
        else if (idle > PatientSeconds && !hasHelped)
            (goal, hasHelped) = ((Node.X + Lost.WorldPosition.X) / 2, true);
    }
}
