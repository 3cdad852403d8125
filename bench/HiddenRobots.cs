using System.Globalization;
using Engine;
using Vortane.Core.Battle.Shared;
using Vortane.Core.Battle.Shared.Unit;
using Vortane.Infrastructure;

namespace Bench;

/// <summary>Which robots near a hero his player can't see, for scenery stands between them and the camera.</summary>
internal sealed class HiddenRobots(UnitNetwork[] heroes, IReadOnlyObjectCollection<uint, UnitNetwork> units)
{
    private const float Near = 8, Interval = 0.5f;

    /// <summary>Where the battle camera stands, seen from the hero.</summary>
    private static readonly Vector3 Camera = new(0, 14, -11);

    private static readonly LayerMask Scenery = new(1);

    private readonly RayHit[] _hits = new RayHit[16];
    private float _next;

    public int Seen { get; private set; }

    /// <summary>What hid one, each time that one was looked for.</summary>
    public List<string> Hiders { get; } = [];

    public void Look(float now)
    {
        if (now < _next)
            return;
        _next = now + Interval;
        foreach (var hero in heroes)
        {
            if (hero.IsDestroyedOrDead)
                continue;
            var camera = hero.Position + Vector3.Transform(Camera, Quaternion.CreateFromAxisAngle(Vector3.UnitY, float.DegreesToRadians(hero.UnitNetworkInput.YRotation)));
            // What stands before the hero himself is drawn clear.
            var clear = Between(camera, hero);
            foreach (var robot in units.Values)
            {
                if (robot.UnitType != BattleUnitType.Bot || robot.IsDestroyedOrDead || Vector3.Distance(robot.Position, hero.Position) > Near)
                    continue;
                if (Between(camera, robot).Except(clear).FirstOrDefault() is not { } hider)
                {
                    Seen++;
                    continue;
                }

                Hiders.Add(string.Create(CultureInfo.InvariantCulture, $"{hider.SceneObject.Name} at {hider.Transform.Position:0}"));
            }
        }
    }

    private Collider[] Between(Vector3 camera, UnitNetwork unit)
    {
        var way = unit.FocusPoint - camera;
        var count = unit.World.Physics.RayAll(camera, way, way.Length(), _hits, Scenery, hitTriggers: false);
        return [.. _hits.Take(count).Select(hit => hit.Collider)];
    }
}
