/*
 * Handles cards just as the base controller does and adds no cleanup of its own.
 */
namespace Vortane.Core.Features.Cards.Server;

public sealed class PlayerUnitCardsController(UnitNetwork unit, CardModelFactory modelFactory) : UnitCardsController(unit, modelFactory)
{
    protected override void OnDisposed()
    {
    }
}
