namespace Vortane.Core.Network.Server;

/// <summary>One effect on a host, and the totems that give it.</summary>
public sealed class TotemEffectData(UnitEffectState state, ILogger<TotemEffectData> logger)
{
    private readonly HashSet<ITotem> _totems = [];

    /// <summary>The last of its totems is gone.</summary>
    public event Action<TotemEffectData>? Emptied;

    public UnitEffectState State { get; } = state;

    public void AddTotem(ITotem totem)
    {
        _totems.Add(totem);
        logger.LogInfo($"Totem {totem.Identity?.NetId} Added. Count: {_totems.Count}");
    }

    public void RemoveTotem(ITotem totem)
    {
        _totems.Remove(totem);
        logger.LogInfo($"Totem {totem.Identity?.NetId} Removed. Count: {_totems.Count}");
        if (_totems.Count == 0)
            Emptied?.Invoke(this);
    }
}
