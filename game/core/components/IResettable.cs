namespace Vortane.Infrastructure;

/// <summary>Something that returns to its initial state when its object goes back to a pool.</summary>
public interface IResettable
{
    void Reset();
}
