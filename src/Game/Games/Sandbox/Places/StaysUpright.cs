namespace Zudadezadar.Gameplay.Sandbox;

/// <summary>Hangs straight down, however that turns on which it hangs.</summary>
public sealed class StaysUpright : Component
{
    protected override void OnLateStep() => Node.WorldAngle = 0;
}
