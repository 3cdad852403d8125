namespace Vortane.Infrastructure;

/// <summary>A countdown.</summary>
public interface ITimer : IReadOnlyTimer
{
    /// <summary>Resumes a paused countdown; otherwise starts again from zero.</summary>
    void Start();

    void Pause();

    /// <summary>Ends the countdown without letting it elapse.</summary>
    void Stop();
}
