/*
 * Names the two sides of a fatal hit for DamageService's Died event.
 */
namespace Vortane.Core.Services;

public readonly record struct DiedEventData(uint KillerId, uint DiedId);
