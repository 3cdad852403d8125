namespace Corestone.Runtime;

/// <summary>What other code moves on, tick by tick.</summary>
public interface ITickable
{
    void Tick();
}

/// <inheritdoc cref="ITickable"/>
public interface ITickable<in T>
{
    void Tick(T payload);
}
