namespace Vortane.Core.Battle.Impact;

/// <summary>Lets new casters cast. One serves the whole battle, on the server.</summary>
public sealed class ImpactStateInitializer
{
    public void Init(ImpactState impactState, IImpactSource impactSource) => impactState.Init(new(impactSource));
}
