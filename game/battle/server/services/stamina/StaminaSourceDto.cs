/*
 * Wraps a plain number as a stamina change that is compared by value.
 */
namespace Vortane.Core.Services;

public readonly record struct StaminaSourceDto(float Stamina) : IStaminaChange;
