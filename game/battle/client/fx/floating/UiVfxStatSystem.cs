/*
 * Each overload takes an item from the pool, places it in the container and then starts it with
 * the given number, colour or both. Fractions are cut off, not rounded: 2.9 shows as 2, and 0.9
 * still shows an item, with 0.
 */
namespace Vortane.Core.Battle.Client.FX;

/// <summary>Shows floating numbers for health and experience, without decimals.</summary>
public sealed class UiVfxStatSystem(IPool<UiVfxStatItem> pool)
{
    public void Play(float value, Transform container) => Play((int)value, container);

    public void Play(int value, Transform container) => Place(container).Play(value);

    public void Play(float value, Color color, Transform container) => Play((int)value, color, container);

    public void Play(int value, Color color, Transform container) => Place(container).Play(value, color);

    public void Play(Color color, Transform container) => Place(container).Play(color);

    public void Play(Transform container) => Place(container).Play();

    private UiVfxStatItem Place(Transform container)
    {
        var item = pool.Get();
        item.Transform.PlaceIn(container);
        return item;
    }
}
