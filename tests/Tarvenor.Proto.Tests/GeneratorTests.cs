/*
 * Runs the source generator on .proto text held in memory and checks the errors it reports and how
 * it caches. Run wraps the text in ProtoText, a file under a fixed path, and returns the driver
 * after one pass over an empty compilation. A test then reads the diagnostics from that driver or
 * sends it through a second pass to see what is redone.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Text;
using Tarvenor.Proto.Generator;

namespace Tarvenor.Proto.Tests;

public class GeneratorTests
{
    /// <summary>
    /// The newline at the end puts a test's text on the second line, which Roslyn counts as 1.
    /// </summary>
    const string HEAD = "syntax = \"proto2\"; package a.b; option csharp_namespace = \"A.B\";\n";

    [Theory]                                        // the second line of the file, and the expected error
    [InlineData("message M { optional int32 x = 1 }", "\"}\" stands where ; is expected")]
    [InlineData("message M { optional int32 x = 1;", "The file ends where more is expected")]
    [InlineData("message M { optional int32 x = 1; optional int32 y = 1; }", "y has the number 1 of x")]
    [InlineData("message M { reserved 1 to 3; optional int32 x = 2; }", "x has the reserved number 2")]
    [InlineData("message M { optional Nothing x = 1; }", "There is no type Nothing")]
    [InlineData("message M { optional int32 x = 1 [default = \"a\"]; }", "\"a\" cannot be the default of x")]
    [InlineData("message M { oneof x { int32 y = 1; } }", "\"oneof\" stands where optional, required or repeated is expected")]
    [InlineData("message M { } message M { }", "M stands in b/a.proto, too")]
    [InlineData("message M { ? }", "\"?\" is not expected here")]
    public void Errors_name_their_line(string line, string text)
    {
        var errors = Run(HEAD + line).GetRunResult().Diagnostics;
        var error = Assert.Single(errors);
        Assert.Equal(text, error.GetMessage());
        Assert.Equal(("/b/a.proto", 1), (error.Location.GetLineSpan().Path, error.Location.GetLineSpan().StartLinePosition.Line));
    }

    [Fact]
    public void An_edit_in_CSharp_makes_no_work()
    {
        var driver = Run(HEAD + "message M { optional int32 x = 1; }");
        // RunGenerators returns a new driver that carries the cached steps, so its result must be
        // kept. Only the C# compilation differs in this pass.
        driver = driver.RunGenerators(CSharpCompilation.Create("edited", [CSharpSyntaxTree.ParseText("class Edited;")]));
        var result = Assert.Single(driver.GetRunResult().Results);
        Assert.Equal(2, result.GeneratedSources.Length);
        // Cached means that the step's inputs were unchanged and its earlier output was used
        // again.
        Assert.All(result.TrackedOutputSteps.SelectMany(step => step.Value).SelectMany(run => run.Outputs),
            output => Assert.Equal(IncrementalStepRunReason.Cached, output.Reason));
    }

    static GeneratorDriver Run(string proto)
    {
        // Without step tracking, TrackedOutputSteps would be empty and the check for cached
        // outputs would pass without looking at anything.
        var options = new GeneratorDriverOptions(IncrementalGeneratorOutputKind.None, trackIncrementalGeneratorSteps: true);
        return CSharpGeneratorDriver.Create([new MessageGenerator().AsSourceGenerator()], [new ProtoText(proto)], driverOptions: options)
            .RunGenerators(CSharpCompilation.Create("empty"));
    }

    sealed class ProtoText(string text) : AdditionalText
    {
        public override string Path => "/b/a.proto";
        public override SourceText GetText(CancellationToken stop = default) => SourceText.From(text);
    }
}
