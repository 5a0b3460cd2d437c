namespace Utility;

/// <summary>What is in a glass or a bowl: however that is tipped, its surface lies flat.</summary>
public sealed class StaysLevel : Component
{
    protected override void OnLateStep() => Node.WorldAngle = 0;
}
