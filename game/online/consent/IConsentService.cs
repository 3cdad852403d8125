namespace Vortane.Infrastructure.Services.Consent;

/// <summary>Asks the player for his consent where the law wants it.</summary>
public interface IConsentService
{
    Task InitializeAsync();
}
