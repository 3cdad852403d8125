using System.Runtime.InteropServices;

namespace Vortane.Core.Battle.Server.UnitAI;

/// <summary>
/// What the AI units of one side know together about the positions of others: by sight, from each other, from boxes of
/// the scene in which every unit is known, and from being hurt. It works in small steps, at most one in a quarter of a
/// second.
/// </summary>
public sealed class UnitAIGroupVision : IDisposable
{
    private const float RecalculateInterval = 0.25f;
    private const int MostFriendsInStep = 10;

    private readonly World _world;
    private readonly IReadOnlyObjectCollection<Collider, UnitNetwork> _unitColliderCollection;
    private readonly IReadOnlyObjectCollection<uint, IAimTarget> _aimTargetsIdCollection;
    private readonly IDamageService _damageService;

    /// <summary>All units that the group knows of. The index of each is also its index in the sightings of every member.</summary>
    private readonly List<UnitNetwork?> _units = [];
    private readonly Dictionary<UnitNetwork, int> _places = [];
    private readonly Stack<int> _freePlaces = [];

    /// <summary>In the order in which they joined, for the steps that serve only some of them.</summary>
    private readonly List<Member> _order = [];
    private readonly Dictionary<UnitNetwork, Member> _members = [];
    private readonly Stack<Member> _pool = [];
    private readonly List<Member> _friends = [];
    private readonly List<Sight> _sights = [];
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

    /// <summary>A unit that calls this is a member of the group until it dies.</summary>
    public VisibleUnits GetVisibleUnits(UnitNetwork unit) => new(this, _units, (_members.TryGetValue(unit, out var member) ? member : AddUnit(unit)).Sightings);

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
        member.Place = PlaceOf(unit);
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

    private int PlaceOf(UnitNetwork unit)
    {
        if (_places.TryGetValue(unit, out var place))
            return place;
        if (!_freePlaces.TryPop(out place))
        {
            place = _units.Count;
            _units.Add(null);
        }

        _units[place] = unit;
        _places.Add(unit, place);
        return place;
    }

    // ---- the steps, in their order

    /// <summary>Finds the units around each member. Units of other sides must not be behind a wall.</summary>
    private void RecalculateVisible()
    {
        _nextStep = AddFriendsVision;
        // Measured once for all members, because each of them checks every unit.
        _sights.Clear();
        foreach (var collider in _unitColliderCollection.Keys)
        {
            if (collider.IsWorking && BattleLayers.Shootable.Contains(collider.SceneObject.Layer) && _unitColliderCollection.TryGet(collider, out var unit))
                _sights.Add(new(PlaceOf(unit), collider.Bounds, unit.FocusPoint, _members.ContainsKey(unit)));
        }

        foreach (var member in _order)
            LookAround(member);
    }

    /// <summary>
    /// A separate method: otherwise the runtime would stop the frame to optimise the loops of all members while they
    /// run.
    /// </summary>
    private void LookAround(Member member)
    {
        var unit = member.Unit;
        if (unit.IsDestroyedOrDead || unit.UnitNetworkState.UnitConfig?.UnitAIConfig is not { VisionRadius: > 0 } config)
            return;
        var focus = unit.FocusPoint;
        var until = Now + config.VisibilityDuration;
        foreach (ref readonly var seen in CollectionsMarshal.AsSpan(_sights))
        {
            if (Vector3.DistanceSquared(seen.Bounds.Nearest(focus), focus) <= config.VisionRadius * config.VisionRadius
                && seen.Place != member.Place && (seen.IsMember || IsInSight(focus, seen.FocusPoint)))
                member.Sightings[seen.Place] = until;
        }
    }

    /// <summary>Members near each other share what they know; each step serves some of them.</summary>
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
        var position = unit.Position;
        _friends.Clear();
        foreach (var friend in _order)
        {
            if (friend != member && member.Sightings[friend.Place] > 0 && friend.Unit.Exists()
                && Vector3.DistanceSquared(friend.Unit.Position, position) <= config.CommunicationRadius * config.CommunicationRadius)
                _friends.Add(friend);
        }

        var ofHimself = member.Sightings[member.Place];
        foreach (var friend in _friends)
            member.Sightings.Learn(friend.Sightings);
        member.Sightings[member.Place] = ofHimself;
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

        foreach (var member in _order)
            member.Sightings.Forget(Now);
        for (var place = 0; place < _units.Count; place++)
        {
            if (_units[place] is { } unit && !unit.Exists())
                FreePlace(place, unit);
        }
    }

    private void FreePlace(int place, UnitNetwork unit)
    {
        foreach (var member in _order)
            member.Sightings[place] = 0;
        _units[place] = null;
        _places.Remove(unit);
        _freePlaces.Push(place);
    }

    private void AddGlobalVision()
    {
        _nextStep = RecalculateVisible;
        foreach (var trigger in AIGlobalVisionTrigger.All(_world))
        {
            var count = trigger.Cast(_colliders);
            for (var i = 0; i < count; i++)
            {
                if (_unitColliderCollection.TryGet(_colliders[i], out var seen) && !_members.ContainsKey(seen))
                    ShowToAll(PlaceOf(seen));
            }
        }
    }

    private void ShowToAll(int place)
    {
        foreach (var member in _order)
        {
            if (member.Unit.Exists())
                member.Sightings[place] = Now + VisibilityOf(member.Unit);
        }
    }

    private bool IsInSight(Vector3 from, Vector3 to)
    {
        var way = to - from;
        return !_world.Physics.Ray(from, way.Normalized(), way.Length(), out _, BattleLayers.Walls);
    }

    // ---- a unit that is hurt knows its attacker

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
            member.Sightings[PlaceOf(attacker)] = Now + VisibilityOf(victim);
    }

    private readonly record struct Sight(int Place, Bounds Bounds, Vector3 FocusPoint, bool IsMember);

    private sealed class Member
    {
        public readonly Sightings Sightings = new();

        /// <summary>Its only subscription, which ends with the membership.</summary>
        public readonly Action OnDestroyed;

        public UnitNetwork Unit = null!;
        public int Place;

        public Member(UnitAIGroupVision group) => OnDestroyed = () => group.RemoveUnit(Unit);
    }
}
