namespace Vortane.Infrastructure;

/// <summary>What visual effects can be hung on.</summary>
public interface IFxHolder
{
    /// <summary>For effects of the interface, which float over it.</summary>
    Transform? FxContainer { get; }

    /// <summary>For effects in the world.</summary>
    Transform? WorldFxContainer { get; }
}
