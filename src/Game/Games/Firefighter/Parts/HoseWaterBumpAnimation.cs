namespace Zudadezadar.Gameplay.Firefighter;

/// <summary>Bumps run along the hose to the nozzle when the water comes, and as long as it flows.</summary>
public sealed class HoseWaterBumpAnimation : Component
{
    private const int Count = 4;
    private const float Seconds = 1.2f; // each, for the whole way
    private const float FirstWater = 1.8f;
    private const float Size = 0.5f;

    private readonly List<Node> bumps = [];
    private float left;
    private float way;

    /// <summary>From the hydrant to the nozzle.</summary>
    public required Cable Hose { get; init; }

    public required WaterJet Jet { get; init; }

    public required int Order { get; init; }

    public void PlayAnimation() => left = FirstWater;

    protected override void OnCreated()
    {
        for (var i = 0; i < Count; i++)
        {
            bumps.Add(Node.Put(Wumbles.Art.Games.Firefighter.WaterBump, 960, 540, Size, Order));
            bumps[i].Active = false;
        }
    }

    protected override void OnStep()
    {
        left = Jet.Aim != null ? MathF.Max(left, 0.1f) : left - Time.Delta;
        way = left > 0 ? way + Time.Delta / Seconds : 0;
        for (var i = 0; i < Count; i++)
        {
            var share = way - i / (float)Count;
            bumps[i].Active = share > 0;
            if (share <= 0)
                continue;
            share %= 1;
            bumps[i].WorldPosition = Hose.At(share);
            bumps[i].Scale = new(Size * MathF.Min(1, 8 * MathF.Min(share, 1 - share)));
        }
    }
}
