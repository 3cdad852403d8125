namespace Vortane.Core.Battle.Client.Unit.Impact.Prediction.ImpactAffect;

public sealed class ImpactAffectPredictionViewFactory(AreaRandom areaRandom)
{
    private readonly GenerationPositionCalculator _posCalculator = new(areaRandom);

    /// <summary>Creates a view below the unit's own, from the template in the affect's data.</summary>
    public ImpactAffectPredictionView Create(UnitNetwork unit, EffectAffectData affectData)
    {
        var view = unit.World.Copy(affectData.Prediction.View!, unit.View!.Transform);
        (view as ImpactGenerationPredictionView)?.SetCalculator(_posCalculator);
        view.SetData(affectData);
        return view;
    }
}
