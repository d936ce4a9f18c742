namespace Tarvenor.Proto;

/// <summary>The registry of all message types by their full name, such as "com.quillmare.tarvenor.proto.response.Login".</summary>
public static partial class MessageRegistry
{
    static readonly Dictionary<string, (Type Type, Func<WireMessage> Create)> s_byName = new(512);
    static readonly Dictionary<Type, string> s_byType = new(512);

    static MessageRegistry() => AddAll();

    public static IReadOnlyCollection<string> Names => s_byName.Keys;

    /// <summary>Creates an empty message. Returns null for an unknown name.</summary>
    public static WireMessage? Create(string name) => s_byName.TryGetValue(name, out var entry) ? entry.Create() : null;

    public static Type? TypeOf(string name) => s_byName.TryGetValue(name, out var entry) ? entry.Type : null;

    public static string? NameOf(Type type) => s_byType.GetValueOrDefault(type);

    static void Add(string name, Type type, Func<WireMessage> create)
    {
        s_byName.Add(name, (type, create));
        s_byType.Add(type, name);
    }
}
