/*
 * Replays each row of examples.tsv against the message classes and fails with a list of the rows
 * that misbehave. The test splits the rows, and Complaint returns null for a good row or a
 * sentence for a bad one. OfType drops the nulls, so one run reports all the bad rows.
 */
namespace Tarvenor.Proto.Tests;

/// <summary>Runs the examples of the wire format. Their file explains its columns.</summary>
public class ExampleTests
{
    [Fact]
    public void Every_example_travels_as_written()
    {
        var rows = File.ReadLines("examples.tsv").Where(line => !line.StartsWith('#')).Select(line => line.Split('\t')).ToList();
        Assert.NotEmpty(rows);
        Assert.Empty(rows.Select(row => Complaint(row[0], row[1], Convert.FromHexString(row[2]), row[3])).OfType<string>());
    }

    static string? Complaint(string name, string json, byte[] bytes, string way)
    {
        var read = MessageRegistry.Create(name)!;
        var error = Record.Exception(() => read.Read(bytes));
        if (way == "refused") return error is WireException ? null : $"{name} {Convert.ToHexString(bytes)} is not refused";
        if (error != null) return $"{name} {json}: {error.Message}";

        var written = JsonMessages.Create(name, json);
        string expected = JsonMessages.Describe(written), found = JsonMessages.Describe(read);
        if (found != expected) return $"{name} {json} is read as {found}";
        string hex = Convert.ToHexString(written.ToBytes());
        // A "read" row holds bytes that decode to the JSON but need not be what ToBytes writes.
        return way == "read" || hex == Convert.ToHexString(bytes) ? null : $"{name} {json} is written as {hex}";
    }
}
