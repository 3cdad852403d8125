namespace Vortane.Infrastructure;

/// <summary>A countdown.</summary>
public interface ITimer : IReadOnlyTimer
{
    /// <summary>Goes on when it is paused; otherwise starts anew from zero.</summary>
    void Start();

    void Pause();

    /// <summary>Ends the countdown without letting it elapse.</summary>
    void Stop();
}
