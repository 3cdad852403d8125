namespace Vortane.Meta.Features.Policy;

/// <summary>Lets a button of a developers' scene ask for the policy.</summary>
public sealed class PolicyTest : SceneComponent
{
    private IPolicyService _policyService = null!;

    [Inject]
    public void ComponentConstruct(IPolicyService policyService) => _policyService = policyService;

    [Callable]
    public void Check() => _policyService.CheckPolicy().Forget();
}
