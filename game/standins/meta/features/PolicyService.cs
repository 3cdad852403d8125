/*
 * Gets the player's answer to the policy, from local storage if he has agreed before, else from
 * the policy screen.
 */
using Vortane.Core.UI.Screens.Policy;

namespace Vortane.Core;

public sealed class PolicyData
{
    public bool IsAgree { get; set; }
}

public interface IPolicyService
{
    Task<PolicyData> CheckPolicy();
}

/// <summary>Asks once and remembers a yes.</summary>
public sealed class PolicyService(ILocalDataProvider localData, IUIService uiService) : IPolicyService
{
    private const string Key = "PolicyData";

    public async Task<PolicyData> CheckPolicy()
    {
        // Needs both a key and a readable entry, or the player is asked.
        if (localData.Contains(Key) && localData.Get<PolicyData>(Key) is { } stored)
            return stored;
        var screen = await uiService.ShowAsync<UIPolicyScreen>();
        var answer = await screen.Show("", "");
        var data = new PolicyData { IsAgree = answer.IsAccepted };
        // Saves only a yes, so after a no the screen returns at the next check.
        if (data.IsAgree)
            localData.Set(Key, data);
        return data;
    }
}
