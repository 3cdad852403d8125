namespace Engine.Desktop;

/// <summary>Plays sounds.</summary>
internal interface ISoundCard
{
    /// <summary>Call it once in each frame.</summary>
    /// <returns>Whether the card can play. If not, dispose all voices before the next call.</returns>
    bool Update();

    /// <param name="loops">Whether the sound will be repeated. Loops are passed to the card in another way.</param>
    IVoice NewVoice(SoundClip clip, bool loops);
}
