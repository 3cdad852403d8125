/*
 * Binds the policy service as a single instance and passes it the config authored on this
 * installer.
 */
namespace Vortane.Meta.Features.Policy;

public sealed class PolicyInstaller : SceneInstaller
{
    [Authored] private PolicyConfig _config = null!;

    public override void Install(Container container) => container.Bind<IPolicyService>().To<PolicyService>().WithArgs(_config).Single();
}
