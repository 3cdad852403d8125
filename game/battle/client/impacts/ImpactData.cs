/*
 * Pairs the config of one ability with the events that its view plays, and rejects an event whose
 * effect the config lacks.
 */
namespace Vortane.Core.Battle.Client.Unit.Impact;

/// <summary>The effects and sounds of one ability.</summary>
public sealed class ImpactData : INormalised
{
    [Authored] private ImpactConfig _impact = null!;
    [Authored] private EventData[] _events = [];

    public string ImpactId => _impact.Id;

    public IReadOnlyList<EventData> Events => _events;

    void INormalised.Normalise(string address)
    {
        foreach (var eventData in _events)
        {
            // Without a config the check is skipped; with effects a and b, an event for c throws.
            if (eventData.IsEffectIdUsed && _impact is not null && _impact.Effects.All(effect => effect.Id != eventData.EffectId))
                throw new InvalidOperationException($"waits for the effect '{eventData.EffectId}', which {_impact} does not have.");
        }
    }
}
