namespace Vortane.Core.Network.Client.Observing;

/// <summary>Keeps the buttons of both abilities up to date, and shows on the ground what the first one would do.</summary>
public sealed class LocalPlayerAbilityObserver(
    IUIPlayerInputMediator inputMediator, BattleVibrationMediator vibrationMediator, PlayerInput playerInput, World world) : ObjectObserver<UnitNetwork>
{
    /// <summary>Seconds that a pressed button waits for the server's answer.</summary>
    private const double LongestBlock = 3;

    /// <summary>One for each button.</summary>
    private readonly CancellationTokenSource?[] _blocks = new CancellationTokenSource?[2];

    /// <summary>Which buttons show a cooldown.</summary>
    private readonly bool[] _areCooling = new bool[2];

    private CancellationTokenSource? _watch;
    private long _castIn = -1;

    protected override void Subscribe(UnitNetwork hero)
    {
        var (state, input, actions, impacts) = (hero.UnitNetworkState, hero.UnitNetworkInput, hero.UnitActionState, hero.ImpactState);
        Subscriptions.Add<Action<int>>(OnAbilityExecuting, on => input.AbilityExecuting += on, off => input.AbilityExecuting -= off);
        Subscriptions.Add<Action>(UpdatePrediction, on => state.BehaviourStateChanged += on, off => state.BehaviourStateChanged -= off);
        Subscriptions.Add<Action>(UpdatePrediction, on => actions.ActionTypeChanged += on, off => actions.ActionTypeChanged -= off);
        Subscriptions.Add(impacts.CastStarted, impactId => vibrationMediator.HandleEvent(new ImpactCastStartedEvent(impactId)));
        Subscriptions.Add(impacts.CooldownUpdated, OnCooldownUpdated);
        Subscriptions.Add(playerInput.Ability, OnInputAbilityPerformed);
        Subscriptions.Add(playerInput.AbilityPressed, UpdatePrediction);
        Subscriptions.Add(playerInput.AbilityCanceled, UpdatePrediction);
        for (var i = 0; i < _blocks.Length; i++)
            InitButton(i);
        _watch = new CancellationTokenSource();
        WatchCooldowns(_watch.Token).Forget();
    }

    protected override void Unsubscribe(UnitNetwork hero)
    {
        Cancellation.End(ref _watch);
        for (var i = 0; i < _blocks.Length; i++)
            EndBlock(i);
    }

    private IAbilityButton ButtonOf(int index) => index == 0 ? inputMediator.AbilityButton : inputMediator.ExtraAbilityButton;

    private AbilityImpactModel? AbilityOf(int index) => Observable?.ImpactRoster?.Abilities is { } abilities && index < abilities.Count ? abilities[index] : null;

    private void InitButton(int index)
    {
        var button = ButtonOf(index);
        if (AbilityOf(index)?.Data.Config is not { } config)
        {
            button.Disable();
            return;
        }

        button.Enable();
        button.SetIcon(config.Icon);
        UpdateButtonState(index);
        if (button.Cancellable is { } cancellable)
            cancellable.IsCancellable = config.HasPrediction;
    }

    private void UpdateButtonState(int index)
    {
        EndBlock(index);
        var remaining = AbilityOf(index)?.RemainingCooldown ?? TimeSpan.Zero;
        _areCooling[index] = remaining != TimeSpan.Zero;
        if (_areCooling[index])
            ButtonOf(index).StartCooldown(remaining);
        else
            ButtonOf(index).StopCooldown();
    }

    /// <summary>Updates the button of an ability that becomes ready before its time, for which there is no event.</summary>
    private async Task WatchCooldowns(CancellationToken token)
    {
        while (!await Wait.NextFrame(token).OrCancelled())
        {
            for (var i = 0; i < _areCooling.Length; i++)
            {
                if (_areCooling[i] && AbilityOf(i) is { } ability && ability.RemainingCooldown == TimeSpan.Zero)
                    UpdateButtonState(i);
            }
        }
    }

    private void OnAbilityExecuting(int index)
    {
        BlockButtonForSomeTime(index).Forget();
        if (index != 0)
            return;
        _castIn = world.Clock.Frame;
        Observable?.View.OrNull()?.ImpactPredictions?.ShowAtExecution(AbilityOf(0)?.Data.Config);
    }

    /// <summary>Blocks a button until the server reports the cooldown. If it does not, the ability was not cast.</summary>
    private async Task BlockButtonForSomeTime(int index)
    {
        EndBlock(index);
        _areCooling[index] = false;
        ButtonOf(index).BlockButton();
        var block = _blocks[index] = new CancellationTokenSource();
        if (!await Wait.Seconds(LongestBlock, block.Token).OrCancelled())
            UpdateButtonState(index);
    }

    private void EndBlock(int index) => Cancellation.End(ref _blocks[index]);

    private void OnCooldownUpdated(string impactId)
    {
        for (var i = 0; i < _blocks.Length; i++)
        {
            if (AbilityOf(i)?.Data.Config?.Id == impactId)
                UpdateButtonState(i);
        }
    }

    /// <summary>
    /// Called on the release of the button. The markings of an ability that is being cast stay; those of an impossible
    /// one are removed.
    /// </summary>
    private void OnInputAbilityPerformed()
    {
        if (_castIn != world.Clock.Frame)
            UpdatePrediction();
    }

    private void UpdatePrediction()
    {
        if (Observable is not { } hero || hero.View.OrNull()?.ImpactPredictions is not { } predictions)
            return;
        var ability = AbilityOf(0);
        if (playerInput.IsAbilityPressed && ability is { CanExecute: true } && !IsDown(hero) && hero.CurrentUnitActionType != UnitActionTypes.Dodge)
            predictions.Show(ability.Data.Config);
        else
            predictions.Hide(ability?.Data.Config);
    }

    /// <summary>A player who joins may receive either value first, so both are checked.</summary>
    private static bool IsDown(UnitNetwork hero) => hero.UnitNetworkState.IsDead || hero.CurrentBehaviourState == BehaviourState.Dead;
}
