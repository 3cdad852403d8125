namespace Vortane.Core.UI.Input.Reload;

/// <summary>Shows how far a button's cooldown has come.</summary>
public abstract class UICooldownComponent : SceneComponent
{
    public TimeSpan Elapsed { get; private set; }

    /// <summary>The full duration.</summary>
    public TimeSpan Cooldown { get; private set; }

    public TimeSpan Remains => Cooldown - Elapsed;

    /// <summary>0 to 1; 0 while there is no cooldown.</summary>
    public float Progress => Cooldown.Ticks < 1 ? 0 : (float)Elapsed.Ticks / Cooldown.Ticks;

    public void UpdateData(TimeSpan elapsed, TimeSpan cooldown)
    {
        (Elapsed, Cooldown) = (elapsed, cooldown);
        OnDataUpdated();
    }

    public void ClearData()
    {
        Elapsed = Cooldown = TimeSpan.Zero;
        OnDataCleared();
    }

    protected abstract void OnDataUpdated();

    protected abstract void OnDataCleared();
}
