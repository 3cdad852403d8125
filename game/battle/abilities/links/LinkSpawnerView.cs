namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>
/// Shows the lines from a unit to those that it has linked. One view serves all spawners on its unit; the first one
/// that finishes removes all lines. A host draws them too, but gets its events from the server's side.
/// </summary>
public sealed class LinkSpawnerView : NetComponent, ILinkRankProvider, ILinkSpawnerViewInvoker
{
    private readonly Dictionary<LinkTargets, LinkView> _links = [];

    /// <summary>Finished lines are kept for reuse: a whole crowd is linked at once.</summary>
    private readonly Stack<LinkView> _idle = [];

    /// <summary>On the server: the links that clients show now.</summary>
    private readonly HashSet<LinkTargets> _set = [];

    private readonly SyncVar<int> _linkRank = new();

    /// <summary>When a client ends the effect by itself, if the server's message has not come before.</summary>
    private double _endTime = double.PositiveInfinity;

    /// <summary>On the server, of the last start.</summary>
    private (float Radius, double EndTime) _start;

    private ILinkRankProvider? _rankProvider;

    [field: Authored] public LinkView LinkTemplate { get; private set; } = null!;

    /// <summary>Lines begin and end at this height over units.</summary>
    [field: Authored] public Transform LinkContainer { get; private set; } = null!;

    [field: Authored, Fill(From.Own | From.Children, inactive: true)] public ParticleSystemEmitter StartEmitter { get; private set; } = null!;

    [field: Authored] public SceneEvent<float, TimeSpan> Started { get; private set; } = new();
    [field: Authored] public SceneEvent Finished { get; private set; } = new();
    [field: Authored] public SceneEvent<NetObject, NetObject> LinkSet { get; private set; } = new();
    [field: Authored] public SceneEvent<NetObject, NetObject> LinkRemoved { get; private set; } = new();

    public bool IsActive { get; private set; }

    public int LinkRank => _linkRank.Value;

    public void StartSpawner(float radius, TimeSpan duration, ILinkRankProvider rankProvider)
    {
        if (!CheckServer())
            return;
        _rankProvider = rankProvider;
        _start = (radius, World.Clock.Now + duration.TotalSeconds);
        _linkRank.Value = rankProvider.LinkRank;
        RpcStartSpawner(radius, (float)duration.TotalSeconds);
        IsActive = true;
        Started.Invoke(radius, duration);
    }

    public void FinishSpawner()
    {
        if (!CheckServer())
            return;
        _rankProvider = null;
        _linkRank.Value = 0;
        _set.Clear();
        RpcFinishSpawner();
        IsActive = false;
        Finished.Invoke();
    }

    public void SetLink(NetObject start, NetObject end)
    {
        if (!CheckServer())
            return;
        _set.Add(new(start, end));
        RpcSetLink(start, end);
        LinkSet.Invoke(start, end);
    }

    public void RemoveLink(NetObject start, NetObject end)
    {
        if (!CheckServer())
            return;
        _set.Remove(new(start, end));
        RpcRemoveLink(start, end);
        LinkRemoved.Invoke(start, end);
    }

    [ClientCall]
    public void RpcStartSpawner(float radius, float seconds)
    {
        if (Relay(radius, seconds))
            return;
        StartEmitter.Play();
        _endTime = World.Clock.Now + seconds;
        IsActive = true;
        if (IsClientOnly)
            Started.Invoke(radius, seconds.ToTimeSpan());
    }

    [ClientCall]
    public void RpcFinishSpawner()
    {
        if (Relay())
            return;
        Clear();
        IsActive = false;
        if (IsClientOnly)
            Finished.Invoke();
    }

    [ClientCall]
    public void RpcSetLink(NetObject? start, NetObject? end)
    {
        // Either unit may be gone by the time the message arrives.
        if (Relay(start, end) || start is null || end is null)
            return;
        var targets = new LinkTargets(start, end);
        if (!_links.TryGetValue(targets, out var link))
            _links[targets] = link = _idle.TryPop(out var idle) ? idle : World.Copy(LinkTemplate, LinkContainer);
        // A line whose unit has left the battle is inactive. The unit may have come back as the same object.
        link.SceneObject.Active = true;
        link.SetTargets(UnitViewSpawner.PlaceOf(start), UnitViewSpawner.PlaceOf(end), this);
        if (IsClientOnly)
            LinkSet.Invoke(start, end);
    }

    [ClientCall]
    public void RpcRemoveLink(NetObject? start, NetObject? end)
    {
        if (Relay(start, end) || start is null || end is null)
            return;
        if (_links.Remove(new(start, end), out var link))
            PutAway(link);
        if (IsClientOnly)
            LinkRemoved.Invoke(start, end);
    }

    protected override void WhenClientJoins()
    {
        if (IsActive)
            RpcStartSpawner(_start.Radius, (float)Math.Max(_start.EndTime - World.Clock.Now, 0));
        foreach (var (start, end) in _set)
            RpcSetLink(start, end);
    }

    protected override void Frame()
    {
        if (_rankProvider is not null && IsServer)
            _linkRank.Value = _rankProvider.LinkRank;
        if (World.Clock.Now < _endTime)
            return;
        _endTime = double.PositiveInfinity;
        if (!IsClientOnly)
            return;
        IsActive = false;
        Finished.Invoke();
    }

    /// <summary>Removes the lines: this is pooled with its unit, which may be removed while it still has links.</summary>
    protected override void WhenClientStops()
    {
        Clear();
        IsActive = false;
    }

    private void Clear()
    {
        StartEmitter.Stop();
        _endTime = double.PositiveInfinity;
        foreach (var link in _links.Values)
            PutAway(link);
        _links.Clear();
    }

    private void PutAway(LinkView link)
    {
        link.RemoveTargets();
        link.SceneObject.Active = false;
        _idle.Push(link);
    }

    private readonly record struct LinkTargets(NetObject Start, NetObject End);
}
