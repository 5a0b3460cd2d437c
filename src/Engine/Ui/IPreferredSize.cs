using System.Numerics;

namespace Wumbles.Engine;

/// <summary>A component that knows how much room it would like.</summary>
public interface IPreferredSize
{
    Vector2 PreferredSize { get; }
}
