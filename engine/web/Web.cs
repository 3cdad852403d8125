using System.Net;
using System.Net.Http.Headers;

namespace Engine;

/// <summary>
/// Asks servers on the web. Any status is an answer; only where none came, or one without end, the call fails, always
/// with a <see cref="HttpRequestException"/>.
/// </summary>
/// <param name="transport">A test answers here in place of the network.</param>
/// <param name="longestBody">Bytes of an answer, unpacked; servers are not trusted with our memory.</param>
public sealed class Web(HttpMessageHandler? transport = null, int longestBody = 4_000_000) : IDisposable
{
    private readonly HttpClient _client = new(transport ?? new SocketsHttpHandler { AutomaticDecompression = DecompressionMethods.All })
    {
        MaxResponseContentBufferSize = longestBody,
        // Each call has a time limit of its own.
        Timeout = Timeout.InfiniteTimeSpan,
    };

    /// <summary>A web where no server ever answers.</summary>
    public static Web Unreachable() => new(new NoTransport());

    /// <summary>Sends the call, whatever its method, headers and body, and reads the whole answer.</summary>
    public async Task<WebReply> Send(HttpRequestMessage call, TimeSpan timeOut, CancellationToken token = default)
    {
        using var limit = CancellationTokenSource.CreateLinkedTokenSource(token);
        limit.CancelAfter(timeOut);
        try
        {
            using var reply = await _client.SendAsync(call, limit.Token).ConfigureAwait(false);
            var body = await reply.Content.ReadAsStreamAsync(limit.Token).ConfigureAwait(false);
            // The encoding that the answer names is ignored: an unknown one would break the reading.
            using var reader = new StreamReader(body);
            return new WebReply(reply.StatusCode, reply.Headers, reader.ReadToEnd());
        }
        catch (OperationCanceledException late) when (!token.IsCancellationRequested)
        {
            // Not thrown as a cancellation, which would end the caller in silence.
            throw new HttpRequestException($"{call.RequestUri} did not answer within {timeOut.TotalSeconds} s.", late);
        }
    }

    public void Dispose() => _client.Dispose();

    private sealed class NoTransport : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage call, CancellationToken token) =>
            throw new HttpRequestException($"{call.RequestUri} can't be reached: this program runs without the web.");
    }
}

/// <summary>A server's answer, read to its end.</summary>
public sealed record WebReply(HttpStatusCode Status, HttpResponseHeaders Headers, string Text)
{
    public bool IsSuccess => (int)Status is >= 200 and < 300;

    /// <summary>The header's text, or "" where there is none.</summary>
    public string Header(string name) => Headers.TryGetValues(name, out var values) ? string.Join(",", values) : "";
}
