/*
 * Keeps one ghost copy of the template for each repeat of an affect and moves the ghosts to the
 * places that the calculator gives. SetCalculator has to come before Show, because PlaceAll uses
 * the calculator as soon as the data has an offset. Frame places the ghosts again at intervals, so
 * they follow this view as it moves and turns.
 */
namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction.ImpactAffect;

/// <summary>Shows a preview of each object that an affect would create, at its position.</summary>
public sealed class ImpactGenerationPredictionView : ImpactAffectPredictionView
{
    private readonly List<SceneObject> _templateInstances = [];

    [Authored] private SceneObject _template = null!;

    /// <summary>The number of frames between two updates of the positions.</summary>
    [Authored] private int _updateFrame = 3;

    [Authored] private EntityType _entityType;

    private GenerationPositionCalculator _posCalculator = null!;
    private EffectAffectData? _affectData;
    private int _frameCounter;

    public void SetCalculator(GenerationPositionCalculator posCalculator) => _posCalculator = posCalculator;

    public override void SetData(EffectAffectData data)
    {
        foreach (var ghost in _templateInstances)
            ghost.Destroy();
        _templateInstances.Clear();
        _affectData = data;
        for (var i = 0; i < data.RepeatsPerTarget.ExactCount; i++)
        {
            var ghost = World.Copy(_template, Transform);
            ghost.Active = false;
            _templateInstances.Add(ghost);
        }
    }

    public override void Show()
    {
        base.Show();
        // The ghosts are moved while still inactive, so they don't appear for a moment where they
        // last stood.
        PlaceAll();
        SetGhosts(isActive: true);
    }

    public override void Hide()
    {
        base.Hide();
        SetGhosts(isActive: false);
    }

    protected override void Frame()
    {
        // With an interval of 3, the third, sixth and ninth frames place the ghosts. The interval
        // must not be 0, since the remainder would throw.
        if (++_frameCounter % _updateFrame == 0)
            PlaceAll();
    }

    private void SetGhosts(bool isActive)
    {
        foreach (var ghost in _templateInstances)
            ghost.Active = isActive;
    }

    private void PlaceAll()
    {
        if (_affectData?.TemplateOffsetData is not { } offset)
            return;
        for (var i = 0; i < _templateInstances.Count; i++)
        {
            _templateInstances[i].Transform.Position =
                _posCalculator.Calc(offset, Transform.Position, Transform.Rotation, i, _templateInstances.Count, _entityType);
        }
    }
}
