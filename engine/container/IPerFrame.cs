namespace Engine;

/// <summary>
/// An object that is bound to this interface ticks once a frame, from its creation until its container is disposed,
/// even if it has nothing to do yet.
/// </summary>
public interface IPerFrame
{
    void Tick();
}
