using Microsoft.AspNetCore.Http;

namespace Tarvenor.Server.Core.Doors;

/// <summary>Serves two short help pages for the player's web browser.</summary>
static class HelpDoor
{
    internal const string HELP_PATH = "/help", PRIVACY_PATH = "/privacy";

    const string LANGUAGE = "language";

    /// <summary>In the language of the browser.</summary>
    /// <param name="host">The one that the player has used, because his browser may run on another machine than the server.</param>
    internal static string HelpUrl(HostString host) => $"http://{host}{HELP_PATH}";

    /// <param name="locale">The language of the game, which may differ from that of the browser.</param>
    internal static string HelpUrlIn(string locale, HostString host) => $"{HelpUrl(host)}?{LANGUAGE}={locale}";
    internal static string PrivacyUrlIn(string locale, HostString host) => $"http://{host}{PRIVACY_PATH}?{LANGUAGE}={locale}";

    internal static Task ShowHelp(HttpContext http) => Show(http, "help");
    internal static Task ShowPrivacy(HttpContext http) => Show(http, "privacy");

    static Task Show(HttpContext http, string page)
    {
        var accepted = http.Request.GetTypedHeaders().AcceptLanguage;
        var browser = accepted.OrderByDescending(language => language.Quality ?? 1).Select(language => $"{language.Value}");
        var texts = ServerTexts.In(browser.Prepend($"{http.Request.Query[LANGUAGE]}"));
        string title = texts[$"{page}_headline"], text = texts[$"{page}_text"].Replace("\n\n", "<p>");
        http.Response.ContentType = "text/html; charset=utf-8";
        return http.Response.WriteAsync($"<!doctype html><html lang=\"{texts.Language}\"><title>{title} – Tarvenor</title>"
            + $"<body style=\"max-width:36em;margin:4em auto;font:1.2em/1.5 sans-serif\"><h1>{title}</h1><p>{text}</p>");
    }
}
