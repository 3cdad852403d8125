namespace Vortane.Core;

/// <summary>
/// The lesson about the button of an ability. At the end of the wave it is over, even if the player has not pressed the
/// button.
/// </summary>
public sealed class AbilityButtonTutorialStep : InputTutorialStep
{
    [Authored] private AbilityType _abilityType;
    [Authored] private Term _tipTerm;

    private SurvivalModeState _survivalModeState = null!;

    public enum AbilityType
    {
        Ability = 0,
        ExtraAbility = 1,
        Ultimate = 2,
    }

    [Inject]
    public void ComponentConstructor(SurvivalModeState survivalModeState) => _survivalModeState = survivalModeState;

    protected override async Task Teach(CancellationToken token)
    {
        // A press that began before the lesson doesn't count.
        await Wait.Until(() => !PlayerInput.IsAbilityPressed, token);
        SetStageStarted();
        Subscriptions.Add(GetInput(), Perform);
        Subscriptions.Add<Action<SurvivalWaveState>>(_ => Perform(), on => _survivalModeState.Wave.Destroyed += on, off => _survivalModeState.Wave.Destroyed -= off);
        var button = GetButton();
        button.SceneObject.Active = true;
        // When the ultimate is explained, its corner is full of buttons.
        ShowArrow(button, _tipTerm, TipPlace.UpperLeft, _abilityType == AbilityType.Ultimate ? 3.3f : 1);
        await WaitUntilPerformed(token);
    }

    protected override void Release()
    {
        base.Release();
        if (PlayerInputMediator.Exists())
            GetButton().SceneObject.Active = true;
        TutorialPanel.ArrowTipWidget.Hide();
    }

    private SceneEvent GetInput() => _abilityType switch
    {
        AbilityType.Ability => PlayerInput.Ability,
        AbilityType.ExtraAbility => PlayerInput.ExtraAbility,
        AbilityType.Ultimate => PlayerInput.Ultimate,
        _ => throw new ArgumentOutOfRangeException(nameof(_abilityType), _abilityType, null),
    };

    private HudButton GetButton() => _abilityType switch
    {
        AbilityType.Ability => (HudButton)PlayerInputMediator.AbilityButton,
        AbilityType.ExtraAbility => (HudButton)PlayerInputMediator.ExtraAbilityButton,
        AbilityType.Ultimate => (HudButton)PlayerInputMediator.UltimateButton,
        _ => throw new ArgumentOutOfRangeException(nameof(_abilityType), _abilityType, null),
    };
}
