/*
 * Keeps at most one module instance under a unit in step with the unit's config. A derived class
 * picks the template and calls Init when its side of the network starts and Deinit when it stops;
 * between the two, each config change ends the old module and creates the next.
 */
namespace Vortane.Core.Battle.Shared.Unit;

/// <summary>Gives a unit the module of its config, and exchanges it when the unit gets another config, as bosses do.</summary>
public abstract class UnitModuleSpawner<TModule> : NetComponent where TModule : ObjectModule<UnitNetwork>
{
    [Authored, Fill(From.Own)] private UnitNetwork _unit = null!;

    private ITemplateFactory _templateFactory = null!;
    private TModule? _spawnedModule;

    [Inject]
    public void ComponentConstructor(ITemplateFactory templateFactory) => _templateFactory = templateFactory;

    protected void Init()
    {
        _unit.UnitNetworkState.UnitConfigChanged += OnUnitConfigChanged;
        // The event tells only of later changes, so a config that is already present is handled
        // here.
        UpdateModule();
    }

    protected void Deinit()
    {
        _unit.UnitNetworkState.UnitConfigChanged -= OnUnitConfigChanged;
        UnspawnModule();
    }

    /// <summary>Null if the config has no such module.</summary>
    protected abstract TModule? GetModuleTemplate(UnitConfig config);

    private void OnUnitConfigChanged(UnitConfig? old, UnitConfig? now) => UpdateModule();

    private void UpdateModule()
    {
        // Goes first, so a unit whose new config has no module is left without one.
        UnspawnModule();
        if (_unit.UnitNetworkState.UnitConfig is not { } config || GetModuleTemplate(config) is not { } template)
            return;
        _spawnedModule = _templateFactory.Instantiate(template, _unit.Transform);
        _spawnedModule.Init(_unit);
    }

    private void UnspawnModule()
    {
        if (_spawnedModule.Exists())
        {
            _spawnedModule.Deinit();
            _spawnedModule.SceneObject.Destroy();
        }

        _spawnedModule = null;
    }
}
