/*
 * Connects two clients to one server, drops one of them and checks that the other still gets
 * twenty messages. The local RunUntil polls and flushes the three transports in turn on the test's
 * own thread, so nothing advances outside it. In the end a second UdpNet has to fail on the port
 * that the server holds.
 */
using System.Diagnostics;

namespace Engine.Tests;

/// <summary>The only tests with real sockets and the real clock.</summary>
public sealed class UdpNetTests
{
    [Theory]
    [InlineData("127.0.0.1", false)]
    [InlineData("::1", false)]
    [InlineData("localhost", false)]
    [InlineData("localhost", true)]
    public void AClientFindsItsServerAndAnotherLeavingDisturbsNobody(string host, bool thisMachineOnly)
    {
        using var server = new KcpServerTransport(new TransportSettings { ThisMachineOnly = thisMachineOnly });
        using var client = new KcpClientTransport(new TransportSettings());
        using var leaver = new KcpClientTransport(new TransportSettings());
        // Port 0 lets the system choose a free one, which the clients then read from server.Port.
        server.Start(0);
        client.Connect(host, server.Port, Now);
        leaver.Connect(host, server.Port, Now);
        var connections = new List<KcpConnection>();
        var answers = 0;
        RunUntil(() => connections.Count == 2 && client.IsConnected && leaver.IsConnected);

        leaver.Dispose();
        for (var i = 0; i < 20; i++)
        {
            // Both connections are served, also the one whose client has gone, so sending to it
            // must not upset the other.
            foreach (var connection in connections)
                server.Send(connection, new byte[3_000]);
            RunUntil(() => answers > i);
        }

        Assert.Throws<IOException>(() => new UdpNet().Open(server.Port, thisMachineOnly));

        void RunUntil(Func<bool> test)
        {
            for (var start = Now; !test(); Thread.Yield())
            {
                // Ten seconds of real time bound each wait, so a lost connection fails the test
                // instead of hanging it.
                Assert.True(Now - start < 10, "nothing arrives");
                server.Poll(Now);
                while (server.Next(out var happened))
                {
                    if (happened.Kind == TransportEventKind.Connected)
                        connections.Add(happened.Connection!);
                }

                server.Flush(Now);
                // The loop goes on after the leaver's Dispose, so polling and flushing must be
                // harmless on a disposed client.
                leaver.Poll(Now);
                leaver.Flush(Now);
                client.Poll(Now);
                // A whole message of 3,000 bytes counts as 1, and an event without a message adds
                // 0.
                while (client.Next(out var happened))
                    answers += happened.Message.Length / 3_000;
                client.Flush(Now);
            }
        }
    }

    private static double Now => Stopwatch.GetElapsedTime(0).TotalSeconds;
}
