namespace Zudadezadar;

/// <summary>What routines wait for. Each length is made once: for waits that chance chooses, take <see cref="Wumbles.Engine.Wait.Seconds"/>.</summary>
public static class Yielder
{
    public static Wait EndOfFrame => Utility.Yielder.EndOfFrame;

    /// <summary>Game seconds.</summary>
    public static Wait Wait(float seconds) => Utility.Yielder.WaitForSeconds(seconds);
}
