/*
 * Runs a KCP server and its clients in turn on one thread and returns the server's median time for
 * a tick. In each round the server polls, takes its events, sends and flushes under the stopwatch;
 * the clients follow outside it. The rounds with a negative number connect the clients and warm up
 * the code, and leave no measurement.
 */
using System.Diagnostics;
using Engine;

namespace Bench;

/// <summary>
/// The transport's share of a server's tick with 64 clients on real sockets: 600 bytes to each, 100 from each. Nearly
/// all of it is spent in system calls.
/// </summary>
internal static class FullServer
{
    private const int Clients = 64;
    private const int WarmUp = 500;
    private const int Ticks = 3_000;

    public static IEnumerable<Row> Run()
    {
        using var server = new KcpServerTransport(new TransportSettings { MaxClients = Clients });
        // Port 0 lets the system choose a free port, which the clients then get from server.Port.
        server.Start(0);
        var clients = Enumerable.Range(0, Clients).Select(_ => new KcpClientTransport(new TransportSettings())).ToList();
        clients.ForEach(client => client.Connect("127.0.0.1", server.Port, 0));
        var connections = new List<KcpConnection>();
        var (state, input) = (new byte[600], new byte[100]);
        var ticks = new double[Ticks];
        var memory = 0L;
        for (var tick = -WarmUp; tick < Ticks; tick++)
        {
            // Both sides get a simulated time of 60 ticks a second. It starts at 0 with the
            // warm-up, so tick 0 is at 500 / 60 = 8.33 s.
            var now = (tick + WarmUp) / 60.0;
            var before = GC.GetAllocatedBytesForCurrentThread();
            var start = Stopwatch.GetTimestamp();
            server.Poll(now);
            // A client gets data only once its event has been taken here, so the first rounds send
            // to fewer.
            while (server.Next(out var happened))
            {
                if (happened.Kind == TransportEventKind.Connected)
                    connections.Add(happened.Connection!);
            }

            foreach (var connection in connections)
                server.Send(connection, state);
            server.Flush(now);
            if (tick >= 0)
            {
                ticks[tick] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
                memory += GC.GetAllocatedBytesForCurrentThread() - before;
            }

            foreach (var client in clients)
            {
                client.Poll(now);
                while (client.Next(out _))
                {
                }

                client.Send(input);
                client.Flush(now);
            }
        }

        clients.ForEach(client => client.Dispose());
        Array.Sort(ticks);
        // After sorting, places 1500 and 2970 are the median and the 99th percentile.
        Console.WriteLine($"{connections.Count} clients: {ticks[Ticks / 2]:F3} ms a tick, 99 %: {ticks[Ticks * 99 / 100]:F3} ms, {memory / Ticks} bytes allocated");
        return [new("sockets' share of a tick with 64 clients", ticks[Ticks / 2], 2, " ms")];
    }
}
