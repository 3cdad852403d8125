namespace Vortane.Core.UI.Hud;

/// <summary>The energy that an ultimate still needs, as a share of its full energy.</summary>
public interface IEnergyProgress
{
    void ResetProgress();

    /// <summary>Shows the value without an animation.</summary>
    void InitProgress(float ratio);

    void SetProgress(float ratio);
}
