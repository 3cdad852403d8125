namespace Vortane.Core.Features.Cards.Shared;

/// <summary>A catalogue of cards, only for people who write content.</summary>
public sealed class CardsRoster : Asset
{
    [field: Authored] public IReadOnlyList<CardConfig> Cards { get; init; } = [];
}
