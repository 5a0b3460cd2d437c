/*
 * Numbers four sides, left and right before top and bottom.
 */
namespace Zudadezadar.Gameplay.Shared;

public enum CameraBorder
{
    Left = 0,
    Right = 1,
    Top = 2,
    Bottom = 3,
}
