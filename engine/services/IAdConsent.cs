namespace Engine;

/// <summary>Asks players whether they agree to advertisements, where the law requires it.</summary>
public interface IAdConsent
{
    bool AllowsAds { get; }

    /// <summary>Finds out what the law of the player's country requires.</summary>
    Task Update();

    Task<IAdConsentForm> LoadForm();
}

public interface IAdConsentForm
{
    /// <summary>Shows the question, and completes when the player has closed it.</summary>
    Task Show();
}
