namespace Vortane.Core.Battle.Server.Systems;

/// <summary>Lets totems and traps waste away.</summary>
public sealed class HpAutoLossSystem(AimTargetColliderCollection targets) : IDisposable
{
    private readonly AimTargetColliderCollection _targets = targets;

    public void Dispose() { }
}
