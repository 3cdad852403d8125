namespace Vortane.Infrastructure;

/// <summary>Tells when the local scale of a transform changes.</summary>
public sealed class ScaleObservable : SceneObservable
{
    protected override ICache Cache { get; } = new CacheScale();

    public sealed class CacheScale : ICache
    {
        private Vector3 _scale;

        public void Update(Transform transform) => _scale = transform.LocalScale;

        public bool IsObsolete(Transform transform) => !_scale.Near(transform.LocalScale);
    }
}
