/*
 * Samples the battle's units at intervals and reports robots that stay idle in one spot, far from
 * the living heroes. The caller passes the current time to Look as often as it likes; Look
 * compares robots with what _known holds from earlier samples and adds its findings to Found.
 */
using Vortane.Core.Battle.Shared;
using Vortane.Core.Battle.Shared.Unit;
using Vortane.Infrastructure;

namespace Bench;

/// <summary>Finds robots that stand still far from every hero: something holds them, and a wave does not end without them.</summary>
internal sealed class Stragglers(IReadOnlyObjectCollection<uint, UnitNetwork> units)
{
    private const float Interval = 4, Far = 8, Still = 0.4f;
    private const int Patience = 3;

    private readonly Dictionary<UnitNetwork, (Vector3 Place, int Times)> _known = [];
    private float _next;

    /// <summary>One line for each that has just been found.</summary>
    public List<string> Found { get; } = [];

    public void Look(float now)
    {
        if (now < _next)
            return;
        _next = now + Interval;
        var heroes = units.Values.Where(unit => unit.UnitType == BattleUnitType.Player && !unit.IsDestroyedOrDead).ToArray();
        foreach (var robot in units.Values.Where(unit => unit.UnitType == BattleUnitType.Bot))
        {
            var place = robot.Position;
            // Min throws on an empty sequence, so the count of heroes is tested before it.
            var isLost = !robot.IsDestroyedOrDead && robot.CurrentBehaviourState == BehaviourState.None && heroes.Length > 0 && heroes.Min(hero => Vector3.Distance(hero.Position, place)) > Far
                && _known.TryGetValue(robot, out var known) && Vector3.Distance(known.Place, place) < Still;
            // A lost robot keeps its first place, so slow drift adds up. Looks at 0, 4, 8 and 12 s
            // give Times 0, 1, 2 and 3.
            _known[robot] = isLost ? (_known[robot].Place, _known[robot].Times + 1) : (place, 0);
            // Equality reports a standstill once, though Times goes on rising.
            if (_known[robot].Times == Patience)
                Found.Add($"{robot.UnitNetworkState.UnitConfig?.Id} stands at {place} for {Patience * Interval} s");
        }
    }
}
