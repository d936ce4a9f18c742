using System.Text;

namespace Tarvenor.Net.Http;

/// What goes with every request over HTTP: a query with facts about the device and the program, and who asks.
public abstract class AbstractHttpConnectionProvider
{
    /// May stand in an address as they are, beside letters and digits.
    const string KEPT = "-._~:/?#[]@!$&'()*+,;=";

    readonly OrderedDictionary<string, string> m_permanentParameters = [];
    string? m_parameterString;

    /// A name that is set again keeps its place.
    public void SetPermanentParameter(string name, string value)
    {
        m_permanentParameters[name] = value;
        m_parameterString = null;
    }

    public static string CreateHTTPBasicAuthString(string user, string? password) =>
        $"Basic {Convert.ToBase64String(Encoding.Latin1.GetBytes($"{user}:{password}"))}";

    protected string AppendPermanentParameters(string url) => url + (m_parameterString ??= GetPermanentParameters());

    string GetPermanentParameters()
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
