/*
 * Hands each battle event to Handle, which asks the storage of that event type for parameters,
 * starts the vibrator and then a cooldown, if one is configured. Two pieces of state block later
 * events: a flag for all kinds and a set for single kinds. Blocked events are dropped, not queued.
 */
namespace Vortane.Core.Battle.Client.Vibration;

/// <summary>
/// Makes the device vibrate at events of the battle, as the config says, but not so often that it vibrates all the
/// time.
/// </summary>
public class BattleVibrationMediator(
    IVibrator vibrator, IEventVibrationStorage<IncomingDamageEvent> ideParamsStorage, IEventVibrationStorage<OutcomingDamageEvent> odeParamsStorage,
    IEventVibrationStorage<ImpactCastStartedEvent> icsParamsStorage, IEventVibrationStorage<InputButtonClickedEvent> ibcParamsStorage)
{
    /// <summary>The types of events that are in their cooldown.</summary>
    private readonly HashSet<Type> _eventsCooldowns = [];

    private bool _isGlobalCooldownActive;

    public virtual void HandleEvent(IncomingDamageEvent occurred) => Handle(occurred, ideParamsStorage);

    public virtual void HandleEvent(OutcomingDamageEvent occurred) => Handle(occurred, odeParamsStorage);

    public virtual void HandleEvent(ImpactCastStartedEvent occurred) => Handle(occurred, icsParamsStorage);

    public void HandleEvent(InputButtonClickedEvent occurred) => Handle(occurred, ibcParamsStorage);

    private void Handle<T>(T occurred, IEventVibrationStorage<T> storage)
    {
        // Cooldowns are checked first, so a blocked event costs no lookup. An event without
        // parameters starts no cooldown.
        if (_isGlobalCooldownActive || _eventsCooldowns.Contains(typeof(T)) || !storage.TryGetVibrationParameters(occurred, out var parameters))
            return;
        if (parameters.Type == VibrationType.Pattern)
            vibrator.Vibrate(parameters.PatternParameters);
        else if (parameters.Type == VibrationType.OneShot)
            vibrator.Vibrate(parameters.OneShotParameters.DurationMs, parameters.OneShotParameters.Intensity);
        // Not awaited, yet the block is in place at once, because CoolDown runs synchronously up
        // to its wait.
        if (parameters.Cooldown.DurationMs > 0)
            CoolDown(typeof(T), parameters.Cooldown).Forget();
    }

    private async Task CoolDown(Type kind, VibrationCooldown cooldown)
    {
        Set(true);
        // The divisor is a double to keep fractions: 250 ms become 0.25 s, where integer division
        // would give 0.
        await Wait.Seconds(cooldown.DurationMs / 1000.0);
        Set(false);

        void Set(bool isCooling)
        {
            if (cooldown.IsGlobal)
                _isGlobalCooldownActive = isCooling;
            else if (isCooling)
                _eventsCooldowns.Add(kind);
            else
                _eventsCooldowns.Remove(kind);
        }
    }
}
