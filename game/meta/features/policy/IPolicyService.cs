namespace Vortane.Meta.Features.Policy;

public interface IPolicyService
{
    string TermsOfUseUrl { get; }
    string PrivacyPolicyUrl { get; }

    /// <summary>Asks the player to agree, unless he has done so before.</summary>
    Task<PolicyData> CheckPolicy();
}
