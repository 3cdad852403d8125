namespace Engine.Desktop;

/// <summary>What plays sounds in the end.</summary>
internal interface ISoundCard
{
    /// <summary>Asked once a frame. When it is false all voices have to be given back before the next time.</summary>
    bool IsThere();

    /// <param name="loops">Known before it begins, for loops are handed over differently.</param>
    IVoice NewVoice(SoundClip clip, bool loops);
}
