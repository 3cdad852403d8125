namespace Vortane.Infrastructure.Services.Consent;

/// <summary>Asks for the player's consent where the law requires it.</summary>
public interface IConsentService
{
    Task InitializeAsync();
}
