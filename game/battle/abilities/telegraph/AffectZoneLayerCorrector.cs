namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>Gives each visible marking a sorting order of its own, so that its mask cuts no other one.</summary>
public sealed class AffectZoneLayerCorrector : SceneComponent
{
    [Authored] private SpriteMask _mask = null!;
    [Authored] private Renderer _renderer = null!;

    protected override void WhenEnabled()
    {
        var order = World.Slot<IndexIterator>().Next();
        (_mask.From, _mask.To) = (order - 1, order);
        _renderer.SortingOrder = order;
    }

    protected override void WhenDisabled()
    {
        (_mask.From, _mask.To) = (null, null);
        _renderer.SortingOrder = 0;
    }

    /// <summary>Even numbers, over and over. Each one's mask begins at the odd one below it.</summary>
    private sealed class IndexIterator
    {
        private const int StartValue = 2, EndValue = 253, Step = 2;

        private int _current = StartValue - Step;

        public int Next() => _current = _current + Step > EndValue ? StartValue : _current + Step;
    }
}
