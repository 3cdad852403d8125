namespace Vortane.Core.UI.Hud;

/// <summary>How much energy an ultimate still needs, as a part of all of it.</summary>
public interface IEnergyProgress
{
    void ResetProgress();

    /// <summary>At once.</summary>
    void InitProgress(float ratio);

    void SetProgress(float ratio);
}
