/*
 * Builds the messages of registry errors from templates with numbered places. Callers pass one of
 * the constants together with its values, and `Fill` inserts them before the base constructor
 * runs, so `Message` holds the finished text.
 */
using System.Text.RegularExpressions;

namespace Tarvenor.Services.Modules;

/// <summary>An error of the module registry. "${0}" in the message is replaced by the first argument.</summary>
public sealed class ModularityException(string message, params object?[] arguments) : Exception(Fill(message, arguments))
{
    public const string ModuleNotInstalled = "No module of this ${0} type installed.";
    public const string NoModuleInstalled = "No module installed.";
    public const string ModuleNotFound = "No Module of type ${0} was found.";
    public const string ModuleIsScenelet =
        "The module you try (${0}) to install extend Scenelet, you have to create the instance by yourself and use public T Install<T>(T instance)";
    public const string ModuleVersionNullFileName = "The module version file name is Null.";
    public const string ModuleVersionFileNotFound = "The module version file (${0}) was not found";
    public const string ModuleVersionCanNotBeParsed = "The module version can not be parse : In file ${0}.";
    public const string ModuleVersionCanNotParseModularity = "The \"Modularity\"" + PART_NOT_PARSED;
    public const string ModuleVersionCanNotParseMajor = "The \"Major\"" + PART_NOT_PARSED;
    public const string ModuleVersionCanNotParseMinor = "The \"Minor\"" + PART_NOT_PARSED;
    public const string ModuleVersionCanNotParseFixes = "The \"Fixes\"" + PART_NOT_PARSED;
    public const string ModuleTypeIsNotAnIModule = "The type ${0} is not an IModule.";

    const string PART_NOT_PARSED = " part of the module version can not be parse : In file ${0}.";

    /// <summary>
    /// A place has a single digit, so `${0}` to `${9}` are possible. If its argument is missing or
    /// null, the place stays visible in the text. Replacement is a single pass: an argument that
    /// itself contains `${0}` is not filled again.
    /// </summary>
    static string Fill(string message, object?[] arguments) =>
        Regex.Replace(message, @"\$\{([0-9])\}", place => arguments.ElementAtOrDefault(place.Groups[1].Value[0] - '0')?.ToString() ?? place.Value);
}
