/*
 * Checks when a content command has to run again. A Stamp is written after a run, and a new Stamp
 * for the same command then tells whether the sources and results still match. Sample does nothing
 * when run, so the tests write its sources and results into a temporary folder themselves.
 */
using Tarvenor.Content.Commands;

namespace Tarvenor.Content.Tests.Commands;

public sealed class StampTests : IDisposable
{
    readonly TempFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData("content/list.txt", "other", false)]
    [InlineData("content/maps/new.txt", "one more", false)]
    [InlineData("content/maps/obj/built.txt", "built", true)]
    [InlineData("content/stranger.txt", "other", true)]
    public void A_command_is_due_again_when_one_of_its_sources_changed(string file, string text, bool fresh)
    {
        _folder.Write("content/list.txt", "list");
        _folder.Write("content/maps/old.txt", "map");
        NewStamp().Write();
        // A new Stamp is made for each question, so the answer comes from the files and not from
        // the object that wrote them.
        Assert.True(NewStamp().IsFresh);

        // A new file that matches the pattern counts as a change. One in an obj folder does not,
        // although it matches, nor does one outside the sources.
        _folder.Write(file, text);
        Assert.Equal(fresh, NewStamp().IsFresh);
    }

    [Theory]
    [InlineData("out/list.bin")]
    [InlineData("out/StreamingAssets/lists/sample/index.json")]
    public void A_command_is_due_again_when_a_result_is_missing(string file)
    {
        var workshop = NewWorkshop();
        workshop.Begin(new Sample());
        workshop.Write("list.bin", [1]);
        workshop.Bundle("lists").Write("list.txt", [2]);
        workshop.End();
        // The stamp gets the workshop that wrote the results; one from NewWorkshop would not have
        // written any.
        new Stamp(new Sample(), workshop).Write();
        Assert.True(NewStamp().IsFresh);

        File.Delete(Path.Combine(_folder.Path, file));
        Assert.False(NewStamp().IsFresh);
    }

    Workshop NewWorkshop() => new(Path.Combine(_folder.Path, "content"), Path.Combine(_folder.Path, "out"), TextWriter.Null);
    Stamp NewStamp() => new(new Sample(), NewWorkshop());

    sealed class Sample : Command
    {
        public override string Name => "sample";
        public override string Does => "";
        public override IReadOnlyList<string> Sources => ["content/list.txt", "content/maps/**/*.txt"];
        public override void Run(Workshop workshop) { }
    }
}
