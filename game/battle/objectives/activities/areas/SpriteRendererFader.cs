namespace Vortane.Core.Battle.Shared.Activity.CapturableArea;

/// <summary>Fades a picture from wherever the last fade has brought it.</summary>
public struct SpriteRendererFader
{
    private Tween? _tweener;

    public void Do(SpriteRenderer renderer, float alphaValue, float duration)
    {
        _tweener?.Kill();
        _tweener = renderer.FadeTo(alphaValue, duration);
    }
}
