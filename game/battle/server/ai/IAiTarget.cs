namespace Vortane.Core.Battle.Server.UnitAI;

public interface IAiTarget
{
    /// <summary>What an AI aims at; none before there is a body.</summary>
    Collider? AimTarget { get; }
}
