namespace Corestone.Runtime;

/// <summary>Something that is regularly updated by its owner.</summary>
public interface ITickable
{
    void Tick();
}

/// <inheritdoc cref="ITickable"/>
public interface ITickable<in T>
{
    void Tick(T payload);
}
