namespace Vortane.Core.Network.Shared;

/// <summary>The pools of rocket strikes by the asset id of their template.</summary>
public interface IReadOnlyRocketStrikePoolRepository : IReadOnlyPoolRepository<uint, RocketStrike>;
