namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>One ability of a unit, as the server uses it.</summary>
public interface IServerImpactModel : IClientImpactModel
{
    void Execute();
    void Interrupt();
}
