/*
 * Decides from the number of card selections whether an offer may be rerolled.
 */
namespace Vortane.Core.Features.Cards.Shared;

/// <summary>When an offer of cards may be exchanged for another.</summary>
public sealed class CardRerollConfigData
{
    [Authored] private int _cardSelectionsCountToUnlock;
    [Authored] private int _cardSelectionsCountToRepeat;

    public bool IsRerollLocked(int cardSelectionsCount) => cardSelectionsCount < _cardSelectionsCountToUnlock;

    /// <summary>
    /// With 3 to unlock and 2 to repeat, a reroll at selection 3 bars selection 4 (4 - 3 = 1) and
    /// allows selection 5.
    /// </summary>
    public bool CanReroll(int cardSelectionOrder, int lastRerolledSelectionOrder) =>
        !IsRerollLocked(cardSelectionOrder) && cardSelectionOrder - lastRerolledSelectionOrder >= _cardSelectionsCountToRepeat;
}
