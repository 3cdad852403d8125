namespace Vortane.Meta.Features.Policy;

public interface IPolicyService
{
    string TermsOfUseUrl { get; }
    string PrivacyPolicyUrl { get; }

    /// <summary>Asks the player to agree, unless that was done before.</summary>
    Task<PolicyData> CheckPolicy();
}
