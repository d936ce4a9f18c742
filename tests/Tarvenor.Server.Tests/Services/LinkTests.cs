/*
 * Checks that a sign-in of another provider can be linked to a player and then opens that player's
 * city through the master server. Connect sends the link request to the game server and returns
 * the refusal code, while Play asks the master server as a client would at its start and returns
 * the user name or null.
 */
using System.Net;
using System.Text;
using System.Text.Json;
using static Tarvenor.Proto.Shared.SocialNetwork;

namespace Tarvenor.Server.Tests.Services;

/// <summary>Tests linked sign-ins of other providers.</summary>
public sealed class LinkTests : ServerTest
{
    const string SIGN_IN = "nefer@example.test";

    public override async ValueTask InitializeAsync()
    {
        await base.InitializeAsync();
        await Player.LogIn();
    }

    [Fact]
    public async Task A_linked_sign_in_opens_the_city_only_on_its_own_device_and_until_it_is_unlinked()
    {
        string name = (await Player.DirectPlay()).GetProperty("name").GetString()!;
        Assert.Equal(0, await Connect(Player));
        await Restart();
        // The same name after a restart shows that the link was saved.
        Assert.Equal(name, await Play(Player.Device));
        Assert.Null(await Play("another"));
        Assert.Null(await Play(Player.Device, network: "GAME_CENTER"));

        // The restart ended the earlier session, so the player logs in again before unlinking.
        await Player.LogIn();
        await Player.Ask("account/social_disconnect", new Req.Disconnect { socialNetwork = SocialNetwork_GOOGLE_PLAY, socialAccountId = SIGN_IN });
        Assert.Null(await Play(Player.Device));
    }

    [Fact]
    public async Task A_sign_in_of_another_player_stays_with_that_player()
    {
        using var other = new PlainPlayer(Server.Url, "device-2");
        await other.LogIn();
        Assert.Equal(0, await Connect(other));
        Assert.Equal(602, await Connect(Player));
        // Even a forced change does not take the sign-in away from the other player.
        Assert.Equal(602, await Connect(Player, force: true));
        Assert.NotNull(await Play(other.Device));
        Assert.Null(await Play(Player.Device));
        // An empty account id is refused with a code of its own.
        Assert.Equal(600, await Connect(Player, id: ""));
    }

    /// <summary>Returns the code of the refusal, or 0.</summary>
    static async Task<int> Connect(PlainPlayer player, bool force = false, string id = SIGN_IN)
    {
        var answer = await player.Ask($"account/social_connect?deviceId={player.Device}",
            new Req.Connect { socialNetwork = SocialNetwork_GOOGLE_PLAY, socialAccountId = id, forceChangeConnection = force });
        // An answer that is no refusal of group 11 counts as 0.
        return answer is Resp.GameError { errorGroup: 11 } refusal ? refusal.errorCode : 0;
    }

    /// <summary>Returns the user name from the master server, or null if it refuses.</summary>
    async Task<string?> Play(string device, string network = "GOOGLE_PLAY")
    {
        using var http = new HttpClient();
        // The master server takes the JSON as UTF-16, hence Encoding.Unicode.
        var body = new ByteArrayContent(Encoding.Unicode.GetBytes(JsonSerializer.Serialize(new { name = SIGN_IN, network })));
        var answer = await http.PostAsync($"{Server.MasterUrl}/play?deviceId={device}", body);
        return answer.StatusCode == HttpStatusCode.OK
            ? JsonDocument.Parse(await answer.Content.ReadAsStringAsync()).RootElement.GetProperty("name").GetString()
            : null;
    }
}
