namespace Vortane.Core.Battle.Server.Systems.DDA.Services;

public interface IHealthState
{
    /// <summary>Multiplies the maximum; the missing health stays the same.</summary>
    void ApplyModifier(float modifier);
}
