using System.Text;

namespace Tarvenor.Net.Http;

/// The query that goes with every request: facts about the device and the program.
sealed class PermanentParameters
{
    /// May stand in an address as they are, beside letters and digits.
    const string KEPT = "-._~:/?#[]@!$&'()*+,;=";

    readonly OrderedDictionary<string, string> m_permanentParameters = [];
    string? m_parameterString;

    /// A name that is set again keeps its place.
    public void Set(string name, string value)
    {
        m_permanentParameters[name] = value;
        m_parameterString = null;
    }

    public string AppendTo(string url) => url + (m_parameterString ??= Build());

    string Build()
    {
        var query = new StringBuilder();
        foreach (var (name, value) in m_permanentParameters)
        {
            query.Append(query.Length == 0 ? '?' : '&').Append(Escape(name)).Append('=');
            query.Append(Escape(value.Replace('&', ' ').Replace('#', ' ').Replace('=', ' ')));      // these would cut the query
        }
        return query.ToString();
    }

    static string Escape(string text)
    {
        var escaped = new StringBuilder();
        foreach (var rune in text.EnumerateRunes())
        {
            string c = rune.ToString();
            escaped.Append(KEPT.Contains(c) ? c : Uri.EscapeDataString(c));
        }
        return escaped.ToString();
    }
}
