namespace Vortane.Core.Features.Cards.Shared;

/// <summary>A card that a unit gets at a certain level.</summary>
public readonly record struct LevelledCard([field: Authored] CardConfig Config, [field: Authored] byte Level);
