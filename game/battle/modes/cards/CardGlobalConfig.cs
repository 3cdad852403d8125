namespace Vortane.Core.Features.Cards.Shared;

/// <summary>How cards are offered in a battle.</summary>
public sealed class CardGlobalConfig : Asset
{
    /// <summary>The cards of one offer.</summary>
    [field: Authored] public int CardsCountToSelect { get; init; }

    [field: Authored] public CardRerollConfigData RerollData { get; init; } = new();
}
