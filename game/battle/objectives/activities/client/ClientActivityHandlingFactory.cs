/*
 * Matches a task's scene data by type, finds its view config by the identifier in the task's state
 * and joins two handlers in a composite, which later disposes them in the same order. Tasks with a
 * plain panel entry share the general UI handler, while kill, survive and sapper tasks have their
 * own.
 */
namespace Vortane.Core.Battle.Client.Activity;

/// <summary>
/// Creates the handlers for each kind of task: first the one for its entry in the panel, then the one for the battle.
/// </summary>
public sealed class ClientActivityHandlingFactory(
    IUIBattleMediator battleMediator, UIPointerFacade pointerFacade, IReadOnlyActivityRelatedViewConfigRoster roster,
    IReadOnlyObjectCollection<uint, UnitNetwork> unitCollection) : IClientActivityHandlerFactory
{
    /// <summary>
    /// Read through the mediator at each use, so a handler gets the panel that the HUD has when the
    /// handler is created.
    /// </summary>
    private IUIActivityPanel ActivityPanel => battleMediator.Hud.ActivityPanel;

    /// <summary>
    /// A type without an arm ends in the exception, so a new kind of task needs an arm here and a
    /// pair in the roster.
    /// </summary>
    public IClientActivityHandler Create(ActivityTaskSceneData taskSceneData) => taskSceneData switch
    {
        ClearArenaTaskSceneData clear => new CompositeClientActivityHandler(
            CreateUIHandler(clear.TaskState, ViewOf<ClearArenaActivityViewConfig>(clear)), new ClearArenaActivityClientHandler(clear)),
        FinishOffTaskSceneData finish => new CompositeClientActivityHandler(
            CreateUIHandler(finish.TaskState, ViewOf<FinishOffActivityViewConfig>(finish)), new FinishOffActivityClientHandler(finish)),
        KillUnitsTaskSceneData kill => new CompositeClientActivityHandler(
            new KillUnitsActivityClientUIHandler(kill, ActivityPanel, ViewOf<KillUnitsActivityViewConfig>(kill), unitCollection, pointerFacade),
            new KillUnitsActivityClientHandler(kill)),
        SurviveArenaTaskSceneData survive => Create(survive, ViewOf<SurviveArenaActivityViewConfig>(survive)),
        MoveToPointTaskSceneData move => new CompositeClientActivityHandler(
            CreateUIHandler(move.TaskState, ViewOf<MoveToPointActivityViewConfig>(move)), new MoveToPointActivityClientHandler(move, pointerFacade)),
        SapperTaskSceneData sapper => Create(sapper, ViewOf<SapperActivityViewConfig>(sapper)),
        CartEscortTaskSceneData escort => new CompositeClientActivityHandler(
            CreateUIHandler(escort.TaskState, ViewOf<CartEscortActivityViewConfig>(escort)), new CartEscortActivityClientHandler(escort, pointerFacade)),
        _ => throw new NotImplementedException($"Client handler for '{taskSceneData.GetType().Name}' not implemented."),
    };

    /// <summary>
    /// The gate indication goes to the panel handler, which also receives the gates; the battle
    /// handler gets only the scene data.
    /// </summary>
    private CompositeClientActivityHandler Create(SurviveArenaTaskSceneData survive, SurviveArenaActivityViewConfig view) => new(
        new SurviveArenaActivityClientUIHandler(survive.TaskState, ActivityPanel, view, survive.Gates, new WaveGateIndication(pointerFacade, battleMediator.BarPanel, view)),
        new SurviveArenaActivityClientHandler(survive));

    /// <summary>
    /// The area views and progress bars are built first, because the battle handler takes both
    /// through one composite spawner.
    /// </summary>
    private CompositeClientActivityHandler Create(SapperTaskSceneData sapper, SapperActivityViewConfig view)
    {
        var areaViews = new AreaViewSpawner(
            view.AreaViewTemplate, new AreaMarkerPanel(pointerFacade, view, view.MarkerColor), LoggerFactory.CreateLogger(nameof(AreaViewSpawner)));
        var areaBars = new AreaProgressBarSpawner(view.AreaProgressBarTemplate, view, battleMediator.BarPanel, LoggerFactory.CreateLogger(nameof(AreaProgressBarSpawner)));
        return new(
            new SapperActivityUIHandler(sapper.TaskState, ActivityPanel, view),
            new SapperActivityClientHandler(sapper.TaskState, sapper.AreaRoster, new AreaCompositeViewSpawner(areaViews, areaBars)));
    }

    /// <summary>
    /// Works for different view configs because the interface is covariant: a config of
    /// UIActivityPanelItem and UIActivityGoal is accepted where their interfaces are asked for.
    /// </summary>
    private ClientActivityUIHandler<IUIActivityPanelItem, IUIActivityGoal> CreateUIHandler(
        IReadOnlyActivityTaskState taskState, IActivityViewConfig<IUIActivityPanelItem, IUIActivityGoal> viewConfig) => new(taskState, ActivityPanel, viewConfig);

    /// <summary>
    /// The roster must pair the task with a view config of the matching kind. A kill task paired
    /// with a SapperActivityViewConfig fails in the cast with InvalidCastException; a task without
    /// a pair gets ArgumentOutOfRangeException.
    /// </summary>
    private TView ViewOf<TView>(ActivityTaskSceneData taskSceneData) where TView : ActivityViewConfig
    {
        var id = taskSceneData.State.ConfigId;
        return roster.TryGetViewConfig(id, out var view) ? (TView)view
            : throw new ArgumentOutOfRangeException(nameof(taskSceneData), $"ViewConfig for activity id '{id}' not found.");
    }
}
