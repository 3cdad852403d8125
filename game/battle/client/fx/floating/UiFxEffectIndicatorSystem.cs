namespace Vortane.Core.Battle.Client.FX;

/// <summary>Shows floating words.</summary>
public sealed class UiFxEffectIndicatorSystem(IPool<UiFxEffectIndicator> pool)
{
    private const string VulnerableSpotHit = "Core/Effect/vulnerable_spot_hit";

    /// <summary>Shows that a unit was hit at its weak spot.</summary>
    public void PlayInTheBackEffect(Vector3 position, Transform container)
    {
        var fx = Place(position, container);
        fx.SetEffectText(VulnerableSpotHit, isPositiveEffect: false);
        fx.Play();
    }

    /// <summary>Shows the name of a status effect. Its template starts the animation.</summary>
    public void Play(UnitEffectConfig unitEffectConfig, Vector3 position, Transform container) =>
        Place(position, container).SetEffectText(unitEffectConfig.Name, unitEffectConfig.IsBuff);

    private UiFxEffectIndicator Place(Vector3 position, Transform container)
    {
        var fx = pool.Get();
        fx.Transform.PlaceIn(container);
        fx.Transform.LocalPosition = position;
        return fx;
    }
}
