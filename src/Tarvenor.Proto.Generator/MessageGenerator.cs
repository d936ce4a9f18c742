using System.Text;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Text;
using Tarvenor.Proto.Generator.Code;
using Tarvenor.Proto.Generator.Files;
using Tarvenor.Proto.Generator.Types;

namespace Tarvenor.Proto.Generator;

/// <summary>The source generator for the classes of all messages, from the .proto files of a project. It does not depend on C# files, so their changes do not
/// trigger it.</summary>
[Generator]
public sealed class MessageGenerator : IIncrementalGenerator
{
    public void Initialize(IncrementalGeneratorInitializationContext context)
    {
        var files = context.AdditionalTextsProvider
            .Where(file => file.Path.EndsWith(".proto", StringComparison.Ordinal))
            .Select((file, stop) => Parser.Parse(file.Path, file.GetText(stop)?.ToString() ?? ""))
            .Collect();
        var catalogue = files.Select((all, _) => Catalogue.Link(all)).WithTrackingName("Catalogue");

        context.RegisterSourceOutput(catalogue.SelectMany((all, _) => all.Problems), (output, problem) => output.ReportDiagnostic(problem.ToDiagnostic()));
        context.RegisterSourceOutput(catalogue.SelectMany((all, _) => all.Messages),
            (output, type) => Add(output, type.Namespace, type.Name, MessageCode.Write(type)));
        context.RegisterSourceOutput(catalogue.SelectMany((all, _) => all.Enums),
            (output, type) => Add(output, type.Namespace, type.Name, EnumCode.Write(type)));
        context.RegisterSourceOutput(catalogue.Select((all, _) => all.Messages),
            (output, all) => Add(output, "Tarvenor.Proto", "MessageRegistry", RegistryCode.Write(all)));
    }

    static void Add(SourceProductionContext output, string ns, string name, string code) =>
        output.AddSource($"{ns.Split('.').Last()}.{name}.g.cs", SourceText.From(code, Encoding.UTF8));
}
