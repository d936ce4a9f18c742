using Tarvenor.Proto.Generator.Types;

namespace Tarvenor.Proto.Generator.Code;

/// <summary>Generates the registry of all messages.</summary>
static class RegistryCode
{
    public static string Write(IEnumerable<MessageType> messages)
    {
        var code = Snippets.Begin("", "Tarvenor.Proto").Append("partial class MessageRegistry\n{\n    static void AddAll()\n    {\n");
        foreach (var message in messages)
            code.Append(
                $"        Add(\"{message.WireName}\", typeof({message.Namespace}.{message.Name}), static () => new {message.Namespace}.{message.Name}());\n");
        return code.Append("    }\n}\n").ToString();
    }
}
