/*
 * Checks how LinkText finds links in chat-like text, both map places typed by players and action
 * links built by UiTextTools.CreateActionLink, and which arguments each link carries.
 */
using Tarvenor.Ui.Framework.Links;
using Tarvenor.Ui.Framework.Wording;

namespace Tarvenor.Client.Tests.Ui.Wording;

public sealed class LinkTextTests
{
    /// <summary>
    /// Both "x120 y45" and "120/45" name a place. An x of 641 is refused, and a time such as 14:40
    /// is not taken for a place.
    /// </summary>
    [Theory]
    [InlineData("Meet me at x120 y45!", "x120_y45:120,45")]
    [InlineData("X120:Y45 or 120/45", "X120:Y45:120,45 120/45:120,45")]
    [InlineData("x641 y10, at 14:40", "")]
    [InlineData("<link action='open_vip_level' params='5'>VIP</link>", "")]
    public void Places_on_the_map_are_found_in_what_players_write(string text, string links) =>
        Assert.Equal(links, Told(LinkText.Parse(text, actionLinks: false)));

    [Fact]
    public void A_link_shows_its_label_and_keeps_its_arguments()
    {
        // Comma and quotes would break the link's own syntax, so the argument must survive both
        // encoding and parsing.
        string link = UiTextTools.CreateActionLink("Anna the Great", "open_player_profile", "Anna, 'the' Great");
        var text = LinkText.Parse($"Thanks, {link} {link}!", actionLinks: true);
        Assert.Equal("Thanks, Anna\u00A0the\u00A0Great Anna\u00A0the\u00A0Great!", text.Text);
        Assert.Equal(2, text.Links.Count);
        Assert.All(text.Links, l => Assert.Equal("Anna, 'the' Great", Assert.Single(l.Parameters)));
    }

    [Fact]
    public void A_web_page_is_no_link_unless_that_is_wanted()
    {
        string link = UiTextTools.CreateActionLink("Page", "open_weblink", "http://example.com");
        Assert.Empty(LinkText.Parse(link, actionLinks: true).Links);
        Assert.Single(LinkText.Parse(link, actionLinks: true, webLinks: true).Links);
    }

    /// <summary>
    /// Start and Length index the displayed text, not the raw input. No-break spaces are shown as
    /// underscores to make them visible in the expected strings.
    /// </summary>
    static string Told(LinkText text) =>
        string.Join(' ', text.Links.Select(l => $"{text.Text.Substring(l.Start, l.Length).Replace('\u00A0', '_')}:{string.Join(',', l.Parameters)}"));
}
