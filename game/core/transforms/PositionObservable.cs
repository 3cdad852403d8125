/*
 * Gives the frame check of SceneObservable a stored local position to compare with.
 */
namespace Vortane.Infrastructure;

/// <summary>Reports changes of a transform's local position.</summary>
public sealed class PositionObservable : SceneObservable
{
    protected override ICache Cache { get; } = new CachePosition();

    public sealed class CachePosition : ICache
    {
        private Vector3 _position;

        public void Update(Transform transform) => _position = transform.LocalPosition;

        /// <summary>
        /// Measured from the stored position, not the last frame's, so slow drift adds up until it
        /// is reported.
        /// </summary>
        public bool IsObsolete(Transform transform) => !_position.Near(transform.LocalPosition);
    }
}
