/*
 * Asks how much of a label is still missing, downloads that and reports through the callbacks:
 * size, then progress once a frame, then completion. On an exception it reports the error and
 * rethrows, so the caller has to handle it too.
 */
namespace Vortane.Core;

/// <summary>Downloads all assets with a label into the local cache.</summary>
public sealed class AssetsDownloader(Content content)
{
    public async Task DownloadAssetsAsync(string label, AssetsDownloadingCallbacks? callbacks = null)
    {
        try
        {
            var size = await content.DownloadSize(label);
            callbacks?.InvokeSizeReceived(size);
            // With 0 bytes there is nothing to load, but completion is still reported.
            if (size >= 1)
            {
                var download = content.Download(label);
                while (!download.IsFinished)
                {
                    callbacks?.InvokeProgressChanged(download);
                    await Wait.NextFrame();
                }

                // The loop only waits for the end; awaiting the download lets its failure throw
                // before completion is reported.
                await download;
            }

            callbacks?.InvokeCompleted();
        }
        catch
        {
            callbacks?.InvokeError();
            throw;
        }
    }
}
