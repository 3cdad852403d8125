namespace Vortane.Core.Features.BattlePoints.Shared;

/// <summary>What a unit has earned in each wave.</summary>
public sealed class UnitBattlePointsState : NetComponent
{
    private readonly SyncDictionary<int, int> _battlePoints = new();

    /// <summary>The wave's index and its points.</summary>
    public event Action<int, int>? Updated;

    public int Total => _battlePoints.Values.Sum();

    /// <summary>Call it only when there is one.</summary>
    public int LatestWaveIndex => _battlePoints.Keys.Max();

    /// <summary>On the server, once for each wave.</summary>
    public void ServerAdd(int waveIndex, int points)
    {
        if (CheckServer())
            _battlePoints.Add(waveIndex, points);
    }

    protected override void WhenServerStarts() => _battlePoints.Changed += OnChanged;

    protected override void WhenServerStops() => _battlePoints.Changed -= OnChanged;

    protected override void WhenClientStarts()
    {
        if (IsClientOnly)
            _battlePoints.Changed += OnChanged;
    }

    protected override void WhenClientStops()
    {
        if (IsClientOnly)
            _battlePoints.Changed -= OnChanged;
    }

    private void OnChanged(KeyedChange change, int waveIndex, int old, int now)
    {
        if (change is KeyedChange.Add or KeyedChange.Set)
            Updated?.Invoke(waveIndex, now);
    }
}
