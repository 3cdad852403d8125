/*
 * Picks a random point around this object, spread by _radius, at the object's own height.
 */
namespace Vortane.Core;

/// <summary>Where players come into the battle.</summary>
public sealed class PlayersSpawnArea : SceneComponent
{
    [Authored] private float _radius = 2;

    public Pose GetSpawnPoint()
    {
        var offset = World.Random.InDisc() * _radius;
        return Pose.At(Transform.Position + new Vector3(offset.X, 0, offset.Y));
    }
}
