namespace Vortane.Core.Battle.Client.FX.Heal;

/// <summary>Shows that somebody gets health.</summary>
public interface IHealFxSystem
{
    void Play(Transform target);
}
