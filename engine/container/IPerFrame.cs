namespace Engine;

/// <summary>
/// An object that a container has bound under this interface ticks once a frame from its creation until the
/// container is disposed. It tests itself whether it has anything to do yet.
/// </summary>
public interface IPerFrame
{
    void Tick();
}
