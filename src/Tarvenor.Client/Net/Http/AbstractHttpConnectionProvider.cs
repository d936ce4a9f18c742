using System.Text;

namespace Tarvenor.Net.Http;

/// <summary>Builds the parts that every HTTP request shares: the query with device and version information, and the authorization header.</summary>
public abstract class AbstractHttpConnectionProvider
{
    /// <summary>Characters that are not escaped in the query, besides letters and digits.</summary>
    const string KEPT = "-._~:/?#[]@!$&'()*+,;=";

    readonly OrderedDictionary<string, string> m_permanentParameters = [];
    string? m_parameterString;

    /// <summary>A parameter that is set again keeps its position.</summary>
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
            query.Append(Escape(value.Replace('&', ' ').Replace('#', ' ').Replace('=', ' ')));      // these characters would end the value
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
