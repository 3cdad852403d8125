namespace Vortane.Core.Battle.Shared;

/// <summary>All rockets that clients can create.</summary>
public interface IRocketStrikeProjectileTemplateRoster
{
    IReadOnlyList<RocketStrikeProjectile> Templates { get; }
}
