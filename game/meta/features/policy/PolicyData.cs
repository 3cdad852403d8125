/*
 * Holds the player's answer to the policy as an immutable value that can be stored and logged.
 */
namespace Vortane.Meta.Features.Policy;

public sealed class PolicyData(bool isAgree)
{
    public bool IsAgree { get; } = isAgree;

    public override string ToString() => $"PolicyData - Agree status: {IsAgree}";
}
