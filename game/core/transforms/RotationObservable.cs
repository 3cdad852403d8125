/*
 * Gives the frame check of SceneObservable a stored local rotation; turning only a parent leaves
 * that unchanged.
 */
namespace Vortane.Infrastructure;

/// <summary>Reports changes of a transform's local rotation.</summary>
public sealed class RotationObservable : SceneObservable
{
    protected override ICache Cache { get; } = new CacheRotation();

    public sealed class CacheRotation : ICache
    {
        private Quaternion _rotation;

        /// <summary>
        /// Runs before Changed is raised, so a listener's own turn can be noticed in the next
        /// frame.
        /// </summary>
        public void Update(Transform transform) => _rotation = transform.LocalRotation;

        public bool IsObsolete(Transform transform) => !_rotation.Near(transform.LocalRotation);
    }
}
