namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction.AffectArea;

public sealed class AffectAreaPredictionViewFactory
{
    /// <summary>Below the unit's figure, with the template of the area's data.</summary>
    public AffectAreaPredictionView Create(UnitNetwork unit, EffectAffectAreaData areaData)
    {
        var view = unit.World.Copy(areaData.Prediction.View!, unit.View!.Transform);
        view.SetData(areaData);
        return view;
    }
}
