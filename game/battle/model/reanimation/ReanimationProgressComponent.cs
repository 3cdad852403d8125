namespace Vortane.Core.Battle.Shared.Unit.Reanimation;

/// <summary>How far a downed hero is up again.</summary>
public sealed class ReanimationProgressComponent : Component, IProgress
{
    public event Action? Completed
    {
        add { }
        remove { }
    }

    public event Action? Restored
    {
        add { }
        remove { }
    }

    public event Action? Changed
    {
        add { }
        remove { }
    }

    public float Ratio => 0;

    public bool IsIncreased => false;
}
