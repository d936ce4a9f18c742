/*
 * Checks what a login request contains and how a refusal is explained to the player. Requests go
 * through IMasterService, and the test reads the bytes that the rig's connection sent last.
 * Refusals go straight to MasterFailures, which picks the text and the way on from the error name,
 * its arguments and the player's stored settings.
 */
using System.Text;
using Tarvenor.Client.Tests.Model;
using Tarvenor.Frame;
using Tarvenor.Frame.Application;
using Tarvenor.Frame.Bootstrap;
using Tarvenor.Frame.Master;
using Tarvenor.Frame.Prefs;

namespace Tarvenor.Client.Tests.Frame;

/// <summary>Tests the requests to the master server, and the messages for its errors.</summary>
public sealed class MasterTests : IDisposable
{
    readonly FeatureRig _game = new();

    public void Dispose() => _game.Dispose();

    /// <summary>
    /// A linked id takes the place of the name, empties the password and changes the network. The
    /// world is added just when a host is given, and its number comes from that host.
    /// </summary>
    [Theory]
    [InlineData("", "", """{"name":"ann","password":"secret","passwordEncoded":false,"network":"NONE"}""")]
    [InlineData("", "g-1", """{"name":"g-1","password":"","passwordEncoded":false,"network":"GOOGLE_PLAY"}""")]
    [InlineData("eu12.example.test", "", """{"name":"ann","password":"secret","passwordEncoded":false,"network":"NONE","worldId":12}""")]
    public void A_linked_account_plays_by_its_id_and_a_host_names_its_world(string host, string linkedId, string json)
    {
        // Has to be stored before Play, which takes the linked account from the prefs and not from
        // its arguments.
        _game.Get<ITvPlayerPrefs>().GoogleAccountId = linkedId;
        _game.Get<IMasterService>().Play("ann", "secret", passwordNotEncoded: false, host);
        // The message is sent as UTF-16. Contains leaves room for other content around this part.
        Assert.Contains(json, Encoding.Unicode.GetString(_game.Connection.LastData));
    }

    /// <summary>
    /// 5400 seconds are shown as 1h 30m, joined by a no-break space. With -1 the row looks for the
    /// ban reason, whose angle brackets are exchanged so that the text cannot act as markup.
    /// </summary>
    [Theory]
    [InlineData("CredentialsInvalid", null, GameErrorCallbackType.CredentialsReset, "base.master_errors.CredentialsInvalid")]
    [InlineData("ClientOutdated", null, GameErrorCallbackType.AppStore, "base.master_errors.ClientOutdated")]
    [InlineData("ConnectionRefused", null, GameErrorCallbackType.Retry, "base.errors.gameserver_login_request")]
    [InlineData("AccountBanned", "5400", GameErrorCallbackType.SupportTool, "1h\u00A030m")]
    [InlineData("AccountBanned", "-1", GameErrorCallbackType.SupportTool, "‹b›cheating")]
    public void Refusals(string error, string? banSeconds, GameErrorCallbackType way, string text)
    {
        // Other errors come without arguments, so Describe has to accept null for them.
        Dictionary<string, string>? ban = banSeconds == null ? null : new() { ["banReason"] = "<b>cheating", ["banDuration"] = banSeconds };
        var box = MasterFailures.Describe(new() { Error = error, Arguments = ban }, _game.Get<ITvPlayerPrefs>());
        Assert.Equal(way, box.CallbackType);
        // No texts are loaded here, and a missing text shows its key, which is how the rows can
        // look for keys.
        Assert.Contains(text, box.ErrorText);
    }

    [Fact]
    public void A_server_that_the_player_has_named_is_named_again_when_it_does_not_answer()
    {
        // The same refusal as in the retry row above, but with a server set by the player. Its
        // address ends the message, so the player sees which one did not answer.
        ClientSettings.Current = ClientSettings.Current with { NamedServer = "http://localhost:2164" };
        var box = MasterFailures.Describe(new() { Error = "ConnectionRefused" }, _game.Get<ITvPlayerPrefs>());
        Assert.EndsWith("http://localhost:2164", box.ErrorText);
    }
}
