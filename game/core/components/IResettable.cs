namespace Vortane.Infrastructure;

/// <summary>Goes back to how it started, when its object returns to a pool.</summary>
public interface IResettable
{
    void Reset();
}
