namespace Vortane.Core;

/// <summary>Shows what a piece of loot is, on machines with a view.</summary>
public sealed class LootViewSpawner : SceneComponent
{
    [Authored, Fill(From.Own | From.Parents, inactive: true)] private LootState _state = null!;
    [Authored] private Transform _viewContainer = null!;

    // Lazy, because a dedicated server shows nothing and has no inventory.
    private Lazy<LootViewFactory> _viewFactory = null!;
    private IRandom _random = null!;
    private SceneObject? _view;

    /// <summary>Changes with each request, because a weapon may be loaded after another one was requested.</summary>
    private int _request;

    [Inject]
    public void ComponentConstructor(Lazy<LootViewFactory> viewFactory, IRandom random) => (_viewFactory, _random) = (viewFactory, random);

    public void SpawnView() => SpawnViewAsync().Forget();

    public void DespawnView()
    {
        _request++;
        _view?.Destroy();
        _view = null;
    }

    protected override void WhenStarted()
    {
        if (!World.Network.ClientActive)
            return;
        _state.DataChanged += SpawnView;
        SpawnView();
    }

    protected override void WhenDestroyed()
    {
        _state.DataChanged -= SpawnView;
        DespawnView();
    }

    private async Task SpawnViewAsync()
    {
        DespawnView();
        var request = _request;
        var data = _state.Data;
        if (!data.IsValid)
            return;
        var view = await _viewFactory.Value.CreateAsync(data);
        if (!this.Exists() || request != _request)
        {
            view?.Destroy();
            return;
        }

        _view = view;
        if (view is null)
            return;
        view.SetParent(_viewContainer.SceneObject, keepWorld: false);
        view.Transform.LocalEulerAngles = view.Transform.LocalEulerAngles with { Y = _random.Range(-360, 360) };
    }
}
