/*
 * Binds the menu's lesson mediator under its own type and IDisposable, built from the authored
 * template and the container's template factory.
 */
namespace Vortane.Core;

public sealed class MetaTutorialInstaller : SceneInstaller
{
    /// <summary>None if the menu has no lessons.</summary>
    [Authored] private TutorialRunner? _runnerTemplate;

    public override void Install(Container container) =>
        container.Bind<MetaTutorialMediator>().ToSelf().And<IDisposable>().ToMethod(inner => new MetaTutorialMediator(_runnerTemplate, inner.Resolve<ITemplateFactory>())).Single();
}
