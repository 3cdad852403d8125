namespace Vortane.Core.Features.Cards.Shared;

/// <summary>What a card does at one stack level.</summary>
public sealed class CardStackConfigData
{
    [field: Authored] public CardEffectData[] Effects { get; init; } = [];
}
