/*
 * Holds the application id for the advertising network. MediationAdsService resolves this config
 * in InitializeAsync and passes the AppId of Data to the network's Start.
 */
namespace Vortane.Infrastructure.Services.Ads.Mediation;

/// <summary>The application's keys at the network that brings advertisements.</summary>
public sealed class MediationAdsConfig : ScriptableConfig
{
    [Authored] private MediationAdsConfigData _androidData = new();
    [Authored] private MediationAdsConfigData _iosData = new();
    [Authored] private MediationAdsConfigData _defaultData = new();

    public MediationAdsConfigData Data => _androidData;
}

public sealed class MediationAdsConfigData
{
    [Authored] public string AppId = "";
}
