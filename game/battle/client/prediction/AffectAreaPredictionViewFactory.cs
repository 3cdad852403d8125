namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction.AffectArea;

public sealed class AffectAreaPredictionViewFactory
{
    /// <summary>Creates a view below the unit's own, from the template in the area's data.</summary>
    public AffectAreaPredictionView Create(UnitNetwork unit, EffectAffectAreaData areaData)
    {
        var view = unit.World.Copy(areaData.Prediction.View!, unit.View!.Transform);
        view.SetData(areaData);
        return view;
    }
}
