namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>
/// What the AI units of one side know together about where everybody is: by sight, from each other, from boxes of the
/// scene that hide nobody, and from being hurt. It works in small steps, at most one in a quarter of a second.
/// </summary>
public sealed class UnitAIGroupVision : IDisposable
{
    /// <summary>Units and what else can be aimed at.</summary>
    internal static readonly LayerMask Targets = new(0x600000);

    private const float RecalculateInterval = 0.25f;
    private const int MostFriendsInStep = 10;

    private static readonly LayerMask SightBlockers = new(1);

    private readonly World _world;
    private readonly IReadOnlyObjectCollection<Collider, UnitNetwork> _unitColliderCollection;
    private readonly IReadOnlyObjectCollection<uint, IAimTarget> _aimTargetsIdCollection;
    private readonly IDamageService _damageService;
    private readonly Dictionary<UnitNetwork, Member> _members = [];

    /// <summary>In the order in which they joined, for the steps that serve only some of them.</summary>
    private readonly List<Member> _order = [];
    private readonly Stack<Member> _pool = [];
    private readonly List<UnitNetwork> _found = [];
    private readonly Collider[] _colliders = new Collider[256];
    private Action _nextStep;
    private int _friendsCursor;
    private float _nextRecalculateTime;

    public UnitAIGroupVision(
        World world, IReadOnlyObjectCollection<Collider, UnitNetwork> unitColliderCollection,
        IReadOnlyObjectCollection<uint, IAimTarget> aimTargetsIdCollection, IDamageService damageService)
    {
        _world = world;
        _unitColliderCollection = unitColliderCollection;
        _aimTargetsIdCollection = aimTargetsIdCollection;
        _damageService = damageService;
        _nextStep = AddGlobalVision;
        _damageService.Blocked += OnBlocked;
        _damageService.Damaged += OnDamaged;
        _damageService.Died += OnDied;
    }

    private float Now => (float)_world.Clock.Now;

    /// <summary>Who asks belongs to the group from then on, until he dies.</summary>
    public VisibleUnits GetVisibleUnits(UnitNetwork unit) => new(this, (_members.TryGetValue(unit, out var member) ? member : AddUnit(unit)).Sightings);

    public void Dispose()
    {
        _damageService.Blocked -= OnBlocked;
        _damageService.Damaged -= OnDamaged;
        _damageService.Died -= OnDied;
        while (_order.Count > 0)
            RemoveUnit(_order[^1].Unit);
    }

    internal void MoveOn()
    {
        if (_nextRecalculateTime >= Now)
            return;
        _nextRecalculateTime = Now + RecalculateInterval;
        _nextStep();
    }

    private static float VisibilityOf(UnitNetwork unit) => unit.UnitNetworkState.UnitConfig?.UnitAIConfig.VisibilityDuration ?? 0;

    private Member AddUnit(UnitNetwork unit)
    {
        var member = _pool.TryPop(out var spare) ? spare : new(this);
        member.Unit = unit;
        unit.Destroyed.Add(member.OnDestroyed);
        _members.Add(unit, member);
        _order.Add(member);
        return member;
    }

    private void RemoveUnit(UnitNetwork unit)
    {
        if (!_members.Remove(unit, out var member))
            return;
        var at = _order.IndexOf(member);
        _order.RemoveAt(at);
        if (at < _friendsCursor)
            _friendsCursor--;
        unit.Destroyed.Remove(member.OnDestroyed);
        member.Sightings.Clear();
        member.Unit = null!;
        _pool.Push(member);
    }

    // ---- the steps, in their order

    /// <summary>What is around each member. Strangers must not stand behind a wall.</summary>
    private void RecalculateVisible()
    {
        _nextStep = AddFriendsVision;
        foreach (var member in _order)
        {
            var unit = member.Unit;
            if (unit.IsDestroyedOrDead || unit.UnitNetworkState.UnitConfig?.UnitAIConfig is not { VisionRadius: > 0 } config)
                continue;
            var focus = unit.FocusPoint;
            var until = Now + config.VisibilityDuration;
            foreach (var seen in Find(_world.Physics.OverlapSphere(focus, config.VisionRadius, _colliders, Targets)))
            {
                if (seen != unit && (_members.ContainsKey(seen) || IsInSight(focus, seen.FocusPoint)))
                    member.Sightings[seen] = until;
            }
        }
    }

    /// <summary>Members who stand near tell each other what they know, some of them in each step.</summary>
    private void AddFriendsVision()
    {
        _nextStep = CleanDisposedUnits;
        for (var i = 0; i < MostFriendsInStep && i < _order.Count; i++)
        {
            if (_friendsCursor >= _order.Count)
                _friendsCursor = 0;
            AddFriendsVision(_order[_friendsCursor++]);
        }
    }

    private void AddFriendsVision(Member member)
    {
        var unit = member.Unit;
        if (unit.IsDestroyedOrDead || unit.UnitNetworkState.UnitConfig?.UnitAIConfig is not { CommunicationRadius: > 0 } config)
            return;
        _found.Clear();
        foreach (var seen in member.Sightings.Keys)
        {
            if (_members.ContainsKey(seen) && seen.Exists()
                && Vector3.DistanceSquared(seen.Position, unit.Position) <= config.CommunicationRadius * config.CommunicationRadius)
                _found.Add(seen);
        }

        foreach (var friend in _found)
        {
            foreach (var (seen, until) in _members[friend].Sightings)
            {
                if (seen != unit && (!member.Sightings.TryGetValue(seen, out var known) || known < until))
                    member.Sightings[seen] = until;
            }
        }
    }

    /// <summary>The dead leave the group, and what was seen long ago is forgotten.</summary>
    private void CleanDisposedUnits()
    {
        _nextStep = AddGlobalVision;
        for (var i = _order.Count - 1; i >= 0; i--)
        {
            if (_order[i].Unit.IsDestroyedOrDead)
                RemoveUnit(_order[i].Unit);
        }

        CleanByTime();
    }

    private void CleanByTime()
    {
        foreach (var member in _order)
        {
            // A dictionary may lose entries while it is walked.
            foreach (var (seen, until) in member.Sightings)
            {
                if (until < Now || !seen.Exists())
                    member.Sightings.Remove(seen);
            }
        }
    }

    private void AddGlobalVision()
    {
        _nextStep = RecalculateVisible;
        foreach (var trigger in AIGlobalVisionTrigger.All(_world))
        {
            var found = Find(trigger.Cast(_colliders));
            foreach (var member in _order)
            {
                if (!member.Unit.Exists())
                    continue;
                var until = Now + VisibilityOf(member.Unit);
                foreach (var seen in found)
                {
                    if (!_members.ContainsKey(seen))
                        member.Sightings[seen] = until;
                }
            }
        }
    }

    private List<UnitNetwork> Find(int count)
    {
        _found.Clear();
        for (var i = 0; i < count; i++)
        {
            if (_unitColliderCollection.TryGet(_colliders[i], out var unit))
                _found.Add(unit);
        }

        return _found;
    }

    private bool IsInSight(Vector3 from, Vector3 to)
    {
        var way = to - from;
        return !_world.Physics.Ray(from, way.Normalized(), way.Length(), out _, SightBlockers);
    }

    // ---- who is hurt knows by whom

    private void OnDamaged(DamageEventData data) => AddVisibilityByDamage(data.CasterNetId, data.ReceiverNetId);

    private void OnBlocked(BlockEventData data) => AddVisibilityByDamage(data.CasterNetId, data.ReceiverNetId);

    private void OnDied(DiedEventData data) => AddVisibilityByDamage(data.KillerId, data.DiedId);

    private void AddVisibilityByDamage(uint casterId, uint receiverId)
    {
        if (_aimTargetsIdCollection.TryGet(casterId, out var caster) && _aimTargetsIdCollection.TryGet(receiverId, out var receiver)
            && caster is IAiTarget from && receiver is IAiTarget to)
            AddVisibilityByDamage(from, to);
    }

    private void AddVisibilityByDamage(IAiTarget caster, IAiTarget receiver)
    {
        if (caster.AimTarget is not { } from || receiver.AimTarget is not { } to
            || !_unitColliderCollection.TryGet(from, out var attacker) || !_unitColliderCollection.TryGet(to, out var victim))
            return;
        if (_members.TryGetValue(victim, out var member))
            member.Sightings[attacker] = Now + VisibilityOf(victim);
    }

    private sealed class Member
    {
        /// <summary>Until when each unit that it has seen is known to it.</summary>
        public readonly Dictionary<UnitNetwork, float> Sightings = [];

        /// <summary>Its one subscription, which goes with the membership.</summary>
        public readonly Action OnDestroyed;

        public UnitNetwork Unit = null!;

        public Member(UnitAIGroupVision group) => OnDestroyed = () => group.RemoveUnit(Unit);
    }
}
