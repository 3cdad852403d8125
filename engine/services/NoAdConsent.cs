/*
 * Answers at once without asking anyone: advertisements count as allowed, updating does nothing,
 * and loading a form gives a failed task with code 404.
 */
namespace Engine;

/// <summary>Without advertisements there is nothing to ask.</summary>
public sealed class NoAdConsent : IAdConsent
{
    public bool AllowsAds => true;

    public Task Update() => Task.CompletedTask;

    public Task<IAdConsentForm> LoadForm() =>
        Task.FromException<IAdConsentForm>(new ServiceException(ServiceException.NotFound, "There is no form: nothing has to be asked."));
}
