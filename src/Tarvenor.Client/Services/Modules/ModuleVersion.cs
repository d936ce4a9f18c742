/*
 * Converts between the text form of a module version and its four values. `Parse` checks the
 * overall shape first, then the generation, then the numbers, and each failure has its own
 * message; `ToString` writes the form that `Parse` reads.
 */
using System.Globalization;
using static Tarvenor.Services.Modules.ModularityException;

namespace Tarvenor.Services.Modules;

/// <summary>The version of a module, written as "Tolmere-1.4.0".</summary>
public sealed record ModuleVersion(ModularityVersion Modularity, int Major, int Minor, int Fixes)
{
    /// <param name="fileName">The file that the text comes from, for error messages.</param>
    public static ModuleVersion Parse(string text, string fileName)
    {
        // "Tolmere-1.4.0" gives "Tolmere" and "1.4.0", then 1, 4 and 0. "Tolmere-1.4" is rejected
        // because three numbers are required.
        if (text.Split('-') is not [var generation, var numbers] || numbers.Split('.') is not [var major, var minor, var fixes])
            throw new ModularityException(ModuleVersionCanNotBeParsed, fileName);
        // Names are case-sensitive: "tolmere" fails.
        if (!Enum.TryParse(generation, out ModularityVersion modularity)) throw new ModularityException(ModuleVersionCanNotParseModularity, fileName);
        // Arguments are evaluated from left to right, so the first bad number determines the
        // error.
        return new(modularity, Number(major, ModuleVersionCanNotParseMajor), Number(minor, ModuleVersionCanNotParseMinor),
            Number(fixes, ModuleVersionCanNotParseFixes));

        int Number(string digits, string failure) =>
            int.TryParse(digits, CultureInfo.InvariantCulture, out int number) ? number : throw new ModularityException(failure, fileName);
    }

    public override string ToString() => $"{Modularity}-{Major}.{Minor}.{Fixes}";
}
