/*
 * Remembers the effect states that it has added to one target, so that it can later remove those
 * same instances and leave effects from elsewhere alone. ReplaceEffects compares the wanted
 * configs with these states and swaps the whole list when they differ. Disposing takes back what
 * is still applied.
 */
namespace Vortane.Core.Battle.Server.Impact;

/// <summary>Gives one unit the effects of its links, and takes exactly those back.</summary>
public sealed class LinkEffectApplier(IUnitEffectReceiver target, UnitEffectStateFactory effectStateFactory, ILogger logger) : IDisposable
{
    private readonly List<UnitEffectState> _appliedEffects = [];

    /// <summary>
    /// Replaces the earlier effects. Nothing changes if the unit has them all already: a growing tree calls this for
    /// each new link.
    /// </summary>
    public void ReplaceEffects(IReadOnlyList<UnitEffectConfig> effects)
    {
        if (Has(effects))
            return;
        RemoveAllAppliedEffects();
        ApplyEffects(effects);
    }

    public void ApplyEffects(IReadOnlyList<UnitEffectConfig> effects)
    {
        if (!target.Exists() || target.Identity is not { } identity)
            return;
        foreach (var config in effects)
        {
            // A refused effect is not remembered, so the counts in Has differ and the next
            // ReplaceEffects removes and adds the whole list again.
            if (!target.CanReceiveUnitEffect(config))
                continue;
            var state = effectStateFactory.Create(config, identity);
            target.ServerAddUnitEffect(state);
            _appliedEffects.Add(state);
            logger.LogInfo($"Applied effect {config.Id} for {identity.SceneObject.Name}");
        }
    }

    public void RemoveAllAppliedEffects()
    {
        // If the target is gone there is nothing to take the effects from, and only the list is
        // emptied.
        if (target.Exists())
        {
            foreach (var state in _appliedEffects)
            {
                target.ServerRemoveUnitEffect(state);
                logger.LogInfo($"Removed effect {state.Config!.Id} for {target.Identity?.SceneObject.Name}");
            }
        }

        _appliedEffects.Clear();
    }

    public void Dispose() => RemoveAllAppliedEffects();

    private bool Has(IReadOnlyList<UnitEffectConfig> effects)
    {
        // Order does not matter. An effect that the target has lost in the meantime makes this
        // false, so the list is applied anew.
        if (_appliedEffects.Count != effects.Count || !target.Exists())
            return false;
        foreach (var state in _appliedEffects)
        {
            if (!effects.Contains(state.Config!) || !target.HasUnitEffect(state))
                return false;
        }

        return true;
    }
}
