using System.Net;
using System.Net.Http.Headers;

namespace Engine;

/// <summary>
/// Sends web requests. A reply with any status is a result. A request only fails if no complete reply arrives, always
/// with a <see cref="HttpRequestException"/>.
/// </summary>
/// <param name="transport">Replaces the network, for tests.</param>
/// <param name="longestBody">The maximum number of uncompressed bytes in a reply, to protect the memory of this program.</param>
public sealed class Web(HttpMessageHandler? transport = null, int longestBody = 4_000_000) : IDisposable
{
    private readonly HttpClient _client = new(transport ?? new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.All })
    {
        MaxResponseContentBufferSize = longestBody,
        // Each request has its own time limit.
        Timeout = Timeout.InfiniteTimeSpan,
    };

    /// <summary>Sends nothing: every request fails.</summary>
    public static Web Unreachable() => new(new NoTransport());

    /// <summary>Sends a request of any kind and reads the whole reply.</summary>
    public async Task<WebReply> Send(HttpRequestMessage call, TimeSpan timeOut, CancellationToken token = default)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(token);
        limit.CancelAfter(timeOut);
        try
        {
            using var reply = await _client.SendAsync(call, limit.Token).ConfigureAwait(false);
            var body = await reply.Content.ReadAsStreamAsync(limit.Token).ConfigureAwait(false);
            // The encoding named in the reply is ignored, because an unknown one would cause an error.
            using var reader = new StreamReader(body);
            return new WebReply(reply.StatusCode, reply.Headers, reader.ReadToEnd());
        }
        catch (OperationCanceledException late) when (!token.IsCancellationRequested)
        {
            // Not thrown as a cancellation, which would end the caller without a message.
            throw new HttpRequestException($"{call.RequestUri} did not answer within {timeOut.TotalSeconds} s.", late);
        }
        // Brotli reports damage as an InvalidOperationException. HttpClient throws those too, but for mistakes in our calls.
        catch (Exception damage) when (damage is InvalidDataException or InvalidOperationException { Source: "System.IO.Compression.Brotli" })
        {
            throw new HttpRequestException($"The reply of {call.RequestUri} can't be decompressed.", damage);
        }
    }

    public void Dispose() => _client.Dispose();

    private sealed class NoTransport : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage call, CancellationToken token) =>
            throw new HttpRequestException($"{call.RequestUri} can't be reached: this program runs without the web.");
    }
}

/// <summary>The complete reply of a server.</summary>
public sealed record WebReply(HttpStatusCode Status, HttpResponseHeaders Headers, string Text)
{
    public bool IsSuccess => (int)Status is >= 200 and < 300;

    /// <summary>The text of a header, or "" if there is none.</summary>
    public string Header(string name) => Headers.TryGetValues(name, out var values) ? string.Join(",", values) : "";
}
