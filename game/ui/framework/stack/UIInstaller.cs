/*
 * Registers the services and shared components of the interface with the container. Most are
 * components that already exist in the scene and are bound as instances; UIService and
 * RewardCardDataFactory are created by the container. Each field must be set in the scene.
 */
namespace Vortane.Infrastructure;

/// <summary>Binds the interface on the permanent canvas.</summary>
public sealed class UIInstaller : SceneInstaller
{
    [Authored] private UiRect _canvasTransform = null!;
    [Authored] private PointerCatcher _graphicRaycaster = null!;
    [Authored] private UITooltipService _tooltipService = null!;
    [Authored] private UIToastService _toastService = null!;
    [Authored] private UIRewardedVideoErrorService _rewardedVideoErrorService = null!;
    [Authored] private UIInterstitialHintService _interstitialHintService = null!;
    [Authored] private UITutorialPanel _tutorialPanel = null!;
    [Authored] private UIServiceComponents _serviceComponents = null!;
    [Authored] private UIProgressWarning _progressWarning = null!;

    public override void Install(Container container)
    {
        // The container supplies the other constructor parameters, the template factory and the
        // world. Single matters because the service holds the screen stack and the loading
        // counter: a second instance would have its own stack and would switch the same pointer
        // catcher independently.
        container.Bind<IUIService>().To<UIService>().WithArgs(_canvasTransform, _graphicRaycaster).Single();
        container.Bind<ITooltipService>().ToInstance(_tooltipService);
        container.Bind<IToastService>().ToInstance(_toastService);
        container.Bind<IRewardedVideoErrorService>().ToInstance(_rewardedVideoErrorService);
        container.Bind<IInterstitialHintService>().ToInstance(_interstitialHintService);
        container.Bind<UITutorialPanel>().ToInstance(_tutorialPanel);
        container.Bind<UIServiceComponents>().ToInstance(_serviceComponents);
        container.Bind<UIProgressWarning>().ToInstance(_progressWarning);
        container.Bind<RewardCardDataFactory>().ToSelf().Single();
    }
}
