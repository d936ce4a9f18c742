/*
 * Passes log messages from native code to `CoreLogger`, with one entry method for each level
 * except exceptions. The entry methods hand their text to `Forward`, which has it split, resolves
 * the enumeration and its member by name, and logs the rest under that tag. A message without a
 * valid tag is dropped.
 */
namespace Tarvenor.Services.Logging.Native;

/// <summary>Receives log messages from native code in the form "enumeration|member|text".</summary>
public sealed class CoreLoggerNativeBridge : Component
{
    /// <param name="EnumType">The tag, or null if it does not exist.</param>
    public readonly record struct NativeLoggerParsedMessage(Enum? EnumType, string? Message);

    /// <summary>
    /// Holds only types that were found. A failed name is searched again, with a new warning, for
    /// each message, so an assembly loaded later is still noticed.
    /// </summary>
    readonly Dictionary<string, Type> m_tagTypes = [];

    public void Native_CoreLogger_Verbose(string? msg) => Forward(msg, static (tag, text) => CoreLogger.Verbose(tag, text));
    public void Native_CoreLogger_Log(string? msg) => Forward(msg, static (tag, text) => CoreLogger.Log(tag, text));
    public void Native_CoreLogger_Info(string? msg) => Forward(msg, static (tag, text) => CoreLogger.Info(tag, text));
    public void Native_CoreLogger_Warning(string? msg) => Forward(msg, static (tag, text) => CoreLogger.Warning(tag, text));
    public void Native_CoreLogger_Error(string? msg) => Forward(msg, static (tag, text) => CoreLogger.Error(tag, text));

    /// <summary>Further "|" characters are removed from the text.</summary>
    public NativeLoggerParsedMessage ParseMessage(string? nativeMessage) =>
        nativeMessage?.Split('|') is [var type, var member, .. { Length: > 0 } words] ? new(FindTag(type, member), string.Concat(words)) : default;

    void Forward(string? msg, Action<Enum, string?> log)
    {
        // Fewer than three parts give a null tag and no warning. "A|B|x|y" logs "xy" under member
        // B of A.
        if (ParseMessage(msg) is { EnumType: { } tag, Message: var text }) log(tag, text);
    }

    Enum? FindTag(string typeName, string member)
    {
        if (FindType(typeName) is not { } type) return null;
        // `Enum.Parse` throws for an unknown name and accepts numbers as text, so the name is
        // checked first.
        if (Enum.IsDefined(type, member)) return (Enum)Enum.Parse(type, member);
        EngineLog.Write(LogLevel.Warning, this, "[NativeLogger] Could not parse: {0}.{1}\nThe native tags must be those of the enumeration.", typeName, member);
        return null;
    }

    Type? FindType(string name)
    {
        if (m_tagTypes.TryGetValue(name, out var known)) return known;
        // `Assembly.GetType` throws on an empty name, which "|x|y" would produce. Other names must
        // include their namespace.
        var found = name.Length == 0
            ? null
            : AppDomain.CurrentDomain.GetAssemblies().Select(code => code.GetType(name)).FirstOrDefault(type => type is { IsEnum: true });
        if (found != null) return m_tagTypes[name] = found;
        EngineLog.Write(LogLevel.Warning, this, "[NativeLogger] Could not find type: {0}", name);
        return null;
    }
}
