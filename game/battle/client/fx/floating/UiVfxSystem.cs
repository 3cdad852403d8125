namespace Vortane.Core.Battle.Client.FX;

/// <summary>Lets a picture fly up.</summary>
public sealed class UiVfxSystem(IPool<UiVfxItem> pool)
{
    public void Play(Transform container)
    {
        var item = pool.Get();
        item.Transform.SetParent(container, keepWorld: false);
        item.Play();
    }
}
