namespace Vortane.Core.Battle.Client.FX.Heal;

/// <summary>Shows that a unit is healed.</summary>
public interface IHealFxSystem
{
    void Play(Transform target);
}
