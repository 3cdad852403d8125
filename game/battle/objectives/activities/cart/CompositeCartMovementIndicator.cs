/*
 * Passes the count and both indication calls on to each of its indicators, in the order of the
 * array.
 */
namespace Vortane.Core.Battle.Shared.Activity.Activities.CartEscortActivity;

/// <summary>Several indicators as one.</summary>
public sealed class CompositeCartMovementIndicator : CartMovementIndicator
{
    [Authored] private CartMovementIndicator[] _indicators = [];

    private int _invadersCount;

    public override int InvadersCount
    {
        get => _invadersCount;
        set
        {
            // An unchanged count is passed on too; indicators built on the generic base class skip
            // it themselves.
            foreach (var indicator in _indicators)
                indicator.InvadersCount = value;
            _invadersCount = value;
        }
    }

    public override void DisableIndication()
    {
        foreach (var indicator in _indicators)
            indicator.DisableIndication();
    }

    public override void EnableIndication()
    {
        foreach (var indicator in _indicators)
            indicator.EnableIndication();
    }
}
