namespace Engine;

/// <summary>Whether the player agrees to advertisements, where the law wants him to be asked.</summary>
public interface IAdConsent
{
    bool AllowsAds { get; }

    /// <summary>Finds out what the law of the player's country wants.</summary>
    Task Update();

    Task<IAdConsentForm> LoadForm();
}

public interface IAdConsentForm
{
    /// <summary>Ends when the player has closed it.</summary>
    Task Show();
}
