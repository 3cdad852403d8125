/*
 * Reads the ports once, in the constructor, by walking through the arguments and handing the value
 * of each known option to the setter registered for it. Read decides which arguments form a pair,
 * IsOption tells options from values, and SetPort and SetQueryPort parse and store. An option that
 * is absent leaves its port at 0.
 */
using System.Text;

namespace Vortane.Infrastructure.Services.DGSServices;

/// <summary>Takes the ports from the command line.</summary>
public sealed class CmdLineServerConfigurationProvider : IServerConfigurationProvider
{
    public const int DefaultPort = 7777;

    private const string OptionPrefix = "-";
    private const string PortOption = "-port";
    private const string QueryPortOption = "-queryPort";

    private readonly Dictionary<string, Action<string>> _optionActions;
    private readonly ILogger<CmdLineServerConfigurationProvider> _logger;

    public CmdLineServerConfigurationProvider(IDevice device, ILogger<CmdLineServerConfigurationProvider> logger)
    {
        _logger = logger;
        // Must be filled before Read runs, because Read finds the options here. The key of a
        // further option has to start with OptionPrefix.
        _optionActions = new() { [PortOption] = SetPort, [QueryPortOption] = SetQueryPort };
        Read(device.Arguments);
    }

    public int Port { get; private set; }

    public int QueryPort { get; private set; }

    private void Read(IReadOnlyList<string> arguments)
    {
        var read = new StringBuilder();
        for (var i = 0; i < arguments.Count; i++)
        {
            var next = i + 1 < arguments.Count ? arguments[i + 1] : "";
            // If the next argument is an option itself, the value was left out.
            if (!IsOption(arguments[i]) || IsOption(next))
                continue;
            _optionActions[arguments[i]](next);
            read.AppendLine($"{arguments[i]}={next}");
            // Skips the value just used: with "-port 7000 -queryPort 7001", the loop goes from
            // index 0 to index 2.
            i++;
        }

        _logger.LogInfo($"Command line arguments: {read}");
    }

    /// <summary>
    /// The prefix alone is not enough: "-1" is no key of the dictionary, so it can be taken as a
    /// value.
    /// </summary>
    private bool IsOption(string argument) => argument.StartsWith(OptionPrefix, StringComparison.Ordinal) && _optionActions.ContainsKey(argument);

    private void SetPort(string text)
    {
        if (int.TryParse(text, out var port))
        {
            Port = port;
            return;
        }

        _logger.LogError("Command line does not contain a parseable port.");
        _logger.LogInfo($"Fallback to default port '{DefaultPort}'");
        Port = DefaultPort;
    }

    private void SetQueryPort(string text)
    {
        // There is no default here, unlike in SetPort: text that doesn't parse leaves QueryPort as
        // it was.
        if (int.TryParse(text, out var port))
            QueryPort = port;
        else
            _logger.LogError("Command line does not contain a parseable port.");
    }
}
