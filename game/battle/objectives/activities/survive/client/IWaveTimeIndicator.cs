namespace Vortane.Core.Battle.Client.Activity;

public interface IWaveTimeIndicator
{
    /// <summary>Counts down from now on.</summary>
    void Indicate(TimeSpan time);
}
