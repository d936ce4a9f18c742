/*
 * Turns the server's arguments into ServerOptions and a flag for help. Each entry of s_options
 * carries its own setter, and Parse lets CommandOption find and run the setters in the order of
 * the arguments. HelpText describes the same table, so an option added there is both accepted and
 * listed.
 */
using System.Net;
using System.Net.Sockets;
using Tarvenor.Server.Core;
using Option = Tarvenor.Server.Core.CommandOption<Tarvenor.Server.CommandLine>;

namespace Tarvenor.Server;

/// <summary>The parsed command line of the separate server.</summary>
sealed class CommandLine
{
    /// <summary>
    /// Each setter replaces Options with a changed copy, so the other values stay and a repeated
    /// option takes its last value. The bounds are inclusive: --pace 20 is accepted, and --pace 21
    /// throws.
    /// </summary>
    static readonly Option[] s_options =
    [
        new("--data", "FOLDER", "Where the world is kept. Needed.", (c, v) => c.Options = c.Options with { DataFolder = v }),
        new("--content", "FOLDER", "The game's built content, which holds the map file. The default is the content of this build.",
            (c, v) => c.Options = c.Options with { ContentFolder = v }),
        new("--port", "N", "Port on this machine (21640). 0 selects a free one.", (c, v) => c.Options = c.Options with { Port = Option.Number(v, 0, 65535) }),
        new("--pace", "N", "All building and training goes N times as fast, 1 to 20.", (c, v) => c.Options = c.Options with { Pace = Option.Number(v, 1, 20) }),
        new("--no-tutorial", "", "New players start on their own, without being led through their first steps.",
            (c, _) => c.Options = c.Options with { Onboarding = false }),
        new("--listen", "ADDRESS", "Lets other machines in, too. Nothing is encrypted.", (c, v) => c.Options = c.Options with { Listen = ParseAddress(v) }),
        new("--developer", "", "Accepts developer commands. Not together with --listen.", (c, _) => c.Options = c.Options with { Developer = true }),
        new("--help", "", "Shows this text and ends.", (c, _) => c.Help = true),
    ];

    /// <summary>`DataFolder` is empty if it was not given.</summary>
    public ServerOptions Options { get; private set; } = new() { DataFolder = "", Onboarding = true };
    /// <summary>
    /// Only a flag: parsing goes on after --help, so an invalid argument behind it still throws.
    /// </summary>
    public bool Help { get; private set; }

    public static string HelpText =>
        $"""
        A game server for one machine.

        {Option.Describe(s_options)}

        The developer service "automation" takes its credentials from TARVENOR_AUTOMATION_USER and TARVENOR_AUTOMATION_PASSWORD.
        """;

    /// <summary>Throws a `FormatException` with a message for the user if an argument is invalid.</summary>
    public static CommandLine Parse(IReadOnlyList<string> arguments) => Option.Parse(new(), s_options, arguments);

    /// <summary>Players get in by an IPv4 address only. On "localhost", which 0.0.0.0 would include, the server listens already.</summary>
    static string ParseAddress(string text)
    {
        bool isUsable = IPAddress.TryParse(text, out var address) && address.AddressFamily == AddressFamily.InterNetwork
            && !address.Equals(IPAddress.Any) && !IPAddress.IsLoopback(address);
        return isUsable ? text : throw new FormatException($"\"{text}\" is not the address of a network card. Write it as 192.168.1.10.");
    }
}
