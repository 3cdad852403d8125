namespace Vortane.Meta.Features.Policy;

/// <summary>The addresses of the documents that the player agrees to.</summary>
public sealed class PolicyConfig : Asset
{
    [field: Authored] public string TermsOfUseUrl { get; init; } = "";

    [field: Authored] public string PrivacyPolicyUrl { get; init; } = "";
}
