namespace Vortane.Core.Battle.Shared.Affecting;

/// <summary>
/// One measure of a marking, kept in the transform of its model. Sizes there are wider than what they mean by the body of
/// a unit: who is hit by the edge of his body sees his feet inside.
/// </summary>
public abstract class AffectZoneShape : SceneComponent
{
    protected const float UnitRadiusComp = 0.4f;

    [Authored, Fill(From.Own | From.Children)] private Transform _model = null!;

    protected Transform Model => _model;

    /// <summary>Reads the measure and sets it again, which tidies the transform.</summary>
    protected abstract void Normalise();

    protected override void WhenCreated() => Normalise();

    protected static float ToModel(float size) => size > 0 ? size + UnitRadiusComp : size;

    protected static float FromModel(float scale) => Math.Max(scale - UnitRadiusComp, 0);
}
