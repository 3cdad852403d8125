namespace Vortane.Core.Battle.Shared;

/// <summary>All rocket strikes in the battle.</summary>
public sealed class RocketStrikeNetIdCollection : ObjectBaseCollection<uint, IRocketStrike>;
