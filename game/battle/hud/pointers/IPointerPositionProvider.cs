namespace Vortane.Core.Features.Pointing;

/// <summary>Provides the position that a pointer leads to.</summary>
public interface IPointerPositionProvider
{
    /// <summary>In the world.</summary>
    Vector3 Position { get; }
}
