namespace Vortane.Core;

/// <summary>Where players come into the battle.</summary>
public sealed class PlayersSpawnArea : SceneComponent
{
    [Authored] private float _radius = 2;

    public Vector3 Next()
    {
        var offset = World.Random.InDisc() * _radius;
        return Transform.Position + new Vector3(offset.X, 0, offset.Y);
    }
}
