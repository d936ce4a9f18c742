using System.Text;
using Tarvenor.Proto.Generator.Types;

namespace Tarvenor.Proto.Generator.Code;

/// <summary>Generates the class of a message with its decoding, encoding and reset methods.</summary>
static class MessageCode
{
    public static string Write(MessageType message)
    {
        var code = Snippets.Begin(message.Source, message.Namespace).Comment(message.Comment);
        code.Append($"public sealed class {message.Name} : WireMessage\n{{\n");
        foreach (var field in message.Fields.Where(field => field.IsRepeated)) code.Append($"    {FieldCode.List(field)}\n");
        if (message.Fields.Any(field => field.IsRepeated)) code.Append('\n');
        foreach (var field in message.Fields) code.Comment(field.Comment, "    ").Append($"    {FieldCode.Property(field)}\n");
        code.Append($"\n    public override string WireName => \"{message.WireName}\";\n");

        AppendMethod(code, "public override void Reset()", ["base.Reset();", .. message.Fields.Select(FieldCode.Reset)]);
        AppendMethod(code, "internal override void ReadFields(ref WireReader reader)",
        [
            "while (reader.NextField(out int number))",
            "{",
            "    switch (number)",
            "    {",
            .. message.Fields.Select(field => $"        case {field.Number}: {FieldCode.Read(field)} break;"),
            "        default: KeepUnknown(ref reader); break;",
            "    }",
            "}",
        ]);
        AppendMethod(code, "internal override void WriteFields(ref WireWriter writer)",
            ["WriteUnknown(ref writer);", .. message.Fields.Reverse().Select(FieldCode.Write)]);
        AppendMethod(code, $"internal static {message.Name} Read(ref WireReader reader, {message.Name}? target)",
        [
            $"target ??= new {message.Name}();",
            "int end = reader.BeginMessage();",
            "target.ReadFields(ref reader);",
            "reader.EndMessage(end);",
            "return target;",
        ]);
        AppendMethod(code, "internal void Write(ref WireWriter writer, int number)",
            ["int end = writer.BeginMessage();", "WriteFields(ref writer);", "writer.EndMessage(end, number);"]);
        return code.Append("}\n").ToString();
    }

    static void AppendMethod(StringBuilder code, string head, IEnumerable<string> lines)
    {
        code.Append($"\n    {head}\n    {{\n");
        foreach (string line in lines) code.Append($"        {line}\n");
        code.Append("    }\n");
    }
}
