using System.Globalization;

namespace Tarvenor.Server.Core;

/// <summary>An option of a program's command line.</summary>
/// <param name="Value">What the option expects; empty for a switch.</param>
/// <param name="Set">Stores the value. Throws a `FormatException` with a message for the user if the value is invalid.</param>
public sealed record CommandOption<T>(string Name, string Value, string Help, Action<T, string> Set)
{
    /// <summary>Applies the arguments to `line`. Throws a `FormatException` with a message for the user if one is invalid.</summary>
    public static T Parse(T line, IReadOnlyList<CommandOption<T>> known, IReadOnlyList<string> arguments)
    {
        for (int i = 0; i < arguments.Count; i++)
        {
            var option = Find(arguments[i]) ?? throw new FormatException($"There is no option {arguments[i]}. --help lists them.");
            if (option.Value.Length > 0 && (++i == arguments.Count || arguments[i].Length == 0 || Find(arguments[i]) != null))
                throw new FormatException($"{option.Name} needs a value: {option.Value}.");
            option.Set(line, arguments[i]);
        }
        return line;

        CommandOption<T>? Find(string name) => known.FirstOrDefault(o => o.Name == (name == "-h" ? "--help" : name));
    }

    public static string Describe(IEnumerable<CommandOption<T>> options) =>
        string.Join('\n', options.Select(o => $"  {$"{o.Name} {o.Value}",-18}{o.Help}"));

    public static int Number(string text, int least = 1, int most = int.MaxValue) =>
        int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number) && number >= least && number <= most
            ? number
            : throw new FormatException($"\"{text}\" is no number that fits here.");
}
