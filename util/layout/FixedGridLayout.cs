using Engine;

namespace Corestone.Runtime;

/// <summary>
/// Scales the cells and gaps of a grid so that a fixed number of rows fills the height of a parent. It also sets the
/// number of columns.
/// </summary>
public sealed class FixedGridLayout : SceneComponent, INormalised
{
    [Authored, Fill(From.Own | From.Parents, inactive: true)] private UiRect? _fullSizeParent;
    [Authored, Fill(From.Own | From.Children, inactive: true)] private GridGroup? _gridLayout;

    /// <summary>The number of columns and rows.</summary>
    [Authored] private Vector2 _gridVisibleSize;

    [Authored] private bool _recalculateInUpdate;

    // The original sizes, before they are scaled.
    private Vector2 _gridSizeCache;
    private Vector2 _gridSpacingCache;

    public void CacheGridSettings(GridGroup gridLayout)
    {
        _gridSizeCache = gridLayout.CellSize;
        _gridSpacingCache = gridLayout.Spacing;
    }

    public void UpdateGridSettings()
    {
        var multiplier = CalcGridMultiplier(_gridSizeCache, _gridSpacingCache);
        _gridLayout!.Spacing = _gridSpacingCache * multiplier;
        _gridLayout.CellSize = _gridSizeCache * multiplier;
        ApplyConstGridSettings();
    }

    void INormalised.Normalise(string address)
    {
        if (_gridVisibleSize.X < 0 || _gridVisibleSize.Y < 0)
            throw new InvalidOperationException("_gridVisibleSize can't be negative");
        if (_gridLayout is null)
            throw new InvalidOperationException("_gridLayout can't be null");
        if (_fullSizeParent is null)
            throw new InvalidOperationException("_fullSizeParent can't be null");
        ApplyConstGridSettings();
    }

    protected override void WhenCreated() => CacheGridSettings(_gridLayout!);

    protected override void WhenEnabled() => UpdateGridSettings();

    protected override void Frame()
    {
        if (_recalculateInUpdate)
            UpdateGridSettings();
    }

    private void ApplyConstGridSettings()
    {
        _gridLayout!.ChildAlignment = Align.UpperCenter;
        _gridLayout.Constraint = GridConstraint.FixedColumnCount;
        _gridLayout.ConstraintCount = (int)_gridVisibleSize.X;
    }

    private Vector2 CalcTargetContainerSize(Vector2 actualCellSize, Vector2 actualSpacing)
    {
        var gaps = new Vector2(MathF.Floor(_gridVisibleSize.X - 1), MathF.Floor(_gridVisibleSize.Y - 1));
        return actualCellSize * _gridVisibleSize + actualSpacing * Vector2.Max(gaps, Vector2.Zero) + _gridLayout!.Padding.Size;
    }

    /// <summary>Compares the heights in world units, because the parent and the grid may have different scales.</summary>
    private float CalcGridMultiplier(Vector2 actualCellSize, Vector2 actualSpacing)
    {
        var room = _fullSizeParent!.SizeToWorld(new Vector3(_fullSizeParent.Size, 0));
        var wanted = _gridLayout!.Rect.SizeToWorld(new Vector3(CalcTargetContainerSize(actualCellSize, actualSpacing), 0));
        return room.Y / wanted.Y;
    }
}
