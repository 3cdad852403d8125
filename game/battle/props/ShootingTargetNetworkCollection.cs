namespace Vortane.Core.Battle.Shared;

/// <summary>All props of the battle that can be shot at.</summary>
public sealed class ShootingTargetNetworkCollection : ShootingTargetBaseCollection<uint>;
