namespace Vortane.Core.Battle.Server.UnitAI;

public interface IAiTarget
{
    /// <summary>The collider that AIs aim at; null before the unit has a body.</summary>
    Collider? AimTarget { get; }
}
