namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>Gives each visible marking its own sorting order, so that its mask cuts no other marking.</summary>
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

    /// <summary>Returns even numbers in turn. The mask of each marking begins at the odd number below.</summary>
    private sealed class IndexIterator
    {
        private const int StartValue = 2, EndValue = 253, Step = 2;

        private int _current = StartValue - Step;

        public int Next() => _current = _current + Step > EndValue ? StartValue : _current + Step;
    }
}
