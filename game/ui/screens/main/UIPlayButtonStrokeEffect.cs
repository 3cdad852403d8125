/*
 * Treats the stripes as a ring: each one that leaves on the right is put back behind the last one
 * on the left. WhenCreated anchors and spaces them, and Frame moves them all by the same step.
 */
namespace Vortane.Core.UI.Screens.Main;

/// <summary>Moves stripes over a button from left to right, without a pause.</summary>
public sealed class UIPlayButtonStrokeEffect : SceneComponent
{
    [Authored] private List<UiRect> _objects = [];

    /// <summary>Units a second.</summary>
    [Authored] private float _speed = 100;

    /// <summary>The distance between two stripes.</summary>
    [Authored] private float _spacing = 50;

    private float _startPosition;
    private float _endPosition;

    protected override void WhenCreated()
    {
        for (var i = 0; i < _objects.Count; i++)
        {
            // With the pivot on its left edge and the anchors on the parent's right edge, a stripe
            // at X = 0 begins just where the parent ends. Negative values reach back over the
            // button.
            _objects[i].Pivot = new Vector2(0, 0.5f);
            _objects[i].AnchorMin = new Vector2(1, 0);
            _objects[i].AnchorMax = Vector2.One;
            Place(_objects[i], -i * _spacing);
        }
    }

    protected override void Frame()
    {
        (_startPosition, _endPosition) = (-_spacing * _objects.Count, 0);
        var step = _speed * World.Clock.Delta;
        foreach (var stripe in _objects)
        {
            var x = stripe.AnchoredPosition.X + step;
            // Wrapping subtracts the length of the whole ring and keeps the overshoot, so the gaps
            // stay equal. With 4 stripes 50 apart the ring is 200 long, and a stripe that reaches
            // 3 goes to -197.
            Place(stripe, x < _endPosition ? x : x - _endPosition + _startPosition);
        }
    }

    private static void Place(UiRect stripe, float x) => stripe.AnchoredPosition = stripe.AnchoredPosition with { X = x };
}
