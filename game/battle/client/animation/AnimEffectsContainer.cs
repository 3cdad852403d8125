namespace Vortane.Core.Battle.Client.Unit;

/// <summary>Effects that animation clips start and end by name. It is on the same object as the animator.</summary>
public sealed class AnimEffectsContainer : SceneComponent
{
    [Authored] private AnimEffectData[] _effectsData = [];

    [ClipEvent]
    public void PlayAnimEffect(string effectName)
    {
        foreach (var data in _effectsData)
        {
            if (data.Name == effectName)
                data.Effect.OrNull()?.Play();
        }
    }

    [ClipEvent]
    public void StopAnimEffect(string effectName)
    {
        foreach (var data in _effectsData)
        {
            if (data.Name == effectName)
                data.Effect.OrNull()?.Stop();
        }
    }

    public sealed class AnimEffectData
    {
        [Authored] public string Name = "";
        [Authored] public ParticleSystem? Effect;
    }
}
