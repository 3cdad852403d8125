/*
 * Gives the frame check of SceneObservable a stored local scale to compare with.
 */
namespace Vortane.Infrastructure;

/// <summary>Reports changes of a transform's local scale.</summary>
public sealed class ScaleObservable : SceneObservable
{
    protected override ICache Cache { get; } = new CacheScale();

    public sealed class CacheScale : ICache
    {
        private Vector3 _scale;

        public void Update(Transform transform) => _scale = transform.LocalScale;

        /// <summary>
        /// Growing from 1 to 2 is reported once, because 2 is stored before the next check.
        /// </summary>
        public bool IsObsolete(Transform transform) => !_scale.Near(transform.LocalScale);
    }
}
