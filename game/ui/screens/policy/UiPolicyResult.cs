/*
 * Holds the answer, fixed at construction, for whoever awaits the policy screen.
 */
namespace Vortane.Core.UI.Screens.Policy;

public sealed class UiPolicyResult(bool isAccepted)
{
    public bool IsAccepted { get; } = isAccepted;
}
