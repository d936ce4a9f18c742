/*
 * Checks the rules for the game's texts, first on small samples and then on the real English
 * texts. The samples go into a temporary folder, where reading, the key rules and the text rules
 * report into one list of faults. The tests of the real texts find the repository's root from the
 * folder of the test program. They then look for the keys that the client's sources name, and for
 * expressions that the glossary forbids.
 */
using System.Text.RegularExpressions;
using Tarvenor.Content.Commands;
using Tarvenor.Content.Languages;
using Tarvenor.Frame.Locales;

namespace Tarvenor.Content.Tests.Languages;

public sealed partial class TextsTests
{
    /// <summary>The lists beside the texts.</summary>
    static readonly (string Name, string Text)[] s_lists =
    [
        ("placeholders.tsv", "base.cost\t0 price, 1? good\t\nbase.items\t0 items\titems\n"),
        ("lengths.tsv", "16\tbase.button.*\n"),
        ("members.tsv", "enums.Kind.*\tA\n"),
        ("literal-keys.txt", "base.cost\n"),
    ];
    const string Sound = "base.cost\t\tCosts {0}\nbase.items\t0\t{0} item\nbase.items\t1\t{0:N0} items\n";

    /// <summary>
    /// The limit of 16 characters comes from lengths.tsv, where base.button.* covers
    /// base.button.go; "Go there immediately" has 20. Aa and BB are a known collision of hashes
    /// that multiply by 31: 65 * 31 + 97 = 66 * 31 + 66 = 2112.
    /// </summary>
    [Theory]                                                        // the text that is added to the sound texts, and the expected error
    [InlineData("base.more\t\tFine\n", "")]
    [InlineData("base.cost\t\tagain\n", "en_US/base.tsv:4: base.cost occurs twice, or its plural forms are out of order")]
    [InlineData("base.Aa\t\tx\nbase.BB\t\ty\n", "base.Aa and base.BB have the same hash")]
    [InlineData("base.more\t\tFor {0}\n", "en_US base.more: has the placeholders {0}, the code fills {}")]
    [InlineData("base.more\t\t<b>x</b\n", "en_US base.more: has unbalanced braces or markup")]
    [InlineData("base.more\t\tx \n", "en_US base.more: is empty, or has blanks at its ends")]
    [InlineData("base.more\t\t漢\n", "en_US base.more: the fonts lack 漢")]
    [InlineData("base.more\t0\tx\nbase.more\t1\ty\n", "en_US base.more: has plural forms, but the code asks for one only")]
    [InlineData("base.button.go\t\tGo there immediately\n", "en_US base.button.go: has 20 characters, there is room for 16: Go there immediately")]
    [InlineData("base.hints.hint001\t\tx\n", "base.hints.hint000: the numbers must have no gap")]
    [InlineData("base.itemdescriptions.Gem\t\tx\n", "base.itemdescriptions.Gem: describes an item without a name")]
    public void Faults_are_found(string more, string fault)
    {
        using var folder = new TempFolder();
        foreach (var (name, text) in s_lists) folder.Write(name, text);
        folder.Write("en_US/base.tsv", Sound + more);
        // members.tsv lists the member A for enums.Kind.*, so its text is supplied in each case.
        folder.Write("en_US/enums.tsv", "enums.Kind.A\t\tA\n");
        var faults = new List<string>();
        var english = LanguageTexts.Read(folder.Path, Locale.en_US, faults.Add);
        var rules = new TextRules(folder.Path);
        new KeyRules(folder.Path, rules).Check(english, faults.Add);
        rules.Check(english, faults.Add);
        // The whole list is compared, so a second, unexpected fault fails the case too. An empty
        // string stands for no fault.
        Assert.Equal(fault, string.Join('\n', faults));
    }

    [Fact]
    public void The_client_names_only_texts_that_exist()
    {
        string root = RepositoryRoot();
        // Faults in the texts are ignored here, since this test needs just the keys.
        var keys = LanguageTexts.Read(Path.Combine(root, "content/texts"), Locale.en_US, _ => { }).Forms.Keys;
        var named = new[] { "Client", "Screens", "Gallery" }.SelectMany(project => SourceFiles.Find(root, $"src/Tarvenor.{project}/**/*.cs"))
            .SelectMany(file => NamedKey().Matches(File.ReadAllText(file))).Select(m => m.Groups[1].Value).ToHashSet();
        // The start of a key is enough, because a name may be the fixed part of an interpolated
        // string: "enums.Kind.{x}" is found as "enums.Kind." and matches enums.Kind.A.
        Assert.Equal([], named.Where(name => !keys.Any(key => key.StartsWith(name, StringComparison.Ordinal))));
    }

    [Theory]
    [InlineData(@"\b([Tt]ap|[Ss]wipe|[Pp]inch)\b")]          // the game is played with a mouse, so texts must not mention touch gestures
    [InlineData(@"[\d}] (min|[dhms])\b")]                   // the format of durations is "5m 47s"
    [InlineData(@"^Adds 1 .*s to ")]
    [InlineData(@"^Go to$")]                                // use "Go there", or name the destination
    public void English_keeps_to_the_glossary(string forbidden)
    {
        // A key may have several plural forms, and all of them are searched.
        var texts = LanguageTexts.Read(Path.Combine(RepositoryRoot(), "content/texts"), Locale.en_US, _ => { }).Forms.Values.SelectMany(forms => forms);
        Assert.DoesNotContain(texts, text => Regex.IsMatch(text, forbidden));
    }

    static string RepositoryRoot()
    {
        // Climbs from the folder of the test program until the solution file is found. Outside the
        // repository the climb ends in an exception, because the parent of the topmost folder is
        // null.
        string folder = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(folder, "Tarvenor.slnx"))) folder = Path.GetDirectoryName(folder)!;
        return folder;
    }

    /// <summary>Matches a complete key, or the common prefix of a family of keys.</summary>
    [GeneratedRegex("""["]((?:base|enums|troops)\.[\w.-]+)[{"]""")]
    private static partial Regex NamedKey();
}
