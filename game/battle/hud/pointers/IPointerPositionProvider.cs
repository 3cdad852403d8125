namespace Vortane.Core.Features.Pointing;

/// <summary>Where a pointer leads.</summary>
public interface IPointerPositionProvider
{
    /// <summary>In the world.</summary>
    Vector3 Position { get; }
}
