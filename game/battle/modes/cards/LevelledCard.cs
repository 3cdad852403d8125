namespace Vortane.Core.Features.Cards.Shared;

/// <summary>A card that the level of a unit brings.</summary>
public readonly record struct LevelledCard([field: Authored] CardConfig Config, [field: Authored] byte Level);
