namespace Vortane.Core.Battle.Server.Impact;

/// <summary>Gives one unit the effects of its links, and takes exactly those back.</summary>
public sealed class LinkEffectApplier(IUnitEffectReceiver target, UnitEffectStateFactory effectStateFactory, ILogger logger) : IDisposable
{
    private readonly HashSet<UnitEffectState> _appliedEffects = [];

    public void ApplyEffects(IReadOnlyList<UnitEffectConfig> effects)
    {
        if (!target.Exists() || target.Identity is not { } identity)
            return;
        foreach (var config in effects)
        {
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
        if (target.Exists())
        {
            foreach (var state in _appliedEffects)
            {
                if (!target.HasUnitEffect(state))
                    continue;
                target.ServerRemoveUnitEffect(state);
                logger.LogInfo($"Removed effect {state.Config!.Id} for {target.Identity?.SceneObject.Name}");
            }
        }

        _appliedEffects.Clear();
    }

    public void Dispose() => RemoveAllAppliedEffects();
}
