namespace Engine.Desktop;

/// <summary>What plays sounds in the end.</summary>
internal interface ISoundCard
{
    /// <summary>Once a frame.</summary>
    /// <returns>Whether the card plays. Where it does not, all voices have to be given back before the next call.</returns>
    bool Update();

    /// <param name="loops">Known before it begins, for loops are handed over differently.</param>
    IVoice NewVoice(SoundClip clip, bool loops);
}
