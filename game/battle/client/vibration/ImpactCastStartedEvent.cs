namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>The player's hero casts an ability.</summary>
public readonly record struct ImpactCastStartedEvent(string ImpactId)
{
    public ImpactCastStartedEvent(ImpactConfig impact) : this(impact.Id)
    {
    }
}
