/*
 * Keeps the lit gates in step with the wave's preparation. A new preparation, or CatchUp for a
 * wave that is already initialized, goes through ActivateSpawners, which darkens the old gates
 * before it lights the new ones. OnRemainTimeChanged then updates the lit gates until the time is
 * up. The end of the battle, its cancelling and Dispose darken them all.
 */
namespace Vortane.Core.Features.Mode.Survival.Client;

/// <summary>Lights the gates of the coming wave, with a pointer to each, until the next wave uses others.</summary>
public sealed class SurvivalSpawnerVisualController(SurvivalModeState modeState, SurvivalWaveSpawnerCollection spawners, UIPointerFacade pointerFacade) : IDisposable
{
    private readonly Subscriptions _subscriptions = new();
    /// <summary>
    /// Holds the gates that are lit now. A gate has to be in this list to get the time and to be
    /// darkened later.
    /// </summary>
    private readonly List<SurvivalWaveSpawner> _activeSpawners = [];

    public void Initialize()
    {
        var (mode, wave) = (modeState, modeState.Wave);
        _subscriptions.Add<Action<BattleModeState, BattleModeResult, TimeSpan>>((_, _, _) => DeactivateSpawners(), on => mode.Completed += on, off => mode.Completed -= off);
        _subscriptions.Add<Action<BattleModeState>>(_ => DeactivateSpawners(), on => mode.Cancelled += on, off => mode.Cancelled -= off);
        _subscriptions.Add<Action<SurvivalWaveState, int, string[], float>>(
            (_, _, spawnerIds, _) => ActivateSpawners(spawnerIds), on => wave.PreparationStarted += on, off => wave.PreparationStarted -= off);
        _subscriptions.Add<Action<SurvivalWaveState, float, float>>(OnRemainTimeChanged, on => wave.PreparationRemainTimeChanged += on, off => wave.PreparationRemainTimeChanged -= off);
        _subscriptions.Add<Action<SurvivalWaveState>>(_ => CatchUp(), on => wave.Initialized += on, off => wave.Initialized -= off);
        if (wave.IsInitialized)
            CatchUp();
    }

    public void Dispose()
    {
        // The subscriptions end first, so no event can light a gate again after the cleanup.
        _subscriptions.Dispose();
        DeactivateSpawners();
    }

    /// <summary>For a player who joins after the end, the gates stay dark.</summary>
    private void CatchUp()
    {
        if (!modeState.IsOver)
            ActivateSpawners(modeState.Wave.SpawnerIds);
    }

    private void OnRemainTimeChanged(SurvivalWaveState wave, float old, float now)
    {
        foreach (var spawner in _activeSpawners)
        {
            spawner.Visual.SetRemainTime(now);
            // Passes only on the step that reaches zero, such as from 0.1 to 0. The timer then
            // goes out and the pointer stops pulsating, while the floor stays lit during the
            // fight. A further step from 0 to 0 is skipped.
            if (!now.Near(0) || old.Near(0))
                continue;
            spawner.Visual.SetTimerActive(false);
            ShowPointer(spawner, isCalling: false);
        }
    }

    private void ActivateSpawners(IReadOnlyList<string> spawnerIds)
    {
        DeactivateSpawners();
        var remainTime = modeState.Wave.PreparationRemainTime;
        foreach (var id in spawnerIds)
        {
            // An id without a gate in the scene is passed over, and the other gates are still lit.
            if (!spawners.TryGetSpawnerById(id, out var spawner))
                continue;
            // For a player who joins during the fight the remaining time is 0, so the gate gets
            // its floor light and a calm pointer but no timer.
            spawner.Visual.SetFloorActive(true).SetPointerActive(true).SetTimerActive(remainTime > 0).SetRemainTime(remainTime);
            ShowPointer(spawner, isCalling: remainTime > 0);
            _activeSpawners.Add(spawner);
        }
    }

    private void ShowPointer(SurvivalWaveSpawner spawner, bool isCalling) =>
        pointerFacade.CreatePointer(spawner.PointerTarget, new UIPointerData { Pulsation = isCalling }, UIPointerType.Spawner);

    private void DeactivateSpawners()
    {
        foreach (var spawner in _activeSpawners)
        {
            // At the end of a battle its scene may have been destroyed first.
            if (spawner.Exists())
                spawner.Visual.SetFloorActive(false).SetTimerActive(false).SetPointerActive(false);
            pointerFacade.RemovePointer(spawner.PointerTarget);
        }

        // With the list empty, a second call does nothing, as when Dispose follows the end of the
        // battle.
        _activeSpawners.Clear();
    }
}
