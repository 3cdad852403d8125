namespace Engine.Desktop;

/// <summary>One clip on a sound card.</summary>
internal interface IVoice : IDisposable
{
    /// <summary>Plays it from the beginning. It starts with the next update.</summary>
    void Play();

    /// <param name="side">-1 is all to the left, 1 all to the right.</param>
    void Update(float gain, float side, bool loops);
}
