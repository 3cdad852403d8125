/*
 * Carries settings authored in content to the voice service. Build copies the fields into a
 * dictionary by name, and CloudVoiceService passes the result on when it starts the service.
 * Without a builder, that start gets null instead of a dictionary.
 */
namespace Vortane.Infrastructure.Voice.Cloud;

/// <summary>The settings of the voice service as content holds them.</summary>
public sealed class CloudVoiceConfigurationOptionsBuilder
{
    /// <summary>
    /// Each field pairs with one entry in Build, whose key is the field's name without the
    /// underscore and with a capital first letter. A new setting needs both, as a field without an
    /// entry does not reach the service.
    /// </summary>
    [Authored] private int _renderSourceQueueDepthMax;
    [Authored] private int _renderSourceInitialBufferCount;
    [Authored] private int _upstreamJitterFrameCount;
    [Authored] private int _maxLoginPerUser;
    [Authored] private int _logLevel;
    [Authored] private bool _disableDevicePolling;
    [Authored] private bool _forceCaptureSilence;
    [Authored] private bool _enableAdvancedAutoLevels;
    [Authored] private int _captureDeviceBufferSizeIntervals;
    [Authored] private int _renderDeviceBufferSizeIntervals;
    [Authored] private bool _disableAudioDucking;
    [Authored] private bool _enableDtx;
    [Authored] private bool _enableFastNetworkChangeDetection;
    [Authored] private bool _useOsProxySettings;
    [Authored] private bool _dynamicVoiceProcessingSwitching;
    [Authored] private int _neverRtpTimeoutMs;
    [Authored] private int _lostRtpTimeoutMs;
    [Authored] private bool _skipPrepareForVoice;
    [Authored] private int _mobileRecordingConflictAvoidance;
    [Authored] private int _bluetoothProfile;
    [Authored] private int _iosVoiceProcessingMode;

    /// <summary>
    /// Makes a new dictionary at each call, so later changes to the fields do not reach one already
    /// built. A field left at 0 or false is passed on as that value, not left out. Numbers go as
    /// int and flags as bool: 5000 in _lostRtpTimeoutMs arrives as the int 5000 under
    /// "LostRtpTimeoutMs". Ranges are not checked here.
    /// </summary>
    public IReadOnlyDictionary<string, object> Build() => new Dictionary<string, object>
    {
        ["RenderSourceQueueDepthMax"] = _renderSourceQueueDepthMax,
        ["RenderSourceInitialBufferCount"] = _renderSourceInitialBufferCount,
        ["UpstreamJitterFrameCount"] = _upstreamJitterFrameCount,
        ["MaxLoginPerUser"] = _maxLoginPerUser,
        ["LogLevel"] = _logLevel,
        ["DisableDevicePolling"] = _disableDevicePolling,
        ["ForceCaptureSilence"] = _forceCaptureSilence,
        ["EnableAdvancedAutoLevels"] = _enableAdvancedAutoLevels,
        ["CaptureDeviceBufferSizeIntervals"] = _captureDeviceBufferSizeIntervals,
        ["RenderDeviceBufferSizeIntervals"] = _renderDeviceBufferSizeIntervals,
        ["DisableAudioDucking"] = _disableAudioDucking,
        ["EnableDtx"] = _enableDtx,
        ["EnableFastNetworkChangeDetection"] = _enableFastNetworkChangeDetection,
        ["UseOsProxySettings"] = _useOsProxySettings,
        ["DynamicVoiceProcessingSwitching"] = _dynamicVoiceProcessingSwitching,
        ["NeverRtpTimeoutMs"] = _neverRtpTimeoutMs,
        ["LostRtpTimeoutMs"] = _lostRtpTimeoutMs,
        ["SkipPrepareForVoice"] = _skipPrepareForVoice,
        ["MobileRecordingConflictAvoidance"] = _mobileRecordingConflictAvoidance,
        ["BluetoothProfile"] = _bluetoothProfile,
        ["IosVoiceProcessingMode"] = _iosVoiceProcessingMode,
    };
}
