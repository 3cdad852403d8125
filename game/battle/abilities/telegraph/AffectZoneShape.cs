namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>
/// One measure of a marking, stored in the transform of its model. The model is larger than the measure by the radius
/// of a unit's body: a unit that is only just hit then has its feet inside the marking.
/// </summary>
public abstract class AffectZoneShape : SceneComponent
{
    protected const float UnitRadiusComp = 0.4f;

    [Authored, Fill(From.Own | From.Children)] private Transform _model = null!;

    protected Transform Model => _model;

    /// <summary>Reads the measure and sets it again, which corrects the transform.</summary>
    protected abstract void Normalise();

    protected override void WhenCreated() => Normalise();

    protected static float ToModel(float size) => size > 0 ? size + UnitRadiusComp : size;

    protected static float FromModel(float scale) => Math.Max(scale - UnitRadiusComp, 0);
}
