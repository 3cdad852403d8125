namespace Vortane.Core.Battle.Server.Impact;

/// <summary>Makes what runs the abilities of one caster.</summary>
public sealed class ImpactExecutorFactory(IImpactSource source)
{
    private readonly IImpactSource _source = source;
}
