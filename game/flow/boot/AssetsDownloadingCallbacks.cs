namespace Vortane.Core;

/// <summary>Callbacks for the progress of a download; each one is optional.</summary>
public sealed class AssetsDownloadingCallbacks
{
    /// <summary>The bytes that are still to come.</summary>
    public Action<long>? OnSizeReceived { get; set; }

    public Action<ContentDownload>? OnProgressChanged { get; set; }
    public Action? OnCompleted { get; set; }
    public Action? OnError { get; set; }

    public void InvokeSizeReceived(long totalBytes) => OnSizeReceived?.Invoke(totalBytes);
    public void InvokeProgressChanged(ContentDownload status) => OnProgressChanged?.Invoke(status);
    public void InvokeCompleted() => OnCompleted?.Invoke();
    public void InvokeError() => OnError?.Invoke();
}
