namespace Vortane.Infrastructure;

/// <summary>An object that visual effects can be attached to.</summary>
public interface IFxHolder
{
    /// <summary>For effects of the interface, which float over it.</summary>
    Transform? FxContainer { get; }

    /// <summary>For effects in the world.</summary>
    Transform? WorldFxContainer { get; }
}
