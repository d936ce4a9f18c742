using Microsoft.AspNetCore.Http;

namespace Tarvenor.Server.Core.Doors;

/// Serves two short help pages for the player's web browser.
public sealed class HelpDoor
{
    internal const string HELP_PATH = "/help", PRIVACY_PATH = "/privacy";

    static readonly Dictionary<string, (string Title, string Text)> s_pages = new()
    {
        [HELP_PATH] = ("Help",
            "This world runs on your own machine. If something hangs, close the game and start it again: nothing that you have done is lost. "
                + "Your world lies in the game's data folder; older copies of it lie beside it."),
        [PRIVACY_PATH] = ("Privacy",
            "Everything stays on your machine. The game sends nothing to anybody. To delete all that it knows, delete its data folder."),
    };

    /// Set once the port is known.
    internal string Url { private get; set; } = "";
    public string HelpUrl => Url + HELP_PATH;
    public string PrivacyUrl => Url + PRIVACY_PATH;
    internal static IEnumerable<string> Paths => s_pages.Keys;

    internal Task Show(HttpContext http)
    {
        var (title, text) = s_pages[http.Request.Path];
        http.Response.ContentType = "text/html; charset=utf-8";
        return http.Response.WriteAsync($"<!doctype html><title>Tarvenor: {title}</title>"
            + $"<body style=\"max-width:36em;margin:4em auto;font:1.2em/1.5 sans-serif\"><h1>{title}</h1><p>{text}</p>");
    }
}
