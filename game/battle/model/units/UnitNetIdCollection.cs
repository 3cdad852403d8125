/*
 * Gives units keyed by uint their own collection type for binding.
 */
namespace Vortane.Core.Battle.Shared.Unit;

public sealed class UnitNetIdCollection : UnitBaseCollection<uint>;
