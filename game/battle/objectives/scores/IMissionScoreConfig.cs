namespace Vortane.Core.Battle;

/// <summary>A score counts when all of its conditions are met.</summary>
public interface IMissionScoreConfig
{
    IReadOnlyList<IMissionScoreCondition> Conditions { get; }
}
