/*
 * Tracks which totems give each effect to one host unit. AddTotem applies an effect with its first
 * totem and merely records later ones. RemoveTotem takes the totem out of each TotemEffectData,
 * and one that is left empty reports back to OnDataEmptied, which ends the effect. Post-effects
 * gather in a set until no effect is left.
 */
namespace Vortane.Core.Network.Server;

/// <summary>
/// The effects that the totems of one unit give it. Several totems with the same effect give it once; when the last one
/// ends, its post-effects are given once for each kind.
/// </summary>
public sealed class TotemHostUniHandleFacade(
    UnitNetwork hostUnit, TotemEffectDataFactory effectDataFactory, UnitEffectStateFactory effectStateFactory, ILogger<TotemHostUniHandleFacade> logger)
{
    private readonly Dictionary<UnitEffectConfig, TotemEffectData> _effects = [];
    private readonly HashSet<UnitEffectConfig> _postEffects = [];

    public bool IsActive => _effects.Count > 0;

    public void AddTotem(ITotem totem)
    {
        if (!hostUnit.Exists() || totem.State.Config is not { } config)
            return;
        foreach (var effect in config.Effects)
        {
            // With two totems of the same effect, the first creates the entry and applies it, and
            // the second just joins its set.
            if (!_effects.TryGetValue(effect, out var data))
            {
                data = effectDataFactory.Create(effectStateFactory.Create(effect, hostUnit.Identity));
                _effects[effect] = data;
                data.Emptied += OnDataEmptied;
                hostUnit.ServerAddUnitEffect(data.State);
                Log($"Effect {effect.Id} Applied");
            }

            data.AddTotem(totem);
        }

        _postEffects.UnionWith(config.PostEffects);
    }

    public void RemoveTotem(ITotem totem)
    {
        foreach (var effect in totem.State.Config?.Effects ?? [])
        {
            // An effect that has already ended is not found, so removing a totem again is harmless
            // to it.
            if (_effects.TryGetValue(effect, out var data))
                data.RemoveTotem(totem);
        }
    }

    private void OnDataEmptied(TotemEffectData data)
    {
        var config = data.State.Config!;
        data.Emptied -= OnDataEmptied;
        // Must come before the IsActive check below. If one totem gave effects A and B, the end of
        // A leaves a count of 1 and post-effects wait; the end of B leaves 0 and they are given.
        _effects.Remove(config);
        if (hostUnit.Exists())
            hostUnit.ServerRemoveUnitEffect(data.State);
        Log($"Effect {config.Id} Canceled");
        // A dead or destroyed host gets no post-effects.
        if (IsActive || hostUnit.IsDestroyedOrDead)
            return;
        foreach (var effect in _postEffects)
        {
            hostUnit.ServerAddUnitEffect(effectStateFactory.Create(effect, hostUnit.Identity));
            Log($"Post Effect {effect.Id} Applied");
        }

        _postEffects.Clear();
    }

    private void Log(string message) => logger.LogInfo($"Unit {hostUnit.OrNull()?.NetId} | {message}");
}
