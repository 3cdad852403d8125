namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Something that changes bullets in flight, such as a shield.</summary>
public interface IBulletProcessor
{
    /// <param name="step">Metres that the bullet is about to fly; it may be changed.</param>
    void Process(BulletData bullet, UnitNetwork unit, ref float step);
}
