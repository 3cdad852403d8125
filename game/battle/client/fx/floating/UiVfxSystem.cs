/*
 * Takes a picture from the pool and parents it to the container before starting its animation.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <summary>Shows floating pictures.</summary>
public sealed class UiVfxSystem(IPool<UiVfxItem> pool)
{
    public void Play(Transform container)
    {
        var item = pool.Get();
        item.Transform.SetParent(container, keepWorld: false);
        item.Play();
    }
}
