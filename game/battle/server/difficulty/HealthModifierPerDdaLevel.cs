/*
 * One step of a health table: the factor holds from DdaLevel until the next entry's level.
 */
namespace Vortane.Core.Battle.Server.Systems.DDA.Services;

public sealed class HealthModifierPerDdaLevel : IDdaLevelSet
{
    [field: Authored] public int DdaLevel { get; init; }

    /// <summary>The factor of all health.</summary>
    [field: Authored] public float HealthModifier { get; init; }
}
