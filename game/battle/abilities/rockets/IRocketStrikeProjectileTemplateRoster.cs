namespace Vortane.Core.Battle.Shared;

/// <summary>All rockets that clients can be told to make.</summary>
public interface IRocketStrikeProjectileTemplateRoster
{
    IReadOnlyList<RocketStrikeProjectile> Templates { get; }
}
