using System.Globalization;
using System.Text.RegularExpressions;
using Tarvenor.Ui.Framework.Wording;
using Tarvenor.Ui.Hud.TextLinks;

namespace Tarvenor.Ui.Framework.Links;

/// <summary>A parsed text: what is displayed, and the links in it. Links come from markup, and from map coordinates in the text.</summary>
public sealed partial class LinkText
{
    const int LARGEST_COORDINATE = 640;
    const char NO_BREAK_SPACE = '\u00A0';

    readonly List<LinkData> m_links = [];

    public string Text { get; private set; } = "";
    public IReadOnlyList<LinkData> Links => m_links;

    /// <param name="actionLinks">Reads links as `UiTextTools.CreateActionLink` writes them. Off for everything that players wrote.</param>
    /// <param name="webLinks">Without it, links to web pages are plain text.</param>
    public static LinkText Parse(string text, bool actionLinks, bool coordinateLinks = true, bool webLinks = false)
    {
        var result = new LinkText { Text = text };
        if (actionLinks) result.ReadActionLinks(webLinks);
        if (coordinateLinks)
        {
            result.ReadCoordinates(XyCoordinates());
            result.ReadCoordinates(NumbersOnlyCoordinates());
        }
        return result;
    }

    void ReadActionLinks(bool webLinks)
    {
        string source = Text;
        Text = "";
        int at = 0;
        foreach (Match match in ActionLink().Matches(source))
        {
            Text += source[at..match.Index];
            at = match.Index + match.Length;
            string label = match.Groups["label"].Value.Replace(' ', NO_BREAK_SPACE), action = match.Groups["action"].Value;
            if (webLinks || action != UiTextLinkActionCommand.OPEN_WEBLINK)
                m_links.Add(new(Text.Length, label.Length, action, [.. match.Groups["params"].Value.Split(',').Select(Decode)]));
            Text += label;
        }
        Text += source[at..];
    }

    /// <summary>Must not change the text's length, because the links found so far store positions.</summary>
    void ReadCoordinates(Regex pattern) => Text = pattern.Replace(Text, match =>
    {
        bool isFree = !m_links.Exists(link => match.Index < link.Start + link.Length && link.Start < match.Index + match.Length);
        if (isFree && IsOnMap(match.Groups["xpos"]) && IsOnMap(match.Groups["ypos"]))
            m_links.Add(new(match.Index, match.Length, UiTextLinkActionCommand.JUMP_TO_MAP_POSITION, [match.Groups["xpos"].Value, match.Groups["ypos"].Value]));
        return match.Value.Replace(' ', NO_BREAK_SPACE);
    });

    static bool IsOnMap(Group digits) => int.Parse(digits.ValueSpan, CultureInfo.InvariantCulture) <= LARGEST_COORDINATE;

    static string Decode(string parameter) =>
        parameter.Replace(UiTextTools.APOSTROPH_ESCAPE_CHAR, '\'').Replace(UiTextTools.COMMA_ESCAPE_CHAR, ',');

    [GeneratedRegex("<link action='(?'action'[^<>']+)'( params='(?'params'[^<>']+)')?>(?'label'[^<>]+)</link>", RegexOptions.IgnoreCase)]
    private static partial Regex ActionLink();

    /// <summary>"x120 y45"</summary>
    [GeneratedRegex("x(?'xpos'[0-9]{1,4})(y| y|:y|-y)(?'ypos'[0-9]{1,4})", RegexOptions.IgnoreCase)]
    private static partial Regex XyCoordinates();

    /// <summary>"120/45"</summary>
    [GeneratedRegex("(?'xpos'[0-9]{1,4})[/ -](?'ypos'[0-9]{1,4})")]
    private static partial Regex NumbersOnlyCoordinates();
}
