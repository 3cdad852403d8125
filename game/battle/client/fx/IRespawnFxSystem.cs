namespace Vortane.Core.Battle.Client.FX;

/// <summary>Shows that a unit has arrived.</summary>
public interface IRespawnFxSystem
{
    void Play(Transform target);
}
