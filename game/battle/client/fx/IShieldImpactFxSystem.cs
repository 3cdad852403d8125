namespace Vortane.Core.Battle.Client.FX;

/// <summary>Shows a hit that a shield has stopped.</summary>
public interface IShieldImpactFxSystem
{
    void Play(Transform parent);
}
