/*
 * Pairs an amount with its type, for healing that is worked out on the spot.
 */
namespace Vortane.Core.Services;

public readonly record struct HealingSourceDto(float Healing, HealingType Type) : IHealingSource;
