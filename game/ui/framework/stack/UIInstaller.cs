namespace Vortane.Infrastructure;

/// <summary>Publishes the interface that stands on the lasting canvas.</summary>
public sealed class UIInstaller : SceneInstaller
{
    [Authored] private UiRect _canvasTransform = null!;
    [Authored] private PointerCatcher _graphicRaycaster = null!;
    [Authored] private UIServiceComponents _serviceComponents = null!;

    public override void Install(Container container)
    {
        container.Bind<IUIService>().To<UIService>().WithArgs(_canvasTransform, _graphicRaycaster).Single();
        container.Bind<UIServiceComponents>().ToInstance(_serviceComponents);
    }
}
