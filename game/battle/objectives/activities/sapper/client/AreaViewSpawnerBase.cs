/*
 * Keeps one bound view per area from spawn to unspawn. Spawning copies the template, creates the
 * binding, which runs InitViewOnBinding at once, and then calls OnViewSpawned. Unspawning ends the
 * binding first and leaves it to the subclass when the copy is destroyed, through the callback it
 * is given.
 */
namespace Vortane.Core.Battle.Client.Activity.Activities.SapperActivity;

/// <summary>Gives each area a copy of a template.</summary>
public abstract class AreaViewSpawnerBase<TView> : IAreaViewSpawner
    where TView : SceneComponent, ICapturedReceiver, ICaptureProgressReceiver, ICaptureSpeedReceiver
{
    private readonly TView _viewTemplate;
    private readonly ILogger? _logger;
    private readonly Dictionary<CapturableArea, AreaEventBinding<TView>> _views = [];

    protected AreaViewSpawnerBase(TView viewTemplate, ILogger? logger)
    {
        ThrowHelper.ThrowIfArgumentNullOrDefault(viewTemplate, nameof(viewTemplate));
        (_viewTemplate, _logger) = (viewTemplate, logger);
    }

    public virtual void SpawnViewFor(CapturableArea area)
    {
        // A second view would replace the entry of the first, which could then no longer be
        // unbound or destroyed from here.
        if (_views.ContainsKey(area))
        {
            _logger?.LogWarning($"Can't spawn view of type '{typeof(TView).Name}' for area with id '{area.Id}' because view already spawned.");
            return;
        }

        var view = area.World.Copy(_viewTemplate, area.Transform);
        _views[area] = new(area, view, InitViewOnBinding);
        OnViewSpawned(area, view);
    }

    public virtual void UnspawnViewFor(CapturableArea area)
    {
        // Taking the entry out first makes a repeated call do nothing, and lets the area get a new
        // view while the old one is still hiding.
        if (!_views.Remove(area, out var binding))
            return;
        // Unbound before it hides, so that events of the area no longer change a view that is on
        // its way out.
        binding.Dispose();
        // At the battle's end it may have been destroyed with its scene.
        if (binding.Receiver.Exists())
            OnViewWillBeDestroyed(area, binding.Receiver, () => binding.Receiver.SceneObject.Destroy());
    }

    protected abstract void OnViewSpawned(CapturableArea area, TView view);

    /// <param name="readyToDestroy">To be called when the view is no longer visible.</param>
    protected abstract void OnViewWillBeDestroyed(CapturableArea area, TView view, Action readyToDestroy);

    protected abstract void InitViewOnBinding(CapturableArea area, TView view);
}
