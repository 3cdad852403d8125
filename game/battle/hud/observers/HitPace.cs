namespace Vortane.Core.Network.Client.Observing;

/// <summary>Abilities may hit in every frame. Of these hits, it lets five a second through for each target.</summary>
public sealed class HitPace(Clock clock)
{
    /// <summary>Seconds.</summary>
    private const double Pause = 0.2;

    private readonly Dictionary<uint, double> _next = [];

    public bool LetsThrough(DamageEventData data)
    {
        if (data.Type != DamageType.Ability)
            return true;
        if (clock.Now < _next.GetValueOrDefault(data.ReceiverNetId))
            return false;
        _next[data.ReceiverNetId] = clock.Now + Pause;
        return true;
    }
}
