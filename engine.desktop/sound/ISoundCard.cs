namespace Engine.Desktop;

/// <summary>What plays sounds in the end.</summary>
internal interface ISoundCard
{
    /// <summary>Asked in each frame. As long as it is false nobody has a voice: all must have been given back by the next time.</summary>
    bool IsThere();

    /// <param name="loops">Known before it begins, for loops are handed over differently.</param>
    IVoice NewVoice(SoundClip clip, bool loops);
}
