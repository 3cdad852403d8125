/*
 * Tests the web client without a network: a message handler made from a delegate plays the server
 * and decides what comes back, and when. One test shows that a reply with an error status is still
 * returned as a reply. The other shows that a missing, endless or unreadable answer ends in an
 * HttpRequestException, whereas a cancellation by the caller stays an OperationCanceledException.
 */
using System.IO.Compression;
using System.Net;

namespace Engine.Tests;

public class WebTests
{
    [Fact]
    public async Task AnyStatusIsAnAnswer()
    {
        var asked = "";
        using var web = new Web(new Server(async (call, _) =>
        {
            asked = $"{call.Method} {call.RequestUri} {call.Headers.CacheControl} {await call.Content!.ReadAsStringAsync()}";
            var reply = new HttpResponseMessage(HttpStatusCode.NotFound) { Content = new StringContent("{\"fs\":\"ü\"}") };
            // HttpContent's own ReadAsStringAsync throws on a charset name it does not know. The
            // reply must give its text all the same, here read as UTF-8.
            reply.Content.Headers.ContentType!.CharSet = "no-such-letters";
            reply.Headers.Date = new DateTimeOffset(2026, 3, 1, 12, 0, 0, TimeSpan.Zero);
            return reply;
        }));
        using var call = new HttpRequestMessage(HttpMethod.Put, "http://there/x?a=1") { Content = new StringContent("body") };
        call.Headers.Add("Cache-Control", "no-store");
        var reply = await web.Send(call, TimeSpan.FromSeconds(5));
        Assert.Equal("PUT http://there/x?a=1 no-store body", asked);
        Assert.Equal((HttpStatusCode.NotFound, false, "{\"fs\":\"ü\"}"), (reply.Status, reply.IsSuccess, reply.Text));
        Assert.Equal("Sun, 01 Mar 2026 12:00:00 GMT", reply.Header("Date"));
        // A header that was not sent reads as an empty string, not as null.
        Assert.Equal("", reply.Header("Server"));
    }

    [Fact]
    public async Task WhereNoAnswerComesTheCallFails()
    {
        using var silent = new Web(new Server(async (_, token) =>
        {
            // Ends only through the token, so the 10 milliseconds given to Send must reach the
            // handler as a cancellation and come out as a failed request.
            await Task.Delay(Timeout.Infinite, token);
            return null!;
        }));
        var late = await Assert.ThrowsAsync<HttpRequestException>(() => silent.Send(Get(), TimeSpan.FromMilliseconds(10)));
        Assert.Contains("http://there/ did not answer", late.Message);
        await Assert.ThrowsAnyAsync<OperationCanceledException>(() => silent.Send(Get(), TimeSpan.FromSeconds(5), new CancellationToken(true)));

        using var endless = new Web(new Server((_, _) => Task.FromResult(new HttpResponseMessage { Content = new StreamContent(new Endless()) })));
        await Assert.ThrowsAsync<HttpRequestException>(() => endless.Send(Get(), TimeSpan.FromSeconds(5)));

        // Damaged data makes the decompressing stream throw while the body is read, after the
        // headers have arrived. Both formats are tried, since the failure must reach the caller as
        // the same type whichever stream raised it.
        foreach (var unpack in new Func<Stream, Stream>[] { packed => new GZipStream(packed, CompressionMode.Decompress), packed => new BrotliStream(packed, CompressionMode.Decompress) })
        {
            using var garbled = new Web(new Server((_, _) => Task.FromResult(new HttpResponseMessage { Content = new StreamContent(unpack(new MemoryStream("not compressed"u8.ToArray()))) })));
            await Assert.ThrowsAsync<HttpRequestException>(() => garbled.Send(Get(), TimeSpan.FromSeconds(5)));
        }
    }

    private static HttpRequestMessage Get() => new(HttpMethod.Get, "http://there/");

    private sealed class Server(Func<HttpRequestMessage, CancellationToken, Task<HttpResponseMessage>> answer) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage call, CancellationToken token) => answer(call, token);
    }

    /// <summary>
    /// A body without an end: a read returns 0 bytes at the end of a stream, and this one claims to
    /// have filled whatever was asked for.
    /// </summary>
    private sealed class Endless : Stream
    {
        public override bool CanRead => true;
        public override bool CanSeek => false;
        public override bool CanWrite => false;
        /// <summary>
        /// No length can be told beforehand, so the client finds out about the size only by
        /// reading.
        /// </summary>
        public override long Length => throw new NotSupportedException();
        public override long Position { get => 0; set => throw new NotSupportedException(); }
        public override int Read(byte[] buffer, int offset, int count) => count;
        public override void Flush() { }
        public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();
        public override void SetLength(long value) => throw new NotSupportedException();
        public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();
    }
}
