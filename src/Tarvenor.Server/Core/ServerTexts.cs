using System.Globalization;

namespace Tarvenor.Server.Core;

/// <summary>The texts in one language that players read without their client: in the browser, or when the server does not start.
/// They are embedded, because a server does not need the game's content.</summary>
sealed class ServerTexts
{
    const string FILE = "server.tsv", KEYS = "base.server_itself.", ENGLISH = "en";

    /// <summary>By the two letters of the language.</summary>
    static readonly Dictionary<string, ServerTexts> s_all = typeof(ServerTexts).Assembly.GetManifestResourceNames()
        .Where(name => name.EndsWith(FILE, StringComparison.Ordinal)).Select(name => new ServerTexts(name)).ToDictionary(texts => texts.Language);

    readonly Dictionary<string, string> _texts = [];

    ServerTexts(string resource)
    {
        Language = resource[..ENGLISH.Length];
        using var lines = new StreamReader(typeof(ServerTexts).Assembly.GetManifestResourceStream(resource)!);
        while (lines.ReadLine()?.Split('\t') is [var key, _, var text]) _texts[key[KEYS.Length..]] = text.Replace("\\n", "\n");
    }

    public static ServerTexts OfSystem => In([CultureInfo.CurrentUICulture.Name]);

    public string Language { get; }

    public string this[string key] => _texts[key];

    /// <summary>Returns the texts in the first of the languages, such as "de_DE" or "de-AT", that the game speaks, or in English.</summary>
    public static ServerTexts In(IEnumerable<string> languages) =>
        languages.Select(name => s_all.GetValueOrDefault(name.Split('-', '_')[0])).FirstOrDefault(texts => texts != null) ?? s_all[ENGLISH];

    public string Fill(string key, params ReadOnlySpan<object?> values) => string.Format(CultureInfo.CurrentCulture, this[key], values);
}
