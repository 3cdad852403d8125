namespace Corestone.Runtime;

/// <summary>What somebody else moves on, tick by tick.</summary>
public interface ITickable
{
    void Tick();
}

/// <inheritdoc cref="ITickable"/>
public interface ITickable<in T>
{
    void Tick(T payload);
}
