namespace Vortane.Core.Battle.Shared.Activity.Activities.SapperActivity;

/// <summary>Points a second.</summary>
public interface ICaptureRate
{
    float IncreaseRate { get; }

    /// <summary>While no hero is there.</summary>
    float DecreaseRate { get; }
}
