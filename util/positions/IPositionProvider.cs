namespace Corestone.Runtime;

/// <summary>A place that may be another one at the next look.</summary>
public interface IPositionProvider
{
    Vector3 Position { get; }
}
