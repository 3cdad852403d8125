/*
 * Starts the built program as server and client, and judges it by its output, its exit codes and
 * the files it leaves. Each test gets a temporary folder of its own, in which a profile is a path
 * without an extension: its database and its log lie beside each other. Processes are stopped by
 * their using declarations before the folder is deleted.
 */
using System.Net;
using System.Net.Sockets;
using Vortane.Meta.Features.Policy;

namespace App.Tests;

/// <summary>Real processes over the machine's own UDP, in real time.</summary>
public sealed class ProgramTests : IDisposable
{
    private readonly DirectoryInfo _folder = Directory.CreateTempSubdirectory("vortane-app-");

    public void Dispose() => _folder.Delete(true);

    [Fact]
    public void PlayerJoinsAServerAndComesBackWhenItGoes()
    {
        var port = FreePort();
        using var server = new BuiltProgram("-server", "-profile", Profile("server"), "-mission", "rust-harbour", "-port", port);
        // The block closes the file before the client starts, because a profile can be open in
        // only one process.
        using (var file = ProfileFile.Open($"{Profile("anna")}.db", new Log()))
        {
            var saved = new SavedValues(file);
            saved.Set("PolicyData", Json.Write(new PolicyData(true)));
            saved.Save();
        }

        server.WaitFor("OnStartServer");
        using var anna = new BuiltProgram("-noWindow", "-profile", Profile("anna"), "-join", $"127.0.0.1:{port}");
        server.WaitFor("OnServerReady");
        // Runs while the first client still holds the profile: the second must refuse it and end
        // with 1.
        using (var second = new BuiltProgram("-noWindow", "-profile", Profile("anna")))
        {
            second.WaitFor("The profile 'anna' is already in use");
            Assert.Equal(1, second.WaitForEnd());
        }

        Assert.Equal(0, server.Stop());
        anna.WaitFor("ClientBattleState OnClientDisconnect");
        // The count covers all output since the start, where the main scene was loaded once before
        // joining. Only the second load proves the return.
        anna.WaitFor("Completed Loading Scene: scenes/main", times: 2);
        Assert.Equal(0, anna.HangUp());
        Assert.Contains("Completed Loading Scene", File.ReadAllText($"{Profile("anna")}.log"));
    }

    [Fact]
    public void ServerThatCantBeginSaysWhy()
    {
        using var server = new BuiltProgram("-server", "-profile", Profile("server"), "-mission", "nowhere");
        Assert.Equal(1, server.WaitForEnd());
        // Output arrives asynchronously, so the last lines may come after the exit; hence waiting
        // instead of looking once.
        server.WaitFor("There is no mission 'nowhere'. Known ones: rust-harbour");
    }

    private string Profile(string name) => Path.Combine(_folder.FullName, name);

    private static string FreePort()
    {
        // Port 0 lets the system pick an unused one; disposing the socket frees it for the server.
        using var socket = new UdpClient(0);
        return $"{((IPEndPoint)socket.Client.LocalEndPoint!).Port}";
    }
}
