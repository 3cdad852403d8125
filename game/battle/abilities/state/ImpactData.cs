namespace Vortane.Core.Battle.Shared.Impact;

/// <summary>The state of an ability's last cast.</summary>
/// <param name="StartTimestamp">On the battle's clock.</param>
public readonly record struct ImpactData(string Id, ImpactStatus Status, float StartTimestamp)
{
    public ImpactData WithStatus(ImpactStatus status) => this with { Status = status };
}
