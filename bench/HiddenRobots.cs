using System.Globalization;
using Engine;
using Vortane.Core.Battle.Shared;
using Vortane.Core.Battle.Shared.Unit;
using Vortane.Infrastructure;

namespace Bench;

/// <summary>Finds robots near a hero that the player can't see because scenery is between them and the camera.</summary>
internal sealed class HiddenRobots(UnitNetwork[] heroes, IReadOnlyObjectCollection<uint, UnitNetwork> units)
{
    private const float Near = 8, Interval = 0.5f;

    /// <summary>The position of the battle camera, relative to the hero.</summary>
    private static readonly Vector3 Camera = new(0, 14, -11);

    private static readonly LayerMask Scenery = new(1);

    private readonly RayHit[] _hits = new RayHit[16];
    private float _next;

    public int Seen { get; private set; }

    /// <summary>The objects that have hidden a robot, one entry for each time.</summary>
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
            // Scenery between the camera and the hero is drawn transparent.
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
